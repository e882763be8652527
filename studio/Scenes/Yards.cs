/*
 * Paints the sheds, huts, houses and stores of a village, each method on the Brush it is handed
 * and at the place its caller gives. foot is the y of the ground line, and since y grows downward,
 * heights are subtracted from it. Within a method the order of strokes is depth: what comes later
 * covers what came before, so steps can't be swapped freely. Shed, OnStilts and StoneHouse take
 * roofs, lattices or a whole house from Houses; OnStilts adds a Ladder, and StoneHouse builds on
 * Stones. Scatter comes from b.Dice.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>What stands about in villages, in front view, and tells what people live from.</summary>
static class Yards
{
    static readonly SKColor Post = Mix(Wood, Ink, 0.35f);

    /// <summary>A roof on posts, open to the front.</summary>
    /// <param name="inside">Paints what is kept there, between the back wall and the front posts.</param>
    public static void Shed(Brush b, float x, float foot, float half, float height, Action inside, SKColor? tiles = null)
    {
        using (var back = Box(x - half, foot - height, x + half, foot - height * 0.08f))
        {
            b.Fill(back, Mix(Paper, Wood, 0.5f));
            b.Wash(back, Mix(Wood, Ink, 0.5f).Thin(0.6f), 0.7f);
            b.Wash(back, Ink.Thin(0.5f), 0.5f, fade: (foot - height, foot - height * 0.3f));
        }
        for (float at = x - half + 22; at < x + half; at += 24)
            b.Rule(Ink.Thin(0.3f), 2, at, foot - height, at, foot - height * 0.08f);
        // Runs after the back wall and before the posts and roof, so these cover whatever the
        // callback paints too wide or too high.
        inside();
        foreach (float side in (float[])[-1, 1])
            b.Broad(Post, 11, Load.Wet, 1, new(x + side * half, foot - height - 4), new(x + side * half, foot + 5));
        // Without a tile colour the roof is thatch; passing one switches the thatch off.
        Houses.Roof(b, x, foot - height + 4, half * 1.2f, height * 0.6f, tiles: tiles, thatch: tiles == null);
    }

    /// <summary>A hut that the flood can't reach, with a ladder.</summary>
    public static void OnStilts(Brush b, float x, float foot, float half, float height, bool lit)
    {
        float floor = foot - height * 0.62f;
        // The factor runs -1, -0.5, 0, 0.5, 1, which gives five stilts from edge to edge; their
        // feet stand 3 percent wider than their heads, so the outer ones lean in.
        for (int i = 0; i <= 4; i++)
            b.Taper(Post, 12, 9, new(x + half * (i / 2f - 1), floor), new(x + half * (i / 2f - 1) * 1.03f, foot));
        b.Line(Post.Thin(0.8f), 6, 0.1f, 0.1f, new(x - half, floor + 8), new(x - half * 0.5f, foot - 8));
        b.Line(Post.Thin(0.8f), 6, 0.1f, 0.1f, new(x + half, floor + 8), new(x + half * 0.5f, foot - 8));
        b.Broad(Mix(Wood, Ochre, 0.3f), 18, Load.Wet, 1, new(x - half * 1.25f, floor + 4), new(x + half * 1.25f, floor + 4));
        // The house keeps its full height above the floor, so its walls end about 1.62 times
        // height over the ground.
        Houses.House(b, x, floor - 2, half, height, 3, lit, thatch: true);
        // Comes last, so that the ladder stands in front of floor and house; its top leans 8 to
        // the left.
        Ladder(b, x, foot, x - 8, floor);
    }

    /// <summary>
    /// top is the y of the upper end and must be smaller than foot, because the rung loop only
    /// moves upward while foot - top is positive.
    /// </summary>
    public static void Ladder(Brush b, float x, float foot, float topX, float top)
    {
        foreach (int side in (int[])[-11, 11]) b.Rule(Mix(Ochre, Wood, 0.4f), 5, x + side, foot, topX + side, top);
        // up is the part of the way to the top, and the step is 18 units turned into such a part.
        // A ladder 180 high steps by 0.1 and gets nine rungs, from 0.1 to 0.9, with none right at
        // either end.
        for (float up = 0.1f; up < 0.95f; up += 18 / (foot - top))
        {
            var rung = Between(new(x, foot), new(topX, top), up);
            b.Rule(Mix(Ochre, Wood, 0.5f), 4, rung.X - 11, rung.Y, rung.X + 11, rung.Y);
        }
    }

    /// <summary>A wall of field stones.</summary>
    public static void Stones(Brush b, float left, float right, float foot, float height)
    {
        using var wall = Box(left, foot - height, right, foot);
        // This dark ground shows between the stones as their joints.
        b.Fill(wall, Mix(Ink, Ochre, 0.3f).Thin(0.75f));
        // Odd rows start 14 further right, nearly half the spacing of 30, so that joints don't
        // line up. A wall 100 high gets six rows, at 8, 25, 42, 59, 76 and 93 above the foot.
        // Nothing clips the stones here, so the outline stays uneven.
        for (float y = foot - 8, row = 0; y > foot - height - 6; y -= 17, row++)
            for (float x = left + row % 2 * 14 + 6; x < right + 6; x += 30)
                b.Dot(x + b.Dice.Around(3), y + b.Dice.Around(2), b.Dice.Range(13, 17), b.Dice.Range(8, 10),
                    Mix(Paper, Mix(Ink, Azurite, 0.3f), b.Dice.Range(0.2f, 0.5f)), 0.14f);
    }

    /// <summary>A house of field stones under slates.</summary>
    public static void StoneHouse(Brush b, float x, float foot, float half, float height, bool lit)
    {
        Stones(b, x - half, x + half, foot, height);
        Houses.Lattice(b, x - half * 0.18f, foot - height * 0.74f, x + half * 0.2f, foot, lit, solid: 0.4f);
        foreach (int side in (int[])[-1, 1])
            Houses.Lattice(b, x + side * half * 0.6f - 20, foot - height * 0.68f, x + side * half * 0.6f + 20,
                foot - height * 0.34f, lit);
        // Goes on after the stones, whose top row has an uneven edge; the roof is set 4 below the
        // top of the wall.
        Houses.Roof(b, x, foot - height + 4, half * 1.15f, height * 0.5f, tiles: Mix(Ink, Paper, 0.35f));
    }

    /// <summary>A flat house of clay.</summary>
    public static void ClayHouse(Brush b, float x, float foot, float half, float height, SKColor cloth, bool lit)
    {
        var clay = Mix(Ochre, Paper, 0.45f);
        // The wall narrows to 0.96 of its width at the top; the edge lines below use the same
        // factor and have to change with it.
        using (var wall = Path([new(x - half, foot), new(x - half * 0.96f, foot - height), new(x + half * 0.96f, foot - height),
            new(x + half, foot)]))
        {
            b.Fill(wall, clay);
            b.Wash(wall, Mix(clay, Ink, 0.45f).Thin(0.4f), 0.8f);
        }
        b.Rule(Mix(clay, Ink, 0.6f), 7, x - half, foot - height, x + half, foot - height);
        foreach (int side in (int[])[-1, 1])
            b.Rule(Mix(clay, Ink, 0.6f).Thin(0.7f), 4, x + side * half * 0.96f, foot - height, x + side * half, foot);
        // A row of beam ends 20 under the roof line: with half = 100 they sit at -78, -48, -18,
        // 12, 42 and 72 from x.
        for (float at = x - half + 22; at < x + half - 10; at += 30) b.Dot(at, foot - height + 20, 5, 5, Post, 0.1f);
        // One colour serves the door and both windows, so they are lit or dark together.
        var inside = lit ? new SKColor(0xFF, 0xE2, 0x9C) : Mix(Ink, Wood, 0.4f);
        b.Fill(Box(x - 24, foot - height * 0.62f, x + 24, foot), inside);
        foreach (int side in (int[])[-1, 1])
            b.Fill(Box(x + side * half * 0.62f - 13, foot - height * 0.66f, x + side * half * 0.62f + 13, foot - height * 0.42f),
                inside);
        // Painted after the door because it overlaps it: with height 100 the cloth hangs from 72
        // down to 55 above the foot, and the door ends at 62.
        using (var awning = Path([new(x - 50, foot - height * 0.72f), new(x + 50, foot - height * 0.72f),
            new(x + 66, foot - height * 0.55f), new(x - 66, foot - height * 0.55f)]))
        {
            b.Fill(awning, Mix(Paper, cloth, 0.5f));
            b.Wash(awning, cloth.Thin(0.75f), 0.6f);
        }
        // The poles stand at 62, just inside the awning's lower corners at 66, and reach 4 below
        // the foot, which puts them in front of the wall.
        foreach (int side in (int[])[-1, 1]) b.Rule(Post, 5, x + side * 62, foot - height * 0.55f, x + side * 62, foot + 4);
    }

    /// <summary>Split trunks, one on the other.</summary>
    public static void Logs(Brush b, float x, float foot, float size, int across, int rows)
    {
        // Each row has one log fewer than the row beneath, so rows beyond across add nothing.
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < across - row; i++)
            {
                // Centring each row on x drops its logs into the gaps of the row below: four logs
                // sit at -3, -1, 1 and 3 sizes, the next three at -2, 0 and 2. Rows rise by 1.75
                // sizes, less than a full log's 2, so that they nest.
                float at = x + (i - (across - row - 1) / 2f) * size * 2, up = foot - size * (1 + row * 1.75f);
                b.Dot(at, up, size, size, Mix(Wood, Ink, 0.4f), 0.06f);
                b.Dot(at, up, size * 0.78f, size * 0.78f, Mix(Ochre, Paper, b.Dice.Range(0.3f, 0.55f)), 0.08f);
                b.Dot(at, up, size * 0.32f, size * 0.3f, Mix(Ochre, Wood, 0.5f).Thin(0.7f), 0.2f);
            }
    }

    /// <summary>Straw or reeds, heaped around a pole.</summary>
    public static void Stack(Brush b, float x, float foot, float size, SKColor straw)
    {
        // The pole comes before the heap, which hides it up to 1.55 sizes; only the last 0.2
        // sticks out.
        b.Rule(Post, 6, x, foot - size, x, foot - size * 1.75f);
        using (var heap = Shape(new(x - size * 0.72f, foot), new(x - size * 0.86f, foot - size * 0.55f),
            new(x - size * 0.4f, foot - size * 1.2f), new(x, foot - size * 1.55f), new(x + size * 0.4f, foot - size * 1.2f),
            new(x + size * 0.86f, foot - size * 0.55f), new(x + size * 0.72f, foot)))
        {
            b.Fill(heap, Mix(Paper, straw, 0.65f));
            b.Wash(heap, Mix(straw, Ink, 0.2f).Thin(0.6f), 0.7f);
            b.Inside(heap, () =>
            {
                for (int i = 0; i < 60; i++)
                {
                    // across sets both side and slant. Each straw starts at 0.6 of its sideways
                    // distance and ends at the whole of it, 0.3 sizes lower, so straws fan out
                    // from the pole: across = 0.5 and size 100 run from 30 to 50.
                    float across = b.Dice.Around(0.8f), up = b.Dice.Range(0.1f, 1.3f);
                    b.Line(Mix(straw, Ink, 0.55f).Thin(0.6f), 2.2f, 0.2f, 0.6f, new(x + across * size * 0.6f, foot - up * size),
                        new(x + across * size, foot - up * size + size * 0.3f));
                }
            });
        }
        b.Dot(x, foot, size * 0.9f, size * 0.05f, Ink.Thin(0.2f));
    }

    /// <summary>Cut reeds, tied together.</summary>
    public static void Bundle(Brush b, SKPoint from, SKPoint to)
    {
        // Nine reeds spread by 1.6 a step at from and 2.6 at to, so the bundle opens from 12.8 to
        // 20.8. The spread is in y only, so the bundle has to lie more or less level. i & 3 stays
        // within 0 to 3 for negative i too, which keeps the colour mix between 0.2 and 0.35.
        for (int i = -4; i <= 4; i++)
            b.Line(Mix(Ochre, Wood, 0.2f + 0.05f * (i & 3)), 3, 0.1f, 0.3f, new(from.X, from.Y + i * 1.6f),
                new(to.X, to.Y + i * 2.6f));
        var knot = Between(from, to, 0.5f);
        b.Rule(Mix(Wood, Ink, 0.5f), 3, knot.X, knot.Y - 8, knot.X, knot.Y + 8);
    }

    /// <summary>Woven twigs between stakes.</summary>
    public static void Fence(Brush b, float left, float right, float foot, float height)
    {
        // Five twigs, at 0.2 to 0.84 of the height; only the middle point is moved, so the ends
        // stay level while the twig bends.
        for (float up = 0.2f; up < 0.85f; up += 0.16f)
            b.Line(Mix(Ochre, Wood, 0.6f), 5, 0.1f, 0.1f, new(left - 6, foot - height * up),
                new((left + right) / 2, foot - height * (up + b.Dice.Around(0.06f))), new(right + 6, foot - height * up));
        // The stakes follow the twigs in order to stand before them. They step by 24 from left, so
        // the last one may fall short of right.
        for (float x = left; x <= right; x += 24)
            b.Taper(Post, 6, 4, new(x, foot + 3), new(x + b.Dice.Around(3), foot - height * b.Dice.Range(0.92f, 1.1f)));
    }

    /// <summary>Leaves on a frame of poles, and fruit beneath.</summary>
    public static void Arbour(Brush b, float x, float foot, float half, float height, SKColor leaf, SKColor fruit)
    {
        foreach (float side in (float[])[-1, -0.34f, 0.34f, 1])
            b.Taper(Post, 10, 7, new(x + side * half, foot), new(x + side * half * 0.96f, foot - height));
        b.Rule(Post, 8, x - half * 1.08f, foot - height, x + half * 1.08f, foot - height);
        // The number of leaves grows with the width, 160 for half = 100, which keeps the cover
        // equally dense on any size.
        for (int i = 0; i < half * 1.6f; i++)
        {
            float at = x + b.Dice.Around(half * 1.12f), up = foot - height + b.Dice.Range(-26, 16);
            b.Dot(at, up, 9, 7, Mix(leaf, b.Dice.Chance(0.35f) ? White : Ink, b.Dice.Next() * 0.4f).Thin(0.9f), 0.3f);
        }
        // Stems start at the beam and the fruit hangs 6 below the stem's end, so both must use the
        // same fall.
        for (int i = 0; i < half / 12; i++)
        {
            float at = x + b.Dice.Around(half), fall = b.Dice.Range(22, 44);
            b.Rule(Mix(leaf, Ink, 0.4f), 2, at, foot - height, at, foot - height + fall);
            b.Dot(at, foot - height + fall + 6, 5.5f, 10, Mix(fruit, Paper, b.Dice.Range(0, 0.3f)), 0.12f);
        }
    }

    /// <summary>Flat baskets on trestles, in the sun.</summary>
    public static void Trays(Brush b, float x, float foot, int count, SKColor drying)
    {
        for (int i = 0; i < count; i++)
        {
            // x is the middle of the first tray, not of the row; trays are 80 wide and 84 apart,
            // which leaves 4 between them.
            float at = x + i * 84, y = foot - 42;
            foreach (int side in (int[])[-24, 24]) b.Rule(Post, 5, at + side, y, at + side * 1.2f, foot);
            b.Dot(at, y, 40, 13, Mix(Ochre, Ink, 0.25f), 0.04f);
            b.Dot(at, y - 2, 34, 9.5f, Mix(Ochre, Paper, 0.5f), 0.05f);
            for (int k = 0; k < 16; k++)
                b.Dot(at + b.Dice.Around(26), y - 3 + b.Dice.Around(5), 4.5f, 3.2f, Mix(drying, Ink, b.Dice.Next() * 0.4f), 0.3f);
        }
    }
}
