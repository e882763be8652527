/*
 * Lists the large pictures and writes them to a folder, with helpers for sun, birds, ground and
 * broken edges that the scenes can share. The tables pair a name with a function, so nothing is
 * painted until Paint walks through them. For each entry it calls the function, finishes the
 * picture and saves it before going on to the next; the views and streets follow into the same
 * folder.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>Every large picture by name. The lower third stays calm: fighters and text stand there.</summary>
static partial class Backgrounds
{
    static readonly (string Name, Func<Picture> Paint)[] All =
    [
        ("title", Title), ("town-day", () => Town(false)), ("town-night", () => Town(true)),
        ("village-day", Village),
        ("tavern", () => Tavern(false)), ("tavern-night", () => Tavern(true)),
        ("prison", Prison), ("academy", Academy), ("arena", Arena), ("camp", Camp),
        ("wilderness", Wilderness), ("forest", Forest), ("pass", Pass), ("ridge", Ridge), ("meadow", Meadow),
        ("cave", Cave), ("sect-gate", SectGate),
        ("new-life", NewLife), ("loading-plum", Plum), ("loading-bamboo", Bamboo), ("loading-boat", Boat),
        ("loading-lotus", Lotus), ("loading-cranes", Cranes),
    ];

    /// These are seen around the edge of a maze, so that a little less will do.
    static readonly (string Name, Func<Picture> Paint)[] Mazes =
    [
        ("courtyard", Courtyard), ("shrine", Shrine), ("mine", Mine), ("ruins", Ruins), ("tomb", Tomb), ("doors", Doors),
    ];

    public static void Paint(string folder)
    {
        foreach (var (name, paint) in All) Save(name, paint, 88);
        foreach (var (name, paint) in Mazes) Save("maze-" + name, paint, 80);
        Views.Paint(folder);
        Views.PaintStreets(folder);

        void Save(string name, Func<Picture> paint, int quality)
        {
            // The finished picture is released at the end of each Save, so large pictures don't
            // pile up in memory.
            using var picture = paint().Finish();
            Pictures.Save(picture, folder, name, quality);
        }
    }

    public static readonly SKColor Candle = new(0xFF, 0xB8, 0x5A);

    static readonly SKColor Moonlight = new(0xE8, 0xEC, 0xE4);

    public static void Night(Picture picture)
    {
        picture.Air = (new(0x56, 0x6C, 0x8C), new(0x92, 0x9E, 0xAE));
        picture.Contrast = 1.9f;
    }

    public static void Sun(Brush b, float x, float y, float radius, float strength = 0.8f)
    {
        using var disc = b.Blot(x, y, radius, radius, 0.012f, 14);
        b.Wash(disc, Cinnabar.Thin(strength), 0.35f);
    }

    /// <summary>Bare ground: a thin wash and a few long dry strokes.</summary>
    public static void Ground(Brush b, float horizon, SKColor color, float strength = 0.3f)
    {
        color = Mix(color, Ink, 0.16f);
        using (var ground = Box(-10, horizon, 1930, 1090)) b.Wash(ground, color.Thin(strength), 0.8f, 14);
        for (int i = 0; i < 30; i++)
        {
            // Squaring t crowds the strokes near the horizon and spreads them out towards the
            // viewer, where they also get wider. With horizon 600, t 0.5 gives y 735 and width 31,
            // and t 1 gives y 1080 and width 54.
            float t = b.Dice.Next(), y = horizon + 20 + t * t * (1060 - horizon), x = b.Dice.Range(-300, 1700);
            float length = b.Dice.Range(250, 800);
            b.Broad(Mix(color, Ink, 0.5f).Thin(b.Dice.Range(0.07f, 0.2f)), 8 + 46 * t, Load.Dry, 0.8f, new(x, y),
                new(x + length / 2, y + b.Dice.Around(10)), new(x + length, y + b.Dice.Around(8)));
        }
    }

    public static void Birds(Brush b, float x, float y, int count, float size, float strength = 0.7f)
    {
        for (int i = 0; i < count; i++)
        {
            float bx = x + i * size * 2.4f + b.Dice.Around(size);
            // y grows downwards, so the bird nearest to 0.4 * count flies highest and the others
            // fall back on both sides: of 10, number 4 leads, number 0 is 3.6 sizes lower and
            // number 9 is 4.5, before the dice.
            float by = y + MathF.Abs(i - count * 0.4f) * size * 0.9f + b.Dice.Around(size * 0.5f);
            float s = size * b.Dice.Range(0.8f, 1.1f);
            b.Line(Ink.Thin(strength), size * 0.16f + 0.8f, 0.5f, 0.5f, new(bx - s, by - s * 0.2f),
                new(bx - s * 0.45f, by - s * 0.35f), new(bx, by), new(bx + s * 0.5f, by - s * 0.45f),
                new(bx + s, by - s * 0.15f));
        }
    }

    /// <summary>A line through the points that has crumbled.</summary>
    static SKPoint[] Rough(SKPoint[] points, float depth)
    {
        var line = new List<SKPoint>();
        for (int i = 1; i < points.Length; i++)
        {
            // About one point every 8 units, and at least two to a stretch: 100 units give 12
            // steps.
            int steps = Math.Max(2, (int)(SKPoint.Distance(points[i - 1], points[i]) / 8));
            for (int k = 0; k < steps; k++)
            {
                var at = Between(points[i - 1], points[i], k / (float)steps);
                // The shift comes from the place, not from the dice; swapping x and y gives the
                // two directions values of their own.
                line.Add(new(at.X + (Cloud.At(at.X * 5, at.Y * 5) - 0.5f) * depth,
                    at.Y + (Cloud.At(at.Y * 5, at.X * 5) - 0.5f) * depth));
            }
        }
        // The steps stop short of each stretch's end, so the last point is added here, unshifted.
        // It takes at least one point: points[^1] fails on an empty array.
        return [.. line, points[^1]];
    }
}
