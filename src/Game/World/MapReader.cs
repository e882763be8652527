/*
 * Builds a MapData from a WorldFile in layers: ground and area letters first, then the cities,
 * then LandLabels, and last the entries for single cells, which therefore win. MapWriter reads its
 * own result back through Read and picks letters with KindOf, so a change to either here also
 * changes what is saved.
 */
namespace Canglan.Game.World;

/// <summary>Makes the map from the letters of its file.</summary>
public static class MapReader
{
    const string OpenLand = "open land";

    public static MapData Read() => Read(Host.Current.Content.Read<WorldFile>("world"));

    public static MapData Read(WorldFile file)
    {
        var map = new MapData();
        map.CreateNew(file.ground[0].Length, file.ground.Count);
        var areas = file.areas.ToDictionary(area => area.letter, area => area.name);
        foreach (var cell in map.cellData)
        {
            // The file's first row holds the highest y: with a height of 3, y 0 is read from row
            // 2.
            var row = map.Height - 1 - cell.index.y;
            cell.type = KindOf(file, file.ground[row][cell.index.x]);
            cell.areaName = areas.GetValueOrDefault(file.areaMap[row][cell.index.x].ToString(), "");
        }
        foreach (var city in file.cities)
        {
            map[city.x, city.y].des = city.id;
            map.cityDatas.Add(map[city.x, city.y]);
        }
        map.mp = [.. file.mp ?? []];
        LandLabels.Renew(map);
        foreach (var entry in file.cells ?? []) Tell(map[entry.x, entry.y], entry);
        return map;
    }

    /// <summary>The kind of cell that a letter of the ground stands for; none is open land.</summary>
    public static string KindOf(WorldFile file, char letter)
    {
        // Only the first word of a legend text counts, so "forest old" would give "forest". A
        // letter used on the ground needs its entry in the legend.
        var ground = file.legend[letter.ToString()];
        return ground.StartsWith(OpenLand) ? "" : ground.Split(' ')[0];
    }

    static void Tell(CellData cell, WorldFile.CellEntry entry)
    {
        // A null in the entry leaves the cell as the earlier layers made it.
        cell.type = entry.type ?? cell.type;
        cell.des = entry.des ?? cell.des;
        cell.pathArea = entry.pathArea ?? cell.pathArea;
        cell.typeStreath = entry.typeStreath ?? cell.typeStreath;
        cell.dangrous = entry.dangrous ?? cell.dangrous;
    }
}
