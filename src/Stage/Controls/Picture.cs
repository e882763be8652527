namespace Canglan.Stage.Controls;

public enum PictureFit { Inside, Cover, Stretch }

/// <summary>A picture, scaled once to its place. A sprite may still be on its way: its place is kept for it.</summary>
public class Picture : Control
{
    static readonly float[] Pale =
    [
        0.45f, 0.5f, 0.05f, 0, 0,
        0.15f, 0.8f, 0.05f, 0, 0,
        0.15f, 0.5f, 0.35f, 0, 0,
        0, 0, 0, 0.55f, 0,
    ];

    public Picture(Sprite? sprite = null) => Sprite = sprite;

    public Picture(SKImage? image) => Image = image;

    /// <summary>By its name in the content, such as "icons/sword-iron".</summary>
    public Picture(string name) : this(Host.Current.Resources.Sprite(name)) { }

    public Sprite? Sprite { get; set => Set(ref field, value); }

    /// <summary>A picture that was made just now; it goes before the sprite.</summary>
    public SKImage? Image { get; set => Set(ref field, value); }

    public PictureFit Fit { get; set; }

    /// <summary>Paints only its shape, in this colour.</summary>
    public SKColor? Tint { get; set; }

    public bool IsMirrored { get; set; }

    /// <summary>Degrees that it leans to the left.</summary>
    public float Tilt { get; set; }

    /// <summary>Almost without colour, as what isn't chosen.</summary>
    public bool IsPale { get; set; }

    protected override SKSize MeasureContent(SKSize room) =>
        Image is { } image ? new(image.Width, image.Height) : Sprite?.Size ?? default;

    protected internal override void Draw(Painter painter)
    {
        if ((Image ?? Sprite?.Picture) is not { } image) return;
        var place = SKRect.Create(Size);
        if (Fit == PictureFit.Inside) place = place.AspectFit(new(image.Width, image.Height));
        var tint = Tint is { } color ? painter.Tone(color) : default(SKColor?);
        var key = (Image ?? (object)Sprite!, Fit, tint, IsMirrored, Tilt, IsPale);
        painter.Kept(key, place, (canvas, size) => Paint(canvas, size, image, tint));
    }

    void Paint(SKCanvas canvas, SKSizeI size, SKImage image, SKColor? tint)
    {
        var place = SKRect.Create(size);
        if (Fit == PictureFit.Cover) place = place.AspectFill(new(image.Width, image.Height));
        if (Tilt != 0) canvas.RotateDegrees(-Tilt, size.Width / 2f, size.Height / 2f);
        if (IsMirrored) canvas.Scale(-1, 1, size.Width / 2f, 0);
        using var filter = tint is { } color ? SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn)
            : IsPale ? SKColorFilter.CreateColorMatrix(Pale) : null;
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.DrawResized(image, place, paint);
    }
}
