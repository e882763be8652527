/*
 * Paints the hats that stand clear of the head: a woven cone with an optional veil, a fur hat and
 * a hood. The cone and the hood are split into a part behind and a part in front, and the head has
 * to be painted between them, since the back parts are filled shapes that would cover the face.
 * Brim is the shared geometry of the cone's rim, so BrimBehind, Cone and Veil meet along the same
 * ellipse. The fur hat needs no back part and builds on Shell and its hem.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// Hats that stand out from the head: woven cones, fur, hoods.
sealed partial class Headwear
{
    static readonly SKColor Fibre = new(0x4A, 0x38, 0x28);

    /// <summary>
    /// A point on the rim, seen as a flat ellipse: 0 is the right end, 90 the front, 180 the left
    /// end and 270 the back, because y grows downwards. The last term tilts the rim, 5 lower at the
    /// right and 5 higher at the left.
    /// </summary>
    SKPoint Brim(float degrees)
    {
        var (down, across) = MathF.SinCos(degrees * MathF.PI / 180);
        var centre = head.At(0, -66, 0);
        return new(centre.X + across * 166, centre.Y + down * 31 + across * 5);
    }

    void BrimBehind()
    {
        // Eight steps of 45 degrees go round the whole ellipse, not just its back half.
        using var under = Curves.Shape([.. Enumerable.Range(0, 8).Select(i => Brim(180 + i * 45))]);
        brush.Fill(under, new(0x6E, 0x5C, 0x48));
        brush.WetWash(under, Palette.BurntInk.Thin(0.5f), 1, 0.7f);
    }

    void Cone()
    {
        var apex = head.At(0, -166, -4);
        // Goes from the left end through the front to the right end; slope then returns from right
        // to left over the apex, so the two close into one outline.
        SKPoint[] front = Curves.Curve([.. Enumerable.Range(0, 9).Select(i => Brim(180 - i * 22.5f))]);
        SKPoint[] slope = Curves.Curve([Brim(0), Top(84, 56), Top(14, 4), apex, Top(-14, 4), Top(-84, 54), Brim(180)]);
        // The hat's shadow on the brow, multiplied so the skin shows through, and painted before
        // the cone, which covers its upper part. With no nod the middle of the rim is at -35, so
        // the shadow reaches -11, just above the eyes. Scaling x by 0.42 brings the ends to about
        // 70, in line with the two closing points.
        using (var shade = Curves.Path([.. front.Select(p => new SKPoint(p.X * 0.42f, p.Y + 24)), head.At(70, -60, 0),
            head.At(-70, -60, 0)]))
            brush.Fill(shade, new SKColor(0x7A, 0x66, 0x58).Thin(0.75f), 8, SKBlendMode.Multiply);
        using var cone = Curves.Path([.. front, .. slope]);
        brush.Fill(cone, new(0xD6, 0xC5, 0xA0));
        brush.WetWash(cone, new SKColor(0x94, 0x70, 0x46).Thin(0.55f), 0.8f, 1, 1);
        brush.Inside(cone, () =>
        {
            for (int i = 0; i < 80; i++)
            {
                var edge = Brim(Dice.Range(0, 180));
                // Each fibre runs from apex to rim, its midpoint lowered by 4 to 12 so that it
                // sags a little.
                brush.Line(Fibre.Thin(Dice.Range(0.2f, 0.75f)), Dice.Range(0.8f, 2.6f), 0.2f, 0.3f, apex,
                    new((apex.X + edge.X) / 2, (apex.Y + edge.Y) / 2 + Dice.Range(4, 12)), edge);
            }
            // Each ring is the front rim shrunk towards the apex, at 0.25, 0.43, 0.61, 0.79 and
            // 0.97 of the way. The added sag is at most 2, midway, and fades to nothing at apex
            // and rim.
            for (float ring = 0.25f; ring < 1; ring += 0.18f)
                brush.Trace(Fibre.Thin(0.45f), 1.6f, 0.2f, 0.4f, [.. front.Select(p =>
                    new SKPoint(apex.X + (p.X - apex.X) * ring, apex.Y + (p.Y - apex.Y) * ring + 8 * ring * (1 - ring)))]);
        });
        brush.Trace(Palette.BurntInk.Thin(0.85f), 4, 0.2f, 0.3f, front);
        brush.Trace(Palette.BurntInk.Thin(0.7f), 2.4f, 0.3f, 0.3f, slope);

        SKPoint Top(float x, float y) => new(apex.X + x, apex.Y + y);
    }

    /// <summary>Gauze from the brim, drawn aside before the face.</summary>
    void Veil()
    {
        foreach (int side in (int[])[-1, 1])
        {
            // Each half covers 52 degrees from its end of the rim, which leaves the front from 52
            // to 128 open before the face.
            float start = side < 0 ? 180 : 0, inner = side < 0 ? 128 : 52;
            SKPoint outer = Brim(start), near = Brim(inner);
            using var gauze = Curves.Shape(outer, new(outer.X + side * 4, 60), new(outer.X - side * 4, 200),
                new(outer.X - side * 10, 330), new(near.X + side * 30, 330), new(near.X + side * 24, 90), near);
            brush.Fill(gauze, Palette.Mix(accent, SKColors.White, 0.72f).Thin(0.5f), 1.2f);
            brush.Inside(gauze, () =>
            {
                for (int i = 0; i < 26; i++)
                {
                    // The difference is negative on the left and positive on the right, so one
                    // formula spreads the threads over either half.
                    var top = Brim(start + (inner - start) * Dice.Next());
                    brush.Line((i % 3 == 0 ? SKColors.White : accent).Thin(Dice.Range(0.2f, 0.5f)), Dice.Range(1, 3.5f), 0.1f,
                        0.6f, top, new(top.X + Dice.Around(5), 70), new(top.X + side * 8 + Dice.Around(9), 300));
                }
            });
            brush.Line(Palette.Mix(accent, Palette.BurntInk, 0.4f).Thin(0.6f), 1.8f, 0.1f, 0.5f, near,
                new(near.X + side * 22, 90), new(near.X + side * 28, 300));
        }
    }

    void FurHat()
    {
        using var shell = Shell(-66, 16, out var hem);
        Cloth(accent, shell);
        brush.Trace(Palette.BurntInk.Thin(0.7f), 2.4f, 0.2f, 0.3f, head.Crown(0.5f, 0, 16));
        // The fur follows the hem, raised by 4, and comes last to cover the lower edge of the
        // shell and the ends of the outline.
        Fur.Paint(brush, [.. hem.Select(p => new SKPoint(p.X, p.Y - 4))], 34, 420);
    }

    /// <summary>
    /// Turns below 0 and above 0.5 carry the arc down past the temples: at -0.06 with thickness 14
    /// it starts about 39 below the centre of the skull, then drops to the neck points.
    /// </summary>
    SKPoint[] HoodRim(float thick) => [head.At(-12, 132, -30), .. head.Crown(-0.06f, 0.56f, thick, 11), head.At(60, 128, -30)];

    void HoodBehind()
    {
        using var inside = Curves.Path(HoodRim(14));
        brush.Fill(inside, Palette.Mix(accent, Palette.BurntInk, 0.6f));
    }

    void Hood()
    {
        // Far side to near, while outside comes back near to far; their ends meet low on either
        // side, so the face and throat stay open.
        SKPoint[] opening = Curves.Curve([head.FarEdge(8) + new SKPoint(8, 84), head.FarEdge(8) + new SKPoint(-5, 40),
            head.FarEdge(5) + new SKPoint(-5, 0),
            head.Skin(-50, -64, 9), head.Skin(-4, -92, 12), head.Skin(44, -74, 12), new(head.Ear.X + 4, -20),
            new(head.Ear.X + 8, 50), new(head.Ear.X - 6, 118), new(head.Ear.X - 34, 166)]);
        SKPoint[] outside = Curves.Curve([new(head.Ear.X + 6, 186), new(head.Ear.X + 62, 154), new(head.Ear.X + 34, 92),
            head.Crown(0.54f, 26), head.Crown(0.46f, 24), head.Crown(0.36f, 22), head.Crown(0.25f, 24), head.Crown(0.14f, 18),
            head.Crown(0.04f, 14), head.FarEdge(5) + new SKPoint(-22, 30), head.FarEdge(8) + new SKPoint(-28, 46),
            head.FarEdge(8) + new SKPoint(-20, 78), head.FarEdge(8) + new SKPoint(-4, 90)]);
        using var hood = Curves.Path([.. opening, .. outside]);
        Cloth(accent, hood);
        brush.Inside(hood, () =>
        {
            for (int i = 0; i < 9; i++)
            {
                // Nine folds start between turns 0.2 and 0.48 and draw together behind the ear,
                // ending 8 apart in height.
                var fold = head.Crown(0.2f + i * 0.035f, 8);
                brush.Line(Palette.Mix(accent, Palette.BurntInk, 0.6f).Thin(0.5f), Dice.Range(1.6f, 3.2f), 0.2f, 0.7f, fold,
                    new(fold.X + 10, fold.Y + 34), new(head.Ear.X + 14, 40 + i * 8));
            }
        });
        // The edges are inked after the folds, so that no fold runs over them.
        brush.Trace(Palette.BurntInk.Thin(0.8f), 2.8f, 0.1f, 0.3f, opening);
        brush.Trace(Palette.BurntInk.Thin(0.8f), 3, 0.1f, 0.3f, outside);
    }
}
