/*
 * Picks cells by drawing at random until one passes IsValidLocation, and builds patrol rounds step
 * by step under the same test. Draw holds the shared loop, and its callers choose the number of
 * tries and the cell to fall back on.
 */
namespace Canglan.Game.Law;

/// Where people of gangs can stand, and the rounds they walk.
partial class BangPaiWorldSpawner
{
    const int Margin = 5, MostDraws = 50, MostOffsets = 20;

    static readonly Loc fallback = new(10, 10);
    static readonly Direction[] directions = [Direction.Up, Direction.Down, Direction.Left, Direction.Right];

    /// <summary>Any cell of the land where somebody can stand.</summary>
    public static Loc GetRandomValidLocation() => Draw(MostDraws, fallback, () => new(
        Random.Next(Margin, MapData.I.Width - Margin), Random.Next(Margin, MapData.I.Height - Margin)));

    public static Loc AddRandomOffset(Loc center, int maxRadius) => Draw(MostOffsets, center, () => new(
        center.x + Helper.Between(-maxRadius, maxRadius), center.y + Helper.Between(-maxRadius, maxRadius)));

    /// <summary>
    /// The radius is itself drawn first, from 1 to maxRadius - 1, which makes cells near the centre
    /// likelier.
    /// </summary>
    public static Loc AddRandomOffsetInTerritory(BangPaiData gang, int maxRadius) =>
        AddRandomOffset(gang.territoryCenter, Random.Next(1, maxRadius));

    public static List<Loc> GenerateRandomPath(Loc start) => GeneratePatrolPath(start, Random.Next(2, 5));

    /// <summary>So many steps in any direction. A step against a wall is lost.</summary>
    public static List<Loc> GeneratePatrolPath(Loc start, int steps)
    {
        // The start is always in the path, even if every step fails, so SetOutAnew can rely on
        // point 0.
        List<Loc> path = [start];
        for (; steps > 0; steps--)
            if (MapData.I.GetCell(path[^1], directions.Random())?.index is { } next && IsValidLocation(next)) path.Add(next);
        return path;
    }

    /// <summary>
    /// On a map 100 wide, x may run from 5 to 94; the bounds are tested before the cell is looked
    /// up.
    /// </summary>
    public static bool IsValidLocation(Loc loc) =>
        loc.x >= Margin && loc.x < MapData.I.Width - Margin && loc.y >= Margin && loc.y < MapData.I.Height - Margin
        && !MapData.I[loc].IsBlock;

    static Loc Draw(int tries, Loc otherwise, Func<Loc> draw)
    {
        for (; tries > 0; tries--)
            if (draw() is var loc && IsValidLocation(loc)) return loc;
        // When the tries run out, the fallback is returned as it was given.
        return otherwise;
    }
}
