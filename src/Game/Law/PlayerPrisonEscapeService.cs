namespace Canglan.Game.Law;

/// <summary>The way out of the cell: its lock. Every failure teaches something, until the sentence is over.</summary>
public static class PlayerPrisonEscapeService
{
    const int Days = 15, MaxChance = 30, BestBaseChance = 10, Learned = 2;

    static PlayerPrisonData Term => GameData.I.playerPrisonData;

    public static int CalculateEscapeChance() => CalculateEscapeChanceWithExtraFail(0);

    /// <summary>In percent, after so many more failures.</summary>
    public static int CalculateEscapeChanceWithExtraFail(int extraFailCount)
    {
        var level = GameData.Player.GetJiYiLevel(JiYiData.SHOUYI);
        return LockPickChanceHelper.CalculateFinalChance(
            LockPickChanceHelper.CalculateBaseChanceByShouyi(level, 1, BestBaseChance), Term.lockpickFailCount + extraFailCount, MaxChance);
    }

    /// <summary>Half a month of work at the lock. The days are gone, whatever comes of it.</summary>
    public static async Task TryStartEscape()
    {
        var player = PlayerManager.Instance;
        if (player.IsBusy || !PlayerPrisonRoundService.IsPlayerInPrison) return;
        if (player.RoundLefe < Days)
        {
            WarningWindow.Tell($"时日不足，至少需要{Days}天才能撬锁");
            return;
        }
        player.RoundLefe -= Days;
        var failTip = $"撬锁失败…下次成功率提升至{CalculateEscapeChanceWithExtraFail(1)}%";
        if (await LockPickWindow.Pick(CalculateEscapeChance(), MaxChance, failTip) is { } isOpen) await OnEscapeResult(isOpen);
    }

    static async Task OnEscapeResult(bool success)
    {
        if (!PlayerPrisonRoundService.IsPlayerInPrison) return;
        if (!success)
        {
            Term.lockpickFailCount++;
            return;
        }
        PlayerPrisonRoundService.ReleasePlayerByEscape();
        var (game, player) = (GameData.I, GameData.Player);
        player.prisonEscapeCount++;
        player.lastPrisonEscapeRound = game.roundCount;
        game.AddHistory("玩家越狱成功");
        player.OnGianJiYiExp(JiYiData.SHOUYI, Learned);
        if (WarningWindow.IsReady) await WarningWindow.Read("铁窗难困英雄志，今日得脱，定当谨记此劫。", "越狱");
        PlayerManager.Instance.CheckMissions();
    }
}
