namespace Canglan.Game.Foundation;

/// <summary>
/// Pictures by the names that the game gives them, such as "Ruan剑": from its table, or else the picture file of that name,
/// wherever it lies.
/// </summary>
public sealed class SpriteMgr
{
    readonly Dictionary<string, Sprite?> spriteList = [];

    SpriteMgr()
    {
        var resources = Host.Current.Resources;
        var files = new Dictionary<string, Sprite?>();
        foreach (var path in resources.Pictures()) files.TryAdd(path[(path.LastIndexOf('/') + 1)..], resources.Sprite(path));
        foreach (var entry in Host.Current.Content.Read<SpriteTable>("SpriteMgr").sprites)
            spriteList.TryAdd(entry.name, files.GetValueOrDefault(entry.picture));
        foreach (var (name, sprite) in files) spriteList.TryAdd(name, sprite);
    }

    public static bool Has(string name) =>
        Host.Current.The(() => new SpriteMgr()).spriteList.GetValueOrDefault(name) != null;

    /// <summary>Null for an empty name and for one that has no picture, which is logged once.</summary>
    public static Sprite? GetSprite(string? name)
    {
        if (name.IsEmpty()) return null;
        var sprites = Host.Current.The(() => new SpriteMgr()).spriteList;
        if (sprites.TryGetValue(name, out var sprite)) return sprite;
        Host.Current.Log.Message($"No picture is called {name}.");
        return sprites[name] = null;
    }

    /// <summary>Loads what is to be shown together. Await it where a picture must not come late.</summary>
    public static Task Load(params IEnumerable<string> names) =>
        Task.WhenAll(names.Select(name => GetSprite(name)?.Load() ?? Task.CompletedTask));
}

/// <summary>The file SpriteMgr.json: names of the game and the picture files they show.</summary>
public sealed class SpriteTable
{
    public List<SpriteEntry> sprites = [];
}

public sealed class SpriteEntry
{
    public string name = "", picture = "";
}
