namespace Canglan.Game.Characters;

/// <summary>What somebody did to the player, or what befell them.</summary>
public enum NpcMemoryActionType
{
    None,
    Talk,
    SendGift,
    Revenge,
    PrisonIn,
    PrisonOut,
}
