using Canglan.Play;

namespace Canglan.Lives.Tests;

/// <summary>The short form of what the play tool's <c>roam</c> does for a thousand months.</summary>
public class RandomPlayerTests : WindowTest
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhoeverClicksAnywhereGetsStuckNowhereAndLosesNoTime(int seed)
    {
        Host.Screen.Resize(640, 360);    // fighters are painted faster
        BeginAtTheTitle();
        var roamer = new RandomPlayer(Player, seed);
        roamer.Play(months: 12);
        Assert.Empty(roamer.Faults);
    }
}
