/*
 * Draws props shared by several scenes: furniture, a flag and tent, a gate, a crane, a boat and
 * water. Methods take an anchor point and a size and derive their points from them, with y growing
 * downward, and paint from back to front so that later shapes hide the ends of earlier ones. Where
 * there is a strength, it thins most colours to set a prop further off. Nothing is stored in the
 * class: state lives in the Brush, so a method that moves the canvas, as Crane does, must put it
 * back before it returns.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>Things that stand in several pictures.</summary>
static partial class Props
{
    /// <summary>
    /// Here y is the front edge of the top, not the ground: the legs reach 0.36 of width below it,
    /// so a caller has to place y that far above the floor.
    /// </summary>
    public static void Table(Brush b, float x, float y, float width, bool jars)
    {
        SKColor wood = Mix(Wood, Ink, 0.25f);
        float depth = width * 0.16f, leg = width * 0.36f;
        foreach (float side in (float[])[-0.42f, 0.42f])
            b.Broad(Mix(wood, Ink, 0.4f), width * 0.05f, Load.Wet, 1, new(x + side * width, y),
                new(x + side * width * 1.03f, y + leg));
        using (var top = Path([new(x - width * 0.43f, y - depth), new(x + width * 0.43f, y - depth), new(x + width / 2, y),
            new(x - width / 2, y)]))
        {
            b.Fill(top, Mix(Paper, wood, 0.6f));
            b.Wash(top, wood.Thin(0.6f), 0.6f);
        }
        // The heavy front edge lies 3 below y and comes after the legs, covering the place where
        // they join the top.
        b.Broad(Mix(wood, Ink, 0.5f), width * 0.055f, Load.Wet, 1, new(x - width * 0.51f, y + 3),
            new(x + width * 0.51f, y + 3));
        if (!jars) return;
        Jar(b, x - width * 0.18f, y - depth * 0.4f, width * 0.1f);
        // Two cups, 0.14 of width apart: a pale dot, then an ink line dipping between its sides.
        // For width 100 the first line runs from x + 4.5 to x + 11.5 and sags by 4.
        for (int i = 0; i < 2; i++)
        {
            b.Dot(x + width * (0.08f + i * 0.14f), y - depth * 0.45f, width * 0.035f, width * 0.022f, Mix(Paper, White, 0.6f));
            b.Line(Ink.Thin(0.8f), 1.8f, 0.3f, 0.3f, new(x + width * (0.045f + i * 0.14f), y - depth * 0.5f),
                new(x + width * (0.08f + i * 0.14f), y - depth * 0.25f), new(x + width * (0.115f + i * 0.14f), y - depth * 0.5f));
        }
    }

    public static void Jar(Brush b, float x, float foot, float size, bool label = false)
    {
        using (var body = Shape(new(x - size * 0.4f, foot), new(x - size * 0.62f, foot - size * 0.75f),
            new(x - size * 0.3f, foot - size * 1.3f), new(x + size * 0.3f, foot - size * 1.3f),
            new(x + size * 0.62f, foot - size * 0.75f), new(x + size * 0.4f, foot)))
        {
            b.Fill(body, Mix(Ochre, Ink, 0.45f));
            // The shading stroke is 0.7 of size wide and runs along the right edge, so it would
            // spill over the outline; Inside confines it to the body.
            b.Inside(body, () => b.Broad(Ink.Thin(0.6f), size * 0.7f, Load.Half, 1,
                new(x + size * 0.4f, foot - size * 1.4f), new(x + size * 0.3f, foot)));
        }
        b.Dot(x, foot - size * 1.34f, size * 0.34f, size * 0.15f, Cinnabar, 0.1f);
        if (!label) return;
        // A diamond around a centre 0.72 of size above foot, reaching 0.34 sideways and 0.38 up
        // and down. It comes after the shading so that it stays clear, and the character goes on
        // top.
        using (var paper = Path([new(x, foot - size * 1.1f), new(x + size * 0.34f, foot - size * 0.72f),
            new(x, foot - size * 0.34f), new(x - size * 0.34f, foot - size * 0.72f)]))
            b.Fill(paper, Cinnabar);
        Writing.Draw(b.Canvas, "酒", x, foot - size * 0.58f, size * 0.4f, Paper);
    }

    public static void Flag(Brush b, float x, float foot, float height, SKColor cloth, string text, float strength = 1)
    {
        b.Line(Mix(Wood, Ink, 0.5f).Thin(strength), height * 0.016f + 2, 0.001f, 0.2f, new(x, foot),
            new(x, foot - height));
        // For height 200 the cloth starts 194 above foot and is 100 high and 42 wide, hung 5 to
        // the right of the pole.
        float top = foot - height * 0.97f, h = height * 0.5f, w = h * 0.42f;
        Houses.Banner(b, x + 5, top, w, h, cloth, text, w * 0.22f, strength);
        b.Line(Cinnabar.Thin(0.9f * strength), height * 0.02f, 0.2f, 0.8f, new(x, foot - height),
            new(x + w * 0.5f, foot - height * 1.02f), new(x + w * 1.1f, foot - height * 0.985f));
    }

    public static void Tent(Brush b, float x, float foot, float width, float strength)
    {
        // Here w is half the width. The side points of the cloth outline are repeated in the two
        // contour lines below, so a change to the profile has to be made in both places.
        float h = width * 0.62f, w = width / 2;
        using (var cloth = Path(Curve([new(x, foot - h), new(x + w * 0.3f, foot - h * 0.62f), new(x + w * 0.8f, foot - h * 0.34f),
            new(x + w, foot), new(x, foot + h * 0.05f), new(x - w, foot), new(x - w * 0.8f, foot - h * 0.34f),
            new(x - w * 0.3f, foot - h * 0.62f), new(x, foot - h)])))
        {
            // The fill ignores strength, so even a faint tent covers what stands behind it; only
            // the wash over it grows weaker.
            b.Fill(cloth, Mix(Paper, Ochre, 0.25f)); b.Wash(cloth, Mix(Ochre, Ink, 0.4f).Thin(0.5f * strength), 0.7f);
            // The shade runs to foot + 20, past the hem, and needs the clip of Inside. The seven
            // seams fan out from 6 either side of the crown to 0.9 of w at the ground.
            b.Inside(cloth, () =>
            {
                b.Broad(Ink.Thin(0.3f * strength), w * 0.8f, Load.Half, 1.4f, new(x + w * 0.1f, foot - h),
                    new(x + w * 0.4f, foot - h * 0.4f), new(x + w * 0.7f, foot + 20));
                for (int i = -3; i <= 3; i++)
                    b.Line(Ink.Thin(0.55f * strength), 2.6f, 0.1f, 0.3f, new(x + i * 2, foot - h),
                        new(x + i * w * 0.12f, foot - h * 0.55f), new(x + i * w * 0.3f, foot));
            });
        }
        using (var door = Path(Curve([new(x, foot - h * 0.62f), new(x + w * 0.2f, foot - 2), new(x - w * 0.2f, foot - 2)], true)))
            b.Fill(door, Mix(Ink, Wood, 0.3f).Thin(0.9f * strength));
        b.Line(Ink.Thin(0.85f * strength), 4, 0.1f, 0.2f, new(x, foot - h), new(x - w * 0.3f, foot - h * 0.62f),
            new(x - w * 0.8f, foot - h * 0.34f), new(x - w, foot));
        // The right contour is heavier than the left, 5 against 4, on the same side as the shade.
        b.Line(Ink.Thin(0.85f * strength), 5, 0.1f, 0.2f, new(x, foot - h), new(x + w * 0.3f, foot - h * 0.62f),
            new(x + w * 0.8f, foot - h * 0.34f), new(x + w, foot));
        b.Line(Ink.Thin(strength), 4, 0.01f, 0.2f, new(x, foot - h + 4), new(x, foot - h * 1.25f));
        b.Broad(Cinnabar.Thin(strength), h * 0.09f, Load.Half, 0.4f, new(x + 1, foot - h * 1.2f),
            new(x + w * 0.25f, foot - h * 1.23f), new(x + w * 0.5f, foot - h * 1.16f));
    }

    /// <summary>A stone gate of honour with three passages.</summary>
    public static void Paifang(Brush b, float x, float ground, float width, string name, float strength = 1)
    {
        float h = width * 0.62f;
        SKColor stone = Mix(Cinnabar, Ink, 0.3f);
        // The inner pillars rise to the full h and the outer ones to 0.72 of it; the test against
        // 0.3 tells 0.2 from 0.5. The paler plinth starts 6 below ground and covers the pillar's
        // foot, so it comes second.
        foreach (float side in (float[])[-0.5f, -0.2f, 0.2f, 0.5f])
        {
            b.Broad(stone.Thin(strength), width * 0.045f, Load.Wet, 1, new(x + side * width, ground),
                new(x + side * width, ground - h * (MathF.Abs(side) > 0.3f ? 0.72f : 1)));
            b.Broad(Mix(Paper, Ink, 0.55f).Thin(strength), width * 0.075f, Load.Wet, 1, new(x + side * width, ground + 6),
                new(x + side * width, ground - h * 0.12f));
        }
        // Each side beam runs 0.17 either way from its centre, that is from 0.18 to 0.52 of width,
        // and so overlaps the pillars at 0.2 and 0.5 by a little.
        foreach (float side in (float[])[-0.35f, 0.35f])
        {
            b.Broad(Mix(Malachite, Ink, 0.25f).Thin(strength), width * 0.04f, Load.Wet, 1,
                new(x + (side - 0.17f) * width, ground - h * 0.6f),
                new(x + (side + 0.17f) * width, ground - h * 0.6f));
            Houses.Roof(b, x + side * width, ground - h * 0.68f, width * 0.2f, h * 0.15f, strength);
        }
        // The plaque fits between the inner pillars (0.19 against 0.2 of width). It is 0.22 of h
        // high, about 0.136 of width, which leaves room for lettering of size 0.125.
        using (var plaque = Box(x - width * 0.19f, ground - h * 0.94f, x + width * 0.19f, ground - h * 0.72f))
            b.Fill(plaque, Mix(Ink, Azurite, 0.35f).Thin(strength));
        b.Broad(Mix(Malachite, Ink, 0.25f).Thin(strength), width * 0.04f, Load.Wet, 1,
            new(x - width * 0.22f, ground - h * 0.7f), new(x + width * 0.22f, ground - h * 0.7f));
        Writing.Draw(b.Canvas, name, x, ground - h * 0.765f, width * 0.125f, Gold);
        Houses.Roof(b, x, ground - h * 0.96f, width * 0.29f, h * 0.24f, strength);
    }

    public static void Crane(Brush b, float x, float y, float size, bool left = false)
    {
        // From here to Restore the points are in the crane's own units, with the origin at x, y
        // and the head towards positive x. A negative x scale mirrors the bird. With size 2.3 and
        // left set, the bill's tip at (88, -9) lands 202 left of x and 21 above y. Without
        // Restore, whatever is drawn next would be moved and scaled too.
        b.Canvas.Save(); b.Canvas.Translate(x, y); b.Canvas.Scale(left ? -size : size, size);
        SKColor white = Mix(Paper, White, 0.75f);
        // Builds a wing from two curves that share the tip: shoulder over lead to tip, then tip
        // over trail to the rear of the body. Joined in this order they run once round the
        // outline; the feathers come before the fill, which covers their roots.
        void Wing(SKPoint tip, SKPoint lead, SKPoint trail)
        {
            var front = Curve([new(16, -4), lead, tip], step: 2);
            var back = Curve([tip, trail, new(-20, 2)], step: 2);
            for (int i = 0; i < 11; i++) // flight feathers beyond the edge
            {
                // Steps along the rear edge from the tip to 0.85 of the points, so the index stays
                // inside the array.
                var at = back[(int)(back.Length * 0.085f * i)];
                // The feathers shorten and swing round as fan grows: at the tip the end lies about
                // 11 back and 19 up from the edge, by the body 15 back and 6 down.
                float fan = i / 10f, length = 25 - 9 * fan;
                b.Line(Ink, 5.5f, 0.3f, 0.6f, new(at.X + 9, at.Y + 3),
                    new(at.X - length * (0.45f + 0.5f * fan), at.Y - length * (0.75f - 1.1f * fan)));
            }
            using (var wing = Path([.. front, .. back])) { b.Fill(wing, white); b.Wash(wing, Azurite.Thin(0.16f), 0.9f); }
            for (int i = 1; i < 7; i++)
                b.Line(Ink.Thin(0.32f), 1.2f, 0.2f, 0.6f, new(16 - i * 5, -3),
                    Between(back[(int)(back.Length * 0.12f * i)], tip, 0.15f));
            b.Line(Ink.Thin(0.85f), 1.9f, 0.2f, 0.4f, new(16, -4), lead, tip);
        }
        // The far wing goes first, the body over it, and the near wing last, after neck and legs,
        // so that the bird gains depth.
        Wing(new(36, -74), new(38, -40), new(4, -42));
        using (var body = Shape(new(34, -8), new(14, -9), new(-22, -3), new(-34, 4), new(-10, 9), new(18, 5)))
        {
            b.Fill(body, white);
            b.Wash(body, Ink.Thin(0.16f), 0.8f);
        }
        b.Line(Ink.Thin(0.85f), 1.6f, 0.2f, 0.4f, new(30, 0), new(10, 8), new(-14, 9), new(-34, 4));
        b.Line(Ink, 5.4f, 0.3f, 0.4f, new(30, -5), new(46, -9), new(60, -5), new(72, -11));
        b.Line(Ink, 2.2f, 0.1f, 0.7f, new(72, -11), new(88, -9)); b.Dot(72, -13.5f, 3.4f, 2, Cinnabar);
        b.Line(Ink.Thin(0.85f), 1.8f, 0.1f, 0.3f, new(-30, 4), new(-58, 9), new(-84, 8));
        b.Line(Ink.Thin(0.85f), 1.8f, 0.1f, 0.3f, new(-30, 5), new(-56, 13), new(-80, 13));
        Wing(new(-26, -86), new(14, -48), new(-36, -42));
        b.Canvas.Restore();
    }

    public static void SmallBoat(Brush b, float x, float y, float size)
    {
        // Turns boat units into canvas points: u runs along the hull from -1 to 1.05, and a
        // negative v is above y. With size 120 at (900, 690), the raised end At(1.05, -0.18) is
        // (1026, 668.4).
        SKPoint At(float u, float v) => new(x + u * size, y + v * size);
        using (var hull = Path(Curve([At(-1, -0.14f), At(-0.5f, 0.02f), At(0.3f, 0.03f), At(1.05f, -0.18f), At(0.6f, 0.13f),
            At(-0.55f, 0.14f)], true)))
            b.Fill(hull, Mix(Ink, Wood, 0.3f));
        using (var hood = Shape(At(-0.42f, 0), At(-0.4f, -0.22f), At(-0.1f, -0.31f), At(0.2f, -0.22f), At(0.24f, 0)))
        {
            b.Fill(hood, Mix(Ochre, Ink, 0.3f));
            b.Wash(hood, Ink.Thin(0.5f), 0.7f);
        }
        using (var cloak = Shape(At(0.52f, 0), At(0.55f, -0.3f), At(0.64f, -0.44f), At(0.74f, -0.3f), At(0.8f, 0)))
            b.Fill(cloak, Mix(Ink, Azurite, 0.25f));
        b.Line(Mix(Ochre, Ink, 0.4f), size * 0.085f, 0.4f, 0.4f, At(0.5f, -0.33f), At(0.64f, -0.46f), At(0.79f, -0.33f));
        b.Line(Ink, size * 0.016f + 1, 0.1f, 0.2f, At(0.6f, -0.3f), At(1.5f, 0.25f));
        // The lines under the hull shrink as they go down: the first spans -1.4 to 1.6, the fifth
        // -0.6 to 0.4.
        for (int i = 0; i < 5; i++)
            b.Line(Azurite.Thin(0.45f), 2.4f, 0.4f, 0.5f, At(-1.4f + i * 0.2f, 0.2f + i * 0.07f),
                At(1.6f - i * 0.3f, 0.21f + i * 0.07f));
    }

    /// <summary>Light on water: short level strokes, longer towards the viewer.</summary>
    public static void Ripples(Brush b, float left, float top, float right, float bottom, int count, float strength = 0.3f)
    {
        for (int i = 0; i < count; i++)
        {
            // One random value sets the depth, and length, thickness and sag all follow from it,
            // so a low stroke is also a long and heavy one.
            float near = b.Dice.Next(), y = top + (bottom - top) * near;
            // Between 0.06 of the span at the top and 0.26 at the bottom, then varied: for a span
            // of 1000 and near 0.5, 160 becomes 96 to 224.
            float run = (right - left) * (0.06f + 0.2f * near) * b.Dice.Range(0.6f, 1.4f);
            // The middle of the stroke, not its start, is picked between left and right, so a
            // stroke can reach past either side by half its run.
            float x = b.Dice.Range(left, right) - run / 2;
            b.Line(Mix(Azurite, Ink, 0.3f).Thin(strength * b.Dice.Range(0.5f, 1)), 1.6f + 2 * near, 0.4f, 0.5f, new(x, y),
                new(x + run / 2, y + 1 + near), new(x + run, y));
        }
    }
}
