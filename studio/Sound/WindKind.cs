namespace Canglan.Studio.Sound;

/// One note of a sung line: times in seconds, pitch as MIDI number, force 0..1.
sealed record LineNote(double Start, double End, double Pitch, double Force, string Marks, double StepBelow, double StepAbove);

/// <summary>
/// Voices that sound as long as they are fed: flutes and the bowed erhu. `Breath` and `Air` are noise on the pitch and
/// around it; `Attack` and `Glide` are seconds; `Brighten` is how much force adds to the upper harmonics.
/// </summary>
sealed record WindKind(double[] Harmonics, double Breath, double Air, double Vibrato, double VibratoHz,
    double Attack, double Glide, double Brighten, (double Hz, double Gain, double Width)[] Formants)
{
    // Harmonics in decibel, close to recordings of end-blown and transverse bamboo flutes.
    public static readonly WindKind Xiao = new(
        FromDecibel(0, -19, -20, -33, -38, -42, -43, -46, -50, -54), 0.75, 0.036, 0.16, 4.6, 0.085, 0.045, 0.8, []);

    public static readonly WindKind Dizi = new(
        FromDecibel(0, -6, -9, -15, -16, -20, -21, -25, -27, -30, -33, -36, -38, -41, -43, -46, -48, -51, -54, -57),
        0.26, 0.035, 0.17, 5.4, 0.035, 0.025, 0.6, [(3600, 1.2, 1200)]);

    // The narrow resonances of its body make the vibrato shimmer.
    public static readonly WindKind Erhu = new(
        [.. Enumerable.Range(1, 26).Select(n => 1 / Math.Pow(n, 1.1 + 0.012 * n))], 0.20, 0.035, 0.18, 5.6, 0.09, 0.085, 0.5,
        [(480, 0.7, 130), (850, 1.0, 80), (1250, 1.2, 160), (1750, 1.2, 110), (2150, 0.8, 120),
            (3100, 1.3, 200), (4300, 0.8, 350)]);

    static double[] FromDecibel(params double[] levels) => [.. levels.Select(Signal.Gain)];

    /// Notes without a gap between them are one breath.
    public void Play(Rng rng, IReadOnlyList<LineNote> notes, float[] target, double offset)
    {
        for (int first = 0; first < notes.Count;)
        {
            int last = first;
            while (last + 1 < notes.Count && notes[last + 1].Start - notes[last].End < 0.03) last++;
            new Breath(this, rng, [.. notes.Skip(first).Take(last - first + 1)]).Play(target, offset);
            first = last + 1;
        }
    }

    public double Resonance(double hz)
    {
        double gain = 1;
        foreach (var (centre, boost, width) in Formants) gain += boost * Math.Exp(-Math.Pow((hz - centre) / width, 2));
        return gain;
    }
}
