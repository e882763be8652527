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

    internal long LastAsked { get; private set; }

    internal long Bytes => picture == null ? 0 : 4L * picture.Width * picture.Height;

    /// <summary>Its size in the file, known before it is loaded.</summary>
    public SKSizeI Size => size ??= ReadSize();

    /// <summary>Null until it is there; asking for it sends for it. Ask again each time: it may have been forgotten.</summary>
    public SKImage? Picture
    {
        get
        {
            LastAsked = host.Clock.Frame;
            if (picture == null) _ = Load();
            return picture;
        }
    }

    /// <summary>Sends for it, once. A file that is no picture gives null.</summary>
    public Task<SKImage?> Load()
    {
        using var context = new OwnContext();
        return loading ??= picture == null ? Fetch() : Task.FromResult<SKImage?>(picture);
    }

    /// <summary>Reads it here and now: for the small ones without which nothing can be drawn.</summary>
    public SKImage? LoadNow() => picture ??= Decode();

    public override string ToString() => Name;

    internal void Forget() => (picture, loading) = (null, null);

    async Task<SKImage?> Fetch()
    {
        host.Resources.PicturesLoading++;
        try { picture = await host.Workers.Run(Name, Decode); }
        finally { host.Resources.PicturesLoading--; }
        LastAsked = host.Clock.Frame;
        if (picture == null) host.Log.Error($"{path} is no picture.");
        else host.Resources.Loaded(this);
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
