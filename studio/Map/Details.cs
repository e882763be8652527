/*
 * Paints small scenery with one shared brush, whose dice vary every shape. A method gathers its
 * strokes in a path and fills them at the end, with washes below ink. Mist and Waves ask the
 * terrain about their place, and Waves has Ripple trace each line step by step along the bank.
 * Dune and Slope shape their crests with Bump. Reeds and Boat take a brush of their own and need
 * no terrain.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>The small things of the open land and the water.</summary>
sealed class Details(Brush b, Terrain terrain)
{
    static readonly SKColor Grassy = new(92, 98, 74), Reed = new(98, 104, 66), Sand = new(186, 132, 78),
        Earth = new(160, 152, 122);

    public void Grass(float x, float y, float size)
    {
        var ink = new SKPathBuilder();
        // The count runs down from 4 to 6 and also spaces the blades, 2.4 apart to the right of x.
        // One fill for the whole tuft keeps crossing blades from darkening each other.
        for (int i = 4 + b.Dice.Pick(3); i > 0; i--)
            ink.Stroke(x + i * 2.4f, y, x + i * 2.4f + b.Dice.Around(4), y - size * b.Dice.Range(0.5f, 1), 1.3f, b.Dice, 0.08f,
                1, 0.1f);
        b.Fill(ink, Grassy.Thin(0.42f));
    }

    public static void Reeds(Brush b, float x, float y, float size, int blades = 8)
    {
        var ink = new SKPathBuilder();
        for (int i = 0; i < blades; i++)
            ink.Stroke(x + b.Dice.Around(9), y, x + b.Dice.Around(13), y - size * b.Dice.Range(0.5f, 1.1f), 1.3f, b.Dice, 0.1f,
                1, 0);
        b.Fill(ink, Reed.Thin(0.75f));
    }

    public void Mist(float x, float y, float size)
    {
        var here = terrain.At(x, y);
        // Snow is mixed in last, so where the land is both desert and snow the snow tint prevails.
        var mist = Mix(Mix(new(240, 233, 215), new(238, 214, 172), here.Desert), new(240, 241, 238), here.Snow);
        for (int i = 0; i < 4; i++)
            b.Glow(x + b.Dice.Around(size * 0.8f), y + b.Dice.Around(9), size * b.Dice.Range(0.6f, 1.2f),
                size * b.Dice.Range(0.1f, 0.19f),
                mist.Thin(0.66f));
    }

    /// <summary>Fine lines that follow the bank near the shore and lie level far out.</summary>
    public void Waves(float x, float y, float length, SKColor color)
    {
        float shore = terrain.Shore(x, y);
        // Shore is negative on the water. Closer than 7 to the bank there is no room for a line.
        if (shore > -7) return;
        var ink = new SKPathBuilder();
        for (int lines = shore < -60 ? 1 + b.Dice.Pick(3) : 1; lines > 0; lines--)
        {
            var line = Ripple(x + b.Dice.Around(10), y + lines * 6, length);
            // A ripple that met the bank after fewer than three steps would be a mere stub and is
            // dropped.
            if (line.Count > 3) ink.Stroke([.. line], 1.5f, b.Dice, 0.1f, 0);
        }
        b.Fill(ink, color);
    }

    List<SKPoint> Ripple(float x, float y, float length)
    {
        const int Steps = 8;
        const float Near = 130; // this far out the water forgets its bank
        List<SKPoint> line = [new(x, y)];
        var last = new SKPoint(1, 0);
        for (int i = 0; i < Steps && terrain.Shore(x, y) < -5; i++)
        {
            // The differences over 16 pixels point away from the water, and the flow is taken at
            // right angles to them.
            float dx = terrain.Shore(x + 8, y) - terrain.Shore(x - 8, y), dy = terrain.Shore(x, y + 8) - terrain.Shore(x, y - 8);
            // Near is 1 at the bank and 0 from 130 out; at a shore of -65 it is 0.5, half bank and
            // half level line.
            float near = Math.Clamp(1 + terrain.Shore(x, y) / Near, 0, 1);
            // The small 0.01 keeps the length above zero for the division below. The 0.001 gives a
            // sign even when dy is 0; otherwise an upright bank would lose its dx and the line
            // would not follow it.
            var flow = new SKPoint(MathF.Abs(dy) * near + 6 * (1 - near) + 0.01f,
                -dx * MathF.Sign(dy + 0.001f) * near + MathF.Sin(i * 1.7f + x) * 1.5f);
            if (flow.X * last.X + flow.Y * last.Y < 0) flow = new(-flow.X, -flow.Y); // never turns back
            last = flow;
            // Dividing by the flow's own length makes each step length / 8 long, however steep the
            // shore values are.
            x += flow.X * length / Steps / flow.Length;
            y += flow.Y * length / Steps / flow.Length;
            line.Add(new(x, y));
        }
        return line;
    }

    /// <summary>A long crest, steep on the lee side.</summary>
    public void Dune(float x, float y, float length)
    {
        const int Last = 14;
        SKPathBuilder ink = new(), shade = new();
        var line = new SKPoint[Last + 1];
        // The peak lies at or right of the middle, which makes the right flank the shorter and
        // steeper one.
        float rise = length * b.Dice.Range(0.14f, 0.24f), peak = b.Dice.Range(0.5f, 0.68f), phase = b.Dice.Next() * 6;
        for (int i = 0; i <= Last; i++)
        {
            float t = i / (float)Last;
            line[i] = new(x + (t - 0.5f) * length * 2, y - rise * Curves.Ease(Bump(t, peak)) + MathF.Sin(t * 9 + phase) * 1.5f);
        }
        // The shade starts at the sample at or before the peak: 0.6 * 14 = 8.4 gives point 8.
        int top = (int)(peak * Last);
        shade.MoveTo(line[top]);
        foreach (var point in line[top..]) shade.LineTo(point);
        shade.QuadTo(line[top].X + length * 0.2f, y + rise * 0.5f, line[top].X, line[top].Y);
        shade.Close();
        // The shade fades to nothing below the foot, so its lower curve leaves no edge on the
        // sand.
        b.FillDown(shade, y - rise, y + rise * 0.3f, (0, Sand.Thin(0.42f)), (1, Sand.Thin(0)));
        ink.Stroke(line, 2, b.Dice, 0.05f, 0);
        b.Fill(ink, new SKColor(150, 98, 54).Thin(0.55f));
    }

    /// <summary>A low bank: one long thin line, with a little wash running out below it.</summary>
    public void Slope(float x, float y, float length)
    {
        SKPathBuilder ink = new(), wash = new();
        var line = new SKPoint[9];
        float rise = length * b.Dice.Range(0.06f, 0.14f), peak = b.Dice.Range(0.25f, 0.7f);
        for (int i = 0; i < line.Length; i++)
        {
            float t = i / 8f;
            line[i] = new(x + (t - 0.5f) * length * 2, y - rise * MathF.Sin(Bump(t, peak) * MathF.PI / 2) + b.Dice.Around(1.2f));
        }
        wash.MoveTo(line[0]);
        foreach (var point in line) wash.LineTo(point);
        wash.QuadTo(x, y + rise * 2.2f, line[0].X, line[0].Y);
        wash.Close();
        b.FillDown(wash, y - rise, y + rise, (0, Earth.Thin(0.3f)), (1, Earth.Thin(0)));
        // Points 1 to 6 of the nine are inked; the ends stay open and run out into the wash.
        ink.Stroke(line.AsSpan(1, 6), 1.9f, b.Dice, 0.1f, 0);
        for (int i = 0; i < 7; i++)
        {
            // Picks among points 2 to 5, so the short strokes hang below the inked part of the
            // bank.
            var point = line[2 + b.Dice.Pick(4)];
            float px = point.X + b.Dice.Around(20), py = point.Y + b.Dice.Range(2, 7);
            ink.Stroke(px, py, px + b.Dice.Range(12, 30), py + b.Dice.Range(1, 5), 1, b.Dice, 0.05f, 0.3f, 0);
        }
        b.Fill(ink, new SKColor(96, 88, 66).Thin(0.5f));
    }

    /// <summary>
    /// Rises straight from 0 to 1 at the peak and falls back to 0 at t = 1. With peak 0.6, both 0.3
    /// and 0.8 give 0.5. The peak must lie between 0 and 1, both excluded, or a division by zero
    /// can occur.
    /// </summary>
    static float Bump(float t, float peak) => t < peak ? t / peak : (1 - t) / (1 - peak);

    /// <summary>Egrets in a loose slanting line.</summary>
    public void Birds(float x, float y)
    {
        float heading = b.Dice.Chance(0.5f) ? 1 : -1;
        int count = 3 + b.Dice.Pick(4);
        // The first bird flies at x, y; each later one is set back against the heading and lower
        // by its number times a fresh gap.
        for (int i = 0; i < count; i++)
            Creatures.Flying(b, x - heading * i * b.Dice.Range(19, 26), y + i * b.Dice.Range(6, 12), b.Dice.Range(9, 12),
                heading, Creatures.Egret);
    }

    public static void Boat(Brush b, float x, float y, bool hasSail = true)
    {
        SKPathBuilder hull = new(), sail = new(), ink = new();
        hull.MoveTo(x - 20, y - 4);
        hull.QuadTo(x, y + 8, x + 21, y - 5);
        hull.QuadTo(x, y + 1, x - 20, y - 4);
        hull.Close();
        if (hasSail)
        {
            sail.MoveTo(x - 1, y - 38);
            sail.QuadTo(x + 16, y - 22, x + 13, y - 5);
            sail.LineTo(x - 2, y - 4);
            sail.Close();
            for (int i = 0; i < 5; i++) ink.Stroke(x - 1, y - 9 - i * 6, x + 12 - i * 1.6f, y - 9 - i * 6, 0.9f, b.Dice, 0, 1, 1);
            ink.Stroke(x - 2, y, x - 2, y - 41, 1.6f, b.Dice, 0, 1, 0.7f);
        }
        ink.Stroke(x - 24, y + 7, x + 26, y + 7, 1.2f, b.Dice, 0.02f);
        // The hull is filled after the sail and covers its foot. Without a sail this path is
        // empty.
        b.Fill(sail, new(232, 212, 172));
        b.Fill(hull, new(92, 68, 50));
        b.Fill(ink, Ink.Thin(0.75f));
    }
}
