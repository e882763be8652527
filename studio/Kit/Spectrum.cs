using System.Numerics;
using Canglan.Stage.Painting;

namespace Canglan.Studio.Kit;

/// <summary>Cloud noise made from waves, which shows no grid: what bristles, wet edges and carved stone are read from.</summary>
static class Spectrum
{
    /// <summary>
    /// Repeats without a seam; width and height are powers of two. The higher the falloff, the softer the clouds.
    /// A stretch above 1 draws them out along that axis.
    /// </summary>
    public static Field Noise(int width, int height, int seed, float falloff, float stretchX = 1, float stretchY = 1)
    {
        var dice = new Dice(seed);
        var waves = new Complex[width * height];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                double across = Math.Min(x, width - x) * stretchX, down = Math.Min(y, height - y) * stretchY;
                double strength = x + y == 0 ? 0 : Math.Pow(across * across + down * down, -falloff / 2);
                double chance = Math.Sqrt(-2 * Math.Log(1 - dice.Next()));
                waves[y * width + x] = Complex.FromPolarCoordinates(strength * chance, dice.Next() * Math.Tau);
            }
        for (int y = 0; y < height; y++) Transform(waves.AsSpan(y * width, width));
        var column = new Complex[height];
        for (int x = 0; x < width; x++)
        {
            for (int y = 0; y < height; y++) column[y] = waves[y * width + x];
            Transform(column);
            for (int y = 0; y < height; y++) waves[y * width + x] = column[y];
        }
        double spread = Math.Sqrt(waves.Sum(wave => wave.Real * wave.Real) / waves.Length);
        return Field.Paint(width, height, (x, y) => (float)Math.Clamp(0.5 + waves[y * width + x].Real / spread / 5, 0, 1));
    }

    /// The fast Fourier transform, in place.
    static void Transform(Span<Complex> values)
    {
        for (int i = 1, j = 0; i < values.Length; i++)
        {
            int bit = values.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (values[i], values[j]) = (values[j], values[i]);
        }
        for (int size = 2; size <= values.Length; size *= 2)
        {
            var turn = Complex.FromPolarCoordinates(1, Math.Tau / size);
            for (int start = 0; start < values.Length; start += size)
            {
                var angle = Complex.One;
                for (int i = start; i < start + size / 2; i++, angle *= turn)
                {
                    var other = values[i + size / 2] * angle;
                    values[i + size / 2] = values[i] - other;
                    values[i] += other;
                }
            }
        }
    }
}
