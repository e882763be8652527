using Canglan.Stage.Drawing;
using Canglan.Stage.Storage;
using SkiaSharp;

namespace Canglan.Stage.Controls;

public enum PictureFit { Inside, Cover, Stretch }

/// <summary>A picture, scaled once to its place. While it is still being loaded, its place stays empty.</summary>
public class Picture : Control
{
    public Picture(Sprite? sprite = null) => Sprite = sprite;

    /// <summary>By its path in the folder of pictures, such as "icons/sword-iron".</summary>
    public Picture(string name) : this(Host.Current.Resources.Sprite(name)) { }

    public Sprite? Sprite { get; set => Set(ref field, value); }

    public PictureFit Fit { get; set; }

    /// <summary>Paints only its shape, in this colour.</summary>
    public SKColor? Tint { get; set; }

    public bool IsMirrored { get; set; }

    protected override SKSize MeasureContent(SKSize room) => Sprite?.Size ?? default;

    protected internal override void Draw(Painter painter)
    {
        if (Sprite?.Picture is not { } picture) return;
        var place = SKRect.Create(Size);
        if (Fit == PictureFit.Inside) place = place.AspectFit(new(picture.Width, picture.Height));
        painter.Kept((picture, Fit, Tint, IsMirrored), place, (canvas, size) => Paint(canvas, size, picture));
    }

    void Paint(SKCanvas canvas, SKSizeI size, SKImage picture)
    {
        var place = SKRect.Create(size);
        if (Fit == PictureFit.Cover) place = place.AspectFill(new(picture.Width, picture.Height));
        if (IsMirrored) canvas.Scale(-1, 1, size.Width / 2f, 0);
        using var tint = Tint is { } color ? SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn) : null;
        using var paint = new SKPaint { ColorFilter = tint };
        canvas.DrawImage(picture, place, Painter.Prepared, paint);
    }
}
