/*
 * Composes six quiet scenes, one method for each, which creates a Picture, hands it painting
 * callbacks and returns it. The callbacks go from far to near, hills and mist before boats, plants
 * and birds, so a new layer belongs at its depth in that order. Positions are fixed numbers for a
 * sheet of 1920 by 1080, and what must look cut off by the edge starts beyond it. The main
 * subjects mostly keep to the middle and right, leaving paper free on the left. Shared figures
 * come from Props, Plants and Mountains, while blossoms, reeds and lotus are built here.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>The opening of a new life and the loading pictures: much empty paper for the text.</summary>
static partial class Backgrounds
{
    static Picture NewLife()
    {
        var picture = new Picture(131) { Air = (White, new(0xFF, 0xF6, 0xEA)) };
        picture.Paint((b, sheet) =>
        {
            b.Glow(960, 470, 900, 420, Cinnabar.Thin(0.2f)); Sun(b, 960, 430, 150, 0.85f);
            Mountains.Range(b, 590, 150, 130, Azurite.Thin(0.35f), 132);
            Mountains.Massif(sheet, new(300, 230, 720, 190, 0.74f, 0.7f, Azurite, 133), 4);
            Mountains.Massif(sheet, new(1640, 170, 720, 210, 0.74f, 0.75f, Azurite, 134), 4);
            Mountains.Mist(b, 640, 80, 0.9f); Birds(b, 1080, 260, 7, 14);
        });
        picture.Paint(b =>
        {
            for (int i = 0; i < 60; i++)
            {
                // Squaring t crowds the strokes towards the horizon at 690: t = 0.5 gives 787.5,
                // only a quarter of the way down to 1080. The thickness grows with the same t, so
                // near water has broad strokes.
                float t = b.Dice.Next(), x = b.Dice.Range(-200, 1800), y = 690 + t * t * 390, l = b.Dice.Range(120, 560);
                b.Broad(Azurite.Thin(b.Dice.Range(0.06f, 0.2f)), 5 + 20 * t, Load.Dry, 0.7f, new(x, y),
                    new(x + l, y));
            }
            // The sun's reflection, centred on the same 960 as the sun. Going down from 694 to
            // 919, its half-width shrinks from 150 to 75 before the random part, and its strength
            // from 0.3 to 0.12.
            for (int i = 0; i < 16; i++)
            {
                float w = 150 - i * 5 + b.Dice.Around(40);
                b.Broad(Cinnabar.Thin(0.3f - i * 0.012f), 9, Load.Half, 0.7f, new(960 - w, 694 + i * 15),
                    new(960 + w, 694 + i * 15));
            }
            // Comes after the reflection, which it partly covers: with size 110 the hull spans 900
            // to 1125, across the sun's column.
            Props.SmallBoat(b, 1010, 800, 110);
        });
        picture.Paint((b, sheet) =>
        {
            Plants.Rock(b, sheet, 60, 1010, 520, 200); Plants.Pine(b, 150, 930, 720, 0.28f);
            for (int i = 0; i < 40; i++) Plants.Grass(b, b.Dice.Range(0, 420), b.Dice.Range(960, 1040), 40, 0.6f);
        });
        return picture;
    }

    static Picture Plum()
    {
        var picture = new Picture(141);
        picture.Paint(b =>
        {
            using var moon = b.Blot(1260, 400, 250, 250, 0.01f, 16);
            b.Fill(Box(0, 0, 1920, 1080), SKColors.Transparent);
            // The moon shows as the pale spot in a darkened sky. Its shape is filled after the
            // glow; the other way round the ink tone would lie over it.
            b.Glow(1260, 400, 700, 560, Mix(Ink, Azurite, 0.6f).Thin(0.42f));
            b.Fill(moon, Mix(Paper, White, 0.35f));
        });
        picture.Paint(b =>
        {
            // Both boughs start beyond the right edge at 1920, so their cut ends don't show. Their
            // tips are gathered in one list, and a single loop then sets the blossoms.
            var tips = Plants.Branches(b, new(1960, 900), -2.72f, 330, 64, 1, 7);
            tips.AddRange(Plants.Branches(b, new(1950, 420), -2.9f, 220, 30, 0.95f, 6));
            foreach (var tip in tips)
            {
                // About 38 in 100 tips stay bare.
                if (!b.Dice.Chance(0.62f)) continue;
                float x = tip.X + b.Dice.Around(14), y = tip.Y + b.Dice.Around(14), r = b.Dice.Range(6, 12), turn = b.Dice.Next();
                bool open = b.Dice.Chance(0.7f);
                // An open blossom has five petals, a bud two. Both step by a fifth of a turn, so a
                // bud is a narrow slice of the same flower: with turn 0.25 its petals lie at 90
                // and 162 degrees.
                for (int k = 0; k < (open ? 5 : 2); k++)
                {
                    float a = (k / 5f + turn) * MathF.Tau;
                    using var petal = b.Blot(x + MathF.Cos(a) * r * 0.8f, y + MathF.Sin(a) * r * 0.8f, r * 0.72f, r * 0.66f,
                        0.12f, 7);
                    b.Wash(petal, Mix(Cinnabar, Paper, b.Dice.Range(0, 0.3f)).Thin(0.85f), 0.5f);
                }
                // Stamens belong to open blossoms only and come after the petals, which would
                // otherwise cover them.
                if (open) for (int k = 0; k < 5; k++)
                {
                    float a = b.Dice.Next() * MathF.Tau;
                    b.Line(Ink.Thin(0.9f), 1.3f, 0.1f, 0.1f, new(x, y),
                        new(x + MathF.Cos(a) * r * 0.8f, y + MathF.Sin(a) * r * 0.8f));
                }
            }
            // petals on the wind
            for (int i = 0; i < 14; i++) b.Dot(b.Dice.Range(300, 1300), b.Dice.Range(500, 1000), 6, 4, Cinnabar.Thin(0.6f));
            Writing.Seal(b, 250, 880, 62, "苍岚");
        });
        return picture;
    }

    static Picture Bamboo()
    {
        var picture = new Picture(151);
        picture.Paint(b =>
        {
            Mountains.Range(b, 800, 160, 200, Azurite.Thin(0.2f), 152);
            Birds(b, 640, 380, 7, 15);
        });
        // Three layers from far to near. The lambda captures the one depth variable that the
        // passes share, so it sees 0, 1 and 2 only as long as Paint runs it before returning; run
        // later, it would find 3.
        for (int depth = 0; depth < 3; depth++)
            picture.Paint(b =>
            {
                // Nearer layers have fewer stems but stronger ones: 5, 4 and 3 stems, with
                // strengths 0.24, 0.57 and 0.9. Each layer starts 70 further right, so that stems
                // don't line up behind one another.
                for (int i = 0; i < 5 - depth; i++)
                    Plants.Bamboo(b, 1300 + i * 135 + depth * 70 + b.Dice.Around(50), 1120, 1150 + b.Dice.Around(100),
                        -0.06f + b.Dice.Around(0.06f), 0.24f + 0.33f * depth, 13 + depth * 8);
                // Mist closes the two far layers and pales them before the next is painted. The
                // nearest gets none, only the seal, which so ends up on top.
                if (depth < 2) Mountains.Mist(b, 950, 250, 0.6f, left: 1000);
                else Writing.Seal(b, 250, 880, 62, "苍岚");
            });
        return picture;
    }

    static Picture Boat()
    {
        var picture = new Picture(161);
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 300, 170, 190, Azurite.Thin(0.22f), 162);
            Mountains.Massif(sheet, new(1560, 90, 560, 210, 0.75f, 0.55f, Azurite, 164), 4);
            Mountains.Mist(b, 500, 130, 0.9f);
        });
        picture.Paint(b =>
        {
            Props.SmallBoat(b, 900, 690, 120);
            // The water strokes follow the boat and may cross its hull, which sets it into the
            // water.
            for (int i = 0; i < 26; i++)
            {
                float x = b.Dice.Range(300, 1500), y = b.Dice.Range(650, 1000), l = b.Dice.Range(80, 300);
                b.Line(Azurite.Thin(0.22f), 2.4f, 0.4f, 0.5f, new(x, y), new(x + l / 2, y + 3), new(x + l, y));
            }
        });
        picture.Paint(b =>
        {
            for (int i = 0; i < 80; i++) // reeds
            {
                // First a random number, then the position: squaring crowds the reeds against the
                // right edge, so 0.5 gives 1790, not the midpoint 1660. The bend is always
                // negative, so they lean left, towards the boat.
                float x = b.Dice.Next(); x = 1920 - x * x * 520; float h = b.Dice.Range(140, 380), bend = b.Dice.Range(-130, -30);
                SKPoint tip = new(x + bend, 1090 - h);
                b.Line(Mix(Ink, Ochre, b.Dice.Range(0.2f, 0.7f)).Thin(0.75f), 4, 0.1f, 0.7f, new(x, 1090),
                    new(x + bend * 0.25f, 1090 - h * 0.6f), tip);
                // Every third reed bears a plume: twelve short strokes that start at the tip, step
                // 3 right and 4 down, and point 22 to the left.
                if (i % 3 == 0)
                    for (int k = 0; k < 12; k++)
                        b.Line(Mix(Ochre, Ink, 0.3f).Thin(0.6f), 3, 0.2f, 0.7f, new(tip.X + k * 3, tip.Y + k * 4),
                            new(tip.X + k * 3 - 22, tip.Y + k * 4 + 5));
            }
            Writing.Seal(b, 250, 880, 62, "苍岚");
        });
        return picture;
    }

    static Picture Lotus()
    {
        var picture = new Picture(171);
        picture.Paint(b =>
        {
            for (int i = 0; i < 40; i++)
            {
                float x = b.Dice.Range(0, 1700), y = b.Dice.Range(620, 1060);
                b.Broad(Azurite.Thin(0.09f), 12, Load.Dry, 0.8f, new(x, y), new(x + 330, y));
            }
        });
        picture.Paint(b =>
        {
            // Paints one leaf around x, y with radii rx and ry. The stem comes first, so that the
            // leaf covers its upper end, and it runs to 1100, below the sheet.
            void Leaf(float x, float y, float rx, float ry, float strength)
            {
                b.Line(Mix(Malachite, Ink, 0.5f).Thin(strength), 8, 0.02f, 0.1f, new(x, y), new(x + 14, y + 200),
                    new(x - 10, 1100));
                using (var under = b.Blot(x, y, rx * 0.86f, ry * 0.84f, 0.08f, 13))
                {
                    // Strength changes the mixture here, not the cover: a weak leaf turns towards
                    // Paper but still hides the stems behind it.
                    b.Fill(under, Mix(Paper, Malachite, 0.32f * strength));
                    b.Wash(under, Mix(Ink, Malachite, 0.6f).Thin(0.45f * strength), 0.8f);
                }
                for (int k = 0; k < 24; k++) // broad wet strokes from the heart to the rim make the leaf, their dry ends its edge
                {
                    // A step of 2.4 radians, about 137.5 degrees, puts each stroke far from the
                    // one before, so the 24 overlap evenly and show no seam where the round begins
                    // and ends.
                    float a = k * 2.4f + b.Dice.Around(0.1f), cos = MathF.Cos(a), sin = MathF.Sin(a);
                    float reach = b.Dice.Range(0.9f, 1.08f);
                    // Level strokes are twice as broad as upright ones, because the leaf is seen
                    // flat: for ry 120 the width goes from 84 down to 42. Eight of the 24 are dry.
                    b.Broad(Mix(Ink, Malachite, b.Dice.Range(0.35f, 0.85f)).Thin(0.55f * strength),
                        ry * (0.35f + 0.35f * MathF.Abs(cos)), k % 3 == 0 ? Load.Dry : Load.Half, 1.5f,
                        new(x + cos * rx * 0.06f, y + sin * ry * 0.06f), new(x + cos * rx * 0.5f, y + sin * ry * 0.5f - 5),
                        new(x + cos * rx * reach, y + sin * ry * reach));
                }
                for (int k = 0; k < 15; k++)
                {
                    float a = k / 15f * MathF.Tau;
                    b.Line(Ink.Thin(0.6f * strength), 4, 0.01f, 0.8f, new(x, y),
                        new(x + MathF.Cos(a) * rx * 0.9f, y + MathF.Sin(a) * ry * 0.9f));
                }
            }
            void Flower(float x, float y, float size)
            {
                b.Line(Mix(Malachite, Ink, 0.5f), 8, 0.02f, 0.1f, new(x, y), new(x - 18, y + 200), new(x + 8, 1100));
                // Angles are in radians from upright, positive to the right. The order is the
                // overlap: seven long outer petals first, then four shorter ones, 0.7 to 0.78 of
                // size, in front.
                foreach (var (angle, length) in ((float, float)[])[(-1.35f, 0.9f), (1.3f, 0.95f), (-0.95f, 1), (0.9f, 0.96f),
                    (-0.5f, 1.04f), (0.55f, 1.08f), (0.02f, 1.1f), (-0.78f, 0.74f), (0.74f, 0.7f), (-0.28f, 0.78f),
                    (0.3f, 0.74f)])
                {
                    // Each petal is drawn upright from the origin and turned by the canvas. Save
                    // and Restore stand inside the loop so that the turns don't add up from petal
                    // to petal.
                    b.Canvas.Save(); b.Canvas.Translate(x, y); b.Canvas.RotateRadians(angle + b.Dice.Around(0.05f));
                    float l = size * length, w = size * 0.2f;
                    using (var petal = Path(Curve([new(0, 0), new(-w, -l * 0.4f), new(-w * 0.8f, -l * 0.75f), new(w * 0.15f, -l),
                        new(w * 0.95f, -l * 0.7f), new(w, -l * 0.35f)], true, 3)))
                    {
                        b.Fill(petal, Mix(Paper, White, 0.55f));
                        // The streaks start just past the tip, at 1.02 of l, and are broad, so
                        // they need the clip to stay within the petal. They draw together again
                        // towards the base.
                        b.Inside(petal, () =>
                        {
                            for (int k = -2; k <= 2; k++)
                                b.Broad(Mix(Cinnabar, Paper, 0.18f).Thin(0.62f), w * 0.75f, Load.Dry, 0.5f,
                                    new(w * 0.15f, -l * 1.02f), new(k * w * 0.45f, -l * 0.6f), new(k * w * 0.2f, -l * 0.08f));
                        });
                    }
                    b.Line(Mix(Cinnabar, Ink, 0.45f).Thin(0.6f), 2.6f, 0.5f, 0.3f, new(-w, -l * 0.4f), new(-w * 0.8f, -l * 0.75f),
                        new(w * 0.15f, -l), new(w * 0.95f, -l * 0.7f));
                    b.Canvas.Restore();
                }
                for (int i = 0; i < 16; i++)
                    b.Dot(x + b.Dice.Around(size * 0.16f), y - size * b.Dice.Range(0.05f, 0.2f), 3, 4, Gold);
            }
            // The order is the depth: two pale leaves, then a flower, then the large leaf at full
            // strength, which covers that flower's stem around y = 800. Moving a call changes what
            // hides what.
            Leaf(1660, 560, 250, 92, 0.5f);
            Leaf(1180, 760, 200, 66, 0.55f);
            Flower(1420, 480, 150);
            Leaf(1560, 800, 330, 120, 1);
            Flower(1120, 640, 92);
            Leaf(1860, 930, 260, 100, 0.9f);
            Leaf(1290, 980, 250, 76, 0.85f);
            Writing.Seal(b, 250, 880, 62, "苍岚");
        });
        return picture;
    }

    static Picture Cranes()
    {
        var picture = new Picture(181);
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 850, 190, 220, Azurite.Thin(0.3f), 182);
            Mountains.Massif(sheet, new(1420, 560, 1080, 210, 0.75f, 0.7f, Azurite, 184), 3);
            Mountains.Mist(b, 960, 130, 0.8f);
        });
        picture.Paint(b =>
        {
            // The size also scales the spacing: bill to toes is 172 units, so the first crane is
            // about 396 long and the third about 206.
            Props.Crane(b, 1090, 420, 2.3f, left: true);
            Props.Crane(b, 780, 590, 1.4f, left: true);
            Props.Crane(b, 1330, 220, 1.2f, left: true);
        });
        // The pine comes last, in front of the cranes, and is set at 1120, below the sheet's edge
        // at 1080.
        picture.Paint(b => { Plants.Pine(b, 1830, 1120, 1050, -0.2f); Writing.Seal(b, 250, 880, 62, "苍岚"); });
        return picture;
    }
}
