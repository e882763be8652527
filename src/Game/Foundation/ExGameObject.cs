namespace Canglan.Game.Foundation;

public static class ExGameObject
{
    /// <summary>Any element, each as likely as the others. An empty list gives the type's empty value.</summary>
    public static T Random<T>(this IReadOnlyList<T> list) =>
        list.Count == 0 ? default! : list[Host.Current.Random.Next(list.Count)];

    /// <summary>One of the elements, the heavier the likelier. The last one also takes what rounding leaves.</summary>
    public static T Weighted<T>(this IReadOnlyList<T> list, Func<T, float> weight)
    {
        var roll = Host.Current.Random.NextSingle() * list.Sum(weight);
        foreach (var item in list)
            if ((roll -= weight(item)) <= 0) return item;
        return list[^1];
    }

    /// <summary>Up to so many different elements, in the order in which they were drawn.</summary>
    public static List<T> Picked<T>(this IEnumerable<T> list, int count)
    {
        T[] all = [.. list];
        Host.Current.Random.Shuffle(all);
        return [.. all.Take(count)];
    }

    /// <summary>A copy down to the last record, which can be changed without touching the original.</summary>
    public static T BaseClone<T>(this T record) where T : class => Host.Current.Records.Copy(record);
}
