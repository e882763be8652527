/*
 * Places children by their distances from the panel's edges, each without regard to the others, so
 * they may overlap. MeasureFree finds the size that holds the most demanding child, and
 * ArrangeFree sends each active one through ArrangeFreely. The helpers are static and take any
 * Control, which lets Line use them for children outside its layout.
 */
namespace Canglan.Stage.Controls;

/// <summary>A free panel: every child stands where its own distances put it.</summary>
public class Panel : Control
{
    internal static SKSize MeasureFree(Control panel, SKSize room)
    {
        float width = 0, height = 0;
        foreach (var node in panel.Children)
        {
            if (node is not Control { ActiveSelf: true } child) continue;
            var size = child.Measure(Inner(child, room));
            // The distances count as well: a child 50 wide with Right at 20 asks for 70.
            width = Math.Max(width, size.Width + (child.Left ?? 0) + (child.Right ?? 0));
            height = Math.Max(height, size.Height + (child.Top ?? 0) + (child.Bottom ?? 0));
        }
        return new(width, height);
    }

    internal static void ArrangeFree(Control panel, SKSize size)
    {
        foreach (var node in panel.Children)
            if (node is Control { ActiveSelf: true } child)
                ArrangeFreely(child, size);
    }

    internal static void ArrangeFreely(Control child, SKSize parent)
    {
        var wanted = child.Measure(Inner(child, parent));
        var (x, width) = Along(child.Left, child.Right, child.Width, wanted.Width, parent.Width);
        var (y, height) = Along(child.Top, child.Bottom, child.Height, wanted.Height, parent.Height);
        child.Arrange(SKRect.Create(x, y, width, height));
    }

    static SKSize Inner(Control child, SKSize room) =>
        new(room.Width - (child.Left ?? 0) - (child.Right ?? 0), room.Height - (child.Top ?? 0) - (child.Bottom ?? 0));

    /// <summary>
    /// One axis at a time. In a room of 300, distances 20 and 30 without a set length give 250 from
    /// 20. With a set length the far distance is dropped. Only far = 30 and 100 wanted starts at
    /// 170; with neither, it is centred at 100.
    /// </summary>
    static (float Start, float Length) Along(float? near, float? far, float? length, float wanted, float room) =>
        (near, far) switch
        {
            ({ } a, { } b) when length == null => (a, Math.Max(0, room - a - b)),
            ({ } a, _) => (a, wanted),
            (null, { } b) => (room - b - wanted, wanted),
            _ => ((room - wanted) / 2, wanted),
        };
}
