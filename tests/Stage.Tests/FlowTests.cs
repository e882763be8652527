/*
 * Exercises flows, the async methods that a node or a FlowScope starts and the stage's clock
 * drives. Each test starts flows or delayed calls, moves time with Host.Advance or Host.Frame on
 * the test's own thread, and compares what they wrote into the told list with the expected order.
 * Nothing resumes between those calls, so the place of each Advance or Frame decides what a check
 * can see.
 */
namespace Canglan.Stage.Tests;

public class FlowTests : StageTest
{
    /// <summary>
    /// xUnit builds a new instance for each test, so the list starts empty; its order is the order
    /// in which things ran.
    /// </summary>
    readonly List<string> told = [];

    [Fact]
    public void AFlowRunsAtOnceUpToItsFirstWaitAndThenWithTheClock()
    {
        Place(new Node()).Start(async () =>
        {
            told.Add("begun");
            await Wait.Seconds(3);
            told.Add("after three seconds");
        });

        Assert.Equal(["begun"], told);
        // 2.9 falls short of the three seconds and 2.9 + 0.2 = 3.1 passes them, so the wait must
        // end within the second step.
        Host.Advance(2.9);
        Assert.Single(told);
        Host.Advance(0.2);
        Assert.Equal(["begun", "after three seconds"], told);
    }

    [Fact]
    public void AStoppedClockHoldsGameTimeButNotRealTime()
    {
        var node = Place(new Node());
        node.Start(async () => { await Wait.Seconds(1); told.Add("game"); });
        node.Start(async () => { await Wait.RealSeconds(1); told.Add("real"); });

        // With a scale of 0 the five seconds add nothing to game time, while the RealSeconds wait
        // of one second still runs out.
        Host.Clock.Scale = 0;
        Host.Advance(5);

        Assert.Equal(["real"], told);
    }

    [Fact]
    public void HidingANodeEndsItsFlowsAndRunsTheirFinallyBlocks()
    {
        var node = Place(new Node());
        var never = new Answer<bool>();
        node.Start(async () =>
        {
            try { await never; told.Add("answered"); }
            finally { told.Add("cleaned up"); }
        });

        node.SetActive(false);
        // SetActive only marks the end: the finally block has not run when it returns, but does by
        // the next frame. The answer given after that must find nobody waiting, or "answered"
        // would be told as well.
        Assert.Empty(told);
        Host.Frame();
        never.Give(true);
        Host.Frame();

        Assert.Equal(["cleaned up"], told);
    }

    [Fact]
    public void AFlowOfALongerLivedOwnerSurvivesTheWindowThatItShowed()
    {
        var session = new FlowScope();
        var window = Place(new Node());
        session.Start(async () =>
        {
            // The inner flow belongs to the window, the outer one to the session. Destroying the
            // window ends the 100-second wait, and the awaiting flow then goes on as if it had
            // finished, here within 0.1 seconds.
            await window.Start(async () => await Wait.Seconds(100));
            told.Add("went on");
        });

        window.Destroy();
        Host.Advance(0.1);

        Assert.Equal(["went on"], told);
        Assert.Equal(0, session.Count);
    }

    [Fact]
    public void AnErrorEndsOnlyItsOwnFlowAndIsLogged()
    {
        var node = Place(new Node());
        node.Start(async () => { await Wait.Frame(); throw new InvalidOperationException("broken"); });
        node.Start(async () => { await Wait.Until(() => throw new FormatException("odd")); });
        node.Start(async () => { await Wait.Seconds(1); told.Add("unharmed"); });

        Host.Advance(2);

        // Both errors have to be taken out here, since Dispose fails a test that leaves logged
        // errors behind.
        Assert.Equal(["InvalidOperationException: broken", "FormatException: odd"], TakeErrors().Select(line => line.Message));
        Assert.Equal(["unharmed"], told);
    }

    [Fact]
    public void TheAskerGoesOnAfterTheClickThatAnswersNeverInsideIt()
    {
        var answer = new Answer<string>();
        Place(new Node()).Start(async () => told.Add(await answer));

        answer.Give("yes");
        // The first answer stands: a second Give returns false and changes nothing.
        Assert.False(answer.Give("no"));
        told.Add("click is over");
        Host.Frame();

        Assert.Equal(["click is over", "yes"], told);
    }

    [Fact]
    public void WorkComesBackToTheMainThread()
    {
        var main = Environment.CurrentManagedThreadId;
        var (worker, back) = (0, 0);
        Place(new Node()).Start(async () =>
        {
            worker = await Host.Workers.Run("test", () => Environment.CurrentManagedThreadId);
            back = Environment.CurrentManagedThreadId;
        });

        // The flow's second half runs only inside a frame, so frames are pumped until back is set,
        // for at most 5000 milliseconds.
        Assert.True(SpinWait.SpinUntil(() => { Host.Frame(); return back != 0; }, 5000));
        Assert.Equal(main, back);
        Assert.NotEqual(main, worker);
    }

    [Fact]
    public void DelayedCallsRunInOrderAlsoWhileHiddenUnlessWithdrawn()
    {
        var node = Place(new Node());
        node.CallLater("second", 1, () => told.Add("second"));
        node.CallLater("first", 0.5, () => told.Add("first"));
        node.CallLater("dropped", 0.2, () => told.Add("dropped"));
        // Shares its delay of 1 with "second"; calls that fall due together run in the order in
        // which they were made.
        node.CallLater("third", 1, () => told.Add("third"));
        node.CancelCalls("dropped");
        node.SetActive(false);

        Host.Advance(1.1);

        Assert.Equal(["first", "second", "third"], told);
    }

    [Fact]
    public void ACallWithoutDelayWaitsForTheNextPass()
    {
        var node = Place(new Node());
        // The direct call tells once and each of the two frames once more, which makes 3. Were a
        // zero delay served within the same pass, Again would keep feeding that pass.
        void Again() { told.Add("pass"); node.CallLater("again", 0, Again); }
        Again();

        Host.Frame();
        Host.Frame();

        Assert.Equal(3, told.Count);
    }
}
