namespace Canglan.Stage;

/// <summary>The one door through which work leaves the main thread. Its result comes back there with the await.</summary>
public sealed class Workers(Log log) : IDisposable
{
    readonly List<Task> running = [];

    /// <summary>True while some work has not come back to the main thread.</summary>
    public bool IsBusy
    {
        get
        {
            lock (running) return running.Exists(task => !task.IsCompleted);
        }
    }

    /// <summary>Runs the work on another thread. The name says in the log what failed.</summary>
    public Task<T> Run<T>(string name, Func<T> work)
    {
        var task = Task.Factory.StartNew(() =>
        {
            try { return work(); }
            catch (Exception exception)
            {
                log.Warning($"[{name}] {exception.Message}");
                throw;
            }
        }, CancellationToken.None, TaskCreationOptions.DenyChildAttach, TaskScheduler.Default);
        lock (running)
        {
            running.RemoveAll(other => other.IsCompleted);
            running.Add(task);
        }
        return task;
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
        lock (running) left = [.. running];
        try { Task.WaitAll(left); }
        catch (AggregateException) { }  // each has logged its own
    }
}
