/*
 * Draws a round button with a cross, which inherits its clicking from Clickable. Ring and cross
 * both take their colour from IsLit, so they change together on hover or focus.
 */
using Canglan.Stage.Drawing;
using Canglan.Stage.Painting;
using Canglan.Stage.Theme;
using SkiaSharp;

namespace Canglan.Stage.Controls;

/// <summary>A cross in a brushed ring.</summary>
public class CloseButton : Clickable
{
    const float Side = 52;

    public CloseButton(Action? click = null) : base(click) => (Width, Height) = (Side, Side);

    public override string Label => "关闭";

    protected internal override void Draw(Painter painter)
    {
        Patch.Ring.Draw(painter, SKRect.Create(Size), IsLit ? Palette.Cinnabar : Palette.HeavyInk);
        // IsLit belongs in the key because PaintCross chooses its colour by it.
        painter.Kept((typeof(CloseButton), IsLit), SKRect.Create(Size), PaintCross);
    }

    void PaintCross(SKCanvas canvas, SKSizeI size)
    {
        // The path is written in units of a 52-wide button; on a picture 104 pixels wide
        // everything doubles, the stroke included.
        canvas.Scale(size.Width / Side);
        using var paint = new SKPaint
        {
            IsAntialias = true, IsStroke = true, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round, Color = IsLit ? Palette.Cinnabar : Palette.ThickInk,
        };
        using var cross = SKPath.ParseSvgPathData("M17 16Q27 27 36 37M36 15Q25 27 16 36");
        canvas.DrawPath(cross, paint);
    }
}
