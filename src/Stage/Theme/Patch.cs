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
        Band = new("band"),
        BroadWash = new("wash1"),
        Wash = new("wash2"),
        Seal = new("seal"),
        Frame = new("sealframe"),
        Block = new("block");

    /// <summary>Stretched over the place.</summary>
    /// <param name="share">Below 1 the whole stroke is shorter: so a bar always ends as a brush does.</param>
    public void Draw(Painter painter, SKRect place, SKColor color, float opacity = 1, float share = 1)
    {
        var tone = painter.Tone(color);
        painter.Kept((this, tone), place, (canvas, size) =>
        {
            using var paint = new SKPaint { Color = tone };
            canvas.DrawImage(Host.Current.Kept.Get(this, size, Resize), 0, 0, SKSamplingOptions.Default, paint);
        }, opacity, share);
    }

    /// <summary>Its corners keep their shape, and the rest stretches between them.</summary>
    /// <param name="corner">How much of the mask is corner, in its own pixels.</param>
    /// <param name="border">How large a corner is drawn.</param>
    public void DrawFramed(Painter painter, SKRect place, SKColor color, int corner, float border, float opacity = 1)
    {
        var tone = painter.Tone(color);
        painter.Kept((this, tone, border), place, (canvas, size) =>
        {
            if (Mask is not { } mask) return;
            using var tint = SKColorFilter.CreateBlendMode(tone, SKBlendMode.SrcIn);
            using var paint = new SKPaint { ColorFilter = tint };
            var scale = border * painter.Scale / corner;
            canvas.Scale(scale);
            var middle = new SKRectI(corner, corner, mask.Width - corner, mask.Height - corner);
            var whole = SKRect.Create(size.Width / scale, size.Height / scale);
            canvas.DrawImageNinePatch(mask, middle, whole, SKFilterMode.Linear, paint);
        }, opacity);
    }

    SKImage? Mask => Host.Current.Resources.Sprite("kit/" + name)?.LoadNow();

    /// Most of the work, and the same for all colours.
    SKImage Resize(SKSizeI size)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(bitmap))
            if (Mask is { } mask) canvas.DrawResized(mask, SKRect.Create(size));
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }
}
