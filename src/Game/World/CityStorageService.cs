namespace Canglan.Game.World;

/// <summary>
/// The storage rooms of the towns, where goods that constables took lie in chests. Whoever picks a lock gets them back, and is
/// wanted the more for it; then, and after too many failures, the guards are on alert for months.
/// </summary>
public static class CityStorageService
{
    public const int AlertDurationMonths = 6;

    const int MaxStorageChestCount = 10, BestBaseChance = 10, StorageSuccessBadFrameAdd = 10;

    /// Half of what is learned when the same thing is stolen.
    const float LearnedPerGrade = 1;

    /// By the difficulty of the chest.
    static readonly Lock[] locks = [new(1, 3, 6, 35), new(2, 2, 5, 30), new(3, 1, 4, 25), new(3, 1, 3, 20), new(4, 1, 2, 15)];

    static readonly string[] PlayerRecoverTalks =
    [
        "终于把收缴之物取回来了，物归原主。", "衙门储藏间戒备森严，这一回总算得手。", "能从衙门眼皮底下取回东西，已是万幸。",
        "这趟冒险不算白费，失物都找回来了。", "在{city}取回收缴之物，心里才踏实。", "收缴之物已回到手中，余下只需远离风波。",
        "趁着守备松懈把东西拿回，得速速离开。",
    ];

    static readonly string[] GuardAlertTalks =
    [
        "衙役：有人撬锁！封锁储藏间！", "衙役：快来人！有人盯上了储藏间！", "衙役：戒备！此地不得擅闯！",
        "衙役：把门看紧了，别让贼人得逞！",
    ];

    static int Month => GameData.I.roundCount;

    /// <summary>Puts the goods into a chest in the nearest town or village. False when there is nothing to store.</summary>
    public static bool TryStoreConfiscatedGoods(MingBuConfiscatedGoods goods)
    {
        if (!goods.HasAny() || FindNearestCity() is not { } city) return false;
        city.storageChests.Add(new()
        {
            chestId = Guid.NewGuid().ToString("N"), createRound = Month,
            difficultyLevel = StorageChestData.NormalizeDifficultyLevel(goods.confiscateLevel),
            mijiItems = [.. goods.mijiItems], equipments = [.. goods.equipments], stackItems = [.. goods.stackItems],
        });
        while (city.storageChests.Count > MaxStorageChestCount)
            city.storageChests.Remove(city.storageChests.MinBy(chest => chest.createRound)!);

        var name = ColorMgr.Package(city.CityName, ColorMgr.Instance.SiPin);
        var clue = $"线索：名捕将收缴之物押入【{name}】衙门储藏间。";
        MessageUI.Tell(clue);
        GameData.I.AddHistory(clue);
        return true;
    }

    public static CityData? FindNearestCity() => GameData.World.NearestCity(GameData.I.currentPos);

    public static int AlertMonthsLeft(CityData city) => Math.Max(0, city.storageAlertUntilRound - Month);

    public static bool IsStorageAlertActive(CityData city) => AlertMonthsLeft(city) > 0;

    /// <summary>The chance to open the lock, in percent: the player's skill, and what they have learned from failures.</summary>
    public static int CalculateStorageLockPickChance(StorageChestData chest) => ChanceAfter(chest, chest.lockPickFailCount);
    public static int CalculateStorageLockPickChanceAfterFail(StorageChestData chest) =>
        ChanceAfter(chest, chest.lockPickFailCount + 1);

    public static int GetStorageLockPickMaxChance(StorageChestData chest) => LockOf(chest).MaxChance;

    /// <summary>How much more the player is wanted after a failure.</summary>
    public static int GetStorageLockPickFailBadFrameAdd(StorageChestData chest) => LockOf(chest).FailBadFrameAdd;

    /// <summary>Failures until the guards are on alert.</summary>
    public static int GetStorageLockPickAttemptsLeft(StorageChestData chest) =>
        Math.Max(0, LockOf(chest).MaxAttemptCount - chest.lockPickFailCount);

    /// <summary>The lock is open: the player has their goods again.</summary>
    public static void HandleStorageChestSuccess(CityData city, StorageChestData chest)
    {
        if (!city.storageChests.Remove(chest)) return;
        var player = GameData.Player;
        chest.mijiItems.ForEach(player.AddItem);
        chest.equipments.ForEach(player.AddItem);
        foreach (var stack in chest.stackItems) player.AddItem(stack.id, stack.amount);
        player.OnGianJiYiExp(JiYiData.SHOUYI, LearnedPerGrade * (HighestGrade(chest) + 1));
        GameData.I.characterEvent.badFrame += StorageSuccessBadFrameAdd;

        AduioMgr.Instance.PlayMoment("chest");
        var isLonger = AlertMonthsLeft(city) < AlertDurationMonths;
        if (isLonger) Alert(city);
        Session.I.Flows.Start(async () =>
        {
            if (isLonger) await ShowGuardAlertTalk();
            await ShowPlayerRecoverTalk(city);
            RewardPanel.Present("失物取回", [
                .. chest.mijiItems.Select(manual => new ViewData(manual, "秘籍")),
                .. chest.equipments.Select(piece => new ViewData(piece, "装备")),
                .. chest.stackItems.Select(stack => new ViewData(stack, "物品"))]);
        });
    }

    /// <summary>The lock has held. True when that was once too often, and the guards are on alert.</summary>
    public static bool HandleStorageChestFailure(CityData city, StorageChestData chest)
    {
        chest.lockPickFailCount++;
        GameData.I.characterEvent.badFrame += GetStorageLockPickFailBadFrameAdd(chest);
        if (GetStorageLockPickAttemptsLeft(chest) > 0) return false;
        chest.lockPickFailCount = 0;
        Alert(city);
        Session.I.Flows.Start(ShowGuardAlertTalk);
        return true;
    }

    public static Task ShowGuardAlertTalk()
    {
        var line = GuardAlertTalks.Line();
        if (TalkMgr.IsReady) return TalkMgr.I.Say(SpriteMgr.GetSprite("cha_衙役"), "衙役", line, isLeft: false);
        MessageUI.Tell(line);
        return Task.CompletedTask;
    }

    static Task ShowPlayerRecoverTalk(CityData city)
    {
        var line = PlayerRecoverTalks.Line().Replace("{city}", city.CityName);
        if (TalkMgr.IsReady) return TalkMgr.I.Say(GameData.Player, line, isLeft: true);
        MessageUI.Tell(line);
        return Task.CompletedTask;
    }

    static void Alert(CityData city)
    {
        city.storageAlertUntilRound = Month + AlertDurationMonths;
        MessageUI.Tell($"衙门戒备森严，{AlertDurationMonths}个月内无法进入储藏间。");
    }

    static int ChanceAfter(StorageChestData chest, int failures)
    {
        var level = GameData.Player.GetJiYiLevel(JiYiData.SHOUYI);
        var chance = LockPickChanceHelper.CalculateBaseChanceByShouyi(level, 1, BestBaseChance);
        return Math.Min(chance + failures * LockOf(chest).FailChanceAdd, LockOf(chest).MaxChance);
    }

    static int HighestGrade(StorageChestData chest) =>
        chest.mijiItems.Select(manual => (int)manual.gongFaData.rarity)
            .Concat(chest.equipments.Select(piece => piece.rarity))
            .Concat(chest.stackItems.Select(stack => (int)ItemAssetMgr.Instance.GetRarity(stack.id)))
            .Max();

    static Lock LockOf(StorageChestData chest) => locks[chest.GetDifficultyLevel() - 1];

    readonly record struct Lock(int FailBadFrameAdd, int FailChanceAdd, int MaxAttemptCount, int MaxChance);
}
