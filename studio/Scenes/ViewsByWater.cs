/*
 * Paints the scenes at rivers, lakes and the sea. A scene method queues passes on its Picture,
 * from the far background to the near things, and what comes later covers what came before; that
 * order makes the depth. Passes that need mountains painted straight into the bitmap take the
 * sheet beside the brush. Helpers such as LampPost, Tub, Wave, OpenHouse and Bridge draw one thing
 * from a position and a size, so a scene can repeat them at several distances.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// Places at rivers, lakes and the sea.
static partial class Views
{
    /// <summary>
    /// Serves as the ground line of the houses, the axis of the reflection and the top of the lake,
    /// which therefore move together when it changes.
    /// </summary>
    const float Shore = 262; // of the lake

    /// 渔灯村: a lamp burns on every mooring whose boat hasn't come back.
    static void LampsOnTheMoorings(Picture picture)
    {
        picture.Air = (new(0x78, 0x86, 0x9C), new(0xA4, 0xA6, 0xAC));
        picture.Contrast = 1.5f;
        picture.Paint((b, sheet) =>
        {
            Hills(b, sheet, 11, 210, 130, Azurite);
            Water(b, 215, Height + 10, 0.45f);
        });
        picture.Paint(b =>
        {
            // The piles come before the deck, whose broad stroke covers their heads at y 276. The
            // hut comes last and stands on the deck.
            foreach (float x in (float[])[440, 496, 552, 608]) b.Rule(Mix(Wood, Ink, 0.6f), 8, x, 276, x, 312);
            b.Broad(Mix(Wood, Ink, 0.4f), 15, Load.Wet, 1, new(650, 276), new(410, 280));
            Houses.House(b, 545, 268, 62, 44, thatch: true, lit: true);
            (float X, float Y, float Size)[] posts =
                [(90, 330, 1), (215, 300, 0.75f), (330, 372, 1.25f), (460, 330, 0.95f), (150, 440, 1.5f), (545, 430, 1.45f)];
            foreach (var (x, y, size) in posts)
            {
                // The post is drawn at 0.9 of the listed size, while the rope below uses the full
                // size. For the post at (90, 330) with size 1, the slack rope runs from (90, 336)
                // through (116, 354) to (136, 357) and ends there in open water.
                LampPost(picture, b, x, y, size * 0.9f, 0.6f);
                b.Line(Mix(Ochre, Ink, 0.4f), 3 * size, 0.1f, 0.4f, new(x, y + 6), new(x + 26 * size, y + 24 * size),
                    new(x + 46 * size, y + 27 * size));
            }
        }, 1);
    }

    /// <summary>A post in the water, with a lantern that the water gives back.</summary>
    static void LampPost(Picture picture, Brush b, float x, float y, float size, float shine)
    {
        // Everything is measured from (x, y) in units of size. The post reaches 40 units below
        // that point and 56 above it, the arm leans out to the right, and the lantern hangs under
        // the end of the arm. The reflection starts at 42 units, just under the foot of the post.
        var wood = Mix(Ink, Wood, 0.3f);
        b.Taper(wood, 10 * size, 8 * size, new(x, y + 40 * size), new(x, y), new(x + 2, y - 56 * size));
        b.Rule(wood, 4 * size, x, y - 46 * size, x + 17 * size, y - 62 * size);
        Houses.Lantern(b, x + 14 * size, y - 40 * size, 13 * size);
        b.Broad(Mix(Cinnabar, Gold, 0.5f).Thin(shine * 0.85f), 12 * size, Load.Dry, 0.6f, new(x + 12, y + 42 * size),
            new(x + 14, y + 96 * size));
        // The glow is stored on the picture, not painted with the brush. It has the same centre as
        // the lantern above, so change both together. Its third value grows with size and shine:
        // at size 0.9 and shine 0.6 it is 150 * 0.6 * 0.9 = 81.
        picture.Lights.Add((x + 14 * size, y - 40 * size, 150 * shine * size, Backgrounds.Candle.Thin(shine)));
    }

    /// 桃坞村: peach trees in flower around a boat landing.
    static void PeachLanding(Picture picture)
    {
        picture.Paint((b, sheet) =>
        {
            Hills(b, sheet, 21, 215, 470, Malachite);
            Water(b, 230, Height + 10);
        });
        picture.Paint(b =>
        {
            // The outline runs past the left and lower edges of the sheet, so that only the shore
            // side of the bank shows. It must follow the water, which it covers, and precede the
            // trees that stand on it.
            Bank(b, Mix(Malachite, Ochre, 0.5f), new(-60, 300), new(120, 290), new(270, 330), new(310, 420), new(200, 560),
                new(-80, 560));
            foreach (var (x, foot, height) in ((float, float, float)[])[(60, 310, 190), (170, 330, 220), (30, 420, 290),
                (232, 392, 210)])
                Plants.Leafy(b, x, foot, height, Mix(Cinnabar, White, 0.42f));
            // Piles first, then the planks over their heads. The ink line below runs 10 lower than
            // the middle of the planks, half their width of 20, and so marks their lower edge.
            foreach (float x in (float[])[300, 350, 400]) b.Rule(Mix(Wood, Ink, 0.5f), 7, x, 446, x, 396);
            b.Broad(Mix(Wood, Ochre, 0.3f), 20, Load.Wet, 1, new(240, 404), new(410, 412)); // the landing
            b.Line(Ink.Thin(0.8f), 3, 0.1f, 0.1f, new(240, 414), new(410, 422));
            Props.SmallBoat(b, 480, 392, 58);
            // The petals are scattered last, so they lie over the water, the bank and the boat
            // alike.
            for (int i = 0; i < 40; i++)
                b.Dot(b.Dice.Range(150, 620), b.Dice.Range(260, 480), 3, 2, Mix(Cinnabar, White, 0.35f).Thin(0.8f));
        }, 1);
    }

    /// 镜湖城: the town stands upside down in its lake.
    static void TownUpsideDown(Picture picture)
    {
        picture.Paint(b =>
        {
            // The same method paints the town and its reflection, so a house added there shows up
            // in both. The reflection is paler, at strength 0.75.
            TownAtTheLake(b, 1);
            b.Canvas.Save();
            // Flips y about the shore: a point at y becomes 2 * 262 - y, so a roof at 200 appears
            // at 324, while the ground line at 262 stays where it is. Without the Restore after
            // the second town, later drawing on this canvas would be upside down too.
            b.Canvas.Scale(1, -1, 0, Shore);
            TownAtTheLake(b, 0.75f);
            b.Canvas.Restore();
        }, 1);
        picture.Paint(b =>
        {
            // A thin, see-through veil of blue in a later pass, so that the mirrored town shows
            // through it as if under water. The ink line at the end covers the seam where the two
            // towns meet.
            using (var lake = Box(-10, Shore, Width + 10, Height + 10)) b.Fill(lake, Mix(Paper, Azurite, 0.4f).Thin(0.45f));
            Props.Ripples(b, 0, Shore + 12, Width, Height - 10, 60, 0.5f);
            b.Line(Ink.Thin(0.7f), 5, 0.1f, 0.1f, new(-10, Shore), new(320, Shore + 2), new(650, Shore));
        }, 2.4f);
    }

    static void TownAtTheLake(Brush b, float strength)
    {
        // The range has no strength of its own to pass, so its colour is thinned by hand: 0.4 for
        // the town, 0.3 for the reflection.
        Mountains.Range(b, 160, 70, 110, Azurite.Thin(0.4f * strength), 31);
        Houses.House(b, 90, Shore, 62, 44, strength: strength);
        Houses.House(b, 550, Shore, 66, 46, strength: strength);
        Houses.House(b, 225, Shore, 58, 42, storeys: 2, strength: strength);
        Houses.House(b, 420, Shore, 54, 40, strength: strength);
        // The red tower comes last to stand in front. It spans 322 ± 46, from 276 to 368, and so
        // overlaps the neighbours that end at 283 and begin at 366.
        Houses.House(b, 322, Shore, 46, 40, storeys: 3, red: true, strength: strength);
    }

    /// 采菱村: girls paddle round tubs through the water chestnuts.
    static void TubsAmongChestnuts(Picture picture)
    {
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 120, 50, 70, Malachite.Thin(0.35f), 41);
            // The mist sits at 178, over the line at 180 where the water begins, and softens that
            // edge. The far bank follows the water because it has to cover it, and the willow and
            // the hut follow the bank.
            Mist(b, 178, 22);
            Water(b, 180, Height + 10, 0.4f);
            Bank(b, Mix(Malachite, Ochre, 0.4f), new(380, 188), new(470, 174), new(700, 170), new(700, 204), new(500, 202));
            Plants.Willow(b, 590, 190, 140, 0.7f);
            Houses.House(b, 470, 186, 38, 28, thatch: true, strength: 0.7f);
        });
        picture.Paint(b =>
        {
            for (int i = 0; i < 80; i++)
            {
                // One throw sets both place and size, so that lower plants are larger: a near of 0
                // gives y 200 and size 6, 0.5 gives 350 and 15, and 1 gives 500 and 24.
                float near = b.Dice.Next(), x = b.Dice.Range(-10, 650);
                Rosette(b, x, 200 + near * 300, 6 + 18 * near);
            }
            // The tubs go from far to near, with sizes growing from 44 to 84 as y grows, and after
            // the plants, which they push out of sight.
            Tub(b, 180, 268, 44, Mix(Cinnabar, White, 0.2f));
            Tub(b, 432, 318, 62, Azurite);
            Tub(b, 214, 424, 84, Mix(Malachite, White, 0.2f));
        }, 1);
    }

    /// <summary>A floating water chestnut.</summary>
    static void Rosette(Brush b, float x, float y, float size)
    {
        for (int k = 0; k < 8; k++)
        {
            // Eight leaves, 45 degrees apart with a little disorder. The factor 0.42 flattens the
            // ring, as the water is seen from low down: at size 10 the leaves lie about 10 to the
            // sides but only 4.2 up or down.
            var (sin, cos) = MathF.SinCos(k * MathF.Tau / 8 + b.Dice.Around(0.2f));
            b.Dot(x + cos * size, y + sin * size * 0.42f, size * 0.36f, size * 0.22f,
                Mix(Malachite, Ink, b.Dice.Range(0, 0.4f)).Thin(0.8f), 0.3f);
        }
    }

    static void Tub(Brush b, float x, float y, float size, SKColor robe)
        {
            // The order makes the girl sit inside: shadow, girl, then the side of the tub, which
            // hides her lower half, then the rim and the paddle on top. Her height is 1.5 times
            // the size of the tub.
            b.Dot(x + 4, y + size * 0.32f, size * 1.1f, size * 0.3f, Ink.Thin(0.25f));
            Folk.Person(b, x, y + size * 0.12f, size * 1.5f, robe, hat: true, sits: true);
            // The last point, 0.14 below the middle, is the near edge of the rim, so the outline
            // encloses only the outer side and leaves the opening free for the girl. The rim line
            // further down passes through the same three points.
            using (var side = Path(Curve([new(x - size, y - size * 0.1f), new(x - size * 0.82f, y + size * 0.36f),
                new(x, y + size * 0.5f),
                new(x + size * 0.82f, y + size * 0.36f), new(x + size, y - size * 0.1f), new(x, y + size * 0.14f)],
                    closed: true)))
            {
                b.Fill(side, Mix(Ochre, Wood, 0.5f));
                // The staves close in towards the bottom, from 0.23 to 0.19 of the size apart. The
                // outer ones end lower than the rounded outline does, so they have to be kept
                // inside it.
                b.Inside(side, () =>
                {
                    for (int i = -4; i <= 4; i++)
                        b.Rule(Ink.Thin(0.6f), 2.4f, x + i * size * 0.23f, y - size * 0.1f, x + i * size * 0.19f,
                            y + size * 0.5f);
                });
            }
            b.Line(Ink, size * 0.07f, 0.2f, 0.2f, new(x - size, y - size * 0.1f), new(x, y + size * 0.14f),
                new(x + size, y - size * 0.1f));
            b.Line(Mix(Wood, Ink, 0.3f), size * 0.06f, 0.1f, 0.1f, new(x + size * 0.3f, y - size * 0.4f),
                new(x + size * 1.3f, y + size * 0.3f));
    }

    /// 芦花村: reeds taller than the huts.
    static void ReedsAboveTheHuts(Picture picture)
    {
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 180, 60, 90, Azurite.Thin(0.3f), 51);
            Water(b, 270, Height + 10);
        });
        picture.Paint(b =>
        {
            // These reeds stand behind the huts. Those of the next pass stand in front, with their
            // feet at 520, below the edge of the sheet.
            Reeds(b, 60, 300, 300, 210, 0.5f);
            // The hut is drawn around its own origin (0, 0); the place and the scale go to Inset
            // instead. The nearer hut, lower on the sheet, gets the larger scale.
            Inset(b, 0.56f, 210, 348, hut => Yards.OnStilts(hut, 0, 0, 100, 72, lit: false));
            Inset(b, 0.66f, 420, 374, hut => Yards.OnStilts(hut, 0, 0, 100, 72, lit: false));
        }, 1);
        picture.Paint(b =>
        {
            Reeds(b, 70, 520, 300, 380, 0.9f);
            Props.SmallBoat(b, 300, 440, 44);
        }, 1);

        static void Reeds(Brush b, int count, float foot, float low, float high, float strength)
        {
            for (int i = 0; i < count; i++)
            {
                // In front, low 300 and high 380 times 0.9 give reeds 270 to 342 tall. From a foot
                // of 520 their tips reach y 250 to 178, well above the huts placed at 348 and 374.
                float x = b.Dice.Next() * Width, height = b.Dice.Range(low, high) * 0.9f, bend = b.Dice.Range(12, 60);
                // The foot tells the front row from the back one, and only the front row leaves
                // out x from 180 to 420, where the boat lies. Count is therefore an upper limit:
                // the gap takes 240 of the 640 units of width.
                if (foot > 400 && MathF.Abs(x - 300) < 120) continue; // the view stays open in the middle
                SKPoint tip = new(x + bend, foot - height);
                b.Line(Mix(Ochre, Malachite, b.Dice.Next() * 0.6f).Thin(strength), 3, 0.1f, 0.6f, new(x, foot),
                    new(x + bend * 0.2f, foot - height * 0.6f), tip);
                // The strokes start ever lower along the stem, which leans to the right: the last,
                // with k at 13, begins 11.7 left of the tip and 44.2 below it. Their ends fall to
                // the right, so the plume hangs to one side.
                for (int k = 0; k < 14; k++) // the plume
                    b.Line(Mix(Mix(Ochre, Wood, 0.3f), Paper, b.Dice.Range(0.2f, 0.75f)).Thin(strength * 0.8f), 2.6f, 0.2f, 0.7f,
                        new(tip.X - k * 0.9f, tip.Y + k * 3.4f),
                            new(tip.X + b.Dice.Range(8, 20) - k * 0.4f, tip.Y + k * 4 + b.Dice.Range(4, 16)));
            }
        }
    }

    /// 望潮城: a terrace above the tide.
    static void TerraceAboveTheTide(Picture picture)
    {
        picture.Paint(b =>
        {
            Mountains.Range(b, 150, 30, 60, Azurite.Thin(0.2f), 61);
            Water(b, 190, Height + 10, 0.45f);
        });
        picture.Paint((b, sheet) =>
        {
            // Kept in a variable because it is used twice: it is painted here, and each wave below
            // checks its outline. A changed cliff thus moves the waves with it.
            Peak cliff = new(60, 190, 760, 230, 0.42f, 1.1f, Azurite, 62);
            Mountains.Paint(sheet, cliff);
            // Rows go from far to near, so nearer waves overlap farther ones. The first row has y
            // 300 and size 26, the last y 474 and size 65. The shift of 37 a row keeps the crests
            // from standing in columns.
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 6; i++) Wave(b, 140 + i * 108 + row * 37, 300 + row * 58, 26 + row * 13, cliff);
        }, 1);
        picture.Paint(b =>
        {
            using (var terrace = Box(-10, 222, 232, 262))
            {
                b.Fill(terrace, Mix(Paper, Ink, 0.2f));
                b.Wash(terrace, Ink.Thin(0.35f), 0.6f);
            }
            // it reaches out over the tide
            foreach (float x in (float[])[188, 222]) b.Rule(Mix(Wood, Ink, 0.4f), 8, x, 262, x - 46, 340);
            // The posts run from x 2 to 226, within the terrace that ends at 232. The railing is
            // drawn before the house and the person, so both stand in front of it.
            for (int i = 0; i < 9; i++) b.Rule(Mix(Cinnabar, Ink, 0.25f), 5, 2 + i * 28, 224, 2 + i * 28, 196);
            b.Rule(Mix(Cinnabar, Ink, 0.25f), 5, -10, 200, 234, 200);
            Houses.House(b, 84, 224, 62, 50, storeys: 2, red: true);
            Folk.Person(b, 198, 222, 46, Mix(Azurite, Ink, 0.3f));
        }, 1);
    }

    /// <summary>A wave, unless it would break inside one of the rocks.</summary>
    static void Wave(Brush b, float x, float y, float size, params Peak[] rocks)
    {
        // As y grows downwards, the smaller skyline is the higher rock. With skylines at 250 and
        // 420 on the two sides, a wave at 300 is dropped, because 300 > 250: one side in the rock
        // is enough. Without rocks the test finds nothing and the wave is always drawn.
        if (rocks.Any(rock => y > MathF.Min(Mountains.Skyline(rock, x - size * 1.3f), Mountains.Skyline(rock, x + size * 0.6f))))
            return;
        // Turns wave units into sheet positions, with up counted as positive. For a wave of size
        // 26 at (140, 300), At(-0.1f, 1.05f) is (137.4, 272.7).
        SKPoint At(float across, float up) => new(x + across * size, y - up * size);
        SKPoint[] back = [At(-2.2f, 0), At(-1, 0.35f), At(-0.1f, 1.05f), At(0.7f, 1.1f), At(0.95f, 0.7f)];
        // Two curves meet at (0.95, 0.7), the lip. A single curve through all the points would
        // round off this sharp edge.
        using (var body = Path([.. Curve(back), .. Curve([At(0.95f, 0.7f), At(0.5f, 0.78f), At(0.35f, 0.3f), At(1.3f, 0)])]))
        {
            b.Fill(body, Mix(Paper, Azurite, 0.3f));
            b.Wash(body, Azurite.Thin(0.6f), 0.8f);
        }
        for (int i = 0; i < 3; i++)
            b.Line(Mix(Paper, White, 0.6f).Thin(0.6f), size * 0.05f, 0.3f, 0.5f, At(-1.5f + i * 0.4f, 0.04f),
                At(-0.3f + i * 0.2f, 0.6f - i * 0.1f), At(0.35f, 0.85f - i * 0.14f));
        // Only the back gets an ink line; the hollow under the lip and the foot stay open, so the
        // wave runs into the water around it.
        b.Line(Ink.Thin(0.8f), size * 0.09f, 0.4f, 0.2f, back);
        for (int i = 0; i < 8; i++)
            b.Dot(x + size * b.Dice.Range(0.5f, 1.4f), y - size * b.Dice.Range(0.6f, 1.5f), size * 0.05f, size * 0.05f, White);
    }

    /// 听潮村: every window stands open to the sea.
    static void WindowsToTheSea(Picture picture)
    {
        picture.Paint(b =>
        {
            Water(b, 170, Height + 10, 0.42f);
            Backgrounds.Birds(b, 420, 90, 5, 9);
            // No rock is passed, so none of these waves is dropped. Every second one sits 26
            // lower.
            for (int i = 0; i < 5; i++) Wave(b, 330 + i * 76, 250 + i % 2 * 26, 24);
        });
        // The cliff goes over the sea and its far waves, and under the houses of the next pass.
        // The larger waves close that pass and so lie in front of everything.
        picture.Paint((b, sheet) => Mountains.Paint(sheet, new(130, 330, 760, 620, 0.6f, 1, Azurite, 72)));
        picture.Paint(b =>
        {
            OpenHouse(b, 110, 372, 96, 74);
            OpenHouse(b, 300, 438, 108, 82);
            for (int i = 0; i < 3; i++) Wave(b, 530 + i * 70, 440 + i % 2 * 34, 40);
        }, 1);
    }

    static void OpenHouse(Brush b, float x, float ground, float half, float height)
        {
            // The ground is the y of the foot, and half is half the width of the wall. The roof
            // has to come last, as it overlaps the top of the wall by 4.
            using (var wall = Box(x - half, ground - height, x + half, ground))
            {
                b.Fill(wall, Mix(Paper, White, 0.4f));
                b.Wash(wall, Mix(Ochre, Ink, 0.3f).Thin(0.3f), 0.8f);
            }
            for (int i = -1; i <= 1; i++)
            {
                // In units of half, the openings are 0.4 wide and 0.22 apart. A shutter takes
                // 0.16, so it never covers the next opening, though neighbouring shutters overlap.
                // The outermost ends at 0.62 + 0.2 + 0.16 = 0.98, just inside the wall; wider
                // shutters would stick out.
                float left = x + i * half * 0.62f - half * 0.2f, right = left + half * 0.4f, top = ground - height * 0.78f;
                float sill = ground - height * 0.3f;
                b.Fill(Box(left, top, right, sill), Mix(Azurite, Ink, 0.35f));
                foreach (float side in (float[])[-1, 1]) // shutters thrown back
                {
                    float edge = side < 0 ? left : right;
                    // The free edge hangs 7 lower than the hinged one, which makes the shutter
                    // seem to swing out towards the viewer.
                    using var shutter = Path([new(edge, top), new(edge + side * half * 0.16f, top + 7),
                        new(edge + side * half * 0.16f, sill + 7), new(edge, sill)]);
                    b.Fill(shutter, Mix(Wood, Ochre, 0.4f));
                    b.Rule(Ink.Thin(0.8f), 2, edge + side * half * 0.08f, top + 4, edge + side * half * 0.08f, sill + 3);
                }
                using var curtain = Shape(new(left + 3, top + 2), new(left + half * 0.18f, top + 3),
                    new(left + half * 0.16f, top + height * 0.26f),
                    new(left + half * 0.3f, sill + 3), new(left + 4, sill - 4));
                b.Fill(curtain, Mix(Paper, White, 0.6f));
            }
            Houses.Roof(b, x, ground - height + 4, half * 1.2f, height * 0.62f);
    }

    /// 断桥村: its bridge has never been broken.
    static void SoundBridge(Picture picture)
    {
        picture.Paint((b, sheet) =>
        {
            Hills(b, sheet, 81, 215, 500, Azurite);
            Water(b, 250, Height + 10, 0.36f);
        });
        picture.Paint(b =>
        {
            // The bridge comes first, since the person and the ox walk on it. Their feet, at 240
            // and 226, follow the curve of the roadway, which is highest at x 320 with y 222; a
            // change of that curve must move them too.
            Bridge(b);
            Folk.Person(b, 262, 240, 64, Azurite, hat: true);
            Folk.Ox(b, 330, 226, 42);
            Props.Ripples(b, 200, 402, 440, 470, 14, 0.6f);
        }, 1);
        picture.Paint(b =>
        {
            Bank(b, Mix(Ochre, Azurite, 0.2f), new(-60, 436), new(60, 440), new(150, 476), new(180, 560), new(-60, 560));
            Plants.Willow(b, 40, 470, 330, 0.9f);
        }, 1);
    }

    static void Bridge(Brush b)
    {
        SKPoint[] top = [new(-10, 322), new(130, 292), new(320, 222), new(510, 292), new(650, 322)];
        // The opening is cut out of the stone, so the landscape behind shows through it. The
        // lowest point of the arch, 404, lies below the stone's lower edge at 400, so that no
        // strip of stone is left across the water.
        using (var arch = Shape(new(214, 400), new(224, 330), new(320, 270), new(416, 330), new(426, 400), new(320, 404)))
        using (var stone = Path([.. Curve(top), new(650, 400), new(-10, 400)]))
        using (var bridge = stone.Op(arch, SKPathOp.Difference))
        {
            b.Fill(bridge, Mix(Paper, Ink, 0.16f));
            b.Wash(bridge, Mix(Ink, Ochre, 0.3f).Thin(0.34f), 0.8f);
            b.Inside(bridge, () =>
            {
                // Every second row is shifted by 22, half the spacing of 44, as in laid masonry.
                // The grid ignores the shape of the bridge, so it has to be clipped, and the
                // chance leaves about a quarter of the joints out.
                for (int row = 0; row < 9; row++)
                    for (int i = 0; i < 16; i++)
                        if (b.Dice.Chance(0.75f))
                            b.Line(Ink.Thin(0.4f), 2, 0.1f, 0.3f, new(i * 44 - row % 2 * 22, 240 + row * 18),
                                new(i * 44 + 34 - row % 2 * 22, 240 + row * 18));
            });
            // Leaves out the point at (320, 404), or the ink would also run along the water
            // between the feet of the arch.
            b.Line(Ink.Thin(0.85f), 5, 0.1f, 0.1f, new(214, 400), new(224, 330), new(320, 270), new(416, 330), new(426, 400));
        }
        b.Line(Ink.Thin(0.9f), 7, 0.1f, 0.1f, top);
        // The curve is resampled in steps of 38 to place the posts, not just at its five control
        // points. The posts rise 22 and the rail 18, so the heads of the posts stand 4 above the
        // rail.
        var rail = Curve(top, step: 38);
        foreach (var post in rail) b.Rule(Mix(Ink, Ochre, 0.2f), 6, post.X, post.Y, post.X, post.Y - 22);
        b.Line(Ink.Thin(0.85f), 4, 0.1f, 0.1f, [.. top.Select(point => new SKPoint(point.X, point.Y - 18))]);
    }
}
