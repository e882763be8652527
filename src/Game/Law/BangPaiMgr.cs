namespace Canglan.Game.Law;

/// <summary>Stands over the gangs of the world.</summary>
public static partial class BangPaiMgr
{
    /// <summary>A gang that has been wiped out isn't among them any more.</summary>
    public static List<BangPaiData> allBangPai => GameData.I.bangPaiSaveData.allBangPai;

    /// <summary>Gang by gang, each from its leader down.</summary>
    public static IEnumerable<BangPaiMember> AllMembers => allBangPai.SelectMany(gang => gang.GetAllMembers());

    /// <summary>A new world gets its gangs, and so does an old one that has none.</summary>
    public static void InitBangPaiSystem()
    {
        if (allBangPai.Count == 0) BangPaiWorldSpawner.GenerateBangPai();
        GameData.World.EnsureAreaInfoForBangPai(allBangPai);
        foreach (var member in AllMembers) member.EnsureRevealed();
        RefreshSigns();
    }

    /// <summary>Counts the people on the map anew.</summary>
    public static void RefreshSigns() => WorldUiManager.Instance.ShowCharactetSigns(CharacterMgr.Instance.characterPos);

    public static BangPaiMember? FindMemberByCharacterId(string id) =>
        id == "" ? null : AllMembers.FirstOrDefault(member => member.characterEntity?.characterId == id);

    public static CharacterBehavior? GetMemberBehaviorByCharacterId(string id) => FindMemberByCharacterId(id)?.Behavior;

    /// <summary>A gang whose people are all dead in the same month doesn't come back.</summary>
    public static void CheckBangPaiDestroyed(BangPaiData gang)
    {
        if (!gang.GetAllMembers().TrueForAll(member => member.hasDead)) return;
        allBangPai.Remove(gang);
        Host.Current.Log.Message($"[帮派系统] 帮派 {gang.bangPaiName} 被完全消灭！");
    }

    /// <summary>The player knows from now on what somebody is.</summary>
    public static void HandleMemberFound(BangPaiMember member)
    {
        var gang = member.bangPaiData;
        if (!gang.foundMemberIds.Contains(member.memberId)) gang.foundMemberIds.Add(member.memberId);
        member.EnsureRevealed();
    }
}
