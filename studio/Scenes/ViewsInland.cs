/*
 * Paints the scenes in the plain and in the mountains. As at the water, a scene queues passes from
 * far to near, and later paint covers earlier paint. Most coordinates are absolute and fit
 * together by number: a roof, the birds on it and the snow over it agree only because their
 * figures do, so things that touch must be moved together. Helpers such as Wall, TeaStall, Fall,
 * Overgrown and Kiln draw one thing, and their inner order matters just as much.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// Places in the plain and in the mountains.
static partial class Views
{
    /// 阳溪城: the great gate, and one bench beside a tea stall.
    static void TeaBeforeTheGate(Picture picture)
    {
        picture.Paint((b, sheet) => Hills(b, sheet, 111, 230, 90, Azurite));
        picture.Paint(b =>
        {
            Land(b, 348, Ochre);
            // The wall comes before the gate, whose foot at 358 reaches just past the wall's at
            // 356. The gatehouse stands at 192, 2 below the top of the wall, so that no gap opens
            // between them, and the name goes on last.
            Wall(b, -10, 190, 650, 356, Mix(Paper, Ink, 0.3f));
            Houses.Arch(b, 250, 358, 120, 132, 0.92f);
            Houses.House(b, 250, 192, 118, 54, 5, storeys: 2, red: true);
            Writing.Draw(b.Canvas, "阳溪", 250, 222, 27, Cinnabar);
        }, 1);
        picture.Paint(b => TeaStall(b, 104), 1);
    }

    /// <param name="seller">How tall the seller is; 0 when the stall is closed.</param>
    static void TeaStall(Brush b, float seller)
    {
        // The poles reach up to 318, and the awning painted after them hides their heads.
        foreach (float x in (float[])[424, 606]) b.Rule(Mix(Wood, Ink, 0.3f), 8, x, 446, x, 318);
        using (var awning = Path([new(404, 326), new(436, 288), new(600, 284), new(630, 322)]))
        {
            b.Fill(awning, Mix(Paper, Azurite, 0.5f));
            b.Wash(awning, Azurite.Thin(0.7f), 0.7f);
        }
        // The seller comes after the awning but before the table, which therefore hides part of
        // the figure. A height of 0 or less leaves the figure out and still draws the rest of the
        // stall.
        if (seller > 0) Folk.Person(b, 556, 434, seller, Mix(Ochre, Ink, 0.3f));
        Props.Table(b, 516, 398, 116, true);
        b.Broad(Mix(Wood, Ink, 0.3f), 12, Load.Wet, 1, new(300, 432), new(398, 432));
        foreach (float x in (float[])[314, 384]) b.Rule(Mix(Wood, Ink, 0.4f), 7, x, 436, x, 462);
        Houses.Banner(b, 388, 300, 28, 52, Cinnabar, "茶", 4);
    }

    static void Wall(Brush b, float left, float top, float right, float foot, SKColor color)
    {
        using (var wall = Box(left, top, right, foot))
        {
            b.Fill(wall, color);
            b.Wash(wall, Mix(color, Ink, 0.6f).Thin(0.4f), 0.7f);
            b.Inside(wall, () =>
            {
                // The rows are 17 apart, an odd number, so y % 2 alternates and shifts every
                // second row by 20. With a top of 190 the rows lie at 206, 223 and 240, with
                // shifts of 0, 20 and 0. This needs a whole-number top and an odd step; an even
                // step would line the joints up.
                for (float y = top + 16; y < foot; y += 17)
                    for (float x = left + y % 2 * 20; x < right; x += 46)
                        if (b.Dice.Chance(0.6f))
                            b.Line(Ink.Thin(0.3f), 1.8f, 0.1f, 0.3f, new(x, y),
                                new(x + 36, y + b.Dice.Around(1)));
            });
        }
        // Battlements 17 wide with gaps of 13. They reach 2 into the wall, and the line drawn
        // after them covers the joint.
        for (float x = left; x < right; x += 30) b.Fill(Box(x, top - 15, x + 17, top + 2), Mix(color, Ink, 0.22f));
        b.Rule(Ink.Thin(0.6f), 3, left, top, right, top);
    }

    /// 石泉村: an old man sells the water of a spring.
    static void WaterSeller(Picture picture)
    {
        picture.Paint((b, sheet) => Hills(b, sheet, 121, 220, 560, Malachite));
        picture.Paint((b, sheet) =>
        {
            Land(b, 250, Mix(Ochre, Malachite, 0.3f));
            Mountains.Massif(sheet, new(150, 90, 400, 150, 0.42f, 1.1f, Azurite, 123), 3);
            Mountains.Paint(sheet, new(330, 250, 420, 90, 0.5f, 1.15f, Azurite, 124));
            // The water falls to 374, while the pool begins at 360 below it. As the pool is filled
            // afterwards, it swallows the end of the fall.
            Fall(b, 238, 220, 374, 15);
            using (var pool = Shape(new(130, 386), new(238, 360), new(350, 384), new(330, 430), new(220, 448), new(120, 424)))
            {
                b.Fill(pool, Mix(Paper, Azurite, 0.45f));
                b.Wash(pool, Azurite.Thin(0.6f), 0.8f);
                b.Inside(pool, () => Props.Ripples(b, 120, 370, 350, 440, 16, 0.7f));
            }
            // The stones lie along the rim and break up its smooth outline, so they have to follow
            // the pool.
            foreach (var (x, y) in ((float, float)[])[(120, 420), (352, 408), (300, 442), (160, 448)])
                b.Dot(x, y, 26, 15, Mix(Ink, Azurite, 0.4f), 0.3f);
        }, 1);
        picture.Paint(b =>
        {
            Folk.Person(b, 452, 440, 128, Mix(Ochre, White, 0.2f), hat: true, sits: true);
            foreach (var (x, size) in ((float, float)[])[(528, 34), (574, 40), (552, 28)]) Props.Jar(b, x, 446, size);
            Houses.Banner(b, 386, 300, 26, 48, Azurite, "水", 3);
            b.Rule(Mix(Wood, Ink, 0.4f), 5, 384, 452, 384, 296);
        }, 1);
    }

    /// <summary>Water that springs from a cleft in a rock.</summary>
    static void Fall(Brush b, float x, float top, float foot, float width)
    {
        // The dark cleft goes first, and the white water starts from its middle. For a width of 15
        // the water widens from 10.5 at the top to 22.5 at the foot.
        b.Dot(x, top, width * 0.6f, width * 0.5f, Mix(Ink, Azurite, 0.3f).Thin(0.8f), 0.3f);
        b.Taper(Mix(Paper, White, 0.6f), width * 0.7f, width * 1.5f, new(x, top), new(x + width * 0.2f, (top + foot) / 2),
            new(x, foot));
        // Three threads in the water. They begin one width below the top, clear of the cleft, and
        // end at most 0.45 of the width from the middle, inside the 0.75 that the white water
        // covers on either side.
        for (int i = -1; i <= 1; i++)
            b.Line(Azurite.Thin(0.45f), 2, 0.2f, 0.5f, new(x + i * width * 0.2f, top + width),
                new(x + width * (0.2f + i * 0.3f), (top + foot) / 2), new(x + i * width * 0.45f, foot));
    }

    /// 青萝村: the houses have grown green.
    static void GreenVines(Picture picture)
    {
        picture.Paint((b, sheet) => Hills(b, sheet, 131, 215, 320, Malachite));
        picture.Paint(b =>
        {
            Land(b, 300, Mix(Malachite, Ochre, 0.4f));
            // The houses go from far to near, with larger sizes for those whose ground lies lower.
            Overgrown(b, 120, 318, 78, 56);
            Overgrown(b, 520, 326, 84, 58);
            Overgrown(b, 322, 424, 128, 92);
        }, 1);
    }

    static void Overgrown(Brush b, float x, float ground, float half, float height)
        {
            Houses.House(b, x, ground, half, height);
            // The number of vines follows the width, so large and small houses are equally
            // overgrown: a half of 78 gives 39 vines, one of 128 gives 64.
            for (int i = 0; i < half * 0.5f; i++)
            {
                // The vines start between 0.98 and 1.6 heights above the ground, from the top of
                // the wall up over the roof, and a little beyond the walls on both sides. For a
                // height of 56 that is about 55 to 90 above the ground.
                float at = x + b.Dice.Around(half * 1.15f), top = ground - height * b.Dice.Range(0.98f, 1.6f);
                float fall = height * b.Dice.Range(0.35f, 1.1f);
                SKPoint[] vine = [new(at, top), new(at + b.Dice.Around(8), top + fall * 0.5f),
                    new(at + b.Dice.Around(12), top + fall)];
                b.Line(Mix(Malachite, Ink, 0.5f), 2, 0.1f, 0.5f, vine);
                // Leaves are set every 6 along the same curve as the stem, and after it, so they
                // hide most of it. Some are mixed with white instead of ink, as if they caught the
                // light.
                foreach (var leaf in Curve(vine, step: 6))
                    b.Dot(leaf.X + b.Dice.Around(6), leaf.Y, 4.6f, 3.4f,
                        Mix(Malachite, b.Dice.Chance(0.3f) ? White : Ink, b.Dice.Next() * 0.4f).Thin(0.9f), 0.3f);
            }
    }

    /// 白鹭城: egrets on the roofs.
    static void EgretsOnTheRoofs(Picture picture)
    {
        picture.Paint((b, sheet) =>
        {
            Hills(b, sheet, 141, 240, 520, Azurite);
            Props.Crane(b, 470, 92, 0.62f, left: true);
        });
        picture.Paint(b =>
        {
            Land(b, 370, Ochre);
            // The house must come before its egrets. Their feet at 236 are matched to this roof by
            // hand, so another ground, height or number of storeys means another y for them.
            Houses.House(b, 500, 400, 130, 96, storeys: 1, red: true, strength: 0.8f);
            foreach (var (x, size) in ((float, float)[])[(428, 28), (470, 32), (560, 29)]) Folk.Egret(b, x, 236, size);
        }, 1);
        picture.Paint(b =>
        {
            // Front and roof are drawn separately here. The ground at 560 lies below the sheet, so
            // the house is cut off and seems close. The roof starts at 376 and is 122 high, which
            // puts its ridge at 254; the egrets stand at 256.
            Houses.Front(b, 190, 560, 190, 190, 3, false);
            Houses.Roof(b, 190, 376, 236, 122);
            foreach (var (x, size) in ((float, float)[])[(62, 58), (116, 64), (208, 62), (262, 54), (322, 60)])
                Folk.Egret(b, x, 256, size);
        }, 1);
    }

    /// 霜叶村: red leaves, early frost.
    static void RedLeaves(Picture picture)
    {
        picture.Paint((b, sheet) => Hills(b, sheet, 171, 230, 180, Azurite));
        picture.Paint(b =>
        {
            Land(b, 290, Mix(Ochre, White, 0.3f));
            Houses.House(b, 330, 338, 74, 54, thatch: true);
            // The snow starts where the walls end: 338 - 54 = 284. It is a little wider than the
            // house, 78 against 74, and has to follow it in both order and position.
            SnowCap(b, 330, 284, 78, 41);
            foreach (var (x, foot, height) in ((float, float, float)[])[(90, 350, 250), (210, 320, 170), (478, 330, 200),
                (580, 372, 290)])
                Plants.Leafy(b, x, foot, height, Mix(Cinnabar, Ochre, b.Dice.Next() * 0.35f));
            // Fallen leaves, strewn last over the ground and the feet of the trees. Every third
            // one, 44 of the 130, gets a speck of frost towards its upper right.
            for (int i = 0; i < 130; i++)
            {
                float x = b.Dice.Range(0, Width), y = b.Dice.Range(330, 495);
                b.Dot(x, y, 4.6f, 2.8f, Mix(Cinnabar, Ochre, b.Dice.Next() * 0.5f).Thin(0.85f), 0.35f);
                if (i % 3 == 0) b.Dot(x + 2, y - 2, 2.4f, 1.2f, White.Thin(0.9f));
            }
        }, 1);
    }

    /// 云阙城: steps without end, into the clouds.
    static void StepsIntoTheClouds(Picture picture)
    {
        picture.Paint((b, sheet) =>
        {
            // The two side mountains come first and the middle one in front of them. The palace
            // stands at 84, 12 below that summit at 72, so it seems rooted in the rock; the stairs
            // of the next pass begin at 90, right under it.
            Mountains.Massif(sheet, new(110, 40, 460, 140, 0.55f, 0.8f, Azurite, 181), 2);
            Mountains.Massif(sheet, new(550, 70, 460, 130, 0.55f, 0.8f, Malachite, 183), 2);
            Mountains.Paint(sheet, new(326, 72, 460, 170, 0.5f, 0.5f, Azurite, 185));
            Houses.House(b, 326, 84, 44, 26, storeys: 2, red: true, strength: 0.7f);
        }, 1);
        picture.Paint(b =>
        {
            EndlessSteps(b);
            Folk.Person(b, 300, 398, 62, Cinnabar);
        }, 0.8f);
        picture.Paint(b => Plants.Pine(b, 36, 500, 330, 0.25f), 1);
    }

    static void EndlessSteps(Brush b)
    {
        const int Steps = 44;
        for (int i = 0; i < Steps; i++)
        {
            // Near runs from 0 at the top to exactly 1 at the last step. The powers crowd the far
            // steps together: halfway, y is about 219 and half is 49.5, while the last step has
            // 510 and 162 and so leaves the sheet at the bottom.
            float near = i / (Steps - 1f), y = 90 + 420 * MathF.Pow(near, 1.7f), half = 12 + 150 * near * near;
            // The sway is 0 at both ends, by the sine at the top and by 1 - near at the bottom, so
            // the stairs start and finish at x 326. Halfway they are about 16 to the right.
            float middle = 326 + 40 * MathF.Sin(near * 4.4f) * (1 - near);
            float rise = 3 + 17 * near;
            // Steps are painted from far to near and are taller than their spacing, 28 against
            // about 16.5 at the bottom, so each overlaps the one before and no gap shows.
            using (var step = Box(middle - half, y, middle + half, y + rise * 1.4f))
                b.Fill(step, Mix(Paper, Ink, 0.1f + 0.08f * (i % 2)));
            b.Line(Ink.Thin(0.25f + 0.5f * near), 1.4f + 3 * near, 0.1f, 0.1f, new(middle - half, y),
                new(middle + half, y));
        }
        // The mist is laid last, across the finished stairs, and breaks them into pieces that seem
        // to rise out of cloud.
        foreach (float y in (float[])[112, 170, 262]) Mist(b, y, 40, 0.75f);
    }

    /// 松烟村: kilns where pine soot becomes ink.
    static void InkKilns(Picture picture)
    {
        picture.Paint((b, sheet) =>
        {
            Hills(b, sheet, 191, 230, 540, Mix(Azurite, Ink, 0.3f));
            for (int i = 0; i < 6; i++) Plants.Pine(b, 40 + i * 112, 262, 120, b.Dice.Around(0.1f), 0.45f);
        });
        picture.Paint(b =>
        {
            Land(b, 290, Mix(Ochre, Ink, 0.4f), 0.42f);
            foreach (var (x, foot, size) in ((float, float, float)[])[(150, 350, 86), (350, 336, 74), (540, 362, 92)])
                Kiln(b, x, foot, size);
            Folk.Person(b, 262, 470, 150, Mix(Paper, Ochre, 0.4f));
            foreach (float side in (float[])[-1, 1])
            {
                // The sleeves are drawn over the finished figure, mirrored about x 262 by side, in
                // a slightly stronger ochre than the robe so that they stand out. The hands follow
                // and cover the ends of the sleeves.
                b.Taper(Mix(Paper, Ochre, 0.5f), 17, 15, new(262 + side * 12, 368), new(262 + side * 34, 392),
                    new(262 + side * 44, 424));
                b.Dot(262 + side * 45, 432, 10, 12, Ink, 0.2f); // his hands
            }
            // Nine dark blocks in two rows, five below and four above, by remainder and whole
            // division. Block 7 is in column 2 of row 1 and covers x 448 to 476 and y 437 to 450.
            for (int i = 0; i < 9; i++)
                b.Fill(Box(380 + i % 5 * 34, 452 - i / 5 * 15, 408 + i % 5 * 34, 465 - i / 5 * 15), Mix(Ink, Azurite, 0.1f));
        }, 1);
    }

    static void Kiln(Brush b, float x, float foot, float size)
    {
        // The smoke comes before the kiln, which covers its lower end. High goes from 0 to 1, and
        // its square bends the plume: halfway up it has drifted 22.5 and risen 100, at the top 90
        // and 200. The puffs grow from 10 to 44 as they fade.
        for (int i = 0; i < 9; i++) // black smoke, blown to one side
        {
            float high = i / 8f, puff = 10 + 34 * high;
            using var smoke = b.Blot(x + 90 * high * high + b.Dice.Around(8), foot - size - high * 200, puff, puff * 0.8f,
                0.3f);
            b.Wash(smoke, Ink.Thin(0.75f - 0.5f * high), 0.9f, 4 + 5 * high);
        }
        using (var kiln = Shape(new(x - size, foot), new(x - size * 0.72f, foot - size * 0.7f), new(x, foot - size),
            new(x + size * 0.72f, foot - size * 0.7f), new(x + size, foot)))
        {
            b.Fill(kiln, Mix(Ochre, Ink, 0.35f));
            b.Wash(kiln, Ink.Thin(0.5f), 0.9f);
        }
        // The mouth goes over the body, and the fire over the mouth. Flames rise 0.3 of the size
        // in an opening 0.55 high, and start at most 0.2 from its middle where it is 0.35 to
        // either side, so they stay within it.
        Houses.Arch(b, x, foot, size * 0.7f, size * 0.55f, 1);
        for (int i = 0; i < 5; i++)
            b.Line(Mix(Cinnabar, Gold, 0.4f), size * 0.1f, 0.2f, 0.9f, new(x + b.Dice.Around(size * 0.2f), foot),
                new(x + b.Dice.Around(size * 0.18f), foot - size * 0.3f));
    }

    /// 松涛城: old pines, bent by the wind.
    static void BentPines(Picture picture)
    {
        picture.Paint((b, sheet) =>
        {
            Hills(b, sheet, 201, 260, 430, Azurite);
            // The house goes before the wall, whose top at 284 hides the lowest 6 of it. The wall
            // ends at 306, exactly where the land of the next pass begins.
            Houses.House(b, 440, 290, 56, 40, 5, storeys: 2, red: true, strength: 0.6f);
            Wall(b, 330, 284, 650, 306, Mix(Paper, Ink, 0.3f));
        });
        picture.Paint(b =>
        {
            Land(b, 306, Mix(Ochre, Malachite, 0.3f));
            for (int i = 0; i < 12; i++) // the wind itself
            {
                // A gust rises 16 by its middle and ends 8 below its start. Some begin left of the
                // sheet, so that the wind seems to blow in from outside. They are painted before
                // the pines and stay behind them.
                float x = b.Dice.Range(-80, 420), y = b.Dice.Range(60, 330), run = b.Dice.Range(140, 320);
                b.Broad(Azurite.Thin(0.2f), 10, Load.Dry, 0.4f, new(x, y), new(x + run * 0.5f, y - 16), new(x + run, y + 8));
            }
            Plants.Pine(b, 60, 440, 380, 0.6f, spread: 0.8f);
            Plants.Pine(b, 240, 470, 330, 0.75f, spread: 0.8f);
            Plants.Pine(b, 420, 440, 220, 0.8f, 0.9f, 0.8f);
        }, 1);
    }

    /// 牧笛村: an ox, and a boy with a flute.
    static void BoyWithAFlute(Picture picture)
    {
        picture.Paint((b, sheet) => Hills(b, sheet, 211, 235, 520, Malachite));
        picture.Paint(b =>
        {
            Land(b, 270, Mix(Malachite, Ochre, 0.35f), 0.42f);
            Houses.House(b, 540, 292, 40, 28, thatch: true, strength: 0.7f);
            OxAndFlutist(b);
            // Grass comes after the ox, which stands at 430, so that blades cover its hooves. The
            // willow follows in a pass of its own and frames the left edge in front of everything.
            for (int i = 0; i < 60; i++)
                Plants.Grass(b, b.Dice.Range(0, Width), b.Dice.Range(430, 500), b.Dice.Range(14, 30), 0.6f);
        }, 1);
        picture.Paint(b => Plants.Willow(b, -6, 470, 360, 0.9f), 1);
    }

    static void OxAndFlutist(Brush b)
    {
        // The ox comes first, then the boy on its back, the flute, and his arm over the flute. The
        // arm ends at (302, 217), where the flute passes at about 216. These places are absolute,
        // so moving the ox means moving the boy, the flute and the arm by the same amount.
        Folk.Ox(b, 330, 430, 190);
        Folk.Person(b, 356, 300, 116, Mix(Cinnabar, Paper, 0.1f), sits: true);
        b.Line(Mix(Ochre, Ink, 0.2f), 6, 0.05f, 0.1f, new(342, 206), new(276, 222));
        b.Line(Skin, 9, 0.2f, 0.2f, new(340, 232), new(314, 234), new(302, 217));
    }
}
