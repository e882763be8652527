namespace Canglan.Studio.Sound;

/// A written note. Times in beats from the start of its section; pitches as MIDI numbers; the digit names a drum's stroke.
sealed record Note(double Beat, double Beats, double[] Pitches, int Digit, double Force, string Marks, double StepBelow,
    double StepAbove);

/// What one instrument plays. `Level` is its loudness against the leading part in LU; `Pan` goes from -1 (left) to 1.
sealed class Staff(string instrument)
{
    public readonly string Instrument = instrument;
    public double Level, Pan;
    public int Octave;
    public readonly Dictionary<string, List<Note>> Sections = [];
    public readonly Dictionary<string, double> Lengths = [];
}

/// A piece of music. README.md explains how it is written down.
sealed class Score
{
    public string Name = "", Title = "";
    public double Tonic = 62, Tempo = 60, Wet = 0.3, Hall = 2.5, Rubato = 0.05;
    public int Beats = 4;
    public bool Loop;
    public string[] Form = [];
    public int[] Scale = [1, 2, 3, 5, 6];
    public readonly List<Staff> Staves = [];
    public readonly Dictionary<string, double> Lengths = [];   // beats of each section

    static readonly int[] Semitones = [0, 0, 2, 4, 5, 7, 9, 11, 12];

    public double BarSeconds => Beats * 60 / Tempo;

    /// `6,` `#4` `b3'`: a degree with its accidental and octaves.
    public double Pitch(string degree) => Tonic + Semitones[degree.First(char.IsDigit) - '0']
        + (degree[0] == '#' ? 1 : degree[0] == 'b' ? -1 : 0) + 12 * (degree.Count(c => c == '\'') - degree.Count(c => c == ','));

    /// The next pitch of the scale above (1) or below (-1).
    public double Step(double pitch, int direction)
    {
        for (double p = pitch + direction; ; p += direction)
            if (Scale.Any(degree => ((p - Tonic - Semitones[degree]) % 12 + 12) % 12 == 0)) return p;
    }
}
