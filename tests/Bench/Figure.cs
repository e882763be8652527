using System.Diagnostics;
using System.Globalization;
using System.Runtime;

namespace Canglan.Bench;

/// <summary>Prints what was measured, one figure a line.</summary>
static class Figure
{
    public static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.###} {unit}"));

    /// <summary>The time that 99 of 100 runs stay under, in milliseconds.</summary>
    public static double SlowestOfMany(int runs, Action run)
    {
        var times = new double[runs];
        for (var i = 0; i < runs; i++) times[i] = Milliseconds(run);
        Array.Sort(times);
        return times[runs * 99 / 100];
    }

    /// <summary>How long it takes in the published game, whose code has been compiled before.</summary>
    public static double Milliseconds(Action run)
    {
        var (start, compiled) = (Stopwatch.GetTimestamp(), JitInfo.GetCompilationTime(currentThread: true));
        run();
        return (Stopwatch.GetElapsedTime(start) - (JitInfo.GetCompilationTime(currentThread: true) - compiled)).TotalMilliseconds;
    }
}
