using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>
/// The land in pieces of ten by ten cells, each by day and by night, and its overview. day-3-2 holds the cells from
/// (30, 20), the south-west corner, to (39, 29).
/// </summary>
static class WorldMap
{
    const int Cells = 10, Piece = Cells * Land.Cell;
    const int Columns = Land.Width / Cells, Rows = Land.Height / Cells;

    public static void Paint(string folder)
    {
        var painter = new LandPainter(new Land(Repository.Content));
        Parallel.For(0, Columns * Rows * 2, i =>
        {
            int column = i / 2 % Columns, row = i / 2 / Columns;
            bool isNight = i % 2 == 1;
            var part = SKRectI.Create(column * Piece, (Rows - 1 - row) * Piece, Piece, Piece);
            using var picture = painter.Paint(part, isNight);
            Pictures.Save(picture, folder, $"{(isNight ? "night" : "day")}-{column}-{row}", isNight ? 78 : 82);
        });
        Parallel.ForEach((int[])[1500, 750], width =>
        {
            foreach (bool isNight in (bool[])[false, true])
            {
                using var picture = painter.PaintOverview(width, isNight);
                Pictures.Save(picture, folder, $"overview-{(isNight ? "night" : "day")}-{width}", 90);
            }
        });
    }
}
