namespace Canglan.Game.Foundation;

/// <summary>
/// Stacks its children and is as long as they are. Who came, went, was shown or hidden counts from the next <see cref="Refresh"/> on.
/// </summary>
public abstract class ExpendUI : Control
{
    Control[] allRects = [];

    /// <summary>The gap between two children.</summary>
    public float specing { get; set => Set(ref field, value); }

    protected IReadOnlyList<Control> Stacked => allRects;

    public void Refresh()
    {
        allRects = [.. ActiveControls()];
        foreach (var nested in allRects.OfType<VerticalExpendUI>()) nested.Refresh();
        RefreshLayOut();
    }

    /// <summary>Stacks the same children again, by the scale that they have now.</summary>
    public void RefreshLayOut() => InvalidateLayout();

    /// <summary>How long the stack is: its children as large as they are seen, the gaps, and the room at both ends.</summary>
    protected float LengthOf(IEnumerable<float> children, float ends) =>
        children.Sum() + ends + specing * (allRects.Length - 1);

    protected SKSize SizeOf(Control child, SKSize room) =>
        child.Measure(new(room.Width - (child.Left ?? 0) - (child.Right ?? 0), room.Height - (child.Top ?? 0) - (child.Bottom ?? 0)));
}
