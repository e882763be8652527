/*
 * Checks the exact cells that AStar returns on an empty map of 30 by 30, with single cells blocked
 * where a case needs it. Cells are written as "x:y", and Block and Parse turn that text into map
 * cells and positions.
 */
using Canglan.Game.World;

namespace Canglan.Game.Tests.World;

public class AStarTests : GameTest
{
    readonly MapData map = new();

    public AStarTests() => map.CreateNew(30, 30);

    /// <summary>
    /// The last cell of the path is also the target. An empty path means that 5:5 can't be reached:
    /// blocking 1:0 and 0:1 shuts in the corner 0:0.
    /// </summary>
    [Theory]
    [InlineData("0:0", "0:0 1:0 1:1", "")]
    [InlineData("5:5", "5:5 6:5 6:6 7:6 7:7", "")]
    [InlineData("10:10", "10:10 9:10 9:9 9:8 8:8 7:8", "")]
    [InlineData("5:5", "5:5 5:4 6:4 7:4 7:5 8:5", "6:5")]
    [InlineData("3:3", "3:3", "")]
    [InlineData("0:0", "", "1:0 0:1")]
    public void AWayIsTheShortestAndAlwaysTheSame(string start, string path, string blocked)
    {
        Block(blocked);
        var end = path == "" ? new Loc(5, 5) : Parse(path.Split(' ')[^1]);

        var way = new AStar(map);

        Assert.Equal(path, string.Join(' ', way.FindPath(Parse(start), end)));
        // The same AStar searches again, so anything left over from the first search would show.
        Assert.Equal(path, string.Join(' ', way.FindPath(Parse(start), end)));
    }

    [Theory]
    [InlineData(4, 4)]
    [InlineData(-1, 4)]
    [InlineData(4, 30)]
    public void NobodyWalksIntoTheSeaOrOffTheMap(int x, int y)
    {
        // Covers a blocked cell, a negative coordinate and 30, one past the last index of 29, each
        // as target and as start.
        Block("4:4");

        Assert.Empty(new AStar(map).FindPath(new(0, 0), new(x, y)));
        Assert.Empty(new AStar(map).FindPath(new(x, y), new(0, 0)));
    }

    void Block(string cells)
    {
        foreach (var cell in cells.Split(' ', StringSplitOptions.RemoveEmptyEntries)) map[Parse(cell)].type = CellData.Blocked;
    }

    static Loc Parse(string cell) => cell.Split(':') is [var x, var y] ? new(int.Parse(x), int.Parse(y)) : default;
}
