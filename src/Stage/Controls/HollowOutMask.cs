namespace Canglan.Stage.Controls;

/// <summary>Ink over everything but one control, which stays as it is. The pointer reaches only what lies in that hole.</summary>
public class HollowOutMask : Control
{
    const float Corner = 14;

    Control? target;

    public HollowOutMask()
    {
        TakesPointer = true;
        Fill();
    }

    public SKColor Color { get; set; } = Palette.BurntInk.WithAlpha(0xC4);

    /// <summary>What lies in the hole can only be looked at.</summary>
    public bool IsClosed { get; set; }

    /// <summary>What stays uncovered; without it there is no hole. It may move and grow.</summary>
    public void SetTarget(Control? target) => this.target = target;

    public override bool Contains(SKPoint point) => IsClosed || !Hole().Contains(point);

    protected internal override void Draw(Painter painter)
    {
        painter.Canvas.Save();
        using var hole = new SKRoundRect(painter.Device(Hole()), Corner * painter.Scale);
        painter.Canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
        painter.Fill(SKRect.Create(Size), Color);
        painter.Canvas.Restore();
    }

    SKRect Hole() => target == null ? default : SKRect.Create(target.ScreenBounds().Location - ScreenBounds().Location, target.Size);
}
