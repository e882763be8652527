/*
 * Draws plants and stones straight onto the sheet through a Brush, with y growing downwards and
 * foot marking the ground. Chance comes from the Brush's own Dice, so adding or reordering a draw
 * changes what is painted after it on that sheet. Tree adds roots to Branches, whose returned tips
 * Leafy and Willow then dress with leaves. OnRidge asks Mountains.Skyline where a crest runs, and
 * Rock lets Mountains write pixels into the bitmap before it paints grass over them.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>Trees, bamboo, grass and stones. Strength thins the ink with distance.</summary>
static class Plants
{
    /// <summary>An old pine: crooked trunk, level branches, pads of needles.</summary>
    public static void Pine(Brush b, float x, float foot, float height, float lean, float strength = 1, float spread = 1)
    {
        var dice = b.Dice;
        // The lean grows with t squared, so the trunk rises nearly upright and bends towards the
        // top. The two ends get no random shift, which keeps the foot at x and the top at x + lean
        // * height.
        var trunk = new SKPoint[6];
        for (int i = 0; i < 6; i++)
        {
            float t = i / 5f;
            trunk[i] = new(x + lean * height * t * t + (i is 0 or 5 ? 0 : dice.Around(height * 0.035f)),
                foot - height * t * 0.93f);
        }
        float girth = height * 0.058f;
        SKColor bark = Mix(Ink, Wood, 0.35f);
        var spine = Curve(trunk);
        // Pads are only gathered here and painted at the very end, so the needles lie over all the
        // wood.
        var pads = new List<(SKPoint At, float Size)>();
        for (int i = 0; i < 8; i++)
        {
            // Branches leave the trunk from 0.42 to 0.98 of its length, on alternate sides. The
            // last factor of reach falls from 0.89 to 0.42 on the way, giving a crown that narrows
            // upwards.
            float t = 0.42f + 0.56f * i / 7f, side = i % 2 == 0 ? 1 : -1;
            var from = spine[(int)((spine.Length - 1) * t)];
            float reach = spread * height * dice.Range(0.2f, 0.4f) * (1.25f - t * 0.85f);
            SKPoint elbow = new(from.X + side * reach * 0.5f, from.Y - reach * dice.Range(0.0f, 0.22f));
            SKPoint end = new(from.X + side * reach, from.Y + reach * dice.Range(-0.12f, 0.16f));
            b.Taper(bark.Thin(strength), girth * 0.45f * (1.2f - t * 0.6f), 1, from, elbow, end);
            // Two pads for each branch: a large one at its end and a smaller one just above the
            // elbow, so the branch is not bare in the middle.
            pads.Add((end, reach * 0.62f));
            pads.Add((new(elbow.X, elbow.Y - reach * 0.08f), reach * 0.5f));
        }
        pads.Add((new(spine[^1].X, spine[^1].Y - height * 0.02f), height * 0.13f));
        for (int i = 0; i < 5; i++) // roots grip the ground
        {
            // From -1.5 to 1.5 girths. The middle root goes straight down and deepest, 0.35 of a
            // girth below foot; the outer ones spread to 2.25 girths and reach only 0.19.
            float side = (i - 2) * girth * 0.75f;
            b.Line(bark.Thin(strength), girth * 0.62f, 0.7f, 0.6f, new(x + side * 0.12f, foot - girth * 1.4f),
                new(x + side * 0.5f, foot - girth * 0.4f),
                new(x + side * 1.5f, foot + girth * (0.35f - 0.08f * MathF.Abs(i - 2))));
        }
        // Painted after branches and roots so that it covers the places where they join.
        b.Taper(bark.Thin(strength), girth * 1.15f, girth * 0.08f, trunk);
        // Flecks of light on the bark, about one for every 7 pixels of height. They keep to the
        // first three quarters of the spine, as the trunk above is too thin to carry them.
        for (int i = 0; i < height / 7; i++)
        {
            var p = spine[dice.Pick(spine.Length * 3 / 4)];
            float w = girth * 0.3f;
            b.Line(Paper.Thin(0.16f * strength), 2, 0.4f, 0.4f, new(p.X - dice.Range(0, w), p.Y),
                new(p.X, p.Y - dice.Range(6, 14)), new(p.X + w * 0.8f, p.Y - 8));
        }
        foreach (var (at, size) in pads) Needles(b, at.X, at.Y, size, strength);
    }

    /// <summary>A flat pad of pine needles: small fans, lit from above.</summary>
    static void Needles(Brush b, float x, float y, float size, float strength)
    {
        var dice = b.Dice;
        // The wash goes first and ties the separate fans together into one pad.
        using (var pad = b.Blot(x, y - size * 0.14f, size, size * 0.3f))
            b.Wash(pad, Mix(Malachite, Ink, 0.25f).Thin(0.42f * strength), 0.9f, size * 0.04f);
        // Limits keep far pines from dissolving and near ones from turning bristly: needles stop
        // growing at size 100, the number of fans at 68.
        float needle = Math.Clamp(size * 0.26f, 5, 26);
        int fans = (int)Math.Clamp(size * 0.5f, 9, 34);
        for (int i = 0; i < fans; i++)
        {
            float across = dice.Around(1), cx = x + across * size * 0.95f;
            // The squared term lifts fans in the middle by 0.2 of the size and those at the rim
            // not at all, so the pad is domed.
            float cy = y + dice.Around(size * 0.1f) - (1 - across * across) * size * 0.2f;
            for (int k = 0; k < 9; k++)
            {
                // From 1.02 to 1.98 pi, the upper half circle, since a negative sine points up on
                // the sheet.
                float angle = MathF.PI * (1.02f + 0.96f * k / 8f) + dice.Around(0.08f);
                b.Line(Mix(Ink, Malachite, dice.Range(0, 0.4f)).Thin(0.8f * strength), Math.Clamp(size / 45, 1.0f, 2.2f), 0.1f,
                    0.9f, new(cx, cy),
                    new(cx + MathF.Cos(angle) * needle, cy + MathF.Sin(angle) * needle * 0.85f));
            }
        }
    }

    /// <summary>A tree a thumb high, on a far ridge.</summary>
    public static void RidgeTree(Brush b, float x, float foot, float height, float strength = 1)
    {
        float lean = b.Dice.Around(0.25f) * height;
        // The added 0.8 keeps the trunk visible on the smallest trees.
        b.Line(Ink.Thin(0.85f * strength), height * 0.07f + 0.8f, 0.01f, 1, new(x, foot),
            new(x + lean * 0.3f, foot - height * 0.5f), new(x + lean, foot - height));
        for (int i = 0; i < 7; i++)
        {
            // Seven tiers from 0.4 of the height to the top, each narrower: at height 20 the width
            // falls from 5.4 to 1.6.
            float t = 0.4f + 0.6f * i / 6f, w = height * 0.32f * (1.25f - t);
            b.Dot(x + lean * t * t + b.Dice.Around(w * 0.9f), foot - height * t, w, height * 0.055f,
                Mix(Ink, Malachite, 0.25f).Thin(0.8f * strength), 0.35f);
        }
    }

    /// <summary>Small trees along the outline of a peak.</summary>
    public static void OnRidge(Brush b, Peak peak, int count, float size, float strength = 1)
    {
        // count is the number of tries, not of trees, because low places are passed over.
        for (int i = 0; i < count; i++)
        {
            // Skyline is also what Mountains.Paint uses for the crest, so the peak given here must
            // be the very one painted, seed included, or the trees will float.
            float x = peak.X + b.Dice.Around(0.72f) * peak.HalfWidth, crest = Mountains.Skyline(peak, x);
            // Keeps to the upper 0.6 of the peak: with Top 200 and Foot 800, a crest at 560 or
            // lower gets no tree. The 5 pixels sink the foot into the mountain.
            if (crest < peak.Top + (peak.Foot - peak.Top) * 0.6f)
                RidgeTree(b, x, crest + 5, size * b.Dice.Range(0.6f, 1.2f), strength * peak.Strength);
        }
    }

    /// <summary>
    /// One cane built joint by joint from the ground up, with twigs and leaves on its upper part.
    /// lean is a share of the height and takes hold mostly near the top; girth is in pixels.
    /// </summary>
    public static void Bamboo(Brush b, float x, float foot, float height, float lean, float strength, float girth = 12)
    {
        var dice = b.Dice;
        SKColor green = Mix(Ink, Malachite, 0.45f);
        // A joint for each full 92 pixels and two more: height 460 gives 7. The two extra ensure
        // that even a very short cane has joints to divide by.
        int joints = (int)(height / 92) + 2;
        SKPoint At(float t) => new(x + lean * height * t * t, foot - height * t);
        for (int i = 0; i < joints; i++)
        {
            // Stops short of both ends of the joint, leaving a thin gap where the dark ring of the
            // next line sits.
            SKPoint from = At((i + 0.025f) / joints), to = At((i + 0.985f) / joints);
            b.Broad(green.Thin(strength * dice.Range(0.6f, 0.9f)), girth * (1.1f - 0.5f * i / joints), Load.Wet, 1, from, to);
            b.Line(Ink.Thin(0.8f * strength), girth * 0.25f, 0.3f, 0.3f, new(from.X - girth * 0.6f, from.Y + 3),
                new(from.X, from.Y + 1), new(from.X + girth * 0.6f, from.Y + 3));
            // The lower third or so stays bare: of 7 joints, the first three have no twigs. Above
            // that, odd joints carry two twigs and even ones one.
            if (i < joints * 0.35f) continue;
            for (int k = 0; k < 1 + i % 2; k++)
            {
                float side = dice.Chance(0.5f) ? 1 : -1, reach = dice.Range(60, 190);
                SKPoint twig = new(from.X + side * reach, from.Y - reach * dice.Range(0.3f, 0.8f));
                b.Line(green.Thin(strength), 2.4f, 0.1f, 0.6f, from, new((from.X + twig.X) / 2, from.Y - reach * 0.2f), twig);
                // Leaves hang at the twig's middle, at three quarters and at its tip.
                for (int n = 0; n < 3; n++) Leaves(b, Between(from, twig, 0.5f + 0.25f * n), girth * 2.4f + 26, strength);
            }
        }
    }

    /// <summary>Three to five hanging bamboo leaves.</summary>
    public static void Leaves(Brush b, SKPoint at, float length, float strength)
    {
        int count = 2 + b.Dice.Pick(3);
        // A half of pi points straight down the sheet, so the bunch hangs around that direction.
        float middle = MathF.PI / 2 + b.Dice.Around(0.5f);
        for (int i = 0; i < count; i++)
        {
            // Spreads the leaves evenly about the middle, half a radian apart: three of them lie
            // at -0.5, 0 and 0.5.
            float angle = middle + (i - (count - 1) / 2f) * 0.5f, l = length * b.Dice.Range(0.6f, 1.1f);
            SKPoint tip = new(at.X + MathF.Cos(angle) * l, at.Y + MathF.Sin(angle) * l * 0.8f);
            // The middle point is pushed outwards, to the side the tip lies on, and a little up,
            // so the leaf arches. A leaf hanging exactly straight gets no sideways push.
            b.Line(Mix(Ink, Malachite, b.Dice.Range(0.1f, 0.5f)).Thin(strength * b.Dice.Range(0.55f, 0.95f)), length * 0.16f,
                0.3f, 0.75f,
                at, new((at.X + tip.X) / 2 + MathF.Sign(tip.X - at.X) * l * 0.06f, (at.Y + tip.Y) / 2 - l * 0.05f), tip);
        }
    }

    /// <summary>A branching tree. The tips come back, so that blossoms, leaves or snow can sit on them.</summary>
    public static List<SKPoint> Branches(Brush b, SKPoint from, float angle, float length, float girth, float strength,
        int depth = 6, float droop = 0)
    {
        var tips = new List<SKPoint>();
        // depth counts the forks still to come and must not be negative, as the recursion ends
        // only at exactly 0. Strokes double with each level: depth 6 makes 127, depth 4 makes 31.
        Grow(from, angle, length, girth, depth);
        return tips;

        void Grow(SKPoint at, float angle, float length, float girth, int left)
        {
            var dice = b.Dice;
            float bend = dice.Around(0.4f);
            // The first half turns by bend and the second turns back by as much, so the branch is
            // crooked yet keeps its general direction. droop then shifts the end downwards.
            SKPoint middle = new(at.X + MathF.Cos(angle + bend) * length * 0.5f, at.Y + MathF.Sin(angle + bend) * length * 0.5f);
            SKPoint end = new(middle.X + MathF.Cos(angle - bend) * length * 0.5f,
                middle.Y + MathF.Sin(angle - bend) * length * 0.5f + droop * length);
            // Ends at 0.68 of its girth, just where the first child begins, so the wood runs on
            // without a step.
            b.Taper(Mix(Ink, Wood, 0.2f).Thin(strength), girth, left == 0 ? 0.6f : girth * 0.68f, at, middle, end);
            // A round knot fills the corner between parent and child. The first piece has no
            // parent and gets none.
            if (left < depth) b.Dot(at.X, at.Y, girth * 0.5f, girth * 0.5f, Mix(Ink, Wood, 0.2f).Thin(strength), 0.05f);
            // light on the bark
            if (girth > 9) b.Broad(Paper.Thin(0.3f * strength), girth * 0.5f, Load.Dry, 0.7f, at, middle, end);
            // Ends of the last three levels count as tips, not just the outermost: depth 4 returns
            // 4 + 8 + 16 = 28.
            if (left <= 2) tips.Add(end);
            if (left == 0) return;
            // The first child carries on almost straight and stays long and thick; the second
            // breaks away to a random side, shorter and thinner.
            Grow(end, angle + dice.Range(-0.35f, 0.1f), length * dice.Range(0.7f, 0.88f), girth * 0.68f, left - 1);
            Grow(end, angle + dice.Range(0.35f, 0.95f) * (dice.Chance(0.5f) ? 1 : -1), length * dice.Range(0.5f, 0.75f),
                girth * 0.5f, left - 1);
        }
    }

    /// <summary>Branches that stand on the ground, with roots.</summary>
    public static List<SKPoint> Tree(Brush b, float x, float foot, float angle, float length, float girth, float strength,
        int depth)
    {
        SKPoint At(float across, float down) => new(x + across * girth, foot + down * girth);
        // Four curves, each starting where the last one ended. Curving them separately keeps the
        // root tips sharp. The shape has the same colour as the first branch, so root and trunk
        // run together.
        using (var roots = Path([.. Curve([At(0, -0.8f), At(-0.52f, -0.1f), At(-1.4f, 0.32f)]),
            .. Curve([At(-1.4f, 0.32f), At(-0.5f, 0.12f), At(0.12f, 0.55f)]),
            .. Curve([At(0.12f, 0.55f), At(0.5f, 0.14f), At(1.3f, 0.38f)]),
            .. Curve([At(1.3f, 0.38f), At(0.52f, -0.1f), At(0, -0.8f)])]))
            b.Fill(roots, Mix(Ink, Wood, 0.2f).Thin(strength));
        return Branches(b, new(x, foot), angle, length, girth, strength, depth);
    }

    /// <summary>A leafy tree of dabbed dots over a thin wash.</summary>
    public static void Leafy(Brush b, float x, float foot, float height, SKColor leaf, float strength = 1)
    {
        // The angle points up, as negative y is up. Depth 4 yields 28 tips, so the dots below come
        // to 448 for each tree.
        var tips = Tree(b, x, foot, -MathF.PI / 2 + b.Dice.Around(0.12f), height * 0.3f, height * 0.05f, strength, 4);
        foreach (var tip in tips)
        {
            float size = height * b.Dice.Range(0.07f, 0.13f);
            using (var crown = b.Blot(tip.X, tip.Y, size * 1.3f, size))
                b.Wash(crown, leaf.Thin(0.3f * strength), 0.6f, size * 0.15f);
            for (int i = 0; i < 16; i++)
                b.Dot(tip.X + b.Dice.Around(size * 1.4f), tip.Y + b.Dice.Around(size), height * 0.011f + 1,
                    height * 0.007f + 0.8f, Mix(Ink, leaf, b.Dice.Range(0.35f, 0.9f)).Thin(0.75f * strength));
        }
    }

    /// <summary>
    /// Long strands hung from the tips of a small tree, four to each. The thin line is painted
    /// first and short leaves are then set along it.
    /// </summary>
    public static void Willow(Brush b, float x, float foot, float height, float strength = 1)
    {
        var tips = Tree(b, x, foot, -MathF.PI / 2 + 0.15f, height * 0.34f, height * 0.06f, strength, 4);
        foreach (var tip in tips)
            for (int i = 0; i < 4; i++)
            {
                // sway leans more to the right than to the left, as if one light wind moved the
                // whole tree.
                float sway = b.Dice.Range(-0.05f, 0.16f) * height, fall = height * b.Dice.Range(0.22f, 0.55f);
                float arc = b.Dice.Around(height * 0.08f);
                SKPoint[] strand = [tip, new(tip.X + arc, tip.Y - height * 0.02f),
                    new(tip.X + arc * 1.7f + sway * 0.4f, tip.Y + fall * 0.45f), new(tip.X + arc * 1.8f + sway, tip.Y + fall)];
                b.Line(Mix(Ink, Malachite, 0.7f).Thin(0.5f * strength), 1.5f, 0.1f, 0.6f, strand);
                // The step and the leaf's drop are both 11, so that the leaves follow one another
                // down the strand; change them together.
                foreach (var p in Curve(strand, step: 11))
                    b.Line(Mix(Ink, Malachite, 0.75f).Thin(0.55f * strength), 2.6f, 0.4f, 0.6f, p,
                        new(p.X + b.Dice.Around(5), p.Y + 11));
            }
    }

    /// <summary>
    /// A tuft rooted at x, y, with size as the usual height of a blade. Blades lean further right
    /// than left, up to 0.8 against 0.5 of size.
    /// </summary>
    public static void Grass(Brush b, float x, float y, float size, float strength = 0.6f)
    {
        int blades = 4 + b.Dice.Pick(5);
        for (int i = 0; i < blades; i++)
        {
            float bend = b.Dice.Range(-0.5f, 0.8f) * size, up = size * b.Dice.Range(0.6f, 1.2f);
            float sx = x + b.Dice.Around(size * 0.25f);
            // At 0.6 of its rise a blade has made only a quarter of its bend, so it stands up
            // first and then tips over.
            b.Line(Mix(Ink, Malachite, b.Dice.Range(0.1f, 0.7f)).Thin(strength), size * 0.06f + 0.8f, 0.2f, 0.9f, new(sx, y),
                new(sx + bend * 0.25f, y - up * 0.6f), new(sx + bend, y - up));
        }
    }

    /// <summary>A stone is a small mountain.</summary>
    public static void Rock(Brush b, SKBitmap sheet, float x, float y, float width, float height, float strength = 1)
    {
        // sheet must be the bitmap that b paints on, since Massif writes its pixels directly and
        // heeds no canvas transform. The foot is set 0.3 of the height below y, so the stone fades
        // out around the ground line. The seed comes from x and width: moving the stone sideways
        // reshapes it, moving it up or down does not change the seed.
        Mountains.Massif(sheet, new Peak(x, y - height, y + height * 0.3f, width / 2, 0.4f, strength * 1.15f, Azurite,
            (int)(x + width), 0.35f), 3);
        // Grass goes on after the stone, slightly below y, where it covers the fading foot.
        for (int i = 0; i < 9; i++)
            Grass(b, x + b.Dice.Around(width * 0.55f), y + 4 + b.Dice.Around(6), height * 0.16f + 8, 0.55f * strength);
    }
}
