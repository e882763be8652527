using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Canglan.Game.World;

/// <summary>
/// Mist over the ground that nobody has seen yet: blank paper with a cloudy edge. Any part can be painted by itself, on any
/// thread, and joins its neighbours.
/// </summary>
/// <param name="isKnown">Tells of a cell, by its x and y, whether its ground is known.</param>
public sealed class FogPainter(Func<int, int, bool> isKnown)
{
    const int Step = 4;        // the mist is soft: worked out at every fourth pixel and blended between
    const int Full = 256;

    /// <summary>The mist over a part of the land, in pixels of the screen, counted from the land's north-west corner.</summary>
    /// <param name="scale">Pixels of the screen in one logical unit.</param>
    public SKImage Paint(SKRectI part, float scale, bool isNight)
    {
        using var picture = new SKBitmap(new SKImageInfo(part.Width, part.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        var paper = isNight ? FogPaper.Night : FogPaper.Day;
        var mist = new FogField(isKnown, part, scale);
        var left = part.Left & -Step;
        int[] upper = new int[(part.Right - left) / Step + 2], lower = new int[upper.Length], shares = new int[upper.Length];
        Measure(lower, part.Top & -Step);
        for (var y = part.Top; y < part.Bottom; y++)
        {
            var down = y & Step - 1;
            if (down == 0 || y == part.Top)
            {
                (upper, lower) = (lower, upper);
                Measure(lower, (y & -Step) + Step);
            }
            for (var i = 0; i < shares.Length; i++) shares[i] = upper[i] * (Step - down) + lower[i] * down;
            PaintRow(pixels.Slice((y - part.Top) * part.Width, part.Width), part.Left, shares, paper.Row(y));
        }
        picture.SetImmutable();
        return SKImage.FromBitmap(picture);

        void Measure(int[] row, int y)
        {
            for (var i = 0; i < row.Length; i++) row[i] = (int)(Full * mist.At(left + i * Step, y));
        }
    }

    /// The shares hold the thickness at every fourth pixel, times Step.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void PaintRow(Span<uint> row, int left, int[] shares, ReadOnlySpan<uint> paper)
    {
        for (var x = 0; x < row.Length;)
        {
            var across = left + x & Step - 1;
            var i = (left + x - (left & -Step)) / Step;
            var end = Math.Min(row.Length, x + Step - across);
            var (from, to) = (shares[i], shares[i + 1]);
            if (from == 0 && to == 0) x = end;
            for (; x < end; x++, across++)
            {
                var share = (from * (Step - across) + to * across) / (Step * Step);
                row[x] = Thin(paper[left + x & FogPaper.Width - 1], share);
            }
        }
    }

    /// <summary>What has to be painted anew when the ground of a cell becomes known.</summary>
    public static SKRectI Around(Loc cell, float scale)
    {
        var side = LandPictures.Cell * scale;
        var (x, y) = (cell.x * side, (MapData.WorldHeight - 1 - cell.y) * side);
        var reach = FogField.Reach * side;
        return SKRectI.Ceiling(new SKRect(x - reach, y - reach, x + side + reach, y + side + reach), outwards: true);
    }

    /// Premultiplied, two channels at a time.
    static uint Thin(uint color, int share) =>
        (color & 0xFF00FF) * (uint)share >> 8 & 0xFF00FF | (color >> 8 & 0xFF00FF) * (uint)share & 0xFF00FF00;
}
