namespace Canglan.Game.GameFlow;

partial class GameData
{
    /// <summary>Once a world is there, new or loaded: it has gangs, and every martial family has one for an enemy.</summary>
    public void InitBangPaiAfterWorldReady()
    {
        BangPaiMgr.InitBangPaiSystem();
        TryAssignMartialFamilyEnemyBangPai();
    }

    /// <summary>Families share an enemy only when there aren't enough gangs.</summary>
    void TryAssignMartialFamilyEnemyBangPai()
    {
        var taken = worldData.martialFamilies.Select(family => family.enemyBangPaiId).ToHashSet();
        foreach (var family in worldData.martialFamilies.Where(family => family.enemyBangPaiId < 0))
        {
            BangPaiData[] free = [.. BangPaiMgr.allBangPai.Where(gang => !taken.Contains(gang.bangPaiID))];
            if ((free.Length > 0 ? free : [.. BangPaiMgr.allBangPai]).Random() is { } gang)
                taken.Add(family.enemyBangPaiId = gang.bangPaiID);
        }
    }
}
