/*
 * Paints from the bottom up, since each layer covers part of the one before: shadow, rice paper,
 * silk at both ends, then the rollers with their own shadows. Paint sets the origin to the paper's
 * corner, and its helpers count in logical units from there. The canvas keeps that transform
 * afterwards.
 */
namespace Canglan.Stage.Theme;

/// <summary>Straight paper between two strips of silk and two wooden rollers, with their shadows.</summary>
static class Handscroll
{
    public const float Silk = 40;

    /// <summary>How far rollers and shadow reach beyond the paper.</summary>
    public const float Margin = 56;

    public const float RollerWidth = 46;

    const float RollerReach = 44, Knob = 53;
    const int KnobPixels = 74;

    public static void Paint(SKCanvas canvas, float width, float height, float scale, Sprite? roller)
    {
        // Scaling comes first, so that the margin counts in logical units too.
        canvas.Scale(scale);
        canvas.Translate(Margin, Margin);
        var sheet = SKRect.Create(width, height);
        canvas.DrawShadow(sheet, 12, 13, 0x55);
        using (var rice = RicePaper.Shader(1 / scale))
        using (var paper = new SKPaint { Shader = rice })
        {
            canvas.DrawRect(sheet, paper);
            foreach (var left in (float[])[0, width - Silk]) PaintSilk(canvas, SKRect.Create(left, 0, Silk, height));
        }
        // Without its picture the scroll is still complete, only without rollers.
        if (roller?.LoadNow() is not { } wood) return;
        foreach (var middle in (float[])[0, width])
        {
            // Centred on the paper's edge, a roller hides 23 of the 40 units of silk.
            var place = SKRect.Create(middle - RollerWidth / 2, -RollerReach, RollerWidth, height + RollerReach * 2);
            canvas.DrawShadow(SKRect.Create(place.Left + 9, place.Top + 9, place.Width - 15, place.Height - 12), 3, 3);
            PaintRoller(canvas, wood, place);
        }
    }

    static void PaintSilk(SKCanvas canvas, SKRect place)
    {
        // Multiplying lets the paper's grain show through the silk.
        using var paint = new SKPaint { Color = Tones.Silk, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(place, paint);
        canvas.Save();
        canvas.ClipRect(place);
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
        using var edge = new SKPaint { Color = new(0x44, 0x54, 0x4C, 0x66), IsStroke = true, StrokeWidth = 8, MaskFilter = soft };
        // This stroke runs mostly outside the strip, and the clip leaves just its blurred inner
        // side as a soft dark rim.
        canvas.DrawRect(SKRect.Inflate(place, 3, 3), edge);
        using var seam = new SKPaint { Color = new(0x5F, 0x70, 0x68, 0x55), IsStroke = true, StrokeWidth = 1 };
        // Half a unit inwards, the line lies wholly within the clip.
        canvas.DrawRect(SKRect.Inflate(place, -0.5f, -0.5f), seam);
        canvas.Restore();
    }

    /// <summary>The knobs keep their shape, the wood between them stretches.</summary>
    static void PaintRoller(SKCanvas canvas, SKImage wood, SKRect place)
    {
        // Both lists mark the same three parts: for paper 500 high the roller measures 588, so the
        // wood between the knobs fills 588 - 106 = 482.
        float[] from = [0, KnobPixels, wood.Height - KnobPixels, wood.Height];
        float[] to = [place.Top, place.Top + Knob, place.Bottom - Knob, place.Bottom];
        for (var i = 0; i < 3; i++)
        {
            var part = new SKRect(0, from[i], wood.Width, from[i + 1]);
            canvas.DrawImage(wood, part, new(place.Left, to[i], place.Right, to[i + 1]), Painter.Prepared);
        }
    }
}
