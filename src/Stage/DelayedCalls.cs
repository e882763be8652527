/*
 * Hands each call to the main loop's timer and lists it as pending; cancelling only empties the
 * list, and the timer then finds nothing to run.
 */
namespace Canglan.Stage;

/// <summary>Calls that wait for their time under a name, by which they can be withdrawn.</summary>
sealed class DelayedCalls
{
    readonly List<Call> pending = [];

    public void Add(string name, double seconds, Action action)
    {
        var call = new Call(name, action);
        pending.Add(call);
        Host.Current.Loop.After(seconds, real: false, () =>
        {
            // Taken off before it runs, so the action can add its own name again.
            if (pending.Remove(call)) call.Action();
        });
    }

    public bool IsPending(string name) => pending.Exists(call => call.Name == name);

    public void Cancel(string name) => pending.RemoveAll(call => call.Name == name);

    public void CancelAll() => pending.Clear();

    sealed class Call(string name, Action action)
    {
        public string Name => name;
        public Action Action => action;
    }
}
