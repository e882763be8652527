namespace Canglan.Stage.Painting;

/// <summary>Smooth lines and closed shapes from a few points.</summary>
public static class Curves
{
    /// <summary>A smooth curve through the points that never swings out between two close ones.</summary>
    public static SKPoint[] Curve(IReadOnlyList<SKPoint> points, bool closed = false, float step = 4)
    {
        int count = points.Count, segments = closed ? count : count - 1;
        var result = new List<SKPoint>(segments * 8);
        for (int i = 0; i < segments; i++) AddSegment(result, At(i - 1), At(i), At(i + 1), At(i + 2), step);
        if (!closed) result.Add(points[^1]);
        return [.. result];

        SKPoint At(int i) => closed ? points[(i + count) % count]
            : i < 0 ? points[0] + (points[0] - points[1])
            : i >= count ? points[^1] + (points[^1] - points[^2])
            : points[i];
    }

    public static SKPath Path(IReadOnlyList<SKPoint> points, bool close = true)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. points], close);
        return builder.Detach();
    }

    public static SKPath Shape(params SKPoint[] points) => Path(Curve(points, closed: true));

    public static SKPath Box(float left, float top, float right, float bottom) =>
        Path([new(left, top), new(right, top), new(right, bottom), new(left, bottom)]);

    public static SKPoint Between(SKPoint a, SKPoint b, float t) => new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t);

    /// <summary>0 to 1 with a soft start and end; what lies outside is held.</summary>
    public static float Ease(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary><see cref="Ease"/> of the way from one value to the other, which may also run downwards.</summary>
    public static float Step(float from, float to, float value) => Ease((value - from) / (to - from));

    /// <summary>The unit vector to the left of a line at one of its points.</summary>
    public static SKPoint Side(ReadOnlySpan<SKPoint> line, int i)
    {
        var along = line[Math.Min(i + 1, line.Length - 1)] - line[Math.Max(i - 1, 0)];
        float length = MathF.Max(along.Length, 0.001f);
        return new(-along.Y / length, along.X / length);
    }

    /// A centripetal spline: the knots lie as far apart as the root of the distance.
    static void AddSegment(List<SKPoint> result, SKPoint a, SKPoint b, SKPoint c, SKPoint d, float step)
    {
        float t1 = Knot(a, b), t2 = t1 + Knot(b, c), t3 = t2 + Knot(c, d);
        int steps = Math.Clamp((int)(SKPoint.Distance(b, c) / step), 3, 80);
        for (int s = 0; s < steps; s++)
        {
            float t = t1 + (t2 - t1) * s / steps;
            SKPoint ab = Between(a, b, t / t1), bc = Between(b, c, (t - t1) / (t2 - t1));
            SKPoint cd = Between(c, d, (t - t2) / (t3 - t2));
            result.Add(Between(Between(ab, bc, t / t2), Between(bc, cd, (t - t1) / (t3 - t1)), (t - t1) / (t2 - t1)));
        }
    }

    static float Knot(SKPoint a, SKPoint b) => MathF.Max(MathF.Sqrt(SKPoint.Distance(a, b)), 0.01f);
}
