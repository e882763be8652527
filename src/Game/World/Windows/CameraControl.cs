using Canglan.Stage.Controls;
using Canglan.Stage.World;

namespace Canglan.Game.World;

public enum CurrentCamMode { None, Normal, Drag }

/// <summary>What the map's camera looks at: the player, or the drag sign while the map is moved.</summary>
public sealed class CameraControl : MonoSingleton<CameraControl>
{
    public CurrentCamMode currentCamMode { get; private set; } = CurrentCamMode.Normal;

    /// <summary>Whoever wants to show a place moves it there and calls <see cref="OnDrag"/>.</summary>
    public WorldNode dragSign { get; } = new();

    /// <summary>What a hit in a fight shakes.</summary>
    public Control? combatCanvas { get; set; }

    public void OnDrag() => throw new NotImplementedException();

    /// <summary>Back to the player.</summary>
    public void OnDragEnd() => throw new NotImplementedException();

    public void CombatShake(float strength) => throw new NotImplementedException();
}
