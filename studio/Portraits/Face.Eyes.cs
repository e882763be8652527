/*
 * Paints one eye or one brow per call, with side -1 for the left of the picture and 1 for the
 * right. Each method has a local At that turns a place along the feature and a height above it
 * into a point on the skin, so both sides share one set of numbers, mirrored. The left side is
 * drawn narrower, as on a head turned away. Colours go down from the back to the front, and Spot
 * serves the marks as well as the iris.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// Eyes and brows: half-lidded, the iris cut by the upper lid, a heavy line above and a faint one below.
sealed partial class Face
{
    static readonly SKColor Ink = Palette.BurntInk;

    void Eye(int side)
    {
        var eyes = features.Eyes;
        float open = eyes.Open * mood.Open * (woman ? 1.1f : 1), peak = eyes.Peak;
        float inner = 15.5f + eyes.Gap, width = (side < 0 ? 29 : 31.5f) * eyes.Width * (woman ? 1.05f : 1);
        // Along is 0 at the inner corner and 1 at the outer; up is subtracted because y grows
        // downwards. A tilt of 5 lifts the outer corner from 4 to -1.
        SKPoint At(float along, float up) => head.Skin(side * (inner + width * along), 4 - eyes.Tilt * along - up, -3);

        // Only the middle points scale with open, so the corners stay put when the eye widens or
        // narrows.
        SKPoint[] upper = Curves.Curve([At(-0.06f, -2.5f), At(0.1f, 2.6f * open), At(0.34f, (7.4f - 1.3f * peak) * open),
            At(0.62f, (7.6f + peak) * open), At(0.87f, (4 + 1.6f * peak) * open), At(1.05f, 0)], step: 2);
        SKPoint[] lower = Curves.Curve([At(-0.06f, -2.5f), At(0.2f, -2.8f), At(0.52f, -4.2f * open), At(0.82f, -3), At(1, 0)],
            step: 2);
        // The lower lid is reversed so that the outline runs round the eye instead of crossing
        // itself.
        using var white = Curves.Path([.. upper, .. lower.Reverse()]);
        brush.Fill(white, new(0xFB, 0xF6, 0xEC), 0.5f);
        brush.Inside(white, () =>
        {
            // Along points outwards on both sides, so gaze is multiplied by side to turn both eyes
            // the same way: 0.1 gives 0.45 and 0.56, both further right. The square root lets the
            // iris grow more slowly than the eye.
            Iris(At((side < 0 ? 0.55f : 0.46f) + side * mood.Gaze, 2.6f * open), side,
                7.3f * MathF.Sqrt(MathF.Max(eyes.Width, open)));
            LidShadow(upper);
        });
        // Drawn after the clipped parts, to cover the edge where they are cut off.
        brush.Trace(Ink.Thin(0.95f), woman ? 3.6f : 3.1f, 0.6f, 0.2f, upper);
        if (woman && features.Old < 0.4f) brush.Line(Ink.Thin(0.85f), 2, 0.05f, 0.9f, At(0.88f, 3.8f * open), At(1.06f, 1.2f),
            At(1.2f, 2.6f));
        brush.Trace(Line.Thin(0.5f), 1.2f, 0.85f, 0.1f, lower);
        if (eyes.Fold > 0)
            brush.Line(Line.Thin(0.55f * eyes.Fold), 1.3f, 0.5f, 0.5f, At(0.12f, 7 * open), At(0.36f, 3.6f + 7.8f * open),
                At(0.68f, 3.4f + 7.8f * open), At(1.02f, 5 * open));
    }

    /// <summary>
    /// Stacks a brown disc, a dark upper part, the pupil and a glint. The glint's offset ignores
    /// side, so the light falls from the same direction in both eyes.
    /// </summary>
    void Iris(SKPoint centre, int side, float radius)
    {
        float across = radius * (side < 0 ? 0.84f : 0.94f);
        Spot(centre, across, radius, new(0x5E, 0x42, 0x33), 0.7f);
        Spot(new(centre.X, centre.Y - radius * 0.45f), across * 0.95f, radius * 0.75f, Ink.Thin(0.75f), 1.6f);
        Spot(centre, across * 0.46f, radius * 0.46f, Ink, 0.6f);
        Spot(new(centre.X + 2, centre.Y - 2.2f), 1.3f, 1.3f, new(0xFF, 0xFA, 0xF0, 0xD8), 0.3f);
    }

    /// <summary>
    /// Half of this stroke lies above the lid, so it must be called inside the clip of the white.
    /// </summary>
    void LidShadow(SKPoint[] upper)
    {
        using var lid = Curves.Path(upper, close: false);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.8f);
        using var shadow = new SKPaint
        {
            Color = Line.Thin(0.45f), Style = SKPaintStyle.Stroke, StrokeWidth = 5, MaskFilter = blur, IsAntialias = true,
        };
        brush.Canvas.DrawPath(lid, shadow);
    }

    void Spot(SKPoint at, float radiusX, float radiusY, SKColor color, float blur)
    {
        using var oval = Oval(at, radiusX, radiusY);
        brush.Fill(oval, color, blur);
    }

    void Brow(int side)
    {
        var brows = features.Brows;
        // Squaring holds the grey back: 0.5 mixes in only a quarter.
        var ink = Palette.Mix(Ink, new(0x9C, 0x96, 0x8E), features.Old * features.Old);
        float width = brows.Width * (woman ? 4.4f : 7), arch = brows.Arch, drop = mood.BrowDrop - brows.Lift;
        // A lowered brow also moves inwards: a mood drop of 4 brings it 2 nearer to the nose.
        float inner = 12.5f + features.Eyes.Gap - mood.BrowDrop * 0.5f, length = (side < 0 ? 38 : 43) * brows.Length;
        SKPoint At(float along, float up) =>
            head.Skin(side * (inner + length * along), -23 + drop - up - (brows.Tilt + mood.BrowTilt) * along, -1);

        brush.Line(ink.Thin(0.45f), width, 0.3f, 0.6f, At(0, 0), At(0.3f, arch * 0.6f), At(0.65f, arch), At(1, arch * 0.1f));
        for (int i = 0; i < 16; i++)
        {
            // The sine peaks near 0.65, where the wash beneath has its arch, so the hairs follow
            // it. They also close up outwards: at width 7, half falls from 3.15 to about 1.1.
            float along = i / 16f, middle = arch * MathF.Sin(along * 2.4f), half = width * 0.45f * (1 - along * 0.7f);
            brush.Line(ink.Thin(0.55f), 1.3f, 0.2f, 0.7f, At(along, middle - half), At(along + 0.1f, middle + half * 0.2f),
                At(along + 0.2f, arch * MathF.Sin((along + 0.2f) * 2.4f) + half * 0.5f));
        }
    }
}
