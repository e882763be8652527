/*
 * Lays out children in a row or a column with one piece of code, which speaks of length along the
 * line and breadth across it. MeasureContent finds the size the line asks for; ArrangeContent
 * measures again in the size it really got, shares out what is left and places each child.
 * LengthOf, BreadthOf and Sized are the only translation between the two directions. Children that
 * ignore the layout are kept out of the sums and placed by Panel's rules.
 */
namespace Canglan.Stage.Controls;

public enum Align { Start, Centre, End, Stretch }

/// <summary>Children one after the other. Those that grow share the room that is left.</summary>
public abstract class Line(bool down) : Control
{
    public float Gap { get; set => Set(ref field, value); }

    /// <summary>Free room inside its edges.</summary>
    public Edges Padding { get; set => Set(ref field, value); }

    /// <summary>Where the children stand across the line.</summary>
    public Align Across { get; set => Set(ref field, value); } = down ? Align.Stretch : Align.Centre;

    /// <summary>Where they stand along it, when none grows. Stretch spreads them evenly.</summary>
    public Align Along { get; set => Set(ref field, value); }

    protected override SKSize MeasureContent(SKSize room)
    {
        var inner = Padding.Inside(room);
        var children = Placed().ToArray();
        float length = Gap * Math.Max(0, children.Length - 1), breadth = 0;
        // Fixed children come first, since the growing ones can only share what these leave. Each
        // sees the length still free after those before it.
        foreach (var child in children.Where(child => child.Grow == 0)) Count(child, LengthOf(inner) - length);
        var (left, growing) = (LengthOf(inner) - length, children.Sum(child => child.Grow));
        // A growing child is measured within its share, but only the size it answers with is
        // counted, so the line asks for no more than its content needs.
        foreach (var child in children.Where(child => child.Grow > 0)) Count(child, left * child.Grow / growing);
        return Padding.Around(Sized(length, breadth));

        void Count(Control child, float lengthLeft)
        {
            var size = child.Measure(RoomFor(inner, lengthLeft));
            length += LengthOf(size);
            breadth = Math.Max(breadth, BreadthOf(size));
        }
    }

    protected override void ArrangeContent(SKSize size)
    {
        var inner = Padding.Inside(size);
        var children = Placed().ToArray();
        var lengths = new float[children.Length];
        float used = Gap * Math.Max(0, children.Length - 1), growing = 0;
        for (var i = 0; i < children.Length; i++)
        {
            growing += children[i].Grow;
            if (children[i].Grow > 0) continue;
            lengths[i] = LengthOf(children[i].Measure(RoomFor(inner, LengthOf(inner) - used)));
            used += lengths[i];
        }
        // With 300 inside, a gap of 10 and children of 80 fixed, grow 1 and grow 2, the gaps take
        // 20 and 200 is left: the growing ones get about 67 and 133.
        var left = Math.Max(0, LengthOf(inner) - used);
        for (var i = 0; i < children.Length; i++)
            if (children[i].Grow > 0)
                lengths[i] = left * children[i].Grow / growing;
        // The growing children have used up the rest, so Along has nothing more to distribute.
        if (growing > 0) left = 0;
        // With 60 left and three children, Stretch widens both gaps by 30. A single child stays at
        // the start.
        var gap = Gap + (Along == Align.Stretch && children.Length > 1 ? left / (children.Length - 1) : 0);
        var position = Along switch { Align.Centre => left / 2, Align.End => left, _ => 0 };
        for (var i = 0; i < children.Length; i++)
        {
            Place(children[i], inner, position, lengths[i]);
            position += lengths[i] + gap;
        }
        // They get the full size, not the inner one, so Padding doesn't push them in.
        foreach (var free in ActiveControls().Where(child => child.IgnoresLayout)) Panel.ArrangeFreely(free, size);
    }

    IEnumerable<Control> Placed() => ActiveControls().Where(child => !child.IgnoresLayout);

    /// <summary>Each gets only what its neighbours leave: a text breaks there, and a list begins to scroll.</summary>
    SKSize RoomFor(SKSize inner, float lengthLeft) => Sized(Math.Max(0, lengthLeft), BreadthOf(inner));

    void Place(Control child, SKSize inner, float position, float length)
    {
        // Measured once more at its final length, because the breadth can depend on it, as with a
        // text that breaks.
        var wanted = BreadthOf(child.Measure(down ? new(inner.Width, length) : new(length, inner.Height)));
        var room = BreadthOf(inner);
        // A breadth set on the child itself wins over Stretch; what isn't stretched is still cut
        // to the room.
        var breadth = Across == Align.Stretch && (down ? child.Width : child.Height) == null ? room : Math.Min(wanted, room);
        var start = Across switch { Align.Centre => (room - breadth) / 2, Align.End => room - breadth, _ => 0 };
        var place = down ? SKRect.Create(start, position, breadth, length) : SKRect.Create(position, start, length, breadth);
        place.Offset(Padding.Left, Padding.Top);
        child.Arrange(place);
    }

    float LengthOf(SKSize size) => down ? size.Height : size.Width;

    float BreadthOf(SKSize size) => down ? size.Width : size.Height;

    SKSize Sized(float length, float breadth) => down ? new(breadth, length) : new(length, breadth);
}

public class Row() : Line(down: false);

public class Column() : Line(down: true);

/// <summary>Distances from the four edges.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public static implicit operator Edges(float all) => new(all, all, all, all);

    /// <summary>
    /// The first number goes to left and right, the second to top and bottom: (18, 0) pads only the
    /// sides.
    /// </summary>
    public static implicit operator Edges((float Across, float Down) sides) =>
        new(sides.Across, sides.Down, sides.Across, sides.Down);

    /// <summary>
    /// Stops at 0 when the edges are wider than the size, and then Around doesn't lead back to it.
    /// </summary>
    public SKSize Inside(SKSize size) => new(Math.Max(0, size.Width - Left - Right), Math.Max(0, size.Height - Top - Bottom));

    public SKSize Around(SKSize size) => new(size.Width + Left + Right, size.Height + Top + Bottom);
}
