/*
 * Paints the landmarks of inland villages around a middle point x, y. The methods do not depend on
 * one another; they share the brush, trees, houses and colours of the class, and its helpers Pool,
 * Person and Smoke. Each fills its shapes from back to front, and outlines are separate strokes
 * that repeat the numbers of the shape beneath, so the two must be moved together. Y grows
 * downwards.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// Hills, meadows and the desert.
sealed partial class VillageMarks
{
    /// <summary>霜叶: red leaves on the first snow.</summary>
    public void FallenLeaves(float x, float y)
    {
        var leaves = new SKPathBuilder();
        for (int i = 0; i < 70; i++) leaves.Blob(x + b.Dice.Around(84), y + b.Dice.Range(-34, 24), 1.5f, 1, b.Dice);
        // The leaves are laid before the tree, so its trunk and crown stand over them.
        b.Fill(leaves, Trees.Maple.Thin(0.85f));
        trees.Broadleaf(x + 4, y + 12, 58, Trees.Maple);
    }

    /// <summary>松烟: kilns in which pine is burnt to soot for ink.</summary>
    public void Kilns(float x, float y)
    {
        foreach (int side in (int[])[-1, 1])
        {
            SKPathBuilder dome = new(), mouth = new(), edge = new();
            // The domes reach 17 to each side of their middles, which leaves a gap of 8 between
            // the two kilns.
            float middle = x + side * 21;
            dome.MoveTo(middle - 17, y + 10);
            // The control point is level with the crown, so both halves arrive there flat and meet
            // without a corner.
            dome.QuadTo(middle - 15, y - 17, middle, y - 17);
            dome.QuadTo(middle + 15, y - 17, middle + 17, y + 10);
            dome.Close();
            b.FillDown(dome, y - 17, y + 10, (0, Mix(Clay, Soot, 0.7f)), (1, Clay));
            mouth.Blob(middle, y + 6, 5, 6, b.Dice, 0.05f);
            b.Fill(mouth, Ink);
            // These points trace the dome's two curves by hand; a new dome shape needs new ones.
            edge.Stroke([new(middle - 17, y + 10), new(middle - 14, y - 8), new(middle, y - 17), new(middle + 14, y - 8),
                new(middle + 17, y + 10)],
                1.8f, b.Dice, 0.8f, 0.6f);
            b.Fill(edge, Ink.Thin(0.8f));
            houses.Lamps.Add(middle, y + 7, 4);
            Smoke(middle, y - 18, Soot, 74);
        }
        trees.Pine(x - 62, y + 14, 52);
        trees.Pine(x + 66, y + 10, 58);
    }

    /// <summary>牧笛: a boy with a flute on the back of an ox.</summary>
    public void OxAndFlute(float x, float y)
    {
        SKPathBuilder ox = new(), horns = new();
        ox.Blob(x, y - 3, 15, 8, b.Dice, 0.06f);
        ox.Blob(x + 17, y - 5, 6, 5, b.Dice, 0.08f);
        // The legs start at y, inside the body that reaches down to about y + 5, so no gap shows.
        foreach (float leg in (float[])[-10, -5, 6, 11]) ox.Stroke(x + leg, y, x + leg, y + 11, 3.6f, b.Dice, 0, 1, 0.9f);
        ox.Stroke(x - 14, y - 5, x - 18, y + 5, 1.6f, b.Dice, 0.2f, 1, 1);
        horns.Stroke([new(x + 17, y - 9), new(x + 12, y - 13), new(x + 9, y - 11)], 2, b.Dice, 1, 0.3f);
        horns.Stroke([new(x + 19, y - 9), new(x + 23, y - 13), new(x + 26, y - 10)], 2, b.Dice, 1, 0.3f);
        b.Fill(ox, new SKColor(84, 76, 70));
        b.Fill(horns, Ink);
        // The ox's back is at about y - 11, so the rider sinks in by 2 and seems to sit. He must
        // follow the ox, and the flute must follow him.
        Person(x - 1, y - 9, Cinnabar);
        var flute = new SKPathBuilder();
        flute.Stroke(x, y - 17, x + 11, y - 15, 1.5f, b.Dice, 0, 1, 1);
        b.Fill(flute, Gold);
    }

    /// <summary>断桥: a stone bridge, sound in spite of its name.</summary>
    public void StoneBridge(float x, float y)
    {
        Pool(x, y + 12, 70, 10);
        SKPathBuilder stone = new(), arch = new(), lines = new();
        stone.MoveTo(x - 42, y + 14);
        // The curve passes only halfway to its control point: ends at y + 14 and a control at y -
        // 30 put the crown at y - 8, where the outline and the middle post meet it.
        stone.QuadTo(x, y - 30, x + 42, y + 14);
        stone.LineTo(x + 42, y + 20);
        stone.LineTo(x - 42, y + 20);
        stone.Close();
        arch.MoveTo(x - 15, y + 21);
        arch.QuadTo(x - 14, y + 2, x, y + 1);
        arch.QuadTo(x + 14, y + 2, x + 15, y + 21);
        arch.Close();
        b.Fill(stone, Rock);
        // The arch is no hole: darkened water is painted over the stone, so it has to come after
        // it.
        b.Fill(arch, Mix(Water, Ink, 0.3f));
        for (int i = -4; i <= 4; i++)
        {
            // The posts roughly follow the deck: i = 0 gives y - 8, and i = 4 gives y + 13.6, near
            // the ends at y + 14.
            float top = y - 8 + i * i * 1.35f;
            lines.Stroke(x + i * 9.5f, top, x + i * 9.5f, top - 6, 2, b.Dice, 0, 1, 1);
        }
        lines.Stroke([new(x - 42, y + 14), new(x - 21, y - 2), new(x, y - 8), new(x + 21, y - 2), new(x + 42, y + 14)], 2,
            b.Dice, 0.8f, 0.6f);
        lines.Stroke([new(x - 15, y + 20), new(x - 11, y + 7), new(x, y + 1), new(x + 11, y + 7), new(x + 15, y + 20)], 1.6f,
            b.Dice, 0.8f, 0.6f);
        b.Fill(lines, Ink.Thin(0.8f));
    }

    /// <summary>驼铃: camels that rest by a well.</summary>
    public void CamelsAtTheWell(float x, float y)
    {
        SKPathBuilder well = new(), frame = new();
        well.Polygon(new(x - 9, y + 8), new(x + 9, y + 8), new(x + 9, y - 1), new(x - 9, y - 1));
        frame.Stroke(x - 9, y, x - 7, y - 18, 1.8f, b.Dice, 0, 1, 1);
        frame.Stroke(x + 9, y, x + 7, y - 18, 1.8f, b.Dice, 0, 1, 1);
        frame.Stroke(x - 10, y - 17, x + 10, y - 17, 2, b.Dice, 0, 1, 1);
        frame.Stroke(x, y - 17, x, y - 1, 0.9f, b.Dice, 0, 1, 1);
        b.Fill(well, Rock);
        b.Fill(frame, Ink.Thin(0.8f));
        // The headings turn the camels on both sides towards the well.
        Camel(x - 32, y + 8, 1);
        Camel(x + 33, y + 12, -1);
        Camel(x + 52, y + 2, -1);
    }

    /// <summary>
    /// The heading, 1 for right or -1 for left, turns only the neck and head. Humps and legs keep
    /// their places either way.
    /// </summary>
    void Camel(float x, float foot, float heading)
    {
        SKPathBuilder body = new(), legs = new();
        body.Blob(x, foot - 13, 10, 5, b.Dice, 0.05f);
        body.Blob(x - 4, foot - 19, 3, 4, b.Dice, 0.05f);
        body.Blob(x + 4, foot - 19, 3, 4, b.Dice, 0.05f);
        body.Stroke([new(x + heading * 8, foot - 12), new(x + heading * 14, foot - 13), new(x + heading * 15, foot - 24)], 3.6f,
            b.Dice, 1, 0.8f);
        body.Stroke(x + heading * 14, foot - 24, x + heading * 20, foot - 23, 3.6f, b.Dice, 0, 1, 0.6f);
        foreach (float leg in (float[])[-7, -4, 5, 8]) legs.Stroke(x + leg, foot - 10, x + leg, foot, 2, b.Dice, 0, 1, 0.8f);
        // The legs begin at foot - 10, above the belly at about foot - 8, and the body painted
        // after them hides their tops.
        b.Fill(legs, new SKColor(142, 98, 62));
        b.Fill(body, new SKColor(176, 126, 82));
    }

    /// <summary>月牙: a pool like a young moon, in the sand.</summary>
    public void CrescentPool(float x, float y)
    {
        // The moon is the first oval less the second. The second is set to the right and higher,
        // so what remains is thickest on the left, about 22, and about 12 at the bottom, with its
        // opening to the upper right.
        SKPathBuilder outer = new(), shadow = new();
        outer.AddOval(SKRect.Create(x - 38, y - 14, 76, 40));
        shadow.AddOval(SKRect.Create(x - 16, y - 19, 68, 33));
        using SKPath disc = outer.Detach(), dark = shadow.Detach(), moon = disc.Op(dark, SKPathOp.Difference);
        b.Glow(x, y + 6, 66, 32, Paper.Thin(0.8f));
        b.Fill(moon, Ink.Thin(0.35f), 1.2f);
        b.Fill(moon, new SKColor(0x66, 0x96, 0x9E));
        var reeds = new SKPathBuilder();
        for (int i = 0; i < 16; i++)
        {
            // The turn runs from 1.6 to 3.7 radians, which with y downwards goes from the bottom
            // round the left side. Radii of 40 and 21 set the reeds just outside the pool's 38 and
            // 20.
            float turn = 1.6f + i * 0.14f, foot = y + 6 + MathF.Sin(turn) * 21;
            reeds.Stroke(x + MathF.Cos(turn) * 40, foot, x + MathF.Cos(turn) * 40 + b.Dice.Around(4), foot - b.Dice.Range(6, 12),
                1.3f, b.Dice);
        }
        b.Fill(reeds, new SKColor(0x62, 0x68, 0x42));
        trees.Broadleaf(x - 66, y + 2, 44, Trees.Poplar);
        trees.Broadleaf(x + 70, y + 20, 40, Trees.Poplar);
    }
}
