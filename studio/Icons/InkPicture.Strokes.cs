/*
 * Turns paths into masks of brush marks, which then go through Ink or, for limbs, through Body to
 * get a wash and a contour. Points samples a contour evenly, and Ribbon gives the samples a
 * changing width; DryStroke instead draws many thin paths from Hair. All widths come in units of
 * the 100 square and lengths along the path in pixels. The dice are shared by the whole picture,
 * so adding, dropping or moving a throw changes what is thrown for later marks.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Icons;

/// What the brush draws along a path: lines, limbs, fur and broad dry strokes.
sealed partial class InkPicture
{
    /// <summary>A line for each part of the path: pressed down at the start and lifted at the end, or of one width.</summary>
    public void Stroke(SKPath path, SKColor color, float width, bool even) => Ink(Field.Draw(Size, (canvas, paint) =>
    {
        using var measure = new SKPathMeasure(path, false, 4);
        do
        {
            var line = Points(measure, 5);
            float phase = dice.Range(0, 9);
            // The uneven line starts at 0.65 of its width and is fully pressed down by t = 0.35 /
            // 2.2, about 0.16. The two sines sway the width by at most 23 percent, and the phase
            // thrown for each contour keeps lines from swaying alike.
            Ribbon(canvas, paint, line, t => width * Unit / 2
                * (even ? 0.92f : MathF.Min(0.65f + t * 2.2f, 1) * (1 - 0.82f * Curves.Step(0.35f, 1, t)))
                * (1 + 0.16f * MathF.Sin(t * 7 + phase) + 0.07f * MathF.Sin(t * 23 + phase * 3)));
        } while (measure.NextContour());
    }), color);

    /// <summary>A body along a path, with its width at the start, in the middle and at the end: legs, tails, snakes.</summary>
    public void Limb(SKPath path, SKColor pigment, float contour, float start, float middle, float end) =>
        Body(Field.Draw(Size, (canvas, paint) =>
        {
            using var measure = new SKPathMeasure(path, false, 4);
            // Two eased halves meet at the middle width. Unit / 2 turns a full width into half a
            // width in pixels: 10 becomes 25.6.
            Ribbon(canvas, paint, Points(measure, 4), t => Unit / 2 * (t < 0.5f
                ? start + (middle - start) * Curves.Ease(t * 2)
                : middle + (end - middle) * Curves.Ease(t * 2 - 1)));
        }), pigment, contour);

    /// <summary>Short hairs that grow out of the path to its left and lean the way it runs.</summary>
    public void Fur(SKPath path, SKColor color, float length) => Ink(Field.Draw(Size, (canvas, paint) =>
    {
        using var measure = new SKPathMeasure(path, false, 4);
        do
            for (float at = 0; at < measure.Length; at += dice.Range(3, 9))
            {
                if (!measure.GetPositionAndTangent(at, out var root, out var along)) continue;
                float lean = dice.Range(0.5f, 1), rise = dice.Range(0.3f, 0.9f), reach = length * Unit * dice.Range(0.5f, 1.1f);
                // (Y, -X) points to the left of the path, as y grows downwards. For a path running
                // right, (1, 0), with lean 0.8, rise 0.5 and reach 20, the hair goes (16, -10):
                // forwards and up.
                var way = new SKPoint((along.X * lean + along.Y * rise) * reach, (along.Y * lean - along.X * rise) * reach);
                var bend = new SKPoint(along.X * reach * 0.15f, along.Y * reach * 0.15f);
                // Sets the root back by 35 percent of the hair, so that it crosses the path and
                // doesn't merely stand on it.
                root -= new SKPoint(way.X * 0.35f, way.Y * 0.35f);
                Ribbon(canvas, paint, Curves.Curve([root, root + new SKPoint(way.X / 2, way.Y / 2) - bend, root + way]),
                    t => 2.1f * (1 - 0.85f * t));
            }
        while (measure.NextContour());
    }), color);

    /// <summary>A broad stroke laid hair by hair: full at the start, torn by dry gaps towards the end.</summary>
    public void DryStroke(SKPath path, SKColor color, float width)
    {
        using var measure = new SKPathMeasure(path, false, 4);
        var line = Points(measure, 6);
        // A width of 10 gives 22 hairs; narrow strokes still get 8.
        int hairs = Math.Max(8, (int)(width * 2.2f));
        Ink(Field.Draw(Size, (canvas, paint) =>
        {
            paint.IsStroke = true;
            paint.StrokeCap = SKStrokeCap.Round;
            for (int hair = 0; hair < hairs; hair++)
            {
                // The middle of this hair's slot, from -1 to 1 across the stroke: of 22 hairs the
                // first lies at about -0.95.
                using var drawn = Hair(line, (hair + 0.5f) / hairs * 2 - 1, width * Unit / 2);
                // Hairs are wider than their slots, so neighbours overlap and the gaps come from
                // Hair. One mask holds them all, so overlaps don't darken the ink.
                paint.StrokeWidth = width * Unit / hairs * dice.Range(1.1f, 1.8f);
                canvas.DrawPath(drawn, paint);
            }
        }), color);
    }

    SKPath Hair(SKPoint[] line, float across, float half)
    {
        // Outer hairs start later and run dry sooner: the end falls between 0.62 and 1.07 in the
        // middle, but between 0.50 and 0.95 at the rim.
        float begin = dice.Range(0, 0.03f) * MathF.Abs(across), end = dice.Range(0.62f, 1.07f) - 0.12f * MathF.Abs(across);
        float gap = dice.Range(0.45f, 0.95f);
        bool down = false;
        using var hair = new SKPathBuilder();
        for (int i = 0; i < line.Length; i++)
        {
            float t = i / (line.Length - 1f);
            bool dry = t < begin || t > end || t > gap && t < gap + 0.05f;
            var side = Curves.Side(line, i);
            // The brush spreads from 55 percent to its full width by t = 0.15, while the last
            // factor draws it in to 75 percent at the end.
            float aside = across * half * MathF.Min(0.55f + t * 3, 1) * (1 - 0.25f * t);
            var spot = line[i] + new SKPoint(side.X * aside, side.Y * aside);
            if (!dry && down) hair.LineTo(spot);
            else if (!dry) hair.MoveTo(spot);
            // Remembered so that the first point after a dry stretch starts a new piece and no
            // line bridges the gap.
            down = !dry;
        }
        return hair.Detach();
    }

    /// <summary>
    /// Needs at least two points, as the position along the line is divided by Length - 1.
    /// </summary>
    static void Ribbon(SKCanvas canvas, SKPaint paint, SKPoint[] line, Func<float, float> half)
    {
        var rim = new SKPoint[line.Length * 2];
        for (int i = 0; i < line.Length; i++)
        {
            float width = half(i / (line.Length - 1f));
            var side = Curves.Side(line, i);
            rim[i] = line[i] + new SKPoint(side.X * width, side.Y * width);
            // The second side is filled from the back, so the rim runs down one side and returns
            // on the other: with 3 points, 0, 1, 2 and then 3, 4, 5.
            rim[^(i + 1)] = line[i] - new SKPoint(side.X * width, side.Y * width);
        }
        using var ribbon = Curves.Path(rim);
        canvas.DrawPath(ribbon, paint);
        canvas.DrawCircle(line[0], half(0), paint);
        canvas.DrawCircle(line[^1], half(1), paint);
    }

    /// <summary>
    /// Covers only the contour the measure stands on, both ends included. Six steps at least keep
    /// short paths round: length 100 at step 5 gives 21 points.
    /// </summary>
    static SKPoint[] Points(SKPathMeasure measure, float step)
    {
        int steps = Math.Max(6, (int)(measure.Length / step));
        var points = new SKPoint[steps + 1];
        for (int i = 0; i <= steps; i++) measure.GetPosition(measure.Length * i / steps, out points[i]);
        return points;
    }
}
