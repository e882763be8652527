/*
 * Leads a request for a rewarded video from the two OnAdsReady methods through ShowAds to
 * RewardedAdsMgr, with a waiting mask in between. The flag isShowingAds keeps out a second request
 * until the reward is given, the video ends or the attempt fails. The countdown in nextAdsTime
 * follows a reward or a failure, but only OnAdsReady asks for it; OnAdsReady_new looks at the last
 * play time instead.
 */
namespace Canglan.Game.Online;

/// <summary>The game's way to a rewarded video: one at a time, and a pause after each.</summary>
public sealed class AdsButton : MonoSingleton<AdsButton>
{
    const double LongestWait = 20, PauseAfterClose = 2;
    const int MostPerDay = 40, ReminderDelay = 30, ShortestCoolDown = 10, LongestCoolDown = 29;

    readonly PushButton exitButton;
    readonly WaitingMask waitMask;
    RewardedAdsMgr ads = null!;
    bool isShowingAds;

    public AdsButton()
    {
        exitButton = new("取消", CancelWaiting);
        Add(waitMask = new(exitButton));
        // Update reads ads, so a service must be in place from the start; a later Use replaces it.
        Use(new RestService());
    }

    /// <summary>The seconds before the next video.</summary>
    public int nextAdsTime { get; private set; }

    public void Use(IVideoService service)
    {
        ads = new(service);
        ads.Ended += () =>
        {
            isShowingAds = false;
            AduioMgr.Instance.KeepQuiet(false);
        };
    }

    /// <summary>A video that counts towards those of the day.</summary>
    public void OnAdsReady(Action? action)
    {
        var today = GameData.I.dailyData;
        if (nextAdsTime > 0) NetWorkPlyaerMgr.I.ShowWarning("刚刚歇过,请稍后再试");
        else if (today.adsAmount >= MostPerDay) NetWorkPlyaerMgr.I.ShowWarning("今日已经歇够了");
        else ShowAds(() =>
        {
            // Counted only with the reward, so a cancelled or failed video takes nothing from the
            // day's forty.
            today.adsAmount++;
            action?.Invoke();
        });
    }

    /// <summary>A video that the account counts, not the life.</summary>
    public void OnAdsReady_new(Action callback)
    {
        if (Helper.IsRecent(ads.lastPlayTime, TimeSpan.FromSeconds(PauseAfterClose))) WarningWindow.Tell("刚刚歇过，请稍后再试");
        else
        {
            // Set before the video starts, so the reminder stays whatever becomes of it.
            LocalNotificationService.Instance.AddReminder("侠客，您的侠客令已准备好！", ReminderDelay);
            ShowAds(callback);
        }
    }

    protected override void Update()
    {
        var left = ads.CancelLockLeftSeconds;
        // The player can cancel only once the lock has run down to 0.
        exitButton.Enabled = left == 0;
        waitMask.Note = left > 0 ? $"还需等待{left}秒才可取消" : "";
    }

    void CancelWaiting() => ads.StopWait();

    void ShowAds(Action reward)
    {
        if (isShowingAds) NetWorkPlyaerMgr.I.ShowWarning("正在准备");
        else Start(() => ShowAdsBySdk(reward));
    }

    async Task ShowAdsBySdk(Action reward)
    {
        isShowingAds = true;
        waitMask.Show("正在准备");
        var result = await ads.Show(() => Give(reward), LongestWait);
        waitMask.SetActive(false);
        // The video is on the screen, so the flag is left for Give or Ended to clear.
        if (result is RewardedAdsMgr.Result.Show or RewardedAdsMgr.Result.LoadShow)
        {
            AduioMgr.Instance.KeepQuiet(isShowingAds);    // it may have failed at once
            return;
        }

        isShowingAds = false;
        var reason = result switch
        {
            RewardedAdsMgr.Result.Timeout => "准备得太久,请稍后再试",
            RewardedAdsMgr.Result.LoadFailed => "没能准备好,请稍后再试",
            RewardedAdsMgr.Result.Error => "出了岔子,请稍后再试",
            RewardedAdsMgr.Result.Busy => "正在准备",
            _ => "",
        };
        if (reason != "") NetWorkPlyaerMgr.I.ShowWarning(reason);
        // Busy and Cancel start no pause, and Cancel has no message either; the other failures
        // bring both.
        if (result is not (RewardedAdsMgr.Result.Busy or RewardedAdsMgr.Result.Cancel)) BeginCoolDown();
    }

    void Give(Action reward)
    {
        isShowingAds = false;
        // Flag and pause are dealt with before the reward runs, so an exception in it can't leave
        // the button blocked.
        BeginCoolDown();
        reward();
    }

    void BeginCoolDown()
    {
        // A second countdown would lower the same number twice a second.
        if (nextAdsTime == 0) Start(CoolDown);
    }

    async Task CoolDown()
    {
        // Next excludes its upper bound, hence the + 1: the pause lasts 10 to 29 seconds, and 0
        // opens the way again.
        for (nextAdsTime = Host.Current.Random.Next(ShortestCoolDown, LongestCoolDown + 1); nextAdsTime > 0; nextAdsTime--)
            await Wait.RealSeconds(1);
    }
}
