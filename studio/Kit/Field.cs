using SkiaSharp;

namespace Canglan.Studio.Kit;

/// <summary>A picture of single numbers, mostly 0 to 1: noise to read from, or a mask in the making.</summary>
sealed class Field(int width, int height)
{
    readonly float[] values = new float[width * height];

    public int Width => width;
    public int Height => height;
    public float[] Values => values;
    public float this[int x, int y] => values[y * width + x];

    public static Field Paint(int width, int height, Func<int, int, float> value)
    {
        var field = new Field(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                field.values[y * width + x] = value(x, y);
        return field;
    }

    /// <summary>The value between the pixels; beyond an edge the field begins again.</summary>
    public float At(float x, float y)
    {
        float left = MathF.Floor(x), top = MathF.Floor(y), across = x - left, down = y - top;
        int x0 = Wrap((int)left, width), x1 = Wrap((int)left + 1, width);
        int y0 = Wrap((int)top, height), y1 = Wrap((int)top + 1, height);
        float upper = this[x0, y0] + (this[x1, y0] - this[x0, y0]) * across;
        float lower = this[x0, y1] + (this[x1, y1] - this[x0, y1]) * across;
        return upper + (lower - upper) * down;
    }

    /// <summary>White, with the values as its transparency: the game tints it when it draws.</summary>
    public unsafe SKBitmap ToMask()
    {
        var mask = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        uint* pixel = (uint*)mask.GetPixels();
        foreach (float value in values) *pixel++ = (uint)(Math.Clamp(value, 0, 1) * 255) * 0x01010101u;
        return mask;
    }

    static int Wrap(int i, int count) => (i % count + count) % count;
}
