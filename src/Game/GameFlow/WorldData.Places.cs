namespace Canglan.Game.GameFlow;

/// The places on the map that the player can enter: at most one on each cell.
partial class WorldData
{
    const int InteractionPickRetryLimit = 3;

    /// <summary>Puts a place on the map, near its cell if nothing can stand there. Another place on that cell goes.</summary>
    public void AddAdventure(InteractionData place)
    {
        if (place.sncCode == "") place.sncCode = Helper.GetSNCCode();
        if (!CanHold(place.currentPos))
        {
            var anywhere = Math.Max(MapData.I.Width, MapData.I.Height);
            if (FindGround(place.currentPos, anywhere, loc => CanHold(loc) && !locByAdventure.ContainsKey(loc)) is not { } ground)
            {
                Host.Current.Log.Warning($"[WorldData] 交互点落位失败，跳过写入：snc={place.sncCode} pos={place.currentPos}");
                return;
            }
            place.currentPos = ground;
        }
        if (locByAdventure.GetValueOrDefault(place.currentPos) is { } other && other.sncCode != place.sncCode)
            allAdventures.Remove(other);
        var known = allAdventures.FindIndex(listed => listed.sncCode == place.sncCode);
        if (known < 0) allAdventures.Add(place);
        else allAdventures[known] = place;
        locByAdventure[place.currentPos] = place;
    }

    public void RemoveAdv(InteractionData place)
    {
        var index = allAdventures.FindIndex(listed => listed.sncCode == place.sncCode);
        if (index >= 0) allAdventures.RemoveAt(index);
        RemoveInteractionIndexBySncCode(place.sncCode);
    }

    /// <summary>Frees every cell that holds this place; the place itself stays in the list.</summary>
    public void RemoveInteractionIndexBySncCode(string code)
    {
        foreach (var (loc, place) in locByAdventure.ToArray())
            if (place.sncCode == code) locByAdventure.Remove(loc);
    }

    public InteractionData? FindInteractionBySncCode(string code) => allAdventures.Find(place => place.sncCode == code);

    public InteractionData? TryGetInteractionAt(Loc loc) =>
        locByAdventure.GetValueOrDefault(loc) ?? allAdventures.Find(place => place.currentPos == loc && !place.IsOver);

    /// <summary>Something can be entered here, or a mission leads here.</summary>
    public bool HasAvdenture(Loc loc) => locByAdventure.ContainsKey(loc) || IsMissionTarget(loc);

    /// <summary>Free ground, where a new place could be.</summary>
    public bool IsEmpty(Loc loc) => CanHold(loc) && !IsInteractionOccupied(loc);

    public bool IsInteractionOccupied(Loc loc) =>
        locByAdventure.ContainsKey(loc) || IsMissionTarget(loc)
        || allAdventures.Exists(place => place.currentPos == loc)
        || townActivities.Exists(fair => fair.targetLoc == loc)
        || sectActivities.Exists(gathering => gathering.targetLoc == loc);

    /// <summary>None when a few random cells were all blocked, built on or taken.</summary>
    public Loc? TryPickRandomInteractionLoc()
    {
        var (map, random) = (MapData.I, Host.Current.Random);
        for (var i = 0; i < InteractionPickRetryLimit; i++)
        {
            var loc = new Loc(random.Next(map.Width), random.Next(map.Height));
            if (IsEmpty(loc)) return loc;
        }
        return null;
    }

    /// <summary>Indexes all places by cell. Those that stand where nothing can stand, or behind another, are gone.</summary>
    public void RebuildAdventureLookup()
    {
        locByAdventure.Clear();
        allAdventures.RemoveAll(place => !CanHold(place.currentPos)
            || (!place.IsOver && !locByAdventure.TryAdd(place.currentPos, place)));
    }

    static bool IsMissionTarget(Loc loc) => GameData.I.currentMissions.Exists(mission => mission.targetLoc == loc);

    /// <summary>Open ground: something could stand there.</summary>
    public static bool CanHold(Loc loc) => MapData.I.GetCell(loc, Direction.None) is { IsBlock: false, IsInTown: false };

    /// <summary>The nearest such cell, in growing squares.</summary>
    public static Loc? FindGround(Loc start, int range, Predicate<Loc> isFree)
    {
        for (var r = 0; r <= range; r++)
            for (var dx = -r; dx <= r; dx++)
                for (var dy = -r; dy <= r; dy += Math.Abs(dx) == r ? 1 : 2 * r)
                {
                    var loc = new Loc(start.x + dx, start.y + dy);
                    if (isFree(loc)) return loc;
                }
        return null;
    }
}
