namespace Canglan.Game.Online;

/// <summary>Gets one video ready at a time, shows it, and brings what the service says to the main thread.</summary>
public sealed class RewardedAdsMgr
{
    public enum Result { Show, LoadShow, Timeout, Cancel, Busy, LoadFailed, Error }

    const double Step = 0.5, CancelLock = 20;

    readonly IVideoService service;
    Action? callBack;
    bool waiting, stopWait, loadFailed;
    double waited;

    public RewardedAdsMgr(IVideoService service)
    {
        this.service = service;
        service.LoadFailed += () => RunOnMainThread(() => loadFailed = true);
        service.Rewarded += () => RunOnMainThread(() => callBack?.Invoke());
        service.Closed += () => RunOnMainThread(() => OnEnded(DateTime.Now));
        service.PlayFailed += () => RunOnMainThread(() => OnEnded(DateTime.Now.AddHours(-1)));    // the next may begin at once
    }

    /// <summary>A video has been closed, or has failed.</summary>
    public event Action? Ended;

    public DateTime lastPlayTime { get; private set; }

    /// <summary>The seconds before a wait may be cancelled.</summary>
    public int CancelLockLeftSeconds => waiting ? (int)Math.Ceiling(Math.Max(0, CancelLock - waited)) : 0;

    /// <summary>Shows a video, which may have to be loaded first. A load that fails is tried once more.</summary>
    public async Task<Result> Show(Action reward, double maxWaitSeconds)
    {
        if (waiting) return Result.Busy;
        (waiting, stopWait, loadFailed, waited, callBack) = (true, false, false, 0, reward);
        try { return await LoadAndShow(Math.Max(1, maxWaitSeconds)); }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            Host.Current.Log.Exception(fault);
            return Result.Error;
        }
        finally { waiting = false; }
    }

    /// <summary>False while it is too early.</summary>
    public bool StopWait()
    {
        if (CancelLockLeftSeconds > 0) return false;
        return stopWait = true;
    }

    static void RunOnMainThread(Action action) => Host.Current.Loop.Post(action);

    async Task<Result> LoadAndShow(double limit)
    {
        if (service.IsReady)
        {
            service.Show();
            return Result.Show;
        }
        service.Load();
        for (var isReloaded = false; waited < limit;)
        {
            if (stopWait) return Result.Cancel;
            await Wait.RealSeconds(Step);
            waited += Step;
            if (loadFailed && !isReloaded)
            {
                (loadFailed, isReloaded) = (false, true);
                service.Load();
            }
            if (!service.IsReady) continue;
            service.Show();
            return Result.LoadShow;
        }
        return loadFailed ? Result.LoadFailed : Result.Timeout;
    }

    void OnEnded(DateTime time)
    {
        lastPlayTime = time;
        Ended?.Invoke();
    }
}
