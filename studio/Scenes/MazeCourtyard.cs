/*
 * Paints an abandoned courtyard at night, with a moon, a house with a broken roof, a ruined wall,
 * a well and one lit window. Courtyard sets up the picture and adds its callbacks from the
 * mountains forward to the grass, then the lamp's light, and returns it. OldWall draws each
 * standing piece of wall and uses Coping for its level stretches and Bricks for bare patches;
 * MoonGate and HoleInRoof paint over a wall or roof that must already be there. Positions are
 * absolute, so house, window and light have to be moved together.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// A yard that everybody has left.
static partial class Backgrounds
{
    /// <summary>A yard whose wall fell down long ago. Somebody has lit a lamp all the same.</summary>
    static Picture Courtyard()
    {
        var picture = new Picture(401) { Air = (new(0x9A, 0xA4, 0xB4), new(0xDC, 0xD4, 0xC8)), Contrast = 1.35f };
        picture.Moon = (1330, 150, 44);
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 400, 170, 240, Azurite.Thin(0.3f), 402);
            Mountains.Massif(sheet, new(420, 170, 640, 260, 0.7f, 0.5f, Azurite, 403), 2);
            Mountains.Mist(b, 540, 120, 0.8f);
        });
        picture.Paint(b =>
        {
            Houses.House(b, 1030, 690, 250, 128, 5, strength: 0.85f);
            // Covers one of the dark windows House has just painted. With 5 bays of 100, the
            // second opening runs from 892 to 968 and its window, set in by 6, from 898 to 962.
            // Change the house and these numbers must follow.
            Houses.Lattice(b, 898, 595, 962, 649, true, 0.9f);
            foreach (var (x, y, size) in ((float, float, float)[])[(1120, 520, 46), (930, 500, 30), (1210, 546, 24)])
                HoleInRoof(b, x, y, size);
            Mountains.Mist(b, 700, 34, 0.5f, left: 600, right: 1500);
        });
        picture.Paint(b =>
        {
            Ground(b, 712, Mix(Ochre, Malachite, 0.3f), 0.3f);
            OldWall(b, 752, new(-30, 452), new(330, 452), new(560, 452), new(668, 456), new(694, 520), new(742, 548),
                new(760, 640),
                new(812, 690), new(842, 752));
            MoonGate(b, 352, 634, 104);
            OldWall(b, 752, new(1392, 752), new(1420, 664), new(1472, 640), new(1490, 552), new(1560, 508), new(1604, 440),
                new(1700, 434), new(1960, 434));
            for (int i = 0; i < 46; i++) // what lay on the wall now lies before it
            {
                // Rubble lies in two stretches, below the broken end of the left wall and that of
                // the right one.
                float x = b.Dice.Chance(0.5f) ? b.Dice.Range(660, 960) : b.Dice.Range(1270, 1520), size = b.Dice.Range(8, 24);
                float y = b.Dice.Range(752, 792);
                b.Dot(x, y, size, size * 0.55f, Mix(Mix(Paper, Ink, 0.3f), Ochre, b.Dice.Next() * 0.4f), 0.35f);
                b.Line(Ink.Thin(0.6f), 2.4f, 0.3f, 0.4f, new(x - size, y + size * 0.3f), new(x, y + size * 0.55f),
                    new(x + size, y + size * 0.25f));
            }
        }, 1.4f);
        picture.Paint(b =>
        {
            Well(b, 1110, 836, 104);
            Plants.Tree(b, 1800, 870, -1.75f, 210, 48, 1, 7);
            Plants.Tree(b, 70, 850, -1.3f, 130, 26, 0.9f, 6);
            // The first 16 tufts hide the foot of the right tree, the other 8 that of the left
            // one.
            for (int i = 0; i < 24; i++) Plants.Grass(b, (i < 16 ? 1800 : 70) + b.Dice.Around(44),
                (i < 16 ? 878 : 860) + b.Dice.Around(8), 40, 0.8f);
            for (int i = 0; i < 190; i++)
            {
                // Squaring pushes the grass towards the sides: 0.5 gives 0.25 * 760 = 190 from the
                // left, not 380. Nothing grows between 760 and 1360, which keeps the well and the
                // middle of the yard clear.
                float aside = b.Dice.Next(), x = b.Dice.Chance(0.5f) ? aside * aside * 760 : 1920 - aside * aside * 560;
                Plants.Grass(b, x, b.Dice.Range(760, 900), b.Dice.Range(22, 56), 0.65f);
            }
        });
        // Centred on the lit window: (898 + 962) / 2 = 930 and (595 + 649) / 2 = 622.
        picture.Lights.Add((930, 622, 170, Candle.Thin(0.5f)));
        return picture;
    }

    /// <summary>A plastered wall with a coping of tiles, as much of it as still stands.</summary>
    static void OldWall(Brush b, float foot, params SKPoint[] top)
    {
        // Roughened once and kept, so that the inked outline further down follows the same edge as
        // the fill.
        var ragged = Rough(top, 9);
        // Closes the shape down to the foot under the last and the first point. So top needs at
        // least one point, and its points must run from left to right, as Coping also expects.
        using var wall = Path([.. ragged, new(top[^1].X, foot), new(top[0].X, foot)]);
        b.Fill(wall, Mix(Paper, White, 0.45f));
        b.Wash(wall, Mix(Ochre, Ink, 0.4f).Thin(0.3f), 0.9f);
        float left = wall.Bounds.Left, right = wall.Bounds.Right, high = wall.Bounds.Top;
        b.Inside(wall, () =>
        {
            for (int i = 0; i < 26; i++) // rain has run down for years
            {
                float x = b.Dice.Range(left, right), from = high + b.Dice.Range(0, 60);
                b.Broad(Mix(Ink, Malachite, 0.3f).Thin(b.Dice.Range(0.08f, 0.26f)), b.Dice.Range(8, 34), Load.Dry, 0.5f,
                    new(x, from), new(x + b.Dice.Around(6), from + b.Dice.Range(80, 240)));
            }
            for (int i = 0; i < 4; i++) Bricks(b, b.Dice.Range(left, right), b.Dice.Range(high + 60, foot - 30));
            // Steps of more than 8 in height count as breaks, flatter ones get tiles below. From
            // (668, 456) to (694, 520) the drop is 64, so broken masonry shows there. Running
            // inside the wall's shape trims the outer half of the wide stroke.
            for (int i = 1; i < top.Length; i++) // the break shows how thick the wall was
                if (MathF.Abs(top[i].Y - top[i - 1].Y) > 8)
                    b.Broad(Mix(Paper, Ink, 0.42f), 34, Load.Half, 1, top[i - 1], top[i]);
            b.Broad(Mix(Malachite, Ink, 0.4f).Thin(0.4f), 44, Load.Half, 1, new(left, foot - 8), new(right, foot - 8));
        });
        b.Trace(Ink.Thin(0.8f), 4, 0.05f, 0.05f, ragged);
        // Tiles go on after the outline and cover it wherever the top is still whole.
        for (int i = 1; i < top.Length; i++)
            if (MathF.Abs(top[i].Y - top[i - 1].Y) < 8) Coping(b, top[i - 1].X, top[i].X, top[i].Y);
    }

    static void Coping(Brush b, float left, float right, float y)
    {
        using (var tiles = Box(left - 4, y - 26, right + 4, y + 10))
        {
            b.Fill(tiles, Mix(Ink, Azurite, 0.35f).Thin(0.9f));
            b.Wash(tiles, Ink.Thin(0.4f), 0.9f);
        }
        // Each 15 wide tile gets a light seam and, between that seam and the next, a round end
        // below the edge.
        for (float x = left; x < right; x += 15)
        {
            b.Line(Mix(Paper, Ink, 0.35f).Thin(0.55f), 2.4f, 0.1f, 0.2f, new(x, y - 24), new(x + 1, y + 8));
            b.Dot(x + 7, y + 12, 5.4f, 5, Mix(Ink, Azurite, 0.45f), 0.1f);
        }
        b.Broad(Ink, 10, Load.Wet, 1, new(left - 6, y - 27), new(right + 6, y - 27));
    }

    /// Where plaster has come off.
    static void Bricks(Brush b, float x, float y)
    {
        // Half is at most 80 and high at most 40, which the brickwork below relies on: its lines
        // reach 100 to either side and 44 up and down, and so fill any patch before Inside trims
        // them.
        float half = b.Dice.Range(34, 80), high = b.Dice.Range(16, 40);
        using var patch = Path(Rough([new(x - half, y), new(x - half * 0.5f, y - high * 0.8f), new(x + half * 0.3f, y - high),
            new(x + half, y - high * 0.2f), new(x + half * 0.6f, y + high * 0.7f), new(x - half * 0.3f, y + high),
                new(x - half, y)], 34));
        b.Fill(patch, Mix(Mix(Paper, Ochre, 0.3f), Ink, 0.24f));
        b.Inside(patch, () =>
        {
            for (int row = -4; row <= 4; row++)
            {
                b.Line(Ink.Thin(0.4f), 1.8f, 0.1f, 0.1f, new(x - 100, y + row * 11), new(x + 100, y + row * 11));
                // Odd rows shift by half a brick. For negative odd rows the remainder is -1, so
                // they shift left instead of right, which gives the same bond.
                for (int i = -4; i <= 4; i++)
                    b.Line(Ink.Thin(0.36f), 1.6f, 0.1f, 0.1f, new(x + i * 26 + row % 2 * 13, y + row * 11),
                        new(x + i * 26 + row % 2 * 13, y + row * 11 + 11));
            }
        });
        using var edge = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 2, Color = Ink.Thin(0.5f),
            IsAntialias = true };
        b.Canvas.DrawPath(patch, edge);
    }

    static void MoonGate(Brush b, float x, float y, float radius)
    {
        using var gate = b.Blot(x, y, radius, radius, 0, 16);
        b.Fill(gate, Mix(Paper, Ink, 0.4f));
        // The view through the gate is painted on top of the wall but kept to the opening: haze
        // first, then hills, then bamboo rooted at the lower edge.
        b.Inside(gate, () =>
        {
            b.Glow(x, y - 20, radius * 1.5f, radius * 1.3f, Mix(Paper, Azurite, 0.25f).Thin(0.9f));
            Mountains.Range(b, y + 20, 50, 70, Mix(Azurite, Ink, 0.3f).Thin(0.5f), 407);
            for (int i = 0; i < 3; i++) Plants.Bamboo(b, x - 60 + i * 46, y + radius, radius * 1.9f, 0.08f, 0.75f, 6);
        });
        using var rim = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 13, Color = Mix(Paper, Ink, 0.6f),
            IsAntialias = true };
        // The rim comes last and covers the edge where the view is cut off.
        b.Canvas.DrawPath(gate, rim);
    }

    static void HoleInRoof(Brush b, float x, float y, float size)
    {
        using var hole = b.Blot(x, y, size, size * 0.55f, 0.35f);
        b.Fill(hole, Ink.Thin(0.92f));
        b.Inside(hole, () =>
        {
            // The rafters run a full size up and down, though the hole is only 0.55 high, so they
            // cross it from edge to edge.
            for (int i = -2; i <= 2; i++)
                b.Broad(Mix(Wood, Paper, 0.25f), 6, Load.Half, 1, new(x + i * size * 0.45f - 8, y - size),
                    new(x + i * size * 0.45f + 8, y + size));
        });
    }

    public static void Well(Brush b, float x, float foot, float size)
    {
        SKColor stone = Mix(Paper, Ink, 0.34f), timber = Mix(Wood, Ink, 0.4f);
        using (var ring = Path(Curve([new(x - size, foot - size * 0.62f), new(x - size * 0.97f, foot - 8), new(x, foot + 16),
            new(x + size * 0.97f, foot - 8), new(x + size, foot - size * 0.62f)])))
        {
            b.Fill(ring, stone);
            b.Wash(ring, Mix(Ink, Malachite, 0.3f).Thin(0.55f), 0.9f);
            b.Inside(ring, () =>
            {
                // The joints sag in the middle, which makes the wall of the well look round. They
                // are 20 apart whatever the size.
                for (int row = 0; row < 3; row++)
                    b.Line(Ink.Thin(0.6f), 3, 0.1f, 0.1f, new(x - size, foot - size * 0.42f + row * 20),
                        new(x, foot - size * 0.26f + row * 20), new(x + size, foot - size * 0.42f + row * 20));
            });
        }
        b.Dot(x, foot - size * 0.62f, size * 1.04f, size * 0.25f, Mix(Paper, Ink, 0.2f), 0.02f);
        // The dark mouth is smaller than the pale ellipse beneath it, and what stays visible is
        // the stone rim.
        b.Dot(x, foot - size * 0.61f, size * 0.82f, size * 0.17f, Ink, 0.02f);
        // The posts start on the rim and lean in slightly, from 0.92 to 0.84 of the size, and rise
        // past the beam at 1.6.
        foreach (int side in (int[])[-1, 1])
            b.Taper(timber, 15, 12, new(x + side * size * 0.92f, foot - size * 0.5f),
                new(x + side * size * 0.86f, foot - size * 1.1f),
                new(x + side * size * 0.84f, foot - size * 1.75f));
        b.Broad(timber, 17, Load.Wet, 1, new(x - size * 1.05f, foot - size * 1.6f), new(x + size * 1.05f, foot - size * 1.6f));
        // The rope runs from the beam into the dark mouth. It follows both, so that it lies over
        // them, and the short strokes after it are its turns around the beam.
        b.Rule(Mix(Ochre, Ink, 0.3f), 4, x + 12, foot - size * 1.6f, x + 10, foot - size * 0.6f);
        for (int i = 0; i < 5; i++)
            b.Rule(Mix(Ochre, Ink, 0.25f), 5, x + i * 6, foot - size * 1.7f, x + 4 + i * 6, foot - size * 1.5f);
    }
}
