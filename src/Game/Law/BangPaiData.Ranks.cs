namespace Canglan.Game.Law;

/// How the fall of one rank brings the next one out.
partial class BangPaiData
{
    /// <summary>Lets those come out who stand above a member who has fallen, if there is nobody left between them.</summary>
    public void UnlockAbove(BangPaiMember fallen)
    {
        if (fallen.type == BangPaiCharacterType.Member) LinkedTouMu(fallen).ForEach(Unlock);
        for (var i = 0; i < zeiShou.Count; i++)
            if (GetTouMuIndicesForZeiShouIndex(i).All(place => toumu.ElementAtOrDefault(place)?.hasDead == true)) Unlock(zeiShou[i]);
        if (leader != null && zeiShou.Count > 0 && zeiShou.All(member => member.hasDead)) Unlock(leader);
    }

    /// <summary>Those whom somebody obeys, and gives away when the player beats him.</summary>
    public List<BangPaiMember> GetRankAbove(BangPaiMember member) => member.type switch
    {
        BangPaiCharacterType.Member => LinkedTouMu(member),
        BangPaiCharacterType.TouMu => zeiShou,
        BangPaiCharacterType.ZeiShou when leader != null => [leader],
        _ => [],
    };

    /// <summary>For the log.</summary>
    public string GetUnlockStatusDesc()
    {
        var above = leader switch { null or { hasDead: true } => "已死亡", { hasSpawnedInWorld: true } => "已解锁", _ => "待解锁" };
        return $"[成员: {members.Count(IsOut)}存活/{members.Count(member => member.hasDead)}已消灭] "
            + $"[头目: {toumu.Count(IsUnlocked)}已解锁/{toumu.Count(IsLocked)}待解锁] "
            + $"[贼首: {zeiShou.Count(IsUnlocked)}已解锁/{zeiShou.Count(IsLocked)}待解锁] [帮主: {above}]";

        static bool IsUnlocked(BangPaiMember member) => member.hasSpawnedInWorld;
        static bool IsLocked(BangPaiMember member) => member is { hasSpawnedInWorld: false, hasDead: false };
        static bool IsOut(BangPaiMember member) => member is { hasSpawnedInWorld: true, hasDead: false };
    }

    List<BangPaiMember> LinkedTouMu(BangPaiMember member) =>
        [.. GetTouMuIndicesForMemberIndex(members.IndexOf(member)).Where(place => place < toumu.Count).Select(place => toumu[place])];

    static void Unlock(BangPaiMember member)
    {
        if (member.hasSpawnedInWorld) return;
        member.hasSpawnedInWorld = true;
        Host.Current.Log.Message($"[帮派系统] 解锁{BangPaiCharacter.GetBangPaiTitleText(member.type)}: {member.memberName}");
    }
}
