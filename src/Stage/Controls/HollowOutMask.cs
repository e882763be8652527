using Canglan.Stage.Drawing;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Stage.Controls;

/// <summary>Ink over everything but one control, which stays as it is. The pointer reaches only what lies in that hole.</summary>
public class HollowOutMask : Control
{
    const float Corner = 14;

    static readonly SKColor ink = Palette.BurntInk.WithAlpha(0xC4);

    public HollowOutMask()
    {
        TakesPointer = true;
        Fill();
    }

    /// <summary>What stays uncovered; without it there is no hole. It may move and grow.</summary>
    public Control? Target { get; set; }

    /// <summary>What lies in the hole can only be looked at.</summary>
    public bool IsClosed { get; set; }

    public override bool Contains(SKPoint point) => IsClosed || Target?.ScreenBounds().Contains(point) != true;

    protected internal override void Draw(Painter painter)
    {
        painter.Canvas.Save();
        if (Target != null)
        {
            using var hole = new SKRoundRect(painter.Device(Target.ScreenBounds()), Corner * painter.Scale);
            painter.Canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
        }
        painter.Fill(SKRect.Create(Size), ink);
        painter.Canvas.Restore();
    }
}
