using System.Diagnostics;
using System.Globalization;
using System.Runtime;

namespace Canglan.Bench;

/// <summary>Prints what was measured, one figure a line.</summary>
static class Figure
{
    public static void Print(string name, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.###} {unit}"));

    /// <summary>What 99 of 100 stay under.</summary>
    public static double Highest(IReadOnlyCollection<double> values) => values.Order().ElementAt(values.Count * 99 / 100);

    /// <summary>How long it takes in the published game, whose code has been compiled before.</summary>
    public static double Milliseconds(Action run)
    {
        var (start, compiled) = (Stopwatch.GetTimestamp(), JitInfo.GetCompilationTime(currentThread: true));
        run();
        return (Stopwatch.GetElapsedTime(start) - (JitInfo.GetCompilationTime(currentThread: true) - compiled)).TotalMilliseconds;
    }
}
