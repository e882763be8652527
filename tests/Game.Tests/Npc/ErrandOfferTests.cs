using Canglan.Game.GameFlow;
using Canglan.Game.Missions;
using Canglan.Game.Npc;

namespace Canglan.Game.Tests.Npc;

public class ErrandOfferTests : Meadow
{
    const int Months = 400;

    readonly CharacterBehavior giver;

    public ErrandOfferTests()
    {
        giver = Put("giver", Between);
        var makers = ErrandMakers.I;
        makers.RobItem = makers.FindItem = makers.FamilyCamp = makers.SectCamp = makers.Adventure = _ => null;
        makers.DeliverLetter = _ => new Letter();
        makers.TeachLesson = _ => new Lesson();
        makers.FindPerson = _ => new Search();
        makers.PrisonRescue = _ => new Rescue();
    }

    [Theory]
    [InlineData(-50, 0.1, 1.2, false)]
    [InlineData(0, 0.8, 1.8, false)]
    [InlineData(20, 0.8, 1.8, false)]
    [InlineData(40, 0.8, 1.8, true)]
    public void FriendsAskForMoreThanLetters(float relation, double least, double most, bool isFriend)
    {
        giver.character.relationWithPlayer = relation;
        giver.MarkRenQingMissionOnce();

        var months = Enumerable.Range(0, Months).Select(_ => NextMonth()).ToArray();

        Assert.InRange(months.Average(offers => offers.Count), least, most);
        Assert.Equal(isFriend, months.Any(offers => offers.OfType<Rescue>().Any()));
        Assert.NotEqual(isFriend, months.Any(offers => offers.OfType<Letter>().Any()));
        Assert.All(months, offers => Assert.True(
            offers.Count <= 4 && offers.Where(offer => offer.HasRenQing()).GroupBy(offer => offer.GetType()).All(kind => kind.Count() == 1)));
    }

    [Fact]
    public void ANewFriendSurelyAsksForAFavourOnce()
    {
        ErrandMakers.I.DeliverLetter = _ => null;
        ErrandMakers.I.TeachLesson = _ => null;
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
        return giver.GetMission();
    }

    sealed class Letter : CharacterMission
    {
        public override bool HasRenQing() => false;
    }

    sealed class Lesson : CharacterMission;

    sealed class Search : CharacterMission;

    sealed class Rescue : CharacterMission;
}
