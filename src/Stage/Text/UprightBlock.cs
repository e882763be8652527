/*
 * Lays the text out once, in the constructor and in device pixels, and keeps it as one blob that
 * Draw only places and colours. A character or a run of digits fills one cell of fixed pitch, and
 * TextBlock.EndOfLine breaks columns by taking that pitch for a width. Write and WriteCell then
 * set the glyphs by their real advances.
 */
using System.Collections.Frozen;
using System.Text;

namespace Canglan.Stage.Text;

/// <summary>
/// A text in columns, read from the right and from the top down, as on scrolls and plaques. A number stands upright in the place of
/// one character.
/// </summary>
public sealed class UprightBlock
{
    /// <summary>Marks have a form of their own in a column.</summary>
    static readonly FrozenDictionary<char, char> Marks = "，。、：；！？…—（）《》〈〉【】「」『』“”‘’"
        .Zip("︐︒︑︓︔︕︖︙︱︵︶︽︾︿﹀︻︼﹁﹂﹃﹄﹃﹄﹁﹂").ToFrozenDictionary(pair => pair.First, pair => pair.Second);

    readonly Writing? writing;
    readonly float room;

    /// <param name="height">The logical height there is.</param>
    /// <param name="spacing">Between two characters, in character heights.</param>
    public UprightBlock(string text, TextStyle style, float height, float spacing, float scale, Fonts fonts)
    {
        room = height;
        var upright = string.Concat(text.Select(mark => Marks.GetValueOrDefault(mark, mark)));
        var glyphs = Glyph.Read([new(upright)], style, scale, fonts);
        if (glyphs.Length == 0) return;
        var pixels = glyphs[0].Pixels;
        var (pitch, column) = (MathF.Round(pixels * (1 + spacing)), MathF.Round(pixels * style.LineHeight));
        // Only for breaking columns: the first digit of a number carries the whole pitch and the
        // rest nothing, so 12月 measures two cells. Drawing needs the real advances, which stay in
        // glyphs.
        var falls = glyphs.Select((glyph, i) => glyph with { Advance = BeginsCell(glyphs, i) ? pitch : 0 }).ToArray();
        var columns = new List<(int Start, int End)>();
        // The gap below the last cell may hang over the limit, and half a pixel forgives rounding.
        for (int start = 0, next; start < glyphs.Length; start = next)
        {
            (var end, next) = TextBlock.EndOfLine(falls, start, height * scale + pixels * spacing + 0.5f);
            columns.Add((start, end));
        }
        var longest = columns.Max(line => falls[line.Start..line.End].Sum(glyph => glyph.Advance));
        // That last gap is no part of the size: at scale 1, 20 pixels with spacing 0.2 give a
        // pitch of 24, so three cells take 72 - 4 = 68.
        Size = new(columns.Count * column / scale, (longest - pixels * spacing) / scale);
        // Without a single run there is no blob, and Draw does nothing.
        if (Write(glyphs, columns, pitch, column) is { } blob) writing = new(blob, null, glyphs[0].Weight);
    }

    public SKSize Size { get; }

    /// <summary>Whether another height would break it into the same columns.</summary>
    public bool Suits(float height) => height == room || height == Size.Height;

    public void Draw(Painter painter, SKPoint corner, SKColor color)
    {
        if (writing is { } words) painter.Write(words, painter.Device(corner), color);
    }

    static bool BeginsCell(Glyph[] glyphs, int i) =>
        !glyphs[i].IsNewLine && !(i > 0 && Rune.IsDigit(glyphs[i].Rune) && Rune.IsDigit(glyphs[i - 1].Rune));

    static SKTextBlob? Write(Glyph[] glyphs, List<(int Start, int End)> columns, float pitch, float width)
    {
        using var builder = new SKTextBlobBuilder();
        for (var column = 0; column < columns.Count; column++)
        {
            // Column 0 stands rightmost: three columns 30 wide have their middles at 75, 45 and
            // 15.
            var middle = (columns.Count - column - 0.5f) * width;
            float top = 0;
            for (var (start, end) = columns[column]; start < end; top += pitch)
            {
                var next = start + 1;
                while (next < end && !BeginsCell(glyphs, next)) next++;
                WriteCell(builder, glyphs[start..next], middle, top);
                start = next;
            }
        }
        return builder.Build();
    }

    static void WriteCell(SKTextBlobBuilder builder, Glyph[] glyphs, float middle, float top)
    {
        var left = middle - glyphs.Sum(glyph => glyph.Advance) / 2;
        foreach (var glyph in glyphs)
        {
            var metrics = glyph.Font.Metrics;
            // With 20 pixels, ascent -18 and descent 4 this gives 17.
            var baseline = (glyph.Pixels - metrics.Ascent - metrics.Descent) / 2;   // the ascent is negative
            builder.AddPositionedRun([glyph.Id], glyph.Font, [new(MathF.Round(left), MathF.Round(top + baseline))]);
            left += glyph.Advance;
        }
    }
}
