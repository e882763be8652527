namespace Canglan.Game.World;

/// <summary>Turns clicks on the map into walks: the way and its cost first, then the button that starts it.</summary>
public sealed class PlayerControl : MonoSingleton<PlayerControl>
{
    const string InPrison = "你正在服刑，无法移动", Broken = "寻路被打断";
    const int blockedClickFallbackMaxSteps = 10;

    readonly PathSign pfLine = new();
    readonly HoverSign hover = new();

    /// Where the player wants to go, and where to go as soon as a new month has begun.
    Loc? lastSelectedTarget, pendingMoveTarget;
    bool pendingMoveAfterNewRound;

    public PlayerControl()
    {
        goBtn.Clicked += Move;
        goBtn.SetActive(false);
        Add(goBtn);
    }

    /// <summary>A walk is running.</summary>
    public bool isMoving { get; internal set; }

    /// <summary>The walk ends at the next cell.</summary>
    public bool breakMove { get; set; }

    /// <summary>The walk goes on by itself after a new month.</summary>
    public bool IsAutoResumingMove { get; private set; }

    /// <summary>Starts the walk; it is shown only while there is a way to go.</summary>
    public PushButton goBtn { get; } = new("启 程", style: TextStyle.Title)
    {
        IsMain = true, Width = 226, Height = 96, Right = 42, Bottom = 186, Tooltip = "走这条路（回车）。Esc 作罢。",
    };

    static WorldMap Map => WorldMap.Instance;
    static PlayerManager Player => PlayerManager.Instance;
    static bool HasTime => Player.MoveCost <= GameData.I.currentRoundLeft;

    /// <summary>Shows the way to a place that was chosen elsewhere.</summary>
    public bool TryPreviewPathToTarget(Loc target)
    {
        if (IsInPrison()) return false;
        if (Map.GetCellData(target) is not { IsBlock: false } cell)
        {
            MessageUI.Tell("目标不可达");
            return false;
        }
        HideWay();
        if (target == Player.currentPos) return false;
        if (!isMoving) return Preview(cell, target);
        BreakWalk();
        return false;
    }

    public void Move()
    {
        if (IsInPrison()) return;
        if (!HasTime)
        {
            if (lastSelectedTarget is { } target) RequestMoveAfterNewRound(target);
            else ShowMoveEndRoundNotEnoughPrompt();
            return;
        }
        goBtn.SetActive(false);
        if (!IsAutoResumingMove) pfLine.HideLine();
        WorldUiManager.Instance.CollectGatherSign();
        CameraControl.Instance.OnDragEnd();
        _ = Map.OnMove();
    }

    /// <summary>Draws the way that was found.</summary>
    public void ShowPathLine(IReadOnlyList<Loc> path) => pfLine.Show(path, Player.MoveCost, GameData.I.currentRoundLeft);

    public void PathFindDone()
    {
        HideWay();
        (isMoving, breakMove, IsAutoResumingMove) = (false, false, false);
    }

    public void PathFindBreak() => PathFindDone();

    public void ClearPendingMove() => (pendingMoveTarget, pendingMoveAfterNewRound, IsAutoResumingMove) = (null, false, false);

    /// <summary>Asks whether to end a month that has too few days left for a step.</summary>
    public void ShowMoveEndRoundNotEnoughPrompt() => ShowTimeNotEnoughTip(EndMonth, null);

    /// <summary>Ends the month, if the player agrees, and then walks there.</summary>
    public void RequestMoveAfterNewRound(Loc target)
    {
        pendingMoveTarget = target;
        if (!pendingMoveAfterNewRound) ShowTimeNotEnoughTip(Agree, ClearPendingMove);

        void Agree()
        {
            pendingMoveAfterNewRound = true;
            EndMonth();
        }
    }

    protected override void Awake()
    {
        base.Awake();
        Map.View.Add(hover);
        Map.View.Add(pfLine);
        Map.View.Add(pfLine.sign);
        Map.View.Picked += OnClick;
        Player.OnNewRound += HandleNewRound;
    }

    protected override void Update()
    {
        if (GameData.I is not { roundCount: > 0 }) return;      // nobody stands there yet
        var input = Host.Current.Input;
        var loc = WorldMap.ToLoc(Map.View.ToWorld(input.Position));
        var isAsked = input.Hovered == Map.View && !isMoving && loc != Player.currentPos && loc != pfLine.Target;
        hover.IsNight = Map.Night > 0.5f;
        hover.Cell = isAsked && Map.GetCellData(loc) is { IsBlock: false } ? loc : null;
    }

    protected override bool OnKey(KeyEvent key)
    {
        if (!goBtn.IsActive || key.Key is not (Key.Escape or Key.Enter)) return false;
        if (key.Key == Key.Enter) goBtn.Click();
        else HideWay();
        return true;
    }

    static void EndMonth() => Player.ToNewRound(true, false);

    static void ShowTimeNotEnoughTip(Action confirm, Action? cancel)
    {
        if (GameData.I.currentRoundLeft <= 0) confirm();
        else WarningWindow.Confirm("本月时间不足,是否进入下个月", confirm, "确认", cancel);
    }

    void OnClick(SKPoint point)
    {
        var tapped = WorldMap.ToLoc(point);
        if (IsInPrison() || Map.GetCellData(tapped) is not { } cell) return;
        if (isMoving)
        {
            if (tapped != Player.currentPos && !cell.IsBlock) BreakWalk();
            return;
        }
        HideWay();
        if (tapped == Player.currentPos || NearestOpen(tapped) is not { } target || target.index == Player.currentPos) return;
        if (HasTime) Preview(target, tapped);
        else RequestMoveAfterNewRound(target.index);
    }

    /// <param name="marked">The cell that was clicked: the way may end before it.</param>
    bool Preview(CellData target, Loc marked)
    {
        lastSelectedTarget = target.index;
        pfLine.ShowTarget(marked);
        Map.GetPath(Player.currentPos, target);
        goBtn.SetActive(Map.currentPath.Count > 0);
        if (!goBtn.ActiveSelf) HideWay();
        return goBtn.ActiveSelf;
    }

    /// <summary>The first open cell on the way from the clicked one towards the player.</summary>
    CellData? NearestOpen(Loc loc)
    {
        var goal = Player.currentPos;
        for (var steps = 0; steps <= blockedClickFallbackMaxSteps; steps++)
        {
            if (Map.GetCellData(loc) is { IsBlock: false } cell) return cell;
            var (dx, dy) = (goal.x - loc.x, goal.y - loc.y);
            loc = Math.Abs(dy) > Math.Abs(dx) ? new(loc.x, loc.y + Math.Sign(dy)) : new(loc.x + Math.Sign(dx), loc.y);
        }
        return null;
    }

    void BreakWalk()
    {
        MessageUI.Tell(Broken);
        breakMove = true;
    }

    void HideWay()
    {
        pfLine.Hide();
        goBtn.SetActive(false);
    }

    bool IsInPrison()
    {
        if (!PlayerPrisonRoundService.IsPlayerInPrison) return false;
        HideWay();
        MessageUI.Tell(InPrison);
        return true;
    }

    void HandleNewRound()
    {
        if (pendingMoveAfterNewRound) _ = Session.I.Flows.Start(Resume);
    }

    /// <summary>Whoever wants something of the player in the new month comes first.</summary>
    async Task Resume()
    {
        await Wait.Until(() => !Player.IsBusy);
        if (pendingMoveTarget is not { } target) return;
        ClearPendingMove();
        if (target == Player.currentPos || Map.GetCellData(target) is not { IsBlock: false } cell) return;
        if (!Preview(cell, target)) return;
        IsAutoResumingMove = true;
        Move();
    }
}
