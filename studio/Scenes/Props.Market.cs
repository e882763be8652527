/*
 * Draws market wares and gear on a ground line: x is the middle, foot the ground, and the parts
 * are fractions of a width or size (Rack also takes a height), so a prop scales as a whole apart
 * from small fixed offsets. Y grows downward, so subtracting from foot goes up. Parts are painted
 * from back to front, and later shapes cover the joints and roots of earlier ones, so the order of
 * calls matters. Stall sets its wares on Table, and Cart piles up copies of Sack.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// What is carried to market and sold there.
static partial class Props
{
    /// <summary>A table full of wares under an awning.</summary>
    public static void Stall(Brush b, float x, float foot, float width, SKColor cloth, SKColor wares)
    {
        // For width 200 and foot 500 this gives table 440, eave 300 and an awning top at 266.
        float half = width / 2, table = foot - width * 0.3f, eave = foot - width, rise = width * 0.17f;
        var wood = Mix(Wood, Ink, 0.3f);
        foreach (int side in (int[])[-1, 1])
            b.Rule(wood, width * 0.03f + 1, x + side * half * 0.92f, foot, x + side * half * 0.92f, eave);
        // Table's legs are 0.36 of its own width, here 0.84 * 0.36 = 0.302 of the stall's, which
        // matches the 0.3 that table stands above foot. Change one and the legs float or sink.
        Table(b, x, table, width * 0.84f, jars: false);
        // The back row comes first and lies higher; the front row is shifted by 0.03 and overlaps
        // it. The bound 0.37 sits just past 0.36 so that rounding in the float steps can't drop
        // the ninth ware.
        for (int row = 0; row < 2; row++)
            for (float at = -0.36f; at < 0.37f; at += 0.09f)
                b.Dot(x + (at + row * 0.03f) * width, table - width * (0.1f - row * 0.06f), width * 0.045f, width * 0.035f,
                    Mix(wares, Paper, b.Dice.Range(0, 0.4f)), 0.3f);
        // The front edge reaches 1.1 of half and the posts stand at 0.92, so the awning overhangs
        // them and covers their tops.
        using (var awning = Path([new(x - half * 0.86f, eave - rise), new(x + half * 0.86f, eave - rise),
            new(x + half * 1.1f, eave), new(x - half * 1.1f, eave)]))
        {
            b.Fill(awning, Mix(Paper, cloth, 0.5f));
            b.Wash(awning, cloth.Thin(0.75f), 0.6f);
        }
        b.Line(Mix(cloth, Ink, 0.5f).Thin(0.8f), width * 0.018f + 1, 0.05f, 0.05f, new(x - half * 1.1f, eave), new(x, eave + 2),
            new(x + half * 1.1f, eave));
    }

    /// <summary>A handcart with two wheels, laden with sacks; its shafts point ahead.</summary>
    public static void Cart(Brush b, float x, float foot, float size, SKColor load, bool left = false)
    {
        // The sign of ahead turns only the bed and shafts; sacks and wheel stay where they are in
        // both directions.
        float ahead = left ? -size : size, bed = foot - size * 0.4f;
        var wood = Mix(Wood, Ink, 0.25f);
        // The lower three come first so that the upper two overlap them. A sack is about 0.28 of
        // size high (1.05 * 0.27) and the upper layer starts at 0.24, so no gap shows between the
        // layers.
        foreach (var (across, up) in ((float, float)[])[(-0.4f, 0), (0, 0), (0.38f, 0), (-0.2f, 0.24f), (0.2f, 0.24f)])
            Sack(b, x + across * size, bed - up * size, size * 0.27f, load);
        b.Line(wood, size * 0.07f + 1, 0.05f, 0.1f, new(x - ahead * 0.7f, bed), new(x + ahead * 0.6f, bed),
            new(x + ahead * 1.3f, bed - size * 0.08f));
        using var rim = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = size * 0.06f + 0.8f, Color = wood,
            IsAntialias = true };
        // The centre lies one radius above foot, so the rim touches the ground; its top, at 0.66
        // of size, rises past the bed at 0.4 and is drawn over it.
        float radius = size * 0.33f;
        b.Canvas.DrawCircle(x, foot - radius, radius, rim);
        // Four full diameters, 45 degrees apart, make eight spokes. The 0.2 radians keep them from
        // standing exactly level or upright.
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4 + 0.2f);
            b.Rule(wood, size * 0.03f + 0.6f, x - cos * radius, foot - radius - sin * radius, x + cos * radius,
                foot - radius + sin * radius);
        }
    }

    public static void Sack(Brush b, float x, float foot, float size, SKColor cloth)
    {
        using (var body = Shape(new(x - size * 0.7f, foot), new(x - size * 0.72f, foot - size * 0.6f),
            new(x - size * 0.2f, foot - size * 1.05f), new(x + size * 0.2f, foot - size * 1.05f),
            new(x + size * 0.72f, foot - size * 0.6f), new(x + size * 0.7f, foot)))
        {
            b.Fill(body, Mix(Paper, cloth, 0.5f));
            b.Wash(body, cloth.Thin(0.6f), 0.7f);
            b.Wash(body, Ink.Thin(0.3f), 0.6f, fade: (foot, foot - size * 0.7f));
        }
        // Only the base, left side and shoulder get an outline; the right side is left to the
        // washes.
        b.Line(Ink.Thin(0.75f), size * 0.04f + 0.8f, 0.2f, 0.3f, new(x - size * 0.7f, foot),
            new(x - size * 0.72f, foot - size * 0.6f), new(x - size * 0.2f, foot - size * 1.05f));
        b.Line(Mix(Ochre, Ink, 0.5f), size * 0.12f, 0.3f, 0.3f, new(x - size * 0.26f, foot - size),
            new(x + size * 0.26f, foot - size));
    }

    public static void Basket(Brush b, float x, float foot, float size, SKColor wares)
    {
        // The heap falls off with the square of i: heights 1.2, 1.13 and 0.92 of size for i = 0, 1
        // and 2. The body, filled next, hides whatever hangs below the rim at 1.0.
        for (int i = -2; i <= 2; i++)
            b.Dot(x + i * size * 0.36f, foot - size * (1.2f - 0.07f * i * i), size * 0.28f, size * 0.25f,
                Mix(wares, Paper, b.Dice.Range(0, 0.35f)), 0.25f);
        using (var body = Path([new(x - size, foot - size), new(x + size, foot - size), new(x + size * 0.72f, foot),
            new(x - size * 0.72f, foot)]))
            b.Fill(body, Mix(Ochre, Ink, 0.35f));
        // The half-width 0.72 + 0.28 * up follows the slanting sides, 0.72 at the foot and 1 at
        // the rim, so the hoops end on the edge. Only the top one is darkened with Ink.
        foreach (float up in (float[])[0.98f, 0.62f, 0.3f])
            b.Line(Mix(Ochre, up > 0.9f ? Ink : Paper, 0.5f).Thin(0.8f), size * 0.13f, 0.1f, 0.1f,
                new(x - size * (0.72f + 0.28f * up), foot - size * up), new(x + size * (0.72f + 0.28f * up), foot - size * up));
    }

    /// <summary>Fish, cloths, leaves: whatever hangs on a pole to dry.</summary>
    public static void Rack(Brush b, float x, float foot, float width, float height, SKColor drying, int count)
    {
        foreach (int side in (int[])[-1, 1])
            b.Rule(Mix(Wood, Ink, 0.35f), height * 0.04f + 1, x + side * width / 2, foot, x + side * width * 0.48f,
                foot - height);
        b.Rule(Mix(Wood, Ink, 0.35f), height * 0.035f + 1, x - width * 0.54f, foot - height * 0.95f, x + width * 0.54f,
            foot - height * 0.95f);
        for (int i = 0; i < count; i++)
        {
            // Centres of equal slots: width 200 and count 4 give offsets of -69, -23, 23 and 69.
            // The strokes are 31 wide on a pitch of 46, which leaves gaps. A count of zero never
            // gets here and leaves a bare rack.
            float at = x + width * ((i + 0.5f) / count - 0.5f) * 0.92f, fall = height * b.Dice.Range(0.42f, 0.55f);
            b.Broad(Mix(drying, Ink, b.Dice.Range(0, 0.25f)).Thin(0.9f), width / count * 0.62f, Load.Wet, 0.75f,
                new(at, foot - height * 0.94f), new(at + b.Dice.Around(2), foot - height * 0.94f + fall));
        }
    }

    /// <summary>A bowl of embers on three legs.</summary>
    public static void Brazier(Brush b, float x, float foot, float size)
    {
        foreach (float side in (float[])[-0.6f, 0, 0.6f])
            b.Rule(Ink, size * 0.09f + 1, x + side * size, foot, x + side * size * 0.7f, foot - size * 0.6f);
        // The embers start at 0.7 of size, below the bowl's rim at 0.95, so they must come before
        // the bowl, which hides their roots and the tops of the legs.
        for (int i = 0; i < 7; i++)
            b.Broad(Mix(Cinnabar, Gold, b.Dice.Next()), size * 0.24f, Load.Half, 0.1f,
                new(x + b.Dice.Around(size * 0.5f), foot - size * 0.7f),
                new(x + b.Dice.Around(size * 0.35f), foot - size * b.Dice.Range(1.2f, 1.7f)));
        using var bowl = Path(Curve([new(x - size, foot - size * 0.95f), new(x - size * 0.6f, foot - size * 0.45f),
            new(x + size * 0.6f, foot - size * 0.45f), new(x + size, foot - size * 0.95f)]));
        b.Fill(bowl, Mix(Ink, Wood, 0.3f));
    }
}
