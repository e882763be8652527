/*
 * Draws a pole and a waving cloth from two vector paths, given in the 30 by 34 units of its own
 * size.
 */
namespace Canglan.Game.World;

/// <summary>The small red flag of whatever the player follows.</summary>
public sealed class FollowSign : Control
{
    const float Breadth = 30, Length = 34;

    public FollowSign() => (Width, Height) = (Breadth, Length);

    protected override void Draw(Painter painter) => painter.Kept(typeof(FollowSign), SKRect.Create(Size), (canvas, size) =>
    {
        // Only the width sets the scale, so another size has to keep the ratio of 30 to 34.
        canvas.Scale(size.Width / Breadth);
        using var pole = SKPath.ParseSvgPathData("M5 2V33");
        using var cloth = SKPath.ParseSvgPathData("M6 3Q17 8 28 8Q16 12 6 19Z");
        using var ink = new SKPaint { Color = Palette.ThickInk, IsAntialias = true, IsStroke = true, StrokeWidth = 3 };
        canvas.DrawPath(pole, ink);
        using var red = new SKPaint { Color = Palette.Cinnabar, IsAntialias = true };
        // Drawn last: the cloth begins at 6, under the stroke's edge at 6.5, and leaves no gap.
        canvas.DrawPath(cloth, red);
    });
}
