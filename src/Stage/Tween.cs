namespace Canglan.Stage;

/// <summary>
/// A movement on one node: it hands a share from 0 to 1 to whatever moves. It can be played again, backwards, or by its id,
/// runs on game time unless told otherwise, also while the node is hidden, and ends with the node.
/// </summary>
public sealed class Tween
{
    readonly Node owner;
    readonly Action<float> apply;
    readonly List<Answer<bool>> waiting = [];
    double elapsed;
    int direction;

    internal Tween(Node owner, double seconds, Action<float> apply) =>
        (this.owner, Seconds, this.apply) = (owner, seconds, apply);

    public Node Owner => owner;
    public string Id { get; init; } = "";
    public double Seconds { get; }
    public double Delay { get; init; }
    public Easing Ease { get; init; } = Stage.Ease.Out;

    /// <summary>It goes on while the game stands still.</summary>
    public bool IsInRealTime { get; init; }

    public bool IsPlaying => direction != 0;

    double Whole => Delay + Seconds;

    public Tween Restart()
    {
        elapsed = 0;
        return Play();
    }

    public Tween Play() => Turn(1);

    public Tween PlayBackwards() => Turn(-1);

    public void Pause() => direction = 0;

    /// <summary>Back to the beginning, and still.</summary>
    public void Rewind()
    {
        elapsed = 0;
        Apply();
        End();
    }

    /// <summary>Ends at once in its last position.</summary>
    public void Complete()
    {
        elapsed = Whole;
        Apply();
        End();
    }

    /// <summary>Lets a flow wait until the movement has ended or was stopped.</summary>
    public Answer<bool>.Awaiter GetAwaiter()
    {
        var answer = new Answer<bool>();
        if (IsPlaying) waiting.Add(answer);
        else answer.Give(true);
        return answer.GetAwaiter();
    }

    /// <summary>False once it has come to its end.</summary>
    internal bool Advance(double seconds)
    {
        if (!owner.IsAlive || !IsPlaying) return false;
        elapsed += seconds * direction;
        Apply();
        return IsPlaying && (direction > 0 ? elapsed < Whole : elapsed > 0);
    }

    internal void End()
    {
        direction = 0;
        foreach (var answer in waiting) answer.Give(true);
        waiting.Clear();
    }

    Tween Turn(int towards)
    {
        direction = towards;
        Apply();
        Host.Current.Tweens.Add(this);
        return this;
    }

    void Apply() => apply(Ease((float)Math.Clamp((elapsed - Delay) / Math.Max(Seconds, 1e-6), 0, 1)));
}

/// <summary>All running tweens, and those with an id, so that other code can play them by name.</summary>
public sealed class Tweens(Clock clock)
{
    readonly List<Tween> playing = [];
    readonly List<Tween> named = [];

    public void Restart(string id) => ForEach(id, tween => tween.Restart());

    public void PlayBackwards(string id) => ForEach(id, tween => tween.PlayBackwards());

    internal void Name(Tween tween) => named.Add(tween);

    internal void Add(Tween tween)
    {
        if (!playing.Contains(tween)) playing.Add(tween);
    }

    internal void Run(MainLoop loop)
    {
        foreach (var tween in playing.ToArray())
        {
            var goesOn = false;
            loop.Guard(() => goesOn = tween.Advance(tween.IsInRealTime ? clock.RealDelta : clock.Delta));
            if (goesOn) continue;
            tween.End();     // also one that has failed
            playing.Remove(tween);
        }
    }

    void ForEach(string id, Action<Tween> action)
    {
        named.RemoveAll(tween => !tween.Owner.IsAlive);
        foreach (var tween in named.Where(tween => tween.Id == id).ToArray()) action(tween);
    }
}

public static class TweenExtensions
{
    /// <summary>Moves something on this node at once; the share runs from 0 to 1.</summary>
    public static Tween Animate(this Node node, double seconds, Action<float> apply, Easing? ease = null, double delay = 0) =>
        new Tween(node, seconds, apply) { Ease = ease ?? Ease.Out, Delay = delay }.Play();

    /// <summary>Prepares a movement that is played later, by whoever holds it or by its id.</summary>
    public static Tween Prepare(
        this Node node, string id, double seconds, Action<float> apply, Easing? ease = null, double delay = 0)
    {
        var tween = new Tween(node, seconds, apply) { Id = id, Ease = ease ?? Ease.Out, Delay = delay };
        Host.Current.Tweens.Name(tween);
        return tween;
    }
}
