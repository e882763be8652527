using SkiaSharp;

namespace Canglan.Studio.Icons;

/// <summary>A square of numbers the size of the painting: coverage, light or distance.</summary>
sealed class Field(int size)
{
    const float Far = 1e9f;

    public readonly float[] Values = new float[size * size];

    public static Field Draw(int size, Action<SKCanvas, SKPaint> draw, float blur = 0)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(size, size, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var filter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.Black, MaskFilter = filter };
        canvas.Clear(SKColors.Transparent);
        draw(canvas, paint);
        canvas.Flush();
        var field = new Field(size);
        var pixels = bitmap.GetPixelSpan();
        for (int i = 0; i < field.Values.Length; i++) field.Values[i] = pixels[i / size * bitmap.RowBytes + i % size] / 255f;
        return field;
    }

    /// <summary>Signed distance to the edge of the covered area in pixels: positive inside, negative outside.</summary>
    public Field Distance()
    {
        var result = new Field(size);
        float[] toOutside = Squared(covered => !covered), toInside = Squared(covered => covered);
        for (int i = 0; i < Values.Length; i++)
        {
            float inside = MathF.Sqrt(toOutside[i]), outside = MathF.Sqrt(toInside[i]);
            result.Values[i] = Values[i] is > 0 and < 1 && inside <= 1 && outside <= 1 ? Values[i] - 0.5f
                : inside > 0 ? inside - 0.5f : 0.5f - outside;
        }
        return result;
    }

    /// <summary>How much light falls on each point: the covered area itself, blurred and moved away from the light.</summary>
    public Field Lit(int reach, int move)
    {
        var light = new Field(size);
        Array.Copy(Values, light.Values, Values.Length);
        // Two box blurs in each direction come close to a soft brush.
        for (int pass = 0; pass < 4; pass++)
            for (int n = 0; n < size; n++)
            {
                if (pass % 2 == 0) Blur(light.Values, n * size, 1, reach);
                else Blur(light.Values, n, size, reach);
            }
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
                light.Values[y * size + x] = light.Values[Math.Min(y + move, size - 1) * size + Math.Min(x + move, size - 1)];
        return light;
    }

    void Blur(float[] values, int start, int step, int reach)
    {
        Span<float> line = stackalloc float[size];
        for (int q = 0; q < size; q++) line[q] = values[start + q * step];
        float total = 0;
        for (int q = -reach; q < size; q++)
        {
            if (q + reach < size) total += line[q + reach];
            if (q > reach) total -= line[q - reach - 1];
            if (q >= 0) values[start + q * step] = total / (2 * reach + 1);
        }
    }

    /// Squared distance of every pixel to the nearest wanted one: exact, first along the columns, then along the rows.
    float[] Squared(Func<bool, bool> wanted)
    {
        var grid = new float[Values.Length];
        for (int i = 0; i < grid.Length; i++) grid[i] = wanted(Values[i] >= 0.5f) ? 0 : Far;
        for (int column = 0; column < size; column++) Nearest(grid, column, size);
        for (int row = 0; row < size; row++) Nearest(grid, row * size, 1);
        return grid;
    }

    /// The lowest of the parabolas that stand on each value of one line.
    void Nearest(float[] grid, int start, int step)
    {
        Span<float> line = stackalloc float[size], border = stackalloc float[size + 1];
        Span<int> centre = stackalloc int[size];
        for (int q = 0; q < size; q++) line[q] = grid[start + q * step];
        int last = 0;
        (centre[0], border[0], border[1]) = (0, float.MinValue, float.MaxValue);
        for (int q = 1; q < size; q++)
        {
            float cross = Cross(line, q, centre[last]);
            while (cross <= border[last]) cross = Cross(line, q, centre[--last]);
            (centre[++last], border[last], border[last + 1]) = (q, cross, float.MaxValue);
        }
        for (int q = 0, k = 0; q < size; q++)
        {
            while (border[k + 1] < q) k++;
            grid[start + q * step] = (q - centre[k]) * (q - centre[k]) + line[centre[k]];
        }
    }

    static float Cross(ReadOnlySpan<float> line, int a, int b) => (line[a] + a * a - line[b] - b * b) / (2f * (a - b));
}
