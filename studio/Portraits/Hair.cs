using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

enum HairStyle
{
    Topknot, HalfUp, Ponytail, Wild, Shaven, HighBun, SideBun, TwinLoops, TwinBuns, LowBun, LongParted, Braid, TwinBraids,
        CloudBun, Tower, Loose,
}

/// <summary>Where the hair divides above the brow; Peak is combed back from a pointed hairline.</summary>
enum Parting { Back, Centre, Side, Peak }

enum Fringe { None, Thin, Blunt, Curtain }

/// <summary>Hair as a mass of wet ink, with combed strands lighter and darker than it, and a few loose ones.</summary>
sealed partial class Hair(Brush brush, Head head, Person person)
{
    readonly SKColor mass = Tone(person.Grey);
    readonly SKColor dark = Blend(person.Grey, Palette.BurntInk, new(0x33, 0x2F, 0x2F), new(0x70, 0x70, 0x74));
    readonly SKColor light = Blend(person.Grey, new(0x80, 0x74, 0x6E), new(0xC6, 0xC1, 0xBA), new(0xFB, 0xF9, 0xF4));
    readonly bool woman = person.Face.Woman;
    readonly HairStyle style = person.Hair;

    Dice Dice => brush.Dice;
    bool Falls => style is HairStyle.HalfUp or HairStyle.Ponytail or HairStyle.Wild or HairStyle.LongParted
        or HairStyle.TwinLoops or HairStyle.Loose;
    bool Parted => person.Parting is Parting.Centre or Parting.Side;
    float PartAt => person.Parting == Parting.Side ? 24 : 3;

    /// <summary>Half grey is dark hair with white in it, not thin ink: only the last half of the way lifts the ground.</summary>
    public static SKColor Tone(float grey) => Blend(grey, new(0x2B, 0x26, 0x26), new(0x5E, 0x5A, 0x58), new(0xE4, 0xE1, 0xDB));

    static SKColor Blend(float grey, SKColor black, SKColor half, SKColor white) =>
        grey < 0.5f ? Palette.Mix(black, half, grey * 2) : Palette.Mix(half, white, grey * 2 - 1);

    /// <summary>What hangs behind the neck and shoulders.</summary>
    public void PaintBack()
    {
        if (style == HairStyle.Shaven) return;
        if (Falls) PaintFall();
        else
        {
            var nape = head.At(40, 40, -60);
            using var shape = Curves.Shape(head.Crown(0.45f), head.Crown(0.52f, 2), new(nape.X + 24, nape.Y - 20),
                new(nape.X + 2, nape.Y + 12), new(nape.X - 40, nape.Y + 6), head.At(0, -20, -40));
            Mass(shape);
        }
    }

    void PaintFall()
    {
        float spread = style switch { HairStyle.Wild => 32, HairStyle.Loose => 20, _ => woman ? 12 : 6 };
        SKPoint near = head.Crown(0.5f, 3), far = head.Crown(0, 1);
        SKPoint[] right = Curves.Curve([near, new(near.X + spread * 0.6f, 40), new(near.X + spread, 120),
            new(near.X + spread + 4, 210), new(near.X + spread - 16, 300)]);
        SKPoint[] left = Curves.Curve([new(far.X - spread + 22, 300), new(far.X - spread - 2, 210),
            new(far.X - spread * 0.7f + 4, 120), new(far.X + 8, 50), new(far.X + 8, -4), head.Crown(0.07f, -2)]);
        using var fall = Curves.Path([.. right, .. left]);
        Mass(fall);
        brush.Inside(fall, () =>
        {
            // it lies in the shadow of the head, which also sets pale hair off from a pale ground
            using var shadow = Curves.Shape(new(far.X, -20), new(near.X + 10, -20), new(near.X + 4, 90), new(0, 175),
                new(far.X, 90));
            brush.Fill(shadow, dark.Thin(0.6f), 14);
            for (int i = 0; i < 46; i++)
            {
                float across = Dice.Next(), x = far.X + (near.X - far.X) * across, push = (across - 0.5f) * 2 * spread;
                brush.Line((Dice.Chance(0.55f) ? light : dark).Thin(Dice.Range(0.15f, 0.5f)), Dice.Range(0.8f, 2.2f), 0.3f, 0.5f,
                    new(x, -20), new(x + push * 0.5f, 60), new(x + push + Dice.Around(4), 160),
                    new(x + push * 0.9f + Dice.Around(9), 290));
            }
        });
        if (style == HairStyle.Wild) Tousle(near.X, far.X);
        else
            for (int i = 0; i < 7; i++)
            {
                var (x, side) = i % 2 == 0 ? (near.X, 1) : (far.X, -1);
                float away = side * (spread + Dice.Range(2, 12));
                brush.Line(mass.Thin(0.8f), Dice.Range(1, 2.2f), 0.2f, 0.7f, new(x, 10 + i * 8), new(x + away * 0.7f, 90),
                    new(x + away, 170), new(x + away * 0.6f, Dice.Range(200, 250)));
            }
    }

    /// <summary>Thick locks that stand off at the sides, each in its own direction.</summary>
    void Tousle(float near, float far)
    {
        for (int i = 0; i < 26; i++)
        {
            var (x, side) = i % 2 == 0 ? (near, 1) : (far, -1);
            float y = -30 + i * 7.5f, length = Dice.Range(60, 130), away = side * Dice.Range(2, 26) * (0.6f + i / 30f);
            brush.Line(i % 5 == 0 ? Palette.Mix(mass, light, 0.3f) : mass, Dice.Range(3, 9), 0.2f, 0.9f, new(x - side * 10, y),
                new(x + away * 0.8f, y + length * 0.45f), new(x + away + Dice.Around(9), y + length));
        }
    }

    /// <summary>The cap of hair on the skull, from the hairline back.</summary>
    public void PaintFront()
    {
        if (style == HairStyle.Shaven)
        {
            Stubble();
            return;
        }
        var hairline = Hairline();
        SKPoint[] brow = Curves.Curve([.. hairline.Select(p => head.Skin(p.X, p.Y, 1))]);
        var ear = head.Ear;
        float cover = woman ? 10 : -16; // women's hair hides the upper half of the ear
        SKPoint[] around = Curves.Curve([new(ear.X + 1, ear.Y + cover - 2), new(ear.X + 12, ear.Y + cover - 6),
            new(ear.X + 19, ear.Y + cover + 4), head.At(62, 34, -48), head.Crown(0.55f, 3), head.Crown(0.48f, 5),
            head.Crown(0.40f, 5), head.Crown(0.32f, 5), head.Crown(0.25f, 5), head.Crown(0.17f, 5), head.Crown(0.09f, 4),
            head.Crown(0.02f, 1)]);
        using var cap = Curves.Path([.. brow, .. around]);
        brush.Canvas.SaveLayer();
        Mass(cap);
        ThinRoots(brow);
        brush.Canvas.Restore();
        brush.Inside(cap, () => Comb(hairline));
        SoftenRoots(hairline);
    }

    /// From the far temple over the brow to the lock before the near ear.
    (float X, float Y)[] Hairline()
    {
        float up = person.Receding * 16, peak = person.Parting == Parting.Peak ? 9 : 0;
        return person.Parting switch
        {
            Parting.Centre => [(-60, -30), (-52, -50), (-30, -72), (-6, -85), (3, -87), (14, -82), (36, -66), (52, -42),
                (60, -16), (63, 6)],
            Parting.Side => [(-61, -26), (-55, -42), (-40, -55), (-16, -68), (8, -80), (24, -88), (34, -80), (48, -62), (57, -38),
                (61, -14), (63, 6)],
            _ => [(-61, -28), (-54, -46 - up), (-40, -66 - up - peak * 0.5f), (-20, -76 - up - peak * 0.3f),
                (0, -72 - up * 0.6f + peak), (22, -76 - up - peak * 0.3f), (44, -66 - up - peak * 0.5f), (54, -46 - up * 0.7f),
                (57, -24), (63, -6), (63, 14)],
        };
    }

    /// As in fine-line painting the ink is laid thin at the roots and deepens towards the crown.
    void ThinRoots(SKPoint[] brow)
    {
        using var roots = Curves.Path(brow, close: false);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
        using var water = new SKPaint
        {
            Style = SKPaintStyle.Stroke, StrokeWidth = 9, Color = SKColors.Black.Thin(0.85f), MaskFilter = blur,
            BlendMode = SKBlendMode.DstOut, IsAntialias = true,
        };
        brush.Canvas.DrawPath(roots, water);
    }

    /// Short fine strokes break the hard edge of the hairline.
    void SoftenRoots((float X, float Y)[] hairline)
    {
        for (int i = 0; i < 130; i++)
        {
            var (x, y) = Along(hairline);
            var root = head.Comb((x, y + Dice.Range(0.5f, 3.5f), head.Depth(x, y) + 1), Gather(x));
            brush.Trace((person.Grey > 0.5f ? dark : mass).Thin(Dice.Range(0.4f, 0.8f)), Dice.Range(0.8f, 1.8f), 0.7f, 0.3f,
                root[..6]);
        }
    }

    (float X, float Y) Along((float X, float Y)[] hairline)
    {
        float place = Dice.Next() * (hairline.Length - 1.01f), part = place % 1;
        var (from, to) = (hairline[(int)place], hairline[(int)place + 1]);
        return (from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part);
    }

    (float, float, float) Gather(float x) =>
        Parted ? x < PartAt ? (-70, 10, -40) : (68, 22, -50) : style is HairStyle.LowBun or HairStyle.Braid ? (30, 20, -90)
        : (0, -122, -30);

    void Comb((float X, float Y)[] hairline)
    {
        for (int i = 0; i < 95; i++)
        {
            SKPoint[] strand;
            if (Parted)
            {
                float forward = Dice.Next(), z = -12 + 74 * forward; // strands lie side by side, never across each other
                float y = -35 - 92 * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((z + 12) / 90, 2)));
                strand = head.Comb((PartAt, y, z), Dice.Chance(0.35f + PartAt * 0.008f)
                    ? (-72, 10 - 40 * forward + Dice.Around(5), -30 + 50 * forward)
                    : (72, 34 - 56 * forward + Dice.Around(6), -54 + 66 * forward), 0.02f);
            }
            else
            {
                var (x, y) = Along(hairline);
                strand = head.Comb(Dice.Chance(0.3f) ? (70, Dice.Range(-30, 40), Dice.Range(-60, -10)) : (x, y, head.Depth(x, y)),
                    Gather(x));
            }
            brush.Trace((Dice.Chance(0.6f) ? light : dark).Thin(Dice.Range(0.2f, 0.62f)), Dice.Range(0.7f, 2), 0.2f, 0.35f,
                strand);
        }
        if (Parted) brush.Trace(light.Thin(0.7f), 1.6f, 0.2f, 0.4f, head.Comb((PartAt, -86, 62), (PartAt, -126, 0)));
    }

    /// <summary>A shaven head: its outline, and a blue-grey breath where the hair would be.</summary>
    void Stubble()
    {
        SKPoint[] brow = Curves.Curve([.. Hairline().Select(p => head.Skin(p.X * 0.94f, p.Y, 0))]);
        using var cap = Curves.Path([.. brow, .. head.Crown(0.48f, 0.02f, -9)]);
        brush.Fill(cap, new SKColor(0xB2, 0xB6, 0xB4).Thin(0.62f), 5, SKBlendMode.Multiply);
        brush.Trace(new SKColor(0x3A, 0x2C, 0x27).Thin(0.85f), 2.5f, 0.15f, 0.2f,
            [.. head.Crown(0, 0.49f, -5), head.Crown(0.53f, -10)]);
    }

    /// <summary>An opaque ground, a cloudy darker wash that pools at the rim, and an ink edge where the hair is pale.</summary>
    void Mass(SKPath shape)
    {
        brush.Fill(shape, Palette.Mix(mass, light, 0.3f), 0.6f);
        brush.WetWash(shape, Palette.Mix(mass, dark, 0.4f).Thin(0.9f - person.Grey * 0.55f), 0.6f, 0.75f, 0.8f);
        if (person.Grey < 0.4f) return;
        var rim = shape.Points;
        brush.Trace(dark.Thin(0.75f), 1.8f, 0.05f, 0.05f, [.. rim, rim[0]]);
    }
}
