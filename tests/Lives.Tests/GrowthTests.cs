/*
 * Plays a scripted life against the real windows and compares the player's state before and after
 * each stage. The script growth.txt is split at its training line, so the level can be read
 * between learning and training. Random fights then follow until one leaves a wound, which is
 * healed through the character window.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Stage;

namespace Canglan.Lives.Tests;

/// <summary>What a life is made of, as a player goes through it.</summary>
public class GrowthTests : WindowTest
{
    const int MostFights = 12;
    const string Training = "click 精进";

    [Fact]
    public void AFighterLearnsTrainsLoadsIsWoundedAndHeals()
    {
        Host.Screen.Resize(640, 360);    // fighters are painted faster
        BeginAtTheTitle();
        var (score, arts) = (GameData.Player.WuXue(), GameData.Player.learnedGongFaDatas.Count);
        Play(Lines("growth.txt").TakeWhile(line => line != Training));
        // Read between the two halves: the new art is last in the list, and the second half must
        // raise it by exactly one level.
        var level = GameData.Player.learnedGongFaDatas[^1].CurrentLevel;
        Play(Lines("growth.txt").SkipWhile(line => line != Training));
        Assert.True(GameData.Player.WuXue() > score);
        Assert.Equal((arts + 1, level + 1), (GameData.Player.learnedGongFaDatas.Count, GameData.Player.learnedGongFaDatas[^1].CurrentLevel));

        var wounds = GameData.Player.shangBingRate;
        // Stops at the first wound; twelve fights without one fail the test.
        for (var fights = 0; wounds.Values.All(rate => rate == 0); fights++)
        {
            Assert.True(fights < MostFights, "nobody hurts the player");
            Play("go 危险[", "click 遭遇", "key Space", "wait 4", "key Space", "wait 1", "adventure");
        }
        var (part, rate) = wounds.First(wound => wound.Value > 0);
        Play("key C", "wait 1", "click 武功", "click 伤病", "wait 1", $"click {Localization.GetStr($"{part}")}", "wait 1",
            "click 医治", "wait 1", "click 金创散", "wait 1", "click 确定", "wait 3");
        Assert.True(wounds.GetValueOrDefault(part) < rate);
    }
}
