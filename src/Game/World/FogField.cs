using System.Runtime.CompilerServices;

namespace Canglan.Game.World;

/// <summary>How thick the mist is anywhere in a part of the land. The grid of cells is melted, so that it never shows.</summary>
sealed class FogField
{
    /// <summary>How many cells around it a known cell can thin the mist.</summary>
    public const float Reach = 2.7f;

    const float Drift = 0.7f;  // clouds push the edge this many cells to each side
    const float Edge = 2.1f;
    const int Margin = 4;

    readonly float cell;
    readonly int left, top, columns, rows;
    readonly float[] known;

    public FogField(Func<int, int, bool> isKnown, SKRectI part, float scale)
    {
        cell = LandPictures.Cell * scale;
        (left, top) = ((int)MathF.Floor(part.Left / cell) - Margin, (int)MathF.Floor(part.Top / cell) - Margin);
        (columns, rows) = ((int)(part.Right / cell) - left + Margin + 1, (int)(part.Bottom / cell) - top + Margin + 1);
        var grid = new float[columns * rows];
        for (var i = 0; i < grid.Length; i++)
        {
            var (x, y) = (Math.Clamp(left + i % columns, 0, MapData.WorldWidth - 1),
                Math.Clamp(top + i / columns, 0, MapData.WorldHeight - 1));
            grid[i] = isKnown(x, MapData.WorldHeight - 1 - y) ? 1 : 0;
        }
        known = Soften(Soften(grid, 1), columns);
    }

    /// <summary>From 0, clear, to 1, nothing but paper. The land has no straight end: it is lost in mist.</summary>
    public float At(int x, int y)
    {
        var inside = MathF.Min(MathF.Min(x, MapData.WorldWidth * cell - x), MathF.Min(y, MapData.WorldHeight * cell - y)) / cell;
        if (inside <= 0) return 1;
        if (inside >= Edge) return Over(x, y);
        var clouds = Edge * (0.45f + 0.55f * Cloud.At(x / cell * 40, y / cell * 60));
        return MathF.Max(Over(x, y), 1 - Curves.Step(0.35f * clouds, clouds, inside));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    float Over(int x, int y)
    {
        var (across, down) = (x / cell - left, y / cell - top);
        var nearest = (int)down * columns + (int)across;
        if (IsEven(nearest)) return 1 - known[nearest];
        var (wideX, wideY) = (x / cell * 40, y / cell * 60);  // clouds are wider than high
        across += (Cloud.At(wideX, wideY) - 0.5f) * 2 * Drift;
        down += (Cloud.At(wideX + 400, wideY + 300) - 0.5f) * 2 * Drift;
        var wisp = (Cloud.At(wideX * 2.3f, wideY * 3.7f) - 0.5f) * 0.3f;
        return 1 - Curves.Step(0.2f, 0.8f, Blend(across - 0.5f, down - 0.5f) + wisp);
    }

    /// All that could play a part here is the same: most of any screen.
    bool IsEven(int i)
    {
        var first = known[i];
        if (first is not (0 or 1)) return false;
        for (var dy = -2; dy <= 2; dy++)
            for (var dx = -2; dx <= 2; dx++)
                if (known[Math.Clamp(i + dy * columns + dx, 0, known.Length - 1)] != first) return false;
        return true;
    }

    float Blend(float x, float y)
    {
        var (column, row) = ((int)x, (int)y);
        var (s, t) = (Curves.Ease(x - column), Curves.Ease(y - row));
        var i = row * columns + column;
        var upper = known[i] + (known[i + 1] - known[i]) * s;
        var lower = known[i + columns] + (known[i + columns + 1] - known[i + columns]) * s;
        return upper + (lower - upper) * t;
    }

    float[] Soften(float[] grid, int stride)
    {
        var soft = (float[])grid.Clone();
        for (var i = stride; i < grid.Length - stride; i++) soft[i] = (grid[i - stride] + 2 * grid[i] + grid[i + stride]) / 4;
        return soft;
    }
}
