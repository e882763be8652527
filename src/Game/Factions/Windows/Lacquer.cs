/*
 * Draws a board as paper tinted with lacquer, with a gold line inside its edge. Draw gives Kept an
 * area wider than the board, and its callback scales and shifts the canvas so that Paint can work
 * in the board's own units.
 */
namespace Canglan.Game.Factions;

/// <summary>A lacquered board with a gilt edge.</summary>
static class Lacquer
{
    public static readonly SKColor Gilt = new(0xF1, 0xDD, 0xAA), Wood = new(0x4A, 0x2E, 0x20), Night = new(0x2C, 0x3B, 0x46);

    const float Reach = 18, Edge = 7;

    public static void Draw(Painter painter, SKSize size, SKColor color, bool isFaded = false) =>
        painter.Kept((typeof(Lacquer), color), SKRect.Inflate(SKRect.Create(size), Reach, Reach), (canvas, _) =>
        {
            canvas.Scale(painter.Scale);
            // The area was inflated by Reach on each side, so the board's corner moves to 18, 18
            // and its shadow has room.
            canvas.Translate(Reach, Reach);
            Paint(canvas, SKRect.Create(size), color);
        }, isFaded ? 0.6f : 1);

    static void Paint(SKCanvas canvas, SKRect place, SKColor color)
    {
        canvas.DrawShadow(place, 6, 6);
        using var rice = RicePaper.Shader();
        using var grain = new SKPaint { Shader = rice };
        canvas.DrawRect(place, grain);
        // Multiply tints the paper instead of covering it, so the grain must already be drawn and
        // stays visible.
        using var lacquer = new SKPaint { Color = color, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(place, lacquer);
        using var gilt = new SKPaint { Color = Palette.Gold, IsStroke = true, StrokeWidth = 2.5f, IsAntialias = true };
        canvas.DrawRect(SKRect.Inflate(place, -Edge, -Edge), gilt);
    }
}
