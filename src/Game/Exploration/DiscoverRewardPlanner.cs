namespace Canglan.Game.Exploration;

/// <summary>Decides what the cells of a maze are worth, where something happens, and which of them get better.</summary>
static class DiscoverRewardPlanner
{
    const int CellsPerEvent = 20, EventOnMainPathChance = 50;

    static Random Chance => Host.Current.Random;

    /// <summary>The farther a cell, the higher its grade. The prize has the highest of all.</summary>
    public static void AssignRarityByDistance(DiscoverMapContext maze, CellPaths paths)
    {
        var data = maze.Data;
        var grades = Enumerable.Repeat(Rarity.SiPin, data.siPinAmount)
            .Concat(Enumerable.Repeat(Rarity.WuPin, data.wuPinAmount))
            .Concat(Enumerable.Repeat(Rarity.LiuPin, data.liuPinAmount));
        var farthest = maze.Ground.Where(cell => paths.Reaches(cell.pos)).OrderByDescending(cell => paths[cell.pos]);
        foreach (var (cell, grade) in farthest.Zip(grades)) cell.ra = grade;
        var prize = maze[maze.BigGift]!;
        (prize.ra, prize.currentType) = (Rarity.Yipin, CellType.Great);
    }

    /// <summary>Fewer of them lie on the main path.</summary>
    public static void ApplyRandomEvents(DiscoverMapContext maze)
    {
        CellDiscover[] places =
            [.. maze.Ground.Where(cell => !maze.MainPath.Contains(cell.pos) || !Helper.GetChance(EventOnMainPathChance))];
        Chance.Shuffle(places);
        var wanted = Math.Clamp(maze.PassableMap.Count / CellsPerEvent, 4, 20);
        foreach (var cell in places.Take(wanted)) cell.currentType = CellType.RandomFix;
    }

    /// <summary>Rooms hold more of what is good, and behind locks there is more still.</summary>
    public static void BoostRoomRewards(DiscoverMapContext maze)
    {
        var target = (int)maze.Data.targetRarity;
        var chance = 0.12f + 0.2f * target / 6;
        var best = (Rarity)Math.Min(target + 1, (int)Rarity.Yipin);
        foreach (var cell in maze.Ground.Where(cell => maze.IsInRoom(cell.pos)))
            if (Chance.NextSingle() <= (cell.currentType == CellType.Lock ? chance + 0.2f : chance) && cell.ra < best) cell.ra++;
    }

    /// <summary>Camps hold more of their own grade.</summary>
    public static void BoostSameRarityRewards(DiscoverMapContext maze)
    {
        var target = maze.Data.targetRarity;
        if (maze.Data.discoverType != DiscoverType.Camp || target is Rarity.Qipin or Rarity.Yipin) return;
        foreach (var cell in maze.Ground.Where(cell => cell.ra < target))
            if (Chance.NextSingle() <= (maze.IsInRoom(cell.pos) ? 0.32f : 0.18f)) cell.ra = target;
    }
}
