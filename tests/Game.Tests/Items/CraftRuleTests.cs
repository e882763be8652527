/*
 * Pins down the rules of gathering, forging and cooking without any window. The constructor starts
 * a fresh game with 30 days left and an empty-handed player, and the tests call Gathering, Forging
 * and Cooking directly. They compare what a call returns with what the bag then holds, so that
 * nothing is told but not given. Where chance has a part, many runs are made and the results are
 * held to a range.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Items;

public class CraftRuleTests : GameTest
{
    static readonly Loc here = new(5, 5);

    public CraftRuleTests() => GameData.I = new()
    {
        roundCount = 1, currentRoundLeft = 30,
        playerCharacter = { characterId = Character.CHRARCTER_ID, cNamhe = "沈清和" },
    };

    static PlayerCharacter player => GameData.Player;

    [Fact]
    public void AGatheringCostsItsDaysAndGivesExactlyWhatItTells()
    {
        // The forest gives up 5 days and one of its stock, and the player gains 10 of liLian. The
        // land's stock is kept by place, which is why the other tests ask for it with the same
        // Loc.
        var harvest = Gathering.Gather(new() { type = CellData.Forest, index = here });

        Assert.Equal((25, 4, 10), (GameData.I.currentRoundLeft, Gathering.Left(here), player.liLian));
        Assert.Equal(harvest.Finds, player.itemByCount);
        // A grab may come up empty, with Found null, and then counts as 0 in the sum.
        Assert.Equal(harvest.Finds.Values.Sum(), harvest.Grabs.Sum(grab => grab.Found?.amount ?? 0));
        Assert.Equal(0.01f * harvest.Finds.Values.Sum(), player.weight, 3);
    }

    /// <summary>
    /// The amounts grow with skill and are multiplied by times: in the last row 5 times 2, 4 and 6
    /// gives 10, 20 and 30.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, new[] { 2 })]
    [InlineData(12, 1, 3, new[] { 2 })]
    [InlineData(31, 1, 5, new[] { 2, 4 })]
    [InlineData(80, 5, 6, new[] { 10, 20, 30 })]
    public void SkillFindsBetterThingsAndMoreOfThem(int level, int times, int best, int[] amounts)
    {
        List<ItemByAmount> finds = [];
        for (var i = 0; i < 100; i++)
        {
            // Set anew in each round, so that whatever a gathering adds to the skill can't blur
            // the row being tested.
            player.GetJiYi(JiYiData.SHENGCUN).level = level;
            finds.AddRange(Gathering.Gather(new() { type = CellData.Mountain, index = here }, times).Grabs.Select(grab => grab.Found!));
        }

        Assert.Equal(best, finds.Max(find => (int)ItemAssetMgr.Instance.GetRarity(find.id)));
        Assert.Equal(amounts, finds.Select(find => find.amount).Distinct().Order());
    }

    /// <summary>
    /// Two gatherings beyond the full stock leave a debt of 2. Left shows 0 until it is paid: the
    /// years take it from -2 to -1, 0 and at last 1.
    /// </summary>
    [Fact]
    public void LandThatWasAskedForTooMuchTakesLongerToRecover()
    {
        for (var i = 0; i < Gathering.Full + 2; i++) Gathering.Gather(new() { index = here });
        for (var year = 1; year <= 3; year++)
        {
            GameData.World.YearPass();
            Assert.Equal(year == 3 ? 1 : 0, Gathering.Left(here));
        }
    }

    [Fact]
    public void OpenLandMostlyHasNothing()
    {
        var grabs = Enumerable.Range(0, 100).SelectMany(_ => Gathering.Gather(new() { index = here }).Grabs).ToArray();

        Assert.InRange(grabs.Count(grab => grab.Found == null), 550, 640);
    }

    [Theory]
    [InlineData("剑", "木材", 0, "", "引子_1", 1)]
    [InlineData("胸甲", "金属", 1, "", "引子_1", 2)]
    [InlineData("玉佩", "宝石", 3, "引子_2", "引子_3", 2)]
    [InlineData("刀", "金属", 6, "引子_5", "引子_5", 2)]
    public void TheForgeTakesWhatItNeedsAndLeavesACatalyst(string piece, string kind, int grade, string used, string left, int amount)
    {
        // A forging needs 25 of the material, so 24 are refused and one more is enough.
        var material = ItemAssetMgr.Instance.GetItemBySubTypeAndRarity(kind, (Rarity)grade)!;
        player.AddItem(material.itemID, 24);
        Assert.Equal("材料数量不足", Forging.Refusal(material));
        player.AddItem(material.itemID, 1);
        if (used != "")
        {
            // The catalyst needed is grade - 1 pieces: for grade 3 one is too few and two will do,
            // for grade 6 four are too few and five will do. The two lowest rows need none.
            player.AddItem(used, grade - 2);
            Assert.Equal("引子数量不足", Forging.Refusal(material));
            player.AddItem(used, 1);
        }
        Assert.Equal("", Forging.Refusal(material));

        var forged = Forging.Forge(piece, material);

        Assert.Equal((piece, grade, "沈清和"), (forged.Piece.subType, forged.Piece.rarity, forged.Piece.createrName));
        Assert.Same(forged.Piece, Assert.Single(player.equiomentData));
        // Spent stacks may stay in the bag with a count of 0 and are left out. What remains is
        // just the new catalyst, so material and old catalyst were used up completely.
        Assert.Equal([(left, amount)], player.itemByCount.Where(stack => stack.Value > 0).Select(stack => (stack.Key, stack.Value)));
    }

    [Theory]
    [InlineData(0, 5, 30, 1)]
    [InlineData(100, 77, 155, 11)]
    public void SkillMakesTheQualityAndTheEngraving(int level, int worst, int best, int engraved)
    {
        player.GetJiYi(JiYiData.ZHIZUO).level = level;
        var material = ItemAssetMgr.Instance.GetItemBySubTypeAndRarity("木材", Rarity.Qipin)!;

        // Level 0 gives a range of 5 to 30 and level 100 one of 77 to 155. The forged piece below
        // is expected at the upper end.
        Assert.Equal((worst, best), Forging.Quality(level));
        var piece = Forging.Forge("扇", material).Piece;
        Assert.Equal((best, engraved), (piece.quality, piece.attAmount.addAmount));
    }

    [Theory]
    [InlineData("食物", "菜肴", 5, 15)]
    [InlineData("药材", "药品", 1, 2)]
    public void ThePotGivesTheSameGradeOrSometimesTheNext(string ingredient, string product, int fewest, int most)
    {
        var food = ItemAssetMgr.Instance.GetItemBySubTypeAndRarity(ingredient, Rarity.WuPin)!;
        // Exactly enough for 200 dishes, so the next attempt must return null. The spread runs the
        // lazy query to its end before that attempt is made.
        player.AddItem(food.itemID, 200 * Cooking.Needed);
        ItemByAmount[] cooked = [.. Enumerable.Range(0, 200).Select(_ => Cooking.Cook(food)!)];

        Assert.Null(Cooking.Cook(food));
        Assert.All(cooked, made => Assert.Equal(product, ItemAssetMgr.Instance.GetItem(made.id)!.subType));
        Assert.Equal((fewest, most), (cooked.Min(made => made.amount), cooked.Max(made => made.amount)));
        Assert.Equal([Rarity.WuPin, Rarity.SiPin], cooked.Select(made => ItemAssetMgr.Instance.GetRarity(made.id)).Distinct().Order());
        // Between 4 and 17.5 percent of the 200 may turn out one grade better, a band wide enough
        // for chance.
        Assert.InRange(cooked.Count(made => ItemAssetMgr.Instance.GetRarity(made.id) == Rarity.SiPin), 8, 35);
        // The ingredient is used up, so the bag holds the cooked pieces and nothing else.
        Assert.Equal(cooked.Sum(made => made.amount), player.itemByCount.Values.Sum());
    }

    [Fact]
    public void WhatCannotBeCookedStays()
    {
        var iron = ItemAssetMgr.Instance.GetItemBySubTypeAndRarity("金属", Rarity.Qipin)!;
        player.AddItem(iron.itemID, 30);

        // Metal isn't an ingredient; the refusal must come before anything is taken from the bag.
        Assert.Null(Cooking.Cook(iron));
        Assert.Equal(30, player.GetItemCount(iron.itemID));
    }
}
