/*
 * Boots the game on a small screen, adds the maze window to a scene of its own and prints two
 * figures: the seconds from Show until the screen has settled, and the cost of a frame with every
 * cell revealed. The game is booted and the world made before the window is built.
 */
using System.Diagnostics;
using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Missions;
using Canglan.Game.World;
using Canglan.Stage.Controls;

namespace Canglan.Bench;

/// <summary>How long the largest maze takes to open, and what a frame costs once all of it is known.</summary>
static class MazeFrames
{
    public static void Measure()
    {
        using var screen = new SmallScreen();
        Game.GameFlow.Game.Boot(screen.Host);
        screen.Host.Scenes.Register(nameof(MazeFrames), () => new Ground());
        screen.Host.Scenes.Load(nameof(MazeFrames));
        screen.Host.Frame();
        World.Make();
        var window = new DiscoverMapWindow();
        window.WindowInit();
        screen.Host.Scenes.Add(window);

        var place = new QiYuData();
        place.moreDatas.Set(RenQingMissionKeys.FindMissionDifficultyTier, "2");
        var maze = AdventureAssetMgr.Instance.discoverByRarity[Rarity.Yipin];
        // This first showing isn't timed, so that work done only once, such as compiling, stays
        // out of the figure.
        window.Show(maze, place);
        screen.Settle(seconds: 1);
        var begun = Stopwatch.GetTimestamp();
        window.Show(maze, place);
        screen.Settle(seconds: 0);
        Figure.Print("maze-opens", Stopwatch.GetElapsedTime(begun).TotalSeconds, "s");

        foreach (var cell in DiscoverMap.Instance!.Context.Map) cell.RevealByLight();
        screen.Settle(seconds: 3);
        screen.Print("frame-maze");
    }
}
