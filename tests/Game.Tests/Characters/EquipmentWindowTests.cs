/*
 * Plays through the equipment page and the detail window as a player would: pieces are put in the
 * bag, the page is opened by key and tab, and names and buttons are clicked by their text. The
 * results are read from the screen's text through Look and from the player's own data. Each click
 * that opens or changes a window is mostly followed by a wait, so that the next step meets the
 * finished screen.
 */
using Canglan.Game.Characters;
using Canglan.Game.Items;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Characters;

public class EquipmentWindowTests : SheetScene
{
    static PlayerCharacter player => Life.playerCharacter;

    [Fact]
    public void APieceIsComparedPutOnAndTakenOff()
    {
        // The names are set by hand because the clicks find a piece by its name, so they must
        // differ.
        player.AddItem(Sword("良青锋剑", 2));
        player.AddItem(Sword("凌秋水剑", 4));
        // The first sword leaves the bag when it is put on, so the second is then the only one
        // listed and has something to be compared with.
        CharacterWear.PutOn(player, player.equiomentData[0]);
        OpenEquipment();
        Player.Click("凌秋水剑");
        Player.Wait(0.3);
        Picture("EquipmentDetial");
        Assert.Contains("(+", Player.Look());

        Player.Click("装");
        Player.Wait(0.3);
        Picture("EquipmentViewUI");
        // Putting on a piece where one is already worn swaps them: the old sword is back in the
        // bag, and nothing is lost or doubled.
        Assert.Equal(("凌秋水剑", "良青锋剑"), (player.wp!.nAme, Assert.Single(player.equiomentData).nAme));

        Player.Click("凌秋水剑");
        Player.Wait(0.3);
        Assert.DoesNotContain("(+", Player.Look());     // a worn piece isn't compared
        Player.Click("卸");
        Player.Wait(0.3);
        // "wp" names the slot that the field player.wp holds.
        Assert.Null(CharacterWear.Worn(player, "wp"));
        Assert.Equal(2, player.equiomentData.Count);
    }

    [Fact]
    public void ATrinketIsComparedWithEachWornOneInTurn()
    {
        string[] names = ["清佩", "素镯", "宁符", "玉环"];
        foreach (var name in names)
        {
            // Three trinkets can be worn at a time, so the fourth is the one to be compared.
            var trinket = EquipmentFactory.GenerateJewelry("玉佩", EquipmentMaterial.Ruan, 3, 60);
            (trinket.nAme, trinket.isStolen) = (name, name == "玉环");
            player.AddItem(trinket);
        }
        // Index 0 is right each time, since a worn piece leaves the bag and the next moves up.
        // After three rounds only 玉环 is left.
        for (var i = 0; i < 3; i++) CharacterWear.PutOn(player, player.equiomentData[0]);
        OpenEquipment();
        // A stolen piece is listed with 【赃物】 behind its name, and the click needs the whole text.
        Player.Click("玉环【赃物】");
        Player.Wait(0.3);
        Picture("EquipmentDetial-trinket");

        // The first name comes again at the end: 换 goes round from the third worn trinket to the
        // first.
        foreach (var name in (string[])["清佩", "素镯", "宁符", "清佩"])
        {
            Assert.Contains($"玉环【赃物】  {name}", Player.Look());
            Player.Click("换");
        }
    }

    [Fact]
    public void ALockedPieceIsMarkedAndADiscardedOneIsGone()
    {
        player.AddItem(Sword("良青锋剑"));
        OpenEquipment();
        Player.Click("良青锋剑");
        Player.Wait(0.3);
        Player.Click("锁");
        Assert.True(player.equiomentData[0].isLocked);
        // 弃 only asks. 取消 leaves the piece in the bag, and 丢弃 removes it, even though it is
        // locked.
        Player.Click("弃");
        Player.Wait(0.3);
        Player.Click("取消");
        Player.Wait(0.3);
        Assert.Single(player.equiomentData);

        Player.Click("弃");
        Player.Wait(0.3);
        Player.Click("丢弃");
        Player.Wait(0.3);

        Assert.Empty(player.equiomentData);
        Assert.Contains("已丢弃“良青锋剑”", Player.Look());
        // The detail window must close with its piece, or it would go on showing something the
        // player no longer has.
        Assert.False(EquipmentDetial.I.OpenSelf);
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(2560, 1080)]
    public void TooMuchHasRoomInAnyWindow(int width, int height)
    {
        // The remainder spreads the forty pieces over the grades 0 to 6.
        for (var i = 0; i < 40; i++) player.AddItem(EquipmentFactory.GenerateEquipment(i % 7, 99));
        var blade = Sword("千山鸟飞绝万径人踪灭之剑", 6);
        (blade.createrName, blade.isStolen, blade.qiangHuaLevel) = ("欧阳长风踏雪无痕", true, 3);
        blade.gainWay = "偷窃自七十二连环水寨总舵的老前辈欧阳长风踏雪，在一个月黑风高、谁也没有看见的晚上";
        for (var i = 0; i < 14; i++) blade.intensifyAtts.Add(new() { data = "炎阳强化", amount = 999 });
        // The effects come from the catalogue, so their ids are known ones, whatever the file
        // holds.
        foreach (var effect in EquipEffectMgr.Instance.effs.Keys.Take(8)) blade.allEffect.Add(effect);
        player.equiomentData.Insert(0, blade);
        player.AddItem(Sword("良青锋剑"));
        // The piece added last is worn, so that the overfull blade is also shown with a
        // comparison.
        CharacterWear.PutOn(player, player.equiomentData[^1]);
        Host.Screen.Resize(width, height);
        OpenEquipment();
        Picture($"EquipmentViewUI-{width}x{height}");
        Player.Click(blade.GetDisplayNameWithStolenTag());
        Player.Wait(0.3);
        Picture($"EquipmentDetial-{width}x{height}");

        // That this click still puts the blade on shows that the button can be reached in spite of
        // all the text.
        Player.Click("装");
        Assert.Equal(blade, player.wp);
    }

    void OpenEquipment()
    {
        Player.Press(Key.C);
        Player.Wait(0.3);
        Player.Click("装备");
        Player.Wait(0.3);
    }
}
