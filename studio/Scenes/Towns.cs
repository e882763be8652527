/*
 * Builds a picture each for a town, a village, an arena and a camp, and returns it to the caller.
 * Every method makes a new Picture and paints it in layers from the sky and hills to what stands
 * nearest, so moving a Paint call changes what covers what. Positions are fixed numbers in a
 * 1920-wide scene, with much of the near detail kept to the sides. Only the town has a night
 * version; the camp has a fixed dusk with its fires lit. Paths made for a shape are held in using
 * declarations, so they live only as long as the layer or block that paints them.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;
using static Canglan.Studio.Scenes.Sides;

namespace Canglan.Studio.Scenes;

/// <summary>Pictures of where people live, meet and fight.</summary>
static partial class Backgrounds
{
    static Picture Town(bool night)
    {
        var picture = new Picture(11);
        // The floor and the rows of houses share this one perspective, so that their lines run to
        // the same point. Changing it for only one of them would pull the street apart.
        var street = new Perspective(600, 190, 690);
        // The night is set up before the first layer, and the moon exists only then.
        if (night) { Night(picture); picture.Moon = (1230, 170, 46); }
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 430, 160, 190, Azurite.Thin(0.3f), 4);
            Mountains.Paint(sheet, new(800, 200, 620, 210, 0.8f, 0.5f, Azurite, 12));
            Mountains.Mist(b, 560, 120, 0.9f);
        });
        picture.Paint(b =>
        {
            Houses.House(b, 960, 640, 120, 58, 3, night, 0.65f, storeys: 3, red: true); // the drum tower at the end of the street
            // The wall starts at 636 and the tower's foot is at 640, so painting the wall second
            // sets the tower behind it.
            using var wall = Box(480, 636, 1440, 722);
            b.Fill(wall, Mix(Paper, Ink, 0.22f)); b.Wash(wall, Ink.Thin(0.3f), 0.5f);
            // The battlements are 16 wide with gaps of 12.4. The last ends at about 1435, just
            // inside the wall's end at 1440, and they reach 2 units into the wall so that no seam
            // shows.
            for (int i = 0; i < 34; i++) b.Fill(Box(482 + i * 28.4f, 624, 498 + i * 28.4f, 638), Mix(Paper, Ink, 0.45f));
            Houses.Arch(b, 960, 724, 62, 62, 0.75f);
            Mountains.Mist(b, 722, 34, 0.5f, left: 500, right: 1400);
        });
        picture.Paint(b =>
        {
            Ground(b, 726, Mix(Ochre, Ink, 0.2f), 0.16f);
            street.Floor(b, Mix(Ochre, Ink, 0.15f), 1900, 0.26f, 9, true);
        });
        Sides.Paint(picture, street, night, [House("茶", 2), House("布"), House("药", 2), House("酒", 2)],
            [House("书"), House("米", 2), House("铁"), House("客")]);
        return picture;
    }

    static Picture Village()
    {
        var picture = new Picture(21);
        picture.Paint((b, sheet) =>
        {
            Birds(b, 1180, 230, 6, 13);
            Mountains.Range(b, 400, 190, 220, Azurite.Thin(0.3f), 9);
            Mountains.Massif(sheet, new(1600, 190, 660, 240, 0.72f, 0.55f, Azurite, 25), 3);
            Mountains.Massif(sheet, new(180, 270, 680, 250, 0.66f, 0.5f, Malachite, 27), 2);
            Mountains.Mist(b, 600, 150, 0.8f);
        });
        picture.Paint(b =>
        {
            Ground(b, 640, Mix(Ochre, Malachite, 0.4f), 0.28f);
            // The lines draw in as they come nearer: the first runs from x 640 to 1300, the last
            // from 724 to 1180. The first also bows upwards in the middle, 655 against 668 and 672
            // at its ends, while the last is almost level.
            for (int i = 0; i < 7; i++) // terraced fields
                b.Line(Mix(Malachite, Ink, 0.3f).Thin(0.4f), 3, 0.2f, 0.3f, new(640 + i * 14, 668 + i * 11),
                    new(950, 655 + i * 13), new(1300 - i * 20, 672 + i * 10));
            Houses.House(b, 690, 660, 62, 46, 3, strength: 0.6f, thatch: true);
            Houses.House(b, 850, 650, 46, 36, 3, strength: 0.5f, thatch: true);
            Houses.House(b, 1190, 662, 66, 48, 3, strength: 0.6f, thatch: true);
            for (int i = 0; i < 9; i++)
                Plants.Leafy(b, b.Dice.Range(560, 1400), 650 + b.Dice.Range(-6, 10), b.Dice.Range(70, 120), Malachite, 0.5f);
            Mountains.Mist(b, 690, 40, 0.5f, left: 500, right: 1400);
        });
        picture.Paint(b =>
        {
            Plants.Leafy(b, 80, 770, 430, Malachite, 0.8f);
            Plants.Leafy(b, 1350, 770, 300, Mix(Cinnabar, Paper, 0.3f), 0.85f); // a peach tree in flower
            Houses.House(b, 330, 790, 165, 118, 3, strength: 0.9f, thatch: true);
            Houses.House(b, 1590, 800, 190, 130, 3, strength: 0.95f, thatch: true);
            for (int side = 0; side < 2; side++) // bamboo fences
                for (int i = 0; i < 16; i++)
                {
                    // The left fence has posts from x 20 to 515, the right one from 1390 to 1900,
                    // so the road between them stays open.
                    float x = side == 0 ? 20 + i * 33 : 1390 + i * 34;
                    b.Line(Mix(Wood, Ink, 0.3f).Thin(0.85f), 7, 0.02f, 0.1f, new(x, 842),
                        new(x + b.Dice.Around(3), 782 + b.Dice.Around(6)));
                    // Sixteen posts need only fifteen rails, and the last post starts none, or it
                    // would stick out past the fence. A rail is 50 long against a spacing of 33 or
                    // 34, so neighbours overlap.
                    if (i < 15)
                        b.Line(Mix(Wood, Ink, 0.3f).Thin(0.7f), 4, 0.1f, 0.1f, new(x - 8, 800),
                            new(x + 42, 802 + b.Dice.Around(3)));
                }
            for (int i = 0; i < 40; i++)
                Plants.Grass(b, b.Dice.Chance(0.5f) ? b.Dice.Range(0, 560) : b.Dice.Range(1380, 1920), b.Dice.Range(836, 860), 18,
                    0.5f);
        });
        picture.Paint(b => Plants.Willow(b, 1900, 900, 700, 0.9f));
        return picture;
    }

    static Picture Arena()
    {
        var picture = new Picture(61);
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 400, 170, 230, Azurite.Thin(0.3f), 62);
            Mountains.Massif(sheet, new(330, 120, 700, 230, 0.78f, 0.6f, Azurite, 63), 3);
            Mountains.Massif(sheet, new(1640, 160, 700, 240, 0.78f, 0.6f, Azurite, 65), 3);
            Mountains.Mist(b, 590, 130, 0.8f);
        });
        picture.Paint(b =>
        {
            Houses.House(b, 960, 690, 330, 118, 7, false, 0.8f, storeys: 2, red: true);
            Houses.House(b, 400, 700, 170, 80, 5, false, 0.6f); Houses.House(b, 1520, 700, 170, 80, 5, false, 0.6f);
            // The plaque lies over the front of the hall, so it comes after it. Its middle, (880 +
            // 1040) / 2, is the 960 at which the writing is centred.
            using var plaque = Box(880, 560, 1040, 604);
            b.Fill(plaque, Mix(Ink, Azurite, 0.3f)); Writing.Draw(b.Canvas, "演武堂", 960, 597, 42, Gold);
        }, 1.1f);
        picture.Paint(b =>
        {
            // Rows go from back to front, around y 706, 723 and 740, so each hides the shoulders
            // of the one behind.
            for (int row = 0; row < 3; row++) // the crowd: heads and shoulders, no more
                for (int i = 0; i < 52; i++)
                {
                    float x = 40 + i * 37 + b.Dice.Around(12), y = 706 + row * 17 + b.Dice.Around(5);
                    // The two back rows leave a gap in front of the hall's middle; the front row
                    // runs through. The test uses x after its random shift, so the gap's edges are
                    // uneven.
                    if (x is > 720 and < 1200 && row < 2) continue;
                    using (var robe = Shape(new(x - 15, y + 40), new(x - 12, y + 12), new(x, y + 7), new(x + 12, y + 12),
                        new(x + 15, y + 40)))
                    {
                        b.Fill(robe, Mix(Paper, Ink, 0.25f));
                        b.Wash(robe, Mix(Ink, b.Dice.Chance(0.3f) ? Azurite : Ochre, b.Dice.Range(0, 0.7f)).Thin(0.7f), 0.5f);
                    }
                    // Order matters for the head: the face first, then hair 4 higher that covers
                    // its upper part, then the knot on top.
                    b.Dot(x, y, 6, 7.5f, Skin, 0.08f);
                    b.Dot(x, y - 4, 6.6f, 5, Ink.Thin(0.9f), 0.1f); b.Dot(x, y - 10, 2.6f, 3, Ink.Thin(0.9f));
                }
        }, 1);
        picture.Paint(b =>
        {
            // The platform is narrow at the back, 90 to 1830, and fills the whole width at the
            // front, which gives it depth. It is painted after the crowd, so the people stand
            // behind it.
            using (var face = Path([new(90, 800), new(1830, 800), new(1920, 1080), new(0, 1080)]))
            {
                b.Fill(face, Mix(Paper, Ochre, 0.2f));
                b.Wash(face, Mix(Ochre, Ink, 0.35f).Thin(0.26f), 0.8f);
            }
            // Seventeen joints fan out from a spacing of 108 at the back to 146 at the front. The
            // cross joints below help the same effect, with gaps that widen from 54 to 76.
            for (int i = -8; i <= 8; i++)
                b.Line(Ink.Thin(0.3f), 2.4f, 0.1f, 0.1f, new(960 + i * 108, 802), new(960 + i * 146, 1080));
            foreach (float y in (float[])[838, 892, 968])
                b.Line(Ink.Thin(0.26f), 2.6f, 0.1f, 0.1f, new(40, y), new(960, y + b.Dice.Around(3)), new(1880, y));
            // The circle is 330 by 72 because it is seen at a low angle. It is stroked straight on
            // the canvas, as only its outline is wanted.
            using (var ring = b.Blot(960, 936, 330, 72, 0.01f, 16))
            {
                using var line = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 7, Color = Cinnabar.Thin(0.4f),
                    IsAntialias = true };
                b.Canvas.DrawPath(ring, line);
            }
            b.Broad(Mix(Ink, Azurite, 0.2f).Thin(0.8f), 17, Load.Wet, 1, new(82, 800), new(1838, 800));
            // The posts run from x 100 to about 1820 and end at 796, on the dark edge along 800.
            // The rail is painted after them and lies over their upper ends.
            for (int i = 0; i < 24; i++)
            {
                float x = 100 + i * 74.8f;
                b.Broad(Mix(Cinnabar, Ink, 0.2f).Thin(0.9f), 8, Load.Wet, 1, new(x, 752), new(x, 796));
            }
            b.Broad(Mix(Cinnabar, Ink, 0.2f).Thin(0.9f), 9, Load.Wet, 1, new(92, 757), new(1830, 757));
        }, 1.1f);
        picture.Paint(b =>
        {
            Props.Flag(b, 60, 900, 700, Cinnabar, "武"); Props.Flag(b, 235, 830, 540, Mix(Azurite, Ink, 0.2f), "勇", 0.95f);
            Props.Flag(b, 1560, 830, 540, Mix(Azurite, Ink, 0.2f), "义", 0.95f); Props.Flag(b, 1720, 900, 700, Cinnabar, "魁");
        });
        return picture;
    }

    static Picture Camp()
    {
        var picture = new Picture(71) { Air = (new(0xEC, 0xE2, 0xD8), new(0xFA, 0xF4, 0xEA)) };
        picture.Paint((b, sheet) =>
        {
            b.Glow(1020, 560, 900, 300, Mix(Cinnabar, Ochre, 0.6f).Thin(0.4f)); // dusk
            Mountains.Range(b, 470, 190, 200, Mix(Azurite, Ink, 0.3f).Thin(0.4f), 72);
            Mountains.Massif(sheet, new(240, 150, 700, 290, 0.8f, 0.8f, Mix(Azurite, Ink, 0.3f), 74), 3);
            Mountains.Massif(sheet, new(1780, 240, 700, 230, 0.8f, 0.7f, Mix(Azurite, Ink, 0.3f), 75), 2);
            Mountains.Mist(b, 600, 120, 0.7f); Birds(b, 760, 230, 7, 14);
        });
        picture.Paint(b =>
        {
            Ground(b, 650, Mix(Ochre, Ink, 0.2f), 0.24f);
            for (int i = 0; i < 76; i++)
            {
                float x = 330 + i * 17;
                // The palisade leaves a gate: the nine stakes from x 891 to 1027 are skipped, and
                // the towers at 860 and 1060 stand at the sides of the opening.
                if (x is > 880 and < 1040) continue;
                b.Line(Mix(Wood, Ink, 0.5f).Thin(0.7f), 11, 0.01f, 0.25f, new(x, 690),
                    new(x + b.Dice.Around(3), 622 + b.Dice.Around(7)));
            }
            foreach (float x in (float[])[860, 1060]) // gate towers
            {
                // The legs lean inwards: 33.8 from the middle at the ground and 26 at the top. The
                // roof's eave at 526 lies below their ends at 520, so it is painted after them.
                foreach (float s in (float[])[-26, 26])
                    b.Line(Mix(Wood, Ink, 0.5f).Thin(0.85f), 9, 0.01f, 0.1f, new(x + s * 1.3f, 700),
                        new(x + s, 520));
                b.Line(Mix(Wood, Ink, 0.5f).Thin(0.7f), 5, 0.01f, 0.1f, new(x - 32, 690), new(x + 28, 590));
                b.Line(Mix(Wood, Ink, 0.5f).Thin(0.7f), 5, 0.01f, 0.1f, new(x + 32, 690), new(x - 28, 590));
                b.Broad(Mix(Wood, Ink, 0.5f).Thin(0.9f), 14, Load.Wet, 1, new(x - 42, 580), new(x + 42, 580));
                Houses.Roof(b, x, 526, 52, 34, 0.85f, thatch: true);
            }
            Props.Tent(b, 560, 715, 190, 0.7f);
            Props.Tent(b, 735, 706, 130, 0.6f); Props.Tent(b, 1210, 708, 140, 0.6f); Props.Tent(b, 1390, 718, 200, 0.7f);
            Mountains.Mist(b, 720, 30, 0.35f);
        });
        picture.Paint(b =>
        {
            Props.Tent(b, 210, 815, 430, 1); Props.Tent(b, 1730, 825, 460, 1);
            Props.Flag(b, 440, 830, 470, Mix(Ink, Cinnabar, 0.15f), "狼");
            Props.Flag(b, 1452, 830, 470, Mix(Ink, Cinnabar, 0.15f), "狼");
            foreach (float x in (float[])[505, 1410]) // fire baskets
            {
                for (int i = -1; i <= 1; i++) b.Line(Ink, 5, 0.01f, 0.1f, new(x, 800), new(x + i * 26, 856));
                b.Dot(x, 794, 28, 12, Ink, 0.1f);
                // Flames start at the basket's rim, within its half-width of 28, and sway as they
                // rise to about 722. Every third one, i = 0, 3 and 6, is gold and the other six
                // are red.
                for (int i = 0; i < 9; i++)
                    b.Line((i % 3 == 0 ? Gold : Cinnabar).Thin(0.8f), 15, 0.2f, 0.9f, new(x + b.Dice.Around(17), 790),
                        new(x + b.Dice.Around(20), 762), new(x + b.Dice.Around(14), 722 + b.Dice.Around(16)));
            }
            for (int i = 0; i < 30; i++)
                Plants.Grass(b, b.Dice.Chance(0.5f) ? b.Dice.Range(0, 480) : b.Dice.Range(1440, 1920), b.Dice.Range(840, 870), 16,
                    0.5f);
        });
        // The x values repeat those of the fire baskets above and must change with them. The
        // lights are added without any test, since this picture has no day version.
        foreach (float x in (float[])[505, 1410]) picture.Lights.Add((x, 770, 300, Candle.Thin(0.5f)));
        return picture;
    }
}
