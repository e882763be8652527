/*
 * Paints one face in layers, each over or into the last. Paint lays the ear and the skin, tints
 * the skin through Warmth, then draws nose, eyes, brows and mouth, and ends with age lines and the
 * person's mark. Places come from head, which turns face coordinates into canvas points, so the
 * drawing methods work in offsets from the middle of the face. Features give the lasting shape and
 * the mood shifts it, as where both add to the lift of the mouth corners. Side -1 is the far half
 * and 1 the near half, which gets the larger shadows and more lines.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>Skin and features. Fine lines carry the likeness, a few soft glazes give it warmth.</summary>
sealed partial class Face(Brush brush, Head head, Person person)
{
    static readonly SKColor Line = new(0x3A, 0x2C, 0x27);

    readonly Features features = person.Face;
    readonly Expression mood = Expression.Of(person.Mood);
    readonly bool woman = person.Face.Woman;

    public SKColor Skin { get; } = Palette.Mix(new(0xFB, 0xF0, 0xE2), new(0xC9, 0x9E, 0x76), person.Tan);
    public SKColor Shade { get; } = Palette.Mix(new(0xE2, 0xC2, 0xB0), new(0x9C, 0x72, 0x58), person.Tan);

    public void Paint()
    {
        var contour = Curves.Curve(head.Contour());
        // The contour and the crown join into one path for the fill, but the contour is kept apart
        // because it alone is traced below; the top of the skull gets no line here.
        using var skin = Curves.Path([.. contour, .. head.Crown(0.5f, 0, -5, 12)]);
        // The ear has to come before the skin, so that the face covers the part of the ear that
        // reaches under it.
        Ear();
        brush.Fill(skin, Skin);
        brush.Inside(skin, Warmth);
        brush.Trace(Line.Thin(0.85f), woman ? 2 : 2.4f, 0.1f, 0.25f, contour);
        Nose();
        foreach (int side in (int[])[-1, 1])
        {
            Eye(side);
            Brow(side);
        }
        Mouth();
        // The guard matters because the first crease starts at a strength of 0.15 and would show
        // on smooth skin as well. Old leaves 0 after 41 for a woman and after 34 otherwise: a
        // woman of 62 gets (62 - 41) / 42 = 0.5.
        if (features.Old > 0) Years(features.Old);
        PaintMark();
    }

    /// <summary>A touch of colour that darkens what is under it.</summary>
    void Touch(SKPoint at, float radiusX, float radiusY, SKColor color, float blur)
    {
        using var oval = Oval(at, radiusX, radiusY);
        brush.Fill(oval, color, blur, SKBlendMode.Multiply);
    }

    void Glaze(SKColor color, float blur, params SKPoint[] rim)
    {
        using var shape = Curves.Shape(rim);
        brush.Fill(shape, color, blur, SKBlendMode.Multiply);
    }

    static SKPath Oval(SKPoint at, float radiusX, float radiusY)
    {
        using var builder = new SKPathBuilder();
        // The radii are half sizes, so a touch of 14 by 12 covers 28 by 24 before the blur.
        builder.AddOval(new SKRect(at.X - radiusX, at.Y - radiusY, at.X + radiusX, at.Y + radiusY));
        return builder.Detach();
    }

    void Warmth()
    {
        // A woman's blush pales with age, from 0.36 at Old 0 to 0.20 at Old 1; a man's stays at
        // 0.18.
        var blush = new SKColor(0xE2, 0x8C, 0x76).Thin(woman ? 0.36f - features.Old * 0.16f : 0.18f);
        // The cheeks are placed and sized separately rather than mirrored, since the head is
        // turned and the near cheek shows more of itself.
        Touch(head.Skin(-34, 30), 14, 12, blush, 9);
        Touch(head.Skin(36, 32), 20, 14, blush, 11);
        Touch(head.At(2, 42 + features.Nose.Length, 90), 9, 8, blush.Thin(woman ? 0.16f : 0.22f), 5);
        foreach (int side in (int[])[-1, 1])
        {
            var hollow = head.Skin(side * 30, -9);
            Touch(hollow, side < 0 ? 12 : 17, 7, Shade.Thin(0.4f), 5);
            // Only Fierce (1) and Tired (0.7) set Glower, giving opacities of 0.55 and about 0.39
            // under the eyes; the other moods skip this shadow.
            if (mood.Glower > 0)
                Touch(new(hollow.X, hollow.Y + 7), side < 0 ? 13 : 19, 13,
                    new SKColor(0x80, 0x5E, 0x52).Thin(0.55f * mood.Glower), 6);
        }
        Glaze(Shade.Thin(0.55f), 9, head.Skin(62, 10), head.Skin(50, 52), head.Skin(30, 92), head.At(0, 122, 62),
            head.At(70, 90, 10), head.At(84, 20, -10));
        Glaze(Shade.Thin(0.42f), 4, head.Skin(7, -10), head.Skin(8, 20, 4), head.Skin(15, 44, 2), head.Skin(4, 48, 8),
            head.Skin(3, 20, 10));
        Touch(head.Skin(0, 86), 11, 3, Shade.Thin(0.5f), 3);
        // This band is the shade that hair casts on the forehead, so a shaven head goes without
        // it.
        if (person.Hair != HairStyle.Shaven) Glaze(Shade.Thin(0.5f), 7, head.Skin(-50, -90), head.Skin(0, -95),
            head.Skin(60, -80), head.Skin(62, -40), head.Skin(45, -66), head.Skin(0, -74), head.Skin(-45, -66));
    }

    void Ear()
    {
        SKPoint[] rim = [At(-4, -14), At(4, -25), At(14, -24), At(18, -10), At(13, 8), At(7, 22), At(-1, 26), At(-5, 18)];
        using var ear = Curves.Shape(rim);
        brush.Fill(ear, Skin);
        brush.Fill(ear, Shade.Thin(0.35f), 3, SKBlendMode.Multiply);
        // The same rim that was filled as a closed shape is drawn here as a line from its first
        // point to its last, so the side towards the cheek stays without an edge.
        brush.Line(Line.Thin(0.85f), 2, 0.2f, 0.4f, rim);
        brush.Line(Line.Thin(0.55f), 1.3f, 0.3f, 0.6f, At(2, -15), At(10, -16), At(11, -5), At(5, 6), At(3, 12));

        SKPoint At(float x, float y) => new(head.Ear.X + x, head.Ear.Y + y);
    }

    void Nose()
    {
        var (length, wide, hook) = features.Nose;
        // Length is added to y here but not in the root points, so a longer nose moves its tip and
        // nostrils down while the bridge stays between the eyes.
        SKPoint At(float x, float y, float z) => head.At(x, y + length, z);

        // one line on the far side of the ridge, thinning upwards, nearly lost in women
        SKPoint[] root = woman ? [head.At(-4.5f, 13, 77 + hook * 0.5f)] : [head.At(-5, -12, 72), head.At(-4.5f, 8, 76 + hook)];
        // The hook acts fully on the upper ridge, by 0.3 further down and not at all on the tip.
        // Hooked (5) gives depths of 90, 92.5 and 89, a bulge; Snub (-4) gives 81, 89.8 and 89, a
        // hollow.
        SKPoint[] ridge = [.. root, At(-4.5f, 26, 85 + hook), At(-5, 37, 91 + hook * 0.3f), At(-5, 43, 89), At(-2, 48, 84)];
        brush.Line(Line.Thin(woman ? 0.55f : 0.72f), woman ? 1.5f : 1.9f, 0.8f, 0.1f, ridge);
        brush.Line(Line.Thin(0.8f), 1.8f, 0.3f, 0.5f, At(0, 48, 84), At(5, 47, 79), At(9, 48, 75));
        brush.Line(Line.Thin(0.75f), 1.8f, 0.3f, 0.6f, At(11 + wide, 48, 72), At(15 + wide, 43, 68), At(13 + wide, 35, 70));
        brush.Line(Line.Thin(0.6f), 1.5f, 0.3f, 0.6f, At(-9 - wide, 48, 74), At(-13 - wide, 44, 70), At(-12 - wide, 38, 71));
    }

    void Mouth()
    {
        var lips = features.Lips;
        // Half is the distance from the middle to one corner, 13.5 for Bud. The corner lift is
        // weighted by across squared, so the middle of the mouth stays put and the ends move by
        // the full amount; y grows downwards, hence the minus.
        float half = 19 + lips.Width, corner = (lips.Corner + mood.Corner) * 2.6f;
        SKPoint At(float across, float down) => head.Skin(across * half,
            70 + features.Nose.Length * 0.6f + down - corner * across * across, 3 * (1 - across * across));

        // The middle line runs from -1 to 1 and both lip edges run back from 1 to -1. Joined in
        // that order they close into a loop; turning one round would make the outline cross
        // itself.
        SKPoint[] middle = Curves.Curve([At(-1, 0), At(-0.5f, 0.4f), At(-0.15f, -0.6f), At(0, 0.6f), At(0.15f, -0.6f),
            At(0.5f, 0.4f), At(1, 0)]);
        SKPoint[] top = [At(1, 0), At(0.55f, -3.2f * lips.Upper), At(0.18f, -5.6f * lips.Upper), At(0, -4.4f * lips.Upper),
            At(-0.18f, -5.6f * lips.Upper), At(-0.55f, -3.2f * lips.Upper), At(-1, 0)];
        SKPoint[] low = [At(1, 0), At(0.6f, 4.6f * lips.Lower), At(0, 7.2f * lips.Lower), At(-0.6f, 4.6f * lips.Lower),
            At(-1, 0)];
        var red = Palette.Mix(woman ? new(0xC2, 0x48, 0x3E) : new(0xB8, 0x76, 0x60), new(0xB0, 0x7C, 0x68), features.Old * 0.8f);
        float strength = woman ? 0.82f : 0.5f;
        using var upper = Curves.Path([.. middle, .. Curves.Curve(top)]);
        using var lower = Curves.Path([.. middle, .. Curves.Curve(low)]);
        brush.Fill(upper, red.Thin(strength), 0.9f, SKBlendMode.Multiply);
        brush.Fill(lower, red.Thin(strength * 0.75f), 1.2f, SKBlendMode.Multiply);
        brush.Trace(new SKColor(0x5A, 0x24, 0x1E).Thin(0.9f), 2, 0.2f, 0.2f, middle);
        // Lips and mood must add up to 1.7 for dents. In a Warm mood (1.1) Wide lips (0.9) reach
        // 2.0 and get them, while Even lips (0.3) stop at 1.4.
        if (lips.Corner + mood.Corner < 1.7f) return;
        foreach (int side in (int[])[-1, 1]) // a smile dents the cheek beside it
            brush.Line(Line.Thin(0.4f), 1.4f, 0.4f, 0.5f, At(side * 1.22f, -5), At(side * 1.3f, 0), At(side * 1.24f, 4));
    }

    /// <summary>Age is a handful of thin lines; each comes in gradually.</summary>
    void Years(float old)
    {
        foreach (int side in (int[])[-1, 1])
        {
            Crease(0.15f + old, 1.7f, At(17 + features.Nose.Width, 42), At(24, 54), At(27 + features.Lips.Width, 67));
            Crease(old * 1.2f, 1.3f, At(17, 13), At(30, 18), At(42, 13));
            // Subtracting 0.25 holds this cheek line back until Old passes 0.25; the fold beside
            // the nose, with 0.15 added, is the first to show.
            Crease(old - 0.25f, 1.5f, At(44, 34), At(40, 52), At(36, 64));
            Crease(old, 1.3f, At(4, -20), At(4.5f, -30));
            // The lines at the outer corner of the eye are drawn on the near side only.
            if (side < 0) continue;
            Crease(old * 1.3f, 1.2f, At(51, -2), At(57, -6));
            Crease(old * 1.3f, 1.2f, At(51, 1), At(58, 2));
            Crease(old, 1.2f, At(50, 4), At(56, 9));

            SKPoint At(float x, float y) => head.Skin(side * x, y, 1);
        }
        // Each forehead line sits 9 higher than the last and comes in later. At Old 0.2 the
        // strengths are 0.22, 0.07 and -0.08, so the third is still invisible.
        for (int i = 0; i < 3; i++)
            Crease(old * 1.1f - i * 0.15f, 1.2f, head.Skin(-34 + i * 3, -46 - i * 9), head.Skin(-8, -44 - i * 9),
                head.Skin(12, -45 - i * 9), head.Skin(36 - i * 4, -42 - i * 9));

        // The clamp makes the sums above usable as they are: a negative strength becomes fully
        // clear, and one above 1 stops at an opacity of 0.7.
        void Crease(float strength, float width, params SKPoint[] points) =>
            brush.Line(Line.Thin(0.7f * Math.Clamp(strength, 0, 1)), width, 0.4f, 0.5f, points);
    }
}
