namespace Canglan.Stage;

/// <summary>
/// One running piece of a story or an animation, written as an async method. Whatever it waits for, it can be cancelled;
/// the wait then ends with an <see cref="OperationCanceledException"/>, so that <c>finally</c> blocks run.
/// </summary>
public sealed class Flow
{
    static readonly AsyncLocal<Flow?> current = new();

    readonly List<Waiter> waiters = [];

    /// <summary>The flow that the running code belongs to, also after an await and inside the methods that it calls.</summary>
    public static Flow? Current => current.Value;

    public bool Cancelled { get; private set; }

    /// <summary>
    /// Runs the body at once up to its first wait. The task ends with the flow and never fails: errors go to the log.
    /// </summary>
    internal Task Run(Func<Task> body)
    {
        var outer = current.Value;
        current.Value = this;
        try { return Complete(body); }
        finally { current.Value = outer; }
    }

    /// <summary>Ends every wait of this flow with the next frame.</summary>
    internal void Cancel()
    {
        if (Cancelled) return;
        Cancelled = true;
        foreach (var waiter in waiters.ToArray()) Host.Current.Loop.Post(waiter.Resume);
    }

    internal void Add(Waiter waiter) => waiters.Add(waiter);

    internal void Remove(Waiter waiter) => waiters.Remove(waiter);

    async Task Complete(Func<Task> body)
    {
        try { await body(); }
        catch (OperationCanceledException) when (Cancelled) { }
        catch (Exception exception) { Host.Current.Loop.Report(exception); }
    }
}

/// <summary>The flows that belong to one owner (a node, a session) and end with it.</summary>
public sealed class FlowScope
{
    readonly List<Flow> running = [];

    public int Count => running.Count;

    /// <summary>Starts a flow. Await the task to go on when it has ended, whether it finished, failed or was cancelled.</summary>
    public Task Start(Func<Task> body)
    {
        using var context = new OwnContext();
        return Run(body);
    }

    public void Cancel()
    {
        foreach (var flow in running.ToArray()) flow.Cancel();
    }

    async Task Run(Func<Task> body)
    {
        var flow = new Flow();
        running.Add(flow);
        try { await flow.Run(body); }
        finally { running.Remove(flow); }
    }
}
