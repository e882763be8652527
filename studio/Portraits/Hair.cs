using SkiaSharp;

namespace Canglan.Studio.Portraits;

enum HairStyle { Topknot, HalfUp, Ponytail, Wild, Shaven, HighBun, SideBun, TwinLoops, TwinBuns, LowBun, LongParted }

/// <summary>Hair as a mass of wet ink, with combed strands lighter and darker than the mass, and a few loose ones at its edge.</summary>
sealed class Hair(Hand hand, Head head, HairStyle style, bool woman, float grey, float receding)
{
    public static SKColor Tone(float grey) => Palette.Mix(new SKColor(0x2B, 0x26, 0x26), new SKColor(0xDD, 0xD8, 0xCE), grey);
    readonly SKColor mass = Tone(grey);
    readonly SKColor dark = Palette.Mix(Palette.Ink, new SKColor(0x8A, 0x84, 0x7C), grey);
    readonly SKColor light = Palette.Mix(new SKColor(0x7C, 0x72, 0x6E), new SKColor(0xF6, 0xF2, 0xEA), grey);

    bool Long => style is HairStyle.HalfUp or HairStyle.Ponytail or HairStyle.Wild or HairStyle.LongParted or HairStyle.TwinLoops;
    bool Parted => woman && style is not (HairStyle.Ponytail or HairStyle.HighBun);

    // ---- behind the neck and shoulders -------------------------------------------------------

    public void PaintBack()
    {
        if (style == HairStyle.Shaven) return;
        if (!Long)
        {
            SKPoint n = head.At(40, 40, -60);
            using var nape = Hand.Shape(head.Crown(0.45f), head.Crown(0.52f, 2), new(n.X + 24, n.Y - 20), new(n.X + 2, n.Y + 12), new(n.X - 40, n.Y + 6), head.At(0,
                -20, -40));
            Mass(nape);
            return;
        }
        float spread = style == HairStyle.Wild ? 30 : woman ? 12 : 6;
        SKPoint near = head.Crown(0.5f, 3), far = head.Crown(0.0f, 1);
        SKPoint[] right = Hand.Smooth([near, new(near.X + spread * 0.6f, 40), new(near.X + spread, 120), new(near.X + spread + 4, 210), new(near.X + spread - 16, 300)]);
        SKPoint[] left = Hand.Smooth([new(far.X - spread + 22, 300), new(far.X - spread - 2, 210), new(far.X - spread * 0.7f + 4, 120), new(far.X + 8, 50),
            new(far.X + 8, -4), head.Crown(0.07f, -2)]);
        using var fall = Hand.Poly([.. right, .. left]);
        Mass(fall);
        using (hand.Clip(fall))
            for (int i = 0; i < 46; i++)
            {
                float u = hand.Range(0, 1), x0 = far.X + (near.X - far.X) * u, push = (u - 0.5f) * 2 * spread;
                hand.Line((hand.Chance(0.55f) ? light : dark).Alpha(hand.Range(0.15f, 0.5f)), hand.Range(0.8f, 2.2f), 0.3f, 0.5f,
                    new(x0, -20), new(x0 + push * 0.5f, 60), new(x0 + push + hand.Range(-4, 4), 160), new(x0 + push * 0.9f + hand.Range(-9, 9), 290));
            }
        for (int i = 0; i < 7; i++)
        {
            bool r = i % 2 == 0; float x = r ? near.X : far.X, d = (r ? 1 : -1) * (spread + hand.Range(2, 12));
            hand.Line(mass.Alpha(0.7f), hand.Range(1f, 2.2f), 0.2f, 0.7f, new(x, 10 + i * 8), new(x + d * 0.7f, 90), new(x + d, 170), new(x + d * 0.6f, hand.Range(220, 280)));
        }
    }

    // ---- on the skull ------------------------------------------------------------------------

    public void PaintFront()
    {
        if (style == HairStyle.Shaven) { Stubble(); return; }
        float up = receding * 16;
        // the hairline, from the far temple over the brow to the lock before the near ear
        (float X, float Y)[] line = Parted
            ? [(-60, -30), (-52, -50), (-30, -72), (-6, -85), (3, -87), (14, -82), (36, -66), (52, -42), (60, -16), (63, 6)]
            : [(-61, -28), (-54, -46 - up), (-40, -66 - up), (-20, -76 - up), (0, -72 - up * 0.6f), (22, -76 - up), (44, -66 - up), (54, -46 - up * 0.7f), (57, -24),
                (63, -6), (63, 14)];
        SKPoint[] brow = Hand.Smooth(line.Select(p => head.Skin(p.X, p.Y, 1)).ToArray());
        SKPoint ear = head.Ear;
        float cover = woman ? 10 : -16;              // women's hair hides the upper half of the ear
        SKPoint[] around = Hand.Smooth([new(ear.X + 1, ear.Y + cover - 2), new(ear.X + 12, ear.Y + cover - 6), new(ear.X + 19, ear.Y + cover + 4), head.At(62, 34, -48),
            head.Crown(0.55f, 3), head.Crown(0.48f, 5), head.Crown(0.40f, 5), head.Crown(0.32f, 5), head.Crown(0.25f, 5), head.Crown(0.17f, 5), head.Crown(0.09f, 4),
                head.Crown(0.02f, 1)]);
        using var cap = Hand.Poly([.. brow, .. around]);
        // as in fine-line painting the ink is laid thin at the roots and deepens towards the crown
        hand.Canvas.SaveLayer();
        Mass(cap);
        using (var roots = Hand.Poly(brow, close: false))
        using (var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4))
        using (var thin = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 9, Color = SKColors.Black.Alpha(0.85f), MaskFilter = blur,
            BlendMode = SKBlendMode.DstOut, IsAntialias = true })
            hand.Canvas.DrawPath(roots, thin);
        hand.Canvas.Restore();
        using (hand.Clip(cap)) Strands(line);
        // soft roots: short fine strokes break the hard edge of the hairline
        for (int i = 0; i < 120; i++)
        {
            float t = hand.Range(0, 1) * (line.Length - 1.01f); int k = (int)t; float u = t - k;
            float x = line[k].X + (line[k + 1].X - line[k].X) * u, y = line[k].Y + (line[k + 1].Y - line[k].Y) * u;
            SKPoint[] lock_ = head.Comb((x, y + hand.Range(0.5f, 3.5f), head.SkinDepth(x, y) + 1), Gather(x), 0);
            hand.Stroke(lock_[..6], mass.Alpha(hand.Range(0.4f, 0.8f)), hand.Range(0.8f, 1.8f), 0.7f, 0.3f);
        }
    }

    (float, float, float) Gather(float x) => Parted ? (x < 0 ? (-70, 10, -40) : (68, 22, -50)) : style == HairStyle.LowBun ? (30, 20, -90) : (0, -122, -30);

    void Strands((float X, float Y)[] line)
    {
        for (int i = 0; i < 90; i++)
        {
            SKColor color = (hand.Chance(0.6f) ? light : dark).Alpha(hand.Range(0.2f, 0.62f));
            float width = hand.Range(0.7f, 2f);
            if (Parted)
            {
                float z = hand.Range(-70, 62), y = -35 - 92 * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((z + 12) / 90, 2)));
                bool far = hand.Chance(0.35f);
                hand.Stroke(head.Comb((3, y, z), far ? (-72, hand.Range(-30, 10), hand.Range(-30, 20)) : (72, hand.Range(-30, 30), hand.Range(-50, 10)), 0.02f),
                    color, width, 0.2f, 0.4f);
            }
            else
            {
                float t = hand.Range(0, 1) * (line.Length - 1.01f); int k = (int)t; float u = t - k;
                float x = line[k].X + (line[k + 1].X - line[k].X) * u, y = line[k].Y + (line[k + 1].Y - line[k].Y) * u;
                var root = hand.Chance(0.3f) ? (70f, hand.Range(-30, 40), hand.Range(-60, -10)) : (x, y, head.SkinDepth(x, y));
                hand.Stroke(head.Comb(root, Gather(x), 0), color, width, 0.2f, 0.3f);
            }
        }
        if (Parted) hand.Stroke(head.Comb((3, -86, 62), (3, -126, 0)), light.Alpha(0.7f), 1.6f);
    }

    /// <summary>A shaven head: its outline, and a blue-grey breath where the hair would be.</summary>
    void Stubble()
    {
        SKPoint[] rim = [head.Crown(0.0f, -5), head.Crown(0.08f, -4), head.Crown(0.16f, -4), head.Crown(0.25f, -4), head.Crown(0.34f, -4), head.Crown(0.42f, -4),
            head.Crown(0.49f, -6), head.Crown(0.53f, -10)];
        using var cap = Hand.Shape(head.Crown(0.06f, -14), head.Crown(0.16f, -14), head.Crown(0.25f, -14), head.Crown(0.35f, -14), head.Crown(0.45f, -15),
            head.Skin(60, -26), head.Skin(46, -70), head.Skin(0, -84), head.Skin(-40, -76));
        hand.Glaze(cap, new SKColor(0xA4, 0xAC, 0xAC).Alpha(0.55f), 7);
        hand.Line(Palette.Line.Alpha(0.85f), 2.5f, 0.15f, 0.2f, rim);
    }

    // ---- knots and buns ----------------------------------------------------------------------

    public SKPoint Knot => style switch
    {
        HairStyle.SideBun => head.At(34, -126, -26),
        HairStyle.LowBun => head.At(60, 20, -74),
        _ => head.At(0, -124, -26),
    };

    public void PaintKnot()
    {
        SKPoint k = Knot;
        switch (style)
        {
            case HairStyle.Topknot or HairStyle.HalfUp: Bun(k.X, k.Y - 12, 21, 23, 0); break;
            case HairStyle.Ponytail: Bun(k.X, k.Y - 4, 16, 13, 0); Tail(k); break;
            case HairStyle.HighBun: Bun(k.X + 3, k.Y - 24, 39, 35, 0.1f); Bun(k.X - 4, k.Y + 2, 30, 15, 0); break;
            case HairStyle.SideBun: Bun(k.X + 12, k.Y - 2, 42, 28, 0.35f); Bun(k.X - 24, k.Y - 4, 24, 17, -0.2f); break;
            case HairStyle.LowBun: Bun(k.X + 10, k.Y + 6, 27, 31, 0.2f); break;
            case HairStyle.TwinBuns: Bun(k.X - 44, k.Y + 10, 23, 22, 0); Bun(k.X + 50, k.Y + 14, 26, 25, 0); break;
            case HairStyle.TwinLoops: Loop(k.X - 14, k.Y + 6, -1); Loop(k.X + 16, k.Y + 6, 1); Bun(k.X, k.Y + 2, 22, 13, 0); break;
            case HairStyle.LongParted: Bun(k.X, k.Y - 6, 27, 17, 0); break;
        }
    }

    /// <summary>A thin fringe through which the brow still shows.</summary>
    public void PaintFringe()
    {
        for (int i = 0; i < 64; i++)
        {
            float u = hand.Range(-1, 1), x = u * 50, low = -33 + 12 * u * u + hand.Range(-7, 4);
            hand.Line((hand.Chance(0.75f) ? mass : light).Alpha(hand.Range(0.5f, 0.85f)), hand.Range(1.2f, 3.2f), 0.1f, 0.7f,
                head.Skin(x * 0.55f, -88, 5), head.Skin(x * 0.86f, -66, 8), head.Skin(x, low, 5));
        }
    }

    /// <summary>Thin locks left out before the ears.</summary>
    public void PaintWisps()
    {
        SKPoint near = head.Skin(60, -14, 2), far = head.Crown(0.01f, 0);
        for (int i = 0; i < 9; i++)
        {
            float o = hand.Range(-3, 3), l = hand.Range(0.7f, 1.1f);
            hand.Line(mass.Alpha(0.8f), hand.Range(1f, 2.4f), 0.2f, 0.7f, new(near.X + o, near.Y), new(near.X + 2 + o, 40), new(near.X - 7 + o, 90 * l),
                new(near.X + 3 + o * 2, 158 * l));
            if (i < 6) hand.Line(mass.Alpha(0.8f), hand.Range(1f, 2.2f), 0.2f, 0.7f, new(far.X + 6, far.Y - 16), new(far.X + 1 + o * 0.5f, 20), new(far.X + 4 + o,
                84 * l), new(far.X - 4 + o * 2, 140 * l));
        }
    }

    void Bun(float x, float y, float rx, float ry, float tilt)
    {
        SKPoint P(float a, float r) { (float s, float c) = MathF.SinCos(a); float u = c * rx * r, v = s * ry * r; (float ts,
            float tc) = MathF.SinCos(tilt); return new(x + u * tc - v * ts, y + u * ts + v * tc); }
        var rim = new SKPoint[10];
        for (int i = 0; i < 10; i++) rim[i] = P(i * MathF.Tau / 10, 1 + hand.Range(-0.03f, 0.04f));
        using var bun = Hand.Shape(rim);
        Mass(bun);
        using (hand.Clip(bun))
            for (int i = 0; i < 26; i++)
            {
                float r = hand.Range(0.25f, 1f), a = hand.Range(2.6f, 4.0f);
                hand.Line((hand.Chance(0.6f) ? light : dark).Alpha(hand.Range(0.2f, 0.6f)), hand.Range(0.7f, 1.8f), 0.3f, 0.5f, P(a, r), P(a + 0.9f, r * 1.02f),
                    P(a + 1.8f, r * 0.96f), P(a + 2.5f, r * 0.8f));
            }
    }

    void Loop(float x, float y, int side)
    {
        SKPoint[] ring = Hand.Smooth([new(x, y), new(x + side * 20, y - 36), new(x + side * 44, y - 52), new(x + side * 60, y - 30), new(x + side * 48, y - 4),
            new(x + side * 22, y + 4), new(x, y + 4)]);
        hand.Stroke(ring, mass, 17, 0.15f, 0.15f);
        for (int i = 0; i < 7; i++)
        {
            float o = hand.Range(-5.5f, 5.5f);
            hand.Stroke(ring.Select(p => new SKPoint(p.X + o, p.Y + o * 0.6f)).ToArray(), (i % 2 == 0 ? light : dark).Alpha(0.4f), 1.2f);
        }
    }

    void Tail(SKPoint k)
    {
        for (int i = 0; i < 34; i++)
        {
            float o = hand.Range(-1, 1);
            hand.Line((i < 16 ? mass : hand.Chance(0.5f) ? light.Alpha(0.45f) : dark.Alpha(0.7f)), i < 16 ? 9 : hand.Range(0.8f, 2f), 0.2f, i < 16 ? 0.85f : 0.5f,
                new(k.X + 2, k.Y - 8 + o * 3), new(k.X + 42 + o * 6, k.Y - 20 + o * 9), new(k.X + 84 + o * 9, k.Y + 26 + o * 8), new(k.X + 98 + o * 14, k.Y + 110),
                    new(k.X + 92 + o * 12, k.Y + 200 + hand.Range(-60, 40)));
        }
    }

    /// <summary>Three tones of ink, not black: a middle grey ground, a cloudy dark wash, darkest where it pools at the rim.</summary>
    void Mass(SKPath path)
    {
        hand.Fill(path, Palette.Mix(mass, light, 0.34f), 0.6f);
        hand.Wash(path, Palette.Mix(mass, dark, 0.4f).Alpha(grey > 0.3f ? 0.5f : 0.9f), 0.6f, 0.75f, 0.8f);
        if (grey > 0.3f) hand.Stroke([.. path.Points, path.Points[0]], dark.Alpha(0.5f), 1.4f, 0.05f, 0.05f);
    }
}
