/*
 * Adds the one mark a person carries, at fixed places on the skin so that it follows the turn of
 * the head. PaintMark chooses by kind and either draws directly or calls a helper; lines go
 * through Scar or the brush, dots through Spot. The cloth mask is a separate public call, because
 * it needs a colour and covers the lower face.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// What life, fashion or a trade has left on a face.
sealed partial class Face
{
    static readonly SKColor Wound = new(0x8E, 0x3E, 0x34);

    /// <summary>
    /// None and Mask have no case here, so a masked person gets nothing from this method.
    /// </summary>
    void PaintMark()
    {
        switch (person.Mark)
        {
            case Mark.Mole: Spot(head.Skin(27, 60), 1.9f, 1.9f, Ink.Thin(0.85f), 0.3f); break;
            case Mark.BeautySpot: Spot(head.Skin(33, 20), 1.7f, 1.7f, new SKColor(0x7A, 0x2C, 0x24).Thin(0.95f), 0.3f); break;
            case Mark.CheekScar:
                Scar(head.Skin(22, 18), head.Skin(34, 36), head.Skin(42, 62));
                // Three stitches across the scar, each 10 lower than the last; the first runs from
                // (24, 33) up to (35, 27).
                for (int i = 0; i < 3; i++)
                    brush.Line(Wound.Thin(0.7f), 1.4f, 0.3f, 0.3f, head.Skin(24 + i * 6, 33 + i * 10),
                        head.Skin(35 + i * 5, 27 + i * 10));
                break;
            case Mark.EyeScar:
                // Two pieces leave the stretch from -14 to 13 free, so the scar passes the eye
                // without crossing it.
                Scar(head.Skin(22, -42), head.Skin(28, -14));
                Scar(head.Skin(32, 13), head.Skin(34, 42));
                break;
            case Mark.EyePatch: EyePatch(); break;
            case Mark.Petal:
                // Three strokes close in towards y = -35; the middle one starts at -50, the outer
                // ones at -47.
                for (int i = -1; i <= 1; i++)
                    brush.Line(Palette.Cinnabar.Thin(0.9f), 4, 0.6f, 0.4f, head.Skin(i * 5, -44 - (i == 0 ? 6 : 3)),
                        head.Skin(i * 1.5f, -35));
                break;
            case Mark.Freckles:
                for (int i = 0; i < 26; i++)
                {
                    // Gives -1 and 1 in turn, so each cheek gets 13 freckles.
                    float side = i % 2 * 2 - 1, size = brush.Dice.Range(0.7f, 1.3f);
                    Spot(head.Skin(side * brush.Dice.Range(11, 42), brush.Dice.Range(18, 36)), size, size,
                        new SKColor(0xA0, 0x64, 0x48).Thin(0.6f), 0.4f);
                }
                break;
            case Mark.Plaster: Plaster(); break;
        }
    }

    /// <summary>
    /// The wide faint stroke goes first, as reddened skin around the narrow dark one.
    /// </summary>
    void Scar(params SKPoint[] points)
    {
        brush.Line(Wound.Thin(0.35f), 6, 0.3f, 0.4f, points);
        brush.Line(Wound.Thin(0.9f), 2.3f, 0.3f, 0.4f, points);
    }

    void EyePatch()
    {
        // The strap is drawn before the patch, which then hides the part that crosses it.
        var ear = head.Ear;
        brush.Line(Ink, 3.6f, 0.05f, 0.05f, head.Skin(-52, -48, 1), head.Skin(-10, -34, 1), head.Skin(30, -10, 1),
            new(ear.X, ear.Y - 4));
        using var patch = Curves.Shape(head.Skin(12, -20, 2), head.Skin(34, -22, 2), head.Skin(52, -10, 2), head.Skin(48, 12, 2),
            head.Skin(32, 20, 2), head.Skin(15, 10, 2));
        brush.Fill(patch, new(0x30, 0x2B, 0x2B), 0.5f);
        brush.WetWash(patch, Ink.Thin(0.7f));
    }

    /// A black herbal plaster on the temple: headaches, or the look of one.
    void Plaster()
    {
        using var patch = Curves.Shape(head.Skin(43, -38, 1), head.Skin(54, -36, 1), head.Skin(54, -24, 1),
            head.Skin(43, -25, 1));
        brush.Fill(patch, new SKColor(0x3A, 0x33, 0x30).Thin(0.9f), 0.5f);
    }

    /// <summary>A cloth tied over nose and mouth.</summary>
    public void Mask(SKColor cloth)
    {
        var ear = head.Ear;
        // Used twice, as the upper edge of the cloth and as the line drawn along it at the end, so
        // the two can't drift apart.
        SKPoint[] rim = Curves.Curve([head.FarEdge(6), head.Skin(-30, 17, 4), head.At(-4, 16, 84), head.Skin(26, 18, 4),
            head.Skin(48, 10, 3), new(ear.X - 4, ear.Y - 4)]);
        // The second curve starts where the rim ends, at the ear, goes under the chin and climbs
        // the far edge back to the rim's first point.
        using var mask = Curves.Path([.. rim, .. Curves.Curve([new(ear.X - 4, ear.Y - 4), new(ear.X - 2, ear.Y + 34),
            head.At(46, 80, 20), head.At(30, 112, 44), head.At(4, 136, 60), head.At(-22, 116, 56), head.FarEdge(9),
            head.FarEdge(8), head.FarEdge(7), head.FarEdge(6)])]);
        brush.Fill(mask, Palette.Mix(cloth, Palette.Paper, 0.12f), 0.5f);
        brush.WetWash(mask, cloth.Thin(0.8f), 0.8f, 1, 0.7f);
        // Folds fan out from the ear: starts lie 3 apart, but the points on the cheek 11 apart.
        // The clip cuts off what runs past the cloth.
        brush.Inside(mask, () =>
        {
            for (int i = 0; i < 9; i++)
                brush.Line(Ink.Thin(brush.Dice.Range(0.3f, 0.7f)), brush.Dice.Range(1.5f, 3), 0.3f, 0.6f,
                    new(ear.X, ear.Y + 6 + i * 3), head.Skin(34, 28 + i * 11, 3),
                    head.At(brush.Dice.Range(-8, 16), 30 + i * 11, 80));
        });
        // Comes last and outside the clip, so that the rim keeps its full width above folds and
        // wash.
        brush.Trace(Ink.Thin(0.85f), 2.8f, 0.2f, 0.2f, rim);
    }
}
