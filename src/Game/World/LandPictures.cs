namespace Canglan.Game.World;

/// <summary>The painted land: pieces of ten by ten cells, counted from the south-west like the cells themselves.</summary>
public static class LandPictures
{
    /// <summary>Logical units, and painted pixels, for each cell.</summary>
    public const int Cell = 84;

    /// <summary>Cells along each side of a piece.</summary>
    public const int Cells = 10;

    public const int Columns = MapData.WorldWidth / Cells, Rows = MapData.WorldHeight / Cells;

    /// <summary>Beyond the edge there is only paper.</summary>
    public static bool Has(int column, int row) => column is >= 0 and < Columns && row is >= 0 and < Rows;

    /// <summary>The picture that holds the cells from (column × 10, row × 10) on.</summary>
    public static string Piece(int column, int row, bool isNight) => $"map/{(isNight ? "night" : "day")}-{column}-{row}";

    /// <summary>The coasts and mountains of the whole land, as they show through the mist.</summary>
    public const string Sketch = "map/sketch";

    /// <summary>Pixels of the sketch for each painted one of the land.</summary>
    public const float SketchScale = 0.25f;

    /// <summary>The whole land at a glance, without names.</summary>
    public static string Overview(bool isNight) => $"map/overview-{(isNight ? "night" : "day")}";
}
