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

    /// <summary>
    /// A slow hand on the fader: most of what a passage is louder or softer than the piece is taken back, so that quiet music
    /// stays audible beside the ambience and no single note startles. Silences stay silent.
    /// </summary>
    public static void Ride(bool loop, params float[][] channels)
    {
        if (!loop)
        {
            Ride(channels);
            return;
        }
        float[][] laps = [.. channels.Select(c => (float[])[.. c, .. c, .. c])];   // the middle one has neighbours on both sides
        Ride(laps);
        foreach (var (lap, channel) in laps.Zip(channels)) Array.Copy(lap, channel.Length, channel, 0, channel.Length);
    }

    static void Ride(float[][] channels)
    {
        const int reach = 5;   // tenths of a second to either side
        const double share = 0.6, mostLift = 4;
        double level = Loudness.Integrated(channels);
        double[] curve = [.. Loudness.Curve(channels).Select(lufs => Math.Max(lufs, level - mostLift / share) - level)];
        int At(int i) => Math.Clamp(i, 0, curve.Length - 1);
        double[] gains = [.. curve.Select((_, i) =>
            Signal.Gain(-share * Enumerable.Range(i - reach, 2 * reach + 1).Average(j => curve[At(j)])))];
        int step = Signal.Samples(0.1);
        foreach (var channel in channels)
            for (int i = 0; i < channel.Length; i++)
            {
                // The loudness at a place is that of the 400 ms around it.
                double place = i / (double)step - 2, part = place - Math.Floor(place);
                int before = (int)Math.Floor(place);
                channel[i] *= (float)(gains[At(before)] * (1 - part) + gains[At(before + 1)] * part);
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
