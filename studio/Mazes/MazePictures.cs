/*
 * Paints one sheet for each kind of maze, in parallel, each on a bitmap of its own. Ground comes
 * first, then the things and, where the kind has masonry, tops, faces and crests. Repeat lays the
 * parts that must join without a seam, Put the single things; both give their brushes fixed seeds.
 */
using Canglan.Game.Exploration;
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Mazes;

/// <summary>Paints what the game lays its mazes from, as <see cref="MazePicture"/> divides it.</summary>
static class MazePictures
{
    const float Side = CellDiscoverUI.Side, Width = MazePicture.Columns * Side;

    public static void Paint(string folder) => Parallel.ForEach(MazeKind.All, kind =>
    {
        // Without masonry the sheet ends where the tops would begin.
        int rows = kind.Built == null ? MazePicture.Tops : MazePicture.Rows;
        using var sheet = new SKBitmap(new SKImageInfo(MazePicture.Columns * MazePicture.Cell, rows * MazePicture.Cell,
            SKColorType.Bgra8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(sheet))
        {
            // From here on a cell measures Side units, whatever its size in pixels.
            canvas.Scale(MazePicture.Cell / Side);
            Repeat(canvas, 0, MazePicture.GroundRows, kind.Earth, kind.Ground);
            // A kind with fewer things than places starts over with its first; the seed in Put
            // lets the repeats turn out differently.
            for (int i = 0; i < MazePicture.ThingCount; i++) Put(canvas, i, kind.Things[i % kind.Things.Length]);
            if (kind.Built is { } walls)
            {
                Repeat(canvas, MazePicture.Tops, MazePicture.TopRows, walls.Stone, walls.Top);
                for (int row = MazePicture.Faces; row < MazePicture.Rows; row++)
                    Repeat(canvas, row, 1, SKColors.Transparent, row < MazePicture.Crests ? walls.Face : walls.Crest);
            }
        }
        PaperGrain.Apply(sheet);
        Pictures.Save(sheet, folder, "ground-" + kind.Name, 84);
    });

    static void Put(SKCanvas canvas, int number, Action<Brush> paint)
    {
        const float Room = MazePicture.ThingSide * Side;
        canvas.Save();
        canvas.Translate(number % MazePicture.ThingsInARow * Room,
            MazePicture.Things * Side + number / MazePicture.ThingsInARow * Room);
        canvas.ClipRect(SKRect.Create(Room, Room));
        // The origin moves to the middle of the foot, 6 above the lower edge, so things grow
        // towards negative y.
        canvas.Translate(Room / 2, Room - 6);
        var brush = new Brush(canvas, 900 + number);
        brush.Glow(3, -9, 50, 15, Ink.Thin(0.5f));
        paint(brush);
        canvas.Restore();
    }

    /// <summary>Paints some rows, and the first of them again. What leaves them on one side comes back on the other;
    /// single rows only join sideways.</summary>
    static void Repeat(SKCanvas canvas, int row, int rows, SKColor color, Action<Brush> paint)
    {
        // A block of several rows takes one more on the sheet for the copy of its first: eight
        // rows use nine.
        int down = rows > 1 ? 1 : 0;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(0, row * Side, Width, (rows + down) * Side));
        canvas.Clear(color);
        for (int y = -down; y <= down; y++)
            for (int x = -1; x <= 1; x++)
            {
                canvas.Save();
                canvas.Translate(x * Width, (row + y * rows) * Side);
                // A new Brush with the same seed makes the copies alike, nine of them, or three
                // for a single row. One Brush shared by the copies would break the joins.
                paint(new Brush(canvas, 700 + row));
                canvas.Restore();
            }
        canvas.Restore();
    }
}
