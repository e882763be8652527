/*
 * Offers the styles of ALL_MENPAI_WUGONG as a row of cards and hands the chosen one to the caller.
 * The constructor builds the cards once and ties them to Pick, while Show stores the caller's
 * action in pick, so the same cards can serve a different action at each showing.
 */
namespace Canglan.Game.Factions;

/// <summary>The styles that a sect can teach above all others, and the attributes that each lives on.</summary>
public sealed class SectWuGongSelect : WindowInstance<SectWuGongSelect>
{
    Action<string>? pick;

    public SectWuGongSelect()
    {
        exitButton = new CloseButton { Right = 290, Top = 180 };
        var root = new Row { Gap = 32, Top = 290 };
        foreach (var style in GongFaGenerate.ALL_MENPAI_WUGONG) root.Add(new SectWuGongCell(style, () => Pick(style)));
        this.With(new Veil(), new Panel { Width = 1920, Height = 1080 }.With(
            new Mist { Top = 150 }.With(new Text("门派主功", TextStyle.Title with { Size = 64 })), root, exitButton));
    }

    public void Show(Action<string> choose)
    {
        pick = choose;
        Open();
    }

    void Pick(string style)
    {
        // A card may be clicked again while the window is on its way out; this keeps one showing
        // from picking twice.
        if (IsClosing) return;
        Close();
        // Runs after Close, so that a question opened by the caller doesn't compete with this
        // window. Show has set pick before a card can be clicked.
        pick!(style);
    }
}

/// <summary>One style on its card.</summary>
sealed class SectWuGongCell : Clickable
{
    readonly string style;

    public SectWuGongCell(string style, Action click) : base(click)
    {
        this.style = style;
        (Width, Height, Along) = (280, 500, Align.Centre);
        var des = new Column { Gap = 8, Across = Align.Centre };
        // Adds a line for each attribute that the style relies on, with its share in percent.
        foreach (var rely in GongFaGenerate.Instance.SetRelyAttribute(style))
        {
            var name = ColorMgr.Package(Localization.GetStr($"{rely.attId}"), Palette.HeavyInk);
            des.Add(new Text($"{name}　{rely.effective.ToPercent()}%", TextStyle.Lead));
        }
        // The sheet covers the whole card, so it leaves the pointer alone and the click reaches
        // the cell.
        Add(new Sheet { Width = 280, Height = 500, Across = Align.Centre, TakesPointer = false }.With(
            new Picture(SpriteMgr.GetSprite(style)) { Width = 150, Height = 150 },
            new Text(style, TextStyle.Title),
            des));
    }

    public override string Label => style;

    protected override void DrawOver(Painter painter)
    {
        // Drawn over the children, since the sheet would hide a frame painted beneath it.
        if (IsLit) Patch.Frame.DrawFramed(painter, Around(6, 6), Palette.Cinnabar, 48, 22);
    }
}
