/*
 * Paints each decoration on a transparent bitmap and saves it by day and by night, and saves each
 * light as a round glow. The names come from Ornaments and are looked up in the two dictionaries
 * here, where a missing key throws. A recipe draws on the canvas and leaves its lamps in the Lamps
 * it is given, which AtNight needs afterwards. Trim measures the day picture only, and Save cuts
 * both by that rectangle, so that they match.
 */
using Canglan.Game.World;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>Single things of the land on a clear ground, by day and by night, and the lights of the night.</summary>
static class OrnamentPainter
{
    const int X = 280, Foot = 280;

    static readonly int Width = Ornaments.Largest.Width, Height = Ornaments.Largest.Height;

    static readonly Dictionary<string, Action<Brush, Lamps>> decorations = new()
    {
        ["城_阳溪"] = (b, lamps) => new Towns(b, lamps).Paint("city_yangxi", X, Foot - 40),
        ["桥_木"] = (b, lamps) => new Masonry(new(b, lamps), Masonry.Grey).PlankBridge(X, Foot - 50),
        ["桥_石"] = (b, lamps) => new Masonry(new(b, lamps), Masonry.Grey).ArchedBridge(X, Foot - 20),
        ["山_青01"] = (b, _) => Mountains.Peak(b, X, Foot, 150, snow: 0, desert: 0),
        ["山_青02"] = (b, _) => Mountains.Peak(b, X, Foot, 120, snow: 0, desert: 0),
        ["山_雪01"] = (b, _) => Mountains.Peak(b, X, Foot, 140, snow: 1, desert: 0),
        ["松_丛"] = (b, _) => Plant(b, 11, 90, (trees, x, foot, size) => trees.Pine(x, foot, size * 1.3f)),
        ["松_雪"] = (b, _) => Plant(b, 8, 80, (trees, x, foot, size) => trees.Pine(x, foot, size * 1.3f, isSnowy: true)),
        ["枯树"] = (b, _) => Plant(b, 4, 70, (trees, x, foot, size) => trees.Bare(x, foot, size * 1.2f)),
        ["双树"] = (b, _) => Plant(b, 2, 36, (trees, x, foot, size) => trees.Broadleaf(x, foot, size * 1.2f)),
        ["枫_红"] = (b, _) => Plant(b, 6, 66, (trees, x, foot, size) => trees.Broadleaf(x, foot, size * 1.2f, Trees.Maple)),
        ["田_新"] = (b, _) => new Farmland(b).Paint(X, Foot - 60, town: -30),
        ["雁_行"] = (b, _) => FlyInLine(b),
    };

    static readonly SKSamplingOptions copied = new(SKFilterMode.Nearest);

    /// How far each light reaches, and the colour of its flame.
    static readonly Dictionary<string, (float Reach, SKColor Flame)> lights = new()
    {
        ["灯笼_小"] = (44, new(0xFF, 0xCC, 0x78)), ["灯笼_大"] = (72, new(0xFF, 0xC8, 0x70)), ["篝火"] = (84, new(0xFF, 0x96, 0x48)),
        ["窗_暖"] = (54, new(0xFF, 0xCA, 0x74)), ["渔火"] = (36, new(0xFF, 0xE0, 0xA8)), ["月光"] = (92, new(0xA0, 0xC4, 0xF4)),
        ["炉火"] = (66, new(0xFF, 0x78, 0x3C)), ["烛"] = (27, new(0xFF, 0xD0, 0x80)),
    };

    public static void PaintDecorations(string folder)
    {
        foreach (var name in Ornaments.Decorations)
        {
            using var day = Clear(Width, Height);
            using var canvas = new SKCanvas(day);
            var lamps = new Lamps(canvas);
            // The sum of the letters is the seed, so a name gives the same seed on each run;
            // string hash codes differ from run to run.
            decorations[name](new(canvas, name.Sum(letter => letter)), lamps);
            using var night = AtNight(day, lamps);
            var painted = Trim(day);
            Save(day, painted, folder, Ornaments.Decoration(name, isNight: false));
            Save(night, painted, folder, Ornaments.Decoration(name, isNight: true));
        }
    }

    public static void PaintLights(string folder)
    {
        foreach (var name in Ornaments.Lights)
        {
            var (reach, flame) = lights[name];
            var side = (int)(reach * 2);
            using var picture = Clear(side, side);
            using var canvas = new SKCanvas(picture);
            var brush = new Brush(canvas, 1);
            brush.Glow(reach, reach, reach, reach, flame.Thin(0.75f));
            brush.Glow(reach, reach, 9, 9, new SKColor(0xFF, 0xF4, 0xD8).Thin(0.9f));
            Save(picture, SKRectI.Create(side, side), folder, Ornaments.Light(name));
        }
    }

    /// From the back to the front, in a loose group.
    static void Plant(Brush b, int count, float reach, Action<Trees, float, float, float> plant)
    {
        for (int i = 0; i < count; i++)
        {
            // Multiplying by 5 mixes the order of the places: eleven trees start with 0, 5, 10, 4,
            // 9. A count that is a multiple of 5 would put trees on the same places. The result
            // runs from -1 to 1; a single tree is set apart because it would divide zero by zero.
            float across = count == 1 ? 0 : (i * 5 % count / (count - 1f) - 0.5f) * 2;
            // Later trees stand lower and get less veil: the first at Foot - 30 with 0.3, the last
            // nearly at Foot + 6 with little.
            plant(new(b, veil: 0.3f * (1 - i / (float)count)), X + across * reach + b.Dice.Around(8),
                Foot - 30 + 36f * i / count, b.Dice.Range(44, 62));
        }
    }

    static void FlyInLine(Brush b)
    {
        // The third bird flies highest, at Foot - 90; each place away from it costs 12 in height,
        // which bends the line into a lopsided wedge.
        for (int i = 0; i < 7; i++)
            Creatures.Flying(b, X + 70 - i * 24, Foot - 90 + MathF.Abs(i - 2) * 12, b.Dice.Range(10, 13), 1, Creatures.Goose);
    }

    /// The night falls over paper, from which the thing is cut out again.
    static SKBitmap AtNight(SKBitmap day, Lamps lamps)
    {
        // Opaque, because Night works on the colour bytes of each pixel and leaves alpha alone; it
        // also reads them as red, green, blue in steps of four, which this format gives.
        using var ground = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using (var canvas = new SKCanvas(ground))
        {
            canvas.Clear(Palette.Paper);
            canvas.DrawBitmap(day, 0, 0, copied);
        }
        Night.Fall(ground, lamps);
        var night = Clear(Width, Height);
        using var cut = new SKCanvas(night);
        using var inside = new SKPaint { BlendMode = SKBlendMode.DstIn };
        cut.DrawBitmap(ground, 0, 0, copied);
        // DstIn keeps the night picture only as far as the day one is solid: a half clear edge
        // stays half clear, and lamp glow outside the shape is lost.
        cut.DrawBitmap(day, 0, 0, copied, inside);
        return night;
    }

    static SKBitmap Clear(int width, int height)
    {
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        picture.Erase(SKColors.Transparent);
        return picture;
    }

    /// The part with anything in it that can be seen.
    static SKRectI Trim(SKBitmap picture)
    {
        const int Faint = 10;
        var painted = SKRectI.Empty;
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
            {
                if (picture.GetPixel(x, y).Alpha <= Faint) continue;
                var pixel = SKRectI.Create(x, y, 1, 1);
                // The first pixel replaces the empty rectangle, which would otherwise pull the
                // corner 0, 0 into the union.
                painted = painted.IsEmpty ? pixel : SKRectI.Union(painted, pixel);
            }
        return painted;
    }

    static void Save(SKBitmap picture, SKRectI part, string folder, string name)
    {
        using var cut = new SKBitmap();
        // The subset shares its pixels with the picture, which must therefore live until the file
        // is written.
        picture.ExtractSubset(cut, part);
        Pictures.Save(cut, folder, Path.GetFileName(name), quality: 90);
    }
}
