/*
 * Rides from city_bailu to other places by way of the travel station: which goals are offered,
 * what a ride costs in money and days, and which question comes when the month or the purse is too
 * short. The constructor makes five places known, and Go walks through the windows up to the
 * question, which each test answers with a key or a click. TownScene supplies the 38600 coins that
 * the prices are taken from.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Missions;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.World;

public class TravelTests : TownScene
{
    public TravelTests()
    {
        foreach (var city in new[] { "city_luoyan", "city_jinghu", "city_handeng", "village_luhua", "village_mudi" })
        {
            Life.knownCity.Add(city);
            // Leaves the player at the last place of the list. Enter brings him back to city_bailu
            // before he travels.
            StandOn(GameData.GetCity(city).loc);
        }
    }

    [Fact]
    public void TheMapOffersWhatIsKnown()
    {
        Life.CurrentFollowMission = new CarrireMissionData { targetLoc = new(133, 6) };
        Go("落雁城", "启程");
        Player.Press(Key.Escape);
        Player.Wait(0.5);
        Picture("travel");
        Assert.DoesNotContain("望潮城", Player.Look());
        Assert.Single(CityTravelWindow.I.Subtree().OfType<FollowSign>(), sign => sign.IsActive);    // though nobody has been there
    }

    [Fact]
    public void WhoeverHasSeenNothingIsTakenNowhere()
    {
        // Must come before Enter, which makes the town he stands in known again. That one alone is
        // no goal for a ride.
        Life.knownCity.Clear();
        Enter("city_bailu");
        Player.Click("驿站");
        Player.Wait(0.5);
        Picture("travel-nowhere");
        Assert.Contains("驿站只送客人去他走到过的地方", Player.Look());
        Assert.DoesNotContain("落雁城", Player.Look());
    }

    /// <summary>
    /// The price is 35 a step: 27 steps make 945. The days left fall by one more than the question
    /// names: 22 - 8 - 1 = 13, and over the month's end 6 + 30 - 8 - 1 = 27.
    /// </summary>
    [Theory]
    [InlineData("芦花村", 22, 945, 8, 13)]      // 27 steps
    [InlineData("芦花村", 6, 945, 8, 27)]       // the month ends on the road
    [InlineData("镜湖城", 22, 1610, 13, 8)]
    public void ARideCostsWhatItSaysAndEndsInTheOtherTown(string town, float daysLeft, int price, int days, float daysAfter)
    {
        Go(town, "启程", daysLeft);
        Assert.Contains($"路程{days}天 费用{price}文钱", Player.Look());
        // A ride longer than the days left asks for the month key instead of Enter.
        Player.Press(days > daysLeft ? MainUI.MonthKey : Key.Enter);
        Player.Wait(10);

        Assert.Equal(38600 - price, Hero.money);
        Assert.Equal(daysAfter, Life.currentRoundLeft, 0.001);
        Assert.Equal(town, CityWindow.I.current.CityName);
        Assert.True(CityWindow.I.IsActive);
        Assert.Equal(CityWindow.I.current.loc, Life.currentPos);
    }

    /// <summary>
    /// The ride takes 8 days and costs 945, so 8 days left are just enough and 7.9 are not. The
    /// other rows have too few days as well, but something else is asked or told first.
    /// </summary>
    [Theory]
    [InlineData("芦花村", 8, 945, 0, false)]
    [InlineData("芦花村", 7.9f, 945, 0, true)]
    [InlineData("芦花村", 6, 944, 0, false)]        // there will be no ride
    [InlineData("芦花村", 6, 945, 9999, false)]     // only a warning about the heavy bag
    [InlineData("寒灯城", 6, 38600, 0, false)]      // the next question tells more
    public void TheQuestionTellsWhenTheMonthEndsOnTheRoad(string town, float daysLeft, int money, int buns, bool ends)
    {
        (Hero.money, Hero.itemByCount["菜肴_1"]) = (money, buns);
        Go(town, "启程", daysLeft);
        Assert.Equal(ends, Player.Look().Contains("途中过月", StringComparison.Ordinal));
        if (ends) Picture("travel-over-the-month");
        var month = Life.roundCount;
        Player.Press(ends ? MainUI.MonthKey : Key.Enter);
        Player.Wait(1);
        // The month may only change where the question has said so.
        Assert.Equal(ends, Life.roundCount > month);
    }

    [Fact]
    public void ALongWayTakesTheNextMonthToo()
    {
        Go("寒灯城", "启程");
        Player.Press(Key.Enter);
        Player.Wait(0.5);
        // The first Enter leads to this second question. Only the month key after it starts the
        // ride.
        Assert.Contains("将消耗本月和下月全部时间", Player.Look());
        Player.Wait(1);
        Player.Press(MainUI.MonthKey);
        Player.Wait(10);

        Assert.Equal((31, 0f, "寒灯城"), (Life.roundCount, Life.currentRoundLeft, CityWindow.I.current.CityName));
    }

    [Fact]
    public void WithoutMoneyOnlyALongWayCanBeForced()
    {
        Hero.money = 100;
        Go("镜湖城", "启程");
        Player.Press(Key.Enter);
        Player.Wait(0.5);
        Assert.Contains("客官银两不足,驿站老板不能赊账", Player.Look());
        // 镜湖城 gets a plain refusal. The threat is offered for the long way to 寒灯城, where it costs
        // no money but raises badFrame to 1.
        Assert.DoesNotContain("威胁", Player.Look());
        Player.Press(Key.Enter);
        Player.Wait(0.5);

        Player.Click("寒灯城");
        Player.Click("启程");
        Player.Wait(0.5);
        Player.Press(Key.Enter);
        Player.Wait(1);
        Player.Click("威胁");
        Player.Wait(0.5);
        Player.Press(Key.Space);
        Player.Wait(1);
        Assert.Equal((100, 1f, "寒灯城"), (Hero.money, Life.characterEvent.badFrame, CityWindow.I.current.CityName));
        Assert.InRange(Life.currentRoundLeft, -1, 0);
    }

    /// <summary>
    /// Stops with the question still open, so the caller has to answer or dismiss it.
    /// </summary>
    void Go(string town, string button, float daysLeft = 22)
    {
        Enter("city_bailu", daysLeft);
        Player.Click("驿站");
        Player.Wait(0.5);
        Player.Click(town);
        Player.Wait(0.5);
        Player.Click(button);
        Player.Wait(0.5);
    }
}
