namespace Canglan.Game.Exploration;

/// <summary>The marks on a cell of a maze, as the player knows it. Bright ground is one step away, paler on the way back.</summary>
public sealed class CellDiscoverUI : Clickable
{
    public const float Side = 72;

    /// What stands on the cell below reaches up into this one.
    const float Reach = 9;

    const string Prize = "宝";

    readonly DiscoverMap map;
    readonly CellDiscover cell;
    readonly Action renew;
    (Statu, CellType, bool, bool IsChest, bool, bool) shown;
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

    public override string State => IsHere ? "我"
        : SignOn(cell) switch { "sign-event" => "事", "lock-1" or "lock-2" => "锁", "" => "", _ => "箱" } + (IsPrizeKnown ? Prize : "");

    bool IsHere => map.currentPlayerCell == cell;
    bool IsPrizeKnown => cell is { ra: Rarity.Yipin, current: Statu.Discover or Statu.Known };

    /// One cell in five says for those around it that they are lit. Where there is none, each says it for itself.
    bool SaysLit()
    {
        if (!IsBareAndLit(cell)) return false;
        for (var i = 0; i < 9 && !IsSpeaker(cell.pos); i++)
        {
            var near = new Loc(cell.pos.x - 1 + i % 3, cell.pos.y - 1 + i / 3);
            if (IsSpeaker(near) && IsBareAndLit(map.Context[near])) return false;
        }
        return true;

        static bool IsSpeaker(Loc loc) => (loc.x + 2 * loc.y) % 5 == 0;
    }

    static bool IsBareAndLit(CellDiscover? cell) =>
        cell is { current: Statu.Known, isLightRevealed: true, currentType: not CellType.Block, ra: not Rarity.Yipin }
        && SignOn(cell) == "";

    protected override void Update()
    {
        var saysLit = SaysLit();
        var now = (cell.current, cell.currentType, cell.canReturn, cell.isChest, cell.isLightRevealed, saysLit);
        if (now == shown) return;
        if (shown.IsChest && !cell.isChest) AduioMgr.Instance.PlayMoment("chest");
        shown = now;
        renew();
        Enabled = TakesPointer = cell.CanMove;
        var name = SignOn(cell);
        sign.Sprite = name == "" ? null : Host.Current.Resources.Sprite("icons/" + name);
        (word.Content, word.Color) =
            IsPrizeKnown ? (Prize, Tones.OnCinnabar)
            : name != "" ? ("", null)
            : saysLit ? ("亮", Palette.Ochre.Thin(0.8f))
            : (Label, default(SKColor?));
        word.Offset = new(0, saysLit ? -Reach : 0);
        (sign.Width, sign.Height) = name.StartsWith("lock") ? (50, 50) : (58, 58);
    }

    protected override void Draw(Painter painter)
    {
        if (cell.current == Statu.Locked || cell.currentType == CellType.Block) return;
        if (cell.CanMove) Patch.Wash.Draw(painter, Around(4, 4), ColorMgr.Instance.light_panel, cell.canReturn ? 0.45f : 0.8f);
        if (IsPrizeKnown) Patch.Seal.Draw(painter, Around(-9, -9), Palette.Cinnabar);
        if (cell.CanMove && IsLit) Patch.Frame.Draw(painter, Around(-2, -2), cell.canReturn ? Palette.ThickInk : Palette.Cinnabar);
    }

    /// <summary>What stands there. An event shows itself only to who has stood beside it.</summary>
    static string SignOn(CellDiscover cell) => cell switch
    {
        { current: Statu.Locked } => "",
        { isChest: true } => "chest-2",
        { current: Statu.Passed } => "",
        { currentType: CellType.Lock } => cell.isSecretLock ? "lock-2" : "lock-1",
        { currentType: CellType.RandomFix, isSeen: true } => "sign-event",
        _ => "",
    };
}
