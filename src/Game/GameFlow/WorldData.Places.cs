namespace Canglan.Game.GameFlow;

/// The places on the map that the player can enter, and where a new one can be.
partial class WorldData
{
    const int Adventures = 35, InteractionPickRetryLimit = 3;

    /// <summary>Fills the map with adventures, mostly of the player's own strength.</summary>
    public void Init()
    {
        for (var missing = Adventures - allAdventures.Count; missing > 0; missing--) AddRandomAdventure();
    }

    void AddRandomAdventure()
    {
        if (TryPickRandomInteractionLoc() is not { } loc)
        {
            Host.Current.Log.Warning("[WorldData] 未找到可用的副本坐标，跳过本次生成。");
            return;
        }
        var ladder = LevelByAdventure.Instance;
        var place = new AdventureData { advType = InteractionData.TYPE_ADVENTURE, sncCode = Helper.GetSNCCode() };
        place.Init(loc, ladder.GetAdventures(ladder.GetRandomTiTle_1(GameData.Player.title)).Random());
        allAdventures.Add(place);
        locByAdventure.Add(loc, place);
    }

    /// <summary>None when a few random cells were all blocked, built on or taken.</summary>
    Loc? TryPickRandomInteractionLoc()
    {
        var (map, random) = (MapData.I, Host.Current.Random);
        for (var i = 0; i < InteractionPickRetryLimit; i++)
        {
            var cell = map[random.Next(map.Width), random.Next(map.Height)];
            if (!cell.IsBlock && !cell.IsInTown && !IsInteractionOccupied(cell.index)) return cell.index;
        }
        return null;
    }

    bool IsInteractionOccupied(Loc loc) =>
        locByAdventure.ContainsKey(loc) || GameData.I.currentMissions.Exists(mission => mission.targetLoc == loc);
}
