using System.Diagnostics;

namespace Canglan.Game.GameFlow;

/// <summary>
/// Runs the steps of a long piece of work, such as a month's end. An error in one doesn't keep the next from being done, and a
/// slow one is named in the log.
/// </summary>
static class Steps
{
    const double Slow = 20;

    public static void Run(string name, Action step) => _ = Run(name, () =>
    {
        step();
        return Task.CompletedTask;
    });

    /// <summary>Only the work up to the first wait can be slow: then the game goes on.</summary>
    public static async Task Run(string name, Func<Task> step)
    {
        try
        {
            var start = Stopwatch.GetTimestamp();
            var rest = step();
            var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            if (time > Slow) Host.Current.Log.Message($"{name} took {time:0} ms");
            await rest;
        }
        catch (Exception error) when (Flow.Current is not { Cancelled: true }) { Host.Current.Log.Exception(error); }
    }

    /// <summary>Tells everybody who listens, even if one of them fails.</summary>
    public static void Raise(string name, Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) Run(name, listener);
    }
}
