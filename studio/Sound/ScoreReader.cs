/*
 * Turns a score file into a `Score`, line by line: `Read` strips what follows `;` and picks a
 * method by the shape of the line. Staff, section, beat, force and last bar carry over between
 * lines, so order matters: a `part` precedes its music, and tonic, scale and octave precede the
 * notes, whose pitches are worked out at once. Unreadable lines throw immediately through `Error`;
 * bars and sections of the wrong length are gathered in `faults` and thrown together at the end.
 */
using System.Text.RegularExpressions;

namespace Canglan.Studio.Sound;

/// Reads numbered notation (jianpu) from plain text, and reports every bar that doesn't add up.
sealed partial class ScoreReader
{
    static readonly Dictionary<string, double> Dynamics = new()
    {
        ["pp"] = 0.30, ["p"] = 0.42, ["mp"] = 0.54, ["mf"] = 0.66, ["f"] = 0.80, ["ff"] = 0.95,
    };

    readonly string file;
    readonly Score score;
    readonly List<string> faults = [];
    Staff? staff;
    string section = "", lastBar = "";
    double beat, force;
    int line;

    ScoreReader(string file)
    {
        this.file = file;
        score = new Score { Name = Path.GetFileNameWithoutExtension(file) };
    }

    /// <summary>
    /// Marks, then degrees joined by `+`, then signs of length: `*#4'+1--` is a roll on two
    /// pitches, three beats long.
    /// </summary>
    [GeneratedRegex(@"^([/\\~*o^!?>gG]*)([#b]?[0-8][',]*(?:\+[#b]?[0-8][',]*)*)([-_=.t]*)$")]
    private static partial Regex NoteSign();

    public static Score Read(string file) => new ScoreReader(file).Read();

    Score Read()
    {
        foreach (string raw in File.ReadLines(file))
        {
            line++;
            string text = raw.Split(';')[0].Trim();
            if (text == "") continue;
            int bar = text.IndexOf('|');
            string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words[0] == "part") StartStaff(words);
            else if (words is [var name, "=", var known]) Repeat(name, known);
            else if (bar < 0) ReadHeader(words);
            else ReadBars(text[..bar].Trim(), text[bar..]);
        }
        // Waits until all staves are read, since any of them may set the full length of a section.
        // A staff may leave a section out, but not stop short in it.
        foreach (var s in score.Staves)
            foreach (var (name, length) in s.Lengths)
                if (length < score.Lengths[name] - 0.01)
                    faults.Add($"{s.Instrument}, section {name}: {length} of {score.Lengths[name]} beats");
        return faults.Count == 0 ? score : throw new FormatException($"{file}\n{string.Join('\n', faults)}");
    }

    FormatException Error(string what) => new($"{file}:{line}: {what}");

    void ReadHeader(string[] words)
    {
        switch (words[0])
        {
            case "title": score.Title = string.Join(' ', words[1..]); break;
            case "tonic": score.Tonic = ReadTonic(words[1]); break;
            case "scale": score.Scale = [.. words[1..].Select(int.Parse)]; break;
            case "tempo": score.Tempo = double.Parse(words[1]); break;
            case "beats": score.Beats = int.Parse(words[1]); break;
            case "room": (score.Wet, score.Hall) = (double.Parse(words[1]), double.Parse(words[2])); break;
            case "rubato": score.Rubato = double.Parse(words[1]); break;
            case "loop": score.Loop = true; break;
            case "form": score.Form = words[1..]; break;
            default: throw Error($"unknown word {words[0]}");
        }
    }

    /// <summary>
    /// The index in the string is the semitone above C. `D4` gives 2 + 12 * 5 = 62, `Bb3` gives 11
    /// + 48 - 1 = 58; the capital B doesn't count as a flat.
    /// </summary>
    static double ReadTonic(string name) => "C D EF G A B".IndexOf(name[0]) + 12 * (name[^1] - '0' + 1)
        + (name.Contains('#') ? 1 : name.Contains('b') ? -1 : 0);

    void StartStaff(string[] words)
    {
        staff = new Staff(words[1]);
        for (int i = 2; i + 1 < words.Length; i += 2)
            switch (words[i])
            {
                case "level": staff.Level = double.Parse(words[i + 1]); break;
                case "pan": staff.Pan = double.Parse(words[i + 1]); break;
                case "octave": staff.Octave = int.Parse(words[i + 1]); break;
                default: throw Error($"unknown option {words[i]}");
            }
        score.Staves.Add(staff);
        // A new part starts between mp and mf instead of inheriting the last dynamic of the part
        // before.
        force = 0.6;
    }

    /// A line without a name goes on with the section before.
    void ReadBars(string name, string bars)
    {
        if (staff == null) throw Error("music before the first part");
        if (name != "")
        {
            section = name;
            beat = 0;
            staff.Sections[section] = [];
        }
        foreach (string written in bars.Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            // `%` reads the last written bar again at the current beat, with the dynamic now in
            // force until the bar sets its own.
            if (written.Trim() != "%") lastBar = written;
            double start = beat;
            foreach (string sign in lastBar.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                if (Dynamics.TryGetValue(sign, out double dynamic)) force = dynamic;
                else beat += ReadNote(staff, sign);
            // The tolerance absorbs rounding from triplets. A bar with only dynamics moves no beat
            // and passes.
            if (beat > start && Math.Abs(beat - start - score.Beats) > 0.01)
                faults.Add($"line {line}: bar '{lastBar.Trim()}' has {beat - start:0.##} beats");
        }
        staff.Lengths[section] = beat;
        score.Lengths[section] = Math.Max(score.Lengths.GetValueOrDefault(section), beat);
    }

    /// `B2 = B`: this part plays there what it has played before.
    void Repeat(string name, string known)
    {
        if (staff == null || !staff.Sections.TryGetValue(known, out var notes)) throw Error($"no section {known} to repeat");
        // Both names share one list, so notes added to it later appear under both, while the
        // length is copied as it stands now.
        staff.Sections[name] = notes;
        staff.Lengths[name] = staff.Lengths[known];
        score.Lengths[name] = Math.Max(score.Lengths.GetValueOrDefault(name), staff.Lengths[known]);
    }

    double ReadNote(Staff staff, string sign)
    {
        var match = NoteSign().Match(sign);
        if (!match.Success) throw Error($"cannot read '{sign}'");
        string marks = match.Groups[1].Value;
        string[] degrees = match.Groups[2].Value.Split('+');
        // Signs apply from left to right, so order counts: `-.` is (1 + 1) * 1.5 = 3 beats, `.-`
        // is 2.5. Only `t` reaches the default: three notes with `_t` fill one beat.
        double beats = match.Groups[3].Value.Aggregate(1.0, (b, c) => c switch
        {
            '-' => b + 1,
            '_' => b / 2,
            '=' => b / 4,
            '.' => b * 1.5,
            _ => b * 2 / 3,
        });
        int digit = degrees[0].First(char.IsDigit) - '0';
        // A rest leaves no note, only a gap between beats, from which phrasing and breathing are
        // worked out later.
        if (digit == 0) return beats;

        double[] pitches = [.. degrees.Select(d => score.Pitch(d) + 12 * staff.Octave)];
        // The accent holds for this note alone and stops at 1: ff with `!` would be 1.19.
        double stress = marks.Contains('!') ? Math.Min(1, force * 1.25) : force;
        if (marks.Contains('?')) stress *= 0.6;
        // The steps are the scale's neighbours of the first pitch: around 62, with tonic 62 and
        // the default scale, 59 and 64.
        staff.Sections[section].Add(new Note(beat, beats, pitches, digit, stress, marks,
            score.Step(pitches[0], -1), score.Step(pitches[0], 1)));
        return beats;
    }
}
