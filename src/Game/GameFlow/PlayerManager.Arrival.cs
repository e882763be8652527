namespace Canglan.Game.GameFlow;

/// What happens where the player arrives.
partial class PlayerManager
{
    /// The town or village that the player is at.
    public CellData? lastCityData;

    /// An adventure has ended.
    public Action? OnAdventureDone;

    string lastOpenWidowCity = "";

    /// Guards or constables stand between the player and the town.
    bool isStopped;

    /// <summary>The player has arrived, in whatever way.</summary>
    public void OnMoveInFinal()
    {
        WorldMap.Instance.OnMoveIn(playerSign.Position);
        EnterTownAtHand();
        CheckMissions();
        currentCellCharacter = CharacterMgr.Instance.GetCurrentCellCharacter(currentPos);
        ShowRoundGatherLeft();
    }

    /// <summary>
    /// What the player has taken on may lead here. A cell is the wrong place for it: it waits until they are free, and the main
    /// story also until the guards have let them in.
    /// </summary>
    public void CheckMissions() => CheckMissions(mission => !isStopped || !mission.isMainMission);

    public void ShowRoundGatherLeft() => WorldUiManager.Instance.ShowRoundGatherLeft(currentPos);

    /// <summary>The town or village on the player's cell, or else to its left or right.</summary>
    public CellData? TownAtHand => new[] { Direction.None, Direction.Left, Direction.Right }
        .Select(side => MapData.I.GetCell(currentPos, side)).FirstOrDefault(cell => cell?.IsInTown == true);

    /// <summary>Goes into a town or village, where the story may have waited.</summary>
    public void OpenTown(CellData town)
    {
        (lastOpenWidowCity, lastCityData) = (town.des, town);
        if (CityWindow.IsReady) CityWindow.I.Show(town.type, GameData.GetCity(town.des), playSound: true);
        if (!isStopped) return;
        isStopped = false;
        CheckMissions(mission => mission.isMainMission);
    }

    /// A town opens once, and not again until the player has been away from it.
    void EnterTownAtHand()
    {
        var town = PlayerPrisonRoundService.IsPlayerInPrison ? null : TownAtHand;
        isStopped = town != null && (Session.I.IsArrest || CityGuards.Stop(() => OpenTown(town)));
        if (town == null || isStopped) (lastOpenWidowCity, lastCityData) = ("", null);
        else if (town.des != lastOpenWidowCity) OpenTown(town);
        else lastCityData = town;
    }

    static void CheckMissions(Func<MissionBase, bool> isDue)
    {
        if (PlayerPrisonRoundService.IsPlayerInPrison) return;
        foreach (var mission in GameData.I.currentMissions.Where(isDue).ToArray()) Steps.Run("mission", () => mission.OnCheckMission());
    }
}
