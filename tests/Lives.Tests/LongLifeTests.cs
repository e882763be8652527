/*
 * Plays a year, saves through the menu, loads that save from the title and compares both states
 * before playing another year. The old state stays referenced in a local, so it can be compared
 * with the loaded one.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Play;
using Canglan.Stage.Input;

namespace Canglan.Lives.Tests;

/// <summary>A life from the title on, a year and back to the title, and another year.</summary>
public class LongLifeTests : LifeScene
{
    [Fact]
    public void AYearIsSavedAndTheNextOneFollowsIt()
    {
        BeginAtTheTitle();

        Player.LetPass(months: 12);
        var left = GameData.I;
        Player.Press(Key.Escape);
        Player.Click("存档并返回标题");
        Player.Wait(1);
        Player.Click("旧日行迹");
        // A life starts in round 1, so twelve months lead to round 13: year 2, month 2.
        Player.Click($"{left.playerCharacter.cNamhe}_第2年2月");
        Player.Wait(1);
        Player.Wait(1);
        Picture("load-after-a-year");

        Assert.NotSame(left, GameData.I);
        Assert.Equal([], Sample.Differences(left, GameData.I).Where(Journey.IsNoWorkOfLoads));
        Player.LetPass(months: 12);
        Assert.Equal(25, GameData.I.roundCount);
    }
}
