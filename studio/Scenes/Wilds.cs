/*
 * Builds wide background pictures of open land: a grassy plain, a pine forest and a meadow with a
 * brook. Each method creates a Picture, paints it in layers from the far mountains to the grass at
 * the front, and returns it to the caller. Depth comes from making nearer things lower, larger and
 * stronger. Across the 1920 width the front growth is pushed towards the sides, which leaves the
 * middle open.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>Pictures of open land.</summary>
static partial class Backgrounds
{
    static Picture Wilderness()
    {
        var picture = new Picture(81);
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 520, 190, 170, Azurite.Thin(0.32f), 82);
            Mountains.Range(b, 600, 130, 130, Mix(Azurite, Malachite, 0.6f).Thin(0.4f), 84);
            Mountains.Massif(sheet, new(150, 260, 730, 300, 0.7f, 0.7f, Azurite, 86), 2);
            Mountains.Mist(b, 650, 90, 0.8f); Birds(b, 900, 250, 9, 15);
        });
        picture.Paint(b =>
        {
            Ground(b, 690, Mix(Ochre, Malachite, 0.25f), 0.3f);
            for (int patch = 0; patch < 26; patch++) // grass grows in drifts
            {
                // One throw t stands for nearness and drives everything in the patch: height on
                // the sheet, width, stroke and blades. At t = 0.5 the patch lies at y 750, reaches
                // 135 to each side and has blades of about 16.5 before variation.
                float t = b.Dice.Next(), x = b.Dice.Range(-60, 1920), y = 702 + t * 96, wide = 60 + 150 * t;
                b.Broad(Mix(Malachite, Ochre, 0.5f).Thin(0.22f), 10 + 16 * t, Load.Dry, 0.7f, new(x - wide, y),
                    new(x + wide, y + 3));
                // Multiplying two throws draws the blades towards the middle of the patch, so it
                // thins out at its ends.
                for (int i = 0; i < 13; i++)
                    Plants.Grass(b, x + b.Dice.Around(wide) * b.Dice.Next(), y + b.Dice.Around(5),
                        (9 + t * 15) * b.Dice.Range(0.6f, 1.4f), 0.2f + t * 0.22f);
            }
        });
        picture.Paint((b, sheet) =>
        {
            Plants.Rock(b, sheet, 1660, 850, 330, 130);
            var tips = Plants.Tree(b, 1780, 860, -1.75f, 190, 44, 0.95f, 7);
            foreach (var tip in tips)
                if (b.Dice.Chance(0.3f)) b.Dot(tip.X + b.Dice.Around(8), tip.Y + b.Dice.Around(8), 5, 4, Cinnabar.Thin(0.75f));
            for (int i = 0; i < 90; i++)
            {
                float x = b.Dice.Next();
                // Squaring crowds the tufts at the edges: a throw of 0.5 lands 140 from the side,
                // not 280. Nothing is rooted between 560 and 1360.
                x = b.Dice.Chance(0.55f) ? x * x * 560 : 1920 - x * x * 560;
                Plants.Grass(b, x, b.Dice.Range(840, 900), 44, 0.7f);
            }
        });
        return picture;
    }

    static Picture Forest()
    {
        var picture = new Picture(91) { Air = (new(0xF2, 0xF4, 0xF2), new(0xFE, 0xFC, 0xFA)) };
        // The lambda captures depth itself, one variable shared by all passes of the loop. It must
        // therefore run before the loop moves on; run later, it would see 4 each time.
        for (int depth = 0; depth < 4; depth++)
            picture.Paint(b =>
            {
                if (depth == 0) Mountains.Range(b, 420, 160, 300, Malachite.Thin(0.22f), 92);
                if (depth == 1) Ground(b, 690, Mix(Malachite, Ochre, 0.5f), 0.14f);
                // Nearer rows have fewer but taller pines: 17, 13, 9 and 5 trees, with heights
                // around 420, 680, 940 and 1200.
                int count = 17 - depth * 4;
                for (int i = 0; i < count; i++)
                {
                    // Each tree gets its own slot of the width and stays within the middle 80 % of
                    // it, so the row looks irregular without clumping. With 5 trees a slot is 384
                    // wide.
                    float x = (i + b.Dice.Range(0.1f, 0.9f)) / count * 1920, foot = 680 + depth * 42 + b.Dice.Around(10);
                    float height = 420 + depth * 260 + b.Dice.Around(60);
                    // The gap is 170 * depth to each side of the centre: none in the farthest row,
                    // 450 to 1470 in the nearest. Trees falling in it are dropped, not moved, so
                    // rows can hold fewer than count.
                    if (x > 960 - depth * 170 && x < 960 + depth * 170) continue;      // a clearing opens towards the viewer
                    Plants.Pine(b, x, foot, height, b.Dice.Around(0.07f), 0.16f + depth * 0.27f, 0.62f);
                }
                // Mist over the feet of the first three rows sets each apart from the next one.
                // The nearest row gets grass instead.
                if (depth < 3) Mountains.Mist(b, 660 + depth * 30, 110, 0.75f);
                else for (int i = 0; i < 90; i++)
                {
                    float x = b.Dice.Next();
                    x = b.Dice.Chance(0.5f) ? x * x * 600 : 1920 - x * x * 600;
                    Plants.Grass(b, x, b.Dice.Range(800, 850), 34, 0.7f);
                }
            });
        return picture;
    }

    /// <summary>Open land in flower, with a brook.</summary>
    static Picture Meadow()
    {
        var picture = new Picture(211);
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 470, 150, 190, Azurite.Thin(0.3f), 212);
            Mountains.Massif(sheet, new(1500, 260, 690, 230, 0.78f, 0.5f, Malachite, 214), 2);
            Mountains.Range(b, 600, 90, 110, Malachite.Thin(0.35f), 215);
            Mountains.Mist(b, 640, 80, 0.8f);
            Birds(b, 620, 240, 6, 13);
        });
        picture.Paint(b =>
        {
            Ground(b, 670, Mix(Malachite, Ochre, 0.45f), 0.32f);
            // Both banks run from far to near, so the right one is reversed below to close the
            // shape. The brook widens from 16 at the top to 340 at the bottom.
            SKPoint[] left = [new(1150, 690), new(1052, 716), new(1010, 760), new(1120, 830), new(1080, 930), new(840, 1090)];
            SKPoint[] right = [new(1166, 690), new(1098, 718), new(1080, 758), new(1250, 826), new(1290, 940), new(1180, 1090)];
            using (var brook = Path([.. Curve(left), .. Curve(right).Reverse()]))
            {
                b.Fill(brook, Mix(Paper, Azurite, 0.14f));
                b.Wash(brook, Azurite.Thin(0.34f), 0.9f);
                b.Inside(brook, () => Props.Ripples(b, 820, 720, 1300, 1080, 26));
            }
            // The banks are inked one by one after the water, so the far and near ends of the
            // brook get no line.
            b.Line(Ink.Thin(0.45f), 4, 0.4f, 0.1f, left);
            b.Line(Ink.Thin(0.45f), 4, 0.4f, 0.1f, right);
            foreach (float x in (float[])[420, 520, 1560, 1700]) Plants.Leafy(b, x, 700, b.Dice.Range(110, 170), Malachite, 0.6f);
        });
        picture.Paint(b =>
        {
            Plants.Willow(b, 90, 900, 620, 0.9f);
            for (int i = 0; i < 190; i++)
            {
                // Squaring gathers tufts at the sides, within 700 of either edge. Those from the
                // right can reach in to 1220, so the check below drops the ones that would grow in
                // the water.
                float aside = b.Dice.Next(), x = b.Dice.Chance(0.5f) ? aside * aside * 700 : 1920 - aside * aside * 700;
                float y = b.Dice.Range(800, 1010), size = b.Dice.Range(26, 58);
                if (x is > 980 and < 1320) continue; // the brook
                Plants.Grass(b, x, y, size, 0.6f);
                if (i % 3 != 0) continue;
                // Only every third i gets here, so i % 9 is 0, 3 or 6 and the three colours take
                // turns: 0 is red, 3 gold, 6 blue. The petals then sit around the tips, at 0.8 to
                // 1.3 of the tuft's size.
                var petals = i % 9 == 0 ? Cinnabar : i % 9 == 3 ? Mix(Gold, White, 0.2f) : Mix(Azurite, White, 0.35f);
                for (int k = 0; k < 4; k++)
                    b.Dot(x + b.Dice.Around(size * 0.4f), y - size * b.Dice.Range(0.8f, 1.3f), 5, 4, petals.Thin(0.85f));
            }
        });
        return picture;
    }
}
