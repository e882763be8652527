/*
 * Paints areas on the brush's canvas, from plain fills to washes broken up by cloud shaders. The
 * clouds work through DstIn, which keeps the colour already there and scales it by their alpha.
 * WetWash builds on Fill and Thin inside a layer of its own, and Dot fills a Blot. Cloud offsets
 * and uneven rims come from Dice, so repeated calls can differ.
 */
namespace Canglan.Stage.Painting;

/// Areas of colour: flat, cloudy, wet, soft.
public sealed partial class Brush
{
    public void Fill(SKPath path, SKColor color, float blur = 0, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        using var filter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        using var paint = new SKPaint { Color = color, IsAntialias = true, MaskFilter = filter, BlendMode = blend };
        canvas.DrawPath(path, paint);
    }

    /// <summary>A cloudy wash. With a fade it runs out from the first height to the second.</summary>
    public void Wash(SKPath path, SKColor color, float cloudy = 0.5f, float blur = 0, (float Full, float Gone)? fade = null)
    {
        using var filter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        // The pattern matches only when a fade is given; otherwise the colour is even.
        using var flat = fade is var (full, gone)
            ? SKShader.CreateLinearGradient(new(0, full), new(0, gone), [color, color.WithAlpha(0)], SKShaderTileMode.Clamp)
            : SKShader.CreateColor(color);
        // Clouds grow with the longer side of the path: 660 gives a scale of 2, anything up to 165
        // stays at 0.5. Above 1.6, a side of 528, they are also weaker.
        float scale = Math.Clamp(MathF.Max(path.Bounds.Width, path.Bounds.Height) / 330, 0.5f, 2.8f);
        using var clouds = Cloud.Shader(cloudy * (scale > 1.6f ? 0.6f : 0.9f), Dice.Range(0, 1024), Dice.Range(0, 1024), scale);
        using var shader = SKShader.CreateCompose(flat, clouds, SKBlendMode.DstIn);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, MaskFilter = filter };
        canvas.DrawPath(path, paint);
    }

    /// <summary>A transparent wash that darkens what is under it and pools along its edge, as on skin and silk.</summary>
    public void WetWash(SKPath path, SKColor color, float blur = 0.8f, float cloudy = 0.5f, float pool = 0.35f)
    {
        var bounds = path.Bounds;
        bounds.Inflate(blur * 3 + 2, blur * 3 + 2); // a small layer keeps a portrait quick
        // Multiply takes effect at Restore, once for the finished layer, so fill and edge don't
        // darken each other.
        using var layer = new SKPaint { BlendMode = SKBlendMode.Multiply };
        canvas.SaveLayer(bounds, layer);
        Fill(path, color, blur);
        // Before the edge is drawn, so that the pooled rim stays unthinned.
        if (cloudy > 0) Thin(cloudy);
        if (pool > 0)
        {
            // Only now, since the blurred fill may spill over the outline, while of the stroke's
            // width of 5 just the inner half should show.
            canvas.ClipPath(path, antialias: true);
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
            using var edge = new SKPaint
            {
                Color = color.Thin(color.Alpha / 255f * pool), IsAntialias = true, MaskFilter = filter,
                Style = SKPaintStyle.Stroke, StrokeWidth = 5,
            };
            canvas.DrawPath(path, edge);
        }
        canvas.Restore();
    }

    /// <summary>Thins everything on the current layer cloudily, as water does.</summary>
    public void Thin(float strength)
    {
        // This reaches everything within the current clip, so without a layer of its own it would
        // also thin what was painted earlier.
        using var clouds = Cloud.Shader(strength, Dice.Range(0, 1024), Dice.Range(0, 1024));
        using var paint = new SKPaint { Shader = clouds, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(paint);
    }

    /// <summary>A soft round patch: mist, glow, moonlight.</summary>
    public void Glow(float x, float y, float radiusX, float radiusY, SKColor color, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        // Fractions are cut off: an alpha of 100 gives 50, 14 and 0.
        SKColor Part(float share) => color.WithAlpha((byte)(color.Alpha * share));
        using var shader = SKShader.CreateRadialGradient(new(0, 0), 1,
            [color, Part(0.5f), Part(0.14f), Part(0)], [0, 0.38f, 0.7f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = blend };
        // The gradient is made for a unit circle; the scaling turns it into an ellipse of the
        // wanted radii.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(radiusX, radiusY);
        canvas.DrawCircle(0, 0, 1, paint);
        canvas.Restore();
    }

    /// <summary>An uneven round shape.</summary>
    public SKPath Blot(float x, float y, float radiusX, float radiusY, float rough = 0.25f, int corners = 9)
    {
        var rim = new SKPoint[corners];
        for (int i = 0; i < corners; i++)
        {
            // One factor serves both radii, so a corner moves straight out from or in towards the
            // centre. The caller disposes of the path.
            float angle = i * MathF.Tau / corners, radius = 1 + Dice.Around(rough);
            rim[i] = new(x + MathF.Cos(angle) * radiusX * radius, y + MathF.Sin(angle) * radiusY * radius);
        }
        return Curves.Shape(rim);
    }

    public void Dot(float x, float y, float radiusX, float radiusY, SKColor color, float rough = 0.2f)
    {
        using var blot = Blot(x, y, radiusX, radiusY, rough, 7);
        Fill(blot, color);
    }

    /// <summary>
    /// Whatever paint saves on the canvas it must restore itself, or the Restore here would undo
    /// its state and leave the clip standing.
    /// </summary>
    public void Inside(SKPath path, Action paint)
    {
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        paint();
        canvas.Restore();
    }
}
