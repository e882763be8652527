using System.Globalization;
using System.Text.Json;

namespace Canglan.Stage.Storage;

/// <summary>Small settings and marks under a key. A change reaches the disk soon, at the latest when the game ends.</summary>
public sealed class Preferences : IDisposable
{
    const double WriteDelay = 0.5;

    readonly string path;
    readonly Host host;
    readonly Lock values = new();
    readonly Lock writing = new();
    readonly SortedDictionary<string, string> map = [];
    bool changed;

    public Preferences(string path, Host host)
    {
        (this.path, this.host) = (path, host);
        if (!File.Exists(path)) return;
        try
        {
            map = JsonSerializer.Deserialize<SortedDictionary<string, string>>(File.ReadAllBytes(path)) ?? [];
        }
        catch (JsonException)
        {
            Files.SetAside(path);
            host.Loop.Post(() => host.Log.Warning($"{path} was damaged and has been set aside."));   // nobody listens yet
        }
    }

    public bool Has(string key) => map.ContainsKey(key);

    public string GetString(string key, string missing = "") => map.GetValueOrDefault(key, missing);

    public int GetInt(string key, int missing = 0) =>
        int.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value) ? value : missing;

    public float GetFloat(string key, float missing = 0) =>
        float.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value) ? value : missing;

    public void Set(string key, string value) => Change(() => map[key] = value);

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Delete(string key) => Change(() => map.Remove(key));

    public void Dispose()
    {
        try { Write(); }
        catch (Exception fault) when (Files.IsRefusal(fault)) { host.Log.Warning(fault.Message); }
    }

    void Change(Action change)
    {
        lock (values)
        {
            change();
            if (changed) return;
            changed = true;
        }
        host.Loop.After(WriteDelay, real: true, () => host.Workers.Run("preferences", Write));
    }

    void Write()
    {
        lock (writing)
        {
            byte[] bytes;
            lock (values)
            {
                if (!changed) return;
                changed = false;
                bytes = JsonSerializer.SerializeToUtf8Bytes(map);
            }
            Files.Write(path, stream => stream.Write(bytes));
        }
    }
}
