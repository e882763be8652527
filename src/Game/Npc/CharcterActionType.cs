/*
 * Values for CharacterBehavior.currentAction, where None, being zero, is the default.
 */
namespace Canglan.Game.Npc;

public enum CharcterActionType
{
    None,
    Fight,
    Talk,
    Move,
    Wait,
    Upgrade,
}
