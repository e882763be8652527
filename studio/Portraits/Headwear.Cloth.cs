/*
 * Paints soft headwear: a turban, a felt hat, a gauze cap with separate tails, and a kerchief. The
 * methods do not call one another; each takes its anchor points from the head, so the cloth turns
 * with it, and paints with the shared brush and accent colour. Later strokes cover earlier ones,
 * so each works from the ground shape up to rolls, brims, edges and knots. Shell gives the shape
 * on the skull and the hem line that brims and bands follow.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// Soft things on the head: wound, folded, tied, felted.
sealed partial class Headwear
{
    void Turban()
    {
        using (var shell = Shell(-66, 12, out _)) Cloth(accent, shell);
        // Counting down paints the highest turn first and leaves the brow turn on top. The turns
        // are 13 apart but 24 wide, so they overlap without gaps.
        for (int i = 4; i >= 0; i--) // each turn lies over the one above it
        {
            // Neighbouring turns tilt opposite ways: an even one is 6 higher at the far side and 6
            // lower at the near side, an odd one the reverse.
            float rise = i * 13, slant = i % 2 == 0 ? 6 : -6;
            // The ends climb the skull with i, from turns 0.01 and 0.49 at the brow to about 0.12
            // and 0.38 at the top, so the upper rolls are shorter and the pile narrows.
            SKPoint[] roll = Curves.Curve([head.Crown(0.01f + i * 0.028f, 11), head.Skin(-42, -64 - rise - slant, 12),
                head.Skin(-4, -68 - rise, 14), head.Skin(38, -64 - rise + slant, 12), head.Crown(0.49f - i * 0.028f, 13)]);
            // Lying under a roll only 20 wide, this stroke shows as a dark rim of 2 on either
            // side; swapped, it would hide the roll.
            brush.Trace(Palette.BurntInk.Thin(0.8f), 24, 0.12f, 0.12f, roll);
            brush.Trace(Palette.Mix(accent, Palette.Paper, 0.1f + 0.05f * i), 20, 0.12f, 0.12f, roll);
            for (int fold = -1; fold <= 1; fold++)
                brush.Trace(Palette.Mix(accent, Palette.BurntInk, 0.6f).Thin(0.5f), 1.7f, 0.3f, 0.4f,
                    [.. roll.Select(p => new SKPoint(p.X, p.Y + fold * 5))]);
        }
        var end = head.Crown(0.45f, 8);
        Cloth(accent, end, new(end.X + 22, end.Y - 16), new(end.X + 34, end.Y + 4), new(end.X + 30, end.Y + 44),
            new(end.X + 14, end.Y + 40),
            new(end.X + 10, end.Y + 14));
    }

    void FeltHat()
    {
        using var shell = Shell(-62, 12, out var hem);
        Cloth(accent, shell);
        var (left, right, top) = (head.Crown(0.06f, 12), head.Crown(0.44f, 12), head.At(8, -190, -20));
        // The last point dips 26 below the left end, so the tall crown overlaps the shell instead
        // of merely touching it.
        Cloth(accent, left, Curves.Between(left, top, 0.5f) + new SKPoint(-16, -8), new(top.X - 15, top.Y + 4),
            new(top.X + 6, top.Y - 3),
            Curves.Between(right, top, 0.5f) + new SKPoint(20, -6), right, new((left.X + right.X) / 2, left.Y + 26));
        // The creases fan out downwards: for x = -22 the offset from the peak grows from -4.4 to
        // -22 to -28.6.
        foreach (float x in (float[])[-22, 8, 34])
            brush.Line(Palette.Mix(accent, Palette.BurntInk, 0.6f).Thin(0.5f), 2.6f, 0.3f, 0.7f,
                new(top.X + x * 0.2f, top.Y + 26),
                new(top.X + x, top.Y + 70), new(top.X + x * 1.3f, top.Y + 104));
        // The hem is raised by 11 to become the brim's centre line, because the strokes spread to
        // both sides of it.
        SKPoint[] brim = [.. hem.Select(p => new SKPoint(p.X, p.Y - 11))];
        brush.Trace(Palette.BurntInk.Thin(0.85f), 32, 0.03f, 0.03f, brim);
        brush.Trace(Palette.Mix(accent, Palette.Paper, 0.5f), 27, 0.03f, 0.03f, brim);
        brush.Trace(Palette.Mix(accent, Palette.BurntInk, 0.3f).Thin(0.5f), 2, 0.2f, 0.2f,
            [.. hem.Select(p => new SKPoint(p.X, p.Y - 16))]);
    }

    /// <summary>Gauze, low at the brow and high behind, as clerks and gentlemen wear it.</summary>
    void SoftCap()
    {
        var behind = head.At(4, -124, -34);
        // The high back piece goes down before the shell, which then covers its lower part. The
        // local At, unlike head.At, takes offsets from the point behind the crown.
        Cloth(accent, At(-52, 34), At(-54, -6), At(-34, -32), At(0, -40), At(36, -33), At(58, -4), At(56, 34));
        using var shell = Shell(-64, 8, out var hem);
        Cloth(accent, shell);
        brush.Line(Palette.Mix(accent, Palette.Paper, 0.5f).Thin(0.6f), 2, 0.2f, 0.4f, At(-40, 14), At(0, 2), At(44, 14));
        brush.Trace(Palette.BurntInk.Thin(0.9f), 9, 0.02f, 0.02f, [.. hem.Select(p => new SKPoint(p.X, p.Y - 3))]);
        brush.Trace(Palette.Mix(accent, Palette.BurntInk, 0.35f), 6, 0.02f, 0.02f,
            [.. hem.Select(p => new SKPoint(p.X, p.Y - 3))]);
        Jewel(head.Skin(-2, -70, 8), 4.4f, Palette.Mix(Palette.Malachite, Palette.Paper, 0.4f));

        SKPoint At(float x, float y) => new(behind.X + x, behind.Y + y);
    }

    void CapTails()
    {
        var tie = head.At(30, -70, -70);
        // Both tails share one root, but the added 6 to 10 shifts them to the right: the first
        // outer corner lies at -54 on one side and +70 on the other.
        foreach (int side in (int[])[-1, 1])
            Cloth(accent, new(tie.X + side * 14, tie.Y), new(tie.X + side * 62 + 8, tie.Y + 18),
                new(tie.X + side * 78 + 10, tie.Y + 74),
                new(tie.X + side * 70 + 10, tie.Y + 118), new(tie.X + side * 52 + 8, tie.Y + 112),
                    new(tie.X + side * 48 + 6, tie.Y + 54));
    }

    /// <summary>A cloth against wind and sun, tied below the chin.</summary>
    void Kerchief()
    {
        SKPoint chin = head.At(4, 122, 50), ear = head.Ear;
        // Runs from the chin up the far cheek, over the brow and down past the near ear. The
        // points built on ear.X have fixed heights, so they follow the turn of the head but not
        // its nod.
        SKPoint[] opening = Curves.Curve([chin + new SKPoint(-16, 2), head.FarEdge(8) + new SKPoint(0, 4),
            head.FarEdge(5) + new SKPoint(3, 0),
            head.Skin(-48, -58, 6), head.Skin(-4, -82, 8), head.Skin(42, -66, 8), new(ear.X - 4, -22), new(ear.X - 2, 34),
            new(ear.X - 20, 84), chin + new SKPoint(12, 0)]);
        // Runs the opposite way, near side to far, so that joining it to the opening makes a band
        // around the face; in the same direction the outline would cross itself.
        SKPoint[] outside = Curves.Curve([chin + new SKPoint(16, 12), new(ear.X + 8, 100), new(ear.X + 22, 50),
            head.Crown(0.53f, 14),
            head.Crown(0.44f, 14), head.Crown(0.34f, 13), head.Crown(0.25f, 13), head.Crown(0.14f, 11), head.Crown(0.03f, 9),
            head.FarEdge(6) + new SKPoint(-11, 10), head.FarEdge(8) + new SKPoint(-12, 18), chin + new SKPoint(-20, 14)]);
        using var cloth = Curves.Path([.. opening, .. outside]);
        Cloth(accent, cloth);
        brush.Inside(cloth, () =>
        {
            for (int i = 0; i < 70; i++) // printed dots
            {
                // Ten dots to a row over half a turn, seven rows going inwards by 17, with odd
                // dots 8 further out to stagger them. Dot 23 sits at turn 3/18 with thickness -10
                // - 34 + 8 = -36.
                var at = head.Crown(i % 10 / 18f, -10 - i / 10 * 17 + i % 2 * 8);
                brush.Dot(at.X, at.Y, 3.2f, 3.2f, Palette.Mix(accent, Palette.Paper, 0.75f), 0.2f);
            }
        });
        brush.Trace(Palette.BurntInk.Thin(0.8f), 2.6f, 0.1f, 0.1f, opening);
        brush.Trace(Palette.BurntInk.Thin(0.8f), 2.8f, 0.1f, 0.1f, outside);
        // The two mirrored ends of the knot come last, to cover the place below the chin where the
        // outlines meet.
        foreach (int side in (int[])[-1, 1])
            Cloth(accent, chin + new SKPoint(0, 8), chin + new SKPoint(side * 18, 4), chin + new SKPoint(side * 34, 30),
                chin + new SKPoint(side * 20, 36), chin + new SKPoint(side * 6, 20));
    }
}
