namespace Canglan.Game.GameFlow;

/// What a loaded world has to have before play goes on.
partial class WorldData
{
    /// How far from its home a mission's place may move at least.
    const int LeastRange = 3;

    /// <summary>Once in each load, when the player and the people are there again.</summary>
    public void LoadInit()
    {
        var before = allAdventures.Count;
        GivePlacesTheirOwnCodes();
        RebuildAdventureLookup();
        Host.Current.Log.Message($"[WorldData] 读档清理locByAdventure完成：清理条目={before - allAdventures.Count}");

        EnsureVillains();
        RegisterActiveWorldActivities();
        RestoreMissionPlaces();
        RefreshSect();
        EnsureAreaInfoForMartialFamilies();
    }

    /// <summary>There are always villains.</summary>
    public void EnsureVillains()
    {
        if (!allSects.Exists(sect => sect.sectName == VillainSect))
            allSects.Add(new() { id = VillainSectId, sectName = VillainSect, sectCreater = "百尺萧", mainWuGong = "掌法" });
    }

    void GivePlacesTheirOwnCodes()
    {
        HashSet<string> known = [""];
        foreach (var place in allAdventures)
        {
            if (!known.Add(place.sncCode)) known.Add(place.sncCode = Helper.GetSNCCode());
        }
    }

    void RegisterActiveWorldActivities()
    {
        foreach (var gathering in sectActivities)
            if (gathering.phase == SectActivityPhase.Active) WorldActivity.RegisterInteraction(gathering);
        foreach (var fair in townActivities)
            if (fair.phase == TownActivityPhase.Active) WorldActivity.RegisterInteraction(fair);
    }

    /// <summary>Every mission that leads to a place of its own finds it on the map.</summary>
    void RestoreMissionPlaces()
    {
        foreach (var mission in GameData.I.currentMissions)
        {
            if (mission is not IBoundInteractionMission { BoundInteractionSncCode: not "" and var code } bound) continue;
            if (bound.RestorePlace(FindInteractionBySncCode(code)) is not { } place) continue;
            RemoveInteractionIndexBySncCode(code);
            place.currentPos = mission.targetLoc = FindGroundFor(mission, place);
            AddAdventure(place);
        }
    }

    /// <summary>Where the place is now, or else the nearest free ground around the mission's home.</summary>
    Loc FindGroundFor(MissionBase mission, InteractionData place)
    {
        var wanted = mission.targetLoc == default ? place.currentPos : mission.targetLoc;
        if (IsFree(wanted)) return wanted;
        var (home, range) = (mission.baseLoc, Math.Max(LeastRange, mission.range));
        return FindGround(home, range, loc => loc != home && IsFree(loc)) ?? wanted;

        bool IsFree(Loc loc) => CanHold(loc) && !locByAdventure.ContainsKey(loc)
            && !GameData.I.currentMissions.Exists(other => other != mission && other.targetLoc == loc);
    }
}
