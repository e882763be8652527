/*
 * Places the stacked children by their scaled heights; their widths, and by default their left
 * edges, are read from the base layout, which therefore has to run first.
 */
namespace Canglan.Game.Foundation;

/// <summary>From the top downwards. By default each child's own distances place it between the sides.</summary>
public class VerticalExpendUI : ExpendUI
{
    public enum ChildPos { Defalt, Left, Right, Mid }

    public float topSpacing { get; set => Set(ref field, value); }
    public float underSpacing { get; set => Set(ref field, value); }
    public ChildPos _childPos { get; set => Set(ref field, value); }

    protected override SKSize MeasureContent(SKSize room) => new(
        base.MeasureContent(room).Width,
        LengthOf(Stacked.Select(child => SizeOf(child, room).Height * child.Scale), topSpacing + underSpacing));

    protected override void ArrangeContent(SKSize size)
    {
        base.ArrangeContent(size);
        var top = topSpacing;
        foreach (var child in Stacked)
        {
            var (width, height) = (child.Size.Width, SizeOf(child, size).Height);
            // The box keeps its unscaled height and is seen scaled about its centre, so it is
            // shifted to bring its seen top to top: height 100 at scale 0.5 with top 20 is put at
            // -5 and seen from 20 to 70.
            child.Arrange(SKRect.Create(GetSetPos(child), top - height * (1 - child.Scale) / 2, width, height));
            top += height * child.Scale + specing;
        }

        float GetSetPos(Control child) => _childPos switch
        {
            ChildPos.Left => 0,
            ChildPos.Right => size.Width - child.Size.Width,
            ChildPos.Mid => (size.Width - child.Size.Width) / 2,
            _ => child.Bounds.Left,
        };
    }
}
