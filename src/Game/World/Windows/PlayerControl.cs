namespace Canglan.Game.World;

/// <summary>Turns clicks on the map into walks: the way and its cost first, then the button that starts it.</summary>
public sealed partial class PlayerControl : MonoSingleton<PlayerControl>
{
    const string InPrison = "你正在服刑，无法移动", Broken = "寻路被打断";
    const int blockedClickFallbackMaxSteps = 10;

    /// A doubled click on the button that starts a walk would stop it.
    const double Pause = 0.5;

    readonly PathSign pfLine = new();
    readonly HoverSign hover = new();

    Loc? lastSelectedTarget;
    double startOfWalk;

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
        IsMain = true, IsCostly = true, Width = 226, Height = 96, Right = 42, Bottom = 186, Tooltip = "走这条路（回车）。Esc 作罢。",
    };

    internal TargetSign TargetSign => pfLine.sign;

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
        startOfWalk = Host.Current.Clock.RealTime;
        _ = Map.OnMove();
    }

    /// <summary>Draws the way that was found.</summary>
    public void ShowPathLine(IReadOnlyList<Loc> path) => pfLine.Show(path, Player.MoveCost, GameData.I.currentRoundLeft);

    /// <summary>Whoever serves a sentence is told that he goes nowhere.</summary>
    public bool IsInPrison()
    {
        if (!PlayerPrisonRoundService.IsPlayerInPrison) return false;
        HideWay();
        MessageUI.Tell(InPrison);
        return true;
    }

    public void PathFindDone()
    {
        HideWay();
        (isMoving, breakMove, IsAutoResumingMove) = (false, false, false);
    }

    public void PathFindBreak() => PathFindDone();

    /// <summary>The player has been brought elsewhere: there is nothing left of the walk, nor of one that waits.</summary>
    public void ForgetWalk()
    {
        ClearPendingMove();
        Map.currentPath = [];
        PathFindDone();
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
        var loc = (input.Hovered as MapSign)?.Loc ?? WorldMap.ToLoc(Map.View.ToWorld(input.Position));
        var isAsked = Map.View.IsHovered && !isMoving && loc != Player.currentPos && loc != pfLine.Target;
        hover.IsNight = Map.Night > 0.5f;
        hover.Cell = isAsked && Map.GetCellData(loc) is { IsBlock: false } ? loc : null;
    }

    protected override bool OnKey(KeyEvent key)
    {
        switch (key.Key)
        {
            case Key.Enter or Key.Space when goBtn.IsActive: goBtn.ClickByKey(); return true;
            case Key.Escape when goBtn.IsActive: HideWay(); return true;
            case Key.Escape when isMoving: BreakWalk(); return true;
            case Key.Escape when pendingMoveAfterNewRound: CallOff(); return true;
            default: return false;
        }
    }

    void OnClick(SKPoint point)
    {
        if (WindowUI.IsMapCovered) return;      // one that is only about to open doesn't hide the map yet
        var tapped = (Host.Current.Input.Hovered as MapSign)?.Loc ?? WorldMap.ToLoc(point);   // a sign may stand beside its cell
        if (IsInPrison() || Map.GetCellData(tapped) is not { } cell) return;
        if (isMoving)
        {
            if (tapped != Player.currentPos && !cell.IsBlock) BreakWalk();
            return;
        }
        HideWay();
        if (tapped == Player.currentPos) CallOff();
        else if (NearestOpen(tapped) is { } target && target.index != Player.currentPos) GoTo(target, tapped);
    }

    void GoTo(CellData target, Loc tapped)
    {
        if (HasTime) Preview(target, tapped);
        else RequestMoveAfterNewRound(target.index);
    }

    /// <param name="marked">The cell that was clicked: the way may end before it.</param>
    bool Preview(CellData target, Loc marked)
    {
        if (HasTime) ClearPendingMove();    // another wish takes its place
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
        if (Host.Current.Clock.RealTime - startOfWalk < Pause) return;
        MessageUI.Tell(Broken);
        breakMove = true;
    }

    void HideWay()
    {
        pfLine.Hide();
        goBtn.SetActive(false);
        ShowWhatWaits();
    }
}
