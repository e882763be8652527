/*
 * Starts the game five times as a separate process with an empty data folder, waits for the
 * screenshot it is told to write, and prints the median wait. The display has to exist first,
 * since the processes inherit it.
 */
using System.Diagnostics;

namespace Canglan.Bench;

/// <summary>How long a player waits for the title: from the start of the program's process to the first complete picture.</summary>
static class Start
{
    const int Times = 5;

    public static void Measure()
    {
        using var display = new VirtualDisplay();
        var waits = Enumerable.Range(0, Times).Select(_ => UntilTitle()).Order().ToArray();
        Figure.Print("start", waits[Times / 2], "s");
    }

    static double UntilTitle()
    {
        using var data = new ScratchFolder();
        var shot = data.File("title.png");
        string[] options = ["canglan.dll", "--data", data.Path, "--size", "1280x720", "--shot", shot, "--after", "0"];
        var begun = Stopwatch.GetTimestamp();
        using var game = Process.Start(new ProcessStartInfo("dotnet", options) { WorkingDirectory = AppContext.BaseDirectory })!;
        while (!File.Exists(shot) && !game.HasExited) Thread.Sleep(1);
        // Taken before the wait for the exit, so that closing the game doesn't count; the exit
        // code can only be read afterwards.
        var wait = Stopwatch.GetElapsedTime(begun).TotalSeconds;
        game.WaitForExit();
        return game.ExitCode == 0 ? wait : throw new InvalidOperationException($"The game ended with {game.ExitCode}.");
    }
}
