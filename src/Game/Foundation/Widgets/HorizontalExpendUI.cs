/*
 * Measures and places the stacked children by their scaled widths, while their heights stay as the
 * base layout gives them.
 */
namespace Canglan.Game.Foundation;

/// <summary>From the right end to the left, where <see cref="leftSpacing"/> is the room at the right end.</summary>
public class HorizontalExpendUI : ExpendUI
{
    public float leftSpacing { get; set => Set(ref field, value); }
    public float rightSpacing { get; set => Set(ref field, value); }

    protected override SKSize MeasureContent(SKSize room) => new(
        LengthOf(Stacked.Select(child => SizeOf(child, room).Width * child.Scale), leftSpacing + rightSpacing),
        base.MeasureContent(room).Height);

    protected override void ArrangeContent(SKSize size)
    {
        base.ArrangeContent(size);
        var right = size.Width - leftSpacing;
        foreach (var child in Stacked)
        {
            var (width, height) = (SizeOf(child, size).Width, child.Size.Height);
            // Scale works about the centre, so the unscaled box is shifted until its seen right
            // edge lies at right: width 100 at scale 0.5 with right 300 gives left 225, seen from
            // 250 to 300.
            var left = right - width * (1 + child.Scale) / 2;
            child.Arrange(SKRect.Create(left, (size.Height - height) / 2, width, height));
            right -= width * child.Scale + specing;
        }
    }
}
