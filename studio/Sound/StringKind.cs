namespace Canglan.Studio.Sound;

/// <summary>
/// What makes one plucked instrument differ from another, fitted to measured decays and spectra. `Point` is where the
/// string is plucked, as a part of its length; partials above `Cutoff` (Hz) are softened by the finger; `T60` is the ring
/// time of a 220 Hz note; at `Loss` (Hz) partials ring half as long; a small `Snap` lets the first strong swing die soon;
/// `Overlap` is how long a note rings on after the next was plucked; `Body` are the resonances of the wood.
/// </summary>
sealed record StringKind(double Point, double Cutoff, double T60, double Loss, double Stiffness,
    (double Level, double Hz, double Length) Nail, double Snap, double Overlap, (double Hz, double Gain)[] Body)
{
    public static readonly StringKind Guqin = new(0.11, 2600, 7.5, 1400, 4e-5, (0.20, 900, 0.030), 0.42, 1.2,
        [(96, 0.9), (172, 0.9), (238, 0.7), (345, 0.6), (470, 0.45), (690, 0.35), (1020, 0.25), (1600, 0.18)]);

    public static readonly StringKind Guzheng = new(0.075, 9000, 5.5, 2600, 6e-5, (0.35, 2600, 0.022), 0.16, 2.6,
        [(130, 0.5), (210, 0.6), (330, 0.6), (520, 0.5), (860, 0.45), (1350, 0.4), (2300, 0.35), (3400, 0.2)]);

    public static readonly StringKind Pipa = new(0.10, 10000, 1.9, 3600, 9e-5, (0.60, 3200, 0.014), 0.28, 0.25,
        [(190, 0.3), (410, 0.7), (620, 0.9), (980, 0.7), (1500, 0.6), (2400, 0.5), (3600, 0.3)]);

    /// A large lute: the plucked bass of the fights.
    public static readonly StringKind Daruan = new(0.14, 2400, 2.6, 1400, 5e-5, (0.22, 1300, 0.018), 0.35, 0.3,
        [(88, 0.8), (150, 0.9), (260, 0.7), (420, 0.5), (800, 0.3), (1400, 0.2)]);

    const double Knock = 0.035;

    /// What the wood answers to every blow, whatever the string: a short, dull knock of many resonances.
    readonly float[] box = Knocked(new Rng(3), Body[0].Hz);

    static float[] Knocked(Rng rng, double lowest) => Modes.Ring([.. Enumerable.Range(0, 60).Select(_ =>
    {
        double hz = lowest * Math.Pow(30, rng.Next());
        return new Mode(hz, rng.Sign() * rng.Range(0.3, 1) * Math.Pow(lowest / hz, 0.2), 0.30 * Math.Pow(lowest / hz, 0.35));
    })], 0.35);

    /// One pluck. `bend` moves the pitch while it rings: slides and vibrato.
    public float[] Pluck(Rng rng, double hz, double seconds, double force, Func<double, double>? bend = null,
        bool harmonic = false)
    {
        double ring = T60 * Math.Pow(220 / hz, 0.3), cutoff = Cutoff * (0.45 + 1.1 * force) + hz * 0.6;
        double point = Point * rng.Range(0.9, 1.12);
        var wood = new Rng((ulong)Math.Round(hz * 8));   // each string meets the wood in its own way, the same at every pluck
        double plain = 0, heard = 0;
        var modes = new List<Mode>();
        int count = harmonic ? 5 : Math.Min(48, (int)(13000 / hz));
        for (int n = 1; n <= count; n++)
        {
            double f = n * hz * Math.Sqrt((1 + Stiffness * n * n) / (1 + Stiffness));
            double amp = harmonic
                ? Math.Pow(0.22, n - 1) * 0.5
                : Math.Sin(Math.PI * n * point) / Math.Pow(n, 0.75) / (1 + Math.Pow(f / cutoff, 2.2));
            double uneven = Math.Clamp((n - 1) / 6.0, 0.1, 1), lingers = 0.30 * Math.Pow(2, wood.Range(-1.4, 1.2) * uneven);
            amp *= rng.Range(0.8, 1.2) * force;
            plain += amp * amp;
            amp *= Signal.Gain(wood.Range(-17, 3) * uneven);
            heard += amp * amp;
            double t60 = ring / (1 + Math.Pow(f / Loss, 1.3)) * (harmonic ? 1.3 : 1) * Math.Pow(2, wood.Range(-2.0, 0.8) * uneven);
            // A string swings in two planes: one feeds the body and dies soon, one lingers, slightly out of tune.
            modes.Add(new Mode(f, amp * (1 - lingers), t60 * Snap));
            modes.Add(new Mode(f + rng.Range(0.12, 0.45), amp * lingers, t60 * 1.15));
        }
        double damp = Math.Max(0.05, seconds), length = Math.Min(damp + 0.9, ring * 1.3);
        var sound = Modes.Ring(modes, length, bend, damp, Overlap > 1 ? 0.9 : 0.35);
        for (int i = 0; i < sound.Length; i++) sound[i] *= (float)Math.Sqrt(plain / heard);   // all strings are equally loud
        double click = Nail.Level * force * force * (harmonic ? 0.4 : 1);
        Signal.Add(sound, Modes.Burst(rng, Nail.Hz * rng.Range(0.85, 1.15), 0.9, 0.0012, Nail.Length * 2.5, Nail.Length * 3,
            click * 2), 0);
        Signal.Add(sound, box, 0, Knock * force * (harmonic ? 0.4 : 1) * rng.Range(0.8, 1.25));
        return sound;
    }

    /// The faint hiss of a fingertip travelling along the string.
    public static float[] Friction(Rng rng, double seconds, double force) =>
        Modes.Burst(rng, 1500, 1.2, seconds * 0.5, seconds * 2, seconds, 0.012 * force, 2200);

    /// Sends the dry strings through the wooden body.
    public void Resonate(float[] sound)
    {
        var filters = Body.Select((b, k) => new Filter(b.Hz, 5 + k)).ToArray();
        for (int i = 0; i < sound.Length; i++)
        {
            double dry = sound[i], heard = 0.55 * dry;
            for (int k = 0; k < filters.Length; k++)
            {
                filters[k].Run(dry);
                heard += filters[k].Band * Body[k].Gain;
            }
            sound[i] = (float)heard;
        }
    }
}
