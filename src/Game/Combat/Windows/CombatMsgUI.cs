/*
 * Keeps at most five lines, each in a pooled Scrap that goes back to the pool when it is pushed
 * out, repeated or read long enough. Counts outlive their lines until CollectAll.
 */
namespace Canglan.Game.Combat;

/// <summary>Lines about the course of the fight, the newest lowest. One that comes again counts up and is the newest.</summary>
public sealed class CombatMsgUI : Column
{
    const int Most = 5;
    const double ReadingTime = 5.5;

    readonly OrderedDictionary<string, Scrap> lines = [];
    readonly Dictionary<string, int> contentAmount = [];

    public CombatMsgUI() => (Gap, Across, IsGhost) = (10, Align.Start, true);

    public void AddMessage(string text)
    {
        var count = contentAmount[text] = contentAmount.GetValueOrDefault(text) + 1;
        // Taken out first, so that a repeated line moves to the end and pushes no other out.
        Remove(text);
        if (lines.Count == Most) Remove(lines.GetAt(0).Key);
        var line = lines[text] = GameObjectPool.Instance.Create(Scrap.Template, this);
        line.Write(count > 1 ? $"{text} x{count}" : text);
        line.Live(ReadingTime, share =>
        {
            // Fully visible for eleven twelfths of its time, about 5 seconds, then fades within
            // the last half second.
            line.Opacity = MathF.Min(1, 12 * (1 - share));
            if (share == 1) Remove(text);
        });
    }

    public void CollectAll()
    {
        // Works on a copy of the keys, as Remove changes the dictionary.
        foreach (var text in lines.Keys.ToArray()) Remove(text);
        contentAmount.Clear();
    }

    void Remove(string text)
    {
        if (lines.Remove(text, out var line)) GameObjectPool.Instance.Collect(line);
    }
}
