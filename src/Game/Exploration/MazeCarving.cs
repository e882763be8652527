namespace Canglan.Game.Exploration;

/// <summary>Digs rooms and corridors into the outline of a maze.</summary>
static class MazeCarving
{
    const int MinRoomCount = 2, MaxRoomCount = 6, CampRoomBonusMin = 2, CampRoomBonusMax = 4;
    const float RoomCountMultiplier = 1.3f;
    const int RoomSizeMin = 3, RoomSizeMax = 6, RoomPlacementAttemptFactor = 10, RoomPadding = 1;
    const int CorridorWidth = 2;

    static Random Chance => Host.Current.Random;

    /// <summary>Settles the rooms and the ground. False if there is no place for two rooms.</summary>
    public static bool TryGenerateRoomsAndCorridors(DiscoverMapContext maze)
    {
        var ground = maze.PassableMap = new(maze.XSize, maze.YSize);
        var wanted = GetRoomCount(maze);
        PlaceRooms(maze, wanted);
        if (maze.RoomRects.Count < Math.Min(wanted, MinRoomCount)) return false;
        foreach (var loc in maze.RoomRects.SelectMany(room => room.Cells)) ground[loc] = true;

        Loc[] centers = [.. maze.RoomRects.Select(room => room.Center)];
        Chance.Shuffle(centers);
        for (var i = 1; i < centers.Length; i++)
            Join(maze, centers.Take(i).MinBy(other => Loc.Dictence(other, centers[i])), centers[i]);
        for (var more = Math.Max(1, centers.Length / 3); more > 0; more--) Join(maze, centers.Random(), centers.Random());
        return true;
    }

    /// <summary>Only the size and the guards of a camp ask for more rooms; the grade doesn't.</summary>
    public static int GetRoomCount(DiscoverMapContext maze)
    {
        var rooms = Helper.Between(MinRoomCount, MaxRoomCount);
        if (maze.Data.discoverType == DiscoverType.Camp) rooms += Helper.Between(CampRoomBonusMin, CampRoomBonusMax);
        var area = maze.XSize * maze.YSize;
        return Math.Min((int)MathF.Ceiling(rooms * RoomCountMultiplier), area >= 70 ? area / 10 : MaxRoomCount);
    }

    /// <summary>A square around the cell, as far as the maze reaches.</summary>
    public static void CarveWideCell(CellMask ground, CellMask mask, Loc loc, int width)
    {
        var area = new RoomRect(loc.x - width / 2, loc.y - width / 2, width, width);
        foreach (var cell in area.Cells.Where(cell => mask[cell])) ground[cell] = true;
    }

    /// <summary>Opens walls between two walkable cells or more, so that there are several ways.</summary>
    public static void OpenLoops(DiscoverMapContext maze, float chance)
    {
        var ground = maze.PassableMap;
        foreach (var loc in maze.MapMask.Cells)
        {
            var isAtEdge = loc.x == 0 || loc.y == 0 || loc.x == maze.XSize - 1 || loc.y == maze.YSize - 1;
            if (!isAtEdge && !ground[loc] && ground.CountAround(loc) >= 2 && Chance.NextSingle() <= chance) ground[loc] = true;
        }
    }

    /// <summary>Opens a wall at one dead end after the other, until at most that share of the ground is one.</summary>
    public static void ReduceDeadEnds(DiscoverMapContext maze, float targetRatio)
    {
        var ground = maze.PassableMap;
        var ends = GetDeadEnds(ground);
        for (var budget = ends.Count; budget > 0 && ends.Count > targetRatio * ground.Count; budget--)
        {
            List<Loc> walls = [.. CellMask.Around(ends.Random()).Where(loc => maze.MapMask[loc] && !ground[loc])];
            if (walls.Count == 0) continue;
            ground[walls.Random()] = true;
            ends = GetDeadEnds(ground);
        }
    }

    static List<Loc> GetDeadEnds(CellMask ground) => [.. ground.Cells.Where(loc => ground.CountAround(loc) <= 1)];

    static void PlaceRooms(DiscoverMapContext maze, int wanted)
    {
        var rooms = maze.RoomRects;
        for (var tries = wanted * RoomPlacementAttemptFactor; tries > 0 && rooms.Count < wanted; tries--)
        {
            var (w, h) = (Helper.Between(RoomSizeMin, RoomSizeMax), Helper.Between(RoomSizeMin, RoomSizeMax));
            if (w >= maze.XSize || h >= maze.YSize) return;
            var room = new RoomRect(Chance.Next(maze.XSize - w), Chance.Next(maze.YSize - h), w, h);
            var isFree = room.Cells.All(loc => maze.MapMask[loc]) && !rooms.Exists(other => other.Overlaps(room, RoomPadding));
            if (isFree) rooms.Add(room);
        }
    }

    static void Join(DiscoverMapContext maze, Loc a, Loc b)
    {
        foreach (var loc in new CellPaths(maze.MapMask, a).To(b)) CarveWideCell(maze.PassableMap, maze.MapMask, loc, CorridorWidth);
    }
}
