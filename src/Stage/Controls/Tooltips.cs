namespace Canglan.Stage.Controls;

/// <summary>
/// Explains what the pointer rests on, after a moment and above everything else. It stands beside what it explains, never on it,
/// and changes sides at the edge of the screen.
/// </summary>
public sealed class Tooltips : Panel
{
    const float Distance = 14, MostWidth = 460;

    readonly Tip tip = new();
    Control? explained;
    SKRect beside;
    double restingSince;

    public Tooltips()
    {
        IsGhost = true;
        Fill();
        Add(tip);
        tip.SetActive(false);
    }

    /// <summary>Somebody else is explaining what the pointer rests on.</summary>
    public bool IsSilent { get; set; }

    /// <summary>
    /// Right of it, else left, below or above: where there is room, and best where nothing else could be clicked.
    /// </summary>
    public static SKPoint PlaceBeside(SKRect what, SKSize tip, SKSize screen, Predicate<SKRect>? isTaken = null)
    {
        var top = Math.Clamp(what.Top, 0, MathF.Max(0, screen.Height - tip.Height));
        var left = Math.Clamp(what.Left, 0, MathF.Max(0, screen.Width - tip.Width));
        SKPoint[] places =
        [
            new(what.Right + Distance, top), new(what.Left - Distance - tip.Width, top),
            new(left, what.Bottom + Distance), new(left, what.Top - Distance - tip.Height),
        ];
        SKRect[] free = [.. places.Select(place => SKRect.Create(place, tip)).Where(SKRect.Create(screen).Contains)];
        return Array.Find(free, place => isTaken?.Invoke(place) != true) is { IsEmpty: false } best ? best.Location
            : free.Length > 0 ? free[0].Location : places[^1];
    }

    protected override void Update()
    {
        if (Parent!.Children[^1] != this) SetAsLastSibling();
        var now = Host.Current.Clock.RealTime;
        var wanted = IsSilent ? null : Wanted(Host.Current.Input);
        if (wanted != explained) (explained, restingSince) = (wanted, now);
        var isShown = wanted != null && now - restingSince >= Motion.TipDelay;
        if (isShown) tip.Words.Content = wanted!.Tooltip!;
        tip.SetActive(isShown);
        if (isShown && explained!.ScreenBounds() != beside) InvalidateLayout();
    }

    protected override void ArrangeContent(SKSize size)
    {
        if (explained == null) return;
        beside = explained.ScreenBounds();
        var wanted = tip.Measure(new(MostWidth, size.Height));
        tip.Arrange(SKRect.Create(PlaceBeside(beside, wanted, size, HasClickable), wanted));
    }

    static bool HasClickable(SKRect place)
    {
        const int Spots = 12;       // close enough to meet the smallest button
        var input = Host.Current.Input;
        return Enumerable.Range(0, Spots + 1)
            .Any(spot => input.ControlAt(new(place.Left + place.Width * spot / Spots, place.MidY)) is Clickable);
    }

    static Control? Wanted(InputRouter input)
    {
        var control = input.Hovered;
        while (control != null && string.IsNullOrEmpty(control.Tooltip)) control = control.FindAbove<Control>();
        return control;
    }
}

/// <summary>Light words on dark ink: what it does first, why second.</summary>
public class Tip : Column
{
    public Tip(string text = "")
    {
        Padding = (22, 16);
        Add(Words = new(text, new(21, Tones.TipText, 1.5f)));
    }

    public Text Words { get; }

    protected internal override void Draw(Painter painter) =>
        Patch.Block.DrawFramed(painter, Around(6, 6), Tones.TipGround, corner: 40, border: 26);
}
