using Canglan.Stage.World;

namespace Canglan.Game.World;

public enum CurrentCamMode { None, Normal, Drag }

/// <summary>What the map's camera looks at: the player, or the drag sign while the map is moved.</summary>
public sealed class CameraControl : MonoSingleton<CameraControl>
{
    readonly PushButton backToPosition = new("回到身边") { Right = 346, Bottom = 202 };

    public CameraControl()
    {
        backToPosition.Clicked += OnDragEnd;
        backToPosition.SetActive(false);
        Add(backToPosition);
    }

    public CurrentCamMode currentCamMode { get; private set; } = CurrentCamMode.Normal;

    /// <summary>Whoever wants to show a place moves it there and calls <see cref="OnDrag"/>.</summary>
    public WorldNode dragSign { get; } = new();

    static Camera Camera => WorldMap.Instance.View.Camera;

    public void OnDrag() => Look(CurrentCamMode.Drag, dragSign);

    /// <summary>Back to the player.</summary>
    public void OnDragEnd() => Look(CurrentCamMode.Normal, PlayerManager.Instance.playerSign);

    protected override void Awake()
    {
        base.Awake();
        WorldMap.Instance.View.Dragged += () =>
        {
            dragSign.Position = Camera.Position;
            OnDrag();
        };
        OnDragEnd();
    }

    void Look(CurrentCamMode mode, WorldNode at)
    {
        currentCamMode = mode;
        Camera.Followed = at;
        backToPosition.SetActive(mode == CurrentCamMode.Drag);
        WorldMap.Instance.OnMoveIn(at.Position);
    }
}
