namespace Canglan.Game.Exploration;

/// <summary>One maze: its outline, its ground, and what stands where. y grows upward.</summary>
/// <param name="scale">How much larger it is than usual.</param>
public sealed class DiscoverMapContext(DiscoverData data, float scale)
{
    const int MapSizeMultiplier = 2;

    readonly List<CellDiscover> cells = [];
    CellDiscover?[,] places = new CellDiscover?[0, 0];

    public DiscoverData Data => data;
    public int XSize { get; } = Runtime(data.mapSizeX, scale);
    public int YSize { get; } = Runtime(data.mapSizeY, scale);

    /// <summary>The least way from the start to the prize.</summary>
    public int MinDistance { get; } = Runtime(data.minDistarnce, scale);

    /// <summary>The cells that belong to the maze, and those of them that can be walked.</summary>
    public CellMask MapMask { get; set; } = null!;
    public CellMask PassableMap { get; set; } = null!;

    /// <summary>The shortest way from the start to the prize, both included.</summary>
    public List<Loc> MainPath { get; set; } = [];
    public Loc StartPos { get; set; }
    public Loc BigGift { get; set; }
    public List<RoomRect> RoomRects { get; } = [];

    /// <summary>Where secret passages are to be locked.</summary>
    public List<Loc> SecretLockCells { get; } = [];

    /// <summary>All cells of the maze, column by column, once its ground is settled.</summary>
    public IReadOnlyCollection<CellDiscover> Map => cells;

    /// <summary>Null where the maze has no cell.</summary>
    public CellDiscover? this[Loc loc] =>
        loc.x >= 0 && loc.x < places.GetLength(0) && loc.y >= 0 && loc.y < places.GetLength(1) ? places[loc.x, loc.y] : null;

    /// <summary>Of a place where the maze has no cell: all cells around it have been seen.</summary>
    public bool IsKnownEnd(Loc loc)
    {
        var isBesideCells = false;
        for (var i = 0; i < 9; i++)
        {
            if (this[new(loc.x - 1 + i % 3, loc.y - 1 + i / 3)] is not { } cell) continue;
            if (cell.current == Statu.Locked) return false;
            isBesideCells = true;
        }
        return isBesideCells;
    }

    /// <summary>The cells that can be walked, without the start and the prize.</summary>
    public IEnumerable<CellDiscover> Ground =>
        PassableMap.Cells.Where(loc => loc != StartPos && loc != BigGift).Select(loc => this[loc]!);

    public IEnumerable<CellDiscover> GetRounds(Loc loc) => CellMask.Around(loc).Select(next => this[next]).OfType<CellDiscover>();

    public bool IsInRoom(Loc loc) => RoomRects.Exists(room => room.Contains(loc));

    /// <summary>Makes the cells as the ground is now.</summary>
    public void BuildGrid()
    {
        places = new CellDiscover?[MapMask.Width, MapMask.Height];
        foreach (var loc in MapMask.Cells)
            cells.Add(places[loc.x, loc.y] = new(loc) { currentType = PassableMap[loc] ? CellType.None : CellType.Block });
    }

    static int Runtime(int authored, float scale) => Math.Max(1, (int)MathF.Ceiling(authored * MapSizeMultiplier * scale));
}
