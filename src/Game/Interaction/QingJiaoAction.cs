/*
 * Teaches the player a craft skill in exchange for favour. OnAction takes the skill ids from the
 * person's cache, ChooseSkill turns them into a menu, and TryTeachJiYi checks, charges and grants
 * the experience. The menu also sells a pass that stands in for the favour; it is held in
 * skipRenQing, which both the menu and the payment read through SkipsRenQing.
 */
namespace Canglan.Game.Interaction;

/// <summary>
/// A lesson in one of a person's craft skills, for a favour that they owe or for coins of the account. What they teach stays the
/// same for two years.
/// </summary>
public sealed class QingJiaoAction : PlayerActionBase
{
    const int CacheExpireMonths = 24, MaxSelectCount = 3, TeachRenQingCost = 2, TeachXiaKeCoinCost = 2;
    const float TeachExpMin = 10, TeachExpMax = 40, TeachExpSpan = 30, TeachExpCurveK = 27.307177f;

    static readonly string[] refusals =
    [
        "你我交情尚浅，今日怕是难成。改日再来吧。", "情分未到，我也不好破例。你先与我多些往来。", "此事需些人情作保，我现在不便传授。",
    ];

    /// Whose next lesson costs no favour, if it is in this month.
    (string Npc, int Month)? skipRenQing;

    public override string GetActionName() => "请教技艺";

    /// <summary>
    /// Both the person and the month must match, so a pass is worth nothing with somebody else or
    /// once the month turns. Null matches nobody.
    /// </summary>
    bool SkipsRenQing => skipRenQing == (current.characterId, GameData.I.roundCount);

    protected override async Task OnAction()
    {
        AchivementData.I.qingJiaoJiYi++;
        var skills = GetOrCreateCachedJiYiIds(current, GameData.I.roundCount);
        if (skills.Count == 0) await currentBH.Talk("我没什么可教你的");
        else if (await ChooseSkill(skills) is { } id) await TryTeachJiYi(id);
    }

    async Task<string?> ChooseSkill(List<string> skills)
    {
        while (true)
        {
            List<string> options = [.. skills.Select(BuildJiYiOptionText)];
            if (!SkipsRenQing) options.Add($"消耗侠客令x{TeachXiaKeCoinCost}抵扣人情");
            options.Add("离开");
            var choice = await SelectFuntionWindow.I.Ask("请教技艺", "你想请教哪项技艺？", options);
            // Skills come first in the options, so an index below their count is the skill's own.
            // A null choice fails this comparison and ends below without a word; leaving is the
            // last entry, whether or not the coin entry is there.
            if (choice < skills.Count) return skills[choice.Value];
            if (choice == options.Count - 1) await currentBH.Talk("那便改日再谈。");
            if (choice == null || choice == options.Count - 1) return null;
            // Only the coin entry gets this far. Going round again rebuilds the options, so that
            // entry is gone once the pass is set.
            await BuySkip();
        }
    }

    /// <summary>At least 10 from an equal, more the further the teacher is ahead, and nothing from a lesser one.</summary>
    public static float CalculateTeachExp(int targetLevel, int selfLevel)
    {
        var lead = targetLevel - selfLevel;
        // Equal levels give 10, a lead of 30 gives 10 + 30 * (1 - 1/3) = 30, and a lead of 60
        // about 36.7; the curve flattens towards 40.
        return lead < 0 ? 0
            : Math.Clamp(TeachExpMin + TeachExpSpan * (1 - MathF.Exp(-lead / TeachExpCurveK)), TeachExpMin, TeachExpMax);
    }

    /// <summary>What they offer to teach, chosen anew when the old choice is too old.</summary>
    public static List<string> GetOrCreateCachedJiYiIds(Character npc, int currentRound)
    {
        var cache = npc.qingJiaoJiYiCache;
        // Only the ids are cached, not the levels, so the menu and the lesson go by what both
        // sides know at the moment.
        if (cache.IsExpired(currentRound, CacheExpireMonths))
            cache.Reset(currentRound, npc.jiYiDic.Keys.Where(id => npc.GetJiYiLevel(id) >= 1).Picked(MaxSelectCount));
        return cache.cachedJiYiIds;
    }

    string BuildJiYiOptionText(string id)
    {
        var (target, self) = (current.GetJiYiLevel(id), GameData.Player.GetJiYiLevel(id));
        var (name, rest) = (ResolveJiYiName(id), $"({target}/{self})+{CalculateTeachExp(target, self):0}经验");
        return target < self
            ? $"<color={TextColor.PaleGrey}>请教{name}{rest}</color>"
            : $"请教{ColorMgr.Package($"<b>{name}</b>", ColorMgr.GetRarityColor(Rarity.WuPin))}{rest}";
    }

    static string ResolveJiYiName(string id) => JiyiAssetMgr.Instance.allJiYiDic.GetValueOrDefault(id)?.jiYiName ?? id;

    Task BuySkip() => Online.XiaKeCoinManager.Instance.TryUse(
        TeachXiaKeCoinCost, () => skipRenQing = (current.characterId, GameData.I.roundCount));

    async Task TryTeachJiYi(string id)
    {
        var (name, player) = (ResolveJiYiName(id), GameData.Player);
        // Greyed entries can still be chosen, so the level has to be tested here as well.
        if (current.GetJiYiLevel(id) < player.GetJiYiLevel(id))
        {
            await currentBH.Talk($"你的{name}已在我之上，无法再请教。");
            return;
        }
        if (!SkipsRenQing && current.renQingToPlayer < TeachRenQingCost)
        {
            await currentBH.Talk(refusals.Line());
            return;
        }
        if (!await WarningWindow.Ask("确认请教此技艺吗？")) return;

        // Paid only after the player agrees, so a refusal or a change of mind keeps both pass and
        // favour. A valid pass is used up instead of the favour, not along with it.
        if (SkipsRenQing) skipRenQing = null;
        else current.renQingToPlayer -= TeachRenQingCost;
        RecordPlayerMemory(PlayerMemoryActionType.QingJiao);
        // Worked out before it is granted, since the gain may raise the player's level and so
        // change the result.
        var exp = CalculateTeachExp(current.GetJiYiLevel(id), player.GetJiYiLevel(id));
        player.OnGianJiYiExp(id, exp);
        GameData.I.AddHistory($"求得{current.cNamhe}的赐教!,增加{exp:0}点{name}经验");
        await currentBH.Talk($"那我就将我对{name}的一些感悟心得教授与你");
        MessageUI.Tell($"增加{exp:0}点{name}经验");
    }
}
