using Canglan.Stage.Drawing;
using Canglan.Stage.Painting;
using Canglan.Stage.Text;
using Canglan.Stage.Theme;
using SkiaSharp;

namespace Canglan.Stage.Controls;

/// <summary>A sign in a brushed ring, such as + and − beside a number.</summary>
public class RoundButton : Clickable
{
    protected const float Side = 52;

    readonly Text sign;

    public RoundButton(string sign, Action? click = null) : base(click)
    {
        (Width, Height, Along) = (Side, Side, Align.Centre);
        Add(this.sign = new(sign, TextStyle.Lead));
    }

    public override string Label => sign.Label;

    protected internal override void Draw(Painter painter)
    {
        var color = !IsEnabled ? Palette.ClearInk : IsLit ? Palette.Cinnabar : Palette.HeavyInk;
        sign.Color = color;
        Patch.Ring.Draw(painter, SKRect.Create(Size), color);
    }
}

/// <summary>The cross at the upper right of whatever can be closed.</summary>
public class CloseButton(Action? click = null) : RoundButton("", click)
{
    public override string Label => "关闭";

    protected internal override void Draw(Painter painter)
    {
        base.Draw(painter);
        var color = painter.Tone(IsLit ? Palette.Cinnabar : Palette.ThickInk);
        painter.Kept((typeof(CloseButton), color), SKRect.Create(Size), (canvas, size) =>
        {
            canvas.Scale(size.Width / Side);
            using var paint = new SKPaint
            {
                IsAntialias = true, IsStroke = true, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round, Color = color,
            };
            using var cross = SKPath.ParseSvgPathData("M17 16Q27 27 36 37M36 15Q25 27 16 36");
            canvas.DrawPath(cross, paint);
        });
    }
}
