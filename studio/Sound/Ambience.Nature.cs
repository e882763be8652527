/*
 * Adds wind, water, rain and animals to the loop. Each layer mixes into the shared left and right
 * buffers and returns this, so layers chain, and a Hall at the end of the chain takes in all that
 * was added before it. Single events are made by Call, Ring or Burst and set on the ring by Place;
 * Wind and Rain filter noise and add to the buffers directly. All draw on the one rng, so a draw
 * added or moved shifts the random values of every later layer.
 */
using static Canglan.Studio.Sound.Modes;
using static Canglan.Studio.Sound.Textures;

namespace Canglan.Studio.Sound;

partial class Ambience
{
    Ambience Wind(double gain, double low, double high, double leaves)
    {
        var gust = Gusts(22, 14, 8.6, 5.4, 3.3);
        foreach (var (side, shift) in new[] { (left, 0.0), (right, 0.013) })   // a gust crosses from left to right
        {
            var noise = Noise();
            Filter body = new(), whistle = new(), foliage = new(4200, 0.6);
            // Noise and gusts both repeat after length samples, so at the start of the second lap
            // the filters already hold what they will hold at its end, and the seam is smooth.
            for (int i = 0; i < 2 * length; i++)
            {
                // The clamp is needed because the waves can add up: five at their peak give 0.5 +
                // 0.5 * 2.24 / 1.6 = 1.2. Force then stays within 0.28 and 1, so the wind never
                // dies. The shift is a part of the loop, 2.3 seconds of 176.
                double force = 0.28 + 0.72 * Math.Clamp(gust(i / (double)length - shift), 0, 1);
                double hz = low + (high - low) * force, x = noise[i % length];
                // Gusts take seconds, so a new tuning every 32 samples is close enough; i = 0
                // counts too, which tunes both filters before their first Run.
                if (i % 32 == 0)
                {
                    body.Set(hz, 0.9);
                    whistle.Set(2.1 * hz, 7);
                }
                body.Run(x);
                whistle.Run(x);
                foliage.Run(x);
                if (i < length) continue;
                // With the factor force below, body grows about 8 times from the weakest to the
                // strongest gust, the whistle 13 times and the leaves 46 times, so strong gusts
                // also change in colour.
                double air = 0.35 * body.Band * (0.3 + force) + 0.05 * whistle.Band * force;
                side[i - length] += (float)(gain * force * (air + 0.06 * leaves * foliage.Band * force * force));
            }
        }
        return this;
    }

    Ambience Birds(int calls, double gain)
    {
        for (int k = 0; k < calls; k++)
        {
            // Every call gets its own slot of seconds / calls and starts within the middle 0.8 of
            // it, so calls are spread over the whole loop without a regular beat.
            double at = (k + rng.Range(0.1, 0.9)) * seconds / calls;
            double pan = rng.Range(-0.8, 0.8), far = rng.Range(0.15, 0.65), size = rng.Range(0.9, 1.12);
            switch (k % 3)
            {
                case 0: Warbler(at, pan, gain, far, size); break;
                case 1: WhiteEye(at, pan, gain, far, size); break;
                default: Sparrows(at, pan, gain, far, size); break;
            }
        }
        return this;
    }

    /// A long pure note, then a flourish.
    void Warbler(double at, double pan, double gain, double far, double size)
    {
        // Curve points are (part of the note, Hz); size scales each frequency, so one bird keeps
        // its intervals but sings higher or lower. The parameter seconds is the note's length and
        // hides the loop's.
        void Sing(double later, double loud, double seconds, double second, params (double At, double Hz)[] curve) =>
            Place(at + later, Call(rng, seconds, [1, second], 0.03, 0.004, [.. curve.Select(p => (p.At, p.Hz * size))]),
                pan, loud * gain, far);
        Sing(0, 0.35, 0.75, 0.03, (0, 1750), (1, 1760));
        Sing(0.78, 0.5, 0.10, 0.05, (0, 2300), (0.5, 3700), (1, 2900));
        Sing(0.90, 0.5, 0.16, 0.05, (0, 3300), (0.4, 2500), (1, 2050));
    }

    /// A run of small falling notes.
    void WhiteEye(double at, double pan, double gain, double far, double size)
    {
        // Four to eight notes, each 0.07 long and at least 0.115 after the one before, so they
        // stay apart.
        int count = 4 + (int)(rng.Next() * 5);
        for (int n = 0; n < count; n++)
            Place(at + n * 0.135 + rng.Range(0, 0.02), Call(rng, 0.07, [1, 0.06], 0.02, 0.004, (0, size * rng.Range(4300, 5200)),
                (0.4, size * rng.Range(4600, 5400)), (1, size * rng.Range(3300, 3900))), pan, 0.3 * gain, far);
    }

    /// Short chirps, unevenly spaced.
    void Sparrows(double at, double pan, double gain, double far, double size)
    {
        for (int n = 0; n < 5; n++)
            Place(at + n * 0.31 + rng.Range(0, 0.12), Call(rng, 0.055, [1, 0.15, 0.05], 0.05, 0.01,
                (0, size * 3400), (0.3, size * 4500), (1, size * 2900)), pan + rng.Range(-0.1, 0.1), 0.28 * gain, far);
    }

    Ambience Cuckoo(int calls)
    {
        for (int k = 0; k < calls; k++)
        {
            double begin = (k + rng.Range(0.3, 0.7)) * seconds / calls, pan = rng.Range(-0.6, 0.6), far = rng.Range(0.7, 0.8);
            for (int n = 0; n < 3; n++)
            {
                // Two notes a fourth apart, 594 to 445 Hz, 0.36 seconds from start to start.
                double at = begin + n * 1.45;
                Place(at, Call(rng, 0.17, [1, 0.07, 0.03], 0.06, 0.006, (0, 594), (1, 580)), pan, 0.22, far);
                Place(at + 0.36, Call(rng, 0.30, [1, 0.07, 0.03], 0.06, 0.006, (0, 445), (1, 435)), pan, 0.22, far);
            }
        }
        return this;
    }

    Ambience Brook(int bubblesPerSecond, double gain)
    {
        for (int k = 0; k < bubblesPerSecond * seconds; k++)
        {
            // The power spreads pitches evenly by ratio from 380 to 1900 Hz. Higher bubbles die
            // sooner: t60 is 0.052 seconds at 380 Hz and 0.026 at 1900.
            double hz = 380 * Math.Pow(5, rng.Next()), t60 = 12 / hz + 0.02, rise = rng.Range(0, 4);
            var bubble = Ring([new Mode(hz, 1, t60, 0.002)], t60 * 1.2, t => rise * t / t60);
            Place(rng.Next() * seconds, bubble, rng.Range(-0.9, -0.1), gain * 0.05 * rng.Next(), 0.25);
        }
        return this;
    }

    Ambience Crickets(int singers)
    {
        for (int singer = 0; singer < singers; singer++)
        {
            // Singers stand evenly from -0.9 to 0.9, seven of them 0.3 apart; the divisor calls
            // for at least two.
            double hz = rng.Range(4100, 5000), pan = -0.9 + 1.8 * singer / (singers - 1);
            double far = rng.Range(0.1, 0.5), gain = rng.Range(0.05, 0.14);
            int chirps = (int)(seconds * rng.Range(1.3, 2.1)), pulses = 3 + singer % 2;
            double rest = rng.Next(), restEnd = rest + rng.Range(0.15, 0.4);   // everyone falls silent once in a while
            for (int k = 0; k < chirps; k++)
            {
                double u = k / (double)chirps;
                // The rest may run past the loop's end, and the second test carries it on at the
                // start: from 0.9 to 1.2 means silence after 0.9 and again before 0.2.
                if (u > rest && u < restEnd || u + 1 < restEnd) continue;
                for (int p = 0; p < pulses; p++)
                    Place((u * seconds + p * 0.034 + rng.Range(0, 0.008)) % seconds,
                        Call(rng, 0.024, [1, 0.08], 0.01, 0.002, (0, hz), (1, hz * 0.985)), pan, gain * (0.6 + 0.2 * p), far);
            }
        }
        TreeCricket();
        return this;
    }

    /// One long trill, hardly there.
    void TreeCricket()
    {
        var swell = Gusts(36, 12, 9);
        int pulses = (int)(seconds * 38);
        // Dividing by the whole number of pulses, not by 38, keeps the last gap before the seam as
        // long as the others.
        for (int k = 0; k < pulses; k++)
            Place(k * seconds / pulses, Call(rng, 0.017, [1], 0, 0.001, (0, 2950), (1, 2935)), 0.4,
                0.035 * swell(k / (double)pulses), 0.5);
    }

    Ambience Rain()
    {
        // Each side gets noise of its own, which makes the rain wide instead of a point in the
        // middle.
        foreach (var side in new[] { left, right })
        {
            Filter sheet = new(5200, 0.35), low = new(700, 0.5);
            var noise = Noise();
            for (int i = 0; i < 2 * length; i++)
            {
                sheet.Run(noise[i % length]);
                low.Run(noise[i % length]);
                if (i >= length) side[i - length] += (float)(0.05 * sheet.Band + 0.035 * low.Band);
            }
        }
        // The fourth power makes most drops faint and a few loud: a draw of 0.5 gives 0.034, a
        // draw near 1 gives 0.55.
        for (int k = 0; k < seconds * 130; k++)   // drops on leaves and tiles
            Place(rng.Next() * seconds, Burst(rng, rng.Range(900, 5200), 2, 0.0004, 0.012, 0.016),
                rng.Range(-1, 1), 0.55 * Math.Pow(rng.Next(), 4), 0.1);
        for (int k = 0; k < 38; k++)              // the eaves drip into a jar
            Place((k + rng.Range(0, 0.35)) * seconds / 38,
                Ring([new Mode(rng.Range(900, 1050), 1, 0.09, 0.001)], 0.12, t => 30 * t), 0.55, 0.13, 0.1);
        return this;
    }
}
