using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>The windows and lanterns of a picture, noted while it is painted by day and lit at night.</summary>
sealed class Lamps(SKCanvas canvas)
{
    readonly List<(SKPoint Place, float Size)> lit = [];

    /// <summary>Places on the picture itself, with their size there.</summary>
    public IReadOnlyList<(SKPoint Place, float Size)> Lit => lit;

    public void Add(float x, float y, float size = 1) =>
        lit.Add((canvas.TotalMatrix.MapPoint(x, y), canvas.TotalMatrix.MapRadius(size)));

    /// <summary>Something was painted over this place: what shone there is hidden.</summary>
    public void Cover(float left, float top, float right, float bottom)
    {
        var covered = canvas.TotalMatrix.MapRect(new(left, top, right, bottom));
        lit.RemoveAll(lamp => covered.Contains(lamp.Place));
    }
}
