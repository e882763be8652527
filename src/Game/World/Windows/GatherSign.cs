/*
 * Shows a leaf and a count such as 2/5 over a cell. Show only places the sign; Update reads the
 * count anew from Gathering, so nobody has to report a change. The place, the mist and the fading
 * come from MapSign.
 */
namespace Canglan.Game.World;

/// <summary>How often one can still gather on a cell beside the player.</summary>
public sealed class GatherSign : MapSign
{
    public static readonly Template<GatherSign> Template = new(nameof(GatherSign), () => new());

    static readonly SKPoint[] shifts = SignRoom.Within(44, 44);

    readonly Text left = new("", new TextStyle(19, Palette.Malachite, 1.3f) { IsBold = true, HasHalo = true });

    public GatherSign()
    {
        var leaf = new Picture("icons/ink-leaf") { Width = 22, Height = 22, Tint = Palette.Malachite };
        Add(new Row { Gap = 4 }.With(leaf, left));
    }

    internal override SignRank Rank => SignRank.Gathering;

    private protected override ReadOnlySpan<SKPoint> Shifts => shifts;

    public void Show(Loc cell) => PlaceOn(cell);

    protected override void Update()
    {
        // Keeps the mist and the fading of MapSign working.
        base.Update();
        left.Content = $"{Gathering.Left(Loc)}/{Gathering.Full}";
        Tooltip = $"这片地还能采集{Gathering.Left(Loc)}次。";
        IsNight = WorldMap.Instance.Night > 0.5f;
    }
}
