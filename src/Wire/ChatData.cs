namespace Canglan.Wire;

/// <summary>One line of the world chat.</summary>
public sealed record ChatData
{
    public const int LongestLine = 80;
    const int LongestName = 40;

    /// The name of the account. The peer fills it in.
    public string accountName = "";

    /// The hero who speaks: name, face and place on the ladder of titles.
    public string name = "", iconID = "", title = "";

    public string sect = "", content = "";

    /// <summary>The same line, none of it longer or taller than it may be.</summary>
    public ChatData Cut() => this with
    {
        accountName = Words.Line(accountName, LongestName), name = Words.Line(name, LongestName), iconID = Words.Line(iconID, LongestName),
        title = Words.Line(title, LongestName), sect = Words.Line(sect, LongestName), content = Words.Line(content, LongestLine),
    };
}
