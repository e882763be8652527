namespace Canglan.Game.Exploration;

/// <summary>A cell of a maze as the player knows it. A red frame is one step away, a black one the way back.</summary>
public sealed class CellDiscoverUI : Clickable
{
    public const float Side = 72;

    const string Prize = "宝";

    static readonly SKColor
        near = new(0xFF, 0xF9, 0xEC), walked = new(0xE0, 0xD3, 0xB9), far = new(0xA3, 0x9B, 0x8A), lit = new(0xD9, 0xB9, 0x79),
        prizeGround = new(0xF3, 0xDD, 0xA8), normalLock = new(0xC9, 0x8A, 0x12), secretLock = new(0x78, 0x46, 0xAA);

    readonly DiscoverMap map;
    readonly CellDiscover cell;
    readonly Sprite? wall;
    (Statu, CellType, bool, bool IsChest, bool) shown;
    readonly Text word = new("", TextStyle.Heading) { IgnoresLayout = true };
    readonly Picture sign = new() { IgnoresLayout = true };

    /// <param name="wall">What a cell shows that nobody can enter.</param>
    public CellDiscoverUI(DiscoverMap map, CellDiscover cell, Sprite? wall)
        : base(() => Session.I.Flows.Start(() => map.OnClick(cell)))
    {
        (this.map, this.cell, this.wall) = (map, cell, wall);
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
        Enabled = TakesPointer = cell.CanMove;
        var name = SignName();
        sign.Sprite = name == "" ? null : Host.Current.Resources.Sprite("icons/" + name);
        sign.Tint = name != "ink-lock" ? null : cell.isSecretLock ? secretLock : normalLock;
        (word.Content, word.Color) =
            IsPrizeKnown ? (Prize, Tones.OnCinnabar)
            : name != "" ? ("", null)
            : cell is { current: Statu.Known, isLightRevealed: true, currentType: not CellType.Block } ? ("亮", Palette.Ochre)
            : (Label, default(SKColor?));
        (sign.Width, sign.Height) = name == "ink-lock" ? (44, 44) : (58, 58);
    }

    protected override void Draw(Painter painter)
    {
        var place = SKRect.Create(Size);
        if (cell.current == Statu.Locked) return;
        if (cell.currentType == CellType.Block)
        {
            if (wall?.Picture is { } picture)
                painter.Kept(wall, place, (canvas, size) => canvas.DrawResized(picture, SKRect.Create(size)));
            return;
        }
        Patch.Block.DrawFramed(painter, Around(-1, -1), Ground(), corner: 30, border: 9);
        if (IsPrizeKnown) Patch.Seal.Draw(painter, Around(-9, -9), Palette.Cinnabar);
        var reach = IsLit ? 4 : 1;
        if (cell.CanMove) Patch.Frame.Draw(painter, Around(reach, reach), cell.canReturn ? Palette.ThickInk : Palette.Cinnabar);
    }

    SKColor Ground() => cell switch
    {
        _ when IsHere => near,
        { current: Statu.Passed } => walked,
        { ra: Rarity.Yipin } => prizeGround,
        { current: Statu.Discover } => near,
        { isLightRevealed: true } => lit,
        _ => far,
    };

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
