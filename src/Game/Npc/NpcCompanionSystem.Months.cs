/*
 * Runs the monthly upkeep of companion groups around the people's turns. OnRoundPrepare drops lost
 * members and moves groups from meeting to travelling, and in some months forms new ones;
 * OnRoundFinalize then brings followers to their leader and rolls for parting. The groups live in
 * the world data, and the members' own movement fields are rewritten to match them. Loops that may
 * break up a group run over a copy, because BreakUp removes it from the list.
 */
namespace Canglan.Game.Npc;

/// What a month brings travellers: they meet, they walk together, and one day they part.
partial class NpcCompanionSystem
{
    const int CompanionCheckIntervalRounds = 12;

    /// <summary>Before the people's turns.</summary>
    public static void OnRoundPrepare()
    {
        CharacterBehavior.hasFightPlayer = CharacterBehavior.hasGift = false;
        Session.I.LetterReceivers.Clear();
        UpdateGroups();
        // Forms groups in months 0, 12, 24 and so on. UpdateGroups goes first, so members of a
        // group it has just dissolved no longer count as taken.
        if (Month % CompanionCheckIntervalRounds == 0) FormGroups();
    }

    /// <summary>At the end of each load, whatever the month.</summary>
    public static void TriggerImmediateCompanionCreateOnLoad()
    {
        UpdateGroups();
        FormGroups();
        CharacterMgr.Instance.RefreshCharacterInWorld();
    }

    /// <summary>After their turns: the others catch up with their leader, and some groups part.</summary>
    public static void OnRoundFinalize()
    {
        foreach (var group in Groups.ToArray())
        {
            if (group.state != NpcCompanionGroupState.Active) continue;
            // Relies on UpdateGroups, which replaced a leader who had dropped out when the month
            // began.
            var place = Find(group.leaderId)!.currentPos;
            foreach (var member in FreeMembers(group)) member.SetCurrentPos(place);
            group.roundInCompanion++;
            if (Helper.GetChance(ChanceToPart(group.roundInCompanion))) BreakUp(group);
        }
    }

    static void FormGroups()
    {
        // Ids that may not be grouped anew: everybody already in a group, and below also the
        // members of gangs.
        var taken = Groups.SelectMany(group => group.memberIds).ToHashSet();
        foreach (var gangster in BangPaiMgr.allBangPai.SelectMany(gang => gang.GetAllMembers()))
            if (gangster.characterEntity is { } character) taken.Add(character.characterId);
        foreach (var members in new CompanionSearch(taken).FindGroups())
        {
            var group = NewGroup(members[0]);
            // NewGroup has already listed the first member as leader, so only the rest are added.
            group.memberIds.AddRange(members.Skip(1).Select(member => member.character.characterId));
            foreach (var member in members) Call(member, group);
            Groups.Add(group);
            Tell("相约", group);
        }
    }

    /// <summary>
    /// Five percent in months 1 to 5, ten in months 6 to 10, and certain from month 96: 5 * (1 + 95
    /// / 5) = 100.
    /// </summary>
    static int ChanceToPart(int months) => Math.Min(100, 5 * (1 + (months - 1) / 5));

    static void UpdateGroups()
    {
        foreach (var group in Groups.ToArray())
        {
            group.memberIds.RemoveAll(HasDroppedOut);
            // A lone merchant's group survives this, since BreakUp refuses it. An empty one is
            // always dissolved, so memberIds[0] below exists.
            if (group.memberIds.Count < 2 && BreakUp(group)) continue;
            if (!group.memberIds.Contains(group.leaderId)) group.leaderId = group.memberIds[0];
            if (group.state == NpcCompanionGroupState.MovingToMeet) Meet(group);
            else SetOut(group);
        }
    }

    /// The dead and the jailed.
    static bool HasDroppedOut(string id)
    {
        if (Find(id) is not { } member) return true;
        if (member.character.health > 0 && !member.IsInPrison()) return false;
        member.companionGroupId = "";
        return true;
    }

    /// They are on the road once all stood at the meeting place when the month began. Nobody waits for ever.
    static void Meet(NpcCompanionGroup group)
    {
        // Listed before anybody moves, so someone who arrives with this month's step still counts
        // as late until the next update.
        CharacterBehavior[] late = [.. FreeMembers(group).Where(member => member.currentPos != group.meetLoc)];
        foreach (var member in FreeMembers(group)) Call(member, group);
        foreach (var member in late) member.SetCurrentPos(MoveAction.StepToward(member.currentPos, group.meetLoc));
        if (late.Length > 0)
        {
            // With a timeout of 4, the fifth month of waiting ends the group.
            if (++group.waitRounds > group.waitTimeout) BreakUp(group);
            return;
        }
        group.state = NpcCompanionGroupState.Active;
        (group.roundInCompanion, group.waitRounds, group.formedRound) = (0, 0, Month);
        Tell("同行", group);
    }

    static void Call(CharacterBehavior member, NpcCompanionGroup group)
    {
        member.companionGroupId = group.groupId;
        (member.hasEvent, member.hasMoveTarget, member.moveTarget) = (true, true, group.meetLoc);
        (member.moveIntent, member.stayRounds) = (MoveIntent.Companion, 0);
    }

    /// The leader goes where they like, and the others follow.
    static void SetOut(NpcCompanionGroup group)
    {
        foreach (var member in FreeMembers(group))
        {
            member.companionGroupId = group.groupId;
            // Followers are bound to the group, while the leader's flag is cleared after Call had
            // set it for the meeting.
            member.hasEvent = member.character.characterId != group.leaderId;
            if (member.hasEvent) (member.moveIntent, member.hasMoveTarget) = (MoveIntent.Companion, false);
        }
    }
}
