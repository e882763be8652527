using Canglan.Game.Exploration;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Mazes;

/// <summary>Paints what the game lays its mazes from, as <see cref="MazePicture"/> divides it.</summary>
static class MazePictures
{
    const float Side = CellDiscoverUI.Side, Width = MazePicture.Columns * Side;

    public static void Paint(string folder) => Parallel.ForEach(MazeKind.All, kind =>
    {
        using var sheet = new SKBitmap(new SKImageInfo(MazePicture.Columns * MazePicture.Cell,
            MazePicture.Rows * MazePicture.Cell, SKColorType.Bgra8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.Scale(MazePicture.Cell / Side);
            Repeat(canvas, 0, MazePicture.GroundRows, kind.Earth, kind.Ground);
            Repeat(canvas, MazePicture.Tops, MazePicture.TopRows, kind.Stone, kind.Top);
            for (int row = MazePicture.Faces; row < MazePicture.Rows; row++)
                Repeat(canvas, row, 1, SKColors.Transparent, row < MazePicture.Crests ? kind.Face : kind.Crest);
        }
        PaperGrain.Apply(sheet);
        Pictures.Save(sheet, folder, "ground-" + kind.Name, 84);
    });

    /// <summary>Paints some rows. What leaves them on one side comes back on the other; single rows only join sideways.</summary>
    static void Repeat(SKCanvas canvas, int row, int rows, SKColor color, Action<Brush> paint)
    {
        int down = rows > 1 ? 1 : 0;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(0, row * Side, Width, rows * Side));
        canvas.Clear(color);
        for (int y = -down; y <= down; y++)
            for (int x = -1; x <= 1; x++)
            {
                canvas.Save();
                canvas.Translate(x * Width, (row + y * rows) * Side);
                paint(new Brush(canvas, 700 + row));
                canvas.Restore();
            }
        canvas.Restore();
    }
}
