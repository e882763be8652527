using Canglan.Stage.Controls;
using Canglan.Stage.Drawing;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Game.GameFlow;

/// <summary>A painted scene behind a whole screen, half lost in mist. Nothing below it is seen or touched.</summary>
public sealed class Backdrop(string scene, float mist, float zoom = 1) : Veil
{
    readonly Sprite picture = Host.Current.Resources.Sprite("scenes/" + scene)!;

    /// <summary>From 0, a clear day, to 1, blank paper.</summary>
    public float Mist { get; set; } = mist;

    protected override void Draw(Painter painter)
    {
        if (picture.Picture is not { } image)
        {
            painter.Fill(SKRect.Create(Size), Palette.Paper);
            return;
        }
        painter.Kept((picture, zoom), SKRect.Create(Size), (canvas, size) =>
        {
            canvas.Scale(zoom, zoom, 0, size.Height * 0.8f);
            canvas.DrawResized(image, SKRect.Create(size).AspectFill(new(image.Width, image.Height)));
        });
        if (Mist > 0) painter.Fill(SKRect.Create(Size), Palette.Paper.Thin(Mist));
    }
}
