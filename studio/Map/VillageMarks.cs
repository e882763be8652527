/*
 * Paints the landmarks of villages by the water and in the snow, and holds the brush, trees,
 * colours and small helpers that the inland landmarks use too. A public method places its parts
 * around x, y and fills them from back to front. Pool, Lantern, Planks, Person and Smoke paint at
 * once when called, while shapes kept in a builder appear only at their Fill, so the place of a
 * helper call among the fills decides what it covers. Lights are painted as shapes and also added
 * to houses.Lamps at about the same point.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>The one thing that each village is known for. X and y are the middle of the place kept free for it.</summary>
sealed partial class VillageMarks(Houses houses)
{
    static readonly SKColor
        Water = new(0x8E, 0xAC, 0xAA), Rock = new(0xB4, 0xAE, 0x9A), Soot = new(0x56, 0x50, 0x4C), Leaf = new(0x6E, 0x92, 0x62),
        Clay = new(0xB8, 0x86, 0x5C), Steam = new(0xF6, 0xF3, 0xEA);

    readonly Brush b = houses.Brush;
    /// <summary>
    /// Made without a veil, so these trees keep their full colour.
    /// </summary>
    readonly Trees trees = new(houses.Brush);

    /// <summary>渔灯: lamps on the moorings, for boats that have not come back.</summary>
    public void MooredLamps(float x, float y)
    {
        Pool(x, y + 10, 66, 13);
        Details.Boat(b, x - 30, y + 9, hasSail: false);
        Details.Boat(b, x + 34, y + 13, hasSail: false);
        // The poles stand 28 apart, from x - 56 to x + 56, with feet at y + 4 and y + 20 by turns.
        // Both lie within the pool, which spans about y - 3 to y + 23.
        for (int i = 0; i < 5; i++) Lantern(x - 56 + i * 28, y + (i % 2 == 0 ? 4 : 20), 25);
    }

    /// <summary>桃坞: a boat landing among peach trees.</summary>
    public void Landing(float x, float y)
    {
        Pool(x, y + 10, 46, 11);
        Details.Boat(b, x + 6, y + 11, hasSail: false);
        Planks(x - 34, y + 9, 26);
        trees.Broadleaf(x + 58, y + 12, 46, Trees.Blossom);
        trees.Broadleaf(x - 62, y + 18, 42, Trees.Blossom);
        var petals = new SKPathBuilder();
        // Petals come last, so they lie on the water, the boat and the trees alike.
        for (int i = 0; i < 40; i++) petals.Blob(x + b.Dice.Around(74), y + b.Dice.Range(-8, 26), 1.3f, 0.9f, b.Dice);
        b.Fill(petals, Trees.Blossom);
    }

    /// <summary>石泉: a spring between stones.</summary>
    public void Spring(float x, float y)
    {
        // The middle stone is last in the list and so overlaps the other two. The pool then covers
        // the feet of all three.
        foreach (float place in (float[])[-19, 15, -3]) Mountains.Rock(b, x + place, y - 2, b.Dice.Range(11, 15));
        Pool(x, y + 5, 22, 8);
        var fall = new SKPathBuilder();
        // The streams are 1.8 apart at the top and 2.6 at the bottom, so the fall widens. It ends
        // at y + 3, below the pool's upper edge at about y - 3.
        for (int i = 0; i < 4; i++) fall.Stroke(x - 3 + i * 1.8f, y - 9, x - 4 + i * 2.6f, y + 3, 1.6f, b.Dice, 0, 1, 0.6f);
        b.Fill(fall, SKColors.White.WithAlpha(220));
    }

    /// <summary>采菱: round tubs among water chestnuts.</summary>
    public void WaterChestnuts(float x, float y)
    {
        Pool(x, y + 8, 52, 19);
        SKPathBuilder leaves = new(), tubs = new(), rims = new();
        for (int i = 0; i < 46; i++)
        {
            // The square root spreads the leaves evenly instead of crowding the middle. Reaches of
            // 45 and 14 keep them inside the pool's 52 and 19.
            float turn = b.Dice.Next() * MathF.Tau, away = MathF.Sqrt(b.Dice.Next());
            leaves.Blob(x + MathF.Cos(turn) * away * 45, y + 8 + MathF.Sin(turn) * away * 14, 2.6f, 1.4f, b.Dice);
        }
        foreach (var (dx, dy) in ((float, float)[])[(-22, 6), (6, 14), (27, 4)])
        {
            tubs.Blob(x + dx, y + dy, 7, 4.5f, b.Dice, 0.04f);
            rims.Stroke(x + dx - 7, y + dy - 1, x + dx + 7, y + dy - 1, 2, b.Dice, 0.2f, 1, 1);
            // Painted at once, while the tubs wait for their Fill below. The tub then covers the
            // figure's lower part, so the person sits in it; filling the tubs first would stand
            // them on top.
            Person(x + dx, y + dy - 1, new(70, 92, 110));
        }
        b.Fill(leaves, Leaf.Thin(0.85f));
        b.Fill(tubs, Wood);
        b.Fill(rims, Ink.Thin(0.8f));
    }

    /// <summary>青萝: vines over walls and roofs.</summary>
    public void Vines(float x, float y)
    {
        SKPathBuilder leaves = new(), stems = new();
        for (int i = 0; i < 26; i++)
        {
            // Vines hang from 10 to 66 above y. No wall is painted here, so the houses they grow
            // on must already be there.
            float from = x + b.Dice.Around(66), top = y - b.Dice.Range(10, 66), length = b.Dice.Range(7, 18);
            stems.Stroke(from, top, from + b.Dice.Around(4), top + length, 1, b.Dice, b.Dice.Around(0.2f));
            for (int k = 0; k < 7; k++) leaves.Blob(from + b.Dice.Around(4), top + b.Dice.Next() * length, 2.1f, 1.6f, b.Dice);
        }
        b.Fill(stems, Leaf.Thin(0.9f));
        b.Fill(leaves, Mix(Leaf, Ink, 0.15f).Thin(0.85f));
    }

    /// <summary>芦花: reeds taller than the huts.</summary>
    public void TallReeds(float x, float y)
    {
        SKPathBuilder stems = new(), plumes = new();
        for (int i = 0; i < 90; i++)
        {
            // Reeds stand 40 to 104 away on either side, which keeps the middle free.
            float side = b.Dice.Chance(0.5f) ? 1 : -1, foot = x + side * b.Dice.Range(40, 104);
            // Reeds within 52 of the middle are cut to 0.6, so 34 to 62 becomes about 20 to 37.
            // The tip moves right on both sides, as under one wind.
            float height = b.Dice.Range(34, 62) * (MathF.Abs(foot - x) > 52 ? 1 : 0.6f), root = y + b.Dice.Range(4, 26),
                tip = foot + height * 0.22f;
            stems.Stroke(foot, root, tip, root - height, 1.2f, b.Dice, 0.1f, 1, 0.4f);
            // The plume starts 7 below the tip and ends 5 above it, so it wraps the end of the
            // stem.
            plumes.Stroke(tip - 1, root - height + 7, tip + 3, root - height - 5, 3.2f, b.Dice, 0.15f, 0.3f, 0.2f);
        }
        b.Fill(stems, new SKColor(146, 138, 92).Thin(0.85f));
        b.Fill(plumes, new SKColor(236, 222, 196).Thin(0.95f));
    }

    /// <summary>听潮: a pavilion without walls, open to the sound of the sea.</summary>
    public void OpenPavilion(float x, float y)
    {
        var posts = new SKPathBuilder();
        var floor = new SKPathBuilder();
        floor.Polygon(new(x - 24, y + 12), new(x + 24, y + 12), new(x + 20, y + 6), new(x - 20, y + 6));
        for (int i = 0; i < 5; i++) posts.Stroke(x - 20 + i * 10, y + 10, x - 20 + i * 10, y - 14, 2, b.Dice, 0, 1, 1);
        b.Fill(floor, Rock);
        b.Fill(posts, Cinnabar.Thin(0.85f));
        // The roof starts 2 below the tops of the posts and is painted after them, which hides
        // their ends.
        houses.HipRoof(x, y - 12, 30, 15, 0.4f);
        Lantern(x - 34, y + 14, 18);
        houses.Lamps.Add(x, y - 8, 2.6f);
    }

    /// <summary>雪炉: a kettle for the whole village, steaming in the snow.</summary>
    public void Kettle(float x, float y)
    {
        SKPathBuilder fire = new(), pot = new(), lines = new();
        fire.Blob(x, y + 9, 12, 5, b.Dice, 0.4f);
        pot.Blob(x, y - 2, 14, 10, b.Dice, 0.04f);
        lines.Stroke([new(x + 12, y - 4), new(x + 19, y - 8), new(x + 22, y - 13)], 4, b.Dice, 1, 0.8f);
        lines.Stroke([new(x - 11, y - 8), new(x - 6, y - 22), new(x + 6, y - 22), new(x + 11, y - 8)], 2, b.Dice, 1, 0.9f);
        foreach (int side in (int[])[-1, 1]) lines.Stroke(x + side * 10, y + 5, x + side * 13, y + 13, 2.4f, b.Dice, 0, 1, 1);
        // The fire goes down first, so the pot stands before it, and the legs and handle come
        // last.
        b.Fill(fire, new SKColor(222, 112, 54));
        b.Fill(pot, Soot);
        b.Fill(lines, Ink.Thin(0.9f));
        houses.Lamps.Add(x, y + 9, 6);
        // The steam starts just beyond the spout, which ends at x + 22, y - 13.
        Smoke(x + 26, y - 18, Steam, 70);
    }

    void Pool(float x, float y, float halfWidth, float halfHeight)
    {
        SKPathBuilder pool = new(), rim = new(), ripples = new();
        pool.Blob(x, y, halfWidth, halfHeight, b.Dice, 0.1f);
        // Detached once, because both the fill and the Inside call need the finished path.
        using var shape = pool.Detach();
        // Wider than the water and painted before it, so only a damp edge shows around the pool.
        b.Glow(x, y, halfWidth * 1.3f, halfHeight * 1.5f, Ochre.Thin(0.16f));
        b.Fill(shape, Water);
        b.Inside(shape, () => b.Glow(x, y - halfHeight, halfWidth, halfHeight * 0.8f, Azurite.Thin(0.3f)));
        // The line runs along the far bank only, from the left end over the top to the right end;
        // the near bank stays soft.
        rim.Stroke(Curves.Curve([new(x - halfWidth, y), new(x - halfWidth * 0.7f, y - halfHeight * 0.75f), new(x, y - halfHeight),
            new(x + halfWidth * 0.7f, y - halfHeight * 0.75f), new(x + halfWidth, y)]), 1.7f, b.Dice, 0.2f, 0.1f);
        b.Fill(rim, Ink.Thin(0.55f));
        // One ripple for every 6 of the half-width, rounded down: 66 gives 11, 22 gives 3, and
        // under 6 there are none.
        for (int i = (int)(halfWidth / 6); i > 0; i--)
        {
            float from = x + b.Dice.Around(halfWidth * 0.6f), level = y + b.Dice.Around(halfHeight * 0.6f);
            ripples.Stroke(from, level, from + b.Dice.Range(6, 13), level, 1, b.Dice, 0.04f);
        }
        b.Fill(ripples, Azurite.Thin(0.5f));
    }

    /// A lamp on a pole.
    void Lantern(float x, float foot, float height)
    {
        SKPathBuilder pole = new(), lamp = new();
        pole.Stroke(x, foot, x, foot - height, 1.5f, b.Dice, 0, 1, 1);
        pole.Stroke(x, foot - height, x + 6, foot - height, 1.2f, b.Dice, 0, 1, 1);
        // The lamp hangs from an arm that reaches 6 to the right of the pole. The light added
        // below uses the same point, so move both together.
        lamp.Blob(x + 6, foot - height + 5, 3, 4, b.Dice, 0.05f);
        b.Fill(pole, Ink.Thin(0.8f));
        b.Fill(lamp, Cinnabar);
        houses.Lamps.Add(x + 6, foot - height + 5, 3);
    }

    void Planks(float x, float y, float length)
    {
        SKPathBuilder deck = new(), lines = new();
        deck.Polygon(new(x, y - 4), new(x + length, y - 4), new(x + length, y + 2), new(x, y + 2));
        // Seven lines, both ends included, mark six boards. They run 3 past the deck's lower edge
        // and so serve as its posts.
        for (int i = 0; i <= 6; i++) lines.Stroke(x + length * i / 6, y - 4, x + length * i / 6, y + 5, 1.1f, b.Dice, 0, 1, 1);
        b.Fill(deck, new SKColor(190, 160, 116));
        b.Fill(lines, Ink.Thin(0.7f));
    }

    /// <summary>
    /// The foot is where the figure stands or sits; the head ends about 11.6 above it.
    /// </summary>
    void Person(float x, float foot, SKColor robe)
    {
        SKPathBuilder body = new(), head = new();
        body.Stroke(x, foot, x, foot - 8, 5, b.Dice, 0, 1, 0.6f);
        head.Blob(x, foot - 9.5f, 1.9f, 2.1f, b.Dice, 0.05f);
        b.Fill(body, robe);
        b.Fill(head, Ink);
    }

    void Smoke(float x, float y, SKColor color, float height)
    {
        for (int i = 0; i < 9; i++)
        {
            // Dividing by 8f and not 8 keeps the fraction, so nine puffs run from 0 to 1. They
            // grow from 5 to 20 and thin from 0.8 to 0.2.
            float t = i / 8f, size = 5 + 15 * t;
            // The drift grows with the square of t: 6.5 to the right at half height and 26 at the
            // top, so the smoke rises straight and then bends.
            b.Glow(x + t * t * 26 + b.Dice.Around(3), y - t * height, size * 1.25f, size, color.Thin(0.8f - 0.6f * t));
        }
    }
}
