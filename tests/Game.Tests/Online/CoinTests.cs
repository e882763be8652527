/*
 * Tests the coins and the videos that earn them. FakePeer plays the server: it notes the calls and
 * answers with Held, or not at all while that is null, so tests can delay an answer and give it by
 * hand. Where no FakePeer begins, the local peer keeps the purse. Spending runs as a flow of
 * Session, because TryUse waits for the amount; the video tests replace AdsButton's service.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Online;

namespace Canglan.Game.Tests.Online;

public class CoinTests : WindowTest
{
    [Theory]
    [InlineData(12, 10, true, true, "action", "SafeMinusItem(1001,10)", "消耗侠客令x10 [剩余x2]")]
    [InlineData(3, 10, true, true, "failAction", "OnGetAdsReward()", "")]    // too few: a reward is asked for, the caller offers again
    [InlineData(12, 0, true, true, "failAction", "", "侠客令消耗数量非法")]
    [InlineData(12, 1, false, true, "failAction", "", "网络未初始化,尝试重新登录")]
    [InlineData(12, 1, true, false, "failAction", "", "未登录,无法使用侠客令")]
    [InlineData(-1, 1, true, true, "failAction", "", "获取侠客令失败")]
    public void ExactlyOneOfTheTwoActionsRuns(int held, int cost, bool connected, bool loggedIn, string ran, string asked, string said)
    {
        // A negative amount in the rows means a server that doesn't answer.
        var peer = new FakePeer { Held = held < 0 ? null : held }.Begin(loggedIn);
        peer.IsConnected = connected;
        var told = new List<string>();

        Session.I.Flows.Start(() =>
            XiaKeCoinManager.Instance.TryUse(cost, () => told.Add("action"), () => told.Add("failAction")));
        // An unanswered question is given up after about five seconds; the other rows need only a
        // few frames.
        Player.Wait(held < 0 ? 5.3 : 0.3);

        // Comparing the whole list also catches both actions running, or one running twice.
        Assert.Equal([ran], told);
        Assert.Contains(said, Player.Look());
        // Where nothing is to be asked, at least no coins may have been taken.
        if (asked != "") Assert.Contains(asked, peer.Calls);
        else Assert.DoesNotContain(peer.Calls, call => call.StartsWith("Safe", StringComparison.Ordinal));
    }

    [Fact]
    public void NothingCanBePressedBeforeTheAnswerToASpend()
    {
        var (peer, spent) = (new FakePeer().Begin(), 0);
        Put(new Payment(() => Session.I.Flows.Start(() => XiaKeCoinManager.Instance.TryUse(1, () => spent++)))).Open();
        Player.Wait(0.2);
        Player.Click("付");
        Player.Wait(1);
        Picture("WaitingMask");
        // The answer is still out after one second, so the mask has to keep a second payment from
        // being pressed.
        Assert.False(Player.TryClick("付"));

        peer.Held = 5;
        peer.Answer();
        Player.Wait(0.1);
        Assert.Equal(1, spent);
        Assert.True(Player.TryClick("付"));
    }

    [Fact]
    public void ALateAnswerIsShownUnlessCoinsWereSpentMeanwhile()
    {
        var (peer, items, shown) = (new FakePeer().Begin(), NetWorkPlyaerMgr.I.onLineItem, new List<int>());
        items.onUpdateAdsCoin += shown.Add;
        _ = Session.I.Flows.Start(() => items.GetAdsCoin(refreshCount: true));
        Player.Wait(5.5);
        peer.Held = 8;
        // The flow has given up by now, but 8 is still the latest known amount and is passed on.
        peer.Answer();
        Assert.Equal([8], shown);

        peer.Held = null;
        _ = Session.I.Flows.Start(() => items.GetAdsCoin(refreshCount: true));
        Player.Wait(5.5);
        // This spend makes the amount in the late answer stale, so a second 8 must not be shown.
        items.SafeMinusItem(NetWork_OnLineItem.AdsCoinItemKey, 3);
        peer.Held = 8;
        peer.Answer();
        Assert.Equal([8], shown);
    }

    [Fact]
    public void ThePurseOfThisMachineIsFilledThreeTimesADayAndKept()
    {
        var (items, amounts) = (NetWorkPlyaerMgr.I.onLineItem, new List<int>());
        items.onUpdateAdsCoin += amounts.Add;
        // The first three rewards bring ten coins each and tell the amount twice; the fourth
        // brings none and tells 30 once. Taking 3 leaves 27.
        for (var i = 0; i < 4; i++) items.HandleAdsRewardSuccess(1);
        items.SafeMinusItem(NetWork_OnLineItem.AdsCoinItemKey, 3);
        Player.Wait(0.3);
        Assert.Equal([10, 10, 20, 20, 30, 30, 30, 27], amounts);     // told as it changes, and again when the reward is counted
        Assert.Equal(3, NetWorkPlyaerMgr.I.totalAmount);

        NetWorkPlyaerMgr.I.Use(new LocalPeer());    // as after a new start
        // The amount has to be there without waiting, as the task is already complete.
        Assert.True(items.GetAdsCoin(refreshCount: false) is { IsCompletedSuccessfully: true, Result: 27 });
    }

    [Fact]
    public void ARewardThatNobodyCouldTakeWaitsForTheLogin()
    {
        var peer = new FakePeer { Held = 10 }.Begin(isLoggedIn: false);
        var items = NetWorkPlyaerMgr.I.onLineItem;
        items.HandleAdsRewardSuccess(1);
        items.HandleAdsRewardSuccess(1);
        Assert.DoesNotContain("OnGetAdsReward()", peer.Calls);

        peer.Login();
        // The second login finds nothing left to claim; otherwise four calls would be counted.
        peer.Login();
        Assert.Equal(2, peer.Calls.Count(call => call == "OnGetAdsReward()"));
    }

    [Fact]
    public void AVideoIsRewardedOnlyWhenItWasSeenToItsEnd()
    {
        var earned = 0;
        AdsButton.Instance.OnAdsReady_new(() => earned++);
        Player.Wait(2);
        Picture("AdsButton");
        Player.Click("不歇了");
        Player.Wait(0.5);
        // Breaking off earns nothing and starts no pause before the next video.
        Assert.Equal((0, 0), (earned, AdsButton.Instance.nextAdsTime));

        AdsButton.Instance.Use(new RestService());      // another service knows nothing of the pause after the last one
        AdsButton.Instance.OnAdsReady_new(() => earned++);
        Player.Wait(16);
        Assert.Equal(1, earned);
        Assert.InRange(AdsButton.Instance.nextAdsTime, 9, 29);
    }

    [Fact]
    public void AVideoThatDoesNotComeIsTriedTwiceAndGivenUp()
    {
        // Its Load fails at once, inside the call.
        var service = new NoVideo();
        AdsButton.Instance.Use(service);
        AdsButton.Instance.OnAdsReady_new(() => Assert.Fail("There was nothing to see."));
        Player.Wait(6.5);
        // Cancelling becomes possible after about 20 seconds: 6.5 have passed, and 14 are still
        // shown.
        Assert.Contains("还需等待14秒才可取消", Player.Look());
        Assert.False(Player.TryClick("取消"));
        Picture("AdsButton-waiting");
        Player.Wait(14);

        Assert.Contains("没能准备好,请稍后再试", Player.Look());
        Assert.Equal(2, service.Loads);
        // Unlike a video that the player breaks off, one that fails to come does start the pause.
        Assert.InRange(AdsButton.Instance.nextAdsTime, 9, 29);
    }

    /// <summary>
    /// Within 24 hours of the noted time the welcome stays hidden. A time in the future doesn't
    /// count, or it would be hidden for days.
    /// </summary>
    [Theory]
    [InlineData(-23, false)]
    [InlineData(-25, true)]
    [InlineData(+48, true)]     // the clock has been set back since
    public void TheWelcomeIsHiddenForADay(int hoursFromNow, bool isShown)
    {
        NetWorkPlyaerMgr.I.ReciveSetting(new() { ["运营连接"] = "https://example.org" });
        Host.Preferences.Set("福利提示", DateTime.Now.AddHours(hoursFromNow).ToString("s"));
        Host.Scenes.Add(new CoinButtons());
        Player.Wait(26);
        Assert.Equal(isShown, Player.TryClick("新人福利"));
    }

    sealed class NoVideo : IVideoService
    {
        public event Action? LoadFailed;

        /// <summary>
        /// These events never fire here, so their handlers are dropped instead of stored.
        /// </summary>
        event Action? IVideoService.PlayFailed { add { } remove { } }

        event Action? IVideoService.Rewarded { add { } remove { } }

        event Action? IVideoService.Closed { add { } remove { } }

        public int Loads { get; private set; }

        public bool IsReady => false;

        public void Load()
        {
            // Counted before the failure is told, because a handler may ask for the next load at
            // once.
            Loads++;
            LoadFailed?.Invoke();
        }

        public void Show() { }
    }

    sealed class Payment : WindowUI
    {
        public Payment(Action pay) => Add(new Stage.Controls.PushButton("付", pay));
    }
}
