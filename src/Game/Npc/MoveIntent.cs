namespace Canglan.Game.Npc;

/// <summary>What a person is doing on the map.</summary>
public enum MoveIntent
{
    None,
    Wander,
    ToCity,
    ToActivity,
    Escape,
    Stay,
    Companion,
}
