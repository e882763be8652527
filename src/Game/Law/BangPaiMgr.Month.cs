namespace Canglan.Game.Law;

/// The gangs' month.
partial class BangPaiMgr
{
    /// <summary>They walk their rounds or serve their time; then the dead are back.</summary>
    public static void OnNewRound()
    {
        var hasChanged = false;
        foreach (var member in AllMembers.ToArray()) hasChanged |= PassMonth(member);
        foreach (var member in AllMembers.Where(member => member.hasDead))
        {
            if (!member.ProcessRespawn(BangPaiWorldSpawner.GetRandomValidLocation())) continue;
            hasChanged = true;
            member.Note(BangPaiMember.IsBack);
            Host.Current.Log.Message($"[帮派系统] 帮派成员 {member.memberName} 已复活");
        }
        if (hasChanged) RefreshSigns();
    }

    static bool PassMonth(BangPaiMember member)
    {
        if (member.Behavior is { } person)
        {
            person.LiveOn();
            if (GameData.World.TryHandleNpcPrisonRound(person)) return !person.IsInPrison();
        }
        var hasMoved = member.ProcessMovement();
        if (member.IsAbout) member.Note(BangPaiMember.Walks);
        return hasMoved;
    }
}
