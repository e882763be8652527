/*
 * Checks how CharacterMgr fills a world with people, ranks them and makes opponents for fights.
 * The people land in its `characters` list, each as a behaviour that holds the character and a
 * position, and the rankings and sect lists are derived from that. A new GameData is set before
 * each test, because the player who takes a rank comes from there.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Characters;

public class PopulationTests : GameTest
{
    public PopulationTests() => GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };

    static CharacterMgr Manager => CharacterMgr.Instance;

    [Fact]
    public void ANewWorldIsFullOfPeopleWhoHaveAPlaceAndFriends()
    {
        Manager.GenerateCharacters();

        var people = Manager.characters.ConvertAll(person => person.character);
        // Functional and family characters are counted apart, and only the number of the
        // functional ones is fixed as well, at 108.
        Assert.Equal(434, people.Count(one => one is not (FunctionalCharacter or FamilyCharacter)));
        Assert.Equal(108, people.Count(one => one is FunctionalCharacter));
        Assert.Equal(people.Count, people.DistinctBy(one => one.characterId).Count());
        Assert.DoesNotContain(Manager.characters, person => MapData.I[person.currentPos].IsBlock);
        // Nobody may have the same friend twice.
        Assert.DoesNotContain(people, one => one.allRelations.Count != one.allRelations.Distinct().Count());
        Assert.Equal(3, people.Select(one => one.alignmentType).Distinct().Count());
        Assert.All(people, one => Assert.Equal(one.statu.hpLimit, one.statu.currentHp));

        // The ranking leaves out the 108 functional characters but includes the families, and runs
        // from the strongest down; equals may stand in either order.
        var ranked = Manager.sortedCharacterList.ConvertAll(one => one.WuXue());
        Assert.Equal(people.Count - 108, ranked.Count);
        Assert.Equal(ranked.OrderDescending(), ranked);
    }

    [Fact]
    public void ANewGenerationLeavesTheOldOneWhereItStands()
    {
        // Somebody who is in the list before the generation, as after an earlier one, must not be
        // given a new place.
        var settled = new CharacterBehavior { character = new() { characterId = "settled" }, currentPos = new(7, 5) };
        Manager.characters.Add(settled);
        // A small number keeps the test quick; it replaces the full population.
        Manager.characterCounts = 4;

        Manager.GenerateCharacters();

        Assert.Equal(new(7, 5), settled.currentPos);
    }

    [Fact]
    public void ALandWithoutFreeGroundIsNoReasonToSearchForEver()
    {
        // With every cell blocked, a search that tried until it found free ground would never
        // return. People then stay at the default position.
        foreach (var cell in MapData.I.cellData) cell.type = CellData.Blocked;
        Manager.characterCounts = 4;

        Manager.GenerateCharacters();

        Assert.All(Manager.characters, person => Assert.Equal(default, person.currentPos));
    }

    /// <summary>
    /// The set of all levels drawn is compared, so each listed level must occur in 2000 draws and
    /// no other may. The highest title never gets 0, and an unknown title gets nothing else.
    /// </summary>
    [Theory]
    [InlineData("习武布衣", "0")]
    [InlineData("初学弟子", "0 1")]
    [InlineData("逍遥神龙", "0 1 2 3 4")]
    [InlineData("在世传奇", "1 2 3 4")]
    [InlineData("somebody", "0")]
    public void PeopleForgeTheirGearAsFarAsTheirTitleAllows(string title, string levels) => Assert.Equal(
        levels, string.Join(' ', Enumerable.Range(0, 2000).Select(_ => Manager.GetEquipQiangHua(title)).Distinct().Order()));

    [Fact]
    public void ThePlayerTakesAPlaceAmongTheBestAndNobodyMovesDown()
    {
        for (var i = 0; i < 10; i++)
            Manager.characters.Add(new() { character = new() { characterId = $"{i}", menPaiID = "sect" } });
        // The ranks and the sect lists are built here from `characters`, so everybody must have
        // been added before.
        Manager.InitWithData();
        GameData.Player.fixedRankIndex = 2;

        Manager.SetPlayerFixedRank(2);

        // The player replaces "2" and the others keep their numbers: "3" is still at 3 and isn't
        // pushed to 4. The table itself holds only the places 0 to 7.
        Assert.Equal(
            [("0", 0), ("1", 1), (Character.CHRARCTER_ID, 2), ("3", 3), ("4", 4), ("5", 5), ("6", 6), ("7", 7)],
            Manager.characterIDByRank.Select(place => (place.Key, place.Value)));
        Assert.Same(GameData.Player, Manager.GetRankCharacterByIndex(2));
        // Place 9 lies beyond that table, yet the person there can still be asked for.
        Assert.Equal("9", Manager.GetRankCharacterByIndex(9)!.characterId);
        Assert.Equal(10, Manager.allSectCharacters["sect"].Count);
    }

    /// <summary>
    /// The numbers are exact, so chance must not enter them, and even a negative strength makes an
    /// opponent who can fight.
    /// </summary>
    [Theory]
    [InlineData(-5, 280, 18, 25, 20)]
    [InlineData(10, 4541, 254, 560, 112)]
    public void AnOpponentIsMadeFromItsStrengthAlone(int strength, int health, int attack, int defence, int speed)
    {
        var opponent = Manager.GetCharacter(strength);
        // The stats are worked out by Refresh, so they are read only after it; the opponent must
        // come out of it with full health.
        opponent.Refresh();

        var statu = opponent.Statu;
        Assert.Equal(
            (health, health, attack, defence, speed),
            (statu.hpLimit, statu.currentHp, statu.waiAtt, statu.neiDef, statu.speed));
        Assert.Equal((Rarity.WuPin, 10), (opponent.AllEquipWoGong[0].rarity, opponent.AllEquipWoGong[0].Level));
    }

    [Fact]
    public void SixOpponentsHaveSixFacesAndTheWeaponsOfTheirArts()
    {
        // Faces and arts are drawn by chance, so one group of six could pass by luck.
        for (var fights = 0; fights < 20; fights++)
        {
            Character[] six = [.. Enumerable.Range(0, 6).Select(_ => Manager.GetCharacter(1))];

            Assert.Distinct(six.Select(opponent => opponent.iconID));
            // The weapon follows from the type of the first equipped art; types not named here are
            // fought with empty hands.
            Assert.All(six, opponent => Assert.Equal(opponent.AllEquipWoGong[0].gongfaType switch
            {
                "刀法" => "刀", "奇门" => "鞭", "九流" => "飞镖", _ => "",
            }, opponent.WeaponInHand));
        }
    }
}
