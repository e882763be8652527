/*
 * Follows a sect's gatherings round by round on a small map with one town. The constructor builds
 * the map, the town and the sect; the tests then call SectActivitySystem.OnRoundPass and raise the
 * round count themselves, because the schedule is kept in round numbers. They check the timing,
 * who takes part, and what happens when there is no ground.
 */
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Npc;
using Canglan.Game.Tests.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Factions;

public class GatheringTests : Meadow
{
    readonly Sect sect = new() { id = "sect", sectName = "听雨阁" };

    public GatheringTests()
    {
        // The map comes first, then the town, villains and sect, and RefreshSect runs last so that
        // it covers the sect just added.
        MapData.I.CreateNew(30, 40);
        World.cityDatas.Add("city_yangxi", new() { cityId = "city_yangxi", type = CellData.Town, loc = West });
        World.EnsureVillains();
        World.allSects.Add(sect);
        World.RefreshSect();
        GameData.I.roundCount = 1;
    }

    static WorldData World => GameData.World;

    [Fact]
    public void ASectGathersForHalfAYearAndRestsForYears()
    {
        var gatherings = new List<SectActivityData>();
        for (; GameData.I.roundCount < 900; GameData.I.roundCount++)
        {
            SectActivitySystem.OnRoundPass();
            Assert.InRange(World.sectActivities.Count, 0, 1);
            // Collects each gathering once, in the order they begin, which the gaps measured below
            // rely on. ToArray finishes the comparison before the list grows.
            gatherings.AddRange(World.sectActivities.Except(gatherings).ToArray());
            var isOpen = World.sectActivities.Exists(one => one.phase == SectActivityPhase.Active);
            // The place is on the map only while the gathering is open, not while it is being
            // prepared.
            Assert.Equal(isOpen ? 1 : 0, World.locByAdventure.Count);
        }

        Assert.InRange(gatherings[0].prepareStartRound, 49, 157);
        // Six rounds of preparation, then six open. A round is a month here.
        Assert.All(gatherings, one => Assert.Equal(("sect", 6, 6),
            (one.sectId, one.startRound - one.prepareStartRound, one.endRound - one.startRound)));
        Assert.All(gatherings.Zip(gatherings.Skip(1)), pair => Assert.InRange(pair.Second.prepareStartRound - pair.First.endRound, 48, 120));
        Assert.All(gatherings, one => Assert.InRange(Loc.Dictence(one.targetLoc, West), 1, 4));
        Assert.DoesNotContain(GameData.I.worldHistoryDatas, line => line.content.Contains('{'));
    }

    [Fact]
    public void ItsFreeMembersComeFromAnywhereStayAndAreFreeAgain()
    {
        var (member, busy, stranger) = (Member("member"), Member("busy"), Put("stranger", new(29, 38)));
        busy.hasEvent = true;
        // Due in the current round, so the first pass already starts the preparation.
        World.nextSectActivityRoundBySect[sect.id] = 1;
        // Rounds 1 to 7: prepared in 1 and opened in 7, when the free member is moved to the spot
        // and marked as taken.
        Pass(7);
        var gathering = Assert.Single(World.sectActivities);

        Assert.Equal(["member"], gathering.participantIds);
        Assert.Equal((gathering.targetLoc, true, false), (member.currentPos, member.hasEvent, stranger.hasEvent));

        busy.hasEvent = false;
        // Someone who becomes free while it is open still joins in round 8. The five passes after
        // that reach round 13, where it ends (7 + 6) and both are released.
        Pass(1);
        Assert.Contains("busy", gathering.participantIds);
        Pass(5);
        Assert.Empty(World.sectActivities);
        Assert.Equal((false, false), (member.hasEvent, busy.hasEvent));
    }

    [Fact]
    public void WithoutGroundItTriesAgainInHalfAYear()
    {
        foreach (var cell in MapData.I.cellData) cell.type = CellData.Blocked;
        World.nextSectActivityRoundBySect[sect.id] = 1;
        Pass(1);

        Assert.Empty(World.sectActivities);
        // Failing in round 1 moves the next attempt six rounds on, to 7.
        Assert.Equal(7, World.nextSectActivityRoundBySect[sect.id]);
    }

    /// <summary>
    /// The sect id is set before the join is reported, so that the person already carries it when
    /// the sect's records are updated.
    /// </summary>
    CharacterBehavior Member(string id)
    {
        var person = Put(id, new(29, 39));
        person.character.menPaiID = sect.id;
        People.OnCharacterJoinSect(person);
        return person;
    }

    /// <summary>
    /// The count rises after each pass, so the first pass runs in the current round.
    /// </summary>
    static void Pass(int months)
    {
        for (; months > 0; months--)
        {
            SectActivitySystem.OnRoundPass();
            GameData.I.roundCount++;
        }
    }
}
