/*
 * Paints rough outer clothing, gear and armour over the torso, from the back layer to the front:
 * cloth first, then its marks, then straps or trim. Shapes are placed through At, and pieces worn
 * on one side multiply x by torso.Back so that they change sides with the figure. Scales, Patch
 * and Braid are the shared parts from which the larger garments are put together.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// For work, weather and war.
sealed partial class Overwear
{
    void Armour()
    {
        var iron = new SKColor(0x6E, 0x72, 0x74);
        Cloth(iron, At(-52, 150), At(-64, 196), At(-70, 350), At(74, 350), At(66, 196), At(54, 150), At(30, 196), At(0, 212),
            At(-28, 196));
        // Five rows, from 214 to 298. The rows are 21 apart and each scale hangs 22 deep, so the
        // tips just reach into the row below.
        for (float y = 214; y < 310; y += 21) Scales(-62, 62, y);
        foreach (int side in (int[])[-1, 1])
        {
            Cloth(iron, At(side * 56, 140), At(side * 104, 150), At(side * 154, 184), At(side * 172, 240), At(side * 130, 236),
                At(side * 84, 186));
            for (int row = 0; row < 4; row++)
                brush.Line(Ink.Thin(0.7f), 2.2f, 0.1f, 0.1f, At(side * (74 + row * 24), 148 + row * 13),
                    At(side * (88 + row * 18), 178 + row * 16), At(side * (84 + row * 16), 192 + row * 15));
            // The trim follows the lower edge of the shoulder plate, and comes last so that the
            // creases do not cross it.
            brush.Line(person.Sash, 6, 0.05f, 0.05f, At(side * 84, 190), At(side * 130, 238), At(side * 172, 243));
        }
    }

    void Scales(float from, float to, float y)
    {
        // The limit applies to where a scale starts, not where it ends. From -62 to 62 there are
        // eight, and the last reaches from 57 to 74.
        for (float x = from; x < to; x += 17)
        {
            brush.Line(Ink.Thin(0.7f), 2, 0.1f, 0.1f, At(x, y), At(x + 1, y + 16), At(x + 8, y + 22), At(x + 16, y + 16),
                At(x + 17, y));
            var rivet = At(x + 8, y + 6);
            brush.Dot(rivet.X, rivet.Y, 1.8f, 1.8f, Palette.Mix(person.Sash, Palette.Paper, 0.2f));
        }
    }

    void StrawCape()
    {
        // The lowest row is laid first, so each higher row overlaps it like thatch.
        foreach (float row in (float[])[2, 1, 0])
            for (int i = 0; i < 260; i++)
            {
                // One random number sets both x and y: the further out a stalk lies, the lower it
                // starts, which gives sloping shoulders. Lower rows spread wider, with factors of
                // 78, 132 and 186.
                float across = Dice.Around(1), x = across * (78 + row * 54),
                    y = 134 + row * 36 + MathF.Abs(across) * (16 + row * 10);
                // Keeps the top row off the neck, 34 to either side. Skipped stalks are not
                // replaced, so that row has fewer than the others.
                if (MathF.Abs(x) < 34 && row == 0) continue;
                var tone = Palette.Mix(new(0x8C, 0x6E, 0x44), new(0xDA, 0xC4, 0x94), Dice.Next());
                if (i % 9 == 0) tone = Palette.Mix(tone, Ink, 0.55f);
                brush.Line(tone, Dice.Range(2, 5.5f), 0.1f, 0.5f, At(x, y), At(x * 1.22f, y + 30),
                    At(x * 1.36f + Dice.Around(7), y + Dice.Range(54, 80)));
            }
        // The braid comes last and covers the upper ends of the straw at the neck.
        Braid(At(-60, 138), At(-42, 156), At(0, 172), At(44, 156), At(64, 136));
    }

    /// <summary>Grain sacks with holes for the head, mended with other sacks.</summary>
    void Sacks()
    {
        // The last points dip to y 206 in the middle and form the neck opening, so the hole is
        // part of the rim and needs no cutting out.
        Cloth(Hemp, At(-60, 146), At(-118, 172), At(-126, 262), At(-116, 360), At(112, 360), At(124, 262), At(122, 172),
            At(64, 144), At(44, 186), At(4, 206), At(-38, 188));
        for (int i = 0; i < 60; i++)
        {
            var at = At(Dice.Around(108), Dice.Range(212, 320));
            brush.Line(Ink.Thin(0.2f), 1.2f, 0.1f, 0.1f, at, new(at.X + 16, at.Y + Dice.Around(2)));
        }
        Patch(42, 220);
        Patch(-98, 232);
    }

    void Patch(float x, float y)
    {
        Cloth(Palette.Mix(person.Sash, Hemp, 0.35f), At(x, y), At(x + 36, y + 5), At(x + 32, y + 42), At(x - 4, y + 38));
        // Each turn sews one stitch on the top edge and one on the left, both 7 further along. The
        // other two edges get none.
        for (int i = 0; i < 5; i++)
        {
            brush.Line(Ink.Thin(0.8f), 1.8f, 0.2f, 0.2f, At(x + i * 7, y - 5), At(x + 1 + i * 7, y + 6));
            brush.Line(Ink.Thin(0.8f), 1.8f, 0.2f, 0.2f, At(x - 8, y + 4 + i * 7), At(x + 4, y + 5 + i * 7));
        }
    }

    void Rope() => Braid(At(-torso.Back * 54, 140), At(-torso.Back * 70, 172), At(-torso.Back * 20, 240),
        At(torso.Back * 70, 320), At(torso.Back * 90, 360));

    /// <summary>Twisted rope along a line.</summary>
    void Braid(params SKPoint[] points)
    {
        var rope = Curves.Curve(points, step: 3);
        brush.Trace(Ink.Thin(0.85f), 17, 0.01f, 0.01f, rope);
        brush.Trace(new(0xCE, 0xB6, 0x8A), 13, 0.01f, 0.01f, rope);
        // Each twist runs from one side at i to the other side two samples later, so the loop must
        // stop early enough for i + 2 to exist. A rope of fewer than six samples gets no twists.
        for (int i = 2; i < rope.Length - 3; i += 3)
        {
            var side = Curves.Side(rope, i);
            brush.Line(new SKColor(0x5A, 0x44, 0x2C).Thin(0.85f), 2, 0.2f, 0.2f,
                new(rope[i].X + side.X * 6.5f, rope[i].Y + side.Y * 6.5f),
                new(rope[i + 2].X - side.X * 6.5f, rope[i + 2].Y - side.Y * 6.5f));
        }
    }

    /// <summary>Held before the chest, beads up.</summary>
    void Abacus()
    {
        // P lowers a point by x * Slant, which tilts the whole frame: the left end sinks by 13.4
        // and the right end rises by 11.8.
        const float Left = -96, Right = 84, Top = 200, Slant = -0.14f;
        for (int rod = 0; rod < 9; rod++)
        {
            float x = Left + 14 + rod * 19;
            brush.Line(new SKColor(0x5A, 0x44, 0x30), 2.4f, 0.02f, 0.02f, P(x, Top), P(x, Top + 130));
            int pushed = Dice.Pick(4);
            for (int bead = 0; bead < 5; bead++)
            {
                // Beads from index pushed onwards slide 14 down the rod and open a gap. With
                // pushed at 2 the offsets are 14, 25, 50, 61 and 72; with 0 all five move and no
                // gap shows.
                var at = P(x, Top + 14 + bead * 11 + (bead >= pushed ? 14 : 0));
                brush.Dot(at.X, at.Y, 8.4f, 5.4f, Ink.Thin(0.9f), 0.05f);
                brush.Dot(at.X, at.Y - 1, 6.4f, 3.4f, new(0x8A, 0x54, 0x34), 0.05f);
            }
        }
        // The frame is a top bar and two sides, painted after the rods so that it covers their
        // upper ends.
        foreach (var (from, to) in ((SKPoint, SKPoint)[])[(P(Left, Top), P(Right, Top)), (P(Left, Top), P(Left, 350)),
            (P(Right, Top), P(Right, 350))])
        {
            brush.Line(Ink.Thin(0.9f), 13, 0.01f, 0.01f, from, to);
            brush.Line(new SKColor(0x9C, 0x70, 0x46), 9, 0.01f, 0.01f, from, to);
        }

        SKPoint P(float x, float y) => new(x, y + x * Slant);
    }

    void Strap()
    {
        SKPoint[] strap = Curves.Curve([At(-torso.Back * 74, 150), At(-torso.Back * 60, 190), At(0, 250),
            At(torso.Back * 74, 340)]);
        brush.Trace(Ink.Thin(0.85f), 19, 0.01f, 0.01f, strap);
        brush.Trace(Leather, 15, 0.01f, 0.01f, strap);
        // Taking the middle sample keeps the buckle on the strap even when the points above are
        // changed.
        var buckle = strap[strap.Length / 2];
        brush.Dot(buckle.X, buckle.Y, 9, 9, Palette.Gold, 0.05f);
        brush.Dot(buckle.X, buckle.Y, 5, 5, Leather, 0.05f);
    }

    void Towel()
    {
        int side = torso.Back;
        var linen = new SKColor(0xE6, 0xDE, 0xCC);
        Cloth(linen, At(side * 62, 136), At(side * 98, 150), At(side * 112, 196), At(side * 110, 262), At(side * 72, 262),
            At(side * 66, 196));
        // Two stripes near the lower hem, at 262, run across the width the cloth has there.
        foreach (float y in (float[])[234, 244])
            brush.Line(person.Sash.Thin(0.9f), 4, 0.05f, 0.05f, At(side * 71, y), At(side * 110, y));
    }

    void Apron()
    {
        Cloth(Leather, At(-52, 216), At(-78, 262), At(-84, 360), At(88, 360), At(80, 262), At(56, 216), At(2, 222));
        // The straps start at 222, a little below the top corners of the bib at 216, so they
        // overlap the leather and leave no gap.
        foreach (int side in (int[])[-1, 1])
        {
            brush.Line(Ink.Thin(0.85f), 15, 0.02f, 0.02f, At(side * 50, 222), At(side * 56, 180), At(side * 52, 136));
            brush.Line(Leather, 11, 0.02f, 0.02f, At(side * 50, 222), At(side * 56, 180), At(side * 52, 136));
        }
    }
}
