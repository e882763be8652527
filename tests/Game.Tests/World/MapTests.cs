/*
 * Checks the authored map against what the story and the rules of the game expect of it: fixed
 * places, regions, distances and room around towns. Failures name the cell or town, so that
 * whoever edits the map can find the spot.
 */
using System.Text.Json;
using Canglan.Game.Foundation;
using Canglan.Game.World;

namespace Canglan.Game.Tests.World;

public class MapTests : GameTest
{
    [Fact]
    public void TheMapIsTheAuthoredLand()
    {
        var map = MapData.I;

        Assert.Equal((MapData.WorldWidth, MapData.WorldHeight), (map.Width, map.Height));
        Assert.Equal(("村庄", "village_yudeng", "渔灯浦"), (map[7, 5].type, map[7, 5].des, map[7, 5].areaName));
        Assert.Equal("city_yangxi", map[31, 23].des);
        // The list of towns holds the map's own cells and not copies.
        Assert.Same(map[6, 30], map.cityDatas[0]);
        Assert.All(map.cityDatas, city => Assert.True(city.IsInTown, $"{city.des} stands on {city.type}"));
        // Open cells all carry the same path area, which means that the land is in one piece;
        // barriers carry none.
        Assert.All(map.cellData.Cast<CellData>(), cell => Assert.Equal(cell.IsBlock ? "" : "区1", cell.pathArea));
    }

    /// What rules all over the game take for granted. Whoever changes the map learns here what they broke.
    [Fact]
    public void TheLandHasRoomForEverythingThatHappensOnIt()
    {
        var map = MapData.I;
        foreach (var cell in map.cellData)
        {
            var (x, y) = (cell.index.x, cell.index.y);
            // The border is two cells wide: columns 0 and 1, the last two, and the same for rows.
            var isEdge = x < 2 || y < 2 || x >= map.Width - 2 || y >= map.Height - 2;
            Assert.True(cell.IsBlock || !isEdge, $"{x}:{y} is at the edge, but open.");
            Assert.True(cell.IsBlock || cell.areaName != "", $"{x}:{y} belongs to no region.");
        }
        // Each region needs a town, and no town may lie in a region the map doesn't list. The
        // order doesn't matter, but a region listed twice would fail.
        Assert.Equal(map.AreaNames.Order(), map.cityDatas.Select(city => city.areaName).Distinct().Order());
        foreach (var city in map.cityDatas)
        {
            // Towns have to be at least 8 steps apart.
            var near = map.cityDatas.Where(other => other != city && Loc.Dictence(other.index, city.index) < 8);
            Assert.True(!near.Any(), $"{city.des} is too near to {near.FirstOrDefault()?.des}.");
            // Counts the five by five cells around the town. Barriers, town cells and cells of
            // other regions don't count, and 10 of the 25 have to remain.
            var free = map.cellData.Cast<CellData>().Count(cell =>
                !cell.IsBlock && !cell.IsInTown && cell.areaName == city.areaName
                && Math.Abs(cell.index.x - city.index.x) <= 2 && Math.Abs(cell.index.y - city.index.y) <= 2);
            Assert.True(free >= 10, $"{city.des} has only {free} free cells around it.");
        }
    }

    [Fact]
    public void TheStoryFindsItsPlaces()
    {
        var map = MapData.I;
        Assert.Equal(CellData.Village, map[7, 5].type);
        Assert.Equal("阳溪城", Localization.GetStr(map[31, 23].des));
        Assert.False(map[125, 25].IsBlock || map[125, 25].IsInTown);
        Assert.False(map[10, 10].IsBlock);
        // At least three open cells are needed beside each of these places.
        Assert.All([new Loc(7, 5), new(31, 23), new(125, 25)],
            place => Assert.True(map.GetCellDataAround(place).Count(cell => !cell.IsBlock) > 2, $"{place} is shut in."));

        // The starting place comes from the PlayerManager resource, so moving it there or changing
        // the land here can break this.
        var start = JsonDocument.Parse(Host.Resources.Text("PlayerManager")!).RootElement.GetProperty("firstStartIndex");
        Loc first = new(start.GetProperty("x").GetInt32(), start.GetProperty("y").GetInt32());
        Assert.False(map[first].IsBlock);
        Assert.InRange(Loc.Dictence(first, new(7, 5)), 2, 5);
    }

    /// <summary>
    /// Distance goes by steps and not diagonals: one step from 75:25 gives four neighbours, ordered
    /// by x and then y. Cells beyond the edge are left out, so the corner has only two.
    /// </summary>
    [Theory]
    [InlineData(75, 25, 1, "75:25 74:25 75:24 75:26 76:25")]
    [InlineData(0, 0, 1, "0:0 0:1 1:0")]
    [InlineData(75, 25, 0, "75:25")]
    public void CellsAroundAPlaceComeRingByRing(int x, int y, int steps, string cells) =>
        Assert.Equal(cells, string.Join(' ', Loc.GetRoundLoc(new(x, y), steps)));
}
