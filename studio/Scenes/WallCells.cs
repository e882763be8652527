/*
 * Draws a set of small square wall pictures and saves each as its own image. Paint walks the table
 * of names and painters, gives each painter a fresh bitmap and brush, then darkens the result,
 * adds paper grain and saves it. Painters work in a square of 72 units whatever the pixel size,
 * and most build their solid parts with Body, which gives them a common shadow and ink edge.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>What bars the way in each place: one square of a maze. It stands out from the dark, but behind everything one can
/// click.</summary>
static class WallCells
{
    /// <summary>
    /// The painters use literal coordinates up to about 72, so a new Side would not resize their
    /// drawings. Scale only changes the pixels: 72 * 2 gives 144 a side.
    /// </summary>
    const int Side = 72, Scale = 2; // sharp up to a desktop scale of 200 %

    static readonly SKColor Stone = Mix(Paper, Ink, 0.38f), Timber = Mix(Wood, Ochre, 0.45f);

    /// <summary>
    /// The name ends up in the saved name, as in wall-cave, and the position sets the number handed
    /// to the brush. Inserting or reordering entries therefore changes that number for the painters
    /// that move.
    /// </summary>
    static readonly (string Name, Action<Brush> Paint)[] All =
    [
        ("cave", Rock), ("courtyard", BrokenWall), ("shrine", Pillar), ("mine", PitProp), ("ruins", HouseFront),
            ("tomb", Gravestone),
        ("doors", Door), ("camp", Palisade),
    ];

    public static void Paint(string folder)
    {
        for (int i = 0; i < All.Length; i++)
        {
            using var cell = new SKBitmap(new SKImageInfo(Side * Scale, Side * Scale, SKColorType.Bgra8888,
                SKAlphaType.Premul));
            using (var canvas = new SKCanvas(cell))
            {
                canvas.Scale(Scale);
                All[i].Paint(new Brush(canvas, 480 + i));
                // SrcATop keeps the alpha already there, so the ink darkens painted parts only and
                // the space around the shape stays clear. It has to follow the painter.
                canvas.DrawColor(Ink.Thin(0.34f), SKBlendMode.SrcATop);
            }
            // The canvas is disposed by now, so drawing is finished before the grain works on the
            // bitmap.
            PaperGrain.Apply(cell);
            Pictures.Save(cell, folder, "wall-" + All[i].Name);
        }
    }

    static void Rock(Brush b)
    {
        // The two rear rocks come first and the low, wide one last, so it overlaps both. They span
        // 3 to 69, leaving room for the edge.
        foreach (var (x, top, half) in ((float, float, float)[])[(24, 22, 21), (50, 14, 19), (37, 34, 24)])
        {
            using var rock = Shape(new(x - half, 70), new(x - half * 0.8f, top + 24), new(x - half * 0.2f, top),
                new(x + half * 0.3f, top + 3),
                new(x + half * 0.85f, top + 28), new(x + half, 70));
            Body(b, rock, Stone);
            b.Inside(rock, () =>
            {
                // Three cracks fan out downwards, as each offset is multiplied by 0.5, 0.8 and
                // then 1.1. For half 24 and side 0.5 that is 6, 9.6 and 13.2 from the middle.
                foreach (float side in (float[])[-0.45f, 0.05f, 0.5f])
                    b.Line(Ink.Thin(0.55f), 1.8f, 0.2f, 0.7f, new(x + side * half * 0.5f, top + 5),
                        new(x + side * half * 0.8f, top + 19),
                        new(x + side * half * 1.1f, top + 30 + b.Dice.Around(9)));
            });
        }
    }

    static void BrokenWall(Brush b)
    {
        using var wall = Path([new(1, 71), new(1, 20), new(26, 20), new(30, 27), new(37, 29), new(39, 38), new(50, 41),
            new(53, 33), new(60, 35),
            new(64, 47), new(71, 50), new(71, 71)]);
        Body(b, wall, Mix(Paper, Ochre, 0.12f));
        b.Inside(wall, () =>
        {
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 4; i++)
                {
                    // Odd rows shift 5 to the left, about half a brick, so the joints don't line
                    // up. A step of 11 for bricks 10 wide leaves a gap of 1; the clip cuts bricks
                    // at the broken edge.
                    float x = 30 + i * 11 - row % 2 * 5, y = 46 + row * 7;
                    using var brick = Box(x, y, x + 10, y + 6);
                    b.Fill(brick, Mix(Mix(Ochre, Cinnabar, 0.25f), Ink, 0.25f).Thin(0.75f));
                }
        });
        using var coping = Box(0, 10, 27, 20);
        b.Fill(coping, Mix(Azurite, Paper, 0.2f));
        for (int i = 0; i < 5; i++)
        {
            b.Rule(Ink.Thin(0.7f), 1.2f, 3 + i * 6, 11, 3 + i * 6, 19);
            b.Dot(3 + i * 6, 21, 2.6f, 2.4f, Mix(Azurite, Paper, 0.1f), 0.1f);
        }
    }

    static void Pillar(Brush b)
    {
        // The shaft runs from 12 to 58 so that its ends vanish under the capital, down to 13, and
        // the drum, up from 55. Both must be painted after it.
        using (var shaft = Box(17, 12, 55, 58)) Body(b, shaft, Mix(Cinnabar, Paper, 0.08f));
        b.Broad(Paper.Thin(0.5f), 6, Load.Dry, 1, new(25, 13), new(25, 57));
        foreach (var (y, size) in ((float, float)[])[(24, 5), (44, 7)])
            b.Dot(43, y, size * 0.6f, size, Mix(Timber, Paper, 0.3f), 0.4f);
        using (var capital = Path([new(8, 2), new(64, 2), new(56, 13), new(16, 13)])) Body(b, capital,
            Mix(Malachite, Paper, 0.15f));
        using var drum = Shape(new(9, 69), new(7, 61), new(15, 55), new(57, 55), new(65, 61), new(63, 69));
        Body(b, drum, Mix(Stone, Paper, 0.3f));
    }

    static void PitProp(Brush b)
    {
        using (var rock = Shape(new(4, 70), new(3, 26), new(16, 8), new(50, 6), new(68, 24), new(69, 70))) Body(b, rock,
            Mix(Stone, Wood, 0.4f));
        // The cracks keep to x 18 to 54, the gap between the posts, which would hide them
        // elsewhere.
        for (int i = 0; i < 7; i++)
            b.Line(Ink.Thin(0.55f), 1.6f, 0.3f, 0.6f, new(b.Dice.Range(20, 52), b.Dice.Range(22, 40)),
                new(b.Dice.Range(18, 54), b.Dice.Range(44, 66)));
        foreach (var (x, y) in ((float, float)[])[(30, 38), (42, 54), (36, 60)]) b.Dot(x, y, 2.4f, 1.8f,
            Mix(Gold, White, 0.35f), 0.4f);
        foreach (float x in (float[])[6, 54])
            using (var post = Box(x, 18, x + 12, 71)) Body(b, post, Timber);
        // Overlaps the post tops by 2 and comes after them, so it seems to rest on them.
        using var beam = Box(1, 7, 71, 20);
        Body(b, beam, Mix(Timber, Paper, 0.1f));
        b.Rule(Mix(Timber, Ink, 0.6f), 1.2f, 6, 12, 50, 13);
    }

    static void HouseFront(Brush b)
    {
        b.Canvas.Save();
        // Shrinks a house made for a bigger sheet: its x of 120 becomes 36, the middle of the
        // cell, and its ground 232 becomes 69.6. Save and Restore keep this scale to the house
        // alone.
        b.Canvas.Scale(0.3f);
        Houses.House(b, 120, 232, 92, 118, 3);
        b.Canvas.Restore();
    }

    static void Gravestone(Brush b)
    {
        using (var slab = Path(Curve([new(15, 62), new(15, 20), new(22, 8), new(36, 4), new(50, 8), new(57, 20), new(57, 62)],
            step: 2)))
            Body(b, slab, Mix(Paper, Mix(Ink, Malachite, 0.3f), 0.3f));
        Writing.Draw(b.Canvas, "墓", 36, 46, 32, Ink.Thin(0.8f));
        // Covers the slab's lower end from 58 to 62, so the stone seems set into its foot. The
        // grass then goes over both.
        using (var foot = Box(7, 58, 65, 70)) Body(b, foot, Stone);
        for (int i = 0; i < 3; i++) Plants.Grass(b, 10 + i * 26, 70, 12, 0.9f);
    }

    static void Door(Brush b) => Gates.Closed(b, 36, 67, 52, 58, Cinnabar);

    static void Palisade(Brush b)
    {
        for (int i = 0; i < 5; i++)
        {
            // Five stakes, 13.2 wide and 14.2 apart, start at 1 and end at 71, filling the cell
            // with gaps of 1. The dice vary the height of the tips.
            float x = 1 + i * 14.2f, top = 6 + b.Dice.Range(0, 7);
            using var stake = Path([new(x, 71), new(x, top + 12), new(x + 6.6f, top), new(x + 13.2f, top + 12),
                new(x + 13.2f, 71)]);
            Body(b, stake, Mix(Timber, Paper, b.Dice.Next() * 0.2f));
            b.Rule(Mix(Timber, Ink, 0.6f).Thin(0.7f), 1.1f, x + 5, top + 16, x + 5 + b.Dice.Around(1), 66);
        }
        foreach (float y in (float[])[30, 56])
        {
            // A dark stroke of 6 under a light one of 3 on the same line leaves a dark rim of 1.5
            // above and below.
            b.Rule(Mix(Ochre, Ink, 0.5f), 6, 0, y, 72, y + 1);
            b.Rule(Mix(Ochre, Paper, 0.25f), 3, 0, y, 72, y + 1);
        }
    }

    /// A solid thing: its colour, a shadow on the right, an inked edge.
    static void Body(Brush b, SKPath shape, SKColor color)
    {
        var bounds = shape.Bounds;
        b.Fill(shape, color);
        b.Wash(shape, Mix(color, Ink, 0.6f).Thin(0.5f), 0.95f);
        // The stroke follows the right edge, and the clip keeps just the part inside the shape. It
        // runs 6 past the bottom so the shadow doesn't end early.
        b.Inside(shape, () => b.Broad(Ink.Thin(0.36f), bounds.Width * 0.5f, Load.Half, 1, new(bounds.Right, bounds.Top),
            new(bounds.Right, bounds.Bottom + 6)));
        using var edge = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 2, Color = Ink, IsAntialias = true };
        // Drawn outside the clip, so the line of 2 reaches 1 beyond the outline; shapes need that
        // margin to the cell's border. Details meant to show go after Body, whose fill would cover
        // them.
        b.Canvas.DrawPath(shape, edge);
    }
}
