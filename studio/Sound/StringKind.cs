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
    public static readonly StringKind Guqin = new(0.11, 1800, 7.5, 1800, 4e-5, (0.20, 900, 0.030), 0.42, 1.2,
        [(96, 0.9), (172, 0.9), (238, 0.7), (345, 0.6), (470, 0.45), (690, 0.35), (1020, 0.25), (1600, 0.18)]);

    public static readonly StringKind Guzheng = new(0.075, 3800, 5.0, 5000, 6e-5, (0.20, 2200, 0.022), 0.16, 2.6,
        [(130, 0.5), (210, 0.6), (330, 0.6), (520, 0.5), (860, 0.45), (1350, 0.4), (2300, 0.35), (3400, 0.2)]);

    public static readonly StringKind Pipa = new(0.10, 5000, 1.7, 5500, 9e-5, (0.42, 2900, 0.014), 0.28, 0.25,
        [(190, 0.3), (410, 0.7), (620, 0.9), (980, 0.7), (1500, 0.6), (2400, 0.5), (3600, 0.3)]);

    /// A large lute: the plucked bass of the fights.
    public static readonly StringKind Daruan = new(0.14, 1700, 2.6, 2200, 5e-5, (0.22, 1300, 0.018), 0.35, 0.3,
        [(88, 0.8), (150, 0.9), (260, 0.7), (420, 0.5), (800, 0.3), (1400, 0.2)]);

    /// One pluck. `bend` moves the pitch while it rings: slides and vibrato.
    public float[] Pluck(Rng rng, double hz, double seconds, double force, Func<double, double>? bend = null,
        bool harmonic = false)
    {
        double ring = T60 * Math.Pow(220 / hz, 0.3), cutoff = Cutoff * (0.45 + 1.1 * force) + hz * 0.6;
        double point = Point * rng.Range(0.9, 1.12);
        var modes = new List<Mode>();
        int count = harmonic ? 5 : Math.Min(48, (int)(13000 / hz));
        for (int n = 1; n <= count; n++)
        {
            double f = n * hz * Math.Sqrt((1 + Stiffness * n * n) / (1 + Stiffness));
            double amp = harmonic
                ? Math.Pow(0.22, n - 1) * 0.5
                : Math.Sin(Math.PI * n * point) / Math.Pow(n, 0.55) / (1 + Math.Pow(f / cutoff, 2.2));
            amp *= rng.Range(0.8, 1.2) * force;
            double t60 = ring / (1 + Math.Pow(f / Loss, 1.3)) * (harmonic ? 1.3 : 1);
            // A string swings in two planes: one feeds the body and dies soon, one lingers, slightly out of tune.
            modes.Add(new Mode(f, amp * 0.70, t60 * Snap));
            modes.Add(new Mode(f + rng.Range(0.12, 0.45), amp * 0.30, t60 * 1.15));
        }
        double damp = Math.Max(0.05, seconds), length = Math.Min(damp + 0.9, ring * 1.3);
        var sound = Modes.Ring(modes, length, bend, damp, Overlap > 1 ? 0.9 : 0.35);
        double click = Nail.Level * force * force * (harmonic ? 0.4 : 1);
        Signal.Add(sound, Modes.Burst(rng, Nail.Hz * rng.Range(0.85, 1.15), 0.9, 0.0012, Nail.Length * 2.5, Nail.Length * 3,
            click * 2), 0);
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
