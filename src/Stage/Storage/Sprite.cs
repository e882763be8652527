using SkiaSharp;

namespace Canglan.Stage.Storage;

/// <summary>A picture by name. It is decoded on a worker when it is first wanted; until then it draws nothing.</summary>
public sealed class Sprite
{
    readonly string path;
    readonly Host host;
    SKSizeI? size;
    SKImage? picture;
    Task<SKImage?>? loading;

    internal Sprite(string name, string path, Host host) => (Name, this.path, this.host) = (name, path, host);

    public string Name { get; }

    /// <summary>Its size in the file, known before it is loaded.</summary>
    public SKSizeI Size => size ??= ReadSize();

    /// <summary>Null until it is there; asking for it sends for it.</summary>
    public SKImage? Picture
    {
        get
        {
            if (loading == null) _ = Load();
            return picture;
        }
    }

    /// <summary>Sends for it, once. A file that is no picture gives null.</summary>
    public Task<SKImage?> Load() => loading ??= Fetch();

    /// <summary>Reads it here and now: for the small ones without which nothing can be drawn.</summary>
    public SKImage? LoadNow() => picture ??= Decode();

    public override string ToString() => Name;

    async Task<SKImage?> Fetch()
    {
        host.Resources.PicturesLoading++;
        try { picture = await host.Workers.Run(Name, Decode); }
        finally { host.Resources.PicturesLoading--; }
        if (picture == null) host.Log.Error($"{path} is no picture.");
        return picture;
    }

    SKImage? Decode()
    {
        using var codec = SKCodec.Create(path);
        if (codec == null) return null;
        var alpha = codec.Info.IsOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul;
        using var bitmap = SKBitmap.Decode(codec, codec.Info.WithColorType(SKColorType.Bgra8888).WithAlphaType(alpha));
        bitmap?.SetImmutable();
        return bitmap == null ? null : SKImage.FromBitmap(bitmap);
    }

    SKSizeI ReadSize()
    {
        using var codec = SKCodec.Create(path);
        return codec?.Info.Size ?? default;
    }
}
