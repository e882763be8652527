namespace Canglan.Studio.Sound;

/// The last hand on every sound: no rumble, the right loudness, peaks rounded and never cut.
static class Master
{
    /// Music and ambience: by the loudness of the whole. It has no memory, so loops stay seamless.
    public static void Level(double lufs, params float[][] channels) => Level(lufs, Loudness.Integrated, channels);

    /// Effects: by their loudest moment.
    public static void LevelMomentary(double lufs, params float[][] channels) => Level(lufs, Loudness.Momentary, channels);

    static void Level(double lufs, Func<float[][], double> measure, float[][] channels)
    {
        for (int pass = 0; pass < 3; pass++)   // rounded peaks take some loudness away again
        {
            double gain = Signal.Gain(lufs - measure(channels));
            foreach (var channel in channels)
                for (int i = 0; i < channel.Length; i++) channel[i] = (float)Round(channel[i] * gain);
        }
    }

    static double Round(double x)
    {
        const double knee = 0.55, top = 0.84;
        double size = Math.Abs(x);
        return size <= knee ? x : Math.Sign(x) * (knee + (top - knee) * Math.Tanh((size - knee) / (top - knee)));
    }

    /// A loop's filter starts as its end left it.
    public static void RemoveRumble(float[] sound, double hz, bool loop = false)
    {
        var filter = new Filter(hz, 0.7);
        if (loop) foreach (float x in sound.AsSpan(Math.Max(0, sound.Length - Signal.Rate))) filter.Run(x);
        for (int i = 0; i < sound.Length; i++)
        {
            filter.Run(sound[i]);
            sound[i] = (float)filter.High;
        }
    }
}
