/*
 * Lays out one craft skill as a row: icon, name, level, progress and description. The constructor
 * settles the size and colour, which depend only on whether the row is for 内修. Show fills in a
 * skill and a person and may be called repeatedly on the same row, as JiYiDeitalUI does.
 */
namespace Canglan.Game.Martial;

/// <summary>How far a person has come in one craft skill. 内修, which all arts rest on, stands out.</summary>
public sealed class JiyiUI : Row
{
    static readonly SKColor neiXiuColor = Palette.Azurite;

    readonly Picture icon = new((Sprite?)null);
    readonly Text nameT = new(), level = new("", TextStyle.Button), exp = new("", TextStyle.Note);
    readonly Text des = new("", TextStyle.Note.In(Palette.BurntInk));
    readonly Bar progress = new(Palette.ThickInk) { Height = 15 };
    readonly bool isNeiXiu;

    /// <summary>
    /// The flag is fixed for the row's life and isn't checked against the skill given to Show, so
    /// the caller has to pass the matching one.
    /// </summary>
    public JiyiUI(bool isNeiXiu = false)
    {
        this.isNeiXiu = isNeiXiu;
        (Gap, Across, Grow) = (18, Align.Start, 1);
        icon.Width = icon.Height = isNeiXiu ? 88 : 62;
        nameT.Style = TextStyle.Heading with { Size = isNeiXiu ? 40 : 29, LineHeight = 1.15f };
        if (isNeiXiu) (nameT.Color, progress.Color) = (neiXiuColor, neiXiuColor);
        // The empty panel grows between the level and the experience and so pushes the latter to
        // the far end.
        this.With(icon, new Column { Grow = 1, Gap = 2 }.With(
            new Row { Gap = 16 }.With(nameT, level, new Panel { Grow = 1 }, exp), progress, des));
    }

    /// <summary>The skill shown.</summary>
    public JiYiSO? current { get; private set; }

    public void Show(JiYiSO skill, Character character)
    {
        current = skill;
        (TakesPointer, Tooltip) = (true, Localization.Explain(skill.jiYiName));
        var (mastery, need) = (character.GetJiYi(skill.jiyiID), character.GetJiYi(skill.jiyiID).GetNextLevel());
        (icon.Sprite, nameT.Content, level.Content) = (SpriteMgr.GetSprite(skill.sprite), skill.jiYiName, $"练{mastery.level}");
        // The bar stops at full while the text below keeps the real numbers: 150 of 120 gives a
        // value of 1 and reads 150.0/120.0.
        progress.Value = Math.Clamp(mastery.exp / need, 0, 1);
        exp.Content = $"修行值 {mastery.exp:f1}/{need:f1}";
        des.Content = skill.des + JiYiData.GetDes(skill.jiyiID, mastery.level);
    }

    protected override void Draw(Painter painter)
    {
        if (isNeiXiu) Patch.BroadWash.Draw(painter, Around(10, 14), neiXiuColor, 0.16f);
    }
}
