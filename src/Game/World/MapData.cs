namespace Canglan.Game.World;

/// <summary>The whole land, as it was authored. No save holds it.</summary>
public sealed class MapData
{
    public const int WorldWidth = 150, WorldHeight = 50;

    static readonly Direction[] around = [Direction.Up, Direction.Down, Direction.Right, Direction.Left];

    public CellData[,] cellData = new CellData[0, 0];

    /// Decorations, in the order in which they were placed.
    public List<MapObject> mp = [];

    /// Towns and villages: the same records as in the grid, by columns from the west, each from the south.
    public List<CellData> cityDatas = [];

    /// <summary>The world's map.</summary>
    public static MapData I => Host.Current.The(MapReader.Read);

    /// <summary>All regions, from the west and the south.</summary>
    public IReadOnlyList<string> AreaNames =>
        field ??= [.. cellData.Cast<CellData>().Select(cell => cell.areaName).Where(name => name != "").Distinct()];

    public int Width => cellData.GetLength(0);
    public int Height => cellData.GetLength(1);

    public CellData this[int x, int y]
    {
        get => cellData[x, y];
        set => cellData[x, y] = value;
    }

    public CellData this[Loc loc]
    {
        get => cellData[loc.x, loc.y];
        set => cellData[loc.x, loc.y] = value;
    }

    public void CreateNew(int width, int height)
    {
        cellData = new CellData[width, height];
        for (var x = 0; x < width; x++)
        {
            for (var y = 0; y < height; y++) cellData[x, y] = new() { index = new(x, y) };
        }
    }

    /// <summary>The cell one step away, or none beyond the edge.</summary>
    public CellData? GetCell(Loc loc, Direction direction)
    {
        var (x, y) = direction switch
        {
            Direction.Up => (loc.x, loc.y + 1),
            Direction.Down => (loc.x, loc.y - 1),
            Direction.Left => (loc.x - 1, loc.y),
            Direction.Right => (loc.x + 1, loc.y),
            _ => (loc.x, loc.y),
        };
        return x >= 0 && x < Width && y >= 0 && y < Height ? cellData[x, y] : null;
    }

    /// <summary>The town or village nearest to a cell.</summary>
    public CellData? NearestCity(Loc from) => cityDatas.MinBy(city => Loc.Dictence(city.index, from));

    public List<CellData> GetCellDataAround(Loc loc) =>
        [.. around.Select(direction => GetCell(loc, direction)).OfType<CellData>()];
}
