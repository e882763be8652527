namespace Canglan.Studio.Sound;

/// Sample rate, pitch and level: the measures that every sound here is made in.
static class Signal
{
    public const int Rate = 44100;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    public static double Hz(double midi) => 440 * Math.Pow(2, (midi - 69) / 12);

    public static double Gain(double decibel) => Math.Pow(10, decibel / 20);

    /// A smooth ramp 0..1 while x goes from a to b.
    public static double Ease(double x, double a, double b)
    {
        double t = Math.Clamp((x - a) / (b - a), 0, 1);
        return t * t * (3 - 2 * t);
    }

    public static void Add(float[] target, float[] source, int at, double gain = 1)
    {
        for (int i = Math.Max(0, -at); i < source.Length && at + i < target.Length; i++)
            target[at + i] += (float)(source[i] * gain);
    }
}
