namespace Canglan.Game.Factions;

/// <summary>A gathering is announced, then held.</summary>
public enum SectActivityPhase
{
    Preparing,
    Active,
}
