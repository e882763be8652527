using System.Runtime.CompilerServices;

namespace Canglan.Stage.Painting;

/// <summary>One tileable cloud of noise, made once. Everything uneven in the pictures is read from it.</summary>
public static class Cloud
{
    const int Size = 1024;

    static readonly float[] Values = Make();
    static readonly SKImage Image = MakeImage();

    /// <summary>0 to 1, about 0.5 on average. One unit is one pixel; the coarsest blots are 128 pixels wide.</summary>
    public static float At(float x, float y)
    {
        float left = MathF.Floor(x), top = MathF.Floor(y);
        int x0 = (int)left & Size - 1, y0 = (int)top & Size - 1, x1 = x0 + 1 & Size - 1, y1 = y0 + 1 & Size - 1;
        float across = x - left, down = y - top;
        float upper = Values[y0 * Size + x0] * (1 - across) + Values[y0 * Size + x1] * across;
        float lower = Values[y1 * Size + x0] * (1 - across) + Values[y1 * Size + x1] * across;
        return upper * (1 - down) + lower * down;
    }

    /// <summary><see cref="At(float, float)"/> on whole pixels, for painters in a hurry.</summary>
    public static float At(int x, int y) => Values[(y & Size - 1) * Size + (x & Size - 1)];

    /// <summary>A paint source whose alpha wanders between 1 - depth and 1.</summary>
    public static SKShader Shader(float depth, float x, float y, float scale = 1)
    {
        using var clouds = Image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat,
            new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateScaleTranslation(scale, scale, x, y));
        using var filter = SKColorFilter.CreateColorMatrix(
            [0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, depth, 1 - depth]);
        return clouds.WithColorFilter(filter);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static float[] Make()
    {
        var values = Noise.Tile(Size, Size, 8, 8, octaves: 7, fade: 0.6f, new Dice(7));
        for (int i = 0; i < values.Length; i++) values[i] = Math.Clamp((values[i] - 0.5f) * 1.9f + 0.5f, 0, 1);
        return values;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static unsafe SKImage MakeImage()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        uint* pixel = (uint*)bitmap.GetPixels();
        foreach (float value in Values) *pixel++ = (uint)(value * 255) * 0x01010101u;
        return SKImage.FromBitmap(bitmap);
    }
}
