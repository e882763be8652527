/*
 * Holds one round's number of enemies, which AdventureReward adds up.
 */
namespace Canglan.Game.Exploration;

public record struct EnemyCountByRound
{
    public int enemtCount;
}
