namespace Canglan.Game.GameFlow;

/// Adventures and encounters that turn up by themselves, of about the player's own strength.
partial class WorldData
{
    const int Adventures = 35, Encounters = 5;

    /// <summary>Fills the map of a new world with adventures. A world that has enough places gets none.</summary>
    public void Init() => AddAdventures(Adventures - allAdventures.Count);

    /// <summary>So many months pass without a player: whatever runs out in them is gone.</summary>
    public void Forget(int months)
    {
        allAdventures.RemoveAll(place => place is not SectTreasureQiYuData && place.roundLeft <= months);
        RebuildAdventureLookup();
    }

    /// <summary>Makes up for the adventures that have run out, as far as there is ground for them.</summary>
    public void CheckAdventure()
    {
        RebuildAdventureLookup();
        AddAdventures(Adventures - allAdventures.Count(place => place.advType == InteractionData.TYPE_ADVENTURE));
    }

    /// <summary>New encounters for old. Those that a mission needs stay, and so do a sect's treasures.</summary>
    public void CheckDiscovery()
    {
        allAdventures.RemoveAll(place =>
            place.advType == InteractionData.TYPE_QIYU && place is not SectTreasureQiYuData && !IsMissionBoundInteraction(place));
        RebuildAdventureLookup();
        for (var i = 0; i < Encounters; i++)
        {
            if (TryPickRandomInteractionLoc() is { } loc) AddAdventure(NewEncounter(loc));
            else Host.Current.Log.Warning("[WorldData] 未找到可用的奇遇坐标，跳过本次生成。");
        }
    }

    public bool IsMissionBoundInteraction(InteractionData place) => MissionPlaces.MissionOf(place) != null;

    /// <summary>The grade of new encounters: one above the player's own.</summary>
    public static Rarity GetCurrentDiscoverRariry() =>
        (Rarity)RarityHelper.GetRarityAdd_1((int)CharacterTypeMgr.Instance.GetRarity(GameData.Player.title));

    void AddAdventures(int missing)
    {
        var ladder = LevelByAdventure.Instance;
        for (; missing > 0; missing--)
        {
            if (TryPickRandomInteractionLoc() is not { } loc)
            {
                Host.Current.Log.Warning("[WorldData] 未找到可用的副本坐标，跳过本次生成。");
                continue;
            }
            var place = new AdventureData { advType = InteractionData.TYPE_ADVENTURE, sncCode = Helper.GetSNCCode() };
            place.Init(loc, ladder.GetAdventures(ladder.GetRandomTiTle_1(GameData.Player.title)).Random());
            AddAdventure(place);
        }
    }

    static QiYuData NewEncounter(Loc loc)
    {
        var maze = AdventureAssetMgr.Instance.discoverByRarity[GetCurrentDiscoverRariry()];
        return new()
        {
            advType = InteractionData.TYPE_QIYU,
            advName = Localization.GetStr(maze.id),
            discoverID = maze.id,
            currentPos = loc,
            roundLeft = AdventureData.DEFAULT_ROUND + Host.Current.Random.Next(-5, 8),
        };
    }
}
