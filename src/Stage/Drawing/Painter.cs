using Canglan.Stage.Controls;
using SkiaSharp;

namespace Canglan.Stage.Drawing;

/// <summary>
/// Draws one frame. Callers speak in logical units from the corner of the control being drawn; everything lands on whole device
/// pixels, so that kept pictures are copied, never scaled, unless a control itself is scaled at the moment.
/// </summary>
public sealed class Painter(SKCanvas canvas, float scale, KeptPictures kept)
{
    static readonly SKSamplingOptions Copied = new(SKFilterMode.Nearest);
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>For pictures that are scaled once and then kept; too slow for every frame.</summary>
    public static readonly SKSamplingOptions Prepared = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly SKPaint paint = new() { IsAntialias = true };
    SKPoint origin;
    bool scaled;

    public SKCanvas Canvas => canvas;

    /// <summary>Device pixels in one logical unit.</summary>
    public float Scale => scale;

    /// <summary>What is left of the opacity of everything above.</summary>
    public float Opacity { get; private set; } = 1;

    public void DrawTree(Node node)
    {
        if (!node.IsActive) return;
        if (node is Control control) DrawControl(control);
        else DrawChildren(node);
    }

    public void Fill(SKRect place, SKColor color)
    {
        paint.Color = Faded(color);
        canvas.DrawRect(Device(place), paint);
    }

    /// <summary>A picture that is painted once at the size that it has on the device, and from then on only copied.</summary>
    /// <param name="key">Everything that the picture depends on, apart from its size.</param>
    public void Kept(object key, SKRect place, Action<SKCanvas, SKSizeI> draw, float opacity = 1)
    {
        var device = Device(place);
        var size = new SKSizeI((int)device.Width, (int)device.Height);
        if (size.Width <= 0 || size.Height <= 0) return;
        Copy(kept.Get(key, size, draw), device, opacity);
    }

    /// <summary>A picture from the resources, scaled once to its place.</summary>
    public void Picture(SKImage picture, SKRect place) => Kept(picture, place, (onto, size) => onto.DrawImage(picture, SKRect.Create(size), Prepared));

    /// <summary>Characters that were set for this scale. The point is one of the device.</summary>
    public void Blob(SKTextBlob blob, SKPoint device, SKColor color)
    {
        paint.Color = Faded(color);
        canvas.DrawText(blob, device.X, device.Y, paint);
    }

    public void Clip(SKRect place) => canvas.ClipRect(Device(place));

    /// <summary>The place on the device, on whole pixels.</summary>
    public SKRect Device(SKRect place)
    {
        var corner = Device(place.Location);
        var end = Device(new SKPoint(place.Right, place.Bottom));
        return new(corner.X, corner.Y, end.X, end.Y);
    }

    public SKPoint Device(SKPoint point) =>
        new(MathF.Round((origin.X + point.X) * scale), MathF.Round((origin.Y + point.Y) * scale));

    public SKColor Faded(SKColor color) => Opacity >= 1 ? color : color.WithAlpha((byte)(color.Alpha * Opacity));

    void Copy(SKImage picture, SKRect device, float opacity)
    {
        paint.Color = SKColors.White.WithAlpha((byte)(255 * Opacity * opacity));
        if (scaled) canvas.DrawImage(picture, device, Smooth, paint);
        else canvas.DrawImage(picture, device.Left, device.Top, Copied, paint);
    }

    void DrawControl(Control control)
    {
        var opacity = Opacity * Math.Clamp(control.Opacity, 0, 1);
        if (opacity <= 0.002f) return;
        var (outerOrigin, outerOpacity, outerScaled) = (origin, Opacity, scaled);
        Opacity = opacity;
        origin += control.Bounds.Location + control.Offset;
        var save = control is IClipsContent || control.Scale != 1 ? canvas.Save() : -1;
        if (control.Scale != 1)
        {
            scaled = true;
            var centre = Device(new SKPoint(control.Size.Width / 2, control.Size.Height / 2));
            canvas.Scale(control.Scale, control.Scale, centre.X, centre.Y);
        }
        if (control is IClipsContent) Clip(SKRect.Create(control.Size));
        control.Draw(this);
        var corner = origin;
        origin += control.ContentOffset;
        DrawChildren(control);
        origin = corner;
        control.DrawOver(this);
        if (save >= 0) canvas.RestoreToCount(save);
        (origin, Opacity, scaled) = (outerOrigin, outerOpacity, outerScaled);
    }

    void DrawChildren(Node node)
    {
        foreach (var child in node.Children) DrawTree(child);
    }
}
