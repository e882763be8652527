/*
 * Plays chance events on the road: the swindler through his dialogue, the sect treasure through
 * its data alone. TryTrigger may do nothing, so the tests repeat it until something happens or
 * often enough to reach the limit.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.World;

public class RoadEventTests : TownScene
{
    [Fact]
    public void ASwindlersBagHoldsWhatHisWordsSay()
    {
        (string Words, int Money)[] endings = [("坏笑一声", 0), ("他便溜了", 0), ("足足有2万文钱", 20000), ("足足有5万文钱", 50000)];
        var met = new HashSet<string>();
        // The same hand is chosen each time, and forty bets give chance the room to bring up all
        // four endings.
        for (var bets = 0; bets < 40; bets++)
        {
            MeetSwindler();
            if (bets == 0) Picture("swindler");
            var before = Hero.money;
            Player.Click("左手");
            Player.Wait(0.3);
            // Exactly one ending may match the words on the screen, and the money has to agree
            // with that one.
            var (words, money) = Assert.Single(endings, ending => Player.Look().Contains(ending.Words));
            Assert.Equal(before + money, Hero.money);
            met.Add(words);
            // The scene must be over before the next round, or MeetSwindler would find it still
            // playing and start no new one.
            Player.Press(Key.Enter);
            Player.Wait(1);
        }
        Assert.Equal(endings.Length, met.Count);
    }

    [Fact]
    public void WhoeverWalksAwayFromTheSwindlerIsLeftInPeace()
    {
        MeetSwindler();
        Player.Press(Key.Escape);
        Player.Wait(0.3);
        Assert.False(PlayerManager.Instance.IsBusy);
        Assert.Equal(38600, Hero.money);
    }

    [Fact]
    public void AnHeirloomTurnsUpSomewhereAndTwoAreTheMost()
    {
        var heirlooms = Enumerable.Range(0, 4).Select(grade => EquipmentFactory.GenerateEquipment(grade, 50)).ToArray();
        Life.lastLifeEquips.AddRange(heirlooms);

        // Three thousand tries are far more than two finds need, so the limit is what stops them.
        for (var tries = 0; tries < 3000; tries++) SectTreasureEvent.TryTrigger();

        var places = Life.worldData.allAdventures.OfType<SectTreasureQiYuData>().ToArray();
        Assert.Equal(2, places.Length);
        // What is still waiting and what lies hidden make up the four heirlooms again, so none was
        // lost on the way.
        Assert.Equal(heirlooms.ToHashSet(), [.. Life.lastLifeEquips, .. places.Select(place => place.treasureEquipment!)]);
        Assert.All(places, place =>
        {
            var town = Life.worldData.cityDatas[place.nearCityId];
            // No town may be strictly nearer than the one named; one at the same distance is
            // allowed.
            Assert.DoesNotContain(Life.worldData.allCities, city =>
                Loc.Dictence(city.loc, place.currentPos) < Loc.Dictence(town.loc, place.currentPos));
            Assert.Contains(Life.worldHistoryDatas, news => news.content == $"江湖传闻：在{place.PlaceText}处，有门派至宝现世的消息。");
        });
    }

    /// <summary>
    /// The direction is seen from the town: x grows to the east and y to the north, so 3:-2 lies
    /// south-east.
    /// </summary>
    [Theory]
    [InlineData(3, -2, "东南")]
    [InlineData(0, 5, "北")]
    [InlineData(-1, 0, "西")]
    [InlineData(0, 0, "附近")]
    public void ARumourNamesTheSideOfTheTown(int x, int y, string side) =>
        Assert.Equal(side, SectTreasureEvent.Get8DirectionText(new(30, 20), new(30 + x, 20 + y)));

    /// <summary>
    /// Returns once a scene is playing, and would go on forever if the event could not start.
    /// </summary>
    void MeetSwindler()
    {
        while (Session.I.Director.Playing == null) JianghuPianziEvent.TryTrigger();
        Player.Wait(0.3);
    }
}
