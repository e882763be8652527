namespace Canglan.Game.Law;

/// <summary>Every lock is picked here: a green arc turns, and the lock opens when it is stopped under the brush.</summary>
public sealed class LockPickWindow : WindowInstance<LockPickWindow>
{
    public const int DefaultMaxChance = 30;

    /// <summary>Starts a game. The answer comes once, when the player has seen how it went.</summary>
    /// <param name="chance">In percent, the part of the wheel that is green; at least 1.</param>
    public void Show(int chance, Action<bool> onResult, int maxChance = DefaultMaxChance, string? failTip = null) =>
        throw new NotImplementedException();
}
