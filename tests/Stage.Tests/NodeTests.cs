/*
 * Checks the life of nodes: waking, showing, changing parents, and ending with their scene or by
 * Destroy, together with the tweens tied to them. Waking and moving take effect at once, whereas
 * scene loads wait for the next Host.Frame and tweens need Host.Advance. Tests that provoke an
 * error take it out with TakeErrors, since StageTest otherwise fails them when it is disposed.
 */
namespace Canglan.Stage.Tests;

public class NodeTests : StageTest
{
    [Fact]
    public void ANodeWakesOnceWhenItIsFirstSeenWithItsParents()
    {
        var parent = new Node();
        var child = new Witness();
        parent.Add(child);
        parent.SetActive(false);
        Place(parent);
        // The child is active itself, but its parent was hidden before being placed, so it must
        // not wake yet.
        Assert.Empty(child.Seen);

        parent.SetActive(true);
        parent.SetActive(false);
        parent.SetActive(true);

        Assert.Equal(["awake", "shown", "hidden", "shown"], child.Seen);
    }

    [Fact]
    public void ANodeCanMoveButNeverIntoItself()
    {
        var (a, b) = (Place(new Node()), Place(new Node()));
        var child = new Node();
        a.Add(child);
        b.Add(child);

        Assert.Empty(a.Children);
        Assert.Same(b, child.Parent);
        // b is the child's parent by now, so adding it below the child would close a circle.
        Assert.Throws<InvalidOperationException>(() => child.Add(b));
    }

    [Fact]
    public void LoadingASceneDestroysTheOthersBetweenFrames()
    {
        var built = new List<Node>();
        foreach (var name in new[] { "title", "cover", "game" })
            Host.Scenes.Register(name, () => { built.Add(new()); return built[^1]; });

        Host.Scenes.Load("title");
        Host.Frame();
        Host.Scenes.LoadAdditive("cover");
        Host.Frame();
        Assert.All(built, scene => Assert.True(scene.IsActive));
        Host.Scenes.Load("game");
        // Load only takes note of the request: "game" is not built yet, and the two older scenes
        // live until the next frame.
        Assert.All(built, scene => Assert.True(scene.IsAlive));
        Host.Frame();

        Assert.Equal([false, false, true], built.Select(scene => scene.IsAlive));
        Assert.Equal("game", Host.Scenes.Active);
    }

    [Fact]
    public void ASceneThatCantBeBuiltEndsTheGame()
    {
        var fault = new InvalidOperationException("A table is damaged.");
        Host.Scenes.Register("title", () => throw fault);
        Host.Scenes.Load("title");
        Host.Frame();

        Assert.Single(TakeErrors());
        // The very exception that the builder threw is kept in Scenes.Fault, besides being logged
        // once.
        Assert.Equal((true, fault), (Host.IsQuitting, Host.Scenes.Fault));
    }

    [Fact]
    public void ATweenReachesItsEndCanRunBackAndEndsWithItsNode()
    {
        var node = Place(new Node());
        // No share of a tween is negative, so -1 would show that the callback never ran.
        var share = -1f;
        node.Prepare("slide", 1, t => share = t, Ease.Linear);

        Host.Tweens.Restart("slide");
        Host.Advance(0.5);
        Assert.Equal(0.5, share, 0.02);
        // 0.5 + 1 overshoots the length of 1, yet the last share has to be exactly 1. Backwards
        // for 0.25 then gives 0.75, where Destroy freezes it.
        Host.Advance(1);
        Assert.Equal(1, share);
        Host.Tweens.PlayBackwards("slide");
        Host.Advance(0.25);
        Assert.Equal(0.75, share, 0.03);
        node.Destroy();
        Host.Advance(1);
        Assert.Equal(0.75, share, 0.03);
    }

    [Fact]
    public void WhoeverAwaitsAMovementGoesOnWhenItIsStoppedOrFails()
    {
        var node = Place(new Node());
        var goneOn = new List<string>();
        // Both movements last 10 seconds, so going on after 0.1 can only come from the pause or
        // the failure.
        var stopped = node.Animate(10, _ => { });
        var failing = node.Animate(10, share => { if (share > 0) throw new InvalidOperationException("torn"); });
        foreach (var (name, tween) in new[] { ("stopped", stopped), ("failed", failing) })
            node.Start(async () =>
            {
                await tween;
                goneOn.Add(name);
            });

        stopped.Pause();
        Host.Advance(0.1);

        // Sorted, because the test doesn't fix which of the two goes on first.
        Assert.Equal(["failed", "stopped"], goneOn.Order());
        Assert.Single(TakeErrors());
    }

    sealed class Witness : Node
    {
        public List<string> Seen { get; } = [];

        protected override void Awake() => Seen.Add("awake");

        protected override void OnShown() => Seen.Add("shown");

        protected override void OnHidden() => Seen.Add("hidden");
    }
}
