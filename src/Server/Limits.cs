using System.Collections.Concurrent;

namespace Canglan.Server;

/// <summary>How often one sender may try something. It never counts by account, or anybody could lock a friend out.</summary>
public sealed class Limits(TimeProvider time)
{
    const int MostSenders = 10_000;
    static readonly TimeSpan window = TimeSpan.FromMinutes(1);

    readonly ConcurrentDictionary<(string Sender, string Deed), Count> counts = new();

    /// <summary>Whether it has been tried too often already; asking doesn't count.</summary>
    public bool IsSpent(string sender, string deed, int perMinute) =>
        counts.TryGetValue((sender, deed), out var count) && time.GetElapsedTime(count.Since) <= window && count.Times >= perMinute;

    public bool Allows(string sender, string deed, int perMinute)
    {
        var now = time.GetTimestamp();
        if (counts.Count > MostSenders)
            foreach (var (key, old) in counts)
                if (time.GetElapsedTime(old.Since, now) > window) counts.TryRemove(key, out _);
        var count = counts.AddOrUpdate((sender, deed), new Count(now, 1),
            (_, known) => time.GetElapsedTime(known.Since, now) > window ? new(now, 1) : known with { Times = known.Times + 1 });
        return count.Times <= perMinute;
    }

    readonly record struct Count(long Since, int Times);
}
