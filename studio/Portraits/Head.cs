using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>
/// A head as a small solid, so that every line of the face can be written in front view and still sits right when it turns.
/// The eyes are at (0, 0), the crown near y = -118, the chin near y = 112; x runs to the viewer's right, z towards the viewer.
/// </summary>
sealed class Head
{
    static readonly float[] Heights = [-118, -100, -80, -50, -22, 2, 26, 50, 74, 94, 106, 112];

    /// The egg around the skull on which the hair lies.
    static readonly (float X, float Y, float Z) HairRadius = (73, 92, 90);

    readonly float[] width = [20, 46, 60, 66, 65.5f, 60.5f, 64, 59, 50.5f, 36, 20, 0];
    readonly float[] depth = [24, 56, 70, 76, 74, 68, 64, 56, 43, 27, 13, 0];
    readonly float[] middle = [-8, -4, 0, 2, 3, 4, 6, 12, 24, 40, 52, 63];
    readonly float sin, cos, nod, length;

    public Head(Pose pose, Shape shape)
    {
        (sin, cos) = MathF.SinCos(pose.Yaw);
        (nod, length) = (pose.Nod, shape.Length);
        width[3] += shape.Temple * 0.5f;
        width[4] += shape.Temple;
        width[5] += (shape.Temple + shape.Cheek) * 0.5f;
        width[6] += shape.Cheek;
        width[7] += (shape.Cheek + shape.Jaw) * 0.5f;
        width[8] += shape.Jaw;
        width[9] += shape.Jaw * 0.6f + shape.Chin;
        width[10] += shape.Chin;
    }

    public SKPoint Ear => At(61, 4, 0);

    public SKPoint At(float x, float y, float z) => new(x * cos - z * sin, Lengthen(y) + (z - 40) * nod);

    /// <summary>A point on the skin.</summary>
    public SKPoint Skin(float x, float y, float lift = 0) => At(x, y, Depth(x, y) + lift);

    public float Depth(float x, float y)
    {
        float across = Math.Clamp(MathF.Abs(x) / MathF.Max(Read(width, y), 1), 0, 1);
        return Read(middle, y) + Read(depth, y) * MathF.Pow(1 - MathF.Pow(across, 2.3f), 1 / 2.3f);
    }

    /// <summary>The outline of the far cheek or temple, at one of the twelve heights.</summary>
    public SKPoint FarEdge(int height)
    {
        float radius = MathF.Sqrt(MathF.Pow(width[height] * cos, 2) + MathF.Pow(depth[height] * sin, 2));
        return new(-radius - middle[height] * sin, Lengthen(Heights[height]) + (middle[height] - 40) * nod);
    }

    /// <summary>The far cheek from the temple to the chin, then the near jaw up to the ear.</summary>
    public SKPoint[] Contour() =>
    [
        .. Enumerable.Range(3, 8).Select(FarEdge),
        At(0, 113, 62), At(width[10] * 0.95f, 107, 57), At(width[9] * 1.08f, 95, 42), At(width[8] * 1.03f, 75, 24),
        At(width[7] * 0.98f, 50, 9), At(width[6] * 0.95f, 24, 4),
    ];

    /// <summary>A lock combed over the skull from one point to another; lift raises its middle off the head.</summary>
    public SKPoint[] Comb((float X, float Y, float Z) from, (float X, float Y, float Z) to, float lift = 0)
    {
        var (start, end) = (OnEgg(from), OnEgg(to));
        var strand = new SKPoint[14];
        for (int i = 0; i < strand.Length; i++)
        {
            float t = i / (strand.Length - 1f);
            float x = Mix(start.X, end.X), y = Mix(start.Y, end.Y), z = Mix(start.Z, end.Z);
            float radius = (Mix(start.Radius, end.Radius) + lift * MathF.Sin(t * MathF.PI)) / (MathF.Sqrt(x * x + y * y + z * z)
                + 0.0001f);
            strand[i] = At(x * radius * HairRadius.X, y * radius * HairRadius.Y - 35, z * radius * HairRadius.Z - 12);

            float Mix(float a, float b) => a + (b - a) * t;
        }
        return strand;
    }

    /// <summary>The outline of the hair, in turns: 0 the far temple, 0.25 the crown, 0.5 the near side.</summary>
    public SKPoint Crown(float turn, float thick = 0)
    {
        float radius = MathF.Sqrt(MathF.Pow(HairRadius.X * cos, 2) + MathF.Pow(HairRadius.Z * sin, 2)) + thick;
        var (up, across) = MathF.SinCos(turn * MathF.Tau);
        var centre = At(0, -35, -12);
        return new(centre.X - across * radius, centre.Y - up * (HairRadius.Y + thick));
    }

    /// <summary>The same outline from one turn to another.</summary>
    public SKPoint[] Crown(float from, float to, float thick, int points = 9) =>
        Curves.Curve([.. Enumerable.Range(0, points).Select(i => Crown(from + (to - from) * i / (points - 1f), thick))]);

    static (float X, float Y, float Z, float Radius) OnEgg((float X, float Y, float Z) point)
    {
        float x = point.X / HairRadius.X, y = (point.Y + 35) / HairRadius.Y, z = (point.Z + 12) / HairRadius.Z;
        float radius = MathF.Sqrt(x * x + y * y + z * z);
        return (x / radius, y / radius, z / radius, radius);
    }

    static float Read(float[] table, float y)
    {
        int i = 1;
        while (i < Heights.Length - 1 && y > Heights[i]) i++;
        float t = Math.Clamp((y - Heights[i - 1]) / (Heights[i] - Heights[i - 1]), 0, 1);
        return table[i - 1] + (table[i] - table[i - 1]) * t;
    }

    float Lengthen(float y) => y > 20 ? 20 + (y - 20) * length : y;
}
