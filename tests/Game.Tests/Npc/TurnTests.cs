/*
 * Checks what a passing month does to people: wounds heal, the dead leave the lists, prisoners
 * come free, crimes weigh on relations, and gear is found. Two tests call OnRoundPass on one
 * person; the others go through PassMonths, which runs the turn for those registered by Put.
 * Counters such as sendGift, which drop by one in a turn, show whether somebody had theirs.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests.Npc;

public class TurnTests : Meadow
{
    [Theory]
    [InlineData(BodyPart.Fei, 0.003f, 0, 100)]
    [InlineData(BodyPart.Fei, 0.86f, 0.855f, 99)]
    [InlineData(BodyPart.Fei, 0.854f, 0.849f, 100)]
    [InlineData(BodyPart.Gan, 0.9f, 0.9f, 100)]
    public void WoundsHealSlowlyAndTheWorstCostLife(BodyPart part, float wound, float left, int health)
    {
        var person = new Character { health = 100, statu = { hpLimit = 200, currrentHpRate = 0.97f } };
        person.shangBingRate[part] = wound;

        // A Fei wound loses 0.005 a round and stops at 0, so 0.003 becomes 0. At 0.86 it also
        // costs one health, at 0.854 none. The Gan wound of 0.9 does neither.
        person.OnRoundPass();

        Assert.Equal((left, health), (person.shangBingRate[part], person.health));
        Assert.Equal(200, person.statu.currentHp);
    }

    [Fact]
    public void ADeathCostsNobodyElseTheirTurn()
    {
        // The doomed one stands between the others in the list, where a removal during the round
        // could make it skip the last.
        var (first, doomed, last) = (Put("first", West), Put("doomed", Between), Put("last", West));
        (first.sendGift, last.sendGift, doomed.character.health) = (12, 12, 0);
        foreach (var member in new[] { first, doomed })
        {
            member.character.menPaiID = "青城";
            People.OnCharacterJoinSect(member);
        }
        GameData.I.CurrentFollowMission = doomed;

        PassMonths(11);
        Assert.Equal((1, 1), (first.sendGift, last.sendGift));

        // One was left of the twelve, so the second of these months shows that the counter stops
        // at 0.
        PassMonths(2);
        Assert.Equal((0, 0), (first.sendGift, last.sendGift));
        Assert.Equal([first, last], People.characters);
        Assert.DoesNotContain(doomed, People.characterPos.Values.SelectMany(here => here));
        Assert.Equal([first], new Sect { id = "青城" }.allSectCharacters);
        // The dead are gone from the lists of the living, the cells and the sect, yet can still be
        // found by id.
        Assert.Same(doomed, People.GetCharacterById("doomed"));
        Assert.False(Bookmarks.Follow(doomed.character));
        Assert.Null(GameData.I.currentTrack);
    }

    [Fact]
    public void APrisonerLivesAgainInTheMonthAfterTheirRelease()
    {
        var thief = Put("thief", West);
        thief.SetPrisonMonths(3);
        thief.sendGift = 5;

        PassMonths(2);
        Assert.Empty(People.characterPos);
        // The third month only sets the thief free and back on the map; sendGift stays 5 until the
        // fourth takes it to 4.
        PassMonths();
        Assert.Equal((false, 5), (thief.IsInPrison(), thief.sendGift));
        Assert.Equal([thief], People.GetCurrentCellCharacter(thief.currentPos));
        PassMonths();
        Assert.Equal(4, thief.sendGift);
    }

    [Fact]
    public void TheWholeWorldHoldsThePlayersCrimesAgainstThem()
    {
        var person = Put("person", West);
        person.character.relationWithPlayer = 10;
        (GameData.I.characterEvent.rabDebuff, GameData.I.characterEvent.stealDebuff) = (20, 5);

        PassMonths();

        // 10 - 20 - 5: both debuffs are taken off the person's own value.
        Assert.Equal(-15, person.character.RelationWithPlayer);
    }

    [Fact]
    public void WhoeverHasManyManualsFindsOnlyGear()
    {
        var person = Put("person", West);
        person.character.learnedGongFaDatas.Add(new WuGongData { rarity = Rarity.SanPin });
        person.character.allMiji.AddRange(Enumerable.Range(0, 5).Select(_ => new MiJiItem(new WuGongData())));

        // Long enough for the gear to reach its five pieces, while the five manuals gain no sixth.
        for (var month = 0; month < 2000; month++) person.OnRoundPass();

        Assert.Equal((5, 5), (person.character.allMiji.Count, person.character.equiomentData.Count));
        Assert.All(person.character.equiomentData, piece => Assert.Equal((int)Rarity.SanPin, piece.rarity));
    }
}
