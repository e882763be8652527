using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>
/// A head as a small solid, so that every line of the face can be written in front view and still sits right when the head is turned.
/// Units: the eyes are at (0, 0), the crown near y = -118, the chin near y = 112. x to the viewer's right, z towards the viewer.
/// </summary>
sealed class Head
{
    static readonly float[] Y = [-118, -100, -80, -50, -22, 2, 26, 50, 74, 94, 106, 112];
    readonly float[] width = [20, 46, 60, 66, 65.5f, 60.5f, 64, 59, 50.5f, 36, 20, 0];
    readonly float[] depth = [24, 56, 70, 76, 74, 68, 64, 56, 43, 27, 13, 0];
    readonly float[] middle = [-8, -4, 0, 2, 3, 4, 6, 12, 24, 40, 52, 63];
    readonly float sin, cos, nod, stretch;

    public Head(float yaw, float nod, float cheek = 0, float jaw = 0, float chin = 0, float stretch = 1)
    {
        (sin, cos) = MathF.SinCos(yaw);
        this.nod = nod; this.stretch = stretch;
        width[6] += cheek; width[7] += cheek * 0.6f + jaw * 0.5f; width[8] += jaw; width[9] += jaw * 0.6f + chin; width[10] += chin;
        width[5] += cheek * 0.6f;
    }

    public SKPoint At(float x, float y, float z)
    {
        float py = y > 20 ? 20 + (y - 20) * stretch : y;
        return new(x * cos - z * sin, py + (z - 40) * nod);
    }

    /// <summary>A point on the skin.</summary>
    public SKPoint Skin(float x, float y, float lift = 0) => At(x, y, Surface(x, y) + lift);

    float Surface(float x, float y)
    {
        float w = MathF.Max(Read(width, y), 1), k = Math.Clamp(MathF.Abs(x) / w, 0, 1);
        return Read(middle, y) + Read(depth, y) * MathF.Pow(1 - MathF.Pow(k, 2.3f), 1 / 2.3f);
    }

    static float Read(float[] table, float y)
    {
        int i = 1;
        while (i < Y.Length - 1 && y > Y[i]) i++;
        float t = Math.Clamp((y - Y[i - 1]) / (Y[i] - Y[i - 1]), 0, 1);
        return table[i - 1] + (table[i] - table[i - 1]) * t;
    }

    /// <summary>The outline on the far side (side = -1) or near side (+1) at a height.</summary>
    public SKPoint Edge(int i, int side)
    {
        float r = MathF.Sqrt(MathF.Pow(width[i] * cos, 2) + MathF.Pow(depth[i] * sin, 2));
        float y = Y[i] > 20 ? 20 + (Y[i] - 20) * stretch : Y[i];
        return new(side * r - middle[i] * sin, y + (middle[i] - 40) * nod);
    }

    /// <summary>The far cheek from the temple to the chin, then the near jaw up to the ear.</summary>
    public SKPoint[] Contour()
    {
        var p = new List<SKPoint>();
        for (int i = 3; i <= 10; i++) p.Add(Edge(i, -1));
        p.Add(At(0, 113, 62));
        p.Add(At(width[10] * 0.95f, 107, 57));
        p.Add(At(width[9] * 1.08f, 95, 42));
        p.Add(At(width[8] * 1.03f, 75, 24));
        p.Add(At(width[7] * 0.98f, 50, 9));
        p.Add(At(width[6] * 0.95f, 24, 4));
        return [.. p];
    }

    // ---- hair lies on a slightly larger egg around the skull -----------------------------------

    static readonly (float X, float Y, float Z) Radius = (73, 92, 90);

    /// <summary>A lock combed over the skull from one point to another (given as x, y, z); lift raises its middle off the head.</summary>
    public SKPoint[] Comb((float X, float Y, float Z) from, (float X, float Y, float Z) to, float lift = 0)
    {
        static (float X, float Y, float Z, float R) Unit((float X, float Y, float Z) p)
        {
            float x = p.X / Radius.X, y = (p.Y + 35) / Radius.Y, z = (p.Z + 12) / Radius.Z, r = MathF.Sqrt(x * x + y * y + z * z);
            return (x / r, y / r, z / r, r);
        }
        var (a, b) = (Unit(from), Unit(to));
        var result = new SKPoint[14];
        for (int i = 0; i < result.Length; i++)
        {
            float t = i / (result.Length - 1f), u = 1 - t;
            float x = a.X * u + b.X * t, y = a.Y * u + b.Y * t, z = a.Z * u + b.Z * t, n = MathF.Sqrt(x * x + y * y + z * z) + 0.0001f;
            float r = (a.R * u + b.R * t + lift * MathF.Sin(t * MathF.PI)) / n;
            result[i] = At(x * r * Radius.X, y * r * Radius.Y - 35, z * r * Radius.Z - 12);
        }
        return result;
    }

    /// <summary>Outline of the hair on the skull. Angle in turns: 0 the far temple, 0.25 the crown, 0.5 the near side.</summary>
    public SKPoint Crown(float turn, float thick = 0)
    {
        float r = MathF.Sqrt(MathF.Pow(Radius.X * cos, 2) + MathF.Pow(Radius.Z * sin, 2)) + thick;
        SKPoint c = At(0, -35, -12);
        (float s, float k) = MathF.SinCos(turn * MathF.Tau);
        return new(c.X - k * r, c.Y - s * (Radius.Y + thick));
    }

    public float SkinDepth(float x, float y) => Surface(x, y);

    public SKPoint Ear => At(61, 4, 0);
}
