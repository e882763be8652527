using System.Runtime.CompilerServices;

namespace Canglan.Stage;

/// <summary>What a flow can wait for. Every wait goes on in the main loop, at the earliest in the next frame.</summary>
public readonly struct Wait
{
    readonly double seconds;
    readonly bool real;
    readonly Func<bool>? condition;

    Wait(double seconds, bool real, Func<bool>? condition) =>
        (this.seconds, this.real, this.condition) = (seconds, real, condition);

    public static Wait Frame() => new(0, true, null);

    /// <summary>Game time: a stopped clock stops the wait.</summary>
    public static Wait Seconds(double seconds) => new(seconds, false, null);

    public static Wait RealSeconds(double seconds) => new(seconds, true, null);

    public static Wait Until(Func<bool> condition) => new(0, true, condition);

    public Waiter GetAwaiter()
    {
        var waiter = new Waiter();
        var loop = Host.Current.Loop;
        if (condition is { } done) loop.Until(() => waiter.ResumeWhen(done));
        else loop.After(seconds, real, waiter.Resume);
        return waiter;
    }
}

/// <summary>
/// One pending wait. It goes on exactly once: when it is due or when its flow is cancelled, whichever comes first.
/// </summary>
public sealed class Waiter : ICriticalNotifyCompletion
{
    readonly Flow? flow = Flow.Current;
    Action? continuation;
    Exception? error;

    internal Waiter() => flow?.Add(this);

    public bool IsCompleted { get; private set; }

    public void OnCompleted(Action action) => UnsafeOnCompleted(action);

    public void UnsafeOnCompleted(Action action)
    {
        if (flow is { Cancelled: true }) Host.Current.Loop.Post(Resume);
        continuation = action;
    }

    public void GetResult()
    {
        if (flow is { Cancelled: true }) throw new OperationCanceledException();
        if (error != null) throw error;
    }

    internal bool ResumeWhen(Func<bool> done)
    {
        try { if (!IsCompleted && !done()) return false; }
        catch (Exception exception) { error = exception; }
        Resume();
        return true;
    }

    internal void Resume()
    {
        if (IsCompleted) return;
        IsCompleted = true;
        flow?.Remove(this);
        continuation?.Invoke();
    }
}
