/*
 * Letters a picture: Draw sets one horizontally centred line of text in the shared typeface, and
 * Seal paints a small square and has Draw put its text on it.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>Calligraphy and seals.</summary>
static class Writing
{
    static readonly SKTypeface Title = SKTypeface.FromFile(Path.Combine(Repository.Content, "fonts", "MaShanZheng.ttf"));

    public static void Draw(SKCanvas canvas, string text, float x, float baseline, float size, SKColor color)
    {
        using var font = new SKFont(Title, size) { Edging = SKFontEdging.Antialias };
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawText(text, x, baseline, SKTextAlign.Center, font, paint);
    }

    /// <summary>A small square seal: two white characters in cinnabar, one below the other.</summary>
    public static void Seal(Brush b, float x, float y, float size, string text)
    {
        using var square = Curves.Box(x - size / 2, y - size / 2, x + size / 2, y + size / 2);
        b.Wash(square, Cinnabar.Thin(0.92f), 0.25f);
        // The first char goes above and the rest below, so text needs at least one char; with size
        // 100 the baselines lie 6 above and 42 below the centre.
        Draw(b.Canvas, text[..1], x, y - size * 0.06f, size * 0.48f, Paper);
        Draw(b.Canvas, text[1..], x, y + size * 0.42f, size * 0.48f, Paper);
    }
}
