namespace Canglan.Game.Foundation;

/// <summary>Turns identifiers into what the player reads. The first question reads the table: no window comes too early.</summary>
public sealed class Localization
{
    readonly Dictionary<string, string> cn = [];

    Localization()
    {
        foreach (var entry in (Host.Current.Resources.Text("local_cn") ?? "").Split('^'))
            if (entry.Split('=') is [var key, var text, ..])
                cn[key.Trim()] = text.Trim();
    }

    /// <summary>An unknown identifier stands for itself.</summary>
    public static string GetStr(string? key)
    {
        if (string.IsNullOrWhiteSpace(key)) return "";
        var table = Host.Current.The(() => new Localization()).cn;
        if (table.TryGetValue(key.Trim(), out var text)) return text;
        Host.Current.Log.Message($"加入新键={key}");
        return table[key.Trim()] = key.Trim();
    }
}
