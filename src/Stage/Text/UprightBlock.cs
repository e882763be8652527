using System.Collections.Frozen;
using Canglan.Stage.Drawing;
using SkiaSharp;

namespace Canglan.Stage.Text;

/// <summary>A text in columns, read from the right and from the top down, as on scrolls and plaques.</summary>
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
        var falls = Array.ConvertAll(glyphs, glyph => glyph with { Advance = glyph.IsNewLine ? 0 : pitch });
        var columns = new List<(int Start, int End)>();
        for (int start = 0, next; start < glyphs.Length; start = next)
        {
            (var end, next) = TextBlock.EndOfLine(falls, start, height * scale + pixels * spacing + 0.5f);
            columns.Add((start, end));
        }
        var longest = columns.Max(line => line.End - line.Start);
        Size = new(columns.Count * column / scale, (longest * pitch - pixels * spacing) / scale);
        if (Write(glyphs, columns, pitch, column) is { } blob) writing = new(blob, null, glyphs[0].Weight);
    }

    public SKSize Size { get; }

    /// <summary>Whether another height would break it into the same columns.</summary>
    public bool Suits(float height) => height == room || height == Size.Height;

    public void Draw(Painter painter, SKPoint corner, SKColor color)
    {
        if (writing is { } words) painter.Write(words, painter.Device(corner), color);
    }

    static SKTextBlob? Write(Glyph[] glyphs, List<(int Start, int End)> columns, float pitch, float width)
    {
        using var builder = new SKTextBlobBuilder();
        for (var column = 0; column < columns.Count; column++)
        {
            var middle = (columns.Count - column - 0.5f) * width;
            for (var (start, end) = columns[column]; start < end; start++)
            {
                var glyph = glyphs[start];
                var metrics = glyph.Font.Metrics;
                var baseline = (glyph.Pixels - metrics.Ascent - metrics.Descent) / 2;   // the ascent is negative
                var top = (start - columns[column].Start) * pitch;
                var at = new SKPoint(MathF.Round(middle - glyph.Advance / 2), MathF.Round(top + baseline));
                builder.AddPositionedRun([glyph.Id], glyph.Font, [at]);
            }
        }
        return builder.Build();
    }
}
