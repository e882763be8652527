namespace Canglan.Game.GameFlow;

/// <summary>The player's portrait in the corner and their sheet take turns: when one comes, the other goes.</summary>
public static class TweenControl
{
    public const string PlayerIcon = "player icon", CharacterView = "character view";

    public static void RestartPlayerIcon(bool start) => Play(PlayerIcon, start);

    public static void PlayCharacterView(bool start) => Play(CharacterView, start);

    static void Play(string id, bool start)
    {
        if (start) Host.Current.Tweens.Restart(id);
        else Host.Current.Tweens.PlayBackwards(id);
    }
}
