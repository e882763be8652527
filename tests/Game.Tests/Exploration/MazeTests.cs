/*
 * Walks through ordinary mazes and checks what strength, prizes, chests, locks and torches do. The
 * tests enter through MazeScene, which clears the ground and answers questions at once, so each
 * line in Shown and each point of energy can be traced to a step. TireTo brings the player to the
 * edge of exhaustion where the order of events matters. Most tests end by looking at whether the
 * map is over and whether the place is still in the world.
 */
using Canglan.Game.Exploration;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Exploration;

public class MazeTests : MazeScene
{
    const string Exhausted = "（我已精疲力尽，还是先撤出此地。）";

    /// <summary>
    /// The base is 80. Skill 9 adds twice 6, where 6 is twice the root of 9, which makes 92. Tier 1
    /// leaves half of that, 46, and tier 2 three tenths, 27.6, which is rounded up to 28.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 80)]
    [InlineData(2, 0, 84)]      // twice the root of 2 is 2
    [InlineData(9, 0, 92)]
    [InlineData(9, 1, 46)]
    [InlineData(9, 2, 28)]      // 27.6
    public void StrengthGrowsWithSkillAndIsSpentOnTheWay(int skill, int tier, int energy)
    {
        // Skill and tier have to be set before Enter, since the energy is worked out when the map
        // is made. The tier is stored as text.
        Life.playerCharacter.jiYiDic[JiYiData.KANTAN] = new() { id = JiYiData.KANTAN, level = skill };
        var place = new QiYuData();
        place.moreDatas.Set(RenQingMissionKeys.FindMissionDifficultyTier, $"{tier}");
        Enter(place);
        Assert.Equal(energy, Map.CurrentAmount);
    }

    /// <summary>
    /// The tier follows how far the giver stands above 习武布衣: the same title gives 0, the next one
    /// 1, and one far above 2.
    /// </summary>
    [Theory]
    [InlineData("习武布衣", 0)]
    [InlineData("初学弟子", 1)]
    [InlineData("在世传奇", 2)]
    [InlineData("天外飞仙", 0)]
    public void WhoStandsHigherAsksForMore(string giver, int tier) =>
        Assert.Equal(tier, RenQingFindMissionDifficultyHelper.ResolveTierByTitles(giver, "习武布衣"));

    [Fact]
    public void WithTheLastStepThePlayerHasToLeaveOnce()
    {
        Enter();
        TireTo(1);
        var next = Step();
        Assert.Equal([Exhausted, "精力耗尽"], Shown);
        Assert.True(Map.IsOver);
        Assert.DoesNotContain(Place, Life.worldData.allAdventures);

        // Once the map is over, neither a step nor the exit may do anything, so still only two
        // lines are shown.
        Map.OnClick(next);
        Map.OnExitDiscoverClick();
        Assert.Equal(2, Shown.Count);
    }

    [Fact]
    public void WhoStillHasStrengthIsAskedBeforeThePlaceIsLost()
    {
        Enter();
        // Refusing keeps the player inside. The question names the energy left, and without a
        // mission it must not speak of one.
        Agrees = false;
        Map.OnExitDiscoverClick();
        Assert.False(Map.IsOver);
        Assert.Contains($"{Map.CurrentAmount}", Assert.Single(Shown));
        Assert.DoesNotContain("受托", Shown[0]);

        Agrees = true;
        Map.OnExitDiscoverClick();
        Assert.Equal((true, "主动退出"), (Map.IsOver, Shown[^1]));
        Assert.DoesNotContain(Place, Life.worldData.allAdventures);
    }

    [Fact]
    public void ThePrizeIsGivenBeforeStrengthGivesOut()
    {
        Enter();
        TireTo(1);
        TakePrize();
        // The step onto the prize spends the last energy, but the prize is handed over before the
        // player is sent out.
        Assert.Equal(["已得", Exhausted, "精力耗尽"], Shown[^3..]);
        Assert.True(Shown.Count > 3);
    }

    [Fact]
    public void WhoTakesThePrizeAndLeavesIsAskedNothingElse()
    {
        // Leaving together with the prize ends the visit at once, so no line about exhaustion may
        // follow although the energy is spent.
        TakesPrizeAndLeaves = true;
        Enter();
        TireTo(1);
        TakePrize();
        Assert.Equal("已得", Shown[^1]);
        Assert.DoesNotContain(Place, Life.worldData.allAdventures);
    }

    [Fact]
    public void ASectsTreasureIsTakenOnceAndEndsTheSearch()
    {
        var piece = EquipmentFactory.GenerateWeapon("剑", EquipmentMaterial.None, (int)Rarity.Yipin, 80);
        Enter(new SectTreasureQiYuData { treasureEquipment = piece });
        TakePrize();
        // The very object from the place has to arrive, not a copy, and only once.
        Assert.Same(piece, Assert.Single(Life.playerCharacter.equiomentData));
        Assert.Equal(("门派至宝", true), (Shown[^1], Map.IsOver));
        Assert.DoesNotContain(Place, Life.worldData.allAdventures);
    }

    [Fact]
    public void ChestsAndFindsAreThereOnceAndAllOfThemAreInTheBag()
    {
        Enter();
        // Counted after entering, so that the difference at the end comes from the steps alone.
        var bag = Count();
        // Stops while some energy is left, so exhaustion does not end the visit, and after 200
        // rounds in any case.
        for (var i = 0; i < 200 && Map.CurrentAmount > 2; i++)
        {
            Map.TryUseDiscoverItemById(ItemJsonUseHandler.TiShenChaId);
            // New cells become chests at even energy and open finds at odd, so both kinds occur.
            // With no new cell in reach the player walks back.
            if (Map.Context.Map.Any(cell => cell.current == Statu.Discover && cell.currentType != CellType.Great))
                Step(cell => (cell.isChest, cell.ra) = (Map.CurrentAmount % 2 == 0, Rarity.SiPin));
            else StepBack();
        }
        Assert.DoesNotContain(Map.Context.Map, cell => cell.current == Statu.Passed && cell.isChest);
        // A stack counts by its amount, training points and money by their number, and anything
        // else as one piece. Experience counts as nothing, because Count does not look at it.
        Assert.Equal(bag + Map.TempReward.Sum(thing => thing.obj switch
        {
            ItemByAmount stack => stack.amount,
            DiscoverRewardViewData { name: "历练" or "文钱" } number => number.amount,
            DiscoverRewardViewData => 0,    // experience
            _ => 1,
        }), Count());

        // Adds things, money and training points into one number, so a stack of three weighs as
        // much as three single pieces.
        int Count()
        {
            var player = Life.playerCharacter;
            return player.itemByCount.Values.Sum() + player.equiomentData.Count + player.allMiji.Count + player.allBooks.Count
                + player.money + player.liLian;
        }
    }

    [Fact]
    public void EachFailureAtALockMakesTheNextTryEasier()
    {
        Enter();
        OpensLock = false;
        CellDiscover door = null!;
        for (var i = 0; i < 3; i++)
        {
            // A failed try neither opens the door nor moves the player, so the search finds the
            // same door again. It is locked only in the first round, which keeps the gain from
            // earlier failures.
            door = Map.Context.Map.First(cell => cell.current == Statu.Discover);
            if (i == 0) door.SetLockInternal(50, false);
            Map.OnClick(door);
        }
        Assert.Equal(["1%", "2%", "3%"], Shown.Where(line => line.EndsWith('%')));
        // Each try costs 2, so three failures bring 80 down to 74, and the success below brings it
        // to 72.
        Assert.Equal(74, Map.CurrentAmount);

        OpensLock = true;
        Map.OnClick(door);
        Assert.Equal((door, 72), (Map.currentPlayerCell, Map.CurrentAmount));
    }

    [Fact]
    public void ATorchLightsARoundPlace()
    {
        Enter(data: new() { mapSizeX = 3, mapSizeY = 30, minDistarnce = 500 });     // a plain rectangle
        var here = Map.currentPlayerCell.pos;
        Assert.True(Map.TryUseDiscoverItemById(ItemJsonUseHandler.HuoZheZiId));
        // Cells that are no longer Locked are the ones seen, written as distances from the player.
        var seen = Map.Context.Map.Where(cell => cell.current != Statu.Locked)
            .Select(cell => (cell.pos.x - here.x, cell.pos.y - here.y)).ToArray();
        Assert.Contains((1, 3), seen);
        Assert.DoesNotContain((2, 3), seen);
        // The light is a circle, not a square: (1, 3) gives 1 + 9 = 10 and is just inside, while
        // (2, 3) gives 13 and stays dark.
        Assert.All(seen, way => Assert.True(way.Item1 * way.Item1 + way.Item2 * way.Item2 <= 10));
    }
}
