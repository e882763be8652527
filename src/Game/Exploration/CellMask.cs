namespace Canglan.Game.Exploration;

/// <summary>
/// A yes or no for each cell of a maze, and no for everything beyond its edges. Cells are gone through column by column.
/// </summary>
public sealed class CellMask(int width, int height)
{
    readonly bool[,] cells = new bool[width, height];

    public int Width => width;
    public int Height => height;

    public bool this[Loc loc]
    {
        get => Holds(loc) && cells[loc.x, loc.y];
        set
        {
            if (Holds(loc)) cells[loc.x, loc.y] = value;
        }
    }

    /// <summary>The cells that are yes.</summary>
    public IEnumerable<Loc> Cells => All.Where(loc => cells[loc.x, loc.y]);

    public IEnumerable<Loc> All
    {
        get
        {
            for (var x = 0; x < width; x++)
                for (var y = 0; y < height; y++)
                    yield return new(x, y);
        }
    }

    public int Count => Cells.Count();

    public static CellMask Where(int width, int height, Func<Loc, bool> isYes)
    {
        var mask = new CellMask(width, height);
        foreach (var loc in mask.All) mask[loc] = isYes(loc);
        return mask;
    }

    /// <summary>The four cells beside one, even those beyond the edges.</summary>
    public static Loc[] Around(Loc loc) =>
        [new(loc.x + 1, loc.y), new(loc.x - 1, loc.y), new(loc.x, loc.y + 1), new(loc.x, loc.y - 1)];

    public int CountAround(Loc loc) => Around(loc).Count(next => this[next]);

    public CellMask Copy() => Where(width, height, loc => this[loc]);

    bool Holds(Loc loc) => loc.x >= 0 && loc.x < width && loc.y >= 0 && loc.y < height;
}
