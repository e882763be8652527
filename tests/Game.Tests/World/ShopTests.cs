using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.World;

public class ShopTests : TownScene
{
    readonly CityData city;

    public ShopTests()
    {
        city = GameData.GetCity("city_bailu");
        for (var i = 0; i < 300; i++) Life.worldData.allGongFaMiji.Add(Manual(i % 4));
        city.Init();
        foreach (var (id, count) in new[] { ("菜肴_1", 6), ("食物_1", 41), ("皮质_2", 18), ("宝石_3", 3), ("木材_1", 26) })
            Hero.AddItem(id, count);
        for (var i = 0; i < 5; i++)
        {
            Hero.AddItem(Manual(i % 3));
            Hero.AddItem(EquipmentFactory.GenerateEquipment(i % 3, 40));
        }
        Hero.allMiji[1].isStolen = Hero.equiomentData[2].isStolen = true;
        CharacterWear.PutOn(Hero, EquipmentFactory.GenerateWeapon("剑", EquipmentMaterial.Ying, 1, 28));
    }

    [Fact]
    public void AStackGoesOneByOneIntoTheBasketAndBack()
    {
        city.allItems["菜肴_2"] = 3;
        OpenShop();
        var (name, price) = (Name("菜肴_2"), new Ware("菜肴_2", 1).Price());
        Player.Click($"{name} X3");
        Player.Wait(0.3);
        Picture("shop-item");
        Player.Press(Key.Space);
        Assert.Contains($"[{name} X2]", Player.Look());
        Player.Press(Key.Space);
        Player.Press(Key.Space);
        Player.Wait(0.3);
        Assert.Null(ShopWindow.I.Shown);
        Assert.Contains($"收支相抵  {-3 * price}", Player.Look().Replace("\n", "  "));

        for (var left = 3; left > 0; left--) Player.Click($"{name} X{left}");
        Assert.Contains($"[{name} X3]", Player.Look());
        Assert.Equal((38600, 3), (Hero.money, city.allItems["菜肴_2"]));
    }

    void OpenShop()
    {
        Enter("city_bailu");
        Player.Click("商铺");
        Player.Wait(0.3);
    }

    static string Name(string id) => ItemAssetMgr.Instance.GetItemName(id);
}
