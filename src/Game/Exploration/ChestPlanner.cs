/*
 * Adds chests to a maze that is already laid out, in a single run: the constructor gathers the
 * candidate cells and Place then fills a quota. Rooms are served first, corridors get what is
 * left, and any remainder goes to unused candidates without regard to spacing. Unless the quota
 * was met beforehand or no cell was free, each room is then checked for a chest of its own. All
 * steps share the list of chests, so a new one keeps its distance from those placed earlier.
 */
namespace Canglan.Game.Exploration;

/// <summary>Places the chests of a maze: most of them in rooms, apart from each other, and some at every distance.</summary>
sealed class ChestPlanner
{
    const int Passes = 3;
    const float RoomShare = 0.65f;

    readonly DiscoverMapContext maze;
    readonly CellPaths paths;
    readonly List<Loc> chests;
    readonly List<CellDiscover> free;
    readonly int minSpacing, farthest;

    ChestPlanner(DiscoverMapContext maze, CellPaths paths)
    {
        (this.maze, this.paths) = (maze, paths);
        chests = [.. maze.Map.Where(cell => cell.isChest).Select(cell => cell.pos)];
        // Only plain, empty cells that can be reached take part, so their distances are never -1.
        free = [.. maze.Ground.Where(cell => cell is { currentType: CellType.None, isChest: false } && paths.Reaches(cell.pos))];
        // With no free cells this gives 0, where Max alone would throw.
        farthest = free.Select(cell => paths[cell.pos]).DefaultIfEmpty().Max();
        // A sixth of the shorter side: 18 gives 3, while anything under 18 gives 2.
        minSpacing = Math.Clamp(Math.Min(maze.XSize, maze.YSize) / 6, 2, 4);
    }

    public static void DistributeRewardChestsIterative(DiscoverMapContext maze, CellPaths paths) =>
        new ChestPlanner(maze, paths).Place();

    void Place()
    {
        // The inner division drops the remainder: 200 open cells give 2 * 5 = 10, less the chests
        // already standing.
        var wanted = Math.Clamp(2 * (maze.PassableMap.Count / 35), 3, 24) - chests.Count;
        if (wanted < 1 || free.Count == 0) return;
        var inRooms = free.Where(cell => maze.IsInRoom(cell.pos)).ToList();
        var inCorridors = free.Except(inRooms).ToList();
        var left = wanted - PlaceApart(inRooms, (int)MathF.Round(wanted * RoomShare));
        left -= PlaceApart(inCorridors, left);
        // PlaceApart has removed the cells it used, so both lists hold only empty ones here.
        foreach (var cell in Shuffled(inRooms.Concat(inCorridors)).Take(left)) PlaceAt(cell);
        foreach (var room in maze.RoomRects) EnsureRoomChest(room);
    }

    /// <summary>Each pass lets them stand closer together. Takes the cells that it uses from the candidates.</summary>
    int PlaceApart(List<CellDiscover> candidates, int wanted)
    {
        var placed = 0;
        // A spacing of 4 becomes 3 and then 2. Interleaved returns a list of its own, so removing
        // candidates doesn't disturb the loop.
        for (var pass = 0; pass < Passes && placed < wanted; pass++)
            foreach (var cell in Interleaved(candidates))
            {
                if (placed == wanted) break;
                if (!IsFarEnough(cell.pos, Math.Max(1, minSpacing - pass))) continue;
                PlaceAt(cell);
                candidates.Remove(cell);
                placed++;
            }
        return placed;
    }

    /// <summary>By turns from the far, the middle and the near third.</summary>
    List<CellDiscover> Interleaved(List<CellDiscover> candidates)
    {
        // Key 0 is the far third: with a farthest distance of 30, 9 steps give key 2, 15 give 1
        // and 24 give 0.
        var thirds = candidates.ToLookup(cell => (paths[cell.pos] / (float)farthest) switch { < 0.33f => 2, < 0.66f => 1, _ => 0 });
        return [.. thirds.SelectMany(third => Shuffled(third).Select((cell, turn) => (cell, turn, third.Key)))
            .OrderBy(place => (place.turn, place.Key)).Select(place => place.cell)];
    }

    void EnsureRoomChest(RoomRect room)
    {
        List<CellDiscover> cells = [.. maze.Ground.Where(cell => cell.currentType == CellType.None && room.Contains(cell.pos))];
        if (cells.Count == 0 || cells.Exists(cell => cell.isChest)) return;
        var shuffled = Shuffled(cells);
        // If every cell is too close to a chest, the first shuffled one is taken all the same.
        PlaceAt(shuffled.FirstOrDefault(cell => IsFarEnough(cell.pos, minSpacing), shuffled[0]));
    }

    bool IsFarEnough(Loc loc, int spacing) => chests.TrueForAll(chest => Loc.Dictence(chest, loc) >= spacing);

    void PlaceAt(CellDiscover cell)
    {
        cell.isChest = true;
        chests.Add(cell.pos);
    }

    static CellDiscover[] Shuffled(IEnumerable<CellDiscover> cells)
    {
        CellDiscover[] shuffled = [.. cells];
        Host.Current.Random.Shuffle(shuffled);
        return shuffled;
    }
}
