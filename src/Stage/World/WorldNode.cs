namespace Canglan.Stage.World;

/// <summary>Something at a place of the world. Controls can stand in it: they keep their size when the view is zoomed.</summary>
public class WorldNode : Panel
{
    public SKPoint Position
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (FindAbove<WorldView>() is { } view) (Parent as WorldGroup ?? this).PlaceIn(view);
        }
    }

    /// <summary>Which point of it stands on the position: (0.5, 1) is the middle of its foot.</summary>
    public SKPoint Pivot { get; set => Set(ref field, value); } = new(0.5f, 0.5f);

    /// <summary>Higher ones are drawn above lower ones; equal ones in the order in which they came.</summary>
    public float Order { get; set => Set(ref field, value); }

    internal virtual void PlaceIn(WorldView view) => Arrange(PlaceAt(view.Unit));

    /// <summary>Its rectangle, counted from the origin of the world in logical units of the screen.</summary>
    protected virtual SKRect PlaceAt(float unit)
    {
        var size = SizeAt(unit);
        var corner = new SKPoint(Position.X * unit - Pivot.X * size.Width, -Position.Y * unit - Pivot.Y * size.Height);
        return SKRect.Create(corner, size);
    }

    protected virtual SKSize SizeAt(float unit) => Measure(new(1e6f, 1e6f));
}
