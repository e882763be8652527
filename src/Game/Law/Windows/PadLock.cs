/*
 * Draws a padlock from two vector paths, the body fixed and the bow lifted and tilted by Openness.
 */
namespace Canglan.Game.Law;

/// <summary>A lock in ink, whose shackle can spring open.</summary>
public sealed class PadLock : Control
{
    /// <summary>
    /// The paths below are written for this box of 110 by 130, so a change of size means redrawing
    /// them.
    /// </summary>
    const float Breadth = 110, Length = 130, Lift = 22;

    public PadLock() => (Width, Height) = (Breadth, Length);

    /// <summary>From 0 to 1.</summary>
    public float Openness { get; set; }

    public SKColor Color { get; set; } = Palette.BurntInk;

    protected override void Draw(Painter painter)
    {
        var canvas = painter.Canvas;
        var corner = painter.Device(default(SKPoint));
        using var ink = new SKPaint { Color = painter.Faded(Color), IsAntialias = true };
        using var shackle = new SKPaint
        {
            Color = ink.Color, IsAntialias = true, IsStroke = true, StrokeWidth = 13, StrokeCap = SKStrokeCap.Round,
        };
        using var bow = SKPath.ParseSvgPathData("M29 72V40A26 26 0 0 1 81 40V62");
        using var body = SKPath.ParseSvgPathData(
            "M7 66Q55 61 103 66Q106 96 96 112Q82 128 55 127Q28 128 14 112Q4 96 7 66Z"
            + "M55 80A10 10 0 0 0 50 98L46 116H64L60 98A10 10 0 0 0 55 80Z");
        // Leaves the inner outline, the keyhole, open in the body whichever way it winds.
        body.FillType = SKPathFillType.EvenOdd;

        canvas.Save();
        canvas.Translate(corner.X, corner.Y);
        canvas.Scale(painter.Scale);
        canvas.DrawPath(body, ink);
        canvas.Translate(0, -Lift * Openness);
        // Turns anticlockwise about the foot of the long leg. At 1, lift and turn together bring
        // the short leg's end from a y of 62 to about 28, clear of the body.
        canvas.RotateDegrees(-14 * Openness, 29, 72);
        canvas.DrawPath(bow, shackle);
        canvas.Restore();
    }
}
