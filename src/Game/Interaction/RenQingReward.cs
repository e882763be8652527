namespace Canglan.Game.Interaction;

/// <summary>
/// What a person would part with for a favour: something of their own grade, seldom better. It stays for two to four years, or until
/// the player takes it.
/// </summary>
public static class RenQingReward
{
    const int LeastMonths = 24, MostMonths = 47, LeastItems = 10, MostItems = 20;
    const int OneGradeUp = 80, TwoGradesUp = 95;

    /// By how many grades it is above its giver.
    static readonly int[] prices = [1, 3, 8];

    static readonly (float Chance, Func<int, MissionReward?> Make)[] kinds =
        [(0.01f, MissionMgr.NewBook), (0.15f, NewItems), (0.32f, MissionMgr.NewEquipment), (0.52f, MissionMgr.NewManual)];

    /// <summary>Makes sure that there is one, unless there is nothing to give.</summary>
    public static void Prepare(Character giver)
    {
        if (giver.currentRenqingReward != null && giver.renqingRewardTimeleft > 0) return;
        var title = CharacterTitleDisplayHelper.GetColorTitle(giver);
        var grade = (int)CharacterTypeMgr.Instance.GetRarity(title);
        var gift = kinds.Weighted(kind => kind.Chance).Make(RollGrade(grade)) ?? MissionMgr.GetMissionReward(title);
        giver.currentRenqingReward = gift;
        giver.renQingRewardPrice = prices[Math.Clamp((gift?.GetRarity() ?? grade) - grade, 0, prices.Length - 1)];
        giver.renqingRewardTimeleft = Helper.Between(LeastMonths, MostMonths);
    }

    /// <summary>The favour for the gift, in one go, and the next gift. Null if the favour isn't enough.</summary>
    public static MissionReward? Claim(Character giver)
    {
        if (giver.currentRenqingReward is not { } gift || giver.renQingToPlayer < giver.renQingRewardPrice) return null;
        giver.renQingToPlayer -= giver.renQingRewardPrice;
        giver.currentRenqingReward = null;
        gift.SetGainWay($"来自{giver.cNamhe}的报答");
        gift.OnComplet();
        Prepare(giver);
        return gift;
    }

    static int RollGrade(int grade)
    {
        var roll = Host.Current.Random.Next(100);
        return Math.Min(grade + (roll < OneGradeUp ? 0 : roll < TwoGradesUp ? 1 : 2), (int)Rarity.Yipin);
    }

    /// Of the next lower grade that has any.
    static ItemReward? NewItems(int rarity)
    {
        var items = ItemAssetMgr.Instance;
        var fitting = Enumerable.Range(0, rarity + 1).Reverse()
            .Select(grade => items.missionItemByRarity.GetValueOrDefault((Rarity)grade, []).Random())
            .FirstOrDefault(item => item != null);
        var id = fitting?.itemID ?? items.GetItemByRarity((Rarity)rarity);
        return id == "" ? null : new() { rewardType = "物品", itemID = id, amount = Helper.Between(LeastItems, MostItems) };
    }
}
