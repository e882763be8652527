using Canglan.Stage.Drawing;
using Canglan.Stage.Painting;
using Canglan.Stage.Text;
using Canglan.Stage.Theme;
using SkiaSharp;

namespace Canglan.Stage.Controls;

/// <summary>A torn sheet of paper: the ground of almost every window. What is added to it stands in a column under its title.</summary>
public class Sheet : Column
{
    readonly Text title = new("", TextStyle.Title);

    public Sheet(string title = "", Action? close = null)
    {
        TakesPointer = true;
        (Padding, Gap) = (Space.Padding, Space.Groups);
        Add(this.title);
        Title = title;
        if (close != null) Add(new CloseButton(close) { Right = 20, Top = 18, IgnoresLayout = true });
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
        var margin = TornSheet.Margin(painter.Scale);
        var seed = (int)(Size.Width * 7 + Size.Height);
        painter.Kept(typeof(Sheet), Around(margin / painter.Scale, margin / painter.Scale), size =>
            TornSheet.Paint(size.Width - margin * 2, size.Height - margin * 2, seed, painter.Scale));
    }
}
