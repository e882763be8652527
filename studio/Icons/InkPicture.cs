using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Icons;

/// <summary>
/// One small picture in the making, as numbers: shell white hides what lies below, a wash deepens away from the light,
/// an ink contour does the same. Paths come in pixels.
/// </summary>
sealed partial class InkPicture
{
    public const int Size = 512;

    const float Unit = Size / 100f;
    const int LightMove = 16, LightReach = 26;

    static readonly float[] Cloud = Wander(5, octaves: 4, 1), Tremble = Wander(9, octaves: 2, 2),
        Grain = Wander(128, octaves: 2, 3), Press = Wander(7, octaves: 2, 4);
    static readonly (float Red, float Green, float Blue) ShellWhite = (0.975f, 0.95f, 0.885f);

    readonly float[] red = new float[Size * Size], green = new float[Size * Size], blue = new float[Size * Size],
        alpha = new float[Size * Size];
    readonly Dice dice;
    readonly int shift;

    public InkPicture(int seed)
    {
        dice = new Dice(seed);
        shift = dice.Pick(Size * Size);
    }

    /// <summary>A thing: it hides what lies below, carries a wash and has an ink contour, if the width isn't 0.</summary>
    public void Body(SKPath shape, SKColor pigment, float contour) => Body(Mask(shape), pigment, contour);

    void Body(Field area, SKColor pigment, float contour)
    {
        float[] edge = area.Distance().Values, light = area.Lit(LightReach, LightMove).Values;
        float half = contour * Unit / 2;
        for (int i = 0; i < edge.Length; i++)
        {
            if (edge[i] < -half * 2 - 4) continue;
            float inside = edge[i] + (At(Tremble, i) - 0.5f) * 3, shade = Curves.Ease((1 - light[i]) * 1.1f);
            float cover = Math.Clamp(inside + 0.5f, 0, 1);
            if (cover > 0)
            {
                float beyond = light[Math.Max(i - 2 * LightMove * (Size + 1), 0)];
                float lightRim = Curves.Ease(1.3f * (1 - beyond) - 0.6f + At(Cloud, i));
                Colour(i, cover, pigment, shade, lightRim * (1 - shade), MathF.Max(inside, 0));
            }
            if (contour == 0) continue;
            // The contour swells in the shade and thins out, even breaks, towards the light.
            float width = half * Math.Clamp(0.22f + 0.95f * shade + (At(Press, i) - 0.5f) * 2.2f, 0.08f, 1.4f);
            float strength = Math.Clamp(0.62f + shade * 0.6f, 0, 1);
            Ink(i, strength * Math.Clamp(width - MathF.Abs(inside) + 0.35f, 0, 1), Pigments.All["ink"]);
        }
    }

    /// Thin paint: clouds and drying tides show, a rim stays almost bare towards the light, pigment pools where it dried last.
    void Colour(int i, float cover, SKColor pigment, float shade, float lightRim, float depth)
    {
        float cloud = At(Cloud, i) - 0.5f;
        float pool = 0.2f * MathF.Exp(-depth / 5);
        float tide = 0.13f * MathF.Exp(-MathF.Abs(At(Cloud, i + 5000) - 0.47f) * 70);
        float uneven = cloud * 1.25f + tide + (Grain[i] - 0.5f) * 0.2f;
        Lay(i, cover * 0.96f, ShellWhite);
        Tint(i, cover * Math.Clamp(0.68f + 0.4f * shade - 0.42f * lightRim + pool + uneven, 0.05f, 1.15f), pigment);
        // Diluted ink over the colour models the shaded side and keeps it calm.
        Tint(i, cover * Math.Clamp(0.5f * shade * shade + cloud * 0.25f * shade, 0, 0.7f), Pigments.All["soot"]);
    }

    /// <summary>Transparent colour over what is there; a free wash also runs over the bare paper.</summary>
    public void Wash(SKPath shape, SKColor pigment, float strength, float softness, bool free)
    {
        var soft = Mask(shape, softness * Unit / 2).Values;
        for (int i = 0; i < soft.Length; i++)
            if (soft[i] > 0) Tint(i, soft[i] * (free ? 1 : alpha[i]) * strength * (0.55f + 0.9f * At(Cloud, i + 777)), pigment);
    }

    /// <summary>Solid ink or opaque colour, without contour: writing, seals, pupils.</summary>
    public void Dab(SKPath shape, SKColor color) => Ink(Mask(shape), color);

    /// <summary>The painted area in the 0…100 square; faint glows do not count.</summary>
    public SKRect Bounds()
    {
        int left = Size, top = Size, right = 0, bottom = 0;
        for (int i = 0; i < alpha.Length; i++)
        {
            if (alpha[i] < 0.5f) continue;
            (left, right) = (Math.Min(left, i % Size), Math.Max(right, i % Size + 1));
            (top, bottom) = (Math.Min(top, i / Size), Math.Max(bottom, i / Size + 1));
        }
        return new SKRect(left / Unit, top / Unit, right / Unit, bottom / Unit);
    }

    /// <summary>How much of the 100 × 100 square is painted.</summary>
    public float Covered() => alpha.Count(cover => cover >= 0.5f) / (Unit * Unit);

    public SKBitmap Finish(int size)
    {
        using var full = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        var target = full.GetPixelSpan();
        for (int i = 0; i < alpha.Length; i++)
        {
            float cover = Math.Clamp(alpha[i], 0, 1);
            target[i * 4] = Byte(MathF.Min(red[i], cover));
            target[i * 4 + 1] = Byte(MathF.Min(green[i], cover));
            target[i * 4 + 2] = Byte(MathF.Min(blue[i], cover));
            target[i * 4 + 3] = Byte(cover);
        }
        return full.Resize(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));

        static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
    }

    void Ink(Field mask, SKColor color)
    {
        for (int i = 0; i < mask.Values.Length; i++) Ink(i, mask.Values[i], color);
    }

    void Ink(int i, float strength, SKColor color)
    {
        if (strength <= 0) return;
        // The paper drinks unevenly: ink is a little paler on the fibres and in the clouds of the wash.
        float drunk = Math.Clamp(1.1f - 0.16f * Grain[i] - 0.22f * At(Cloud, i + 333), 0, 1);
        Lay(i, Math.Min(strength, 1) * drunk, (color.Red / 255f, color.Green / 255f, color.Blue / 255f));
    }

    void Tint(int i, float strength, SKColor pigment)
    {
        var (r, g, b) = (pigment.Red / 255f, pigment.Green / 255f, pigment.Blue / 255f);
        float painted = alpha[i], strong = strength * 0.9f;
        if (painted < 1)
        {
            Lay(i, (1 - painted) * Math.Min(strong, 1), (r, g, b));
            strong *= painted;
        }
        red[i] *= Math.Max(0, Mix(1, r, strong));
        green[i] *= Math.Max(0, Mix(1, g, strong));
        blue[i] *= Math.Max(0, Mix(1, b, strong));
    }

    void Lay(int i, float cover, (float Red, float Green, float Blue) color)
    {
        red[i] = Mix(red[i], color.Red, cover);
        green[i] = Mix(green[i], color.Green, cover);
        blue[i] = Mix(blue[i], color.Blue, cover);
        alpha[i] = Mix(alpha[i], 1, cover);
    }

    /// Each picture reads the same noise from another place.
    float At(float[] noise, int i) => noise[i + shift & Size * Size - 1];

    static Field Mask(SKPath shape, float blur = 0) => Field.Draw(Size, (canvas, paint) => canvas.DrawPath(shape, paint), blur);

    static float[] Wander(int cells, int octaves, int seed) =>
        Noise.Tile(Size, Size, cells, cells, octaves, fade: 0.5f, new Dice(seed));

    static float Mix(float a, float b, float t) => a + (b - a) * t;
}
