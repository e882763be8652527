/*
 * Fills its area with a picture of a pond tinted to night and a rope across the top, or with a
 * plain dark colour when there is no picture. Paint lays down picture, tint and rope in that
 * order, so the rope keeps its own colour.
 */
namespace Canglan.Game.Online;

/// <summary>The lotus pond after dark, and the rope that the lanterns hang from.</summary>
public sealed class NightPond : Veil
{
    static readonly SKColor[] dusk = [new(0x1C, 0x29, 0x40), new(0x33, 0x47, 0x6A), new(0x24, 0x36, 0x52)];
    static readonly SKColor rope = new(0x14, 0x18, 0x1C);

    readonly Sprite pond = Host.Current.Resources.Sprite("scenes/loading-lotus")!;

    protected override void Draw(Painter painter)
    {
        if (pond.Picture is { } image)
            painter.Kept(typeof(NightPond), SKRect.Create(Size), (canvas, size) => Paint(canvas, SKRect.Create(size), image));
        else painter.Fill(SKRect.Create(Size), dusk[0]);
    }

    static void Paint(SKCanvas canvas, SKRect place, SKImage image)
    {
        canvas.DrawResized(image, place.AspectFill(new(image.Width, image.Height)));
        using var evening = SKShader.CreateLinearGradient(new(0, 0), new(0, place.Height), dusk, [0, 0.62f, 1], SKShaderTileMode.Clamp);
        // Multiply darkens the picture and keeps its detail, where normal blending would cover it.
        using var shade = new SKPaint { Shader = evening, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(place, shade);

        canvas.Scale(place.Height / 1080);
        // In the scaled space the height is 1080 and the width follows the proportions: 1280 by
        // 720 gives 1920.
        var width = place.Width * 1080 / place.Height;
        using var line = new SKPaint { Color = rope, IsStroke = true, StrokeWidth = 6, IsAntialias = true };
        // The ends lie ten units outside the picture, out of sight. The curve goes halfway to its
        // control point, so the rope hangs at 190 in the middle.
        using var path = SKPath.ParseSvgPathData(FormattableString.Invariant($"M-10 130Q{width / 2} 250 {width + 10} 130"));
        canvas.DrawPath(path, line);
    }
}
