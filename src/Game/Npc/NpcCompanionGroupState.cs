/*
 * Tells whether a companion group is still gathering or already travelling.
 */
namespace Canglan.Game.Npc;

public enum NpcCompanionGroupState
{
    MovingToMeet,
    Active,
}
