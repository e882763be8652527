using System.Text.Encodings.Web;
using System.Text.Json;

namespace Canglan.Studio.Sound;

/// Everything that can be heard: how each sound is made and which file it becomes.
static class Sounds
{
    /// `Quality` is that of Ogg Vorbis: long, soft sounds bear more compression than a bright blow.
    sealed record Recording(string File, double Quality, Func<float[][]> Render)
    {
        /// Returns its length in seconds.
        public double Save(string folder)
        {
            float[][] channels = Render();
            OggFile.Save(Path.Combine(folder, $"{File}.ogg"), Quality, channels);
            return channels[0].Length / (double)Signal.Rate;
        }
    }

    const double JingleLufs = -20;

    static readonly JsonSerializerOptions Json = new()
    {
        WriteIndented = true,
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public static void Make(string folder)
    {
        var pieces = ReadScores("Pieces");
        Recording[] recordings =
        [
            .. pieces.Select(score => new Recording($"music/{score.Name}", 2.5, () => new Performer(score).Play())),
            .. Ambience.All.Select(a => new Recording($"ambience/{a.Name}", 2, () => a.Make().Render(a.Lufs))),
            .. ReadScores("Jingles").Select(score => new Recording($"effects/{score.Name}", 4, () => PlayJingle(score))),
            .. Effects.All.SelectMany(effect => Enumerable.Range(0, effect.Takes).Select(take =>
                new Recording($"effects/{effect.FileOf(take)}", 4, () => [effect.Render(take)]))),
        ];
        double[] lengths = [.. recordings.AsParallel().AsOrdered().Select(r => r.Save(folder))];
        var facts = pieces.Zip(lengths).ToDictionary(piece => $"music/{piece.First.Name}", piece => Facts(piece.First, piece.Second));
        File.WriteAllText(Path.Combine(folder, "music.json"), JsonSerializer.Serialize(facts, Json) + "\n");
    }

    static Score[] ReadScores(string kind) =>
    [
        .. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Sound", "Scores", kind))
            .Order(StringComparer.Ordinal).Select(ScoreReader.Read),
    ];

    /// Effects have one channel.
    static float[][] PlayJingle(Score score)
    {
        float[][] sides = new Performer(score).Play();
        return [Layers.Trim([.. sides[0].Zip(sides[1], (left, right) => (left + right) / 2)], JingleLufs)];
    }

    /// A loop may be entered or left at `firstBeat` plus any number of bars.
    static object Facts(Score score, double length) => new
    {
        score.Title,
        Length = Math.Round(length, 3),
        score.Loop,
        FirstBeat = score.Loop ? Performer.Pickup : Performer.Lead,
        Bar = Math.Round(score.BarSeconds, 5),
    };
}
