/*
 * Dresses the head and shoulders at three moments of Paint. Cloak comes first of all, behind the
 * figure; OverShoulders follows the torso; Headgear ends the painting of the head, over face and
 * hair. Each picks its piece from what the look wears, and a value without a case leaves nothing,
 * which is how a cloak passes through OverShoulders. Hat shapes are given in HeadAt coordinates,
 * with y pointing down, while the mantles use Body, where height points up.
 */
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// What sits on the head, and what lies over the shoulders.
public sealed partial class FigurePainter
{
    void Headgear(Brush b)
    {
        var cloth = look.Worn.cap;
        // Where a hat has both ribbons and a cover, the ribbons go first so that the cloth hides
        // their roots. The colour of the cloth comes from cap, except for the straw hat.
        switch (look.Worn.hat)
        {
            case Hat.Band:
                b.Line(Ink, 10, 0.03f, 0.03f, HeadAt(19, -18), HeadAt(0, -20), HeadAt(-26, -12));
                b.Line(cloth, 7, 0.03f, 0.03f, HeadAt(19, -18), HeadAt(0, -20), HeadAt(-26, -12));
                Ribbons(HeadAt(-27, -12), 52);
                break;
            case Hat.Scarf:
                Ribbons(HeadAt(-29, -8), 40);
                Cover(cloth, HeadAt(21, -15), HeadAt(17, -33), HeadAt(-2, -42), HeadAt(-24, -34), HeadAt(-32, -12),
                    HeadAt(-24, -2), HeadAt(0, -15));
                Folds(HeadAt(-28, -8), HeadAt(12, -30), HeadAt(-6, -38), HeadAt(18, -20));
                break;
            case Hat.Turban:
                Cover(cloth, HeadAt(25, -16), HeadAt(24, -38), HeadAt(2, -52), HeadAt(-25, -44), HeadAt(-36, -20),
                    HeadAt(-24, -5), HeadAt(2, -14));
                // The odd windings are lowered by 7 in the middle, giving heights of -22, -23, -38
                // and -39, so the bands draw together in pairs and seem to cross.
                for (int i = 0; i < 4; i++)
                    b.Line(Mix(cloth, Ink, 0.7f), 2.4f, 0.2f, 0.2f, HeadAt(25 - i * 3, -18 - i * 8),
                        HeadAt(-2, -22 - i * 8 + i % 2 * 7),
                        HeadAt(-33 + i * 3, -10 - i * 9));
                break;
            case Hat.Box:
                Cover(cloth, HeadAt(20, -17), HeadAt(20, -62), HeadAt(0, -68), HeadAt(-25, -66), HeadAt(-29, -12),
                    HeadAt(-4, -15));
                b.Line(Ink, 8, 0.03f, 0.03f, HeadAt(21, -20), HeadAt(-4, -19), HeadAt(-29, -15));
                break;
            case Hat.SoftCap:
                Ribbons(HeadAt(-30, -14), 66);
                // The hanging back of the cap comes before the front, which overlaps its lower
                // edge.
                Cover(cloth, HeadAt(-6, -34), HeadAt(-8, -58), HeadAt(-24, -62), HeadAt(-34, -42), HeadAt(-28, -26));
                Cover(cloth, HeadAt(21, -16), HeadAt(17, -34), HeadAt(-2, -43), HeadAt(-25, -36), HeadAt(-31, -12),
                    HeadAt(-4, -15));
                b.Line(Ink, 5, 0.03f, 0.03f, HeadAt(21, -17), HeadAt(-4, -16), HeadAt(-30, -12));
                break;
            case Hat.Straw:
                Cover(Mix(Ochre, Paper, 0.35f), HeadAt(56, -8), HeadAt(22, -40), HeadAt(-4, -66), HeadAt(-32, -40),
                    HeadAt(-62, -8), HeadAt(-4, -2));
                // Nine straws fan out from one point near the peak and end between x = -56 and x =
                // 48, close to the brim's corners.
                for (int i = -4; i <= 4; i++)
                    b.Line(Mix(Ochre, Ink, 0.6f), 1.7f, 0.2f, 0.3f, HeadAt(-4, -63), HeadAt(-4 + i * 7, -34),
                        HeadAt(-4 + i * 13, -7));
                break;
            case Hat.Fur:
                Cover(cloth, HeadAt(22, -22), HeadAt(16, -44), HeadAt(-4, -51), HeadAt(-26, -42), HeadAt(-33, -18),
                    HeadAt(-4, -18));
                Tuft(HeadAt(22, -19), HeadAt(-4, -19), HeadAt(-33, -12));
                break;
            case Hat.Felt:
                Cover(cloth, HeadAt(20, -24), HeadAt(9, -58), HeadAt(-6, -84), HeadAt(-18, -60), HeadAt(-30, -20),
                    HeadAt(-4, -20));
                // A wide ink stroke under a narrower pale one makes a brim with its own outline,
                // covering the lower edge of the felt.
                b.Line(Ink, 17, 0.04f, 0.04f, HeadAt(24, -20), HeadAt(-4, -22), HeadAt(-34, -15));
                b.Line(Mix(cloth, Paper, 0.5f), 13, 0.04f, 0.04f, HeadAt(23, -20), HeadAt(-4, -22), HeadAt(-33, -15));
                break;
            case Hat.Hood:
                // The rim runs over the crown and down the nape to the throat, then returns along
                // an inner edge, which leaves the face open.
                Cover(cloth, HeadAt(23, -20), HeadAt(14, -42), HeadAt(-10, -47), HeadAt(-34, -30), HeadAt(-40, 6),
                    HeadAt(-32, 36), HeadAt(-4, 44),
                    HeadAt(4, 34), HeadAt(-8, 16), HeadAt(-4, -8), HeadAt(10, -20));
                Folds(HeadAt(-34, 20), HeadAt(2, -34), HeadAt(-20, -36), HeadAt(-2, 30));
                break;
        }

        void Cover(SKColor color, params SKPoint[] rim)
        {
            // The rim must list its points in order around the shape. The first is repeated for
            // the outline, since a stroke does not close by itself.
            using var shape = Shape(rim);
            b.Fill(shape, Ink, 1.6f);
            b.Fill(shape, Mix(color, Paper, 0.08f));
            b.Wash(shape, Mix(color, Ink, 0.55f).Thin(0.6f), 0.9f);
            b.Line(Ink, 2.6f, 0.1f, 0.1f, [.. rim, rim[0]]);
        }

        void Folds(SKPoint tie, params SKPoint[] ends)
        {
            // Raising the middle by 4 bends each crease, so it looks pulled tight over a round
            // head.
            foreach (var end in ends) b.Line(Mix(cloth, Ink, 0.7f), 2, 0.2f, 0.5f, tie,
                Between(tie, end, 0.5f) + new SKPoint(0, -4), end);
        }

        void Ribbons(SKPoint root, float length)
        {
            // The second ribbon is 14 longer and has another phase, so the two do not coincide. As
            // with long hair, a forward wind is cut to a fifth to keep them off the face.
            for (int i = 0; i < 2; i++)
                b.Broad(cloth, 9, Load.Half, 0.8f, Drift(root, length + i * 14, i * 2.1f + seed, pose.Flow.X > 0 ? 0.2f : 1));
        }

        void Tuft(params SKPoint[] line) => FurAlong(b, line, 15);
    }

    /// Fur, cape, straw or plates, painted after the chest and before the head.
    void OverShoulders(Brush b)
    {
        switch (look.Worn.mantle)
        {
            case Mantle.Fur: FurAlong(b, [Body(30, Spine - 60), Body(28, Spine - 18), Body(0, Spine + 10),
                Body(-30, Spine - 14), Body(-36, Spine - 50)], 26); break;
            case Mantle.Armour:
                for (int row = 0; row < 5; row++)
                    for (int i = -3; i <= 3; i++)
                    {
                        // Odd rows move by 4, about half the spacing of 8.4, so plates sit over
                        // the gaps of the row above. The paler dot is smaller and 1 unit higher,
                        // leaving more ink below it.
                        var at = Body(i * 8.4f + row % 2 * 4, Spine - 34 - row * 17);
                        b.Dot(at.X, at.Y, 5.6f, 9, Ink, 0.05f);
                        b.Dot(at.X, at.Y - 1, 4.2f, 7, Mix(Mix(Paper, Azurite, 0.35f), Ink, 0.35f), 0.05f);
                    }
                break;
            case Mantle.Straw:
                for (int i = 0; i < 46; i++)
                {
                    // One value places both ends, so the straws spread as they fall: at side = 1
                    // the root is 26 out and 10 below the neck, and the tip about 56 out. The drop
                    // of 14 follows the slope of the shoulder.
                    float side = b.Dice.Around(1);
                    SKPoint root = Body(side * 26, Spine + 4 - 14 * MathF.Abs(side)),
                        tip = Body(side * 56 + b.Dice.Around(6), Spine - b.Dice.Range(58, 96));
                    b.Line(Mix(Ochre, i % 3 == 0 ? Ink : Paper, b.Dice.Range(0.1f, 0.5f)), 4, 0.1f, 0.7f, root,
                        Between(root, tip, 0.5f) + new SKPoint(side * 8, 0), tip);
                }
                break;
        }
    }

    /// A cloak hangs behind everything else.
    void Cloak(Brush b)
    {
        if (look.Worn.mantle != Mantle.Cloak) return;
        // The outer edge catches more wind than the inner, 1.15 against 0.75, so the cloak widens
        // as the fighter speeds up.
        var inner = Drift(Body(6, Spine - 4), 250, 0.4f, 0.75f);
        var outer = Drift(Body(-30, Spine - 8), 262, 1.1f, 1.15f);
        Cloth(b, outer, inner, Mix(look.Sash, Ink, 0.15f), 0.5f, 0.8f, 80);
    }

    static void FurAlong(Brush b, SKPoint[] line, float length)
    {
        var spine = Curve(line, step: 2);
        // Three hairs grow from each point of the curve, in random directions and 0.3 to 0.75 of
        // the length: 4.5 to 11.25 units for a length of 15.
        for (int i = 0; i < spine.Length * 3; i++)
        {
            var root = spine[i / 3];
            float angle = b.Dice.Range(0, MathF.Tau), reach = length * b.Dice.Range(0.3f, 0.75f);
            b.Line(Mix(Wood, b.Dice.Chance(0.5f) ? Paper : Ink, b.Dice.Range(0.1f, 0.55f)), 3.2f, 0.1f, 0.8f, root,
                new(root.X + MathF.Cos(angle) * reach, root.Y + MathF.Sin(angle) * reach));
        }
    }
}
