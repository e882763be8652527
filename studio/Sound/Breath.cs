/*
 * Plays a run of notes as one tone that never restarts between them. Play walks through the
 * samples; every Step samples Follow moves pitch, level and vibrato towards what the current note
 * asks and has Colour aim the harmonics, while Tone and Noise make each sample in between. All
 * progress is kept in fields that only move forward, so an instance is good for one Play. notes
 * needs at least one note, in order of time.
 */
namespace Canglan.Studio.Sound;

/// <summary>
/// One breath of a flute, or one bow of the erhu: an unbroken tone whose pitch, strength and colour are curves, with noise
/// that follows the pitch.
/// </summary>
sealed class Breath(WindKind kind, Rng rng, LineNote[] notes)
{
    const int Step = 16;   // samples between two looks at the curves
    const double Release = 0.16;

    readonly double end = notes[^1].End;
    readonly double[] gains = new double[kind.Harmonics.Length], slopes = new double[kind.Harmonics.Length];
    double pitch = notes[0].Pitch, level, hz = 440, phase = rng.Next(), vibratoPhase, wander, flutter, sinceAttack;
    (double Onset, double Depth) swing = Swing(rng);
    Filter onPitch, onOctave, air = new(2100, 0.7), hush = new(2100, 0.7);
    int current;

    public void Play(float[] target, double offset)
    {
        double begin = notes[0].Start;
        int length = Signal.Samples(end - begin + Release), at = Signal.Samples(begin + offset);
        for (int i = 0; i < length; i++)
        {
            if (i % Step == 0) Follow(begin + i / (double)Signal.Rate);
            // The last 400 samples fade in a straight line to nothing, so the cut makes no click.
            double sample = Tone() + Noise(), close = Math.Min(1, (length - i) / 400.0);
            int j = at + i;
            // Samples outside target are dropped only after they were computed, so the tone's
            // state is right when it enters the buffer.
            if (j >= 0 && j < target.Length) target[j] += (float)(sample * 0.5 * close);
        }
    }

    /// <summary>
    /// The part of the remaining distance to cover in one Step so that 63 percent is covered after
    /// the given seconds.
    /// </summary>
    static double Approach(double seconds) => 1 - Math.Exp(-Step / (double)Signal.Rate / seconds);

    void Follow(double t)
    {
        // Moves on by one note at most per call, so a note has to last longer than Step samples.
        if (current + 1 < notes.Length && t >= notes[current + 1].Start)
        {
            current++;
            sinceAttack = 0;
            swing = Swing(rng);
        }
        var note = notes[current];
        double age = t - note.Start, span = note.End - note.Start;

        double glide = note.Marks.Contains('>') ? 0.11 : kind.Glide;
        // A third of the glide as time constant means 95 percent of the interval is done within
        // the glide.
        pitch += (PitchOf(note, age) - pitch) * Approach(glide / 3);
        double target = t > end ? 0 : ForceOf(note, age, span);
        // Rising, falling and dying away each have their own speed. After the end the constant is
        // 0.056 seconds, which leaves about 6 percent when Release is over.
        level += (target - level) * Approach(target > level ? kind.Attack : t > end ? Release * 0.35 : 0.03);

        // Random walks with a pull back to zero, which keeps them from drifting off.
        wander += (rng.Noise() - wander * 0.02) * 0.02;
        flutter += (rng.Noise() - flutter * 0.05) * 0.05;
        vibratoPhase += Step / (double)Signal.Rate * (kind.VibratoHz + wander * 1.2);
        double wish = (note.Marks.Contains('~') ? 1.9 : 1) * (span > 0.5 ? 1 : 0.3);
        double depth = kind.Vibrato * swing.Depth * wish * Signal.Ease(age, swing.Onset, swing.Onset + 0.65);
        double vibrato = depth * Math.Sin(2 * Math.PI * vibratoPhase);
        double scoop = current == 0 ? -0.5 * Math.Exp(-age / 0.035) : 0;
        hz = Signal.Hz(pitch + vibrato + scoop + wander * 0.05);
        // Vibrato moves the strength along with the pitch, so the tone swells as it rises.
        Colour(level * (1 + vibrato + flutter * 0.10));
        onPitch.Set(hz, 9);
        onOctave.Set(hz * 2.01, 7);
    }

    /// When the vibrato of a note begins, and how wide it is: no two are alike.
    static (double Onset, double Depth) Swing(Rng rng) => (rng.Range(0.2, 0.6), rng.Range(0.65, 1.35));

    static double PitchOf(LineNote note, double age)
    {
        // arriving falls from 1 to 0 between 0.04 and 0.20 seconds: the note starts on its
        // neighbour and slides home.
        double arriving = 1 - Signal.Ease(age, 0.04, 0.20), pitch = note.Pitch;
        if (note.Marks.Contains('^') && age < 0.075) pitch = note.StepAbove;
        if (note.Marks.Contains('/')) pitch += (note.StepBelow - note.Pitch) * arriving;
        if (note.Marks.Contains('\\')) pitch += (note.StepAbove - note.Pitch) * arriving;
        // The trill has 8.5 rounds a second; the added 0.4 puts the first upper note at 0.071
        // seconds and the return at 0.129, so the main note is heard first.
        bool upperNoteOfTrill = note.Marks.Contains('*') && age > 0.06 && (age * 8.5 + 0.4) % 1 < 0.5;
        return upperNoteOfTrill ? Math.Min(note.StepAbove, note.Pitch + 2) : pitch;
    }

    /// Swells into long notes, leans away at their end, takes a little air between tongued ones.
    double ForceOf(LineNote note, double age, double span)
    {
        // A long note starts at 0.78, is fullest at 0.42 of its span and ends at 0.66.
        double shape = span > 0.7 ? 0.66 + 0.34 * Math.Sin(Math.PI * Math.Min(1, age / span * 0.9 + 0.12)) : 0.92;
        if (current == notes.Length - 1 && span > 1) shape *= 1 - 0.55 * Signal.Ease(age / span, 0.5, 1);
        double force = note.Force * shape * (1 + 0.22 * Math.Exp(-age / 0.12));
        if (current == 0) return force;
        // A repeated pitch has to be tongued, or the two notes would melt into one; other notes
        // only dip to 0.7 for 0.03 seconds.
        bool tongued = notes[current - 1].Pitch == note.Pitch || note.Marks.Contains('!');
        return tongued && age < 0.02 ? force * 0.25 : age < 0.03 ? force * 0.7 : force;
    }

    void Colour(double strength)
    {
        // The floor of 0.02 keeps the base of the power above zero. At strength 0.6 the factor is
        // 1.
        double bright = Math.Pow(Math.Max(0.02, strength) / 0.6, kind.Brighten);
        for (int k = 0; k < gains.Length; k++)
        {
            double f = hz * (k + 1);
            double gain = f > 15000 ? 0 : kind.Harmonics[k] * kind.Resonance(f) * strength * (k == 0 ? 1 : bright);
            // Tone adds the slope once per sample, so the gain arrives just as the next Colour
            // sets a new aim, without steps.
            slopes[k] = (gain - gains[k]) / Step;
        }
    }

    /// All harmonics by the recurrence of sin(kx).
    double Tone()
    {
        // Whole turns can be dropped because every harmonic is a whole multiple; this keeps phase
        // small and exact.
        phase += hz / Signal.Rate;
        phase -= Math.Floor(phase);
        double before = 0, sine = Math.Sin(2 * Math.PI * phase), twoCos = 2 * Math.Cos(2 * Math.PI * phase), tone = 0;
        for (int k = 0; k < gains.Length; k++)
        {
            tone += (gains[k] += slopes[k]) * sine;
            (before, sine) = (sine, twoCos * sine - before);
        }
        return tone;
    }

    double Noise()
    {
        sinceAttack += 1.0 / Signal.Rate;
        // The puff at an attack starts at 6 times the air on the first note but at 2.75 times on
        // later ones.
        double noise = rng.Noise(), chiff = 1 + 5 * Math.Exp(-sinceAttack / 0.05) * (current == 0 ? 1 : 0.35);
        onPitch.Run(noise);
        onOctave.Run(noise);
        air.Run(noise);
        hush.Run(air.Band);
        double heard = onPitch.Band * kind.Breath + onOctave.Band * kind.Breath * 0.45 + hush.Band * kind.Air * 2.6 * chiff;
        // The root makes soft tones breathier: at level 0.04 the factor is 0.075, nearly twice the
        // level, and at 1 it is 1.
        return heard * Math.Sqrt(level) * (0.35 + 0.65 * level);
    }
}
