namespace Canglan.Stage.Controls;

/// <summary>
/// A handscroll, only for stories: talk, choices, old lives. Its rollers reach 44 beyond its height and 23 beyond its width.
/// </summary>
public class ScrollSheet(string title = "") : TitledPaper(title, Handscroll.Silk)
{
    /// <summary>How much of it is open, from the right as one reads. What lies on it doesn't follow: show it only then.</summary>
    public float Unrolled { get; set; } = 1;

    protected internal override void Draw(Painter painter)
    {
        var (whole, rolled) = (Around(Handscroll.Margin, Handscroll.Margin), Size.Width * (1 - Unrolled));
        if (rolled > 0) DrawPart(painter, whole with { Left = rolled }, 0);
        DrawPart(painter, rolled > 0 ? whole with { Right = rolled + Handscroll.RollerWidth / 2 } : whole, rolled);
    }

    void DrawPart(Painter painter, SKRect part, float shift)
    {
        var roller = Host.Current.Resources.Sprite("kit/roller");
        var place = Around(Handscroll.Margin, Handscroll.Margin);
        place.Offset(shift, 0);
        painter.Canvas.Save();
        painter.Clip(part);
        painter.Kept(typeof(ScrollSheet), place, (canvas, _) =>
            Handscroll.Paint(canvas, Size.Width, Size.Height, painter.Scale, roller));
        painter.Canvas.Restore();
    }
}
