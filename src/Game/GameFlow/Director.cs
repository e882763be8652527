namespace Canglan.Game.GameFlow;

/// <summary>
/// Plays the scenes that the game itself begins (a friend calls, a constable comes) one after the other. Each ends exactly once,
/// whatever happens in it, and only then the next begins.
/// </summary>
public sealed class Director(FlowScope flows)
{
    readonly Queue<(string Name, Func<Task> Scene)> waiting = new();

    /// <summary>The scene that is being played, or null.</summary>
    public string? Playing { get; private set; }

    public int Waiting => waiting.Count;

    public void Play(string name, Func<Task> scene)
    {
        waiting.Enqueue((name, scene));
        if (Playing == null) _ = flows.Start(PlayAll);
    }

    async Task PlayAll()
    {
        while (Flow.Current is { Cancelled: false } && waiting.TryDequeue(out var next))
        {
            Playing = next.Name;
            try { await flows.Start(next.Scene); }
            finally { Playing = null; }
        }
    }
}
