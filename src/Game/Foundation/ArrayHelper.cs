namespace Canglan.Game.Foundation;

/// <summary>Sorting and sorting out that keep the order of equals, which the list's own sort does not.</summary>
public static class ArrayHelper
{
    /// <summary>The smallest key first. Each key is worked out once.</summary>
    public static void Sort<T, TKey>(this List<T> list, Func<T, TKey> key) => Replace(list, [.. list.OrderBy(key)]);

    /// <summary>The largest key first.</summary>
    public static void SortOb<T, TKey>(this List<T> list, Func<T, TKey> key) => Replace(list, [.. list.OrderByDescending(key)]);

    /// <summary>The items by what they have in common. The first of each group gives it its place.</summary>
    public static OrderedDictionary<TKey, List<T>> Grouped<T, TKey>(this IEnumerable<T> items, Func<T, TKey> key)
        where TKey : notnull => new(items.GroupBy(key).Select(group => KeyValuePair.Create(group.Key, group.ToList())));

    static void Replace<T>(List<T> list, T[] sorted)
    {
        for (var i = 0; i < sorted.Length; i++) list[i] = sorted[i];
    }
}
