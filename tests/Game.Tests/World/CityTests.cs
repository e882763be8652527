/*
 * Checks what a town does as months pass: it renews its goods, clears shelves that have grown too
 * full, and has people arrested. Most tests drive one hand-made town through OnRoundPass or
 * Refresh, while the first generates a whole world. Manuals are a limited stock shared with the
 * world's allGongFaMiji, so the tests count them there and in the towns together.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.World;

public class CityTests : GameTest
{
    /// <summary>
    /// The count of 9 keeps a renewal of the goods away from tests that are about something else.
    /// </summary>
    readonly CityData town = new() { cityId = "city_yangxi", type = CellData.Town, loc = new(31, 23), nextRefreshCount = 9 };
    readonly WorldData world;

    public CityTests()
    {
        // GameData.I must be replaced first, because the world is then taken from it.
        GameData.I = new() { roundCount = 3, playerCharacter = { characterId = Character.CHRARCTER_ID } };
        world = GameData.World;
    }

    [Fact]
    public void EveryTownOfANewWorldHasGoodsAndTakesItsManualsFromTheStock()
    {
        GongFaGenerate.Instance.wugongAmount = 1000;
        GongFaGenerate.Instance.Generate();

        CityGenerate.Generate();

        Assert.Equal(MapData.I.cityDatas.Select(cell => cell.des), world.cityDatas.Keys);
        Assert.All(world.allCities, city =>
        {
            Assert.InRange(city.nextRefreshCount, 5, 12);
            Assert.NotEmpty(city.allItems);
            Assert.NotEmpty(city.allMiJiItems);
            Assert.NotEmpty(city.allSaleEquipments);
        });
        // A manual on a shelf has left the stock, so both together still make the 1000 that were
        // generated.
        Assert.Equal(1000, world.allGongFaMiji.Count + world.allCities.Sum(city => city.allMiJiItems.Count));
    }

    [Fact]
    public void NewGoodsComeInTheirMonthAndOldManualsGoBack()
    {
        // With a count of 2 the first month changes nothing and the second renews. The town's
        // manual is the only one there is, so it can be on the shelf afterwards only if it went
        // back to the stock and was drawn again.
        town.allMiJiItems.Add(new());
        town.allItems.Add("old", 1);
        town.nextRefreshCount = 2;

        town.OnRoundPass();
        Assert.Contains("old", town.allItems.Keys);
        town.OnRoundPass();

        Assert.DoesNotContain("old", town.allItems.Keys);
        Assert.InRange(town.allItems.Count, 5, 79);
        Assert.Single(town.allMiJiItems);   // the only one that the world has
    }

    [Fact]
    public void AThinCatalogueLeavesTheShelvesEmpty()
    {
        ItemAssetMgr.Instance.allitemType.Clear();

        town.Refresh();

        Assert.InRange(town.allItems.Count, 0, 1);   // at most a dish
    }

    /// <summary>
    /// A hundred of each may stay. With 101, pieces of equipment are cut down to ten and the
    /// manuals are cleared out altogether.
    /// </summary>
    [Theory]
    [InlineData(100, 100, 100)]
    [InlineData(101, 10, 0)]
    public void WhatNobodyBuysDoesNotPileUp(int held, int pieces, int manuals)
    {
        for (var i = 0; i < held; i++)
        {
            town.allSaleEquipments.Add(new WeaponData());
            town.allMiJiItems.Add(new());
        }

        town.OnRoundPass();

        Assert.Equal((pieces, manuals), (town.allSaleEquipments.Count, town.allMiJiItems.Count));
    }

    /// <summary>
    /// Each refusal changes just one condition of the first case: the month, the distance, where 10
    /// is still too near and 11 is enough, or the company.
    /// </summary>
    [Theory]
    [InlineData(3, 11, "", true)]
    [InlineData(4, 11, "", false)]         // the law acts every third month
    [InlineData(3, 10, "", false)]         // the player might see it
    [InlineData(3, 11, "friends", false)]  // nobody is taken from their company
    public void TheLawTakesPeopleWhoAreAlone(int month, int playerDistance, string company, bool taken)
    {
        GameData.I.roundCount = month;
        GameData.I.currentPos = new(town.loc.x - playerDistance, town.loc.y);
        world.cityDatas.Add(town.cityId, town);
        var person = new CharacterBehavior
        {
            character = new() { characterId = "somebody", health = 10 }, currentPos = town.loc, companionGroupId = company,
        };
        // The person is entered at the town's own position, as it is there that the town has to
        // find them.
        CharacterMgr.Instance.characterPos[town.loc] = [person];

        // One arrest in fifty passes is enough for the first case, while in the others none may
        // have happened. The count is set back each time, or the goods would be renewed along the
        // way.
        for (var tries = 0; tries < 50; tries++)
        {
            town.nextRefreshCount = 9;
            town.OnRoundPass();
        }

        Assert.Equal(taken, person.IsInPrison());
    }
}
