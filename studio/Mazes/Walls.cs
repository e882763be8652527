/*
 * Paints the parts of masonry that MazeKind combines: Tiles, Beams and Blocks are tops, Ridge is
 * the crest, and the others are faces. A face starts with a plain coat from Face and gets its
 * details, Shade, and what juts out above; whatever is painted after Shade stays undarkened.
 * MazePictures repeats each part sideways, and the tops downwards too, so patterns must divide the
 * width, and for tops the depth, evenly.
 */
using Canglan.Game.Exploration;
using Canglan.Stage.Painting;
using Canglan.Studio.Scenes;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Mazes;

/// <summary>The walls of a maze: their tops, as one looks down on them, and the faces that they turn towards us.</summary>
static class Walls
{
    const float Cell = CellDiscoverUI.Side, Width = MazePicture.Columns * Cell, Depth = MazePicture.TopRows * Cell;

    /// Where a face begins below the top of its cell, and where it ends.
    const float Edge = 24, Foot = Cell;

    public static void Tiles(Brush b, SKColor tile)
    {
        // A top of 576 by 288 takes 48 tiles of 12 across and 16 rows of 18 down, with nothing
        // left over at the joins.
        for (float y = 0; y < Depth; y += 18)
            for (float x = 0; x < Width; x += 12)
            {
                using var one = Box(x, y, x + 12, y + 18);
                b.Fill(one, Mix(tile, b.Dice.Chance(0.5f) ? Paper : Ink, b.Dice.Range(0, 0.14f)));
                b.Rule(Ink.Thin(0.45f), 1.8f, x, y, x + b.Dice.Around(0.6f), y + 18);
                b.Line(Ink.Thin(0.5f), 1.5f, 0.1f, 0.1f, new(x, y + 15), new(x + 6, y + 18.5f), new(x + 12, y + 15));
            }
    }

    public static void Beams(Brush b, SKColor wood)
    {
        for (float y = 0; y < Depth; y += 18)
        {
            using var beam = Box(0, y, Width, y + 18);
            b.Fill(beam, Mix(wood, b.Dice.Chance(0.5f) ? Paper : Ink, b.Dice.Range(0, 0.16f)));
            // The grain starts anew every 96, six times in 576, and each line ends 8 before the
            // next begins.
            for (float x = 0; x < Width; x += 96)
                b.Line(Ink.Thin(0.25f), 1.2f, 0.2f, 0.5f, new(x, y + b.Dice.Range(4, 14)), new(x + 40, y + b.Dice.Range(5, 13)),
                    new(x + 88, y + b.Dice.Range(4, 14)));
            // Bar centres on y, so the first joint lies half above the top; the copy above it
            // brings the other half of the seam.
            Bar(b, Ink.Thin(0.6f), 2, y);
        }
    }

    public static void Blocks(Brush b, SKColor stone)
    {
        for (int row = 0; row < 8; row++)
            for (int i = 0; i < 8; i++)
            {
                // Odd rows are shifted by half a block. Their last one ends at 612, 36 past the
                // width, and the copy to the left fills the same 36 at the start.
                float x = i * Cell + row % 2 * 36, y = row * 36;
                using var slab = Box(x + 1, y + 1, x + Cell - 1, y + 35);
                b.Fill(slab, Mix(stone, b.Dice.Chance(0.6f) ? Paper : Ink, b.Dice.Range(0, 0.2f)));
                b.Wash(slab, Ink.Thin(0.2f), 0.9f);
                b.Rule(Ink.Thin(0.55f), 1.6f, x, y, x + Cell, y);
                b.Rule(Ink.Thin(0.55f), 1.6f, x, y, x, y + 36);
            }
    }

    public static void Plaster(Brush b, SKColor tile)
    {
        Face(b, Mix(Paper, White, 0.35f));
        for (int i = 0; i < 8; i++)
        {
            float x = (i + 0.5f) * Cell + b.Dice.Around(8), y = b.Dice.Range(46, 66);   // a wall may end beside any cell
            if (b.Dice.Chance(0.4f)) continue;
            using var hole = b.Blot(x, y, b.Dice.Range(8, 19), b.Dice.Range(6, 12), 0.35f);
            b.Fill(hole, Mix(Ochre, Paper, 0.3f));
            // The courses are wider than the hole and run on down to Foot; Inside keeps them to
            // its outline, so bricks show only where the plaster is gone.
            b.Inside(hole, () => Courses(b, x - 30, y - 14, 60, 10, 6, Mix(Ochre, Ink, 0.5f)));
        }
        Shade(b);
        Eave(b, tile);
    }

    /// <summary>House after house, none of them lit.</summary>
    public static void Houses(Brush b, SKColor tile)
    {
        Face(b, Mix(Paper, Malachite, 0.14f));
        for (int i = 0; i < 8; i++)
        {
            // The half width also tells the two apart: 16 makes a door that reaches down almost to
            // Foot, 22 a window that ends at 58.
            float x = i * Cell, half = b.Dice.Chance(0.4f) ? 16 : 22;
            bool isDoor = half < 20;
            // Scenes is needed here, as Houses alone would mean this very method.
            Scenes.Houses.Lattice(b, x + 36 - half, isDoor ? 36 : 38, x + 36 + half, isDoor ? 71 : 58, false, solid: isDoor ? 0.4f : 0);
            // The post stands on the left edge of the cell, half of it in the cell before, so at x
            // = 0 the neighbouring copy completes it.
            b.Rule(Mix(Wood, Ink, 0.4f), 5, x, Edge, x, Foot);
        }
        Shade(b);
        Eave(b, tile);
    }

    /// <summary>The tablets of the dead, all turned to the wall, between red posts.</summary>
    public static void Tablets(Brush b)
    {
        Face(b, Mix(Wood, Ochre, 0.35f));
        for (int i = 0; i < 48; i++)
        {
            float x = i * 12 + 6;
            // Six slots of 12 make a cell. The first and last lie beside the posts and stay empty,
            // which leaves four, and some of those are missing by chance.
            if (i % 6 is 0 or 5 || b.Dice.Chance(0.12f)) continue;
            using var tablet = Path([new(x - 4, 60), new(x - 4, 40), new(x, 36), new(x + 4, 40), new(x + 4, 60)]);
            b.Fill(tablet, Mix(Ochre, Paper, b.Dice.Range(0.1f, 0.45f)));
            b.Rule(Ink.Thin(0.6f), 1.4f, x + 4.5f, 40, x + 4.5f, 60);
        }
        Bar(b, Mix(Wood, Ink, 0.5f), 5, 62);
        Shade(b);
        // The posts come after Shade to keep their red, and hide the ends of the shelf's
        // stretches. Both x = 0 and x = Width get one, each half outside.
        for (float x = 0; x <= Width; x += Cell) b.Broad(Mix(Cinnabar, Ink, 0.1f), 15, Load.Wet, 1, new(x, Edge), new(x, Foot));
        Bar(b, Mix(Wood, Ink, 0.5f), 6, Edge);
    }

    public static void Doors(Brush b)
    {
        SKColor[] colors = [Cinnabar, Malachite, Wood, Azurite, Ochre];
        Face(b, Mix(Paper, Ochre, 0.45f));
        // Shade comes before the doors here, so it darkens the wall but not their colours.
        Shade(b);
        for (int i = 0; i < 8; i++)
            Gates.Closed(b, i * Cell + 36, 69, b.Dice.Range(34, 50), b.Dice.Range(32, 37), colors[b.Dice.Pick(colors.Length)]);
        Bar(b, Mix(Wood, Ink, 0.5f), 6, Edge);
    }

    public static void Bricks(Brush b, SKColor stone)
    {
        Face(b, Mix(stone, Paper, 0.2f));
        // From Edge to Foot is 48, four courses of 12, and 576 holds 16 bricks of 36, so the rows
        // join sideways.
        Courses(b, 0, Edge, Width, 36, 12, Ink.Thin(0.55f));
        Shade(b);
        Bar(b, Ink.Thin(0.8f), 3, Edge);
    }

    /// <summary>The ridge of a roof, or the coping of a wall.</summary>
    public static void Ridge(Brush b, SKColor color)
    {
        // Only the lowest 15 of the cell are painted; the rest stays clear, and what lies behind
        // the crest shows through.
        using var ridge = Box(0, Foot - 15, Width, Foot);
        b.Fill(ridge, Mix(color, Paper, 0.12f));
        b.Wash(ridge, Ink.Thin(0.5f), 0.4f, fade: (Foot, Foot - 15));
        for (float x = 0; x < Width; x += 24) b.Rule(Ink.Thin(0.5f), 1.6f, x, Foot - 15, x, Foot);
        Bar(b, Ink.Thin(0.85f), 2.6f, Foot - 15);
        // Two high and centred on Foot - 1, the bar ends exactly at Foot and loses nothing to the
        // clip.
        Bar(b, Ink.Thin(0.6f), 2, Foot - 1);
    }

    /// <summary>What runs along the whole wall.</summary>
    static void Bar(Brush b, SKColor color, float height, float y)
    {
        using var bar = Box(0, y - height / 2, Width, y + height / 2);
        b.Fill(bar, color);
    }

    static void Face(Brush b, SKColor color)
    {
        using var face = Box(0, Edge, Width, Foot);
        b.Fill(face, color);
    }

    /// <summary>The shade under what juts out above.</summary>
    static void Shade(Brush b)
    {
        using var face = Box(0, Edge, Width, Foot);
        b.Wash(face, Ink.Thin(0.38f), 0.3f, fade: (Edge, Edge + 16));
        // Faces get their damp foot through this call, so a face painter need not ask for it.
        Damp(b, 0.18f);
    }

    static void Damp(Brush b, float strength)
    {
        using var foot = Box(0, Foot - 28, Width, Foot);
        b.Wash(foot, Ink.Thin(strength), 0.5f, fade: (Foot, Foot - 28));
    }

    /// <summary>The last row of tiles.</summary>
    static void Eave(Brush b, SKColor tile)
    {
        // The bar runs from 19.5 to 26.5 and so covers the seam at Edge, where the face begins.
        Bar(b, Mix(tile, Ink, 0.5f), 7, Edge - 1);
        // One dot in the middle of every 12, the width of a tile in Tiles, so the ends line up
        // with the columns above.
        for (float x = 6; x < Width; x += 12) b.Dot(x, Edge + 3, 4, 4, Mix(tile, Paper, 0.2f), 0.1f);
    }

    /// <summary>
    /// Draws the joints of a brick wall from top down to Foot; the height of the patch is not asked
    /// for. With top at 32 and courses of 6 there are 40 to fill, so seven rows are begun and the
    /// last passes Foot by 2.
    /// </summary>
    static void Courses(Brush b, float left, float top, float width, float brick, float height, SKColor joint)
    {
        for (int row = 0; row * height < Foot - top; row++)
        {
            float y = top + row * height;
            b.Rule(joint, 1.2f, left, y, left + width, y);
            // Odd rows start half a brick in, at 18 for bricks of 36, so that upright joints do
            // not stand above each other.
            for (float x = row % 2 * brick / 2; x < width; x += brick) b.Rule(joint, 1.2f, left + x, y, left + x, y + height);
        }
    }
}
