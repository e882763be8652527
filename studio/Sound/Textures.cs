using static Canglan.Studio.Sound.Modes;

namespace Canglan.Studio.Sound;

/// What the sounds of the world are made of: metal, air, grit, hinges and voices.
static class Textures
{
    /// A struck piece of metal: bending modes of a bar, slightly scattered.
    public static float[] Metal(Rng rng, double hz, double t60, double force, int count)
    {
        var modes = new List<Mode>();
        for (int k = 0; k < count; k++)
        {
            double ratio = Math.Pow((k + 1.5) / 1.5, 1.45) * rng.Range(0.94, 1.06);
            double amp = rng.Sign() * force * rng.Range(0.25, 1) / Math.Pow(k + 1, 0.45) * 0.35;
            modes.Add(new Mode(hz * ratio, amp, t60 / (1 + 0.09 * k)));
            modes.Add(new Mode(hz * ratio * 1.0035, amp * 0.5, t60 * 0.8 / (1 + 0.09 * k)));
        }
        return Ring(modes, t60 * 1.1 + 0.02);
    }

    /// A hammer on an anvil that stands on wood.
    public static float[] Hammer(Rng rng, double force, int take)
    {
        var sound = Metal(rng, 1500 + 160 * take, 0.30, force * 0.6, 12);
        Signal.Add(sound, Percussion.Wood(rng, 330, force, 0.08), 0);
        return sound;
    }

    /// Air cut by something quick. `peak` is where (0..1) it passes closest.
    public static float[] Whoosh(Rng rng, double from, double to, double peak, double seconds, double gain)
    {
        var sound = new float[Signal.Samples(seconds)];
        var filter = new Filter();
        for (int i = 0; i < sound.Length; i++)
        {
            double t = i / (double)sound.Length;
            if (i % 16 == 0) filter.Set(from * Math.Pow(to / from, t), 1.6);
            filter.Run(rng.Noise());
            double shape = t < peak ? Signal.Ease(t, 0, peak) : 1 - Signal.Ease(t, peak, 1);
            sound[i] = (float)(filter.Band * shape * shape * gain);
        }
        return sound;
    }

    /// Countless tiny crackles: paper, gravel, straw, shavings.
    public static float[] Grains(Rng rng, double perSecond, double low, double high, double seconds,
        Func<double, double> shape, double gain)
    {
        var sound = new float[Signal.Samples(seconds + 0.01)];
        for (int k = 0; k < perSecond * seconds; k++)
        {
            double at = rng.Next(), force = gain * shape(at) * Math.Pow(rng.Next(), 3);
            if (force <= 0.001) continue;
            var grain = Burst(rng, rng.Range(low, high), 1.5, 0.0003, rng.Range(0.002, 0.008), 0.008, force * 2);
            Signal.Add(sound, grain, Signal.Samples(at * seconds));
        }
        return sound;
    }

    /// Stick and slip of a hinge: an uneven train of small jerks, heard through the resonances of wood or iron.
    public static float[] Creak(Rng rng, double seconds, double from, double to, double[] body, double gain)
    {
        var sound = new float[Signal.Samples(seconds + 0.1)];
        var filters = body.Select(hz => new Filter(hz, 14)).ToArray();
        double wait = 0, wander = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double t = i / (seconds * Signal.Rate), jerk = 0;
            if (t < 1 && --wait <= 0)
            {
                wander = wander * 0.9 + rng.Noise() * 0.06;
                wait = Signal.Rate / (from * Math.Pow(to / from, Math.Sin(Math.PI * t * 0.8)) * (1 + wander));
                jerk = 14 * Math.Pow(Math.Sin(Math.PI * t), 0.7) * rng.Range(0.6, 1);
            }
            double heard = 0;
            for (int k = 0; k < filters.Length; k++)
            {
                filters[k].Run(jerk);
                heard += filters[k].Band / (1 + 0.5 * k);
            }
            sound[i] = (float)(heard * gain);
        }
        return sound;
    }

    /// The voice of an animal: a tone along a pitch curve (time 0..1, Hz) with breath and roughness.
    public static float[] Call(Rng rng, double seconds, double[] harmonics, double breath, double rough,
        params (double At, double Hz)[] curve)
    {
        var sound = new float[Signal.Samples(seconds)];
        var air = new Filter();
        double phase = 0, jitter = 0;
        for (int i = 0, k = 0; i < sound.Length; i++)
        {
            double t = i / (double)sound.Length;
            while (k + 2 < curve.Length && t > curve[k + 1].At) k++;
            double hz = curve[k].Hz + (curve[k + 1].Hz - curve[k].Hz) * Signal.Ease(t, curve[k].At, curve[k + 1].At);
            jitter += (rng.Noise() - jitter) * 0.02;
            phase += hz * (1 + jitter * rough) / Signal.Rate;
            if (i % 32 == 0) air.Set(hz * 2, 2);
            air.Run(rng.Noise());
            double tone = 0;
            for (int h = 0; h < harmonics.Length && hz * (h + 1) < 16000; h++)
                tone += harmonics[h] * Math.Sin(2 * Math.PI * phase * (h + 1));
            double shape = Signal.Ease(t * seconds, 0, Math.Min(0.05, seconds * 0.3)) * (1 - Signal.Ease(t, 0.72, 1));
            sound[i] = (float)((tone * (1 + 4 * rough * jitter) + air.Band * breath) * shape * 0.4);
        }
        return sound;
    }
}
