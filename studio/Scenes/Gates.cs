/*
 * Paints a shut double door in front view, centred on x and standing on foot, with y growing
 * downwards. Closed works from back to front, frame, leaves, studs, posts, lintel and threshold,
 * so that later strokes cover the ends of earlier ones. It calls Ring once for each leaf and Lock
 * at the very end, because the padlock lies over the line where the leaves meet. The sizes follow
 * from wide and high, so the gate scales as a whole.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>Doors that stay shut.</summary>
static class Gates
{
    /// <summary>Two leaves with studs, rings and a lock, in a frame with a threshold.</summary>
    public static void Closed(Brush b, float x, float foot, float wide, float high, SKColor color)
    {
        float half = wide / 2, top = foot - high, frame = wide * 0.07f + 3;
        SKColor wood = Mix(Wood, Ink, 0.45f), paint = Mix(color, Ink, 0.18f);
        using (var timber = Box(x - half - frame * 0.7f, top - frame, x + half + frame * 0.7f, foot + 2)) b.Fill(timber, wood);
        using (var leaves = Box(x - half, top, x + half, foot))
        {
            b.Fill(leaves, Mix(Paper, paint, 0.72f));
            b.Wash(leaves, paint.Thin(0.75f), 0.7f);
            b.Inside(leaves, () =>
            {
                for (int i = 0; i < 6; i++)
                    b.Broad(Ink.Thin(0.16f), wide * 0.08f, Load.Dry, 1, new(x + b.Dice.Around(half), top),
                        new(x + b.Dice.Around(half), foot));
            });
            b.Wash(leaves, Ink.Thin(0.45f), 0.3f, fade: (top, top + high * 0.3f));
        }
        b.Rule(Ink.Thin(0.9f), 2 + wide * 0.012f, x, top, x, foot);
        // A taller gate gets more rows, but at least three: 300 high and 200 wide gives 300 / 200
        // * 5, cut to 7. As wide divides here, it must be above zero.
        int columns = 3, rows = Math.Max(3, (int)(high / wide * 5));
        // Columns lie at 0.22, 0.52 and 0.82 of a leaf, mirrored by side. The 0.7 and 0.4 leave
        // equal room above and below: with 7 rows, 0.7 / 7.4 and 6.7 / 7.4 of the height.
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < columns; i++)
                for (int k = 0; k < rows; k++)
                    b.Dot(x + side * half * (0.22f + 0.3f * i), top + high * (k + 0.7f) / (rows + 0.4f), wide * 0.019f + 0.6f,
                        wide * 0.019f + 0.6f, Mix(Gold, Ink, 0.15f), 0.1f);
        foreach (int side in (int[])[-1, 1])
        {
            b.Broad(wood, frame, Load.Wet, 1, new(x + side * (half + frame * 0.3f), top - frame * 0.4f),
                new(x + side * (half + frame * 0.3f), foot + 2));
            Ring(b, x + side * wide * 0.11f, foot - high * 0.5f, wide * 0.05f);
        }
        b.Broad(wood, frame * 1.4f, Load.Wet, 1, new(x - half - frame, top - frame * 0.4f),
            new(x + half + frame, top - frame * 0.4f));
        b.Broad(Mix(wood, Ink, 0.4f), frame, Load.Wet, 1, new(x - half - frame, foot), new(x + half + frame, foot));
        Lock(b, x, foot - high * 0.4f, wide * 0.12f);
    }

    static void Ring(Brush b, float x, float y, float size)
    {
        b.Dot(x, y, size * 0.7f, size * 0.7f, Mix(Gold, Ink, 0.3f), 0.1f);
        using var line = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = size * 0.34f, Color = Gold,
            IsAntialias = true };
        // The centre lies 0.8 of the radius below the boss, so the ring's upper edge crosses it.
        b.Canvas.DrawCircle(x, y + size * 0.8f, size, line);
    }

    /// <summary>A long brass padlock across both leaves.</summary>
    static void Lock(Brush b, float x, float y, float size)
    {
        b.Line(Mix(Gold, Ink, 0.55f), size * 0.22f, 0.05f, 0.05f, new(x - size * 0.8f, y),
            new(x - size * 0.7f, y - size * 0.5f),
            new(x + size * 0.7f, y - size * 0.5f), new(x + size * 0.8f, y));
        // Painted after the shackle and begun slightly above its ends, so that they vanish into
        // the body.
        using var body = Box(x - size, y - size * 0.1f, x + size, y + size * 0.5f);
        b.Fill(body, Mix(Gold, Paper, 0.1f));
        b.Wash(body, Mix(Gold, Ink, 0.6f).Thin(0.5f), 0.8f);
        b.Dot(x + size * 0.5f, y + size * 0.2f, size * 0.12f, size * 0.18f, Ink, 0.05f);
    }
}
