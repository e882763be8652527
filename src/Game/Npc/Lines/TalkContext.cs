using System.Text.RegularExpressions;

namespace Canglan.Game.Npc;

/// <summary>Who speaks to the player about what, and everything that their words could follow from.</summary>
public sealed partial record TalkContext(string Type, bool IsMale, bool IsToMale, float Relation)
{
    public const string Greeting = "问候";

    /// The favour that they owe; -1 when it is of no interest.
    public int Favour { get; init; } = -1;

    /// What the player does for them, such as 送信. Null when it is nothing, empty when there are no words for it.
    public string? Errand { get; init; }
    public string Sect { get; init; } = "";
    public bool LeadsSect { get; init; }

    /// Somebody dear to them.
    public string Friend { get; init; } = "";
    public bool IsRanked { get; init; }
    public ActivityTalkContext? Activity { get; init; }
    public FamilyTalkContext? Family { get; init; }

    /// Those with whom they are on the road; null for whoever travels alone.
    public List<string>? Companions { get; init; }

    public bool IsGreeting => Type == Greeting;
    public bool IsPlayerRanked => CharacterMgr.Instance.TryGetRankIndex(GameData.Player, out _);

    /// Friends and foes are greeted as such.
    public bool IsStrong => IsGreeting && Relation is >= Liking.Friend or <= Liking.Foe;

    /// How much they owe, as a key; empty when it is of no interest.
    public string FavourKey => Favour switch { < 0 => "", 0 => "_人情无", <= 6 => "_人情中", _ => "_人情高" };

    /// <summary>Puts the names into a line, all in one go, so that nobody's name is taken for a token.</summary>
    /// <param name="asLeader">The head of a family speaks of himself.</param>
    public string Fill(string line, bool asLeader = false) => Token().Replace(line, token =>
    {
        var name = token.Groups["name"].Value;
        if (asLeader && name is "世家族长" or "世家称呼") return "我";
        var value = ValueOf(name);
        return value == "" ? token.Value : token.Groups["clan"].Value + value;
    });

    string ValueOf(string name) => name switch
    {
        "玩家" => Colored(GameData.Player.cNamhe, BehaviorMgr.COLOR_PLAYER),
        "门派" => Colored(Sect, BehaviorMgr.COLOR_SECT),
        "世家" => Colored(Family?.familyName, BehaviorMgr.COLOR_FAMILY),
        "世家功法前缀" => Family?.gongFaPrefix ?? "",
        "世家族长" => Family == null ? "" : Family.leaderRole + Family.leaderName,
        "世家称呼" => Family?.leaderRole ?? "",
        "世家成员" => Family?.memberName ?? "",
        "关系NPC" => Colored(Friend, BehaviorMgr.COLOR_RELATED_NPC),
        "活动" => Colored(Activity?.activityName, BehaviorMgr.COLOR_ACTIVITY),
        "地点" or "城镇" => Colored(Activity?.placeName, BehaviorMgr.COLOR_PLACE),
        "举办方" => Colored(Activity?.organizerName, BehaviorMgr.COLOR_SECT),
        "结伴同伴" => Companions is { Count: > 0 }
            ? string.Join('、', Companions.Select(companion => Colored(companion, BehaviorMgr.COLOR_RELATED_NPC)))
            : "同伴",
        _ => "",
    };

    static string Colored(string? name, string color) =>
        name.IsEmpty() ? "" : $"<color={color}>{Markup.Plain(name)}</color>";

    [GeneratedRegex(@"(?<clan>我族)?\{(?<name>[^{}]+)\}")]
    private static partial Regex Token();
}

/// <summary>The fair or gathering that somebody has come for.</summary>
public sealed record ActivityTalkContext(string Kind, bool IsActive, string activityName, string placeName, string organizerName);

/// <summary>The martial family that somebody belongs to, and another member of it.</summary>
public sealed record FamilyTalkContext(
    string familyName, string gongFaPrefix, string leaderName, string leaderRole, string memberName, bool isLeader);
