using System.Diagnostics;
using System.Globalization;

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
        for (var i = 0; i < runs; i++)
        {
            var start = Stopwatch.GetTimestamp();
            run();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[runs * 99 / 100];
    }
}
