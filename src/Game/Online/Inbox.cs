using System.Collections.Concurrent;
using System.Diagnostics;

namespace Canglan.Game.Online;

/// <summary>
/// What a server says waits here for the main thread, which gives it a small share of each frame. When too much is waiting the
/// connection isn't read meanwhile, so that a server that floods delays only itself.
/// </summary>
sealed class Inbox(MainLoop loop)
{
    const int MostWaiting = 1000;
    static readonly TimeSpan share = TimeSpan.FromMilliseconds(3), pause = TimeSpan.FromMilliseconds(5);

    readonly ConcurrentQueue<Action> waiting = new();
    volatile bool isClosed;

    /// <summary>Any other thread may call it, and may have to wait.</summary>
    public void Add(Action action)
    {
        while (waiting.Count >= MostWaiting && !isClosed) Thread.Sleep(pause);
        if (!isClosed) waiting.Enqueue(action);
    }

    public async Task HandOut()
    {
        while (!isClosed)
        {
            if (!waiting.IsEmpty) loop.Post(HandOutSome);
            await Wait.Frame();
        }
    }

    public void Close() => isClosed = true;

    void HandOutSome()
    {
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < share && !isClosed && waiting.TryDequeue(out var action);) action();
    }
}
