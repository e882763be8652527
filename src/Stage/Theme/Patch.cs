using Canglan.Stage.Drawing;
using SkiaSharp;

namespace Canglan.Stage.Theme;

/// <summary>One painted stroke, seal or wash of the kit: a white mask that takes its colour when it is drawn.</summary>
public sealed class Patch(string name)
{
    public static readonly Patch
        Stroke = new("stroke1"),
        StrongStroke = new("stroke2"),
        DryStroke = new("stroke3"),
        Line = new("line"),
        Bar = new("bar"),
        Ring = new("ring"),
        Wash = new("wash2"),
        Seal = new("seal"),
        Frame = new("sealframe"),
        Block = new("block");

    /// <summary>Stretched over the place; painted once for each colour and size.</summary>
    public void Draw(Painter painter, SKRect place, SKColor color, float opacity = 1) =>
        painter.Kept((this, color), place, (canvas, size) => Paint(canvas, SKRect.Create(size), color), opacity);

    void Paint(SKCanvas canvas, SKRect place, SKColor color)
    {
        if (Host.Current.Resources.Sprite("kit/" + name)?.Now() is not { } mask) return;
        using var tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = tint };
        canvas.DrawImage(mask, place, Painter.Prepared, paint);
    }
}
