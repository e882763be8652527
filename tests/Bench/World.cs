using System.Diagnostics;
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;

namespace Canglan.Bench;

/// <summary>
/// A new world without a window: how long it takes to make, to keep and to find again. Saves are measured as they are in the
/// middle of an evening; the first of a run is slower, since its code is still being compiled.
/// </summary>
static class World
{
    const int Times = 20;
    const string Key = "mainFile";

    public static void Measure()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();

        var begun = Stopwatch.GetTimestamp();
        Make();
        Figure.Print("new-world", Seconds(), "s");
        Figure.Print("people", GameData.World.allCharacters.Count, "people");

        var path = data.File("bench.sav");
        var (stalls, saves, loads) = (new double[Times], new double[Times], new double[Times]);
        for (var i = 0; i < Times; i++)
        {
            begun = Stopwatch.GetTimestamp();
            var saving = host.Records.Save(path, Key, GameData.I);
            stalls[i] = Seconds();
            while (!saving.IsCompleted) host.Frame();
            saves[i] = Seconds();

            begun = Stopwatch.GetTimestamp();
            host.Records.Load<GameData>(path, Key).BindSharedRecords();
            loads[i] = Seconds();
        }
        Figure.Print("save-stall", Middle(stalls), "s");
        Figure.Print("save-done", Middle(saves), "s");
        Figure.Print("save-size", new FileInfo(path).Length / 1e6, "MB");
        Figure.Print("load", Middle(loads), "s");

        double Seconds() => Stopwatch.GetElapsedTime(begun).TotalSeconds;
        static double Middle(double[] times) => times.Order().ElementAt(Times / 2);
    }

    /// <summary>The world around a player who has only just been born.</summary>
    public static void Make()
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID, title = "习武布衣" } };
        GameData.I.Init();
        NewWorld.Fill();
    }
}
