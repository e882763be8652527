/*
 * Follows a thief into prison and out again. His imprisonment is kept in several places that must
 * agree: the town's prisonNpcIds, his own term and town id, and the index characterPos, which he
 * leaves for the time. The constructor puts him in the near town and enters him in that index by
 * hand.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.GameFlow;

public class PrisonTests : GameTest
{
    readonly WorldData world;
    readonly CharacterBehavior thief;
    readonly CityData near, far;

    public PrisonTests()
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };
        world = GameData.World;
        (near, far) = (City(MapData.I.cityDatas[0]), City(MapData.I.cityDatas[^1]));
        thief = new() { character = new() { characterId = "thief", health = 10 }, currentPos = near.loc, hasEvent = true };
        world.allCharacters.Add(thief);
        CharacterMgr.Instance.characterPos[near.loc] = [thief];
    }

    [Fact]
    public void ATermEndsOnFreeGroundBesideTheTown()
    {
        // He is taken off the fair's list, since he can't attend from prison.
        world.townActivities.Add(new() { participantIds = { "thief" } });

        world.SendNpcToPrison(thief);
        Assert.Equal(["thief"], near.prisonNpcIds);
        Assert.Empty(world.townActivities[0].participantIds);
        Assert.False(thief.hasEvent);
        Assert.Empty(CharacterMgr.Instance.characterPos);
        var term = thief.GetPrisonMonths();
        Assert.InRange(term, 12, 36);
        // A second arrest must not roll a new term.
        world.SendNpcToPrison(thief);
        Assert.Equal(term, thief.GetPrisonMonths());

        // A term of 12 gives twelve months that are handled as prison; the thirteenth call finds
        // him free and returns false.
        for (; term > 0; term--)
        {
            Assert.True(thief.IsInPrison());
            Assert.True(world.TryHandleNpcPrisonRound(thief));
        }

        Assert.False(world.TryHandleNpcPrisonRound(thief));
        Assert.False(world.TryRescueNpcFromPrison(thief));
        Assert.Empty(near.prisonNpcIds);
        Assert.Equal(1, Loc.Dictence(near.loc, thief.currentPos));
        Assert.Equal([thief], CharacterMgr.Instance.characterPos[thief.currentPos]);
    }

    [Fact]
    public void WhoeverSitsInATownThatIsGoneComesOutAtTheNearest()
    {
        world.SendNpcToPrison(thief);
        // No town has this id, so his release has to go by where he is, and near is the closest.
        thief.SetPrisonCityId("gone");

        Assert.True(world.TryRescueNpcFromPrison(thief));

        Assert.Equal(1, Loc.Dictence(near.loc, thief.currentPos));
        Assert.Equal("", thief.GetPrisonCityId());
    }

    /// <summary>
    /// The player is known by the id, the dead by a health of 0.
    /// </summary>
    [Theory]
    [InlineData(Character.CHRARCTER_ID, 10)]
    [InlineData("dead", 0)]
    public void ThePlayerAndTheDeadAreLeftAlone(string id, int health)
    {
        var person = new CharacterBehavior { character = new() { characterId = id, health = health } };

        world.SendNpcToPrison(person);

        Assert.False(person.IsInPrison());
        Assert.Empty(near.prisonNpcIds.Concat(far.prisonNpcIds));
    }

    /// <summary>
    /// Enters the town in the world under its cell's des and hands back the same object, so that
    /// tests see changes to its prisoners.
    /// </summary>
    CityData City(CellData cell) => world.cityDatas[cell.des] = new() { cityId = cell.des, type = cell.type, loc = cell.index };
}
