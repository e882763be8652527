/*
 * Draws the neck opening of a robe, one method for each style, from shared pieces: Band for strips
 * of cloth, Button for clasps, and the brush for washes and ink. Points pass through At, and a
 * negative x is the viewer's left. Later strokes cover earlier ones, so the order within a method
 * decides what lies on top: linen before trim, and in crossing collars the viewer's left before
 * the right. A tucked band must list its points from the neck outwards, because Band narrows it at
 * the first one.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// Collars. Where they cross, the wearer's left side lies on top: its band runs from the viewer's right down to the left.
sealed partial class Robe
{
    void CrossedCollar()
    {
        // The first pair can stop near the middle, at x 4 and -4, because the second pair runs
        // across it and covers the ends.
        Band(Linen, 12, true, At(-30, 129), At(-31, 140), At(-28, 156), At(-10, 192), At(4, 212));
        Band(trim, 18, true, At(-34, 113), At(-41, 130), At(-39, 158), At(-22, 198), At(-4, 224));
        Band(Linen, 12, true, At(36, 126), At(37, 138), At(32, 156), At(8, 196), At(-36, 250), At(-84, 330));
        Band(trim, 20, true, At(40, 111), At(47, 128), At(45, 158), At(20, 206), At(-26, 264), At(-76, 350));
    }

    /// <summary>Closed up to the throat, as for cold places and stiff people.</summary>
    void HighCollar()
    {
        // The left pair ends at y 172 and 184, well above the 212 and 224 of the crossed collar,
        // so the right pair closes over it at the throat.
        Band(Linen, 13, true, At(-27, 118), At(-31, 134), At(-24, 152), At(-4, 172));
        Band(trim, 17, true, At(-34, 112), At(-41, 132), At(-34, 160), At(-10, 184));
        Band(Linen, 13, true, At(32, 114), At(34, 132), At(27, 150), At(-2, 176), At(-44, 206), At(-60, 216));
        Band(trim, 24, true, At(40, 110), At(46, 132), At(38, 158), At(6, 188), At(-48, 226), At(-112, 262), At(-190, 300));
    }

    /// <summary>Three robes, one in the other, each showing its edge.</summary>
    void LayeredCollar()
    {
        // From the inside out. Each layer lies 8.5 further out than the last and is at least 13
        // wide, so it overlaps the one before and leaves a strip of it showing.
        SKColor[] layers = [Linen, person.Sash, Palette.Mix(cloth, Palette.Paper, 0.45f), trim];
        for (int i = 0; i < layers.Length; i++)
        {
            float outward = i * 8.5f;
            Band(layers[i], 13, false, At(-25 - outward, 128 - i), At(-28 - outward, 142), At(-22 - outward, 164),
                At(-4 - outward, 196), At(6 - outward, 214));
        }
        // A second pass, so that the whole right side lies over all four left edges. Index 3 is
        // the trim, whose width of 18 is enough for Band to add the pattern.
        for (int i = 0; i < layers.Length; i++)
        {
            float outward = i * 8.5f;
            Band(layers[i], i == 3 ? 18 : 13, false, At(27 + outward, 126 - i), At(30 + outward, 140), At(24 + outward, 164),
                At(0 + outward, 206), At(-44 + outward, 262), At(-96 + outward, 345));
        }
    }

    void RoundCollar()
    {
        // One strip runs round the throat from neck to neck, so it has to narrow at both ends;
        // Band does that when cut is RobeCut.Round.
        Band(Linen, 12, true, At(-28, 122), At(-33, 142), At(-18, 163), At(2, 170), At(24, 162), At(37, 140), At(33, 118));
        Band(trim, 15, true, At(-34, 113), At(-43, 132), At(-40, 160), At(-20, 179), At(2, 184), At(26, 178), At(45, 158),
            At(48, 128), At(40, 111));
        brush.Line(Ink.Thin(0.7f), 3.4f, 0.1f, 0.7f, At(46, 166), At(58, 220), At(54, 340));
        // Comes after the line, to cover its upper end.
        Button(At(47, 165));
    }

    /// <summary>The same robe from behind: the collar lies round the nape and a seam runs down the spine.</summary>
    void BackCollar()
    {
        // Not tucked, since the nape band shows at full width from end to end.
        Band(trim, 19, false, At(-46, 148), At(-34, 138), At(-12, 133), At(14, 132), At(38, 135), At(52, 146));
        brush.Line(Ink.Thin(0.6f), 2.6f, 0.1f, 0.8f, At(3, 144), At(5, 210), At(2, 330));
    }

    /// <summary>A stiff collar with two clasps, and a straight opening below it.</summary>
    void StandingCollar()
    {
        // One closed outline: down and round the lower edge from left to right, then back along
        // the upper edge. The two ink lines after it follow nearly the same points, so move them
        // together.
        using (var collar = Curves.Shape(At(-32, 108), At(-38, 128), At(-34, 152), At(-14, 166), At(2, 169), At(18, 166),
            At(38, 150), At(43, 126), At(37, 104), At(26, 122), At(4, 138), At(-20, 128)))
        {
            brush.Fill(collar, Palette.Mix(trim, Palette.Paper, 0.12f), 0.5f);
            brush.WetWash(collar, trim.Thin(0.7f), 0.6f, 0.8f, 0.6f);
        }
        brush.Line(Ink.Thin(0.8f), 2.4f, 0.1f, 0.1f, At(-32, 108), At(-20, 128), At(4, 139), At(26, 122), At(37, 104));
        brush.Line(Ink.Thin(0.7f), 2.2f, 0.1f, 0.1f, At(-38, 128), At(-34, 152), At(2, 170), At(38, 150), At(43, 126));
        brush.Line(Ink.Thin(0.7f), 3, 0.1f, 0.7f, At(4, 139), At(3, 200), At(1, 340));
        // The button at y 153 sits on the collar, which reaches down to 169; the other two sit on
        // the opening.
        foreach (float y in (float[])[153, 196, 246]) Button(At(4, y));
    }

    /// <summary>Two straight borders over a bodice.</summary>
    void OpenCollar()
    {
        foreach (int side in (int[])[-1, 1])
            brush.Line(Line.Thin(0.35f), 1.6f, 0.3f, 0.6f, At(side * 8, 172), At(side * 24, 168), At(side * 38, 160));
        // The sash's colour fills the bodice. Its top edge is a smooth curve, while the sides and
        // bottom are plain corners. It is painted before the two borders, which cover its upper
        // corners.
        using (var bodice = Curves.Path([At(-46, 196), .. Curves.Curve([At(-40, 194), At(-16, 187), At(4, 190), At(24, 187),
            At(46, 194)]), At(52, 350), At(-50, 350)]))
        {
            brush.Fill(bodice, Palette.Mix(person.Sash, Palette.Paper, 0.3f));
            brush.WetWash(bodice, person.Sash.Thin(0.55f), 0.8f, 0.8f, 0.5f);
        }
        brush.Line(Linen, 7, 0.1f, 0.1f, At(-42, 195), At(-16, 188), At(4, 191), At(24, 188), At(46, 195));
        brush.Line(Ink.Thin(0.6f), 1.6f, 0.1f, 0.1f, At(-42, 191), At(-16, 184), At(4, 187), At(24, 184), At(46, 191));
        foreach (int side in (int[])[-1, 1])
            Band(trim, 20, true, At(side * 36, 111), At(side * 45, 130), At(side * 48, 162), At(side * 44, 220),
                At(side * 38, 350));
    }

    /// <summary>A short jacket that has been tied in a hurry: no lining, no border.</summary>
    void CoarseCollar()
    {
        // The edge is the cloth darkened with ink, so this collar does not use the trim.
        var hem = Palette.Mix(cloth, Ink, 0.25f);
        Band(hem, 11, true, At(-38, 118), At(-46, 138), At(-40, 168), At(-20, 204), At(0, 226));
        Band(hem, 12, true, At(42, 115), At(52, 136), At(48, 166), At(22, 212), At(-24, 268), At(-70, 350));
        for (int i = 0; i < 14; i++)
        {
            float along = brush.Dice.Next();
            // Loose threads lie along the right band: along at 0 gives (48, 164), at 0.5 (11,
            // 219).
            var thread = At(48 - along * 74, 164 + along * 110);
            brush.Line(hem.Thin(0.8f), 1.4f, 0.1f, 0.7f, thread, new(thread.X - brush.Dice.Range(3, 10),
                thread.Y + brush.Dice.Range(-2, 6)));
        }
    }

    /// <summary>
    /// Takes a point that has been through At already, so the offsets are added to it directly.
    /// </summary>
    void Button(SKPoint at)
    {
        using var loop = Curves.Shape(new(at.X - 9, at.Y), new(at.X, at.Y - 4.5f), new(at.X + 9, at.Y), new(at.X, at.Y + 4.5f));
        brush.Fill(loop, Ink.Thin(0.75f));
        brush.Dot(at.X, at.Y, 3.6f, 3.6f, Palette.Mix(Palette.Gold, Palette.Paper, 0.2f), 0.05f);
    }

    /// <summary>A strip of cloth with two inked edges; tucked ones narrow where they pass behind the neck.</summary>
    void Band(SKColor color, float width, bool tucked, params SKPoint[] points)
    {
        var spine = Curves.Curve(points, step: 2);
        SKPoint[] upper = new SKPoint[spine.Length], lower = new SKPoint[spine.Length];
        bool bothEnds = cut == RobeCut.Round;
        for (int i = 0; i < spine.Length; i++)
        {
            int fromNeck = bothEnds ? Math.Min(i, spine.Length - 1 - i) : i;
            // A tucked band starts at a fifth of its width and is full from the 21st point after
            // the neck. For a width of 20, half is 2 at point 0, 7 at point 13 and 10 from point
            // 21. This counts points, so changing step above changes the length of the taper.
            float half = width / 2 * (tucked ? MathF.Min(1, 0.2f + fromNeck / 26f) : 1);
            var side = Curves.Side(spine, i);
            upper[i] = new(spine[i].X + side.X * half, spine[i].Y + side.Y * half);
            lower[i] = new(spine[i].X - side.X * half, spine[i].Y - side.Y * half);
        }
        // The lower edge is reversed so that the outline goes round the strip instead of crossing
        // itself.
        using var band = Curves.Path([.. upper, .. lower.Reverse()]);
        brush.Fill(band, Palette.Mix(color, Palette.Paper, 0.12f), 0.5f);
        brush.WetWash(band, color.Thin(0.6f), 0.6f, 0.9f, 0.5f);
        // Two gold lines, a fifth of the way in from each edge. The limit leaves out the linen
        // bands and narrow trims, such as the 15 of the round collar.
        if (person.Patterned && width > 17)
            foreach (float share in (float[])[0.2f, 0.8f])
                brush.Trace(new SKColor(0xC2, 0x9A, 0x4A).Thin(0.9f), 1.8f, 0.05f, 0.05f,
                    [.. upper.Zip(lower, (a, b) => Curves.Between(a, b, share))]);
        // The edges are inked after the washes, so the colour does not dull them.
        brush.Trace(Ink.Thin(0.75f), 2, 0.1f, 0.5f, upper);
        brush.Trace(Ink.Thin(0.75f), 2, 0.1f, 0.5f, lower);
    }
}
