namespace Canglan.Game.Combat;

/// <summary>An arm or a leg: the elbow or knee finds its own place.</summary>
public readonly record struct Limb(SKPoint Start, SKPoint Joint, SKPoint End)
{
    /// <summary>
    /// Reaches from one point towards the other, as far as the two bones allow; bend is the side the joint goes to.
    /// </summary>
    public static Limb Reach(SKPoint from, SKPoint to, float upper, float lower, int bend)
    {
        var way = to - from;
        float far = Math.Clamp(way.Length, 20, upper + lower - 1.5f);
        way = new(way.X / way.Length, way.Y / way.Length);
        float along = (upper * upper - lower * lower + far * far) / (2 * far);
        float aside = MathF.Sqrt(MathF.Max(0, upper * upper - along * along)) * bend;
        return new(from, new(from.X + way.X * along + way.Y * aside, from.Y + way.Y * along - way.X * aside),
            new(from.X + way.X * far, from.Y + way.Y * far));
    }

    /// <summary>The direction of the lower bone.</summary>
    public SKPoint Way()
    {
        var way = End - Joint;
        return new(way.X / way.Length, way.Y / way.Length);
    }
}
