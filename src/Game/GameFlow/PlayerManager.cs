namespace Canglan.Game.GameFlow;

/// <summary>
/// The game's calendar and the player's way through it. Its files hold one matter each: the month, the road, the beginning of a
/// life, and what a month's end costs.
/// </summary>
public sealed partial class PlayerManager : MonoSingleton<PlayerManager>
{
    /// The month's end has begun: the counter has advanced, nothing else has happened yet.
    public Action? ToNewRoundEvent;

    /// The new month has been entered.
    public Action? OnNewRound;

    /// After every step on the map.
    public Action? OnPlayerMoved;

    /// A new world or a new life is ready.
    public Action? OnStart;

    public PlayerSetup Setup { get; } = Host.Current.Content.Read<PlayerSetup>("PlayerManager");

    /// <summary>The whole days left in this month. What an action costs is taken from here; it never falls below 0.</summary>
    public float RoundLefe
    {
        get => MathF.Floor(MathF.Max(0, GameData.I.currentRoundLeft));
        set => GameData.I.currentRoundLeft = MathF.Max(0, value);
    }

    public Loc currentPos
    {
        get => GameData.I.currentPos;
        set => GameData.I.currentPos = value;
    }
}
