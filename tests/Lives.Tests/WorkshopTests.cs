using Canglan.Game.GameFlow;
using Canglan.Play;

namespace Canglan.Lives.Tests;

/// Every command of the test console in one life, which goes on as if nothing had been.
public class WorkshopTests() : LifeScene(workshop: true)
{
    const string Leaving = "click 存档并返回标题";

    /// Months that the commands let pass.
    const int Stepped = 1 + 6;

    [Theory]
    [InlineData(0)]
    [InlineData(50)]
    public void ALifeGoesOnAfterAllCommands(int years)
    {
        BeginAtTheTitle();
        Player.LetPass(years * 12);
        string[] script = [.. Lines("workshop.txt")];

        Play(script.TakeWhile(line => line != Leaving));
        var left = GameData.I;
        Play(script.SkipWhile(line => line != Leaving));

        Assert.Equal(1 + years * 12 + Stepped + 1, left.roundCount);
        Assert.NotSame(left, GameData.I);
        Assert.Equal([], Sample.Differences(left, GameData.I).Where(Journey.IsNoWorkOfLoads));
    }
}
