/*
 * Plays through the character sheet and what opens from it: the details, the score leaf and the
 * treatment of injuries. The tests prepare the player or another person in `Life`, open the sheet
 * by a click, by the key C or directly through Show, and compare the screen's text with the data.
 * Waits stand between the steps because windows and numbers need time to change. Money and
 * injuries are set on the player directly, and the screen has to find out by itself.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Npc;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Characters;

public class SheetTests : SheetScene
{
    [Fact]
    public void ThePortraitOpensThePlayersOwnSheet()
    {
        Player.Click("角色");
        Player.Wait(0.5);
        Picture("CharacterInfoViewUI");
        Assert.Contains("1286文", Player.Look());

        Life.playerCharacter.money = 99;    // nobody has to tell the sheet
        Player.Wait(0.1);
        Assert.Contains("99文", Player.Look());

        Player.Click("信息");
        Player.Wait(0.1);
        Picture("ExperiencePage");
        // The experience is one of those that SheetScene gave the player, and its description is
        // looked up in the catalogue, not written out here.
        Assert.Contains(ExperienceMgr.Instance.GetAssets(Life.playerCharacter.exps[0])!.des, Player.Look());
        Player.Press(Key.Escape);
        Assert.False(CharacterInfoViewUI.I.OpenSelf);
    }

    [Fact]
    public void WhoIsElsewhereKeepsTheirThingsToThemselves()
    {
        // The person stands on a cell of their own and is registered under their id, because the
        // sheet gets only the character and has to find the position through the manager.
        var person = new CharacterBehavior
        {
            character = new() { characterId = "pei", cNamhe = "裴照雪", iconID = "女_12", title = "门派内传" }, currentPos = new(1, 1),
        };
        CharacterMgr.Instance.characterById.Add("pei", person);

        Show();
        Assert.Contains("无法查看其装备与背包", Player.Look());
        Player.Press(Key.Escape);
        Player.Wait(0.3);
        Picture("CharacterInfoViewUI-elsewhere");
        // Round brackets stand for a page that can't be opened, square ones for a page that can.
        Assert.Contains("(背包)  [技艺]", Player.Look());
        Show();
        Assert.DoesNotContain("无法查看", Player.Look());    // once is enough

        // Once both stand on the same cell the bag opens. The position is judged when the sheet is
        // shown, so Show has to be called again.
        person.currentPos = Life.currentPos;
        Show();
        Assert.Contains("[背包]", Player.Look());
        // The arts of somebody else have no page at all, not even on the same cell.
        Assert.DoesNotContain("[武学]", Player.Look());

        void Show()
        {
            CharacterInfoViewUI.I.Show(person.character);
            Player.Wait(0.3);
        }
    }

    [Fact]
    public void AMemberOfAGangIsCalledSoAndRoomIsFoundForEverything()
    {
        // This member belongs to a gang, a sect and a family at once, and the gang decides the
        // name and the standing on the sheet. Long names and huge numbers fill every field as far
        // as it goes, and the player's own id opens all pages.
        var member = new BangPaiCharacter
        {
            characterId = Character.CHRARCTER_ID, type = CharacterType.BangPaiMember, cNamhe = "欧阳长风踏雪",
            bangPaiName = "七十二连环水寨总舵", bangPaiTitle = "贼首",
            title = "一剑霜寒十四州的老前辈老英雄", money = int.MaxValue, maxZiZhi = 99999, ziZhi = 88888, iconID = "男_07",
            menPaiID = "sect",
            exps = [.. ExperienceMgr.Instance.expDic.Keys.Take(30)],
        };
        Life.worldData.allSects.Add(new() { id = "sect", sectName = "灵鹤派" });
        // The sect lookup must know the new sect before the sheet asks for it.
        Life.worldData.RefreshSect();
        Life.worldData.martialFamilies.Add(
            new() { familyId = "f", familyName = "欧阳家", memberCharacterIds = [member.characterId] });
        member.statu.self.gengu = 99999;
        // Takes the huge attribute over into the derived numbers before the sheet is shown.
        member.Refresh();
        CharacterInfoViewUI.I.Show(member);
        Player.Wait(0.3);
        Player.Click("信息");
        Player.Wait(0.3);
        Picture("CharacterInfoViewUI-too-much");

        Assert.Contains("欧阳长风踏雪 (七十二连环水寨总舵)", Player.Look());
        Assert.Contains("地位  贼首", Player.Look());
        Assert.Contains(member.title, Player.Look());
    }

    [Fact]
    public void WhatLiesOnAPageGoesWithIt()
    {
        // The details can be left in two ways, by another tab or by closing the whole sheet, and
        // must vanish with both.
        foreach (var leave in new Action[] { () => Player.Click("伤病"), CharacterInfoViewUI.I.Close })
        {
            Player.Press(Key.C);
            Player.Wait(0.3);
            Player.Click("详情");
            Player.Wait(0.3);
            Picture("CharacterStatuDetial");
            Assert.Contains("移动消耗  1.0", Player.Look());

            leave();
            Player.Wait(0.1);

            Assert.DoesNotContain("移动消耗", Player.Look());
            // After the first way the sheet is still open and would be in the way of the next
            // round's C; after the second this changes nothing.
            CharacterInfoViewUI.I.Close();
            Player.Wait(0.1);
        }
    }

    [Fact]
    public void TheScoreLeafTellsWhatHasBeenGainedAndGoesByItself()
    {
        // A practised skill and a body art give the leaf something to count.
        Life.playerCharacter.jiYiDic["练武"] = new() { id = "练武", level = 9 };
        Life.playerCharacter.learnedGongFaDatas.Add(GongFaGenerate.Instance.GetLianTi((int)Rarity.Yipin, 10));
        Player.Press(Key.C);
        Player.Wait(0.3);
        Player.Click("武学");
        Player.Wait(0.3);
        Player.Click("五行");
        Player.Wait(0.3);
        Picture("WuXingWindow");
        Assert.Contains("相生", Player.Look());
        Assert.True(WuXueView.I.OpenSelf);

        // Nothing is clicked here: the leaf closes when its time is up.
        Player.Wait(5);
        Assert.False(WuXueView.I.OpenSelf);

        // The player object itself is replaced, as when an heir takes over, and OnStart tells the
        // listeners. A view that kept the old player or the old score would show it below.
        Life.playerCharacter = new() { characterId = Character.CHRARCTER_ID, iconID = "男_01" };
        PlayerManager.Instance.OnStart!();
        WuXueView.I.Open();
        Player.Wait(0.3);
        Assert.Contains("0/20  0", Player.Look());      // an heir isn't measured by the one before
    }

    [Fact]
    public void AnInjuryIsTreatedWithOneMedicineAfterTheOther()
    {
        var player = Life.playerCharacter;
        // Two wounds are needed, so that the choice can change from the arm to the heart and one
        // is left at the end.
        player.shangBingRate[BodyPart.ZuoShou] = 0.35f;
        player.shangBingRate[BodyPart.XinZang] = 0.15f;
        var pill = ItemAssetMgr.Instance.allMed[Rarity.SiPin];
        player.AddItem(pill, 3);
        player.AddItem(ItemAssetMgr.Instance.allMed[Rarity.Qipin], 5);
        Player.Wait(0.1);
        Player.Click("左臂");      // its sign on the map
        Player.Wait(0.3);
        Player.Click("医治");
        Player.Wait(0.3);
        // The window was opened for the arm. The medicine must now go to the heart, whose own
        // effect, 攻心, is shown.
        Player.Click("心");        // on second thoughts
        Player.Wait(0.3);
        Picture("HealWindow");
        Assert.Contains("攻心", Player.Look());

        Take();
        // The injury is healed in the data at once, before any wait: 0.15 - 0.10 = 0.05, and one
        // pill of three is gone. The rounding hides the float's error.
        Assert.Equal((2, 0.05f), (player.GetItemCount(pill), MathF.Round(player.shangBingRate[BodyPart.XinZang], 3)));
        Player.Wait(0.5);
        Picture("HealWindow-treating");
        // The number on screen runs after the data and gets here only after a while.
        Player.Wait(1);
        Assert.Contains("5%", Player.Look());

        // The second pill is worth more than the 0.05 that is left, so the wound is removed
        // altogether and never falls below zero.
        Take();
        // Closing the window in the middle must neither undo the treatment nor use a third pill,
        // and the window behind it has to be closed in the end too.
        Player.Press(Key.Escape);   // he doesn't wait for the end
        Player.Wait(1.5);

        Assert.Equal([BodyPart.ZuoShou], player.shangBingRate.Keys);
        Assert.Equal(1, player.GetItemCount(pill));
        Assert.False(ShangBingDetial.I.OpenSelf);

        void Take()
        {
            InventoryUI.I.SetActive(false);     // it lists the same medicines
            Player.Click(ItemAssetMgr.Instance.GetItemName(pill));
            Player.Click("确定");
        }
    }
}
