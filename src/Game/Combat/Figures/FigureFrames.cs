namespace Canglan.Game.Combat;

/// <summary>
/// What a fighter can be seen doing. There are three blows, of which <see cref="Strike"/> is the heavy one, and one for each style
/// of art.
/// </summary>
public enum Movement
{
    Stand, Dash, Strike, Sweep, Kick, Hurt, Guard, Dodge, Fall,
    FistArt, PalmArt, SabreArt, SwordArt, SpearArt, StaffArt, TrickArt, SecretArt,
}

/// <summary>
/// One fighter in all movements, painted for a fight and then only drawn. Scale is device pixels per unit; a fighter is about
/// 500 units high, and frames lie around the point between the feet.
/// </summary>
public sealed class FigureFrames : IDisposable
{
    /// <summary>The shares of a blow after which the fighter has wound up, and the other one is hit.</summary>
    public const float Wound = 0.25f, Contact = 0.5f;

    const float Launched = 0.34f, Held = 0.8f;

    static readonly OrderedDictionary<Movement, (Act WindUp, Act Strike)> blows = new()
    {
        [Movement.Strike] = (Act.WindUp, Act.Strike),
        [Movement.Sweep] = (Act.Gather, Act.Sweep),
        [Movement.Kick] = (Act.Chamber, Act.Kick),
    };

    static readonly SKRect Room = new(-440, -720, 620, 24);

    readonly Dictionary<Movement, FrameStrip> strips = [];
    readonly Look look;
    readonly FigureWeapon weapon;
    readonly int seed;

    /// <param name="arts">The blows of those that the fighter knows.</param>
    public FigureFrames(Look look, FigureWeapon weapon, float scale, bool facesLeft, int seed, params IEnumerable<Movement> arts)
    {
        (this.look, this.weapon, this.seed) = (look, weapon, seed);
        Add(Movement.Stand, 8, 3.2f, t => Of(Act.Stand).Breathe(t));
        Add(Movement.Dash, 3, 0.2f, t => Pose.Between(Of(Act.Stand), Of(Act.Dash), Curves.Ease(0.5f + t)));
        foreach (var blow in blows.Keys.Union(arts))
            Add(blow, 8, 0.48f, t => Blow(blow, t), (canvas, t) => Trail(canvas, past => Edge(blow, Blow(blow, past)), t));
        Add(Movement.Hurt, 5, 0.45f, t => There(Act.Hurt, t));
        Add(Movement.Guard, 5, 0.5f, t => There(Act.Guard, t));
        Add(Movement.Dodge, 6, 0.5f, t => There(Act.Dodge, t));
        Add(Movement.Fall, 9, 0.9f, Fall);

        void Add(Movement movement, int frames, float seconds, Func<float, Pose> pose, Action<SKCanvas, float>? behind = null) =>
            strips[movement] = new(frames, seconds, Room, scale, facesLeft, (canvas, t) =>
            {
                behind?.Invoke(canvas, t);
                new FigurePainter(canvas, look, weapon, pose(t), seed).Paint();
            });
    }

    /// <summary>Null while it is still being painted.</summary>
    public PaintedFrame? At(Movement movement, float time) => strips[movement].At(time, repeats: movement == Movement.Stand);

    public float Seconds(Movement movement) => strips[movement].Seconds;

    /// <summary>How far ahead of the feet a blow lands.</summary>
    public float Reach(Movement blow)
    {
        var pose = Blow(blow, Contact);
        var beyondHand = weapon switch { FigureWeapon.Whip => 250, FigureWeapon.Fan => 60, _ => 16 };
        return Edge(blow, pose)?.To.X ?? pose.Blade().Hand.X + beyondHand;
    }

    /// <summary>It can be seen; the other movements follow.</summary>
    public bool IsReady => strips[Movement.Stand].IsPainted;

    /// <summary>For a worker, at the start of a fight: paints in the order in which a fight needs it.</summary>
    public void PaintAll()
    {
        foreach (var strip in strips.Values) strip.PaintAll();
    }

    public void Dispose()
    {
        foreach (var strip in strips.Values) strip.Dispose();
    }

    Pose Of(Act act) => Poses.Of(weapon, act);

    Pose Blow(Movement blow, float t)
    {
        var (windUp, strike) = ArtPoses.Has(blow) ? ArtPoses.Of(blow) : (Of(blows[blow].WindUp), Of(blows[blow].Strike));
        return t switch
        {
            < Wound => Pose.Between(Of(Act.Stand), windUp, Curves.Ease(0.4f + 0.6f * t / Wound)),
            < Launched => windUp,
            < Contact => Pose.Between(windUp, strike, MathF.Pow((t - Launched) / (Contact - Launched), 1.6f)),
            < Held => strike,
            _ => Pose.Between(strike, Of(Act.Stand), Curves.Step(Held, 1.1f, t)),
        };
    }

    /// What draws a trail through the air: a blade from its hilt to its point, or a leg.
    (SKPoint From, SKPoint To)? Edge(Movement blow, Pose pose) =>
        blow == Movement.Kick ? (Curves.Between(pose.Hip, pose.Front, 0.5f), pose.Front)
        : weapon is FigureWeapon.Sword or FigureWeapon.Sabre ? pose.Blade()
        : null;

    /// The trail is the way it has really gone.
    void Trail(SKCanvas canvas, Func<float, (SKPoint From, SKPoint To)?> edge, float t)
    {
        if (t <= Launched) return;
        var (hands, tips) = (new List<SKPoint>(), new List<SKPoint>());
        for (var past = MathF.Min(t, Contact); past > Launched; past -= 0.012f)
        {
            if (edge(past) is not var (from, to)) return;
            hands.Add(from);
            tips.Add(to);
        }
        FightEffects.Trail(new Brush(canvas, seed), [.. tips], [.. hands], 1 - Curves.Step(Contact, Held, t));
    }

    /// Quickly into a pose and slowly back.
    Pose There(Act act, float t) =>
        Pose.Between(Of(Act.Stand), Of(act), t < 0.3f ? Curves.Ease(0.5f + t / 0.6f) : 1 - Curves.Step(0.5f, 1.1f, t));

    Pose Fall(float t) => t switch
    {
        < 0.2f => Of(Act.Hurt),
        < 0.5f => Pose.Between(Of(Act.Hurt), Of(Act.Kneel), Curves.Step(0.2f, 0.5f, t)),
        _ => Pose.Between(Of(Act.Kneel), Of(Act.Lie), Curves.Step(0.55f, 0.88f, t)),
    };
}
