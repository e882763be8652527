/*
 * Parses one line of a description into a mark and later turns its path text into a Skia path.
 * IconBook calls Read for each mark line; IconPainter then asks for Number, with a default for
 * what the line leaves out, and for Outline.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Canglan.Studio.Icons;

/// <summary>One line of a description: what to do, its numbers, its pigment and its path.</summary>
sealed partial record Mark(string Deed, string Name, float[] Numbers, string? Pigment, bool Mirrored,
    IReadOnlyDictionary<string, string> Swaps, string Path)
{
    public static Mark Read(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new List<float>();
        var swaps = new Dictionary<string, string>();
        string? pigment = null;
        bool mirrored = false;
        int at = 1;
        string name = words[0] is "char" or "use" ? words[at++] : "";
        // Options may stand in any order, but the first word that is none of them begins the path.
        // "body 2 red | M10 10h5" gives the number 2, red, mirrored, and the path "M10 10h5".
        for (; at < words.Length; at++)
        {
            if (float.TryParse(words[at], CultureInfo.InvariantCulture, out float number)) numbers.Add(number);
            else if (Pigments.All.ContainsKey(words[at])) pigment = words[at];
            else if (words[at] == "|") mirrored = true;
            else if (words[at].Split('>') is [var from, var to]) swaps[from] = to;
            else break;
        }
        // Joining with single spaces matters: the shorthand pattern allows only one before each
        // number.
        string path = Shorthand().Replace(string.Join(' ', words[at..]), Expand);
        return new(words[0], name, [.. numbers], pigment, mirrored, swaps, path);
    }

    public float Number(int index, float otherwise) => index < Numbers.Length ? Numbers[index] : otherwise;

    /// <summary>
    /// Text is checked only here, so a mark without a usable path fails while painting, where the
    /// icon's key is added to the error.
    /// </summary>
    public SKPath Outline() =>
        SKPath.ParseSvgPathData(Path) is { IsEmpty: false } path ? path : throw new FormatException("no path");

    /// "O x y rx [ry]" is an ellipse, "R x y width height" a rectangle.
    [GeneratedRegex(@"([OR])((?: ?-?[\d.]+){3,4})")]
    private static partial Regex Shorthand();

    static string Expand(Match match)
    {
        var n = match.Groups[2].Value.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(text => float.Parse(text, CultureInfo.InvariantCulture)).ToArray();
        if (match.Groups[1].Value == "R") return FormattableString.Invariant($"M{n[0]} {n[1]}h{n[2]}v{n[3]}h{-n[2]}Z ");
        float high = n.Length > 3 ? n[3] : n[2];
        // Two half arcs, since an SVG arc can't end where it starts: "O 50 50 20" becomes M30 50,
        // an arc by 40 and one back by -40.
        return FormattableString.Invariant(
            $"M{n[0] - n[2]} {n[1]}a{n[2]} {high} 0 1 0 {2 * n[2]} 0a{n[2]} {high} 0 1 0 {-2 * n[2]} 0Z ");
    }
}
