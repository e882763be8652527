/*
 * Paints the obstacles of a maze around an origin at the middle of their foot, so that negative y
 * is up. MazePictures.Put sets this origin and clips what leaves the square. Parts are painted
 * from back to front, and Small fits in what is drawn at the larger measure of a scene.
 */
using Canglan.Stage.Painting;
using Canglan.Studio.Map;
using Canglan.Studio.Scenes;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Mazes;

/// <summary>What stands on a single cell and bars the way. Each thing is painted around the middle of its foot.</summary>
static class Things
{
    static readonly MountainStyle
        blue = new(new(104, 124, 130), new(156, 164, 158), new(206, 198, 178), 0.46f, 1, 0.17f),
        brown = new(new(104, 78, 58), new(156, 124, 92), new(204, 178, 142), 0.46f, 1, 0.17f);

    /// <summary>A crag, and stones that have fallen from it.</summary>
    public static void Crag(Brush b, bool isBrown = false)
    {
        // Mirrors the whole group: the tall lobe and the small one go to this side, the middle one
        // to the other. Their feet at -8, -3 and 3 put the small one in front.
        float side = b.Dice.Chance(0.5f) ? 1 : -1;
        var style = isBrown ? brown : blue;
        Lobe(side * b.Dice.Range(2, 12), -8, b.Dice.Range(42, 52), b.Dice.Range(70, 88));
        Lobe(side * b.Dice.Range(-26, -16), -3, b.Dice.Range(28, 38), b.Dice.Range(44, 60));
        Lobe(side * b.Dice.Range(16, 28), 3, b.Dice.Range(22, 30), b.Dice.Range(26, 44));

        void Lobe(float x, float foot, float halfWidth, float height) => new Lobe(b, x, foot, halfWidth, height, style).Paint();
    }

    /// <summary>Rock that somebody has propped up.</summary>
    public static void Shored(Brush b)
    {
        Crag(b, isBrown: true);
        foreach (float x in (float[])[-29, 29]) Timber(x - 4.5f, -44, x + 4.5f, 3);
        // The beam comes last and reaches 2 below the tops of the posts, so it covers their ends.
        Timber(-38, -52, 38, -42);

        void Timber(float left, float top, float right, float bottom)
        {
            using (var edge = Box(left - 1.5f, top - 1.5f, right + 1.5f, bottom + 1.5f)) b.Fill(edge, Ink.Thin(0.85f));
            using var wood = Box(left, top, right, bottom);
            b.Fill(wood, Mix(Ochre, Paper, 0.15f));
            b.Wash(wood, Wood.Thin(0.6f), 0.8f);
        }
    }

    /// <summary>
    /// Twice the width at half the scale gives the width asked for: 96 is drawn as 192 and comes
    /// out as 96. The offsets are halved as well.
    /// </summary>
    public static void Tent(Brush b, float width) =>
        Small(0.5f, _ => Props.Tent(b, b.Dice.Around(10), b.Dice.Around(6) - 6, width * 2, 1))(b);

    public static void Stores(Brush b)
    {
        // Three rows from back to front, as each sack may cover part of the earlier ones.
        foreach (var (x, foot) in ((float, float)[])
            [(-10, -26), (14, -28), (-22, -12), (4, -14), (26, -10), (-26, 0), (0, 1), (24, 2)])
            Props.Sack(b, x, foot, 20, b.Dice.Chance(0.7f) ? Ochre : Wood);
    }

    public static void Arms(Brush b)
    {
        for (int i = -3; i <= 3; i++)
        {
            // In C# the remainder keeps its sign, so the shafts end at -62 for even i, at -56 for
            // odd ones on the left and at -68 for odd ones on the right.
            b.Rule(Mix(Wood, Ochre, 0.4f), 3, i * 10, 0, i * 9 + 2, -62 - i % 2 * 6);
            b.Taper(Mix(Ink, Azurite, 0.3f), 6, 1, new(i * 9 + 2, -60 - i % 2 * 6), new(i * 9 + 2, -76 - i % 2 * 6));
        }
        foreach (float y in (float[])[-14, -40]) b.Rule(Mix(Wood, Ink, 0.4f), 5, -38, y, 38, y);
        foreach (int side in (int[])[-1, 1]) b.Rule(Mix(Wood, Ink, 0.4f), 6, side * 37, 2, side * 37, -50);
    }

    public static void Fire(Brush b) => Props.Brazier(b, 0, -2, 34);

    /// <summary>A thing as painted for a scene, made smaller.</summary>
    public static Action<Brush> Small(float scale, Action<Brush> paint) => b =>
    {
        // Scaling works from the origin, so the foot stays where it is; Restore keeps the scale
        // from whatever is painted next.
        b.Canvas.Save();
        b.Canvas.Scale(scale);
        paint(b);
        b.Canvas.Restore();
    };
}
