/*
 * Gathers the text the game can show and looks up each character in the font file. Texts yields
 * whole content files and the quoted strings of the game's source; the test reports every
 * character without a glyph, with its code point and file name.
 */
using System.Text;
using System.Text.RegularExpressions;
using Canglan.Stage;
using SkiaSharp;

namespace Canglan.Game.Tests;

/// <summary>Every character that the game writes stands in its own font, whether it comes from the content or from the code.</summary>
public class GlyphCheck
{
    static readonly string content = ContentFolder.Find();
    static readonly string source = Path.Combine(Path.GetDirectoryName(content)!, "src");

    [Fact]
    public void TheWrittenFontHasEveryCharacter()
    {
        using var font = new SKFont(SKTypeface.FromFile(Path.Combine(content, "fonts", "LXGWWenKai-Regular.ttf")));
        // Runes keep surrogate pairs together as one character. Glyph 0 is the font's mark for a
        // missing character, and control characters are skipped because they are not drawn.
        var missing = Texts().SelectMany(file => file.Text.EnumerateRunes()
                .Where(rune => !Rune.IsControl(rune) && font.GetGlyph(rune.Value) == 0)
                .Select(rune => $"{rune} (U+{rune.Value:X4}) in {file.Name}"))
            .Distinct().ToArray();

        Assert.Empty(missing);
    }

    static IEnumerable<(string Name, string Text)> Texts()
    {
        foreach (var pattern in new[] { "*.json", "*.xml", "*.txt" })
            foreach (var file in Directory.EnumerateFiles(content, pattern, SearchOption.AllDirectories).Where(file => !file.Contains("OFL")))
                yield return (Path.GetFileName(file), File.ReadAllText(file).TrimStart('\uFEFF'));
        // A match runs from one quote to the next on the same line, so code and unquoted comments
        // are left out.
        foreach (var file in Directory.EnumerateFiles(Path.Combine(source, "Game"), "*.cs", SearchOption.AllDirectories))
            foreach (Match quoted in Regex.Matches(File.ReadAllText(file), "\"[^\"\n]*\""))
                yield return (Path.GetFileName(file), quoted.Value);
    }
}
