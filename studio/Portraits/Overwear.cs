/*
 * Paints the garments and trimmings that lie over a portrait's robe. Paint takes one Over value
 * and passes it to the matching method, which lays its strokes with the shared brush and takes
 * colours from the person where the piece follows their sash or trim. Positions are written in
 * torso coordinates and turned into points by At, and paired pieces are written once and mirrored
 * by a side of -1 or 1. Later strokes cover earlier ones, so the order inside each method matters.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>
/// A person holds these in a list, as in Over = [Over.Fur, Over.TigerTail]. A new member needs its
/// own case in Overwear.Paint: that switch has no default, so an unmatched value paints nothing and
/// raises no error.
/// </summary>
enum Over
{
    Fur, TigerTail, Cloak, Shawl, Vest, Armour, StrawCape, Sacks, Patches, Rope, Strap, Towel, Apron, Beads, Blossoms, Needle,
        InkStains, Salt, Abacus,
}

/// <summary>What is worn over the robe, from a fine shawl to a sack.</summary>
sealed partial class Overwear(Brush brush, Torso torso, Person person)
{
    static readonly SKColor Ink = Palette.BurntInk, Hemp = new(0xB4, 0x9C, 0x74), Leather = new(0x6A, 0x4C, 0x38);

    /// <summary>
    /// Reads the brush's dice rather than keeping another set. Draws are taken in code order, so a
    /// draw added in the middle changes which numbers the later strokes receive.
    /// </summary>
    Dice Dice => brush.Dice;

    SKPoint At(float x, float y) => torso.At(x, y);

    public void Paint(Over over)
    {
        switch (over)
        {
            case Over.Fur: FurCollar(); break;
            case Over.TigerTail: TigerTail(); break;
            case Over.Cloak: Cloak(); break;
            case Over.Shawl: Shawl(); break;
            case Over.Vest: Vest(); break;
            case Over.Armour: Armour(); break;
            case Over.StrawCape: StrawCape(); break;
            case Over.Sacks: Sacks(); break;
            case Over.Patches: Patch(84, 196); Patch(-112, 214); break;
            case Over.Rope: Rope(); break;
            case Over.Strap: Strap(); break;
            case Over.Towel: Towel(); break;
            case Over.Apron: Apron(); break;
            case Over.Beads: Beads(); break;
            case Over.Blossoms: Blossoms(); break;
            case Over.Needle: Needle(); break;
            // Nine blots of thinned ink, with radii from 5 * 0.4 = 2 up to 5 * 1.5 = 7.5.
            case Over.InkStains: Stains(Ink.Thin(0.6f), 9, 5); break;
            case Over.Abacus: Abacus(); break;
            // Sixty grains with radii from 0.88 to 3.3. The fourth colour byte is alpha: 0xB0 is
            // 176 of 255, so the cloth shows through.
            case Over.Salt: Stains(new(0xFF, 0xFD, 0xF6, 0xB0), 60, 2.2f); break;
        }
    }

    /// <summary>A piece of cloth with its ground, wash and rim.</summary>
    void Cloth(SKColor color, params SKPoint[] rim)
    {
        // At least one point is required, because the outline below reads rim[0]. The path is
        // disposed on leaving the method, after both the fill and the wash have used it.
        using var shape = Curves.Shape(rim);
        brush.Fill(shape, Palette.Mix(color, Palette.Paper, 0.25f), 0.5f);
        brush.WetWash(shape, color.Thin(0.65f), 0.8f, 0.8f, 0.7f);
        // The rim does not repeat its first point, so it is added here to bring the ink line back
        // to its start; without it the last edge would have no outline.
        brush.Line(Ink.Thin(0.75f), 3, 0.1f, 0.4f, [.. rim, rim[0]]);
    }

    void FurCollar()
    {
        foreach (int side in (int[])[-1, 1])
            Fur.Paint(brush, Curves.Curve([At(side * 46, 124), At(side * 76, 150), At(side * 86, 190), At(side * 72, 240),
                At(side * 56, 330)]), 52, 520);
    }

    /// <summary>A tail slung round the neck; the stripes were painted on.</summary>
    void TigerTail()
    {
        var tail = Curves.Curve([At(56, 128), At(84, 158), At(70, 206), At(20, 236), At(-50, 246), At(-104, 284)]);
        Fur.Paint(brush, tail, 34, 560, (new(0xC0, 0x80, 0x40), new(0x8A, 0x56, 0x28), new(0xEE, 0xC0, 0x80)));
        // Stripes keep clear of both ends: they start at point 8, come every 9 points and stop
        // more than 4 short of the length. A curve of 40 points gets them at 8, 17, 26 and 35; one
        // of 12 or fewer gets none. They must follow the fur, which would otherwise cover them.
        for (int i = 8; i < tail.Length - 4; i += 9)
        {
            var side = Curves.Side(tail, i);
            // Each stripe crosses the tail through tail[i], from 17 times the side vector on one
            // flank to 16 times on the other. The extra 3 in x bends it slightly.
            brush.Line(Ink.Thin(0.85f), 8, 0.3f, 0.5f, new(tail[i].X + side.X * 17, tail[i].Y + side.Y * 17), tail[i],
                new(tail[i].X - side.X * 16 + 3, tail[i].Y - side.Y * 16));
        }
    }

    void Cloak()
    {
        var color = person.Sash;
        foreach (int side in (int[])[-1, 1])
        {
            Cloth(color, At(side * 42, 112), At(side * 74, 138), At(side * 130, 160), At(side * 176, 200), At(side * 204, 290),
                At(side * 210, 360), At(side * 96, 360), At(side * 84, 270), At(side * 66, 206), At(side * 40, 166));
            // Each fold starts nearer the middle than it ends. For 78 the top is at x 78 * 0.72 +
            // 10 = 66.16 and y 160.92, then it passes x 78 and ends between 80 and 94. Multiplying
            // the whole sum by side makes the random drift go outward on both halves.
            foreach (float fold in (float[])[78, 108, 142, 172])
                brush.Line(Palette.Mix(color, Ink, 0.7f).Thin(0.65f), 3, 0.1f, 0.9f,
                    At(side * (fold * 0.72f + 10), 150 + fold * 0.14f), At(side * fold, 220),
                    At(side * (fold + Dice.Range(2, 16)), 330));
        }
        // The tie goes on after both halves so that it lies across them. The same points are drawn
        // twice, ink at width 6 and then a paler colour at 3.6, which leaves about 1.2 of ink
        // showing along each edge.
        brush.Line(Ink.Thin(0.8f), 6, 0.05f, 0.05f, At(-42, 164), At(0, 178), At(44, 164));
        brush.Line(Palette.Mix(color, Palette.Paper, 0.5f), 3.6f, 0.05f, 0.05f, At(-42, 164), At(0, 178), At(44, 164));
        // Two loose ends share the knot at (2, 178) and spread apart, ending at x -9.6 and 12.8.
        foreach (float x in (float[])[-6, 8])
            brush.Line(Palette.Mix(color, Palette.Paper, 0.4f), 4, 0.1f, 0.2f, At(2, 178), At(x, 206), At(x * 1.6f, 236));
    }

    void Shawl()
    {
        var silk = Palette.Mix(person.Sash, SKColors.White, 0.3f);
        foreach (int side in (int[])[-1, 1])
        {
            SKPoint[] inner = Curves.Curve([At(side * 62, 146), At(side * 78, 176), At(side * 92, 226), At(side * 84, 290),
                At(side * 92, 350)]);
            SKPoint[] outer = Curves.Curve([At(side * 116, 163), At(side * 142, 190), At(side * 144, 240), At(side * 128, 300),
                At(side * 126, 350)]);
            // The path runs along the inner edge and back along the reversed outer one. Without
            // the reversal the two joining lines would cross and twist the band.
            using var shawl = Curves.Path([.. inner, .. outer.Reverse()]);
            brush.Fill(shawl, silk.Thin(0.86f), 0.6f);
            brush.WetWash(shawl, person.Sash.Thin(0.5f), 0.8f, 0.8f, 0.7f);
            // Four lines divide the band at 0.2, 0.4, 0.6 and 0.8 of the way from inner to outer
            // edge. Zip stops at the shorter sequence, so the outer edge is first resampled to the
            // inner edge's count.
            for (int i = 1; i < 5; i++)
                brush.Trace(Palette.Mix(person.Sash, Ink, 0.5f).Thin(0.5f), 1.8f, 0.2f, 0.7f,
                    [.. inner.Zip(Stretch(outer, inner.Length), (a, b) => Curves.Between(a, b, i / 5f))]);
            brush.Trace(Ink.Thin(0.7f), 2.4f, 0.1f, 0.5f, inner);
            brush.Trace(Ink.Thin(0.7f), 2.4f, 0.1f, 0.5f, outer);
        }

        // Picks existing points by integer division and does not interpolate: 11 points taken as 6
        // give indices 0, 2, 4, 6, 8 and 10, so both ends are kept. Math.Max avoids dividing by
        // zero when count is 1.
        static IEnumerable<SKPoint> Stretch(SKPoint[] line, int count) =>
            Enumerable.Range(0, count).Select(i => line[i * (line.Length - 1) / Math.Max(count - 1, 1)]);
    }

    /// <summary>A sleeveless coat in another colour.</summary>
    void Vest()
    {
        foreach (int side in (int[])[-1, 1])
        {
            Cloth(person.Sash, At(side * 50, 134), At(side * 84, 154), At(side * 116, 168), At(side * 112, 220),
                At(side * 118, 290), At(side * 122, 370), At(side * 74, 370), At(side * 70, 270), At(side * 58, 190));
            // A pale trim line that follows the outer edge from 3 to 5 units inside it, so it has
            // to come after the cloth.
            brush.Line(Palette.Mix(person.Sash, Palette.Paper, 0.6f), 4, 0.05f, 0.1f, At(side * 113, 172), At(side * 107, 222),
                At(side * 113, 290), At(side * 117, 360));
        }
    }

    void Beads()
    {
        // The inclusive bound gives 23 beads, one at each end of the half turn: i = 0 is at (62,
        // 150), i = 11 at the lowest point (0, 246), and i = 22 at (-62, 150).
        for (int i = 0; i <= 22; i++)
        {
            float turn = i / 22f * MathF.PI;
            var bead = At(MathF.Cos(turn) * 62, 150 + MathF.Sin(turn) * 96);
            // Three dots make one bead: a dark disc of 8, a brown one of 6.6 that leaves a 1.4
            // rim, and a small highlight shifted by -2 on both axes. Another order would hide the
            // smaller ones.
            brush.Dot(bead.X, bead.Y, 8, 8, Ink.Thin(0.85f), 0.04f);
            brush.Dot(bead.X, bead.Y, 6.6f, 6.6f, new(0x7A, 0x4E, 0x34), 0.04f);
            brush.Dot(bead.X - 2, bead.Y - 2, 1.8f, 1.8f, new(0xD8, 0xB0, 0x90), 0.1f);
        }
    }

    /// <summary>Sprigs embroidered on the shoulders.</summary>
    void Blossoms()
    {
        var thread = Palette.Mix(person.Trim, Palette.Paper, 0.2f);
        (float X, float Y)[] places = [(-128, 214), (-98, 188), (-140, 258), (128, 214), (96, 190), (144, 262), (-84, 250),
            (86, 256)];
        foreach (var (x, y) in places)
        {
            var centre = At(x + Dice.Around(6), y + Dice.Around(6));
            // The stem comes first so that the petals cover its upper end. Its offsets are added
            // to the placed centre and do not pass through At.
            brush.Line(Palette.Malachite.Thin(0.75f), 2, 0.2f, 0.6f, centre, new(centre.X + Dice.Around(14), centre.Y + 16),
                new(centre.X + Dice.Around(20), centre.Y + 30));
            float size = Dice.Range(4.5f, 7), turn = Dice.Range(0, 6);
            for (int i = 0; i < 5; i++)
            {
                // SinCos returns the sine first, hence down before across. Petals stand 72 degrees
                // apart at distance size; neighbouring centres are about 1.18 * size apart, less
                // than twice the 0.72 radius, so they overlap.
                var (down, across) = MathF.SinCos(turn + i * MathF.Tau / 5);
                brush.Dot(centre.X + across * size, centre.Y + down * size, size * 0.72f, size * 0.72f, thread.Thin(0.95f),
                    0.15f);
            }
            // As plain circles the petals leave a gap reaching about 0.39 * size from the centre,
            // which this radius of 0.4 just covers.
            brush.Dot(centre.X, centre.Y, size * 0.4f, size * 0.4f, Palette.Gold);
        }
    }

    /// <summary>One threaded needle in the collar.</summary>
    void Needle()
    {
        SKPoint eye = At(26, 176), tip = At(52, 208);
        // The thread is drawn before the needle, which then lies over it at the shared eye point.
        // The pale stroke of 2.6 over ink of 4.4 leaves a dark edge of about 0.9 on each side.
        brush.Line(Palette.Cinnabar, 2.4f, 0.1f, 0.3f, eye, At(6, 180), At(10, 214), At(-12, 232), At(-6, 262));
        brush.Line(Ink, 4.4f, 0.1f, 0.5f, eye, tip);
        brush.Line(new SKColor(0xF4, 0xF0, 0xE6), 2.6f, 0.1f, 0.5f, eye, tip);
    }

    void Stains(SKColor color, int count, float size)
    {
        for (int i = 0; i < count; i++)
        {
            // The sign is drawn apart from the distance, so x falls between 86 and 150 on either
            // side and the middle of the chest stays bare. A count of zero paints nothing.
            float side = Dice.Chance(0.5f) ? 1 : -1, radius = size * Dice.Range(0.4f, 1.5f);
            var at = At(side * Dice.Range(86, 150), Dice.Range(196, 280));
            brush.Dot(at.X, at.Y, radius, radius, color, 0.35f);
        }
    }
}
