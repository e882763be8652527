namespace Canglan.Game.Law;

/// <summary>The player's months in prison, and their end.</summary>
public static class PlayerPrisonRoundService
{
    public static bool IsPlayerInPrison => GameData.I.playerPrisonData.monthsLeft > 0;

    /// <summary>The player sees the cell, and not the land.</summary>
    public static bool IsInCell => IsPlayerInPrison && !Session.I.IsArrest;

    /// <summary>A month of the sentence is over.</summary>
    public static void OnEnterNewRound()
    {
        if (!IsPlayerInPrison || --GameData.I.playerPrisonData.monthsLeft > 0) return;
        Release("你已刑满释放", "玩家刑满释放");
        PlayerManager.Instance.CheckMissions();
    }

    public static void ReleasePlayerByEscape() => Release("你成功越狱", "玩家越狱逃出生天");

    static void Release(string tip, string history)
    {
        GameData.I.playerPrisonData = new();
        MessageUI.Tell(tip);
        GameData.I.AddHistory(history);
    }
}
