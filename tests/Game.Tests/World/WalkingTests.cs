/*
 * Covers the walk over the map: a click on a cell lays a route and shows its days, the button
 * starts the walk, and clicks, windows, a heavy bag or the month's end interrupt it. The tests act
 * through the player's clicks and keys, let time pass, then read the walker's cell, the days left
 * and the month. Time has to advance between steps, since the walk only proceeds with it. The last
 * tests check the cost of a step, flights and the guards' chance.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.World;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Game.Tests.World;

public class WalkingTests : MapScene
{
    /// <summary>
    /// With a space, unlike the travel station's button. The tests use it both to press the button
    /// and to see that it is gone.
    /// </summary>
    const string Go = "启 程";

    [Fact]
    public void AClickShowsTheWayAndItsDaysAndTheButtonWalksIt()
    {
        Player.ClickCell(38, 20);
        Assert.Contains("10天", Player.Look());      // over the bridge
        Picture("Map-route");
        Player.Click(Go);
        Player.Wait(5);

        // The month starts with 30 days, and the way takes 10 of them.
        Assert.Equal((new Loc(38, 20), 20), (Walker.currentPos, GameData.I.currentRoundLeft));
        // Sight reaches three cells past the goal: 38 + 3 = 41 is known, 42 is not.
        Assert.True(GameData.I.HasKnown(new(41, 20)));
        Assert.False(GameData.I.HasKnown(new(42, 20)));
        Assert.DoesNotContain(Go, Player.Look());
    }

    [Fact]
    public void TheDaysCanBeReadAsLongAsTheGoalIsSeen()
    {
        Player.ClickCell(38, 20);
        var days = Host.Root.Subtree().OfType<Text>().Single(text => text.Label == "10天");
        var (goal, camera, view) = (WorldMap.ToPos(new(38, 20)), CameraControl.Instance, WorldMap.Instance.View.Camera.View);
        var screen = SKRect.Create(Host.Screen.Width, Host.Screen.Height);
        foreach (var (x, y) in new[] { (-0.49f, 0f), (0.49f, 0f), (0.3f, -0.48f), (-0.49f, 0.47f) })
        {
            // Puts the goal off the view's centre by the given share of its size. The edge is at
            // 0.5, so 0.49 leaves the goal barely in sight while its label would stick out.
            camera.dragSign.Position = goal - new SKPoint(view.Width * x, view.Height * y);
            camera.OnDrag();
            Player.Wait(3);
            Assert.True(screen.Contains(days.ScreenBounds()), $"{x} {y}: {days.ScreenBounds()}");
        }
        Picture("Map-route-at-the-edge");
    }

    [Fact]
    public void AClickMeanwhileStopsTheWalkAtTheNextCell()
    {
        Player.ClickCell(38, 20);
        Player.Click(Go);
        Host.Advance(0.6);
        // Both are read before the next click, which may lay another path.
        var (before, goal) = (Walker.currentPos, WorldMap.Instance.currentPath[^1]);
        Player.ClickCell(31, 19);
        Player.Wait(3);

        // The step under way is finished, hence exactly one cell. The click only stops the walk
        // and doesn't start one to the new cell.
        Assert.Equal(1, Loc.Dictence(before, Walker.currentPos));
        Assert.NotEqual(goal, Walker.currentPos);
        Assert.False(PlayerControl.Instance.isMoving);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARightClickTakesTheWayBackOrStopsTheWalk(bool isWalking)
    {
        var home = Walker.currentPos;
        Player.ClickCell(38, 20);
        if (isWalking) Player.Click(Go);
        Host.Advance(0.6);
        Player.ClickAt(new(900, 500), PointerButton.Right);
        Player.Wait(3);

        Assert.False(PlayerControl.Instance.isMoving);
        Assert.DoesNotContain(Go, Player.Look());
        // Without a walk he hasn't moved at all. With one he may have gone a few cells before the
        // click.
        Assert.InRange(Loc.Dictence(home, Walker.currentPos), 0, isWalking ? 4 : 0);
    }

    [Fact]
    public void ADoubledClickOnTheButtonDoesNotStopTheWalk()
    {
        Player.ClickCell(38, 20);
        // Taken before the first click, because the second must hit the same spot even if the
        // button is gone by then. A click on the map there would stop the walk.
        var place = PlayerControl.Instance.goBtn.ScreenBounds();
        Player.ClickAt(new(place.MidX, place.MidY));
        Player.ClickAt(new(place.MidX, place.MidY));
        Player.Wait(5);

        Assert.Equal(new Loc(38, 20), Walker.currentPos);
    }

    [Fact]
    public void TheHeroStandsStillWhileAWindowIsOpen()
    {
        Player.ClickCell(38, 20);
        Player.Click(Go);
        Host.Advance(0.5);
        WarningWindow.Tell("且慢");
        var (here, days) = (Walker.currentPos, GameData.I.currentRoundLeft);
        Player.Wait(3);
        // Neither the cell nor the days may change behind the window. Closing it is enough for the
        // walk to go on, with no new press of the button.
        Assert.Equal((here, days), (Walker.currentPos, GameData.I.currentRoundLeft));

        Player.Press(Key.Enter);
        Player.Wait(5);
        Assert.Equal(new Loc(38, 20), Walker.currentPos);
    }

    [Fact]
    public void WithTooHeavyABagTheWalkWaitsForThePlayerToEndTheMonth()
    {
        // Three days are too few for a way of ten, and the weight keeps the month from ending by
        // itself.
        GameData.I.currentRoundLeft = 3;
        GameData.Player.AddItem("残卷_1", 99_900);
        Player.ClickCell(38, 20);
        Player.Click(Go);
        Player.Wait(2);
        Player.Press(Key.Enter);    // the warning
        Player.Wait(1);
        Assert.Contains("过月后动身", Player.Look());
        var here = Walker.currentPos;

        // Choosing another goal doesn't end the month either, but it replaces the waiting one:
        // after ToNewRound he arrives at (31, 19), not at (38, 20).
        Player.ClickCell(31, 19);
        Player.Wait(1);
        Assert.Equal((1, here), (GameData.I.roundCount, Walker.currentPos));

        Walker.ToNewRound(tipweight: true, isPlayerControl: true);
        Player.Wait(5);
        Assert.Equal((2, new Loc(31, 19)), (GameData.I.roundCount, Walker.currentPos));
    }

    [Fact]
    public void WhoIsBroughtElsewhereHasNoWalkLeft()
    {
        Player.ClickCell(38, 20);
        Player.Click(Go);
        Host.Advance(0.5);
        // Ends a walk in progress. The second half does the same to a walk that waits for the next
        // month, so the new month must leave him at Start.
        Walker.BringTo(Start);
        Player.Wait(3);
        Assert.Equal((Start, false), (Walker.currentPos, PlayerControl.Instance.isMoving));

        GameData.I.currentRoundLeft = 0;
        GameData.Player.AddItem("残卷_1", 99_900);
        Player.ClickCell(31, 19);
        Player.Press(Key.Enter);
        Walker.BringTo(Start);
        Walker.ToNewRound(tipweight: true, isPlayerControl: true);
        Player.Wait(3);
        Assert.Equal((2, Start), (GameData.I.roundCount, Walker.currentPos));
    }

    [Fact]
    public void WhoClicksTheWaterGoesToItsBank()
    {
        var water = new Loc(29, 19);
        // Guards the test's own premise: if the map changed here, the rest would prove nothing.
        Assert.True(MapData.I[water].IsBlock);

        Player.ClickCell(water.x, water.y);

        Assert.False(MapData.I[WorldMap.Instance.currentPath[^1]].IsBlock);
        Assert.Equal(1, Loc.Dictence(WorldMap.Instance.currentPath[^1], water));
    }

    [Fact]
    public void WithoutTimeForAStepTheMonthMustEndFirst()
    {
        // A step costs a whole day without skill or horse, so half a day isn't enough for one.
        GameData.I.currentRoundLeft = 0.5f;

        Player.ClickCell(30, 21);
        Player.Wait(0.5);

        Assert.Contains("本月时间不足,是否进入下个月", Player.Look());
        Player.Click("取消");
        Assert.Equal(Start, Walker.currentPos);
    }

    [Fact]
    public void ALongWayGoesOnInTheNextMonth()
    {
        GameData.I.currentRoundLeft = 3;

        Player.ClickCell(38, 20);
        Assert.Contains("10天，途中过月", Player.Look());
        Player.Click(Go);
        Player.Wait(2);     // the month ends with a save
        Player.Wait(5);

        // 3 + 30 - 10 = 23 days are left in the second month.
        Assert.Equal((new Loc(38, 20), 2, 23), (Walker.currentPos, GameData.I.roundCount, GameData.I.currentRoundLeft));
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(10, 0, 0.924)]
    [InlineData(0, 100, 0.842)]
    [InlineData(100, 1000, 0.3)]
    public void SkilledFeetAndFastHorsesSaveDays(int level, int speed, double days)
    {
        GameData.Player.Skill.GetJiYi(JiYiData.JIAOCHENG).Level = level;
        // A speed of 0 means no horse at all, not a slow one.
        if (speed > 0) GameData.Player.ride = new HorseData { sncCode = "horse", speed = speed };

        Assert.Equal(days, Walker.MoveCost, 0.001);
    }

    [Fact]
    public void WhoFleesEndsUpAFewStepsAway()
    {
        // The goal of a flight varies, so it is tried 30 times, each from where the last one
        // ended.
        for (var i = 0; i < 30; i++)
        {
            var before = Walker.currentPos;
            Assert.True(Walker.TryMoveAfterEscape(1, 3));
            // The path includes the cell he starts from, so its count less one gives the steps.
            Assert.InRange(WorldMap.Instance.Astar.FindPath(before, Walker.currentPos).Count - 1, 1, 3);
            Assert.False(Walker.currentCell.IsBlock || Walker.currentCell.IsInTown);
        }
    }

    [Theory]
    [InlineData(80, 0, 10)]
    [InlineData(20, 10, 46)]
    [InlineData(6, 100, 90)]
    public void GuardsListenToGoodTalkersButNotToTheWorstOfMen(float wanted, int level, int chance) =>
        Assert.Equal(chance, KouCaiHelper.CalculateCityGuardPassChance(wanted, level));
}
