using Canglan.Game.GameFlow;
using Canglan.Game.World;

namespace Canglan.Game.Tests.GameFlow;

public class DayTests : HudScene
{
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
        Assert.Equal(!hasEffects, WorldMap.Instance.Night == 1);
    }

    bool IsNightWith(float daysLeft)
    {
        Life.currentRoundLeft = daysLeft;
        Player.Wait(0.1);
        return DayMgr.Instance.isNight;
    }
}
