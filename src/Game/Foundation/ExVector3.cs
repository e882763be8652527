namespace Canglan.Game.Foundation;

public static class ExVector3
{
    /// <summary>Files every item under its key. Of several with the same key the first stays.</summary>
    public static void Add<TKey, T>(this IDictionary<TKey, T> map, IEnumerable<T> items, Func<T, TKey> key)
    {
        foreach (var item in items) map.TryAdd(key(item), item);
    }

    /// <summary>The point, moved by up to so much each way.</summary>
    public static SKPoint Random(this SKPoint point, float x, float y)
    {
        var random = Host.Current.Random;
        return point + new SKPoint(x * (random.NextSingle() * 2 - 1), y * (random.NextSingle() * 2 - 1));
    }
}
