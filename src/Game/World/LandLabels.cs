namespace Canglan.Game.World;

/// <summary>The labels of the land: cells that one can walk between share one, 区1, 区2 and so on.</summary>
static class LandLabels
{
    /// <summary>Labels the whole land by its ways.</summary>
    public static void Renew(MapData map)
    {
        var labels = Find(map);
        foreach (var cell in map.cellData) cell.pathArea = labels[cell.index.x, cell.index.y];
    }

    /// <summary>Changes cells, after which the ways may be others. A label that was given by hand stays.</summary>
    public static void Keep(MapData map, Action change)
    {
        var before = Find(map);
        CellData[] free = [.. map.cellData.Cast<CellData>().Where(cell => cell.pathArea == before[cell.index.x, cell.index.y])];
        change();
        var after = Find(map);
        foreach (var cell in free) cell.pathArea = after[cell.index.x, cell.index.y];
    }

    static string[,] Find(MapData map)
    {
        var labels = new string[map.Width, map.Height];
        var count = 0;
        foreach (var first in map.cellData)
        {
            if (!IsNew(first)) continue;
            var label = Label(first, $"区{++count}");
            var reached = new Queue<CellData>([first]);
            while (reached.TryDequeue(out var cell))
                foreach (var next in map.GetCellDataAround(cell.index).Where(IsNew))
                {
                    Label(next, label);
                    reached.Enqueue(next);
                }
        }
        foreach (var cell in map.cellData) labels[cell.index.x, cell.index.y] ??= "";
        return labels;

        bool IsNew(CellData cell) => !cell.IsBlock && labels[cell.index.x, cell.index.y] == null;
        string Label(CellData cell, string label) => labels[cell.index.x, cell.index.y] = label;
    }
}
