namespace Canglan.Studio.Sound;

/// <summary>
/// A seamless background loop. Everything lives on a ring: events wrap around its end, and whatever has a memory
/// (filters, reverberation) runs two laps of which only the second is kept.
/// </summary>
sealed partial class Ambience(double seconds, ulong seed)
{
    public static readonly (string Name, double Lufs, Func<Ambience> Make)[] All =
    [
        ("open-land", -32, () => new Ambience(176, 11)
            .Wind(0.5, 260, 620, leaves: 0.35).Birds(36, 0.45).Cuckoo(2).Hall(0.25, 2.2)),
        ("town", -30, () => new Ambience(160, 12)
            .Crowd(16).TownWork().Birds(8, 0.4).Wind(0.06, 200, 400, leaves: 0).Hall(0.35, 1.2)),
        ("village", -32, () => new Ambience(168, 13)
            .Wind(0.16, 240, 520, leaves: 0.3).Brook(70, 1.3).Hens(28).Dog().Birds(28, 0.3).Hall(0.22, 1.3)),
        ("night", -34, () => new Ambience(36, 14)
            .Crickets(7).Wind(0.12, 160, 330, leaves: 0.1).Hall(0.15, 1.6)),
        ("rain", -30, () => new Ambience(32, 15)
            .Rain().Hall(0.15, 1.0)),
    ];

    readonly Rng rng = new(seed);
    readonly int length = Signal.Samples(seconds);
    readonly float[] left = new float[Signal.Samples(seconds)], right = new float[Signal.Samples(seconds)];

    public float[][] Render(double lufs)
    {
        Master.RemoveRumble(left, 40, loop: true);
        Master.RemoveRumble(right, 40, loop: true);
        Master.Ride(loop: true, left, right);
        Master.Level(lufs, left, right);
        return [left, right];
    }

    /// `distance` goes from 0 (near) to 1 (far): softer and duller.
    void Place(double at, float[] sound, double pan, double gain, double distance)
    {
        var air = new Filter(9000 * Math.Pow(0.12, distance), 0.7);
        double angle = (pan + 1) * Math.PI / 4, near = gain * (1 - 0.7 * distance);
        double toLeft = Math.Cos(angle) * near, toRight = Math.Sin(angle) * near;
        int start = Signal.Samples(at);
        for (int i = 0; i < sound.Length; i++)
        {
            air.Run(sound[i]);
            int j = (start + i) % length;
            left[j] += (float)(air.Low * toLeft);
            right[j] += (float)(air.Low * toRight);
        }
    }

    /// A slow curve 0..1 of waves so many seconds long, each stretched a little so that it repeats exactly with the loop.
    Func<double, double> Gusts(params double[] waveLengths)
    {
        var waves = waveLengths.Select(wave => (Cycles: Math.Round(seconds / wave), Phase: rng.Next())).ToArray();
        return t => 0.5 + 0.5 * waves.Sum(w => Math.Sin(2 * Math.PI * (w.Cycles * t + w.Phase)) / Math.Sqrt(waves.Length)) / 1.6;
    }

    float[] Noise()
    {
        var noise = new float[length];
        for (int i = 0; i < length; i++) noise[i] = (float)rng.Noise();
        return noise;
    }

    Ambience Hall(double wet, double t60)
    {
        var (hallLeft, hallRight) = Room.Reverb([.. left, .. left], [.. right, .. right], t60);
        Signal.Add(left, hallLeft[length..], 0, wet);
        Signal.Add(right, hallRight[length..], 0, wet);
        return this;
    }
}
