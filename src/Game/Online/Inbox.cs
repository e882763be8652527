using System.Collections.Concurrent;
using System.Diagnostics;

namespace Canglan.Game.Online;

/// <summary>
/// What a server says waits here for the main thread, which gives it a small share of each frame. When too much is waiting the
/// connection isn't read meanwhile, so that a server that floods delays only itself.
/// </summary>
sealed class Inbox(MainLoop loop)
{
    const int MostWaiting = 1000, MostBytes = 8 << 20;
    static readonly TimeSpan share = TimeSpan.FromMilliseconds(3), pause = TimeSpan.FromMilliseconds(5);

    readonly ConcurrentQueue<(Action Action, int Size)> waiting = new();
    volatile bool isClosed;
    int bytes, framesToRest;

    /// <summary>Any other thread may call it, and may have to wait.</summary>
    public void Add(Action action, int size)
    {
        while ((waiting.Count >= MostWaiting || Volatile.Read(ref bytes) >= MostBytes) && !isClosed) Thread.Sleep(pause);
        if (isClosed) return;
        Interlocked.Add(ref bytes, size);
        waiting.Enqueue((action, size));
    }

    public async Task HandOut()
    {
        while (!isClosed)
        {
            if (framesToRest > 0) framesToRest--;
            else if (!waiting.IsEmpty) loop.Post(HandOutSome);
            await Wait.Frame();
        }
    }

    public void Close() => isClosed = true;

    /// <summary>What takes longer than its share is made up for in the next frames.</summary>
    void HandOutSome()
    {
        var watch = Stopwatch.StartNew();
        while (watch.Elapsed < share && !isClosed && waiting.TryDequeue(out var next))
        {
            Interlocked.Add(ref bytes, -next.Size);
            next.Action();
        }
        framesToRest = (int)(watch.Elapsed / share) - 1;
    }
}
