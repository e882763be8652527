namespace Canglan.Studio.Sound;

/// One ringing mode: a sine that dies away by 60 dB in `T60` seconds.
readonly record struct Mode(double Hz, double Amp, double T60, double Rise = 0);

/// <summary>
/// The heart of the synthesiser: whatever is struck or plucked (string, bell, drum, sword, coin) is a sum of ringing
/// modes. All may be bent together, which gives slides, vibrato and the falling pitch of a drum.
/// </summary>
static class Modes
{
    const int Block = 32;
    const double Silence = 1e-12;

    /// `bend` is the pitch offset in semitones at a time; at `damp` seconds a hand stops the sound within `dampTime`.
    public static float[] Ring(IReadOnlyList<Mode> modes, double seconds, Func<double, double>? bend = null,
        double damp = double.MaxValue, double dampTime = 0.15)
    {
        var sound = new float[Signal.Samples(seconds)];
        var ratio = new double[(sound.Length + Block - 1) / Block];
        for (int block = 0; block < ratio.Length; block++)
            ratio[block] = bend == null ? 1 : Math.Pow(2, bend(block * Block / (double)Signal.Rate) / 12);

        foreach (var mode in modes)
            if (mode.Hz is >= 15 and <= 17000)
                AddMode(sound, mode, ratio, damp * Signal.Rate, Decay(dampTime));

        int fade = Math.Min(sound.Length, Signal.Samples(0.02));
        for (int i = 0; i < fade; i++) sound[^(i + 1)] *= i / (float)fade;
        return sound;
    }

    static double Decay(double t60) => Math.Exp(-6.908 / (t60 * Signal.Rate));

    /// A sine as a turning vector: exact, and cheap while the pitch stands still.
    static void AddMode(float[] sound, Mode mode, double[] ratio, double damp, double damping)
    {
        double re = mode.Amp, im = 0, cos = 0, sin = 0, lastRatio = -1, decay = Decay(mode.T60);
        double rise = mode.Rise <= 0 ? 1 : 1 - Math.Exp(-1 / (mode.Rise * Signal.Rate)), opened = mode.Rise <= 0 ? 1 : 0;
        bool wasDamped = false;
        for (int block = 0; block < ratio.Length; block++)
        {
            bool isDamped = block * Block >= damp;
            if (ratio[block] != lastRatio || isDamped != wasDamped)
            {
                double turn = 2 * Math.PI * mode.Hz * ratio[block] / Signal.Rate, radius = isDamped ? decay * damping : decay;
                cos = Math.Cos(turn) * radius;
                sin = Math.Sin(turn) * radius;
                (lastRatio, wasDamped) = (ratio[block], isDamped);
            }
            int end = Math.Min(sound.Length, (block + 1) * Block);
            for (int i = block * Block; i < end; i++)
            {
                opened += (1 - opened) * rise;
                sound[i] += (float)(im * opened);
                (re, im) = (re * cos - im * sin, re * sin + im * cos);
            }
            if (re * re + im * im < Silence) break;
        }
    }

    /// A short burst of filtered noise: nail, stick, finger, grit.
    public static float[] Burst(Rng rng, double hz, double q, double attack, double t60, double seconds,
        double gain = 1, double hzEnd = 0)
    {
        var sound = new float[Signal.Samples(seconds)];
        var filter = new Filter(hz, q);
        for (int i = 0; i < sound.Length; i++)
        {
            double t = i / (double)Signal.Rate;
            if (hzEnd > 0 && i % 16 == 0) filter.Set(hz * Math.Pow(hzEnd / hz, t / seconds), q);
            filter.Run(rng.Noise());
            double envelope = Math.Min(1, t / attack) * Math.Exp(-6.908 * Math.Max(0, t - attack) / t60)
                * Math.Min(1, (seconds - t) / 0.004);
            sound[i] = (float)(filter.Band * envelope * gain);
        }
        return sound;
    }
}
