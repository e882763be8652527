namespace Canglan.Game.World;

/// <summary>A sign that belongs to a cell.</summary>
public interface IMapUISign
{
    Loc GetLocation();
}
