using System.Runtime.CompilerServices;

namespace Canglan.Stage.Painting;

/// <summary>Smooth noise from a hash: the same seed and place always give the same number, without any memory.</summary>
public static class Noise
{
    public static uint Hash(int x, int y, int seed)
    {
        uint h = (uint)(x * 374761393 + y * 668265263) ^ (uint)seed * 2246822519u;
        h = (h ^ h >> 13) * 1274126177u;
        h = (h ^ h >> 15) * 2654435761u;
        return h ^ h >> 16;
    }

    /// <summary>0 to 1; a new value at every whole coordinate.</summary>
    public static float Value(float x, float y, int seed)
    {
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(y);
        float s = Curves.Ease(x - column), t = Curves.Ease(y - row);
        float a = Hash(column, row, seed), b = Hash(column + 1, row, seed);
        float c = Hash(column, row + 1, seed), d = Hash(column + 1, row + 1, seed);
        float top = a + (b - a) * s, bottom = c + (d - c) * s;
        return (top + (bottom - top) * t) / uint.MaxValue;
    }

    /// <summary>Several octaves of <see cref="Value"/>: 0 to 1, mostly 0.25 to 0.75.</summary>
    public static float Fractal(float x, float y, int seed, int octaves = 4)
    {
        float sum = 0, weight = 0, amplitude = 1;
        for (int i = 0; i < octaves; i++)
        {
            sum += amplitude * Value(x, y, seed + i * 101);
            weight += amplitude;
            amplitude *= 0.5f;
            x = x * 2.03f + 17.1f;
            y = y * 2.03f + 9.7f;
        }
        return sum / weight;
    }

    /// <summary>
    /// A field of 0 to 1 that repeats without a seam in both directions. The coarsest octave has <paramref name="columns"/>
    /// by <paramref name="rows"/> cells, each further one twice as many; <paramref name="fade"/> is how much weaker it is.
    /// </summary>
    public static float[] Tile(int width, int height, int columns, int rows, int octaves, float fade, Dice dice)
    {
        var sum = new float[width * height];
        float amplitude = 1, total = 0;
        for (int octave = 0; octave < octaves; octave++, columns *= 2, rows *= 2, amplitude *= fade)
        {
            total += amplitude;
            AddOctave(sum, width, height, columns, rows, amplitude, dice);
        }
        for (int i = 0; i < sum.Length; i++) sum[i] /= total;
        return sum;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void AddOctave(float[] sum, int width, int height, int columns, int rows, float amplitude, Dice dice)
    {
        var grid = new float[columns * rows];
        for (int i = 0; i < grid.Length; i++) grid[i] = dice.Next() * amplitude;

        var cells = new (int Left, int Right, float Share)[width];
        for (int x = 0; x < width; x++)
        {
            float across = x * columns / (float)width;
            int column = (int)across;
            cells[x] = (column, (column + 1) % columns, Curves.Ease(across - column));
        }
        var line = new float[columns];
        for (int y = 0; y < height; y++)
        {
            float down = y * rows / (float)height;
            int row = (int)down, next = (row + 1) % rows;
            float share = Curves.Ease(down - row);
            for (int i = 0; i < columns; i++)
                line[i] = grid[row * columns + i] * (1 - share) + grid[next * columns + i] * share;
            var target = sum.AsSpan(y * width, width);
            for (int x = 0; x < width; x++)
            {
                var (left, right, part) = cells[x];
                target[x] += line[left] + (line[right] - line[left]) * part;
            }
        }
    }
}
