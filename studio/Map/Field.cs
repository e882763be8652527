/*
 * Holds one number for each sample of the land, row after row, and blends the four around a place
 * when asked. The array passed in is used as it is, and must hold Width * Height values. Distance
 * and Soften are separate helpers that make such arrays; they count in samples, whereas At takes
 * land coordinates.
 */
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>Numbers on a net finer than the grid, read smoothly at any place of the painted land.</summary>
sealed class Field(float[] values)
{
    public const int Fine = 8; // samples for each cell, in both directions
    public const int Width = Land.Width * Fine, Height = Land.Height * Fine;
    public const float Step = Land.Cell / (float)Fine;

    public float At(float x, float y)
    {
        // Samples sit in the middle of their squares, hence the half: 3.75 steps becomes 3.25,
        // three parts of sample 3 and one of sample 4.
        x = Math.Clamp(x / Step - 0.5f, 0, Width - 1.001f);
        y = Math.Clamp(y / Step - 0.5f, 0, Height - 1.001f);
        int i = (int)y * Width + (int)x;
        float across = x - (int)x, down = y - (int)y;
        // At the last column or row the neighbour is the sample itself, so no read leaves the
        // array.
        int right = (int)x < Width - 1 ? 1 : 0, below = (int)y < Height - 1 ? Width : 0;
        return (values[i] * (1 - across) + values[i + right] * across) * (1 - down)
            + (values[i + below] * (1 - across) + values[i + below + right] * across) * down;
    }

    /// <summary>How many samples away the nearest marked one is: two sweeps hand on the way there.</summary>
    public static float[] Distance(bool[] marked)
    {
        var nearest = new (int X, int Y)[marked.Length];
        // Each entry is the way to the nearest mark known so far. 9999 means none yet; its squares
        // add up to about 200 million, which still fits an int.
        for (int i = 0; i < nearest.Length; i++) nearest[i] = marked[i] ? (0, 0) : (9999, 9999);
        for (int y = 0; y < Height; y++)
        {
            for (int x = 0; x < Width; x++)
            {
                Try(x, y, -1, 0);
                for (int dx = -1; dx <= 1; dx++) Try(x, y, dx, -1);
            }
            for (int x = Width - 1; x >= 0; x--) Try(x, y, 1, 0);
        }
        // The first sweep hands ways down and along the rows; this one brings them up from marks
        // that lie below.
        for (int y = Height - 1; y >= 0; y--)
        {
            for (int x = Width - 1; x >= 0; x--)
            {
                Try(x, y, 1, 0);
                for (int dx = -1; dx <= 1; dx++) Try(x, y, dx, 1);
            }
            for (int x = 0; x < Width; x++) Try(x, y, -1, 0);
        }
        return [.. nearest.Select(way => new SKPoint(way.X, way.Y).Length)];

        void Try(int x, int y, int dx, int dy)
        {
            if (x + dx is < 0 or >= Width || y + dy is < 0 or >= Height) return;
            var way = nearest[(y + dy) * Width + x + dx];
            // The neighbour's way plus the step to it: diagonally beside a mark, (0, 0) becomes
            // (-1, -1), length 1.41.
            way = (way.X + dx, way.Y + dy);
            ref var known = ref nearest[y * Width + x];
            if (way.X * way.X + way.Y * way.Y < known.X * known.X + known.Y * known.Y) known = way;
        }
    }

    /// <summary>Rounds corners in both directions.</summary>
    public static float[] Soften(float[] values) => Soften(Soften(values, 1, Width), Width, Height);

    static float[] Soften(float[] values, int stride, int length)
    {
        const int Reach = 3;
        var soft = new float[values.Length];
        for (int i = 0; i < values.Length; i++)
        {
            // The window shrinks at the ends, from seven samples to four at the very edge, so it
            // does not run into the next row.
            int at = i / stride % length, from = Math.Max(-Reach, -at), to = Math.Min(Reach, length - 1 - at);
            for (int k = from; k <= to; k++) soft[i] += values[i + k * stride] / (to - from + 1);
        }
        return soft;
    }
}
