namespace Canglan.Game.World;

/// <summary>How much of a piece of the land lies in mist.</summary>
enum MistCover { None, Partly, Whole }

/// <summary>The mist over unknown ground. It comes back only with a new life, which knows nothing of the place.</summary>
public sealed class WarFogManager : MonoSingleton<WarFogManager>
{
    /// How many cells away a known one thins the mist.
    const int Reach = 3;

    readonly bool[,] lifted = new bool[MapData.WorldWidth, MapData.WorldHeight];
    readonly int[,] changes = new int[LandPictures.Columns, LandPictures.Rows];

    public WarFogManager() => Painter = new((x, y) => lifted[x, y]);

    internal FogPainter Painter { get; }

    /// <summary>Lifts it from a cell, which is known from now on.</summary>
    public void Show(Loc loc)
    {
        Set(loc, isLifted: true);
        GameData.I.OnMoveIn(loc);
    }

    /// <summary>Lifts it from every cell that the game knows, and lays it over all others.</summary>
    public void InitWithData()
    {
        foreach (var cell in MapData.I.cellData) Set(cell.index, GameData.I.HasKnown(cell.index));
    }

    public bool IsLifted(Loc loc) => lifted[loc.x, loc.y];

    /// <summary>A number that changes whenever that piece of the land has to be painted anew.</summary>
    internal int ChangesOf(int column, int row) => LandPictures.Has(column, row) ? changes[column, row] : 0;

    internal MistCover CoverOf(int column, int row)
    {
        if (!LandPictures.Has(column, row)) return MistCover.Whole;
        var (known, unknown) = (false, false);
        var (left, bottom) = (column * LandPictures.Cells - Reach, row * LandPictures.Cells - Reach);
        for (var x = Math.Max(0, left); x < Math.Min(MapData.WorldWidth, left + LandPictures.Cells + 2 * Reach); x++)
            for (var y = Math.Max(0, bottom); y < Math.Min(MapData.WorldHeight, bottom + LandPictures.Cells + 2 * Reach); y++)
                (known, unknown) = (known | lifted[x, y], unknown | !lifted[x, y]);
        var isAtEdge = column is 0 or LandPictures.Columns - 1 || row is 0 or LandPictures.Rows - 1;
        return !known ? MistCover.Whole : unknown || isAtEdge ? MistCover.Partly : MistCover.None;
    }

    void Set(Loc loc, bool isLifted)
    {
        if (lifted[loc.x, loc.y] == isLifted) return;
        lifted[loc.x, loc.y] = isLifted;
        for (var column = PieceOf(loc.x - Reach); column <= Math.Min(PieceOf(loc.x + Reach), LandPictures.Columns - 1); column++)
            for (var row = PieceOf(loc.y - Reach); row <= Math.Min(PieceOf(loc.y + Reach), LandPictures.Rows - 1); row++)
                changes[column, row]++;

        static int PieceOf(int cell) => Math.Max(0, cell) / LandPictures.Cells;
    }
}
