/*
 * Renders the land map to picture files. Paint cuts it into square pieces, each by day and by
 * night, on parallel threads that share one LandPainter, and then paints the two overviews in
 * turn. PaintSketch is a separate entry for a single sketch.
 */
using Canglan.Game.World;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>The land in pieces, each by day and by night, and its overview.</summary>
static class WorldMap
{
    const int OverviewWidth = 1500;
    const int Bleed = 8; // soft edges come out a little different at the end of a canvas: that much is cut away

    public static void Paint(string folder)
    {
        var painter = new LandPainter(new Land(Repository.Content));
        // Two numbers in a row make one piece: i = 4 is piece 2 by day, i = 5 the same by night.
        Parallel.For(0, LandPictures.Columns * LandPictures.Rows * 2, i =>
        {
            const int Side = LandPictures.Cells * LandPictures.Cell;
            int column = i / 2 % LandPictures.Columns, row = i / 2 / LandPictures.Columns;
            bool isNight = i % 2 == 1;
            // Rows count from the bottom while y grows downwards, so row 0 takes the last strip.
            var part = SKRectI.Create(column * Side, (LandPictures.Rows - 1 - row) * Side, Side, Side);
            using var wide = painter.Paint(SKRectI.Inflate(part, Bleed, Bleed), isNight);
            using var picture = new SKBitmap();
            // The subset shares its pixels with wide, which must outlive it; the using
            // declarations dispose of picture first.
            wide.ExtractSubset(picture, SKRectI.Create(Bleed, Bleed, Side, Side));
            Save(picture, LandPictures.Piece(column, row, isNight), isNight ? 84 : 88);
        });
        foreach (bool isNight in (bool[])[false, true])
        {
            using var picture = painter.PaintOverview(OverviewWidth, isNight);
            Save(picture, LandPictures.Overview(isNight), 90);
        }

        void Save(SKBitmap picture, string name, int quality) => Pictures.Save(picture, folder, Path.GetFileName(name), quality);
    }

    public static void PaintSketch(string folder)
    {
        using var picture = new LandPainter(new Land(Repository.Content)).PaintSketch(LandPictures.SketchScale);
        Pictures.Save(picture, folder, Path.GetFileName(LandPictures.Sketch), quality: 80);
    }
}
