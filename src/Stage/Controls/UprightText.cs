/*
 * Sets the text as one cached block that measuring and drawing share through BlockFor, which
 * builds another only when the words, the screen scale or the height no longer fit.
 */
namespace Canglan.Stage.Controls;

/// <summary>Plain words in columns from the right, for plaques and handscrolls.</summary>
public class UprightText(string content = "", TextStyle? style = null, float spacing = 0.08f) : Control
{
    UprightBlock? block;
    float blockScale;

    public string Content
    {
        get;
        set
        {
            // BlockFor compares only scale and height, so a block with the old words would
            // otherwise be kept.
            block = null;
            Set(ref field, value);
        }
    } = content;

    public TextStyle Style { get; } = style ?? TextStyle.Body;

    /// <summary>Another colour than the style's.</summary>
    public SKColor? Color { get; set; }

    public override string Label => Content;

    protected override SKSize MeasureContent(SKSize room) => BlockFor(room.Height).Size;

    protected internal override void Draw(Painter painter)
    {
        var text = BlockFor(Size.Height);
        // Spare width stays on the left: a block 60 wide in a control of 100 starts at 40.
        text.Draw(painter, new(Size.Width - text.Size.Width, 0), Color ?? Style.Color);
    }

    UprightBlock BlockFor(float height)
    {
        var host = Host.Current;
        if (block != null && blockScale == host.Screen.Scale && block.Suits(height)) return block;
        blockScale = host.Screen.Scale;
        return block = new(Content, Style, height, spacing, blockScale, host.Fonts);
    }
}
