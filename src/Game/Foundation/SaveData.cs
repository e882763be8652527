using System.Globalization;

namespace Canglan.Game.Foundation;

/// <summary>
/// Free notes of a mission or a place, and the settings of a server: texts under a key, read as what they mean.
/// </summary>
[MessagePackObject(true)]
public class SaveData
{
    public OrderedDictionary<string, string?> dataMap = [];

    public void Set(string key, string? value) => dataMap[key] = value;

    public string? GetString(string key) => dataMap.GetValueOrDefault(key);

    public int GetInt(string key) => int.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value) ? value : 0;

    public float GetFloat(string key) => float.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value) ? value : 0;

    /// <summary>"true" in any case, and every whole number but 0.</summary>
    public bool GetBool(string key) => bool.TryParse(GetString(key), out var value) ? value : GetInt(key) != 0;
}
