/*
 * Builds a maze in two stages: first the ground, then what stands on it. TryGenerate shapes and
 * carves the ground, picks start and prize, blocks some cells and adds secret passages, and gives
 * up when the result is too small or the way too short. GenerateMap repeats this with a fresh
 * context and falls back to an open rectangle, which can't fail. Both ways end in Furnish, which
 * needs final ground and distances reckoned on it.
 */
namespace Canglan.Game.Exploration;

/// <summary>Lays out mazes, each time a new one. What doesn't succeed in a few attempts becomes a plain rectangle.</summary>
public static class DiscoverMapGenerator
{
    const int MaxGenerateAttempts = 8, FewestCells = 10;

    static Random Chance => Host.Current.Random;

    public static DiscoverMapContext GenerateMap(DiscoverData data, float scale = 1)
    {
        for (var attempt = 0; attempt < MaxGenerateAttempts; attempt++)
            if (new DiscoverMapContext(data, scale) is var maze && TryGenerate(maze)) return maze;
        Host.Current.Log.Warning("[奇遇] 迷宫生成失败，已使用本次尝试的最优结果。");
        return GenerateFallback(new(data, scale));
    }

    static bool TryGenerate(DiscoverMapContext maze)
    {
        maze.MapMask = maze.Data.discoverType == DiscoverType.Camp
            ? MazeShape.BuildRectangleMask(maze.XSize, maze.YSize)
            : MazeShape.BuildRandomShapeMask(maze.XSize, maze.YSize);
        if (!MazeCarving.TryGenerateRoomsAndCorridors(maze)) return false;
        DiscoverLockPlanner.RemoveRoomCorridorDoubleWalls(maze);
        if (maze.PassableMap.Count < FewestCells) return false;
        MazeCarving.OpenLoops(maze, Between(0.1f, 0.22f));
        MazeCarving.ReduceDeadEnds(maze, Between(0.2f, 0.35f));
        // Comes after loops and dead ends, since both change the distances by which start and
        // prize are chosen.
        if (!TrySelectStartAndGift(maze)) return false;
        ApplyBlocks(maze);
        DiscoverLockPlanner.AddSecretPassages(maze);
        // Reckoned anew, because blocks and passages have changed the ground since the start was
        // chosen. MainPath is kept as it was.
        var paths = new CellPaths(maze.PassableMap, maze.StartPos);
        if (paths[maze.BigGift] < maze.MinDistance) return false;   // a secret passage has made it too short
        Furnish(maze, paths);
        return true;
    }

    /// <summary>
    /// Every cell can be walked, and the least distance isn't checked, so there is always a result.
    /// </summary>
    static DiscoverMapContext GenerateFallback(DiscoverMapContext maze)
    {
        maze.MapMask = MazeShape.BuildRectangleMask(maze.XSize, maze.YSize);
        maze.PassableMap = maze.MapMask.Copy();
        maze.StartPos = new(maze.XSize / 2, maze.YSize / 2);
        var paths = new CellPaths(maze.PassableMap, maze.StartPos);
        maze.BigGift = maze.PassableMap.Cells.MaxBy(loc => paths[loc]);
        maze.MainPath = paths.To(maze.BigGift);
        Furnish(maze, paths);
        return maze;
    }

    /// <summary>Puts everything into a maze whose ground is settled.</summary>
    static void Furnish(DiscoverMapContext maze, CellPaths paths)
    {
        // The order matters: there are no cells to look up before BuildGrid, locks must stand
        // before BoostRoomRewards gives locked cells their better chance, and both boosts raise
        // grades that AssignRarityByDistance has set.
        maze.BuildGrid();
        DiscoverRewardPlanner.AssignRarityByDistance(maze, paths);
        DiscoverRewardPlanner.ApplyRandomEvents(maze);
        DiscoverLockPlanner.ApplyLocks(maze);
        DiscoverLockPlanner.ApplySecretLocks(maze);
        ChestPlanner.DistributeRewardChestsIterative(maze, paths);
        DiscoverRewardPlanner.BoostRoomRewards(maze);
        DiscoverRewardPlanner.BoostSameRarityRewards(maze);
    }

    /// <summary>The player begins near the middle, outside the rooms if possible; the prize lies as far away as can be.</summary>
    static bool TrySelectStartAndGift(DiscoverMapContext maze)
    {
        var cells = maze.PassableMap.Cells.ToList();
        var outside = cells.FindAll(loc => !maze.IsInRoom(loc));
        var middle = new Loc(maze.XSize / 2, maze.YSize / 2);
        // The distance is negated so that the highest value is the nearest cell: -3 beats -5.
        maze.StartPos = AnyMost(outside.Count > 0 ? outside : cells, loc => -Loc.Dictence(loc, middle));

        var paths = new CellPaths(maze.PassableMap, maze.StartPos);
        maze.BigGift = AnyMost(cells, loc => paths[loc]);
        maze.MainPath = paths.To(maze.BigGift);
        return paths[maze.BigGift] >= maze.MinDistance;
    }

    static void ApplyBlocks(DiscoverMapContext maze)
    {
        // The main path, with start and prize on it, is left out, so blocks can't cut the prize
        // off. They can cut off other cells, which then get no grade by distance. With 40 cells, a
        // path of 12 and a blockCount of 30, the 28 others are all blocked.
        Loc[] offPath = [.. maze.PassableMap.Cells.Except(maze.MainPath)];
        Chance.Shuffle(offPath);
        foreach (var loc in offPath.Take(maze.Data.blockCount)) maze.PassableMap[loc] = false;
    }

    /// <summary>Any of those for which the value is highest.</summary>
    static Loc AnyMost(List<Loc> cells, Func<Loc, int> value)
    {
        // Max throws on an empty list. FewestCells and the check for outside cells keep the lists
        // filled.
        var most = cells.Max(value);
        return cells.FindAll(loc => value(loc) == most).Random();
    }

    static float Between(float least, float most) => least + (most - least) * Chance.NextSingle();
}
