using System.Collections.Concurrent;

namespace Canglan.Server;

/// <summary>How often one sender may try something. It never counts by account, or anybody could lock a friend out.</summary>
public sealed class Limits
{
    const int MostSenders = 10_000;
    static readonly TimeSpan window = TimeSpan.FromMinutes(1);

    readonly ConcurrentDictionary<(string Sender, string Deed), Count> counts = new();

    /// <summary>Whether it has been tried too often already; asking doesn't count.</summary>
    public bool IsSpent(string sender, string deed, int perMinute) =>
        counts.TryGetValue((sender, deed), out var count) && DateTime.UtcNow - count.Since <= window && count.Times >= perMinute;

    public bool Allows(string sender, string deed, int perMinute)
    {
        var now = DateTime.UtcNow;
        if (counts.Count > MostSenders)
            foreach (var (key, old) in counts)
                if (now - old.Since > window) counts.TryRemove(key, out _);
        var count = counts.AddOrUpdate((sender, deed), new Count(now, 1),
            (_, known) => now - known.Since > window ? new(now, 1) : known with { Times = known.Times + 1 });
        return count.Times <= perMinute;
    }

    readonly record struct Count(DateTime Since, int Times);
}
