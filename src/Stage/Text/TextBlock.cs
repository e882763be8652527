namespace Canglan.Stage.Text;

/// <summary>
/// A text that has been broken into lines for one width and one screen. Inside it counts in device pixels, so that every
/// character is sharp; whoever uses it sees logical units.
/// </summary>
public sealed class TextBlock
{
    readonly List<Line> lines = [];
    readonly float room, scale;
    readonly bool isWrapped;

    /// <param name="width">The logical width there is.</param>
    public TextBlock(IReadOnlyList<Span> spans, TextStyle style, float width, float scale, Fonts fonts, int maxLines = 0)
    {
        (room, this.scale) = (width, scale);
        var glyphs = Glyph.Read(spans, style, scale, fonts);
        var most = width * scale + 0.5f;
        for (var start = 0; start < glyphs.Length;)
        {
            var (end, next) = EndOfLine(glyphs, start, most);
            isWrapped |= next < glyphs.Length && !glyphs[next - 1].IsNewLine;
            var isLast = lines.Count + 1 == maxLines && next < glyphs.Length;
            var line = glyphs[start..end];
            lines.Add(new(isLast ? Shorten(line, style, scale, fonts, most) : line, glyphs[start], style));
            if (isLast) break;
            start = next;
        }
        if (glyphs.Length == 0 || (glyphs[^1].IsNewLine && lines.Count != maxLines))
            lines.Add(new([], Glyph.Empty(style, scale, fonts), style));
        Size = new(MathF.Ceiling(lines.Max(line => line.Width)) / scale, lines.Sum(line => line.Height) / scale);
    }

    public SKSize Size { get; }

    public IEnumerable<string> Lines => lines.Select(line => line.Words);

    /// <summary>Whether another width would break it into the same lines.</summary>
    public bool Suits(float width) => width == room || (!isWrapped && Size.Width <= width + 0.5f / scale);

    /// <summary>Its characters, placed in device pixels from the upper left corner.</summary>
    /// <param name="along">0 begins every line at the left of the width, 0.5 centres it, 1 ends it at the right.</param>
    public IEnumerable<(Writing Writing, SKPoint At)> Place(float width, float along)
    {
        float top = 0;
        foreach (var line in lines)
        {
            var left = MathF.Round((width * scale - line.Width) * along);
            foreach (var writing in line.Writings) yield return (writing, new(left, top + line.Baseline));
            top += line.Height;
        }
    }

    /// <summary>Where a line ends and where the next begins; the spaces between them are dropped.</summary>
    internal static (int End, int Next) EndOfLine(Glyph[] glyphs, int start, float most)
    {
        float width = 0;
        var allowed = start;
        for (var i = start; i < glyphs.Length; i++)
        {
            if (glyphs[i].IsNewLine) return (i, i + 1);
            if (i > start && LineBreaks.IsAllowed(glyphs[i - 1].Rune, glyphs[i].Rune)) allowed = i;
            width += glyphs[i].Advance;
            if (width <= most || LineBreaks.IsSpace(glyphs[i].Rune) || i == start) continue;
            var next = allowed > start ? allowed : i;
            var end = next;
            while (end > start && LineBreaks.IsSpace(glyphs[end - 1].Rune)) end--;
            return (end, next);
        }
        return (glyphs.Length, glyphs.Length);
    }

    static Glyph[] Shorten(Glyph[] glyphs, TextStyle style, float scale, Fonts fonts, float most)
    {
        var more = Glyph.Read([new("…")], style, scale, fonts)[0];
        var count = glyphs.Length;
        while (count > 0 && glyphs.Take(count).Sum(glyph => glyph.Advance) + more.Advance > most) count--;
        return [.. glyphs[..count], more];
    }

    sealed class Line
    {
        public Line(Glyph[] glyphs, Glyph first, TextStyle style)
        {
            var pixels = glyphs.Length == 0 ? first.Pixels : glyphs.Max(glyph => glyph.Pixels);
            Height = MathF.Round(pixels * style.LineHeight);
            var metrics = first.Font.Metrics;
            var (ascent, descent) = (-metrics.Ascent / first.Pixels * pixels, metrics.Descent / first.Pixels * pixels);
            Baseline = MathF.Round((Height - ascent - descent) / 2 + ascent);
            Width = glyphs.Sum(glyph => glyph.Advance);
            Writings = Write(glyphs);
            Words = string.Concat(glyphs.Select(glyph => glyph.Rune.ToString()));
        }

        public string Words { get; }
        public float Width { get; }
        public float Height { get; }
        public float Baseline { get; }
        public Writing[] Writings { get; }

        /// <summary>One blob for each colour and weight, with one run for each stretch of one font.</summary>
        static Writing[] Write(Glyph[] glyphs)
        {
            var blobs = new OrderedDictionary<(SKColor Color, float Weight), (SKColor? Color, SKTextBlobBuilder Builder)>();
            float x = 0;
            for (int start = 0, end; start < glyphs.Length; start = end)
            {
                var first = glyphs[start];
                var (ids, places) = (new List<ushort>(), new List<float>());
                for (end = start; end < glyphs.Length && glyphs[end].LooksLike(first); end++)
                {
                    ids.Add(glyphs[end].Id);
                    places.Add(x);
                    x += glyphs[end].Advance;
                }
                var key = (first.Color ?? default, first.Weight);
                if (!blobs.TryGetValue(key, out var blob)) blobs.Add(key, blob = (first.Color, new()));
                blob.Builder.AddHorizontalRun(ids.ToArray(), first.Font, places.ToArray(), 0);
            }
            return [.. blobs.Select(blob => new Writing(blob.Value.Builder.Build()!, blob.Value.Color, blob.Key.Weight))];
        }
    }
}
