/*
 * Shows how many people are on a map cell, as a slip with a figure, a number and a corner seal
 * that can be switched on. Show clears the flash and the seal before it sets the count and the
 * place, so nothing from an earlier use remains. SetAmount and SetBangPaiSign can change the room
 * the sign takes, so both call Tidy. Update drives the flash that OnChongDie starts.
 */
namespace Canglan.Game.World;

/// <summary>How many people stand on a cell. It stands in the cell's upper half, so that a point below it can be seen.</summary>
public sealed class CharacterMapUISign : MapSign
{
    public static readonly Template<CharacterMapUISign> Template = new(nameof(CharacterMapUISign), () => new());

    const float Above = 0.33f, FlashSpeed = 3, SealAside = 15, SealAbove = 11;

    static readonly SKPoint[] shifts = SignRoom.Within(66, 66);

    readonly Text amount = new("", new TextStyle(20, Palette.BurntInk, 1.3f) { IsBold = true });
    readonly Seal bangPaiSign = new("帮", 24, Palette.BurntInk) { IgnoresLayout = true, Right = -SealAside, Top = -SealAbove };
    bool isActiveTween;

    public CharacterMapUISign()
    {
        var person = new Picture("icons/ink-person") { Width = 22, Height = 22 };
        Add(new MapSlip { HasEdge = true }.With(person, amount, bangPaiSign));
    }

    public int currentAmount { get; private set; }

    private protected override ReadOnlySpan<SKPoint> Shifts => shifts;

    public void Show(Loc cell, int count)
    {
        StopFlash();
        SetBangPaiSign(false);
        SetAmount(count);
        PlaceOn(cell, Above);
    }

    public void SetAmount(int count)
    {
        // A negative count is shown as 0.
        currentAmount = Math.Max(0, count);
        amount.Content = currentAmount.ToString();
        WorldUiManager.Instance.Tidy();
        Tooltip = $"{currentAmount}人在此。走过去，就能见到。";
    }

    public void SetBangPaiSign(bool shown)
    {
        bangPaiSign.SetActive(shown);
        WorldUiManager.Instance.Tidy();
    }

    /// <summary>Something else stands on the cell: it comes to the front, and what it covers shines through.</summary>
    public void OnChongDie()
    {
        SetAsLastSibling();
        isActiveTween = true;
    }

    public void StopFlash()
    {
        isActiveTween = false;
        Opacity = 1;
    }

    private protected override SKRect RoomAt(float unit)
    {
        var room = PlaceAt(unit);
        // The seal ignores the layout, so its overhang is added by hand: 11 above and 15 to the
        // right.
        return bangPaiSign.ActiveSelf ? new(room.Left, room.Top - SealAbove, room.Right + SealAside, room.Bottom) : room;
    }

    protected override void Update()
    {
        base.Update();
        // Swings between 1 and 0.3, about once in 2.1 real seconds. An opacity of 0 is left alone,
        // so a hidden sign stays hidden.
        if (isActiveTween && Opacity > 0) Opacity = 0.65f + 0.35f * (float)Math.Cos(Host.Current.Clock.RealTime * FlashSpeed);
    }
}
