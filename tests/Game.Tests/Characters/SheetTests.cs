using Canglan.Game.Characters;
using Canglan.Game.Items;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Characters;

public class SheetTests : SheetScene
{
    [Fact]
    public void ThePortraitOpensTheSheet()
    {
        var player = Life.playerCharacter;
        player.AddItem(Sword("凌秋水剑", 4));
        player.AddItem(Sword("良青锋剑", 2));
        player.AddItem(EquipmentFactory.GenerateArmor("胸甲", EquipmentMaterial.Ruan, 2, 60));
        foreach (var kind in new[] { "玉佩", "手镯", "物件", "手镯" })
            player.AddItem(EquipmentFactory.GenerateJewelry(kind, EquipmentMaterial.Ruan, 3, 60));
        CharacterWear.PutOn(player, player.equiomentData[0]);
        for (var i = 0; i < 3; i++) CharacterWear.PutOn(player, player.equiomentData[2]);
        player.AddShangBing(BodyPart.ZuoShou, 0.35f);
        player.AddShangBing(BodyPart.XinZang, 0.31f);
        player.AddItem(ItemAssetMgr.Instance.allMed[Rarity.SiPin], 2);
        player.AddItem(ItemAssetMgr.Instance.allMed[Rarity.Qipin], 4);
        Player.Click("角色");
        Player.Wait(0.5);
        Picture("CharacterInfoViewUI");
        Player.Click("良青锋剑");
        Player.Wait(0.5);
        Picture("EquipmentDetial");
        Player.Click(player.equiomentData[^1].nAme);
        Player.Wait(0.5);
        Picture("EquipmentDetial-trinket");
        Player.Press(Key.Escape);
        Player.Click("伤病");
        Player.Wait(0.5);
        Player.Click("心");
        Player.Wait(0.5);
        Player.Click("医治");
        Player.Wait(0.5);
        Picture("HealWindow");
    }
}
