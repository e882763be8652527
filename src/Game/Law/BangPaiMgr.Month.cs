namespace Canglan.Game.Law;

/// The gangs' month.
partial class BangPaiMgr
{
    /// <summary>They walk their rounds or serve their time; then the dead are back.</summary>
    public static void OnNewRound()
    {
        foreach (var member in AllMembers.ToArray()) PassMonth(member);
        foreach (var member in AllMembers.Where(member => member.hasDead))
        {
            if (!member.ProcessRespawn(BangPaiWorldSpawner.GetRandomValidLocation())) continue;
            member.Note(BangPaiMember.IsBack);
            Host.Current.Log.Message($"[帮派系统] 帮派成员 {member.memberName} 已复活");
        }
        RefreshSigns();     // nobody moves after them, and fairs have called many together
    }

    static void PassMonth(BangPaiMember member)
    {
        if (member.Behavior is { } person)
        {
            person.LiveOn();
            if (GameData.World.TryHandleNpcPrisonRound(person)) return;
        }
        member.ProcessMovement();
        if (member.IsAbout) member.Note(BangPaiMember.Walks);
    }
}
