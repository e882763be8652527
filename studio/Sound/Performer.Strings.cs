/*
 * Plays a line of notes on a plucked string instrument into one shared buffer. Pluck reads each
 * note's marks, gathers the notes it slides into, and sends tremolos and glissandos to their own
 * methods; Bend supplies the moving pitch and Place mixes each pluck in. Times are seconds of the
 * piece, which Place shifts by Lead.
 */
namespace Canglan.Studio.Sound;

partial class Performer
{
    static readonly double[] Fingers = [1, 0.78, 0.84, 0.74, 0.86];

    void Pluck(StringKind kind, List<Note> notes, float[] sound, Rng rng, double human)
    {
        for (int i = 0; i < notes.Count; i++)
        {
            var n = notes[i];
            // A slide mark on the very first note has nothing to slide from, so that note is
            // plucked.
            if (n.Marks.Contains('>') && i > 0) continue;   // sounded by the slide of the note before
            double start = tempo.At(n.Beat), end = tempo.At(n.Beat + n.Beats);
            var slides = new List<(double At, double Pitch)>();
            foreach (var slid in notes.Skip(i + 1).TakeWhile(next => next.Marks.Contains('>')))
            {
                // Pitches are kept relative to the plucked note, not to the one before: 60, 62, 65
                // gives 2 and 5.
                slides.Add((tempo.At(slid.Beat) - start, slid.Pitches[0] - n.Pitches[0]));
                end = tempo.At(slid.Beat + slid.Beats);
            }
            double force = n.Force * (1 + 0.07 * rng.Human()), at = start + human * rng.Human();
            if (n.Marks.Contains('g') || n.Marks.Contains('G')) Glissando(kind, n, at, sound, rng);
            if (n.Marks.Contains('*'))
            {
                Tremolo(kind, n, at, end, force, sound, rng);
                continue;
            }
            if (n.Marks.Contains('^'))
            {
                // The grace note comes 0.02 early and the main one 0.06 late, leaving 0.08 between
                // them, its own length.
                Place(sound, kind.Pluck(rng, Signal.Hz(n.StepAbove), 0.08, force * 0.75), at - 0.02);
                at += 0.06;
            }
            // The rub covers the same 0.16 seconds in which Bend moves the pitch.
            foreach (var (slide, _) in slides) Place(sound, StringKind.Friction(rng, 0.16, force), at + slide - 0.10);
            var bend = Bend(n, slides, rng);
            for (int v = 0; v < n.Pitches.Length; v++)   // chords are rolled from the low string up
                Place(sound, kind.Pluck(rng, Signal.Hz(n.Pitches[v]), end - start + kind.Overlap, force * (v == 0 ? 1 : 0.85),
                    bend, n.Marks.Contains('o')), at + v * 0.022);
        }
        // Once, after the loop, so that it works on all the notes together.
        kind.Resonate(sound);
    }

    static void Place(float[] sound, float[] pluck, double second) => Signal.Add(sound, pluck, Signal.Samples(Lead + second));

    /// The finger that slides into a note, on to the next ones, or swings on it. Null when it stands still.
    static Func<double, double>? Bend(Note n, List<(double At, double Pitch)> slides, Rng rng)
    {
        double start = n.Marks.Contains('/') ? n.StepBelow : n.Marks.Contains('\\') ? n.StepAbove : n.Pitches[0];
        double from = start - n.Pitches[0];
        bool vibrato = n.Marks.Contains('~');
        // Drawn before the early return, so a still note uses up as much chance as a bent one.
        double rate = rng.Range(4.2, 5.2);
        if (from == 0 && !vibrato && slides.Count == 0) return null;
        return t =>
        {
            double bend = from * (1 - Signal.Ease(t, 0.07, 0.24)), before = 0;
            foreach (var (at, pitch) in slides)
            {
                // Slides add up, so each contributes only its step from the last: 2 and 5 become 2
                // and 3.
                bend += (pitch - before) * Signal.Ease(t, at - 0.10, at + 0.06);
                before = pitch;
            }
            double swing = vibrato ? 0.28 * Signal.Ease(t, 0.25, 0.6) * Math.Exp(-t / 2.5) : 0;
            return bend + swing * Math.Sin(2 * Math.PI * rate * t);
        };
    }

    /// Five fingers in turn, about thirteen strokes a second, leaning into the note.
    static void Tremolo(StringKind kind, Note n, double start, double end, double force, float[] sound, Rng rng)
    {
        // One second gives 13 strokes; at least three keep a very short note a tremolo and the gap
        // finite.
        int strokes = Math.Max(3, (int)Math.Round((end - start) * 13));
        double gap = (end - start) / strokes;
        var bend = Bend(n, [], rng);
        for (int k = 0; k < strokes; k++)
        {
            double swell = k == 0 ? 0.8 : 0.42 + 0.28 * Math.Sin(Math.PI * Math.Min(1, k / (double)strokes + 0.15));
            // Each stroke holds the pitch the bend has reached when it starts.
            double pitch = n.Pitches[0] + (bend?.Invoke(k * gap) ?? 0);
            Place(sound, kind.Pluck(rng, Signal.Hz(pitch), gap * 1.4, force * swell * Fingers[k % 5]),
                start + k * gap + 0.004 * rng.Human());
        }
    }

    /// Eight open strings brushed on the way to the note, each a little closer to the next.
    void Glissando(StringKind kind, Note n, double target, float[] sound, Rng rng)
    {
        int direction = n.Marks.Contains('g') ? -1 : 1;
        double pitch = n.Pitches[0], at = target;
        for (int k = 0; k < 8; k++)
        {
            pitch = score.Step(pitch, direction);
            // Works backwards from the note: gaps widen from 0.045 to 0.094, so the run starts
            // about 0.56 seconds early and quickens. With 'g' the steps go down, which is heard as
            // rising.
            at -= 0.045 + 0.007 * k;
            // Strokes that would fall before the buffer begins are held at its start.
            Place(sound, kind.Pluck(rng, Signal.Hz(pitch), 1.5, n.Force * (0.62 - 0.045 * k)), Math.Max(at, -Lead));
        }
    }
}
