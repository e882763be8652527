namespace Canglan.Game.Npc;

/// <summary>What was said last, so that nobody repeats it while there are other words for the same moment.</summary>
public sealed class LastLines
{
    /// One of each pool that was drawn from.
    readonly HashSet<string> said = [];

    /// <summary>Any line but the last one of this pool. An empty pool gives null.</summary>
    public string? Draw(IReadOnlyList<string> pool)
    {
        string[] others = [.. pool.Where(line => !said.Contains(line))];
        var line = (others.Length > 0 ? others : pool).Random();
        said.ExceptWith(pool);
        if (line != null) said.Add(line);
        return line;
    }
}

public static class Sayings
{
    /// <summary>Any of these lines, but not the same one twice running.</summary>
    public static string Line(this IReadOnlyList<string> pool) => Session.I.LastLines.Draw(pool)!;
}
