/*
 * Checks how people move over the map that Meadow sets up. The first test asks
 * MoveAction.StepToward for one step from Between. The others place people with Put, let time pass
 * or call Move, and compare currentPos with the lists in People.characterPos, which have to change
 * along with it.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Npc;

public class MovingTests : Meadow
{
    [Theory]
    [InlineData(13, 9, 11, 6)]
    [InlineData(10, 2, 10, 4)]
    [InlineData(7, 9, 9, 5)]      // the corner is blocked, so along its side
    [InlineData(10, 9, 10, 5)]    // straight ahead is blocked, and there is no side
    public void PeopleWalkStraightOn(int x, int y, int nextX, int nextY)
    {
        // Seen from Between, (9, 6) is the corner on the way to (7, 9), and (10, 6) lies straight
        // ahead on the way to (10, 9).
        MapData.I[9, 6].type = MapData.I[10, 6].type = CellData.Blocked;

        Assert.Equal(new(nextX, nextY), MoveAction.StepToward(Between, new(x, y)));
    }

    [Fact]
    public void NobodyStaysInATownForEverOrLosesTheWayToIt()
    {
        var (guest, wanderer, busy) = (Put("guest", East), Put("wanderer", Between), Put("busy", Between));
        (guest.inRound, wanderer.outRound, busy.outRound, busy.hasEvent) = (9, 9, 9, true);

        PassMonths();

        Assert.Equal((1, 0), (Loc.Dictence(guest.currentPos, East), guest.inRound));
        Assert.Equal((West, 0), (wanderer.currentPos, wanderer.outRound));   // as far as the other, but the first in the list
        // Its outRound was 9 like the wanderer's, but hasEvent holds it in place.
        Assert.Equal(Between, busy.currentPos);
    }

    [Fact]
    public void WhoeverFleesIsSeenWhereTheyAreAndNeverHidesInATown()
    {
        var (person, other) = (Put("person", Between), Put("other", Between));
        PlayerManager.Instance.currentCellCharacter = People.GetCurrentCellCharacter(Between);

        for (var i = 0; i < 300; i++)
        {
            person.Move(5);
            Assert.False(MapData.I[person.currentPos].IsInTown);
        }

        Assert.Contains(person, People.GetCurrentCellCharacter(person.currentPos));
        Assert.Equal([other], PlayerManager.Instance.currentCellCharacter);
        // Two people, two entries: a move that added to the new cell without leaving the old one
        // would count more.
        Assert.Equal(2, People.characterPos.Values.Sum(here => here.Count));
        Assert.DoesNotContain(People.characterPos.Values, here => here.Count == 0);
    }

    [Fact]
    public void WithoutARefugeOneStays()
    {
        // Between itself is blocked too, so Move finds no cell to go to.
        foreach (var cell in MapData.I.cellData) cell.type = CellData.Blocked;
        var person = Put("person", Between);

        person.Move(15);

        Assert.Equal(Between, person.currentPos);
    }
}
