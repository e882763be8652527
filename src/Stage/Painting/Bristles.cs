/*
 * Paints the pictures once, when the class is first used, and keeps them as shaders for later
 * strokes. Make inks a full-size bitmap through Ink and scales it to the three levels; Of only
 * picks one by load and stroke length. The pictures hold coverage alone, no colour.
 */
namespace Canglan.Stage.Painting;

/// <summary>How much water and ink the brush holds: the more it dries, the more paper shows between the bristles.</summary>
public enum Load { Wet, Half, Dry }

/// <summary>Three pictures of one brush stroke, from wet to dry, each also in half and quarter size for short strokes.</summary>
static class Bristles
{
    const int Length = 1024, Width = 96, Levels = 3;

    /// <summary>
    /// Indexed by Load, so the order must follow the enum.
    /// </summary>
    static readonly SKShader[][] Shaders = [Make(0.1f, 1), Make(0.62f, 2), Make(1.05f, 3)];

    public static (SKShader Shader, float Length, float Width) Of(Load load, float strokeLength)
    {
        // A stroke 300 long gets level 1, whose picture is 512 by 48.
        int level = strokeLength > 480 ? 0 : strokeLength > 220 ? 1 : 2;
        return (Shaders[(int)load][level], Length >> level, Width >> level);
    }

    static unsafe SKShader[] Make(float dry, int seed)
    {
        using var bitmap = new SKBitmap(Info(0));
        uint* pixel = (uint*)bitmap.GetPixels();
        for (int row = 0; row < Width; row++)
        {
            float across = (row + 0.5f) / Width * 2 - 1, bristle = Cloud.At(seed * 300, row * 9);
            // One byte fills all four channels, as premultiplied white: 128 becomes 0x80808080.
            // Ink above 1 would spill into the next channel.
            for (int column = 0; column < Length; column++)
                *pixel++ = (uint)(255 * Ink(column, row, across, bristle, dry, seed)) * 0x01010101u;
        }
        var levels = new SKShader[Levels];
        for (int level = 0; level < Levels; level++)
        {
            using var small = bitmap.Resize(Info(level), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            levels[level] = SKImage.FromBitmap(small).ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp,
                new SKSamplingOptions(SKFilterMode.Linear));
        }
        return levels;
    }

    static float Ink(int column, int row, float across, float bristle, float dry, int seed)
    {
        float t = column / (float)Length;
        float grain = Cloud.At(column * 0.55f + seed * 77, row * 7.3f) * 0.75f
            + Cloud.At(column * 3.1f, row * 23f + seed * 55) * 0.25f;
        // Ink sinks along the stroke, faster when dry: halfway, on the centre line, a dryness of
        // 1.05 leaves about 0.51, one of 0.1 about 1.11. The seventh power bites only near the
        // end.
        float ink = 1.18f - dry * (0.16f + 0.95f * t) - 0.28f * across * across * (0.3f + dry) - MathF.Pow(t, 7) * 0.7f;
        // Paper shows where grain and bristle exceed the ink; bristle is constant along a row,
        // which draws the streaks out lengthwise.
        float alpha = Math.Clamp((ink - (grain * 0.72f + bristle * 0.28f)) * 7, 0, 1);
        float roundStart = t < 0.03f ? MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(1 - t / 0.03f, 2))) : 1;
        float edge = Math.Clamp((roundStart - MathF.Abs(across)) * 14, 0, 1);
        return alpha * edge * (0.8f + 0.2f * Cloud.At(column * 0.3f, row * 2 + seed * 99));
    }

    static SKImageInfo Info(int level) => new(Length >> level, Width >> level, SKColorType.Rgba8888, SKAlphaType.Premul);
}
