using Canglan.Stage.World;
using SkiaSharp;

namespace Canglan.Game.World;

/// <summary>The world map of the running game: what lies on a cell, where the cell is on the screen, and the walk over it.</summary>
public sealed class WorldMap : MonoSingleton<WorldMap>
{
    /// <summary>The side of a cell in units of the world.</summary>
    public const float xOffSet = 1.365333f;

    /// <summary>The way that was searched last; a walk follows it.</summary>
    public List<Loc> currentPath = [];

    /// <summary>What lies on the map is added here, on one of the <see cref="MapLayer"/>s.</summary>
    public WorldView View { get; } = new(LandPictures.Cell / xOffSet);

    public AStar Astar => throw new NotImplementedException();

    /// <summary>How far night has fallen over the land, from 0 to 1.</summary>
    public float Night { get; set; }

    /// <summary>The middle of a cell in the world.</summary>
    public static SKPoint ToPos(Loc loc) => new(loc.x * xOffSet, loc.y * xOffSet);

    /// <summary>None beyond the edge.</summary>
    public CellData? GetCellData(Loc loc) => MapData.I.GetCell(loc, Direction.None);
    public CellData? GetCellData(Loc loc, Direction direction) => MapData.I.GetCell(loc, direction);

    /// <summary>The neighbours: up, down, right, left.</summary>
    public List<CellData> GetCellDataAround(Loc loc) => MapData.I.GetCellDataAround(loc);
    public List<CellData> GetCellDataAroundEight(Loc loc) => throw new NotImplementedException();

    /// <summary>Shows the signs around a point of the world.</summary>
    public void OnMoveIn(SKPoint position) => throw new NotImplementedException();

    /// <summary>Finds the way to a cell and draws it.</summary>
    public void GetPath(Loc from, CellData target) => throw new NotImplementedException();

    /// <summary>Walks the way that was found last, cell by cell.</summary>
    public Task OnMove() => throw new NotImplementedException();

    public void OnPlayerMoveIn(Loc loc) => throw new NotImplementedException();
}
