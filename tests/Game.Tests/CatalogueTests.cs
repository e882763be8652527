/*
 * Checks the game's catalogues through the `Instance` of each manager. One test asks that the
 * catalogues hold entries at all; the others look things up by title, strength, kind and grade, or
 * name, and compare the answer with a known entry. The lookups change no catalogue, so the tests
 * need no order among themselves.
 */
using Canglan.Game.Characters;
using Canglan.Game.Exploration;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests;

public class CatalogueTests : GameTest
{
    /// The reader is strict, so a file that its records don't fit in every field fails here, with its line.
    [Fact]
    public void EveryCatalogueReadsItsFile()
    {
        // Just a count other than zero is asked for, so entries can be added or removed without
        // touching this test.
        Assert.All(
            [
                CharacterTypeMgr.Instance.allTitleAssets.Count, ShangBingManager.Instance.dictionary.Count,
                ExperienceMgr.Instance.expDic.Count, SectCellDataMgr.Instance.sectCellDic.Count,
                EquipEffectMgr.Instance.effs.Count, JiyiAssetMgr.Instance.allJiYis.Count,
                WuXingMgr.Instance.allAssets.Count, DianJiSoMgr.Instance.dic.Count, BookSOManager.Instance.allBook.Count,
                AdventureAssetMgr.Instance.adventureById.Count, AdventureAssetMgr.Instance.discoverDic.Count,
            ],
            count => Assert.NotEqual(0, count));
        Assert.NotEmpty(CharacterIcons.Instance.GetSpriteId(gender: true));
    }

    /// <summary>
    /// Whole sequences are compared, so the people's ladder must have exactly eleven steps, in the
    /// order of GetTitle(0) to GetTitle(10).
    /// </summary>
    [Fact]
    public void AdventuresAndPeopleClimbTheSameLadder() => Assert.Equal(
        CharacterTypeMgr.Instance.allTitleAssets.Select(step => step.title),
        Enumerable.Range(0, 11).Select(LevelByAdventure.Instance.GetTitle));

    /// <summary>
    /// A bound belongs to the title above it: 3 still has the first title, 4 already the next. A
    /// negative strength gets the same title as 3 instead of none.
    /// </summary>
    [Theory]
    [InlineData(-5, "习武布衣")]
    [InlineData(3, "习武布衣")]
    [InlineData(4, "初学弟子")]
    [InlineData(1000, "在世传奇")]
    public void AStrengthBelongsToTheLastTitleThatItReaches(int strength, string title) =>
        Assert.Equal(title, LevelByAdventure.Instance.GetTitleByStreath(strength));

    [Fact]
    public void OfAKindAndGradeTheFirstItemThatCanBeFoundIsMeant()
    {
        var items = ItemAssetMgr.Instance;

        // The search by kind and grade and the ready table of foods must name the same dish.
        Assert.Equal("菜肴_1", items.GetItemBySubTypeAndRarity("菜肴", Rarity.Qipin)!.itemID);
        Assert.Equal("菜肴_1", items.allFoods[Rarity.Qipin]);
        Assert.DoesNotContain(items.allItemSoByr.Values.SelectMany(grade => grade), ItemAssetMgr.IsAdventureOnlyItem);
    }

    [Fact]
    public void APieceMadeByHandIsNewEachTime()
    {
        var (one, other) = (SpeicalEquipmentMgr.Instance.Get("红鬃马")!, SpeicalEquipmentMgr.Instance.Get("红鬃马")!);

        Assert.IsType<HorseData>(one);
        Assert.NotSame(one, other);
        // With a shared object a change to one horse would show in the other, and with a shared
        // sncCode the two couldn't be told apart by it.
        Assert.NotEqual(one.sncCode, other.sncCode);
        // -1 is no grade; the answer is null, not an exception.
        Assert.Null(SpeicalEquipmentMgr.Instance.GetByRarity(-1));
    }
}
