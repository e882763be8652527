namespace Canglan.Stage.Controls;

/// <summary>
/// A node with a place on the screen. Lengths are logical units. In a free panel the distances to its edges place it (both of a
/// pair stretch it, none centre it); rows, columns and grids place their children themselves.
/// </summary>
public class Control : Node
{
    SKSize measuredRoom = new(-1, -1);
    SKSize measured;

    /// Something in it has changed since its last layout.
    bool isStale = true;

    public float? Left { get; set => Set(ref field, value); }
    public float? Top { get; set => Set(ref field, value); }
    public float? Right { get; set => Set(ref field, value); }
    public float? Bottom { get; set => Set(ref field, value); }
    public float? Width { get; set => Set(ref field, value); }
    public float? Height { get; set => Set(ref field, value); }

    /// <summary>Its share of the room that a row or column has left.</summary>
    public float Grow { get; set => Set(ref field, value); }

    /// <summary>Stays out of the parent's arrangement and is placed as in a free panel.</summary>
    public bool IgnoresLayout { get; set => Set(ref field, value); }

    /// <summary>Where it stands within its parent.</summary>
    public SKRect Bounds { get; private set; }

    public SKSize Size => Bounds.Size;

    /// <summary>Fades it with everything in it.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Grows or shrinks it about its centre, without a new layout.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Shifts it, without a new layout.</summary>
    public SKPoint Offset { get; set; }

    /// <summary>It stands over the dark map: ink and paper change places in it.</summary>
    public bool IsNight { get; set; }

    /// <summary>The pointer meets it; what lies below stays untouched.</summary>
    public bool TakesPointer { get; set; }

    /// <summary>The pointer passes through it and everything in it.</summary>
    public bool IsGhost { get; set; }

    /// <summary>What it does, and why, beside the pointer after a moment.</summary>
    public string? Tooltip { get; set; }

    /// <summary>The pointer is on it, or on something inside it.</summary>
    public bool IsHovered { get; private set; }

    /// <summary>It leaves nothing of its place unpainted, so that nothing behind it can be seen.</summary>
    protected internal virtual bool IsOpaque => false;

    /// <summary>It has failed to paint itself.</summary>
    internal bool IsBroken { get; set; }

    /// <summary>What a player can read on it; the play tool prints it and finds controls by it.</summary>
    public virtual string Label => "";

    /// <summary>What a player sees of its state besides its words: chosen, switched on, a value.</summary>
    public virtual string State => "";

    /// <summary>Whether a click does something now.</summary>
    public virtual bool IsEnabled => true;

    /// <summary>Stretches it over its whole free panel.</summary>
    public void Fill(float distance = 0) => Left = Top = Right = Bottom = distance;

    /// <summary>Its rectangle on the logical screen.</summary>
    public SKRect ScreenBounds()
    {
        var origin = Bounds.Location + Offset;
        for (var above = Parent as Control; above != null; above = above.Parent as Control)
            origin += above.Bounds.Location + above.Offset + above.ContentOffset;
        return SKRect.Create(origin, Size);
    }

    /// <summary>Whether a point, counted from its own corner, meets it.</summary>
    public virtual bool Contains(SKPoint point) => SKRect.Create(Size).Contains(point);

    public void InvalidateLayout()
    {
        for (var above = this; above != null; above = above.Parent as Control)
            (above.measuredRoom, above.isStale) = (new(-1, -1), true);
        Host.Current.LayoutNeeded = true;
    }

    /// <summary>The room that it would like to have of the room there is.</summary>
    public SKSize Measure(SKSize room)
    {
        if (room == measuredRoom) return measured;
        var isFixed = Width != null && Height != null;
        var content = isFixed ? default : MeasureContent(new(Width ?? room.Width, Height ?? room.Height));
        measuredRoom = room;
        return measured = new(Width ?? content.Width, Height ?? content.Height);
    }

    public void Arrange(SKRect bounds)
    {
        var keepsLayout = !isStale && bounds.Size == Size;
        Bounds = bounds;
        if (keepsLayout) return;
        isStale = false;
        ArrangeContent(bounds.Size);
    }

    /// <summary>How far its children are shifted, as in a list that has been scrolled.</summary>
    protected internal virtual SKPoint ContentOffset => default;

    protected virtual SKSize MeasureContent(SKSize room) => Panel.MeasureFree(this, room);

    /// <summary>Places what is in it, after its size or something inside has changed.</summary>
    protected virtual void ArrangeContent(SKSize size) => Panel.ArrangeFree(this, size);

    /// <summary>Paints what lies behind the children. (0, 0) is its own upper left corner.</summary>
    protected internal virtual void Draw(Painter painter) { }

    /// <summary>Paints what lies over the children.</summary>
    protected internal virtual void DrawOver(Painter painter) { }

    protected internal virtual void OnHover(bool hovered) => IsHovered = hovered;

    /// <summary>Returns whether it takes the button; then it also gets the drag and the release.</summary>
    protected internal virtual bool OnPress(PointerEvent pointer) => false;

    protected internal virtual void OnDrag(PointerEvent pointer) { }

    /// <summary>The button that was pressed here is released, here or elsewhere.</summary>
    protected internal virtual void OnRelease(PointerEvent pointer) { }

    protected internal virtual bool OnWheel(PointerEvent pointer) => false;

    /// <summary>Keys go to the control with the focus first, then to every active control from the top down.</summary>
    protected internal virtual bool OnKey(KeyEvent key) => false;

    /// <summary>A key that it took and that stays held comes again and again.</summary>
    protected internal virtual bool TakesRepeats => false;

    protected override void OnChildrenChanged() => InvalidateLayout();

    /// <summary>Its own rectangle and a little more: strokes reach beyond what they carry.</summary>
    protected SKRect Around(float across, float down) => SKRect.Inflate(SKRect.Create(Size), across, down);

    /// <summary>The faint line between two rows of a list.</summary>
    protected void DrawHairline(Painter painter, float top) =>
        painter.Fill(SKRect.Create(0, top, Size.Width, MathF.Max(1, 1 / painter.Scale)), Palette.PaleInk.WithAlpha(0x33));

    protected IEnumerable<Control> ActiveControls()
    {
        foreach (var child in Children)
            if (child is Control { ActiveSelf: true } control)
                yield return control;
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        InvalidateLayout();
    }
}
