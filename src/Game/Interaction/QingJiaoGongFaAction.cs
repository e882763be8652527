namespace Canglan.Game.Interaction;

/// <summary>
/// A manual from somebody of a sect or a martial family, for a favour that they owe. Few are genuine; copies are harder to learn.
/// What they offer stays the same for two years, and nobody gives the player the same art twice.
/// </summary>
public sealed class QingJiaoGongFaAction : PlayerActionBase
{
    const int CacheExpireMonths = 24, MaxSelectCount = 3, TeachRenQingCost = 2;
    const double NonCopyChance = 0.2;
    const float CopyZiZhiMultiplier = 1.5f;
    const int NonCopySeed = 0x2A9F, LeastAge = 12, MostAge = 48;

    public override string GetActionName() => "请教功法";

    public override bool CanShow(CharacterBehavior person) =>
        person.currentMenPaiID != "" || FamilyCharacterHelper.IsFamilyMember(person.character);

    protected override async Task OnAction()
    {
        var manuals = GetOrCreateCachedMiJis(current, GameData.I.roundCount);
        if (manuals.Count == 0) await currentBH.Talk("我没什么可教你的");
        else if (await SelectFuntionWindow.I.Ask("请教功法", "你想请教哪一本秘籍？",
            [.. manuals.Select(manual => new ViewData(manual, "秘籍"))], "请教") is { } choice) TryTeachMiJi(manuals[choice]);
    }

    /// <summary>What they offer, as it was when they chose it, but for what the player has got already.</summary>
    public static List<MiJiItem> GetOrCreateCachedMiJis(Character npc, int currentRound)
    {
        var (cache, key) = (npc.qingJiaoGongFaCache, BuildCacheKey(npc));
        GongFaData[] known = [.. npc.learnedGongFaDatas.Where(IsNew).DistinctBy(art => art.gongFaID)];
        if (cache.IsExpired(currentRound, CacheExpireMonths, key))
            cache.Reset(key, currentRound, known.Picked(MaxSelectCount).ConvertAll(art => art.gongFaID));
        return [.. cache.cachedGongFaIds.Select(id => Array.Find(known, art => art.gongFaID == id)).OfType<GongFaData>()
            .Select(art => BuildTaughtMiJi(npc, art, cache.lastRefreshRound))];
    }

    /// <summary>Always the same for an art and the month in which it was offered.</summary>
    public static bool IsNonCopyGongFa(GongFaData art, int round) =>
        new Random(round ^ GongFaIdTag.Compute(art.gongFaID) ^ NonCopySeed).NextDouble() < NonCopyChance;

    public static MiJiItem BuildTaughtMiJi(Character npc, GongFaData source, int round)
    {
        var art = source.BaseClone();
        if (IsNonCopyGongFa(art, round))
        {
            art.writer = npc.cNamhe;
            return new(art) { gainWay = "亲授心印" };
        }
        var age = new Random(round ^ GongFaIdTag.Compute(art.gongFaID)).Next(LeastAge, MostAge + 1);
        art.writer = $"此抄本由{npc.cNamhe}在{GameData.TimeText(Math.Max(0, round - age))}所撰写";
        art.ziZhiCost = (int)MathF.Ceiling(art.ziZhiCost * CopyZiZhiMultiplier);
        return new(art) { gainWay = "抄本", isCopy = true };
    }

    /// <summary>Whoever changes their family or sect has other arts to offer.</summary>
    static string BuildCacheKey(Character npc) =>
        FamilyCharacterHelper.GetFamilyId(npc) is { Length: > 0 } family ? $"Family:{family}"
        : npc.menPaiID != "" ? $"Sect:{npc.menPaiID}"
        : "";

    static bool IsNew(GongFaData art) =>
        art.gongFaID != "" && !GameData.Player.HasLearnedQingJiaoGongFaIdTag(GongFaIdTag.Compute(art.gongFaID));

    void TryTeachMiJi(MiJiItem manual)
    {
        var (player, art) = (GameData.Player, manual.gongFaData);
        if (!IsNew(art)) WarningWindow.Tell("此功法你已请教过，无需再请教");
        else if (current.renQingToPlayer < TeachRenQingCost)
            WarningWindow.Tell($"人情不足（需要{TeachRenQingCost}点，当前{current.renQingToPlayer}点）");
        else
        {
            current.renQingToPlayer -= TeachRenQingCost;
            manual.gainWay = $"请教自{current.cNamhe}";
            player.AddItem(manual);
            player.RecordLearnedQingJiaoGongFaIdTag(GongFaIdTag.Compute(art.gongFaID));
            current.qingJiaoGongFaCache.cachedGongFaIds.Remove(art.gongFaID);
            RecordPlayerMemory(PlayerMemoryActionType.QingJiao);
            MessageUI.Tell($"获得秘籍：{art.dataName}（消耗人情{TeachRenQingCost}，当前{current.renQingToPlayer}点）");
        }
    }
}
