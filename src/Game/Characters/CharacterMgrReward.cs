namespace Canglan.Game.Characters;

/// <summary>What a won fight brings: some of the loser's things, or new ones from whoever has no things of their own.</summary>
public static class CharacterMgrReward
{
    const int WornChance = 15, CarriedChance = 10, FindChance = 25, EquipmentChance = 50;

    static Random Random => Host.Current.Random;

    /// <summary>Takes the loot out of what the loser has. Somebody with an empty bag keeps their clothes too.</summary>
    public static RewardData GenerateReward(Character enemy)
    {
        var loot = new RewardData();
        if (enemy.IsCharacterEmpty()) return loot;
        if (Helper.GetChance(WornChance) && CharacterWear.Take(enemy, CharacterWear.GearSlots.Random()) is { } worn) loot.datasRewards.Add(worn);
        foreach (var (id, count) in enemy.itemByCount)
            if (Helper.GetChance(CarriedChance) && count > 0) loot.AddItem(id, Random.Next(1, Math.Max(2, count)));
        foreach (var stack in loot.itemRewards) enemy.MinusItem(stack.id, stack.amount);
        Take(enemy.allMiji, loot.mijirewards);
        Take(enemy.equiomentData, loot.datasRewards);
        enemy.Refresh();
        return loot;
    }

    /// <summary>New things, up to a grade that grows with the strength.</summary>
    public static RewardData GenerateAdventureReward(Character? enemy, int streath, int enemyCount)
    {
        var reward = new RewardData();
        if (enemy == null) return reward;
        var best = MaxRarity(streath);
        DataManager.Add($"副本强度{streath},奖励最高品级{best}");
        for (var i = 0; i < enemyCount; i++)
        {
            if (!Helper.GetChance(FindChance)) continue;
            var grade = RarityHelper.GetTargetRarity(best);
            if (Random.Next(1, 101) < EquipmentChance) reward.datasRewards.Add(EquipmentFactory.GenerateEquipment(grade, 0));
            else reward.mijirewards.Add(GongFaGenerate.Instance.Generate(grade, 0));
        }
        var rarity = RarityHelper.GetTargetRarity(best);
        for (var left = Random.Next(1, 2 * enemyCount); left > 0; left--)
        {
            reward.AddItem(ItemAssetMgr.Instance.GetItemByRarity((Rarity)rarity), Random.Next(2, 5));
            rarity = RarityHelper.GetTargetRarity(best);
        }
        reward.itemRewards.Add(new() { id = GetNormalMissionItem(rarity).itemID, amount = Random.Next(2, 6) * enemyCount });
        return reward;
    }

    /// <summary>Something that missions ask for. There is nothing of the highest grade.</summary>
    public static ItemJsonData GetNormalMissionItem(int r) =>
        ItemAssetMgr.Instance.missionItemByRarity[(Rarity)Math.Min(r, (int)Rarity.ErPin)].Random();

    public static int MaxRarity(int streath) => Math.Min((int)Rarity.Yipin, 3 * (int)MathF.Pow(streath, 0.185f) - 1);

    static void Take<T>(List<T> carried, List<T> loot)
    {
        List<T> taken = carried.FindAll(_ => Helper.GetChance(CarriedChance));
        loot.AddRange(taken);
        carried.RemoveAll(taken.Contains);
    }
}
