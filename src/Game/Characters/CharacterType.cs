/*
 * Tells kinds of character apart; a value never set is Unknown.
 */
namespace Canglan.Game.Characters;

public enum CharacterType
{
    Unknown,
    Player,
    Npc,
    BangPaiMember,
}
