namespace Canglan.Game.Law;

/// <summary>What prison means for the player.</summary>
public static class PlayerPrisonRoundService
{
    public static bool IsPlayerInPrison => GameData.I.playerPrisonData.monthsLeft > 0;

    /// <summary>A month of the sentence is over.</summary>
    public static void OnEnterNewRound()
    {
        if (IsPlayerInPrison) GameData.I.playerPrisonData.monthsLeft--;
    }
}
