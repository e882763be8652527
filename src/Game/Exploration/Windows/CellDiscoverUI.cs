namespace Canglan.Game.Exploration;

/// <summary>The marks on a cell of a maze, as the player knows it. Bright ground is one step away, paler on the way back.</summary>
public sealed class CellDiscoverUI : Clickable
{
    public const float Side = 72;

    const string Prize = "宝";

    static readonly SKColor near = new(0xFF, 0xF9, 0xEC), normalLock = new(0xC9, 0x8A, 0x12), secretLock = new(0x78, 0x46, 0xAA);

    readonly DiscoverMap map;
    readonly CellDiscover cell;
    readonly Action renew;
    (Statu, CellType, bool, bool IsChest, bool) shown;
    readonly Text word = new("", TextStyle.Heading with { Size = 30 }) { IgnoresLayout = true };
    readonly Picture sign = new() { IgnoresLayout = true };

    /// <param name="renew">Has its ground painted anew.</param>
    public CellDiscoverUI(DiscoverMap map, CellDiscover cell, Action renew)
        : base(() => Session.I.Flows.Start(() => map.OnClick(cell)))
    {
        (this.map, this.cell, this.renew) = (map, cell, renew);
        (Width, Height, Name) = (Side, Side, $"{cell.pos.x}_{cell.pos.y}");
        this.With(sign, word);
    }

    public override string Label => cell switch
    {
        { current: Statu.Discover, currentType: CellType.Lock } => "锁",
        { current: Statu.Discover } => "探",
        { canReturn: true } => "回",
        _ => "",
    };

    public override string State => IsHere ? "我" : SignName() switch { "sign-event" => "事", "ink-lock" => "锁", "" => "", _ => "箱" }
        + (IsPrizeKnown ? Prize : "");

    bool IsHere => map.currentPlayerCell == cell;
    bool IsPrizeKnown => cell is { ra: Rarity.Yipin, current: Statu.Discover or Statu.Known };

    protected override void Update()
    {
        var now = (cell.current, cell.currentType, cell.canReturn, cell.isChest, cell.isLightRevealed);
        if (now == shown) return;
        if (shown.IsChest && !cell.isChest) AduioMgr.Instance.PlayMoment("chest");
        shown = now;
        renew();
        Enabled = TakesPointer = cell.CanMove;
        var name = SignName();
        sign.Sprite = name == "" ? null : Host.Current.Resources.Sprite("icons/" + name);
        sign.Tint = name != "ink-lock" ? null : cell.isSecretLock ? secretLock : normalLock;
        (word.Content, word.Color) =
            IsPrizeKnown ? (Prize, Tones.OnCinnabar)
            : name != "" ? ("", null)
            : cell is { current: Statu.Known, isLightRevealed: true, currentType: not CellType.Block } ? ("亮", Palette.Ochre.Thin(0.6f))
            : (Label, default(SKColor?));
        (sign.Width, sign.Height) = name == "ink-lock" ? (44, 44) : (58, 58);
    }

    protected override void Draw(Painter painter)
    {
        if (cell.current == Statu.Locked || cell.currentType == CellType.Block) return;
        if (IsPrizeKnown) Patch.Seal.Draw(painter, Around(-9, -9), Palette.Cinnabar);
        if (!cell.CanMove) return;
        Patch.Wash.Draw(painter, Around(4, 4), near, cell.canReturn ? 0.45f : 0.8f);
        if (IsLit) Patch.Frame.Draw(painter, Around(-2, -2), cell.canReturn ? Palette.ThickInk : Palette.Cinnabar);
    }

    /// <summary>What stands there. An event shows itself only to who has stood beside it.</summary>
    string SignName() => cell switch
    {
        { current: Statu.Locked } => "",
        { isChest: true } => "chest-2",
        { current: Statu.Passed } => "",
        { currentType: CellType.Lock } => "ink-lock",
        { currentType: CellType.RandomFix, isSeen: true } => "sign-event",
        _ => "",
    };
}
