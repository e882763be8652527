/*
 * Paints what the five elements leave around a target, one still picture per call, for a progress
 * from 0 to 1. EffectFrames calls these painters with a new Brush of the same seed for each frame,
 * so the dice fall alike and a stroke keeps its place while it grows. That holds only as long as
 * the number and order of throws do not depend on progress. Arrive drives the sizes, quickly at
 * first, and Fade takes the strength away towards the end. Nothing is kept between calls, and
 * later strokes lie over earlier ones.
 */
using static Canglan.Game.Combat.FightEffects;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// <summary>What a blow of one of the five elements leaves around its target. It stands on y = 0.</summary>
public static class ElementBursts
{
    /// <summary>
    /// Flames are 44 strokes in three layers, from dark to light so that the bright tongues come
    /// out in front: 12 of smoky ink, 22 of cinnabar and gold, 10 short pale ones.
    /// </summary>
    public static void Fire(Brush b, float progress)
    {
        // Arrive is steep: at progress 0.5, grow is already 0.875, while strength begins to fall
        // only at 0.6.
        float grow = Arrive(progress), strength = Fade(progress, 0.6f);
        b.Glow(0, -130, 190, 210, Cinnabar.Thin(0.3f * strength));
        for (int i = 0; i < 44; i++)
        {
            var (color, load, width, height) = i switch
            {
                < 12 => (Ink.Thin(0.4f * strength), Load.Dry, 50f, 1f),
                < 34 => (Mix(Cinnabar, Gold, b.Dice.Next() * 0.35f).Thin(0.75f * strength), Load.Half, 34f, 1f),
                _ => (Mix(Gold, Paper, 0.3f).Thin(0.8f * strength), Load.Dry, 20f, 0.6f),
            };
            // Two throws multiplied gather the strokes near the middle.
            float aside = b.Dice.Around(1) * b.Dice.Next(), sway = b.Dice.Around(44);
            // The last factor keeps the rim low: with aside at 1 or -1 only 30 % of the height is
            // left.
            float x = aside * 110, high = b.Dice.Range(180, 470) * grow * height * (1 - MathF.Abs(aside) * 0.7f);
            b.Broad(color, width * b.Dice.Range(0.6f, 1.1f), load, 0.05f, new(x * 0.7f, b.Dice.Range(-14, 2)),
                new(x + sway, -high * 0.3f), new(x - sway * 0.6f, -high * 0.66f), new(x + sway * 0.7f, -high));
        }
    }

    /// <summary>Ice breaks out of the ground: heavy splinters with a lit and a dark side, in a breath of cold.</summary>
    public static void Frost(Brush b, float progress)
    {
        // Ice is faster than the other elements: grow is complete at a progress of about 0.77.
        float grow = Arrive(progress * 1.3f), strength = Fade(progress, 0.65f);
        b.Glow(0, -60, 260, 130, Azurite.Thin(0.35f * strength));
        for (int i = 0; i < 9; i++) // the cold creeps over the ground
        {
            float reach = b.Dice.Range(90, 250) * grow * (i % 2 == 0 ? 1 : -1);
            b.Broad(Mix(White, Azurite, 0.35f).Thin(0.6f * strength), 22, Load.Dry, 0.3f, new(0, -4),
                new(reach / 2, b.Dice.Range(-10, 2)),
                new(reach, b.Dice.Range(-8, 2)));
        }
        (float X, float Angle, float Length, float Width)[] splinters =
        [
            (-70, -0.62f, 190, 40), (84, 0.7f, 170, 36), (-26, -0.2f, 300, 50), (58, 0.34f, 235, 46), (-112, -0.95f, 110, 28),
            (122, 1.0f, 100, 26), (14, 0.06f, 360, 58), (-52, -0.4f, 130, 38), (40, 0.5f, 110, 34),
        ];
        // The order of the table is the order of painting. Angles are radians from upright and
        // share the sign of x, so the splinters lean away from the middle. Only the length grows;
        // the width is full from the first frame.
        foreach (var (x, angle, length, width) in splinters)
            Splinter(b, x, angle + b.Dice.Around(0.05f), length * grow, width, strength);
        for (int i = 0; i < 26; i++) // ice dust
        {
            // Up to 1.3 radians from upright the cosine stays positive, which keeps the dust above
            // the ground.
            float angle = b.Dice.Around(1.3f), far = b.Dice.Range(120, 400) * grow, size = b.Dice.Range(2, 8);
            SKPoint at = new(MathF.Sin(angle) * far, -MathF.Cos(angle) * far);
            b.Line((i % 3 == 0 ? Mix(Ink, Azurite, 0.6f) : Mix(White, Azurite, 0.4f)).Thin(0.9f * strength), size * 0.6f, 0.4f,
                0.4f,
                at, new(at.X + MathF.Sin(angle) * size * 2, at.Y - MathF.Cos(angle) * size * 2));
        }
    }

    /// <summary>
    /// Builds a crystal from two faces that meet along a ridge from the foot to the tip, the left
    /// one lit and the right one dark. The angle is measured from upright, positive to the right.
    /// </summary>
    static void Splinter(Brush b, float x, float angle, float length, float width, float strength)
    {
        var (sin, cos) = MathF.SinCos(angle);
        // Turns the splinter's own measures, across its width and along its length, into a point
        // of the picture. The minimum cuts the foot off at the ground: for a width of 40 and an
        // angle of -0.62 the left corner would lie at 11.6, and is held at 2.
        SKPoint At(float across, float along) => new(x + across * cos + along * sin, MathF.Min(2, across * sin - along * cos));
        // The left shoulder sits a tenth lower than the right one and the ridge is off centre, so
        // no splinter is symmetrical.
        float shoulder = length * b.Dice.Range(0.72f, 0.84f), ridge = width * b.Dice.Range(-0.12f, 0.1f);
        SKPoint left = At(-width / 2, 0), right = At(width / 2, 0), leftShoulder = At(-width * 0.42f, shoulder * 0.9f);
        SKPoint rightShoulder = At(width * 0.36f, shoulder), tip = At(ridge, length), middle = At(ridge, 0);
        using (var lit = Path([left, leftShoulder, tip, middle])) b.Fill(lit, Mix(White, Azurite, 0.1f).Thin(0.95f * strength));
        using (var dark = Path([middle, tip, rightShoulder, right]))
        {
            b.Fill(dark, Mix(White, Azurite, 0.5f).Thin(0.95f * strength));
            b.Inside(dark, () => b.Broad(Mix(Ink, Azurite, 0.7f).Thin(0.75f * strength), width * 0.6f, Load.Dry, 0.6f,
                At(width * 0.3f, 0), At(width * 0.26f, length * 0.5f), At(width * 0.1f, length)));
        }
        var edge = Mix(Ink, Azurite, 0.35f).Thin(0.9f * strength);
        b.Line(edge, 5, 0.05f, 0.5f, right, Between(right, rightShoulder, 0.5f), rightShoulder, tip);
        b.Line(edge.Thin(0.5f * strength), 2.2f, 0.3f, 0.6f, left, Between(left, leftShoulder, 0.5f), leftShoulder, tip);
    }

    public static void Thunder(Brush b, float progress)
    {
        const float Sky = -575;
        float grow = Arrive(progress), strength = Fade(progress, 0.6f);
        b.Glow(0, -220, 210, 300, Mix(Gold, White, 0.3f).Thin(0.4f * strength));
        // The tip travels down from the sky and touches the ground once grow reaches about 0.77,
        // at a progress near 0.39; the minimum stops it there.
        var bolt = Jagged(b, new(70, Sky), new(0, Sky * (1 - MathF.Min(1, grow * 1.3f))), 95);
        for (int i = 0; i < 6; i++)
        {
            // Branches start at points 2 to 12, which relies on the 17 points that Jagged returns.
            // They are painted before the bolt, so it covers their roots.
            var from = bolt[2 + i * 2];
            SKPoint to = new(from.X + (i % 2 == 0 ? 1 : -1) * b.Dice.Range(60, 170),
                MathF.Min(0, from.Y + b.Dice.Range(60, 150)));
            b.Line(Ink.Thin(0.85f * strength), 12 - i, 0.02f, 1, Jagged(b, from, to, 26));
        }
        b.Line(Ink.Thin(strength), 34, 0.02f, 1.3f, bolt);
        b.Line(Mix(Gold, White, 0.5f).Thin(strength), 13, 0.02f, 1.2f, bolt);
        for (int i = 0; i < 14; i++)
        {
            // Angles between -0.1 and -3 have a negative sine, so the sparks fly upwards only.
            var (sin, cos) = MathF.SinCos(-b.Dice.Range(0.1f, 3));
            float far = b.Dice.Range(40, 120) * grow;
            b.Line(Ink.Thin(0.8f * strength), 6, 0.2f, 0.9f, new(cos * 16, sin * 16), new(cos * far, sin * far));
        }
    }

    /// Halve the way, push the middle aside, halve again.
    static SKPoint[] Jagged(Brush b, SKPoint from, SKPoint to, float wild)
    {
        List<SKPoint> line = [from, to];
        // Each round turns n points into 2n - 1: 2, 3, 5, 9, 17. The push shrinks with the pieces,
        // for 95 to about 49, 26 and 13, so the line keeps its large bends and gains small ones.
        for (; line.Count < 17; wild *= 0.52f)
            for (int k = line.Count - 1; k > 0; k--)
            {
                var middle = Between(line[k - 1], line[k], b.Dice.Range(0.4f, 0.6f));
                float aside = b.Dice.Range(0.45f, 1) * (b.Dice.Chance(0.5f) ? wild : -wild);
                // Only x is pushed; y stays between its neighbours, so a bolt never turns back
                // upwards.
                line.Insert(k, new(middle.X + aside, middle.Y));
            }
        return [.. line];
    }

    /// <summary>The ground heaves: dust shoots up in dry strokes and carries dark, heavy stones.</summary>
    public static void Earth(Brush b, float progress)
    {
        float grow = Arrive(progress), strength = Fade(progress, 0.6f);
        for (int i = 0; i < 30; i++)
        {
            float angle = b.Dice.Around(1) * b.Dice.Range(0.3f, 1.25f);
            // Dust flies highest in the middle: the last factor is 1.15 straight up and 0.65 at an
            // angle of 1.25.
            float far = b.Dice.Range(120, 390) * grow * (1.15f - MathF.Abs(angle) * 0.4f);
            var (sin, cos) = MathF.SinCos(angle);
            var dust = i % 4 == 0 ? Mix(Ink, Wood, 0.5f) : Mix(Ochre, i % 2 == 0 ? Paper : Ink, 0.25f);
            b.Broad(dust.Thin(b.Dice.Range(0.3f, 0.65f) * strength), b.Dice.Range(26, 64), i % 3 == 0 ? Load.Half : Load.Dry,
                1.5f,
                new(sin * 20, -4), new(sin * far * 0.5f, -cos * far * 0.62f), new(sin * far, -cos * far));
        }
        for (int i = 0; i < 13; i++)
        {
            float angle = (i - 6) * 0.19f + b.Dice.Around(0.08f), far = b.Dice.Range(110, 370) * grow;
            // Stones that have flown further are smaller: the factor is about 0.97 at a distance
            // of 110 and 0.53 at 370.
            Stone(b, angle, far, b.Dice.Range(10, 36) * (1.15f - far / 600), strength);
        }
        for (int i = 0; i < 9; i++) // the ground is torn open
        {
            float reach = (i - 4) * 52 * grow;
            b.Line(Ink.Thin(0.85f * strength), 13 - MathF.Abs(i - 4) * 2, 0.1f, 0.9f, new(0, -2),
                new(reach * 0.4f, b.Dice.Range(-16, 0)),
                new(reach * 0.7f, b.Dice.Range(-4, 2)), new(reach, b.Dice.Range(-18, 0)));
        }
    }

    /// A lump of ink with one lit face; the stroke behind it is its flight.
    static void Stone(Brush b, float angle, float far, float size, float strength)
    {
        var (sin, cos) = MathF.SinCos(angle);
        SKPoint at = new(sin * far, -cos * far);
        // The flight runs from the stone back towards the burst's origin, and comes first so that
        // the lump covers its near end.
        b.Broad(Mix(Ink, Ochre, 0.4f).Thin(0.5f * strength), size * 1.3f, Load.Dry, 0.2f, at,
            new(at.X - sin * size * 2.2f, at.Y + cos * size * 2.2f), new(at.X - sin * size * 4, at.Y + cos * size * 4));
        var corners = new SKPoint[7];
        float turn = b.Dice.Next() * MathF.Tau;
        for (int k = 0; k < corners.Length; k++)
        {
            // Seven corners are about 0.9 radians apart, and a shift of up to 0.32 each way cannot
            // make two of them change places, so the outline does not cross itself.
            var (down, across) = MathF.SinCos(turn + k * MathF.Tau / corners.Length + b.Dice.Around(0.32f));
            float radius = size * b.Dice.Range(0.62f, 1.1f);
            corners[k] = new(at.X + across * radius, at.Y + down * radius * 0.86f);
        }
        using var stone = Path(corners);
        b.Fill(stone, Mix(Ink, Wood, 0.35f).Thin(strength));
        b.Inside(stone, () =>
        {
            b.Broad(Mix(Ochre, Paper, 0.45f).Thin(0.85f * strength), size * 0.95f, Load.Dry, 0.7f,
                new(at.X - size, at.Y - size * 0.2f), new(at.X - size * 0.2f, at.Y - size * 0.62f),
                    new(at.X + size, at.Y - size * 0.5f));
        });
    }

    /// <summary>
    /// A whirlwind of 20 open rings, stacked from the ground up, with leaves scattered through it.
    /// </summary>
    public static void Air(Brush b, float progress)
    {
        float grow = Arrive(progress), strength = Fade(progress, 0.6f);
        for (int i = 0; i < 20; i++)
        {
            // The funnel widens faster towards the top: 34 at the foot, 86.5 halfway and 214
            // above, before grow. The sine bends its axis.
            float up = i / 19f, wide = (34 + 150 * up * up + 30 * up) * grow, middle = 26 * MathF.Sin(up * 5);
            float turn = b.Dice.Range(0, 6), arc = b.Dice.Range(0.18f, 0.42f);
            var ring = new SKPoint[13];
            for (int k = 0; k < ring.Length; k++)
            {
                var (sin, cos) = MathF.SinCos(turn + k * arc);
                // A fifth of the width as depth makes the circle look seen from the side, and 3
                // units per point let it climb like a screw.
                ring[k] = new(middle + cos * wide, sin * wide * 0.2f - k * 3 - 14 - 400 * up * grow);
            }
            var color = (i % 4 == 0 ? Ink : Mix(Malachite, Azurite, b.Dice.Next() * 0.6f)).Thin(strength * 0.75f);
            if (i % 2 == 0) b.Broad(color, 12 + 20 * up, Load.Dry, 0.3f, ring);
            else b.Line(color, 4 + 7 * up, 0.4f, 0.8f, ring);
        }
        for (int i = 0; i < 18; i++) // leaves
        {
            // Only the height follows grow, so leaves rise straight up from where they start.
            SKPoint leaf = new(b.Dice.Around(190), -b.Dice.Range(20, 420) * grow);
            b.Line(Malachite.Thin(0.85f * strength), 7, 0.4f, 0.6f, leaf, new(leaf.X + b.Dice.Around(20), leaf.Y - 9));
        }
    }
}
