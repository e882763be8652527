/*
 * Keeps the groups of people who travel together, and answers the game's questions about them.
 * Most queries go through FindActiveGroup, which ignores groups still gathering, and FreeMembers,
 * which leaves out prisoners. Fixed groups of merchant and bodyguards are made here and start out
 * Active, while the others first have to meet. BreakUp ends a group: it starts the members'
 * cooldowns and clears their movement fields, but refuses a fixed group. Groups and cooldowns are
 * read from the world data on each access, so nothing is cached here.
 */
using System.Diagnostics.CodeAnalysis;
using Canglan.Game.DevTools;

namespace Canglan.Game.Npc;

/// <summary>Who travels with whom.</summary>
public static partial class NpcCompanionSystem
{
    const int MaxGroupSize = 3, MaxMeetWaitRounds = 4;
    const int MinCompanionCooldownMonths = 10, MaxCompanionCooldownMonths = 20;

    static List<NpcCompanionGroup> Groups => GameData.World.npcCompanionGroups;
    /// <summary>
    /// Maps a person's id to the month in which their cooldown ends, not to the months left.
    /// </summary>
    static OrderedDictionary<string, int> Cooldowns => GameData.World.npcCompanionCooldownById;
    static int Month => GameData.I.roundCount;

    public static NpcCompanionGroup? FindGroupByMemberId(string memberId) =>
        Groups.Find(group => group.memberIds.Contains(memberId));

    /// <summary>They are on the road with others, not only on the way to them.</summary>
    public static bool IsActiveCompanion(string memberId) =>
        FindActiveGroup(memberId) is { } group && FreeMembers(group).Any(member => member.character.characterId == memberId);

    /// <summary>
    /// False without an active group, without a leader to be found, or when the leader is jailed.
    /// In the last case the out value is still set, so callers must go by the result.
    /// </summary>
    public static bool TryGetActiveCompanionLeader(string memberId, [NotNullWhen(true)] out CharacterBehavior? leader)
    {
        leader = FindActiveGroup(memberId) is { } group ? Find(group.leaderId) : null;
        return leader?.IsInPrison() == false;
    }

    /// <summary>The others of a group on the road; empty for anybody else.</summary>
    public static List<CharacterBehavior> GetActiveCompanionMembers(string memberId) => FindActiveGroup(memberId) is { } group
        ? [.. FreeMembers(group).Where(member => member.character.characterId != memberId)]
        : [];

    /// <summary>All names, or the first few.</summary>
    public static List<string> GetActiveCompanionMemberNames(string memberId, int maxCount = 0) =>
        [.. GetActiveCompanionMembers(memberId).Select(member => member.GetName()).Take(maxCount > 0 ? maxCount : MaxGroupSize)];

    /// <summary>Whom one has to fight to fight this person.</summary>
    public static List<Character> GetCompanionCombatEnemies(CharacterBehavior target) =>
        [target.character, .. GetActiveCompanionMembers(target.character.characterId).Select(member => member.character)];

    /// <summary>Months until they want company again.</summary>
    public static int GetCompanionCooldownLeft(string memberId)
    {
        if (!Cooldowns.TryGetValue(memberId, out var until)) return 0;
        // Expired entries are cleared when somebody asks. An end in month 30 gives 5 in month 25;
        // in month 30 the entry goes and the answer is 0.
        if (until <= Month) Cooldowns.Remove(memberId);
        return Math.Max(0, until - Month);
    }

    /// <summary>In percent, before <see cref="CompanionSearch"/> multiplies it.</summary>
    public static int GetStartCompanionChance(Character character) =>
        FamilyCharacterHelper.GetFamily(character) is { } family ? family.leaderCharacterId == character.characterId ? 25 : 10
        : character.menPaiID != "" ? 10
        : 2;

    /// <summary>Binds a bodyguard to a merchant for good; false when either can't or the follower already has company.</summary>
    public static bool CreateFixedGroup(CharacterBehavior leader, CharacterBehavior follower)
    {
        var (leaderId, followerId) = (leader.character.characterId, follower.character.characterId);
        if (leader == follower || leader.IsInPrison() || follower.IsInPrison()) return false;
        // Only the follower must be without company; a leader may bring a group along, which then
        // takes the follower in.
        if (FindGroupByMemberId(followerId) != null) return false;

        var group = FindGroupByMemberId(leaderId);
        if (group == null) Groups.Add(group = NewGroup(leader));
        // A new group holds just its leader, so this can only refuse a group that existed before,
        // once it has three members.
        if (group.memberIds.Count >= MaxGroupSize) return false;

        group.memberIds.Add(followerId);
        (group.state, group.waitRounds, group.waitTimeout) = (NpcCompanionGroupState.Active, 0, MaxMeetWaitRounds);
        // A group that was already on the road keeps the month in which it set out.
        if (group.formedRound < 1) group.formedRound = Month;
        // Sets the members' movement fields at once instead of at the next monthly update.
        SetOut(group);
        return true;
    }

    /// <summary>Something has befallen a traveller, and the group goes separate ways. Bodyguards stay with their merchant.</summary>
    public static void CancelGroupForInterrupt(CharacterBehavior target)
    {
        // BreakUp's answer is ignored: a fixed group simply stays as it is.
        if (FindGroupByMemberId(target.character.characterId) is { } group) BreakUp(group);
    }

    /// <summary>A whole group takes flight together; false for whoever is on the road alone.</summary>
    public static bool EscapeActiveGroup(string memberId, int distance)
    {
        const int MostTries = 20;
        if (FindActiveGroup(memberId) is not { } group) return false;
        // The leader decides where to flee from, or the asking member when the leader can't be
        // found. A jailed anchor stops the flight before anybody moves.
        if ((Find(group.leaderId) ?? Find(memberId)) is not { } anchor || anchor.IsInPrison()) return false;
        // Without a refuge the group gathers where the anchor stands, and the flight still counts
        // as done.
        var refuge = anchor.FindRefuge(-distance, distance, MostTries) ?? anchor.currentPos;
        foreach (var member in FreeMembers(group)) member.MoveTo(refuge);
        return true;
    }

    /// <summary>
    /// Null when nobody has this id; callers filter that out or fall back.
    /// </summary>
    static CharacterBehavior? Find(string id) => CharacterMgr.Instance.GetCharacterById(id);

    static NpcCompanionGroup? FindActiveGroup(string memberId) =>
        FindGroupByMemberId(memberId) is { state: NpcCompanionGroupState.Active } group ? group : null;

    /// <summary>
    /// Evaluated anew at each enumeration, so a loop that moves or jails members sees the change.
    /// Ids that lead to nobody are skipped.
    /// </summary>
    static IEnumerable<CharacterBehavior> FreeMembers(NpcCompanionGroup group) =>
        group.memberIds.Select(Find).OfType<CharacterBehavior>().Where(member => !member.IsInPrison());

    /// <summary>
    /// The state stays at its default, MovingToMeet, and formedRound at 0 until the group sets out.
    /// They meet where the leader stands now.
    /// </summary>
    static NpcCompanionGroup NewGroup(CharacterBehavior leader) => new()
    {
        groupId = Helper.GetSNCCode(),
        leaderId = leader.character.characterId,
        memberIds = [leader.character.characterId],
        meetLoc = leader.currentPos,
        waitTimeout = MaxMeetWaitRounds,
    };

    /// <summary>
    /// Writes to the log in character tests only; otherwise it returns before looking up names.
    /// </summary>
    static void Tell(string happened, NpcCompanionGroup group)
    {
        if (!TestMgr.IsCharacterTest) return;
        var names = group.memberIds.Select(id => Find(id)?.GetName());
        Host.Current.Log.Message($"[NPC结伴] {happened}：{string.Join('、', names)} 月={Month}");
    }

    /// A merchant with nobody but bodyguards.
    static bool IsFixed(NpcCompanionGroup group)
    {
        Character[] members = [.. group.memberIds.Select(Find).OfType<CharacterBehavior>().Select(member => member.character)];
        // Any comes first because All is true for an empty list; a group without a merchant is
        // never fixed.
        return members.Any(FunctionalCharacterHelper.IsMerchant)
            && members.All(member => FunctionalCharacterHelper.IsMerchant(member) || member is FunctionalCharacter { IsBodyguard: true });
    }

    /// False for a merchant's company, which stays together.
    static bool BreakUp(NpcCompanionGroup group)
    {
        if (IsFixed(group)) return false;
        Tell("散伙", group);
        // Jailed members are included, unlike in FreeMembers, so that they too lose their tie to
        // the group.
        foreach (var member in group.memberIds.Select(Find).OfType<CharacterBehavior>())
        {
            var until = Month + Helper.Between(MinCompanionCooldownMonths, MaxCompanionCooldownMonths);
            // Keeps the later end: in month 100 a draw of 12 gives 112, but an entry that already
            // runs to 118 stays.
            Cooldowns[member.character.characterId] = Math.Max(until, Cooldowns.GetValueOrDefault(member.character.characterId));
            member.companionGroupId = "";
            (member.hasEvent, member.hasMoveTarget, member.moveIntent) = (false, false, MoveIntent.None);
        }
        // True tells UpdateGroups that the group is gone and needs no further handling.
        return Groups.Remove(group);
    }
}
