namespace Canglan.Stage;

/// <summary>
/// While it lasts, what is awaited goes on where the awaited task ends, which is the main loop. A context that somebody else,
/// such as a test runner, has set up on this thread would carry it away.
/// </summary>
readonly ref struct OwnContext
{
    readonly SynchronizationContext? foreign = SynchronizationContext.Current;

    public OwnContext() => SynchronizationContext.SetSynchronizationContext(null);

    public void Dispose() => SynchronizationContext.SetSynchronizationContext(foreign);
}
