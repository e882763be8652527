/*
 * Turns lists of points into ink on a Skia canvas. Points pass through Smooth to become a dense
 * curve, which Stroke widens into a filled outline and Shape closes into a path for fills and
 * washes. Washes and broad strokes are built in a layer of their own, thinned there by the cloud
 * texture and then multiplied onto the canvas. Every Hand method that varies its result takes
 * numbers from one seeded generator, so the picture depends on the order of calls as well as on
 * the seed.
 */
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>The five inks, the few colours and the paper of the whole game.</summary>
static class Palette
{
    public static readonly SKColor Paper = new(0xF3, 0xEB, 0xDA);
    public static readonly SKColor Ink = new(0x1F, 0x1B, 0x1A);
    public static readonly SKColor Line = new(0x3A, 0x2C, 0x27);      // warm ink for the lines of the skin
    public static readonly SKColor Cinnabar = new(0xB2, 0x3A, 0x2B);
    public static readonly SKColor Azurite = new(0x3F, 0x6B, 0x82);
    public static readonly SKColor Malachite = new(0x5C, 0x86, 0x74);
    public static readonly SKColor Ochre = new(0xB5, 0x84, 0x4C);
    public static readonly SKColor Gold = new(0xC2, 0x9A, 0x4A);

    /// <summary>
    /// A t of 0 gives a and 1 gives b; fractions are cut off, so 243 and 178 at 0.5 give 210. Keep
    /// t within 0 to 1, as nothing clamps it before the cast to byte. The alpha of both colours is
    /// dropped and the result is opaque.
    /// </summary>
    public static SKColor Mix(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t), (byte)(a.Blue + (b.Blue - a.Blue) * t));

    /// <summary>
    /// Replaces the alpha and does not scale the old one. Callers that want a share of the present
    /// alpha must multiply it in, as Broad and Wash do.
    /// </summary>
    public static SKColor Alpha(this SKColor c, float a) => c.WithAlpha((byte)Math.Clamp(a * 255, 0, 255));
}

/// <summary>A painter's hand: lines of varying width, washes that pool and bleed. All randomness comes from one seed.</summary>
sealed class Hand(SKCanvas canvas, int seed)
{
    public SKCanvas Canvas { get; } = canvas;
    public int Seed => seed;
    /// <summary>
    /// One stream feeds Range, Chance and everything built on them. An extra draw anywhere changes
    /// all the strokes that come after it.
    /// </summary>
    readonly Random random = new(seed);

    public float Range(float a, float b) => a + (float)random.NextDouble() * (b - a);
    public bool Chance(float p) => random.NextDouble() < p;

    // ---- curves ------------------------------------------------------------------------------

    /// <summary>A smooth curve through the points, sampled finely.</summary>
    public static SKPoint[] Smooth(IReadOnlyList<SKPoint> p, bool closed = false)
    {
        var result = new List<SKPoint>();
        // A closed curve has one more segment, from the last point back to the first. An open
        // curve needs at least one point, since its last point is read at the end.
        int n = p.Count, segments = closed ? n : n - 1;
        // Each segment needs a neighbour on both sides. A closed curve wraps round for them; an
        // open one mirrors its end points, so points at 0 and 10 get a helper at -10.
        SKPoint At(int i) => closed ? p[(i % n + n) % n]
            : i < 0 ? p[0] + (p[0] - p[1]) : i >= n ? p[n - 1] + (p[n - 1] - p[n - 2]) : p[i];
        for (int i = 0; i < segments; i++)
        {
            SKPoint a = At(i - 1), b = At(i), c = At(i + 1), d = At(i + 2);
            // Spacing the knots by the square root of the distance makes this a centripetal
            // Catmull-Rom spline, which forms no loops within a segment. The floor of 0.01
            // prevents a division by zero when two points coincide.
            float Knot(SKPoint u, SKPoint v) => MathF.Max(MathF.Sqrt(SKPoint.Distance(u, v)), 0.01f);
            float t1 = Knot(a, b), t2 = t1 + Knot(b, c), t3 = t2 + Knot(c, d);
            // About one sample for every 2 units, but never under 3 or over 60: points 90 apart
            // get 45 steps.
            int steps = Math.Clamp((int)(SKPoint.Distance(b, c) / 2f), 3, 60);
            for (int s = 0; s < steps; s++)
            {
                float t = t1 + (t2 - t1) * s / steps;
                SKPoint Lerp(SKPoint u, SKPoint v, float t0, float te) { float k = (t - t0) / (te - t0); return new(u.X + (v.X - u.X) * k, u.Y + (v.Y - u.Y) * k); }
                SKPoint a1 = Lerp(a, b, 0, t1), a2 = Lerp(b, c, t1, t2), a3 = Lerp(c, d, t2, t3);
                // Blends the three straight interpolations in two further rounds. At t1 the result
                // is b, and it nears c towards t2. The loop stops before c because the next
                // segment starts there, which is why an open curve adds its last point by hand.
                result.Add(Lerp(Lerp(a1, a2, 0, t2), Lerp(a2, a3, t1, t3), t1, t2));
            }
        }
        if (!closed) result.Add(p[n - 1]);
        return [.. result];
    }

    public static SKPath Poly(IReadOnlyList<SKPoint> points, bool close = true)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. points], close);
        // Detach hands the finished path over, so disposing the builder leaves it intact. The
        // caller must dispose it.
        return builder.Detach();
    }

    public static SKPath Shape(params SKPoint[] points) => Poly(Smooth(points, closed: true));

    // ---- lines -------------------------------------------------------------------------------

    /// <summary>One brush line. <paramref name="attack"/> and <paramref name="release"/> are the shares of its length over which it swells and thins.</summary>
    public void Line(SKColor color, float width, float attack, float release, params SKPoint[] points)
        => Stroke(Smooth(points), color, width, attack, release);

    public void Stroke(SKPoint[] p, SKColor color, float width, float attack = 0.2f, float release = 0.4f)
    {
        // One point has no direction, and p.Length - 1 would be zero in the division below.
        // Leaving here also uses up no random numbers.
        if (p.Length < 2) return;
        var left = new SKPoint[p.Length]; var right = new SKPoint[p.Length];
        float phase = Range(0, 10), rate = Range(3, 6);
        for (int i = 0; i < p.Length; i++)
        {
            float t = i / (p.Length - 1f);
            // The direction is taken across both neighbours, and at the ends from the single one
            // there is. If they coincide, the floor on the length below leaves a normal of zero
            // instead of a division by zero.
            SKPoint d = p[Math.Min(i + 1, p.Length - 1)] - p[Math.Max(i - 1, 0)];
            float length = MathF.Max(d.Length, 0.001f);
            // Swell and thinning are multiplied, so both ends taper to 0.14 of the width. With an
            // attack of 0.2 and a release of 0.4, t = 0.1 gives a press of 0.5 and a width of
            // 0.57, before two sine waves sway it by up to 22 percent.
            float press = Ease(t / MathF.Max(attack, 0.001f)) * Ease((1 - t) / MathF.Max(release, 0.001f));
            float w = width * 0.5f * (0.14f + 0.86f * press) * (1 + 0.13f * MathF.Sin(phase + t * rate) + 0.09f * MathF.Sin(phase * 3 + t * rate * 3.7f));
            var normal = new SKPoint(-d.Y / length * w, d.X / length * w);
            left[i] = p[i] + normal; right[i] = p[i] - normal;
        }
        // The outline runs forward along one side and back along the other. Without the reversal
        // it would cross itself.
        Array.Reverse(right);
        using var path = Poly([.. left, .. right]);
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        Canvas.DrawPath(path, paint);
    }

    /// <summary>A broad stroke of many bristles. Dry (0..1): how much paper shows between them towards the end.</summary>
    public void Broad(SKColor color, float width, float dry, params SKPoint[] points)
    {
        SKPoint[] p = Smooth(points);
        using var layer = new SKPaint { BlendMode = SKBlendMode.Multiply };
        // The spine is never drawn; it only supplies the bounds for the clip, which must be set
        // before SaveLayer to keep the layer small.
        using var spine = Poly(p, close: false);
        using IDisposable area = Area(spine.Bounds, width);
        Canvas.SaveLayer(layer);
        int bristles = Math.Max(8, (int)(width / 1.6f));
        for (int b = 0; b < bristles; b++)
        {
            // The bristles spread from about -1 to 1 across the stroke. The fourth power spares
            // the middle and starves the rim: the load is scaled by 0.95 at half way and by 0.15
            // at the edge.
            float side = (b + Range(-0.3f, 0.8f)) / bristles * 2 - 1, load = Range(0.45f, 1) * (1 - 0.85f * side * side * side * side);
            // Bristles start and stop at different places, the outer ones sooner. A dry of 1 can
            // end one at half the length. Dry must not be negative, or the end could pass the last
            // point.
            int from = (int)(p.Length * Range(0, 0.03f)), to = (int)(p.Length * (1 - dry * Range(0, 0.5f) - 0.08f * side * side));
            var q = new List<SKPoint>();
            for (int i = from; i < to; i++)
            {
                SKPoint d = p[Math.Min(i + 1, p.Length - 1)] - p[Math.Max(i - 1, 0)];
                float t = i / (float)p.Length, l = MathF.Max(d.Length, 0.001f), w = width / 2 * side * (0.55f + 0.45f * Ease(t / 0.15f)) * (1 - 0.25f * t);
                q.Add(new(p[i].X - d.Y / l * w, p[i].Y + d.X / l * w));
            }
            if (q.Count > 3) Stroke([.. q], color.Alpha(color.Alpha / 255f * load), width / bristles * Range(1.2f, 2.6f) , 0.04f, 0.3f + dry * 0.5f);
        }
        // This has to happen before Restore, while the layer holds nothing but this stroke.
        Mottle(0.35f);
        Canvas.Restore();
    }

    /// <summary>
    /// Rises smoothly from 0 to 1, level at both ends. The clamp lets callers pass ratios far above
    /// 1, which simply count as finished.
    /// </summary>
    static float Ease(float t) { t = Math.Clamp(t, 0, 1); return t * t * (3 - 2 * t); }

    // ---- washes ------------------------------------------------------------------------------

    /// <summary>Flat opaque ground, e.g. to keep what is behind from showing through.</summary>
    public void Fill(SKPath path, SKColor color, float blur = 0)
    {
        // With no blur the filter stays null and the edge is sharp.
        using var filter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        using var paint = new SKPaint { Color = color, IsAntialias = true, MaskFilter = filter };
        Canvas.DrawPath(path, paint);
    }

    /// <summary>A soft touch of colour that darkens what is under it.</summary>
    public void Glaze(SKPath path, SKColor color, float blur)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = color, IsAntialias = true, MaskFilter = filter, BlendMode = SKBlendMode.Multiply };
        Canvas.DrawPath(path, paint);
    }

    public void Dab(float x, float y, float rx, float ry, SKColor color, float blur)
    {
        using var b = new SKPathBuilder();
        b.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        using var path = b.Detach();
        Glaze(path, color, blur);
    }

    /// <summary>A wash of thin ink: uneven, slightly darker where it pooled along the edge.</summary>
    public void Wash(SKPath path, SKColor color, float blur = 0.8f, float uneven = 0.5f, float pool = 0.35f)
    {
        using var layer = new SKPaint { BlendMode = SKBlendMode.Multiply };
        using IDisposable area = Area(path.Bounds, blur * 3 + 2);
        // The layer isolates the wash, so Mottle thins only its ink. The outer Restore then
        // multiplies the result onto the canvas.
        Canvas.SaveLayer(layer);
        Fill(path, color, blur);
        if (uneven > 0) Mottle(uneven);
        if (pool > 0)
        {
            Canvas.Save();
            // The clip keeps only the inner half of the 5 wide edge stroke. It has its own Save
            // and Restore, so that it is gone before the layer is merged. As this comes after
            // Mottle, the pooled edge is not thinned.
            Canvas.ClipPath(path, antialias: true);
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3f);
            using var edge = new SKPaint { Color = color.Alpha(color.Alpha / 255f * pool), Style = SKPaintStyle.Stroke, StrokeWidth = 5, IsAntialias = true,
                MaskFilter = filter };
            Canvas.DrawPath(path, edge);
            Canvas.Restore();
        }
        Canvas.Restore();
    }

    /// <summary>Thins the current layer cloudily, as water does.</summary>
    public void Mottle(float strength)
    {
        using var shader = Cloud.Shader(Range(0, 512), Range(0, 512));
        float keep = 1 - strength;
        // Only the last row counts: the new alpha is cloud * strength + keep. A strength of 0.35
        // leaves between 65 and 100 percent of the ink.
        using var filter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, strength, keep]);
        using var paint = new SKPaint { Shader = shader, ColorFilter = filter, BlendMode = SKBlendMode.DstIn };
        // DrawPaint covers the whole clip and DstIn scales what is already there, so call this
        // inside a layer, or the picture below is thinned as well.
        Canvas.DrawPaint(paint);
    }

    /// <summary>
    /// The shader is 1 above top and 0 below bottom, with the cloud moving the edge by up to 27.5
    /// percent of the gap, or 27.5 units for a gap of 100. Top must be less than bottom, since
    /// smoothstep is undefined otherwise.
    /// </summary>
    static readonly SKRuntimeEffect Water = SKRuntimeEffect.CreateShader(
        "uniform shader cloud; uniform float top; uniform float bottom;" +
        "half4 main(float2 p) { float c = cloud.eval(p * 0.9).a - 0.5; return half4(1 - smoothstep(top, bottom, p.y + c * (bottom - top) * 0.55)); }", out _);

    /// <summary>Lets the current layer run out into the paper between two heights, with a watery edge.</summary>
    public void Dissolve(float top, float bottom)
    {
        using var cloud = Cloud.Shader(Range(0, 512), Range(0, 512));
        using var shader = Water.ToShader(new SKRuntimeEffectUniforms(Water) { ["top"] = top, ["bottom"] = bottom }, new SKRuntimeEffectChildren(Water) { ["cloud"] = cloud });
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        Canvas.DrawPaint(paint);
    }

    /// <summary>The tooth of the paper: ink lies thinner on its grain, so no black is ever flat.</summary>
    public void Grain(float strength)
    {
        using var coarse = Cloud.Shader(Range(0, 512), Range(0, 512));
        // Shrinks the cloud to 0.3 by 0.45 of its size, which turns soft blotches into fine grain.
        using var shader = coarse.WithLocalMatrix(SKMatrix.CreateScale(0.3f, 0.45f));
        SKColor p = Palette.Paper;
        // The colour is fixed to that of the paper, and only the alpha follows the cloud, up to
        // strength. SrcATop then tints just what is already painted and leaves empty places empty.
        using var filter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, p.Red / 255f, 0, 0, 0, 0, p.Green / 255f, 0, 0, 0, 0, p.Blue / 255f, 0, 0, 0, strength, 0]);
        using var paint = new SKPaint { Shader = shader, ColorFilter = filter, BlendMode = SKBlendMode.SrcATop };
        Canvas.DrawPaint(paint);
    }

    /// <summary>Keeps the layers of a small wash small; this is what makes a portrait quick.</summary>
    Restore Area(SKRect bounds, float margin)
    {
        // Save returns the depth before it, so restoring to that count also undoes any later saves
        // left open. The result must be disposed, or the clip stays on the canvas.
        int count = Canvas.Save();
        bounds.Inflate(margin, margin);
        Canvas.ClipRect(bounds);
        return new Restore(Canvas, count);
    }

    public IDisposable Clip(SKPath path)
    {
        int count = Canvas.Save();
        Canvas.ClipPath(path, antialias: true);
        return new Restore(Canvas, count);
    }

    sealed record Restore(SKCanvas Canvas, int Count) : IDisposable { public void Dispose() => Canvas.RestoreToCount(Count); }
}

/// <summary>One tileable cloud texture (alpha only), made once and used for every wash.</summary>
static class Cloud
{
    const int Size = 512;
    /// <summary>
    /// Built once from a fixed seed, so the texture is the same in every run. Hands vary it only
    /// through the offset they pass to Shader.
    /// </summary>
    static readonly SKImage Image = Make();

    public static SKShader Shader(float x, float y) =>
        Image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateTranslation(x, y));

    static SKImage Make()
    {
        var random = new Random(7);
        var sum = new float[Size * Size];
        float amplitude = 1, total = 0;
        // Seven layers of noise, from 4 to 256 cells across, each weighing 0.62 of the one before.
        // Every cell count divides 512 evenly.
        for (int cells = 4; cells <= 256; cells *= 2, amplitude *= 0.62f)
        {
            total += amplitude;
            var grid = new float[cells * cells];
            for (int i = 0; i < grid.Length; i++) grid[i] = (float)random.NextDouble();
            for (int y = 0; y < Size; y++)
                for (int x = 0; x < Size; x++)
                {
                    float gx = x * cells / (float)Size, gy = y * cells / (float)Size;
                    // The last cell blends into the first, so the tile repeats without a seam.
                    int x0 = (int)gx, y0 = (int)gy, x1 = (x0 + 1) % cells, y1 = (y0 + 1) % cells;
                    float fx = gx - x0, fy = gy - y0;
                    fx = fx * fx * (3 - 2 * fx); fy = fy * fy * (3 - 2 * fy);
                    float top = grid[y0 * cells + x0] * (1 - fx) + grid[y0 * cells + x1] * fx;
                    float low = grid[y1 * cells + x0] * (1 - fx) + grid[y1 * cells + x1] * fx;
                    sum[y * Size + x] += amplitude * (top * (1 - fy) + low * fy);
                }
        }
        var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        var pixels = new byte[Size * Size * 4];
        for (int i = 0; i < sum.Length; i++)
        {
            // Dividing by the total brings the sum into 0 to 1, and the factor 2.6 stretches it
            // about the middle: 0.6 becomes 0.76, stored as 193. The clamp catches what the
            // stretch pushes out of range.
            byte v = (byte)(Math.Clamp((sum[i] / total - 0.5f) * 2.6f + 0.5f, 0, 1) * 255);
            // Equal values in all four channels are valid premultiplied pixels, since no colour
            // exceeds its alpha.
            for (int k = 0; k < 4; k++) pixels[i * 4 + k] = v;
        }
        System.Runtime.InteropServices.Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);
        return SKImage.FromBitmap(bitmap);
    }
}
