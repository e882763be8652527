/*
 * Checks what reading classics brings: points per category, the craft skill that grows with them,
 * and the bonuses a category unlocks at set thresholds. The constructor puts a fresh life with a
 * player into GameData.I, and two tests compare that player with a plain Character, who gets
 * nothing. They put volumes in by hand and read the outcome back from the player's skill level,
 * statu and forge level. The other two look at the drawn copies and at the book and bonus tables
 * themselves.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests.Martial;

public class ClassicsTests : GameTest
{
    public ClassicsTests() => GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };

    [Fact]
    public void WhatThePlayerHasReadRaisesTheCraftSkill()
    {
        var (player, somebody) = (GameData.Player, new Character());
        var best = BookSOManager.Instance.jiYiByBooks[JiYiData.YISHU].MaxBy(book => book.rarity)!;
        // Sets the four flags directly instead of calling LearnBook. In a book of the highest
        // rarity for this skill they count 7 points each, so 28 in all, which is enough for level
        // 1.
        player.allLearndBooks[best.id] = new() { yi = true, er = true, san = true, si = true };

        Assert.Equal(4 * 7, player.GetBookAmount("岐黄"));
        Assert.Equal(1, player.GetJiYiLevel(JiYiData.YISHU));
        Assert.Equal(0, somebody.GetJiYiLevel(JiYiData.YISHU));
    }

    [Fact]
    public void ACategoryGivesEveryBonusThatItsPointsReach()
    {
        // Ten volumes of four points make 40 in a category, so the thresholds 10, 30 and 40 are
        // met, while 50 with its conspicuous 100 is not.
        DianJiSoMgr.Instance.dic["岐黄"] = Bonuses((10, "气血", 2.5f), (30, "防御", 3.5f), (40, "命中", 1), (50, "气血", 100));
        DianJiSoMgr.Instance.dic[BookItem.DUAN_ZAO] = Bonuses((10, "锻造", 1), (40, "锻造", 2), (40, "锻造", -5));
        var (player, somebody) = (GameData.Player, new Character());
        foreach (var id in new[] { "岐黄_3", "锻造_3" })   // ten volumes of four points each
            for (var volume = 0; volume < 10; volume++) player.LearnBook(id, volume);

        foreach (var person in new[] { player, somebody })
        {
            DianJiEffectApplier.ApplyPlayerEffectsBeforeStatuRefresh(person);
            DianJiEffectApplier.ApplyPlayerEffectsAfterStatuRefresh(person);
        }

        // 2.5 arrives as 2 and 3.5 as 4, as rounding halves to the even number gives.
        Assert.Equal((2, 4, 4, 1),
            (player.statu.hpAddtional, player.statu.gongfaNeiDef, player.statu.gongfaWaiDef, player.statu.addtional.mingzhong));
        Assert.Equal((0, 0), (somebody.statu.hpAddtional, somebody.statu.addtional.mingzhong));
        // 1 and 2 add up to 3; the -5 takes nothing away although its threshold is met.
        Assert.Equal((3, 0), (DianJiEffectApplier.GetExtraForgeLevel(player), DianJiEffectApplier.GetExtraForgeLevel(somebody)));

        static DianJiEffectSO Bonuses(params (int, string, float)[] all) => new()
        {
            allDatas = [.. all.Select(one => new DianJiEffectData { unLock = one.Item1, type = one.Item2, amount = one.Item3 })],
        };
    }

    /// <summary>
    /// 300 draws give each of the seven grades 42 or 43 turns, so a count or a repeated volume that
    /// goes wrong now and then is likely to show.
    /// </summary>
    [Fact]
    public void ACopyHoldsOneToThreeVolumesOfAClassicOfItsGrade() => Assert.All(Enumerable.Range(0, 300), i =>
    {
        var copy = BookItem.GetBook((Rarity)(i % 7), "")!;

        Assert.Equal((Rarity)(i % 7), BookSOManager.Instance.allBook[copy.bookID].rarity);
        Assert.InRange(copy.contiansPic.Count, 1, 3);
        Assert.Distinct(copy.contiansPic);
    });

    [Fact]
    public void EveryCategoryCanBeReadToItsLastBonus()
    {
        string[] known = ["气血", "攻击", "防御", "会心", "命中"];

        Assert.Equal(BookSOManager.Instance.allType.Order(), DianJiSoMgr.Instance.dic.Keys.Order());
        Assert.All(DianJiSoMgr.Instance.dic, category =>
        {
            // The sum of MaxEffect is all that a reader can collect in the category; a bonus that
            // asks for more could not be reached.
            var most = BookSOManager.Instance.typeByBooks[category.Key].Sum(book => book.MaxEffect);
            Assert.All(category.Value.allDatas, bonus => Assert.InRange(bonus.unLock, 1, most));
            // Forging is exempt from the known types, as its bonuses come out through
            // GetExtraForgeLevel.
            if (category.Key != BookItem.DUAN_ZAO)
                Assert.All(category.Value.allDatas, bonus => Assert.Contains(bonus.type, known));
        });
    }
}
