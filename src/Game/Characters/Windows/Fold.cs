/*
 * Paints a soft upright shadow, darkest along the middle and fading to nothing at each edge, and
 * has the painter keep the picture under this type as its key.
 */
namespace Canglan.Game.Characters;

/// <summary>The shadow where two pages of an open book meet.</summary>
public sealed class Fold : Control
{
    protected override void Draw(Painter painter) => painter.Kept(typeof(Fold), SKRect.Create(Size), (canvas, size) =>
    {
        SKColor none = Palette.HeavyInk.WithAlpha(0), shade = Palette.HeavyInk.WithAlpha(0x30);
        using var across = SKShader.CreateLinearGradient(
            default, new(size.Width, 0), [none, shade, none], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        using var along = SKShader.CreateLinearGradient(
            default, new(0, size.Height), [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent],
            [0, 0.06f, 0.94f, 1], SKShaderTileMode.Clamp);
        // DstIn keeps the colour of the first gradient and multiplies it by the alpha of the
        // second, so the shade is full from 6% to 94% of the height.
        using var both = SKShader.CreateCompose(across, along, SKBlendMode.DstIn);
        using var paint = new SKPaint { Shader = both };
        canvas.DrawPaint(paint);
    });
}
