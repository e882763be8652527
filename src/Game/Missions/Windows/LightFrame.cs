/*
 * Draws the glowing edge and remembers where it stands, so that GuideManager can let the next
 * glide start from there and place the words beside it.
 */
namespace Canglan.Game.Missions;

/// <summary>The red edge of the light, with a little air around what is lit.</summary>
sealed class LightFrame : Control
{
    const float Air = 12;

    public LightFrame() => IsGhost = true;

    /// <summary>
    /// Once true it stays true, even while the frame is hidden.
    /// </summary>
    public bool IsPlaced { get; private set; }
    public SKRect Place { get; private set; }

    public void PutBetween(SKRect from, SKRect target, float share)
    {
        // Grows only this method's copy of the rectangle. With a target whose left is 300, a start
        // at 100 and a share of 0.5, the left edge aims at 288 and now stands at 194.
        target.Inflate(Air, Air);
        Place = new(
            Mix(from.Left, target.Left), Mix(from.Top, target.Top), Mix(from.Right, target.Right), Mix(from.Bottom, target.Bottom));
        (Left, Top, Width, Height, IsPlaced) = (Place.Left, Place.Top, Place.Width, Place.Height, true);

        float Mix(float a, float b) => a + (b - a) * share;
    }

    protected override void Draw(Painter painter)
    {
        const float Corner = 14;
        // From wide and faint to narrow and full, so that the sharp line lies on top of its glow.
        foreach (var (width, opacity) in new[] { (13f, 0.25f), (8f, 0.4f), (3.5f, 1f) })
        {
            using var pen = new SKPaint
            {
                Color = painter.Faded(Palette.Cinnabar.Thin(opacity)), IsAntialias = true, Style = SKPaintStyle.Stroke,
                StrokeWidth = width * painter.Scale,
            };
            painter.Canvas.DrawRoundRect(new(painter.Device(SKRect.Create(Size)), Corner * painter.Scale), pen);
        }
    }
}
