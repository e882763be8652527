namespace Canglan.Game.GameFlow;

/// What happens where the player arrives.
partial class PlayerManager
{
    /// The town or village that the player is at.
    public CellData? lastCityData;

    /// An adventure has ended.
    public Action? OnAdventureDone;

    string lastOpenWidowCity = "";

    /// <summary>The player has arrived, in whatever way.</summary>
    public void OnMoveInFinal()
    {
        WorldMap.Instance.OnMoveIn(playerSign.Position);
        EnterTownAtHand();
        CheckMissions();
        currentCellCharacter = CharacterMgr.Instance.GetCurrentCellCharacter(currentPos);
        ShowRoundGatherLeft();
    }

    /// <summary>What the player has taken on may lead here. A cell is the wrong place for it: it waits until they are free.</summary>
    public void CheckMissions()
    {
        if (PlayerPrisonRoundService.IsPlayerInPrison) return;
        foreach (var mission in GameData.I.currentMissions.ToArray()) Steps.Run("mission", () => mission.OnCheckMission());
    }

    public void ShowRoundGatherLeft() => WorldUiManager.Instance.ShowRoundGatherLeft(currentPos);

    /// <summary>The town or village on the player's cell, or else to its left or right.</summary>
    public CellData? TownAtHand => new[] { Direction.None, Direction.Left, Direction.Right }
        .Select(side => MapData.I.GetCell(currentPos, side)).FirstOrDefault(cell => cell?.IsInTown == true);

    /// A town opens once, and not again until the player has been away from it.
    void EnterTownAtHand()
    {
        var isTaken = Session.I.IsArrest || PlayerPrisonRoundService.IsPlayerInPrison;
        if (TownAtHand is not { } town || isTaken || CityGuards.Stop(() => OpenTown(town)))
            (lastOpenWidowCity, lastCityData) = ("", null);
        else if (town.des != lastOpenWidowCity) OpenTown(town);
        else lastCityData = town;
    }

    void OpenTown(CellData town)
    {
        (lastOpenWidowCity, lastCityData) = (town.des, town);
        if (CityWindow.IsReady) CityWindow.I.Show(town.type, GameData.GetCity(town.des), playSound: true);
    }
}
