namespace Canglan.Studio.Sound;

/// A stereo hall: the first walls one by one, then four diffusers and a feedback network of damped delay lines.
static class Room
{
    const int Lines = 32;
    const double Diffusion = 0.62;
    static readonly int[] Delays =
    [
        1327, 1381, 1447, 1499, 1559, 1619, 1693, 1753, 1823, 1901, 1979, 2053, 2129, 2207, 2287, 2371,
        2441, 2531, 2617, 2707, 2789, 2879, 2971, 3067, 3167, 3271, 3371, 3469, 3583, 3691, 3797, 3911,
    ];
    static readonly int[] Diffusers = [142, 379, 107, 277];

    // Samples until the first walls answer, on either side. They tie the hall to the sound that is in it.
    static readonly int[] WallsLeft = [317, 523, 757, 1009, 1277, 1597, 1931], WallsRight = [389, 601, 853, 1103, 1399, 1723, 2087];

    /// What the hall answers to a sound, of the same length as the sound.
    public static (float[] Left, float[] Right) Reverb(float[] left, float[] right, double t60, double preDelay = 0.018)
    {
        const double damping = 0.19;
        int length = left.Length, delay = Signal.Samples(preDelay);
        float[] wetLeft = new float[length], wetRight = new float[length];
        var lines = Delays.Select(d => new double[d]).ToArray();
        var position = new int[Lines];
        var feedback = Delays.Select(d => Math.Pow(10, -3.0 * d / (t60 * Signal.Rate))).ToArray();
        double[] low = new double[Lines], rumble = new double[Lines], read = new double[Lines];
        var diffuseLeft = Diffusers.Select(d => new double[d]).ToArray();
        var diffuseRight = Diffusers.Select(d => new double[d + 23]).ToArray();
        for (int i = 0; i < length; i++)
        {
            double inLeft = Diffuse(diffuseLeft, i, i >= delay ? left[i - delay] : 0);
            double inRight = Diffuse(diffuseRight, i, i >= delay ? right[i - delay] : 0);
            double sum = 0, outLeft = 0, outRight = 0;
            for (int k = 0; k < Lines; k++)
            {
                low[k] += (1 - damping) * (lines[k][position[k]] - low[k]);    // air and paper walls swallow the heights
                rumble[k] += 0.006 * (low[k] - rumble[k]);                     // and a little of the depths
                read[k] = (low[k] - 0.35 * rumble[k]) * feedback[k];
                sum += read[k];
                if (k % 2 == 0) outLeft += (k % 4 == 0 ? 1 : -1) * read[k];
                else outRight += (k % 4 == 1 ? 1 : -1) * read[k];
            }
            for (int k = 0; k < Lines; k++)
            {
                lines[k][position[k]] = read[k] - sum * (2.0 / Lines) + (k % 2 == 0 ? inLeft : inRight) * 0.35;
                if (++position[k] == Delays[k]) position[k] = 0;
            }
            wetLeft[i] = (float)(outLeft * 0.71 + Walls(left, WallsLeft, i));
            wetRight[i] = (float)(outRight * 0.71 + Walls(right, WallsRight, i));
        }
        return (wetLeft, wetRight);
    }

    static double Walls(float[] sound, int[] walls, int now)
    {
        double heard = 0, level = 0.34;
        foreach (int wall in walls)
        {
            if (now >= wall) heard += level * sound[now - wall];
            level *= -0.86;
        }
        return heard;
    }

    static double Diffuse(double[][] stages, int i, double x)
    {
        foreach (var stage in stages)
        {
            int p = i % stage.Length;
            double old = stage[p], y = old - Diffusion * x;
            stage[p] = x + Diffusion * y;
            x = y;
        }
        return x;
    }
}
