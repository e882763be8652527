namespace Canglan.Game.GameFlow;

/// What a step on the map means, and an arrival.
partial class PlayerManager
{
    /// People on the player's cell.
    public List<CharacterBehavior> currentCellCharacter = [];

    /// The walk may go on.
    public bool canMove;

    /// The town or village that the player is at.
    public CellData? lastCityData;

    /// An adventure has ended.
    public Action? OnAdventureDone;

    /// <summary>The player on the map. Its <see cref="Stage.World.WorldNode.Position"/> is a cell's <see cref="WorldMap.ToPos"/>.</summary>
    public PlayerSign playerSign { get; } = new();

    public CellData currentCell => MapData.I[currentPos];
    public string GetCurrentPlaceType => currentCell.type;

    /// <summary>Empty outside of towns and villages.</summary>
    public string GetCurrentCityName => throw new NotImplementedException();

    /// <summary>Days that a step takes.</summary>
    public float MoveCost => throw new NotImplementedException();

    /// <summary>The consequences of entering a cell: its days, what one sees from there, and whom one meets.</summary>
    public void OnMoveIn(Loc toLoc) => throw new NotImplementedException();

    /// <summary>A walk has stopped before its end.</summary>
    public void PathFindBreak() => throw new NotImplementedException();

    /// <summary>A walk has reached its end.</summary>
    public void PathFindDone() => throw new NotImplementedException();

    /// <summary>The player has arrived, in whatever way.</summary>
    public void OnMoveInFinal() => throw new NotImplementedException();

    /// <summary>Moves the player that many steps off, if there is a place.</summary>
    public bool TryMoveAfterEscape(int minDistance, int maxDistance) => throw new NotImplementedException();

    public void ShowRoundGatherLeft() => throw new NotImplementedException();
}
