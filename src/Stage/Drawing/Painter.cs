using Canglan.Stage.World;

namespace Canglan.Stage.Drawing;

/// <summary>
/// Draws one frame. Callers speak in logical units from the corner of the control being drawn; everything lands on whole device
/// pixels, so that kept pictures are copied, never scaled, unless a control itself is scaled at the moment.
/// </summary>
public sealed class Painter(SKCanvas canvas, float scale, KeptPictures kept) : IDisposable
{
    static readonly SKSamplingOptions Copied = new(SKFilterMode.Nearest);
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>Light characters on dark look that much heavier than dark ones on light.</summary>
    const float LightInk = 0.2f;

    /// <summary>Strokes and shadows reach at most that far beyond what they belong to.</summary>
    const float Reach = 80;

    readonly SKPaint pen = new() { IsAntialias = true };
    SKPoint origin;
    bool isNight;

    /// What can be seen of the nearest control that clips, and a little more.
    SKRect view;

    /// <summary>For what is scaled once and then kept; too slow for every frame.</summary>
    public static readonly SKSamplingOptions Prepared = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public SKCanvas Canvas => canvas;

    /// <summary>Device pixels in one logical unit.</summary>
    public float Scale => scale;

    /// <summary>What is left of the opacity of everything above.</summary>
    public float Opacity { get; private set; } = 1;

    /// <summary>The colour as it is now: over the dark map, ink and paper change places.</summary>
    public SKColor Tone(SKColor color) => isNight ? Tones.AtNight(color) : color;

    public void DrawTree(Node node)
    {
        if (!node.IsActive) return;
        if (node is Control control) DrawControl(control);
        else DrawChildren(node);
    }

    /// <summary>Without what is around it, where it stands on the screen.</summary>
    public void DrawAlone(Control control)
    {
        origin = control.ScreenBounds().Location - control.Bounds.Location - control.Offset;
        DrawControl(control);
    }

    public void Fill(SKRect place, SKColor color)
    {
        pen.Color = Faded(Tone(color));
        canvas.DrawRect(Device(place), pen);
    }

    /// <summary>A picture that is painted once at the size that it has on the device, and from then on only copied.</summary>
    /// <param name="key">Everything that the picture depends on, apart from its size.</param>
    /// <param name="share">Below 1 the whole picture is squeezed into that share of the width.</param>
    public void Kept(object key, SKRect place, Action<SKCanvas, SKSizeI> draw, float opacity = 1, float share = 1) =>
        Kept(key, place, size => KeptPictures.Paint(size, draw), opacity, share);

    public void Kept(object key, SKRect place, Func<SKSizeI, SKImage> paint, float opacity = 1, float share = 1)
    {
        var device = Device(place);
        var size = new SKSizeI((int)device.Width, (int)device.Height);
        if (size.Width <= 0 || size.Height <= 0 || canvas.QuickReject(device)) return;
        var picture = kept.Get(key, size, paint);
        pen.Color = SKColors.White.WithAlpha((byte)(255 * Opacity * opacity));
        if (share == 1) canvas.DrawImage(picture, device.Left, device.Top, Copied, pen);
        else canvas.DrawImage(picture, SKRect.Create(device.Left, device.Top, device.Width * share, device.Height), Smooth, pen);
    }

    /// <summary>The same for large pictures, which a worker paints. False while it does.</summary>
    public bool KeptSoon(object key, SKRect place, Action<SKCanvas, SKSizeI> draw)
    {
        var device = Device(place);
        var size = new SKSizeI((int)device.Width, (int)device.Height);
        if (kept.GetSoon(key, size, room => KeptPictures.Paint(room, draw)) is not { } picture) return false;
        pen.Color = SKColors.White.WithAlpha((byte)(255 * Opacity));
        canvas.DrawImage(picture, device.Left, device.Top, Copied, pen);
        return true;
    }

    /// <summary>Characters that were set for this screen. The point is one of the device.</summary>
    public void Write(Writing writing, SKPoint device, SKColor color)
    {
        pen.Color = Faded(Tone(writing.Color ?? color));
        var isLight = pen.Color.Green > 160;
        var weight = writing.Weight - (isLight ? LightInk : 0);
        if (weight > 0)
        {
            var fuller = isLight ? null : FullerInk.Of(weight, pen.Color);
            if (fuller == null) (pen.Style, pen.StrokeWidth) = (SKPaintStyle.StrokeAndFill, weight);
            else pen.MaskFilter = fuller;
        }
        canvas.DrawText(writing.Blob, device.X, device.Y, pen);
        if (weight > 0) (pen.Style, pen.MaskFilter) = (SKPaintStyle.Fill, null);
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

    public void Dispose() => pen.Dispose();

    void DrawControl(Control control)
    {
        var opacity = Opacity * Math.Clamp(control.Opacity, 0, 1);
        if (opacity <= 0.002f) return;
        var (outerOrigin, outerOpacity, outerNight) = (origin, Opacity, isNight);
        Opacity = opacity;
        isNight |= control.IsNight;
        origin += control.Bounds.Location + Whole(control.Offset);
        var save = control is IClipsContent || control.Scale != 1 ? canvas.Save() : -1;
        if (control.Scale != 1) ScaleLayer(control);
        var clip = control as IClipsContent;
        var seen = SKRect.Inflate(SKRect.Create(control.Size), clip?.Overhang ?? 0, 0);
        if (clip != null) Clip(seen);
        Draw(control, isOver: false);
        if (clip != null) DrawFading(control, seen, clip.Fading);
        else DrawContent(control);
        Draw(control, isOver: true);
        if (save >= 0) canvas.RestoreToCount(save);
        (origin, Opacity, isNight) = (outerOrigin, outerOpacity, outerNight);
    }

    /// <summary>What follows is painted as it is and resized as one picture: new character sizes each frame are slow.</summary>
    void ScaleLayer(Control control)
    {
        var centre = Device(new SKPoint(control.Size.Width / 2, control.Size.Height / 2));
        var matrix = SKMatrix.CreateScale(control.Scale, control.Scale, centre.X, centre.Y);
        using var resize = SKImageFilter.CreateMatrix(matrix, Smooth);
        using var layer = new SKPaint { ImageFilter = resize };
        canvas.SaveLayer(Device(SKRect.Inflate(SKRect.Create(control.Size), Reach, Reach)), layer);
    }

    /// <summary>A control that fails to paint itself is told of once, and from then on stays unpainted.</summary>
    void Draw(Control control, bool isOver)
    {
        if (control.IsBroken) return;
        try
        {
            if (isOver) control.DrawOver(this);
            else control.Draw(this);
        }
        catch (Exception exception)
        {
            control.IsBroken = true;
            Host.Current.Loop.Report(exception);
        }
    }

    void DrawContent(Control control)
    {
        var (corner, outerView) = (origin, view);
        if (control is IClipsContent) view = SKRect.Inflate(SKRect.Create(origin, control.Size), Reach, Reach);
        origin += Whole(control.ContentOffset);
        if (control is IClipsContent or WorldGroup) DrawSeen(control);
        else DrawChildren(control);
        (origin, view) = (corner, outerView);
    }

    /// <summary>Only the strips that fade need a layer of their own.</summary>
    void DrawFading(Control control, SKRect seen, (float Left, float Top, float Right, float Bottom) fading)
    {
        var whole = new SKRect(seen.Left + fading.Left, seen.Top + fading.Top, seen.Right - fading.Right, seen.Bottom - fading.Bottom);
        canvas.Save();
        Clip(whole);
        DrawContent(control);
        canvas.Restore();
        DrawStrip(control, seen with { Right = whole.Left }, new(1, 0));
        DrawStrip(control, seen with { Bottom = whole.Top }, new(0, 1));
        DrawStrip(control, seen with { Left = whole.Right }, new(-1, 0));
        DrawStrip(control, seen with { Top = whole.Bottom }, new(0, -1));
    }

    /// <param name="inwards">Where the content grows clear.</param>
    void DrawStrip(Control control, SKRect strip, SKPoint inwards)
    {
        var place = Device(strip);
        if (place.Width < 1 || place.Height < 1) return;
        var (x, y) = (inwards.X * place.Width / 2, inwards.Y * place.Height / 2);
        canvas.SaveLayer(place, null);
        canvas.ClipRect(place);
        DrawContent(control);
        using var clearing = SKShader.CreateLinearGradient(
            new(place.MidX - x, place.MidY - y), new(place.MidX + x, place.MidY + y),
            [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp);
        using var fade = new SKPaint { Shader = clearing, BlendMode = SKBlendMode.DstIn };
        canvas.DrawRect(place, fade);
        canvas.Restore();
    }

    void DrawChildren(Node node)
    {
        var first = Hiding.FirstSeen(node);
        if (first > 0) DrawUnseen(node, first);
        for (var i = first; i < node.Children.Count; i++) DrawTree(node.Children[i]);
    }

    /// What it needs is made all the same, and stays: it must be there as soon as it can be seen again.
    void DrawUnseen(Node node, int count)
    {
        var (seen, size) = (canvas, Host.Current.Screen.Pixels);
        using var nowhere = new SKNoDrawCanvas(size.Width, size.Height);
        canvas = nowhere;
        for (var i = 0; i < count; i++) DrawTree(node.Children[i]);
        canvas = seen;
    }

    /// <summary>Leaves out what has been scrolled away.</summary>
    void DrawSeen(Control parent)
    {
        foreach (var child in parent.Children)
        {
            if (child is Control control)
            {
                var place = control.Bounds;
                place.Offset(origin + control.Offset);
                if (!place.IntersectsWithInclusive(view)) continue;
            }
            DrawTree(child);
        }
    }

    /// <summary>Moved by whole pixels, everything keeps the size at which it was painted.</summary>
    SKPoint Whole(SKPoint way) => new(MathF.Round(way.X * scale) / scale, MathF.Round(way.Y * scale) / scale);
}
