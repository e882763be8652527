namespace Canglan.Game.Foundation;

/// <summary>How loud the player wants the game, from 0 to 1, and whether at all.</summary>
public static class AudioVolumePrefs
{
    const string MuteKey = "mute";

    public static bool IsMute
    {
        get => Host.Current.Preferences.GetInt(MuteKey) == 1;
        set => Host.Current.Preferences.Set(MuteKey, value ? 1 : 0);
    }

    public static float Master => Volume("audio.master");
    public static float Music => Volume("audio.music");
    public static float Sfx => Volume("audio.sfx");
    public static float Ambience => Volume("audio.ambience");

    static float Volume(string key) => Math.Clamp(Host.Current.Preferences.GetFloat(key, 1), 0, 1);
}
