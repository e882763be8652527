/*
 * Warns of the player's troubles with a row of signs that are built once and afterwards only
 * switched on or off. Refresh reads the player and the wanted level, sets each sign, and passes
 * the injuries above zero to ShowInjuries. Last of all it hides the whole row if no sign is left
 * active. The row does not watch the game data itself, so it shows the state of the latest
 * Refresh.
 */
namespace Canglan.Game.GameFlow;

/// <summary>
/// What troubles the player: the law, injuries, too heavy a load, elements at odds. It is gone while all is well.
/// </summary>
public sealed class PlayerStatu : Row
{
    const float Side = 66;

    static readonly TextStyle
        seal = new(20, Tones.OnCinnabar, 1.2f),
        clash = TextStyle.Body with { IsBold = true, HasHalo = true };

    readonly Row root = new() { Gap = 2, Across = Align.Start };
    readonly Text emingText = new("", seal) { Along = Align.Centre };
    readonly SealGround emingSign = new() { Tooltip = "官府在通缉你。数目越大，捕快来得越勤；安分守己，便会慢慢淡去。" };
    readonly Clickable fuZhongSign = new(CharacterInfoViewUI.ShowPlayer)
    {
        Name = "负重", Tooltip = "负重过了限。过月时会丢东西，先去卖掉或吃掉一些。",
    };
    readonly Text wuXingBuHeSign = new("五行不合", clash)
    {
        Color = ColorMgr.Instance.YiPin, TakesPointer = true, Tooltip = "最强的两行相克，功力打了折扣。",
    };

    public PlayerStatu()
    {
        (Gap, Across) = (14, Align.Start);
        this.With(emingSign.With(emingText), root,
            fuZhongSign.With(new Column
            {
                new Picture("icons/hud-bag") { Width = 56, Height = 56 },
                new Rule { Width = 56, Color = Palette.Cinnabar },
            }),
            wuXingBuHeSign);
    }

    public void Refresh()
    {
        var (player, wanted) = (GameData.Player, GameData.I.characterEvent.BadFrame);
        emingSign.SetActive(wanted > 0);
        // The cast cuts off a fraction: a level of 12.7 reads as 12.
        emingText.Content = $"通缉\n<b>{(int)wanted}</b>";
        fuZhongSign.SetActive(player.ToMuchWeight);
        wuXingBuHeSign.SetActive(player.currentEffect == Character.WuXingEffect.Jian);
        ShowInjuries([.. player.shangBingRate.Where(injury => injury.Value > 0)]);
        // This has to come last, because it reads the flags set above, including the one that
        // ShowInjuries gives to root.
        SetActive(Children.Any(sign => sign.ActiveSelf));
    }

    /// <summary>
    /// Rows are reused: the list grows to the largest number of injuries seen so far and does not
    /// shrink. After three injuries and then one, row 0 is shown anew while rows 1 and 2 are
    /// hidden. The cast below needs root to hold nothing but ShangBingUI.
    /// </summary>
    void ShowInjuries(KeyValuePair<BodyPart, float>[] injuries)
    {
        while (root.Children.Count < injuries.Length) root.Add(new ShangBingUI());
        for (var i = 0; i < root.Children.Count; i++)
        {
            root.Children[i].SetActive(i < injuries.Length);
            if (i < injuries.Length) ((ShangBingUI)root.Children[i]).Show(injuries[i].Key, injuries[i].Value);
        }
        // An empty list must be inactive itself, or Refresh would count it as a trouble and keep
        // the whole row visible.
        root.SetActive(injuries.Length > 0);
    }

    sealed class SealGround : Panel
    {
        public SealGround() => (Width, Height, TakesPointer) = (Side, Side, true);

        protected override void Draw(Painter painter) =>
            Patch.Seal.Draw(painter, Around(0, 0), Palette.Cinnabar);
    }
}
