using System.Text;
using SkiaSharp;

namespace Canglan.Stage.Text;

/// <summary>One character with the font that has it and the room it takes, in device pixels.</summary>
readonly record struct Glyph(Rune Rune, ushort Id, float Advance, SKFont Font, SKColor? Color)
{
    public bool IsNewLine => Rune.Value == '\n';

    public float Pixels => Font.Size;

    public static Glyph Empty(TextStyle style, float scale, Fonts fonts) =>
        new(new('\n'), 0, 0, fonts.Get(style.IsBrushed, Fonts.PixelsOf(style.Size, scale), style.IsBold), null);

    public static Glyph[] Read(IReadOnlyList<Span> spans, TextStyle style, float scale, Fonts fonts)
    {
        var glyphs = new List<Glyph>();
        foreach (var span in spans)
        {
            var pixels = Fonts.PixelsOf(span.Size ?? style.Size, scale);
            var runes = span.Words.Replace("\r", "").EnumerateRunes().ToArray();
            var codes = Array.ConvertAll(runes, rune => rune.Value);
            var written = Shape(codes, fonts.Get(false, pixels, style.IsBold || span.IsBold, span.IsSlanted));
            var brushed = style.IsBrushed ? Shape(codes, fonts.Get(true, pixels, span.IsBold, span.IsSlanted)) : written;
            for (var i = 0; i < runes.Length; i++)
            {
                var (ids, widths, font) = brushed.Ids[i] != 0 ? brushed : written;
                var isNewLine = codes[i] == '\n';
                glyphs.Add(new(runes[i], isNewLine ? (ushort)0 : ids[i], isNewLine ? 0 : widths[i], font, span.Color));
            }
        }
        return [.. glyphs];
    }

    static (ushort[] Ids, float[] Widths, SKFont Font) Shape(int[] codes, SKFont font)
    {
        var ids = font.GetGlyphs(codes);
        return (ids, font.GetGlyphWidths(ids), font);
    }
}
