/*
 * Takes a platform's user through the login gate, with FakePlatform and FakePeer recording what is
 * asked of each. The constructor hands the platform to the shared NetWorkPlyaerMgr before a test
 * begins, and Enter then starts the gate and gives it 0.2 seconds.
 */
using Canglan.Game.Online;

namespace Canglan.Game.Tests.Online;

/// <summary>The gate of a platform, and what its user gets by it.</summary>
public sealed class PlatformTests : WindowTest
{
    readonly FakePlatform platform = new();

    public PlatformTests() => NetWorkPlyaerMgr.I.Platform = platform;

    [Fact]
    public void OneLoginLastsForEveryLaterRun()
    {
        var peer = new FakePeer().Begin(isLoggedIn: false);
        NetWorkPlyaerMgr.I.SendLocal(true);
        Enter();
        Assert.Equal(["Login", "Save 清和", "Check Ab/9+x==", "Entry"], platform.Calls);
        Assert.True(NetWorkPlyaerMgr.I.btnFuntional);
        Assert.Contains("GuestLogin(清和,Ab/9+x==,secret-of-one)", peer.Calls);
        peer.Login();
        NetWorkPlyaerMgr.I.OpenUserInfo();
        Player.Wait(0.3);
        Picture("UserInfoPanel-platform");

        platform.Calls.Clear();
        NetWorkPlyaerMgr.I.btnFuntional = false;
        // The second entry relies on what the first one stored, so the test waits up to five
        // seconds of real time for the settings file.
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Path.Combine(Host.Options.DataFolder, "other", "setting.set")), 5000));
        Enter();
        Assert.Equal(["Check Ab/9+x==", "Entry"], platform.Calls);
    }

    [Fact]
    public void WhoRefusesToLogInLeavesWithoutAMaskInHisWay()
    {
        new FakePeer().Begin(isLoggedIn: false);
        NetWorkPlyaerMgr.I.SendLocal(true);
        platform.LogsIn = false;
        Enter();
        Assert.False(NetWorkPlyaerMgr.I.waitingMask.ActiveSelf);
        Assert.Contains("需要验证防沉迷才可游玩", Player.Look());
        // The game quits by itself within this time, after the message has been shown.
        Player.Wait(1.1);
        Assert.True(Host.IsQuitting);
    }

    void Enter()
    {
        _ = NetWorkPlyaerMgr.I.Start(FangChenMiMain.StartFangChenMi);
        Player.Wait(0.2);
    }
}
