using Canglan.Stage.Sound;

namespace Canglan.Stage.Storage;

/// <summary>
/// Everything authored, by name. The content folder holds one folder a subsystem; a resource's name is its path below that,
/// without the ending: talk/CharacterXMl/x.xml is "CharacterXMl/x". What is missing is logged and survived.
/// </summary>
public sealed class Resources
{
    const long MostBytes = 192L << 20, FramesInUse = 60;

    readonly Host host;
    readonly Lazy<SortedList<string, string>> files;
    readonly Dictionary<string, Sprite> sprites = [];
    readonly Dictionary<string, AudioClip> clips = [];
    readonly List<Sprite> loaded = [];

    internal Resources(string folder, Host host)
    {
        (Folder, this.host) = (folder, host);
        files = new(Find);
    }

    public string Folder { get; }

    /// <summary>How many pictures are on their way. They come between two frames.</summary>
    public int PicturesLoading { get; internal set; }

    public bool Has(string name) => files.Value.ContainsKey(name);

    /// <summary>The names of everything below a folder, such as "CharacterXMl", always in the same order.</summary>
    public IEnumerable<string> Below(string folder) =>
        files.Value.Keys.Where(name => name.StartsWith(folder + "/", StringComparison.Ordinal));

    /// <summary>The names of all pictures, always in the same order.</summary>
    public IEnumerable<string> Pictures() =>
        files.Value.Where(file => Path.GetExtension(file.Value) is ".webp" or ".png" or ".jpg").Select(file => file.Key);

    public string? Text(string name) => PathOf(name) is { } path ? File.ReadAllText(path) : null;

    public byte[]? Bytes(string name) => PathOf(name) is { } path ? File.ReadAllBytes(path) : null;

    public Stream? Open(string name) => PathOf(name) is { } path ? File.OpenRead(path) : null;

    /// <summary>The one sprite of that picture. It costs nothing until it is shown.</summary>
    public Sprite? Sprite(string name)
    {
        if (sprites.TryGetValue(name, out var known)) return known;
        return PathOf(name) is { } path ? sprites[name] = new(name, path, host) : null;
    }

    /// <summary>The one clip of that sound.</summary>
    public AudioClip? Clip(string name)
    {
        if (clips.TryGetValue(name, out var known)) return known;
        return PathOf(name) is { } path ? clips[name] = new(name, path, host) : null;
    }

    /// <summary>When pictures take too much room, those that nobody asked for lately are forgotten for now.</summary>
    internal void Loaded(Sprite sprite)
    {
        loaded.Add(sprite);
        Forget(MostBytes);
    }

    /// <summary>Forgets, the oldest first, what nobody asked for lately, until the rest takes no more than that.</summary>
    internal void Forget(long mostBytes)
    {
        var taken = loaded.Sum(other => other.Bytes);
        foreach (var old in loaded.OrderBy(other => other.LastAsked))
        {
            if (taken <= mostBytes || old.LastAsked >= host.Clock.Frame - FramesInUse) break;
            taken -= old.Bytes;
            old.Forget();
        }
        loaded.RemoveAll(other => other.Bytes == 0);
    }

    internal string? PathOf(string name)
    {
        if (files.Value.TryGetValue(name, out var path)) return path;
        host.Log.Error($"The content has no '{name}'.");
        return null;
    }

    SortedList<string, string> Find()
    {
        var found = new SortedList<string, string>(StringComparer.Ordinal);
        if (!Directory.Exists(Folder)) return found;
        foreach (var path in Directory.EnumerateFiles(Folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var parts = Path.GetRelativePath(Folder, path).Replace('\\', '/').Split('/', 2);
            if (parts.Length == 2) found.TryAdd(Path.ChangeExtension(parts[1], null), path);
        }
        return found;
    }
}
