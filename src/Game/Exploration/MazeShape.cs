namespace Canglan.Game.Exploration;

/// <summary>The outline of a maze: the cells that belong to it.</summary>
static class MazeShape
{
    /// Rectangles lose up to a sixth at each side.
    const int LargestInset = 6;

    static Random Chance => Host.Current.Random;

    /// <summary>A rectangle, an ellipse or a diamond.</summary>
    public static CellMask BuildRandomShapeMask(int width, int height) => KeepConnectedRegion(Chance.Next(3) switch
    {
        0 => BuildRectangleMask(width, height),
        1 => Build(width, height, 0.65f, 0.95f, (dx, dy) => dx * dx + dy * dy <= 1),
        _ => Build(width, height, 0.7f, 1, (dx, dy) => Math.Abs(dx) + Math.Abs(dy) <= 1),
    });

    public static CellMask BuildRectangleMask(int width, int height)
    {
        var (left, below) = (Chance.Next(Math.Max(1, width / LargestInset)), Chance.Next(Math.Max(1, height / LargestInset)));
        return CellMask.Where(width, height, loc =>
            loc.x >= left && loc.x < width - left && loc.y >= below && loc.y < height - below);
    }

    /// <summary>Only the part around the middle, or the largest if there is nothing in the middle.</summary>
    public static CellMask KeepConnectedRegion(CellMask mask)
    {
        var middle = new Loc(mask.Width / 2, mask.Height / 2);
        if (mask[middle]) return Region(middle);
        var (largest, left) = (new CellMask(mask.Width, mask.Height), mask.Copy());
        foreach (var loc in mask.Cells)
        {
            if (!left[loc]) continue;
            var region = Region(loc);
            foreach (var cell in region.Cells) left[cell] = false;
            if (region.Count > largest.Count) largest = region;
        }
        return largest;

        CellMask Region(Loc start)
        {
            var paths = new CellPaths(mask, start);
            return CellMask.Where(mask.Width, mask.Height, paths.Reaches);
        }
    }

    /// <param name="contains">Whether a place belongs to the shape, counted in its radii from the middle.</param>
    static CellMask Build(int width, int height, float least, float most, Func<float, float, bool> contains)
    {
        var (cx, cy) = ((width - 1) / 2f, (height - 1) / 2f);
        var (rx, ry) = (Radius(cx), Radius(cy));
        return CellMask.Where(width, height, loc => contains((loc.x - cx) / rx, (loc.y - cy) / ry));

        float Radius(float half) => Math.Max(half, 1) * (least + (most - least) * Chance.NextSingle());
    }
}
