/*
 * Checks that Director plays scenes strictly in turn and that a new session abandons the old one's
 * scenes. Scenes write into a list called told, so its order is the order of play, and
 * Host.Advance moves the time they wait for.
 */
using Canglan.Game.GameFlow;
using Canglan.Stage;

namespace Canglan.Game.Tests.GameFlow;

public class DirectorTests : GameTest
{
    [Fact]
    public void ScenesPlayOneAfterTheOtherWhateverHappensInThem()
    {
        var told = new List<string>();
        var flows = new FlowScope();
        var director = new Director(flows);
        director.Play("访友", async () => { told.Add("来了"); await Wait.Seconds(1); throw new InvalidOperationException("断弦"); });
        director.Play("名捕", async () =>
        {
            told.Add("名捕");
            // Asked for from within a running scene, so it queues until that scene has ended;
            // awaiting it here would never finish.
            director.Play("道谢", () => { told.Add("道谢"); return Task.CompletedTask; });
            await Wait.Seconds(1);
            told.Add("名捕走了");
        });
        Assert.Equal(["来了"], told);
        Assert.Equal("访友", director.Playing);

        Host.Advance(3);

        Assert.Equal(["来了", "名捕", "名捕走了", "道谢"], told);
        Assert.Null(director.Playing);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void ANewLifeDropsWhatTheOldOneLeftOpen()
    {
        var told = new List<string>();
        Session.I.Director.Play("旧事", async () => { await Wait.Seconds(5); told.Add("旧事"); });
        Session.I.Director.Play("又一件旧事", () => { told.Add("又一件旧事"); return Task.CompletedTask; });
        Session.Begin();
        // Session.I is read anew, since Begin has put another session there. Ten seconds would be
        // enough for the old scene's five to run out.
        Session.I.Director.Play("新事", async () => { await Wait.Seconds(1); told.Add("新事"); });

        Host.Advance(10);

        Assert.Equal(["新事"], told);
    }
}
