using System.Text;

namespace Canglan.Stage.Text;

/// <summary>One character with the font that has it and the room it takes, in device pixels.</summary>
readonly record struct Glyph(Rune Rune, ushort Id, float Advance, SKFont Font, SKColor? Color, bool IsBold)
{
    public bool IsNewLine => Rune.Value == '\n';

    public float Pixels => Font.Size;

    /// <summary>How much ink is added around it. Small characters need a little, or they look grey on paper.</summary>
    public float Weight => IsBold ? Pixels * 0.022f + 0.1f : Pixels < 30 ? 0.2f : 0;

    public bool LooksLike(Glyph other) => Font == other.Font && Color == other.Color && IsBold == other.IsBold;

    public static Glyph Empty(TextStyle style, float scale, Fonts fonts) =>
        new(new('\n'), 0, 0, fonts.Get(style.IsBrushed, Fonts.PixelsOf(style.Size, scale)), null, false);

    public static Glyph[] Read(IReadOnlyList<Span> spans, TextStyle style, float scale, Fonts fonts)
    {
        var glyphs = new List<Glyph>();
        foreach (var span in spans)
        {
            var pixels = Fonts.PixelsOf(span.Size ?? style.Size, scale);
            var runes = span.Words.Replace("\r", "").EnumerateRunes().ToArray();
            var codes = Array.ConvertAll(runes, rune => rune.Value);
            var own = Shape(codes, fonts.Get(style.IsBrushed, pixels, span.IsSlanted));
            var written = style.IsBrushed ? default((ushort[], float[], SKFont)?) : own;
            for (var i = 0; i < runes.Length; i++)
            {
                var isBrushed = style.IsBrushed && own.Ids[i] != 0 && (!runes[i].IsAscii || style.BrushesFigures && IsFigure(runes[i]));
                var (ids, widths, font) = isBrushed ? own : written ??= Shape(codes, fonts.Get(false, pixels, span.IsSlanted));
                var isBold = span.IsBold || style.IsBold || isBrushed != style.IsBrushed;   // as dark as the brush beside it
                var glyph = new Glyph(runes[i], ids[i], widths[i], font, span.Color, isBold);
                glyphs.Add(glyph.IsNewLine ? glyph with { Id = 0, Advance = 0 } : glyph);
            }
        }
        return [.. glyphs];
    }

    /// Of all Latin signs the brush writes only these well.
    static bool IsFigure(Rune rune) => Rune.IsDigit(rune) || rune.Value is '+' or '-';

    static (ushort[] Ids, float[] Widths, SKFont Font) Shape(int[] codes, SKFont font)
    {
        var ids = font.GetGlyphs(codes);
        return (ids, font.GetGlyphWidths(ids), font);
    }
}
