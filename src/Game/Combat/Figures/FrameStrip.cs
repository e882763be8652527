namespace Canglan.Game.Combat;

/// <summary>A painted moment; the corner is where it lies from the point that it was painted around, in device pixels.</summary>
public readonly record struct PaintedFrame(SKImage Picture, SKPointI Corner);

/// <summary>
/// The moments of one movement. A worker paints them with <see cref="PaintAll"/> before the movement is shown, since one frame takes
/// some 20 ms.
/// </summary>
public sealed class FrameStrip : IDisposable
{
    readonly Lazy<PaintedFrame>[] frames;
    readonly SKRect room;
    readonly float scale;
    readonly bool mirrored;
    readonly Action<SKCanvas, float> paint;
    volatile bool isDisposed;

    /// <param name="room">Nothing is painted outside, in units around the movement's own point.</param>
    /// <param name="paint">Gets the canvas and the share of the movement that has passed.</param>
    public FrameStrip(int count, float seconds, SKRect room, float scale, bool mirrored, Action<SKCanvas, float> paint)
    {
        (Seconds, this.room, this.scale, this.mirrored, this.paint) = (seconds, room, scale, mirrored, paint);
        frames = [.. Enumerable.Range(0, count).Select(i => new Lazy<PaintedFrame>(() => Paint(i / (float)count)))];
    }

    public float Seconds { get; }

    public bool IsPainted => frames.All(frame => frame.IsValueCreated);

    /// <summary>
    /// The frame at a time since the start, or null while a worker is still painting it. A movement that is over holds its last
    /// frame, unless it repeats.
    /// </summary>
    public PaintedFrame? At(float time, bool repeats = false)
    {
        int i = (int)(time / Seconds * frames.Length);
        var frame = frames[repeats ? i % frames.Length : Math.Clamp(i, 0, frames.Length - 1)];
        return frame.IsValueCreated ? frame.Value : null;
    }

    public void PaintAll()
    {
        foreach (var frame in frames)
            if (!isDisposed)
                _ = frame.Value;
    }

    public void Dispose()
    {
        isDisposed = true;
        foreach (var frame in frames.Where(frame => frame.IsValueCreated)) frame.Value.Picture.Dispose();
    }

    PaintedFrame Paint(float passed)
    {
        int left = (int)(room.Left * scale), top = (int)(room.Top * scale);
        var info = new SKImageInfo((int)(room.Width * scale), (int)(room.Height * scale), SKColorType.Bgra8888,
            SKAlphaType.Premul);
        using var whole = new SKBitmap(info);
        using (var canvas = new SKCanvas(whole))
        {
            if (mirrored) canvas.Scale(-1, 1, info.Width / 2f, 0);
            canvas.Translate(-left, -top);
            canvas.Scale(scale);
            paint(canvas, passed);
        }
        var used = Used(whole);
        using var part = new SKBitmap(info.WithSize(used.Width, used.Height));     // a mere subset would keep the whole rows
        using (var pixels = whole.PeekPixels()) pixels.ReadPixels(part.Info, part.GetPixels(), part.RowBytes, used.Left, used.Top);
        part.SetImmutable();
        int corner = mirrored ? -left - info.Width + used.Left : left + used.Left;
        return new(SKImage.FromBitmap(part), new(corner, top + used.Top));
    }

    /// The smallest part that holds everything painted.
    static SKRectI Used(SKBitmap bitmap)
    {
        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        var used = new SKRectI(bitmap.Width, bitmap.Height, 1, 1);
        for (int y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * bitmap.Width, bitmap.Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            used = new(Math.Min(used.Left, first), Math.Min(used.Top, y), Math.Max(used.Right, row.LastIndexOfAnyExcept(0u) + 1),
                y + 1);
        }
        return used.Left < used.Right ? used : new(0, 0, 1, 1);
    }
}
