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
        (float X, float Y, float Size)[] posts = [(560, 610, 1.2f), (760, 580, 0.9f), (900, 660, 1.7f), (1090, 600, 1.1f),
            (1270, 650, 1.6f),
            (660, 700, 1.9f), (1420, 590, 1)];
        picture.Paint(b =>
        {
            foreach (var (x, y, size) in posts)
            {
                b.Taper(Mix(Ink, Wood, 0.3f), 10 * size, 8 * size, new(x, y + 40 * size), new(x, y), new(x + 2, y - 56 * size));
                Houses.Lantern(b, x + 14 * size, y - 40 * size, 13 * size);
                b.Broad(Mix(Cinnabar, Gold, 0.5f).Thin(night ? 0.6f : 0.3f), 12 * size, Load.Dry, 0.6f,
                    new(x + 12, y + 42 * size),
                    new(x + 14, y + 96 * size));
            }
            Props.SmallBoat(b, 1010, 596, 46);
        }, 1.2f);
        Shores(picture, night, Mix(Ochre, Azurite, 0.3f));
        foreach (var (x, y, size) in posts)
            picture.Lights.Add((x + 14 * size, y - 40 * size, (night ? 110 : 60) * size,
                Backgrounds.Candle.Thin(night ? 0.7f : 0.4f)));
    }

    /// 桃坞村: peach trees in flower around a boat landing.
    static void TaowuStreet(Picture picture, bool night)
    {
        var blossom = Mix(Cinnabar, White, 0.42f);
        Landscape(picture, Malachite, 711);
        Lake(picture, 600, 0.36f);
        picture.Paint(b =>
        {
            foreach (var (x, foot, height) in ((float, float, float)[])[(520, 640, 230), (690, 650, 300), (850, 630, 210),
                (1190, 628, 220),
                (1340, 650, 290), (1480, 640, 240)])
                Plants.Leafy(b, x, foot, height, blossom);
            foreach (float x in (float[])[930, 1000, 1070]) b.Rule(Mix(Wood, Ink, 0.5f), 10, x, 720, x, 650);
            b.Broad(Mix(Wood, Ochre, 0.3f), 28, Load.Wet, 1, new(840, 656), new(1090, 664));
            Props.SmallBoat(b, 1190, 680, 84);
        }, 1.2f);
        Shores(picture, night, Mix(Malachite, Ochre, 0.5f), tree: blossom);
        picture.Paint(b =>
        {
            for (int i = 0; i < 150; i++)
                b.Dot(b.Dice.Range(0, 1920), b.Dice.Range(380, 1060), 5, 3.2f, blossom.Thin(0.8f), 0.3f);
        });
    }

    /// 石泉村: a spring between rocks, and water by the jar.
    static void ShiquanStreet(Picture picture, bool night)
    {
        Landscape(picture, Malachite, 721);
        Field(picture, 640, Mix(Ochre, Malachite, 0.3f));
        picture.Paint((b, sheet) =>
        {
            Mountains.Massif(sheet, new(880, 210, 700, 240, 0.42f, 1.1f, Azurite, 723), 3);
            Mountains.Paint(sheet, new(1140, 440, 720, 130, 0.5f, 1.15f, Azurite, 724));
            b.Broad(Mix(Paper, White, 0.6f), 30, Load.Half, 1.5f, new(1012, 400), new(1022, 510), new(1010, 636));
            using (var pool = Shape(new(830, 670), new(1010, 630), new(1200, 668), new(1170, 730), new(990, 752), new(820, 722)))
            {
                b.Fill(pool, Mix(Paper, Azurite, 0.45f));
                b.Wash(pool, Azurite.Thin(0.6f), 0.8f);
                b.Inside(pool, () => Props.Ripples(b, 820, 640, 1200, 750, 20, 0.7f));
            }
        }, 1.2f);
        Shores(picture, night, Mix(Ochre, Malachite, 0.3f));
        picture.Paint(b =>
        {
            Folk.Person(b, 1300, 716, 104, Mix(Ochre, White, 0.2f), hat: true, sits: true);
            foreach (var (x, size) in ((float, float)[])[(1360, 32), (1404, 38), (1382, 26)]) Props.Jar(b, x, 722, size);
        }, 1.2f);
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
                float near = b.Dice.Next();
                Rosette(b, b.Dice.Range(0, 1920), 556 + near * near * 520, 8 + 30 * near);
            }
            Tub(b, 700, 600, 66, Mix(Cinnabar, White, 0.2f));
            Tub(b, 1240, 620, 78, Azurite);
            Tub(b, 940, 668, 98, Mix(Malachite, White, 0.2f));
        }, 1.2f);
        Shores(picture, night, Mix(Malachite, Ochre, 0.4f));
    }

    /// 青萝村: the houses have grown green.
    static void QingluoStreet(Picture picture, bool night)
    {
        Landscape(picture, Malachite, 741);
        Field(picture, 640, Mix(Malachite, Ochre, 0.4f));
        picture.Paint(b =>
        {
            Overgrown(b, 640, 666, 120, 86);
            Overgrown(b, 1290, 668, 124, 88);
            Overgrown(b, 960, 716, 176, 128);
            Overgrown(b, 250, 850, 210, 150);
            Overgrown(b, 1690, 860, 220, 156);
        }, 1.2f);
        if (!night) return;
        foreach (var (x, y, radius) in ((float, float, float)[])[(640, 630, 170), (1290, 630, 170), (960, 670, 240),
            (250, 790, 320), (1690, 800, 330)])
            picture.Lights.Add((x, y, radius, Backgrounds.Candle.Thin(0.5f)));
    }

    /// 芦花村: reeds taller than the huts.
    static void LuhuaStreet(Picture picture, bool night)
    {
        Landscape(picture, Azurite, 751);
        Lake(picture, 600, 0.34f);
        picture.Paint(b =>
        {
            Reeds(b, 80, 640, 320, 0.5f, _ => true);
            Houses.House(b, 720, 680, 100, 70, lit: night, thatch: true);
            Houses.House(b, 1190, 690, 110, 76, lit: night, thatch: true);
        }, 1.2f);
        picture.Paint(b => Reeds(b, 230, 1100, 720, 0.9f, x => MathF.Abs(x - 960) > 470), 1.2f);
        if (!night) return;
        foreach (float x in (float[])[720, 1190]) picture.Lights.Add((x, 650, 230, Backgrounds.Candle.Thin(0.55f)));
    }

    /// 听潮村: every window stands open to the sea.
    static void TingchaoStreet(Picture picture, bool night)
    {
        picture.Paint(b =>
        {
            Backgrounds.Birds(b, 1180, 210, 8, 14);
            using (var sea = Box(-10, 430, 1930, 1090)) b.Wash(sea, Azurite.Thin(0.5f), 0.8f, 3);
            Props.Ripples(b, 600, 440, 1920, 700, 70, 0.5f);
            for (int row = 0; row < 8; row++)
                for (int i = 0; i < 9; i++) Wave(b, 640 + i * 160 + row % 2 * 80, 530 + row * 74, 30 + row * 9);
        });
        picture.Paint((b, sheet) =>
        {
            Mountains.Paint(sheet, new(200, 500, 1190, 900, 0.62f, 1, Azurite, 762));
            Mountains.Paint(sheet, new(1900, 760, 1190, 420, 0.5f, 1, Azurite, 763));
        });
        picture.Paint(b =>
        {
            OpenHouse(b, 250, 610, 150, 116);
            OpenHouse(b, 620, 694, 166, 126);
        }, 1.2f);
        if (!night) return;
        foreach (var (x, y) in ((float, float)[])[(250, 560), (620, 640)]) picture.Lights.Add((x, y, 260,
            Backgrounds.Candle.Thin(0.6f)));
    }

    /// 雪炉村: a big kettle steams in the snow.
    static void XueluStreet(Picture picture, bool night)
    {
        if (!night) picture.Air = (new(0xDA, 0xE2, 0xEC), new(0xF4, 0xF7, 0xFC));
        Landscape(picture, Azurite, 771);
        picture.Paint(b =>
        {
            b.Fill(Box(-10, 640, 1930, 1090), Snow);
            for (int i = 0; i < 14; i++) // drifts
            {
                float x = b.Dice.Range(-200, 1700), y = b.Dice.Range(690, 1040), run = b.Dice.Range(260, 620);
                b.Broad(Azurite.Thin(0.14f), 22, Load.Dry, 0.6f, new(x, y), new(x + run * 0.5f, y - 16), new(x + run, y + 6));
            }
            foreach (var (x, foot, half) in ((float, float, float)[])[(590, 664, 84), (1340, 660, 90), (240, 850, 170),
                (1690, 860, 180)])
            {
                Houses.House(b, x, foot, half, half * 0.7f, lit: night, thatch: true);
                SnowyRoof(b, x, foot - half * 0.7f, half * 1.08f, half * 0.58f);
            }
        }, 1.2f);
        picture.Paint(b =>
        {
            Inset(b, 1.35f, 528, 74, Kettle);
            Folk.Person(b, 1180, 712, 100, Cinnabar);
            Folk.Person(b, 740, 706, 96, Mix(Azurite, Ink, 0.2f), hat: true);
            Flakes(b, 420);
        }, 1.1f);
        picture.Lights.Add((960, 660, 250, Backgrounds.Candle.Thin(night ? 0.7f : 0.3f)));
        if (!night) return;
        foreach (var (x, y, radius) in ((float, float, float)[])[(590, 634, 130), (1340, 630, 130), (240, 790, 260),
            (1690, 800, 270)])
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
            SnowyRoof(b, 960, 598, 136, 54);
            foreach (var (x, foot, height) in ((float, float, float)[])[(560, 680, 350), (740, 664, 240), (1180, 670, 270),
                (1370, 690, 380)])
                Plants.Leafy(b, x, foot, height, Mix(Cinnabar, Ochre, b.Dice.Next() * 0.35f));
        }, 1.2f);
        Shores(picture, night, Mix(Ochre, White, 0.3f), tree: Mix(Cinnabar, Ochre, 0.15f), ground: false);
        picture.Paint(b =>
        {
            for (int i = 0; i < 420; i++)
            {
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
            for (int i = 0; i < 12; i++) Plants.Pine(b, 60 + i * 166, 660, 230 + b.Dice.Around(40), b.Dice.Around(0.1f), 0.5f);
        });
        Field(picture, 640, Mix(Ochre, Ink, 0.4f));
        picture.Paint(b =>
        {
            foreach (var (x, foot, size) in ((float, float, float)[])[(640, 690, 120), (980, 676, 106), (1310, 696, 126)]) Kiln(b,
                x, foot, size);
            Folk.Person(b, 820, 716, 96, Mix(Ink, Ochre, 0.3f));
        }, 1.2f);
        Shores(picture, night, Mix(Ochre, Ink, 0.4f), ground: false);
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
            Inset(b, 1.25f, 540, 162, OxAndFlutist);
            for (int i = 0; i < 150; i++) Plants.Grass(b, b.Dice.Range(0, 1920), b.Dice.Range(690, 1040), b.Dice.Range(18, 46),
                0.6f);
        }, 1.2f);
        Shores(picture, night, Mix(Malachite, Ochre, 0.35f), ground: false);
        if (night) picture.Lights.Add((1330, 640, 150, Backgrounds.Candle.Thin(0.5f)));
    }

    /// 断桥村: its bridge has never been broken.
    static void DuanqiaoStreet(Picture picture, bool night)
    {
        Landscape(picture, Azurite, 811);
        Lake(picture, 560, 0.4f);
        picture.Paint(b =>
        {
            foreach (int side in (int[])[-1, 1]) // what the bridge leads to
            {
                using var bank = Shape(new(960 + side * 390, 712), new(960 + side * 440, 628), new(960 + side * 560, 572),
                    new(960 + side * 1010, 556), new(960 + side * 1020, 740), new(960 + side * 600, 746));
                b.Fill(bank, Mix(Paper, Malachite, 0.2f));
                b.Wash(bank, Mix(Malachite, Ochre, 0.5f).Thin(0.45f), 0.8f);
            }
            Inset(b, 1.62f, 442, 60, Bridge);
        }, 1.2f);
        Shores(picture, night, Mix(Ochre, Azurite, 0.2f));
    }

    /// 驼铃村: camels rest beside a well.
    static void TuolingStreet(Picture picture, bool night)
    {
        Desert(picture, night, Ochre);
        picture.Paint(b =>
        {
            Houses.House(b, 1360, 640, 96, 70, lit: night, tiles: Mix(Ochre, Ink, 0.3f));
            Inset(b, 1.5f, 480, 88, DesertWell);
            Folk.Camel(b, 700, 706, 150);
            Folk.Camel(b, 1220, 700, 140, left: false);
            Folk.Camel(b, 320, 880, 230);
            Folk.Camel(b, 1650, 900, 230, left: false);
        }, 1.2f);
        if (night) picture.Lights.Add((1360, 610, 190, Backgrounds.Candle.Thin(0.6f)));
    }

    /// 月牙村: a crescent pool in the sand.
    static void YueyaStreet(Picture picture, bool night)
    {
        Desert(picture, night, Ochre);
        picture.Paint(b => Inset(b, 1.6f, 410, 0, Crescent), 1.2f);
        if (night) picture.Lights.Add((960, 500, 190, Backgrounds.Candle.Thin(0.6f)));
    }

    /// <summary>Snow whose edge can be seen against other snow.</summary>
    static void SnowyRoof(Brush b, float x, float eave, float half, float rise)
    {
        SnowCap(b, x, eave, half, rise);
        b.Line(Mix(Azurite, Ink, 0.3f).Thin(0.65f), 3, 0.2f, 0.2f, new(x - half * 1.06f, eave - rise * 0.3f),
            new(x - half * 0.8f, eave - rise * 1.08f), new(x - half * 0.6f, eave - rise * 1.13f),
            new(x + half * 0.6f, eave - rise * 1.13f), new(x + half * 0.8f, eave - rise * 1.08f),
            new(x + half * 1.06f, eave - rise * 0.3f));
    }

    /// Hills and mist across the whole picture.
    static void Landscape(Picture picture, SKColor tint, int seed) => picture.Paint((b, sheet) =>
    {
        Mountains.Range(b, 410, 180, 220, tint.Thin(0.32f), seed);
        Mountains.Massif(sheet, new(seed % 3 == 0 ? 420 : 1480, 190, 650, 230, 0.72f, 0.55f, tint, seed + 1), 3);
        Mountains.Mist(b, 590, 130, 0.8f);
    });

    static void Field(Picture picture, float top, SKColor color) => picture.Paint(b =>
    {
        b.Fill(Box(-10, top + 30, 1930, 1090), Mix(Paper, color, 0.14f));
        Backgrounds.Ground(b, top, color, 0.32f);
    });

    static void Lake(Picture picture, float top, float strength) => picture.Paint(b =>
    {
        b.Fill(Box(-10, top, 1930, 1090), Mix(Paper, Azurite, 0.1f));
        using (var water = Box(-10, top, 1930, 1090)) b.Wash(water, Azurite.Thin(strength), 0.8f, 3);
        Props.Ripples(b, 0, top + 8, 1920, 1060, 90, 0.45f);
    });

    static void Desert(Picture picture, bool night, SKColor sand)
    {
        if (!night) picture.Air = (new(0xFF, 0xF2, 0xE0), new(0xFF, 0xEE, 0xD8));
        picture.Paint(b =>
        {
            if (!night) b.Glow(1300, 190, 120, 120, White.Thin(0.9f));
            Inset(b, 3.1f, -30, -150, dunes => Dunes(dunes, 176, 3, sand));
        });
    }

    /// <summary>A hut on each side, near the viewer, with a fence and a tree; the signs hang between them.</summary>
    static void Shores(Picture picture, bool night, SKColor earth, SKColor? tree = null, bool ground = true)
    {
        picture.Paint(b =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                float x = 960 + side * 730;
                if (ground)
                {
                    using var bank = Shape(new(960 + side * 400, 1100), new(960 + side * 470, 900), new(960 + side * 560, 800),
                        new(960 + side * 780, 760),
                        new(960 + side * 1080, 770), new(960 + side * 1100, 1120));
                    b.Fill(bank, Mix(Paper, earth, 0.2f));
                    b.Wash(bank, earth.Thin(0.4f), 0.8f);
                    b.Line(Mix(earth, Ink, 0.6f).Thin(0.6f), 4, 0.3f, 0.3f, new(960 + side * 400, 1100),
                        new(960 + side * 470, 900),
                        new(960 + side * 560, 800), new(960 + side * 780, 760));
                }
                Plants.Leafy(b, x + side * 170, 830, side < 0 ? 430 : 360, tree ?? Malachite, 0.85f);
                Houses.House(b, x, 850, 165, 118, 3, night, 0.95f, thatch: true);
                for (int i = 0; i < 26; i++) Plants.Grass(b, x + b.Dice.Around(230), 868 + b.Dice.Around(14), 26, 0.6f);
            }
        }, 1.2f);
        if (!night) return;
        foreach (int side in (int[])[-1, 1]) picture.Lights.Add((960 + side * 730, 800, 320, Backgrounds.Candle.Thin(0.5f)));
    }

    static void Reeds(Brush b, int count, float foot, float tall, float strength, Func<float, bool> grows)
    {
        for (int i = 0; i < count; i++)
        {
            float x = b.Dice.Range(-60, 1940), height = tall * b.Dice.Range(0.6f, 1), bend = height * b.Dice.Range(0.06f, 0.18f);
            if (!grows(x)) continue;
            SKPoint tip = new(x + bend, foot - height);
            b.Line(Mix(Ochre, Malachite, b.Dice.Next() * 0.6f).Thin(strength), 5, 0.1f, 0.6f, new(x, foot),
                new(x + bend * 0.2f, foot - height * 0.6f), tip);
            float plume = height * 0.011f;
            for (int k = 0; k < 14; k++)
                b.Line(Mix(Mix(Ochre, Wood, 0.3f), Paper, b.Dice.Range(0.2f, 0.75f)).Thin(strength * 0.8f), 3.4f, 0.2f, 0.7f,
                    new(tip.X - k * plume * 0.3f, tip.Y + k * plume),
                    new(tip.X + plume * b.Dice.Range(2.4f, 6), tip.Y + k * plume * 1.2f + plume * b.Dice.Range(1.2f, 4.6f)));
        }
    }
}
