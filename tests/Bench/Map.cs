using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.World;
using Canglan.Stage;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Bench;

/// <summary>What a frame of the map costs on the processor, at rest and while the player pulls it from end to end.</summary>
static class Map
{
    const int Frames = 1000;
    const float Pull = 12;      // logical units in a frame: the width of the screen in less than three seconds

    static readonly SKImageInfo screen = new(1280, 720, SKColorType.Bgra8888, SKAlphaType.Opaque);

    public static void Measure()
    {
        using var data = new ScratchFolder();
        using var host = new Host(new(ContentFolder.Find(), data.Path, Seed: 1));
        host.Screen.Resize(screen.Width, screen.Height);
        using var surface = SKSurface.Create(screen);
        World.Make();
        GameData.I.roundCount = 1;
        GameData.I.currentRoundLeft = 30;
        Show(host);
        do Frame(); while (host.Workers.IsBusy || host.Clock.Time < 3);

        Figure.Print("frame-map-still", Figure.SlowestOfMany(Frames, Frame), "ms");
        var hand = new SKPoint(host.Screen.Width - 1, host.Screen.Height / 2);
        Figure.Print("frame-map", Figure.SlowestOfMany(Frames, () =>
        {
            if (hand.X > host.Screen.Width - Pull) Grip();
            host.Input.Move(hand -= new SKPoint(Pull, 0));
            if (hand.X < Pull) hand.X = host.Screen.Width - 1;
            Frame();
        }), "ms");

        void Grip()
        {
            host.Input.Release(PointerButton.Left);
            host.Input.Move(hand);
            host.Input.Press(PointerButton.Left);
        }

        void Frame()
        {
            host.Frame();
            host.Draw(surface.Canvas);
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
        var start = new Loc(10, 22);
        PlayerManager.Instance.playerSign.Position = WorldMap.ToPos(start);
        CameraControl.Instance.OnDragEnd();
        for (var x = 0; x < MapData.WorldWidth; x++)
            foreach (var loc in Loc.GetRoundLoc(new(x, start.y), 4)) WarFogManager.Instance.Show(loc);
        AdventureSignManager.Instance.Refresh();
        var people = GameData.World.allCharacters.GroupBy(person => person.currentPos);
        WorldUiManager.Instance.ShowCharactetSigns(people.ToDictionary(here => here.Key, here => here.ToList()));
    }
}
