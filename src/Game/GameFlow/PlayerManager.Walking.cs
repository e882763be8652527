namespace Canglan.Game.GameFlow;

/// What a step on the map means, and an arrival.
partial class PlayerManager
{
    /// How far one sees from the road.
    const int Sight = 3;

    const float DearestStep = 1, CheapestStep = 0.3f, LearnedByStep = 0.3f;

    /// People on the player's cell.
    public List<CharacterBehavior> currentCellCharacter = [];

    /// The walk may go on.
    public bool canMove;

    /// <summary>The player on the map. It stands at the <see cref="WorldMap.ToPos"/> of a cell.</summary>
    public PlayerSign playerSign { get; } = new();

    public CellData currentCell => MapData.I[currentPos];
    public string GetCurrentPlaceType => currentCell.type;

    /// <summary>Empty outside of towns and villages.</summary>
    public string GetCurrentCityName => currentCell.IsInTown ? Localization.GetStr(currentCell.des) : "";

    /// <summary>Days that a step takes.</summary>
    public float MoveCost
    {
        get
        {
            var player = GameData.Player;
            var speed = EquiomentData.IsWorn(player.ride) ? player.ride.speed : 0;
            var saved = 0.01f * (MathF.Pow(player.GetJiYiLevel(JiYiData.JIAOCHENG), 0.88f) + MathF.Pow(speed, 0.6f));
            return Math.Max(CheapestStep, DearestStep - saved);
        }
    }

    /// <summary>The consequences of entering a cell: its days, what one sees from there, and whom one meets.</summary>
    public void OnMoveIn(Loc toLoc)
    {
        foreach (var seen in Loc.GetRoundLoc(toLoc, Sight)) WarFogManager.Instance.Show(seen);
        currentPos = toLoc;
        GameData.I.currentRoundLeft -= MoveCost;    // a last step may take more than there is
        GameData.Player.OnGianJiYiExp(JiYiData.JIAOCHENG, LearnedByStep);
        canMove = GameData.I.currentRoundLeft > 0;
        BangPaiMgr.OnPlayerMove(toLoc);
        currentCellCharacter = CharacterMgr.Instance.GetCurrentCellCharacter(toLoc);
        OnPlayerMoved?.Invoke();
        AchivementData.I.walkCount++;
    }

    /// <summary>A walk has stopped before its end.</summary>
    public void PathFindBreak()
    {
        PlayerControl.Instance.PathFindBreak();
        OnMoveInFinal();
    }

    /// <summary>A walk has reached its end.</summary>
    public void PathFindDone()
    {
        PlayerControl.Instance.PathFindDone();
        OnMoveInFinal();
        if (GameData.I.currentRoundLeft < MoveCost) PlayerControl.Instance.ShowMoveEndRoundNotEnoughPrompt();
    }

    /// <summary>Moves the player that many steps off, if there is a place. Nobody flees out of prison.</summary>
    public bool TryMoveAfterEscape(int minDistance, int maxDistance)
    {
        if (PlayerPrisonRoundService.IsPlayerInPrison) return false;
        var (here, map) = (currentPos, WorldMap.Instance);
        var candidates = Loc.GetRoundLoc(here, maxDistance)
            .FindAll(loc => loc != here && MapData.I[loc] is { IsBlock: false, IsInTown: false });
        if (!EscapeMoveHelper.TryPickEscapeTarget(here, candidates, minDistance, maxDistance,
            loc => map.Astar.FindPath(here, loc).Count - 1, out var target)) return false;
        BringTo(target);
        return true;
    }

    /// <summary>Puts the player there, however far it is. That ends any walk, also one that waits for a new month.</summary>
    public void BringTo(Loc target)
    {
        PlayerControl.Instance.ForgetWalk();
        lastOpenWidowCity = "";
        playerSign.Position = WorldMap.ToPos(target);
        OnMoveIn(target);
    }
}
