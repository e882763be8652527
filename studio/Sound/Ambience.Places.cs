/*
 * Adds people and farm animals to the loop: the murmur of a crowd, work and steps in a town, hens
 * and a dog. Each layer places its sounds through Place into the shared buffers and returns this
 * for chaining. Crowd advances each voice by the time Syllable returns; the other layers work from
 * lists of times in seconds or from equal slots.
 */
using static Canglan.Studio.Sound.Modes;
using static Canglan.Studio.Sound.Textures;

namespace Canglan.Studio.Sound;

partial class Ambience
{
    // The four tones of speech as curves (time, part of the speaker's pitch).
    static readonly (double At, double Pitch)[][] Tones =
        [[(0, 1.15), (1, 1.15)], [(0, 0.9), (1, 1.2)], [(0, 0.95), (0.5, 0.75), (1, 0.95)], [(0, 1.25), (1, 0.75)]];

    /// A murmur without words: many far voices that speak syllables.
    Ambience Crowd(int voices)
    {
        for (int voice = 0; voice < voices; voice++)
        {
            double pitch = voice % 2 == 0 ? rng.Range(105, 150) : rng.Range(180, 250);
            // Each voice talks for one lap from its own start and falls silent half a second
            // early, so that it doesn't run into its own beginning after wrapping around.
            double pan = rng.Range(-0.9, 0.9), far = rng.Range(0.45, 0.85), at = rng.Range(0, 3), end = at + seconds - 0.5;
            while (at < end)
            {
                for (int syllables = 3 + (int)(rng.Next() * 7); syllables > 0 && at < end; syllables--)
                    at += Syllable(at, pitch, pan, far);
                at += rng.Range(0.4, 3);
            }
        }
        return this;
    }

    /// Returns the time until the next one.
    double Syllable(double at, double pitch, double pan, double far)
    {
        double length = rng.Range(0.11, 0.24), first = rng.Range(300, 800), second = rng.Range(900, 2200);
        double Formant(double hz, double centre, double width) => Math.Exp(-Math.Pow((hz - centre) / width, 2));
        // Weights of 14 harmonics, lifted near two random centres that give each syllable its
        // vowel. With pitch 120 and first 480 the fourth harmonic sits right on the peak: 0.33 *
        // 1.08 = 0.36.
        var throat = Enumerable.Range(1, 14).Select(h => 1 / Math.Pow(h, 0.8)
            * (0.08 + Formant(h * pitch, first, 130) + 0.5 * Formant(h * pitch, second, 220))).ToArray();
        var tone = Tones[(int)(rng.Next() * 4)].Select(p => (p.At, p.Pitch * pitch)).ToArray();
        Place(at, Call(rng, length, throat, 0.12, 0.03, tone), pan, rng.Range(0.25, 0.5), far);
        // The hiss starts 0.05 before the syllable, which can be before zero; adding a whole lap
        // keeps the index positive and lands on the same spot of the ring.
        if (rng.Next() < 0.4)   // sh, s, ch
            Place(at - 0.05 + seconds, Burst(rng, rng.Range(2500, 5000), 1, 0.02, 0.07, 0.07), pan, 0.10, far * 0.8);
        return length * rng.Range(0.95, 1.25);
    }

    Ambience TownWork()
    {
        foreach (var (at, blows) in new[] { (14.0, 5), (97.0, 7) })   // a smith some streets away
            for (int n = 0; n < blows; n++)
                Place(at + n * 0.62 + rng.Range(0, 0.04), Metal(rng, 1280, 0.5, 0.8, 14), -0.7, 1.0, 0.7);
        // The knocks fall at 0, 0.24, 0.48, 0.6 and 0.8 seconds.
        foreach (double at in new[] { 31.0, 122.5 })   // a pedlar's wooden clapper
            for (int n = 0; n < 5; n++)
                Place(at + n * (n < 3 ? 0.24 : 0.2), Percussion.Wood(rng, 880, 0.7), 0.5, 0.7, 0.45);
        // The pan moves by way with each step, from -0.8 to 0.7 for 0.1; a negative way walks from
        // right to left.
        foreach (var (at, way, pace) in new[] { (48.0, 0.1, 0.53), (82.0, -0.1, 0.47), (143.0, 0.1, 0.6) })   // people pass by
            for (int n = 0; n < 16; n++)
                Place(at + n * pace + rng.Range(0, 0.03), Burst(rng, 130, 0.8, 0.004, 0.08, 0.1), (n - 8) * way, 1.0, 0.3);
        for (int n = 0; n < 6; n++)    // a harness bell
            Place(66 + n * 0.9 + rng.Range(0, 0.3), Metal(rng, 2900, 0.5, 0.3, 6), 0.2, 0.3, 0.5);
        return this;
    }

    Ambience Hens(int groups)
    {
        double[] throat = [0.7, 1, 0.7, 0.45, 0.3, 0.2, 0.1];
        for (int k = 0; k < groups; k++)
        {
            double at = (k + rng.Range(0.1, 0.7)) * seconds / groups, pan = rng.Range(0.2, 0.8);
            int count = 2 + (int)(rng.Next() * 4);
            // The random gap is multiplied by n, so later clucks stray further; the fifth starts
            // by 1.36 seconds, still clear of the long call at 1.7.
            for (int n = 0; n < count; n++)
                Place(at + n * rng.Range(0.27, 0.34), Call(rng, 0.085, throat, 0.2, 0.12, (0, 420), (0.3, 560), (1, 330)),
                    pan, 0.07, 0.35);
            // Every third group, beginning with the second, ends in one longer call.
            if (k % 3 == 1)
                Place(at + 1.7, Call(rng, 0.42, throat, 0.2, 0.14, (0, 480), (0.3, 760), (1, 610)), pan, 0.06, 0.35);
        }
        return this;
    }

    Ambience Dog()
    {
        double[] throat = [0.8, 1, 0.8, 0.6, 0.4, 0.3, 0.2];
        foreach (double at in new[] { 15.2, 15.65, 17.1 })
            Place(at, Call(rng, 0.16, throat, 0.5, 0.25, (0, 330), (0.25, 520), (1, 260)), -0.6, 0.16, 0.85);
        return this;
    }
}
