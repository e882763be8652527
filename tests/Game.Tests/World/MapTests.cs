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
        Assert.Same(map[7, 5], map.cityDatas[0]);
        Assert.All(map.cityDatas, city => Assert.True(city.IsInTown, $"{city.des} stands on {city.type}"));
        Assert.All(map.cellData.Cast<CellData>(), cell => Assert.Equal(cell.IsBlock ? "" : "区1", cell.pathArea));
    }

    [Theory]
    [InlineData(75, 25, 1, "75:25 74:25 75:24 75:26 76:25")]
    [InlineData(0, 0, 1, "0:0 0:1 1:0")]
    [InlineData(75, 25, 0, "75:25")]
    public void CellsAroundAPlaceComeRingByRing(int x, int y, int steps, string cells) =>
        Assert.Equal(cells, string.Join(' ', Loc.GetRoundLoc(new(x, y), steps)));
}
