namespace Canglan.Game.Missions;

/// <summary>
/// Finds ground for what missions lead to, and keeps a mission's own place on the map, also after a load. The mission's target is
/// always where the place stands.
/// </summary>
public static class MissionPlaces
{
    const int Draws = 1000;

    /// How far from its home a place may move at least.
    const int LeastRange = 3;

    static WorldData World => GameData.World;

    /// <summary>Free ground that can be reached on foot from the mission's home: around it, or else anywhere.</summary>
    public static Loc? PickGround(Loc home, int range)
    {
        range = Math.Max(1, range);
        return Draw(home, range, Draws).Concat(Square(home, range)).Concat(Land())
            .Where(loc => World.IsEmpty(loc) && IsReachable(home, loc)).Cast<Loc?>().FirstOrDefault();
    }

    public static bool IsReachable(Loc home, Loc loc) =>
        MapData.I.GetCell(home, Direction.None)?.pathArea is null or "" || MapData.I[loc].pathArea == MapData.I[home].pathArea;

    /// <summary>Random cells around a centre, of which some may lie beyond the edge.</summary>
    public static IEnumerable<Loc> Draw(Loc centre, int range, int draws)
    {
        for (var i = 0; i < draws; i++) yield return new(centre.x + Offset(), centre.y + Offset());

        int Offset() => Host.Current.Random.Next(-range, range);
    }

    public static IEnumerable<Loc> Land() => MapData.I.cellData.Cast<CellData>().Select(cell => cell.index);

    /// <summary>On acceptance. False when the mission leads to a place, and there is no room for one.</summary>
    public static bool Put(MissionBase mission)
    {
        if (mission is not IBoundInteractionMission { BoundInteractionSncCode: "" } bound) return true;
        if (bound.PickGround(mission) is not { } ground || bound.RestorePlace(null) is not { } place) return false;
        PutAt(ground, mission, bound, place);
        return true;
    }

    /// <summary>After a load every mission finds its place again, or gets a new one.</summary>
    public static void Restore()
    {
        foreach (var mission in GameData.I.currentMissions)
        {
            if (mission is IBoundInteractionMission bound && bound.RestorePlace(Find(mission, bound)) is { } place)
                PutAt(FindGroundAgain(mission, place), mission, bound, place);
        }
    }

    /// <summary>The mission that a place belongs to.</summary>
    public static MissionBase? MissionOf(InteractionData place) =>
        GameData.I.currentMissions.Find(mission => mission.OnCheckMission(place.sncCode));

    static void PutAt(Loc ground, MissionBase mission, IBoundInteractionMission bound, InteractionData place)
    {
        if (bound.BoundInteractionSncCode == "")
            bound.BoundInteractionSncCode = place.sncCode != "" ? place.sncCode : Prefix(mission, bound) + Helper.GetSNCCode();
        place.sncCode = bound.BoundInteractionSncCode;
        World.RemoveInteractionIndexBySncCode(place.sncCode);
        place.currentPos = mission.targetLoc = ground;
        World.AddAdventure(place);
    }

    /// A mission that has lost the code of its place knows it by the beginning.
    static InteractionData? Find(MissionBase mission, IBoundInteractionMission bound) =>
        bound.BoundInteractionSncCode is not "" and var code ? World.FindInteractionBySncCode(code)
        : mission.sncCode == "" ? null
        : World.allAdventures.Find(place => place.sncCode.StartsWith(Prefix(mission, bound), StringComparison.Ordinal));

    static string Prefix(MissionBase mission, IBoundInteractionMission bound) => mission.sncCode + bound.PlaceTag;

    static IEnumerable<Loc> Square(Loc centre, int range) =>
        from dx in Enumerable.Range(-range, 2 * range)
        from dy in Enumerable.Range(-range, 2 * range)
        select new Loc(centre.x + dx, centre.y + dy);

    /// <summary>Where the place is now, or else the nearest free ground around the mission's home.</summary>
    static Loc FindGroundAgain(MissionBase mission, InteractionData place)
    {
        var wanted = mission.targetLoc == default ? place.currentPos : mission.targetLoc;
        if (IsFree(wanted)) return wanted;
        var home = mission.baseLoc;
        return WorldData.FindGround(home, Math.Max(LeastRange, mission.range), loc => loc != home && IsFree(loc)) ?? wanted;

        bool IsFree(Loc loc) => WorldData.CanHold(loc)
            && (World.locByAdventure.GetValueOrDefault(loc) is not { } other || other.sncCode == place.sncCode)
            && !GameData.I.currentMissions.Exists(other => other != mission && other.targetLoc == loc);
    }
}
