/*
 * Opens one window after another on the map and prints the longest of the frames that follow each
 * opening. A first round over all windows goes unprinted; before each measured opening the caches
 * are emptied and a second passes, so that neither compiling nor leftovers of the window before
 * enter the figure.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Missions;
using Canglan.Game.World;
using SkiaSharp;

namespace Canglan.Bench;

/// <summary>How long the picture stands still when a player opens a window for the first time.</summary>
static class Openings
{
    const int Frames = 40;

    /// <summary>
    /// The key ends up in the printed name, so "trade" gives "opens-trade".
    /// </summary>
    static readonly OrderedDictionary<string, Action> windows = new()
    {
        ["character"] = CharacterInfoViewUI.ShowPlayer,
        ["missions"] = () => MissionWindow.I.Open(),
        ["relations"] = () => AllRelationShipWindow.I.Show(),
        ["history"] = () => HistoryWindow.I.Show(),
        ["help"] = () => HelpMgr.I.Open(),
        ["town"] = () => CityWindow.I.Show(CellData.Town, GameData.World.allCities[0], playSound: false),
        ["trade"] = () => ShopWindow.I.Show(GameData.World.allCities[0]),
    };

    public static void Measure()
    {
        using var screen = new SmallScreen();
        Map.Enter(screen);
        foreach (var open in windows.Values) SlowestFrame(screen, open);     // compiles the code of all
        foreach (var (name, open) in windows)
        {
            screen.Host.Tidy(atOnce: true);
            SKGraphics.PurgeAllCaches();
            screen.Settle(seconds: 1);
            Figure.Print($"opens-{name}", SlowestFrame(screen, open), "ms");
        }
    }

    /// <summary>
    /// Times the frames after the call to open, not the call itself.
    /// </summary>
    static double SlowestFrame(SmallScreen screen, Action open)
    {
        open();
        var slowest = 0d;
        for (var i = 0; i < Frames; i++) slowest = Math.Max(slowest, Figure.Milliseconds(screen.Frame));
        // Goes through a copy, because closing a window may change the list of open ones.
        foreach (var window in WindowUI.currentOpenWindow.ToArray()) window.Close();
        screen.Settle(seconds: 1);
        return slowest;
    }
}
