/*
 * Fills the streets of nine towns with people, animals and goods, one method for each town, all
 * working on the Square they are given. What comes before the test for night is there at any hour;
 * at night the method then returns, in most towns after adding a lamp bearer, so the rest is seen
 * only by day. People placed through Square get their height from their foot, while animals and
 * goods are given a size. Later calls paint over earlier ones, so order decides who stands in
 * front. The methods at the end draw single things, two of them along the body of the walker who
 * carries them.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// Who is out in the streets of the towns. They do what is told of them.
static partial class Views
{
    /// <summary>
    /// Shared by all the towns and by the things below. Salt is also the painter's sheet in
    /// BailuSquare and the pale feathers in Arrows, and Red colours the sedan, so a change meant
    /// for one shows in the others.
    /// </summary>
    static readonly SKColor Blue = Mix(Azurite, Ink, 0.2f), Brown = Mix(Ochre, Ink, 0.35f), Green = Mix(Malachite, Ink, 0.15f),
        Red = Mix(Cinnabar, Ink, 0.1f), Grey = Mix(Paper, Ink, 0.55f), Linen = Mix(Ochre, White, 0.5f),
        Salt = Mix(Paper, White, 0.8f);

    /// 阳溪城: carts all day long, and two who play chess on the bench.
    static void YangxiSquare(Square square)
    {
        var b = square.Brush;
        // The board lies midway between the players at 1030 and 1152. At night the light at x 1090
        // is put over it.
        b.Fill(Box(1068, 692, 1112, 700), Ochre);
        square.Sitter(1030, 744, Grey, who: Who.Elder);
        square.Sitter(1152, 744, Blue, left: true);
        foreach (var (x, foot) in ((float, float)[])[(60, 940), (128, 952), (92, 984)]) Props.Basket(b, x, foot, 34, Ochre);
        if (square.IsNight)
        {
            square.LampBearer(700, 748, Brown);
            square.Light(1090, 690, 110);
            return;
        }
        // Cart, horse and driver all go left, at 918, 808 and 722. The first number of a hand
        // counts forwards from the body, so the driver's -0.2 reaches back towards the horse.
        Props.Cart(b, 918, 752, 62, Linen, left: true);
        Folk.Horse(b, 808, 752, 76, Mix(Wood, Paper, 0.2f), left: true);
        square.Walker(722, 754, Blue, left: true, hat: true, hand: (-0.2f, 0.5f));
        square.Porter(624, 744, Brown, Malachite);
        square.Woman(1240, 752, Red, left: true);
        square.Child(1286, 754, Green, left: true);
        square.Sitter(196, 964, Brown, left: true, who: Who.Woman);
        square.Child(1770, 950, Blue, left: true, hand: (0.2f, 0.7f));
        Folk.Dog(b, 1850, 960, 56, Mix(Ochre, Wood, 0.4f), left: true);
    }

    /// 镜湖城: who has quarrelled looks at himself in the lake; a boat gets a new bottom.
    static void JinghuSquare(Square square)
    {
        var b = square.Brush;
        // She is there by night too, when only the lamp bearer keeps her company.
        square.Woman(1010, 752, Red);
        if (square.IsNight)
        {
            square.LampBearer(720, 754, Grey);
            return;
        }
        square.Walker(862, 752, Blue, left: true);
        square.Elder(640, 752, Linen);
        square.Child(1056, 754, Green, left: true);
        square.Porter(1330, 754, Brown, Azurite, left: true);
        // The hull reaches 110 to either side, from -24 to 196, so the left edge of the picture
        // cuts it. The man at 226 sits just beyond its end.
        UpturnedBoat(b, 86, 956, 110);
        square.Sitter(226, 976, Brown, left: true);
        square.Sitter(1740, 956, Green, who: Who.Woman);
        square.Child(1846, 966, Red, left: true);
    }

    /// 白鹭城: an egret sits for a painter, for half a day.
    static void BailuSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(1150, 750, Blue, left: true);
            return;
        }
        Props.Table(b, 730, 734, 74, jars: false);
        b.Fill(Path([new(712, 726), new(748, 726), new(752, 733), new(708, 733)]), Salt);
        // In a town a foot at 752 gives a height of (752 - 600) * 0.6 = 91.2. Leaning aside, the
        // hand is then about 24 before him and 31 above his foot, near (758, 721), at the edge of
        // the sheet.
        square.Walker(782, 752, Grey, left: true, hand: (0.26f, 0.34f), lean: 0.1f);
        square.Woman(850, 750, Red, left: true);
        square.Child(886, 752, Blue, left: true);
        // Comes before the stall, at the same x and with a higher foot, so that he stands behind
        // it.
        square.Walker(1150, 742, Brown, hat: true);
        Props.Stall(b, 1150, 754, 110, Azurite, Cinnabar);
        square.Elder(1240, 752, Linen, left: true);
        foreach (var (x, foot) in ((float, float)[])[(60, 950), (132, 966)]) Props.Basket(b, x, foot, 32, Cinnabar);
        square.Sitter(212, 972, Green, left: true, hat: true);
        Folk.Egret(b, 1790, 960, 120);
    }

    /// 望潮城: salt, and a watchman who looks at the tide.
    static void WangchaoSquare(Square square)
    {
        var b = square.Brush;
        // The heaps lie there at night as well, so they come before the test.
        foreach (var (x, foot, size) in ((float, float, float)[])[(1180, 750, 40), (1236, 754, 34)]) SaltHeap(b, x, foot, size);
        if (square.IsNight)
        {
            square.LampBearer(840, 750, Blue);
            return;
        }
        square.Walker(840, 750, Blue);
        square.Porter(660, 752, Brown, Salt);
        // His hand reaches about 24 forwards, to 1276, close to the smaller heap, which ends at
        // 1236 + 34 = 1270.
        square.Walker(1300, 752, Linen, left: true, hat: true, hand: (0.26f, 0.4f), lean: 0.12f, who: Who.Worker);
        Props.Cart(b, 1044, 754, 58, Linen);
        square.Woman(1130, 752, Red, left: true);
        Props.Rack(b, 106, 960, 170, 130, Mix(Azurite, Paper, 0.35f), 8);
        Folk.Cat(b, 222, 972, 50, Mix(Ochre, Cinnabar, 0.25f), left: true);
        // The third sack is painted last, midway between the other two and at least 40 higher, so
        // that it lies on top of them.
        foreach (var (x, foot) in ((float, float)[])[(1868, 960), (1804, 964), (1836, 920)])
            Props.Sack(b, x, foot, 44, Linen);
        square.Sitter(1716, 970, Green, who: Who.Elder);
    }

    /// 寒灯城: whoever comes late carries his lamp, and somebody is still up.
    static void HandengSquare(Square square)
    {
        var b = square.Brush;
        // The fire stands between the elder at 690 and, by day, the woman at 784, who both hold
        // out a hand to it. Brazier adds its own light at any hour, with more than twice the
        // radius at night.
        square.Brazier(736, 752);
        square.Walker(690, 752, Blue, hand: (0.24f, 0.42f), who: Who.Elder);
        square.LampBearer(1210, 748, Red, left: true, hat: true);
        if (square.IsNight) return;
        square.Woman(784, 752, Red, left: true, hand: (0.24f, 0.42f));
        square.Child(820, 754, Green, left: true);
        square.Walker(1090, 742, Grey, hat: true, lean: 0.12f, who: Who.Worker);
        square.Child(176, 960, Brown, hand: (0.24f, 0.6f));
        Folk.Dog(b, 96, 966, 54, Mix(Wood, Ink, 0.3f));
        square.Brazier(1740, 960);
        square.Sitter(1836, 966, Blue, left: true, who: Who.Elder);
    }

    /// 云阙城: bearers who are paid for their courage, and masons.
    static void YunqueSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(1130, 750, Grey, left: true);
            return;
        }
        // Goes to Folk directly with a height of 54, because Tall counts from 600: a foot at 560
        // would give (560 - 600) * 0.6 = -24.
        Folk.Walker(b, 930, 560, 54, Red, who: Who.Woman); // she still has some way to go
        square.Walker(624, 752, Blue, hat: true, hand: (0.16f, 0.5f));
        // Bearers and chair share the foot 752, so the pole, at half the height, meets their hands
        // at 0.5. It reaches 0.9 * 91.2, about 82, to either side, from 622 to 786, and so ends at
        // the bearers at 624 and 784.
        Sedan(b, 704, 752, square.Tall(752));
        square.Walker(784, 752, Blue, hat: true, hand: (-0.16f, 0.5f));
        foreach (var (x, foot) in ((float, float)[])[(1234, 752), (1286, 744)]) Block(b, x, foot, 46);
        // His hand comes to about 1210, where the first block begins: 1234 - 46 / 2 = 1211.
        square.Walker(1186, 752, Brown, hand: (0.26f, 0.5f), lean: 0.12f, who: Who.Worker);
        square.Woman(1070, 742, Red, left: true);
        square.Walker(900, 748, Brown, hand: (0.1f, 0.7f), who: Who.Worker, with: at => Ladder(b, at));
        square.Child(180, 956, Green, left: true);
        Folk.Goat(b, 80, 960, 80, Mix(Paper, White, 0.5f));
        square.Sitter(1800, 956, Grey, who: Who.Elder);
        foreach (var (x, foot) in ((float, float)[])[(1730, 972), (1880, 966)]) Block(b, x, foot, 70);
    }

    /// 松涛城: a hat, and the man who had it on.
    static void SongtaoSquare(Square square)
    {
        var b = square.Brush;
        if (square.IsNight)
        {
            square.LampBearer(960, 752, Brown, left: true, hat: true);
            return;
        }
        // The lost hat, in the air at about the height of the hand that grasps for it: 0.8 * 91.2
        // is about 73, and 752 - 73 = 679.
        b.Line(Mix(Ochre, Ink, 0.35f), 9, 0.4f, 0.4f, new(1052, 694), new(1066, 678), new(1090, 688));
        square.Walker(968, 752, Blue, hand: (0.34f, 0.8f), lean: 0.26f);
        square.Woman(690, 750, Red, left: true, hand: (0.1f, 0.86f), lean: 0.2f);
        square.Elder(640, 752, Linen);
        square.Porter(1256, 750, Brown, Malachite, left: true);
        square.Child(186, 956, Blue, left: true, hand: (0.3f, 0.86f));
        Folk.Dog(b, 96, 964, 54, Mix(Ochre, Wood, 0.4f), left: true);
        Props.Cart(b, 1810, 966, 84, Brown, left: true);
    }

    /// 落雁城: horses, and people who look at their teeth.
    static void LuoyanSquare(Square square)
    {
        var b = square.Brush;
        foreach (var (x, hide, left) in ((float, SKColor, bool)[])[(610, Mix(Wood, Ochre, 0.4f), false),
            (758, Mix(Ink, Wood, 0.4f), true)])
            Folk.Horse(b, x, 750, 82, hide, left);
        // Rail and posts come after the two horses, so that these stand behind them.
        b.Rule(Mix(Wood, Ink, 0.3f), 6, 560, 716, 810, 716);
        foreach (float x in (float[])[564, 682, 806]) b.Rule(Mix(Wood, Ink, 0.3f), 7, x, 754, x, 704);
        if (square.IsNight)
        {
            square.LampBearer(1150, 750, Red, left: true);
            return;
        }
        foreach (var (x, robe, who) in ((float, SKColor, Who)[])[(1140, Blue, Who.Man), (1184, Brown, Who.Worker),
            (1226, Red, Who.Woman), (1272, Grey, Who.Elder)])
            square.Walker(x, 748, robe, who: who); // they wait for the bow maker
        // Faces left, with a raised hand towards the head of the horse at 758.
        square.Walker(866, 752, Green, left: true, hand: (0.24f, 0.7f));
        Folk.Horse(b, 120, 966, 158, Mix(Cinnabar, Wood, 0.6f));
        square.Child(300, 970, Blue, left: true, hand: (0.14f, 0.72f));
        foreach (float x in (float[])[1870, 1830]) Arrows(b, x, 960, 110);
        square.Sitter(1740, 966, Brown);
    }

    /// 赤沙城: first a broom, then the key; and water by the jar.
    static void ChishaSquare(Square square)
    {
        var b = square.Brush;
        // The camel stays overnight. Beside it somebody in linen stands at 1110 by day, and a lamp
        // bearer in linen at 1100 by night.
        Folk.Camel(b, 1200, 752, 62);
        if (square.IsNight)
        {
            square.LampBearer(1100, 752, Linen, left: true);
            return;
        }
        square.Woman(866, 752, Red, left: true, hand: (0.22f, 0.5f));
        square.Walker(1110, 752, Linen, hat: true);
        square.Porter(1010, 744, Brown, Azurite, left: true);
        square.Walker(760, 744, Linen, hand: (0.16f, 0.5f), lean: 0.1f, with: at => Broom(b, at), who: Who.Elder);
        Folk.Camel(b, 140, 970, 96);
        foreach (var (x, foot, size) in ((float, float, float)[])[(1870, 956, 50), (1806, 968, 44)]) Props.Jar(b, x, foot, size);
        square.Sitter(1720, 970, Blue, hat: true);
    }

    /// <summary>
    /// Gets its places from the walker's at, which turns shares of the body's height, forwards and
    /// upwards, into points of the picture. So the broom follows the walker's size and the way he
    /// faces.
    /// </summary>
    static void Broom(Brush b, Func<float, float, SKPoint> at)
    {
        SKPoint low = at(0.34f, 0.1f);
        // A tenth of the walker's height, by which the strokes are scaled: for a height of 90 the
        // stick is 9 * 0.25 = 2.25 wide.
        float size = SKPoint.Distance(at(0, 0), at(0, 0.1f));
        b.Line(Mix(Ochre, Wood, 0.4f), size * 0.25f, 0.1f, 0.1f, at(0.08f, 0.72f), low);
        // Five bristles spread from the end of the stick to 0.35 up to 0.49 before the body, just
        // above the ground.
        for (int i = -2; i <= 2; i++)
            b.Line(Mix(Ochre, Ink, 0.3f), size * 0.3f, 0.2f, 0.5f, low, at(0.42f + i * 0.035f, 0.005f));
    }

    /// <summary>
    /// Carried at shoulder height, as long before the body as behind it, and a little higher in
    /// front. It takes its places and its scale from at, like the broom.
    /// </summary>
    static void Ladder(Brush b, Func<float, float, SKPoint> at)
    {
        float size = SKPoint.Distance(at(0, 0), at(0, 0.1f));
        foreach (float up in (float[])[0.7f, 0.8f])
            b.Line(Mix(Ochre, Wood, 0.4f), size * 0.3f, 0.05f, 0.05f, at(-0.6f, up - 0.06f), at(0.6f, up + 0.04f));
        // The rungs must climb with the rails, which rise by 0.1 over a length of 1.2. For a step
        // of 0.13 that makes about 0.011, and in the middle, at i = 0, the rails are at 0.69 and
        // 0.79.
        for (int i = -4; i <= 4; i++)
            b.Line(Mix(Ochre, Wood, 0.5f), size * 0.2f, 0.1f, 0.1f, at(i * 0.13f, 0.69f + i * 0.011f),
                at(i * 0.13f, 0.79f + i * 0.011f));
    }

    /// <summary>
    /// A bundle of nine arrows, set closer at the foot than at the top: the outermost are 16 apart
    /// below and 32 above.
    /// </summary>
    static void Arrows(Brush b, float x, float foot, float length)
    {
        for (int i = -4; i <= 4; i++)
        {
            b.Rule(Mix(Ochre, Wood, 0.3f), 2.4f, x + i * 2, foot, x + i * 4, foot - length);
            // Feathers take the upper fifth of the shaft. Testing for 0 also works for negative i,
            // where an odd number leaves -1, so the colours alternate through the whole bundle.
            b.Line(i % 2 == 0 ? Salt : Red, 6, 0.3f, 0.5f, new(x + i * 4, foot - length * 0.8f),
                new(x + i * 4.4f, foot - length));
        }
        // The band at 0.45 of the length. There the outermost shafts are 11.6 from the middle, so
        // 14 to either side goes round them all.
        b.Line(Red, 8, 0.1f, 0.1f, new(x - 14, foot - length * 0.45f), new(x + 14, foot - length * 0.45f));
    }

    static void SaltHeap(Brush b, float x, float foot, float size)
    {
        using (var heap = Shape(new(x - size, foot), new(x - size * 0.4f, foot - size * 0.6f), new(x, foot - size),
            new(x + size * 0.45f, foot - size * 0.55f), new(x + size, foot)))
        {
            b.Fill(heap, Salt);
            // One wide bluish stroke down the right slope gives the heap a shaded side. It is
            // broader than the slope, so it has to stay inside the outline.
            b.Inside(heap, () => b.Broad(Azurite.Thin(0.4f), size * 0.8f, Load.Dry, 1, new(x + size * 0.3f, foot - size),
                new(x + size * 0.7f, foot)));
        }
        // Repeats the five points of the outline above, and both must change together. The foot
        // gets no line, so the salt runs out onto the ground.
        b.Line(Ink.Thin(0.6f), 2, 0.2f, 0.4f, new(x - size, foot), new(x - size * 0.4f, foot - size * 0.6f), new(x, foot - size),
            new(x + size * 0.45f, foot - size * 0.55f), new(x + size, foot));
    }

    /// <summary>A dressed stone.</summary>
    static void Block(Brush b, float x, float foot, float size)
    {
        // The outline of front, top and right side in one. For a size of 70 the front is 64.4 wide
        // and 42 high, the top adds 10.5 above it and the side 12.6 to the right.
        using (var stone = Path([new(x - size / 2, foot), new(x - size / 2, foot - size * 0.6f),
            new(x - size * 0.3f, foot - size * 0.75f), new(x + size * 0.6f, foot - size * 0.75f),
            new(x + size * 0.6f, foot - size * 0.12f), new(x + size * 0.42f, foot)]))
        {
            b.Fill(stone, Mix(Paper, Ink, 0.2f));
            b.Wash(stone, Ink.Thin(0.3f), 0.8f);
        }
        // Three edges of the front: its left, its top and its right. The last two part the faces,
        // which share one fill. A line is never thinner than 1, however small the stone.
        b.Line(Ink.Thin(0.8f), size * 0.03f + 1, 0.1f, 0.1f, new(x - size / 2, foot), new(x - size / 2, foot - size * 0.6f));
        b.Rule(Ink.Thin(0.8f), size * 0.03f + 1, x - size / 2, foot - size * 0.6f, x + size * 0.42f, foot - size * 0.6f);
        b.Rule(Ink.Thin(0.8f), size * 0.03f + 1, x + size * 0.42f, foot - size * 0.6f, x + size * 0.42f, foot);
    }

    /// <summary>A chair with a roof that hangs between two bearers.</summary>
    static void Sedan(Brush b, float x, float foot, float tall)
    {
        // Everything is a share of the bearers' height. For 91.2 the box is about 47 wide and 71
        // high, and hangs about 13 above the ground.
        float half = tall * 0.26f, low = foot - tall * 0.14f, top = foot - tall * 0.92f;
        // The pole comes first, so that the box hides its middle and only the ends show.
        b.Rule(Mix(Wood, Ink, 0.3f), tall * 0.04f, x - tall * 0.9f, foot - tall * 0.5f, x + tall * 0.9f, foot - tall * 0.5f);
        using (var box = Box(x - half, top, x + half, low))
        {
            b.Fill(box, Mix(Paper, Cinnabar, 0.6f));
            b.Wash(box, Red.Thin(0.7f), 0.6f);
        }
        b.Fill(Box(x - half * 0.6f, top + tall * 0.12f, x + half * 0.6f, foot - tall * 0.5f), Mix(Ink, Wood, 0.3f));
        Houses.Roof(b, x, top, half * 1.35f, tall * 0.16f);
    }

    static void UpturnedBoat(Brush b, float x, float foot, float size)
    {
        // Two props, painted before the hull and up to 0.4 of the size, while the lower edge of
        // the hull is at about 0.33 there. So their tops vanish behind it.
        foreach (float side in (float[])[-0.5f, 0.5f])
            b.Rule(Mix(Wood, Ink, 0.4f), 9, x + side * size, foot, x + side * size, foot - size * 0.4f);
        using (var hull = Shape(new(x - size, foot - size * 0.3f), new(x - size * 0.6f, foot - size * 0.62f),
            new(x, foot - size * 0.72f), new(x + size * 0.6f, foot - size * 0.62f), new(x + size, foot - size * 0.3f),
            new(x, foot - size * 0.36f)))
        {
            b.Fill(hull, Mix(Paper, Wood, 0.6f));
            b.Wash(hull, Mix(Wood, Ink, 0.2f).Thin(0.6f), 0.8f);
            // Three seams, each bowed upwards by 0.08 of the size like the hull itself. They are
            // drawn over the full width, where the hull is too narrow for them, so they must be
            // kept inside it.
            b.Inside(hull, () =>
            {
                for (int i = 0; i < 3; i++)
                    b.Line(Ink.Thin(0.5f), 2.4f, 0.1f, 0.1f, new(x - size, foot - size * (0.34f + i * 0.1f)),
                        new(x, foot - size * (0.42f + i * 0.1f)), new(x + size, foot - size * (0.34f + i * 0.1f)));
            });
        }
        // Inks only the upper curve, with the first five points of the hull, and leaves its lower
        // edge without a line. Change both lists together.
        b.Line(Ink.Thin(0.85f), 4, 0.2f, 0.2f, new(x - size, foot - size * 0.3f), new(x - size * 0.6f, foot - size * 0.62f),
            new(x, foot - size * 0.72f), new(x + size * 0.6f, foot - size * 0.62f), new(x + size, foot - size * 0.3f));
    }
}
