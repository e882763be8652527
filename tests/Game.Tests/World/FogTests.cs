/*
 * Paints parts of the mist with FogPainter and looks at the pixels. The painter asks a callback
 * which cells are known, and the callback looks into the set that the tests share with it, so
 * adding a cell changes the next painting.
 */
using Canglan.Game.World;
using SkiaSharp;

namespace Canglan.Game.Tests.World;

public class FogTests
{
    const int Cell = LandPictures.Cell;

    readonly HashSet<Loc> known = [.. Loc.GetRoundLoc(new(20, 40), 3)];

    [Fact]
    public void OnlyUnknownGroundLiesInMist()
    {
        using var mist = Paint(CellsFrom(10, 49, 20, 20));

        Assert.Equal(0, AlphaAt(20, 40));
        Assert.Equal(255, AlphaAt(27, 40));
        Assert.Equal(255, AlphaAt(20, 47));

        // Pixels count from the top left cell of the part, 10:49, so the middle of 20:40 lies 10.5
        // cells to the right and 9.5 cells down.
        int AlphaAt(int x, int y) => mist.GetPixel((x - 10) * Cell + Cell / 2, (49 - y) * Cell + Cell / 2).Alpha;
    }

    [Fact]
    public void PartsJoinWithoutASeam()
    {
        // The right edge of a rectangle is exclusive, so both parts can name 1750 without sharing
        // a column.
        var (left, right) = (new SKRectI(1301, 402, 1750, 1003), new SKRectI(1750, 402, 2101, 1003));
        using SKBitmap whole = Paint(SKRectI.Union(left, right)), west = Paint(left), east = Paint(right);

        for (var y = 0; y < whole.Height; y++)
            for (var x = 0; x < whole.Width; x++)
                Assert.Equal(whole.GetPixel(x, y), x < west.Width ? west.GetPixel(x, y) : east.GetPixel(x - west.Width, y));
    }

    [Fact]
    public void AStepLiftsTheMistOnlyAroundIt()
    {
        var part = CellsFrom(16, 46, 14, 12);
        var step = new Loc(24, 40);
        using var before = Paint(part);
        known.Add(step);
        using var after = Paint(part);

        var around = FogPainter.Around(step, 1);
        var changed = from y in Enumerable.Range(0, part.Height)
                      from x in Enumerable.Range(0, part.Width)
                      where before.GetPixel(x, y) != after.GetPixel(x, y)
                      select new SKPointI(part.Left + x, part.Top + y);
        // Without this the next check would also pass if the step had changed nothing.
        Assert.NotEmpty(changed);
        Assert.All(changed, point => Assert.True(around.Contains(point)));
    }

    SKBitmap Paint(SKRectI part)
    {
        using var picture = new FogPainter((x, y) => known.Contains(new(x, y))).Paint(part, 1, isNight: false);
        return SKBitmap.FromImage(picture);
    }

    /// <summary>
    /// Rows of the map count upwards and pixels downwards, so y names the top row of the part.
    /// </summary>
    static SKRectI CellsFrom(int x, int y, int columns, int rows) =>
        SKRectI.Create(x * Cell, (MapData.WorldHeight - 1 - y) * Cell, columns * Cell, rows * Cell);
}
