/*
 * Lays out one experience as a tall card and refills it whenever Show is called. The card doesn't
 * pick its own content: its button hands the card to the callback from the constructor, and the
 * owner answers with another Show. The grade's colour goes to the rarity text and the name plaque,
 * and Draw takes it from the plaque for the wash behind them.
 */
using System.Text.RegularExpressions;

namespace Canglan.Game.GameFlow;

/// <summary>One experience on a hanging card: its grade, its name, its story, and what it gives.</summary>
public sealed partial class ExperienceUi : Sheet
{
    const double FallTime = 0.3;

    readonly Text rarity = new("", TextStyle.Lead with { Size = 23 }) { Along = Align.Centre };
    readonly Plaque nameBackground = new("", size: 54);
    readonly Text des = new("", TextStyle.Body) { Along = Align.Centre };
    readonly Text gifts = new("", TextStyle.Lead with { Size = 22 })
    {
        Color = Tones.Bonus, Along = Align.Centre, TakesPointer = true,
    };

    public ExperienceUi(Action<ExperienceUi> onChange)
    {
        (Width, Height, Padding, Gap) = (290, 716, new(14, 28, 14, 34), 12);
        change = new("换一段", () => onChange(this)) { Width = 150 };
        this.With(
            rarity,
            new Row { Height = 300, Along = Align.Centre }.With(nameBackground),
            new Row { Height = 96, Along = Align.Centre }.With(des),
            new Row { Padding = (14, 0) }.With(new Rule { Grow = 1 }),
            new Panel { Grow = 1 }.With(gifts),
            new Row { Along = Align.Centre }.With(change));
        (gifts.Left, gifts.Right, gifts.Top) = (0, 0, 0);
    }

    /// <summary>
    /// Null until the first Show; the owner reads it to learn which experience a new one replaces.
    /// </summary>
    public ExperienceAsset? current { get; private set; }

    public PushButton change { get; }

    public void Show(ExperienceAsset experience)
    {
        current = experience;
        var grade = ColorMgr.GetRarityColor(experience.rarity);
        (rarity.Content, rarity.Color) = (Localization.GetStr(experience.rarity.ToString()), grade);
        (nameBackground.Text, nameBackground.Color) = (experience.nAme, grade);
        // Breaks the line after each of the three marks and keeps the mark: "甲，乙；" becomes "甲，"
        // and "乙；" on two lines. TrimEnd removes the break that a mark at the very end would
        // leave.
        des.Content = AfterMarks().Replace(experience.des, "$0\n").TrimEnd();
        // Five gifts make three lines, the last with one gift.
        gifts.Content = InPairs(experience);
        gifts.Tooltip = Explain(experience);
        // The card drops into place while it appears: at a share of 0.25 it is a quarter opaque
        // and still 30 above its place.
        this.Animate(FallTime, share => (Opacity, Offset) = (share, new SKPoint(0, -40 * (1 - share))));
    }

    protected override void Draw(Painter painter)
    {
        base.Draw(painter);
        Patch.BroadWash.Draw(painter, SKRect.Create(10, 40, Size.Width - 20, 330), nameBackground.Color, 0.3f);
    }

    /// <summary>Two gifts a line, so that none is torn apart.</summary>
    static string InPairs(ExperienceAsset experience) =>
        string.Join('\n', experience.GiftsInWords().Chunk(2).Select(pair => string.Join("  ", pair)));

    /// <summary>
    /// Gifts without an explanation are left out, so the tooltip text is empty when none has one.
    /// </summary>
    static string Explain(ExperienceAsset experience) => string.Join('\n', experience.Gifts()
        .Where(gift => Localization.Explain(gift.Name) != null)
        .Select(gift => $"{gift.Name}：{Localization.Explain(gift.Name)}"));

    [GeneratedRegex("[，；：]")]
    private static partial Regex AfterMarks();
}
