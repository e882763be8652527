namespace Canglan.Studio.Sound;

/// How a player shapes what is written: a bar has its weight, a phrase rises and comes to rest, high notes carry.
static class Phrasing
{
    const int BarsOfPhrase = 4;
    const double LongNote = 3, Breath = 0.9;   // beats that end a phrase

    public static IEnumerable<Note> Shape(List<Note> notes, int beatsOfBar, bool isMelodic)
    {
        for (int first = 0, last; first < notes.Count; first = last + 1)
        {
            last = LastOfPhrase(notes, first, beatsOfBar);
            double begin = notes[first].Beat, length = notes[last].Beat + notes[last].Beats - begin;
            double middle = notes.GetRange(first, last - first + 1).Average(n => n.Pitches[^1]);
            foreach (var n in notes[first..(last + 1)])
            {
                double shape = Weight(n.Beat, beatsOfBar);
                if (isMelodic) shape *= Arc((n.Beat - begin) / length) * Contour(n.Pitches[^1] - middle);
                yield return n with { Force = Math.Min(1, n.Force * shape) };
            }
        }
    }

    static int LastOfPhrase(List<Note> notes, int first, int beatsOfBar)
    {
        int phrase = beatsOfBar * BarsOfPhrase, last = first;
        while (last + 1 < notes.Count)
        {
            var (n, next) = (notes[last], notes[last + 1]);
            bool rests = n.Beats >= LongNote || next.Beat - n.Beat - n.Beats > Breath;
            if (rests || (int)(next.Beat / phrase) > (int)(n.Beat / phrase)) break;
            last++;
        }
        return last;
    }

    /// The first beat leads, the middle of the bar helps; what falls between the beats is lighter.
    static double Weight(double beat, int beatsOfBar)
    {
        double inBar = beat % beatsOfBar, inBeat = beat % 1;
        if (inBar < 0.01) return 1.07;
        if (inBeat < 0.01) return inBar == beatsOfBar / 2 ? 1.03 : 0.99;
        return Math.Abs(inBeat - 0.5) < 0.01 ? 0.94 : 0.89;
    }

    static double Arc(double t) => 0.91 + 0.17 * Math.Sin(Math.PI * Math.Pow(t, 1.25));

    static double Contour(double semitones) => 1 + Math.Clamp(0.011 * semitones, -0.09, 0.09);
}
