/*
 * Trades in the shop of one town with clicks and keys. Goods go into a basket first, and Amount
 * reads the balance from the screen; Hero.money, 38600 at the start, changes only when the deal is
 * struck. The constructor gives the hero a known set of goods, and the tests count on its numbers
 * and grades. Waits follow the inputs, since windows and the display of a trade take time.
 */
using System.Text.RegularExpressions;
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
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
        // The grades run 0, 1, 2, 0, 1 for manuals and equipment alike, so the piece at index 2 is
        // the only one of grade 2.
        for (var i = 0; i < 5; i++)
        {
            Hero.AddItem(Manual(i % 3));
            Hero.AddItem(EquipmentFactory.GenerateEquipment(i % 3, 40));
        }
        Hero.allMiji[1].isStolen = Hero.equiomentData[2].isStolen = true;
        Hero.AddItem(EquipmentFactory.GenerateWeapon("剑", EquipmentMaterial.Ying, 1, 28));
        // The sixth piece is worn and leaves the bag, which is why later tests count five.
        CharacterWear.PutOn(Hero, Hero.equiomentData[^1]);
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
        // Space moves one piece at a time: X3 becomes X2, and after the third nothing is left to
        // show.
        Player.Press(Key.Space);
        Assert.Contains($"[{name} X2]", Player.Look());
        Player.Press(Key.Space);
        Player.Press(Key.Space);
        Player.Wait(0.3);
        Assert.Null(ShopWindow.I.Shown);
        // Buying counts as negative, so three dishes appear as minus three times the price.
        Assert.Contains($"收支相抵  {-3 * price}", Player.Look().Replace("\n", "  "));

        // The same name now stands in the basket, and each click there gives one piece back.
        for (var left = 3; left > 0; left--) Player.Click($"{name} X{left}");
        Assert.Contains($"[{name} X3]", Player.Look());
        // Filling and emptying the basket has touched neither the money nor the shop's stock.
        Assert.Equal((38600, 3), (Hero.money, city.allItems["菜肴_2"]));
    }

    [Fact]
    public void PiecesAndManualsChangeHandsForThePriceShown()
    {
        city.allItems.Clear();
        // One stolen piece and one manual are sold and one sword is bought, so the balance mixes
        // both directions.
        var (sold, bought) = (Hero.equiomentData[2], EquipmentFactory.GenerateWeapon("剑", EquipmentMaterial.Ying, 2, 47));
        city.allSaleEquipments = [bought];
        OpenShop();
        Player.Click($"{sold.GetDisplayNameWithStolenTag()} 赃");
        Player.Wait(0.3);
        Player.Click("卖");
        Player.Wait(0.3);
        Player.Click(Hero.allMiji[0].itemName);
        Player.Wait(0.3);
        Picture("shop-manual");
        Player.Press(Key.Space);
        Player.Wait(0.3);
        Player.Click(bought.nAme);
        Player.Wait(0.3);
        Picture("shop-equipment");
        Player.Click("买");
        Player.Wait(0.3);

        // The balance is read before the deal, because the basket is empty afterwards.
        var shown = Amount();
        Player.Press(Key.Space);
        Assert.Equal(38600 + shown, Hero.money);        // done before it is shown
        Player.Press(Key.Escape);                       // and nothing can be done until it has been
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Picture("shop-trading");
        Assert.True(ShopWindow.I.OpenSelf);
        Player.Wait(1.2);

        // The second Space must not have paid again: the money has moved once, by the amount
        // shown.
        Assert.Equal((38600 + shown, 0), (Hero.money, Amount()));
        Assert.Contains(bought, Hero.equiomentData);
        Assert.Contains(sold, city.allSaleEquipments);
        // The shop's stock holds the piece without the mark of a theft.
        Assert.False(sold.isStolen);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AWindowThatClosesNeverLosesAnything(bool isStruck)
    {
        OpenShop();
        Player.Click(Name("木材_1") + " X26");
        Player.Wait(0.3);
        // A puts the whole stack into the basket, all 26 pieces.
        Player.Press(Key.A);
        Player.Wait(0.3);
        var shown = Amount();
        if (isStruck) Player.Click("交易");
        // Closing comes right after the click. A deal that was struck has to stand in full, and
        // one that wasn't has to leave the goods with the hero.
        ShopWindow.I.Close();
        Player.Wait(3);

        Assert.Equal(isStruck ? (38600 + shown, 0) : (38600, 26), (Hero.money, Hero.GetItemCount("木材_1")));
        // The shop is opened again to see that no old basket comes back with it.
        Player.Click("商铺");
        Player.Wait(0.3);
        Assert.Equal(0, Amount());
    }

    [Fact]
    public void NewGoodsInTheMiddleOfADealAreShownBeforeAnythingIsPaid()
    {
        city.allItems["菜肴_2"] = 3;
        OpenShop();
        Player.Click(Name("菜肴_2") + " X3");
        Player.Wait(0.3);
        Player.Press(Key.A);
        Player.Wait(0.3);
        // The chosen dishes vanish from the stock while they lie in the basket, so the deal can't
        // be kept as shown.
        city.allItems.Clear();
        Player.Press(Key.Space);
        Player.Wait(0.3);

        Assert.Contains("货物已有变动,还请重新挑选", Player.Look());
        // Nothing was paid, nothing was received, and the basket was emptied.
        Assert.Equal((38600, 0, 0), (Hero.money, Hero.GetItemCount("菜肴_2"), Amount()));
        Player.Press(Key.Escape);
        Player.Wait(0.1);
        // Escape closes the warning on top and leaves the shop open below it.
        Assert.Equal((false, true), (WarningWindow.I.OpenSelf, ShopWindow.I.OpenSelf));
    }

    [Fact]
    public void EverythingOfSomeGradesIsSoldAtOnce()
    {
        OpenShop();
        Player.Press(Key.Q);
        Player.Wait(0.3);
        Player.Click("七品");
        Player.Click("六品");
        Player.Click("秘籍");
        Player.Click("物品");
        // The second click takes the items out of the selection again, so they have to survive the
        // sale.
        Player.Click("物品");
        Picture("shop-bulk-sale");
        // This only fills the basket; the money moves with a later Space.
        Player.Press(Key.Space);
        Player.Wait(0.3);
        Picture("shop-bulk-basket");
        Player.Press(Key.Space);        // once too often: nobody has looked into the basket yet
        Assert.Equal(38600, Hero.money);
        Player.Wait(1);
        Player.Press(Key.Space);
        Player.Wait(2);

        Assert.All(Hero.allMiji, manual => Assert.Equal(Rarity.WuPin, manual.gongFaData.rarity));
        // Dishes and wood are untouched, and so is the equipment, whose kind was never selected.
        Assert.Equal((6, 26, 5), (Hero.GetItemCount("菜肴_1"), Hero.GetItemCount("木材_1"), Hero.equiomentData.Count));
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    public void TooManyGoodsHaveRoomInAnyWindow(int width, int height)
    {
        // Ninety pieces of the highest grade, every third one stolen, make a list far longer than
        // the window.
        for (var i = 0; i < 90; i++)
        {
            var piece = EquipmentFactory.GenerateEquipment(6, 155);
            piece.isStolen = i % 3 == 0;
            Hero.AddItem(piece);
        }
        // The size is changed before the shop opens, so the window is laid out for it from the
        // start.
        Host.Screen.Resize(width, height);
        OpenShop();
        Player.Press(Key.Q);
        Player.Wait(0.3);
        Player.Click("一品");
        Player.Click("装备");
        Player.Press(Key.Space);
        Player.Wait(1);
        Picture($"shop-{width}x{height}");
        Player.Press(Key.Space);
        // Only the five pieces of lower grades are left, and the balance was paid although the
        // goods didn't fit on one page.
        Assert.Equal((5, true), (Hero.equiomentData.Count, Hero.money > 9_000_000));
    }

    /// <summary>
    /// The sign is part of the match. When no balance is on the screen, the empty group makes
    /// int.Parse throw, so a shop that isn't open can't pass for a balance of 0.
    /// </summary>
    int Amount() => int.Parse(Regex.Match(Player.Look(), @"收支相抵\s+(-?\d+)").Groups[1].Value);

    void OpenShop()
    {
        Enter("city_bailu");
        Player.Click("商铺");
        Player.Wait(0.3);
    }

    static string Name(string id) => ItemAssetMgr.Instance.GetItemName(id);
}
