namespace Canglan.Game.Law;

/// <summary>What prison means for the player.</summary>
public static class PlayerPrisonRoundService
{
    public static bool IsPlayerInPrison => GameData.I.playerPrisonData.monthsLeft > 0;
}
