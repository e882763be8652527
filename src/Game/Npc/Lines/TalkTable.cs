namespace Canglan.Game.Npc;

/// <summary>
/// The authored lines, by what they are for and how the speaker stands to the player. Each can be kept for men or women who
/// speak, and for men or women who listen.
/// </summary>
sealed class TalkTable
{
    readonly ILookup<(string, string), Sentence> lines = Host.Current.Content.Rows<Sentence>("交谈扩展")
        .ToLookup(line => (line.type, line.relation));

    public static TalkTable I => Host.Current.The(() => new TalkTable());

    /// <summary>One of the lines that fit; null without any.</summary>
    public string? Find(string type, string relation, bool isMale, bool isToMale) => lines[(type, relation)]
        .Where(line => Fits(line.gender, isMale) && Fits(line.targetGender, isToMale)).Select(line => line.content).ToArray().Line();

    static bool Fits(int wanted, bool isMale) => wanted == 0 || wanted == (isMale ? 1 : 2);
}

/// <summary>A line of the talk table.</summary>
public sealed class Sentence
{
    public string type = "", relation = "", content = "";

    /// Who speaks and who listens: 0 anybody, 1 men, 2 women.
    public int gender, targetGender;
}
