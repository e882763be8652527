namespace Canglan.Game.World;

/// <summary>A fair is announced, then open.</summary>
public enum TownActivityPhase
{
    Preparing,
    Active,
}
