using System.Globalization;

namespace Canglan.Stage.Text;

/// <summary>A line that is being written: where the caret stands, what is selected. It never cuts a character in two.</summary>
public sealed class Editing
{
    public string Content { get; private set; } = "";

    /// <summary>In characters as a reader counts them; 0 sets no limit.</summary>
    public int MaxLength { get; set; }

    public int Caret { get; private set; }

    /// <summary>Where the selection began; the caret is its other end.</summary>
    public int Anchor { get; private set; }

    public (int From, int To) Selection => (Math.Min(Anchor, Caret), Math.Max(Anchor, Caret));

    public string Selected => Content[Selection.From..Selection.To];

    /// <summary>Every place where the caret can stand.</summary>
    public IEnumerable<int> Stops => [.. StringInfo.ParseCombiningCharacters(Content), Content.Length];

    public void Select(int anchor, int caret) => (Anchor, Caret) = (anchor, caret);

    public void Type(string typed) => Replace(Selection.From, Selection.To, typed);

    /// <summary>Deletes what is selected, else the character before (-1) or behind (1) the caret.</summary>
    public void Delete(int way)
    {
        if (Anchor == Caret) Caret = Neighbour(way);
        Type("");
    }

    public void Move(int way, bool selects)
    {
        var (from, to) = Selection;
        Caret = selects || from == to ? Neighbour(way) : way < 0 ? from : to;
        if (!selects) Anchor = Caret;
    }

    public void Replace(int from, int to, string typed)
    {
        var (before, after) = (Content[..from], Content[to..]);
        typed = string.Concat(typed.Where(letter => !char.IsControl(letter)));
        if (MaxLength > 0) typed = Shorten(typed, MaxLength - LengthOf(before) - LengthOf(after));
        Content = before + typed + after;
        Anchor = Caret = from + typed.Length;
    }

    int Neighbour(int way) => way < 0
        ? Stops.LastOrDefault(stop => stop < Caret)
        : Stops.FirstOrDefault(stop => stop > Caret, Content.Length);

    static int LengthOf(string text) => StringInfo.ParseCombiningCharacters(text).Length;

    static string Shorten(string text, int most)
    {
        var starts = StringInfo.ParseCombiningCharacters(text);
        return starts.Length <= most ? text : text[..starts[Math.Max(0, most)]];
    }
}
