/*
 * Draws a small curved stroke whose path is laid out for a width of 44 and scaled to the
 * control's, so at a width of 88 it doubles.
 */
namespace Canglan.Game.Interaction;

/// <summary>The red stroke that asks for a click.</summary>
public sealed class GoOnMark : Control
{
    public GoOnMark() => (Width, Height) = (44, 34);

    protected override void Draw(Painter painter) => painter.Kept(typeof(GoOnMark), SKRect.Create(Size), (canvas, size) =>
    {
        canvas.Scale(size.Width / 44f);
        using var stroke = SKPath.ParseSvgPathData("M6 6Q22 14 38 6Q32 24 22 30Q12 24 6 6Z");
        using var paint = new SKPaint { Color = Palette.Cinnabar, IsAntialias = true };
        canvas.DrawPath(stroke, paint);
    });
}
