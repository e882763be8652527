namespace Canglan.Game.Law;

/// <summary>Stands over the gangs of the world.</summary>
public static class BangPaiMgr
{
    public static List<BangPaiData> allBangPai => GameData.I.bangPaiSaveData.allBangPai;

    public static BangPaiMember? FindMemberByCharacterId(string id) =>
        allBangPai.SelectMany(gang => gang.GetAllMembers()).FirstOrDefault(member => member.characterEntity?.characterId == id);
}
