namespace Canglan.Game.Characters;

/// <summary>A face in a brushed ring. Where it does something, the ring is the button.</summary>
public class FaceRing : Clickable
{
    /// <summary>The part of a portrait that holds the head, as shares of its width.</summary>
    static readonly SKRect head = new(0.148f, 0.17f, 0.852f, 0.874f);

    public FaceRing(float side, Sprite? face = null, Action? click = null) : base(click)
    {
        (Width, Height, Face) = (side, side, face);
        TakesPointer = click != null;
    }

    public Sprite? Face { get; set; }

    public bool HasRing { get; init; } = true;
    public SKColor RingColor { get; set; } = Palette.ThickInk;

    protected override void Draw(Painter painter)
    {
        var place = SKRect.Create(Size);
        if (Face?.Picture is { } portrait)
            painter.Kept((typeof(FaceRing), portrait), place, (canvas, size) => Paint(canvas, SKRect.Create(size), portrait));
        if (HasRing) Patch.Ring.Draw(painter, place, IsLit ? Palette.Cinnabar : RingColor);
    }

    static void Paint(SKCanvas canvas, SKRect place, SKImage portrait)
    {
        using var circle = new SKPathBuilder();
        circle.AddCircle(place.MidX, place.MidY, place.Width * 0.44f);
        using var path = circle.Detach();
        canvas.ClipPath(path, antialias: true);
        canvas.Clear(Palette.SizedPaper);
        var scale = place.Width / head.Width;
        canvas.DrawResized(portrait, SKRect.Create(-head.Left * scale, -head.Top * scale, scale, scale * portrait.Height / portrait.Width));
    }
}
