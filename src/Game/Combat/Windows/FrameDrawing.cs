namespace Canglan.Game.Combat;

static class FrameDrawing
{
    static readonly SKSamplingOptions copied = new(SKFilterMode.Nearest), resized = new(SKFilterMode.Linear);

    /// <summary>Draws a painted moment around a point of the control.</summary>
    /// <param name="size">Device pixels to one of the picture; at 1 it is only copied.</param>
    public static void DrawFrame(this Painter painter, PaintedFrame frame, float size, SKPoint point = default)
    {
        var corner = painter.Device(point);
        var place = SKRect.Create(corner.X + frame.Corner.X * size, corner.Y + frame.Corner.Y * size,
            frame.Picture.Width * size, frame.Picture.Height * size);
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * painter.Opacity)) };
        painter.Canvas.DrawImage(frame.Picture, place, size == 1 ? copied : resized, paint);
    }
}
