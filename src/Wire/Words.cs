namespace Canglan.Wire;

/// <summary>Texts from the other side, which may be of any length.</summary>
public static class Words
{
    public static string Cut(string text, int longest) => text.Length <= longest ? text : text[..longest];

    /// <summary>All of it in one line.</summary>
    public static string Line(string text, int longest) =>
        string.Concat(Cut(text, longest).Select(letter => char.IsControl(letter) || letter is '\u2028' or '\u2029' ? ' ' : letter));
}
