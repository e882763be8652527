using Canglan.Play;

namespace Canglan.Lives.Tests;

/// <summary>The short form of what the play tool's <c>dynasty</c> does for hundreds of lives.</summary>
public class DynastyTests : WindowTest
{
    [Fact]
    public void EveryLifeEndsOnceHoweverNervousTheHand()
    {
        Host.Screen.Resize(640, 360);
        Host.Scenes.Load(Game.GameFlow.Game.Title);
        Player.Wait(0.1);
        new Dynasty(Player, seed: 5).Play(lives: 12);
    }
}
