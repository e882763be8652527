using SkiaSharp;

namespace Canglan.Stage.Drawing;

/// <summary>The pictures of the content folder by their path without its ending. Each is read once; a missing one is logged once.</summary>
public sealed class PictureFiles(string folder, Log log) : IDisposable
{
    readonly Dictionary<string, SKImage?> known = [];

    public SKImage? Get(string name)
    {
        if (known.TryGetValue(name, out var picture)) return picture;
        var path = Path.Combine(folder, name + ".webp");
        picture = File.Exists(path) ? Read(path) : null;
        if (picture == null) log.Warning($"The picture {name} is missing.");
        return known[name] = picture;
    }

    public void Dispose()
    {
        foreach (var picture in known.Values) picture?.Dispose();
    }

    static SKImage? Read(string path)
    {
        using var data = SKData.Create(path);
        using var packed = SKImage.FromEncodedData(data);
        return packed?.ToRasterImage(ensurePixelData: true);
    }
}
