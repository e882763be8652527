/*
 * Plays through visits to towns and villages: the street with its service signs, the inn, the
 * guards at the gate and the travel station. Most tests go in through Enter, which sets the days
 * left, puts the player on the city's cell and opens the window directly. Two call OnMoveInFinal
 * instead, because there the arrival itself is tested. Results are read from the visible text, the
 * open windows and the life's data.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Missions;
using Canglan.Game.World;
using Canglan.Stage;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.World;

public class TownTests : TownScene
{
    [Theory]
    [InlineData("city_bailu", 22, "town-by-day")]
    [InlineData("city_bailu", 9, "town-by-night")]
    [InlineData("village_qingluo", 22, "village-by-day")]
    [InlineData("village_qingluo", 9, "village-by-night")]
    public void AStreetShowsItsServicesByDayAndByNight(string city, float daysLeft, string picture)
    {
        Enter(city, daysLeft);
        Picture(picture);
        Assert.Contains($"已解锁{CityWindow.I.current.CityName}驿站!", Player.Look());

        // The station is announced on the first visit only. The long wait gives that message time
        // to go, so that the second look can't find the old one.
        Player.Press(Key.Escape);
        Player.Wait(6);
        Enter(city, daysLeft);
        Assert.DoesNotContain("已解锁", Player.Look());
    }

    [Fact]
    public void ALeafGoesWithWhatItLiesOn()
    {
        Enter("city_bailu");
        BarWindow.I.Open();
        Player.Wait(0.5);
        MiJiDetial.I.Show(Manual(2));
        Player.Wait(0.5);
        Assert.True(MiJiDetial.I.IsActive);

        // The manual's leaf is not closed itself. If it outlived the bar and the town, it would
        // still cover the map.
        BarWindow.I.Close();
        CityWindow.I.Close();
        Player.Wait(0.5);
        Assert.False(WindowUI.IsMapCovered);
    }

    [Fact]
    public void EveryTownAndVillageCanBeEntered()
    {
        string[] everywhere = ["商铺", "客栈", "酒馆", "擂台", "监狱", "驿站"];
        foreach (var city in Life.worldData.allCities)
        {
            Enter(city.cityId);
            Assert.Contains(city.CityName, Player.Look());
            // The comparison includes the order: six signs for a village, and for a town the same
            // six followed by two more.
            Assert.Equal(city.type == CellData.Town ? [.. everywhere, "书院", "排行"] : everywhere,
                Host.Root.Subtree().OfType<ClothSign>().Where(sign => sign.IsActive).Select(sign => sign.Label));
        }
        Assert.Equal(23, Life.knownCity.Count);
    }

    [Theory]
    [InlineData(5, 50, 50, 0, 0)]           // everything that is left is just enough
    [InlineData(4.9f, 50, 0, 4.9f, 50)]     // a day that has begun doesn't count
    [InlineData(5, 49, 0, 5, 49)]
    public void ARestAtTheInnTakesFiveDaysAndItsPrice(float days, int money, int healed, float daysAfter, int moneyAfter)
    {
        Enter("city_bailu", days);
        var statu = Hero.Statu;
        statu.currentHp = statu.hpLimit - 100;
        statu.OnHpChange();
        // Read after OnHpChange, so that whatever this call alters is already part of the starting
        // value.
        var wounded = statu.currentHp;
        Hero.money = money;

        Player.Click("客栈");
        Player.Wait(0.5);
        Assert.Contains("需要花费5天和50文", Player.Look());
        Picture("inn");
        Player.Press(Key.Enter);

        // The healed column counts half the points: 50 stands for the 100 taken off above. In the
        // refused cases health, days and money all stay as they were.
        Assert.Equal((wounded + 2 * healed, daysAfter, moneyAfter), (statu.currentHp, Life.currentRoundLeft, Hero.money));
    }

    [Fact]
    public void AfterAFlightTheWayBackLeadsIntoTheTownAgain()
    {
        var gate = GameData.GetCity("city_bailu").loc;
        // The first round enters without a flight, the second after one. The call behind the loop
        // follows no further flight, and the window must stay shut.
        foreach (var flees in new[] { false, true })
        {
            if (flees) Assert.True(Walker.TryMoveAfterEscape(1, 3));
            StandOn(gate);
            Walker.OnMoveInFinal();
            Player.Wait(0.5);
            Assert.True(CityWindow.I.OpenSelf);
            Player.Press(Key.Escape);
            Player.Wait(0.5);
        }
        Walker.OnMoveInFinal();
        Player.Wait(0.5);
        Assert.False(CityWindow.I.OpenSelf);
    }

    [Fact]
    public void TheStoryWaitsForWhomTheGuardsStop()
    {
        var gate = GameData.GetCity("city_bailu").loc;
        Life.currentMissions.AddRange([new GuidePosion { targetLoc = gate }, new FightMissionData { targetLoc = gate }]);
        Life.characterEvent.badFrame = 20;
        StandOn(gate);
        // The talk keeps the director occupied, so what the arrival brings has to queue and can be
        // counted before it runs.
        Session.I.Director.Play("a long talk", async () => await Wait.Seconds(1));
        Walker.OnMoveInFinal();
        Assert.Equal((2, 2), (Life.currentMissions.Count, Session.I.Director.Waiting));     // the guards, and the wanted man

        // Cleared while the guards are still waiting, so they have nobody to stop when their turn
        // comes. The town then opens and the guide's errand is done, while the fight stays.
        Life.characterEvent.badFrame = 0;
        Player.Wait(2);
        Assert.True(CityWindow.I.OpenSelf);
        Assert.IsType<FightMissionData>(Assert.Single(Life.currentMissions));
    }

    [Fact]
    public void WithGoodsToCarryOneHasToWalk()
    {
        Enter("city_bailu");
        Life.currentMissions.Add(new CarrireMissionData());
        Player.Click("驿站");
        Player.Wait(0.5);
        Assert.Contains("有[货物]在身,无法使用驿站", Player.Look());
    }
}
