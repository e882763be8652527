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

    /// <summary>Over a picture it lies on paper, so that it can be seen.</summary>
    public bool HasGround { get; init; }

    public override string Label => sign.Label;

    protected internal override void Draw(Painter painter)
    {
        if (HasGround) painter.Kept(typeof(RoundButton), SKRect.Create(Size), PaintGround);
        var color = !IsEnabled ? Palette.ClearInk : IsLit ? Palette.Cinnabar : Palette.HeavyInk;
        sign.Color = color;
        Patch.Ring.Draw(painter, SKRect.Create(Size), color);
    }

    static void PaintGround(SKCanvas canvas, SKSizeI size)
    {
        using var paint = new SKPaint { Color = Palette.Paper, IsAntialias = true };
        canvas.DrawCircle(size.Width / 2f, size.Height / 2f, size.Width * 0.47f, paint);
    }
}

/// <summary>The cross at the upper right corner of whatever can be closed.</summary>
public class CloseButton : StrokedButton
{
    public CloseButton(Action? click = null) : base("关闭", "M17 16Q27 27 36 37M36 15Q25 27 16 36", click) =>
        (Right, Top, IgnoresLayout) = (20, 16, true);
}

/// <summary>To the one before, or to the next.</summary>
public class ArrowButton(bool isBack, Action? click = null) : StrokedButton(
    isBack ? "上一个" : "下一个", isBack ? "M30 15Q22 21 18 25Q23 30 30 36" : "M22 15Q30 21 34 25Q29 30 22 36", click);

/// <summary>A ring with a few strokes of the brush in it.</summary>
public abstract class StrokedButton(string label, string strokes, Action? click) : RoundButton("", click)
{
    public override string Label => label;

    protected internal override void Draw(Painter painter)
    {
        base.Draw(painter);
        var color = painter.Tone(!IsEnabled ? Palette.ClearInk : IsLit ? Palette.Cinnabar : Palette.ThickInk);
        painter.Kept((strokes, color), SKRect.Create(Size), (canvas, size) =>
        {
            canvas.Scale(size.Width / Side);
            using var paint = new SKPaint
            {
                IsAntialias = true, IsStroke = true, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round, Color = color,
            };
            using var path = SKPath.ParseSvgPathData(strokes);
            canvas.DrawPath(path, paint);
        });
    }
}
