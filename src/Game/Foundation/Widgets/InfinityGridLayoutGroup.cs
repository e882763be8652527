namespace Canglan.Game.Foundation;

/// <summary>
/// A grid of any number of things in no more cells than are in view: one that leaves it comes back on the other side, filled anew.
/// </summary>
/// <param name="updateChildrenCallback">Fills a cell with the thing of that number.</param>
public class InfinityGridLayoutGroup<T>(SKSize cell, Func<T> make, Action<int, T> updateChildrenCallback)
    : ScrollList<int>(cell, _ => make()) where T : Control
{
    readonly Queue<Control> free = new();

    /// <summary>The grid scrolls to the right instead of down.</summary>
    public bool IsHorizontal { get => IsAcross; init => IsAcross = value; }

    /// <summary>Shows so many things, from the first one on.</summary>
    public void InitSetAmount(int count)
    {
        Items = [.. Enumerable.Range(0, count)];
        ScrollTo(0);
    }

    protected override Control Build(int index)
    {
        var child = free.TryDequeue(out var used) ? used : base.Build(index);
        child.SetActive(true);
        updateChildrenCallback(index, (T)child);
        return child;
    }

    protected override void Drop(Control row)
    {
        row.SetActive(false);
        free.Enqueue(row);
    }
}
