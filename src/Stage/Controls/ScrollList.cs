namespace Canglan.Stage.Controls;

/// <summary>
/// Any number of things, of which only those in view have a row. A row stays as long as its thing is seen, so change what it
/// shows with <see cref="Refresh"/>, and keep nothing in it that must outlive scrolling.
/// </summary>
/// <param name="cell">The height of a row; with a width too, as many stand side by side as fit.</param>
public class ScrollList<T>(SKSize cell, Func<T, Control> build) : ScrollArea where T : notnull
{
    readonly Dictionary<int, Control> seen = [];
    float rowWidth;

    public ScrollList(float rowHeight, Func<T, Control> build) : this(new SKSize(0, rowHeight), build) { }

    public IReadOnlyList<T> Items
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = [];

    SKSize Cell => Turned(cell);

    int Columns => ColumnsIn(rowWidth);

    /// <summary>Builds the rows in view anew.</summary>
    public void Refresh()
    {
        foreach (var row in seen.Values.ToArray()) Drop(row);
        seen.Clear();
        InvalidateLayout();
    }

    public void Reveal(T item, bool glide = false)
    {
        var index = Items.ToList().IndexOf(item);
        if (index >= 0) Reveal(index / Columns * (Cell.Height + Gap), Cell.Height, glide);
    }

    /// <summary>Its row, while it is in view.</summary>
    public Control? RowOf(T item) => seen.GetValueOrDefault(Items.ToList().IndexOf(item));

    protected override SKSize MeasureRows(float width)
    {
        var rows = (Items.Count + ColumnsIn(width) - 1) / ColumnsIn(width);
        return new(width, rows * Cell.Height + Math.Max(0, rows - 1) * Gap);
    }

    protected override void ArrangeRows(SKSize size)
    {
        rowWidth = size.Width;
        ShowRows();
    }

    protected override void OnMoved() => ShowRows();

    protected override void OnChildrenChanged() { }   // its rows come and go without moving anything else

    protected virtual Control Build(T item) => build(item);

    /// <summary>The row has left the view.</summary>
    protected virtual void Drop(Control row) => row.Destroy();

    int ColumnsIn(float width) => Cell.Width == 0 ? 1 : Math.Max(1, (int)((width + Gap) / (Cell.Width + Gap)));

    void ShowRows()
    {
        var pitch = Cell.Height + Gap;
        var first = Math.Max(0, (int)(Position / pitch)) * Columns;
        var end = Math.Min(Items.Count, ((int)((Position + Turned(Size).Height) / pitch) + 1) * Columns);
        foreach (var index in seen.Keys.Where(index => index < first || index >= end).ToArray())
        {
            seen.Remove(index, out var gone);
            Drop(gone!);
        }
        for (var index = first; index < end; index++)
        {
            if (!seen.TryGetValue(index, out var row))
            {
                seen[index] = row = Build(Items[index]);
                Add(row);
            }
            var width = Cell.Width == 0 ? rowWidth : Cell.Width;
            row.Arrange(Turned(SKRect.Create(index % Columns * (Cell.Width + Gap), index / Columns * pitch, width, Cell.Height)));
        }
    }
}
