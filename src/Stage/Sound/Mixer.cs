namespace Canglan.Stage.Sound;

/// <summary>
/// Groups of sources with a level each, all in decibels. Exposed parameters are the player's levels; a snapshot is the game's mix
/// for a moment, and the mixer glides from one to the next in real time.
/// </summary>
public sealed class Mixer
{
    /// <summary>At this level nothing is heard.</summary>
    public const float Silence = -80;

    readonly Clock clock;
    readonly Desk desk;
    readonly Dictionary<string, float> parameters = [];
    Dictionary<string, float> from, to;
    double start, seconds;

    Mixer(Desk desk, Clock clock)
    {
        (this.desk, this.clock) = (desk, clock);
        from = to = desk.snapshots.Values.First();
    }

    /// <summary>Null when the content has no such mixer.</summary>
    public static Mixer? Load(string name, Host host) =>
        host.Resources.Has(name) ? new(host.Content.Read<Desk>(name), host.Clock) : null;

    public MixerGroup? FindGroup(string name) => desk.groups.ContainsKey(name) ? new(this, name) : null;

    public void SetParameter(string name, float decibels) => parameters[name] = decibels;

    /// <summary>False when there is no snapshot of that name.</summary>
    public bool TransitionTo(string snapshot, double seconds)
    {
        if (!desk.snapshots.TryGetValue(snapshot, out var levels)) return false;
        from = desk.groups.Keys.ToDictionary(group => group, SnapshotLevel);
        (to, start, this.seconds) = (levels, clock.RealTime, seconds);
        return true;
    }

    internal float Loudness(string group)
    {
        float master = parameters.GetValueOrDefault(desk.master), own = parameters.GetValueOrDefault(desk.groups[group]);
        return master <= Silence || own <= Silence ? 0 : MathF.Pow(10, (master + own + SnapshotLevel(group)) / 20);
    }

    float SnapshotLevel(string group)
    {
        var share = seconds > 0 ? Math.Clamp((clock.RealTime - start) / seconds, 0, 1) : 1;
        return float.Lerp(from.GetValueOrDefault(group), to.GetValueOrDefault(group), (float)share);
    }

    /// <summary>
    /// As authored: each group with its parameter, each snapshot with its levels. The game begins in the first.
    /// </summary>
    sealed class Desk
    {
        public string master = "";
        public Dictionary<string, string> groups = [];
        public OrderedDictionary<string, Dictionary<string, float>> snapshots = [];
    }
}

/// <summary>Sources that are turned up and down together.</summary>
public sealed class MixerGroup(Mixer mixer, string name)
{
    public string Name => name;

    internal float Loudness => mixer.Loudness(name);
}
