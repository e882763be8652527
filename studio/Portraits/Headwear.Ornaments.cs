/*
 * Paints small ornaments in flat layers, each stroke covering the ones before it, so the order of
 * calls inside a method is the order of depth. Most shapes are placed with At, as offsets from the
 * knot. Tassel, Blossom and Jewel take finished canvas points instead, so their callers convert
 * with At first. Larger pieces are built from these helpers: a needle ends in a jewel, and a
 * coronet hangs two tassels.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// Pins, combs, flowers and other small things at the knot.
sealed partial class Headwear
{
    void Needle(float lift, SKColor color, float width)
    {
        SKPoint start = At(-40, -4 + lift), end = At(46, -13 + lift);
        // The dark line is 1.8 wider than the coloured one laid over it, which leaves a thin rim
        // on both sides. In the other order the colour would be buried.
        brush.Line(Palette.BurntInk.Thin(0.7f), width + 1.8f, 0.1f, 0.05f, start, end);
        brush.Line(color, width, 0.1f, 0.05f, start, end);
        Jewel(end, width * 1.3f, color);
    }

    void Crown()
    {
        Cloth(Palette.Mix(accent, Palette.BurntInk, 0.25f), At(-19, 6), At(-22, -8), At(-17, -27), At(-6, -34), At(7, -34),
            At(18, -27), At(22, -8), At(19, 6), At(0, 9));
        for (int i = -1; i <= 1; i++)
            brush.Line(Palette.BurntInk.Thin(0.6f), 1.8f, 0.2f, 0.5f, At(i * 10, 5), At(i * 11.5f, -12), At(i * 6, -31));
        brush.Line(Palette.Mix(accent, Palette.Paper, 0.5f).Thin(0.8f), 1.6f, 0.3f, 0.5f, At(-18, -1), At(0, 3), At(18, -1));
        Needle(-4, Palette.Mix(accent, Palette.Paper, 0.25f), 2.8f);
    }

    void Comb()
    {
        Cloth(Palette.Gold, At(-26, 18), At(-24, 4), At(-8, -5), At(10, -5), At(24, 4), At(26, 18), At(0, 12));
        // The square bends the row into an arch: y is 3 in the middle and 3 + 4 * 1.4 = 8.6 at
        // both ends.
        for (int i = -2; i <= 2; i++) Jewel(At(i * 9, 3 + i * i * 1.4f), 2.8f, i % 2 == 0 ? accent : Palette.Paper);
    }

    /// <summary>Gold leaves that rise before the knot, with strings of beads on both sides.</summary>
    void Coronet()
    {
        for (int i = -3; i <= 3; i++)
        {
            // The middle leaf is 34 high and the outermost 16, so their tips lie at y -20 and -2.
            float height = 34 - MathF.Abs(i) * 6;
            Cloth(Palette.Gold, At(i * 11 - 6, 18), At(i * 13 - 6, 4), At(i * 15, 14 - height), At(i * 13 + 6, 4),
                At(i * 11 + 6, 18));
            Jewel(At(i * 12.5f, 8), 2.8f, i % 2 == 0 ? accent : Palette.Paper);
        }
        Tassel(At(54, 20));
        Tassel(At(-56, 22));
    }

    void Tassel(SKPoint top)
    {
        for (int row = 0; row < 3; row++)
        {
            // The remainder is taken before the product, so the three strings are 44, 56 and 44
            // long.
            float x = top.X - 6 + row * 6, length = 44 + row % 2 * 12;
            brush.Line(Palette.Mix(Palette.Gold, Palette.BurntInk, 0.3f), 1.3f, 0.1f, 0.1f, new(x, top.Y),
                new(x + 1, top.Y + length));
            for (int i = 1; i <= 3; i++) Jewel(new(x + 0.7f, top.Y + length * i / 3), 2.6f, i == 3 ? accent : Palette.Gold);
        }
    }

    void Blossom(SKPoint centre, float radius)
    {
        float turn = Dice.Range(0, 6);
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(turn + i * MathF.Tau / 5);
            using var petal = Curves.Shape(P(0, 0), P(0.6f, 0.5f), P(1.1f, 0.3f), P(1.1f, -0.3f), P(0.6f, -0.5f));
            brush.Fill(petal, Palette.Mix(accent, Palette.Paper, 0.55f), 0.5f);
            brush.WetWash(petal, accent.Thin(0.5f), 0.8f, 0.8f, 0.9f);
            brush.Line(Palette.Mix(accent, Palette.BurntInk, 0.5f).Thin(0.7f), 1.2f, 0.2f, 0.4f, P(0.5f, 0.5f), P(1.12f, 0.3f),
                P(1.12f, -0.3f), P(0.5f, -0.5f));

            // Turns petal coordinates, in radii along and across the petal, into canvas points.
            // With an angle of 0 and a radius of 15, P(1.1, 0.3) lies 16.5 right of and 4.5 below
            // the centre.
            SKPoint P(float outward, float aside) =>
                new(centre.X + (cos * outward - sin * aside) * radius, centre.Y + (sin * outward + cos * aside) * radius);
        }
        Jewel(centre, radius * 0.2f, Palette.Gold);
    }

    /// <summary>A writing brush behind the ear.</summary>
    void Quill()
    {
        // Only x follows the ear; the heights are fixed.
        SKPoint tip = new(head.Ear.X + 2, -14), end = new(head.Ear.X + 60, -58);
        brush.Line(Palette.BurntInk.Thin(0.8f), 7.5f, 0.02f, 0.02f, tip, end);
        brush.Line(new SKColor(0xC8, 0x9E, 0x62), 5, 0.02f, 0.02f, tip, end);
        brush.Line(Palette.BurntInk, 9, 0.3f, 0.8f, tip, new(tip.X - 8, tip.Y + 6), new(tip.X - 17, tip.Y + 12));
    }

    void Jewel(SKPoint at, float radius, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Palette.BurntInk.Thin(0.75f) };
        // One paint serves all three discs, so each colour must be set just before its own call.
        brush.Canvas.DrawCircle(at, radius + 1.1f, paint);
        paint.Color = color;
        brush.Canvas.DrawCircle(at, radius, paint);
        paint.Color = SKColors.White.Thin(0.5f);
        brush.Canvas.DrawCircle(at.X - radius * 0.3f, at.Y - radius * 0.3f, radius * 0.3f, paint);
    }
}
