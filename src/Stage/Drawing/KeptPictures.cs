namespace Canglan.Stage.Drawing;

/// <summary>Pictures painted once at their device size. When room runs out, what wasn't shown for longest goes first.</summary>
public sealed class KeptPictures : IDisposable
{
    const long MostBytes = 192L << 20, FramesInUse = 60;

    readonly Dictionary<(object Key, SKSizeI Size), LinkedListNode<Entry>> entries = [];
    readonly HashSet<(object, SKSizeI)> coming = [];
    readonly LinkedList<Entry> byUse = new();
    long bytes, frame;

    public SKImage Get(object key, SKSizeI size, Func<SKSizeI, SKImage> paint)
    {
        if (entries.TryGetValue((key, size), out var known))
        {
            byUse.Remove(known);
            byUse.AddFirst(known);
            known.Value.LastShown = frame;
            return known.Value.Picture;
        }
        var picture = paint(size);
        entries[(key, size)] = byUse.AddFirst(new Entry((key, size), picture) { LastShown = frame });
        bytes += BytesOf(picture);
        while (bytes > MostBytes && byUse.Count > 1) Drop(byUse.Last!);
        return picture;
    }

    /// <summary>Null while a worker is painting it.</summary>
    public SKImage? GetSoon(object key, SKSizeI size, Func<SKSizeI, SKImage> paint)
    {
        if (entries.ContainsKey((key, size))) return Get(key, size, paint);
        if (coming.Add((key, size))) _ = Fetch();
        return null;

        async Task Fetch()
        {
            var picture = await Host.Current.Workers.Run("picture", () => paint(size));
            coming.Remove((key, size));
            Get(key, size, _ => picture);
        }
    }

    /// <summary>Forgets a picture that won't come again, at every size.</summary>
    public void Forget(object key)
    {
        foreach (var entry in entries.Where(entry => entry.Key.Key.Equals(key)).ToArray()) Drop(entry.Value);
    }

    internal void NextFrame() => frame++;

    /// <summary>Forgets what hasn't been shown lately, as after a scene.</summary>
    internal void ForgetUnseen()
    {
        while (byUse.Last is { } last && last.Value.LastShown < frame - FramesInUse) Drop(last);
    }

    /// <summary>Forgets all, as after a change of the window's size.</summary>
    public void Clear()
    {
        while (byUse.Last is { } last) Drop(last);
    }

    public void Dispose() => Clear();

    /// <summary>A picture in ordinary memory, drawn by hand.</summary>
    public static SKImage Paint(SKSizeI size, Action<SKCanvas, SKSizeI> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap)) draw(canvas, size);
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    void Drop(LinkedListNode<Entry> entry)
    {
        byUse.Remove(entry);
        entries.Remove(entry.Value.Key);
        bytes -= BytesOf(entry.Value.Picture);
        entry.Value.Picture.Dispose();
    }

    static long BytesOf(SKImage picture) => (long)picture.Info.BytesPerPixel * picture.Width * picture.Height;

    sealed record Entry((object, SKSizeI) Key, SKImage Picture)
    {
        public long LastShown { get; set; }
    }
}
