/*
 * Names three moral sides; Justice is 0, hence the default.
 */
namespace Canglan.Game.Characters;

public enum AlignmentType
{
    Justice,
    Neutral,
    Evil,
}
