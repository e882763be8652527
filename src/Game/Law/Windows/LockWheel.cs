/*
 * Draws the dial on which a lock is picked: paper, tick marks and ring, and over them the coloured
 * arc. Draw reads the arc's start, lengths and colour afresh from the properties. The dial and the
 * full coloured bands are handed to Kept as whole pictures, and DrawArc clips a band to the wedge
 * wanted, so turning the arc changes no more than the clip.
 */
namespace Canglan.Game.Law;

/// <summary>
/// A dial of paper with an arc, the only part of it that turns. Angles run clockwise from the top, in degrees.
/// </summary>
public sealed class LockWheel : Panel
{
    const float Side = 640, Reach = 84;

    /// The band in which the arc lies, as shares of the side.
    const float Outer = 0.45f, Inner = 0.34f;

    public LockWheel() => (Width, Height) = (Side, Side);

    public float ArcStart { get; set; }
    public float ArcLength { get; set; }

    public SKColor ArcColor { get; set; } = Palette.Malachite;

    /// <summary>The first stretch of the arc, in green, for what is harder to hit.</summary>
    public float BestLength { get; set; }

    protected override void Draw(Painter painter)
    {
        painter.Kept(typeof(LockWheel), Around(Reach, Reach), (canvas, size) =>
        {
            // Brings the canvas to the control's units, 640 + 2 * 84 = 808 across; the next step
            // puts zero at the middle, as PaintDial expects.
            canvas.Scale(size.Width / (Side + 2 * Reach));
            canvas.Translate(Reach + Side / 2, Reach + Side / 2);
            PaintDial(canvas);
        });
        Patch.Ring.Draw(painter, Around(Reach, Reach), Palette.BurntInk);
        Patch.Band.Draw(painter, SKRect.Create(Size), Palette.PaleInk, 0.3f);

        DrawArc(painter, ArcLength, ArcColor);
        // Starts where the whole arc does and covers its beginning: with lengths 60 and 15, the
        // first 15 degrees are green and the other 45 keep ArcColor.
        if (BestLength > 0) DrawArc(painter, BestLength, Palette.Malachite);
    }

    void DrawArc(Painter painter, float length, SKColor color)
    {
        painter.Canvas.Save();
        using var wedge = Wedge(painter, length);
        painter.Canvas.ClipPath(wedge, antialias: true);
        painter.Kept((typeof(LockWheel), color), SKRect.Create(Size), (canvas, size) => PaintBand(canvas, size.Width, color));
        Patch.Band.Draw(painter, SKRect.Create(Size), Palette.BurntInk, 0.35f);
        painter.Canvas.Restore();
    }

    SKPath Wedge(Painter painter, float length)
    {
        using var wedge = new SKPathBuilder();
        var place = painter.Device(SKRect.Create(Size));
        wedge.MoveTo(place.MidX, place.MidY);
        // Skia counts angles from three o'clock, so 90 is taken off to count from the top. Without
        // a forced move the arc is joined to the centre, which makes a wedge.
        wedge.ArcTo(place, ArcStart - 90, length, forceMoveTo: false);
        wedge.Close();
        return wedge.Detach();
    }

    static void PaintBand(SKCanvas canvas, float side, SKColor color)
    {
        using var paint = new SKPaint
        {
            Color = color, IsStroke = true, StrokeWidth = side * (Outer - Inner), IsAntialias = true,
        };
        // A stroke is centred on its circle: for a side of 640, radius 252.8 and width 70.4 fill
        // the band from 217.6 to 288.
        canvas.DrawCircle(side / 2, side / 2, side * (Outer + Inner) / 2, paint);
    }

    static void PaintDial(SKCanvas canvas)
    {
        const float Radius = Side * 0.56f, Ticks = Side * 0.468f;
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
        using var shadow = new SKPaint { Color = new(0x1A, 0x10, 0x0A, 0x88), MaskFilter = soft };
        canvas.DrawCircle(0, 14, Radius - 6, shadow);
        using var rice = RicePaper.Shader();
        using var paper = new SKPaint { Shader = rice, IsAntialias = true };
        canvas.DrawCircle(0, 0, Radius, paper);
        using var ink = new SKPaint { Color = Palette.ThickInk, IsAntialias = true, StrokeCap = SKStrokeCap.Round };
        // Sixty turns of 6 degrees go once round. The ticks start at 299.5, just outside the arc's
        // band, and the long ones begin at the top.
        for (var i = 0; i < 60; i++)
        {
            var isLong = i % 5 == 0;
            ink.StrokeWidth = isLong ? 5 : 2.5f;
            canvas.DrawLine(0, -Ticks, 0, -Ticks - (isLong ? 14 : 6), ink);
            canvas.RotateDegrees(6);
        }
    }
}
