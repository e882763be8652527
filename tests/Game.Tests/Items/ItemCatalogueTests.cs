/*
 * Reads the loaded tables of items, effects and handmade pieces and checks them against what other
 * code takes for granted, such as finding an item for any kind and grade. Nothing is changed, so
 * the tests depend neither on each other nor on a running game. When one fails, it is usually the
 * content that needs a look, or the list of rules here after a new kind of item.
 */
using Canglan.Game.Items;

namespace Canglan.Game.Tests.Items;

/// <summary>What the rules expect of the authored things, beyond what the reader checks.</summary>
public class ItemCatalogueTests : GameTest
{
    static readonly Rarity[] grades = Enum.GetValues<Rarity>();

    /// <summary>
    /// The catalogue is kept by kind; this strings the kinds together to one sequence of items.
    /// </summary>
    static IEnumerable<ItemJsonData> All => ItemAssetMgr.Instance.allItemSoBySubType.Values.SelectMany(kind => kind);

    [Fact]
    public void EveryGradeHasSomethingOfEachKind()
    {
        var items = ItemAssetMgr.Instance;
        string[] kinds = ["菜肴", "药品", "杂物", "食物", "药材", "金属", "木材", "皮质", "宝石"];

        // Callers ask by kind and grade and use the answer without a check for null, so a single
        // gap would break them.
        Assert.All(kinds, kind => Assert.All(grades, grade =>
            Assert.NotNull(items.GetItemBySubTypeAndRarity(kind, grade))));
        Assert.Equal(grades, items.canJuan.Keys.Order());
        Assert.All(All.Where(item => item.subType is "菜肴" or "药品"), item => Assert.Equal(item.subType, item.type));
        // The number in the id has to be the grade. A missing item yields null, which fails the
        // comparison instead of throwing.
        Assert.All(Enumerable.Range(1, 5), grade => Assert.Equal((Rarity)grade, items.GetItem($"引子_{grade}")?.rarity));
    }

    [Fact]
    public void AnItemThatOffersItsUseHasOne()
    {
        // Holds in both directions: nothing offers a use without having one, and nothing usable
        // hides it. Dishes need no class of their own.
        Assert.All(All, item => Assert.Equal(
            item.useable,
            item.classType != "" || item.subType == "菜肴" || ItemAssetMgr.IsAdventureOnlyItem(item)));
        // Each class needs the value that it works with, and a gift may only hold ids that exist.
        // An unknown class counts as a failure, so a new one has to be added here.
        Assert.All(All, item => Assert.True(item.classType switch
        {
            "" => true,
            "MoneyPack" => item.amount > 0,
            "LiLianItem" => item.liLianAmount > 0,
            "CaiYaoItem" => item.healAmount > 0,
            "GiftPackItem" => item.items.Count > 0
                && item.items.TrueForAll(gift => ItemAssetMgr.Instance.GetItem(gift.id) != null),
            _ => false,
        }, $"{item.itemID}: {item.classType}"));
    }

    [Fact]
    public void AllKindsOfEquipmentHaveEffectsAndPiecesMadeByHandAreMounts()
    {
        Assert.Equal(EquipmentFactory.allMainType, EquipEffectMgr.Instance.allEffectByEquipType.Keys);

        var pieces = Host.Content.Assets<EquipmentAssets>("SpeicalEquipment");
        // IsType takes exactly HorseData, so a weapon or armour among the handmade pieces fails.
        Assert.All(pieces, piece => Assert.Equal("坐骑", Assert.IsType<HorseData>(piece.data).type));
        Assert.Contains(pieces, piece => piece.id == "红鬃马");
        Assert.Contains(pieces, piece => piece.data.rarity == 0);
    }
}
