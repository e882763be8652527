/*
 * Runs the fairs of a single registered town month by month, and reads fair templates from a
 * written XML file. The tests drive time themselves: WorldActivity.OnRoundPass handles the month
 * in GameData.I.roundCount, and only then is the count raised. Open brings a fair to its opening
 * month for the tests that need one.
 */
using System.Text;
using Canglan.Game.GameFlow;
using Canglan.Game.Npc;
using Canglan.Game.Tests.Npc;
using Canglan.Game.World;
using Canglan.Stage.Storage;
using Canglan.Stage.Tests;

namespace Canglan.Game.Tests.World;

public class FairTests : Meadow
{
    static WorldData World => GameData.World;

    readonly CityData town = new() { cityId = "city_yangxi", type = CellData.Town, loc = West };

    public FairTests()
    {
        MapData.I.CreateNew(30, 40);
        World.cityDatas.Add(town.cityId, town);
        GameData.I.roundCount = 1;
    }

    [Fact]
    public void AFairIsAnnouncedOpensAndEndsAndThenThereIsNoneForYears()
    {
        var fairs = new List<TownActivityData>();
        for (; GameData.I.roundCount < 600; GameData.I.roundCount++)
        {
            WorldActivity.OnRoundPass();
            Assert.InRange(World.townActivities.Count, 0, 1);
            // Except lets a fair in only once, in the month it is first seen, so the list ends up
            // in the order of announcement.
            foreach (var fair in World.townActivities.Except(fairs).ToArray()) fairs.Add(fair);
            // A fair is listed from its announcement on, but its place on the map exists only from
            // startRound.
            var isOpen = World.townActivities.Exists(fair => GameData.I.roundCount >= fair.startRound);
            Assert.Equal(isOpen ? 1 : 0, World.allAdventures.Count);
            Assert.Equal(isOpen ? 1 : 0, World.locByAdventure.Count);
        }

        Assert.InRange(fairs[0].prepareStartRound, 37, 115);
        // A fair announced in month 40 opens in month 43 and is over in month 48.
        Assert.All(fairs, fair => Assert.Equal((fair.prepareStartRound + 3, fair.startRound + 5), (fair.startRound, fair.endRound)));
        // The pause counts from the end of one fair to the announcement of the next, so the town
        // has 36 to 90 months without any.
        Assert.All(fairs.Zip(fairs.Skip(1)), pair => Assert.InRange(pair.Second.prepareStartRound - pair.First.endRound, 36, 90));
        Assert.All(fairs, fair => Assert.InRange(Loc.Dictence(fair.targetLoc, town.loc), 1, 4));
        Assert.Contains(GameData.I.worldHistoryDatas, line => line.content.EndsWith("已经开始，热闹非凡。"));
    }

    [Fact]
    public void PeopleOfTheRegionComeStayAndAreFreeAgain()
    {
        // Only the neighbour may come: the stranger is far away, the smith has a post to keep, and
        // the last one is busy already.
        var (neighbour, stranger, smith, busy) = (Put("neighbour", new(5, 15)), Put("stranger", new(29, 39)),
            Put("smith", East, FunctionalCharacterIdentity.Blacksmith), Put("busy", East));
        busy.hasEvent = true;

        var fair = Open();
        Assert.Equal(["neighbour"], fair.participantIds);
        Assert.Equal((fair.targetLoc, true), (neighbour.currentPos, neighbour.hasEvent));

        // The loop ends when the fair is taken off the list, and until then its guest has to stay
        // within two steps of it.
        while (World.townActivities.Count > 0)
        {
            Assert.InRange(Loc.Dictence(neighbour.currentPos, fair.targetLoc), 0, 2);
            PassFairMonth();
        }
        // The end of the fair frees its own guests only; the event flag of somebody who never took
        // part stays set.
        Assert.Equal((false, true), (neighbour.hasEvent, busy.hasEvent));
    }

    [Fact]
    public void WhoeverHasOtherWorriesLeavesTheFair()
    {
        var person = Put("person", East);
        var fair = Open();

        WorldActivity.InterruptCharacterActivity(person);

        Assert.Empty(fair.participantIds);
        Assert.False(person.hasEvent);
    }

    /// <summary>
    /// The rows fit a factor of 1.5 for an empty fair, with the result capped at 1, and of 2 -
    /// people / many for a crowded one, but at least 0.2: 150 of 100 people give 0.5, and 108 of 60
    /// give 0.45 * 0.2 = 0.09.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 50, 100, 1)]
    [InlineData(1, 100, 50, 100, 1)]
    [InlineData(1, 150, 50, 100, 0.5f)]
    [InlineData(1, 500, 50, 100, 0.2f)]
    [InlineData(0.45f, 0, 30, 60, 0.675f)]
    [InlineData(0.45f, 108, 30, 60, 0.09f)]
    public void AFairWantsToBeFullButNotCrowded(float chance, int people, int few, int many, float result) =>
        Assert.Equal(result, ActivityCrowd.GetAttractChance(chance, people, few, many), 0.0001);

    [Fact]
    public void AnotherPlaceOnItsCellOutlivesTheFair()
    {
        var fair = Open();
        var other = new AdventureData { sncCode = "other", currentPos = fair.currentPos };
        // The cell now belongs to the other place while the fair is still registered, so clearing
        // the cell by its position alone would remove the wrong one.
        World.locByAdventure[fair.currentPos] = other;

        WorldActivity.UnregisterInteraction(fair);

        Assert.Same(other, World.locByAdventure[fair.currentPos]);
        Assert.DoesNotContain(fair, World.allAdventures);
    }

    [Fact]
    public void AfterALoadTheSignShowsTheFairItself()
    {
        // A load can leave two objects with one sncCode. Binding has to put the listed fair in the
        // place of its copy, or later changes to the fair would not reach the map.
        TownActivityData fair = new() { sncCode = "fair" }, copy = new() { sncCode = "fair" };
        World.townActivities.Add(fair);
        World.allAdventures.Add(copy);

        GameData.I.BindSharedRecords();

        Assert.Same(fair, Assert.Single(World.allAdventures));
    }

    TownActivityData Open()
    {
        // The fair is due at once. Starting from month 1, the four calls handle months 1 to 4: the
        // first announces the fair for month 4, and the last opens it.
        World.nextTownActivityRoundByCity[town.cityId] = GameData.I.roundCount;
        for (var month = 0; month < 4; month++) PassFairMonth();
        return World.townActivities[0];
    }

    static void PassFairMonth()
    {
        WorldActivity.OnRoundPass();
        GameData.I.roundCount++;
    }
}

public class WrittenFairTests() : StageTest(ownContent: true)
{
    /// <summary>
    /// A misspelt attribute keeps the entries before it and drops those after it, while a file that
    /// is not well-formed gives none, not even its good first entry. The default fair comes last in
    /// each case, and one error is reported.
    /// </summary>
    [Theory]
    [InlineData("""<A><F name="灯会"/><F nmae="花会"/><F name="茶会"/></A>""", "灯会 盛大庙会")]
    [InlineData("""<A><F name="灯会"/>""", "盛大庙会")]
    [InlineData("", "盛大庙会")]
    public void ASlipEndsTheFileButNotTheFairs(string file, string fairs)
    {
        Files.Write(Path.Combine(Folder, "content/world/fairs.xml"), stream => stream.Write(Encoding.UTF8.GetBytes(file)));

        var read = ActivityTemplate.Read("fairs", TownActivityTemplate.Default("城镇"));

        Assert.Equal(fairs, string.Join(' ', read.Select(fair => fair.name)));
        Assert.Single(TakeErrors());
    }
}
