/*
 * Paints a sunken street in a cavern and returns it as a Picture. The layers go from far to near:
 * backdrop, hanging rocks, ground, four rows of houses with mist between them, then rocks and a
 * clapper in front. Perspective carries flat house drawings onto both sides of the street. The
 * rocks overhead are made upright on a bitmap of their own and then turned over.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// A town under the ground.
static partial class Backgrounds
{
    /// <summary>A town that sank into the ground, street by street.</summary>
    static Picture Ruins()
    {
        var picture = new Picture(441) { Air = (new(0x6E, 0x88, 0x8A), new(0xB2, 0xBC, 0xB0)), Contrast = 1.5f };
        var street = new Perspective(600, 190, 690);
        picture.Paint(b =>
        {
            using (var cavern = Box(-10, -10, 1930, 760)) b.Wash(cavern, Mix(Ink, Azurite, 0.4f).Thin(0.42f), 0.9f);
            b.Glow(1010, 520, 700, 330, Mix(Paper, White, 0.5f).Thin(0.75f));
            Mountains.Range(b, 560, 90, 130, Mix(Ink, Azurite, 0.5f).Thin(0.35f), 442);
            Houses.House(b, 960, 640, 120, 58, 3, strength: 0.6f, storeys: 3, red: true);
            Mountains.Mist(b, 690, 50, 0.6f, left: 400, right: 1500);
        });
        picture.Paint((b, sheet) => HangingRocks(b, sheet));
        picture.Paint(b =>
        {
            Ground(b, 726, Mix(Ochre, Ink, 0.25f), 0.22f);
            street.Floor(b, Mix(Ochre, Ink, 0.15f), 1900, 0.36f, 9, true);
        });
        (float Near, float Length, int Storeys)[] rows = [(1700, 420, 2), (1260, 400, 1), (900, 330, 1), (520, 350, 2)];
        for (int i = 0; i < rows.Length; i++)
        {
            // Nearer rows are painted more strongly: 0.5, 0.66, 0.82 and 0.98.
            float strength = 0.5f + 0.16f * i;
            var (near, length, storeys) = rows[i];
            picture.Paint(b =>
            {
                foreach (bool left in (bool[])[true, false])
                    street.Side(b, left, near, length, () =>
                    {
                        // Holds the height where the next gable starts and passes it from one call
                        // of lean to the next. It begins at 0 for each house because it is
                        // declared inside the side's callback.
                        float below = 0;
                        Houses.House(b, length / 2, 0, length * 0.43f, 205, 3, strength: strength,
                            storeys: left ? 3 - storeys : storeys,
                            lean: (half, eave, rise, roof) =>
                            {
                                // Up is negative in the house drawing but positive for the gable,
                                // hence -eave. With eave = -200 and rise = 50, below becomes 240
                                // afterwards, so a further gable would start a little under the
                                // top of this one. Reading below must therefore come before
                                // setting it.
                                street.Gable(b, left, near + length / 2 - half, below, -eave, rise, 1.1f, strength);
                                street.Side(b, left, near, length, roof, 1.1f, -eave);
                                below = -eave + rise * 0.8f;
                            });
                    });
                // Mist covers the feet of this row before the next one is painted over it; the
                // nearest row stays clear.
                if (i < 3) Mountains.Mist(b, street.At(0, 0, near).Y - 10, 60, 0.4f, left: 250, right: 1670);
            }, 1.3f);
        }
        picture.Paint((b, sheet) =>
        {
            Plants.Rock(b, sheet, 90, 1000, 460, 240);
            Plants.Rock(b, sheet, 1850, 1000, 420, 200);
            Clapper(b, 1010, 828);
        });
        // Both lights stand at x = 1010, as the clapper does; the lower one falls on its stone.
        picture.Lights.Add((1010, 300, 620, Moonlight.Thin(0.26f)));
        picture.Lights.Add((1010, 800, 300, Moonlight.Thin(0.2f)));
        return picture;
    }

    /// <summary>The roof of a cavern is a range of mountains upside down.</summary>
    static void HangingRocks(Brush b, SKBitmap sheet)
    {
        // Massif works on a bitmap and not through the brush, so turning the canvas would not turn
        // its mountains. They are collected here first.
        using var upright = new SKBitmap(sheet.Info);
        for (int i = 0; i < 13; i++)
        {
            // Distance from x = 1010 lengthens the rocks: after the flip they hang 190 to 310 down
            // in the middle and 240 more at a distance of 960.
            float x = i * 168 - 40 + b.Dice.Around(50), middle = MathF.Abs(x - 1010) / 960;
            Mountains.Massif(upright, new(x, 1080 - 190 - 240 * middle - b.Dice.Range(0, 120), 1190, b.Dice.Range(90, 190),
                0.5f,
                1 + 0.3f * middle, Azurite, 460 + i), 2);
        }
        b.Canvas.Save();
        // Mirrors about y = 540, so y becomes 1080 - y: a peak at 890 lands at 190, and the base
        // at 1190 goes to -110, beyond the upper edge.
        b.Canvas.Scale(1, -1, 0, 540);
        b.Canvas.DrawBitmap(upright, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest));
        b.Canvas.Restore();
    }

    /// <summary>A watchman's clapper on a stone, with its stick beside it.</summary>
    static void Clapper(Brush b, float x, float foot)
    {
        // Here foot is the front upper edge of the stone, not its bottom: the face reaches 56
        // below it, and the top surface 40 above.
        using (var face = Path([new(x - 84, foot), new(x + 84, foot - 2), new(x + 78, foot + 54), new(x - 80, foot + 56)]))
        {
            b.Fill(face, Mix(Paper, Ink, 0.5f));
            b.Wash(face, Ink.Thin(0.45f), 0.9f);
        }
        using (var top = Path([new(x - 66, foot - 38), new(x + 64, foot - 40), new(x + 84, foot - 2), new(x - 84, foot)]))
        {
            b.Fill(top, Mix(Paper, Ink, 0.22f));
            b.Wash(top, Ink.Thin(0.2f), 0.9f);
        }
        b.Line(Ink.Thin(0.8f), 4, 0.1f, 0.1f, new(x - 80, foot + 56), new(x, foot + 57), new(x + 78, foot + 54));
        b.Taper(Mix(Ochre, Wood, 0.3f), 24, 24, new(x - 44, foot - 42), new(x, foot - 44), new(x + 30, foot - 42));
        b.Rule(Ink, 6, x - 34, foot - 43, x + 18, foot - 43);
        b.Line(Mix(Ochre, Ink, 0.3f), 7, 0.1f, 0.1f, new(x - 20, foot - 20), new(x + 56, foot - 26));
    }
}
