namespace Canglan.Stage.Painting;

/// <summary>The painter's hand: lines that swell and thin, broad strokes with bristles, washes that pool and run out.</summary>
public sealed partial class Brush(SKCanvas canvas, int seed)
{
    public SKCanvas Canvas => canvas;
    public Dice Dice { get; } = new(seed);

    /// <summary>One line of the pointed brush. It swells and thins over the shares press and lift of its length.</summary>
    public void Line(SKColor color, float width, float press, float lift, params SKPoint[] points) =>
        Trace(color, width, press, lift, points.Length > 2
            ? Curves.Curve(points)
            : [.. Enumerable.Range(0, 9).Select(i => Curves.Between(points[0], points[1], i / 8f))]);

    /// <summary>A <see cref="Line"/> along points that are already close together.</summary>
    public void Trace(SKColor color, float width, float press, float lift, params SKPoint[] line)
    {
        float phase = Dice.Range(0, 9), rate = Dice.Range(4, 8);
        Ribbon(color, line, t =>
            width * (0.15f + 0.85f * Curves.Ease(t / (press + 0.001f)) * Curves.Ease((1 - t) / (lift + 0.001f)))
            * (1 + 0.13f * MathF.Sin(phase + t * rate) + 0.06f * MathF.Sin(phase * 3 + t * rate * 3.7f)));
    }

    /// <summary>A limb of a tree or a body: its width runs evenly from start to end.</summary>
    public void Taper(SKColor color, float start, float end, params SKPoint[] points) =>
        Ribbon(color, Curves.Curve(points, step: 5), t => (start + (end - start) * t) * Dice.Range(0.94f, 1.06f));

    /// <summary>A plain drawn line, as for timber and tiles.</summary>
    public void Rule(SKColor color, float width, float x1, float y1, float x2, float y2) =>
        Line(color, width, 0.04f, 0.06f, new SKPoint(x1, y1), new SKPoint(x2, y2));

    /// <summary>
    /// A broad stroke: a ribbon that carries the picture of real bristles. Tip is the width at the end (1 = as at the start).
    /// </summary>
    public void Broad(SKColor color, float width, Load load, float tip, params SKPoint[] points)
    {
        var line = points.Length > 2
            ? Curves.Curve(points, step: 7)
            : [points[0], Curves.Between(points[0], points[1], 0.5f), points[1]];
        float length = 0;
        for (int i = 1; i < line.Length; i++) length += SKPoint.Distance(line[i - 1], line[i]);
        var (bristles, pictureLength, pictureWidth) = Bristles.Of(load, length);
        var (near, far) = Dice.Chance(0.5f) ? (0, pictureWidth) : (pictureWidth, 0f);

        var corners = new SKPoint[line.Length * 2];
        var texture = new SKPoint[corners.Length];
        var colors = new SKColor[corners.Length];
        Array.Fill(colors, color);
        for (int i = 0; i < line.Length; i++)
        {
            float t = i / (line.Length - 1f), half = width / 2 * (1 + (tip - 1) * t) * (0.7f + 0.3f * Curves.Ease(t * 6));
            var side = Curves.Side(line, i);
            corners[i * 2] = new(line[i].X + side.X * half, line[i].Y + side.Y * half);
            corners[i * 2 + 1] = new(line[i].X - side.X * half, line[i].Y - side.Y * half);
            texture[i * 2] = new(t * pictureLength, near);
            texture[i * 2 + 1] = new(t * pictureLength, far);
        }
        using var vertices = SKVertices.CreateCopy(SKVertexMode.TriangleStrip, corners, texture, colors);
        using var paint = new SKPaint { Shader = bristles, IsAntialias = true };
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
    }

    void Ribbon(SKColor color, SKPoint[] line, Func<float, float> width)
    {
        var rim = new SKPoint[line.Length * 2];
        for (int i = 0; i < line.Length; i++)
        {
            var side = Curves.Side(line, i);
            float half = width(i / (line.Length - 1f)) / 2;
            rim[i] = new(line[i].X + side.X * half, line[i].Y + side.Y * half);
            rim[^(i + 1)] = new(line[i].X - side.X * half, line[i].Y - side.Y * half);
        }
        using var path = Curves.Path(rim);
        Fill(path, color);
    }
}
