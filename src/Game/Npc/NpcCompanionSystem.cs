namespace Canglan.Game.Npc;

/// <summary>Who travels with whom.</summary>
public static class NpcCompanionSystem
{
    const int MaxGroupSize = 3, MaxMeetWaitRounds = 4;

    static List<NpcCompanionGroup> Groups => GameData.World.npcCompanionGroups;

    public static NpcCompanionGroup? FindGroupByMemberId(string memberId) =>
        Groups.Find(group => group.memberIds.Contains(memberId));

    /// <summary>Binds a bodyguard to a merchant for good; false when either can't or the follower already has company.</summary>
    public static bool CreateFixedGroup(CharacterBehavior leader, CharacterBehavior follower)
    {
        var (leaderId, followerId) = (leader.character.characterId, follower.character.characterId);
        if (leader == follower || leader.IsInPrison() || follower.IsInPrison()) return false;
        if (FindGroupByMemberId(followerId) != null) return false;

        var group = FindGroupByMemberId(leaderId);
        if (group == null)
        {
            group = new()
            {
                groupId = Helper.GetSNCCode(),
                leaderId = leaderId,
                memberIds = [leaderId],
                meetLoc = leader.currentPos,
            };
            Groups.Add(group);
        }
        if (group.memberIds.Count >= MaxGroupSize) return false;

        group.memberIds.Add(followerId);
        group.state = NpcCompanionGroupState.Active;
        (group.waitRounds, group.waitTimeout) = (0, MaxMeetWaitRounds);
        if (group.formedRound < 1) group.formedRound = GameData.I.roundCount;

        leader.companionGroupId = follower.companionGroupId = group.groupId;
        leader.hasEvent = false;
        follower.hasEvent = true;
        follower.moveIntent = MoveIntent.Companion;
        follower.hasMoveTarget = false;
        return true;
    }
}
