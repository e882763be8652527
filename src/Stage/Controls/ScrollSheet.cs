using Canglan.Stage.Drawing;
using Canglan.Stage.Text;
using Canglan.Stage.Theme;
using SkiaSharp;

namespace Canglan.Stage.Controls;

/// <summary>A handscroll, only for stories: talk, choices, old lives. Its rollers reach 44 beyond its height and 23 beyond its width.</summary>
public class ScrollSheet : Column
{
    readonly Text title = new("", TextStyle.Title);

    public ScrollSheet(string title = "", Action? close = null)
    {
        TakesPointer = true;
        (Padding, Gap) = (new(Handscroll.Silk + Space.Padding, Space.Padding, Handscroll.Silk + Space.Padding, Space.Padding), Space.Groups);
        Add(this.title);
        Title = title;
        if (close != null) Add(new CloseButton(close) { Right = Handscroll.Silk + 20, Top = 18, IgnoresLayout = true });
    }

    public string Title
    {
        get => title.Content;
        set
        {
            title.Content = value;
            title.SetActive(value != "");
        }
    }

    public override string Label => title.Label;

    protected internal override void Draw(Painter painter)
    {
        var roller = Host.Current.Resources.Sprite("kit/roller");
        painter.Kept(typeof(ScrollSheet), Around(Handscroll.Margin, Handscroll.Margin), (canvas, _) =>
            Handscroll.Paint(canvas, Size.Width, Size.Height, painter.Scale, roller));
    }
}
