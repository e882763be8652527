using SkiaSharp;

namespace Canglan.Studio.Portraits;

enum Wear { None, Pin, Crown, Wrap, Ribbon, Band, Scarf, ScholarCap, OfficialHat, GuardHat, ConstableHat, BambooHat, Flowers, Tassels, Comb }

/// <summary>What sits on the hair: pins and flowers at the knot, caps on the skull, hats around it.</summary>
sealed class Headwear(Hand hand, Head head, Wear wear, SKColor accent, SKPoint knot)
{
    static readonly SKColor Black = new(0x2A, 0x27, 0x28);
    public bool HidesKnot => wear is Wear.Scarf or Wear.ScholarCap or Wear.OfficialHat or Wear.GuardHat or Wear.ConstableHat or Wear.BambooHat;

    /// <summary>Parts behind the head.</summary>
    public void PaintBack()
    {
        if (wear == Wear.BambooHat)
        {
            using var under = Hand.Shape(Brim(180), Brim(225), Brim(270), Brim(315), Brim(0), Brim(45), Brim(90), Brim(135));
            hand.Fill(under, new SKColor(0x6E, 0x5C, 0x48));
            hand.Wash(under, Palette.Ink.Alpha(0.5f), 1, 0.7f);
        }
        if (wear == Wear.OfficialHat)
            for (int side = -1; side <= 1; side += 2)
            {
                SKPoint o = head.At(0, -92, -50);
                Cloth(Black, new(o.X + side * 50, o.Y - 4), new(o.X + side * 130, o.Y - 11), new(o.X + side * 192, o.Y - 9), new(o.X + side * 194, o.Y + 3),
                    new(o.X + side * 130, o.Y + 4), new(o.X + side * 50, o.Y + 8));
            }
        if (wear == Wear.ConstableHat)
            for (int side = -1; side <= 1; side += 2)
            {
                SKPoint o = head.At(0, -74, -50);
                Cloth(Black, new(o.X + side * 60, o.Y - 8), new(o.X + side * 104, o.Y - 2), new(o.X + side * 116, o.Y + 22), new(o.X + side * 104, o.Y + 30),
                    new(o.X + side * 84, o.Y + 14), new(o.X + side * 60, o.Y + 6));
            }
    }

    public void PaintFront()
    {
        SKPoint k = knot;
        switch (wear)
        {
            case Wear.Pin: Needle(k, new SKColor(0x8A, 0x6A, 0x48), 3.4f); break;
            case Wear.Crown: Crown(k); break;
            case Wear.Wrap: Wrap(k); break;
            case Wear.Ribbon: Ribbons(new(k.X, k.Y + 2)); break;
            case Wear.Band: Band(); break;
            case Wear.Scarf: Scarf(); break;
            case Wear.ScholarCap: Box(accent, 62, 4); break;
            case Wear.OfficialHat: Box(Black, 50, 16); Jewel(head.Skin(-2, -70, 10), 6, Palette.Gold); break;
            case Wear.GuardHat: Box(Black, 80, 26); Tuft(); break;
            case Wear.ConstableHat: Box(Black, 30, 20); RedHem(); break;
            case Wear.BambooHat: Bamboo(); break;
            case Wear.Flowers: Blossom(new(k.X - 26, k.Y + 6), 15); Blossom(new(k.X - 4, k.Y + 14), 10); Blossom(new(k.X - 42, k.Y + 20), 8); break;
            case Wear.Tassels: Needle(k, Palette.Gold, 3.2f); Tassel(new(k.X + 50, k.Y - 10)); Jewel(new(k.X - 6, k.Y + 4), 5, accent); break;
            case Wear.Comb: Comb(k); break;
        }
    }

    SKPath Shell(float front, float thick, out SKPoint[] hem)
    {
        SKPoint ear = head.Ear;
        hem = Hand.Smooth([head.Crown(0.0f, thick), head.Skin(-46, front + 4, 5), head.Skin(-20, front - 2, 6), head.Skin(10, front - 3, 6), head.Skin(40, front + 3,
            6), head.Skin(57, front + 14, 5), new(ear.X + 6, ear.Y - 36), head.Crown(0.5f, thick)]);
        return Hand.Poly([.. hem, .. Hand.Smooth([head.Crown(0.5f, thick), head.Crown(0.42f, thick), head.Crown(0.33f, thick), head.Crown(0.25f, thick),
            head.Crown(0.16f, thick), head.Crown(0.08f, thick), head.Crown(0, thick)])]);
    }

    void Cloth(SKColor color, params SKPoint[] rim) { using var path = Hand.Shape(rim); Cloth(color, path); hand.Line(Palette.Ink.Alpha(0.7f), 2.4f, 0.1f, 0.4f,
        [.. rim, rim[0]]); }

    void Cloth(SKColor color, SKPath path)
    {
        hand.Fill(path, Palette.Mix(color, Palette.Paper, 0.14f), 0.5f);
        hand.Wash(path, color.Alpha(0.7f), 0.8f, 1, 0.6f);
    }

    void Scarf()
    {
        SKPoint tie = head.At(66, -34, -40);
        for (int i = 0; i < 2; i++)
            Cloth(accent, new(tie.X, tie.Y - 4), new(tie.X + 22 + i * 6, tie.Y + 10), new(tie.X + 26 + i * 12, tie.Y + 52 + i * 12), new(tie.X + 12 + i * 12,
                tie.Y + 56 + i * 8), new(tie.X + 6, tie.Y + 14));
        using var shell = Shell(-58, 9, out SKPoint[] hem);
        Cloth(accent, shell);
        using (hand.Clip(shell))
            for (int i = 0; i < 15; i++)
            {
                SKPoint a = head.Crown(hand.Range(0.02f, 0.3f), 8);
                hand.Line(Palette.Mix(accent, Palette.Ink, 0.7f).Alpha(hand.Range(0.3f, 0.75f)), hand.Range(1.4f, 3f), 0.4f, 0.2f, a, new((a.X + tie.X) / 2 + 4,
                    (a.Y + tie.Y) / 2 - 16), tie);
            }
        hand.Stroke(hem, Palette.Ink.Alpha(0.8f), 2.8f, 0.2f, 0.3f);
        Cloth(accent, new(tie.X - 8, tie.Y - 8), new(tie.X + 6, tie.Y - 9), new(tie.X + 9, tie.Y + 4), new(tie.X - 4, tie.Y + 8));
    }

    /// <summary>A stiff cap: a band round the head and a box above it, seen from the corner.</summary>
    void Box(SKColor color, float height, float round)
    {
        SKPoint c = head.At(0, -100, -14);
        float w = 64, top = c.Y - height;
        Cloth(color, new(c.X - w, c.Y + 26), new(c.X - w + 1, c.Y - height * 0.5f), new(c.X - w + 4 + round, top + round * 0.4f), new(c.X, top - 4),
            new(c.X + w + 2 - round, top + round * 0.4f), new(c.X + w + 6, c.Y - height * 0.5f), new(c.X + w + 6, c.Y + 26), new(c.X, c.Y + 40));
        hand.Line(Palette.Mix(color, SKColors.White, 0.35f).Alpha(0.5f), 2, 0.2f, 0.4f, new(c.X - 22, top + 4), new(c.X - 24, c.Y - 10), new(c.X - 25, c.Y + 20));
        using var shell = Shell(-60, 8, out SKPoint[] hem);
        Cloth(color, shell);
        hand.Stroke(hem, Palette.Ink.Alpha(0.9f), 3f, 0.2f, 0.3f);
        hand.Line(Palette.Mix(color, SKColors.White, 0.4f).Alpha(0.5f), 1.8f, 0.2f, 0.4f, head.Crown(0.04f, 7), head.Skin(-20, -84, 14), head.Skin(14, -84, 14),
            head.Crown(0.42f, 7));
    }

    void RedHem()
    {
        using var shell = Shell(-60, 8, out SKPoint[] hem);
        hand.Stroke(hem.Select(p => new SKPoint(p.X, p.Y - 5)).ToArray(), Palette.Cinnabar, 9, 0.05f, 0.05f);
        hand.Stroke(hem, Palette.Ink.Alpha(0.8f), 2f, 0.2f, 0.3f);
        Jewel(head.Skin(-2, -68, 8), 6, Palette.Gold);
    }

    void Tuft()
    {
        RedHem();
        SKPoint o = head.At(50, -120, 0);
        for (int i = 0; i < 40; i++)
            hand.Line(Palette.Mix(Palette.Cinnabar, Palette.Ink, hand.Range(0, 0.35f)).Alpha(0.85f), hand.Range(1, 2.6f), 0.1f, 0.6f, o, new(o.X + hand.Range(14,
                28), o.Y + hand.Range(-22, -8)), new(o.X + hand.Range(24, 46), o.Y + hand.Range(10, 52)));
    }

    SKPoint Brim(float degrees)
    {
        (float s, float c) = MathF.SinCos(degrees * MathF.PI / 180);
        SKPoint o = head.At(0, -66, 0);
        return new(o.X + c * 172, o.Y + s * 31 + c * 5);
    }

    void Bamboo()
    {
        SKPoint apex = head.At(0, -166, -4);
        SKPoint[] front = Hand.Smooth([Brim(180), Brim(160), Brim(135), Brim(110), Brim(90), Brim(70), Brim(45), Brim(20), Brim(0)]);
        SKPoint[] slope = Hand.Smooth([Brim(0), new(apex.X + 84, apex.Y + 56), new(apex.X + 14, apex.Y + 4), apex, new(apex.X - 14, apex.Y + 4), new(apex.X - 84,
            apex.Y + 54), Brim(180)]);
        using (var shade = Hand.Poly([.. front.Select(p => new SKPoint(p.X * 0.42f, p.Y + 24)), head.At(70, -60, 0), head.At(-70, -60, 0)])) hand.Glaze(shade,
            new SKColor(0x7A, 0x66, 0x58).Alpha(0.75f), 8);
        using var cone = Hand.Poly([.. front, .. slope]);
        hand.Fill(cone, new SKColor(0xD6, 0xC5, 0xA0));
        hand.Wash(cone, Palette.Mix(Palette.Ochre, Palette.Ink, 0.25f).Alpha(0.55f), 0.8f, 1, 1);
        using (hand.Clip(cone))
        {
            for (int i = 0; i < 80; i++)
            {
                SKPoint e = Brim(hand.Range(0, 180));
                float bow = hand.Range(4, 12);
                hand.Line(new SKColor(0x4A, 0x38, 0x28).Alpha(hand.Range(0.2f, 0.75f)), hand.Range(0.8f, 2.6f), 0.2f, 0.3f, apex, new((apex.X + e.X) / 2,
                    (apex.Y + e.Y) / 2 + bow), e);
            }
            for (float t = 0.25f; t < 1; t += 0.18f)
                hand.Stroke(front.Select(p => new SKPoint(apex.X + (p.X - apex.X) * t, apex.Y + (p.Y - apex.Y) * t + 8 * t * (1 - t))).ToArray(), new SKColor(0x4A,
                    0x38, 0x28).Alpha(0.45f), 1.6f);
        }
        hand.Stroke(front, Palette.Ink.Alpha(0.85f), 4f, 0.2f, 0.3f);
        hand.Stroke(slope, Palette.Ink.Alpha(0.7f), 2.4f, 0.3f, 0.3f);
    }

    void Band()
    {
        SKPoint[] p = Hand.Smooth([head.Crown(0.035f, 4), head.Skin(-44, -58, 4), head.Skin(-4, -61, 5), head.Skin(34, -59, 5), head.Skin(56, -55, 6), head.Crown(0.463f, 6)]);
        hand.Stroke(p, Palette.Ink.Alpha(0.8f), 15, 0.02f, 0.02f);
        hand.Stroke(p, accent, 12, 0.02f, 0.02f);
        Jewel(head.Skin(-4, -61, 7), 6, Palette.Mix(Palette.Malachite, Palette.Paper, 0.3f));
    }

    void Needle(SKPoint k, SKColor color, float w)
    {
        SKPoint a = new(k.X - 40, k.Y - 4), b = new(k.X + 46, k.Y - 13);
        hand.Line(Palette.Ink.Alpha(0.7f), w + 1.8f, 0.1f, 0.05f, a, b);
        hand.Line(color, w, 0.1f, 0.05f, a, b);
        Jewel(b, w * 1.3f, color);
    }

    void Crown(SKPoint k)
    {
        SKPoint P(float x, float y) => new(k.X + x, k.Y + y);
        SKColor metal = Palette.Mix(accent, Palette.Ink, 0.25f);
        Cloth(metal, P(-19, 6), P(-22, -8), P(-17, -27), P(-6, -34), P(7, -34), P(18, -27), P(22, -8), P(19, 6), P(0, 9));
        for (int i = -1; i <= 1; i++) hand.Line(Palette.Ink.Alpha(0.6f), 1.8f, 0.2f, 0.5f, P(i * 10, 5), P(i * 11.5f, -12), P(i * 6, -31));
        hand.Line(Palette.Mix(accent, Palette.Paper, 0.5f).Alpha(0.8f), 1.6f, 0.3f, 0.5f, P(-18, -1), P(0, 3), P(18, -1));
        Needle(P(0, -4), Palette.Mix(accent, Palette.Paper, 0.25f), 2.8f);
    }

    void Wrap(SKPoint k)
    {
        SKPoint P(float x, float y) => new(k.X + x, k.Y + y);
        Ribbons(P(4, 2));
        Cloth(accent, P(-22, 5), P(-25, -16), P(-14, -38), P(4, -40), P(21, -30), P(25, -10), P(20, 6), P(0, 9));
        for (int i = 0; i < 4; i++) hand.Line(Palette.Ink.Alpha(0.5f), 1.6f, 0.2f, 0.5f, P(-16 + i * 9, 4), P(-18 + i * 10, -14), P(-6 + i * 4, -32));
        hand.Line(Palette.Ink.Alpha(0.85f), 4, 0.1f, 0.1f, P(-22, 2), P(0, 7), P(21, 2));
    }

    void Ribbons(SKPoint k)
    {
        for (int i = 0; i < 2; i++)
        {
            SKPoint[] p = Hand.Smooth([k, new(k.X + 40, k.Y - 6 + i * 10), new(k.X + 78 + i * 4, k.Y + 34 + i * 16), new(k.X + 88 - i * 6, k.Y + 92),
                new(k.X + 104 - i * 12, k.Y + 138 + i * 16)]);
            hand.Stroke(p, Palette.Ink.Alpha(0.7f), 10.5f, 0.1f, 0.1f);
            hand.Stroke(p, accent, 8, 0.1f, 0.1f);
        }
        hand.Line(accent, 9, 0.2f, 0.2f, new(k.X - 15, k.Y), new(k.X, k.Y + 4), new(k.X + 15, k.Y));
    }

    void Comb(SKPoint k)
    {
        SKPoint P(float x, float y) => new(k.X + x, k.Y + y);
        Cloth(Palette.Gold, P(-26, 18), P(-24, 4), P(-8, -5), P(10, -5), P(24, 4), P(26, 18), P(0, 12));
        for (int i = -2; i <= 2; i++) Jewel(P(i * 9, 3 + i * i * 1.4f), 2.8f, i % 2 == 0 ? accent : Palette.Paper);
    }

    void Tassel(SKPoint o)
    {
        for (int s = 0; s < 3; s++)
        {
            float x = o.X - 6 + s * 6, length = 44 + s % 2 * 12;
            hand.Line(Palette.Mix(Palette.Gold, Palette.Ink, 0.3f), 1.3f, 0.1f, 0.1f, new(x, o.Y), new(x + 1, o.Y + length));
            for (int i = 1; i <= 3; i++) Jewel(new(x + 0.7f, o.Y + length * i / 3), 2.6f, i == 3 ? accent : Palette.Gold);
        }
    }

    void Blossom(SKPoint c, float r)
    {
        float turn = hand.Range(0, 6);
        for (int i = 0; i < 5; i++)
        {
            (float s, float k) = MathF.SinCos(turn + i * MathF.Tau / 5);
            SKPoint P(float a, float b) => new(c.X + k * a - s * b, c.Y + s * a + k * b);
            using var petal = Hand.Shape(P(0, 0), P(r * 0.6f, r * 0.5f), P(r * 1.1f, r * 0.3f), P(r * 1.1f, -r * 0.3f), P(r * 0.6f, -r * 0.5f));
            hand.Fill(petal, Palette.Mix(accent, Palette.Paper, 0.55f), 0.5f);
            hand.Wash(petal, accent.Alpha(0.5f), 0.8f, 0.8f, 0.9f);
            hand.Line(Palette.Mix(accent, Palette.Ink, 0.5f).Alpha(0.7f), 1.2f, 0.2f, 0.4f, P(r * 0.5f, r * 0.5f), P(r * 1.12f, r * 0.3f), P(r * 1.12f, -r * 0.3f),
                P(r * 0.5f, -r * 0.5f));
        }
        Jewel(c, r * 0.2f, Palette.Gold);
    }

    void Jewel(SKPoint c, float r, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Palette.Ink.Alpha(0.75f) };
        hand.Canvas.DrawCircle(c, r + 1.1f, paint);
        paint.Color = color; hand.Canvas.DrawCircle(c, r, paint);
        paint.Color = SKColors.White.Alpha(0.5f); hand.Canvas.DrawCircle(c.X - r * 0.3f, c.Y - r * 0.3f, r * 0.3f, paint);
    }
}
