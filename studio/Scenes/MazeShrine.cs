/*
 * Paints a shrine hall and returns it as a Picture, with helpers for its furnishings. The order
 * runs from back to front: the room with three shelves of tablets and two streamers, then the
 * stair, altar and censer, then two pairs of pillars, and last one candle light over the altar.
 * Helpers take a foot or top point and work out their shapes from it, so things that touch, such
 * as the censer on the altar, fit only through the numbers passed to them. Inside a helper the
 * order counts as well, since later strokes hide the ends of earlier ones.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// A shrine without an owner.
static partial class Backgrounds
{
    /// <summary>A shrine whose tablets face the wall. Steps lead down below the altar, and the incense burns.</summary>
    static Picture Shrine()
    {
        var picture = new Picture(411) { Air = (new(0x8E, 0x8C, 0x7E), new(0xD0, 0xC4, 0xAE)) };
        var hall = new Perspective(540, 200, 640);
        picture.Paint(b =>
        {
            hall.Room(b, Mix(Ochre, Malachite, 0.45f), Mix(Ink, Ochre, 0.5f), 500);
            // The highest shelf comes first and the lowest last. Higher shelves are shorter and
            // hold fewer tablets: 11, 12 and 13 from top to bottom.
            for (int row = 2; row >= 0; row--)
            {
                float foot = 640 - row * 112, half = 420 - row * 44;
                // On the middle shelf tablet 9 has fallen to the right, and place 10 is left empty
                // for it. It stands at about x = 1179 and reaches to about 1275, across x = 1242
                // where its neighbour would be.
                for (int i = 0; i < 13 - row; i++)
                    if (row != 1 || i != 10) Tablet(b, 960 - half + half * 2 * (i + 0.5f) / (13 - row), foot,
                        94 + b.Dice.Around(5), fallen: row == 1 && i == 9);
                b.Broad(Mix(Wood, Ink, 0.45f), 16, Load.Wet, 1, new(950 - half, foot + 7), new(970 + half, foot + 7));
            }
            foreach (float x in (float[])[470, 1450]) Streamer(b, x, 236, 66, 330);
        }, 1.2f);
        picture.Paint(b =>
        {
            // The stair goes first, so that the altar covers it where they meet. The censer's foot
            // at 662 lies on the altar's top, which runs from 634 to 668.
            StepsDown(b, 960, 770, 160);
            Altar(b, 960, 668, 700);
            Censer(b, 960, 662, 60);
        }, 1.2f);
        // The smaller, farther pair comes first. The right pillar is the left one mirrored in the
        // sheet's width of 1920.
        foreach (var (at, foot, wide) in ((float, float, float)[])[(390, 790, 66), (160, 910, 116)])
            picture.Paint(b =>
            {
                Pillar(b, at, foot, wide);
                Pillar(b, 1920 - at, foot, wide);
            }, 1.3f);
        picture.Lights.Add((960, 600, 420, Candle.Thin(0.4f)));
        return picture;
    }

    /// <summary>The back of a spirit tablet: no name.</summary>
    static void Tablet(Brush b, float x, float foot, float high, bool fallen)
    {
        b.Canvas.Save();
        b.Canvas.Translate(x, foot);
        // Turning about a point near the lower right corner, before anything is drawn, tips slab,
        // strut and base together. Restore below undoes it for the next tablet.
        if (fallen) b.Canvas.RotateDegrees(74, 12, -4);
        using (var slab = Path([new(-15, -6), new(-17, -high * 0.84f), new(-22, -high * 0.86f), new(-13, -high * 0.97f),
            new(0, -high),
            new(13, -high * 0.97f), new(22, -high * 0.86f), new(17, -high * 0.84f), new(15, -6)]))
        {
            b.Fill(slab, Mix(Wood, Ochre, 0.35f));
            b.Wash(slab, Ink.Thin(0.5f), 0.9f);
            b.Inside(slab, () => b.Broad(Ink.Thin(0.4f), 12, Load.Half, 1, new(11, -high), new(11, 0)));
        }
        b.Broad(Mix(Ink, Wood, 0.4f), 7, Load.Wet, 0.6f, new(0, -8), new(0, -high * 0.6f)); // the strut that holds it up
        b.Broad(Mix(Wood, Ink, 0.55f), 10, Load.Wet, 1, new(-24, -4), new(24, -4));
        b.Canvas.Restore();
    }

    /// <summary>
    /// Here y is the lower front edge of the table top. Sideways measures follow width, but the
    /// legs are 122 long and the top 34 deep at any width, so a very narrow altar would look tall.
    /// </summary>
    public static void Altar(Brush b, float x, float y, float width)
    {
        SKColor wood = Mix(Wood, Ink, 0.3f);
        float half = width / 2, leg = 122;
        // Legs and cloths go before the table top and the front rail, which cover their upper
        // ends.
        foreach (int side in (int[])[-1, 1])
        {
            b.Taper(Mix(wood, Ink, 0.4f), 30, 34, new(x + side * half * 0.9f, y), new(x + side * half * 0.91f, y + leg / 2),
                new(x + side * half * 0.93f, y + leg));
            using var cloth = Path(Curve([new(x + side * half * 0.86f, y + 12), new(x + side * half * 0.84f, y + leg * 0.9f),
                new(x + side * half * 0.62f, y + leg * 0.72f), new(x + side * half * 0.46f, y + leg * 0.8f),
                new(x + side * half * 0.34f, y + 12)]));
            b.Fill(cloth, Mix(Cinnabar, Ink, 0.25f));
            b.Wash(cloth, Ink.Thin(0.45f), 0.9f);
            // The gold lines stay within the cloth: they start between 0.42 and 0.78 of the half
            // width, where the cloth spans 0.34 to 0.86, and stop at 0.66 of the leg, above its
            // lower edge.
            for (int i = 0; i < 4; i++)
                b.Line(Mix(Gold, Ink, 0.2f).Thin(0.7f), 2.6f, 0.2f, 0.5f, new(x + side * half * (0.42f + i * 0.12f), y + 14),
                    new(x + side * half * (0.46f + i * 0.115f), y + leg * 0.66f));
        }
        using (var top = Path([new(x - half * 0.93f, y - 34), new(x + half * 0.93f, y - 34), new(x + half, y),
            new(x - half, y)]))
        {
            b.Fill(top, Mix(Paper, wood, 0.62f));
            b.Wash(top, wood.Thin(0.6f), 0.8f);
        }
        b.Broad(Mix(wood, Ink, 0.3f), 24, Load.Wet, 1, new(x - half * 1.03f, y + 8), new(x + half * 1.03f, y + 8));
    }

    public static void Censer(Brush b, float x, float foot, float size)
    {
        SKColor bronze = Mix(Malachite, Ink, 0.45f);
        // The legs start at 0.4 of the size above the foot, higher than the bowl's underside at
        // about 0.22, so the bowl painted next hides the joints.
        foreach (float leg in (float[])[-0.6f, 0, 0.6f])
            b.Taper(bronze, size * 0.2f, size * 0.1f, new(x + leg * size, foot - size * 0.4f),
                new(x + leg * size * 1.1f, foot - 6),
                new(x + leg * size * 1.15f, foot));
        using (var bowl = Shape(new(x - size, foot - size * 0.9f), new(x - size * 0.8f, foot - size * 0.35f),
            new(x, foot - size * 0.22f),
            new(x + size * 0.8f, foot - size * 0.35f), new(x + size, foot - size * 0.9f), new(x, foot - size * 0.86f)))
        {
            b.Fill(bowl, bronze);
            b.Inside(bowl, () => b.Broad(Mix(Paper, Malachite, 0.5f).Thin(0.5f), size * 0.3f, Load.Dry, 1,
                new(x - size * 0.8f, foot - size),
                new(x - size * 0.5f, foot - size * 0.3f)));
        }
        // Three sticks rise from the rim, the outer two leaning outwards by 4. With size 60 they
        // run from about 52 to 108 above the foot, and the smoke climbs to 324.
        for (int i = -1; i <= 1; i++)
        {
            float tip = x + i * size * 0.3f;
            b.Rule(Mix(Ochre, Ink, 0.3f), 4, tip, foot - size * 0.86f, tip + i * 4, foot - size * 1.8f);
            b.Dot(tip + i * 4, foot - size * 1.84f, 4.5f, 5, Cinnabar);
            b.Line(Paper.Thin(0.6f), 7, 0.2f, 0.9f, new(tip + i * 4, foot - size * 1.9f),
                new(tip + 14 - i * 9, foot - size * 2.9f),
                new(tip - 16, foot - size * 3.9f), new(tip + 20 + i * 14, foot - size * 5.4f));
        }
    }

    /// <summary>A stair into the ground: each step has less light than the one above.</summary>
    static void StepsDown(Brush b, float x, float top, float half)
    {
        const int Count = 6;
        float y = top;
        for (int i = 0; i < Count; i++)
        {
            // Steps get deeper and wider as they come nearer the viewer: the depth grows from 9 to
            // 22. The 9 added at the lower edge equals the next step's extra width, so the sides
            // join without a notch.
            float deep = 9 + i * 2.6f, wide = half + i * 9;
            // The share of ink rises from 0 to 5 / 5.4, about 0.93, so the last step is dark but
            // not quite black.
            using (var tread = Path([new(x - wide, y), new(x + wide, y), new(x + wide + 9, y + deep),
                new(x - wide - 9, y + deep)]))
                b.Fill(tread, Mix(Mix(Paper, Ink, 0.3f), Ink, i / (Count - 0.6f)));
            b.Rule(Ink.Thin(0.9f), 4, x - wide - 9, y + deep, x + wide + 9, y + deep);
            y += deep;
        }
        // This uses y after the loop, when it has reached the bottom of the last step: 93 below
        // top for six steps. Only the left, lower and right edges get a stroke; the upper edge
        // stays open.
        SKPoint[] rim = [new(x - half - 4, top), new(x - half - Count * 9 - 6, y + 4), new(x + half + Count * 9 + 6, y + 4),
            new(x + half + 4, top)];
        for (int i = 1; i < 4; i++) b.Broad(Mix(Paper, Ink, 0.5f), 13, Load.Wet, 1, rim[i - 1], rim[i]);
    }

    /// <summary>A red pillar on a stone drum; its lacquer comes off.</summary>
    static void Pillar(Brush b, float x, float foot, float wide)
    {
        // The shaft starts above the sheet, so no upper end shows, and it stops where the drum
        // painted later will cover it.
        using (var shaft = Box(x - wide / 2, -20, x + wide / 2, foot - wide * 0.2f))
        {
            b.Fill(shaft, Mix(Cinnabar, Ink, 0.3f));
            b.Wash(shaft, Mix(Cinnabar, Ink, 0.55f).Thin(0.6f), 0.9f);
            b.Inside(shaft, () =>
            {
                b.Broad(Ink.Thin(0.5f), wide * 0.5f, Load.Half, 1, new(x + wide * 0.36f, -20), new(x + wide * 0.36f, foot));
                b.Broad(Paper.Thin(0.2f), wide * 0.2f, Load.Dry, 1, new(x - wide * 0.26f, -20), new(x - wide * 0.26f, foot));
                for (int i = 0; i < 16; i++)
                {
                    // A flake may start near the edge or reach past it; Inside keeps it to the
                    // shaft. Flakes are 2 to 6 times as long as their size, so they run along the
                    // pillar.
                    float bare = x + b.Dice.Around(wide * 0.5f), y = b.Dice.Range(0, foot),
                        size = wide * b.Dice.Range(0.05f, 0.16f);
                    float length = size * b.Dice.Range(2, 6);
                    using var flake = Path(Rough([new(bare, y - length), new(bare + size, y - length * 0.3f),
                        new(bare + size * 0.6f, y + length),
                        new(bare - size * 0.4f, y + length * 0.6f), new(bare - size, y - length * 0.4f), new(bare, y - length)],
                            size));
                    b.Fill(flake, Mix(Mix(Wood, Cinnabar, 0.3f), Paper, 0.2f));
                }
            });
        }
        // The edges are drawn after the flakes and outside the clipped part, so they stay whole
        // where lacquer is missing.
        foreach (int side in (int[])[-1, 1])
            b.Line(Ink.Thin(0.85f), 4, 0.02f, 0.02f, new(x + side * wide / 2, -20),
                new(x + side * wide / 2, foot - wide * 0.2f));
        using var drum = Shape(new(x - wide * 0.72f, foot), new(x - wide * 0.82f, foot - wide * 0.24f),
            new(x - wide * 0.6f, foot - wide * 0.46f),
            new(x + wide * 0.6f, foot - wide * 0.46f), new(x + wide * 0.82f, foot - wide * 0.24f), new(x + wide * 0.72f, foot));
        b.Fill(drum, Mix(Paper, Ink, 0.42f));
        b.Inside(drum, () =>
        {
            b.Broad(Ink.Thin(0.45f), wide * 0.34f, Load.Half, 1, new(x - wide, foot), new(x + wide, foot - wide * 0.04f));
            b.Broad(Ink.Thin(0.4f), wide * 0.5f, Load.Dry, 1, new(x + wide * 0.6f, foot - wide * 0.5f),
                new(x + wide * 0.66f, foot));
        });
        using var rim = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = Ink.Thin(0.8f),
            IsAntialias = true };
        // The stroke follows the drum's own path and so fits the curve that Shape made; its width
        // is 4 for near and far pillars alike.
        b.Canvas.DrawPath(drum, rim);
    }

    /// <summary>A torn prayer streamer.</summary>
    static void Streamer(Brush b, float x, float top, float wide, float length)
    {
        // The lower edge is torn by uneven lengths: 0.9, 0.74, 1 and 0.8 of the whole, or 297,
        // 244, 330 and 264 for a length of 330. The first point is repeated so that the roughened
        // outline closes.
        using var cloth = Path(Rough([new(x - wide / 2, top), new(x + wide / 2, top),
            new(x + wide * 0.46f, top + length * 0.9f),
            new(x + wide * 0.1f, top + length * 0.74f), new(x - wide * 0.2f, top + length),
                new(x - wide * 0.5f, top + length * 0.8f),
            new(x - wide / 2, top)], 7));
        b.Fill(cloth, Mix(Ochre, Paper, 0.35f));
        b.Wash(cloth, Mix(Ochre, Ink, 0.4f).Thin(0.6f), 0.9f);
    }
}
