using SkiaSharp;

namespace Canglan.Game.World;

/// <summary>The land at a glance: what is known of it, the player, and the place that is followed.</summary>
public sealed class MiniMap : MonoSingleton<MiniMap>
{
    /// <summary>The overview as it is now, to be stretched over a place three times as wide as high.</summary>
    public SKImage SetPlayerPos() => throw new NotImplementedException();

    /// <summary>Opens the large overview.</summary>
    public void OnOpenBigMap() => throw new NotImplementedException();
}
