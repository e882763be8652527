namespace Canglan.Wire;

/// <summary>One line of the world chat.</summary>
public sealed record ChatData
{
    /// The name of the account. The peer fills it in.
    public string accountName = "";

    /// The hero who speaks: name, face and place on the ladder of titles.
    public string name = "", iconID = "", title = "";

    public string sect = "", content = "";
}
