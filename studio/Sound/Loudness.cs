namespace Canglan.Studio.Sound;

/// Loudness after EBU R128, in LUFS: what the ear calls equally loud.
static class Loudness
{
    /// The whole piece, without its silences.
    public static double Integrated(params float[][] channels)
    {
        var heard = Blocks(channels).Where(power => Lufs(power) > -70).ToList();
        if (heard.Count == 0) return -70;
        double gate = Lufs(heard.Average()) - 10;
        return Lufs(heard.Where(power => Lufs(power) > gate).Average());
    }

    /// The loudest 400 ms: fair for short sounds.
    public static double Momentary(params float[][] channels) => Lufs(Blocks(channels).Max());

    /// The loudness of each 400 ms, every 100 ms.
    public static double[] Curve(params float[][] channels) => [.. Blocks(channels).Select(Lufs)];

    static double Lufs(double power) => -0.691 + 10 * Math.Log10(power + 1e-15);

    static List<double> Blocks(float[][] channels)
    {
        int step = Signal.Samples(0.1), count = channels[0].Length / step + 1;
        var power = new double[count];
        foreach (var channel in channels)
        {
            // The two K filters at 44.1 kHz: a high shelf for the head, then a high-pass.
            Biquad shelf = new(1.5308412300503, -2.6509799951547, 1.1690790799216, -1.6636551132560, 0.7125954280732);
            Biquad pass = new(1, -2, 1, -1.9891696736298, 0.9891990357870);
            for (int i = 0; i < channel.Length; i++)
            {
                double y = pass.Run(shelf.Run(channel[i]));
                power[i / step] += y * y / step;
            }
        }
        var blocks = new List<double>();
        for (int i = 0; i == 0 || i + 4 <= count; i++) blocks.Add(power.Skip(i).Take(4).Sum() / 4);
        return blocks;
    }

    sealed class Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        double x1, x2, y1, y2;

        public double Run(double x)
        {
            double y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            (x2, x1, y2, y1) = (x1, x, y1, y);
            return y;
        }
    }
}
