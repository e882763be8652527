/*
 * Paints single trees that grow up from a foot point, with sizes taken as fractions of the height.
 * The public methods strew strokes and blobs from b.Dice into path builders and then lay them with
 * the private Fill, which applies the veil. Parts of one colour share one path, so translucent
 * paint is laid once and overlapping clumps do not darken one another. The order of the Fill calls
 * decides which part lies on top. Y grows downwards, so a height is subtracted from the foot.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>
/// Trees that a player can tell apart. A veiled one is painted with more water: mixed in a wood, they give it depth and mist.
/// </summary>
sealed class Trees(Brush b, float veil = 0)
{
    static readonly SKColor[] Leaves =
        [new(140, 152, 122), new(118, 138, 118), new(158, 160, 126), new(106, 126, 114), new(132, 138, 122)];
    static readonly SKColor Snow = new(0xF4, 0xF1, 0xE8), Bark = new(120, 84, 60);

    public static readonly SKColor Maple = new(188, 106, 70), Blossom = new(222, 156, 144), Poplar = new(206, 162, 78);

    /// <summary>
    /// A veil of 0.25 mixes in 0.155 of Paper, and 0 leaves the colour as it is. Trunks pass
    /// through here too, so they fade with their leaves.
    /// </summary>
    void Fill(SKPathBuilder shape, SKColor color, float strength) =>
        b.Fill(shape, Mix(color, Paper, veil * 0.62f).Thin(strength));

    public void Broadleaf(float x, float foot, float height, SKColor? leaf = null)
    {
        // Painted before the crown, which then hides the ends of the limbs.
        Trunk(x, foot, height * 0.5f, height * 0.045f);
        SKPathBuilder crown = new(), shade = new(), dots = new();
        // A given leaf skips both the maple chance and the pick. Without one, a tree with a veil
        // under 0.3 turns maple about once in a hundred.
        var color = leaf ?? (veil < 0.3f && b.Dice.Chance(0.01f) ? Maple : Leaves[b.Dice.Pick(Leaves.Length)]);
        int clumps = 4 + b.Dice.Pick(3);
        for (int i = 0; i < clumps; i++)
        {
            // The first clump sits in the middle and closes the hole that the ring of the others
            // would leave.
            float angle = i * MathF.Tau / clumps + b.Dice.Around(0.5f), reach = i == 0 ? 0 : height * b.Dice.Range(0.16f, 0.3f);
            // The ring is wider than it is tall. The highest clump can reach 0.62 + 0.3 * 0.75 +
            // 0.23 = 1.075 of the height, so height is a guide and not a limit.
            float cx = x + MathF.Cos(angle) * reach * 1.15f, cy = foot - height * 0.62f + MathF.Sin(angle) * reach * 0.75f;
            float radius = height * b.Dice.Range(0.13f, 0.23f);
            crown.Blob(cx, cy, radius * 1.2f, radius, b.Dice);
            shade.Blob(cx + radius * 0.25f, cy + radius * 0.4f, radius * 0.8f, radius * 0.5f, b.Dice);
            for (int k = 0; k < 11; k++)
            {
                // The square root spreads the dots evenly over the clump; a plain draw would crowd
                // them in the middle. A draw of 0.25 lands at half the reach.
                float turn = b.Dice.Next() * MathF.Tau, away = MathF.Sqrt(b.Dice.Next()) * radius * 1.1f;
                float px = cx + MathF.Cos(turn) * away * 1.2f, py = cy + MathF.Sin(turn) * away;
                dots.Stroke(px, py, px + b.Dice.Around(2.4f), py + b.Dice.Range(0.8f, 2.4f), b.Dice.Range(1.2f, 2.3f), b.Dice, 0,
                    0.7f, 0.4f);
            }
        }
        Fill(crown, color, 0.9f);
        Fill(shade, Mix(color, Ink, 0.5f), 0.35f);
        Fill(dots, Mix(color, Ink, 0.8f), 0.6f);
    }

    /// <summary>
    /// Flat clouds of needles on alternate sides, the topmost an umbrella. The wind bends a trunk to the right.
    /// </summary>
    public void Pine(float x, float foot, float height, bool isSnowy = false, float wind = 0)
    {
        // The lean is how far the wind moves the tip: height 60 and wind 0.5 give 30. The trunk's
        // points take 0.15, 0.5 and 1 of it, so it bends more towards the top.
        float bend = b.Dice.Around(0.1f) * height, lean = wind * height;
        SKPathBuilder trunk = new(), pads = new(), needles = new(), snow = new();
        trunk.Stroke(
            [
                new(x, foot), new(x + bend + lean * 0.15f, foot - height * 0.35f),
                new(x + bend * 0.4f + lean * 0.5f, foot - height * 0.7f), new(x + bend * 0.9f + lean, foot - height),
            ], height * 0.055f, b.Dice, 1, 0.4f);
        // Three tiers at the least, so tiers - 1 is never zero below and t runs from 0 to 1.
        int tiers = 3 + b.Dice.Pick(3);
        float side = b.Dice.Chance(0.5f) ? 1 : -1;
        for (int i = 0; i < tiers; i++, side = -side)
        {
            float t = i / (float)(tiers - 1), cy = foot - height * (0.4f + 0.56f * t + b.Dice.Around(0.03f));
            float width = height * (0.23f - 0.05f * t) * b.Dice.Range(0.75f, 1.25f) * (1 + wind * 0.5f);
            // Without wind the pads alternate by side; with wind they go right. The last factor
            // leaves only 0.15 of the offset at the top, which sets the umbrella over the trunk.
            float cx = x + bend * 0.6f + lean * (0.3f + t * 0.7f)
                + (wind > 0 ? 1 : side) * width * b.Dice.Range(0.4f, 0.9f) * (1 - t * 0.85f);
            for (int k = -1; k <= 1; k++)
            {
                float px = cx + k * width * 0.55f, py = cy + MathF.Abs(k) * height * 0.025f;
                pads.Blob(px, py, width * 0.5f, height * (k == 0 ? 0.075f : 0.055f), b.Dice);
                if (isSnowy) snow.Blob(px, py - height * 0.035f, width * 0.45f, height * 0.04f, b.Dice);
            }
            for (int k = 0; k < 18; k++)
            {
                float px = cx + b.Dice.Around(width), py = cy + height * b.Dice.Range(0.01f, 0.06f);
                // A needle leans outwards by 0.3 of its distance from the pad's centre, so the
                // tuft opens like a fan.
                needles.Stroke(px, py, px + (px - cx) * 0.3f + b.Dice.Around(1), py - height * b.Dice.Range(0.06f, 0.12f), 1.1f,
                    b.Dice);
            }
        }
        Fill(trunk, Mix(Ink, Bark, 0.35f), 0.85f);
        Fill(pads, isSnowy ? new(126, 144, 138) : Mix(new(92, 114, 104), new(130, 140, 116), b.Dice.Next()), 0.7f);
        Fill(needles, Ink, 0.55f);
        if (isSnowy) Fill(snow, Snow, 0.9f);
    }

    public void Bamboo(float x, float foot, float height)
    {
        SKPathBuilder culms = new(), leaves = new(), pale = new();
        for (int i = 0; i < 5; i++)
        {
            float cx = x + b.Dice.Around(height * 0.28f), tip = height * b.Dice.Range(0.75f, 1.1f),
                lean = b.Dice.Around(height * 0.16f);
            culms.Stroke(cx, foot + b.Dice.Around(2), cx + lean, foot - tip, 1.7f, b.Dice, 0.05f, 0.9f, 0.4f);
            for (int k = 0; k < 13; k++)
            {
                // Leaves start on the line from foot to tip, from 0.4 of the way up, which leaves
                // the lower culm bare.
                float t = b.Dice.Range(0.4f, 1), px = cx + lean * t, py = foot - tip * t, to = b.Dice.Around(height * 0.17f);
                (k % 2 == 0 ? leaves : pale).Stroke(px, py, px + to, py + b.Dice.Range(2, height * 0.12f), 2.2f, b.Dice, 0.08f,
                    0.3f, 0);
            }
        }
        // Pale leaves go behind the culms and dark ones before them, which gives the clump its
        // depth.
        Fill(pale, new(122, 150, 108), 0.85f);
        Fill(culms, new(92, 116, 84), 0.9f);
        Fill(leaves, new(52, 72, 58), 0.8f);
    }

    public void Bare(float x, float foot, float height)
    {
        var wood = new SKPathBuilder();
        // Minus a quarter turn points up. Depth 4 makes 1 + 2 + 4 + 8 + 16 = 31 strokes, and a way
        // from foot to twig measures 0.89 to 1.41 of the height.
        Branch(x, foot, -MathF.PI / 2 + b.Dice.Around(0.15f), height * 0.42f, height * 0.07f, 4);
        Fill(wood, Ink, 0.75f);

        void Branch(float fromX, float fromY, float angle, float length, float width, int depth)
        {
            float toX = fromX + MathF.Cos(angle) * length, toY = fromY + MathF.Sin(angle) * length;
            wood.Stroke(fromX, fromY, toX, toY, width, b.Dice, b.Dice.Around(0.08f), 1, 0.6f);
            // Tested after the stroke, so the twigs at depth 0 are still drawn.
            if (depth == 0) return;
            foreach (int side in (int[])[-1, 1])
                Branch(toX, toY, angle + side * b.Dice.Range(0.25f, 0.6f), length * b.Dice.Range(0.55f, 0.8f), width * 0.62f,
                    depth - 1);
        }
    }

    void Trunk(float x, float foot, float height, float width)
    {
        var wood = new SKPathBuilder();
        // Height is the trunk's own, half of the tree's in Broadleaf. The limbs start at half the
        // lean and about half the height, and so grow out of the stem.
        float lean = b.Dice.Around(height * 0.15f);
        wood.Stroke(x, foot, x + lean, foot - height, width * 1.3f, b.Dice, b.Dice.Around(0.08f), 1, 0.4f);
        wood.Stroke(x + lean * 0.5f, foot - height * 0.5f, x - height * 0.25f, foot - height * 1.05f, width * 0.7f, b.Dice);
        wood.Stroke(x + lean * 0.5f, foot - height * 0.55f, x + height * 0.3f, foot - height, width * 0.7f, b.Dice);
        Fill(wood, Ink, 0.8f);
    }
}
