/*
 * Tests the lock-picking wheel, in which a turning arc must lie under a brush at 90 degrees when
 * the player stops it. Begin opens the window with a callback that writes to told, and StopWhen
 * turns frames until the arc is where the test wants it, then presses Space. Other cases check the
 * arc arithmetic and the chance formulas without playing.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Law;
using Canglan.Game.Tests.World;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Game.Tests.Law;

public class LockPickTests : TownScene
{
    /// <summary>
    /// Collects the answers of the callback, so it shows both the result and how often it was
    /// given.
    /// </summary>
    readonly List<bool> told = [];

    LockWheel Wheel => LockPickWindow.I.Find<LockWheel>()!;

    bool IsUnderTheBrush => LockPickWindow.IsAngleInRange(90, Wheel.ArcStart, Wheel.ArcLength);

    /// <summary>
    /// Escape and Space after the stop must change nothing. The answer is held back while the
    /// result is shown: success then closes the window by itself, whereas failure waits for Enter
    /// below its tip.
    /// </summary>
    [Theory]
    [InlineData(true, "lock-pick-open")]
    [InlineData(false, "lock-pick-failed")]
    public void TheLockOpensWhenTheArcIsSeenUnderTheBrush(bool isUnder, string picture)
    {
        Begin(chance: 20);
        Picture("lock-pick");
        StopWhen(isUnder);
        Player.Press(Key.Escape);
        Player.Press(Key.Space);
        Player.Wait(1);
        Picture("lock-pick-waiting");
        Player.Wait(0.7);
        Picture(picture);
        Assert.Empty(told);
        Player.Wait(1);
        if (!isUnder)
        {
            Assert.Contains("下次成功率提升至21%", Player.Look());
            Assert.Empty(told);
            Player.Press(Key.Enter);
        }

        Assert.Equal([isUnder], told);
        Assert.False(LockPickWindow.I.IsActive);
    }

    [Fact]
    public void TheMouseStopsItWhenItIsPressed()
    {
        Begin(chance: 30);
        var stop = Host.Root.Subtree().OfType<PushButton>().Single(button => button is { IsActive: true, Label: "停" });
        var place = stop.ScreenBounds();
        Host.Input.Move(new SKPoint(place.MidX, place.MidY));
        Host.Frame();
        // The button is pressed and not released, so an arc that stays put for 0.2 seconds proves
        // that the press itself stops it.
        Host.Input.Press(PointerButton.Left);
        var stopped = Wheel.ArcStart;
        Host.Advance(0.2);
        Assert.Equal(stopped, Wheel.ArcStart);
    }

    [Fact]
    public void ALockCanBeLeftAloneUntilTheWheelIsStopped()
    {
        Begin(chance: 20);
        Player.Press(Key.Escape);
        Player.Wait(5);
        Assert.False(LockPickWindow.I.IsActive);
        Assert.Empty(told);
    }

    /// <summary>
    /// Pick yields null when the window closes before the stop, and the result already settled when
    /// it closes after. Either way the awaiting flow is answered once and does not hang.
    /// </summary>
    [Theory]
    [InlineData(false, "left alone")]
    [InlineData(true, "True")]
    public void AnAwaitedLockIsAnsweredHoweverItsWindowCloses(bool isStopped, string answer)
    {
        var answers = new List<string>();
        Session.I.Flows.Start(async () => answers.Add((await LockPickWindow.Pick(30))?.ToString() ?? "left alone"));
        Player.Wait(0.5);
        if (isStopped) StopWhen(isUnder: true);
        LockPickWindow.I.Close();
        Player.Wait(5);

        Assert.Equal([answer], answers);
    }

    /// <summary>
    /// One percent is 3.6 degrees. A chance of 0 is raised to 1, and 80 is cut to the given limit,
    /// so a limit of 30 makes an arc of 108 degrees.
    /// </summary>
    [Theory]
    [InlineData(0, 30, 1)]
    [InlineData(80, 30, 30)]
    [InlineData(80, 40, 40)]
    public void TheArcIsAsLongAsTheChance(int chance, int most, int percent)
    {
        LockPickWindow.I.Show(chance, told.Add, most);
        Assert.Equal(3.6f * percent, Wheel.ArcLength, 0.001);
    }

    /// <summary>
    /// An arc from 300 with length 150 ends at 450, which is 90 after a turn: 30 lies inside and 91
    /// outside. An arc without length does not even hold its own start.
    /// </summary>
    [Theory]
    [InlineData(90, 60, 108, true)]
    [InlineData(90, 91, 108, false)]
    [InlineData(30, 300, 150, true)]    // across the top
    [InlineData(91, 300, 150, false)]
    [InlineData(90, 90, 0, false)]
    [InlineData(90, 450, 3.6f, true)]   // after a whole turn
    public void AnArcHasTwoEnds(float angle, float start, float length, bool isInside) =>
        Assert.Equal(isInside, LockPickWindow.IsAngleInRange(angle, start, length));

    /// <summary>
    /// Gains shrink with skill: level 25 already brings 6 of 10, and levels beyond 100 add nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(25, 6)]
    [InlineData(100, 10)]
    [InlineData(400, 10)]
    public void ASkilledHandBeginsBetter(int level, int chance) =>
        Assert.Equal(chance, LockPickChanceHelper.CalculateBaseChanceByShouyi(level, 1, 10));

    [Theory]
    [InlineData(5, 1, 8)]
    [InlineData(5, 3, 12)]
    [InlineData(10, 10, 30)]
    [InlineData(0, 0, 1)]
    public void FailuresTeach(int chance, int failures, int result) =>
        Assert.Equal(result, LockPickChanceHelper.CalculateFinalChance(chance, failures, 30));

    void Begin(int chance)
    {
        LockPickWindow.I.Show(chance, told.Add, failTip: "撬锁失败…下次成功率提升至21%");
        Player.Wait(0.5);
    }

    void StopWhen(bool isUnder)
    {
        // The state is tested before a frame is run, so Space falls on the very position that was
        // checked; the bound fails the test if the arc never arrives.
        for (var frames = 0; IsUnderTheBrush != isUnder; frames++)
        {
            Assert.InRange(frames, 0, 100);
            Host.Frame();
        }
        Player.Press(Key.Space);
    }
}
