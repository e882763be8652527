using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Game.Combat;

public enum Movement { Stand, Attack, Hurt, Dodge, Guard, Fall }

/// <summary>
/// One fighter in all movements, painted for a fight and then only drawn. Scale is device pixels per unit; a fighter is about
/// 500 units high, and frames lie around the point between the feet.
/// </summary>
public sealed class FigureFrames : IDisposable
{
    /// <summary>The share of an attack after which the other one is hit.</summary>
    public const float Contact = 0.57f;

    const float Drawn = 0.36f, Launched = 0.44f, Landed = 0.6f, Held = 0.8f;

    static readonly SKRect Room = new(-420, -720, 620, 24);

    readonly Dictionary<Movement, FrameStrip> strips = [];
    readonly Look look;
    readonly FigureWeapon weapon;
    readonly int seed;

    public FigureFrames(Look look, FigureWeapon weapon, float scale, bool facesLeft, int seed)
    {
        (this.look, this.weapon, this.seed) = (look, weapon, seed);
        Add(Movement.Stand, 8, 3.2f, t => Poses.Of(weapon, Act.Stand).Breathe(t));
        Add(Movement.Attack, 12, 0.8f, Attack);
        Add(Movement.Hurt, 5, 0.45f, t => There(Act.Hurt, t));
        Add(Movement.Guard, 5, 0.5f, t => There(Act.Guard, t));
        Add(Movement.Dodge, 6, 0.5f, t => There(Act.Dodge, t));
        Add(Movement.Fall, 9, 0.9f, Fall);

        void Add(Movement movement, int frames, float seconds, Func<float, Pose> pose) => strips[movement] =
            new(frames, seconds, Room, scale, facesLeft, (canvas, t) =>
                Paint(canvas, pose(t), movement == Movement.Attack ? t : 0));
    }

    public Frame At(Movement movement, float time) => strips[movement].At(time, repeats: movement == Movement.Stand);

    public float Seconds(Movement movement) => strips[movement].Seconds;

    /// <summary>For a worker, at the start of a fight: paints in the order in which a fight needs it.</summary>
    public void PaintAll()
    {
        foreach (var strip in strips.Values) strip.PaintAll();
    }

    public void Dispose()
    {
        foreach (var strip in strips.Values) strip.Dispose();
    }

    void Paint(SKCanvas canvas, Pose pose, float attacked)
    {
        if (attacked > Launched && weapon is FigureWeapon.Sword or FigureWeapon.Sabre) Trail(canvas, attacked);
        new FigurePainter(canvas, look, weapon, pose, seed).Paint();
    }

    /// The trail is the way the blade has really gone.
    void Trail(SKCanvas canvas, float attacked)
    {
        var tips = new List<SKPoint>();
        var hands = new List<SKPoint>();
        for (float past = MathF.Min(attacked, Landed + 0.01f); past > Launched; past -= 0.012f)
        {
            var (hand, tip) = Attack(past).Blade();
            tips.Add(tip);
            hands.Add(hand);
        }
        FightEffects.Trail(new Brush(canvas, seed), [.. tips], [.. hands], 1 - Curves.Step(Landed, 0.86f, attacked));
    }

    Pose Attack(float t)
    {
        Pose stand = Poses.Of(weapon, Act.Stand), windUp = Poses.Of(weapon, Act.WindUp), strike = Poses.Of(weapon, Act.Strike);
        return t switch
        {
            < Drawn => Pose.Between(stand, windUp, Curves.Ease(t / Drawn)),
            < Launched => windUp,
            < Landed => Pose.Between(windUp, strike, MathF.Pow((t - Launched) / (Landed - Launched), 1.6f)),
            < Held => strike,
            _ => Pose.Between(strike, stand, Curves.Step(Held, 1, t)),
        };
    }

    /// Quickly into a pose and slowly back.
    Pose There(Act act, float t) =>
        Pose.Between(Poses.Of(weapon, Act.Stand), Poses.Of(weapon, act),
            t < 0.3f ? Curves.Ease(0.5f + t / 0.6f) : 1 - Curves.Step(0.5f, 1.1f, t));

    Pose Fall(float t)
    {
        Pose hurt = Poses.Of(weapon, Act.Hurt), kneel = Poses.Of(weapon, Act.Kneel), lie = Poses.Of(weapon, Act.Lie);
        return t switch
        {
            < 0.2f => hurt,
            < 0.5f => Pose.Between(hurt, kneel, Curves.Step(0.2f, 0.5f, t)),
            _ => Pose.Between(kneel, lie, Curves.Step(0.55f, 0.88f, t)),
        };
    }
}
