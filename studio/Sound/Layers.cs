namespace Canglan.Studio.Sound;

/// How a place answers: level and seconds of its reverberation.
readonly record struct Space(double Wet, double T60)
{
    public static readonly Space Dry = new(0.05, 0.4), Street = new(0.10, 0.8), Hall = new(0.25, 1.8), Valley = new(0.30, 2.6);
}

/// Sounds laid over one another to make one effect.
sealed class Layers
{
    const int Attack = 24;   // half a millisecond: too short to soften a blow, long enough not to click
    readonly List<(double At, float[] Sound, double Gain)> layers = [];

    public Layers Add(double at, float[] sound, double gain = 1)
    {
        layers.Add((at, sound, gain));
        return this;
    }

    public float[] Mix(Space space, double lufs)
    {
        double end = layers.Max(l => l.At + l.Sound.Length / (double)Signal.Rate);
        var mix = new float[Signal.Samples(end + space.T60)];
        foreach (var (at, sound, gain) in layers) Signal.Add(mix, sound, Signal.Samples(at), gain);
        var (left, right) = Room.Reverb(mix, mix, space.T60, preDelay: 0.006);
        Signal.Add(mix, left, 0, space.Wet * 0.7);
        Signal.Add(mix, right, 0, space.Wet * 0.7);
        return Trim(mix, lufs);
    }

    /// Sets the loudness, cuts what nobody hears off both ends and closes the sound softly.
    public static float[] Trim(float[] mix, double lufs)
    {
        Master.RemoveRumble(mix, 35);
        Master.LevelMomentary(lufs, mix);
        float floor = mix.Max(Math.Abs) * 0.0016f;
        int first = Math.Max(0, Array.FindIndex(mix, x => Math.Abs(x) > floor) - Attack);
        int last = Math.Min(mix.Length, Array.FindLastIndex(mix, x => Math.Abs(x) > floor) + Signal.Samples(0.01));
        int fade = Math.Min(last / 4, Signal.Samples(0.06));
        mix = mix[first..last];
        for (int i = 0; i < fade; i++) mix[^(i + 1)] *= i / (float)fade;
        for (int i = 0; i < Attack; i++) mix[i] *= i / (float)Attack;
        return mix;
    }
}
