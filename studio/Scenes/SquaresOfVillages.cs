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
        Props.Rack(b, 110, 950, 170, 96, Mix(Azurite, Paper, 0.3f), 12);
        if (square.IsNight)
        {
            square.LampBearer(330, 940, Blue);
            return;
        }
        square.Sitter(236, 972, Brown, hat: true);
        Props.Basket(b, 306, 976, 24, Mix(Azurite, Paper, 0.4f));
        Folk.Dog(b, 366, 980, 34, Mix(Ochre, Wood, 0.4f), left: true);
        square.Porter(1740, 948, Blue, Azurite, left: true);
        square.Child(1620, 930, Red);
    }

    /// 桃坞村: peaches may not be picked, only picked up.
    static void TaowuSquare(Square square)
    {
        var b = square.Brush;
        foreach (var (x, foot) in ((float, float)[])[(96, 962), (158, 974), (1830, 960)])
            Props.Basket(b, x, foot, 26, Mix(Cinnabar, Paper, 0.35f));
        if (square.IsNight)
        {
            square.LampBearer(270, 940, Red);
            return;
        }
        square.Walker(236, 964, Blue, hand: (0.36f, 0.16f), lean: 0.42f);
        square.Child(342, 950, Red, left: true, hand: (0.16f, 0.9f));
        square.Sitter(1760, 966, Brown, hat: true);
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
        square.Child(1150, 748, Red, left: true);
        square.Walker(1196, 744, Blue, left: true);
        square.Walker(180, 960, Brown, hand: (0.16f, 0.5f), lean: 0.16f, with: at => Broom(b, at));
        square.Walker(1700, 946, Green);
        square.Child(1742, 950, Blue);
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
        square.Sitter(226, 972, Red, hat: true);
        square.Child(306, 950, Blue, left: true);
        square.Walker(1800, 950, Brown, left: true, hat: true);
        Folk.Dog(b, 1720, 956, 34, Mix(Ink, Wood, 0.4f), left: true);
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
        Folk.Walker(b, 1030, 520, 66, Red, hand: (0.3f, 0.3f), lean: 0.2f);
        foreach (int side in (int[])[-1, 1]) b.Rule(Mix(Ochre, Wood, 0.4f), 5, 1150 + side * 11, 740, 1112 + side * 11, 566);
        for (int i = 0; i < 9; i++) b.Rule(Mix(Ochre, Wood, 0.5f), 4, 1138 - i * 4, 724 - i * 18, 1160 - i * 4, 724 - i * 18);
        foreach (var (x, foot, left) in ((float, float, bool)[])[(650, 742, false), (716, 750, true)])
            Folk.Goat(b, x, foot, 42, Mix(Paper, White, 0.5f), left);
        square.Walker(1240, 748, Blue, left: true);
        Folk.Goat(b, 120, 960, 58, Mix(Paper, White, 0.5f));
        square.Child(216, 964, Green, left: true);
        square.Sitter(1740, 964, Brown);
        Props.Basket(b, 1680, 966, 25, Malachite);
    }

    /// 芦花村: the ferry leaves when it has five. There are four.
    static void LuhuaSquare(Square square)
    {
        var b = square.Brush;
        if (!square.IsNight)
            foreach (var (x, robe) in ((float, SKColor)[])[(886, Blue), (926, Red), (968, Brown), (1010, Grey)])
                Folk.Person(b, x, 744, 58, robe, hat: robe == Brown, sits: true);
        using (var hull = Path(Curve([new(812, 726), new(860, 738), new(1040, 738), new(1096, 722), new(1054, 758),
            new(850, 758)], true)))
        {
            b.Fill(hull, Mix(Ink, Wood, 0.4f));
            b.Inside(hull, () => b.Broad(Mix(Paper, Wood, 0.5f).Thin(0.5f), 9, Load.Dry, 1, new(830, 738), new(1080, 738)));
        }
        b.Rule(Mix(Ochre, Wood, 0.5f), 6, 1074, 764, 1086, 640);
    }

    /// 听潮村: boats go out with the tide.
    static void TingchaoSquare(Square square)
    {
        var b = square.Brush;
        Props.SmallBoat(b, 1180, 560, 50);
        if (square.IsNight)
        {
            square.Light(1160, 548, 110);
            return;
        }
        Props.SmallBoat(b, 1500, 640, 78);
        foreach (var (x, sill, robe) in ((float, float, SKColor)[])[(262, 575, Blue), (636, 655, Red), (740, 655, Brown)])
        {
            using var window = Box(x - 44, sill - 70, x + 16, sill);
            b.Inside(window, () => Folk.Person(b, x, sill + 50, 98, robe)); // at the open window
        }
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
        square.Child(808, 730, Red);
        square.Child(1130, 734, Green, left: true);
        Folk.Dog(b, 760, 742, 30, Mix(Ochre, Wood, 0.4f));
        square.Walker(130, 952, Brown, hat: true, hand: (0.16f, 0.5f), lean: 0.12f, with: at => Broom(b, at));
        square.Walker(1700, 950, Blue, left: true, hand: (0.24f, 0.44f));
        square.Brazier(1656, 930);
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
        square.Walker(650, 740, Blue, left: true, hand: (0.12f, 0.9f));
        square.Walker(700, 744, Linen, left: true);
        square.Walker(1110, 736, Grey);
        square.Child(1150, 740, Red);
        Folk.Goat(b, 1290, 748, 54, Mix(Ochre, Wood, 0.3f), left: true, horns: false);
        square.Walker(170, 960, Brown, hand: (0.16f, 0.5f), lean: 0.12f, with: at => Broom(b, at));
        square.Walker(1760, 950, Green, left: true);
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
        Props.Rack(b, 120, 954, 170, 90, Mix(Ink, Paper, 0.2f), 9);
        square.Child(244, 958, Brown, left: true);
        Props.Cart(b, 1700, 956, 66, Wood, left: true);
        square.Walker(1802, 956, Grey, left: true, hand: (0.26f, 0.42f), lean: 0.14f);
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
        Folk.Ox(b, 190, 966, 84);
        foreach (var (x, robe) in ((float, SKColor)[])[(176, Blue), (214, Red)]) Folk.Person(b, x, 906, 58, robe, sits: true);
        square.Walker(1730, 950, Brown, left: true, hat: true);
        Folk.Goat(b, 1820, 956, 54, Mix(Paper, White, 0.5f), left: true);
        Folk.Goat(b, 1270, 736, 34, Mix(Paper, White, 0.5f));
    }

    /// 断桥村: strangers who come to try the bridge.
    static void DuanqiaoSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(480, 726, Grey);
            return;
        }
        Folk.Walker(b, 720, 508, 94, Brown, hat: true);
        Folk.Walker(b, 1190, 504, 90, Red, left: true);
        Folk.Walker(b, 1226, 518, 58, Blue, left: true);
        square.Walker(136, 952, Brown);
        Props.Stall(b, 140, 968, 140, Azurite, Ochre);
        square.Walker(262, 972, Linen, left: true);
        square.Walker(1730, 946, Grey, left: true, hat: true);
    }

    /// 驼铃村: the bells are counted with closed eyes.
    static void TuolingSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.Brazier(900, 748);
            square.Sitter(850, 750, Linen);
            square.Sitter(950, 750, Blue);
            return;
        }
        square.Walker(880, 742, Linen, hat: true);
        square.Porter(1080, 748, Brown, Azurite, left: true);
        square.Walker(96, 966, Blue, hat: true, size: 1.5f);
        square.Walker(1508, 936, Red, size: 1.4f);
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
        square.Walker(1390, 720, Red, left: true);
        Folk.Camel(b, 130, 960, 96, left: false);
        square.Walker(290, 964, Linen, left: true, hat: true);
        square.Walker(346, 966, Blue, left: true, hand: (0.24f, 0.52f));
        square.Child(1720, 940, Green, left: true);
    }
}
