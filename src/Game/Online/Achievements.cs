/*
 * Marks an achievement as reached in the preferences and announces it the first time.
 */
namespace Canglan.Game.Online;

/// <summary>What the player has achieved in all their lives, kept on this machine.</summary>
public sealed class Achievements
{
    /// <summary>
    /// Two assets with the same id would make ToDictionary throw.
    /// </summary>
    readonly Dictionary<string, Achievement> known =
        Host.Current.Content.Assets<Achievement>("Achievements").ToDictionary(achievement => achievement.id);

    public static void Reach(string id)
    {
        var (key, preferences) = ($"achievement.{id}", Host.Current.Preferences);
        if (preferences.Has(key)) return;
        // Stored before the lookup, so an id without an asset is marked too, only silently.
        preferences.Set(key, 1);
        if (Host.Current.The(() => new Achievements()).known.TryGetValue(id, out var reached))
            MessageUI.Tell($"【{reached.title}】{reached.line}");
    }

    public sealed class Achievement
    {
        public string id = "", title = "", line = "";
    }
}
