using Canglan.Game.GameFlow;
using Canglan.Game.World;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Bench;

/// <summary>What a frame of the map costs while the player pulls it from end to end, over land that is half known.</summary>
static class Map
{
    /// Logical units in a frame: the width of the screen in less than three seconds.
    const float Pull = 12;

    public static void Measure()
    {
        using var screen = new SmallScreen();
        Enter(screen);
        var host = screen.Host;
        var right = host.Screen.Width - 1;
        var hand = new SKPoint(right, host.Screen.Height / 2);
        screen.Print("frame-map", () =>
        {
            if (hand.X == right) Grip();
            host.Input.Move(hand -= new SKPoint(Pull, 0));
            if (hand.X < Pull) hand.X = right;
        });

        void Grip()
        {
            host.Input.Release(PointerButton.Left);
            host.Input.Move(hand);
            host.Input.Press(PointerButton.Left);
        }
    }

    /// <summary>A game loaded by somebody who knows half of the land.</summary>
    public static void Enter(SmallScreen screen)
    {
        var host = screen.Host;
        Game.GameFlow.Game.Boot(host);
        host.Frame();
        World.Make();
        Travel(GameData.I);
        var saving = SaveSlots.Write(GameData.I);
        while (!saving.IsCompleted) host.Frame();
        DataManager.LoadGameFile(SaveSlots.Newest(SaveSlots.GetAllFileNames()[0])!);
        host.Scenes.Load(Game.GameFlow.Game.Play);
        screen.Settle(seconds: 8);
    }

    /// <summary>Somebody who has seen the land from the western to the eastern sea.</summary>
    static void Travel(GameData game)
    {
        (game.folderName, game.roundCount, game.currentRoundLeft, game.currentPos) = ("bench", 1, 30, new(10, 22));
        game.lastMainMission = "told";      // the guide is silent
        for (var x = 0; x < MapData.WorldWidth; x++)
            foreach (var loc in Loc.GetRoundLoc(new(x, game.currentPos.y), 4)) game.OnMoveIn(loc);
    }
}
