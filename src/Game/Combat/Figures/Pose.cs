namespace Canglan.Game.Combat;

/// <summary>
/// A pose in a few numbers; elbows and knees follow by themselves. The fighter looks to the right and stands on y = 0, up is
/// negative. Hands are measured from the base of the neck, feet from the ground.
/// </summary>
/// <param name="Lead">The hand with the weapon, on the near side.</param>
/// <param name="Grip">Where the weapon points: 0 ahead, -π/2 up.</param>
/// <param name="Flow">Where the wind of the movement carries cloth and hair.</param>
/// <param name="Open">How far a fan is open, or where a whip is: -1 behind, 0 at rest, 1 stretched out.</param>
public sealed record Pose(SKPoint Hip, float Lean, float Nod, SKPoint Lead, SKPoint Rear, SKPoint Front, SKPoint Back, float Grip,
    SKPoint Flow, float Open = 0)
{
    public const float Spine = 162;

    /// <summary>Flat on the ground, where nothing hangs down any more.</summary>
    public bool IsLying => MathF.Abs(Lean) > 1.2f;

    public static Pose Between(Pose a, Pose b, float t)
    {
        float Mix(float from, float to) => from + (to - from) * t;
        SKPoint Move(SKPoint from, SKPoint to) => Curves.Between(from, to, t);
        return new(Move(a.Hip, b.Hip), Mix(a.Lean, b.Lean), Mix(a.Nod, b.Nod), Swing(a.Lead, b.Lead, t), Move(a.Rear, b.Rear),
            Move(a.Front, b.Front), Move(a.Back, b.Back), Mix(a.Grip, b.Grip), Move(a.Flow, b.Flow), Mix(a.Open, b.Open));
    }

    /// <summary>Hand and point of a blade, for the trail it leaves.</summary>
    public (SKPoint Hand, SKPoint Tip) Blade()
    {
        const float Length = 184;
        SKPoint hand = new(Hip.X + MathF.Sin(Lean) * Spine + Lead.X, Hip.Y - MathF.Cos(Lean) * Spine + Lead.Y);
        return (hand, new(hand.X + MathF.Cos(Grip) * Length, hand.Y + MathF.Sin(Grip) * Length));
    }

    /// <summary>
    /// Standing still, but alive: the chest rises, sleeves and hair drift. A breath runs from 0 to 1 and joins itself.
    /// </summary>
    public Pose Breathe(float breath)
    {
        float rise = MathF.Sin(breath * MathF.Tau), drift = MathF.Sin((breath + 0.2f) * MathF.Tau);
        return this with
        {
            Hip = new(Hip.X, Hip.Y + 2.2f * rise), Lean = Lean + 0.012f * rise,
            Lead = new(Lead.X, Lead.Y + 2 * rise), Rear = new(Rear.X, Rear.Y + 2.5f * rise),
            Flow = new(Flow.X + 7 * drift, Flow.Y + 3 * rise),
        };
    }

    public Pose Step(float forward)
    {
        SKPoint Move(SKPoint point) => new(point.X + forward, point.Y);
        return this with { Hip = Move(Hip), Front = Move(Front), Back = Move(Back) };
    }

    /// The weapon hand swings around the shoulder instead of passing through the body.
    static SKPoint Swing(SKPoint a, SKPoint b, float t)
    {
        float from = MathF.Atan2(a.Y, a.X), turn = MathF.IEEERemainder(MathF.Atan2(b.Y, b.X) - from, MathF.Tau);
        float reach = a.Length + (b.Length - a.Length) * t;
        return new(MathF.Cos(from + turn * t) * reach, MathF.Sin(from + turn * t) * reach);
    }
}
