/*
 * Draws the brush from three filled outlines, scaled together to the control's width; it takes no
 * part in judging, which WheelGame does by angle.
 */
namespace Canglan.Game.Law;

/// <summary>The brush at the right of a wheel, whose tip judges.</summary>
public sealed class WheelNib : Control
{
    const float Breadth = 204, Length = 77;

    /// <summary>
    /// The outlines share a grid 170 units wide, with the tip at (2, 32) on the left.
    /// </summary>
    static readonly (string Shape, SKColor Color)[] parts =
    [
        ("M2 32Q40 20 58 8Q66 32 58 56Q40 44 2 32Z", Palette.Cinnabar),
        ("M58 14H78V50H58Z", new(0xC7, 0x9A, 0x45)),
        ("M78 18Q140 16 168 25V39Q140 48 78 46Z", new(0x8A, 0x5F, 0x3E)),
    ];

    public WheelNib() => (Width, Height, IsGhost) = (Breadth, Length, true);

    protected override void Draw(Painter painter) => painter.Kept(typeof(WheelNib), SKRect.Create(Size), (canvas, size) =>
    {
        // At full width this is 204 / 170 = 1.2, which puts the tip at a height of 38.4, the
        // middle of 77.
        canvas.Scale(size.Width / 170f);
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var (shape, color) in parts)
        {
            using var path = SKPath.ParseSvgPathData(shape);
            paint.Color = color;
            canvas.DrawPath(path, paint);
        }
    });
}
