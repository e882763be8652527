namespace Canglan.Game.Exploration;

/// Camps: here it isn't the player's legs that give out, but the guards' patience.
partial class DiscoverMap
{
    public const int SuspicionThreshold = 10, CampDangerMax = 8;
    const int TeaReduceSuspicion = 5;
    const string CampPlace = "敌人营地";

    /// What the fights of this visit have held back.
    readonly AdventureCombatLiLianAllocator campLiLian = new();
    int campCombatCount;

    /// <summary>The guards look for the player when it is full.</summary>
    public int currentSuspicion { get; private set; }

    /// <summary>How often they have found the player. Who sneaks in can't stay when it is full.</summary>
    public int campDangerValue { get; private set; }

    /// <summary>Answers by how much it really changes. Being full has no consequences until somebody takes the next step.</summary>
    int ModifyCampSuspicion(int delta)
    {
        var before = currentSuspicion;
        currentSuspicion = Math.Clamp(before + delta, 0, SuspicionThreshold);
        return currentSuspicion - before;
    }

    void RaiseSuspicionByStep()
    {
        if (!IsEnemyCampDiscover) return;
        ModifyCampSuspicion(1);
        AddContent($"营寨戒备提升，可疑度{currentSuspicion}/{SuspicionThreshold}");
        CheckGuards();
    }

    void RaiseSuspicionByLock()
    {
        if (!IsEnemyCampDiscover) return;
        if (ModifyCampSuspicion(SuspicionByLock) is > 0 and var raised) AddContent($"撬锁失败，可疑度+{raised}");
        CheckGuards();
    }

    void CheckGuards()
    {
        if (currentSuspicion < SuspicionThreshold) return;
        currentSuspicion = 0;
        campDangerValue = Math.Min(campDangerValue + 1, CampDangerMax);
        AddContent("营寨守卫发现了你，强制战斗！");
        Then(currentData.campMissionType == CampMissionType.Infiltrate && campDangerValue == CampDangerMax
            ? FailInfiltration : StartEnemyCampCombat);
    }

    async Task StartEnemyCampCombat()
    {
        var enemies = CampGuards.BuildEnemyCampTeam(campCombatCount++, currentData.targetRarity);
        var isWon = await screen.Fight(new(enemies, CombatType.Adventure, CampPlace)
        {
            HasPanel = false,
            SkipsLoading = true,
            TrainingFactor = CampGuards.CalculateEnemyCampFinalFix(enemies),
            Share = campLiLian.ResolveImmediateLiLian,
        });
        if (isWon) return;
        await screen.Say("（敌人势大，我不得不暂退。）");
        Close(collects: false);
    }

    async Task FailInfiltration()
    {
        var thought = (currentQiYuData as CampQiYuData)?.infiltrateFailTalk ?? "";
        await screen.Say(thought == "" ? CampMissionTextLibrary.GetRandomInfiltrateExitTalk() : thought);
        await LeaveWithRewards("潜入失败", collects: false);
    }

    /// <summary>The goal of the camp. Who came for somebody else's sake leaves with it; others may stay.</summary>
    void HandleCampFinalReward()
    {
        LearnFromPrize();
        var mission = BoundMission;
        if (campLiLian.ConsumeDeferredLiLian() is > 0 and var held)
        {
            Player.AddLiLian(held);
            AddContent($"在连续交锋中沉淀感悟，额外获得{held}历练");
            if (mission == null) GainNumber("历练", "历练", held, currentData.targetRarity);
        }
        Then(mission != null ? () => ReachGoal(mission) : FinishCamp);
    }

    async Task FinishCamp()
    {
        var thought = (currentQiYuData as CampQiYuData)?.completeTalk ?? "";
        await screen.Say(thought == "" ? CampMissionTextLibrary.GetRandomCompleteTalk(currentData.campMissionType) : thought);
        if (await screen.Ask("任务已完成，是否继续留在奇遇中？", "退出奇遇", "继续探索", "任务完成")) await LeaveWithRewards("任务完成", collects: true);
    }
}
