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

    /// <summary>The same line, none of it longer than it may be.</summary>
    public ChatData Cut() => this with
    {
        accountName = Cut(accountName, LongestName), name = Cut(name, LongestName), iconID = Cut(iconID, LongestName),
        title = Cut(title, LongestName), sect = Cut(sect, LongestName), content = Cut(content, LongestLine),
    };

    static string Cut(string text, int longest) => text.Length <= longest ? text : text[..longest];
}
