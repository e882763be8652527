/*
 * Paints the street view of each town, and holds the helpers these views share. A street method
 * works from back to front: first the hills, sea or sky, then what closes the end of the street,
 * then Pave for the ground, then Sides.Paint for the two rows of houses and gardens, and last
 * whatever stands or drifts before them. That order matters, since each picture.Paint lies over
 * the ones before. Night changes little: lit windows, no sun, and lights added to picture.Lights.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;
using static Canglan.Studio.Scenes.Sides;

namespace Canglan.Studio.Scenes;

/// Every town has its own houses, and its own end of the street above the signs that hang there.
static partial class Views
{
    /// <summary>
    /// The height in the picture at which the street ends. Walls and arches there stand on it or a
    /// few points lower, so changing it moves them together, but not the figures, which have
    /// numbers of their own.
    /// </summary>
    const float StreetEnd = 726;

    /// <summary>
    /// Pave and Sides.Paint use this same perspective, so paving and house fronts run to one depth;
    /// a second one for either would pull them apart.
    /// </summary>
    static readonly Perspective Street = new(600, 190, 690);

    static readonly SKColor Snow = Mix(Paper, White, 0.8f), RedSand = Mix(Cinnabar, Ochre, 0.55f);

    /// 阳溪城: the great gate, and tea before it.
    static void YangxiStreet(Picture picture, bool night)
    {
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 430, 160, 190, Azurite.Thin(0.3f), 501);
            Mountains.Massif(sheet, new(590, 200, 640, 200, 0.7f, 0.5f, Azurite, 502), 2);
        });
        picture.Paint(b =>
        {
            Wall(b, 300, 474, 1620, StreetEnd, Mix(Paper, Ink, 0.3f));
            Houses.Arch(b, 960, StreetEnd + 2, 190, 196, 0.92f);
            Houses.House(b, 960, 476, 200, 86, 5, night, storeys: 2, red: true);
            Writing.Draw(b.Canvas, "阳 溪", 960, 520, 46, Cinnabar);
        }, 1.2f);
        Pave(picture, Ochre);
        Sides.Paint(picture, Street, night, [House("布", 2), House("铁", wares: Mix(Ink, Azurite, 0.4f)), House("酒", 2)],
            [House("米", wares: Ochre), House("茶", 2), House("客")]);
        // Painted after the house rows, so the stall stands in front of them.
        picture.Paint(b => Inset(b, 1.05f, 745, 248, stall => TeaStall(stall, night ? 0 : 92)), 1.2f);
        if (night) picture.Lights.Add((1270, 600, 260, Backgrounds.Candle.Thin(0.5f)));
    }

    /// 镜湖城: the street ends at the lake.
    static void JinghuStreet(Picture picture, bool night)
    {
        // The shore line, at which town, reflection and lake meet; all three are reckoned from it.
        const float Far = 556;
        picture.Paint(b => Mountains.Range(b, 430, 130, 150, Azurite.Thin(0.34f), 511));
        picture.Paint(b =>
        {
            // The offset takes away the scaled Shore, so the motif's own shore line lands exactly
            // on Far: 556 - 1.7 * Shore + 1.7 * Shore = 556.
            Inset(b, 1.7f, 416, Far - 1.7f * Shore, town => TownAtTheLake(town, 1));
            b.Canvas.Save();
            // Mirrors everything that follows about the shore: a roof at 500 is painted again at
            // 612. Save and Restore keep the flip from the later strokes.
            b.Canvas.Scale(1, -1, 0, Far);
            Inset(b, 1.7f, 416, Far - 1.7f * Shore, town => TownAtTheLake(town, 0.8f));
            b.Canvas.Restore();
        }, 1.2f);
        picture.Paint(b =>
        {
            // The lake is a thin colour laid over the mirrored town, so the reflection shows
            // through it; painted earlier, it would lie behind the houses.
            using (var lake = Box(-10, Far, 1930, 1090)) b.Fill(lake, Mix(Paper, Azurite, 0.42f).Thin(0.5f));
            Props.Ripples(b, 300, Far + 16, 1620, StreetEnd + 8, 60, 0.55f);
            b.Line(Ink.Thin(0.7f), 5, 0.1f, 0.1f, new(-10, Far), new(960, Far + 2), new(1930, Far));
            Props.SmallBoat(b, 1180, 668, 74);
        }, 2.2f);
        // The paving begins nearer than the usual 1900, which leaves more of the lake to be seen
        // beyond it.
        Pave(picture, Mix(Azurite, Ochre, 0.6f), 1420);
        Sides.Paint(picture, Street, night, [Garden(Willows), House("船", 2, wares: Ochre), House("鞋")],
            [House("茶", 2), House("鱼"), House("镜", 2)]);
        picture.Paint(b => Balustrade(b, 738, Mix(Paper, Ink, 0.35f)), 1.2f);
        if (!night) return;
        foreach (float x in (float[])[570, 800, 964, 1130, 1350]) picture.Lights.Add((x, Far - 24, 120,
            Backgrounds.Candle.Thin(0.6f)));
    }

    /// 白鹭城: egrets on all roofs.
    static void BailuStreet(Picture picture, bool night)
    {
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 440, 150, 190, Azurite.Thin(0.3f), 521);
            Mountains.Massif(sheet, new(1230, 230, 640, 200, 0.74f, 0.5f, Malachite, 522), 2);
            foreach (var (x, y, size) in ((float, float, float)[])[(760, 190, 0.9f), (900, 270, 0.6f), (1120, 150, 0.7f),
                (650, 300, 0.5f)])
                Props.Crane(b, x, y, size, left: x > 800);
        });
        picture.Paint(b =>
        {
            Houses.House(b, 960, 700, 250, 130, 5, night, 0.85f, storeys: 2, red: true);
            // All six stand on one line, 368, along the roof of the house just painted; its foot
            // is at 700, and if it moves they must follow.
            foreach (var (x, size) in ((float, float)[])[(790, 44), (846, 50), (930, 42), (1016, 48),
                (1064, 40), (1124, 50)]) Folk.Egret(b, x, 368, size);
        }, 1.2f);
        Pave(picture, Mix(Ochre, Azurite, 0.3f));
        Sides.Paint(picture, Street, night, [House("画", 2), House("蟹", 2, wares: Cinnabar), House("酒", 2)],
            [House("纸", 2), House("渡"), Garden(Bamboos)]);
        picture.Paint(b =>
        {
            // These come after the house rows, or the roofs would cover the birds on them. The two
            // with feet at 742 and 738 stand on the ground.
            foreach (var (x, foot, size) in ((float, float, float)[])[(180, 284, 72), (262, 330, 62), (340, 376, 58),
                (1690, 464, 60), (1760, 438, 64), (1838, 414, 70), (1494, 362, 46), (640, 742, 42), (1300, 738, 40)])
                Folk.Egret(b, x, foot, size);
        }, 1);
    }

    /// 望潮城: the street ends in the air, above the tide.
    static void WangchaoStreet(Picture picture, bool night)
    {
        picture.Paint(b =>
        {
            if (!night) Backgrounds.Sun(b, 1180, 330, 62, 0.8f);
            Mountains.Range(b, 432, 46, 70, Azurite.Thin(0.3f), 531);
            using (var sea = Box(-10, 452, 1930, 1090)) b.Wash(sea, Azurite.Thin(0.55f), 0.8f, 3);
            Props.Ripples(b, 300, 460, 1620, 700, 70, 0.5f);
            Backgrounds.Birds(b, 700, 250, 7, 13);
        });
        picture.Paint(b =>
        {
            // Rows go from far to near, so each wave overlaps the ones behind. Every row is 56
            // lower and 14 larger, and odd rows shift by 84, half the spacing: row 1 begins at
            // 464, at height 616 and size 46.
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 8; i++) Wave(b, 380 + i * 168 + row % 2 * 84, 560 + row * 56, 32 + row * 14);
        }, 1.2f);
        Pave(picture, Mix(Ochre, Ink, 0.1f), 1420);
        Sides.Paint(picture, Street, night, [House("网"), House("盐", wares: White), Garden(Willows)],
            [House("船", 2), House("虾", wares: Cinnabar), House("盐", 2)]);
        picture.Paint(b => Balustrade(b, 738, Mix(Cinnabar, Ink, 0.2f)), 1.2f);
    }

    /// 寒灯城: snow, and one lamp above the gate.
    static void HandengStreet(Picture picture, bool night)
    {
        // Only the day sets its own air, a cold one; at night the picture keeps what PaintStreets
        // gave it.
        if (!night) picture.Air = (new(0xC2, 0xCE, 0xDE), new(0xF0, 0xF4, 0xFA));
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 430, 160, 190, Azurite.Thin(0.34f), 541);
            Mountains.Massif(sheet, new(1210, 170, 640, 230, 0.72f, 0.6f, Azurite, 542), 2);
        });
        picture.Paint(b =>
        {
            Wall(b, 300, 560, 1620, StreetEnd + 20, Mix(Paper, Ink, 0.24f));
            Houses.Arch(b, 960, StreetEnd + 4, 110, 116, 0.85f);
            // Lit by day too, unlike the gate houses of other towns, which follow the night flag.
            Houses.House(b, 960, 562, 130, 118, 3, lit: true, tiles: Snow);
            SnowCap(b, 960, 446, 152, 88);
            Houses.Lantern(b, 1114, 486, 34);
        }, 1.2f);
        Pave(picture, Snow, snow: true);
        Sides.Paint(picture, Street, night, [House("炭"), House("酒", 2), House("灯", wares: Cinnabar)],
            [House("炉"), Garden(Pines), House("客", 2)], Snow);
        picture.Paint(b => Flakes(b, 520), 1);
        // Two lights on one point, wide and weaker, then small and stronger, make a glow with a
        // bright core. There is no night test, so the lamp burns by day as well. The point is the
        // lantern's, 1114 and 486.
        foreach (var (radius, strength) in ((float, float)[])[(320, 0.65f), (90, 0.8f)])
            picture.Lights.Add((1114, 486, radius, Backgrounds.Candle.Thin(strength)));
    }

    /// 云阙城: steps into the clouds.
    static void YunqueStreet(Picture picture, bool night)
    {
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 380, 190, 240, Azurite.Thin(0.24f), 551);
            Mountains.Massif(sheet, new(640, 40, 760, 210, 0.55f, 0.8f, Azurite, 552), 2);
            Mountains.Massif(sheet, new(1300, 90, 760, 200, 0.55f, 0.8f, Malachite, 554), 2);
            Mountains.Paint(sheet, new(960, 142, 800, 260, 0.5f, 0.5f, Azurite, 556));
            Houses.House(b, 960, 158, 74, 40, lit: night, strength: 0.75f, storeys: 2, red: true);
        }, 1.2f);
        picture.Paint(b => Inset(b, 1.4f, 504, 32, EndlessSteps), 1);
        // The mist is laid after the steps, so its three bands cut across them and they seem to
        // climb through cloud.
        picture.Paint(b =>
        {
            foreach (float y in (float[])[250, 410, 560]) Mountains.Mist(b, y, 60, 0.7f, left: 420, right: 1500);
        });
        Pave(picture, Mix(Ochre, Ink, 0.2f), 1420);
        Sides.Paint(picture, Street, night, [Garden(Bamboos), House("石"), Garden(Pines)],
            [House("轿"), Garden(Pines), House("梯", 2)]);
        if (!night) return;
        // Replaces the moon that PaintStreets set before calling this method.
        picture.Moon = (800, 120, 36);
        picture.Lights.Add((960, 130, 170, Backgrounds.Candle.Thin(0.6f)));
    }

    /// 松涛城: old pines, bent by the wind.
    static void SongtaoStreet(Picture picture, bool night)
    {
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 430, 150, 190, Malachite.Thin(0.36f), 561);
            Mountains.Massif(sheet, new(1330, 220, 650, 220, 0.7f, 0.5f, Azurite, 562), 2);
            Houses.House(b, 1130, 690, 130, 62, 5, night, 0.6f, storeys: 2, red: true);
            // The wall comes after the house and begins at 676, above the house's foot at 690, so
            // the house stands behind it.
            Wall(b, 300, 676, 1620, StreetEnd, Mix(Paper, Ink, 0.3f));
        });
        Pave(picture, Mix(Ochre, Malachite, 0.3f));
        Sides.Paint(picture, Street, night, [House("茶"), House("银", 2), House("当")],
            [Garden(Pines), House("伞", wares: Cinnabar), House("客", 2)]);
        picture.Paint(b =>
        {
            // Each gust is a dry stroke through three points: it rises 24 by the middle of its run
            // and ends 12 below its start. The pines follow in the same block and so stand before
            // the wind.
            for (int i = 0; i < 16; i++) // the wind itself
            {
                float x = b.Dice.Range(300, 1300), y = b.Dice.Range(150, 560), run = b.Dice.Range(240, 560);
                b.Broad(Azurite.Thin(0.22f), 14, Load.Dry, 0.4f, new(x, y), new(x + run * 0.5f, y - 24), new(x + run, y + 12));
            }
            Plants.Pine(b, 500, 780, 560, 0.62f, spread: 0.8f);
            Plants.Pine(b, 800, 756, 420, 0.7f, 0.95f, 0.8f);
            Plants.Pine(b, 1120, 742, 300, 0.7f, 0.85f, 0.8f);
        }, 1.2f);
    }

    /// 落雁城: archers on a long wall, and wild geese above.
    static void LuoyanStreet(Picture picture, bool night)
    {
        picture.Paint(b =>
        {
            Mountains.Range(b, 560, 60, 120, Ochre.Thin(0.4f), 571);
            Backgrounds.Birds(b, 800, 170, 13, 15, 0.85f);
        });
        picture.Paint(b =>
        {
            // The offset puts the archers' foot line, 352 in the small view, on top of the wall:
            // 556 - 352 * 1.15 + 352 * 1.15 = 556. Sideways they stand from about 617 to 1302. The
            // wall is painted after them and hides what hangs below its edge.
            Inset(b, 1.15f, 400, 556 - 352 * 1.15f, wall =>
            {
                for (int i = 0; i < 6; i++) Archer(wall, 189 + i * 119, 352, i % 2 == 0 ? Cinnabar : Azurite);
            });
            Wall(b, 300, 556, 1620, StreetEnd + 6, Mix(Paper, Ochre, 0.4f));
            Houses.Arch(b, 960, StreetEnd + 8, 120, 124, 0.85f);
        }, 1.2f);
        Pave(picture, Ochre);
        Sides.Paint(picture, Street, night, [House("马"), House("马", wares: Wood), House("酒", 2)],
            [House("弓", 2), House("箭", wares: Ochre), House("赌", 2)], Mix(Ochre, Ink, 0.45f));
        if (!night) return;
        foreach (float x in (float[])[620, 960, 1300]) picture.Lights.Add((x, 520, 170, Backgrounds.Candle.Thin(0.5f)));
    }

    /// 赤沙城: red walls and red dunes; water is sold by the jar.
    static void ChishaStreet(Picture picture, bool night)
    {
        // One clay for the wall, the towers and all the houses, so the town changes colour in one
        // place.
        var clay = Mix(Paper, Mix(Cinnabar, Ochre, 0.3f), 0.62f);
        if (!night) picture.Air = (new(0xFF, 0xEC, 0xD6), new(0xFF, 0xE6, 0xD0));
        picture.Paint(b =>
        {
            if (!night) b.Glow(1250, 210, 130, 130, White.Thin(0.9f));
            // Enlarged 3.1 times from -20, the first 626 points of the small view reach the right
            // edge at 1920.
            Inset(b, 3.1f, -20, -190, dunes => Dunes(dunes, 168, 2, RedSand));
        });
        picture.Paint(b =>
        {
            Wall(b, 300, 550, 1620, StreetEnd + 4, clay);
            // Two towers, each 88 wide, go over the wall and rise 62 above its top, from 550 to
            // 488.
            foreach (float x in (float[])[700, 1220]) Wall(b, x - 44, 488, x + 44, StreetEnd + 4, Mix(clay, Paper, 0.1f));
            Houses.Arch(b, 960, StreetEnd + 6, 130, 138, 0.9f);
            Houses.House(b, 960, 552, 130, 74, 5, night, red: true, tiles: Mix(Cinnabar, Ink, 0.4f));
        }, 1.2f);
        Pave(picture, RedSand);
        Sides.Paint(picture, Street, night,
            [Clay("布", clay, Azurite), Clay("客", clay, Cinnabar, 340), Clay("水", clay, Azurite)],
            [Clay("酒", clay, Cinnabar, 330), Clay("水", clay, Azurite), Clay("驼", clay, Ochre, 340)]);
        picture.Paint(b =>
        {
            foreach (var (x, foot, size) in ((float, float, float)[])[(618, 746, 30), (660, 742, 34), (640, 756, 28),
                (702, 750, 26), (1304, 744, 32), (1344, 750, 28)])
                Props.Jar(b, x, foot, size);
        }, 1.2f);
        picture.Paint(b =>
        {
            // Broad flat glows from the dice, laid last so that the dust hangs before houses and
            // jars alike.
            for (int i = 0; i < 26; i++) // dust in the air
                b.Glow(b.Dice.Range(0, 1920), b.Dice.Range(500, 900), b.Dice.Range(200, 520), b.Dice.Range(30, 90),
                    RedSand.Thin(0.16f));
        });
    }

    /// <summary>
    /// Willows, Pines and Bamboos share one signature, brush, foot and height, so that Garden can
    /// take any of them by name.
    /// </summary>
    static void Willows(Brush b, SKPoint foot, float height) => Plants.Willow(b, foot.X, foot.Y, height * 0.9f, 0.8f);

    static void Pines(Brush b, SKPoint foot, float height) => Plants.Pine(b, foot.X, foot.Y, height, b.Dice.Around(0.12f), 0.8f);

    static void Bamboos(Brush b, SKPoint foot, float height)
    {
        // Three stalks, the outer two set off by 0.12 of the height and tilted opposite ways. For
        // a height of 300 they stand 36 apart and are 240 to 300 tall.
        for (int i = -1; i <= 1; i++)
            Plants.Bamboo(b, foot.X + i * height * 0.12f, foot.Y, height * b.Dice.Range(0.8f, 1), i * 0.08f, 0.6f,
                height * 0.016f);
    }

    /// <summary>
    /// Lays the ground from the far edge to the bottom of the picture. Call it after the view,
    /// whose lower part it covers, and before Sides.Paint, whose houses stand on it.
    /// </summary>
    static void Pave(Picture picture, SKColor ground, float far = 1900, bool snow = false) => picture.Paint(b =>
    {
        // The picture height of the paving's far edge. Fill, Ground and Floor all start from the
        // same depth, so no gap opens between them.
        float top = Street.At(0, 0, far).Y;
        if (snow) b.Fill(Box(-10, top, 1930, 1090), Snow);
        else b.Fill(Box(-10, top, 1930, 1090), Mix(Paper, ground, 0.2f));
        Backgrounds.Ground(b, top, Mix(ground, Ink, 0.15f), snow ? 0.1f : 0.2f);
        // Under snow the floor is drawn fainter, 0.12 instead of 0.26, and its last switch is off.
        Street.Floor(b, Mix(ground, Ink, 0.15f), far, snow ? 0.12f : 0.26f, 9, !snow);
    });

    /// <summary>A railing across the end of the street.</summary>
    static void Balustrade(Brush b, float foot, SKColor color)
    {
        for (float x = 548; x <= 1372; x += 55)
        {
            b.Rule(Mix(color, Ink, 0.3f), 11, x, foot, x, foot - 54);
            b.Dot(x, foot - 58, 8, 8, color);
        }
        // Rails go on after the posts and so run in front of them. With the foot at 738 they lie
        // at 694 and 714, below the post tops at 684.
        foreach (float up in (float[])[44, 24]) b.Rule(color, 9, 546, foot - up, 1374, foot - up);
        b.Broad(Mix(Paper, Ink, 0.4f), 18, Load.Wet, 1, new(540, foot + 2), new(1380, foot + 2));
    }

    static void Flakes(Brush b, int count)
    {
        // The flakes are strewn evenly over the whole 1920 by 1080, so the caller paints them last
        // to have snow before the houses as well.
        for (int i = 0; i < count; i++)
            b.Dot(b.Dice.Range(0, 1920), b.Dice.Range(0, 1080), b.Dice.Range(1.4f, 5), b.Dice.Range(1.4f, 4.8f),
                White.Thin(0.9f));
    }

    /// <summary>Paints a small view's motif larger, on another picture.</summary>
    static void Inset(Brush b, float scale, float x, float y, Action<Brush> motif)
    {
        // Moving before scaling keeps x and y in the outer picture's measure: a motif point p
        // lands at x + scale * p.X and y + scale * p.Y. Stroke widths grow with it. Restore gives
        // the brush back unscaled for what the caller paints next.
        b.Canvas.Save();
        b.Canvas.Translate(x, y);
        b.Canvas.Scale(scale);
        motif(b);
        b.Canvas.Restore();
    }
}
