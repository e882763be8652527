/*
 * Shows one land cell and runs gatherings on it. Show sets currentC, which Update, the land leaf
 * and both gather buttons rely on. Gather settles the harvest first, then OnGrab replays it
 * through the progress panel and hands the finds to a reward window. SetGathering swaps the idle
 * controls for the progress panel, and Init swaps them back with fresh values.
 */
namespace Canglan.Game.Items;

/// <summary>
/// The land that the player stands on, and what it gives. A gathering is over, and everything found is in the bag, before the
/// first find is told.
/// </summary>
public sealed class GatherWindow : WindowInstance<GatherWindow>
{
    const string OpenLand = "空地", Title = "采集收获", Nothing = "采集结束：无收获";
    const float TellingTime = 1;

    static readonly TextStyle words = new(30, Palette.BurntInk, 1.2f), leftOver = TextStyle.Lead with { HasHalo = true };

    /// <summary>At the next opening.</summary>
    public readonly TriggerAction onOpenTrigger = new();

    readonly Picture cellView = new() { Fit = PictureFit.Cover, TakesPointer = true };
    readonly LandLeaf land = new();
    readonly Text daysLeft = new("", leftOver);
    readonly PushButton startGather, highGather;
    readonly Column idle = new() { Bottom = 66, Gap = 18, Across = Align.Centre };
    readonly GatherProgress progress = new();
    CellData currentC = new();

    public GatherWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 40, HasGround = true };
        startGather = new("", StartGather, words) { IsMain = true, IsCostly = true, Width = 290, Height = 72 };
        highGather = new($"大采 · {Gathering.Days}天", StartHighGrather, words)
        {
            IsCostly = true, Width = 250, Height = 72, Shortcut = Key.R,
            Tooltip = $"每样所得都翻{Gathering.HighAmount}倍，每天{Gathering.HighPerDay}回。",
        };
        cellView.Fill();
        this.With(
            new Ground(), cellView, land,
            idle.With(daysLeft, new Row { Gap = 60 }.With(highGather, startGather)),
            progress, exitButton);
    }

    public void Show(CellData cell)
    {
        Open();
        onOpenTrigger.OnTrigger();
        currentC = cell;
        // An empty type stands for open land, which has a picture name of its own.
        cellView.Sprite = SpriteMgr.GetSprite($"地形图_{(cell.type == "" ? OpenLand : cell.type)}");
        Init();
    }

    protected override void Update()
    {
        // The window belongs to the cell under the player, so it closes once the player's position
        // is another one.
        if (!IsClosing && currentC.index != GameData.I.currentPos) Close();   // a month's end can lead into prison
        startGather.Enabled = highGather.Enabled = !PlayerManager.Instance.IsBusy;
        // The main button offers the next month when the days are too few but the land still has
        // something. On barren land it keeps the gathering label, and a click brings the warning.
        // StartGather branches on the same conditions, so change both together.
        var days = PlayerManager.Instance.RoundLefe;
        daysLeft.Content = $"本月余 <b>{days:0}</b> 天";
        (startGather.Text, startGather.Shortcut) = days < Gathering.Days && Gathering.Left(currentC.index) > 0
            ? ("过月", MainUI.MonthKey)
            : ($"采集 · {Gathering.Days}天", Key.Space);
    }

    void Init()
    {
        land.Show(currentC);
        // Looked at on each opening and after each telling, so the button goes once the day's
        // allowance is used up.
        highGather.SetActive(GameData.I.dailyData.gatherAds < Gathering.HighPerDay);
        SetGathering(false);
    }

    void StartGather()
    {
        var player = PlayerManager.Instance;
        if (player.IsBusy) return;
        // Barren land is tested before the days, so the player isn't sent into a new month for
        // land that gives nothing.
        if (Gathering.Left(currentC.index) < 1) WarningWindow.Tell("本地贫瘠至极,已经没有任何东西可以收集");
        else if (player.RoundLefe < Gathering.Days) player.ToNewRound(tipweight: true, isPlayerControl: false);
        else Gather(amount: 1);
    }

    /// <summary>It wears out even barren land, and takes the days that there are.</summary>
    void StartHighGrather()
    {
        if (PlayerManager.Instance.IsBusy) return;
        // Counted before the gathering, so that the Init after the telling already sees this use.
        GameData.I.dailyData.gatherAds++;
        Gather(Gathering.HighAmount);
    }

    void Gather(int amount)
    {
        var harvest = Gathering.Gather(currentC, amount);
        // Hides the idle controls and blocks the exit before the task starts, so no second
        // gathering can be clicked during the telling.
        SetGathering(true);
        Start(() => OnGrab(harvest));
    }

    async Task OnGrab(Harvest harvest)
    {
        // Init stands in the finally because it alone brings back the buttons and the exit after a
        // telling, even one that throws.
        try
        {
            StatuCanvas.I.Show("采集中", TellingTime);
            await progress.Tell(harvest.Grabs, TellingTime);
        }
        finally { Init(); }
        if (!TryShowGatherRewardByRewardPanel(harvest.Finds)) GatherReward.I.Show(harvest.Finds);
    }

    void SetGathering(bool isRunning)
    {
        idle.SetActive(!isRunning);
        progress.SetActive(isRunning);
        exitButton!.Enabled = !isRunning;
    }

    static bool TryShowGatherRewardByRewardPanel(OrderedDictionary<string, int> finds)
    {
        // False sends the caller to GatherReward instead. When the panel is there it opens even
        // for an empty harvest, under the title that says nothing was found.
        if (!RewardPanel.IsReady) return false;
        RewardPanel.I.Show(finds.Count > 0 ? Title : Nothing,
            [.. finds.Select(find => new ViewData(new ItemByAmount { id = find.Key, amount = find.Value }, "物品"))]);
        return true;
    }
}
