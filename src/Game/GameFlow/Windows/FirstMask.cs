namespace Canglan.Game.GameFlow;

/// <summary>The first words of a life, column by column, while the land comes out of the mist.</summary>
public sealed class FirstMask : Panel
{
    const double ColumnTime = 0.9, FadeTime = 0.8, ClearingTime = 4;
    const float ColumnWidth = 100;

    static readonly TextStyle style = TextStyle.Title with { Size = 48 };

    readonly Backdrop land = new("new-life", mist: 1);
    readonly Row words = new() { Left = 1180, Top = 190, Across = Align.Start };

    public FirstMask()
    {
        Fill();
        this.With(land, new Panel { Width = 1920, Height = 1080 }.With(words));
        SetActive(false);
    }

    public void Show(IReadOnlyList<string> lines)
    {
        words.Clear();
        for (var i = lines.Count - 1; i >= 0; i--)
        {
            var column = new UprightText(lines[i], style, spacing: 0.14f) { Width = ColumnWidth, Opacity = 0 };
            column.Animate(FadeTime, share => column.Opacity = share, delay: (i + 0.4) * ColumnTime);
            words.Add(column);
        }
        land.Animate(ClearingTime, share => land.Mist = 1 + (MCQMgrWindow.Mist - 1) * share, Ease.InOut);
        SetActive(true);
    }

    /// <summary>The words go first; the land stays until something else covers it.</summary>
    public void Hide()
    {
        words.FadeTo(0, FadeTime / 2);
        CallLater(nameof(Hide), FadeTime, () => SetActive(false));
    }
}
