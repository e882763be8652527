namespace Canglan.Stage.World;

/// <summary>
/// A window into a world that is larger than the screen. Its things are <see cref="WorldNode"/>s; those out of view cost nothing.
/// Dragging moves the camera, a click on free ground tells its point.
/// </summary>
/// <param name="unit">How many logical units of the screen one unit of the world takes.</param>
public class WorldView(float unit) : Control, IClipsContent
{
    const float DragFrom = 6;

    SKPoint? held;
    bool isDragged;
    float arrangedZoom;

    public Camera Camera { get; } = new();

    /// <summary>Told of a world point that was clicked.</summary>
    public event Action<SKPoint>? Picked;

    /// <summary>The player moves the camera by hand.</summary>
    public event Action? Dragged;

    /// <summary>Logical units of the screen in one unit of the world, as it is zoomed now.</summary>
    public float Unit => unit * Camera.Zoom;

    /// <summary>What can be seen, counted from the origin of the world in logical units of the screen.</summary>
    public SKRect Seen => SKRect.Create(new SKPoint() - ContentOffset, Size);

    protected internal override SKPoint ContentOffset =>
        new(Size.Width / 2 - Camera.Position.X * Unit, Size.Height / 2 + Camera.Position.Y * Unit);

    public SKPoint ToWorld(SKPoint screen)
    {
        var inside = screen - ScreenBounds().Location - ContentOffset;
        return new(inside.X / Unit, -inside.Y / Unit);
    }

    public SKPoint ToScreen(SKPoint world) =>
        ScreenBounds().Location + ContentOffset + new SKPoint(world.X * Unit, -world.Y * Unit);

    protected override void Awake() => TakesPointer = true;

    protected override void Update()
    {
        if (held == null) Camera.Glide(Host.Current.Clock.Delta);
        if (Camera.Zoom != arrangedZoom) InvalidateLayout();
    }

    protected override void ArrangeContent(SKSize size)
    {
        arrangedZoom = Camera.Zoom;
        Camera.SeeThrough(size, unit);
        SortChildren(child => (child as WorldNode)?.Order ?? 0);
        foreach (var node in Children.OfType<WorldNode>().Where(node => node.ActiveSelf)) node.PlaceIn(this);
    }

    protected internal override bool OnPress(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Right) return false;
        (held, isDragged) = (pointer.Position, false);
        return true;
    }

    protected internal override void OnDrag(PointerEvent pointer)
    {
        if (held is not { } from) return;
        var way = pointer.Position - from;
        if (!isDragged && way.Length < DragFrom) return;
        (held, isDragged, Camera.Followed) = (pointer.Position, true, null);
        Camera.Position += new SKPoint(-way.X / Unit, way.Y / Unit);
        Dragged?.Invoke();
    }

    protected internal override void OnRelease(PointerEvent pointer)
    {
        held = null;
        if (!isDragged && pointer.Button == PointerButton.Left) Picked?.Invoke(ToWorld(pointer.Position));
    }
}
