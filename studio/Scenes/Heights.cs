/*
 * Builds four mountain backdrops: a ledge over clouds, a fortified pass, a cave mouth and the
 * stairs to a sect's hall. Each method makes its own Picture, hands it painting callbacks from the
 * farthest scenery to the nearest, and returns it. Within a callback, too, later strokes cover
 * earlier ones, and mist goes on after the things whose feet it has to hide. Coordinates are
 * absolute, on a sheet about 1920 wide and 1080 high, so things that touch share numbers and have
 * to be moved together.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// Pictures of the mountains.
static partial class Backgrounds
{
    /// <summary>A ledge high above a sea of clouds.</summary>
    static Picture Ridge()
    {
        var picture = new Picture(191);
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 420, 120, 200, Azurite.Thin(0.22f), 192);
            (float X, float Top, float Wide, float Strength)[] peaks =
                [(1120, 250, 90, 0.35f), (820, 300, 80, 0.4f), (1330, 190, 110, 0.45f), (640, 180, 120, 0.5f),
                    (1010, 330, 70, 0.55f)];
            for (int i = 0; i < peaks.Length; i++)
            {
                // Each later peak reaches lower and gets its mist straight after it, so it stands
                // in front of the haze of the one before. The fifth, with i = 4, uses 660 + 56 =
                // 716 and its mist lies at 640 + 48 = 688.
                var (x, top, wide, strength) = peaks[i];
                Mountains.Massif(sheet, new(x, top, 660 + i * 14, wide, 0.5f, strength, Azurite, 193 + i), 2);
                Mountains.Mist(b, 640 + i * 12, 90, 0.5f);
            }
            Birds(b, 930, 200, 5, 12);
        });
        picture.Paint((b, sheet) =>
        {
            // Kept in variables because OnRidge must get the very peak that Massif paints;
            // otherwise the plants would follow another outline.
            Peak left = new(260, 60, 840, 250, 0.52f, 0.95f, Malachite, 201),
                right = new(1690, 130, 840, 230, 0.52f, 0.95f, Azurite, 203);
            Mountains.Massif(sheet, left, 2);
            Mountains.Massif(sheet, right, 2);
            Plants.OnRidge(b, left, 12, 60);
            Plants.OnRidge(b, right, 12, 60);
            // a fall
            b.Broad(Mix(Paper, White, 0.4f).Thin(0.8f), 22, Load.Half, 1.3f, new(355, 330), new(362, 480), new(350, 640),
                new(366, 770));
            // Comes after the fall, which ends at 770, and veils its foot.
            Mountains.Mist(b, 760, 130, 0.9f);
        });
        picture.Paint((b, sheet) =>
        {
            Ground(b, 792, Mix(Ochre, Ink, 0.25f), 0.3f);
            for (int i = 0; i < 24; i++) // the broken edge of the ledge
            {
                // Strokes start about 82 apart but run 60 to 150, so some leave gaps and others
                // overlap. The last starts near 23 * 82 - 20 = 1866 and still reaches the right
                // side of the sheet.
                float x = i * 82 + b.Dice.Around(20) - 20, run = b.Dice.Range(60, 150), y = 796 + b.Dice.Around(5);
                b.Line(Ink.Thin(b.Dice.Range(0.3f, 0.7f)), b.Dice.Range(3, 9), 0.2f, 0.5f, new(x, y), new(x + run / 2, y - 3),
                    new(x + run, y + b.Dice.Around(4)));
            }
            for (int i = 0; i < 26; i++) // cracks in the rock
            {
                float x = b.Dice.Range(0, 1920), y = b.Dice.Range(815, 1040), run = b.Dice.Range(60, 190);
                b.Line(Ink.Thin(0.28f), 3, 0.2f, 0.7f, new(x, y), new(x + run * 0.5f, y + b.Dice.Around(12)),
                    new(x + run, y + b.Dice.Around(20)));
            }
            Plants.Rock(b, sheet, 70, 900, 380, 190);
            Plants.Rock(b, sheet, 1840, 890, 360, 170);
        });
        picture.Paint(b =>
        {
            Plants.Pine(b, 130, 880, 520, 0.34f);
            Plants.Pine(b, 1800, 870, 430, -0.38f);
        });
        return picture;
    }

    static Picture Pass()
    {
        var picture = new Picture(101);
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 430, 190, 230, Azurite.Thin(0.3f), 102);
            Mountains.Massif(sheet, new(980, 170, 720, 200, 0.8f, 0.5f, Azurite, 103), 3);
            Mountains.Mist(b, 610, 130, 0.9f); Birds(b, 850, 130, 5, 13);
        });
        picture.Paint((b, sheet) =>
        {
            var left = new Peak(480, 90, 790, 310, 0.62f, 0.85f, Malachite, 104);
            var right = new Peak(1450, 40, 790, 320, 0.62f, 0.85f, Azurite, 107);
            Mountains.Paint(sheet, left); Mountains.Paint(sheet, right);
            Plants.OnRidge(b, left, 14, 46); Plants.OnRidge(b, right, 14, 46);
            using (var wall = Box(740, 610, 1190, 712))
            {
                b.Fill(wall, Mix(Paper, Ink, 0.25f));
                b.Wash(wall, Ink.Thin(0.4f), 0.7f);
            }
            // Sixteen merlons, 16 wide with gaps of 12.5, end at 758 + 15 * 28.5 = 1185.5, just
            // inside the wall's right end at 1190. They reach down to 612, two below the wall's
            // top, so no slit shows.
            for (int i = 0; i < 16; i++) b.Fill(Box(742 + i * 28.5f, 594, 758 + i * 28.5f, 612), Mix(Paper, Ink, 0.55f));
            for (int row = 1; row < 5; row++)
                b.Line(Ink.Thin(0.35f), 2, 0.1f, 0.1f, new(742, 612 + row * 20), new(1188, 612 + row * 20));
            // 965 is the middle of the wall, (740 + 1190) / 2. The gate, the tower above it and
            // the road all keep to that axis.
            Houses.Arch(b, 965, 714, 78, 74, 0.85f);
            Houses.House(b, 965, 596, 110, 52, 5, false, 0.85f, storeys: 2, red: true);
            Mountains.Mist(b, 730, 60, 0.8f, left: 300, right: 1600);
        }, 1.2f);
        picture.Paint(b =>
        {
            Ground(b, 735, Ochre, 0.24f);
            // The two edges are 90 apart at the gate, 920 to 1010, and 1160 apart at the bottom,
            // which makes the road come towards the viewer.
            b.Line(Ink.Thin(0.35f), 4, 0.3f, 0.3f, new(920, 735), new(870, 800), new(760, 900), new(380, 1080)); // the road
            b.Line(Ink.Thin(0.35f), 4, 0.3f, 0.3f, new(1010, 735), new(1060, 800), new(1170, 900), new(1540, 1080));
        });
        picture.Paint((b, sheet) =>
        {
            Peak left = new(-30, 90, 1100, 260, 0.5f, 1.3f, Azurite, 108),
                right = new(1960, 170, 1100, 250, 0.5f, 1.3f, Azurite, 109);
            Mountains.Paint(sheet, left); Mountains.Paint(sheet, right);
            // The foot's height is read from the near peak through Skyline and lowered by 14, so
            // the trunk starts in the rock and follows if the peak is changed.
            Plants.Pine(b, 108, Mountains.Skyline(left, 140) + 14, 300, 0.3f, 0.95f);
            Plants.Pine(b, 1862, Mountains.Skyline(right, 1815) + 14, 270, -0.3f, 0.95f);
        });
        return picture;
    }

    static Picture Cave()
    {
        var picture = new Picture(111) { Air = (new(0xDC, 0xDE, 0xDA), new(0xF4, 0xEE, 0xE0)) };
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 300, 200, 300, Azurite.Thin(0.3f), 112);
            Mountains.Massif(sheet, new(1650, 60, 760, 300, 0.7f, 0.6f, Azurite, 113), 2);
            Mountains.Mist(b, 560, 160, 0.8f);
        });
        picture.Paint((b, sheet) =>
        {
            var rock = new Peak(930, -60, 1010, 760, 0.5f, 1.05f, Mix(Malachite, Azurite, 0.5f), 115);
            Mountains.Paint(sheet, rock); Plants.OnRidge(b, rock, 26, 70);
            // These ten points are only a rough outline, starting at the lower left and coming
            // back along the floor. The next step replaces them with a dense curve whose points
            // are shifted by noise: a value of 0.75 moves a point by (0.75 - 0.5) * 60 = 15. X and
            // y read different noise rows, so they shift independently, and the cap of 806 keeps
            // the floor side level. Everything below uses the ragged version.
            SKPoint[] mouth = [new(700, 800), new(690, 640), new(740, 500), new(850, 420), new(985, 405), new(1110, 460),
                new(1190, 590), new(1200, 720), new(1215, 800), new(960, 812)];
            // a ragged edge
            mouth = [.. Curve(mouth, closed: true, step: 9).Select((p, i) =>
                new SKPoint(p.X + (Cloud.At(i * 11, 40) - 0.5f) * 60,
                MathF.Min(806, p.Y + (Cloud.At(i * 11, 400) - 0.5f) * 60)))];
            using (var glow = Path(mouth)) { b.Fill(glow, Ink.Thin(0.55f), 34); b.Fill(glow, Mix(Ink, Azurite, 0.12f)); }
            using (var inner = Shape(new(800, 800), new(820, 620), new(930, 520), new(1060, 560), new(1110, 800)))
                b.Wash(inner, Mix(Azurite, Paper, 0.35f).Thin(0.2f), 0.3f, 40);
            // Only the first three quarters of the points are inked; the rest run mainly along the
            // floor, where a hard line would cut the cave off from the ground.
            b.Line(Ink.Thin(0.9f), 13, 0.2f, 0.4f, mouth[..(mouth.Length * 3 / 4)]);
            for (int i = 0; i < 26; i++) // vines
            {
                // A parabola that follows the upper edge of the mouth: 400 at x = 960, and 400 + 1
                // * 120 = 520 at x = 730. Change it together with the outline, or the vines hang
                // in the air.
                float x = b.Dice.Range(730, 1180), top = 400 + MathF.Pow(MathF.Abs(x - 960) / 230, 2) * 120;
                float fall = b.Dice.Range(40, 170);
                // Starts 20 above the edge, so that the vine grows from the rock and not from the
                // dark.
                SKPoint[] vine = [new(x, top - 20), new(x + b.Dice.Around(12), top + fall * 0.5f),
                    new(x + b.Dice.Around(18), top + fall)];
                b.Line(Mix(Malachite, Ink, 0.4f).Thin(0.9f), 2.6f, 0.1f, 0.6f, vine);
                // Runs Curve over the same three points as the stem, so the leaves sit along it.
                foreach (var p in Curve(vine, step: 12))
                    b.Dot(p.X + b.Dice.Around(6), p.Y, 4.5f, 3, Mix(Malachite, Ink, b.Dice.Next() * 0.5f).Thin(0.85f));
            }
            Writing.Draw(b.Canvas, "幽 冥 洞", 950, 352, 74, Cinnabar.Thin(0.85f));
        });
        picture.Paint((b, sheet) =>
        {
            Ground(b, 790, Mix(Ochre, Ink, 0.15f), 0.34f);
            // Broad steps before the cave: each lies 19 lower and is 50 wider than the last, from
            // 450 to 650, and so seems nearer.
            for (int i = 0; i < 5; i++)
                b.Broad(Ink.Thin(0.3f), 12, Load.Half, 0.9f, new(740 - i * 24, 812 + i * 19),
                    new(1190 + i * 26, 812 + i * 19));
            Plants.Rock(b, sheet, 560, 850, 260, 150);
            Plants.Rock(b, sheet, 1350, 850, 280, 170);
            Plants.Rock(b, sheet, 130, 900, 420, 260);
            Plants.Rock(b, sheet, 1790, 900, 440, 280);
            Mountains.Mist(b, 800, 50, 0.35f, left: 500, right: 1400);
        });
        return picture;
    }

    static Picture SectGate()
    {
        var picture = new Picture(121);
        picture.Paint((b, sheet) =>
        {
            Mountains.Range(b, 560, 200, 200, Azurite.Thin(0.25f), 122);
            Mountains.Paint(sheet, new(640, 130, 800, 130, 0.7f, 0.45f, Azurite, 123));
            Mountains.Paint(sheet, new(1560, 210, 820, 150, 0.7f, 0.5f, Azurite, 124));
            Mountains.Paint(sheet, new(1180, 330, 800, 100, 0.7f, 0.4f, Azurite, 125));
            Mountains.Mist(b, 640, 160, 0.8f);
            Sun(b, 1320, 220, 86);
        });
        picture.Paint((b, sheet) =>
        {
            var left = new Peak(240, 60, 900, 230, 0.6f, 0.95f, Azurite, 126);
            var right = new Peak(1740, 120, 900, 210, 0.6f, 0.95f, Malachite, 127);
            Mountains.Massif(sheet, left, 2);
            Mountains.Massif(sheet, right, 2); Plants.OnRidge(b, left, 14, 50); Plants.OnRidge(b, right, 14, 50);
            Houses.House(b, 960, 470, 120, 50, 5, false, 0.6f, storeys: 2, red: true); // the main hall, far up
            for (int i = 0; i < 30; i++)
            {
                // The square of t spreads the steps as they come nearer: the first two are about 1
                // apart, the last two about 19. Half the width grows from 26 to 171, and the lines
                // get darker and thicker with it.
                float t = i / 30f, y = 476 + t * t * 290 + t * 20, w = 26 + t * 150;
                b.Line(Ink.Thin(0.2f + 0.4f * t), 1.6f + 3 * t, 0.1f, 0.1f, new(960 - w, y), new(960 + w, y));
            }
            Mountains.Mist(b, 590, 50, 0.7f, left: 600, right: 1350); Mountains.Mist(b, 760, 100, 0.8f);
        });
        picture.Paint(b => { Props.Paifang(b, 960, 796, 620, "苍岚派"); }, 1.1f);
        picture.Paint(b =>
        {
            using (var terrace = Path([new(330, 800), new(1590, 800), new(1900, 1080), new(20, 1080)]))
            {
                b.Fill(terrace, Mix(Paper, White, 0.1f));
                b.Wash(terrace, Mix(Azurite, Ink, 0.4f).Thin(0.16f), 0.8f);
            }
            // Joints are 104 apart at the back and 156 in front. The outer ones run from 336 to 24
            // and from 1584 to 1896, close to the slanting sides of the terrace, so a change to
            // its corners needs new spacings here.
            for (int i = -6; i <= 6; i++)
                b.Line(Ink.Thin(0.22f), 2.2f, 0.1f, 0.2f, new(960 + i * 104, 804), new(960 + i * 156, 1080));
            // The gaps grow from 58 to 82 towards the viewer, in keeping with the spreading
            // joints.
            foreach (float y in (float[])[840, 898, 980])
                b.Line(Ink.Thin(0.22f), 2.2f, 0.1f, 0.1f, new(200, y), new(1720, y));
            b.Broad(Ink.Thin(0.55f), 12, Load.Half, 1, new(330, 800), new(1590, 800));
            Mountains.Mist(b, 930, 260, 0.9f, left: -150, right: 260); Mountains.Mist(b, 930, 260, 0.9f, left: 1660, right: 2070);
            Props.Crane(b, 560, 290, 0.85f); Props.Crane(b, 700, 370, 0.6f); Props.Crane(b, 470, 400, 0.5f);
        });
        // Both trunks start below and beside the sheet, so just the upper parts reach in and frame
        // the view. They come last because nothing stands nearer.
        picture.Paint(b => { Plants.Pine(b, -70, 1130, 800, 0.14f, 0.9f); Plants.Pine(b, 1985, 1130, 740, -0.14f, 0.9f); });
        return picture;
    }
}
