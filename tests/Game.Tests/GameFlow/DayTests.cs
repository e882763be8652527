/*
 * Checks how the days left in a month become the clock hand's angle, the night on the map and the
 * lifting of the loading cover. Tests set the days through IsNightWith, which lets frames run so
 * that DayMgr notices, and then read DayMgr, WorldMap or LoadingWindow.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.World;
using SkiaSharp;

namespace Canglan.Game.Tests.GameFlow;

public class DayTests : HudScene
{
    /// <summary>
    /// Six degrees a day in each half: 22.5 gives (22.5 - 15) * 6 = 45, and 14.99 gives 14.99 * 6 =
    /// 89.94. Beyond 30 days the angle stays at 90, below zero at 0.
    /// </summary>
    [Theory]
    [InlineData(30, 90)]
    [InlineData(41, 90)]
    [InlineData(22.5, 45)]
    [InlineData(15, 0)]
    [InlineData(14.99, 89.94)]
    [InlineData(-0.6, 0)]
    public void TheHandSweepsOnceByDayAndOnceByNight(float daysLeft, float angle) =>
        Assert.Equal(angle, DayNightUIMgr.AngleOf(daysLeft), 0.01f);

    [Fact]
    public void NightFallsInTheMiddleOfTheMonthAndLastsUntilTheNextHasBegun()
    {
        Assert.False(IsNightWith(15));
        Assert.True(IsNightWith(14.9f));

        PlayerManager.Instance.ToNewRoundEvent!();
        Assert.True(IsNightWith(30));       // the month pass is still running

        PlayerManager.Instance.OnNewRound!();
        Assert.False(IsNightWith(30));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void DuskTakesItsTimeOnlyWithTheFullEffects(bool hasEffects)
    {
        PlayerManager.EffectiveMode = hasEffects;

        Assert.True(IsNightWith(14));
        // isNight turns at once in both modes; it is the map's Night that needs longer than 0.1
        // seconds to reach 1 with effects.
        Assert.Equal(!hasEffects, WorldMap.Instance.Night == 1);
    }

    [Fact]
    public void TheCoverLiftsFromPaintedLandInItsHourOrAfterAWhile()
    {
        Put<LoadingWindow>().OnLoad();
        Assert.True(IsNightWith(14));
        Assert.Equal(1, WorldMap.Instance.Night);

        DrawOnce();
        LoadingWindow.I.OnLoadDone();
        Player.Wait(2);
        Assert.True(LoadingWindow.IsCovering);      // nothing has been drawn since the land is there
        DrawOnce();
        Player.Wait(0.5);
        Assert.False(LoadingWindow.IsCovering);

        StandOn(new(140, 40));
        LoadingWindow.I.OnLoad();
        DrawOnce();
        LoadingWindow.I.OnLoadDone();
        // Without a drawing after OnLoadDone the cover gives up waiting: two seconds were too few
        // above, five are enough here.
        Player.Wait(5);
        Assert.False(LoadingWindow.IsCovering);

        void DrawOnce()
        {
            using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
            Host.Draw(surface.Canvas);
        }
    }

    bool IsNightWith(float daysLeft)
    {
        Life.currentRoundLeft = daysLeft;
        Player.Wait(0.1);
        return DayMgr.Instance.isNight;
    }
}
