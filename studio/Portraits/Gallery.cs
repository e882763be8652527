using System.Text.Encodings.Web;
using System.Text.Json;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>Paints every face, and lists the colours that each person wears, so that fighters can wear them too.</summary>
static class Gallery
{
    static readonly JsonSerializerOptions Readable = new() { WriteIndented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static void Paint(string folder)
    {
        Parallel.ForEach(People.Known, person =>
        {
            using var portrait = Portrait.Paint(person);
            Pictures.Save(portrait, folder, person.Name);
        });
        Parallel.ForEach(People.Crowd, person =>
        {
            using var portrait = Portrait.Paint(person, rough: 0);
            using var light = Pictures.WithCoarseEdges(portrait);
            Pictures.Save(light, folder, person.Name, quality: 70);
        });
        var clothes = People.Everyone.ToDictionary(person => person.Name, person => new
        {
            robe = Hex(person.Cloth), trim = Hex(person.Trim), sash = Hex(person.Sash), hair = Hex(Hair.Tone(person.Grey)),
        });
        File.WriteAllText(Path.Combine(folder, "Clothes.json"), JsonSerializer.Serialize(clothes, Readable) + "\n");
    }

    static string Hex(SKColor color) => $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
}
