/*
 * Picks a line for speakers who don't know the player yet. StrangersTopics lists the open topics,
 * and ChooseForStranger draws among them by weight until one has words, dropping those that have
 * none. StrangersWords does the searching: under one key it looks for lines marked for strangers
 * first and for general ones after that. When all topics have failed, fixed words are left.
 */
namespace Canglan.Game.Npc;

/// What people say who meet the player for the first time.
partial class BehaviorMgr
{
    const string Unknown = "_未结识";

    /// <summary>
    /// Since a topic without words is removed, its weight falls to the others in the next draw, and
    /// the loop ends after at most as many draws as there are topics.
    /// </summary>
    static string ChooseForStranger(TalkContext context)
    {
        var topics = StrangersTopics(context);
        while (topics.Count > 0)
        {
            var topic = topics.Weighted(topic => topic.Weight);
            if (topic.Find() is { } line)
                return context.Fill(line, asLeader: context.Family?.isLeader == true && topic.Name.StartsWith("世家"));
            topics.Remove(topic);
        }
        return context.IsStrong ? StrongFallback(context) : "你我素未谋面，有话直说。";
    }

    /// <summary>
    /// The searches are passed as functions and run only for the topic drawn. Running them earlier
    /// would mark lines as said that nobody speaks, and would read the activity where there is
    /// none.
    /// </summary>
    static List<Topic> StrangersTopics(TalkContext context)
    {
        var words = new StrangersWords(context);
        var activity = context.Activity;
        (bool IsOpen, string Name, float Weight, Func<string?> Find)[] all =
        [
            (context.Errand != null, "任务", 20, () => words.FindErrand()),
            (context.Sect != "", "门派", 10, () => words.Find("_门派_通用")),
            (context.IsGreeting && context.LeadsSect, "门派掌门", 10, () => words.Find("_门派_掌门")),
            (context.IsGreeting && context.Family != null, "世家", 10, () => words.Find("_世家_通用")),
            (context.IsGreeting && context.Family?.isLeader == true, "世家家主", 10, () => words.Find("_世家_家主")),
            (context.IsGreeting && context.IsPlayerRanked, "江湖_玩家在榜", 10, () => words.Find("_江湖_玩家在榜")),
            (context.IsGreeting && context.IsRanked, "江湖_NPC在榜", 10, () => words.Find("_江湖_NPC在榜")),
            (activity != null, "活动", 10,
                () => words.Find($"_活动_{activity!.Kind}_{PhaseWord(activity)}", $"_活动_{activity.Kind}", "_活动")),
            (context.Favour >= 0, "人情", 5, () => words.Find(context.FavourKey)),
            (true, "关系", 10, words.FindPlain),
            (context.IsGreeting && context.Companions != null, "结伴", 25, () => CompanionWords(context.Relation).Line()),
        ];
        return [.. all.Where(topic => topic.IsOpen).Select(topic => new Topic(topic.Name, topic.Weight, topic.Find))];
    }

    sealed record Topic(string Name, float Weight, Func<string?> Find);

    /// <summary>
    /// Looks for words to a stranger, then for words that would do for anybody. Friends and foes are never spoken to as if they
    /// were neither.
    /// </summary>
    sealed class StrangersWords(TalkContext context)
    {
        /// <summary>
        /// The relation under which general lines are searched; the bounds differ from those for
        /// acquaintances. At 12 a stranger still counts as 一般, where a friend's words would be
        /// sought under 好.
        /// </summary>
        readonly string plain = context.Relation switch { < 0 => "坏", >= 15 => "好", _ => "一般" };

        /// <summary>
        /// In order of preference, used only with the marked keys. At -25 outside a greeting the
        /// search goes through 厌恶, 坏, 冷淡 and then 一般 under the marked key, and after that through 坏
        /// and 一般 under the plain key.
        /// </summary>
        readonly string[] unknown = context.Relation switch
        {
            <= -20 => ["厌恶", "坏", "冷淡"],
            < 0 => ["冷淡", "坏"],
            >= 15 => ["好感", "好"],
            _ => ["一般"],
        };

        /// <summary>
        /// Keys are worked through in the order given, so a general line for a specific key comes
        /// before a stranger's line for a wider key.
        /// </summary>
        public string? Find(params IEnumerable<string> keys) =>
            keys.Select(key => FindUnknown(key) ?? FindKnown(key)).FirstOrDefault(line => line != null);

        /// <summary>
        /// Needs an errand that isn't null. An empty one has only the common key; for a named one
        /// the two keys are shuffled, so the specific words don't always come first.
        /// </summary>
        public string? FindErrand()
        {
            string[] keys = context.Errand == "" ? ["_任务中"] : [$"_任务_{context.Errand}", "_任务中"];
            Host.Current.Random.Shuffle(keys);
            return Find(keys);
        }

        /// <summary>
        /// Words about somebody dear to the speaker stand between the stranger's lines and the
        /// general ones. They are tried only when there is a name to put in, and only under the
        /// plain relation, without 一般 to fall back on.
        /// </summary>
        public string? FindPlain() =>
            FindUnknown("") ?? (context.Friend == "" ? null : Line("_关系", plain)) ?? FindKnown("");

        string? FindUnknown(string key) => FirstLine(key + Unknown, unknown);
        string? FindKnown(string key) => FirstLine(key, [plain]);

        string? FirstLine(string key, string[] relations) =>
            WithUsual(relations).Select(relation => Line(key, relation)).FirstOrDefault(line => line != null);

        /// <summary>
        /// Distinct matters for neutral speakers, whose list holds 一般 already and would otherwise
        /// be searched twice for it.
        /// </summary>
        IEnumerable<string> WithUsual(string[] relations) => context.IsStrong ? relations : relations.Append("一般").Distinct();

        string? Line(string key, string relation) =>
            TalkTable.I.Find(context.Type + key, relation, context.IsMale, context.IsToMale);
    }
}
