using Canglan.Stage.Controls;

namespace Canglan.Game.Combat;

/// <summary>Lines about the course of the fight, the newest lowest. A line that comes again counts up and becomes the newest.</summary>
public sealed class CombatMsgUI : Column
{
    const int Most = 5;
    const double ReadingTime = 5, FadingTime = 0.5;

    readonly OrderedDictionary<string, Scrap> lines = [];
    readonly Dictionary<string, int> contentAmount = [];

    public CombatMsgUI() => (Gap, Across, IsGhost) = (10, Align.Start, true);

    public void AddMessage(string text)
    {
        var count = contentAmount[text] = contentAmount.GetValueOrDefault(text) + 1;
        Remove(text);
        if (lines.Count == Most) Remove(lines.GetAt(0).Key);
        var line = lines[text] = GameObjectPool.Instance.Create(Scrap.Template, this);
        line.Write(count > 1 ? $"{text} x{count}" : text);
        line.Start(() => Show(line, text));
    }

    public void CollectAll()
    {
        foreach (var text in lines.Keys.ToArray()) Remove(text);
        contentAmount.Clear();
    }

    void Remove(string text)
    {
        if (lines.Remove(text, out var line)) GameObjectPool.Instance.Collect(line);
    }

    async Task Show(Scrap line, string text)
    {
        _ = line.MoveTo(default, 0.2);
        await Wait.Seconds(ReadingTime);
        await line.FadeTo(0, FadingTime);
        Remove(text);
    }
}
