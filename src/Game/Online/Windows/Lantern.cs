/*
 * Draws a paper lantern from vector paths, with an upright word over it as a child control. Draw
 * paints two layers through the painter's Kept, each under its own key: first the halo, then the
 * body. Paint works in a fixed space of 240 by 420 units, and Draw scales the canvas to fit it.
 */
namespace Canglan.Game.Online;

/// <summary>A lit paper lantern with a word on it.</summary>
public sealed class Lantern : Panel
{
    public const float Breadth = 240;
    const float Tall = 420, Glow = 260;

    static readonly SKColor
        wood = new(0x3A, 0x2A, 0x1D), edge = new(0x5A, 0x24, 0x16), rib = new(0xA5, 0x45, 0x2A, 0x73),
        tassel = Palette.Cinnabar, word = new(0x4A, 0x16, 0x0D);

    static readonly SKColor[]
        paper = [new(0xFF, 0xF3, 0xC4), new(0xFB, 0xC5, 0x6A), new(0xC2, 0x51, 0x2B)],
        light = [new(0xFF, 0xC8, 0x73, 0x80), new(0xF2, 0xA3, 0x4E, 0x38), new(0xF2, 0xA3, 0x4E, 0)];

    public Lantern(string text)
    {
        (Width, Height) = (Breadth, Tall);
        Add(new UprightText(text, new(68, word, 1) { IsBrushed = true }) { Top = 120 });
    }

    protected override void Draw(Painter painter)
    {
        // A square of side 520 around the point (120, 190). It runs from -140 to 380 across and
        // from -70 to 450 down, so the halo reaches past the control on each side.
        var shone = SKRect.Create(Breadth / 2 - Glow, 190 - Glow, Glow * 2, Glow * 2);
        painter.Kept((typeof(Lantern), "light"), shone, (canvas, size) =>
        {
            var half = size.Width / 2f;
            // The last colour is the middle one with no opacity left, and Clamp carries it into
            // the corners, so the square shows no edge.
            using var shader = SKShader.CreateRadialGradient(new(half, half), half, light, [0, 0.42f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            canvas.DrawPaint(paint);
        });
        painter.Kept(typeof(Lantern), SKRect.Create(Size), (canvas, size) =>
        {
            // One factor taken from the width serves both axes: a target 480 pixels wide gives 2.
            canvas.Scale(size.Width / Breadth);
            Paint(canvas);
        });
    }

    static void Paint(SKCanvas canvas)
    {
        Stroke(canvas, "M120 0V62", wood, 4);
        Stroke(canvas, "M120 318V412M104 338H136L132 410M112 338L110 404M128 338L126 406M104 338L106 398", tassel, 5);
        using var glow = SKShader.CreateRadialGradient(new(120, 194), 150, paper, [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var lit = new SKPaint { Shader = glow, IsAntialias = true };
        const string Belly = "M84 78Q10 112 12 188Q10 266 84 300H156Q230 266 228 188Q230 112 156 78Z";
        using (var belly = SKPath.ParseSvgPathData(Belly)) canvas.DrawPath(belly, lit);
        Stroke(canvas, Belly, edge, 3);
        // A rib starts and ends at 0.36 of its bend and has its control point at 1.02. For 98 that
        // is x = 155.28 and 219.96, and since the curve goes halfway to its control point, it
        // bulges to 187.62.
        foreach (var bend in (float[])[-98, -62, -26, 26, 62, 98])
            Stroke(canvas, FormattableString.Invariant($"M{120 + bend * 0.36f} 78Q{120 + bend * 1.02f} 188 {120 + bend * 0.36f} 300"), rib, 2);
        using var cap = new SKPaint { Color = wood, IsAntialias = true };
        // The caps come last, to cover the lower end of the cord at 62 and the ends of the ribs at
        // 78 and 300.
        canvas.DrawRect(84, 60, 72, 18, cap);
        canvas.DrawRect(84, 300, 72, 18, cap);
    }

    static void Stroke(SKCanvas canvas, string path, SKColor color, float width)
    {
        using var paint = new SKPaint { Color = color, IsStroke = true, StrokeWidth = width, IsAntialias = true };
        using var line = SKPath.ParseSvgPathData(path);
        canvas.DrawPath(line, paint);
    }
}
