/*
 * Renders a score to two channels of samples. `Play` lets the staves perform in parallel, each
 * into a mono buffer, then levels, seats and mixes them, adds the hall and folds or ends the
 * piece. `Perform` lays a staff's notes on the beats of the whole form and picks the way of
 * playing. Beat 0 lies `Lead` seconds into every buffer until `Fold` moves it, so sounds are
 * placed at `Lead` plus their time from `tempo`.
 */
namespace Canglan.Studio.Sound;

/// Plays a score: small human errors, ornaments, seats from left to right, and the hall.
sealed partial class Performer(Score score)
{
    /// Loops are cut this long before the first beat, where no drum falls.
    public const double Pickup = 0.05;
    /// Room before the first beat for early fingers.
    public const double Lead = 0.6;
    const double MusicLufs = -20;

    readonly Tempo tempo = new(score);
    readonly double human = score.Loop ? 0.005 : 0.012;

    public float[][] Play()
    {
        double tail = score.Hall * 1.2 + (score.Loop ? 3 : 5);
        int length = Signal.Samples(Lead + tempo.Length + tail);
        float[] left = new float[length], right = new float[length];
        // Each staff draws from its own generator, seeded by name and seat, so the take doesn't
        // depend on how threads are scheduled. `AsOrdered` keeps the sounds in staff order for the
        // `Zip` below.
        var sounds = score.Staves.Select((staff, seat) => (Staff: staff, Seat: seat)).AsParallel().AsOrdered()
            .Select(s => Perform(s.Staff, length, new Rng(Seed(score.Name) + (ulong)s.Seat * 977))).ToList();
        foreach (var (staff, sound) in score.Staves.Zip(sounds))
        {
            // 1.41 makes up for the pan: a centred staff gets cos 45° = 0.707 on both sides, so it
            // comes through at about full gain.
            double gain = Signal.Gain(staff.Level + MusicLufs - Loudness.Integrated(sound)) * 1.41;
            double angle = (staff.Pan + 1) * Math.PI / 4;
            int late = (int)(Math.Abs(staff.Pan) * 18);   // the far ear hears a little later
            Signal.Add(left, sound, staff.Pan > 0 ? late : 0, gain * Math.Cos(angle));
            Signal.Add(right, sound, staff.Pan < 0 ? late : 0, gain * Math.Sin(angle));
        }
        var (hallLeft, hallRight) = Room.Reverb(left, right, score.Hall);
        Signal.Add(left, hallLeft, 0, score.Wet);
        Signal.Add(right, hallRight, 0, score.Wet);
        // Comes after the hall, so that a loop also carries the reverberation of its end into its
        // beginning.
        float[][] piece = score.Loop ? [Fold(left), Fold(right)] : Finish(left, right);
        foreach (var channel in piece) Master.RemoveRumble(channel, 28, score.Loop);
        Master.Ride(score.Loop, piece);
        Master.Level(MusicLufs, piece);
        return piece;
    }

    static ulong Seed(string name) => name.Aggregate(17UL, (seed, c) => seed * 31 + c);

    float[] Perform(Staff staff, int length, Rng rng)
    {
        var sound = new float[length];
        bool isMelodic = staff.Instrument != "drums";
        // Phrases are shaped in beats of the section and only then moved to the form: beat 2 of a
        // section that begins at 16 becomes 18. Sections the staff lacks stay silent.
        var notes = tempo.Sections.Where(s => staff.Sections.ContainsKey(s.Name))
            .SelectMany(s => Phrasing.Shape(staff.Sections[s.Name], score.Beats, isMelodic)
                .Select(n => n with { Beat = s.Beat + n.Beat })).ToList();
        switch (staff.Instrument)
        {
            case "guqin": Pluck(StringKind.Guqin, notes, sound, rng, human); break;
            case "guzheng": Pluck(StringKind.Guzheng, notes, sound, rng, human); break;
            case "pipa": Pluck(StringKind.Pipa, notes, sound, rng, human * 0.7); break;
            case "daruan": Pluck(StringKind.Daruan, notes, sound, rng, human * 0.7); break;
            case "xiao": Sing(WindKind.Xiao, notes, sound, rng); break;
            case "dizi": Sing(WindKind.Dizi, notes, sound, rng); break;
            case "erhu": Sing(WindKind.Erhu, notes, sound, rng); break;
            case "bell": Strike(human, (n, force) => Percussion.Bell(rng, Signal.Hz(n.Pitches[0]), 9, force)); break;
            case "bowl": Strike(human, (n, force) => Percussion.Bowl(Signal.Hz(n.Pitches[0]), 8, force)); break;
            case "drums": Strike(human * 0.6, (n, force) => Percussion.Stroke(rng, n.Digit, force)); break;
            // Thrown inside the parallel query, so it leaves `Play` within an
            // `AggregateException`.
            default: throw new FormatException($"{score.Name}: no instrument {staff.Instrument}");
        }
        return sound;

        void Strike(double human, Func<Note, double, float[]> make) => this.Strike(notes, sound, rng, human, make);
    }

    void Strike(List<Note> notes, float[] sound, Rng rng, double human, Func<Note, double, float[]> make)
    {
        foreach (var n in notes)
        {
            double start = tempo.At(n.Beat), span = tempo.At(n.Beat + n.Beats) - start;
            // About 13 strokes a second, but at least two: 1 s gives 13, 0.1 s gives 2.
            int strokes = n.Marks.Contains('*') ? Math.Max(2, (int)Math.Round(span * 13)) : 1;   // a roll swells
            for (int k = 0; k < strokes; k++)
            {
                double force = n.Force * (strokes > 1 ? 0.45 + 0.5 * k / strokes : 1) * (1 + 0.08 * rng.Human());
                Signal.Add(sound, make(n, force), Signal.Samples(Lead + start + span * k / strokes + human * rng.Human()));
            }
        }
    }

    /// A long note, or a rest after it, ends a phrase: the player breathes.
    void Sing(WindKind kind, List<Note> notes, float[] sound, Rng rng)
    {
        var line = new List<LineNote>();
        double start = 0;
        for (int i = 0; i < notes.Count; i++)
        {
            var n = notes[i];
            // A note that begins where the last one ended keeps that end as its `start`, human
            // error included, so the two meet exactly.
            bool tied = i > 0 && Math.Abs(notes[i - 1].Beat + notes[i - 1].Beats - n.Beat) < 0.01;
            if (!tied) start = tempo.At(n.Beat) + human * rng.Human();
            double end = tempo.At(n.Beat + n.Beats) + human * rng.Human();
            bool last = i + 1 == notes.Count || notes[i + 1].Beat - n.Beat - n.Beats > 0.01;
            // Four beats lasting 4 s would give 0.64 s, so the cap of 0.42 s holds; a last note of
            // 0.5 s gives up 0.075 s. The next `start` is the full `end`, so a breath never delays
            // the following note.
            double breath = last ? Math.Min(0.12, (end - start) * 0.15) : n.Beats >= 3 ? Math.Min(0.42, (end - start) * 0.16) : 0;
            line.Add(new LineNote(start, end - breath, n.Pitches[0], n.Force * (1 + 0.05 * rng.Human()), n.Marks,
                n.StepBelow, n.StepAbove));
            start = end;
        }
        kind.Play(rng, line, sound, Lead);
    }

    /// Lays what rings past the end over the beginning, so that the loop has no seam.
    float[] Fold(float[] sound)
    {
        int length = Signal.Samples(tempo.Length), lead = Signal.Samples(Lead - Pickup);
        var loop = new float[length];
        // Beat 0 lands `Pickup` into the loop. `%` keeps the sign in C#, hence the second one: in
        // a 10 s loop, i = 0 gives -24255 and so index 416745.
        for (int i = 0; i < sound.Length; i++) loop[((i - lead) % length + length) % length] += sound[i];
        return loop;
    }

    /// Ends a piece two seconds after its last audible sound.
    static float[][] Finish(params float[][] channels)
    {
        int last = channels.Max(c => Array.FindLastIndex(c, x => Math.Abs(x) > 0.0008f)), fade = Signal.Samples(2);
        return [.. channels.Select(channel =>
        {
            var result = channel[..Math.Min(channel.Length, last + fade)];
            // Runs backwards from the last sample, which becomes 0; 1 s before the end the factor
            // is 0.5.
            for (int i = 0; i < fade; i++) result[^(i + 1)] *= (float)Signal.Ease(i / (double)fade, 0, 1);
            return result;
        })];
    }
}
