/*
 * Chooses the tournament's other fighters from the people who are free to come. Find first tries
 * Invite, which picks by title grade around a strong core and gives null with a reason when it
 * can't fill the places. If the config allows the fallback, FindByScore picks by martial score
 * instead and may return too few. Both seat people through Fill, which tops up one list to
 * NpcParticipantCount.
 */
namespace Canglan.Game.Factions;

/// <summary>Finds those who fight in a tournament beside the player: only people who are free to come.</summary>
static class DaHuiFighters
{
    /// <summary>Null when too few can come, with the reason for the log.</summary>
    public static List<CharacterBehavior>? Find(WuLinDaHuiConfig config, out string reason)
    {
        CharacterBehavior[] people = [.. CharacterMgr.Instance.characters.Where(person => person.IsFreeToCome)];
        var fighters = Invite(people, config, out reason);
        if (fighters != null || !config.AllowLegacyFallbackParticipants) return fighters;
        // The failed invitation's reason is dropped, since the fallback returns a list even when
        // it is short.
        reason = "";
        return FindByScore(people, config);
    }

    /// <summary>By the title on the ladder, whatever their sect or family calls them.</summary>
    static int GradeOf(CharacterBehavior person) =>
        (int)CharacterTypeMgr.Instance.GetRarity(CharacterTitleDisplayHelper.GetColorTitle(person.character));

    static List<CharacterBehavior>? Invite(CharacterBehavior[] people, WuLinDaHuiConfig config, out string reason)
    {
        CharacterBehavior[] invited = [.. people.Where(person => config.Range.Contains(GradeOf(person)))];
        CharacterBehavior[] core = [.. invited.Where(person => GradeOf(person) == config.CoreRarity)];
        reason = invited.Length == 0 ? "参赛候选为空"
            : core.Length < config.MinCoreNpcCount ? $"核心品级不足：{(Rarity)config.CoreRarity}"
            : "";
        if (reason != "") return null;

        // The strongest of the core are seated before chance decides the rest. MinCoreNpcCount
        // must not exceed NpcParticipantCount, or the exact count checked below can't be met.
        List<CharacterBehavior> fighters =
            [.. core.OrderByDescending(person => person.character.WuXue()).Take(config.MinCoreNpcCount)];
        Fill(fighters, invited, config);
        var wider = config.Range.Widened(config.RangeExpandSteps);
        if (fighters.Count < config.NpcParticipantCount)
            Fill(fighters, people.Where(person => wider.Contains(GradeOf(person))), config);
        if (fighters.Count == config.NpcParticipantCount) return fighters;
        reason = "参赛人数不足";
        return null;
    }

    static List<CharacterBehavior> FindByScore(CharacterBehavior[] people, WuLinDaHuiConfig config)
    {
        var (above, below) = config.Scores;
        var scores = people.ToDictionary(person => person, person => person.character.WuXue());
        List<CharacterBehavior> fighters = [];
        Fill(fighters, people.Where(person => scores[person] > above && scores[person] < below), config);
        // With bounds of 100 and 200, a score of 150 is preferred above, 80 gets in only here, and
        // 250 never does.
        Fill(fighters, people.Where(person => scores[person] <= below), config);
        if (fighters.Count < config.NpcParticipantCount)
            Host.Current.Log.Warning($"[WuLinDaHuiData] 旧版大会选手不足，实际人数={fighters.Count}");
        return fighters;
    }

    /// <summary>Takes anybody of them until there are enough.</summary>
    static void Fill(List<CharacterBehavior> fighters, IEnumerable<CharacterBehavior> candidates, WuLinDaHuiConfig config)
    {
        CharacterBehavior[] others = [.. candidates.Except(fighters)];
        Host.Current.Random.Shuffle(others);
        // When the list is full, zero or less is left to take, which adds nobody.
        fighters.AddRange(others.Take(config.NpcParticipantCount - fighters.Count));
    }
}
