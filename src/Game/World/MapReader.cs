namespace Canglan.Game.World;

/// <summary>Makes the map from the letters of its file.</summary>
static class MapReader
{
    const string OpenLand = "open land";

    public static MapData Read()
    {
        var file = Host.Current.Content.Read<WorldFile>("world");
        var map = new MapData();
        map.CreateNew(file.ground[0].Length, file.ground.Count);
        var areas = file.areas.ToDictionary(area => area.letter, area => area.name);
        foreach (var cell in map.cellData)
        {
            var row = map.Height - 1 - cell.index.y;
            var ground = file.legend[file.ground[row][cell.index.x].ToString()];
            cell.type = ground.StartsWith(OpenLand) ? "" : ground.Split(' ')[0];
            cell.areaName = areas[file.areaMap[row][cell.index.x].ToString()];
        }
        foreach (var city in file.cities)
        {
            map[city.x, city.y].des = city.id;
            map.cityDatas.Add(map[city.x, city.y]);
        }
        LabelLand(map);
        return map;
    }

    /// <summary>Gives all cells that one can walk between the same label: 区1, 区2 and so on.</summary>
    static void LabelLand(MapData map)
    {
        var labels = 0;
        foreach (var first in map.cellData)
        {
            if (!IsNew(first)) continue;
            first.pathArea = $"区{++labels}";
            var reached = new Queue<CellData>([first]);
            while (reached.TryDequeue(out var cell))
            {
                foreach (var next in map.GetCellDataAround(cell.index).Where(IsNew))
                {
                    next.pathArea = first.pathArea;
                    reached.Enqueue(next);
                }
            }
        }

        static bool IsNew(CellData cell) => !cell.IsBlock && cell.pathArea == "";
    }
}
