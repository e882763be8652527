/*
 * Marks a rectangle of cells with four red strips. Show takes two corner cells in any order, keeps
 * how many cells lie between them and places the node at their lower left corner; SizeAt turns
 * that count into a size for the current unit, and Draw fills the strips along its edges. It stays
 * hidden until the first Show.
 */
using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>A red frame around the cells that are meant.</summary>
sealed class CellFrame : WorldNode
{
    SKSizeI cells;

    public CellFrame()
    {
        (Order, Pivot) = (2, new(0, 1));
        SetActive(false);
    }

    public void Show(Loc from, Loc to)
    {
        var (left, bottom) = (Math.Min(from.x, to.x), Math.Min(from.y, to.y));
        // Both corners belong to the frame, hence the one more: from x 5 to x 3 makes 3 cells, and
        // a cell to itself makes 1.
        Set(ref cells, new(Math.Abs(from.x - to.x) + 1, Math.Abs(from.y - to.y) + 1));
        // Cell 0 begins half a cell before the zero of the world, so the corner does too.
        Position = new((left - 0.5f) * WorldMap.xOffSet, (bottom - 0.5f) * WorldMap.xOffSet);
        SetActive(true);
    }

    protected override SKSize SizeAt(float unit) =>
        new(cells.Width * WorldMap.xOffSet * unit, cells.Height * WorldMap.xOffSet * unit);

    protected override void Draw(Painter painter)
    {
        const float Breadth = 4;
        var (width, height) = (Size.Width, Size.Height);
        painter.Fill(SKRect.Create(0, 0, width, Breadth), Palette.Cinnabar);
        painter.Fill(SKRect.Create(0, height - Breadth, width, Breadth), Palette.Cinnabar);
        painter.Fill(SKRect.Create(0, 0, Breadth, height), Palette.Cinnabar);
        painter.Fill(SKRect.Create(width - Breadth, 0, Breadth, height), Palette.Cinnabar);
    }
}
