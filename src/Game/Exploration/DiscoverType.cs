/*
 * Kinds of maze; Camp makes MazeCarving dig more rooms.
 */
namespace Canglan.Game.Exploration;

public enum DiscoverType
{
    None,
    Normal,
    Camp,
}
