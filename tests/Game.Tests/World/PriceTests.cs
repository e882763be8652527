/*
 * Pins down the prices of items, equipment and manuals, and what a shop pays for them. The
 * expected numbers include the rounding, so a change in the order of the calculation can show up
 * here.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.World;

namespace Canglan.Game.Tests.World;

public class PriceTests : GameTest
{
    public PriceTests() => GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };

    /// <summary>
    /// At the same grade a dish costs three times and a medicine five times as much as a material,
    /// while grade 7 brings any price down to 1 in the case tested.
    /// </summary>
    [Theory]
    [InlineData("材料", 3, 2100)]
    [InlineData("菜肴", 3, 6300)]
    [InlineData("药品", 3, 10500)]
    [InlineData("药品", 7, 1)]
    public void AnItemCostsWhatItsKindAndGradeAreWorth(string type, int grade, int price)
    {
        // The shared item is changed in place, because GetPrice gets only its id and looks it up
        // again.
        var item = ItemAssetMgr.Instance.GetItem("菜肴_1")!;
        (item.type, item.rarity) = (type, (Rarity)grade);
        Assert.Equal(price, PriceMgr.GetPrice(item.itemID));
    }

    [Theory]
    [InlineData(2, 60, false, 38400)]
    [InlineData(0, 25, false, 938)]     // 187.5 more: a half goes to the even number
    [InlineData(0, 50, true, 375)]
    [InlineData(7, 50, false, 0)]
    public void APieceOfEquipmentCostsWhatItIsWorth(int grade, int quality, bool isStolen, int price) =>
        Assert.Equal(price, new Ware(new WeaponData { rarity = grade, quality = quality, isStolen = isStolen }).Price());

    /// <summary>
    /// A stolen manual is worth a third: 6700 / 3 gives 2233.
    /// </summary>
    [Theory]
    [InlineData(1, false, 6700)]
    [InlineData(1, true, 2233)]
    [InlineData(7, false, 1)]
    public void AManualCostsWhatItsArtIsWorth(int grade, bool isStolen, int price) =>
        Assert.Equal(price, new Ware(new MiJiItem(new LianTiData { rarity = (Rarity)grade }) { isStolen = isStolen }).Price());

    [Fact]
    public void AShopPaysAShareThatGrowsWithThePlayersSkill()
    {
        var stack = new Ware(ItemAssetMgr.Instance.GetItemBySubTypeAndRarity("木材", Rarity.LiuPin)!.itemID, 3);
        var manual = new Ware(new MiJiItem(new LianTiData()));
        var piece = new Ware(new WeaponData());
        // A stack is rounded as a whole: one piece brings 32, but three bring 98 and not 96.
        Assert.Equal((32, 98, 150, 225), (stack.SellPrice(), stack.SellPrice(3), manual.SellPrice(), piece.SellPrice()));

        // Fifty levels of trade raise the share, so the manual's 150 become 245 and the
        // equipment's 225 become 368.
        GameData.Player.Skill.AddJiYiLevel(JiYiData.TRADE, 50);
        Assert.Equal((53, 159, 245, 368), (stack.SellPrice(), stack.SellPrice(3), manual.SellPrice(), piece.SellPrice()));
    }
}
