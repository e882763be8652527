/*
 * Turns a list of world points into a smooth stroke on the canvas. PlaceAt makes the node's
 * rectangle from the outermost points, and Draw traces the same points relative to that rectangle,
 * so both must use the same unit and the same flipped y. Position and Pivot have no part in
 * either.
 */
namespace Canglan.Stage.World;

/// <summary>A way through the world, its corners rounded as by a brush. It keeps its width when the view is zoomed.</summary>
public class WorldLine : WorldNode
{
    public IReadOnlyList<SKPoint> Points { get; set => Set(ref field, value); } = [];

    public SKColor Color { get; set; } = Palette.Cinnabar;

    public float Thickness { get; set; } = 6;

    /// <summary>Dots instead of a stroke on pale paper.</summary>
    public bool IsDotted { get; set; }

    protected override SKRect PlaceAt(float unit)
    {
        if (Points.Count == 0) return default;
        var (left, right) = (Points.Min(point => point.X), Points.Max(point => point.X));
        var (bottom, top) = (Points.Min(point => point.Y), Points.Max(point => point.Y));
        // World y grows upwards and screen y downwards, so the highest point gives the upper edge:
        // with unit 10, (1, 2) and (4, 6) give left 10, top -60, right 40, bottom -20.
        return new(left * unit, -top * unit, right * unit, -bottom * unit);
    }

    protected internal override void Draw(Painter painter)
    {
        if (Points.Count < 2 || FindAbove<WorldView>() is not { } view) return;
        using var path = Trace(painter, view.Unit);
        if (IsDotted)
        {
            // The round caps make a dot of each short dash.
            using var dots = SKPathEffect.CreateDash([1 * painter.Scale, Thickness * 2.7f * painter.Scale], 0);
            Stroke(painter, path, Thickness, Color, dots);
            return;
        }
        // The pale stroke goes first, so that it shows only beside the coloured one, 2.5 on each
        // side.
        Stroke(painter, path, Thickness + 5, Tones.Slip.WithAlpha(0xBF));
        Stroke(painter, path, Thickness, Color);
    }

    SKPath Trace(Painter painter, float unit)
    {
        SKPoint OnDevice(SKPoint point) => painter.Device(new SKPoint(point.X * unit, -point.Y * unit) - Bounds.Location);
        var points = Points.Select(OnDevice).ToArray();
        using var path = new SKPathBuilder();
        path.MoveTo(points[0]);
        // Each inner corner only pulls a curve between the middles of its two sides; with two
        // points the loop is skipped and a straight line is left.
        for (var i = 1; i < points.Length - 1; i++)
        {
            path.LineTo(Middle(points[i - 1], points[i]));
            path.QuadTo(points[i], Middle(points[i], points[i + 1]));
        }
        path.LineTo(points[^1]);
        return path.Detach();
    }

    static void Stroke(Painter painter, SKPath path, float thickness, SKColor color, SKPathEffect? effect = null)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, IsStroke = true, StrokeWidth = thickness * painter.Scale,
            Color = painter.Faded(painter.Tone(color)), StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round, PathEffect = effect,
        };
        painter.Canvas.DrawPath(path, paint);
    }

    static SKPoint Middle(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);
}
