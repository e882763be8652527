/*
 * Checks which missions a person offers the player, how often, and for how long. The tests with
 * offers share one giver; NextMonth moves the round on and fetches that month's list, which
 * GetMission keeps returning until the round changes. Offers are drawn by chance, so limits and
 * averages are judged over many months.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Missions;
using Canglan.Game.Npc;

namespace Canglan.Game.Tests.Npc;

public class ErrandOfferTests : Meadow
{
    const int Months = 400;

    readonly CharacterBehavior giver;

    public ErrandOfferTests() => giver = Put("giver", Between);

    [Theory]
    [InlineData(-50, 0.1, 1.2, false)]
    [InlineData(0, 0.8, 1.8, false)]
    [InlineData(20, 0.8, 1.8, false)]
    [InlineData(40, 0.8, 1.8, true)]
    public void FriendsAskForMoreThanLetters(float relation, double least, double most, bool isFriend)
    {
        giver.character.relationWithPlayer = relation;
        // Uses up the favour that a new friend is sure to ask for once, so that it cannot distort
        // the averages below.
        giver.MarkRenQingMissionOnce();
        Put("rival", Between);
        // The friends, the town and the prisoner give errands somebody or somewhere to be about,
        // so a kind that never turns up is missing because of the relation.
        for (var i = 0; i < 6; i++) giver.character.allRelations.Add(Put($"friend {i}", new(Between.x + 50, Between.y)).character.characterId);
        GameData.World.cityDatas.Add("town", new() { cityId = "town", loc = West });
        GameData.World.SendNpcToPrison(Put("prisoner", Between));

        var months = Enumerable.Range(0, Months).Select(_ => NextMonth()).ToArray();

        Assert.InRange(months.Average(offers => offers.Count), least, most);
        // At a relation of 40 rescues must turn up and letters must not; in the lower rows it is
        // the other way round.
        Assert.Equal(isFriend, months.Any(offers => offers.OfType<CharacterPrisonRescueMission>().Any()));
        Assert.NotEqual(isFriend, months.Any(offers => offers.OfType<CharacterDeliverLetterMission>().Any()));
        Assert.All(months, offers => Assert.True(
            offers.Count <= 4 && offers.Where(offer => offer.HasRenQing()).GroupBy(offer => offer.GetType()).All(kind => kind.Count() == 1)));
    }

    [Fact]
    public void ANewFriendSurelyAsksForAFavourOnce()
    {
        giver.character.relationWithPlayer = 20;

        Assert.Contains(NextMonth(), offer => offer.HasRenQing());
        Assert.True(giver.HasTriggeredRenQingMissionOnce());
        Assert.Contains(Enumerable.Range(0, Months).Select(_ => NextMonth()), offers => offers.Count == 0);
    }

    [Fact]
    public void OffersLastForAMonthAndTakenOnesAreGone()
    {
        giver.character.relationWithPlayer = 20;
        var offers = NextMonth();
        // Emptying the list acts like taking every offer: asking again in the same month must
        // return this same empty list, not a fresh draw.
        offers.Clear();

        Assert.Same(offers, giver.GetMission());
        Assert.NotSame(offers, NextMonth());
    }

    [Fact]
    public void PeopleWithATradeOfferNothing()
    {
        var beggar = Put("beggar", Between, FunctionalCharacterIdentity.Beggar);
        beggar.character.relationWithPlayer = 60;

        for (GameData.I.roundCount = 1; GameData.I.roundCount < 50; GameData.I.roundCount++) Assert.Empty(beggar.GetMission());
    }

    List<CharacterMission> NextMonth()
    {
        GameData.I.roundCount++;
        Session.I.LetterReceivers.Clear();
        return giver.GetMission();
    }
}
