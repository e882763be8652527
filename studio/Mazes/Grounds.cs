/*
 * Paints the layers that the floors of mazes are put together from: stains first, then paving or
 * planks, then grass or pebbles. MazePictures paints the same square several times side by side,
 * each time with a fresh Brush of the same seed, so a shape may run over one edge and come back on
 * the opposite one. That holds only while the methods here take their chance from b.Dice alone.
 */
using Canglan.Game.Exploration;
using Canglan.Stage.Painting;
using Canglan.Studio.Scenes;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Mazes;

/// <summary>What one walks on in a maze. Its joints run between the cells.</summary>
static class Grounds
{
    const float Cell = CellDiscoverUI.Side, Width = MazePicture.Columns * Cell;

    /// <summary>Cloudy stains and a few dry strokes, which any ground has.</summary>
    public static void Stains(Brush b, SKColor stain)
    {
        for (int i = 0; i < 30; i++)
        {
            using var blot = b.Blot(b.Dice.Range(0, Width), b.Dice.Range(0, Width), b.Dice.Range(40, 110), b.Dice.Range(24, 60));
            b.Wash(blot, (i % 3 == 0 ? White : stain).Thin(b.Dice.Range(0.06f, 0.18f)), 0.9f, 16);
        }
        for (int i = 0; i < 34; i++)
        {
            float x = b.Dice.Range(0, Width), y = b.Dice.Range(0, Width), length = b.Dice.Range(50, 170);
            b.Broad(Mix(stain, Ink, 0.4f).Thin(b.Dice.Range(0.05f, 0.15f)), b.Dice.Range(6, 20), Load.Dry, 0.8f, new(x, y),
                new(x + length / 2, y + b.Dice.Around(5)), new(x + length, y + b.Dice.Around(4)));
        }
    }

    /// <summary>Paving, worn and cracked.</summary>
    public static void Slabs(Brush b, float strength)
    {
        for (float y = 0; y < Width; y += Cell)
            for (float x = 0; x < Width; x += Cell)
            {
                using var slab = Box(x + 2, y + 2, x + Cell - 2, y + Cell - 2);
                b.Wash(slab, (b.Dice.Chance(0.5f) ? White : Ink).Thin(b.Dice.Range(0, 0.1f)), 0.6f);
                // Only the upper and left joints are drawn; the others belong to the next cells
                // or, at the edge, to the next copy of the square.
                Joint(x, y, Cell, 0);
                Joint(x, y, 0, Cell);
                if (b.Dice.Chance(0.2f))
                    b.Line(Ink.Thin(strength), 1.3f, 0.1f, 0.7f, new(x + b.Dice.Range(10, 50), y + 2),
                        new(x + b.Dice.Range(20, 50), y + 20), new(x + b.Dice.Range(10, 60), y + b.Dice.Range(34, 60)));
            }

        // One of across and down is 0, which leaves that direction only a slight wobble at the far
        // end. Either end may stop up to a tenth of the cell short.
        void Joint(float x, float y, float across, float down) =>
            b.Rule(Ink.Thin(strength * b.Dice.Range(0.5f, 1)), 1.6f,
                x + across * b.Dice.Range(0, 0.1f), y + down * b.Dice.Range(0, 0.1f),
                x + across * b.Dice.Range(0.9f, 1) + b.Dice.Around(0.8f), y + down * b.Dice.Range(0.9f, 1) + b.Dice.Around(0.8f));
    }

    public static void Planks(Brush b)
    {
        const float Plank = Cell / 3;
        // Rows of a third of a cell, 24 of them, make eight cells; as 24 divides by 3, the shifted
        // pattern also goes on unbroken below.
        for (int row = 0; row < 24; row++)
        {
            float y = row * Plank;
            for (int i = 0; i < 4; i++)
            {
                // Four planks of two cells fill the width. Rows are shifted by 0, 0.66 and 1.32
                // cells in turn; in the last case the fourth plank ends at 9.32 cells, and the
                // overhang of the copy to the left fills the gap at the start.
                float x = (i * 2 + row % 3 * 0.66f) * Cell;
                using var plank = Box(x, y, x + 2 * Cell, y + Plank);
                b.Fill(plank, (b.Dice.Chance(0.5f) ? Wood : White).Thin(b.Dice.Range(0.02f, 0.13f)));
                b.Rule(Mix(Wood, Ink, 0.4f).Thin(0.5f), 1.4f, x, y + 1, x, y + Plank - 1);
                b.Line(Wood.Thin(0.22f), 1, 0.2f, 0.4f, new(x + b.Dice.Range(4, 40), y + b.Dice.Range(6, 18)),
                    new(x + 70, y + b.Dice.Range(8, 16)), new(x + b.Dice.Range(90, 136), y + b.Dice.Range(6, 18)));
                b.Rule(Mix(Wood, Ink, 0.4f).Thin(row % 3 == 0 ? 0.6f : 0.3f), 1.5f, x, y, x + 2 * Cell, y + b.Dice.Around(0.6f));
            }
        }
    }

    public static void Grass(Brush b, int count)
    {
        for (int i = 0; i < count; i++)
            Plants.Grass(b, b.Dice.Range(0, Width), b.Dice.Range(0, Width), b.Dice.Range(8, 15), 0.55f);
    }

    public static void Pebbles(Brush b, int count, SKColor color)
    {
        for (int i = 0; i < count; i++)
        {
            float x = b.Dice.Range(0, Width), y = b.Dice.Range(0, Width), size = b.Dice.Range(1.5f, 5);
            // The shadow goes first, a little to the right and down, so that the stone covers most
            // of it.
            b.Dot(x + 1, y + size * 0.5f, size * 1.3f, size * 0.8f, Ink.Thin(0.25f));
            b.Dot(x, y, size, size * 0.7f, Mix(Paper, color, b.Dice.Range(0.15f, 0.4f)));
        }
    }
}
