using SkiaSharp;

namespace Canglan.Studio.Portraits;

enum RobeCut { Crossed, Round, Fur, Ragged }

/// <summary>Neck, shoulders and collar: pale ground, a few broad strokes of wash, and lines that start heavy and thin out.</summary>
sealed class Robe(Hand hand, RobeCut cut, SKColor cloth, SKColor trim, SKColor skin, SKColor shade, bool woman, float build, bool patterned)
{
    const float Axis = 3;
    static readonly SKColor Linen = new(0xF6, 0xF0, 0xE5);
    float Broad => (woman ? 0.85f : 1f) + build;
    SKPoint S(float x, float y) => new(Axis + x * Broad, y);

    public void PaintNape() => Band([S(-41, 132), S(-36, 116), S(0, 108), S(36, 114), S(47, 132)], Palette.Mix(trim, Palette.Ink, 0.18f), 20);

    public void PaintNeck()
    {
        float w = (woman ? 25 : 34) + build * 40;
        using var neck = Hand.Shape(new(Axis - w - 2, 60), new(Axis - w + 1, 110), new(Axis - w - 10, 150), new(Axis, 215), new(Axis + w + 14, 150),
            new(Axis + w + 2, 110), new(Axis + w + 2, 40));
        hand.Fill(neck, skin);
        using (hand.Clip(neck))
        {
            using var under = Hand.Shape(new(-50, 60), new(-30, 116), new(0, 128), new(40, 104), new(70, 30), new(0, 20));
            hand.Glaze(under, shade.Alpha(0.6f), 7);
        }
        hand.Line(Palette.Line.Alpha(0.8f), 2f, 0.2f, 0.3f, new(Axis - w + 1, 96), new(Axis - w, 122), new(Axis - w - 9, 146));
        hand.Line(Palette.Line.Alpha(0.8f), 2f, 0.2f, 0.3f, new(Axis + w + 2, 74), new(Axis + w + 2, 115), new(Axis + w + 12, 140));
        hand.Line(Palette.Line.Alpha(0.4f), 1.5f, 0.3f, 0.6f, new(Axis + w - 8, 118), new(Axis + 12, 144), new(Axis + 3, 160));
    }

    public void PaintBody()
    {
        Body();
        if (cut == RobeCut.Fur) Fur();
        if (cut == RobeCut.Round) RoundCollar(); else CrossedCollar();
        if (cut == RobeCut.Ragged) Patches();
    }

    void Fur()
    {
        var pelt = new SKColor(0x7E, 0x6C, 0x5C);
        for (int side = -1; side <= 1; side += 2)
        {
            SKPoint[] spine = Hand.Smooth([S(side * 46, 126), S(side * 74, 152), S(side * 84, 190), S(side * 70, 240), S(side * 54, 330)]);
            hand.Stroke(spine, pelt, 50, 0.12f, 0.02f);
            for (int i = 0; i < 620; i++)
            {
                SKPoint p = spine[(int)hand.Range(0, spine.Length - 1)];
                float across = hand.Range(-1, 1), x = p.X + across * 24, y = p.Y + hand.Range(-5, 5), l = hand.Range(7, 14);
                SKColor tone = Palette.Mix(new SKColor(0x4C, 0x40, 0x38), new SKColor(0xC4, 0xB4, 0xA0), hand.Range(0, 1) * (1 - 0.5f * MathF.Abs(across)));
                hand.Line(tone.Alpha(0.6f), hand.Range(1f, 2.2f), 0.1f, 0.8f, new(x, y), new(x + across * l * 0.5f, y + l * 0.6f), new(x + across * l * 1.1f, y + l));
            }
        }
    }

    void Patches()
    {
        for (int i = 0; i < 2; i++)
        {
            float x = i == 0 ? 84 : -104, y = 200 + i * 14;
            using var patch = Hand.Shape(S(x, y), S(x + 34, y + 5), S(x + 30, y + 40), S(x - 4, y + 36));
            hand.Wash(patch, Palette.Mix(Palette.Ochre, Palette.Ink, 0.3f).Alpha(0.6f), 0.6f, 0.8f, 0.8f);
            for (int k = 0; k < 5; k++) hand.Line(Palette.Ink.Alpha(0.8f), 1.8f, 0.2f, 0.2f, S(x + k * 7, y - 4), S(x + 1 + k * 7, y + 6));
        }
    }

    void Body()
    {
        SKPoint[] left = Hand.Smooth([S(-38, 130), S(-60, 148), S(-108, 166), S(-148, 194), S(-172, 250), S(-186, 350)]);
        SKPoint[] right = Hand.Smooth([S(44, 126), S(66, 148), S(112, 166), S(152, 194), S(176, 250), S(188, 350)]);
        using var body = Hand.Poly([.. left, .. right.Reverse(), S(6, cut == RobeCut.Round ? 165 : 205)]);
        SKColor ink = Palette.Mix(cloth, Palette.Ink, 0.65f);
        hand.Fill(body, Palette.Mix(Palette.Paper, cloth, 0.3f), 0.6f);
        using (hand.Clip(body))
        {
            hand.Wash(body, cloth.Alpha(0.6f), 2, 0.8f, 0.7f);
            for (int side = -1; side <= 1; side += 2)
            {
                hand.Broad(cloth.Alpha(0.26f), 96, 0.5f, S(side * 44, 146), S(side * 118, 186), S(side * 150, 260), S(side * 152, 350));
                Fold(ink, 22, S(side * 110, 216), S(side * 119, 256), S(side * 112, 300), S(side * 114, 350));       // between arm and chest
                Fold(ink, 14, S(side * 58, 152), S(side * 96, 176), S(side * 122, 212));                             // over the shoulder
                Fold(ink, 10, S(side * 74, 178), S(side * 84, 226), S(side * 78, 300));                              // hanging from the chest
                Fold(ink, 12, S(side * 168, 252), S(side * 148, 276), S(side * 128, 284));                           // in the sleeve
                Fold(ink, 10, S(side * 174, 290), S(side * 156, 312), S(side * 134, 318));
            }
        }
        hand.Stroke(left, Palette.Ink.Alpha(0.85f), 4.2f, 0.1f, 0.8f);
        hand.Stroke(right, Palette.Ink.Alpha(0.85f), 4.6f, 0.1f, 0.8f);
    }

    /// <summary>A fold is one line that starts heavy and thins out, with a soft shade lying under it.</summary>
    void Fold(SKColor ink, float shade, params SKPoint[] points)
    {
        SKPoint[] p = Hand.Smooth(points.Select(q => new SKPoint(q.X + hand.Range(-7, 7), q.Y + hand.Range(-7, 7))).ToArray());
        using var under = Hand.Poly([.. p, .. p.Reverse().Select((q, i) => new SKPoint(q.X, q.Y + shade * i / p.Length))]);
        hand.Glaze(under, ink.Alpha(0.4f), 4);
        hand.Stroke(p, Palette.Mix(ink, Palette.Ink, 0.4f).Alpha(0.75f), 3f, 0.06f, 0.9f);
    }

    void CrossedCollar()
    {
        // the wearer's left side lies on top: its band runs from the viewer's right down to the left
        Band([S(-30, 129), S(-31, 140), S(-28, 156), S(-10, 192), S(4, 212)], Linen, 12, true);
        Band([S(-34, 113), S(-41, 130), S(-39, 158), S(-22, 198), S(-4, 224)], trim, 18, true);
        Band([S(36, 126), S(37, 138), S(32, 156), S(8, 196), S(-36, 250), S(-84, 330)], Linen, 12, true);
        Band([S(40, 111), S(47, 128), S(45, 158), S(20, 206), S(-26, 264), S(-76, 350)], trim, 20, true);
    }

    void RoundCollar()
    {
        Band([S(-28, 122), S(-33, 142), S(-18, 163), S(2, 170), S(24, 162), S(37, 140), S(33, 118)], Linen, 12, true);
        Band([S(-34, 113), S(-43, 132), S(-40, 160), S(-20, 179), S(2, 184), S(26, 178), S(45, 158), S(48, 128), S(40, 111)], trim, 15, true);
        hand.Line(Palette.Ink.Alpha(0.7f), 3.4f, 0.1f, 0.7f, S(46, 166), S(58, 220), S(54, 340));
    }

    /// <summary>A strip of cloth with two inked edges; tucked ones narrow where they pass behind the neck.</summary>
    void Band(SKPoint[] spine, SKColor color, float width, bool tucked = false)
    {
        SKPoint[] p = Hand.Smooth(spine), a = new SKPoint[p.Length], b = new SKPoint[p.Length];
        for (int i = 0; i < p.Length; i++)
        {
            SKPoint d = p[Math.Min(i + 1, p.Length - 1)] - p[Math.Max(i - 1, 0)];
            float l = MathF.Max(d.Length, 0.01f);
            float w = width / 2 * (tucked ? MathF.Min(1, 0.3f + (cut == RobeCut.Round ? Math.Min(i, p.Length - 1 - i) : i) / 14f) : 1);
            var n = new SKPoint(-d.Y / l * w, d.X / l * w);
            a[i] = p[i] + n; b[i] = p[i] - n;
        }
        using var band = Hand.Poly([.. a, .. b.Reverse()]);
        hand.Fill(band, Palette.Mix(color, Palette.Paper, 0.12f), 0.5f);
        hand.Wash(band, color.Alpha(0.6f), 0.6f, 1f, 0.5f);
        if (patterned && width > 17)
            foreach (float k in (float[])[0.2f, 0.8f])
                hand.Stroke(a.Zip(b, (u, v) => new SKPoint(u.X + (v.X - u.X) * k, u.Y + (v.Y - u.Y) * k)).ToArray(), Palette.Gold.Alpha(0.9f), 1.8f, 0.05f, 0.05f);
        hand.Stroke(a, Palette.Ink.Alpha(0.75f), 2f, 0.1f, 0.5f);
        hand.Stroke(b, Palette.Ink.Alpha(0.75f), 2f, 0.1f, 0.5f);
    }
}
