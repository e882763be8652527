/*
 * Draws the progress of an art as ten pictures in a row. Show passes the level to every cell, and
 * each compares it with its own fixed stage to set size, tilt and paleness. Celebrate picks the
 * cell at level - 1, so a level of 0 has none to animate.
 */
namespace Canglan.Game.Martial;

/// <summary>The ten stages of an art. Those reached lean less and less; the last of them stands upright.</summary>
public sealed class XiuLianProgressUI : Row
{
    readonly GongFaProgressUI[] cells = [.. Enumerable.Range(1, 10).Select(stage => new GongFaProgressUI(stage))];

    public XiuLianProgressUI()
    {
        (Along, Across, Height) = (Align.Stretch, Align.End, 92);
        this.With(cells);
    }

    public void Show(int level)
    {
        foreach (var cell in cells) cell.Show(level);
    }

    /// <summary>The stage that has just been reached.</summary>
    public void Celebrate(int level) => cells[level - 1].PunchScale(by: 0.5f, seconds: 0.5);
}

/// <summary>One stage.</summary>
public sealed class GongFaProgressUI : Column
{
    /// <summary>
    /// Looked up by stage - 1: stage 1 leans by 30, stage 6 by 5, and from stage 7 on they stand
    /// upright.
    /// </summary>
    static readonly float[] tilts = [30, 25, 20, 15, 10, 5, 0, 0, 0, 0];

    readonly int stage;
    readonly Picture icon;
    readonly Text type;

    public GongFaProgressUI(int stage)
    {
        this.stage = stage;
        (Width, Across) = (54, Align.Centre);
        icon = new(SpriteMgr.GetSprite($"功法进度_{stage}"));
        type = new($"{NumberToChinese.ConvertToChinese(stage)}阶", TextStyle.Note);
        this.With(icon, type);
    }

    public void Show(int level)
    {
        // At level 5, stages 1 to 4 lean, stage 5 is large, bold and upright, and 6 to 10 are pale
        // at half opacity. At level 0 no stage is large and all are pale.
        var isLast = stage == level;
        icon.Width = icon.Height = isLast ? 60 : 50;
        icon.Tilt = stage < level ? tilts[stage - 1] : 0;
        icon.IsPale = stage > level;
        icon.Opacity = type.Opacity = stage > level ? 0.5f : 1;
        type.Style = TextStyle.Note with { IsBold = isLast };
    }
}
