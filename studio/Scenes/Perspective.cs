using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>
/// One-point perspective for streets and rooms. Inside <see cref="Side"/> the canvas lies on the wall: x runs into the depth
/// (0 nearest), y = 0 is the ground and up is negative, so anything drawn in front view stands along the street.
/// </summary>
sealed class Perspective(float horizon, float eye, float halfWidth)
{
    const float Focus = 1000, Middle = 960;

    public SKPoint At(float x, float up, float distance) =>
        new(Middle + x * Focus / distance, horizon + (eye - up) * Focus / distance);

    /// <param name="tilt">How far the plane leans back, away from the street, for each unit it rises above the pivot: a
    /// roof.</param>
    public void Side(Brush b, bool left, float near, float length, Action paint, float tilt = 0, float pivot = 0)
    {
        float side = left ? -1 : 1, wall = Focus * (halfWidth - tilt * pivot), far = left ? near : near + length;
        float run = left ? 1 : -1;
        b.Canvas.Save();
        var plane = new SKMatrix(run * Middle, -side * Focus * tilt, Middle * far + side * wall, run * horizon, Focus,
            horizon * far + Focus * eye, run, 0, far);
        b.Canvas.SetMatrix(in plane); // not added to the last one: a roof is painted from inside its house
        paint();
        b.Canvas.Restore();
    }

    /// <summary>The end wall of a house along the street, seen past its front: from one height up to the gable.</summary>
    public void Gable(Brush b, bool left, float near, float from, float eave, float rise, float tilt, float strength)
    {
        float side = left ? -1 : 1, deep = tilt * rise;
        SKPoint Corner(float back, float up) => At(side * (halfWidth + back), up, near);
        SKPoint[] rim = [Corner(0, from), Corner(0, eave), Corner(deep, eave + rise), Corner(deep * 2, eave),
            Corner(deep * 2, from)];
        using var wall = Path(rim);
        b.Canvas.Save();
        b.Canvas.SetMatrix(SKMatrix.Identity);
        b.Fill(wall, Mix(Paper, Ink, 0.08f));
        b.Wash(wall, Mix(Ink, Ochre, 0.4f).Thin(0.34f * strength), 0.8f);
        b.Line(Ink.Thin(0.6f * strength), 3.5f, 0.1f, 0.1f, rim[0], rim[1]);
        b.Canvas.Restore();
    }

    public void Floor(Brush b, SKColor color, float far, float strength, int boards, bool across)
    {
        using (var floor = Path([At(-4000, 0, far), At(4000, 0, far), new(2600, 1080), new(-700, 1080)]))
            b.Wash(floor, color.Thin(strength * 0.5f), 0.6f);
        for (int i = -boards; i <= boards; i++)
        {
            float x = halfWidth * 1.0f * i / boards * 2;
            b.Line(Ink.Thin(strength * 0.45f), 2, 0.1f, 0.1f, At(x, 0, far), At(x, 0, 380));
        }
        if (!across) return;
        for (float z = 400; z < far; z *= 1.16f)
            for (int i = -boards; i < boards; i++)
                if (b.Dice.Chance(0.6f))
                {
                    float x = halfWidth * 2f * i / boards, z2 = z * b.Dice.Range(1, 1.1f);
                    b.Line(Ink.Thin(strength * 0.4f), 2, 0.2f, 0.2f, At(x, 0, z2), At(x + halfWidth * 2f / boards, 0, z2));
                }
    }

    /// <summary>A room: back wall, two side walls, floor boards and beams overhead.</summary>
    public void Room(Brush b, SKColor wall, SKColor floor, float height, float depth = 1000)
    {
        SKPoint a = At(-halfWidth, height, depth), c = At(halfWidth, 0, depth);
        b.Fill(Box(0, 0, 1920, 1080), Mix(Paper, wall, 0.25f));
        using (var back = Box(a.X, a.Y, c.X, c.Y))
        {
            b.Wash(back, wall.Thin(0.24f), 0.3f);
            b.Wash(back, Ink.Thin(0.35f), 0.4f, fade: (a.Y, a.Y + 190));
        }
        foreach (float side in (float[])[-1, 1])
        {
            using var panel = Path([At(side * halfWidth, height, depth), At(side * halfWidth, height, 300),
                At(side * halfWidth, 0, 300), At(side * halfWidth, 0, depth)]);
            b.Wash(panel, Mix(wall, Ink, 0.25f).Thin(0.42f), 0.3f);
        }
        using var ceiling = Path([a, At(halfWidth, height, depth), At(halfWidth, height, 200), At(-halfWidth, height, 200)]);
        b.Wash(ceiling, Mix(Wood, Ink, 0.55f).Thin(0.85f), 0.2f);
        using (var ground = Path([At(-halfWidth, 0, depth), c, At(halfWidth, 0, 200), At(-halfWidth, 0, 200)]))
        {
            b.Fill(ground, Mix(Paper, floor, 0.35f));
            b.Wash(ground, floor.Thin(0.4f), 0.3f);
            b.Wash(ground, Ink.Thin(0.35f), 0.3f, fade: (c.Y, c.Y + 90));
        }
        for (int i = -9; i <= 9; i++)
            b.Line(Mix(floor, Ink, 0.7f).Thin(0.45f), 2.2f, 0.1f, 0.1f, At(halfWidth * i / 9, 0, depth),
                At(halfWidth * i / 9, 0, 330));
        b.Inside(ceiling, () =>
        {
            for (float z = depth * 0.97f; z > 400; z *= 0.84f)
            {
                SKPoint left = At(-halfWidth * 1.1f, height, z), right = At(halfWidth * 1.1f, height, z);
                SKPoint middle = Between(left, right, 0.5f);
                b.Taper(Mix(Wood, Ink, 0.7f), 26000 / z, 26000 / z, left, middle, right);
                // lamplight from below
                b.Broad(Ochre.Thin(0.25f), 7000 / z, Load.Dry, 1, new(left.X, left.Y + 9000 / z),
                    new(right.X, right.Y + 9000 / z));
            }
        });
    }
}
