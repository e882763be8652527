/*
 * Draws the paper, its shadow and a pin for the notices in the tavern and the errands of people,
 * which add their own content on top. Paper and pin are painted through painter.Kept, each under a
 * key of its own.
 */
namespace Canglan.Game.Missions;

/// <summary>A sheet of paper, pinned to something. A click says more.</summary>
public abstract class Notice : Clickable
{
    /// <summary>
    /// Room around the paper for its shadow and for corners that the tilt pushes out: at 0.7
    /// degrees a sheet 436 wide moves its upper corners by about 2.7.
    /// </summary>
    const float Reach = 30;

    readonly float degrees;

    /// <param name="degrees">How crooked it hangs.</param>
    protected Notice(SKSize paper, float degrees) => (Width, Height, this.degrees) = (paper.Width, paper.Height, degrees);

    protected override void Draw(Painter painter)
    {
        var (paper, place) = (Size, Around(Reach, Reach));
        // The key names what the picture depends on. Anything new that Paint uses belongs in it
        // too, or differing notices would share one key.
        painter.Kept((typeof(Notice), paper, degrees), place, (canvas, size) => Paint(canvas, painter.Scale, paper));
        if (IsLit) Patch.Frame.DrawFramed(painter, Around(4, 4), Palette.Cinnabar, corner: 48, border: 18);
        var pin = SKRect.Create(Size.Width / 2 - 16, -16, 32, 32);
        painter.Kept((typeof(Notice), pin.Width), pin, (canvas, size) => PaintPin(canvas, size.Width));
    }

    void Paint(SKCanvas canvas, float scale, SKSize paper)
    {
        canvas.Scale(scale);
        canvas.Translate(Reach, Reach);
        // Turns about the middle of the upper edge, just where the pin's centre lies, so the pin
        // fits at any tilt.
        canvas.RotateDegrees(degrees, paper.Width / 2, 0);
        var place = SKRect.Create(paper);
        canvas.DrawShadow(place, 8, 8);
        using var rice = RicePaper.Shader();
        using var paint = new SKPaint { Shader = rice, IsAntialias = true };
        canvas.DrawRect(place, paint);
    }

    static void PaintPin(SKCanvas canvas, int side)
    {
        // Unlike Paint, this doesn't scale the canvas: all measures are shares of the side it is
        // given.
        using var light = SKShader.CreateRadialGradient(
            new(side * 0.42f, side * 0.36f), side * 0.4f, [new(0xE0, 0x5A, 0x48), new(0x9B, 0x22, 0x1A)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsAntialias = true };
        canvas.DrawShadow(SKRect.Create(side * 0.28f, side * 0.3f, side * 0.44f, side * 0.44f), side * 0.12f, side * 0.07f);
        canvas.DrawCircle(side / 2f, side / 2f, side * 0.32f, paint);
    }
}
