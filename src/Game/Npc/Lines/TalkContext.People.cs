/*
 * Gathers what a speaker could talk about into a new TalkContext, read from the character, the
 * world and the running missions. Of is the entry and the other methods each supply one part of
 * it. Whatever doesn't apply becomes null or an empty string, and the topic lists in BehaviorMgr
 * close their entries by exactly these values. Friend and family member are drawn at random, so
 * two contexts for the same speaker can differ.
 */
namespace Canglan.Game.Npc;

/// What is true of somebody at this moment.
partial record TalkContext
{
    const int NamedCompanions = 2, MostDraws = 10;

    public static TalkContext Of(string type, CharacterBehavior speaker)
    {
        var (character, id, player) = (speaker.character, speaker.character.characterId, GameData.Player);
        var sect = GameData.World.GetSectById(character.menPaiID);
        // Only this way of making a context sets the favour and the other extras. One made from
        // the four values alone keeps a favour of -1 and has no errand, sect or company, which
        // leaves it few topics.
        return new(type, character.gender, player.gender, character.RelationWithPlayer)
        {
            Favour = character.renQingToPlayer,
            Errand = ErrandFor(id),
            Sect = sect?.sectName ?? "",
            LeadsSect = sect?.currentLeaderID == id,
            Friend = NameOf(character.allRelations.Random()),
            IsRanked = CharacterMgr.Instance.TryGetRankIndex(character, out _),
            Activity = FairOf(id) ?? GatheringOf(speaker),
            Family = FamilyOf(character),
            Companions = NpcCompanionSystem.IsActiveCompanion(id)
                ? NpcCompanionSystem.GetActiveCompanionMemberNames(id, NamedCompanions)
                : null,
        };
    }

    /// <summary>
    /// A null id and one that belongs to nobody both give an empty name, so callers need no check
    /// of their own.
    /// </summary>
    static string NameOf(string? id) => id == null ? "" : CharacterMgr.Instance.GetCharacterById(id)?.GetName() ?? "";

    /// <summary>
    /// The first mission aimed at this person counts. Null means no errand, while an empty key
    /// would still open the common errand topic.
    /// </summary>
    static string? ErrandFor(string id) =>
        GameData.I.currentMissions.OfType<CharacterMission>().FirstOrDefault(errand => errand.targetCharacterSnc == id)?.TalkKey;

    /// <summary>
    /// Goes by the list of participants, not by where the speaker stands. Of asks here first, so
    /// even a fair that hasn't opened hides a sect gathering under way. The first argument becomes
    /// part of the topic key, as in _活动_城镇_进行, and must match the talk table.
    /// </summary>
    static ActivityTalkContext? FairOf(string id)
    {
        var fairs = GameData.World.townActivities.Where(fair => fair.participantIds.Contains(id));
        return Best(fairs) is { } best
            ? new(best.isVillage ? "村庄" : "城镇", best.IsOpen, best.activityName, best.placeName, best.cityName)
            : null;
    }

    static ActivityTalkContext? GatheringOf(CharacterBehavior speaker)
    {
        // The && binds first: either the gathering belongs to the speaker's current sect, or the
        // speaker stands at its place. The test for an empty id keeps people without a sect from
        // matching a gathering without one.
        var gatherings = GameData.World.sectActivities.Where(gathering =>
            gathering.sectId != "" && gathering.sectId == speaker.currentMenPaiID || gathering.targetLoc == speaker.currentPos);
        return Best(gatherings) is { } best
            ? new("门派", best.IsOpen, best.activityName, best.placeName, best.sectName)
            : null;
    }

    /// What is going on already, and of that whatever lasts longest.
    static T? Best<T>(IEnumerable<T> activities) where T : WorldActivityData =>
        activities.OrderByDescending(activity => activity.IsOpen).ThenByDescending(activity => activity.endRound).FirstOrDefault();

    /// <summary>
    /// Null for people without a family or with an id that no family has. The relative is drawn up
    /// to ten times, passing over the speaker and anybody without a name; the limit ends the loop
    /// for a family of one, and the name then stays empty.
    /// </summary>
    static FamilyTalkContext? FamilyOf(Character speaker)
    {
        var id = FamilyCharacterHelper.GetFamilyId(speaker);
        if (id == "" || GameData.World.martialFamilies.Find(family => family.familyId == id) is not { } family) return null;
        var relative = "";
        for (var draws = 0; draws < MostDraws && relative == ""; draws++)
            if (family.memberCharacterIds.Random() is { } member && member != speaker.characterId) relative = NameOf(member);
        return new(family.familyName, family.familyGongFaPrefix, family.leaderName, family.leaderRoleTitle, relative,
            family.leaderCharacterId == speaker.characterId);
    }
}
