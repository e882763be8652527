namespace Canglan.Game.Foundation;

/// <summary>
/// Turns identifiers into what the player reads. The first question reads the table: no window comes too early.
/// </summary>
public sealed class Localization
{
    readonly Dictionary<string, string> cn = [];

    Localization()
    {
        foreach (var entry in (Host.Current.Resources.Text("local_cn") ?? "").Split('^'))
            if (entry.Split('=') is [var key, var text, ..])
                cn[key.Trim()] = text.Trim();
    }

    static Dictionary<string, string> Table => Host.Current.The(() => new Localization()).cn;

    /// <summary>
    /// What a word of the game means, for whoever meets it for the first time. Plain words have no explanation.
    /// </summary>
    public static string? Explain(string word) => Table.GetValueOrDefault("何谓" + word);

    /// <summary>An unknown identifier stands for itself.</summary>
    public static string GetStr(string? key)
    {
        if (string.IsNullOrWhiteSpace(key)) return "";
        if (Table.TryGetValue(key.Trim(), out var text)) return text;
        Host.Current.Log.Message($"加入新键={key}");
        return Table[key.Trim()] = key.Trim();
    }
}
