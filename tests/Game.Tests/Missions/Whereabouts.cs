/*
 * Gives mission tests one shared check that a mission's goal can be reached and is marked on the
 * map. Check makes the mission the only current one and accepts it, then runs CheckNow both before
 * and after MissionPlaces.Restore, so a restore must keep everything that acceptance set up.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Missions;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Missions;

static class Whereabouts
{
    /// <summary>Whoever takes the mission on can walk to its goal, where its sign and its place stand, also after a load.</summary>
    public static void Check(MissionBase mission)
    {
        GameData.I.currentMissions = [mission];
        mission.OnAcectp();
        CheckNow(mission);

        MissionPlaces.Restore();
        CheckNow(mission);
    }

    static void CheckNow(MissionBase mission)
    {
        Assert.Equal([mission], GameData.I.currentMissions);
        if (!mission.HasDistance()) return;
        // A default baseLoc falls back to the player's position. No path is demanded when the goal
        // is the starting point itself.
        var home = mission.baseLoc == default ? GameData.I.currentPos : mission.baseLoc;
        if (mission.GetLoc() != home) Assert.NotEmpty(WorldMap.Instance.Astar.FindPath(home, mission.GetLoc()));
        AdventureSignManager.Instance.Refresh();
        Assert.Equal(mission.showSign, AdventureSignManager.Instance.HasAdventureSign(mission.GetLoc()));
        if (mission is not IBoundInteractionMission bound) return;
        var place = GameData.World.FindInteractionBySncCode(bound.BoundInteractionSncCode)!;
        Assert.Equal(mission.targetLoc, place.currentPos);
        Assert.Same(mission, MissionPlaces.MissionOf(place));
    }
}
