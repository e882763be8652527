/*
 * Copies square blocks of cells from the divided picture to the canvas. The public methods choose
 * the part and the row, Lay wraps the maze's cell coordinates into that part so that it repeats,
 * and Copy turns cells into picture pixels and canvas units.
 */
namespace Canglan.Game.Exploration;

/// <summary>Lays cells of a maze on a canvas, out of the picture that <see cref="MazePicture"/> divides.</summary>
readonly struct MazeTiles(SKCanvas canvas, SKImage picture)
{
    const float Side = CellDiscoverUI.Side;

    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>
    /// Height counted in cells is height * 8 / width; walls exist if that exceeds 13, the row where
    /// the tops begin.
    /// </summary>
    public bool HasWalls => picture.Height * MazePicture.Columns > picture.Width * MazePicture.Tops;

    public void LayGround(int x, int y, int cells) => Lay(x, y, cells, 0, MazePicture.GroundRows);

    public void LayTops(int x, int y, int cells) => Lay(x, y, cells, MazePicture.Tops, MazePicture.TopRows);

    public void LayFace(int x, int y) => Lay(x, y, 1, MazePicture.Faces, MazePicture.FaceRows);

    public void LayCrest(int x, int y) => Lay(x, y, 1, MazePicture.Crests, MazePicture.CrestRows);

    /// <summary>Puts a thing on a cell, always the same one.</summary>
    public void PutThing(int x, int y)
    {
        // Cell (2, 3) gives 25 % 8 = 1, so the source is column 2, row 9. It is drawn from (1.5,
        // 2) to (3.5, 4), centred on the cell and standing on its lower edge.
        var thing = (x * 5 + y * 3 + x * y) % MazePicture.ThingCount;
        Copy(thing % MazePicture.ThingsInARow * MazePicture.ThingSide,
            MazePicture.Things + thing / MazePicture.ThingsInARow * MazePicture.ThingSide, MazePicture.ThingSide, x - 0.5f, y - 1);
    }

    /// <summary>
    /// The wrapping applies to the block's first cell only, so a block of 4 has to start at a
    /// multiple of 4 to stay within its part.
    /// </summary>
    void Lay(int x, int y, int cells, int firstRow, int rows) =>
        Copy(x % MazePicture.Columns, firstRow + y % rows, cells, x, y);

    void Copy(int column, int row, int cells, float x, float y)
    {
        var cell = picture.Width / (float)MazePicture.Columns;
        canvas.DrawImage(picture, SKRect.Create(column * cell, row * cell, cells * cell, cells * cell),
            SKRect.Create(x * Side, y * Side, cells * Side, cells * Side), Smooth);
    }
}
