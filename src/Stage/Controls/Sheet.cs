using Canglan.Stage.Drawing;
using Canglan.Stage.Painting;
using Canglan.Stage.Text;
using Canglan.Stage.Theme;
using SkiaSharp;

namespace Canglan.Stage.Controls;

/// <summary>A torn sheet of paper: the ground of almost every window. What is added to it stands in a column under its title.</summary>
public class Sheet : Column
{
    public Sheet(string title = "", Action? close = null)
    {
        TakesPointer = true;
        Padding = Space.Padding;
        Gap = Space.Groups;
        if (title != "") Add(new Text(title, TextStyle.Title));
        if (close != null) Add(new CloseButton(close) { Right = 20, Top = 18, IgnoresLayout = true });
    }

    protected internal override void Draw(Painter painter) => painter.Fill(SKRect.Create(Size), Palette.Paper);
}
