/*
 * Names the feeling kept with a memory; a new record starts as Neutral.
 */
namespace Canglan.Game.Characters;

public enum NpcMemoryMoodType
{
    Neutral,
    Like,
    Hate,
}
