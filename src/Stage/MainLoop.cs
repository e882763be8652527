using System.Collections.Concurrent;

namespace Canglan.Stage;

/// <summary>
/// Runs everything that is due on the main thread: results from workers, answered questions, timed and repeated waits.
/// </summary>
public sealed class MainLoop(Clock clock)
{
    const int PostedAtMost = 10_000;

    readonly ConcurrentQueue<Action> posted = new();
    readonly Agenda gameTime = new();
    readonly Agenda realTime = new();
    readonly List<Func<bool>> conditions = [];
    readonly int thread = Environment.CurrentManagedThreadId;
    long number;

    /// <summary>Told of every exception that nobody caught. The loop itself goes on.</summary>
    public event Action<Exception>? Failed;

    public bool IsMainThread => Environment.CurrentManagedThreadId == thread;

    /// <summary>Hands work to the main thread. The one call here that any thread may make.</summary>
    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>Runs the action once the time has come, at the earliest in the next frame.</summary>
    internal void After(double seconds, bool real, Action action)
    {
        var (agenda, now) = real ? (realTime, clock.RealTime) : (gameTime, clock.Time);
        agenda.Add(now + Math.Max(0, seconds), number++, action);
    }

    /// <summary>Asks once a frame, from the next one on, until the answer is true.</summary>
    internal void Until(Func<bool> done) => conditions.Add(done);

    internal void Run()
    {
        RunPosted();
        var before = number;
        gameTime.Run(clock.Time, before, Guard);
        realTime.Run(clock.RealTime, before, Guard);
        RunConditions();
        RunPosted();
    }

    internal void Guard(Action action)
    {
        try { action(); }
        catch (Exception exception) { Report(exception); }
    }

    internal void Report(Exception exception) => Failed?.Invoke(exception);

    /// <summary>
    /// What these actions post runs in the same frame too, but a flow that never really waits can't hold the frame up.
    /// </summary>
    void RunPosted()
    {
        for (var left = PostedAtMost; left > 0 && posted.TryDequeue(out var action); left--) Guard(action);
    }

    void RunConditions()
    {
        var asked = conditions.ToArray();
        conditions.Clear();
        foreach (var done in asked)
            if (!done()) conditions.Add(done);
    }

    /// <summary>Actions by the time at which they are due; equal times keep the order in which they were asked for.</summary>
    sealed class Agenda
    {
        readonly PriorityQueue<Action, (double Time, long Number)> queue = new();

        public void Add(double time, long number, Action action) => queue.Enqueue(action, (time, number));

        public void Run(double now, long before, Action<Action> run)
        {
            while (queue.TryPeek(out var action, out var due) && due.Time <= now && due.Number < before)
            {
                queue.Dequeue();
                run(action);
            }
        }
    }
}
