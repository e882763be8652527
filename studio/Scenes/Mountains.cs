using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>A peak: where its summit is, how broad it stands, and how much ink it gets.</summary>
/// <param name="Sharp">0.3 a steep pillar, 0.6 a steep hill, 1 a plain cone.</param>
/// <param name="Tint">Azurite or malachite laid over the ink near the summit.</param>
sealed record Peak(float X, float Top, float Foot, float HalfWidth, float Sharp, float Strength, SKColor Tint, int Seed,
    float TintShare = 0.5f);

/// <summary>
/// Mountains are painted pixel by pixel below a craggy skyline. Noise stretched down the slope becomes the texture strokes (皴).
/// One mountain is several such slices, back to front: each dark along its crest and fading to bare paper below,
/// which is what makes the next slice stand out.
/// </summary>
static class Mountains
{
    const int Widest = 2560; // no picture is broader

    /// <summary>A whole mountain: a main peak and the spurs that stand before it.</summary>
    public static void Massif(SKBitmap sheet, Peak main, int spurs)
    {
        Paint(sheet, main);
        foreach (var spur in Spurs(main, spurs)) Paint(sheet, spur);
    }

    static IEnumerable<Peak> Spurs(Peak main, int count)
    {
        var dice = new Dice(main.Seed);
        float height = main.Foot - main.Top, side = dice.Chance(0.5f) ? 1 : -1;
        for (int i = 0; i < count; i++, side = -side)
        {
            float lower = 0.16f + 0.5f * (i + dice.Next() * 0.7f) / count;
            float x = main.X + side * main.HalfWidth * dice.Range(0.12f, 0.62f);
            yield return main with
            {
                X = x, Top = MathF.Max(main.Top + height * lower, Skyline(main, x) + height * 0.05f),
                    Foot = main.Foot + 12 * (i + 1),
                HalfWidth = main.HalfWidth * dice.Range(0.3f, 0.55f), Seed = main.Seed * 7 + i,
                    Strength = main.Strength * (1 + 0.05f * i),
            };
        }
    }

    /// <summary>Height of the crest above a place; trees stand here.</summary>
    public static float Skyline(Peak peak, float x)
    {
        float height = peak.Foot - peak.Top, away = (x - peak.X) / peak.HalfWidth, salt = peak.Seed * 97.3f;
        away += (Cloud.At(x * 0.4f, salt) - 0.5f) * 0.3f;
        // ledges with cliffs between them
        float steps = Cloud.At(x * 1.1f * 100 / (peak.HalfWidth + 60), salt + 300) * 5, ledge = MathF.Floor(steps);
        float crag = (ledge + Ease((steps - ledge - 0.35f) / 0.3f)) / 5 - 0.5f, fine = Cloud.At(x * 3.3f, salt + 600) - 0.5f;
        return peak.Top + height * (MathF.Pow(MathF.Abs(away), 1 / peak.Sharp)
            + (crag * 0.3f + 0.06f) * MathF.Min(1, 0.3f + MathF.Abs(away) * 1.5f) + fine * 0.035f);
    }

    public static unsafe void Paint(SKBitmap sheet, Peak peak)
    {
        byte* pixels = (byte*)sheet.GetPixels();
        var (_, top, foot, half, sharp, strength, tint, seed, tintShare) = peak;
        float salt = seed * 137.7f, height = foot - top;
        SKColor ink = Mix(Ink, tint, tintShare * 0.5f);
        int from = Math.Max(0, (int)(peak.X - half * 1.3f)), to = Math.Min(sheet.Width, (int)(peak.X + half * 1.3f));
        Parallel.For(from, Math.Max(from, to), x =>
        {
            float crest = Skyline(peak, x), slope = (Skyline(peak, x + 2) - Skyline(peak, x - 2)) / 4;
            float upright = 1 / MathF.Sqrt(1 + slope * slope);
            float away = (x - peak.X) / half, pressure = 0.8f + 3.4f * Cloud.At(x * 0.8f, salt + 40) * (strength + 0.2f);
            for (int y = Math.Max(0, (int)crest); y < Math.Min(sheet.Height, (int)foot); y++)
            {
                float below = y - crest, fromEdge = below * upright, down = (y - top) / height;
                float tx = (x - peak.X) / (0.45f + 0.55f * down) + salt, ty = y * 0.5f; // strokes fan out from the summit
                float warp = (Cloud.At(tx * 0.3f, ty * 0.5f) - 0.5f) * 80;
                float rock = Rock(tx + warp, ty), beside = Rock(tx + warp + 5, ty - 2);
                float shade = Math.Clamp(0.36f + (rock - beside) * 3.2f + away * 0.2f, 0, 1); // light comes from the left
                float crease = Ease((0.4f - rock) / 0.25f);
                float bristle = Cloud.At(tx * 2.6f + warp, ty * 0.5f) * 0.65f + Cloud.At(tx * 6.3f + warp, ty * 1.1f) * 0.35f;
                float dry = Math.Clamp((bristle - 0.72f + shade * 0.4f + crease * 0.16f) * 7, 0, 1);

                float near = MathF.Exp(-below / (height * 0.3f)); // ink gathers along the crest
                float tone = 0.03f + 0.2f * near + shade * shade * 0.24f * (0.3f + 0.7f * near) + dry * (0.1f + 0.46f * near)
                    + crease * 0.12f;
                float line = Math.Clamp((pressure - fromEdge) * 0.9f, 0, 1);
                tone = Math.Clamp((tone + line * 0.55f * (1 - down * 0.7f)) * strength, 0, 0.96f);

                float mist = Ease((1 - down + (Cloud.At(x * 0.35f + salt, y * 0.8f) - 0.5f) * 0.4f) / 0.55f);
                float alpha = mist * Math.Clamp(fromEdge + 0.3f, 0, 1) * MathF.Min(1, (1 - down) * 5);
                if (alpha <= 0) continue;
                SKColor pigment = Mix(Mix(Paper, tint, tintShare * (0.06f + 0.5f * near) * MathF.Min(1, strength)), ink, tone);
                byte* p = pixels + y * sheet.RowBytes + x * 4;
                p[0] = (byte)(p[0] * (1 - alpha) + pigment.Blue * alpha);
                p[1] = (byte)(p[1] * (1 - alpha) + pigment.Green * alpha);
                p[2] = (byte)(p[2] * (1 - alpha) + pigment.Red * alpha);
                p[3] = (byte)(p[3] * (1 - alpha) + 255 * alpha);
            }
        });
    }

    /// <summary>Height of the rock face: sharp ribs with hollows between them.</summary>
    public static float Rock(float x, float y) =>
        0.6f * (1 - MathF.Abs(Cloud.At(x * 0.9f, y * 0.8f) * 2 - 1))
            + 0.4f * (1 - MathF.Abs(Cloud.At(x * 2.2f + 300, y * 1.7f) * 2 - 1));

    /// <summary>A far range: one long soft silhouette that fades downwards.</summary>
    public static void Range(Brush brush, float height, float rise, float depth, SKColor color, int seed)
    {
        var points = new List<SKPoint> { new(-20, height + depth) };
        for (int x = -20; x <= Widest; x += 5)
            points.Add(new(x, height - (Cloud.At(x * 0.22f + seed * 333, seed * 71) - 0.35f) * rise * 1.6f
                - (Cloud.At(x * 1.1f, seed * 31) - 0.5f) * rise * 0.18f));
        points.Add(new(Widest, height + depth));
        using var path = Path(points);
        brush.Wash(path, color, 0.35f, 0.6f, (height - rise * 0.6f, height + depth));
    }

    /// <summary>A bank of mist: many flat soft patches of bare paper.</summary>
    public static void Mist(Brush brush, float y, float thickness, float strength, SKColor? color = null, float left = -100,
        float right = 2020)
    {
        for (int i = 0; i < 26; i++)
            brush.Glow(brush.Dice.Range(left, right), y + brush.Dice.Around(thickness * 0.5f), brush.Dice.Range(180, 520),
                thickness * brush.Dice.Range(0.25f, 0.6f),
                (color ?? Paper).Thin(strength * brush.Dice.Range(0.3f, 0.8f)));
    }
}
