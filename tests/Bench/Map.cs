using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.World;
using Canglan.Stage;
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
        var host = screen.Host;
        World.Make();
        (GameData.I.roundCount, GameData.I.currentRoundLeft, GameData.I.currentPos) = (1, 30, new(10, 22));
        Show(host);
        screen.Settle(seconds: 3);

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

    static void Show(Host host)
    {
        host.Scenes.Register("map", () =>
        {
            var scene = new GameScene();
            foreach (var window in scene.Subtree().OfType<WindowUI>().ToArray()) window.WindowInit();
            return scene;
        });
        host.Scenes.Load("map");
        host.Frame();
        var start = GameData.I.currentPos;
        PlayerManager.Instance.playerSign.Position = WorldMap.ToPos(start);
        CameraControl.Instance.OnDragEnd();
        for (var x = 0; x < MapData.WorldWidth; x++)
            foreach (var loc in Loc.GetRoundLoc(new(x, start.y), 4)) WarFogManager.Instance.Show(loc);
        AdventureSignManager.Instance.Refresh();
        var people = GameData.World.allCharacters.GroupBy(person => person.currentPos);
        WorldUiManager.Instance.ShowCharactetSigns(people.ToDictionary(here => here.Key, here => here.ToList()));
    }
}
