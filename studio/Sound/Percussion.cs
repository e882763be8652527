using static Canglan.Studio.Sound.Modes;

namespace Canglan.Studio.Sound;

/// Drums, wood and metal, each a recipe of modes and a burst of noise.
static class Percussion
{
    static readonly double[] Membrane = [1, 1.59, 2.14, 2.30, 2.65, 2.92, 3.16, 3.50, 3.60, 4.06, 4.6, 5.1];

    const double HighestOfGong = 9000;

    // Hum note, prime, then stretched partials.
    static readonly (double Ratio, double Amp, double Ring)[] BellPartials =
    [
        (0.5, 0.35, 1), (1, 1, 0.8), (1.19, 0.25, 0.55), (1.71, 0.35, 0.4), (2.03, 0.45, 0.36), (2.74, 0.35, 0.25),
        (3.38, 0.2, 0.18), (4.1, 0.18, 0.13), (5.4, 0.12, 0.09), (6.8, 0.10, 0.06), (8.4, 0.09, 0.05), (10.3, 0.08, 0.04),
        (13.1, 0.06, 0.03), (17.2, 0.05, 0.02),
    ];

    /// In scores for `drums` the digits name strokes.
    public static float[] Stroke(Rng rng, int digit, double force) => digit switch
    {
        1 => Drum(rng, 62, 0.95, force),                       // big drum, centre
        2 => Drum(rng, 118, 0.42, force, 1.2),                 // tom
        3 => Drum(rng, 172, 0.30, force, 1.2),                 // high tom
        4 => Wood(rng, 640, force * 0.75),                     // rim of the drum
        5 => Woodblock(rng, 1180, force * 0.5),                // woodblock
        6 => Cymbals(rng, force * 0.55, 1.2),                  // hand cymbals
        7 => Gong(rng, 128, 4.5, force * 0.5, 1.2),            // great gong
        _ => Gong(rng, 560, 0.7, force * 0.32, -2.2, 36),      // 8: small rising gong
    };

    public static float[] Drum(Rng rng, double hz, double t60, double force, double skin = 1)
    {
        var modes = new List<Mode>();
        for (int k = 0; k < Membrane.Length; k++)
            modes.Add(new Mode(hz * Membrane[k] * rng.Range(0.99, 1.01),
                force * Math.Pow(0.62 + 0.2 * force, k) * (k == 0 ? 1 : 0.6 * skin), t60 / (1 + 0.35 * k), k == 0 ? 0.0015 : 0));
        double drop = 1.2 + 1.6 * force;   // the skin is tighter while it swings widely
        var sound = Ring(modes, t60 * 1.1, t => drop * Math.Exp(-t / 0.035));
        // The skin's countless high modes are a roar of their own; hard blows wake more of it.
        Signal.Add(sound, Burst(rng, 320 + hz, 0.6, 0.001, 0.45, 0.35, force * 0.75 * skin), 0);
        Signal.Add(sound, Burst(rng, 1000 + hz, 0.6, 0.001, 0.28, 0.25, force * force * 0.4 * skin), 0);
        Signal.Add(sound, Burst(rng, 2600, 0.7, 0.0006, 0.03, 0.04, force * force * 0.35 * skin), 0);
        return sound;
    }

    public static float[] Wood(Rng rng, double hz, double force, double t60 = 0.09)
    {
        var sound = Ring(
        [
            new(hz, force, t60), new(hz * 1.51, force * 0.5, t60 * 0.7),
            new(hz * 2.72, force * 0.35, t60 * 0.5), new(hz * 4.2, force * 0.15, t60 * 0.3),
        ], t60 * 1.6);
        Signal.Add(sound, Burst(rng, hz * 2, 0.8, 0.0004, 0.008, 0.012, force * 0.5), 0);
        return sound;
    }

    public static float[] Woodblock(Rng rng, double hz, double force)
    {
        var sound = Wood(rng, hz, force, 0.07);
        Signal.Add(sound, Burst(rng, 3000, 0.8, 0.0004, 0.03, 0.04, force * 0.4), 0);
        return sound;
    }

    /// Many dense modes; the high ones bloom late, as in a real gong. `fall` is in semitones: small gongs rise.
    public static float[] Gong(Rng rng, double hz, double t60, double force, double fall, int count = 70)
    {
        var modes = new List<Mode> { new(hz, force * 0.8, t60), new(hz * 1.006, force * 0.4, t60) };
        double stretch = (HighestOfGong / hz - 1 - 0.31 * count) / (count * count);
        for (int k = 1; k < count; k++)
            modes.Add(new Mode(hz * (1 + k * 0.31 * rng.Range(0.8, 1.2) + k * k * stretch),
                rng.Sign() * force * rng.Range(0.1, 0.42) / Math.Pow(1 + k * 0.16, 1.1),
                t60 / (1 + k * 0.075), 0.002 + 0.0012 * k * t60 / 3));
        var sound = Ring(modes, t60 * 0.95, t => fall * (Math.Exp(-t / 0.25) - 0.35));
        Signal.Add(sound, Burst(rng, 900, 0.6, 0.001, 0.03, 0.04, force * 0.4), 0);
        return sound;
    }

    public static float[] Cymbals(Rng rng, double force, double t60)
    {
        var modes = new List<Mode>();
        for (int k = 0; k < 400; k++)
            modes.Add(new Mode(520 * Math.Pow(18, rng.Next()), rng.Sign() * force * rng.Range(0.01, 0.055),
                t60 * rng.Range(0.4, 1), 0.0006));
        var sound = Ring(modes, t60);
        Signal.Add(sound, Burst(rng, 5200, 0.5, 0.001, t60 * 0.5, t60 * 0.7, force * 0.35), 0);
        return sound;
    }

    /// A temple bell: every partial is a slowly beating pair.
    public static float[] Bell(Rng rng, double hz, double t60, double force)
    {
        var modes = new List<Mode>();
        foreach (var (ratio, amp, ring) in BellPartials)
        {
            double beat = rng.Range(0.35, 0.9), hard = Math.Pow(force, ratio * 0.12);
            modes.Add(new Mode(hz * ratio, force * amp * hard * 0.6, t60 * ring, 0.003));
            modes.Add(new Mode(hz * ratio + beat, force * amp * hard * 0.4, t60 * ring, 0.003));
        }
        var sound = Ring(modes, t60 * 0.9);
        Signal.Add(sound, Burst(rng, hz * 2.2, 0.7, 0.002, 0.05, 0.06, force * 0.3), 0);
        return sound;
    }

    /// The standing bowl of a temple, clear and very long.
    public static float[] Bowl(double hz, double t60, double force) => Ring(
    [
        new(hz, force * 0.6, t60, 0.004), new(hz + 0.8, force * 0.35, t60, 0.004),
        new(hz * 2.71, force * 0.3, t60 * 0.45), new(hz * 2.71 + 1.3, force * 0.2, t60 * 0.45),
        new(hz * 5.15, force * 0.14, t60 * 0.2), new(hz * 8.2, force * 0.05, t60 * 0.1),
    ], t60 * 0.9);
}
