/*
 * Paints a room full of closed doors and returns it as a Picture. Three layers go on from far to
 * near: the room with the doors of its back wall, then the side walls and the lanterns, then two
 * large doors in front. A single Perspective places the room and both side walls. The lights are
 * added last, on the same points as the lanterns.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// A hiding place behind doors.
static partial class Backgrounds
{
    /// <summary>A craftsman's hiding place: more doors than walls, more locks than doors.</summary>
    static Picture Doors()
    {
        var picture = new Picture(421) { Air = (new(0xB4, 0xA2, 0x90), new(0xE8, 0xD8, 0xC4)) };
        var hall = new Perspective(540, 200, 640);
        picture.Paint(b =>
        {
            hall.Room(b, Mix(Ochre, Cinnabar, 0.3f), Mix(Wood, Ink, 0.2f), 500);
            (float X, float Foot, float Wide, float High, SKColor Color)[] doors =
            [
                (960, 740, 210, 300, Cinnabar), (760, 740, 120, 190, Malachite), (1160, 740, 120, 190, Azurite),
                (620, 740, 96, 250, Wood), (1300, 740, 96, 250, Wood), (450, 740, 150, 160, Azurite),
                    (1470, 740, 150, 160, Malachite),
                (750, 520, 150, 130, Wood), (1170, 520, 150, 130, Wood), (470, 545, 130, 200, Cinnabar),
                    (1450, 545, 130, 200, Cinnabar),
                (610, 456, 84, 140, Malachite), (1310, 456, 84, 140, Azurite), (960, 410, 240, 110, Ochre),
                (750, 366, 90, 80, Azurite), (1170, 366, 90, 80, Malachite),
            ];
            // The doors are set in pairs about the middle line x = 960, such as 760 and 1160; a
            // pair shares its size but not always its colour.
            foreach (var (x, foot, wide, high, color) in doors) Gates.Closed(b, x, foot, wide, high, color);
        }, 1);
        picture.Paint(b =>
        {
            foreach (bool left in (bool[])[true, false])
                hall.Side(b, left, 420, 560, () =>
                {
                    SKColor[] colors = left ? [Cinnabar, Wood, Azurite, Ochre] : [Malachite, Cinnabar, Wood, Azurite];
                    for (int i = 0; i < 4; i++)
                    {
                        Gates.Closed(b, 78 + i * 138, 0, 112, i % 2 == 0 ? 250 : 190, colors[i]);
                        // The upper door starts 40 above the lower one, and both kinds of column
                        // end level: 290 + 140 and 230 + 200 both give 430. Up is negative here,
                        // and colors[3 - i] reads the row backwards.
                        Gates.Closed(b, 78 + i * 138, i % 2 == 0 ? -290 : -230, 96, i % 2 == 0 ? 140 : 200, colors[3 - i]);
                    }
                });
            foreach (var (x, y, size) in ((float, float, float)[])[(560, 262, 26), (1360, 262, 26), (300, 240, 40),
                (1620, 240, 40)])
                Houses.Lantern(b, x, y, size);
        }, 1);
        picture.Paint(b => // one door stands alone in the room and leads nowhere
        {
            foreach (float x in (float[])[150, 1770]) Gates.Closed(b, x, 930, 230, 420, x < 960 ? Wood : Cinnabar);
        }, 1.2f);
        // These repeat the four lantern points above, so a lantern that is moved needs its light
        // moved here too.
        foreach (var (x, y) in ((float, float)[])[(560, 262), (1360, 262), (300, 240), (1620, 240)])
            picture.Lights.Add((x, y, 260, Candle.Thin(0.3f)));
        return picture;
    }
}
