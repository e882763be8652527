/*
 * Builds three interiors, a tavern, a prison and an academy, each as a Picture that its method
 * makes, fills and returns. Within a method the Paint calls go from far to near: the back wall
 * first, then the side walls or the floor, and in two of them last what stands closest. Lights are
 * added after the painting; in the tavern and the prison they repeat the coordinates of painted
 * lanterns or of the window, so both must be moved together. The methods share no state, only the
 * middle line x = 960, about which paired things are mirrored.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>Pictures of rooms.</summary>
static partial class Backgrounds
{
    /// <summary>
    /// Night changes only the air, the sky with its moon, and the lights. Walls, furniture and
    /// lanterns are painted alike at both times.
    /// </summary>
    static Picture Tavern(bool night)
    {
        var picture = new Picture(31)
        {
            Air = night ? (new(0x84, 0x78, 0x76), new(0xC0, 0xA4, 0x88)) : (new(0xF4, 0xE6, 0xCE), new(0xFF, 0xF4, 0xE2)),
        };
        var street = new Perspective(540, 200, 640);
        picture.Paint(b =>
        {
            street.Room(b, Ochre, Wood, 500);
            // Of four places 310 apart only the outer two get a lattice, at x 350 to 610 and 1280
            // to 1540. Places 1 and 2 would cover 660 to 1230, which is where the open front comes
            // next.
            for (int i = 0; i < 4; i++) if (i is 0 or 3) Houses.Lattice(b, 350 + i * 310, 380, 610 + i * 310, 600, false);
            using (var view = Box(655, 330, 1265, 640)) // the open front: hills beyond the rail
            {
                b.Fill(view, night ? Mix(Azurite, Ink, 0.5f) : Paper);
                // Hills and willow are placed without regard to the edges of the opening: the
                // willow is put at y 700 although the opening ends at 640. They therefore belong
                // in here, with the opening as their bounds.
                b.Inside(view, () =>
                {
                    if (night)
                    {
                        using var moon = b.Blot(1130, 410, 34, 34, 0.01f, 14);
                        b.Fill(moon, Moonlight);
                    }
                    Mountains.Range(b, 520, 130, 130, Azurite.Thin(0.55f), 33);
                    Mountains.Range(b, 590, 90, 90, Mix(Azurite, Ink, 0.4f).Thin(0.6f), 35);
                    Plants.Willow(b, 700, 700, 380, 0.7f);
                });
            }
            // Posts at x 640, 960 and 1280 come after the view, so that the middle one stands
            // before the landscape.
            for (int i = 0; i <= 2; i++)
                b.Broad(Mix(Cinnabar, Ink, 0.45f), 24, Load.Wet, 1, new(640 + i * 320, 235),
                    new(640 + i * 320, 742));
            b.Broad(Mix(Wood, Ink, 0.4f), 18, Load.Wet, 1, new(640, 640), new(1280, 640));
            b.Broad(Mix(Wood, Ink, 0.4f), 12, Load.Wet, 1, new(640, 700), new(1280, 700));
            // The 640 between the outer posts is cut into 24 parts of about 26.6. Counting from 1
            // to 23 leaves out both ends, where posts already stand, so the balusters run from
            // 666.6 to 1251.8.
            for (int i = 1; i < 24; i++) b.Rule(Mix(Wood, Ink, 0.4f), 4, 640 + i * 26.6f, 645, 640 + i * 26.6f, 738);
            using var plaque = Box(830, 252, 1090, 318);
            b.Fill(plaque, Mix(Ink, Wood, 0.25f)); Writing.Draw(b.Canvas, "醉 云 楼", 960, 304, 54, Gold);
        }, 1.1f);
        picture.Paint(b =>
        {
            // Both walls get the same shelves. The coordinates in here are those of the wall, with
            // the floor at 0 and up negative, so the shelves lie 120, 205 and 290 above the floor.
            foreach (bool left in (bool[])[true, false])
                street.Side(b, left, 480, 500, () =>
                {
                    for (int shelf = 0; shelf < 3; shelf++)
                    {
                        b.Broad(Mix(Wood, Ink, 0.4f), 11, Load.Wet, 1, new(60, -120 - shelf * 85),
                            new(440, -120 - shelf * 85));
                        // A jar stands 6 above the middle of a shelf stroke that is 11 wide, hence
                        // on its upper edge. The last argument alternates along a shelf and starts
                        // the other way round on the next, like a chequerboard.
                        for (int i = 0; i < 6; i++)
                            Props.Jar(b, 95 + i * 62, -126 - shelf * 85, 36 + b.Dice.Around(5), i % 2 == shelf % 2);
                    }
                });
            foreach (var (x, y, s) in ((float, float, float)[])[(430, 250, 40), (735, 240, 30), (1185, 240, 30), (1490, 250, 40)])
                Houses.Lantern(b, x, y, s);
            Props.Table(b, 420, 730, 230, true); Props.Table(b, 1500, 730, 230, true);
        }, 1.1f);
        picture.Paint(b => { Props.Table(b, 110, 830, 400, true); Props.Table(b, 1810, 830, 400, true); }, 1.2f);
        // The same four places as those of the lanterns above: whoever moves one must change both
        // lists.
        foreach (var (x, y) in ((float, float)[])[(430, 250), (735, 240), (1185, 240), (1490, 250)])
            picture.Lights.Add((x, y, night ? 420 : 230, Candle.Thin(night ? 0.5f : 0.3f)));
        return picture;
    }

    static Picture Prison()
    {
        var picture = new Picture(41) { Air = (new(0x8A, 0x8E, 0x96), new(0xC4, 0xBE, 0xB2)) };
        var street = new Perspective(540, 200, 600);
        picture.Paint(b =>
        {
            street.Room(b, Mix(Ink, Azurite, 0.25f), Mix(Ink, Ochre, 0.4f), 520);
            for (int row = 0; row < 9; row++) // rough stone blocks
                for (int i = 0; i < 9; i++)
                {
                    // Odd rows are shifted 60 to the left so that the upright joints don't line
                    // up. Their first stone would start at 302 and is skipped, so they begin at
                    // 438; even rows run from 362 to 1450, which the test just lets through.
                    float x = 362 + i * 136 - row % 2 * 60, y = 228 + row * 57;
                    if (x < 350 || x > 1450) continue;
                    using (var stone = Box(x + 4, y + 3, x + 130, y + 53))
                        b.Wash(stone, Ink.Thin(b.Dice.Range(0.05f, 0.3f)), 0.8f, 2);
                    // The dice nudge the middle point of each joint, which keeps the masonry from
                    // looking ruled.
                    b.Line(Ink.Thin(0.5f), 3, 0.1f, 0.2f, new(x, y + 55), new(x + 60, y + 54 + b.Dice.Around(3)),
                        new(x + 134, y + 55));
                    b.Line(Ink.Thin(0.4f), 2.5f, 0.1f, 0.2f, new(x, y), new(x + b.Dice.Around(3), y + 55));
                }
            using (var window = Box(860, 268, 1060, 368)) b.Fill(window, new SKColor(0xFF, 0xFB, 0xEA));
            // Six bars, 40 apart, span the window from 860 to 1060. They reach 6 beyond it above
            // and below, so that they seem set into the wall.
            for (int i = 0; i <= 5; i++)
                b.Broad(Ink, 12, Load.Wet, 1, new(860 + i * 40, 262), new(860 + i * 40, 374));
            Writing.Draw(b.Canvas, "冤", 560, 520, 90, Ink.Thin(0.28f));
            // days counted
            for (int i = 0; i < 14; i++)
                b.Line(Paper.Thin(0.5f), 3, 0.1f, 0.3f, new(1260 + i * 13 + i / 5 * 12, 470),
                    new(1256 + i * 13 + i / 5 * 12, 505));
        });
        picture.Paint(b =>
        {
            // The light starts as wide as the window, 860 to 1060, and slants to the right as it
            // falls, so it has to follow when the window is moved.
            using (var shaft = Path([new(860, 270), new(1060, 270), new(1420, 960), new(900, 960)]))
                b.Wash(shaft, new SKColor(0xFF, 0xF6, 0xDC).Thin(0.3f), 0.5f, 16, (260, 980));
            for (int i = 0; i < 260; i++)
            {
                float x = b.Dice.Range(420, 900), y = 760 + b.Dice.Next() * 60;
                b.Line(Mix(Ochre, Ink, b.Dice.Range(0, 0.5f)).Thin(0.75f), 2.6f, 0.2f, 0.4f, new(x, y),
                    new(x + b.Dice.Around(70), y + b.Dice.Around(14)));
            }
            foreach (float x in (float[])[1330, 1400]) // chains
                for (int i = 0; i < 11; i++)
                {
                    using var link = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 3.4f, Color = Ink.Thin(0.85f),
                        IsAntialias = true };
                    // Links alternate between half widths of 5 and 2, as if seen from the front
                    // and from the edge. They are 18 high but 15 apart, so neighbours overlap by 3
                    // and the chain looks joined.
                    b.Canvas.DrawOval(x, 560 + i * 15, i % 2 == 0 ? 5 : 2, 9, link);
                }
        });
        picture.Paint(b =>
        {
            foreach (bool left in (bool[])[true, false]) // the bars stand only at the sides
            {
                for (int i = 0; i < 5; i++)
                {
                    // Mirrored about x = 960: the bars stand from 24 to 336 on the left and from
                    // 1896 to 1584 on the right.
                    float x = left ? 24 + i * 78 : 1896 - i * 78;
                    b.Broad(Mix(Wood, Ink, 0.6f), 34, Load.Wet, 1, new(x, -20), new(x, 1100));
                    // The dark and the light stroke both stay within the bar's half width of 17,
                    // reaching 14 to the right and 13.5 to the left. They aren't mirrored, so the
                    // light comes from one side on all bars.
                    b.Broad(Ink.Thin(0.5f), 12, Load.Dry, 1, new(x + 8, -20), new(x + 8, 1100));
                    b.Broad(Ochre.Thin(0.3f), 5, Load.Dry, 1, new(x - 11, -20), new(x - 11, 1100));
                }
                foreach (float y in (float[])[150, 900])
                    b.Broad(Mix(Wood, Ink, 0.65f), 32, Load.Wet, 1, new(left ? -20 : 1940, y),
                        new(left ? 372 : 1548, y));
            }
        });
        // The middle of the window: halfway between 860 and 1060, and between 268 and 368.
        picture.Lights.Add((960, 318, 420, Moonlight.Thin(0.4f)));
        return picture;
    }

    static Picture Academy()
    {
        var picture = new Picture(51);
        var street = new Perspective(540, 200, 640);
        picture.Paint((b, sheet) =>
        {
            street.Room(b, Mix(Ochre, Paper, 0.4f), Mix(Wood, Ochre, 0.5f), 500);
            foreach (float x in (float[])[505, 1415]) // moon windows onto bamboo
            {
                using var moon = b.Blot(x, 470, 112, 112, 0, 16);
                b.Fill(moon, Mix(Paper, White, 0.4f));
                b.Inside(moon, () =>
                {
                    Mountains.Range(b, 500, 80, 90, Azurite.Thin(0.4f), 52);
                    for (int i = 0; i < 3; i++) Plants.Bamboo(b, x - 70 + i * 55, 600, 330, 0.05f, 0.6f, 6);
                });
                using var rim = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 11, Color = Mix(Wood, Ink, 0.5f),
                    IsAntialias = true };
                // Follows the path of the window once the bamboo is done. Half of the stroke lies
                // inside the path, where it covers the cut edge of the view, and half on the wall.
                b.Canvas.DrawPath(moon, rim);
            }
            using var scroll = Box(800, 262, 1120, 640);
            b.Fill(scroll, Mix(Azurite, Paper, 0.62f));
            using (var paper = Box(822, 300, 1098, 606)) { b.Fill(paper, Mix(Paper, White, 0.45f)); }
            Writing.Draw(b.Canvas, "道", 960, 552, 262, Ink);
            Writing.Seal(b, 1062, 576, 34, "苍岚");
            // The rods come last because they cover the upper and lower edges of the mount. They
            // stick out by 14 above and 18 below on either side.
            b.Broad(Mix(Wood, Ink, 0.5f), 13, Load.Wet, 1, new(786, 262), new(1134, 262));
            b.Broad(Mix(Wood, Ink, 0.5f), 17, Load.Wet, 1, new(782, 642), new(1138, 642));
        }, 1.1f);
        picture.Paint(b =>
        {
            foreach (bool left in (bool[])[true, false])
                street.Side(b, left, 470, 510, () =>
                {
                    using (var inside = Box(20, -440, 490, 0))
                    {
                        b.Fill(inside, Mix(Wood, Ink, 0.45f));
                        b.Wash(inside, Ink.Thin(0.35f), 0.6f);
                    }
                    for (int row = 0; row < 5; row++)
                    {
                        // The line on which a row stands. Its board is painted 5 lower and 12
                        // wide, so the upper edge comes out at about y.
                        float y = -12 - row * 86;
                        // The dice choose every step anew, so the gaps vary. Books are 15 wide and
                        // the least step is 17, so they don't overlap, and the last ends before
                        // 485, within the case that goes to 490.
                        for (float x = 38; x < 470; x += b.Dice.Range(17, 26))
                        {
                            if (row % 2 == 0) // scrolls seen from the end
                                for (int k = 0; k < 3; k++)
                                {
                                    b.Dot(x + 9, y - 13 - k * 20, 9.5f, 9.5f, Mix(Paper, Ochre, b.Dice.Range(0.05f, 0.5f)),
                                        0.05f);
                                    b.Dot(x + 9, y - 13 - k * 20, 3.4f, 3.4f, Mix(Wood, Ink, 0.5f));
                                }
                            else
                            {
                                using var book = Box(x, y - b.Dice.Range(44, 64), x + 15, y);
                                b.Fill(book, Mix(b.Dice.Chance(0.6f) ? Azurite : Ochre, Paper, b.Dice.Range(0.1f, 0.5f)));
                                b.Rule(Ink.Thin(0.6f), 2, x, y - 50, x, y);
                            }
                        }
                        b.Broad(Mix(Wood, Cinnabar, 0.12f), 12, Load.Wet, 1, new(14, y + 5), new(496, y + 5));
                    }
                    // Uprights at 18, 176, 334 and 492 are painted over the finished rows and
                    // divide them into three bays.
                    for (int i = 0; i <= 3; i++)
                        b.Broad(Mix(Wood, Cinnabar, 0.12f), 13, Load.Wet, 1, new(18 + i * 158, -446),
                            new(18 + i * 158, 6));
                });
            Props.Table(b, 960, 726, 420, false);
            using (var sheet = Path([new(850, 672), new(1010, 672), new(1016, 712), new(838, 712)]))
                b.Fill(sheet, Mix(Paper, White, 0.7f));
            // The strokes spread a little downwards, as the sheet does: the first goes from 868 to
            // 865, the last from 988 to 989.
            for (int i = 0; i < 5; i++)
                b.Line(Ink.Thin(0.8f), 3.5f, 0.3f, 0.4f, new(868 + i * 30, 679), new(865 + i * 31, 703));
            b.Dot(1072, 690, 30, 12, Ink, 0.05f);
            foreach (float x in (float[])[1120, 1132, 1144])
                b.Line(Mix(Wood, Ink, 0.3f), 4, 0.1f, 0.1f, new(1132, 700), new(x, 630));
        }, 1.1f);
        picture.Lights.Add((960, 480, 620, Candle.Thin(0.1f)));
        return picture;
    }
}
