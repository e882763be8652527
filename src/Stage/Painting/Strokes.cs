namespace Canglan.Stage.Painting;

/// <summary>Strokes gathered in one path and inked together: one paint call for a whole tree, where speed counts.</summary>
public static class Strokes
{
    /// <summary>One brush stroke along the points: thin at the start, full at a third, trembling, lifted at the end.</summary>
    public static void Stroke(this SKPathBuilder path, ReadOnlySpan<SKPoint> line, float width, Dice dice,
        float start = 0.35f, float end = 0.1f)
    {
        Span<SKPoint> back = stackalloc SKPoint[line.Length];
        for (int i = 0; i < line.Length; i++)
        {
            float t = i / (line.Length - 1f);
            float press = t < 0.33f ? start + (1 - start) * t * 3 : end + (1 - end) * (1 - t) * 1.5f;
            float half = width * 0.5f * press * dice.Range(0.75f, 1.25f);
            var side = Curves.Side(line, i);
            var edge = new SKPoint(side.X * half, side.Y * half);
            if (i == 0) path.MoveTo(line[i] + edge);
            else path.LineTo(line[i] + edge);
            back[i] = line[i] - edge;
        }
        for (int i = line.Length - 1; i >= 0; i--) path.LineTo(back[i]);
        path.Close();
    }

    /// <summary>A stroke between two points; bend pushes its middle aside by that share of its length.</summary>
    public static void Stroke(this SKPathBuilder path, float x1, float y1, float x2, float y2, float width, Dice dice,
        float bend = 0, float start = 0.35f, float end = 0.1f)
    {
        float aside = -(y2 - y1) * bend, up = (x2 - x1) * bend;
        path.Stroke(
            [
                new(x1, y1), new(x1 + (x2 - x1) * 0.33f + aside, y1 + (y2 - y1) * 0.33f + up),
                new(x1 + (x2 - x1) * 0.67f + aside, y1 + (y2 - y1) * 0.67f + up), new(x2, y2),
            ], width, dice, start, end);
    }

    /// <summary>A wet, uneven patch.</summary>
    public static void Blob(this SKPathBuilder path, float x, float y, float radiusX, float radiusY, Dice dice,
        float rough = 0.22f)
    {
        const int Corners = 9;
        Span<SKPoint> rim = stackalloc SKPoint[Corners];
        for (int i = 0; i < Corners; i++)
        {
            float angle = i * MathF.Tau / Corners, radius = 1 + dice.Around(rough);
            rim[i] = new(x + MathF.Cos(angle) * radiusX * radius, y + MathF.Sin(angle) * radiusY * radius);
        }
        path.MoveTo(Curves.Between(rim[^1], rim[0], 0.5f));
        for (int i = 0; i < Corners; i++) path.QuadTo(rim[i], Curves.Between(rim[i], rim[(i + 1) % Corners], 0.5f));
        path.Close();
    }

    public static void Polygon(this SKPathBuilder path, params ReadOnlySpan<SKPoint> corners)
    {
        path.MoveTo(corners[0]);
        foreach (var corner in corners[1..]) path.LineTo(corner);
        path.Close();
    }
}
