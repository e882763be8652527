namespace Canglan.Game.World;

/// <summary>A strip to drag: what it changes follows the hand, and the knob comes back when it is let go.</summary>
public sealed class DragSize : Control
{
    const float PerPixel = 0.001f, Knob = 30;

    SKPoint last;
    float pulled;

    public DragSize() => (TakesPointer, Width, Height) = (true, 220, 36);

    /// <summary>The last step of the drag, to the right.</summary>
    public float range { get; private set; }

    public Action<float>? onDrag { get; set; }

    /// <summary>Right and up.</summary>
    public Action<SKPoint>? onDrag2D { get; set; }

    protected override bool OnPress(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Left) return false;
        (last, range, pulled) = (pointer.Position, 0, 0);
        return true;
    }

    protected override void OnDrag(PointerEvent pointer)
    {
        var way = pointer.Position - last;
        last = pointer.Position;
        if (way == default) return;
        pulled += way.X;
        range = way.X * PerPixel;
        onDrag2D?.Invoke(new(range, -way.Y * PerPixel));
        onDrag?.Invoke(range);
    }

    protected override void OnRelease(PointerEvent pointer) => pulled = 0;

    protected override void Draw(Painter painter)
    {
        var most = (Size.Width - Knob) / 2;
        var at = Size.Width / 2 + Math.Clamp(pulled, -most, most);
        Patch.Line.Draw(painter, SKRect.Create(0, 13, Size.Width, 10), Palette.HeavyInk);
        Patch.Seal.Draw(painter, SKRect.Create(at - Knob / 2, 3, Knob, Knob), IsHovered ? Palette.DeepCinnabar : Palette.Cinnabar);
    }
}
