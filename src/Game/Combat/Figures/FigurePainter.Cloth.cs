/*
 * Turns limbs and the torso into robes by building two edge lines for each piece and handing them
 * to Cloth, which fills, shades and outlines the area between them. Skirt and Sleeve walk a smooth
 * curve through the limb and push points out to both sides, more and more towards the free end,
 * where wind also takes hold. Paint lays the lining first, then the back and front skirts, then
 * the torso, whose robe and sash cover the skirts' upper ends. The random strokes come from the
 * brush's own dice, so adding or reordering draws changes the later strokes of that part.
 */
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// Cloth is a ribbon around each limb that the wind pushes back. Every piece gets the same four touches:
/// paper to cover what is behind, a wash, dry strokes along the folds, a living outline.
public sealed partial class FigurePainter
{
    /// The first edge is drawn boldly, the second lightly.
    void Cloth(Brush b, SKPoint[] bold, SKPoint[] light, SKColor color, float shade, float folds, float width)
    {
        // Both edges must run the same way, say from waist to hem: the second is reversed here to
        // close the outline, and Across pairs points by their place along each edge.
        using var shape = Path([.. bold, .. light.Reverse()]);
        bool dark = color.Green < 110;
        b.Fill(shape, Mix(Paper, color, dark ? 0.5f : 0.62f));
        b.Wash(shape, (dark ? color : Mix(color, Azurite, 0.55f)).Thin(dark ? 0.82f : 0.5f), 0.9f);
        b.Inside(shape, () =>
        {
            SKColor shadow = dark ? Ink : Mix(Azurite, Ink, 0.4f);
            // The five strokes lie at 0.62, 0.72, 0.82, 0.92 and 1.02 of the way from bold to
            // light edge, so the last one falls just past the edge.
            for (int i = 0; i < 5; i++) // shade lies along the light edge, away from the sun
                b.Broad(shadow.Thin(shade * 0.55f), width * 0.36f, i % 2 == 0 ? Load.Dry : Load.Half, 1.3f,
                    Across(0.62f + 0.1f * i));
            for (int i = 0; i < 6; i++)
            {
                var fold = Across(b.Dice.Range(0.08f, 0.92f));
                // A fold may start late or stop early, which breaks up the pattern; with a start
                // of 0 to 2 it keeps at least three of its five points.
                int start = b.Dice.Pick(3);
                b.Line((dark ? (i % 3 == 0 ? Mix(Paper, color, 0.3f) : Ink) : shadow).Thin(folds * b.Dice.Range(0.3f, 0.85f)),
                    b.Dice.Range(1.4f, 4.6f), b.Dice.Range(0.2f, 0.7f), b.Dice.Range(0.3f, 0.8f),
                    fold[start..(start == 0 && b.Dice.Chance(0.5f) ? 4 : 5)]);
            }
        });
        b.Line(Ink.Thin(0.9f), 5.2f, 0.25f, 0.35f, Thin(bold));
        // The light outline leaves out its first point, so it sets in about a quarter of the way
        // along.
        b.Line(Ink.Thin(0.8f), 3.4f, 0.4f, 0.3f, Thin(light)[1..]);

        SKPoint[] Across(float side) // a line that runs with the cloth, between its edges
        {
            // Scaling the index lets the edges differ in length. An edge of six points is sampled
            // at 0, 1, 2, 3 and 5 because the division drops the remainder.
            var line = new SKPoint[5];
            for (int i = 0; i < 5; i++)
                line[i] = Between(bold[i * (bold.Length - 1) / 4], light[i * (light.Length - 1) / 4], side);
            return line;
        }
        static SKPoint[] Thin(SKPoint[] edge) =>
            [edge[0], edge[edge.Length / 4], edge[edge.Length / 2], edge[edge.Length * 3 / 4], edge[^1]];
    }

    /// <summary>
    /// A tone of 1 keeps the robe's colour; 0.86, used for the back leg, mixes in about 11% ink so
    /// that it recedes.
    /// </summary>
    void Skirt(Brush b, Limb leg, float tone)
    {
        float length = look.Woman ? 0.86f : 0.66f, broad = (look.Woman ? 0.92f : 1) + look.Worn.build;
        SKPoint waist = new((leg.Start.X + Body(0, 10).X) / 2, Body(0, 16).Y);
        var middle = Curve(look.Worn.isShort
            ? [waist, Between(leg.Start, leg.Joint, 0.4f), Between(leg.Start, leg.Joint, 0.85f)]
            : [waist, Between(leg.Start, leg.Joint, 0.5f), leg.Joint, Between(leg.Joint, leg.End, length)], step: 6);
        var forward = new SKPoint[middle.Length];
        var behind = new SKPoint[middle.Length];
        for (int i = 0; i < middle.Length; i++)
        {
            // Before the build factor, wide grows from 21 at the waist to 60 at the hem. The front
            // edge takes 62% of it and the back edge all of it. Squaring t keeps the waist still
            // while the hem blows.
            float t = i / (middle.Length - 1f), wide = (21 + 27 * MathF.Sqrt(t) + 12 * t * t) * broad, wind = t * t;
            var along = middle[Math.Min(i + 1, middle.Length - 1)] - middle[Math.Max(i - 1, 0)];
            // The curve's direction turned a quarter: for a leg straight down, (0, 1), this gives
            // (1, 0). It divides by the distance between neighbours, so they must not coincide.
            SKPoint side = new(along.Y / along.Length, -along.X / along.Length); // ahead of the leg
            float wave = MathF.Sin(t * 7 + seed + leg.Start.X) * 3.5f * t;
            forward[i] = OnGround(new(middle[i].X + side.X * wide * 0.62f + pose.Flow.X * wind * 0.3f + wave,
                middle[i].Y + side.Y * wide * 0.62f + pose.Flow.Y * wind * 0.3f));
            behind[i] = OnGround(new(middle[i].X - side.X * wide + pose.Flow.X * wind * 0.95f + wave,
                middle[i].Y - side.Y * wide + pose.Flow.Y * wind + 8 * t));
        }
        Cloth(b, forward, behind, Mix(look.Robe, Ink, (1 - tone) * 0.8f), 0.5f, 0.8f, 90);
        Hem(b, forward[^1], behind[^1]);
        float speed = MathF.Abs(pose.Flow.X);
        if (speed < 50) return;
        for (int i = 0; i < 6; i++) // in fast movement the hem runs out into dry bristles
        {
            float side = 0.12f + 0.165f * i, start = b.Dice.Range(0.9f, 0.96f);
            int k = (int)(middle.Length * start);
            SKPoint end = Between(forward[^1], behind[^1], side), before = Between(forward[k], behind[k], side);
            SKPoint way = new(end.X - before.X, end.Y - before.Y);
            // Dividing by the length of way makes the streak run 0.5 to 1.1 times the speed,
            // however long the sampled piece of hem is; the floor of 1 guards against a piece of
            // no length.
            float run = speed * b.Dice.Range(0.5f, 1.1f) / MathF.Max(way.Length, 1);
            b.Broad(Mix(look.Woman ? Azurite : look.Robe, Ink, 0.25f).Thin(look.Woman ? 0.45f : 0.6f), b.Dice.Range(10, 20),
                Load.Dry, 0.4f, before, end, new(end.X + way.X * run, MathF.Min(2, end.Y + way.Y * run * 0.6f)));
        }
    }

    /// <summary>
    /// The middle is lowered by 7 so that the trim sags between the two corners.
    /// </summary>
    void Hem(Brush b, SKPoint from, SKPoint to)
    {
        SKPoint middle = new((from.X + to.X) / 2, (from.Y + to.Y) / 2 + 7);
        b.Line(look.Trim, 6, 0.2f, 0.2f, from, Between(from, middle, 0.5f), middle, to);
    }

    /// The dark inside of the robe between the two legs.
    void Lining(Brush b, Limb back, Limb front)
    {
        if (look.Worn.isShort) return;
        // Ends higher than the skirts, which reach 0.86 or 0.66 down the shin, so the lining shows
        // in the gap between them and does not hang out below.
        float reach = look.Woman ? 0.6f : 0.35f;
        SKPoint left = Between(back.Joint, back.End, reach), right = Between(front.Joint, front.End, reach);
        using var cloth = Shape(Body(-18, 8), Body(18, 8), front.Joint, right,
            new((left.X + right.X) / 2 + pose.Flow.X * 0.3f, (left.Y + right.Y) / 2 - 12), left, back.Joint);
        b.Fill(cloth, Mix(Paper, look.Robe, 0.7f));
        b.Wash(cloth, Mix(look.Robe, Ink, 0.5f).Thin(0.8f), 0.5f);
    }

    void Sleeve(Brush b, Limb arm, float tone)
    {
        float hang = look.Worn.isShort ? 14 : look.Woman ? 62 : 44;
        var along = Curve([arm.Start, arm.Joint, arm.End], step: 5);
        // Without this flip, the upper edge of an arm stretched backwards would turn to the
        // underside and the sleeve would hang upwards.
        bool backwards = arm.End.X - arm.Start.X < -25;
        var top = new SKPoint[along.Length];
        var bottom = new SKPoint[along.Length];
        for (int i = 0; i < along.Length; i++)
        {
            // The power holds the sleeve narrow for most of the arm: halfway along, just 31% of
            // the hang has opened.
            float t = i / (along.Length - 1f), open = MathF.Pow(t, 1.7f);
            var way = along[Math.Min(i + 1, along.Length - 1)] - along[Math.Max(i - 1, 0)];
            way = new(way.X / way.Length, way.Y / way.Length);
            SKPoint side = backwards ? new(-way.Y, way.X) : new(way.Y, -way.X); // the upper side of the arm
            // wind and weight pull the cuff along the arm
            float thick = 17 - 4 * t, drag = Math.Clamp((pose.Flow.X * way.X + 60 * way.Y) / 110, -0.5f, 0.35f);
            top[i] = OnGround(new(along[i].X + side.X * thick, along[i].Y + side.Y * thick));
            bottom[i] = OnGround(new(along[i].X - side.X * (thick + hang * open) + way.X * drag * hang * open,
                along[i].Y - side.Y * (thick + hang * open) + way.Y * drag * hang * open));
        }
        Cloth(b, top, bottom, Mix(look.Robe, Ink, (1 - tone) * 0.8f), 0.45f, 0.7f, 46);
        b.Line(look.Trim, 6, 0.2f, 0.2f, top[^1], Between(top[^1], bottom[^1], 0.5f) + new SKPoint(4, 0), bottom[^1]);
    }

    void Torso(Brush b)
    {
        float slim = (look.Woman ? 0.86f : 1) + look.Worn.build * 1.4f;
        // Build and sex scale the width alone; heights stay fixed so that collar and sash keep
        // their places.
        SKPoint At(float x, float y) => Body(x * slim, y);
        var front = Curve([At(9, Spine + 2), At(25, Spine - 14), At(look.Woman ? 37 : 33, Spine - 60), At(25, 48), At(25, 0)],
            step: 6);
        var spine = Curve([At(-9, Spine + 4), At(-29, Spine - 12), At(-35, Spine - 55), At(-25, 50), At(-25, 0)], step: 6);
        Cloth(b, front, spine, look.Robe, 0.4f, 0.5f, 60);
        // The bare throat goes on after the robe and before the collars, which then frame it. The
        // second collar crosses over the first, and the knot comes last to hide the roots of the
        // sash ends.
        using (var skin = Path([At(-7, Spine + 8), At(9, Spine + 6), At(14, Spine - 28)])) b.Fill(skin, look.Skin);
        b.Line(Linen, 10, 0.1f, 0.2f, At(-9, Spine + 6), At(4, Spine - 26), At(18, Spine - 58));
        b.Line(Linen, 9, 0.1f, 0.2f, At(11, Spine + 3), At(16, Spine - 26), At(4, Spine - 70), At(-14, 44));
        b.Line(look.Woman ? Mix(look.Sash, Ink, 0.15f) : Ink, 9, 0.08f, 0.2f, At(15, Spine - 1), At(21, Spine - 28),
            At(9, Spine - 74), At(-16, 30));
        b.Broad(Mix(look.Sash, Ink, 0.1f), look.Woman ? 30 : 23, Load.Wet, 1, At(-28, 15), At(0, 11), At(28, 15));
        b.Line(Mix(look.Sash, Ink, 0.6f).Thin(0.7f), 2, 0.2f, 0.2f, At(-25, 18), At(0, 14), At(25, 18));
        var knot = At(17, 12);
        for (int i = 0; i < 2; i++)
            b.Broad(look.Sash, 13, i == 0 ? Load.Wet : Load.Half, 1.1f,
                Drift(knot, 104 + i * 30, i * 2 + seed, 0.8f + 0.15f * i));
        b.Dot(knot.X, knot.Y, 7, 8, Mix(look.Sash, Ink, 0.2f));
    }
}
