namespace Canglan.Game.Foundation;

/// <summary>Callbacks that run once, the next time something happens, and are then forgotten.</summary>
public abstract class OneShotList<TCallback> where TCallback : Delegate
{
    /// <summary>Whoever wants to be the only one to hear of it may empty the list first.</summary>
    public List<TCallback> actions = [];

    public void Add(TCallback callback) => actions.Add(callback);

    /// <summary>A callback that is added meanwhile waits for the next time. If one fails, all of them stay.</summary>
    protected void Fire(Action<TCallback> run)
    {
        var due = actions;
        actions = [];
        try { due.ForEach(run); }
        catch
        {
            actions.InsertRange(0, due);
            throw;
        }
    }
}

public sealed class TriggerAction : OneShotList<Action>
{
    public void OnTrigger() => Fire(callback => callback());
}

public sealed class TriggerAction<T> : OneShotList<Action<T>>
{
    public void OnTrigger(T t) => Fire(callback => callback(t));
}
