namespace Canglan.Game.Exploration;

/// <summary>Locks mazes: only cells that can't be gone round, and only where a lock keeps something.</summary>
static class DiscoverLockPlanner
{
    const float RoomLockChance = 0.6f, CorridorLockChance = 0.2f;
    const float NormalLockDifficultyScale = 0.65f, SecretLockDifficultyMultiplier = 2;
    const int SecretPassageDensityDiv = 60, SecretCorridorWidth = 1, ShortestSecretPassage = 4, TriesForEach = 8;

    static readonly (int Least, int Most) roomLockDifficultyRange = (40, 90), corridorLockDifficultyRange = (15, 60);

    static Random Chance => Host.Current.Random;

    /// <summary>Opens every wall of one cell between a room and whatever lies behind it.</summary>
    public static void RemoveRoomCorridorDoubleWalls(DiscoverMapContext maze)
    {
        var (ground, mask) = (maze.PassableMap, maze.MapMask);
        foreach (var cell in maze.RoomRects.SelectMany(room => room.Cells))
            foreach (var wall in CellMask.Around(cell))
            {
                var behind = new Loc(2 * wall.x - cell.x, 2 * wall.y - cell.y);
                if (mask[wall] && mask[behind] && ground[behind]) ground[wall] = true;
            }
    }

    /// <summary>Digs secret passages from the main path to rooms, each with a place for its lock.</summary>
    public static void AddSecretPassages(DiscoverMapContext maze)
    {
        List<Loc> rooms = [.. maze.PassableMap.Cells.Where(maze.IsInRoom)], edges = [.. rooms.Where(IsAtEdge)];
        if (edges.Count > 0) rooms = edges;
        if (rooms.Count == 0) return;
        var wanted = Math.Clamp(maze.PassableMap.Count / SecretPassageDensityDiv, 2, 6);
        var span = Math.Clamp(Math.Min(maze.XSize, maze.YSize) / 2, 6, 12);
        for (var tries = TriesForEach * wanted; tries > 0 && maze.SecretLockCells.Count < wanted; tries--)
        {
            var (a, b) = (maze.MainPath.Random(), rooms.Random());
            if (a == maze.StartPos || b == maze.BigGift || Loc.Dictence(a, b) < span) continue;
            var passage = new CellPaths(maze.MapMask, a).To(b);
            if (passage.Count >= ShortestSecretPassage && PickSecretLockCell(maze, passage) is { } loc
                && !maze.SecretLockCells.Contains(loc) && TryApplySecretPath(maze, passage, loc)) maze.SecretLockCells.Add(loc);
        }

        bool IsAtEdge(Loc loc) => CellMask.Around(loc).Any(next => !maze.IsInRoom(next));
    }

    /// <summary>Locks doorways of rooms, which then hold a chest, and narrow places between them.</summary>
    public static void ApplyLocks(DiscoverMapContext maze)
    {
        List<CellDiscover> points = [.. Chokepoints.Of(maze.PassableMap)
            .Where(loc => loc != maze.StartPos && loc != maze.BigGift).Select(loc => maze[loc]!)];
        if (points.Count == 0) return;

        var locked = 0;
        foreach (var room in maze.RoomRects)
        {
            if (Chance.NextSingle() > RoomLockChance) continue;
            List<CellDiscover> doors = [.. points.Where(cell => room.Contains(cell.pos) && cell.currentType == CellType.None
                && CellMask.Around(cell.pos).Any(next => maze.PassableMap[next] && !maze.IsInRoom(next)))];
            if (doors.Count == 0) continue;
            var door = doors.Random();
            if (!IsLockUseful(maze, maze.PassableMap, door.pos)) continue;
            Lock(door, roomLockDifficultyRange, NormalLockDifficultyScale);
            AssignRoomChest(maze, room, door);
            locked++;
        }

        CellDiscover[] corridors = [.. points.Where(cell => !maze.IsInRoom(cell.pos) && cell.currentType == CellType.None)];
        Chance.Shuffle(corridors);
        var wanted = Math.Max(0, Math.Clamp(maze.PassableMap.Count / 40, 2, 10) - locked);
        var left = (int)MathF.Round((0.6f + 0.6f * Chance.NextSingle()) * wanted);
        foreach (var cell in corridors)
        {
            if (left < 1) return;
            if (Chance.NextSingle() > CorridorLockChance || !IsLockUseful(maze, maze.PassableMap, cell.pos)) continue;
            Lock(cell, corridorLockDifficultyRange, NormalLockDifficultyScale);
            left--;
        }
    }

    /// <summary>A place that has become something else meanwhile stays that.</summary>
    public static void ApplySecretLocks(DiscoverMapContext maze)
    {
        foreach (var cell in maze.SecretLockCells.Select(loc => maze[loc]!))
            if (cell.currentType == CellType.None)
                Lock(cell, corridorLockDifficultyRange, SecretLockDifficultyMultiplier, isSecret: true);
    }

    /// <summary>Whether a lock there would keep the player from the prize, or from any part of a room.</summary>
    public static bool IsLockUseful(DiscoverMapContext maze, CellMask ground, Loc loc)
    {
        if (loc == maze.StartPos || loc == maze.BigGift) return false;
        var paths = new CellPaths(ground, maze.StartPos, closed: loc);
        return !paths.Reaches(maze.BigGift)
            || maze.RoomRects.SelectMany(room => room.Cells).Any(cell => ground[cell] && !paths.Reaches(cell));
    }

    /// <summary>Where the passage enters a room, or else near its middle.</summary>
    static Loc? PickSecretLockCell(DiscoverMapContext maze, List<Loc> passage)
    {
        var middle = passage.Count / 2;
        var doors = Enumerable.Range(1, passage.Count - 2).Reverse()
            .Where(i => !maze.IsInRoom(passage[i]) && CellMask.Around(passage[i]).Any(maze.IsInRoom));
        var nearMiddle = Enumerable.Range(0, middle).Select(i => i % 2 == 0 ? middle + i : middle - i)
            .Where(i => i < passage.Count - 1);
        return doors.Concat(nearMiddle).Select(i => (Loc?)passage[i])
            .FirstOrDefault(loc => loc != maze.StartPos && loc != maze.BigGift);
    }

    /// <summary>Digs the passage, if its lock will keep something.</summary>
    static bool TryApplySecretPath(DiscoverMapContext maze, List<Loc> passage, Loc lockLoc)
    {
        var ground = maze.PassableMap.Copy();
        foreach (var loc in passage) MazeCarving.CarveWideCell(ground, maze.MapMask, loc, SecretCorridorWidth);
        if (!IsLockUseful(maze, ground, lockLoc)) return false;
        maze.PassableMap = ground;
        return true;
    }

    /// <summary>Whoever picks the lock finds something behind it, or under it if the room has no place left.</summary>
    static void AssignRoomChest(DiscoverMapContext maze, RoomRect room, CellDiscover door)
    {
        List<CellDiscover> free = [.. maze.Ground.Where(cell =>
            room.Contains(cell.pos) && cell is { currentType: CellType.None, isChest: false })];
        (free.Count > 0 ? free.Random() : door).isChest = true;
    }

    static void Lock(CellDiscover cell, (int Least, int Most) range, float scale, bool isSecret = false) =>
        cell.SetLockInternal(Math.Max(1, (int)MathF.Round(scale * Helper.Between(range.Least, range.Most))), isSecret);
}
