/*
 * Checks what CombatResultWindow pays out and shows after a fight, and how LilianSplit divides a
 * total. Earn first sets up a fight in CombatSystem and replaces its earnings with given deeds;
 * Win or Lose then reads them from there. The player's liLian grows by twice the total the window
 * shows, which is why the expected sums are doubled.
 */
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Combat;

public class CombatResultTests : FightScene
{
    static CombatResultWindow Window => CombatResultWindow.I;

    [Fact]
    public void GainsAreThePlayersAtOnceAndOnlyOnce()
    {
        Earn(CombatType.Character, ("益于外功", 600), ("学以致用", 400));
        var loot = new RewardData { mijirewards = { GongFaGenerate.Instance.Generate(2, 0) } };
        loot.datasRewards.Add(EquipmentFactory.GenerateByType("武器", 3));
        loot.AddItem(ItemAssetMgr.Instance.normalItemDic.Keys.First(), 3);

        Window.Win(loot, () => Ends.Add("confirmed"));
        // Read before anything is confirmed: 600 + 400 earned, paid twice over, gives 2000. The
        // same values are compared again after the clicks.
        var (player, gained) = (GameData.Player, GameData.Player.liLian);
        Assert.Equal((2000, 1, 1), (gained, player.equiomentData.Count, player.allMiji.Count));

        Player.Wait(2);
        Picture("fight-won");
        Player.Press(Key.Space);
        // The second press must neither confirm again nor pay again.
        Player.Press(Key.Space);
        Player.Wait(3);
        Assert.Equal(["confirmed"], Ends);
        Assert.Equal((gained, 1, 1), (player.liLian, player.equiomentData.Count, player.allMiji.Count));
    }

    /// <summary>
    /// The deeds below give 300 + 40 + 400 = 740 for a defeat. A factor of 1.3 makes it 962, and
    /// QieCuo halves it to 370. A victory in QieCuo gives 975 + 130 + 1300 = 2405, of which half is
    /// 1202.5.
    /// </summary>
    [Theory]
    [InlineData(CombatType.Character, false, 1.3f, 962)]    // 0.2 of 1500, 200 and 2000, each rounded, then 1.3 times their sum
    [InlineData(CombatType.Character, false, 0.5f, 740)]    // nothing makes a lesson smaller
    [InlineData(CombatType.QieCuo, false, 1, 370)]
    [InlineData(CombatType.QieCuo, true, 1, 1202)]          // 0.65, then half of it; 1202.5 falls to the even number
    public void ALessonIsWorthWhatTheFightWasAbout(CombatType type, bool win, float fix, int shown)
    {
        Earn(type, ("饱经风霜", 1500), ("学以致用", 200), ("一招制敌", 2000));
        Window.finnalFix = fix;
        // Win has overloads for RewardData and RewardHandler, so a bare null needs the cast.
        if (win) Window.Win((RewardHandler?)null, null);
        else Window.Lose(null);
        Player.Wait(1);

        Assert.Contains($"历练{shown}", Player.Look());
        Assert.Equal(2 * shown, GameData.Player.liLian);
    }

    [Fact]
    public void WhatAnEntrySetsForOneResultIsGoneWithIt()
    {
        Earn(CombatType.Character, ("学以致用", 1000));
        (Window.ResolveFinalLilian, Window.ResolveFinalLilianNote) = (total => -total, "白忙一场");
        Window.Win((RewardData?)null, null);
        // The resolver turned 1000 into -1000, and a negative total takes nothing from the player.
        Assert.Equal(0, GameData.Player.liLian);

        // The same earnings again, now without resolver and note: 1000 shown, 2000 paid.
        Window.Win((RewardData?)null, null);
        Player.Wait(1);
        Assert.Equal(2000, GameData.Player.liLian);
        Assert.DoesNotContain("白忙一场", Player.Look());
    }

    /// <summary>
    /// For a total of 2 over 2 and 1, the exact shares are 1.33 and 0.67. Rounded down they leave
    /// one point, which goes to the second. In the third case the product of total and amount is
    /// far beyond an int.
    /// </summary>
    [Theory]
    [InlineData(1100, new[] { 1500, 500, 200 }, new[] { 750, 250, 100 })]
    [InlineData(2, new[] { 2, 1 }, new[] { 1, 1 })]     // what rounding leaves goes to the largest remainder
    [InlineData(2_000_000_000, new[] { 1_000_000, 1_000_000 }, new[] { 1_000_000_000, 1_000_000_000 })]
    [InlineData(0, new[] { 5, 5 }, new[] { 0, 0 })]
    public void ATotalIsSharedOutAsItWasEarned(int total, int[] earned, int[] shares)
    {
        var entries = earned.Select(amount => ("", amount)).ToArray();

        Assert.Equal(shares, LilianSplit.AllocateByProportion(entries, total).Select(share => share.Amount));
    }

    /// <summary>A fight that was worth this, and is over.</summary>
    static void Earn(CombatType type, params (string Deed, int Amount)[] deeds)
    {
        CombatSystem.Instance.Screen = null;
        CombatSystem.Instance.OnInit([FightTest.Player(attack: 100_000)], [FightTest.Enemy()], null, null, type, "");
        var earned = CombatSystem.Instance.currentData;
        // Cleared after OnInit, so that nothing but the given deeds counts.
        earned.combatAttributes.Clear();
        foreach (var (deed, amount) in deeds) earned.Add(deed, amount);
    }
}
