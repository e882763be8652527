namespace Canglan.Game.GameFlow;

/// Where factions are at home, and which sects are enemies.
partial class WorldData
{
    /// <summary>Indexes the sects and gives each a home and an enemy, if it has none.</summary>
    public void RefreshSect() => throw new NotImplementedException();

    public void EnsureAreaInfoForMartialFamilies() => throw new NotImplementedException();
    public void EnsureAreaInfoForBangPai(List<BangPaiData> gangs) => throw new NotImplementedException();
}
