/*
 * Lays a slanted, bent net of plots around a point and paints those that lie near enough, outside
 * the town and on fertile land. Paint finds the corners and tests each plot, and Plot fills its
 * soil at once. Banks and plants are only gathered in the two shared paths, which Paint fills
 * after the last plot so that no neighbour's soil covers them.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>
/// A patchwork of plots that share their banks, around a town or village: as wide as the land allows, if it lies in one.
/// </summary>
sealed class Farmland(Brush b, Terrain? terrain = null)
{
    static readonly SKColor[] Crops =
        [new(184, 190, 148), new(204, 198, 152), new(220, 200, 152), new(206, 208, 186), new(170, 180, 138)];

    readonly SKPathBuilder banks = new(), rows = new();

    /// <param name="town">Half the width that is kept free for the walls.</param>
    public void Paint(float x, float y, float town)
    {
        // One salt serves the whole net: a corner depends on i, j and salt alone, so the four
        // plots that meet there compute the same point.
        int salt = b.Dice.Pick(100000);
        float skew = b.Dice.Range(8, 18) * (b.Dice.Chance(0.5f) ? 1 : -1);
        for (int j = -10; j < 10; j++)
            for (int i = -9; i < 9; i++)
            {
                SKPoint[] plot = [Corner(i, j), Corner(i + 1, j), Corner(i + 1, j + 1), Corner(i, j + 1)];
                var middle = Curves.Between(plot[0], plot[2], 0.5f);
                float reach = 95 + town + 160 * (Noise.Fractal(i * 0.35f, j * 0.35f, salt + 2, 2) - 0.5f);
                bool isTown = MathF.Abs(middle.X - x) < town + 24 && MathF.Abs(middle.Y - y) < town * 0.75f;
                // Dividing by 1.5 widens the patch: a reach of 150 allows 225 to the sides but 150
                // up and down.
                if (!isTown && new SKPoint((middle.X - x) / 1.5f, middle.Y - y).Length < reach && IsFertile(middle)) Plot(plot);
            }
        b.Fill(rows, new SKColor(82, 92, 56).Thin(0.5f));
        b.Fill(banks, new SKColor(122, 108, 76).Thin(0.4f));

        // A cell is 40 by 23. The noise may shift a corner by more than half a cell, but it
        // changes slowly from one corner to the next, so neighbours move together.
        SKPoint Corner(int i, int j) => new(x + i * 40 + j * skew + (Noise.Value(i * 0.4f, j * 0.5f, salt) - 0.5f) * 60,
            y + j * 23 + (Noise.Value(i * 0.3f, j * 0.4f, salt + 1) - 0.5f) * 46);
    }

    bool IsFertile(SKPoint place)
    {
        // Without a terrain every place counts as fertile.
        if (terrain == null) return true;
        var land = terrain.At(place.X, place.Y);
        return land is { Snow: < 0.4f, Desert: < 0.5f, Forest: < 0.3f, Hill: < 0.25f }
            && terrain.Road(place.X, place.Y) > 24 && terrain.Shore(place.X, place.Y) > 34;
    }

    void Plot(SKPoint[] corners)
    {
        var soil = new SKPathBuilder();
        soil.Polygon(corners);
        b.Fill(soil, Crops[b.Dice.Pick(Crops.Length)].Thin(b.Dice.Range(0.25f, 0.6f)), 1.5f);
        for (int i = 0; i < 4; i++)
        {
            // The remainder leads from the last corner back to the first. Even sides are the upper
            // and lower banks, drawn a little thicker.
            var (from, to) = (corners[i], corners[(i + 1) % 4]);
            banks.Stroke(from.X, from.Y, to.X, to.Y, i % 2 == 0 ? 1.6f : 1.3f, b.Dice, b.Dice.Around(0.03f), 0.8f, 0.6f);
        }
        if (b.Dice.Chance(0.35f)) return;
        for (int row = 1; row < 4; row++)
            for (float t = 0.12f; t < 0.9f; t += b.Dice.Range(0.13f, 0.2f))
            {
                // Corner 3 comes before 2 so that both edges run from left to right; the rows then
                // lie at a quarter, a half and three quarters of the way down.
                var plant = Curves.Between(Curves.Between(corners[0], corners[1], t), Curves.Between(corners[3], corners[2], t),
                    row / 4f);
                rows.Stroke(plant.X, plant.Y + 1, plant.X + b.Dice.Around(1.5f), plant.Y - 3, 1.1f, b.Dice);
            }
    }
}
