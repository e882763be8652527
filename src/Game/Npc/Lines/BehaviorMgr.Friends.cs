/*
 * Picks a line of the talk table for speakers whom the player knows, and for words asked for
 * without a particular speaker. Topics lists what could be talked about, ChooseForFriend draws one
 * topic by weight, and the table is searched under the type plus the key of that topic. If the
 * topic has no line, the search falls back to the bare type and then to fixed words; no second
 * topic is drawn.
 */
namespace Canglan.Game.Npc;

/// What people say who have met the player.
partial class BehaviorMgr
{
    const string Company = "_结伴";

    static string ChooseForFriend(TalkContext context)
    {
        var key = Topics(context).Weighted(topic => topic.Weight).Key;
        if (key == Company) return context.Fill(CompanionWords(context.Relation).Line());
        var relation = context.Relation switch { <= -10 => "坏", >= 10 => "好", _ => "一般" };
        // At a relation of 12 outside a greeting, 好 and 一般 are tried in random order. A strong
        // greeting keeps to its own relation, so that a friend or foe doesn't get lukewarm words.
        string[] relations = context.IsStrong || relation == "一般" ? [relation] : [relation, "一般"];
        Host.Current.Random.Shuffle(relations);

        // The search is lazy and has to stay so: a lookup that succeeds also marks its line as the
        // last one said, so the second relation may be asked only when the first has nothing.
        if (relations.Select(wanted => Find(key, wanted)).FirstOrDefault(line => line != null) is { } found)
            return context.Fill(found, asLeader: context.Family?.isLeader == true && key.StartsWith("_世家"));
        if (Find("", context.IsStrong ? relation : "一般") is { } plain) return context.Fill(plain);
        return context.IsStrong ? StrongFallback(context) : "说吧，有何事？";

        string? Find(string key, string relation) =>
            TalkTable.I.Find(context.Type + key, relation, context.IsMale, context.IsToMale);
    }

    /// <summary>
    /// Weights count against the sum of the open topics. With a named errand and nothing else to
    /// say they are 95, 80 and 25, so the errand's own key comes up in 95 of 200 draws. The entry
    /// with the empty key is open to everybody, so the list is never empty. Closed entries are
    /// built too, which is why activity is read with a null check.
    /// </summary>
    static (string Key, float Weight)[] Topics(TalkContext context)
    {
        var activity = context.Activity;
        (bool IsOpen, string Key, float Weight)[] all =
        [
            (!context.Errand.IsEmpty(), $"_任务_{context.Errand}", 95),
            (context.Errand != null, "_任务中", 80),
            (context.Sect != "", "_门派_通用", 25),
            (context.IsGreeting && context.LeadsSect, "_门派_掌门", 35),
            (context.IsGreeting && context.Family != null, "_世家_通用", 25),
            (context.IsGreeting && context.Family?.isLeader == true, "_世家_家主", 35),
            (context.IsGreeting && context.IsPlayerRanked, "_江湖_玩家在榜", 25),
            (context.IsGreeting && context.IsRanked, "_江湖_NPC在榜", 25),
            (activity != null, $"_活动_{activity?.Kind}_{PhaseWord(activity)}", 30),
            (activity != null, $"_活动_{activity?.Kind}", 20),
            (activity != null, "_活动", 12),
            (true, "", 25),
            (context.IsGreeting && context.Companions != null, Company, 25),
            (context.Friend != "", "_关系", 5),
            (context.Favour >= 0, context.FavourKey, context.Favour switch { > 6 => 8, > 0 => 2, _ => 1 }),
        ];
        return [.. all.Where(topic => topic.IsOpen).Select(topic => (topic.Key, topic.Weight))];
    }

    static string PhaseWord(ActivityTalkContext? activity) => activity?.IsActive == true ? "进行" : "准备";
}
