/*
 * Gives the active children cells of equal size, whatever size they would like themselves.
 * MeasureContent counts the columns and rows, and ArrangeContent then hands each child its
 * rectangle. Both ask ColumnsIn, so they break rows alike only for the same width.
 */
namespace Canglan.Stage.Controls;

/// <summary>Cells of one size, row by row. Without a number of columns it takes as many as fit.</summary>
public class Grid : Control
{
    public int Columns { get; set => Set(ref field, value); }
    public SKSize Cell { get; set => Set(ref field, value); }
    public SKSize Gap { get; set => Set(ref field, value); }

    /// <summary>Where a row stands that isn't full.</summary>
    public Align Along { get; set => Set(ref field, value); }

    protected override SKSize MeasureContent(SKSize room)
    {
        var count = ActiveControls().Count();
        var columns = Math.Min(count, ColumnsIn(room.Width));
        // Must come before the division below, since columns is 0 here too.
        if (count == 0) return default;
        var rows = (count + columns - 1) / columns;
        return new(Length(columns, Cell.Width, Gap.Width), Length(rows, Cell.Height, Gap.Height));
    }

    protected override void ArrangeContent(SKSize size)
    {
        var children = ActiveControls().ToArray();
        var columns = ColumnsIn(size.Width);
        for (var i = 0; i < children.Length; i++)
        {
            var (row, column) = (i / columns, i % columns);
            // The last row may hold fewer; its own length decides where Along puts it.
            var inRow = Math.Min(columns, children.Length - row * columns);
            var left = size.Width - Length(inRow, Cell.Width, Gap.Width);
            var start = Along switch { Align.Centre => left / 2, Align.End => left, _ => 0 };
            var corner = new SKPoint(start + column * (Cell.Width + Gap.Width), row * (Cell.Height + Gap.Height));
            children[i].Arrange(SKRect.Create(corner, Cell));
        }
    }

    /// <summary>
    /// The added gap makes up for the last cell, which has none after it: 320 wide with cells of
    /// 100 and gaps of 10 gives 330 / 110 = 3.
    /// </summary>
    int ColumnsIn(float width) => Columns > 0 ? Columns : Math.Max(1, (int)((width + Gap.Width) / (Cell.Width + Gap.Width)));

    static float Length(int count, float cell, float gap) => count * cell + Math.Max(0, count - 1) * gap;
}
