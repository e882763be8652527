namespace Canglan.Game.World;

/// <summary>What covers what on the map: the order of everything on it, from the ground up.</summary>
public static class MapLayer
{
    public const float Land = 0, MissionLine = 1, Path = 2, Hover = 3, Signs = 4, Target = 5, Player = 6, Clouds = 7;
}
