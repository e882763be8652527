/*
 * Checks what GenerateReward and GenerateAdventureReward hand to the winner of a fight. The first
 * takes things from the loser, who is changed by it, so repeated calls on one character wear them
 * down. The second is given a strength and a number of enemies as well and adds rewards of its
 * own. As chance plays a part, the tests repeat the call and judge the totals or every single
 * result.
 */
using Canglan.Game.Characters;
using Canglan.Game.Items;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests.Characters;

public class LootTests : GameTest
{
    [Fact]
    public void WhatTheWinnerGetsTheLoserLoses()
    {
        var loser = new Character
        {
            wp = EquipmentFactory.GenerateWeapon("剑", EquipmentMaterial.Ying, 0, 50),
            itemByCount = new() { ["菜肴_1"] = 1, ["药品_1"] = 2 },
            allMiji = [.. Enumerable.Range(0, 1000).Select(_ => new MiJiItem(new QingGongData()))],
        };
        var (swords, dishes, medicines, manuals) = (0, 0, 0, 0);
        for (var i = 0; i < 200; i++)
        {
            var loot = CharacterMgr.Instance.GenerateReward(loser);
            swords += loot.datasRewards.Count;
            dishes += loot.itemRewards.Where(stack => stack.id == "菜肴_1").Sum(stack => stack.amount);
            medicines += loot.itemRewards.Where(stack => stack.id == "药品_1").Sum(stack => stack.amount);
            manuals += loot.mijirewards.Count;
        }

        // The totals over all rounds equal what was carried: one sword, one dish, two medicines. A
        // thing that was handed out without being taken away would be counted more than once.
        Assert.Equal((1, 1, 2), (swords, dishes, medicines));
        // Not every manual has to go, but those won and those left must still add up to the
        // thousand.
        Assert.Equal(1000, manuals + loser.allMiji.Count);
        Assert.Null(loser.wp);
    }

    [Fact]
    public void WhoeverCarriesNothingKeepsTheirClothes()
    {
        var poor = new Character { wp = EquipmentFactory.GenerateWeapon("剑", EquipmentMaterial.Ying, 0, 50), money = 100 };

        // Money alone doesn't count as carrying something: with an empty bag the sword is never
        // handed over.
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Empty(CharacterMgr.Instance.GenerateReward(poor).datasRewards));
    }

    /// <summary>
    /// 42 and 43 lie on the two sides of one bound, where the best grade jumps from 2 to 5.
    /// </summary>
    [Theory]
    [InlineData(42, 2)]
    [InlineData(43, 5)]
    [InlineData(380, 6)]
    public void StrongerOpponentsHaveBetterThings(int strength, int best) =>
        Assert.Equal(best, CharacterMgrReward.MaxRarity(strength));

    [Fact]
    public void AnAdventuresOpponentsLeaveSomethingEvenWithEmptyBags()
    {
        var enemy = CharacterMgr.Instance.GetCharacter(400);
        var rewards = Enumerable.Range(0, 200)
            .Select(_ => CharacterMgr.Instance.GenerateAdventureReward(enemy, 400, enemyCount: 3)).ToArray();

        // The last stack grows with the number of enemies, so its amount divides by 3. More than
        // one stack is asked for, so there is always something besides it.
        Assert.All(rewards, reward => Assert.Equal((0, true), (reward.itemRewards[^1].amount % 3, reward.itemRewards.Count > 1)));
        // At 400 the best grade, 6, is within reach, and among 200 rewards it should turn up at
        // least once.
        Assert.Contains(rewards.SelectMany(reward => reward.datasRewards), piece => piece.rarity == 6);
        // Without an enemy the reward is empty, not an error.
        Assert.Empty(CharacterMgr.Instance.GenerateAdventureReward(null, 400, 3).itemRewards);
    }
}
