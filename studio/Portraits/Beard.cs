using SkiaSharp;

namespace Canglan.Studio.Portraits;

enum BeardStyle { None, Moustache, Goatee, Stubble, Whiskers, Short, Long }

/// <summary>Beards grow strand by strand from the skin; only the long ones get a mass of wash beneath.</summary>
sealed class Beard(Hand hand, Head head, BeardStyle style, float grey, float mouth)
{
    readonly SKColor ink = Palette.Mix(new SKColor(0x2B, 0x26, 0x26), new SKColor(0xF1, 0xED, 0xE5), grey);
    readonly SKColor strand = Palette.Mix(Palette.Ink, new SKColor(0x9A, 0x94, 0x8C), grey);

    public void Paint()
    {
        switch (style)
        {
            case BeardStyle.None: return;
            case BeardStyle.Moustache: Moustache(7); break;
            case BeardStyle.Goatee: Moustache(16); Chin(13, 46, 34); break;
            case BeardStyle.Stubble: Shadow(0.5f); Jaw(9, 130); break;
            case BeardStyle.Whiskers: Shadow(0.6f); Jaw(22, 330); Moustache(10, 2); break;
            case BeardStyle.Short: Shadow(0.3f); Moustache(12); Chin(18, 26, 75); break;
            case BeardStyle.Long: Flow(); Moustache(52, 1.6f); break;
        }
    }

    SKColor Tint => hand.Chance(0.45f) ? strand : ink;

    void Moustache(float drop, float thick = 1)
    {
        for (int side = -1; side <= 1; side += 2)
            for (int i = 0; i < 15 * thick; i++)
            {
                float u = hand.Range(0, 1), x = 3 + u * 13, end = mouth + 20 + u * 5;
                SKPoint tip = head.Skin(side * end, 72 + u * 3, 3);
                hand.Line(Tint.Alpha(0.6f), hand.Range(0.8f, 1.7f), 0.3f, 0.7f, head.Skin(side * x, 60 + u * 2.5f + hand.Range(-1, 2), 3),
                    head.Skin(side * (x + end) / 2, 64 + hand.Range(-1.5f, 2), 5), tip, new(tip.X + side * (drop > 30 ? 3 : 2) + hand.Range(-2, 2),
                        tip.Y + drop * hand.Range(0.2f, 1.05f)));
            }
    }

    void Chin(float spread, float length, int count)
    {
        SKPoint c = head.Skin(0, 98, 2);
        hand.Dab(c.X, c.Y + 6, spread, 9, ink.Alpha(0.3f), 4);
        for (int i = 0; i < count; i++)
        {
            float x = hand.Range(-spread, spread), y = hand.Range(86, 106) - MathF.Abs(x) * 0.3f;
            SKPoint root = head.Skin(x, y, 2), chin = head.At(0, 113, 66);
            float l = length * hand.Range(0.35f, 1.05f) * (1 - 0.45f * MathF.Abs(x) / spread);
            hand.Line(Tint.Alpha(0.62f), hand.Range(0.8f, 1.7f), 0.3f, 0.75f, root, new(chin.X + x * 0.95f, chin.Y + 2),
                new(chin.X + x * 0.6f + l * 0.04f + hand.Range(-3, 3), chin.Y + l));
        }
    }

    void Jaw(float length, int count)
    {
        for (int i = 0; i < count; i++)
        {
            float u = hand.Range(-1, 1), v = hand.Range(0, 1);      // along the jaw, and from its edge inwards
            float x = u * 58, y = 104 - 60 * MathF.Pow(MathF.Abs(u), 2.4f) - v * 22 * (1 - MathF.Abs(u) * 0.3f);
            if (MathF.Abs(x) < mouth + 24 && y < 84) continue;
            SKPoint p = head.Skin(x, y, 2);
            float l = length * hand.Range(0.5f, 1.1f);
            hand.Line(Tint.Alpha(0.5f), hand.Range(0.8f, 1.5f), 0.3f, 0.7f, p, new(p.X + u * 2, p.Y + l * 0.5f), new(p.X + u * 5 + hand.Range(-2, 2), p.Y + l));
        }
    }

    void Shadow(float strength)
    {
        using var jaw = Hand.Shape(head.Skin(-56, 52), head.Skin(-28, 84), head.Skin(-14, 82), head.Skin(0, 88), head.Skin(14, 82), head.Skin(30, 80), head.Skin(56,
            40), head.Skin(54, 64), head.Skin(34, 98), head.Skin(0, 112), head.Skin(-34, 98));
        hand.Glaze(jaw, Palette.Mix(new SKColor(0x77, 0x72, 0x70), new SKColor(0xC8, 0xC4, 0xBC), grey).Alpha(strength), 5);
    }

    void Flow()
    {
        SKPoint chin = head.At(0, 113, 66), near = head.Skin(57, 44, 1), far = head.Skin(-57, 52, 1);
        float end = chin.Y + 150;
        SKPoint[] outline = [far, head.Skin(-36, 82, 2), head.Skin(-17, 80, 3), head.Skin(0, 86, 3), head.Skin(17, 80, 3), head.Skin(36, 72, 2), near,
            new(near.X - 2, near.Y + 50), new(chin.X + 44, chin.Y + 40), new(chin.X + 26, chin.Y + 100), new(chin.X + 6, end), new(chin.X - 18, chin.Y + 96),
                new(chin.X - 32, chin.Y + 36), new(far.X + 3, far.Y + 40)];
        using var beard = Hand.Shape(outline);
        hand.Canvas.SaveLayer();
        hand.Fill(beard, Palette.Mix(ink, strand, grey > 0.5f ? 0.12f : -0.0f).Alpha(0.92f), 4);
        hand.Dissolve(chin.Y + 20, end);
        hand.Canvas.Restore();
        for (int i = 0; i < 260; i++)
        {
            float u = hand.Range(-1, 1), x = u * 56, y = 88 - 44 * MathF.Pow(MathF.Abs(u), 2.2f) + hand.Range(-3, 20) * (1 - MathF.Abs(u) * 0.5f);
            if (MathF.Abs(x) < 18 && y < 84) y = 88;
            SKPoint root = head.Skin(x, y, 2);
            float l = (1 - MathF.Pow(MathF.Abs(u), 1.5f) * 0.6f) * 150 * hand.Range(0.55f, 1.05f);
            hand.Line((hand.Chance(0.5f) ? strand : ink).Alpha(hand.Range(0.35f, 0.8f)), hand.Range(0.9f, 2.2f), 0.2f, 0.6f, root,
                new(root.X + (chin.X - root.X) * 0.12f + u * 4, root.Y + l * 0.4f), new(root.X + (chin.X - root.X) * 0.55f, root.Y + l * 0.8f),
                    new(root.X + (chin.X - root.X) * 0.75f + 4, root.Y + l));
        }
    }
}
