namespace Canglan.Game.World;

/// <summary>A cell of the world: x grows to the right, y grows upward.</summary>
[MessagePackObject]
public record struct Loc
{
    [Key(0)] public int x;
    [Key(1)] public int y;

    public Loc(int x, int y) => (this.x, this.y) = (x, y);

    /// <summary>Steps between two cells, without diagonals.</summary>
    public static int Dictence(Loc a, Loc b) => Math.Abs(a.x - b.x) + Math.Abs(a.y - b.y);

    /// <summary>The cells within so many steps, nearest first, each ring from left to right and from below.</summary>
    public static List<Loc> GetRoundLoc(Loc center, int r)
    {
        List<Loc> cells = [];
        for (var ring = 0; ring <= r; ring++)
        {
            for (var dx = -ring; dx <= ring; dx++)
            {
                var dy = ring - Math.Abs(dx);
                Add(center.x + dx, center.y - dy);
                if (dy > 0) Add(center.x + dx, center.y + dy);
            }
        }
        return cells;

        void Add(int x, int y)
        {
            if (x is >= 0 and < MapData.WorldWidth && y is >= 0 and < MapData.WorldHeight) cells.Add(new(x, y));
        }
    }

    /// <summary>The cells up to so many away in each direction, column by column. Some may lie beyond the edge.</summary>
    public static IEnumerable<Loc> GetSquare(Loc center, int reach) =>
        from dx in Enumerable.Range(-reach, 2 * reach + 1)
        from dy in Enumerable.Range(-reach, 2 * reach + 1)
        select new Loc(center.x + dx, center.y + dy);

    public override readonly string ToString() => $"{x}:{y}";
}
