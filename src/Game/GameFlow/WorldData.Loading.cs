namespace Canglan.Game.GameFlow;

/// What a loaded world has to have before play goes on.
partial class WorldData
{
    /// <summary>Once in each load, when the player and the people are there again.</summary>
    public void LoadInit() => RefreshSect();
}
