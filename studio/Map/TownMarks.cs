/*
 * Paints the landmark that sets one town apart. Towns.Paint makes a TownMarks for the town, and
 * the plan's delegates choose the method: Middle runs among the house rows, with y six units above
 * the town's centre, and Around runs last, with the centre itself. Y grows downwards, so
 * plan.Front is added to reach the front wall and plan.Back subtracted to reach the back one.
 * Shapes are gathered in path builders and filled from back to front, so moving a Fill changes
 * what covers what.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>The one thing that each town is known for. Places are counted from the middle of the town.</summary>
sealed class TownMarks(Houses houses, TownPlan plan)
{
    static readonly SKColor Water = new(0x8E, 0xAC, 0xAA), Mist = new(0xF2, 0xEC, 0xDD), Jar = new(0x9A, 0x5E, 0x3C);

    readonly Brush b = houses.Brush;
    readonly Masonry stones = new(houses, plan.Stone);

    public void Hall(float x, float y) => houses.Hall(x, y, 42);

    /// <summary>阳溪: a tea stall beside the great gate, with one bench.</summary>
    public void TeaStall(float x, float y)
    {
        float left = x + 46, foot = y + plan.Front + 24;
        SKPathBuilder awning = new(), lines = new();
        awning.Polygon(new(left - 4, foot - 15), new(left + 30, foot - 15), new(left + 25, foot - 24), new(left + 1, foot - 24));
        b.Fill(awning, new SKColor(206, 118, 84));
        foreach (float post in (float[])[0, 26]) lines.Stroke(left + post, foot, left + post, foot - 16, 1.4f, b.Dice, 0, 1, 1);
        lines.Stroke(left - 4, foot - 15, left + 30, foot - 15, 1.4f, b.Dice, 0, 1, 1);
        lines.Stroke(left + 6, foot - 5, left + 21, foot - 5, 2.4f, b.Dice, 0, 1, 1);
        lines.Stroke(left + 34, foot + 1, left + 50, foot + 1, 2.4f, b.Dice, 0, 1, 1);
        lines.Stroke(left + 36, foot + 1, left + 36, foot + 5, 1.2f, b.Dice, 0, 1, 1);
        lines.Stroke(left + 48, foot + 1, left + 48, foot + 5, 1.2f, b.Dice, 0, 1, 1);
        b.Fill(lines, Ink.Thin(0.8f));
        houses.Lamps.Add(left + 13, foot - 11, 2.4f);
    }

    /// <summary>镜湖: a pagoda that stands upside down in the town's own lake.</summary>
    public void Mirror(float x, float y)
    {
        var pond = new SKPathBuilder();
        pond.Blob(x, y + 10, 40, 20, b.Dice, 0.08f);
        using var shape = pond.Detach();
        b.Fill(shape, Water);
        using var faint = new SKPaint { Color = SKColors.White.WithAlpha(120) };
        b.Inside(shape, () =>
        {
            // The layer fades the finished pagoda as a whole, so its overlapping strokes do not
            // show through one another. The matching Restore also drops the flip below.
            b.Canvas.SaveLayer(faint);
            // With the Scale below, a height h becomes 2 * (y - 4) - h, a flip about the waterline
            // y - 4: a point at y - 14 lands at y + 6. Scaling first would flip the shift as well.
            b.Canvas.Translate(0, 2 * (y - 4));
            b.Canvas.Scale(1, -1);
            // A separate Lamps takes anything the reflection adds, which keeps it out of
            // houses.Lamps.
            new Houses(b, new Lamps(b.Canvas)).Pagoda(x, y - 4, 38);
            b.Canvas.Restore();
        });
        var ripples = new SKPathBuilder();
        for (int i = 0; i < 9; i++)
        {
            float from = x + b.Dice.Around(26), level = y + b.Dice.Range(4, 24);
            ripples.Stroke(from, level, from + b.Dice.Range(7, 15), level, 1, b.Dice, 0.03f);
        }
        b.Fill(ripples, Paper.Thin(0.7f));
        houses.Pagoda(x, y - 4, 66);
    }

    /// <summary>白鹭: egrets on the roofs and above them.</summary>
    public void Egrets(float x, float y)
    {
        // i * 37 % 50 scatters the heights without dice: 0, 37, 24, 11, 48 and so on, from y - 32
        // down to y + 16. The last argument is -1 for even birds and 1 for odd ones.
        for (int i = 0; i < 9; i++)
            Creatures.Standing(b, x + (i - 4) * 17 + b.Dice.Around(6), y - 32 + i * 37 % 50, i % 2 * 2 - 1);
        for (int i = 0; i < 5; i++)
            Creatures.Flying(b, x + 30 + i * 22, y - 74 - i * 8 + b.Dice.Around(5), b.Dice.Range(9, 12), 1, Creatures.Egret);
    }

    /// <summary>望潮: a terrace high above the roofs, from which the tide is watched.</summary>
    public void Terrace(float x, float y)
    {
        float foot = y + 14;
        // Half-widths are 32, 26 and 20, and each foot is 19 above the one before. Three tiers
        // make the 57 that the hall and the flag stand on, so another tier changes those too.
        for (int i = 0; i < 3; i++) stones.Wall(x - 32 + i * 6, x + 32 - i * 6, foot - i * 19, 19);
        houses.Hall(x, foot - 57, 34, 3);
        stones.Flag(x - 24, foot - 57);
    }

    /// <summary>寒灯: a single lantern on a tower; every other window is dark.</summary>
    public void OneLamp(float x, float y)
    {
        stones.Wall(x - 11, x + 11, y + 12, 22);
        stones.Wall(x - 8, x + 8, y - 10, 26);
        SKPathBuilder lantern = new();
        lantern.Polygon(new(x - 5, y - 36), new(x + 5, y - 36), new(x + 5, y - 48), new(x - 5, y - 48));
        b.Fill(lantern, new SKColor(236, 168, 84));
        houses.HipRoof(x, y - 47, 11, 9, 0.3f);
        // The lantern's own lamp is added after this, so it is not there yet to be covered.
        // Towns.Paint later covers a strip along the front wall, whose top lies 30 below this
        // lamp.
        houses.Lamps.Cover(x - 200, y - 100, x + 200, y + 100);
        houses.Lamps.Add(x, y - 42, 8);
    }

    /// <summary>云阙: steps that climb out of one cloud and end in another.</summary>
    public void StepsIntoClouds(float x, float y)
    {
        float top = y + plan.Front + 2;
        SKPathBuilder stairs = new(), lines = new();
        stairs.Polygon(new(x - 13, top), new(x + 13, top), new(x + 24, top + 78), new(x - 24, top + 78));
        b.Fill(stairs, new SKColor(228, 222, 206));
        for (int i = 0; i < 20; i++)
        {
            // The lines widen with the stairs: 13 at the top, and 13 + 19 * 0.58, about 24, on the
            // last step.
            float level = top + i * 4, half = 13 + i * 0.58f;
            lines.Stroke(x - half, level, x + half, level, 1.1f, b.Dice, 0, 1, 1);
        }
        foreach (int side in (int[])[-1, 1]) lines.Stroke(x + side * 13, top, x + side * 24, top + 78, 2, b.Dice, 0, 1, 0.9f);
        b.Fill(lines, Ink.Thin(0.55f));
        Cloud(x, top + 74, 70);
        Cloud(x - 92, top - 8, 62);
        Cloud(x + 96, top + 6, 66);
        Cloud(x - 50, y - plan.Back - 16, 60);
        Cloud(x + 46, y - plan.Back - 24, 66);
    }

    void Cloud(float x, float y, float size)
    {
        for (int i = 0; i < 7; i++)
            b.Glow(x + b.Dice.Around(size * 0.6f), y + b.Dice.Around(size * 0.1f), size * b.Dice.Range(0.4f, 0.8f),
                size * b.Dice.Range(0.13f, 0.24f), Mist.Thin(0.85f));
    }

    /// <summary>松涛: old pines, all bent by one wind.</summary>
    public void BentPines(float x, float y)
    {
        var trees = new Trees(b);
        // The gap from -58 to 30 keeps the gate at x open. A wind above zero makes Pine put its
        // pads to the right.
        float[] places = [-112, -92, -58, 30, 64, 98, 116];
        for (int i = 0; i < places.Length; i++)
            trees.Pine(x + places[i], y + plan.Front + (i % 2 == 0 ? 2 : 16), b.Dice.Range(62, 88),
                wind: b.Dice.Range(0.34f, 0.5f));
    }

    /// <summary>落雁: a long wall of archers under a sky with the last geese.</summary>
    public void Geese(float x, float y)
    {
        // 61 is half of this town's HalfWidth of 122 and falls midway between two of its seven
        // towers. 17 is the wall height that Towns.Paint uses for a HalfWidth over 100. Change
        // them together.
        foreach (int side in (int[])[-1, 1]) stones.Flag(x + side * 61, y + plan.Front - 17);
        for (int i = -3; i <= 3; i++)
            Creatures.Flying(b, x + 20 + i * 17, y - 92 + Math.Abs(i) * 9, 9, 1, Creatures.Goose);
    }

    /// <summary>赤沙: jars of water along the red wall.</summary>
    public void WaterJars(float x, float y)
    {
        SKPathBuilder jars = new(), mouths = new();
        for (int i = 0; i < 14; i++)
        {
            // Seven jars go on either side of the gate, from -84 to -36 and from 34 to 82. Odd
            // ones stand 5 lower, as a second row.
            float place = x + (i < 7 ? -84 + i * 8 : 34 + (i - 7) * 8), foot = y + plan.Front + 9 + i % 2 * 5;
            jars.Blob(place, foot - 4, 4, 5, b.Dice, 0.06f);
            mouths.Stroke(place - 2.5f, foot - 9, place + 2.5f, foot - 9, 1.6f, b.Dice, 0, 1, 1);
        }
        b.Fill(jars, Jar);
        b.Fill(mouths, Ink.Thin(0.8f));
    }
}
