/*
 * Paints an underground passage that ends at a stone door, with guards, an epitaph and two lamps,
 * and returns it as a Picture still in separate sheets. Tomb paints three sheets from back to
 * front: the shell of the passage, then the door, far guards and slab, then the near guards and
 * lamps. The shell is built on one Perspective, so that back wall, side walls, floor and vault
 * meet at distance 1000, while the figures are placed directly in sheet pixels. Lamp glows are
 * only listed here; Picture.Finish adds them after the sheets have been tinted.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// A great grave without a name.
static partial class Backgrounds
{
    /// <summary>
    /// Colour of the glow around the lamps, not of the flame itself. Finish lays it on in Screen
    /// mode, which can only brighten.
    /// </summary>
    static readonly SKColor GraveLight = new(0xB4, 0xE4, 0xC4);

    /// <summary>A grave with guards of stone. The epitaph says that there is nothing to be had.</summary>
    static Picture Tomb()
    {
        // Contrast darkens middle tones and spares light ones: in Darken 120 becomes 108 while 240
        // stays 240. Each sheet's Brush is seeded from 451 and the count of sheets before it, so
        // inserting a sheet reseeds the later ones.
        var picture = new Picture(451) { Air = (new(0x7C, 0x88, 0x84), new(0xBC, 0xC0, 0xB0)), Contrast = 1.15f };
        // At distance 1000 the scale is 1, so the back wall runs from 960 - 620 = 340 to 1580 and
        // meets the floor at 560 + 210 = 770. The plain numbers below depend on these three
        // values.
        var passage = new Perspective(560, 210, 620);
        SKColor stone = Mix(Paper, Ink, 0.28f);
        picture.Paint(b =>
        {
            b.Fill(Box(-10, -10, 1930, 1090), stone);
            Courses(b, 340, 50, 1580, 770, 58);
            // Depth 400 + 600 = 1000 brings both side walls up to the back wall. They stand 560
            // high although the vault springs at 400; the vault covers what is too much.
            foreach (bool left in (bool[])[true, false])
                passage.Side(b, left, 400, 600, () =>
                {
                    using (var wall = Box(0, -560, 600, 0)) b.Fill(wall, Mix(stone, Ink, 0.18f));
                    Courses(b, 0, -560, 600, 0, 56);
                });
            // The near edge at 380 falls at 560 + 210 * 1000 / 380 = 1113, below the sheet's 1080,
            // so the floor shows no front edge.
            using (var floor = Path([passage.At(-620, 0, 1000), passage.At(620, 0, 1000), passage.At(620, 0, 380),
                passage.At(-620, 0, 380)]))
            {
                b.Fill(floor, Mix(Mix(Paper, Ochre, 0.25f), Ink, 0.22f));
                // The fade begins at 770, where the floor meets the back wall, so it must move if
                // the perspective does.
                b.Wash(floor, Ink.Thin(0.4f), 0.6f, fade: (770, 860));
            }
            passage.Floor(b, Ink, 1000, 0.7f, 4, true);
            // Has to come last on this sheet: it hides the side walls above 400 and the back wall
            // above the arch, whose crown is at 130 there.
            Vault(b, passage);
        }, 1.2f);
        picture.Paint(b =>
        {
            // Foot 770 sets the door against the back wall. Foot 812 puts the guard and the slab
            // on the floor before it, at distance 210 * 1000 / (812 - 560) = 833.
            StoneDoor(b, 960, 770, 330, 440);
            Guardian(b, 640, 812, 350, 0.8f);
            Epitaph(b, 1284, 812, 136, 320);
        }, 1.2f);
        picture.Paint(b =>
        {
            foreach (float side in (float[])[-1, 1]) Guardian(b, 960 + side * 790, 1000, 720, 1);
            foreach (float x in (float[])[500, 1500]) GraveLamp(b, x, 900, 190);
        }, 1.3f);
        // The same x values as the lamps above; move both together. Height 690 is 900 - 190 - 20,
        // inside the flame. A wide faint glow lights the air and a small strong one the lamp.
        foreach (float x in (float[])[500, 1500])
        {
            picture.Lights.Add((x, 690, 300, GraveLight.Thin(0.42f)));
            picture.Lights.Add((x, 690, 60, GraveLight.Thin(0.8f)));
        }
        return picture;
    }

    /// <summary>Hewn stones, row upon row.</summary>
    static void Courses(Brush b, float left, float top, float right, float bottom, float high)
    {
        // Stones are twice as long as they are high, and odd rows start one height further left,
        // so the upright joints are staggered. high must be above zero, or the loops would not
        // advance.
        int row = 0;
        // The 1 taken off the bottom skips a row that would be a mere sliver. A cut last row is
        // kept: from 50 to 770 in steps of 58 gives 13 rows, the last one 24 high.
        for (float y = top; y < bottom - 1; y += high, row++)
            for (float x = left - row % 2 * high; x < right; x += high * 2)
            {
                // Trims stones to the wall. With left 340 and high 58, an odd row starts at 282
                // and its first stone shows from 340 to 398, half its length.
                float from = MathF.Max(x, left), to = MathF.Min(x + high * 2, right), foot = MathF.Min(y + high, bottom);
                using (var block = Box(from + 2, y + 2, to - 2, foot - 2)) b.Wash(block, Ink.Thin(b.Dice.Range(0.04f, 0.3f)),
                    0.9f, 1);
                // Each stone draws just its lower and right joint; the neighbours supply the other
                // two, so no joint is inked twice.
                b.Line(Ink.Thin(0.6f), 3, 0.1f, 0.2f, new(from, foot), new((from + to) / 2, foot + b.Dice.Around(2)),
                    new(to, foot));
                b.Line(Ink.Thin(0.5f), 2.5f, 0.1f, 0.2f, new(to, y), new(to + b.Dice.Around(2), (y + foot) / 2), new(to, foot));
            }
    }

    /// <summary>A barrel vault: ring after ring of wedge stones.</summary>
    static void Vault(Brush b, Perspective passage)
    {
        // Half an ellipse over the passage: turn 0 is the left wall at height 400, a half of pi
        // the crown at 640, pi the right wall.
        SKPoint At(float turn, float z) => passage.At(-MathF.Cos(turn) * 620, 400 + MathF.Sin(turn) * 240, z);
        // Far to near, so nearer rings overlap farther ones. Each distance is about 0.85 of the
        // one before, which makes the rings grow by an even factor on the sheet.
        float[] rings = [1000, 860, 740, 630, 540, 460, 390, 330];
        for (int k = 1; k < rings.Length; k++)
            for (int i = 0; i < 13; i++)
            {
                float from = MathF.PI * i / 13, to = MathF.PI * (i + 1) / 13;
                using var wedge = Path([At(from, rings[k - 1]), At(to, rings[k - 1]), At(to, rings[k]), At(from, rings[k])]);
                // The sine adds ink towards the crown, from 0.5 at the walls to nearly 0.62,
                // before the random part that sets the stones apart.
                b.Fill(wedge, Mix(Mix(Paper, Azurite, 0.2f), Ink, 0.5f + 0.12f * MathF.Sin(from) + b.Dice.Around(0.06f)));
                b.Line(Ink.Thin(0.7f), 3, 0.1f, 0.1f, At(from, rings[k - 1]), At(from, rings[k]));
                b.Line(Ink.Thin(0.7f), 3, 0.1f, 0.1f, At(from, rings[k]), At(to, rings[k]));
            }
    }

    /// <summary>
    /// x is the middle of the door and foot its threshold. Frame, leaves, fittings and lintel are
    /// painted in that order, each over the one before.
    /// </summary>
    static void StoneDoor(Brush b, float x, float foot, float wide, float high)
    {
        SKColor stone = Mix(Paper, Ink, 0.36f);
        using (var frame = Box(x - wide * 0.64f, foot - high * 1.14f, x + wide * 0.64f, foot))
        {
            b.Fill(frame, Mix(Paper, Ink, 0.2f));
            b.Wash(frame, Ink.Thin(0.3f), 0.9f);
        }
        using (var door = Box(x - wide / 2, foot - high, x + wide / 2, foot))
        {
            b.Fill(door, stone);
            b.Wash(door, Mix(Ink, Azurite, 0.3f).Thin(0.55f), 0.9f);
        }
        b.Rule(Ink, 6, x, foot - high, x, foot);
        foreach (int side in (int[])[-1, 1])
        {
            b.Rule(Ink.Thin(0.85f), 5, x + side * wide / 2, foot - high, x + side * wide / 2, foot);
            b.Rule(Ink.Thin(0.6f), 4, x + side * wide * 0.64f, foot - high * 1.14f, x + side * wide * 0.64f, foot);
            // Studs stand at 0.1, 0.24 and 0.38 of the width from the middle, inside the leaf's
            // edge at 0.5, and from 0.1 to 0.9 of the height.
            for (int row = 0; row < 6; row++)
                for (int i = 0; i < 3; i++)
                    b.Dot(x + side * wide * (0.1f + 0.14f * i), foot - high * (0.1f + 0.16f * row), 8, 8, Mix(Paper, Ink, 0.2f),
                        0.1f);
            // The beast and its ring are sized in pixels, not in shares of the door, so they keep
            // their size when wide and high change.
            float ring = x + side * wide * 0.17f, y = foot - high * 0.5f; // a beast with a ring in its mouth
            SKColor bronze = Mix(Mix(Gold, Malachite, 0.4f), Ink, 0.4f);
            b.Dot(ring, y, 32, 26, bronze, 0.1f);
            b.Dot(ring, y + 14, 20, 14, bronze, 0.1f);
            foreach (int eye in (int[])[-1, 1])
            {
                b.Line(Ink, 6, 0.2f, 0.5f, new(ring + eye * 5, y - 4), new(ring + eye * 15, y - 8),
                    new(ring + eye * 26, y - 16));
                b.Dot(ring + eye * 13, y - 1, 4, 3.4f, Mix(Gold, Paper, 0.4f));
                b.Line(bronze, 9, 0.2f, 0.8f, new(ring + eye * 22, y - 16), new(ring + eye * 36, y - 26),
                    new(ring + eye * 30, y - 42));
            }
            using var iron = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 8, Color = Mix(Gold, Ink, 0.25f),
                IsAntialias = true };
            // The ring's top is at y + 34 - 26 = y + 8, within the jaw, so it seems to hang from
            // it. It is drawn after the studs and lies over them.
            b.Canvas.DrawCircle(ring, y + 34, 26, iron);
        }
        b.Rule(Ink.Thin(0.85f), 6, x - wide / 2, foot - high, x + wide / 2, foot - high);
        // Reaches from 1.12 to 1.2 of the height, so it overlaps the frame's top at 1.14 and must
        // be painted after it.
        using var lintel = Box(x - wide * 0.76f, foot - high * 1.2f, x + wide * 0.76f, foot - high * 1.12f);
        b.Fill(lintel, Mix(Paper, Ink, 0.34f));
        b.Wash(lintel, Ink.Thin(0.4f), 0.9f);
        b.Rule(Ink.Thin(0.8f), 5, x - wide * 0.76f, foot - high * 1.12f, x + wide * 0.76f, foot - high * 1.12f);
    }

    /// <summary>An official of stone who has leaned on his sword for a long time.</summary>
    public static void Guardian(Brush b, float x, float foot, float high, float strength)
    {
        // The whole figure is measured in shares of its height: up 0 is the ground, up 1 the top
        // of the cap. One drawing thus serves guards 350 and 720 high.
        SKPoint At(float across, float up) => new(x + across * high, foot - up * high);
        SKColor stone = Mix(Paper, Ink, 0.3f), shade = Mix(Ink, Azurite, 0.25f);
        using (var plinth = Path([At(-0.2f, 0.09f), At(0.2f, 0.09f), At(0.22f, 0), At(-0.22f, 0)]))
        {
            b.Fill(plinth, Mix(stone, Ink, 0.25f));
            b.Wash(plinth, Ink.Thin(0.4f), 0.9f);
        }
        SKPoint[] outline = [At(-0.16f, 0.09f), At(-0.15f, 0.36f), At(-0.2f, 0.46f), At(-0.165f, 0.66f), At(-0.13f, 0.735f),
            At(-0.05f, 0.765f), At(0.05f, 0.765f), At(0.13f, 0.735f), At(0.165f, 0.66f), At(0.2f, 0.46f), At(0.15f, 0.36f),
                At(0.16f, 0.09f)];
        // Chisel fills each part with solid stone, so order is depth: robe, sleeves, sword, head,
        // cap. strength thins the shading and lines but not the stone, and a faint guard still
        // hides what is behind him.
        using (var robe = Shape(outline)) Chisel(robe);
        for (int i = -3; i <= 3; i++)
            b.Line(shade.Thin(0.6f * strength), high * 0.008f, 0.1f, 0.3f, At(i * 0.026f, 0.4f), At(i * 0.036f, 0.24f),
                At(i * 0.042f, 0.11f));
        foreach (int side in (int[])[-1, 1]) // wide sleeves meet at the hilt
        {
            using (var sleeve = Shape(At(side * 0.15f, 0.68f), At(side * 0.2f, 0.5f), At(side * 0.13f, 0.36f),
                At(side * 0.05f, 0.4f),
                At(side * 0.015f, 0.5f), At(side * 0.08f, 0.56f))) Chisel(sleeve);
            b.Line(shade.Thin(0.8f * strength), high * 0.009f, 0.2f, 0.4f, At(side * 0.02f, 0.51f), At(side * 0.09f, 0.56f),
                At(side * 0.12f, 0.65f));
            b.Line(shade.Thin(0.7f * strength), high * 0.008f, 0.2f, 0.4f, At(side * 0.14f, 0.38f), At(side * 0.15f, 0.48f),
                At(side * 0.13f, 0.58f));
        }
        // The blade ends at 0.1, just above the plinth's top at 0.09, so the sword rests on it.
        b.Taper(Mix(stone, Ink, 0.35f), high * 0.034f, high * 0.022f, At(0, 0.47f), At(0, 0.3f), At(0, 0.1f));
        b.Taper(Mix(stone, Ink, 0.45f), high * 0.03f, high * 0.03f, At(-0.055f, 0.465f), At(0, 0.465f), At(0.055f, 0.465f));
        b.Dot(x, foot - high * 0.5f, high * 0.042f, high * 0.03f, stone, 0.1f);
        using (var head = Shape(At(-0.062f, 0.86f), At(-0.05f, 0.78f), At(0, 0.75f), At(0.05f, 0.78f), At(0.062f, 0.86f),
            At(0, 0.91f))) Chisel(head);
        // The cap's brim at 0.87 lies below the crown of the head at 0.91 and hides it, which is
        // why it follows the head.
        using (var cap = Path([At(-0.072f, 0.87f), At(-0.066f, 0.94f), At(-0.03f, 0.95f), At(-0.024f, 1), At(0.024f, 1),
            At(0.03f, 0.95f),
            At(0.066f, 0.94f), At(0.072f, 0.87f)])) Chisel(cap);
        foreach (int side in (int[])[-1, 1])
        {
            b.Line(Ink.Thin(0.85f * strength), high * 0.008f, 0.2f, 0.3f, At(side * 0.012f, 0.834f), At(side * 0.028f, 0.831f),
                At(side * 0.044f, 0.838f));
            b.Line(Ink.Thin(0.85f * strength), high * 0.011f, 0.2f, 0.6f, At(side * 0.01f, 0.85f), At(side * 0.028f, 0.858f),
                At(side * 0.05f, 0.862f));
            b.Line(shade.Thin(0.8f * strength), high * 0.007f, 0.1f, 0.8f, At(side * 0.008f, 0.797f), At(side * 0.024f, 0.79f),
                At(side * 0.034f, 0.77f));
        }
        b.Line(shade.Thin(0.7f * strength), high * 0.008f, 0.1f, 0.3f, At(0.004f, 0.845f), At(0.01f, 0.816f),
            At(-0.004f, 0.81f));
        b.Taper(stone, high * 0.05f, high * 0.008f, At(0, 0.776f), At(0, 0.73f), At(0, 0.66f));

        void Chisel(SKPath part)
        {
            b.Fill(part, stone);
            b.Wash(part, shade.Thin(0.45f * strength), 0.95f);
            // The stroke runs down the right side of the part's bounding box, which may lie
            // outside its outline, so Inside holds it to the part. The edge comes afterwards to
            // stay crisp over the shade.
            b.Inside(part, () => b.Broad(shade.Thin(0.4f * strength), high * 0.09f, Load.Half, 1,
                new(part.Bounds.Right, part.Bounds.Top),
                new(part.Bounds.Right - high * 0.01f, part.Bounds.Bottom)));
            using var edge = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = high * 0.0075f,
                Color = Ink.Thin(0.8f * strength),
                IsAntialias = true };
            b.Canvas.DrawPath(part, edge);
        }
    }

    /// <summary>
    /// x is the slab's middle and foot its lower edge. The writing keeps its spacing only near the
    /// present proportions: columns stand 0.4 of wide apart, and letters are 0.17 of high, both 54
    /// pixels at 136 by 320.
    /// </summary>
    public static void Epitaph(Brush b, float x, float foot, float wide, float high)
    {
        using (var slab = Path(Curve([new(x - wide / 2, foot), new(x - wide / 2, foot - high * 0.88f),
            new(x - wide * 0.3f, foot - high),
            new(x + wide * 0.3f, foot - high), new(x + wide / 2, foot - high * 0.88f), new(x + wide / 2, foot)])))
        {
            b.Fill(slab, Mix(Paper, Ink, 0.16f));
            b.Wash(slab, Mix(Ink, Malachite, 0.3f).Thin(0.3f), 0.9f);
            using var edge = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 5, Color = Ink.Thin(0.8f),
                IsAntialias = true };
            b.Canvas.DrawPath(slab, edge);
        }
        // Read downwards, right column first: column 0 stands at +0.2 of the width, column 1 at
        // -0.2. Four characters fit, at 0.72, 0.53, 0.34 and 0.15 of the height; a fifth would
        // fall below the foot.
        string[] columns = ["此处没有", "值钱的"];
        for (int c = 0; c < columns.Length; c++)
            for (int i = 0; i < columns[c].Length; i++)
                Writing.Draw(b.Canvas, columns[c][i].ToString(), x + wide * (0.2f - 0.4f * c),
                    foot - high * (0.72f - 0.19f * i), high * 0.17f,
                    Ink.Thin(0.88f));
        // Wider than the slab and painted last, so this base covers its lower edge.
        b.Broad(Mix(Paper, Ink, 0.5f), 30, Load.Wet, 1, new(x - wide * 0.74f, foot + 6), new(x + wide * 0.74f, foot + 6));
    }

    /// <summary>
    /// Stem and bowl follow high, while the bowl's and flame's own sizes are fixed pixels. The
    /// flame starts inside the bowl's rim and is painted after it; its glow comes from Tomb's
    /// Lights.
    /// </summary>
    static void GraveLamp(Brush b, float x, float foot, float high)
    {
        SKColor bronze = Mix(Malachite, Ink, 0.45f);
        b.Taper(bronze, 14, 10, new(x, foot), new(x, foot - high * 0.5f), new(x, foot - high));
        b.Line(bronze, 18, 0.4f, 0.4f, new(x - 46, foot + 2), new(x, foot - 10), new(x + 46, foot + 2));
        using (var bowl = Shape(new(x - 40, foot - high - 12), new(x - 24, foot - high + 10), new(x + 24, foot - high + 10),
            new(x + 40, foot - high - 12))) b.Fill(bowl, bronze);
        using var flame = Shape(new(x - 10, foot - high - 10), new(x - 5, foot - high - 34), new(x + 3, foot - high - 58),
            new(x + 9, foot - high - 30), new(x + 10, foot - high - 10));
        b.Fill(flame, new SKColor(0xF2, 0xFF, 0xEC));
    }
}
