using SkiaSharp;

namespace Canglan.Studio.Portraits;

enum Mood { Calm, Stern, Warm, Sly, Fierce, Sad }
enum Mark { None, Mole, CheekScar, EyeScar, EyePatch, Mask, Petal }

/// <summary>What makes a face this person's face. All numbers are small departures from 0 unless noted.</summary>
sealed record Features
{
    public bool Woman { get; init; }
    public float Age { get; init; } = 0.25f;         // 0 youth ... 1 very old
    public float Cheek { get; init; }
    public float Jaw { get; init; }
    public float Chin { get; init; }
    public float Long { get; init; } = 1;            // length of the lower face
    public float EyeSize { get; init; } = 1;
    public float EyeOpen { get; init; } = 1;
    public float EyeTilt { get; init; } = 3;
    public float EyeGap { get; init; }
    public float Gaze { get; init; }
    public float BrowWidth { get; init; } = 1;
    public float BrowTilt { get; init; } = 4;
    public float BrowArch { get; init; } = 4;
    public float NoseLength { get; init; }
    public float NoseWidth { get; init; }
    public float NoseBridge { get; init; }
    public float MouthWidth { get; init; }
    public float MouthFull { get; init; } = 1;
    public float MouthCurve { get; init; } = 0.5f;
    public float Tan { get; init; } = 0.2f;
    public Mark Mark { get; init; }

    /// <summary>The same face in a mood: brows, lids and the corners of the mouth are enough.</summary>
    public Features In(Mood mood) => mood switch
    {
        Mood.Stern => this with { BrowTilt = BrowTilt + 3, BrowDrop = BrowDrop + 2, EyeOpen = EyeOpen * 0.88f, MouthCurve = -0.5f },
        Mood.Warm => this with { BrowTilt = BrowTilt - 2, BrowArch = BrowArch + 1.5f, EyeOpen = EyeOpen * 0.84f, MouthCurve = 1.5f },
        Mood.Sly => this with { BrowTilt = BrowTilt + 5, BrowDrop = BrowDrop + 1.5f, EyeOpen = EyeOpen * 0.68f, EyeTilt = EyeTilt + 2, MouthCurve = 1.2f, Gaze = 0.1f },
        Mood.Fierce => this with { BrowTilt = BrowTilt + 9, BrowDrop = BrowDrop + 6, BrowWidth = BrowWidth * 1.25f, EyeOpen = EyeOpen * 0.92f, EyeTilt = EyeTilt + 2,
            MouthCurve = -1.3f, Glower = 1 },
        Mood.Sad => this with { BrowTilt = BrowTilt - 6, EyeOpen = EyeOpen * 0.85f, MouthCurve = -0.7f },
        _ => this,
    };
    public float BrowDrop { get; init; }
    public float Glower { get; init; }
}

/// <summary>Skin and features. Fine lines carry the likeness, a few soft washes give it warmth.</summary>
sealed class Face(Hand hand, Head head, Features f, bool bald = false)
{
    readonly SKColor line = Palette.Line;
    public SKColor Skin => Palette.Mix(new SKColor(0xFA, 0xEE, 0xDF), new SKColor(0xD8, 0xB4, 0x90), f.Tan);
    public SKColor Shade => Palette.Mix(new SKColor(0xDF, 0xBF, 0xAE), new SKColor(0xA8, 0x80, 0x68), f.Tan);

    public void Paint()
    {
        SKPoint[] contour = Hand.Smooth(head.Contour());
        using var skin = Hand.Poly([.. contour, .. Hand.Smooth([.. Enumerable.Range(0, 12).Select(i => head.Crown(0.5f - i * 0.045f, -5))])]);
        Ear();
        hand.Fill(skin, Skin);
        using (hand.Clip(skin)) Warmth();
        hand.Stroke(contour, line.Alpha(0.85f), f.Woman ? 1.9f : 2.3f, 0.1f, 0.25f);
        Nose();
        Eye(-1); Eye(1);
        Brow(-1); Brow(1);
        Mouth();
        if (f.Age > 0.4f) Years((f.Age - 0.4f) / 0.6f);
        Marks();
    }

    /// <summary>Age is a handful of thin lines; each comes in gradually.</summary>
    void Years(float old)
    {
        void Crease(float strength, float width, params SKPoint[] p) => hand.Line(line.Alpha(0.75f * Math.Clamp(strength, 0, 1)), width, 0.4f, 0.5f, p);
        for (int side = -1; side <= 1; side += 2)
        {
            SKPoint P(float x, float y) => head.Skin(side * x, y, 1);
            Crease(0.35f + old, 1.7f, P(17 + f.NoseWidth, 42), P(24, 54), P(27 + f.MouthWidth, 67));
            Crease(old * 1.2f, 1.3f, P(17, 11), P(30, 16), P(42, 11));
            if (side > 0) { Crease(old * 1.3f, 1.2f, P(51, -2), P(57, -6)); Crease(old * 1.3f, 1.2f, P(51, 1), P(58, 2)); Crease(old, 1.2f, P(50, 4), P(56, 9)); }
            Crease(old - 0.25f, 1.5f, P(44, 34), P(40, 52), P(36, 64));
            Crease(old, 1.3f, P(4, -20), P(4.5f, -30));
        }
        for (int i = 0; i < 3; i++)
            Crease(old * 1.1f - i * 0.15f, 1.2f, head.Skin(-34 + i * 3, -46 - i * 9), head.Skin(-8, -44 - i * 9), head.Skin(12, -45 - i * 9), head.Skin(36 - i * 4,
                -42 - i * 9));
    }

    void Marks()
    {
        var wound = new SKColor(0x8E, 0x3E, 0x34);
        switch (f.Mark)
        {
            case Mark.Mole: { SKPoint p = head.Skin(27, 60); Oval(p, 1.7f, 1.7f, Palette.Ink.Alpha(0.85f), 0.3f); break; }
            case Mark.CheekScar:
                hand.Line(wound.Alpha(0.35f), 6, 0.3f, 0.4f, head.Skin(22, 18), head.Skin(34, 36), head.Skin(42, 62));
                hand.Line(wound.Alpha(0.9f), 2.2f, 0.3f, 0.4f, head.Skin(22, 18), head.Skin(34, 36), head.Skin(42, 62));
                for (int i = 0; i < 3; i++) hand.Line(wound.Alpha(0.7f), 1.4f, 0.3f, 0.3f, head.Skin(24 + i * 6, 33 + i * 10), head.Skin(35 + i * 5, 27 + i * 10));
                break;
            case Mark.EyeScar:
                hand.Line(wound.Alpha(0.35f), 6, 0.3f, 0.4f, head.Skin(22, -42), head.Skin(31, 0), head.Skin(34, 42));
                hand.Line(wound.Alpha(0.9f), 2.4f, 0.3f, 0.4f, head.Skin(22, -42), head.Skin(28, -14));
                hand.Line(wound.Alpha(0.9f), 2.4f, 0.2f, 0.5f, head.Skin(32, 12), head.Skin(34, 42));
                break;
            case Mark.EyePatch:
                SKPoint ear = head.Ear;
                hand.Line(Palette.Ink, 3.6f, 0.05f, 0.05f, head.Skin(-52, -48, 1), head.Skin(-10, -34, 1), head.Skin(30, -10, 1), new(ear.X, ear.Y - 4));
                using (var patch = Hand.Shape(head.Skin(12, -20, 2), head.Skin(34, -22, 2), head.Skin(52, -10, 2), head.Skin(48, 12, 2), head.Skin(32, 20, 2),
                    head.Skin(15, 10, 2))) { hand.Fill(patch, new SKColor(0x30, 0x2B, 0x2B), 0.5f); hand.Wash(patch, Palette.Ink.Alpha(0.7f)); }
                break;
            case Mark.Petal:
                for (int i = -1; i <= 1; i++) hand.Line(Palette.Cinnabar.Alpha(0.9f), 4, 0.6f, 0.4f, head.Skin(i * 5, -44 - (i == 0 ? 6 : 3)), head.Skin(i * 1.5f, -35));
                break;
        }
    }

    /// <summary>A cloth tied over nose and mouth.</summary>
    public void Mask(SKColor cloth)
    {
        SKPoint ear = head.Ear;
        SKPoint[] rim = Hand.Smooth([head.Edge(6, -1), head.Skin(-30, 17, 4), head.At(-4, 16, 84), head.Skin(26, 18, 4), head.Skin(48, 10, 3), new(ear.X - 4, ear.Y - 4)]);
        using var mask = Hand.Poly([.. rim, .. Hand.Smooth([new(ear.X - 4, ear.Y - 4), new(ear.X - 2, ear.Y + 34), head.At(46, 80, 20), head.At(30, 112, 44),
            head.At(4, 136, 60), head.At(-22, 116, 56), head.Edge(9, -1), head.Edge(8, -1), head.Edge(7, -1), head.Edge(6, -1)])]);
        hand.Fill(mask, Palette.Mix(cloth, Palette.Paper, 0.12f), 0.5f);
        hand.Wash(mask, cloth.Alpha(0.8f), 0.8f, 1, 0.7f);
        using (hand.Clip(mask))
            for (int i = 0; i < 9; i++)
            {
                float y = 20 + i * 11;
                hand.Line(Palette.Ink.Alpha(hand.Range(0.3f, 0.7f)), hand.Range(1.5f, 3f), 0.3f, 0.6f, new(ear.X, ear.Y + 6 + i * 3), head.Skin(34, y + 8, 3),
                    head.At(hand.Range(-8, 16), y + 10, 80));
            }
        hand.Stroke(rim, Palette.Ink.Alpha(0.85f), 2.8f, 0.2f, 0.2f);
    }

    void Warmth()
    {
        SKPoint far = head.Skin(-34, 30), near = head.Skin(36, 32);
        var blush = new SKColor(0xE0, 0x8E, 0x78);
        hand.Dab(far.X, far.Y, 13, 12, blush.Alpha(f.Woman ? 0.32f : 0.16f), 9);
        hand.Dab(near.X, near.Y, 19, 14, blush.Alpha(f.Woman ? 0.32f : 0.16f), 11);
        foreach (int side in (int[])[-1, 1])          // eye hollows
        {
            SKPoint p = head.Skin(side * 30, -9);
            hand.Dab(p.X, p.Y, side < 0 ? 12 : 17, 7, Shade.Alpha(0.38f), 5);
            if (f.Glower > 0) hand.Dab(p.X, p.Y + 6, side < 0 ? 13 : 19, 13, new SKColor(0x80, 0x5E, 0x52).Alpha(0.6f * f.Glower), 6);
        }
        // shade under the near cheekbone and jaw, below the hair, beside the nose
        using var jaw = Hand.Shape(head.Skin(62, 10), head.Skin(50, 52), head.Skin(30, 92), head.At(0, 122, 62), head.At(70, 90, 10), head.At(84, 20, -10));
        hand.Glaze(jaw, Shade.Alpha(0.5f), 9);
        using var nose = Hand.Shape(head.Skin(7, -10), head.Skin(8, 20, 4), head.Skin(15, 44, 2), head.Skin(4, 48, 8), head.Skin(3, 20, 10));
        hand.Glaze(nose, Shade.Alpha(0.4f), 4);
        SKPoint lip = head.Skin(0, 86);
        hand.Dab(lip.X, lip.Y, 11, 3, Shade.Alpha(0.5f), 3);
        if (bald) return;
        using var brow = Hand.Shape(head.Skin(-50, -90), head.Skin(0, -95), head.Skin(60, -80), head.Skin(62, -40), head.Skin(45, -66), head.Skin(0, -74),
            head.Skin(-45, -66));
        hand.Glaze(brow, Shade.Alpha(0.5f), 7);
    }

    void Ear()
    {
        SKPoint E(float x, float y) { SKPoint o = head.Ear; return new(o.X + x, o.Y + y); }
        SKPoint[] rim = [E(-4, -14), E(4, -25), E(14, -24), E(18, -10), E(13, 8), E(7, 22), E(-1, 26), E(-5, 18)];
        using var ear = Hand.Shape(rim);
        hand.Fill(ear, Skin);
        hand.Glaze(ear, Shade.Alpha(0.35f), 3);
        hand.Line(line.Alpha(0.85f), 2f, 0.2f, 0.4f, rim);
        hand.Line(line.Alpha(0.55f), 1.3f, 0.3f, 0.6f, E(2, -15), E(10, -16), E(11, -5), E(5, 6), E(3, 12));
    }

    void Eye(int side)
    {
        float size = f.EyeSize, open = f.EyeOpen * size;
        float inner = 15f + f.EyeGap, outer = inner + (side < 0 ? 30 : 32) * size;
        SKPoint E(float u, float up) => head.Skin(side * (inner + (outer - inner) * u), 4 - f.EyeTilt * u - up, -3);
        SKPoint[] upper = Hand.Smooth([E(-0.06f, -2.5f), E(0.1f, 2.6f * open), E(0.34f, 7.4f * open), E(0.62f, 7.6f * open), E(0.87f, 4f * open), E(1.05f, 0f)]);
        SKPoint[] lower = Hand.Smooth([E(-0.06f, -2.5f), E(0.2f, -2.8f), E(0.52f, -4.2f * open), E(0.82f, -3f), E(1.0f, 0f)]);
        using var white = Hand.Poly([.. upper, .. lower.Reverse()]);
        hand.Fill(white, new SKColor(0xFB, 0xF6, 0xEC), 0.5f);
        using (hand.Clip(white))
        {
            SKPoint c = E((side < 0 ? 0.55f : 0.46f) + side * f.Gaze, 2.8f * open);
            float r = 7.4f * MathF.Sqrt(size), rx = side < 0 ? r * 0.84f : r * 0.94f;
            Oval(c, rx, r, new SKColor(0x5E, 0x42, 0x33), 0.7f);
            Oval(new(c.X, c.Y - r * 0.45f), rx * 0.95f, r * 0.75f, Palette.Ink.Alpha(0.75f), 1.6f);
            Oval(c, rx * 0.46f, r * 0.46f, Palette.Ink, 0.6f);
            Oval(new(c.X + 2f, c.Y - 2.2f), 1.2f, 1.2f, new SKColor(0xFF, 0xFA, 0xF0, 0xD8), 0.3f);
            using var lid = Hand.Poly(upper, close: false);
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.8f);
            using var shadow = new SKPaint { Color = Palette.Line.Alpha(0.45f), Style = SKPaintStyle.Stroke, StrokeWidth = 5, MaskFilter = blur, IsAntialias = true };
            hand.Canvas.DrawPath(lid, shadow);
        }
        hand.Stroke(upper, Palette.Ink.Alpha(0.95f), f.Woman ? 3.5f : 3f, 0.6f, 0.2f);
        if (f.Woman) hand.Line(Palette.Ink.Alpha(0.85f), 2f, 0.05f, 0.9f, E(0.88f, 3.8f * open), E(1.06f, 1.2f), E(1.2f, 2.6f));
        hand.Stroke(lower, line.Alpha(0.5f), 1.2f, 0.85f, 0.1f);
        hand.Line(line.Alpha(0.55f), 1.3f, 0.5f, 0.5f, E(0.12f, 7f * open), E(0.36f, 11.4f * open), E(0.68f, 11.2f * open), E(1.02f, 5f * open));
    }

    void Oval(SKPoint c, float rx, float ry, SKColor color, float blur)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = color, IsAntialias = true, MaskFilter = filter };
        hand.Canvas.DrawOval(c.X, c.Y, rx, ry, paint);
    }

    void Brow(int side)
    {
        SKPoint B(float u, float up) => head.Skin(side * (12 + f.EyeGap - f.BrowDrop * 0.5f + (side < 0 ? 38 : 43) * u), -23 + f.BrowDrop - up - f.BrowTilt * u, -1);
        float w = f.BrowWidth * (f.Woman ? 4.2f : 7f), arch = f.BrowArch;
        SKPoint[] spine = [B(0, 0), B(0.3f, arch * 0.6f), B(0.65f, arch), B(1, arch * 0.1f)];
        hand.Stroke(Hand.Smooth(spine), Palette.Ink.Alpha(0.45f), w, 0.3f, 0.6f);
        for (int i = 0; i < 16; i++)
        {
            float u = i / 16f, a = arch * MathF.Sin(u * 2.4f), h = w * 0.45f * (1 - u * 0.7f);
            hand.Line(Palette.Ink.Alpha(0.55f), 1.3f, 0.2f, 0.7f, B(u, a - h), B(u + 0.1f, a + h * 0.2f), B(u + 0.2f, arch * MathF.Sin((u + 0.2f) * 2.4f) + h * 0.5f));
        }
    }

    void Nose()
    {
        float n = f.NoseLength, w = f.NoseWidth;
        SKPoint tip = head.At(-1, 40 + n, 92), under = head.At(0, 48 + n, 84);
        // bridge: one line on the far side, thinning upwards, nearly lost in women
        SKPoint[] root = f.Woman ? [head.At(-4.5f, 12, 77 + f.NoseBridge)] : [head.At(-5, -12, 72), head.At(-4.5f, 8, 76 + f.NoseBridge)];
        hand.Line(line.Alpha(f.Woman ? 0.5f : 0.7f), f.Woman ? 1.4f : 1.8f, 0.8f, 0.1f, [.. root, head.At(-4.5f, 26 + n, 85 + f.NoseBridge), head.At(-5, 37 + n, 91),
            head.At(-5, 43 + n, 89), head.At(-2, 48 + n, 84)]);
        hand.Line(line.Alpha(0.8f), 1.8f, 0.3f, 0.5f, under, head.At(5, 47 + n, 79), head.At(9, 48 + n, 75));
        hand.Line(line.Alpha(0.75f), 1.8f, 0.3f, 0.6f, head.At(11 + w, 48 + n, 72), head.At(15 + w, 43 + n, 68), head.At(13 + w, 35 + n, 70));
        hand.Line(line.Alpha(0.6f), 1.5f, 0.3f, 0.6f, head.At(-9 - w, 48 + n, 74), head.At(-13 - w, 44 + n, 70), head.At(-12 - w, 38 + n, 71));
    }

    void Mouth()
    {
        float w = 19 + f.MouthWidth, full = f.MouthFull, c = f.MouthCurve * 3;
        SKPoint M(float u, float down) => head.Skin(u * w, 70 + f.NoseLength * 0.7f + down - c * u * u, 3 * (1 - u * u));
        SKPoint[] middle = [M(-1, 0), M(-0.5f, 0.4f), M(-0.15f, -0.6f), M(0, 0.6f), M(0.15f, -0.6f), M(0.5f, 0.4f), M(1, 0)];
        SKPoint[] top = [M(1, 0), M(0.55f, -3.2f * full), M(0.18f, -5.6f * full), M(0, -4.4f * full), M(-0.18f, -5.6f * full), M(-0.55f, -3.2f * full), M(-1, 0)];
        SKPoint[] low = [M(1, 0), M(0.6f, 4.6f * full), M(0, 7.2f * full), M(-0.6f, 4.6f * full), M(-1, 0)];
        SKColor red = f.Woman ? new SKColor(0xC0, 0x4A, 0x3E) : new SKColor(0xB8, 0x76, 0x60);
        using var upper = Hand.Poly([.. Hand.Smooth(middle), .. Hand.Smooth(top)]);
        using var lower = Hand.Poly([.. Hand.Smooth(middle), .. Hand.Smooth(low)]);
        hand.Glaze(upper, red.Alpha(f.Woman ? 0.8f : 0.5f), 0.9f);
        hand.Glaze(lower, red.Alpha(f.Woman ? 0.6f : 0.32f), 1.2f);
        hand.Line(new SKColor(0x5A, 0x24, 0x1E).Alpha(0.9f), 2f, 0.2f, 0.2f, middle);
    }
}
