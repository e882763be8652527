namespace Canglan.Game.Law;

/// <summary>Sends the player to prison.</summary>
public static class PlayerPrisonService
{
    const int Least = 12, Most = 24;

    /// <summary>Jails the player in the nearest town, rather in one of the same region, and tells for how many months.</summary>
    public static int SendPlayerToPrison(int? fixedMonths = null)
    {
        var (game, player) = (GameData.I, GameData.Player);
        var prison = game.worldData.FindNearestPrisonCity(game.currentPos);
        game.playerPrisonData = new()
        {
            monthsLeft = Math.Clamp(fixedMonths ?? Helper.Between(Least, Most), Least, Most),
            prisonCityId = prison?.cityId ?? "",
            enterRound = game.roundCount,
        };
        player.prisonEnterCount++;
        player.lastPrisonEnterRound = game.roundCount;
        if (prison != null)
        {
            PlayerManager.Instance.BringTo(prison.loc);
            PlayerManager.Instance.OnMoveInFinal();
        }
        game.AddHistory($"玩家被关入监狱{game.playerPrisonData.monthsLeft}个月");
        return game.playerPrisonData.monthsLeft;
    }
}
