/*
 * Hangs the active ClothSign children on a sagging rope. ArrangeContent spaces them evenly about
 * the middle and asks HeightAt how low each one hangs, while Draw paints the rope as a curve of
 * nearly the same shape. Both rest on Sag and the width, so a change to one curve must be made to
 * the other, or the signs leave the rope.
 */
namespace Canglan.Game.World;

/// <summary>A rope across the whole street, with the signs in its middle. In a wider window it is only longer.</summary>
public sealed class SignRope : Panel
{
    const float Step = 178, Sag = 62, Thickness = 6;

    static readonly SKColor hemp = new(0x4A, 0x3A, 0x2C);

    protected override void ArrangeContent(SKSize size)
    {
        ClothSign[] signs = [.. Children.OfType<ClothSign>().Where(sign => sign.ActiveSelf)];
        // Three signs span 2 * 178 plus one Breadth; half of what remains lies to their left.
        var left = (size.Width - (signs.Length - 1) * Step - ClothSign.Breadth) / 2;
        for (var i = 0; i < signs.Length; i++)
        {
            var x = left + i * Step;
            // The height is taken at the sign's middle, then raised by 4, a little more than half
            // the rope's thickness, so the sign's upper edge overlaps the rope.
            signs[i].Arrange(SKRect.Create(new(x, HeightAt(x + ClothSign.Breadth / 2, size.Width) - 4), signs[i].Measure(size)));
        }
    }

    protected override void Draw(Painter painter) =>
        painter.Kept(typeof(SignRope), SKRect.Create(0, -Thickness, Size.Width, Sag + 2 * Thickness), (canvas, size) =>
        {
            canvas.Scale(size.Width / Size.Width);
            // The kept area starts one Thickness above the rope's ends; this puts y = 0 back at
            // their height.
            canvas.Translate(0, Thickness);
            using var rope = new SKPathBuilder();
            rope.MoveTo(-Thickness, 0);
            // Such a curve passes halfway to its control point, so 2 * Sag makes it hang by Sag.
            rope.QuadTo(Size.Width / 2, 2 * Sag, Size.Width + Thickness, 0);
            using var path = rope.Detach();
            using var rough = SKPathEffect.CreateDiscrete(7, 1.4f);
            using var paint = new SKPaint
            {
                Color = painter.Tone(hemp), IsStroke = true, StrokeWidth = Thickness, IsAntialias = true, PathEffect = rough,
            };
            canvas.DrawPath(path, paint);
        });

    /// <summary>It hangs lowest in the middle.</summary>
    static float HeightAt(float x, float width)
    {
        // Runs from -1 at the left end to 1 at the right: at a quarter of the width it is -0.5,
        // which gives 62 * 0.75 = 46.5.
        var aside = 2 * x / width - 1;
        return Sag * (1 - aside * aside);
    }
}
