namespace Canglan.Game.World;

/// <summary>What a stroke makes of the cells below it: their region, kind and strength, or only the label of their way.</summary>
public sealed class MapBrush
{
    public string areaName = "", type = "", pathArea = "";
    public int typeStreath;

    /// Only the label is painted.
    public bool isPathMode;

    /// <summary>Paints the rectangle between two corners, both included.</summary>
    public void Paint(MapData map, Loc from, Loc to)
    {
        CellData[] cells = [.. map.cellData.Cast<CellData>().Where(cell =>
            cell.index.x >= Math.Min(from.x, to.x) && cell.index.x <= Math.Max(from.x, to.x)
            && cell.index.y >= Math.Min(from.y, to.y) && cell.index.y <= Math.Max(from.y, to.y))];
        if (isPathMode)
        {
            foreach (var cell in cells) cell.pathArea = pathArea;
            return;
        }
        LandLabels.Keep(map, () =>
        {
            foreach (var cell in cells) (cell.areaName, cell.type, cell.typeStreath) = (areaName, type, typeStreath);
        });
    }
}
