namespace Canglan.Stage;

/// <summary>
/// The one door through which work leaves the main thread. Its task ends in the main loop, so whoever awaits it goes on there;
/// nothing on the main thread may ever wait for it.
/// </summary>
public sealed class Workers(MainLoop loop, Log log) : IDisposable
{
    readonly List<Task> threads = [];
    int pending;

    /// <summary>True while some work has not come back to the main thread.</summary>
    public bool IsBusy => pending > 0;

    /// <summary>Runs the work on another thread. The name says in the log what failed.</summary>
    public Task<T> Run<T>(string name, Func<T> work)
    {
        var result = new TaskCompletionSource<T>();
        Interlocked.Increment(ref pending);
        var thread = Task.Factory.StartNew(() =>
        {
            try
            {
                var value = work();
                Return(() => result.SetResult(value));
            }
            catch (Exception exception)
            {
                log.Warning($"[{name}] {exception.Message}");
                Return(() => result.SetException(exception));
            }
        }, CancellationToken.None, TaskCreationOptions.DenyChildAttach, TaskScheduler.Default);
        lock (threads)
        {
            threads.RemoveAll(other => other.IsCompleted);
            threads.Add(thread);
        }
        return result.Task;
    }

    public Task Run(string name, Action work) => Run(name, () =>
    {
        work();
        return true;
    });

    /// <summary>Waits until all work has ended: a save that has begun is finished before the game quits.</summary>
    public void Dispose()
    {
        Task[] left;
        lock (threads) left = [.. threads];
        Task.WaitAll(left);
    }

    void Return(Action finish) => loop.Post(() =>
    {
        Interlocked.Decrement(ref pending);
        finish();
    });
}
