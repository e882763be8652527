namespace Canglan.Game.World;

/// The tavern's board. An empty one would be a sad sight, so notices come after those that are taken.
partial class CityData
{
    const int FullBoard = 16, Around = 6, FarOut = 45;

    [IgnoreMember] public bool IsTownOrVillage => type is CellData.Town or CellData.Village;

    /// <summary>Takes everything down and puts up new notices.</summary>
    public void RefreshMission()
    {
        allMissions.Clear();
        GenerateMissionBatch(Helper.Between(1, FullBoard));
    }

    public void GenerateMissionBatch(int targetAmount)
    {
        var full = allMissions.Count + targetAmount;
        for (var attempts = Math.Max(8, 8 * targetAmount); attempts > 0 && allMissions.Count < full; attempts--)
            RandomGenereateMission();
    }

    /// <summary>Adds a notice of any kind. Now and then none can be made.</summary>
    public void RandomGenereateMission()
    {
        if (MissionKinds().ToArray().Random()!() is { } mission) allMissions.Add(mission);
    }

    /// <summary>Every two years somebody needs something again.</summary>
    public void RefillMissionPoolByTwoYear()
    {
        if (IsTownOrVillage) GenerateMissionBatch(Helper.Between(8, 12) - allMissions.Count);
    }

    public void RemoveMissionAndEnsureBarSupply(MissionData mission)
    {
        allMissions.Remove(mission);
        if (allMissions.Count == 0) GenerateMissionBatch(1);
    }

    IEnumerable<Func<MissionData?>> MissionKinds()
    {
        var (ladder, title) = (LevelByAdventure.Instance, GameData.Player.title);
        yield return () => MissionMgr.Generate(ladder.GetTitle(ladder.GetIndex(title) + Helper.Between(-1, 1)), loc, Around);
        yield return AskForGoods;
        yield return () => MissionMgr.GenerateCarrireMission(cityId);
        yield return () => MissionMgr.GenerateProtectMission(cityId);
        yield return () => MissionMgr.GenerateFight(ladder.GetRandomTiTle_Add1(title), loc, FarOut);
        foreach (var camp in (CampMissionType[])[CampMissionType.Infiltrate, CampMissionType.Raid])
            if (CanGenerateCampMissionType(camp)) yield return () => MissionMgr.GenerateCampMission(loc, Around, camp);
    }

    /// One of each at a time, and not out in the wilds.
    bool CanGenerateCampMissionType(CampMissionType camp) =>
        IsTownOrVillage && !allMissions.Exists(mission => mission is CampMissionData held && held.campMissionType == camp);

    RequireMissionData? AskForGoods()
    {
        var grade = (Rarity)Math.Min(RarityHelper.GetRarityByTitle(GameData.Player.title), (int)Rarity.ErPin);
        var goods = ItemAssetMgr.Instance.missionItemByRarity.GetValueOrDefault(grade, []).Random();
        return goods == null ? null : MissionMgr.Generate(goods.itemID, grade < Rarity.SanPin ? 60 : 80, loc, Around);
    }
}
