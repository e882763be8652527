/*
 * Says what kind of party a RelationDataInfo is about; None is the default.
 */
namespace Canglan.Game.Characters;

public enum RelationType
{
    None,
    Npc,
    Sect,
    Family,
    BangPai,
}
