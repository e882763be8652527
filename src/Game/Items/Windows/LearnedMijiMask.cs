/*
 * Shows the name, grade, kind and icon of an art, and tells listeners through OnClose when the
 * window closes. It only displays: MiJiDetial calls Show after the learning is done.
 */
namespace Canglan.Game.Items;

/// <summary>Announces an art that the player has just learned.</summary>
public sealed class LearnedMijiMask : WindowInstance<LearnedMijiMask>
{
    public readonly TriggerAction OnClose = new();

    readonly Text nAme = new("", TextStyle.Title with { Size = 68 }), kind = new("", TextStyle.Lead);
    readonly Picture type = new((Sprite?)null) { Width = 150, Height = 150 };

    public LearnedMijiMask()
    {
        exitButton = new PushButton("好") { IsMain = true, Shortcut = Key.Space };
        var paper = new Sheet { Width = 860, Across = Align.Centre, Padding = (60, 44) }.With(
            new Text("学会了", TextStyle.Heading), type, nAme, kind, exitButton);
        // The scale follows the tween's share: 0 gives the plain size, 0.5 gives 1.06 and 1 gives
        // 1.12.
        openTween = paper.Prepare("", 0.3, share => paper.Scale = 1 + 0.12f * share, Ease.Swing(3));
        this.With(new Veil(), paper);
    }

    public void Show(GongFaData art)
    {
        Open();
        (nAme.Content, nAme.Color) = (art.dataName, ColorMgr.GetRarityColor(art.rarity));
        kind.Content = $"{Localization.GetStr($"{art.rarity}")}·{art.gongfaType}";
        type.Sprite = GongFaData.GetGongFaIcon(art.gongfaType);
    }

    /// <summary>
    /// Raised from the window's own closing hook, so listeners needn't know what closed it.
    /// </summary>
    protected override void WindowClose() => OnClose.OnTrigger();
}
