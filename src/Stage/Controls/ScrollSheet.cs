using Canglan.Stage.Drawing;
using Canglan.Stage.Theme;

namespace Canglan.Stage.Controls;

/// <summary>
/// A handscroll, only for stories: talk, choices, old lives. Its rollers reach 44 beyond its height and 23 beyond its width.
/// </summary>
public class ScrollSheet(string title = "", Action? close = null) : TitledPaper(title, close, Handscroll.Silk)
{
    protected internal override void Draw(Painter painter)
    {
        var roller = Host.Current.Resources.Sprite("kit/roller");
        painter.Kept(typeof(ScrollSheet), Around(Handscroll.Margin, Handscroll.Margin), (canvas, _) =>
            Handscroll.Paint(canvas, Size.Width, Size.Height, painter.Scale, roller));
    }
}
