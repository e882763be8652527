/*
 * Uses items straight from the catalogue on a hero built for the purpose, and checks his health,
 * his bag and the answer of Use. The constructor replaces GameData.I for each test, since Use
 * works on that shared state; the items need not be carried first.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Items;

namespace Canglan.Game.Tests.Items;

public class ItemUseTests : GameTest
{
    /// <summary>
    /// Half of 20,000 leaves room for 10,000, enough for the 9,600 of one dish to count in full
    /// while a stronger one meets the limit.
    /// </summary>
    public ItemUseTests() =>
        GameData.I = new() { playerCharacter = { statu = { hpLimit = 20_000, currentHp = 10_000, currrentHpRate = 0.5f } } };

    [Theory]
    [InlineData("菜肴_1", 10_300)]    // 包子, 七品
    [InlineData("菜肴_10", 19_600)]   // 红烧肉, 四品
    [InlineData("菜肴_17", 20_000)]   // no more than there is room for
    [InlineData("药材_10", 11_500)]   // 枸杞 says itself how much
    public void FoodAndHerbsHeal(string id, int health)
    {
        Assert.True(Use(id));
        Assert.Equal(health, GameData.Player.Statu.currentHp);
    }

    [Theory]
    [InlineData("菜肴_1")]   // nothing to heal
    [InlineData("火折子")]   // outside a maze
    [InlineData("金属_1")]   // ore
    public void WhatDoesNothingCostsNothing(string id)
    {
        // Only the dish depends on this: it is refused because nothing is left to heal. The other
        // two are refused for reasons of their own.
        GameData.Player.Statu.currrentHpRate = 1;

        Assert.False(Use(id));
    }

    [Fact]
    public void GiftsAreUnpacked()
    {
        // The same pack is opened twice, so its contents have to add up in the bag; all is counted
        // only after the third pack.
        Use("初-佳肴");
        Use("初-佳肴");
        Use("初-习武");

        Assert.Equal((20, 10, 5000),
            (GameData.Player.GetItemCount("菜肴_1"), GameData.Player.GetItemCount("菜肴_4"), GameData.Player.liLian));
    }

    /// <summary>
    /// An unknown id throws here, so a misspelt one cannot pass for an item that does nothing.
    /// </summary>
    static bool Use(string id) => ItemAssetMgr.Instance.GetItem(id)!.Use(tip: true);
}
