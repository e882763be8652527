namespace Canglan.Game.Characters;

/// <summary>Who did what is remembered.</summary>
public enum NpcMemorySourceType
{
    Player,
    Npc,
}
