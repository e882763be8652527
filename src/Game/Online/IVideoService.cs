namespace Canglan.Game.Online;

/// <summary>Shows something that is rewarded when it was seen to its end. Its events may come from any thread.</summary>
public interface IVideoService
{
    event Action? LoadFailed, PlayFailed, Rewarded, Closed;

    bool IsReady { get; }

    void Load();

    void Show();
}
