/*
 * Paints the inland village scenes onto a Picture that the caller hands in, one method to a
 * village, with a night flag that switches lamps on and changes a few details. The layers go from
 * far to near, because later ones cover earlier ones: first Landscape and Field, or Desert for the
 * sand villages, then the middle ground, then in several scenes Nearby for what stands at the
 * sides. Lights go into picture.Lights apart from the paint, at coordinates written out by hand,
 * so moving a house means moving its light as well. Landscape and Nearby are shared with the
 * waterside villages of this partial class.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// Villages that live from fields, woods, snow and sand.
static partial class Views
{
    /// 石泉村: a spring between rocks, and water by the jar.
    static void ShiquanStreet(Picture picture, bool night)
    {
        // The seed does more than vary the hills. Landscape uses 721 and 722 itself, so the peaks
        // added below go on with 723 and 724.
        Landscape(picture, Malachite, 721);
        Field(picture, 640, Mix(Ochre, Malachite, 0.3f));
        // This layer takes the sheet as well as the brush because the mountains and the rock are
        // painted through it.
        picture.Paint((b, sheet) =>
        {
            Mountains.Massif(sheet, new(880, 210, 700, 240, 0.42f, 1.1f, Azurite, 723), 3);
            Mountains.Paint(sheet, new(1140, 440, 720, 130, 0.5f, 1.15f, Azurite, 724));
            // The pool is painted after the fall. Its upper edge near x 976 lies at about 637,
            // above the fall's end at 652, so the pool covers that end and the water seems to drop
            // into it.
            Fall(b, 976, 400, 652, 24);
            // The outline serves three steps and is disposed after them: a pale base, a blue wash
            // over it, then ripples held to the outline by Inside. The ripple area, 820 to 1200 by
            // 640 to 750, nearly matches the outline's bounds, so a moved pool needs a moved
            // ripple area.
            using (var pool = Shape(new(830, 670), new(1010, 630), new(1200, 668), new(1170, 730), new(990, 752), new(820, 722)))
            {
                b.Fill(pool, Mix(Paper, Azurite, 0.45f));
                b.Wash(pool, Azurite.Thin(0.6f), 0.8f);
                b.Inside(pool, () => Props.Ripples(b, 820, 640, 1200, 750, 20, 0.7f));
            }
            Plants.Rock(b, sheet, 1450, 850, 210, 126); // a second spring, for the pipe
        }, 1.2f);
        Nearby(picture, night, b =>
        {
            for (int i = 0; i < 5; i++) Plants.Bamboo(b, 24 + i * 26, 850, 380 + b.Dice.Around(60), i * 0.05f, 0.7f, 8);
            Yards.StoneHouse(b, 236, 866, 150, 112, night);
            Yards.Stones(b, 1500, 1940, 860, 62);
            Plants.Pine(b, 1846, 850, 400, -0.1f, 0.8f);
            Yards.StoneHouse(b, 1730, 840, 96, 84, night);
            b.Line(Mix(Malachite, Ochre, 0.6f), 12, 0.05f, 0.05f, new(1440, 742), new(1520, 776), new(1586, 806)); // a pipe
            // The posts' tops follow the slope of the pipe: 750 + (1470 - 1440) * 0.4 is 762 and x
            // 1548 gives 793.2, in both cases a few units below the middle of the pipe. If the
            // pipe's points change, this formula must change too.
            foreach (float x in (float[])[1470, 1548]) b.Rule(Mix(Wood, Ink, 0.3f), 6, x, 750 + (x - 1440) * 0.4f, x, 866);
            foreach (var (x, size) in ((float, float)[])[(1590, 50), (1644, 42)]) Props.Jar(b, x, 884, size);
            foreach (var (x, size) in ((float, float)[])[(1360, 26), (1396, 31), (1378, 21)]) Props.Jar(b, x, 722, size);
        }, (236, 810, 290), (1730, 796, 200));
    }

    /// 青萝村: the houses have grown green.
    static void QingluoStreet(Picture picture, bool night)
    {
        Landscape(picture, Malachite, 741);
        Field(picture, 640, Mix(Malachite, Ochre, 0.4f));
        picture.Paint(b =>
        {
            // The far houses come first, with feet at 666 and 668, then 716 and 850, so that
            // nearer growth overlaps what is behind it. None of these calls is told about the
            // night; only the lights below show it.
            Overgrown(b, 640, 666, 120, 86);
            Overgrown(b, 1290, 668, 124, 88);
            Overgrown(b, 960, 716, 176, 128);
            Overgrown(b, 250, 850, 210, 150);
            Yards.Arbour(b, 1700, 876, 190, 150, Malachite, Mix(Malachite, White, 0.3f));
        }, 1.2f);
        if (!night) return;
        foreach (var (x, y, radius) in ((float, float, float)[])[(640, 630, 170), (1290, 630, 170), (960, 670, 240),
            (250, 790, 320)])
            picture.Lights.Add((x, y, radius, Backgrounds.Candle.Thin(0.5f)));
    }

    /// 雪炉村: a big kettle steams in the snow.
    static void XueluStreet(Picture picture, bool night)
    {
        // By day the scene sets its own air colours; at night it leaves Air as it finds it.
        if (!night) picture.Air = (new(0xDA, 0xE2, 0xEC), new(0xF4, 0xF7, 0xFC));
        Landscape(picture, Azurite, 771);
        picture.Paint(b =>
        {
            // The snow replaces Field here. It reaches 10 units past both sides of the 1920-wide
            // scene, so no edge shows.
            b.Fill(Box(-10, 640, 1930, 1090), Snow);
            for (int i = 0; i < 14; i++) // drifts
            {
                // A drift may start at -200 and end as far out as 2320, so some are cut by the
                // picture's sides. The stroke rises 16 in the middle and ends 6 lower than it
                // began.
                float x = b.Dice.Range(-200, 1700), y = b.Dice.Range(690, 1040), run = b.Dice.Range(260, 620);
                b.Broad(Azurite.Thin(0.14f), 22, Load.Dry, 0.6f, new(x, y), new(x + run * 0.5f, y - 16), new(x + run, y + 6));
            }
            foreach (var (x, foot, half) in ((float, float, float)[])[(590, 664, 84), (1340, 660, 90), (250, 850, 160)])
            {
                // Wall height and roof both follow from half. For half 84 and foot 664 the eave
                // lies at 664 - 58.8 = 605.2, and the snow is 90.7 to each side and 48.7 high. The
                // snow has to follow the house, or the thatch would cover it.
                Houses.House(b, x, foot, half, half * 0.7f, lit: night, thatch: true);
                SnowyRoof(b, x, foot - half * 0.7f, half * 1.08f, half * 0.58f);
            }
            Plants.Pine(b, 1856, 850, 430, -0.12f, 0.8f);
            Yards.Shed(b, 1680, 860, 130, 100, () => Yards.Logs(b, 1680, 858, 13, 9, 3));
            SnowyRoof(b, 1680, 764, 138, 62);
            Yards.Logs(b, 1500, 876, 13, 4, 2);
        }, 1.2f);
        picture.Paint(b =>
        {
            Inset(b, 1.35f, 528, 74, Kettle);
            Flakes(b, 420);
        }, 1.1f);
        // The fire in the middle glows by day too, only weaker, so this light is added before the
        // early return. The house lamps after it are for the night alone.
        picture.Lights.Add((960, 660, 250, Backgrounds.Candle.Thin(night ? 0.7f : 0.3f)));
        if (!night) return;
        foreach (var (x, y, radius) in ((float, float, float)[])[(590, 634, 130), (1340, 630, 130), (250, 790, 260)])
            picture.Lights.Add((x, y, radius, Backgrounds.Candle.Thin(0.5f)));
    }

    /// 霜叶村: red leaves, early frost.
    static void ShuangyeStreet(Picture picture, bool night)
    {
        Landscape(picture, Azurite, 781);
        Field(picture, 640, Mix(Ochre, White, 0.3f));
        picture.Paint(b =>
        {
            Houses.House(b, 960, 690, 130, 92, lit: night, thatch: true);
            SnowyRoof(b, 960, 598, 136, 70);
            // Each tree draws its own share of Ochre, up to about a third, so that neighbours
            // differ in their red.
            foreach (var (x, foot, height) in ((float, float, float)[])[(560, 680, 350), (740, 664, 240), (1180, 670, 270),
                (1370, 690, 380)])
                Plants.Leafy(b, x, foot, height, Mix(Cinnabar, Ochre, b.Dice.Next() * 0.35f));
        }, 1.2f);
        Nearby(picture, night, b =>
        {
            Plants.Leafy(b, 70, 860, 470, Mix(Cinnabar, Ochre, 0.1f));
            Houses.House(b, 250, 866, 130, 104, 3, night, thatch: true);
            Yards.Logs(b, 424, 880, 12, 4, 3);
            Plants.Leafy(b, 1590, 862, 380, Mix(Cinnabar, Ochre, 0.4f));
            Plants.Leafy(b, 1850, 876, 520, Mix(Cinnabar, Ochre, 0.05f));
            Yards.Fence(b, 1500, 1640, 886, 54);
            Yards.Fence(b, 1740, 1930, 886, 54);
            // The gateposts stand in the gap that the two fences leave between 1640 and 1740. The
            // roof is centred between them at 1690, and its eave at 776 lies below the post tops
            // at 770, so it is painted last to hide them.
            foreach (float x in (float[])[1652, 1728]) b.Taper(Mix(Wood, Ink, 0.3f), 12, 9, new(x, 890), new(x, 770));
            Houses.Roof(b, 1690, 776, 66, 34, thatch: true);
        }, (250, 816, 280));
        picture.Paint(b =>
        {
            for (int i = 0; i < 420; i++)
            {
                // Leaves grow towards the viewer: 3 at y 690 and about 7.6 at y 1070. The height
                // is 0.6 of the width, which makes them lie flat. They have a layer of their own
                // after Nearby, so they also fall over the things at the sides.
                float x = b.Dice.Range(0, 1920), y = b.Dice.Range(690, 1070), size = 3 + (y - 690) * 0.012f;
                b.Dot(x, y, size, size * 0.6f, Mix(Cinnabar, Ochre, b.Dice.Next() * 0.5f).Thin(0.85f), 0.35f);
            }
        });
        if (night) picture.Lights.Add((960, 650, 260, Backgrounds.Candle.Thin(0.5f)));
    }

    /// 松烟村: kilns where pine soot becomes ink.
    static void SongyanStreet(Picture picture, bool night)
    {
        Landscape(picture, Mix(Azurite, Ink, 0.3f), 791);
        picture.Paint(b =>
        {
            // The row of pines, from x 60 to 1886, is painted before Field, unlike the trees of
            // other scenes. Ground therefore starts at 640 over their feet at 660 and ties them to
            // the soil.
            for (int i = 0; i < 12; i++) Plants.Pine(b, 60 + i * 166, 660, 230 + b.Dice.Around(40), b.Dice.Around(0.1f), 0.5f);
        });
        Field(picture, 640, Mix(Ochre, Ink, 0.4f));
        picture.Paint(b =>
        {
            foreach (var (x, foot, size) in ((float, float, float)[])[(640, 690, 120), (980, 676, 106), (1310, 696, 126)]) Kiln(b,
                x, foot, size);
        }, 1.2f);
        Nearby(picture, night, b =>
        {
            Plants.Pine(b, 50, 860, 440, 0.1f, 0.85f);
            Yards.Shed(b, 236, 868, 156, 120, () =>
            {
                // Each board lies 14 below its shelf value and the sticks end at 11 below, just on
                // top of the board. The inner loop sets 17 sticks, from x 98 to 370, inside a
                // board that runs from 86 to 388.
                foreach (float shelf in (float[])[776, 812, 848]) // sticks of ink
                {
                    b.Rule(Mix(Ochre, Wood, 0.5f), 5, 86, shelf + 14, 388, shelf + 14);
                    for (float x = 98; x < 384; x += 17) b.Rule(Mix(Ink, Azurite, 0.15f), 9, x, shelf - 6, x, shelf + 11);
                }
            }, Mix(Ink, Ochre, 0.3f));
            Plants.Pine(b, 1870, 850, 420, -0.1f, 0.85f);
            Yards.Logs(b, 1550, 884, 15, 5, 4);
            Kiln(b, 1730, 880, 116);
        }, (1730, 850, 170));
        // These three kilns glow by day as well, with radius 100 instead of 150 and less strength.
        // The near kiln at 1730 is lit through Nearby, so only at night.
        foreach (float x in (float[])[640, 980, 1310]) picture.Lights.Add((x, 672, night ? 150 : 100,
            Backgrounds.Candle.Thin(night ? 0.5f : 0.3f)));
    }

    /// 牧笛村: an ox, and a boy with a flute.
    static void MudiStreet(Picture picture, bool night)
    {
        Landscape(picture, Malachite, 801);
        Field(picture, 620, Mix(Malachite, Ochre, 0.35f));
        picture.Paint(b =>
        {
            Houses.House(b, 1330, 660, 74, 52, lit: night, thatch: true, strength: 0.7f);
            Plants.Leafy(b, 1010, 660, 330, Mix(Malachite, Ochre, 0.15f));
            // The rider is there only by day; the two oxen below stay out at night.
            if (!night) Inset(b, 0.52f, 700, 470, OxAndFlutist);
            Folk.Ox(b, 640, 664, 50);
            Folk.Ox(b, 1190, 690, 64);
            for (int i = 0; i < 150; i++) Plants.Grass(b, b.Dice.Range(0, 1920), b.Dice.Range(690, 1040), b.Dice.Range(18, 46),
                0.6f);
        }, 1.2f);
        Nearby(picture, night, b =>
        {
            Plants.Leafy(b, 60, 846, 400, Malachite, 0.85f);
            Yards.Shed(b, 220, 866, 140, 116, () => Folk.Ox(b, 236, 862, 82));
            Yards.Stack(b, 420, 880, 56, Ochre);
            Plants.Leafy(b, 1880, 830, 380, Malachite, 0.85f);
            Houses.House(b, 1720, 854, 140, 112, 3, night);
            Houses.Banner(b, 1548, 752, 32, 78, Azurite, "学", 3);
            Yards.Fence(b, 1440, 1560, 876, 50);
        }, (1720, 804, 290));
        // Nearby lights only the house at 1730's side of the street, so the far house gets its own
        // lamp here.
        if (night) picture.Lights.Add((1330, 640, 150, Backgrounds.Candle.Thin(0.5f)));
    }

    /// 驼铃村: camels rest beside a well.
    static void TuolingStreet(Picture picture, bool night)
    {
        // Desert stands in for both Landscape and Field and has to come first. The scene also does
        // without Nearby, which would grow grass along the front, so it adds its lamps itself.
        Desert(picture, night, Ochre);
        picture.Paint(b =>
        {
            Houses.House(b, 1360, 640, 96, 70, lit: night, tiles: Mix(Ochre, Ink, 0.3f));
            Inset(b, 0.95f, 656, 322, DesertWell);
            Folk.Camel(b, 700, 706, 84);
            Folk.Camel(b, 1220, 700, 80, left: false);
            Folk.Camel(b, 560, 690, 72, left: false);
            Yards.ClayHouse(b, 220, 866, 170, 136, Cinnabar, night);
            Props.Tent(b, 1790, 866, 270, 0.9f);
            Props.Tent(b, 1580, 836, 180, 0.75f);
        }, 1.2f);
        if (night) picture.Lights.Add((220, 820, 220, Backgrounds.Candle.Thin(0.5f)));
        if (night) picture.Lights.Add((1360, 610, 190, Backgrounds.Candle.Thin(0.6f)));
    }

    /// 月牙村: a crescent pool in the sand.
    static void YueyaStreet(Picture picture, bool night)
    {
        Desert(picture, night, Ochre);
        picture.Paint(b =>
        {
            Inset(b, 1.6f, 410, 0, Crescent);
            Yards.ClayHouse(b, 1760, 862, 130, 116, Azurite, night);
            Yards.Arbour(b, 1530, 880, 104, 118, Malachite, Mix(Azurite, Cinnabar, 0.5f));
            // The trees step from x 40 to 208 while their feet drop from 850 to 866 and their
            // heights shrink from 300 to 240. Each is nearer than the one before, so the loop
            // order is also the depth order.
            for (int i = 0; i < 3; i++)
                Plants.Leafy(b, 40 + i * 84, 850 + i * 8, 300 - i * 30, Mix(Malachite, Ochre, 0.3f), 0.9f);
            Yards.Stones(b, -10, 330, 880, 44);
        }, 1.2f);
        if (night) picture.Lights.Add((1760, 820, 200, Backgrounds.Candle.Thin(0.5f)));
        if (night) picture.Lights.Add((960, 500, 190, Backgrounds.Candle.Thin(0.6f)));
    }

    /// <summary>Snow whose edge can be seen against other snow.</summary>
    static void SnowyRoof(Brush b, float x, float eave, float half, float rise)
    {
        // The cap must come first, since the shadow and the outline are drawn on top of it.
        SnowCap(b, x, eave, half, rise);
        b.Broad(Azurite.Thin(0.22f), rise * 0.4f, Load.Dry, 1, new(x - half * 0.9f, eave - rise * 0.4f),
            new(x, eave - rise * 0.5f), new(x + half * 0.9f, eave - rise * 0.4f));
        // The outline runs up one side, across the ridge and down the other, and leaves the eave
        // open. With half 100, rise 50 and eave 600 it starts at x - 106, y 585, bends at x - 80,
        // y 546 and reaches the ridge at x - 60, y 543.5; the right side mirrors this.
        b.Line(Mix(Azurite, Ink, 0.3f).Thin(0.65f), 3, 0.2f, 0.2f, new(x - half * 1.06f, eave - rise * 0.3f),
            new(x - half * 0.8f, eave - rise * 1.08f), new(x - half * 0.6f, eave - rise * 1.13f),
            new(x + half * 0.6f, eave - rise * 1.13f), new(x + half * 0.8f, eave - rise * 1.08f),
            new(x + half * 1.06f, eave - rise * 0.3f));
    }

    /// <summary>
    /// Call this after Landscape and before anything that stands on the ground, because the fill
    /// hides what lies under it. The fill starts 30 below top, so for top 640 the strip down to 670
    /// gets only the tint from Ground and the hills don't end in a hard edge.
    /// </summary>
    static void Field(Picture picture, float top, SKColor color) => picture.Paint(b =>
    {
        b.Fill(Box(-10, top + 30, 1930, 1090), Mix(Paper, color, 0.14f));
        Backgrounds.Ground(b, top, color, 0.32f);
    });

    /// <summary>
    /// Night changes only the air and the sun; the dunes are painted the same way at both times.
    /// </summary>
    static void Desert(Picture picture, bool night, SKColor sand)
    {
        if (!night) picture.Air = (new(0xFF, 0xF2, 0xE0), new(0xFF, 0xEE, 0xD8));
        picture.Paint(b =>
        {
            if (!night) b.Glow(1300, 190, 120, 120, White.Thin(0.9f));
            Inset(b, 3.1f, -30, -150, dunes => Dunes(dunes, 176, 3, sand));
        });
    }
}
