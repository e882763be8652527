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

    /// <summary>Puts a place on the map, near its cell if nothing can stand there. It takes over from whatever stood there.</summary>
    public void AddAdventure(InteractionData place) => throw new NotImplementedException();

    public void RemoveAdv(InteractionData place) => throw new NotImplementedException();

    /// <summary>Frees every cell that holds this place; the place itself stays in the list.</summary>
    public void RemoveInteractionIndexBySncCode(string code) => throw new NotImplementedException();

    public InteractionData? FindInteractionBySncCode(string code) => throw new NotImplementedException();

    public InteractionData? TryGetInteractionAt(Loc loc) => throw new NotImplementedException();

    /// <summary>Something can be entered here, or a mission leads here.</summary>
    public bool HasAvdenture(Loc loc) => throw new NotImplementedException();

    /// <summary>Free ground, where a new place could be.</summary>
    public bool IsEmpty(Loc loc) => throw new NotImplementedException();

    /// <summary>Indexes all places by cell. Those that stand where nothing can stand, or behind another, are gone.</summary>
    public void RebuildAdventureLookup() => throw new NotImplementedException();

    /// <summary>The player has won through: missions that wanted it are complete, and the place is gone.</summary>
    public void OnAdventureDone(AdventureData place) => throw new NotImplementedException();

    /// <summary>The player has fled or lost: the place is gone.</summary>
    public void OnAdventureExpired(AdventureData place) => throw new NotImplementedException();

    /// <summary>The player has found the prize of a maze.</summary>
    public void OnDiscoveryDone(QiYuData place) => throw new NotImplementedException();

    /// <summary>None when a few random cells were all blocked, built on or taken.</summary>
    public Loc? TryPickRandomInteractionLoc()
    {
        var (map, random) = (MapData.I, Host.Current.Random);
        for (var i = 0; i < InteractionPickRetryLimit; i++)
        {
            var cell = map[random.Next(map.Width), random.Next(map.Height)];
            if (!cell.IsBlock && !cell.IsInTown && !IsInteractionOccupied(cell.index)) return cell.index;
        }
        return null;
    }

    public bool IsInteractionOccupied(Loc loc) =>
        locByAdventure.ContainsKey(loc) || GameData.I.currentMissions.Exists(mission => mission.targetLoc == loc);
}
