namespace Canglan.Game.Combat;

/// <summary>
/// Paints one fighter, about 500 units high, in one pose. The ground is y = 0. Too slow for every frame:
/// <see cref="FigureFrames"/> keeps what has been painted.
/// </summary>
public sealed partial class FigurePainter
{
    const float UpperArm = 70, Forearm = 68, Thigh = 124, Shin = 122, Spine = Pose.Spine;

    static readonly SKColor Linen = Pigments.Mix(Pigments.Paper, Pigments.White, 0.4f);

    readonly SKCanvas canvas;
    readonly Look look;
    readonly FigureWeapon weapon;
    readonly Pose pose;
    readonly int seed;
    readonly SKPoint up, ahead, neck; // the frame of the torso

    public FigurePainter(SKCanvas canvas, Look look, FigureWeapon weapon, Pose pose, int seed)
    {
        (this.canvas, this.look, this.weapon, this.pose, this.seed) = (canvas, look, weapon, pose, seed);
        up = new(MathF.Sin(pose.Lean), -MathF.Cos(pose.Lean));
        ahead = new(-up.Y, up.X);
        neck = Body(0, Spine);
    }

    public void Paint()
    {
        var lead = Limb.Reach(Body(-13, Spine - 17), neck + pose.Lead, UpperArm, Forearm,
            pose.Lead.X > 0 || pose.Lead.Y < 0 ? -1 : 1);
        var rear = Limb.Reach(Body(15, Spine - 15), neck + pose.Rear, UpperArm, Forearm, pose.Rear.X > 0 ? -1 : 1);
        var front = Limb.Reach(Body(7, -4), pose.Front - new SKPoint(0, 13), Thigh, Shin, 1);
        var back = Limb.Reach(Body(-7, -4), pose.Back - new SKPoint(0, 13), Thigh, Shin, 1);

        Cloak(Hand(14));
        LongHair(Hand(1));
        Sleeve(Hand(2), rear, 0.82f);
        Palm(Hand(3), rear, pointing: weapon != FigureWeapon.Fists && !pose.IsLying);
        Leg(Hand(4), back);
        Leg(Hand(5), front);
        Lining(Hand(6), back, front);
        Skirt(Hand(7), back, 0.86f);
        Skirt(Hand(8), front, 1);
        Torso(Hand(9));
        OverShoulders(Hand(15));
        bool raised = lead.End.Y < neck.Y - 20; // an arm held high would hide the face: it goes behind the head
        if (!raised) Head(Hand(10));
        WeaponPainter.Paint(Hand(11), weapon, lead.End, pose);
        Palm(Hand(12), lead, pointing: false);
        Sleeve(Hand(13), lead, 1);
        if (raised) Head(Hand(10));
    }

    /// Each part has its own random hand, so that its strokes stay the same from frame to frame.
    Brush Hand(int part) => new(canvas, seed * 100 + part);

    SKPoint Body(float forward, float height) =>
        new(pose.Hip.X + ahead.X * forward + up.X * height, pose.Hip.Y + ahead.Y * forward + up.Y * height);

    /// Cloth and hair lie on the ground, not in it.
    static SKPoint OnGround(SKPoint point) => new(point.X, MathF.Min(point.Y, 2));

    /// A ribbon or lock of hair: it hangs when the air is still and streams when the fighter moves.
    SKPoint[] Drift(SKPoint root, float length, float phase, float gust = 1)
    {
        var line = new SKPoint[6];
        float wind = pose.IsLying ? -62 : pose.Flow.X * gust, streaming = MathF.Min(1, MathF.Abs(wind) / 90);
        for (int i = 0; i < line.Length; i++)
        {
            float t = i / (line.Length - 1f), wave = MathF.Sin(t * 5.5f + phase) * length * 0.075f * t;
            float aside = wind / 90 * length * 0.92f * MathF.Pow(t, 1.25f) + wave * (1 - streaming);
            float down = length * t * (1 - 0.86f * streaming) + wave * streaming + pose.Flow.Y * t;
            line[i] = OnGround(new(root.X + aside, root.Y + down));
        }
        return line;
    }
}
