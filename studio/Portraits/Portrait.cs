using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>Everything the painter must know about one person.</summary>
sealed record Person
{
    public int Seed { get; init; }
    public Features Face { get; init; } = new();
    public Mood Mood { get; init; }
    public HairStyle Hair { get; init; }
    public float Grey { get; init; }
    public float Receding { get; init; }
    public bool Wisps { get; init; }
    public bool Fringe { get; init; }
    public BeardStyle Beard { get; init; }
    public Wear Wear { get; init; }
    public SKColor Accent { get; init; } = Palette.Cinnabar;
    public RobeCut Cut { get; init; }
    public SKColor Cloth { get; init; } = Palette.Azurite;
    public SKColor Trim { get; init; } = Palette.Ink;
    public bool Patterned { get; init; }
    public float Build { get; init; }
    public float Yaw { get; init; } = 0.34f;
    public float Nod { get; init; } = 0.05f;
    public float Lean { get; init; }
    public bool Mirror { get; init; }
    public bool Dark { get; init; }
}

static class Portrait
{
    public const int Width = 512, Height = 640;

    /// <summary>The part to show when the portrait is less than about 160 pixels high.</summary>
    public static readonly SKRect Close = new(72, 66, 440, 526);

    /// <summary>Paints one portrait, 512 × 640, at the canvas origin. Without ground the figure stands on whatever is there.</summary>
    public static void Paint(SKCanvas canvas, Person p, bool ground = true)
    {
        Features f = p.Face.In(p.Mood);
        var hand = new Hand(canvas, p.Seed);
        var head = new Head(p.Yaw, p.Nod, f.Cheek, f.Jaw, f.Chin, f.Long);
        var face = new Face(hand, head, f, p.Hair == HairStyle.Shaven);
        var hair = new Hair(hand, head, p.Hair, f.Woman, p.Grey, p.Receding);
        var wear = new Headwear(hand, head, p.Wear, p.Accent, hair.Knot);
        var robe = new Robe(hand, p.Cut, p.Cloth, p.Trim, face.Skin, face.Shade, f.Woman, p.Build, p.Patterned);

        // the head may look either way; the robe never turns, for it always closes to the wearer's right
        void Headwise(Action paint)
        {
            canvas.Save();
            canvas.Translate(0, f.Woman ? 5 : 0);
            canvas.RotateDegrees(p.Lean, 0, 110);
            if (p.Mirror) canvas.Scale(-1, 1);
            paint();
            canvas.Restore();
        }

        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, Width, Height));
        if (ground) Ground(hand, p.Dark);
        canvas.Translate(253, 288);
        canvas.Scale(1.17f);
        canvas.SaveLayer();
        Headwise(() => { wear.PaintBack(); hair.PaintBack(); if (p.Hair == HairStyle.LowBun) hair.PaintKnot(); });
        robe.PaintNape();
        Headwise(robe.PaintNeck);
        robe.PaintBody();
        hand.Dissolve(215, 312);
        canvas.Restore();
        Headwise(() =>
        {
            face.Paint();
            if (f.Mark == Mark.Mask) face.Mask(p.Accent);
            hair.PaintFront();
            new Beard(hand, head, p.Beard, p.Grey, 19 + f.MouthWidth).Paint();
            if (!wear.HidesKnot && p.Hair != HairStyle.LowBun) hair.PaintKnot();
            if (p.Fringe) hair.PaintFringe();
            if (p.Wisps) hair.PaintWisps();
            wear.PaintFront();
        });
        hand.Grain(0.11f);
        canvas.Restore();
    }

    /// <summary>Paper, and one breath of mist: dark towards a corner, light where the face will be.</summary>
    static void Ground(Hand hand, bool dark)
    {
        SKCanvas canvas = hand.Canvas;
        canvas.DrawColor(Palette.Paper);
        float side = hand.Chance(0.5f) ? 1 : -1;
        SKPoint P(float x, float y) => new(256 + side * x, y);
        SKColor ink = dark ? new SKColor(0x4A, 0x46, 0x46) : new SKColor(0x86, 0x8C, 0x88);
        using var layer = new SKPaint { BlendMode = SKBlendMode.Multiply };
        canvas.SaveLayer(layer);
        using (var mist = Hand.Shape(P(-60, 150), P(60, 90), P(190, 60), P(270, 190), P(250, 360), P(262, 470), P(150, 500), P(-20, 470), P(-150, 480), P(-230, 420),
            P(-140, 360), P(-20, 300)))
            hand.Fill(mist, ink.Alpha(dark ? 0.6f : 0.34f), 38);
        hand.Mottle(0.5f);
        canvas.Restore();
        if (dark) { Moon(hand, side); return; }
        switch (hand.Seed % 4)
        {
            case 0: Bamboo(hand, side, ink); break;
            case 1: Hills(hand, ink); break;
            case 2: Plum(hand, side, ink); break;
        }
    }

    /// <summary>A few leaves in the palest ink, as if seen through the mist.</summary>
    static void Bamboo(Hand hand, float side, SKColor ink)
    {
        float x = 256 + side * 190;
        hand.Line(ink.Alpha(0.3f), 7, 0.1f, 0.1f, new(x + 14, 470), new(x + 4, 260), new(x - 8, 20));
        for (int i = 0; i < 17; i++)
        {
            float y = hand.Range(60, 330), a = hand.Range(0.5f, 2.4f), l = hand.Range(44, 86), x0 = x + hand.Range(-34, 34);
            (float s, float c) = MathF.SinCos(a);
            hand.Line(ink.Alpha(hand.Range(0.14f, 0.42f)), hand.Range(7, 13), 0.35f, 0.65f, new(x0, y), new(x0 + c * l * 0.5f, y + s * l * 0.45f), new(x0 + c * l, y + s * l));
        }
    }

    /// <summary>The bad omen behind every villain: a low red moon in the smoke.</summary>
    static void Moon(Hand hand, float side)
    {
        hand.Dab(256 + side * 138, 168, 74, 74, Palette.Cinnabar.Alpha(0.5f), 1.6f);
        hand.Dab(256 + side * 122, 206, 96, 26, new SKColor(0x6A, 0x60, 0x5C).Alpha(0.35f), 16);
    }

    static void Hills(Hand hand, SKColor ink)
    {
        for (int row = 0; row < 3; row++)
        {
            float y = 250 + row * 62, shift = hand.Range(0, 6);
            var ridge = new List<SKPoint>();
            for (int x = -20; x <= 540; x += 20)
                ridge.Add(new(x, y - 46 * MathF.Sin(x * 0.011f + shift) - 22 * MathF.Sin(x * 0.031f + shift * 2) - hand.Range(0, 9)));
            SKPoint[] top = Hand.Smooth(ridge);
            using var hill = Hand.Poly([.. top, new(540, 640), new(-20, 640)]);
            using var layer = new SKPaint { BlendMode = SKBlendMode.Multiply };
            hand.Canvas.SaveLayer(layer);
            hand.Fill(hill, ink.Alpha(0.26f + row * 0.05f), 1.5f);
            hand.Dissolve(y - 50, y + 85);
            hand.Canvas.Restore();
        }
    }

    static void Plum(Hand hand, float side, SKColor ink)
    {
        SKPoint P(float x, float y) => new(256 + side * x, y);
        hand.Line(ink.Alpha(0.5f), 11, 0.05f, 0.8f, P(270, 330), P(216, 250), P(222, 170), P(150, 84), P(70, 46));
        hand.Line(ink.Alpha(0.45f), 6, 0.05f, 0.8f, P(221, 176), P(236, 110), P(214, 40));
        hand.Line(ink.Alpha(0.45f), 5, 0.05f, 0.8f, P(186, 120), P(130, 130), P(104, 112));
        SKPoint[] buds = [P(206, 62), P(228, 120), P(150, 78), P(118, 66), P(96, 44), P(120, 122), P(228, 214), P(186, 110), P(246, 272), P(214, 34)];
        foreach (SKPoint b in buds)
            for (int i = 0; i < 5; i++)
            {
                (float s, float c) = MathF.SinCos(i * MathF.Tau / 5 + b.X);
                hand.Dab(b.X + c * 6, b.Y + s * 6, 4.6f, 4.6f, Palette.Mix(Palette.Cinnabar, Palette.Paper, 0.35f).Alpha(0.34f), 1.2f);
            }
    }
}
