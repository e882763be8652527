/*
 * Generates many mazes of several kinds and checks what has to hold for each: the prize is far but
 * reachable, locks guard something, and rooms hold chests. Mazes copies the sizes and amounts from
 * the game's own data and yields the finished layouts, and CellPaths measures the ways through
 * them from the start. The last test asks for a maze that cannot exist and checks the plain
 * rectangle given instead.
 */
using Canglan.Game.Exploration;
using Canglan.Game.Items;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Exploration;

public class MazeLayoutTests : GameTest
{
    /// <summary>
    /// Layouts are random, so a rule is tried on this many mazes for each row of Kinds.
    /// </summary>
    const int Times = 150;

    public static TheoryData<Rarity, DiscoverType, float> Kinds => new()
    {
        { Rarity.Qipin, DiscoverType.Normal, 1 },
        { Rarity.SiPin, DiscoverType.Normal, 1.25f },
        { Rarity.Yipin, DiscoverType.Normal, 1.25f },
        { Rarity.WuPin, DiscoverType.Camp, 1 },
    };

    [Theory]
    [MemberData(nameof(Kinds))]
    public void ThePrizeIsFarAndCanBeReached(Rarity grade, DiscoverType type, float scale)
    {
        foreach (var maze in Mazes(grade, type, scale))
        {
            // Exactly one cell holds the prize. Its position has to match BigGift, because the
            // distance below is measured to that point.
            var prize = Assert.Single(maze.Map, cell => cell.currentType == CellType.Great);
            Assert.Equal((maze.BigGift, Rarity.Yipin), (prize.pos, prize.ra));
            Assert.True(new CellPaths(maze.PassableMap, maze.StartPos)[maze.BigGift] >= maze.MinDistance);
            Assert.Equal(CellType.None, maze[maze.StartPos]!.currentType);
            // The map of passable cells is kept beside the cells themselves, so the two must agree
            // on every block.
            Assert.All(maze.Map, cell => Assert.Equal(cell.currentType == CellType.Block, !maze.PassableMap[cell.pos]));
        }
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void EveryLockKeepsSomething(Rarity grade, DiscoverType type, float scale)
    {
        foreach (var maze in Mazes(grade, type, scale))
            foreach (var cell in maze.Map.Where(cell => cell.currentType == CellType.Lock))
            {
                // A later secret passage may lead round an earlier one.
                var open = new CellPaths(maze.PassableMap, maze.StartPos, closed: cell.pos);
                // The lock is treated as a wall. Then the prize or some open cell of a room must
                // be out of reach, or the lock would guard nothing. Secret locks are exempt.
                Assert.True(cell.isSecretLock || !open.Reaches(maze.BigGift)
                    || maze.RoomRects.SelectMany(room => room.Cells).Any(loc => maze.PassableMap[loc] && !open.Reaches(loc)));
                // Secret locks range from 30 to 120, ordinary ones from 10 to 58.
                Assert.InRange(cell.lockDifficulty, cell.isSecretLock ? 30 : 10, cell.isSecretLock ? 120 : 58);
            }
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void EveryRoomHoldsAChestAndTheBestLiesFarthest(Rarity grade, DiscoverType type, float scale)
    {
        foreach (var maze in Mazes(grade, type, scale))
        {
            foreach (var room in maze.RoomRects)
            {
                // Only cells without any other content can carry a chest, so a room that has none
                // of them passes.
                var plain = maze.Ground.Where(cell => cell.currentType == CellType.None && room.Contains(cell.pos)).ToArray();
                Assert.True(plain.Length == 0 || plain.Any(cell => cell.isChest));
            }
            Assert.InRange(maze.Map.Count(cell => cell.currentType == CellType.RandomFix), 4, 20);
            var paths = new CellPaths(maze.PassableMap, maze.StartPos);
            // The average way from the start to the cells chosen. Average throws on an empty
            // selection, so a normal maze must hold cells of both groups compared below.
            double Way(Func<CellDiscover, bool> which) => maze.Ground.Where(which).Average(cell => paths[cell.pos]);
            // Camps are left out: only in normal mazes do the better finds have to lie farther
            // away.
            if (type == DiscoverType.Normal)
                Assert.True(Way(cell => cell.ra >= Rarity.SiPin) > Way(cell => cell.ra == Rarity.Qipin));
        }
    }

    /// <summary>There is no room for a room, so after some attempts it is a plain rectangle.</summary>
    [Fact]
    public void AMazeThatCannotBeLaidOutIsARectangle()
    {
        // A way of 50 does not fit into so small a map. The rectangle has twice the given sides, 2
        // by 12 or 24 cells, with the start at (1, 6) and the prize in the corner.
        var maze = DiscoverMapGenerator.GenerateMap(new() { mapSizeX = 1, mapSizeY = 6, minDistarnce = 50 });

        Assert.Equal((2, 12, 24), (maze.XSize, maze.YSize, maze.Map.Count));
        Assert.Equal(new(1, 6), maze.StartPos);
        Assert.Equal(CellType.Great, maze[new(0, 0)]!.currentType);
    }

    static IEnumerable<DiscoverMapContext> Mazes(Rarity grade, DiscoverType type, float scale)
    {
        var data = AdventureAssetMgr.Instance.discoverByRarity[grade];
        // A fresh object is filled instead of changing the one from the game's data, which other
        // tests may read as well.
        var wanted = new DiscoverData
        {
            discoverType = type, targetRarity = grade,
            mapSizeX = data.mapSizeX, mapSizeY = data.mapSizeY, minDistarnce = data.minDistarnce, blockCount = data.blockCount,
            siPinAmount = data.siPinAmount, wuPinAmount = data.wuPinAmount, liuPinAmount = data.liuPinAmount,
        };
        // The mazes are made one by one while the caller loops, so only the current one has to be
        // kept.
        return Enumerable.Range(0, Times).Select(_ => DiscoverMapGenerator.GenerateMap(wanted, scale));
    }
}
