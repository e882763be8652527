/*
 * Names the one-cell steps that MapData.GetCell takes; None stays put.
 */
namespace Canglan.Game.World;

public enum Direction
{
    None,
    Up,
    Down,
    Left,
    Right,
}
