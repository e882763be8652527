namespace Canglan.Game.Npc;

/// <summary>How far people wander.</summary>
public enum MoveRangeSize
{
    Small,
    Medium,
    Large,
}
