/*
 * Takes the authored world file through MapReader, MapBrush and MapWriter and back. The writer
 * changes the file object in place, so a test can read it again or look at its ground letters
 * without going to disk. Several rows depend on where towns and barriers stand in the authored
 * land.
 */
using Canglan.Game.World;

namespace Canglan.Game.Tests.World;

/// <summary>The map's file, read, painted on and written again.</summary>
public class MapFileTests : GameTest
{
    readonly WorldFile file;
    readonly MapData map;

    public MapFileTests()
    {
        file = Host.Content.Read<WorldFile>("world");
        map = MapReader.Read(file);
    }

    [Fact]
    public void SavedWithoutAChangeTheFileStaysTheSame()
    {
        // The comparison is byte for byte, so even a change in order or spacing made by the writer
        // would fail here.
        MapWriter.Write(map, file);
        var path = Path.GetTempFileName();
        file.Save(path);
        var saved = File.ReadAllBytes(path);
        File.Delete(path);

        Assert.Equal(Host.Resources.Bytes("world"), saved);
    }

    [Fact]
    public void EverythingThatWasPaintedIsReadAgain()
    {
        // The ends may come in any order: 55 to 53 and 15 to 17 make three by three cells, the
        // nine that are counted below.
        new MapBrush { areaName = "镜湖泽", type = CellData.Forest, typeStreath = 3 }.Paint(map, new(55, 15), new(53, 17));
        new MapBrush { areaName = "阳溪原", type = CellData.Blocked }.Paint(map, new(31, 20), new(33, 20));
        new MapBrush { areaName = "阳溪原", type = CellData.Village }.Paint(map, new(36, 18), new(36, 18));
        new MapBrush { pathArea = "栈道", isPathMode = true }.Paint(map, new(60, 10), new(61, 10));
        map.mp.Add(new() { spriteID = "枫_红", pos = new(12.3f, 4.56f), rotation = RotationData.Upright(30) });
        (map[36, 18].des, map[70, 12].type, map[71, 12].dangrous) = ("village_new", "温泉", 4);

        MapWriter.Write(map, file);
        var read = MapReader.Read(file);

        Assert.Equal(9, read.cellData.Cast<CellData>().Count(cell => cell.typeStreath == 3));
        Assert.Equal("栈道", read[61, 10].pathArea);
        Assert.Empty(Sample.Differences(map.cellData, read.cellData));
        Assert.Empty(Sample.Differences(map.mp, read.mp));
        Assert.Equal(map.cityDatas.Select(city => city.des), read.cityDatas.Select(city => city.des));
    }

    [Fact]
    public void ATownThatWasPaintedOverLeavesNoNameBehind()
    {
        var town = map.cityDatas[0];
        // The town's own region is used, so only its type changes and its name has to go with it.
        new MapBrush { areaName = town.areaName, type = CellData.Forest }.Paint(map, town.index, town.index);

        MapWriter.Write(map, file);

        Assert.Equal((CellData.Forest, ""), (MapReader.Read(file)[town.index].type, MapReader.Read(file)[town.index].des));
    }

    [Fact]
    public void ANewBarrierContinuesTheOneBesideIt()
    {
        // Looks for an open cell whose blocked neighbours are all of the '~' kind. A second kind,
        // or no barrier at all, would make the sequences differ.
        var shore = map.cellData.Cast<CellData>().First(cell =>
            !cell.IsBlock && map.GetCellDataAround(cell.index).Where(next => next.IsBlock).Select(LetterAt).Distinct().SequenceEqual(['~']));
        new MapBrush { areaName = shore.areaName, type = CellData.Blocked }.Paint(map, shore.index, shore.index);

        MapWriter.Write(map, file);

        Assert.Equal('~', LetterAt(shore));
    }

    /// <summary>
    /// The first stroke covers the town at 31:23 where a road ends, the second sets a village
    /// without a name, the third covers the only town of its region, and the last begins a wall.
    /// </summary>
    [Theory]
    [InlineData(30, 22, 32, 24, CellData.Forest, "阳溪原", "A road leads to 阳溪城, which is gone.")]
    [InlineData(20, 20, 20, 20, CellData.Village, "阳溪原", "The 村庄 at 20:20 has no name.")]
    [InlineData(6, 4, 8, 6, CellData.Blocked, "渔灯浦", "渔灯浦 has no town.")]
    [InlineData(14, 43, 14, 43, CellData.Blocked, "寒霜原", "雪炉村 is cut off.")]
    public void WhatACarelessStrokeBreaksIsNamed(int x, int y, int toX, int toY, string type, string area, string fault)
    {
        // The authored land must be clean first, or the fault found below might not come from the
        // stroke.
        Assert.Empty(LandFaults.Of(file));
        var barrier = new MapBrush { areaName = area, type = type };
        barrier.Paint(map, new(x, y), new(toX, toY));
        // One blocked cell cuts nobody off, so the cells around the village at 14:44 are closed as
        // well.
        if (fault.EndsWith("cut off."))
            foreach (var next in map.GetCellDataAround(new(14, 44))) barrier.Paint(map, next.index, next.index);

        MapWriter.Write(map, file);

        Assert.Contains(fault, LandFaults.Of(file));
    }

    char LetterAt(CellData cell) => file.ground[map.Height - 1 - cell.index.y][cell.index.x];
}
