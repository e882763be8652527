namespace Canglan.Game.Exploration;

/// <summary>
/// The player inside a maze. Whatever they do changes everything at once; what there is to show follows, one thing after the other,
/// and until the last of it has been seen they can do nothing else.
/// </summary>
public sealed partial class DiscoverMap
{
    const int TeaRecoverEnergy = 10;

    readonly IDiscoverScreen screen;
    readonly QiYuData? currentQiYuData;
    readonly Queue<Func<Task>> scenes = new();
    readonly List<string> contents = [], rewardCards = [];
    readonly List<ViewData> tempReward = [];

    DiscoverMap(DiscoverData data, QiYuData? place, IDiscoverScreen screen)
    {
        (currentData, currentQiYuData, this.screen) = (data, place, screen);
        var tier = Math.Clamp(place?.moreDatas.GetInt(RenQingMissionKeys.FindMissionDifficultyTier) ?? 0, 0, 2);
        Context = DiscoverMapGenerator.GenerateMap(data, RenQingFindMissionDifficultyHelper.GetMapScaleMultiplier(tier));
        CurrentAmount = StartingEnergy(RenQingFindMissionDifficultyHelper.GetEnergyRemainMultiplier(tier));
        currentFinalReward = place is SectTreasureQiYuData ? SectTreasureQiYuData.FinalRewardKey : finalReward.Weighted(prize => prize.Chance).Kind;
        currentPlayerCell = Context[Context.StartPos]!;
        Enter(currentPlayerCell);
    }

    /// <summary>The maze that the player is in, or null.</summary>
    public static DiscoverMap? Instance => Session.I.Maze;

    public DiscoverData currentData { get; }
    public DiscoverMapContext Context { get; }
    public CellDiscover currentPlayerCell { get; private set; }

    /// <summary>The energy left. Camps take none.</summary>
    public int CurrentAmount { get; private set => field = Math.Max(0, value); }

    /// <summary>What has happened, by its lines; the kinds of what was found; and all of it.</summary>
    public IReadOnlyList<string> Contents => contents;
    public IReadOnlyList<string> RewardCards => rewardCards;
    public IReadOnlyList<ViewData> TempReward => tempReward;

    /// <summary>How often the compass has been asked for the prize.</summary>
    public int GuideCount { get; private set; } = 1;

    /// <summary>There is still something to be seen or answered.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>The player has left.</summary>
    public bool IsOver => Instance != this;

    public bool IsEnemyCampDiscover => currentData.discoverType == DiscoverType.Camp;

    bool IsExhausted => !IsEnemyCampDiscover && CurrentAmount < 1;

    /// <summary>Brings the player into a new maze.</summary>
    /// <param name="place">Where it is on the map. Without one, nothing in the world hears of it.</param>
    public static DiscoverMap Generate(DiscoverData data, QiYuData? place, IDiscoverScreen screen) =>
        Session.I.Maze = new(data, place, screen);

    /// <summary>Where the compass points from here: the degrees by which it turns left from pointing left.</summary>
    public int LuoPanDirection()
    {
        var (dx, dy) = (Context.BigGift.x - currentPlayerCell.pos.x, Context.BigGift.y - currentPlayerCell.pos.y);
        return Math.Abs(dx) >= Math.Abs(dy) ? dx > 0 ? 180 : 0 : dy > 0 ? -90 : 90;
    }

    /// <summary>Uses one of the tools for mazes. The caller takes it out of the bag if it has acted.</summary>
    public bool TryUseDiscoverItemById(string itemId)
    {
        if (IsOver) return false;
        switch (itemId)
        {
            case ItemJsonUseHandler.HuoZheZiId:
                RevealCellsAround(currentPlayerCell.pos);
                AddContent("你点燃火折子，照亮了周围的道路。");
                return true;
            case ItemJsonUseHandler.TiShenChaId when IsEnemyCampDiscover:
                var lowered = -ModifyCampSuspicion(-TeaReduceSuspicion);
                AddContent(lowered > 0 ? $"你饮下提神茶，营寨可疑度下降{lowered}。" : "你饮下提神茶，但营寨可疑度已无法再降低。");
                return true;
            case ItemJsonUseHandler.TiShenChaId:
                CurrentAmount += TeaRecoverEnergy;
                AddContent($"你饮下提神茶，精力恢复{TeaRecoverEnergy}点。");
                return true;
            case ItemJsonUseHandler.QingXinCaoId:
                GuideCount++;
                AddContent("你服下清心草，罗盘再次指向大奖的方位。");
                return true;
            case ItemJsonUseHandler.KaiSuoQiId:
                AddContent("你尝试使用开锁器，但此道具效果尚在完善中。");
                return true;
            case ItemJsonUseHandler.ChanZiId:
                AddContent("你挥动铲子四下探查，但此道具效果尚在完善中。");
                return true;
            default:
                return false;
        }
    }

    /// <summary>Does something, and then shows all that came of it. What comes too soon is lost.</summary>
    async Task Act(Action deed)
    {
        if (IsBusy || IsOver) return;
        IsBusy = true;
        try
        {
            deed();
            while (!IsOver && scenes.TryDequeue(out var scene)) await Steps.Run("maze", scene);
        }
        finally { IsBusy = false; }
    }

    /// <summary>Shows something when everything before it has been seen.</summary>
    void Then(Func<Task> scene) => scenes.Enqueue(scene);

    void Tip(string text, string answer) => Then(() => screen.Choose(text, answer));

    void AddContent(string text) => contents.Add(text);

    static int StartingEnergy(float share)
    {
        var skill = (int)(2 * MathF.Sqrt(GameData.Player.GetJiYiLevel(JiYiData.KANTAN)));
        return Math.Max(1, (int)MathF.Round(share * 2 * (DiscoverMapAsset.I.defaultAmount + skill + GameData.I.JingLiAddtional)));
    }

    void RevealCellsAround(Loc center)
    {
        const int Radius = 3;
        const float Padding = 0.25f;    // makes it rounder

        foreach (var cell in Context.Map)
        {
            var (dx, dy) = (cell.pos.x - center.x, cell.pos.y - center.y);
            if (dx * dx + dy * dy <= (Radius + Padding) * (Radius + Padding)) cell.RevealByLight();
        }
    }
}
