/*
 * Puts the people, animals and small props into the villages' pictures, by day and by night.
 * PaintStreets takes these methods from the Streets table and calls them once the street itself is
 * painted, so the figures lie over the houses. Each gets a Square, which carries the brush and the
 * night flag. As a rule what comes before the night test is in both pictures, the night branch
 * adds its own little scene and returns, and the rest is day only. Places are plain picture
 * coordinates that must be kept in step with the painted street by hand, and later strokes cover
 * earlier ones.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// Who is out in the villages. At night most of them sleep.
static partial class Views
{
    /// 渔灯村: nets to mend, and at night one who looks out for a boat.
    static void YudengSquare(Square square)
    {
        var b = square.Brush;
        // The rack comes before the night test, so the nets hang there in both pictures; moved
        // below the return it would be gone at night.
        Props.Rack(b, 120, 964, 170, 96, Mix(Azurite, Paper, 0.3f), 12);
        if (square.IsNight)
        {
            // This one figure is the whole night scene: the return keeps the day's people, the cat
            // among them, out of the dark picture.
            square.LampBearer(330, 940, Blue);
            return;
        }
        square.Sitter(246, 972, Brown, left: true, hat: true);
        square.Sitter(310, 984, Red, left: true, who: Who.Woman);
        Folk.Cat(b, 372, 984, 26, Mix(Ochre, Wood, 0.3f), left: true);
        square.Porter(1760, 956, Blue, Azurite, left: true);
        square.Child(1580, 950, Red);
    }

    /// 桃坞村: peaches may not be picked, only picked up.
    static void TaowuSquare(Square square)
    {
        var b = square.Brush;
        // Two baskets stand at the left edge and one at the right, in both pictures, because the
        // loop runs before the night test.
        foreach (var (x, foot) in ((float, float)[])[(96, 962), (158, 974), (1830, 960)])
            Props.Basket(b, x, foot, 26, Mix(Cinnabar, Paper, 0.35f));
        if (square.IsNight)
        {
            square.LampBearer(270, 940, Red);
            return;
        }
        square.Woman(236, 968, Blue, hand: (0.36f, 0.16f), lean: 0.42f);
        square.Child(348, 950, Red, left: true, hand: (0.16f, 0.9f));
        square.Sitter(1760, 966, Brown, who: Who.Elder);
        square.Walker(1640, 946, Green, hat: true, who: Who.Worker);
    }

    /// 石泉村: they fetch water, and talk in a low voice.
    static void ShiquanSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(760, 742, Grey);
            return;
        }
        square.Porter(700, 740, Brown, Azurite);
        square.Child(1220, 740, Red, left: true);
        square.Woman(1258, 738, Blue, left: true);
        square.Sitter(1320, 722, Linen, hat: true);
        // Walker does not know of brooms. The callback paints one with the captured brush, and
        // gets from the figure the function "at" to place it by, so the broom follows when the
        // figure is moved.
        square.Walker(180, 960, Brown, hand: (0.16f, 0.5f), lean: 0.16f, with: at => Broom(b, at), who: Who.Elder);
        square.Woman(1700, 956, Green, left: true);
        square.Child(1746, 960, Blue, left: true);
    }

    /// 采菱村: the harvest on the shore.
    static void CailingSquare(Square square)
    {
        var b = square.Brush;
        foreach (var (x, foot) in ((float, float)[])[(90, 960), (152, 976)]) Props.Basket(b, x, foot, 27, Green);
        if (square.IsNight)
        {
            square.LampBearer(290, 940, Blue);
            return;
        }
        square.Sitter(226, 972, Red, left: true, who: Who.Woman);
        square.Child(306, 950, Blue, left: true);
        square.Elder(1830, 970, Brown, left: true);
        Folk.Dog(b, 1740, 976, 34, Mix(Ink, Wood, 0.4f), left: true);
    }

    /// 青萝村: beans are picked on the roof, and no white deer has come, only goats.
    static void QingluoSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(1180, 744, Brown);
            return;
        }
        // She stands on the roof, with her foot at 520 where the people on the ground have theirs
        // near 745. That is why Folk is called directly: it takes a size, here 66, while the calls
        // on square give only a place.
        Folk.Walker(b, 1030, 520, 66, Red, hand: (0.3f, 0.3f), lean: 0.2f, who: Who.Woman);
        // The ladder runs from the ground at (1150, 740) up to (1112, 566), so it leans 38 to the
        // left over a rise of 174.
        Yards.Ladder(b, 1150, 740, 1112, 566);
        foreach (var (x, foot, left) in ((float, float, bool)[])[(650, 742, false), (716, 750, true)])
            Folk.Goat(b, x, foot, 42, Mix(Paper, White, 0.5f), left);
        square.Walker(1240, 748, Blue, left: true, who: Who.Worker);
        Folk.Goat(b, 120, 960, 58, Mix(Paper, White, 0.5f));
        square.Child(216, 964, Green, left: true);
        square.Sitter(1640, 930, Brown, who: Who.Elder);
        square.Sitter(1760, 934, Red, left: true, who: Who.Woman);
        // The basket stands at 1700, halfway between the sitters at 1640 and 1760, who share the
        // work; move the three together.
        Props.Basket(b, 1700, 944, 22, Malachite);
    }

    /// 芦花村: the ferry leaves when it has five. There are four.
    static void LuhuaSquare(Square square)
    {
        var b = square.Brush;
        // Passengers are painted before the hull, for their feet at 744 lie below its rim at about
        // 738 and must be covered by it. This is why the night test is turned round here instead
        // of returning early. The hat hangs on the robe's colour: a second passenger in Brown
        // would wear one too.
        if (!square.IsNight)
            foreach (var (x, robe) in ((float, SKColor)[])[(886, Blue), (926, Red), (968, Brown), (1010, Grey)])
                Folk.Person(b, x, 744, 58, robe, hat: robe == Brown, sits: true);
        // The closed curve lifts both ends, to 726 and 722, above the middle at 738. The path
        // holds native memory, so it lives only as long as the fill and the plank stroke need it.
        using (var hull = Path(Curve([new(812, 726), new(860, 738), new(1040, 738), new(1096, 722), new(1054, 758),
            new(850, 758)], true)))
        {
            b.Fill(hull, Mix(Ink, Wood, 0.4f));
            b.Inside(hull, () => b.Broad(Mix(Paper, Wood, 0.5f).Thin(0.5f), 9, Load.Dry, 1, new(830, 738), new(1080, 738)));
        }
        b.Rule(Mix(Ochre, Wood, 0.5f), 6, 1074, 764, 1086, 640);
        // The return waits until here because the empty boat and its pole belong to the night as
        // well.
        if (square.IsNight) return;
        square.Walker(1600, 968, Blue, left: true, hat: true, hand: (0.2f, 0.76f), who: Who.Worker, with: at =>
            Yards.Bundle(b, at(-0.36f, 0.72f), at(0.42f, 0.86f)));
        square.Woman(1740, 952, Red, left: true, hand: (0.3f, 0.3f), lean: 0.2f);
    }

    /// 听潮村: boats go out with the tide.
    static void TingchaoSquare(Square square)
    {
        var b = square.Brush;
        Props.SmallBoat(b, 1180, 560, 50);
        if (square.IsNight)
        {
            // No figure at night, only a light, set 20 left of the boat's place and 12 above it;
            // it has to move when the boat does.
            square.Light(1160, 548, 110);
            return;
        }
        Props.SmallBoat(b, 1500, 640, 78);
        // Each entry gives the figure's x, the height of the window sill and the robe. The sills
        // are fixed numbers, so they must be changed along with the houses.
        foreach (var (x, sill, robe) in ((float, float, SKColor)[])[(262, 575, Blue), (636, 655, Red), (740, 655, Brown)])
        {
            // The box ends at the sill and the feet are 40 below it, so of a figure 84 high only
            // the upper 44 can show. For the first one the window spans 218 to 278 and 505 to 575,
            // with the feet at 615.
            using var window = Box(x - 44, sill - 70, x + 16, sill);
            b.Inside(window, () => Folk.Person(b, x, sill + 40, 84, robe)); // at the open window
        }
        square.Sitter(224, 952, Brown, left: true, who: Who.Elder);
        square.Woman(330, 960, Red);
        square.Child(374, 966, Green);
    }

    /// 雪炉村: embers are lent, and given back while they glow.
    static void XueluSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(420, 900, Red, left: true, hat: true);
            return;
        }
        square.Woman(730, 726, Blue, hand: (0.24f, 0.44f));
        square.Walker(1190, 728, Red, left: true, hand: (0.24f, 0.44f));
        square.Child(800, 734, Red);
        square.Child(1130, 738, Green, left: true);
        Folk.Dog(b, 660, 742, 30, Mix(Ochre, Wood, 0.4f));
        square.Walker(130, 952, Brown, hat: true, hand: (0.16f, 0.5f), lean: 0.12f, with: at => Broom(b, at), who: Who.Worker);
        square.Elder(1724, 956, Blue, left: true);
        // The brazier stands midway between the elder at 1724, who looks left, and the sitter at
        // 1590, so that both are turned to the fire.
        square.Brazier(1656, 946);
        square.Sitter(1590, 954, Red, who: Who.Woman);
    }

    /// 霜叶村: more people than leaves, and a doe that nobody shoots.
    static void ShuangyeSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(820, 742, Brown);
            return;
        }
        square.Woman(650, 740, Blue, left: true, hand: (0.12f, 0.9f));
        square.Walker(700, 744, Linen, left: true);
        square.Elder(1110, 736, Grey);
        square.Child(1150, 740, Red);
        // The doe is a goat without horns; leave out that argument and she may grow them.
        Folk.Goat(b, 1290, 748, 54, Mix(Ochre, Wood, 0.3f), left: true, horns: false);
        square.Walker(170, 960, Brown, hand: (0.16f, 0.5f), lean: 0.12f, with: at => Broom(b, at), who: Who.Worker);
        square.Woman(1700, 950, Green, left: true);
    }

    /// 松烟村: roots for the kilns; nobody wears white.
    static void SongyanSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.Walker(1100, 742, Grey, left: true, hand: (0.24f, 0.42f));
            return;
        }
        square.Porter(1140, 744, Mix(Ink, Azurite, 0.4f), Wood, left: true);
        square.Walker(820, 728, Brown, hand: (0.26f, 0.42f), who: Who.Worker);
        square.Sitter(180, 962, Grey, who: Who.Elder);
        square.Child(262, 958, Brown, left: true);
        Props.Cart(b, 1700, 966, 62, Wood, left: true);
        square.Walker(1802, 966, Grey, left: true, hand: (0.26f, 0.42f), lean: 0.14f, who: Who.Worker);
    }

    /// 牧笛村: children ride to school, and the ox can read three words.
    static void MudiSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(1720, 946, Brown, left: true);
            return;
        }
        // The ox goes first so that the children sit over its back. Their foot line is 918, which
        // is 54 above the hooves at 972.
        Folk.Ox(b, 1600, 972, 76);
        foreach (var (x, robe) in ((float, SKColor)[])[(1586, Blue), (1620, Red)]) Folk.Person(b, x, 918, 54, robe, sits: true);
        square.Elder(1760, 950, Grey, left: true);
        square.Child(1820, 956, Green, left: true);
        square.Woman(150, 956, Red);
        Folk.Goat(b, 260, 960, 50, Mix(Paper, White, 0.5f), left: true);
        // The same goat farther off: with its foot at 736 instead of 960 it is painted 34 instead
        // of 50.
        Folk.Goat(b, 1390, 736, 34, Mix(Paper, White, 0.5f));
    }

    /// 断桥村: strangers who come to try the bridge.
    static void DuanqiaoSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(800, 476, Grey);
            return;
        }
        // The foot lines follow the rise of the bridge, from 508 at x 720 over 442 at 872 to 426
        // at 968, and down again to 504 at 1190. Shift one sideways and its foot line must change
        // as well.
        Folk.Ox(b, 968, 426, 58);
        Folk.Walker(b, 872, 442, 78, Blue, hat: true, who: Who.Worker);
        Folk.Walker(b, 720, 508, 84, Brown, hat: true);
        Folk.Walker(b, 1190, 504, 80, Red, left: true, who: Who.Woman);
        Folk.Walker(b, 1226, 518, 50, Blue, left: true, who: Who.Child);
        square.Sitter(160, 952, Brown);
        square.Walker(262, 962, Linen, left: true, who: Who.Elder);
        square.Walker(1700, 950, Grey, left: true, hat: true);
        Folk.Horse(b, 1806, 956, 92, Mix(Wood, Ochre, 0.4f), left: true);
    }

    /// 驼铃村: the bells are counted with closed eyes.
    static void TuolingSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            // At night they sit round the fire, each 50 away from it, the right one turned left to
            // face the other.
            square.Brazier(780, 748);
            square.Sitter(730, 750, Linen);
            square.Sitter(830, 750, Blue, left: true);
            return;
        }
        square.Woman(880, 742, Linen);
        square.Porter(1080, 748, Brown, Azurite, left: true);
        Folk.Camel(b, 150, 970, 100);
        square.Elder(290, 966, Blue, left: true);
        square.Sitter(1620, 950, Brown, hat: true);
        square.Woman(1700, 944, Red, left: true);
        Folk.Camel(b, 1826, 970, 92);
    }

    /// 月牙村: three buckets a day, and sweet water for the way.
    static void YueyaSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(520, 742, Linen);
            return;
        }
        square.Porter(560, 730, Brown, Azurite);
        square.Woman(1390, 720, Red, left: true);
        Folk.Camel(b, 130, 960, 96, left: false);
        square.Walker(290, 964, Linen, left: true, hat: true);
        square.Walker(346, 966, Blue, left: true, hand: (0.24f, 0.52f), who: Who.Worker);
        square.Sitter(1540, 930, Brown, who: Who.Elder);
        square.Child(1680, 940, Green, left: true);
    }
}
