/*
 * Plays the chain of fights at a camp and checks what it pays. The constructor puts a camp into
 * the world at the player's position; tests open it in AdventureWindow and then click through,
 * flee, or let PlayAdventure fight to the end. The reward tests open AdventureReward directly with
 * chosen strengths, and the allocator test covers how a fight's points are split between now and
 * later.
 */
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Online;
using Canglan.Game.Tests.GameFlow;
using Canglan.Game.World;
using Canglan.Play;
using Canglan.Stage.Controls;

namespace Canglan.Game.Tests.Exploration;

public class RunTests : HudScene
{
    readonly AdventureData camp = new() { sncCode = "camp" };

    public RunTests()
    {
        // xUnit builds the class anew for each test, so a test may call Init again with another
        // level without disturbing the rest.
        camp.Init(Life.currentPos, AdventureAssetMgr.Instance.Get("Level_11")!);
        Life.worldData.AddAdventure(camp);
    }

    [Fact]
    public void TheWayBeginsAndEndsWithASingleFight()
    {
        AdventureWindow.I.Show(camp);
        Player.Wait(0.5);
        // Marks the first fight as won without playing it, which moves the way on to the second
        // column.
        AdventureWindow.I.Pass(0);
        AdventureWindow.I.OnPass();
        Player.Wait(0.1);
        Picture("AdventureWindow");
        var columns = AdventureWindow.I.Subtree().OfType<AdventureComlum>().ToArray();

        Assert.Equal(5, columns.Length);
        Assert.All([columns[0], columns[^1]], column => Assert.Equal("战", Assert.Single(column.Children.Cast<AdventureCell>()).Label));
        // Only the column at index 1 may be clicked: the one behind is done and those ahead aren't
        // reached yet.
        Assert.All(columns, (column, i) => Assert.All(column.Children.Cast<AdventureCell>(), cell => Assert.Equal(i == 1, cell.IsEnabled)));
    }

    [Fact]
    public void WhoeverRunsAwayLosesThePlace()
    {
        var from = Life.currentPos;
        AdventureWindow.I.Show(camp);
        Player.Wait(0.5);
        // Escape must not count as running away, since that costs the place; it takes a click and
        // a confirmation.
        Player.Press(Stage.Input.Key.Escape);
        Assert.True(AdventureWindow.I.IsActive);
        Player.Click("逃跑");
        Player.Click("确定");
        Player.Wait(0.5);

        Assert.False(AdventureWindow.I.IsActive);
        Assert.DoesNotContain(camp, Life.worldData.allAdventures);
        // The player is thrown back one to three steps; 0 would leave them standing on the lost
        // place.
        Assert.InRange(Loc.Dictence(from, Life.currentPos), 1, 3);
    }

    [Fact]
    public void AWoundedPlayerIsWarnedOnceBeforeEachFight()
    {
        Life.playerCharacter.Statu.currrentHpRate = 0.7f;
        AdventureWindow.I.Show(camp);
        Player.Wait(0.5);
        Player.Click("1-1");
        Player.Wait(0.3);
        Assert.Contains("气血不满,是否先恢复气血", Player.Look());
        Player.Click("确认");
        // Confirming only closes the warning and starts nothing. The second click on the same
        // fight goes through without asking again, though the health is still at 70 percent.
        Assert.False(BeforeCombatWindow.I.IsActive);
        Player.Click("1-1");
        Assert.True(BeforeCombatWindow.I.IsActive);
    }

    [Fact]
    public void TheLastVictoryLeadsToTheReward()
    {
        var player = Life.playerCharacter;
        player.Statu.self = player.Statu.self with { gengu = 9000, qili = 9000, congHui = 9000, lingMin = 9000 };
        player.LearnGongFa(GongFaGenerate.Instance.GetWuGong((int)Rarity.Yipin, "拳法", 10));
        player.Refresh();
        // Replaces the level from the constructor in the camp that already stands in the world.
        camp.Init(Life.currentPos, AdventureAssetMgr.Instance.Get("Level_0")!);
        var said = new List<string>();
        AdventureWindow.I.onWin.Add(() => said.Add("won"));
        AdventureWindow.I.Show(camp);
        Player.Wait(0.5);
        Player.PlayAdventure();

        // A list and not a flag, so that a callback fired twice would show.
        Assert.Equal(["won"], said);
        Assert.DoesNotContain(camp, Life.worldData.allAdventures);
        Assert.True(player.allMiji.Count >= 3);
        // The hook belongs to a single run. Left set, it would reach into the next fight's result;
        // the defeat below has to clear it too.
        Assert.Null(CombatResultWindow.I.ResolveFinalLilian);
    }

    /// <summary>
    /// The same helper plays the run, but the player isn't strengthened here and loses. The place
    /// goes as after a victory, only without manuals.
    /// </summary>
    [Fact]
    public void ADefeatEndsTheAdventure()
    {
        AdventureWindow.I.Show(camp);
        Player.Wait(0.5);
        Player.PlayAdventure();

        Assert.DoesNotContain(camp, Life.worldData.allAdventures);
        Assert.Empty(Life.playerCharacter.allMiji);
        Assert.Null(CombatResultWindow.I.ResolveFinalLilian);
    }

    [Fact]
    public void EveryOtherCardGivesOneMoreForACoin()
    {
        NetWorkPlyaerMgr.I.onLineItem.HandleAdsRewardSuccess(1);
        Player.Wait(0.2);
        Player.Click("确认");
        AdventureReward.I.Show(new() { streath = 20 }, 0, 801, null);
        Player.Wait(0.5);
        Player.Click("第1张");
        Player.Wait(1);
        Picture("AdventureReward");
        // Taken into an array before clicking, as each click changes which buttons still match.
        // Three cards less the chosen one leave two.
        var others = AdventureReward.I.Subtree().OfType<PushButton>().Where(button => button.Label.StartsWith("再取一本") && button.IsActive).ToArray();
        Assert.Equal(2, others.Length);
        foreach (var button in others) button.Click();
        Player.Wait(1);

        // Three manuals from the first choice and one more from each of the two other cards.
        Assert.Equal(5, Life.playerCharacter.allMiji.Count);
        Assert.DoesNotContain("再取一本", Player.Look());
    }

    [Fact]
    public void FoodIsEatenFromThePlainestOn()
    {
        var player = Life.playerCharacter;
        player.Statu.hpLimit = 1000;
        (player.Statu.currrentHpRate, player.itemByCount) = (0.3f, new() { ["菜肴_4"] = 1, ["菜肴_3"] = 1, ["菜肴_1"] = 4 });

        // Starts at 300 of 1000 health. Three of the four 菜肴_1 fill it up, so one is left over and
        // the better dishes aren't touched.
        Dishes.FillUp();

        Assert.Equal(1, player.Statu.currrentHpRate);
        Assert.Equal((1, 1, 1), (player.GetItemCount("菜肴_1"), player.GetItemCount("菜肴_3"), player.GetItemCount("菜肴_4")));
    }

    /// <summary>
    /// The fifth is rounded down and the rest kept: 501 pays 100 now and 401 later, 2 pays 0 now
    /// and 2 later, so no point is lost.
    /// </summary>
    [Theory]
    [InlineData(501, 100, 401)]
    [InlineData(2, 0, 2)]
    [InlineData(0, 0, 0)]
    public void AFightPaysAFifthAtOnce(int total, int now, int later)
    {
        var allocator = new AdventureCombatLiLianAllocator();
        Assert.Equal(now, allocator.ResolveImmediateLiLian(total));
        Assert.Equal(later, allocator.ConsumeDeferredLiLian());
        // Consuming empties the store, so the same points can't be paid out twice.
        Assert.Equal(0, allocator.deferredLiLian);
    }

    /// <summary>
    /// In the first two rows 27086 - 801 = 26285, so the held-back points are added in full.
    /// Strength 10 with a boss of 20 also pays as much as 20 without one, yet gets a different
    /// grade.
    /// </summary>
    [Theory]
    [InlineData(10, 20, 801, 27086, Rarity.LiuPin)]
    [InlineData(20, 0, 0, 26285, Rarity.WuPin)]
    [InlineData(50, 50, 0, 47683, Rarity.SanPin)]
    [InlineData(0, 0, 0, 3750, Rarity.Qipin)]
    [InlineData(400, 400, 0, 184234, Rarity.Yipin)]
    public void TheEndPaysTwiceAndGivesThreeManuals(int streath, int boss, int heldBack, int points, Rarity grade)
    {
        var (player, isDone) = (Life.playerCharacter, 0);
        var before = player.liLian;
        AdventureReward.I.Show(new() { streath = streath, bossStreath = boss }, 47.7f, heldBack, () => isDone++);
        Player.Wait(0.5);
        // Double the points are paid as soon as the window opens, before any card is chosen.
        Assert.Equal(before + 2 * points, player.liLian);

        Player.Click("离开");
        Player.Wait(0.3);
        Player.Click("确认");
        Player.Wait(0.5);
        // Trying to leave with no card chosen keeps the window open, so the manuals can't be
        // missed by accident.
        Assert.True(AdventureReward.I.IsActive);

        Player.Click("第2张");
        Assert.Equal([grade, grade, grade], player.allMiji.Select(manual => manual.gongFaData.rarity));
        Player.Click("离开");
        Player.Wait(1);
        // The callback runs once, for the exit that really closes the window and not for the
        // earlier attempt.
        Assert.Equal((1, false), (isDone, AdventureReward.I.IsActive));
    }
}
