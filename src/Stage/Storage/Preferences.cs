using System.Globalization;
using System.Text.Json;

namespace Canglan.Stage.Storage;

/// <summary>Small settings and marks under a key. A change reaches the disk soon, at the latest when the game ends.</summary>
public sealed class Preferences : IDisposable
{
    const double WriteDelay = 0.5, RetryDelay = 5;
    const int LastChance = 1000, Patience = 2;

    readonly string path;
    readonly Host host;
    readonly Lock values = new();
    readonly Lock writing = new();
    readonly SortedDictionary<string, string> map = [];
    bool changed, isSpoilt;
    int refusals;

    public Preferences(string path, Host host)
    {
        (this.path, this.host) = (path, host);
        if (!File.Exists(path)) return;
        try
        {
            map = JsonSerializer.Deserialize<SortedDictionary<string, string>>(File.ReadAllBytes(path)) ?? [];
        }
        catch (Exception fault) when (fault is JsonException || Files.IsRefusal(fault)) { HaveBegunAnew = isSpoilt = true; }
    }

    /// <summary>The file couldn't be read. It is set aside as soon as something is written.</summary>
    public bool HaveBegunAnew { get; }

    /// <summary>The file can't be written, and not only for a moment. It is told once until it can.</summary>
    public event Action<Exception>? Refused;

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

    /// <summary>Another program may hold the file for a moment, such as one that looks for viruses.</summary>
    public void Dispose() => SpinWait.SpinUntil(TryWrite, LastChance);

    void Change(Action change)
    {
        lock (values)
        {
            change();
            if (changed) return;
            changed = true;
        }
        WriteAfter(WriteDelay);
    }

    void WriteAfter(double seconds) => host.Loop.After(seconds, real: true, () => host.Workers.Run("preferences", () =>
    {
        if (!TryWrite()) host.Loop.Post(() => WriteAfter(RetryDelay));
    }));

    bool TryWrite()
    {
        try { Write(); }
        catch (Exception fault) when (Files.IsRefusal(fault))
        {
            host.Log.Warning(fault.Message);
            if (++refusals == Patience) host.Loop.Post(() => Refused?.Invoke(fault));
            return false;
        }
        refusals = 0;
        return true;
    }

    void Write()
    {
        lock (writing)
        {
            byte[] bytes;
            lock (values)
            {
                if (!changed) return;
                bytes = JsonSerializer.SerializeToUtf8Bytes(map);
                changed = false;
            }
            try
            {
                if (isSpoilt) Files.SetAside(path);
                isSpoilt = false;
                Files.Write(path, stream => stream.Write(bytes));
            }
            catch
            {
                lock (values) changed = true;
                throw;
            }
        }
    }
}
