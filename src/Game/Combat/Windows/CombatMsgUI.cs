using Canglan.Stage.Controls;

namespace Canglan.Game.Combat;

/// <summary>Lines about the course of the fight, the newest lowest. A line that comes again counts up and becomes the newest.</summary>
public sealed class CombatMsgUI : Column
{
    const int Most = 6;

    readonly Dictionary<string, (Scrap Line, int Count)> contentAmount = [];

    public CombatMsgUI() => (Gap, Across, IsGhost) = (10, Align.Start, true);

    public void AddMessage(string text)
    {
        var (line, count) = contentAmount.GetValueOrDefault(text);
        line = line is { IsActive: true } ? line : GameObjectPool.Instance.Create(Scrap.Template, this);
        contentAmount[text] = (line, ++count);
        line.Write(count > 1 ? $"{text} x{count}" : text);
        line.SetAsLastSibling();
        line.Animate(0.25, share => line.Offset = new(-60 * (1 - share), 0));
        if (Shown.Count() > Most) GameObjectPool.Instance.Collect(Shown.First());
    }

    public void CollectAll()
    {
        GameObjectPool.Instance.CollectChildren(this);
        contentAmount.Clear();
    }

    IEnumerable<Control> Shown => ActiveControls();
}
