using System.Globalization;
using System.Text.RegularExpressions;

namespace Canglan.Stage.Text;

/// <summary>Words that look alike. What is null stays as the style has it.</summary>
public readonly record struct Span(
    string Words, SKColor? Color = null, float? Size = null, bool IsBold = false, bool IsSlanted = false);

/// <summary>
/// The tags inside the game's texts: <c>color=#RRGGBB</c>, <c>size=26</c>, <c>b</c> and <c>i</c>. Anything else in angle brackets
/// is shown as it stands. Words from players or from outside go through <see cref="Plain"/> before they join a text with tags.
/// </summary>
public static partial class Markup
{
    const char Joiner = '\u2060';   // takes no room and has no glyph: it only keeps a bracket from opening a tag

    /// <summary>The same words, of which no part is taken for a tag.</summary>
    public static string Plain(string words) => words.Replace("<", "<" + Joiner);

    /// <summary>What a reader sees, without the tags.</summary>
    public static string Strip(string text) => string.Concat(Read(text).Select(span => span.Words));

    public static IReadOnlyList<Span> Read(string text)
    {
        if (!text.Contains('<')) return [new(text)];
        var spans = new List<Span>();
        var open = new Stack<(string Tag, Span Before)>();
        var look = new Span("");
        var start = 0;
        foreach (Match tag in Tag().Matches(text))
        {
            var name = tag.Groups["name"].Value;
            var closes = tag.Groups["closes"].Success;
            Say(tag.Index);
            start = tag.Index + tag.Length;
            if (closes) look = Close(name);
            else
            {
                open.Push((name, look));
                look = Open(look, name, tag.Groups["value"].Value);
            }
        }
        Say(text.Length);
        return spans;

        void Say(int end)
        {
            if (end > start) spans.Add(look with { Words = text[start..end].Replace(Joiner.ToString(), "") });
        }

        Span Close(string name)
        {
            while (open.Any(other => other.Tag == name))
            {
                var (tag, before) = open.Pop();
                if (tag == name) return before;
            }
            return look;
        }
    }

    static Span Open(Span look, string name, string value) => name switch
    {
        "b" => look with { IsBold = true },
        "i" => look with { IsSlanted = true },
        "size" => look with { Size = float.Parse(value, CultureInfo.InvariantCulture) },
        _ => look with { Color = Tones.OnPaper(SKColor.Parse(value)) },
    };

    [GeneratedRegex(@"<(?:(?<closes>/)(?<name>color|size|b|i)|(?<name>b|i)|(?<name>color)=(?<value>#?(?:[0-9a-fA-F]{2}){3,4})"
        + @"|(?<name>size)=(?<value>\d{1,3}))>")]
    private static partial Regex Tag();
}
