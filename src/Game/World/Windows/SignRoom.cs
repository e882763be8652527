namespace Canglan.Game.World;

/// <summary>
/// The room on the map that signs have taken. Whoever comes later takes the nearest free place within its reach, and never
/// covers anybody while there is one.
/// </summary>
sealed class SignRoom
{
    /// Brushed edges reach a little beyond what they carry.
    const float Edge = 2;

    const int Step = 11;

    readonly List<SKRect> taken = [];

    /// <summary>The shifts that a sign may try, the nearest first. Of equal ones it rather goes up or down than aside.</summary>
    public static SKPoint[] Within(int across, int down)
    {
        var shifts = from x in Steps(across) from y in Steps(down) orderby x * x + y * y, Math.Abs(x) select new SKPoint(x, y);
        return [.. shifts];

        static IEnumerable<int> Steps(int reach) => Enumerable.Range(-reach / Step, reach / Step * 2 + 1).Select(step => step * Step);
    }

    /// <summary>Takes the first place where nothing is covered, or else the one that covers least.</summary>
    /// <param name="shifts">How far the sign may stand from where it belongs, the best first.</param>
    public SKPoint Take(SKRect sign, ReadOnlySpan<SKPoint> shifts)
    {
        var (best, least) = (default(SKPoint), float.MaxValue);
        foreach (var shift in shifts)
        {
            var covered = Covered(Moved(sign, shift), least);
            if (covered < least) (best, least) = (shift, covered);
            if (covered == 0) break;
        }
        taken.Add(Moved(sign, best));
        return best;
    }

    /// <summary>The same for what is rather left out than laid over others.</summary>
    public SKPoint? TakeIfFree(SKRect sign, ReadOnlySpan<SKPoint> shifts)
    {
        foreach (var shift in shifts)
            if (Covered(Moved(sign, shift), float.Epsilon) == 0)
                return Take(sign, [shift]);
        return null;
    }

    /// <summary>The square board that hangs in the middle of a sign's upper edge.</summary>
    public static SKRect BoardOf(SKRect sign, float side) => SKRect.Create(sign.MidX - side / 2, sign.Top, side, side);

    /// <summary>Finds free room for words: below a board, above it or to a side. Null where there is none.</summary>
    /// <param name="view">They must not reach beyond it.</param>
    /// <returns>How far they stand from the middle below the board.</returns>
    public SKPoint? TakeAround(SKRect board, Control words, float gap, SKRect? view = null)
    {
        var size = words.Measure(new(1e6f, 1e6f));
        var middle = board.MidX - size.Width / 2;
        var (right, left, slide) = (board.Right + gap - middle, board.Left - gap - size.Width - middle, (size.Width - board.Width) / 2);
        var (above, beside) = (-board.Height - 2 * gap - size.Height, -gap - (board.Height + size.Height) / 2);
        var place = SKRect.Create(middle, board.Bottom + gap, size.Width, size.Height);
        SKPoint[] shifts =
        [
            default, new(0, above), new(right, beside), new(left, beside),
            new(slide, 0), new(-slide, 0), new(slide, above), new(-slide, above),
        ];
        return TakeIfFree(place, view is { } seen ? [.. shifts.Where(shift => seen.Contains(Moved(place, shift)))] : shifts);
    }

    /// <param name="enough">From there on it doesn't matter how much it is.</param>
    float Covered(SKRect place, float enough)
    {
        var sum = 0f;
        foreach (var other in taken)
        {
            var width = Math.Min(place.Right, other.Right) - Math.Max(place.Left, other.Left) + Edge;
            var height = Math.Min(place.Bottom, other.Bottom) - Math.Max(place.Top, other.Top) + Edge;
            if (width > 0 && height > 0 && (sum += width * height) >= enough) break;
        }
        return sum;
    }

    static SKRect Moved(SKRect place, SKPoint shift)
    {
        place.Offset(shift);
        return place;
    }
}
