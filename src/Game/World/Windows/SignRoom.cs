namespace Canglan.Game.World;

/// <summary>The room on the map that signs have taken. Whoever comes later moves aside a little.</summary>
sealed class SignRoom
{
    readonly List<SKRect> taken = [];

    /// <summary>Takes the first of the places where nothing is covered, or else the one that covers least.</summary>
    /// <param name="shifts">How far the sign may stand from where it belongs, the best first.</param>
    public SKPoint Take(SKRect sign, ReadOnlySpan<SKPoint> shifts)
    {
        var (best, least) = (default(SKPoint), float.MaxValue);
        foreach (var shift in shifts)
        {
            var covered = Covered(Moved(sign, shift));
            if (covered < least) (best, least) = (shift, covered);
            if (covered == 0) break;
        }
        taken.Add(Moved(sign, best));
        return best;
    }

    float Covered(SKRect place)
    {
        var sum = 0f;
        foreach (var other in taken)
            if (SKRect.Intersect(place, other) is { IsEmpty: false } both) sum += both.Width * both.Height;
        return sum;
    }

    static SKRect Moved(SKRect place, SKPoint shift)
    {
        place.Offset(shift);
        return place;
    }
}
