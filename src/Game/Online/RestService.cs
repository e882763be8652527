namespace Canglan.Game.Online;

/// <summary>Our own kind of video: a quiet picture with something worth knowing. It needs no network, and is always ready.</summary>
public sealed class RestService : IVideoService
{
    public event Action? Rewarded, Closed;

    event Action? IVideoService.LoadFailed { add { } remove { } }

    event Action? IVideoService.PlayFailed { add { } remove { } }

    public bool IsReady => true;

    public void Load() { }

    public void Show() => Host.Current.Scenes.Add(new RestingPlace(isWhole => Host.Current.Workers.Run("video", () =>
    {
        if (isWhole) Rewarded?.Invoke();
        Closed?.Invoke();
    })));
}
