/*
 * Boots a game on an off-screen surface, saves a new world and loads it back into the play scene,
 * then prints the memory of the process at three moments. Live carries the game forward by running
 * and drawing frames; the fight runs as a flow beside it and reports its end through isOver.
 */
using System.Diagnostics;
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using SkiaSharp;

namespace Canglan.Bench;

/// <summary>What the process holds on the map, in the middle of a fight, and on the map again.</summary>
static class Memory
{
    const int Enemies = 3;

    public static void Measure()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        host.Screen.Resize(1920, 1080);
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080, SKColorType.Bgra8888, SKAlphaType.Opaque));
        Game.GameFlow.Game.Boot(host);
        host.Frame();
        World.Make();
        (GameData.I.folderName, GameData.I.roundCount, GameData.I.currentRoundLeft, GameData.I.currentPos) = ("bench", 1, 30, new(10, 22));
        // The write finishes while frames run, and has to be complete before the newest save is
        // looked up and loaded.
        var saving = SaveSlots.Write(GameData.I);
        while (!saving.IsCompleted) host.Frame();
        DataManager.LoadGameFile(SaveSlots.Newest(SaveSlots.GetAllFileNames()[0])!);
        host.Scenes.Load(Game.GameFlow.Game.Play);
        Live(seconds: 15);
        Print("memory-map");

        var people = CharacterMgr.Instance;
        var fight = new Encounter([.. Enumerable.Range(0, Enemies).Select(_ => people.GenerateCharacter(3))], CombatType.Character, "山地")
        {
            HasPanel = false, HasDefeatResult = false, HasVictoryResult = false,
        };
        var isOver = false;
        Session.I.Flows.Start(async () => { await fight.Play(); isOver = true; });
        Live(seconds: 8);
        Print("memory-fight");
        while (!isOver) Live(seconds: 1);
        Live(seconds: 5);
        Print("memory-map-again");

        void Live(double seconds)
        {
            // Lasts longer than asked while workers are busy or pictures load: 8 seconds begun at
            // 20 end at 28 at the earliest.
            for (var end = host.Clock.Time + seconds; host.Workers.IsBusy || host.Resources.PicturesLoading > 0 || host.Clock.Time < end;)
            {
                host.Frame();
                host.Draw(surface.Canvas);
            }
        }
    }

    static void Print(string name)
    {
        SKGraphics.PurgeResourceCache();    // as the window does
        // Garbage not yet collected would count as held memory. Aggressive mode is only accepted
        // with the highest generation, blocking and compacting.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        using var self = Process.GetCurrentProcess();
        Figure.Print(name, self.WorkingSet64 / 1e6, "MB");
    }
}
