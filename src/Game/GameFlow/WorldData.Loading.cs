/*
 * Repairs and completes a world after loading, in an order that matters. LoadInit first makes the
 * codes of places unique and rebuilds their lookup, and only then restores what is built on the
 * places. Villains are ensured before RefreshSect, so that their sect is indexed with the others.
 */
namespace Canglan.Game.GameFlow;

/// What a loaded world has to have before play goes on.
partial class WorldData
{
    /// <summary>Once in each load, when the player and the people are there again.</summary>
    public void LoadInit()
    {
        // Taken before the rebuild, so that the log can tell how many places it removed.
        var before = allAdventures.Count;
        GivePlacesTheirOwnCodes();
        RebuildAdventureLookup();
        Host.Current.Log.Message($"[WorldData] 读档清理locByAdventure完成：清理条目={before - allAdventures.Count}");

        EnsureVillains();
        RegisterActiveWorldActivities();
        MissionPlaces.Restore();
        foreach (var den in allAdventures.OfType<AdventureData>()) den.Measure();
        RefreshSect();
        EnsureAreaInfoForMartialFamilies();
        // Only cities without a mission get new ones; the others keep what was saved.
        foreach (var city in cityDatas.Values.Where(city => city.allMissions.Count == 0)) city.RefreshMission();
    }

    /// <summary>There are always villains.</summary>
    public void EnsureVillains()
    {
        if (!allSects.Exists(sect => sect.sectName == VillainSect))
            allSects.Add(new() { id = VillainSectId, sectName = VillainSect, sectCreater = "百尺萧", mainWuGong = "掌法" });
    }

    /// <summary>
    /// The first place with a code keeps it and a later one with the same code gets a new one: A,
    /// B, A becomes A, B and a fresh code. The fresh code is noted as well, so a later place that
    /// holds it is also changed.
    /// </summary>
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
        foreach (var activity in sectActivities.Concat<WorldActivityData>(townActivities))
            if (activity.IsOpen) WorldActivity.RegisterInteraction(activity);
    }
}
