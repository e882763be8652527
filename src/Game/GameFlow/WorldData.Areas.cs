namespace Canglan.Game.GameFlow;

/// Where factions are at home, and which sects are enemies. The player's own sect and the villains stay out of it.
partial class WorldData
{
    /// <summary>Indexes the sects and gives each a home and an enemy, if it has none.</summary>
    public void RefreshSect()
    {
        foreach (var sect in allSects) sectById.TryAdd(sect.id, sect);

        var outside = allSects.ToLookup(sect => sect.sectName == VillainSect || sect.id == GameData.I.sect?.id);
        foreach (var sect in outside[true]) sect.areaDataInfo = new() { areaName = "" };
        IFaction.EnsureHomes([.. outside[false]]);
        IRival.EnsureEnemies(outside[false], "[门派敌对] 门派");
    }

    public void EnsureAreaInfoForMartialFamilies() => IFaction.EnsureHomes(martialFamilies);
    public void EnsureAreaInfoForBangPai(List<BangPaiData> gangs) => IFaction.EnsureHomes(gangs);
}
