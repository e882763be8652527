/*
 * Paints landscapes of snow and desert onto a Picture handed in by the caller. A scene method may
 * set the air colours, then calls Paint layer by layer, far things first, because later strokes
 * cover earlier ones; lights, where a scene has them, come last. Bigger objects such as the
 * kettle, the well and the pool have their own helpers, while Dunes, SnowCap and Snowfall are
 * shared between scenes. Positions are fixed sheet coordinates with y growing downwards, and small
 * variations come from the brush's dice.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// Places where snow lies, and places in the desert.
static partial class Views
{
    /// 寒灯城: one lamp in the snow.
    static void OneLampInTheSnow(Picture picture)
    {
        picture.Air = (new(0x50, 0x62, 0x80), new(0x96, 0xA2, 0xB4));
        picture.Contrast = 1.7f;
        picture.Paint((b, sheet) => Hills(b, sheet, 151, 230, 470, Azurite));
        picture.Paint(b =>
        {
            Wall(b, -10, 270, 650, 380, Mix(Paper, Ink, 0.24f));
            // The bank's uneven top runs between y 364 and 386 and is filled after the wall, so it
            // breaks up the wall's straight foot at 380.
            using (var snow = Shape(new(-40, 386), new(150, 366), new(330, 382), new(520, 364), new(700, 384), new(700, 620),
                new(-40, 620)))
                b.Fill(snow, Mix(Paper, White, 0.7f));
            Houses.Front(b, 250, 274, 66, 70, 1, false);
            Houses.Roof(b, 250, 208, 92, 56);
            // Takes the same x, eave and rise as the roof above and must follow it, or the roof
            // would cover the snow.
            SnowCap(b, 250, 208, 88, 56);
            Houses.Lantern(b, 338, 230, 20);
            // one track
            b.Line(Mix(Azurite, Ink, 0.2f).Thin(0.4f), 7, 0.3f, 0.6f, new(330, 384), new(296, 420), new(350, 458), new(300, 510));
            Snowfall(b, 130);
        }, 1);
        // Both lights share the lantern's centre at 338, 230: a wide one of radius 190 and a
        // tight, stronger one of 60. If the lantern moves, they must move with it.
        foreach (var (radius, strength) in ((float, float)[])[(190, 0.7f), (60, 0.8f)])
            picture.Lights.Add((338, 230, radius, Backgrounds.Candle.Thin(strength)));
    }

    /// 雪炉村: a big kettle steams in the snow.
    static void KettleInTheSnow(Picture picture)
    {
        picture.Air = (new(0xE4, 0xEA, 0xF2), new(0xF6, 0xF8, 0xFC));
        picture.Paint((b, sheet) =>
        {
            Hills(b, sheet, 161, 235, 130, Azurite);
            foreach (var (x, ground, half) in ((float, float, float)[])[(110, 312, 58), (520, 306, 64)])
            {
                Houses.House(b, x, ground, half, half * 0.7f, thatch: true);
                // The snow needs the height of the eave, which is the wall height of half * 0.7
                // above the ground: for ground 312 and half 58 that gives 271.4. The factor must
                // match the one passed to House.
                SnowCap(b, x, ground - half * 0.7f, half * 1.08f, half * 0.58f);
            }
            using var snow = Shape(new(-40, 318), new(180, 304), new(400, 316), new(690, 304), new(700, 620), new(-40, 620));
            b.Fill(snow, Mix(Paper, White, 0.8f));
        }, 1);
        picture.Paint(b =>
        {
            Kettle(b);
            Folk.Person(b, 500, 452, 120, Cinnabar);
            Folk.Person(b, 142, 446, 106, Mix(Azurite, Ink, 0.2f), hat: true);
            Snowfall(b, 90);
        }, 1);
        // Centred on the fire that Kettle paints around x 320 between y 394 and 452, so the two
        // belong together.
        picture.Lights.Add((320, 430, 170, Backgrounds.Candle.Thin(0.3f)));
    }

    /// <summary>
    /// Builds the kettle from back to front: flames, legs, body, rim, steam. The body hides the
    /// tips of the flames and the tops of the legs, so it has to come after both.
    /// </summary>
    static void Kettle(Brush b)
    {
        for (int i = 0; i < 13; i++) // fire
            b.Broad(Mix(Cinnabar, Gold, b.Dice.Next() * 0.7f), 17, Load.Half, 0.1f, new(320 + b.Dice.Around(64), 452),
                new(320 + b.Dice.Around(70), 424), new(320 + b.Dice.Around(56), 394));
        // One set of offsets serves both legs by mirroring about x 320: the left foot is at 246
        // and its top at 268, so the legs lean inwards as they rise.
        foreach (float side in (float[])[-1, 1])
            b.Taper(Mix(Ink, Wood, 0.3f), 11, 9, new(320 + side * 74, 462), new(320 + side * 62, 420),
                new(320 + side * 52, 390));
        using (var kettle = Shape(new(216, 330), new(232, 394), new(320, 424), new(408, 394), new(424, 330), new(320, 338)))
        {
            b.Fill(kettle, Mix(Ink, Azurite, 0.15f));
            b.Inside(kettle, () => b.Broad(Mix(Paper, Azurite, 0.4f).Thin(0.5f), 32, Load.Dry, 0.7f, new(236, 336),
                new(250, 388), new(300, 416)));
        }
        b.Line(Ink, 11, 0.1f, 0.1f, new(208, 328), new(320, 340), new(432, 328));
        // Nine puffs take high from 0 to exactly 1. Going up they grow from 34 to 84, climb from y
        // 316 to 46, sway along a sine and thin from 0.85 to 0.35. The middle one, i = 4, has size
        // 59, y 181 and strength 0.6.
        for (int i = 0; i < 9; i++) // steam
        {
            float high = i / 8f, size = 34 + 50 * high;
            using var puff = b.Blot(320 + 40 * MathF.Sin(high * 5) + b.Dice.Around(24), 316 - high * 270, size, size * 0.72f,
                0.3f);
            b.Wash(puff, White.Thin(0.85f - 0.5f * high), 0.8f, 9);
        }
    }

    /// 落雁城: archers on a long wall, and an empty sky.
    static void ArchersOnTheWall(Picture picture)
    {
        picture.Paint((b, sheet) => Hills(b, sheet, 221, 352, 470, Azurite));
        picture.Paint(b =>
        {
            Backgrounds.Birds(b, 90, 90, 9, 17, 0.85f);
            Backgrounds.Birds(b, 250, 196, 5, 11, 0.7f);
            Land(b, 420, Ochre);
            for (int i = 0; i < 7; i++) Archer(b, 52 + i * 90, 352, i % 2 == 0 ? Cinnabar : Azurite);
            // Painted after the archers, with its top at 352 where their feet are, so they appear
            // to stand on or just behind it. Changing one height means changing the other.
            Wall(b, -10, 352, 650, 440, Mix(Paper, Ochre, 0.35f));
        }, 1);
    }

    /// <summary>
    /// Offsets are measured from x and the feet and fitted to a figure of size 62. They don't
    /// scale, so another size needs new offsets for arm, hand and bow.
    /// </summary>
    static void Archer(Brush b, float x, float foot, SKColor robe)
    {
        Folk.Person(b, x, foot, 62, Mix(robe, Ink, 0.3f));
        b.Line(Mix(robe, Ink, 0.45f), 7, 0.1f, 0.1f, new(x + 5, foot - 43), new(x + 13, foot - 38), new(x + 21, foot - 42));
        b.Dot(x + 22, foot - 42, 2.8f, 2.8f, Skin);
        b.Line(Ink, 3.4f, 0.3f, 0.3f, new(x + 14, foot - 70), new(x + 24, foot - 43), new(x + 14, foot - 16));
        // The string joins the two ends of the bow drawn just before, so both strokes must keep
        // the same end points.
        b.Rule(Ink.Thin(0.7f), 1.2f, x + 14, foot - 70, x + 14, foot - 16);
    }

    /// 赤沙城: red walls, red dunes, water jars.
    static void RedWalls(Picture picture)
    {
        picture.Air = (new(0xFF, 0xF0, 0xDE), new(0xFF, 0xEC, 0xDA));
        var sand = Mix(Cinnabar, Ochre, 0.55f);
        picture.Paint(b => Dunes(b, 150, 2, sand));
        picture.Paint(b =>
        {
            Wall(b, 90, 238, 650, 358, Mix(Paper, Mix(Cinnabar, Ochre, 0.3f), 0.62f));
            Houses.Arch(b, 372, 360, 74, 88, 0.9f);
            Houses.House(b, 372, 240, 74, 40, 5, red: true);
            // The towers are 60 wide and rise to 206, 32 above the wall. They come after it and
            // are mixed slightly stronger, so they stand out in front.
            foreach (float x in (float[])[140, 600])
                Wall(b, x - 30, 206, x + 30, 358, Mix(Paper, Mix(Cinnabar, Ochre, 0.3f), 0.66f));
        }, 1);
        picture.Paint(b =>
        {
            Dunes(b, 394, 1, sand);
            // Listed back row first: the jars at 480 and 482 stand nearer and must overlap those
            // at 460 to 464.
            foreach (var (x, foot, size) in ((float, float, float)[])[(110, 462, 32), (152, 464, 36), (196, 460, 30),
                (130, 480, 34), (176, 482, 33)])
                Props.Jar(b, x, foot, size);
            Folk.Person(b, 292, 470, 110, Mix(Paper, White, 0.3f));
            // Shares x 292 with the person and stands 98 above the feet, so it rests on the head.
            // It moves with the person and is painted after them.
            Props.Jar(b, 292, 372, 26);
        }, 1);
    }

    /// 驼铃村: camels rest beside a well.
    static void CamelsAtTheWell(Picture picture)
    {
        picture.Air = (new(0xFF, 0xF4, 0xE4), new(0xFF, 0xF0, 0xDC));
        picture.Paint(b =>
        {
            Dunes(b, 170, 2, Ochre);
            Houses.House(b, 540, 306, 58, 40, strength: 0.8f);
        });
        // Ordered by the height of the feet, 372, then the well down to 412, then 436 and 470, so
        // nearer things overlap farther ones.
        picture.Paint(b =>
        {
            Folk.Camel(b, 470, 372, 92, left: false);
            DesertWell(b);
            Folk.Camel(b, 176, 436, 128);
            Folk.Camel(b, 470, 470, 140, left: false);
        }, 1);
    }

    /// <summary>
    /// The dark oval goes over the top edge of the box and turns it into a round mouth. Posts, beam
    /// and rope follow; the rope stops at 352, inside the oval, which spans 343 to 369.
    /// </summary>
    static void DesertWell(Brush b)
    {
        using (var well = Box(272, 356, 368, 412))
        {
            b.Fill(well, Mix(Paper, Ink, 0.3f));
            b.Wash(well, Mix(Ink, Ochre, 0.4f).Thin(0.5f), 0.8f);
        }
        b.Dot(320, 356, 50, 13, Mix(Ink, Azurite, 0.3f), 0.04f);
        foreach (float x in (float[])[276, 364]) b.Rule(Mix(Wood, Ink, 0.3f), 8, x, 360, x, 262);
        b.Rule(Mix(Wood, Ink, 0.3f), 9, 262, 268, 378, 268);
        b.Rule(Ochre, 3, 320, 270, 320, 352);
    }

    /// 月牙村: a crescent pool in the sand.
    static void CrescentPool(Picture picture)
    {
        picture.Air = (new(0xFF, 0xF4, 0xE4), new(0xFF, 0xF0, 0xDC));
        picture.Paint(b =>
        {
            Dunes(b, 170, 3, Ochre);
            b.Glow(500, 90, 46, 46, White.Thin(0.9f));
        });
        picture.Paint(b =>
        {
            Crescent(b);
        }, 1);
    }

    static void Crescent(Brush b)
    {
        // The outer bank runs left to right and the inner one back again, sharing both tips.
        // Joined as they stand they form one closed crescent; turning one round would make the
        // outline cross itself.
        SKPoint[] outer = [new(96, 330), new(200, 424), new(360, 442), new(530, 392), new(590, 300)];
        SKPoint[] inner = [new(590, 300), new(480, 352), new(340, 372), new(200, 358), new(96, 330)];
        using (var pool = Path([.. Curve(outer), .. Curve(inner)]))
        {
            b.Fill(pool, Mix(Paper, Azurite, 0.5f));
            b.Wash(pool, Azurite.Thin(0.75f), 0.8f);
            b.Inside(pool, () => Props.Ripples(b, 100, 330, 600, 440, 22, 0.8f));
        }
        b.Line(Mix(Ink, Malachite, 0.3f).Thin(0.8f), 5, 0.3f, 0.3f, outer);
        var shore = Curve(inner);
        // The inner bank gets no ink line; its edge is hidden by tufts rooted 2 below randomly
        // picked curve points. The house and trees come later and stand in front of the grass.
        for (int i = 0; i < 60; i++)
        {
            var at = shore[b.Dice.Pick(shore.Length)];
            Plants.Grass(b, at.X, at.Y + 2, b.Dice.Range(14, 30), 0.8f);
        }
        Houses.House(b, 344, 344, 52, 36, storeys: 2, red: true);
        foreach (float x in (float[])[240, 440, 470]) Plants.Leafy(b, x, 350, b.Dice.Range(70, 100), Malachite);
    }

    /// <summary>
    /// Lays count dunes from far to near, each 74 lower than the last and tinted a little deeper,
    /// from 0.2 up by 0.06. With top 150 and count 2 the bases are 150 and 224, with crests 34
    /// higher.
    /// </summary>
    static void Dunes(Brush b, float top, int count, SKColor sand)
    {
        for (int i = 0; i < count; i++)
        {
            float y = top + i * 74, crest = b.Dice.Range(120, 520);
            // The points must run from left to right, which holds as long as the crest lies left
            // of Width. The ends reach 20 past the sheet so that the outline's sides stay out of
            // sight.
            SKPoint[] ridge = [new(-20, y + 44), new(crest * 0.5f, y + 18), new(crest, y - 34), new((crest + Width) / 2, y + 22),
                new(Width + 20, y + 32)];
            using var dune = Path([.. Curve(ridge), new(Width + 20, Height + 20), new(-20, Height + 20)]);
            b.Fill(dune, Mix(Paper, sand, 0.2f + 0.06f * i));
            b.Wash(dune, sand.Thin(0.42f), 0.8f, fade: (y - 30, y + 190));
            // Shades the slope to the right of the crest, starting 1 or 2 below the ridge. Inside
            // keeps it from spilling over the dune's outline.
            using (var shade = Shape(new(crest, y - 33), new((crest + Width) / 2, y + 23), new(Width + 20, y + 34),
                new(crest + 120, y + 110), new(crest + 30, y + 50)))
                b.Inside(dune, () => b.Wash(shade, Mix(sand, Ink, 0.4f).Thin(0.36f), 0.6f, 3));
            b.Line(Mix(sand, Ink, 0.6f).Thin(0.7f), 3.4f, 0.3f, 0.4f, ridge);
        }
    }

    /// Snow on a roof: what the brush leaves out.
    static void SnowCap(Brush b, float x, float eave, float halfWidth, float rise)
    {
        var lower = new SKPoint[9];
        for (int i = 0; i < lower.Length; i++)
        {
            float across = i / 4f - 1;
            // The lower edge is ragged by the dice and lifts towards both ends through across
            // squared. With rise 56 the lift is nothing in the middle and 6.7 at the ends, on top
            // of at least 6.7 above the eave everywhere.
            lower[i] = new(x + across * halfWidth * 1.08f,
                eave - rise * (0.12f + 0.2f * b.Dice.Next()) - rise * 0.12f * across * across);
        }
        // The top edge goes left to right, so the lower edge is reversed to come back and close
        // the shape without crossing.
        using var snow = Path([new(x - halfWidth * 0.78f, eave - rise * 1.12f), new(x + halfWidth * 0.78f, eave - rise * 1.12f),
            .. Curve(lower).Reverse()]);
        b.Fill(snow, Mix(Paper, White, 0.75f));
        b.Line(Mix(Azurite, Ink, 0.3f).Thin(0.6f), 2, 0.2f, 0.2f, lower);
    }

    /// <summary>
    /// Scatters flakes over the whole sheet, heedless of what is there. Call it last in a layer, or
    /// later strokes will cover the snow.
    /// </summary>
    static void Snowfall(Brush b, int count)
    {
        for (int i = 0; i < count; i++)
            b.Dot(b.Dice.Range(0, Width), b.Dice.Range(0, Height), b.Dice.Range(1, 3.4f), b.Dice.Range(1, 3.2f),
                White.Thin(0.9f));
    }
}
