/*
 * Draws the still part of the fan, by day or by night, in units of its own that Paint scales to
 * the canvas. All shapes are built from At, which turns a rib number and a distance from Pivot
 * into a point. The order of painting matters: the ribs come first so that the silk covers their
 * upper ends, then hills, folds and rim go on top.
 */
namespace Canglan.Game.GameFlow;

/// <summary>A quarter of an open fan: wooden ribs, and a leaf of silk with hills on it.</summary>
static class FanPainter
{
    public const float Side = 176, Margin = 14, Radius = Side - 18;

    const int Ribs = 15;
    const float Inner = Radius * 0.42f;

    public static readonly SKPoint Pivot = new(Side - 8, Side - 8);

    public static void Paint(SKCanvas canvas, SKSizeI size, bool isNight)
    {
        // The canvas stands for the side and both margins, 204 units; one 408 pixels wide is
        // scaled by 2.
        canvas.Scale(size.Width / (Side + 2 * Margin));
        canvas.Translate(Margin, Margin);
        var brush = new Brush(canvas, seed: 5);
        for (var i = 1; i < Ribs; i++) brush.Rule(Palette.Ochre, 3.4f, At(i, 6), At(i, Inner + 4));
        foreach (var i in (int[])[0, Ribs]) brush.Rule(Palette.ThickInk, 6.5f, At(i, 4), At(i, Radius + 3));

        // The rim steps out by 2 and in by 3 from rib to rib, which gives the folded edge.
        SKPoint[] rim = [.. Enumerable.Range(0, Ribs + 1).Select(i => At(i, Radius + (i % 2 == 0 ? 2 : -3)))];
        // Runs from the last rib back to the first, so that a rim followed by it goes round the
        // leaf without crossing itself.
        SKPoint[] root = [.. Enumerable.Range(0, Ribs + 1).Select(i => At(Ribs - i, Inner))];
        var silk = isNight ? new SKColor(0x33, 0x46, 0x5A) : new SKColor(0xF3, 0xE9, 0xD3);
        var hills = isNight ? new SKColor(0x1F, 0x2C, 0x3A) : new SKColor(0x9D, 0xB0, 0xA4);
        Fill(canvas, [.. rim, .. root], silk);
        // Three points for each gap between ribs: i / 3 goes from 0 to 15 while i / 45 goes from 0
        // to 1.
        Fill(canvas, [.. Enumerable.Range(0, 46).Select(i => At(i / 3f, Inner + Hill(i / 45f))), .. root], hills.Thin(0.75f));

        var fold = isNight ? Palette.ClearInk : Palette.HeavyInk;
        for (var i = 1; i < Ribs; i++) brush.Rule(fold.Thin(i % 2 == 0 ? 0.2f : 0.4f), 1.6f, At(i, Inner), At(i, Radius - 2));
        for (var i = 0; i < Ribs; i++) brush.Rule(Palette.ThickInk, 3, rim[i], rim[i + 1]);
    }

    /// <summary>A point on a rib; the first lies flat at the left, the last stands upright.</summary>
    static SKPoint At(float rib, float distance)
    {
        // Rib 0 has the angle π and points left; rib 15 has 1.5π, where the sine is -1, which is
        // up since y grows downwards.
        var (sin, cos) = MathF.SinCos(MathF.PI * (1 + 0.5f * rib / Ribs));
        return new(Pivot.X + distance * cos, Pivot.Y + distance * sin);
    }

    /// <summary>
    /// Stays between 0.07 and 0.27 of the radius. Added to Inner, that is at most 0.69, so the
    /// hills keep below the rim.
    /// </summary>
    static float Hill(float along) => Radius * (0.17f + 0.07f * MathF.Sin(along * 9.5f) + 0.03f * MathF.Sin(along * 23));

    static void Fill(SKCanvas canvas, SKPoint[] corners, SKColor color)
    {
        using var path = new SKPathBuilder();
        path.Polygon(corners);
        using var shape = path.Detach();
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawPath(shape, paint);
    }

    static void Rule(this Brush brush, SKColor color, float width, SKPoint from, SKPoint to) =>
        brush.Rule(color, width, from.X, from.Y, to.X, to.Y);
}
