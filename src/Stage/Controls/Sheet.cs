namespace Canglan.Stage.Controls;

/// <summary>A torn sheet of paper: the ground of almost every window.</summary>
public class Sheet(string title = "") : TitledPaper(title, border: 0)
{
    protected internal override void Draw(Painter painter)
    {
        var margin = TornSheet.Margin(painter.Scale);
        var seed = (int)(Size.Width * 7 + Size.Height);
        painter.Kept(typeof(Sheet), Around(margin / painter.Scale, margin / painter.Scale), size =>
            TornSheet.Paint(size.Width - margin * 2, size.Height - margin * 2, seed, painter.Scale));
    }
}
