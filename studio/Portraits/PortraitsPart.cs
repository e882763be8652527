/*
 * Writes a WebP picture for each person in Roll.Everyone, then Clothes.json with their colours as
 * #RRGGBB. Both are keyed by the name that Roll gives, not by Person.Name. The folder is created
 * first, and existing pictures of the same name are overwritten.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>Paints every face into content/pictures/portraits, with a list of the colours that each person wears.</summary>
static class PortraitsPart
{
    public static void Paint(string content)
    {
        string folder = Path.Combine(content, "pictures", "portraits");
        Directory.CreateDirectory(folder);
        (string Name, Person Person)[] everyone = [.. Roll.Everyone()];
        // The pictures are written in parallel, so each name must belong to one entry;
        // ToDictionary throws on a duplicate, but after this step.
        Parallel.ForEach(everyone, entry => File.WriteAllBytes(Path.Combine(folder, entry.Name + ".webp"), Encode(entry.Person)));

        static string Hex(SKColor color) => $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
        // The sash entry holds Accent: 女_11 is listed with her gold Cap, not her night sash.
        var clothes = everyone.ToDictionary(entry => entry.Name, entry => new
        {
            robe = Hex(entry.Person.Cloth), trim = Hex(entry.Person.Trim), sash = Hex(entry.Person.Accent), hair = Hex(Hair.Tone(entry.Person.Grey)),
        });
        // The relaxed encoder keeps Chinese names readable instead of escaping them.
        var options = new JsonSerializerOptions { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
        File.WriteAllText(Path.Combine(folder, "Clothes.json"), JsonSerializer.Serialize(clothes, options) + "\n");
    }

    static byte[] Encode(Person person)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Portrait.Width, Portrait.Height));
        Portrait.Paint(surface.Canvas, person, ground: false);
        using SKPixmap pixels = surface.PeekPixels()!;
        using SKData data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 88))!;
        return data.ToArray();
    }
}
