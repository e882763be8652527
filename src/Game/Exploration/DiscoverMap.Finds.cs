/*
 * Rewards a search. NormalReward tries for a tool, otherwise runs one random entry of its table,
 * and adds practice in one skill either way. Rewards go to the player directly, while rewardCards
 * and tempReward keep a record of them. Skill practice and stories involve the player through Then
 * or Tip.
 */
namespace Canglan.Game.Exploration;

/// What lies about wherever the ground is worth a second look.
partial class DiscoverMap
{
    const float LearnedByGrade = 0.03f;

    /// The tools that turn up, and the bounds of one roll below which they do.
    static readonly (float Below, string Item)[] toolChances =
        [(0.1f, ItemJsonUseHandler.HuoZheZiId), (0.15f, ItemJsonUseHandler.TiShenChaId), (0.18f, ItemJsonUseHandler.QingXinCaoId)];

    void NormalReward(Rarity grade)
    {
        if (GrantTool("奇遇奖励") == null) NormalRewardActions().Random()(grade);
        // Grows with the grade's number: 0 gives 0.03, and 3 gives 0.12.
        var learned = ((int)grade + 1) * LearnedByGrade;
        Player.OnGianJiYiExp(JiYiData.KANTAN, learned);
        AddContent($"勘探技艺经验+{learned:0.##}");
    }

    /// Money comes twice as often as the rest.
    Action<Rarity>[] NormalRewardActions() =>
    [
        Give(WaysideFind.Material), Give(WaysideFind.Food), Give(WaysideFind.Med), Money_Reward, Money_Reward, JiYi_Reward,
        LiLian_Reward, Give(WaysideFind.YinZi), _ => RandomStory(),
    ];

    /// <summary>
    /// Builds an action that fits the reward table. The item's own grade is rolled from the maze's
    /// target rarity; the cell's grade only multiplies the amount.
    /// </summary>
    Action<Rarity> Give(WaysideFind find) => grade =>
    {
        var itemGrade = (Rarity)RarityHelper.GetRarityRandom_0((int)currentData.targetRarity);
        // A find without an item id becomes an empty id, and a failed lookup ends in a notice
        // instead of a reward.
        if (ItemAssetMgr.Instance.GetItem(find.Item(itemGrade) ?? "") is not { } item)
        {
            ShowRewardMissing(find.Card);
            return;
        }
        // The product is halved: 5 pieces on a SiPin cell make 15, then 7.
        var amount = GetHalfRewardAmount(Helper.Between(find.Least, find.Most) * Multiplier(grade));
        Gain(item, amount);
        rewardCards.Add(find.Card);
        AddContent($"{find.Story},获得{Colored(item.itemName, item.GetRarity())}x{amount}");
    };

    void LiLian_Reward(Rarity grade)
    {
        var amount = RewardAmount(grade);
        Player.AddLiLian(amount);
        GainNumber("历练", "历练", amount, grade);
        AddContent($"穿过怪石狭路中总结出经验,获得{Colored($"{amount}", grade)}历练");
    }

    void Money_Reward(Rarity grade)
    {
        var amount = RewardAmount(grade);
        Player.money += amount;
        GainNumber("金钱", "文钱", amount, grade);
        AddContent($"发现别人藏钱的坑,获得{Colored($"{amount}", grade)}文钱");
    }

    /// <summary>Practice in one of three skills, of which the player chooses one.</summary>
    void JiYi_Reward(Rarity grade)
    {
        string[] skills = [.. JiyiAssetMgr.Instance.allJiYis];
        Host.Current.Random.Shuffle(skills);
        // Settled before the player chooses. With target rarity 3 and grade 2, 4 to the power 1.75
        // is about 11.3, cut to 11 and halved to 5; grade 0 yields the minimum of 1.
        var amount = GetHalfRewardAmount((int)(MathF.Pow((int)currentData.targetRarity + 1, 1.75f) * (int)grade * 0.5f));
        rewardCards.Add("技艺");
        Then(async () =>
        {
            // The answer is an index into the three skills offered, which are the first three of
            // the shuffled array, so it fits the whole array too. Fewer than three skills would
            // make the slice throw.
            var skill = skills[await screen.Choose("偶遇一处非常适合冥想,你想就地练习思考些技巧,你选择", skills[..3])];
            Player.OnGianJiYiExp(skill, amount);
            tempReward.Add(new(new DiscoverRewardViewData(skill, amount, null, grade), "奇遇奖励"));
            AddContent($"{skill}技艺经验+{amount}");
        });
    }

    void RandomStory()
    {
        var story = DiscoverMapAsset.I.allStorys.Random();
        AddContent(story.shortContent);
        Tip(story.detial, "确认");
    }

    /// <summary>A tool for mazes, if one turns up.</summary>
    ItemJsonData? GrantTool(string rewardName)
    {
        var roll = Host.Current.Random.NextSingle();
        // The bounds rise and the first match wins, so each tool's chance is the gap to the bound
        // before it: 0.12 misses 0.1 and takes the second tool. From 0.18 up nothing matches, and
        // the default pair has a null Item.
        var id = toolChances.FirstOrDefault(tool => roll < tool.Below).Item;
        if (id == null || ItemAssetMgr.Instance.GetItem(id) is not { } tool) return null;
        Gain(tool, 1);
        rewardCards.Add(tool.itemName);
        AddContent($"{rewardName}获得{tool.itemName}");
        return tool;
    }

    int RewardAmount(Rarity grade)
    {
        // The division by 20 comes first and drops the remainder: a target of 150 gives 7, tripled
        // to 21 for SiPin. The roll makes that 15 to 31, and halving leaves 7 to 15. A target
        // below 20 always ends at 1.
        var amount = currentData.targetRewardAmount / 20 * Multiplier(grade);
        return GetHalfRewardAmount((int)(amount * (0.75f + 0.75f * Host.Current.Random.NextSingle())));
    }

    /// Only these two grades stand out.
    static int Multiplier(Rarity grade) => grade switch { Rarity.SiPin => 3, Rarity.WuPin => 2, _ => 1 };

    /// <summary>
    /// Rounds down, but never below 1, so a reward is never empty.
    /// </summary>
    static int GetHalfRewardAmount(int amount) => Math.Max(1, amount / 2);

    void GainNumber(string card, string unit, int amount, Rarity grade)
    {
        // The card name also picks the sprite, while the unit is the label kept with the amount;
        // for money the two differ.
        rewardCards.Add(card);
        tempReward.Add(new(new DiscoverRewardViewData(unit, amount, SpriteMgr.GetSprite("奇遇奖励_" + card), grade), "奇遇奖励"));
    }

    void Gain(ItemJsonData item, int amount)
    {
        Player.AddItem(item.itemID, amount);
        tempReward.Add(new(new ItemByAmount { id = item.itemID, amount = amount }, "物品"));
    }

    void ShowRewardMissing(string name) => Tip($"{name}配置缺失，无法结算奖励。", "确认");
}
