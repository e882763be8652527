/*
 * Has its implementer report its standing to the player as a RelationDataInfo.
 */
namespace Canglan.Game.Characters;

public interface IGetRelation
{
    RelationDataInfo RelationDataInfo();
}
