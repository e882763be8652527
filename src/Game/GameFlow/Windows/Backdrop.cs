namespace Canglan.Game.GameFlow;

/// <summary>A painted scene behind a whole screen, half lost in mist. Nothing below it is seen or touched.</summary>
public class Backdrop(string scene, float mist, float zoom = 1) : Veil
{
    public Sprite Picture { get; set; } = Host.Current.Resources.Sprite("scenes/" + scene)!;

    /// <summary>From 0, a clear day, to 1, blank paper.</summary>
    public float Mist { get; set; } = mist;

    protected override bool IsOpaque => true;

    protected override void Draw(Painter painter)
    {
        if (Picture.Picture is not { } image)
        {
            painter.Fill(SKRect.Create(Size), Palette.Paper);
            return;
        }
        painter.Kept((Picture, zoom), SKRect.Create(Size), (canvas, size) =>
        {
            canvas.Scale(zoom, zoom, 0, size.Height * 0.8f);
            canvas.DrawResized(image, SKRect.Create(size).AspectFill(new(image.Width, image.Height)));
        });
        if (Mist > 0) painter.Fill(SKRect.Create(Size), Palette.Paper.Thin(Mist));
    }
}
