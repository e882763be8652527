namespace Canglan.Game.Exploration;

/// <summary>One maze: its outline, its ground, and what stands where. y grows upward.</summary>
/// <param name="scale">How much larger it is than usual.</param>
public sealed class DiscoverMapContext(DiscoverData data, float scale)
{
    const int MapSizeMultiplier = 2;

    readonly OrderedDictionary<Loc, CellDiscover> cells = [];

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
    public IReadOnlyCollection<CellDiscover> Map => cells.Values;

    /// <summary>Null where the maze has no cell.</summary>
    public CellDiscover? this[Loc loc] => cells.GetValueOrDefault(loc);

    /// <summary>The cells that can be walked, without the start and the prize.</summary>
    public IEnumerable<CellDiscover> Ground =>
        PassableMap.Cells.Where(loc => loc != StartPos && loc != BigGift).Select(loc => cells[loc]);

    public IEnumerable<CellDiscover> GetRounds(Loc loc) => CellMask.Around(loc).Select(next => this[next]).OfType<CellDiscover>();

    public bool IsInRoom(Loc loc) => RoomRects.Exists(room => room.Contains(loc));

    /// <summary>Makes the cells as the ground is now.</summary>
    public void BuildGrid()
    {
        foreach (var loc in MapMask.Cells)
            cells.Add(loc, new(loc) { currentType = PassableMap[loc] ? CellType.None : CellType.Block });
    }

    static int Runtime(int authored, float scale) => Math.Max(1, (int)MathF.Ceiling(authored * MapSizeMultiplier * scale));
}
