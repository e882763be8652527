/*
 * Paints the waterside village scenes and holds the helpers that the inland villages of this
 * partial class use too. A typical scene calls Landscape, then Lake, paints what stands in the
 * water, and closes with Banks and Nearby, each covering part of the one before, so the order of
 * calls is the order of depth. Mirrored parts are written as 960 + side * distance, with side -1
 * or 1 around the middle of a 1920-wide scene. Lights are added to picture.Lights apart from the
 * paint, at coordinates that must be kept in step with the houses by hand.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// Villages stand around what they live from.
static partial class Views
{
    /// 渔灯村: a lamp burns on every mooring whose boat hasn't come back.
    static void YudengStreet(Picture picture, bool night)
    {
        Landscape(picture, Azurite, 701);
        Lake(picture, 560, 0.5f);
        picture.Paint(b =>
        {
            // Size goes with depth: a post at y 580 gets 0.9 and one at y 700 gets 1.9, so a moved
            // post needs a new size. The lamps burn by day too, only weaker, and LampPost is given
            // the picture as well as the brush.
            foreach (var (x, y, size) in ((float, float, float)[])[(560, 610, 1.2f), (760, 580, 0.9f), (900, 660, 1.7f),
                (1090, 600, 1.1f), (1270, 650, 1.6f), (660, 700, 1.9f), (1420, 590, 1)])
                LampPost(picture, b, x, y, size, night ? 0.7f : 0.4f);
            Props.SmallBoat(b, 1010, 596, 46);
        }, 1.2f);
        Banks(picture, Mix(Ochre, Azurite, 0.3f));
        Nearby(picture, night, b =>
        {
            Plants.Willow(b, 60, 850, 400, 0.8f);
            Yards.OnStilts(b, 250, 884, 128, 100, night);
            Houses.Lantern(b, 402, 750, 15);
            Plants.Leafy(b, 1850, 830, 330, Malachite, 0.85f);
            Yards.Shed(b, 1670, 870, 150, 124, () =>
            {
                // Two rows of six. The integer division comes before the multiplication, so i = 7
                // gives x 1560 + 44 = 1604 and y 790 + 52 = 842. Floating-point numbers here would
                // turn the rows into a slope.
                for (int i = 0; i < 12; i++) Houses.Lantern(b, 1560 + i % 6 * 44, 790 + i / 6 * 52, 13);
            });
        }, (250, 770, 260), (1670, 790, 240));
    }

    /// 桃坞村: peach trees in flower around a boat landing.
    static void TaowuStreet(Picture picture, bool night)
    {
        SKColor blossom = Mix(Cinnabar, White, 0.42f), earth = Mix(Malachite, Ochre, 0.5f);
        Landscape(picture, Malachite, 711);
        Lake(picture, 600, 0.36f);
        picture.Paint(b =>
        {
            // Both outlines run past the picture's sides, to -60 and 1980, so only their shores
            // show. Between the tips at 930 and 1130 the water stays open for the landing.
            Bank(b, earth, new(-60, 612), new(500, 606), new(860, 622), new(930, 652), new(820, 676),
                new(500, 680), new(-60, 690));
            Bank(b, earth, new(1980, 612), new(1500, 606), new(1200, 614), new(1130, 638), new(1240, 664), new(1500, 678),
                new(1980, 690));
            foreach (var (x, foot, height) in ((float, float, float)[])[(520, 640, 230), (690, 650, 300), (850, 630, 210),
                (1190, 628, 220),
                (1340, 650, 290), (1480, 640, 240)])
                Plants.Leafy(b, x, foot, height, blossom);
            // The posts rise from the water at 720 to 650, and the deck is painted after them so
            // that it covers their tops. The deck starts at x 840, which is on the left bank.
            foreach (float x in (float[])[930, 1000, 1070]) b.Rule(Mix(Wood, Ink, 0.5f), 10, x, 720, x, 650);
            b.Broad(Mix(Wood, Ochre, 0.3f), 28, Load.Wet, 1, new(840, 656), new(1090, 664));
            Props.SmallBoat(b, 1190, 680, 84);
        }, 1.2f);
        Banks(picture, earth);
        Nearby(picture, night, b =>
        {
            Plants.Leafy(b, 66, 880, 460, blossom);
            Plants.Leafy(b, 300, 868, 400, blossom);
            Yards.Ladder(b, 356, 884, 318, 690);
            Yards.Fence(b, 10, 210, 900, 52);
            Plants.Leafy(b, 1880, 836, 420, blossom);
            Houses.House(b, 1690, 862, 138, 108, 3, night);
            Plants.Leafy(b, 1496, 890, 270, blossom);
        }, (1690, 810, 280));
        // The petals come last, in a layer of their own, so that they drift in front of trees,
        // house and water alike.
        picture.Paint(b =>
        {
            for (int i = 0; i < 150; i++)
                b.Dot(b.Dice.Range(0, 1920), b.Dice.Range(380, 1060), 5, 3.2f, blossom.Thin(0.8f), 0.3f);
        });
    }

    /// 采菱村: girls paddle round tubs through the water chestnuts.
    static void CailingStreet(Picture picture, bool night)
    {
        Landscape(picture, Malachite, 731);
        Lake(picture, 540, 0.44f);
        picture.Paint(b =>
        {
            for (int i = 0; i < 150; i++)
            {
                // One draw sets both place and size, so that far leaves are small. For near = 0.5
                // the rosette lies at 556 + 0.25 * 520 = 686 with size 23; near 1 gives 1076 and
                // 38. Squaring crowds the plants towards the far shore, as a flat surface seen
                // from the side would.
                float near = b.Dice.Next();
                Rosette(b, b.Dice.Range(0, 1920), 556 + near * near * 520, 8 + 30 * near);
            }
            // This leaves only the layer's lambda: at night the tubs are missing, but the banks
            // and the near side are still painted.
            if (night) return;
            // A tub's size follows from its y: 588 gives about 28 and 706 about 51. A y of 440 or
            // less would make it zero or negative.
            foreach (var (x, y, robe) in ((float, float, SKColor)[])[(640, 588, Azurite), (1010, 582, Cinnabar),
                (1330, 600, Linen), (800, 638, Malachite), (1170, 652, Azurite), (560, 684, Cinnabar), (950, 706, Linen),
                (1390, 704, Malachite)])
                Tub(b, x, y, (y - 440) * 0.19f, Mix(robe, White, 0.2f));
        }, 1.2f);
        Banks(picture, Mix(Malachite, Ochre, 0.4f));
        Nearby(picture, night, b =>
        {
            Plants.Willow(b, 70, 860, 420, 0.85f);
            Yards.Shed(b, 240, 872, 130, 112, () =>
            {
                // Each tub is a dark oval with a lighter one 7 units smaller all round on top,
                // which leaves the dark as a rim.
                foreach (float x in (float[])[160, 232, 306]) // tubs that lean on the wall
                {
                    b.Dot(x, 832, 33, 37, Mix(Wood, Ink, 0.4f), 0.03f);
                    b.Dot(x, 832, 26, 30, Mix(Ochre, Wood, 0.4f), 0.03f);
                }
            });
            Plants.Willow(b, 1560, 850, 360, 0.85f);
            Houses.House(b, 1760, 856, 150, 110, 3, night);
            Yards.Trays(b, 1530, 908, 3, Malachite);
        }, (1760, 806, 290));
    }

    /// 芦花村: reeds taller than the huts.
    static void LuhuaStreet(Picture picture, bool night)
    {
        Landscape(picture, Azurite, 751);
        Lake(picture, 600, 0.34f);
        picture.Paint(b =>
        {
            // The reeds grow in two layers with the huts between them: these thin ones stand
            // behind, and the tall ones of the next layer in front.
            Reeds(b, 80, 640, 320, 0.5f, _ => true);
            foreach (var (x, foot, half) in ((float, float, float)[])[(720, 708, 92), (1190, 718, 100)])
            {
                Yards.OnStilts(b, x, foot, half, half * 0.72f, night);
                Props.Ripples(b, x - half, foot - 5, x + half, foot + 5, 14, 0.7f);
            }
        }, 1.2f);
        // The feet at 1100 lie below the picture, so only stems and plumes show. The condition
        // keeps the middle open. About 690 of the 2000 units of width pass it, so roughly 80 of
        // the 230 reeds are drawn.
        picture.Paint(b => Reeds(b, 230, 1100, 720, 0.9f, x => x is < 490 or > 1800), 1.2f);
        picture.Paint(b =>
        {
            // Painted after the tall reeds, this bank hides the lower part of those on the right.
            // The stacks then go from the farthest foot, 868, to the nearest, 906.
            Bank(b, Mix(Ochre, Malachite, 0.2f), new(1400, 1100), new(1450, 930), new(1560, 850), new(1740, 826), new(1960, 830),
                new(1980, 1120));
            foreach (var (x, foot, size) in ((float, float, float)[])[(1790, 868, 74), (1670, 880, 84), (1570, 906, 70)])
                Yards.Stack(b, x, foot, size, Ochre);
        }, 1.2f);
        if (!night) return;
        foreach (float x in (float[])[720, 1190]) picture.Lights.Add((x, 650, 230, Backgrounds.Candle.Thin(0.55f)));
    }

    /// 听潮村: every window stands open to the sea.
    static void TingchaoStreet(Picture picture, bool night)
    {
        // Both peaks are made up front because the waves are given them too. Sharing the values
        // keeps the water in step with the rocks when one of them is moved.
        Peak cliff = new(200, 500, 1500, 1460, 0.62f, 1, Azurite, 762), rock = new(1900, 760, 1500, 560, 0.5f, 1, Azurite, 763);
        picture.Paint(b =>
        {
            Backgrounds.Birds(b, 1180, 210, 8, 14);
            using (var sea = Box(-10, 430, 1930, 1090)) b.Wash(sea, Azurite.Thin(0.5f), 0.8f, 3);
            Props.Ripples(b, 600, 440, 1920, 700, 70, 0.5f);
            // Eight rows of nine waves go from y 530 to 1048 and grow from 30 to 93. Odd rows
            // shift by 80, half the spacing, so that crests don't line up.
            for (int row = 0; row < 8; row++)
                for (int i = 0; i < 9; i++)
                    Wave(b, 640 + i * 160 + row % 2 * 80, 530 + row * 74, 30 + row * 9, cliff, rock);
        });
        // The rocks come in a layer after the sea, so they cover the water that runs behind them.
        picture.Paint((b, sheet) =>
        {
            Mountains.Paint(sheet, cliff);
            Mountains.Paint(sheet, rock);
        });
        picture.Paint(b =>
        {
            // Wall first, then the house on it. The wall's top lies at 650 - 44 = 606 and the
            // house's foot at 610; for the second pair it is 690 and 694. Keep that small overlap
            // when moving either.
            Yards.Stones(b, 96, 404, 650, 44);
            OpenHouse(b, 250, 610, 150, 116);
            Yards.Stones(b, 450, 790, 738, 48);
            OpenHouse(b, 620, 694, 166, 126);
            // The quay's lower edge at 992 is also the top of the stones painted next, 1094 - 102,
            // so the surface and its wall meet.
            using (var quay = Path([new(-10, 872), new(370, 872), new(430, 992), new(-10, 992)]))
            {
                b.Fill(quay, Mix(Paper, Ink, 0.12f));
                b.Wash(quay, Mix(Ochre, Ink, 0.4f).Thin(0.25f), 0.8f);
            }
            Yards.Stones(b, -10, 430, 1094, 102);
            UpturnedBoat(b, 100, 930, 96);
        }, 1.2f);
        if (!night) return;
        foreach (var (x, y) in ((float, float)[])[(250, 560), (620, 640)]) picture.Lights.Add((x, y, 260,
            Backgrounds.Candle.Thin(0.6f)));
    }

    /// 断桥村: its bridge has never been broken.
    static void DuanqiaoStreet(Picture picture, bool night)
    {
        Landscape(picture, Azurite, 811);
        Lake(picture, 560, 0.4f);
        picture.Paint(b =>
        {
            // The ends of the land are mirrored around 960: a distance of 390 gives x 570 and
            // 1350. They are painted before the bridge, so that its feet lie over them.
            foreach (int side in (int[])[-1, 1]) // what the bridge leads to
                Bank(b, Mix(Malachite, Ochre, 0.4f), new(960 + side * 390, 712), new(960 + side * 440, 628),
                    new(960 + side * 560, 572), new(960 + side * 1010, 556), new(960 + side * 1020, 740),
                    new(960 + side * 600, 746));
            Inset(b, 1.62f, 442, 60, Bridge);
        }, 1.2f);
        Banks(picture, Mix(Ochre, Azurite, 0.2f));
        Nearby(picture, night, b =>
        {
            Plants.Willow(b, 66, 850, 400, 0.85f);
            Yards.Shed(b, 250, 866, 132, 116, () =>
            {
                Props.Table(b, 190, 846, 84, jars: true);
                Props.Table(b, 316, 846, 84, jars: true);
            });
            Props.Flag(b, 412, 884, 190, Cinnabar, "茶");
            // This house has two storeys, so two of the three lamps below belong to it, at y 800
            // and 660; the third lights the shed.
            Houses.House(b, 1730, 862, 150, 96, 3, night, storeys: 2);
            Houses.Banner(b, 1542, 740, 32, 84, Azurite, "客", 3);
            Plants.Leafy(b, 1500, 850, 240, Malachite, 0.85f);
        }, (1730, 800, 280), (1730, 660, 200), (250, 806, 200));
    }

    /// Hills and mist across the whole picture.
    static void Landscape(Picture picture, SKColor tint, int seed) => picture.Paint((b, sheet) =>
    {
        // The range and the massif use seed and seed + 1, so a scene that adds peaks should go on
        // from seed + 2. The mist comes last to veil the feet of both.
        Mountains.Range(b, 410, 180, 220, tint.Thin(0.32f), seed);
        // The seed also picks the side: a multiple of three puts the massif at x 420, any other at
        // 1480. So 711 places it left and 721 right, and changing a seed by one can move it across
        // the picture.
        Mountains.Massif(sheet, new(seed % 3 == 0 ? 420 : 1480, 190, 650, 230, 0.72f, 0.55f, tint, seed + 1), 3);
        Mountains.Mist(b, 590, 130, 0.8f);
    });

    /// <summary>
    /// The fill hides the hills below top, so this must follow Landscape and precede whatever
    /// floats. A larger strength gives deeper blue, and the ripples begin 8 below the shore.
    /// </summary>
    static void Lake(Picture picture, float top, float strength) => picture.Paint(b =>
    {
        b.Fill(Box(-10, top, 1930, 1090), Mix(Paper, Azurite, 0.1f));
        using (var water = Box(-10, top, 1930, 1090)) b.Wash(water, Azurite.Thin(strength), 0.8f, 3);
        Props.Ripples(b, 0, top + 8, 1920, 1060, 90, 0.45f);
    });

    /// <summary>Land on both sides of a lake.</summary>
    static void Banks(Picture picture, SKColor earth) => picture.Paint(b =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            // At the lower edge the banks leave the water open from x 560 to 1360. The dark line
            // repeats the first four points to mark the shore only, so both lists must change
            // together.
            Bank(b, earth, new(960 + side * 400, 1100), new(960 + side * 470, 900), new(960 + side * 560, 800),
                new(960 + side * 780, 760), new(960 + side * 1080, 770), new(960 + side * 1100, 1120));
            b.Line(Mix(earth, Ink, 0.6f).Thin(0.6f), 4, 0.3f, 0.3f, new(960 + side * 400, 1100), new(960 + side * 470, 900),
                new(960 + side * 560, 800), new(960 + side * 780, 760));
        }
    }, 1.2f);

    /// <summary>What stands near the viewer on both sides, with grass before it; the signs hang between them.</summary>
    /// <param name="lamps">Where a lamp burns at night, and how far it shines.</param>
    static void Nearby(Picture picture, bool night, Action<Brush> paint, params (float X, float Y, float Radius)[] lamps)
    {
        picture.Paint(b =>
        {
            // The caller's objects come first and the grass hides their feet. It grows from x 10
            // to 400 and from 1520 to 1910, around y 892, which leaves the middle free.
            paint(b);
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 22; i++)
                    Plants.Grass(b, 960 + side * b.Dice.Range(560, 950), 892 + b.Dice.Around(14), 24, 0.55f);
        }, 1.2f);
        // By day the lamps passed in are ignored.
        if (!night) return;
        foreach (var (x, y, radius) in lamps) picture.Lights.Add((x, y, radius, Backgrounds.Candle.Thin(0.5f)));
    }

    /// <summary>
    /// Count is the number of tries, not of reeds, since grows can turn a place down. The function
    /// is asked about the foot's x, not the tip's.
    /// </summary>
    static void Reeds(Brush b, int count, float foot, float tall, float strength, Func<float, bool> grows)
    {
        for (int i = 0; i < count; i++)
        {
            float x = b.Dice.Range(-60, 1940), height = tall * b.Dice.Range(0.6f, 1), bend = height * b.Dice.Range(0.06f, 0.18f);
            if (!grows(x)) continue;
            SKPoint tip = new(x + bend, foot - height);
            // The stem does most of its bending near the top. With height 300 and bend 30 it
            // passes x + 6 at 180 above the foot and ends at x + 30.
            b.Line(Mix(Ochre, Malachite, b.Dice.Next() * 0.6f).Thin(strength), 5, 0.1f, 0.6f, new(x, foot),
                new(x + bend * 0.2f, foot - height * 0.6f), tip);
            // The plume scales with the reed: at height 300 the step is 3.3, so the 14 hairs start
            // from the tip down to about 43 below it. They move left as they go down, along the
            // bent stem, and all point right, as in one wind.
            float plume = height * 0.011f;
            for (int k = 0; k < 14; k++)
                b.Line(Mix(Mix(Ochre, Wood, 0.3f), Paper, b.Dice.Range(0.2f, 0.75f)).Thin(strength * 0.8f), 3.4f, 0.2f, 0.7f,
                    new(tip.X - k * plume * 0.3f, tip.Y + k * plume),
                    new(tip.X + plume * b.Dice.Range(2.4f, 6), tip.Y + k * plume * 1.2f + plume * b.Dice.Range(1.2f, 4.6f)));
        }
    }
}
