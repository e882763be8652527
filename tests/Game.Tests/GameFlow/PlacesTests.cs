/*
 * Tests how WorldData keeps its places. They are held twice, in the list allAdventures and by cell
 * in locByAdventure, and adding, removing and the passing of months must keep both in step.
 * Missions come in because a place whose code a mission names is spared when others go.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Missions;
using Canglan.Game.World;

namespace Canglan.Game.Tests.GameFlow;

/// Places to enter, on a land of nine by nine cells with a town in its middle.
public class PlacesTests : GameTest
{
    static readonly Loc town = new(4, 4), ground = new(1, 1);

    readonly WorldData world;

    public PlacesTests()
    {
        MapData.I.CreateNew(9, 9);
        MapData.I[town].type = CellData.Town;
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID, title = "习武布衣" } };
        // Taken only after the new life is set, as it belongs to that life.
        world = GameData.World;
    }

    [Fact]
    public void OneCellHoldsOnePlaceAndNothingStandsInATown()
    {
        var (first, second, inTown) = (Encounter("甲", ground), Encounter("乙", ground), Encounter("丙", town));
        // The second takes the cell from the first, and the one meant for the town is moved to
        // ground nearby.
        foreach (var place in new[] { first, second, inTown }) world.AddAdventure(place);

        Assert.Equal([second, inTown], world.allAdventures);
        Assert.Equal(new(3, 3), inTown.currentPos);   // the nearest ground, from the south-west
        Assert.Same(second, world.TryGetInteractionAt(ground));

        // The same code on another cell replaces the earlier place instead of standing beside it,
        // and keeps its position in the list.
        var again = Encounter("乙", new(7, 7));
        world.AddAdventure(again);
        Assert.Equal([again, inTown], world.allAdventures);
        world.RemoveAdv(again);
        // Neither (1, 1) nor (7, 7) may be left as a key, or an empty cell would still seem to
        // hold a place.
        Assert.Equal([new(3, 3)], world.locByAdventure.Keys);
    }

    [Fact]
    public void WithoutAnyGroundAPlaceIsLeftOut()
    {
        foreach (var cell in MapData.I.cellData) cell.type = CellData.Blocked;

        world.AddAdventure(Encounter("甲", ground));
        // These two would make new places of their own; without ground they must give up without
        // an error.
        world.OnTwoYearPass();
        world.OnRoundPass();

        Assert.Empty(world.allAdventures);
    }

    [Fact]
    public void PlacesRunOutAndAdventuresAreMadeUpFor()
    {
        world.Init();
        // With one month left all of them go at the next pass, and the number is brought back into
        // the same range of 20 to 35.
        world.allAdventures.ForEach(place => place.roundLeft = 1);
        var old = world.allAdventures.ToArray();
        Assert.InRange(old.Length, 20, 35);

        world.OnRoundPass();

        Assert.Empty(world.allAdventures.Intersect(old));
        Assert.InRange(world.allAdventures.Count, 20, 35);
        Assert.Equal(world.allAdventures.Select(place => place.currentPos), world.locByAdventure.Keys);
    }

    [Fact]
    public void AnHeirFindsWhatSuitsAnHeirAndTheHeirloomsOfTheFamily()
    {
        // The title decides how hard the dens are, so it is set before they are made and lowered
        // before the heir comes. The new ones must then lie between 1 and 12.
        GameData.Player.title = "在世传奇";
        world.Init();
        world.AddAdventure(Encounter("甲", ground));
        var treasure = new SectTreasureQiYuData { sncCode = "乙", currentPos = new(7, 1), advType = InteractionData.TYPE_QIYU };
        world.AddAdventure(treasure);
        var old = world.allAdventures.ToArray();
        GameData.Player.title = "习武布衣";

        // The task is not awaited: the world has to be renewed by the time the call returns.
        _ = PlayerManager.Instance.OnReturnStart();

        Assert.Equal([treasure], world.allAdventures.Intersect(old));
        Assert.All(world.allAdventures.OfType<AdventureData>(), den => Assert.InRange(den.diffcult, 1, 12));
        Assert.Contains(world.allAdventures, place => place is QiYuData and not SectTreasureQiYuData);
    }

    [Fact]
    public void EncountersOfAMissionAndTreasuresOutliveTheOthers()
    {
        var (free, bound) = (Encounter("甲", ground), Encounter("乙", new(7, 7)));
        world.AddAdventure(free);
        world.AddAdventure(bound);
        // Its code 乙 ties the mission to the second encounter, which is spared for that reason
        // alone; the free one is otherwise alike.
        GameData.I.TryAddMission(new CampMissionData { campDiscoverSncCode = "乙" });
        var treasure = new SectTreasureQiYuData { advType = InteractionData.TYPE_QIYU, sncCode = "丙", currentPos = new(7, 1) };
        world.AddAdventure(treasure);

        world.OnTwoYearPass();

        Assert.Equal([bound, treasure], world.allAdventures.Take(2));
        Assert.DoesNotContain(free, world.allAdventures);
        // Two were kept, so between one and five have been added.
        Assert.InRange(world.allAdventures.Count, 3, 7);

        // The mission also holds the place beyond its last month.
        bound.roundLeft = 1;
        world.OnRoundPass();
        Assert.Contains(bound, world.allAdventures);
    }

    [Fact]
    public void WhatWasGatheredGrowsAgainYearByYear()
    {
        world.locGatherTime.Add(new(0, 0), 0);
        world.locGatherTime.Add(new(0, 1), 4);
        world.locGatherTime.Add(new(0, 2), 5);

        world.YearPass();

        // Counts go up by one a year: 0 becomes 1 and 4 becomes 5, while the entry that already
        // stood at 5 is removed and its cell can be gathered from again.
        Assert.Equal([new(new(0, 0), 1), new(new(0, 1), 5)], world.locGatherTime);
    }

    [Fact]
    public void AFinishedCampWantsToBeReported()
    {
        var camp = new CampQiYuData { sncCode = "营", currentPos = ground, advType = InteractionData.TYPE_QIYU };
        var mission = new CampMissionData { campDiscoverSncCode = "营" };
        world.AddAdventure(camp);
        GameData.I.TryAddMission(mission);

        world.OnDiscoveryDone(camp);

        // The camp leaves the map, but the mission stays in the list until it is reported.
        Assert.Empty(world.allAdventures);
        Assert.True(mission.IsReadyToReport());
        Assert.Contains(mission, GameData.I.currentMissions);
    }

    static QiYuData Encounter(string code, Loc loc) =>
        new() { advType = InteractionData.TYPE_QIYU, sncCode = code, currentPos = loc, roundLeft = 9 };
}
