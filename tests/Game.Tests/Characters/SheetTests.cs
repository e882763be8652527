using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Law;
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
        Assert.Contains(ExperienceMgr.Instance.GetAssets(Life.playerCharacter.exps[0])!.des, Player.Look());
        Player.Press(Key.Escape);
        Assert.False(CharacterInfoViewUI.I.OpenSelf);
    }

    [Fact]
    public void WhatLiesOnTheSheetGoesWithIt()
    {
        Player.Press(Key.C);
        Player.Wait(0.3);
        Player.Click("详情");
        Player.Wait(0.3);
        Picture("CharacterStatuDetial");
        Assert.Contains("移动消耗  1.0", Player.Look());

        CharacterInfoViewUI.I.Close();
        Player.Wait(0.1);

        Assert.DoesNotContain("移动消耗", Player.Look());
    }

    [Fact]
    public void TheScoreLeafTellsWhatHasBeenGainedAndGoesByItself()
    {
        Life.playerCharacter.jiYiDic["练武"] = new() { id = "练武", level = 9 };
        Player.Press(Key.C);
        Player.Wait(0.3);
        Player.Click("武学");
        Player.Wait(0.3);
        Player.Click("五行");
        Player.Wait(0.3);
        Picture("WuXingWindow");
        Assert.Contains("相生", Player.Look());
        Assert.True(WuXueView.I.OpenSelf);

        Player.Wait(5);
        Assert.False(WuXueView.I.OpenSelf);
    }

    [Fact]
    public void AnInjuryIsTreatedWithOneMedicineAfterTheOther()
    {
        var player = Life.playerCharacter;
        player.shangBingRate[BodyPart.ZuoShou] = 0.35f;
        player.shangBingRate[BodyPart.XinZang] = 0.15f;
        var pill = ItemAssetMgr.Instance.allMed[Rarity.SiPin];
        player.AddItem(pill, 3);
        player.AddItem(ItemAssetMgr.Instance.allMed[Rarity.Qipin], 5);
        Player.Wait(0.1);
        Player.Click("心");        // its sign on the map
        Player.Wait(0.3);
        Player.Click("医治");
        Player.Wait(0.3);
        Picture("HealWindow");
        Assert.Contains("攻心", Player.Look());

        Take();
        Assert.Equal((2, 0.05f), (player.GetItemCount(pill), MathF.Round(player.shangBingRate[BodyPart.XinZang], 3)));
        Player.Wait(0.5);
        Picture("HealWindow-treating");
        Player.Wait(1);
        Assert.Contains("5%", Player.Look());

        Take();
        Player.Press(Key.Escape);   // he doesn't wait for the end
        Player.Wait(1.5);

        Assert.Equal([BodyPart.ZuoShou], player.shangBingRate.Keys);
        Assert.Equal(1, player.GetItemCount(pill));
        Assert.False(ShangBingDetial.I.OpenSelf);

        void Take()
        {
            Player.Click(ItemAssetMgr.Instance.GetItemName(pill));
            Player.Click("确定");
        }
    }
}
