/*
 * Draws pelt as a solid band along a spine and then scatters short hairs over it, so the band
 * hides any gaps between them. Each hair picks a random point of the spine, steps sideways from it
 * and takes its lean from that step.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>A strip of pelt along a line, hair by hair.</summary>
static class Fur
{
    static readonly (SKColor Ground, SKColor Dark, SKColor Light) Wolf = (new(0x7E, 0x6C, 0x5C), new(0x4C, 0x40, 0x38),
        new(0xC4, 0xB4, 0xA0));

    public static void Paint(Brush brush, SKPoint[] spine, float width, int hairs) => Paint(brush, spine, width, hairs, Wolf);

    public static void Paint(Brush brush, SKPoint[] spine, float width, int hairs,
        (SKColor Ground, SKColor Dark, SKColor Light) pelt)
    {
        brush.Trace(pelt.Ground, width, 0.1f, 0.04f, spine);
        for (int i = 0; i < hairs; i++)
        {
            int at = brush.Dice.Pick(spine.Length);
            // The spread is eased in over the first 12% of the spine, 12 points of 100, so the
            // strip starts narrow.
            float across = brush.Dice.Around(Curves.Ease(at / (spine.Length * 0.12f))), length = brush.Dice.Range(7, 14);
            var side = Curves.Side(spine, at);
            SKPoint root = new(spine[at].X + side.X * across * width * 0.48f,
                spine[at].Y + side.Y * across * width * 0.48f + brush.Dice.Around(4));
            // Towards the edge the light share shrinks to at most half, which darkens the rim.
            var tone = Palette.Mix(pelt.Dark, pelt.Light, brush.Dice.Next() * (1 - 0.5f * MathF.Abs(across)));
            // Hairs lean outwards, and the added 0.6 of their length makes them hang: one of
            // length 10 on the spine itself falls straight down by 6.
            float aside = side.X * across * length, down = side.Y * across * length * 0.6f + length * 0.6f;
            brush.Line(tone.Thin(0.65f), brush.Dice.Range(1, 2.2f), 0.1f, 0.8f, root,
                new(root.X + aside * 0.5f, root.Y + down * 0.6f), new(root.X + aside * 1.1f, root.Y + down));
        }
    }
}
