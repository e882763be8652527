namespace Canglan.Game.Law;

/// <summary>What known members of gangs say. A gang's own words for a rank take the place of the common ones.</summary>
public sealed class BangPaiTalkMgr
{
    public const string BeforeFight = "战前", Victory = "胜利", Defeat = "战败", Death = "死亡";

    const string NameColor = TextColor.DarkOrange;
    const float Hostility = -50;

    readonly Dictionary<(string Gang, BangPaiCharacterType Rank), TopicLines> pools = [];

    BangPaiTalkMgr() { }

    /// <summary>Words for a topic, or others if there are none for it: somebody who speaks always finds some.</summary>
    public static string GetTalk(BangPaiCharacter speaker, string topic)
    {
        var pool = PoolOf(speaker);
        var line = pool.Draw(topic);
        if (line == "" && pool.Count > 0) line = pool.GetAt(0).Value.Line();
        return line == ""
            ? BehaviorMgr.ConverstionMgr(TopicLines.Greeting, speaker.gender, GameData.Player.gender, Hostility)
            : ReplaceTokens(line, speaker);
    }

    /// <summary>Words for the first of these topics that has any; null when none has.</summary>
    public static string? GetTalkByType(BangPaiCharacter speaker, params ReadOnlySpan<string> topics)
    {
        var pool = PoolOf(speaker);
        foreach (var topic in topics)
            if (pool.Draw(topic) is { Length: > 0 } line) return ReplaceTokens(line, speaker);
        return null;
    }

    static string ReplaceTokens(string line, BangPaiCharacter speaker) => line
        .Replace("{帮派}", $"<color={NameColor}>{speaker.bangPaiName}</color>")
        .Replace("{地位}", speaker.bangPaiTitle)
        .Replace("{姓名}", speaker.cNamhe);

    static TopicLines PoolOf(BangPaiCharacter speaker)
    {
        var mgr = Host.Current.The(() => new BangPaiTalkMgr());
        var own = mgr.Load(speaker.bangPaiName, speaker.bangPaiType);
        return own.Count > 0 ? own : mgr.Load("", speaker.bangPaiType);
    }

    /// Without a gang, the words that all have in common. Few gangs have their own for every rank.
    TopicLines Load(string gang, BangPaiCharacterType rank)
    {
        if (pools.TryGetValue((gang, rank), out var pool)) return pool;
        var folder = gang == "" ? "帮派对话" : $"帮派对话/{gang}";
        var (file, resources) = ($"{folder}/帮派_{BangPaiCharacter.GetBangPaiTitleText(rank)}", Host.Current.Resources);
        return pools[(gang, rank)] = new(resources.Has(file) ? resources.Text(file) : "");
    }
}
