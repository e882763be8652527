/*
 * Paints the dressed and loose parts of the hair over or behind the rest. Knot gives one anchor
 * per style, and PaintKnot builds that style around it from Bun, Loop and Tail; braids, fringe and
 * wisps have entry points of their own because they belong to other layers. KnotBehind only tells
 * the caller when to call PaintKnot, which doesn't check it. Mass, light and dark are the tones
 * these methods share, and the dice scatter single hairs, so changing the number of rolls changes
 * whatever is rolled later.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// Knots, buns, braids, and the locks left loose.
sealed partial class Hair
{
    /// <summary>Where pins, ribbons and flowers sit.</summary>
    public SKPoint Knot => style switch
    {
        HairStyle.SideBun => head.At(34, -126, -26),
        HairStyle.CloudBun => head.At(40, -112, -10),
        HairStyle.LowBun => head.At(60, 20, -74),
        HairStyle.Braid or HairStyle.TwinBraids or HairStyle.Loose => head.At(52, -92, -10),
        _ => head.At(0, -124, -26),
    };

    /// <summary>A low bun lies behind the neck, so it is painted with the back.</summary>
    public bool KnotBehind => style == HairStyle.LowBun;

    /// <summary>
    /// Styles without a case here, such as braids and loose hair, paint no knot. Where a style has
    /// several buns, their order matters: the later ones overlap the earlier.
    /// </summary>
    public void PaintKnot()
    {
        var (x, y) = (Knot.X, Knot.Y);
        switch (style)
        {
            case HairStyle.Topknot or HairStyle.HalfUp: Bun(x, y - 12, 21, 23); break;
            case HairStyle.Ponytail: Bun(x, y - 4, 16, 13); Tail(); break;
            case HairStyle.HighBun: Bun(x + 3, y - 20, 37, 32, 0.1f); Bun(x - 4, y + 4, 29, 14); break;
            case HairStyle.SideBun: Bun(x + 12, y - 2, 42, 28, 0.35f); Bun(x - 24, y - 4, 24, 17, -0.2f); break;
            case HairStyle.LowBun: Bun(x + 10, y + 6, 27, 31, 0.2f); break;
            case HairStyle.TwinBuns: Bun(x - 44, y + 10, 23, 22); Bun(x + 50, y + 14, 26, 25); break;
            case HairStyle.TwinLoops: Loop(x - 14, y + 6, -1); Loop(x + 16, y + 6, 1); Bun(x, y + 2, 22, 13); break;
            case HairStyle.LongParted: Bun(x, y - 6, 27, 17); break;
            case HairStyle.CloudBun:
                Bun(x - 44, y - 16, 34, 22, -0.25f);
                Bun(x + 24, y + 14, 30, 36, 0.5f);
                Bun(x - 4, y - 14, 42, 27, 0.3f);
                break;
            case HairStyle.Tower:
                Bun(x + 6, y - 42, 25, 24, 0.2f);
                Bun(x - 3, y - 22, 36, 21, -0.15f);
                Bun(x + 1, y + 3, 42, 18);
                break;
        }
    }

    /// <summary>Braids hang in front of the robe.</summary>
    public void PaintBraids()
    {
        // Both braid styles get the braid by the near ear; TwinBraids adds one that starts from
        // the far edge of the head. Only x follows the head, while the heights are fixed on the
        // canvas.
        if (style is HairStyle.Braid or HairStyle.TwinBraids)
            Braid(new(head.Ear.X + 4, 44), new(head.Ear.X + 16, 100), new(head.Ear.X + 8, 160), new(head.Ear.X - 8, 232));
        if (style == HairStyle.TwinBraids)
            Braid(new(head.FarEdge(6).X + 8, 56), new(head.FarEdge(6).X - 8, 108), new(head.FarEdge(6).X - 4, 160),
                new(head.FarEdge(6).X + 6, 226));
    }

    void Braid(params SKPoint[] course)
    {
        var spine = Curves.Curve(course);
        // A dark cord under the plaits shows through wherever two of them leave a gap.
        brush.Trace(dark, 24, 0.1f, 0.2f, spine);
        const int Plaits = 17;
        for (int i = 0; i < Plaits; i++)
        {
            // Multiplying before dividing spreads the plaits evenly in whole numbers. On 171
            // points the last one sits at 16 * 170 / 17 = 160, which leaves the end free for the
            // tie.
            int at = i * (spine.Length - 1) / Plaits;
            // Plaits shrink from 15.5 to 9.9 down the braid, and side flips between -1 for even
            // and 1 for odd ones, so they interlock like a real plait.
            float size = 15.5f - i * 0.35f, side = i % 2 * 2 - 1;
            SKPoint P(float x, float y) => new(spine[at].X + side * x * size, spine[at].Y + y * size);
            using var plait = Curves.Shape(P(-0.3f, 0.9f), P(0.5f, 0.55f), P(1.05f, -0.25f), P(0.8f, -0.85f), P(0.1f, -0.5f),
                P(-0.5f, 0.3f));
            brush.Fill(plait, Palette.Mix(mass, light, 0.28f));
            brush.WetWash(plait, mass.Thin(0.5f), 0.4f, 0.6f, 1);
            for (int k = 0; k < 5; k++)
                brush.Line((k % 2 == 0 ? light : dark).Thin(0.6f), 1.3f, 0.3f, 0.5f, P(0.95f - k * 0.16f, -0.6f + k * 0.05f),
                    P(0.5f - k * 0.12f, 0.1f), P(-0.2f, 0.7f));
            brush.Line(Palette.BurntInk.Thin(0.6f), 1.8f, 0.2f, 0.4f, P(-0.3f, 0.9f), P(0.5f, 0.55f), P(1.05f, -0.25f));
        }
        var (tie, ink) = (spine[^1], mass);
        for (int i = 0; i < 16; i++)
            brush.Line(ink.Thin(0.85f), Dice.Range(1.5f, 3), 0.1f, 0.7f, tie, new(tie.X + Dice.Around(8), tie.Y + 14),
                new(tie.X + Dice.Around(10), tie.Y + Dice.Range(24, 38)));
        // The ribbon goes on after the sixteen loose hairs, to cover the point they all spring
        // from.
        brush.Line(person.Accent, 7, 0.2f, 0.2f, new(tie.X - 8, tie.Y), new(tie.X, tie.Y + 2), new(tie.X + 8, tie.Y));
    }

    public void PaintFringe()
    {
        // Any other fringe gives 0 hairs, so the loop doesn't run and nothing is drawn.
        int count = person.Fringe switch { Fringe.Thin => 64, Fringe.Blunt => 170, Fringe.Curtain => 110, _ => 0 };
        for (int i = 0; i < count; i++)
        {
            float across = Dice.Around(1), x = across * 51;
            var color = (Dice.Chance(0.75f) ? mass : light).Thin(Dice.Range(0.55f, 0.9f));
            float width = Dice.Range(1.2f, 3.2f);
            if (person.Fringe == Fringe.Curtain)
            {
                // The curtain parts at 0.05, a little off the middle. Reach pushes a hair outwards
                // and down: at 0 it ends at 46 and y = -6, at 1 it ends at 56 and y = 16.
                float side = across < 0.05f ? -1 : 1, reach = MathF.Abs(across);
                brush.Line(color, width, 0.1f, 0.7f, head.Skin(3, -90, 5), head.Skin(side * (10 + 22 * reach), -66, 9),
                    head.Skin(side * (30 + 14 * reach), -40, 8), head.Skin(side * (46 + 10 * reach), -6 + 22 * reach, 4));
            }
            else
            {
                // Squaring across makes the lower edge an arch, higher over the nose than at the
                // temples. Blunt runs from -30 to -23 with a jitter of 2; the thin fringe runs
                // from -33 to -21 and is far more ragged.
                float end = person.Fringe == Fringe.Blunt
                    ? -30 + 7 * across * across + Dice.Around(2)
                    : -33 + 12 * across * across + Dice.Range(-7, 4);
                // Hairs start close together and fan out: one ending at x = 51 begins at about 28.
                brush.Line(color, width, 0.1f, person.Fringe == Fringe.Blunt ? 0.3f : 0.7f, head.Skin(x * 0.55f, -88, 5),
                    head.Skin(x * 0.86f, -66, 8), head.Skin(x, end, 5));
            }
        }
    }

    /// <summary>Thin locks left out before the ears.</summary>
    public void PaintWisps()
    {
        // The wisps start from points on the head but fall to fixed heights, so they hang straight
        // down however the head is placed.
        SKPoint near = head.Skin(60, -14, 2), far = head.Crown(0.01f);
        for (int i = 0; i < 9; i++)
        {
            float aside = Dice.Around(3), length = Dice.Range(0.7f, 1.1f);
            brush.Line(mass.Thin(0.85f), Dice.Range(1, 2.4f), 0.2f, 0.7f, new(near.X + aside, near.Y),
                new(near.X + 2 + aside, 40), new(near.X - 7 + aside, 90 * length), new(near.X + 3 + aside * 2, 158 * length));
            // The far side gets six locks to the near side's nine.
            if (i < 6) brush.Line(mass.Thin(0.85f), Dice.Range(1, 2.2f), 0.2f, 0.7f, new(far.X + 6, far.Y - 16),
                new(far.X + 1 + aside * 0.5f, 20), new(far.X + 4 + aside, 84 * length), new(far.X - 4 + aside * 2, 140 * length));
        }
    }

    void Bun(float x, float y, float radiusX, float radiusY, float tilt = 0)
    {
        var (sin, cos) = MathF.SinCos(tilt);
        // Ten points round the ellipse, each moved by -3% to 4%, keep the bun from looking like a
        // perfect oval.
        using var bun = Curves.Shape([.. Enumerable.Range(0, 10).Select(i =>
            At(i * MathF.Tau / 10, 1 + Dice.Range(-0.03f, 0.04f)))]);
        Mass(bun);
        brush.Inside(bun, () =>
        {
            for (int i = 0; i < 26; i++)
            {
                // Angles start near pi, the left end, and add up to 2.5. As y grows downwards, the
                // hairs sweep over the top towards the right, as if wound.
                float radius = Dice.Range(0.25f, 1), angle = Dice.Range(2.6f, 4);
                brush.Line((Dice.Chance(0.6f) ? light : dark).Thin(Dice.Range(0.2f, 0.6f)), Dice.Range(0.7f, 1.8f), 0.3f, 0.5f,
                    At(angle, radius), At(angle + 0.9f, radius * 1.02f), At(angle + 1.8f, radius * 0.96f),
                    At(angle + 2.5f, radius * 0.8f));
            }
        });

        SKPoint At(float angle, float radius)
        {
            // The point is found on the upright ellipse first and then turned by tilt, in radians,
            // about the centre. Turning before scaling would skew the bun instead of tilting it.
            float across = MathF.Cos(angle) * radiusX * radius, down = MathF.Sin(angle) * radiusY * radius;
            return new(x + across * cos - down * sin, y + across * sin + down * cos);
        }
    }

    void Loop(float x, float y, int side)
    {
        SKPoint[] ring = Curves.Curve([new(x, y), new(x + side * 20, y - 36), new(x + side * 44, y - 52),
            new(x + side * 60, y - 30), new(x + side * 48, y - 4), new(x + side * 22, y + 4), new(x, y + 4)]);
        brush.Trace(mass, 17, 0.15f, 0.15f, ring);
        for (int i = 0; i < 7; i++)
        {
            // One offset shifts a whole strand. At most it moves 5.5 across and 3.3 down, about
            // 6.4 in all, which keeps it within the 8.5 that the thick stroke covers on each side.
            float aside = Dice.Around(5.5f);
            brush.Trace((i % 2 == 0 ? light : dark).Thin(0.4f), 1.2f, 0.2f, 0.4f,
                [.. ring.Select(p => new SKPoint(p.X + aside, p.Y + aside * 0.6f))]);
        }
    }

    void Tail()
    {
        var (x, y) = (Knot.X, Knot.Y);
        for (int i = 0; i < 34; i++)
        {
            // The first sixteen strokes are thick and build the body of the tail; the eighteen
            // thin ones after them must come later to show as light and dark hairs on top.
            bool body = i < 16;
            float aside = Dice.Around(1);
            var color = body ? mass : Dice.Chance(0.5f) ? light.Thin(0.45f) : dark.Thin(0.7f);
            // The same aside is multiplied by more and more along the tail, up to 14, so strands
            // leave the knot together and spread. Their ends lie between 140 and 240 below it.
            brush.Line(color, body ? 9 : Dice.Range(0.8f, 2), 0.2f, body ? 0.85f : 0.5f, new(x + 2, y - 8 + aside * 3),
                new(x + 42 + aside * 6, y - 20 + aside * 9), new(x + 84 + aside * 9, y + 26 + aside * 8),
                new(x + 98 + aside * 14, y + 110), new(x + 92 + aside * 12, y + 200 + Dice.Range(-60, 40)));
        }
    }
}
