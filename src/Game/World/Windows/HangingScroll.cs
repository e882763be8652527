/*
 * Paints a hanging scroll, or a wooden bar alone, into pictures kept by the painter. Draw and
 * DrawRod each ask for an area larger than the thing itself, since cord, rod and shadows stick
 * out, and shift their drawing by the same margin. Paint works in units from the corner of the
 * silk and lays cord, silk, paper and bars over one another in that order; PaintBar serves for rod
 * and knobs alike.
 */
namespace Canglan.Game.World;

/// <summary>A scroll on the wall: a cord, silk around the paper, and a wooden rod at its foot.</summary>
static class HangingScroll
{
    /// <summary>The silk beside, above and below the paper.</summary>
    public const float Side = 10, Head = 34, Foot = 44;

    /// <summary>
    /// Reach has to cover whatever sticks out: the ring ends 39 above the silk, the rod 14 beside
    /// it and 11 below.
    /// </summary>
    const float Reach = 40, Rod = 22, Overhang = 14;

    /// <summary>
    /// The array is also part of the key in DrawRod. Arrays compare by reference, so it must stay
    /// this one object.
    /// </summary>
    static readonly SKColor[] wood = [new(0x8A, 0x62, 0x42), new(0x5A, 0x3B, 0x27), new(0x2F, 0x1F, 0x16)];
    static readonly SKColor[] knob = [new(0x5A, 0x52, 0x4A), Palette.BurntInk];

    /// <param name="silk">The usual grey one without it.</param>
    public static void Draw(Painter painter, SKSize size, SKColor? silk = null) =>
        painter.Kept((typeof(HangingScroll), silk), SKRect.Inflate(SKRect.Create(size), Reach, Reach), (canvas, _) =>
        {
            canvas.Scale(painter.Scale);
            // The kept area begins Reach outside the silk; this brings the origin back to its
            // corner.
            canvas.Translate(Reach, Reach);
            Paint(canvas, size.Width, size.Height, silk ?? Tones.Silk);
        });

    /// <summary>A round bar of wood from end to end.</summary>
    public static void DrawRod(Painter painter, SKRect place) =>
        painter.Kept((typeof(HangingScroll), wood), SKRect.Inflate(place, Overhang, Overhang), (canvas, _) =>
        {
            canvas.Scale(painter.Scale);
            // Only the size of the place counts here, for the area already begins Overhang before
            // it.
            PaintBar(canvas, SKRect.Create(Overhang, Overhang, place.Width, place.Height), wood);
        });

    static void Paint(SKCanvas canvas, float width, float height, SKColor color)
    {
        using (var cord = new SKPaint { Color = Palette.ThickInk, IsAntialias = true, StrokeWidth = 3 })
        {
            canvas.DrawLine(width / 2, -36, width * 0.2f, 0, cord);
            canvas.DrawLine(width / 2, -36, width * 0.8f, 0, cord);
            canvas.DrawCircle(width / 2, -34, 5, cord);
        }
        canvas.DrawShadow(SKRect.Create(width, height), 8, 9);
        using var rice = RicePaper.Shader();
        using var paper = new SKPaint { Shader = rice };
        canvas.DrawRect(0, 0, width, height, paper);
        // Multiplying tints the rice paper and lets its grain show through the silk.
        using var silk = new SKPaint { Color = color, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(0, 0, width, height, silk);
        // Plain paper over the silk leaves the border: at 400 by 600 it goes from (10, 34) to
        // (390, 556).
        canvas.DrawRect(new(Side, Head, width - Side, height - Foot), paper);

        PaintBar(canvas, SKRect.Create(-4, -5, width + 8, 10), wood);
        PaintBar(canvas, SKRect.Create(-Overhang, height - Rod / 2, width + 2 * Overhang, Rod), wood);
        // The knobs lie over both ends of the rod, which reaches exactly 14 beyond the silk, so
        // they come after it.
        foreach (var left in new[] { -Overhang, width })
            PaintBar(canvas, SKRect.Create(left, height - Rod / 2, Overhang, Rod), knob);
    }

    static void PaintBar(SKCanvas canvas, SKRect place, SKColor[] colors)
    {
        canvas.DrawShadow(place, 4, 4);
        // Running from the top edge to the bottom one, the colours make the flat bar look round.
        using var light = SKShader.CreateLinearGradient(
            new(0, place.Top), new(0, place.Bottom), colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsAntialias = true };
        canvas.DrawRoundRect(place, place.Height * 0.35f, place.Height * 0.35f, paint);
    }
}

/// <summary>The bar from which scrolls hang.</summary>
sealed class Beam : Control
{
    protected override void Draw(Painter painter) => HangingScroll.DrawRod(painter, SKRect.Create(Size));
}
