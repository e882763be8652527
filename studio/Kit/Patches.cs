/*
 * Paints the interface pictures pixel by pixel and saves each under its name in the given folder.
 * Paint runs through a table of named recipes; a recipe returns a Field of numbers, which ToMask
 * clamps to 0 to 1 and turns into transparency, so recipes may overshoot 1. Wash, Ring, Band and
 * Seal measure each pixel from the middle of the picture, scaled so that the border lies at 1, and
 * roughen that distance with seeded noise. Roller builds a coloured bitmap itself and is saved
 * apart from the masks.
 */
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;

namespace Canglan.Studio.Kit;

/// <summary>The strokes, washes and seals of the interface. All but the roller are white masks, tinted when drawn.</summary>
static class Patches
{
    public static void Paint(string folder)
    {
        // Seals read noise of their own size, so their size has to be a power of two. Washes and
        // the band scale their pixels onto 512 by 512 noise and may have other sizes.
        var masks = new (string Name, Func<Field> Paint)[]
        {
            ("stroke1", () => new Stroke(40, Dry: 0.30f, Tail: 0.10f).Paint(900, 120)),
            ("stroke2", () => new Stroke(51, Dry: 0.50f, Tail: 0.16f).Paint(900, 120)),
            ("stroke3", () => new Stroke(62, Dry: 0.75f, Tail: 0.25f).Paint(900, 120)),
            ("line", () => new Stroke(91, Dry: 0.45f, Tail: 0.3f, Body: 0.42f, Wobble: 0.12f, Head: 0.01f).Paint(1400, 18)),
            ("bar", () => new Stroke(95, Dry: 0.22f, Tail: 0.05f, Body: 0.88f, Wobble: 0.02f, Head: 0.015f).Paint(1000, 44)),
            ("ring", () => Ring(512, 63)),
            ("band", () => Band(640, 0.66f, 0.90f, 83)),
            ("wash1", () => Wash(640, 320, 51)),
            ("wash2", () => Wash(320, 320, 58)),
            ("seal", () => Seal(256, 71)),
            ("sealframe", () => Seal(256, 75, line: 0.07f)),
            ("block", () => Seal(256, 79, paste: 1.9f)),
        };
        // The recipes are functions, so a mask is painted when its turn comes and disposed before
        // the next one is begun.
        foreach (var (name, paint) in masks)
        {
            using var mask = paint().ToMask();
            Pictures.Save(mask, folder, name);
        }
        using var roller = Roller(64, 512, 3);
        Pictures.Save(roller, folder, "roller");
    }

    /// <summary>A wet blot: uneven outline, darker rim where the water stopped.</summary>
    static Field Wash(int width, int height, int seed)
    {
        Field cloud = Spectrum.Noise(512, 512, seed, 1.7f), fine = Spectrum.Noise(512, 512, seed + 1, 1.1f);
        return Field.Paint(width, height, (x, y) =>
        {
            float u = x * 512f / width, v = y * 512f / height, uneven = cloud.At(u, v) - 0.5f;
            float across = MathF.Abs(x * 2f / (width - 1) - 1), down = MathF.Abs(y * 2f / (height - 1) - 1);
            // The power 2.6 gives a shape between ellipse and rectangle: the middle of a side has
            // reach 1, a corner about 1.31.
            float reach = MathF.Pow(MathF.Pow(across, 2.6f) + MathF.Pow(down, 2.6f), 1 / 2.6f);
            // The noise moves the outline by at most 0.17 + 0.04, so a border pixel keeps a reach
            // of at least 0.79. That is past the 0.78 where the body ends, and the blot is not cut
            // off by the picture.
            reach += 0.34f * uneven + 0.08f * (fine.At(u, v) - 0.5f);
            float body = 1 - Step(0.635f, 0.78f, reach), rim = MathF.Exp(-MathF.Pow((reach - 0.73f) / 0.03f, 2));
            return body * (0.62f + 0.5f * uneven + 0.35f * rim);
        });
    }

    /// <summary>A brushed circle: one stroke bent round. It starts at the top left and runs clockwise.</summary>
    static Field Ring(int size, int seed)
    {
        const int Length = 2048, Width = 160;
        var stroke = new Stroke(seed, Dry: 0.75f, Tail: 0.30f, Body: 0.8f, Wobble: 0.06f, Head: 0.03f).Paint(Length, Width);
        return Field.Paint(size, size, (x, y) =>
        {
            var (radius, turn) = Polar(x, y, size);
            // The stroke's 160 rows lie across radius 0.775 to 0.945, with 0.86 on the middle row,
            // 79.5. The sine makes one and a half waves and is 0 at both ends of the turn, so head
            // and tail meet at the same radius.
            float row = ((radius - 0.86f - 0.012f * MathF.Sin(turn * MathF.Tau * 1.5f)) / 0.085f * 0.5f + 0.5f) * (Width - 1);
            // The last row is left out because At also reads the row below, which would wrap round
            // to the first one.
            return row is >= 0 and < Width - 1 ? stroke.At(turn * (Length - 1), row) : 0;
        });
    }

    /// <summary>A wide flat ring of wash, darker where the water stopped: wedges of it make a wheel.</summary>
    static Field Band(int size, float inner, float outer, int seed)
    {
        Field edge = Spectrum.Noise(512, 512, seed, 1.3f), cloud = Spectrum.Noise(512, 512, seed + 1, 1.7f);
        var tooth = Spectrum.Noise(512, 512, seed + 2, 0.5f);
        return Field.Paint(size, size, (x, y) =>
        {
            float u = x * 512f / size, v = y * 512f / size, radius = Polar(x, y, size).Radius + 0.016f * (edge.At(u, v) - 0.5f);
            float body = Step(inner - 0.006f, inner + 0.006f, radius) * (1 - Step(outer - 0.006f, outer + 0.006f, radius));
            // Max stops the exponent at 0 outside the ring, where the distance is negative and the
            // rim would grow beyond 1.
            float rim = MathF.Exp(-MathF.Max(0, MathF.Min(radius - inner, outer - radius)) / 0.012f);
            return body * (0.62f + 0.42f * cloud.At(u, v) + 0.10f * tooth.At(u, v) + 0.30f * rim);
        });
    }

    /// <summary>A carved stone seal with chipped corners and uneven paste; with a line, only its frame.</summary>
    static Field Seal(int size, int seed, float line = 0, float paste = 1)
    {
        Field stone = Spectrum.Noise(size, size, seed, 1.25f), grain = Spectrum.Noise(size, size, seed + 1, 0.7f);
        return Field.Paint(size, size, (x, y) =>
        {
            float across = MathF.Abs(x * 2f / (size - 1) - 1), down = MathF.Abs(y * 2f / (size - 1) - 1);
            float chip = stone[x, y] - 0.5f;
            // The sixth power leaves the sides nearly straight and cuts the corners: the product 1
            // adds 0.06, while 0.9 by 0.9 adds about 0.017.
            float edge = MathF.Max(across, down) + 0.06f * MathF.Pow(across * down, 6) + 0.05f * chip;
            float body = 1 - Step(0.88f, 0.91f, edge);
            // With a line of 0.07 the inside is cleared up to about 0.83, which leaves a frame out
            // to about 0.9.
            if (line > 0) body *= Step(0.885f - line, 0.915f - line, edge + 0.03f * chip);
            // A paste of 1.9 gives at least 1.9 * 0.80 * 0.77 = 1.17 inside, so the clamp makes
            // the block solid and only its outline stays uneven.
            return paste * body * (0.80f + 0.20f * Step(0.30f, 0.42f, grain[x, y])) * (0.92f + 0.3f * chip);
        });
    }

    /// <summary>An upright wooden roller: the top and bottom 72 pixels are its knobs, the middle stretches.</summary>
    static SKBitmap Roller(int width, int height, int seed)
    {
        SKColor lacquer = new(0x2B, 0x21, 0x1C), brass = new(0x9E, 0x78, 0x38), wood = new(0x5C, 0x38, 0x24);
        // The stretch 0.12 nearly makes up for the shape, 64 / 512 = 0.125, so the grain is about
        // as fine upward as across.
        var grain = Spectrum.Noise(width, height, seed, 1, 1, 0.12f);
        var roller = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (int y = 0; y < height; y++)
        {
            int fromEnd = Math.Min(y, height - 1 - y);
            // Half is a share of the half width. The knob swells from 0.34 at its end to 0.50 at
            // pixel 17, and from pixel 50 on the width stays the same.
            var (half, color) = fromEnd switch
            {
                < 34 => (0.34f + 0.16f * MathF.Sqrt(1 - MathF.Pow((fromEnd - 17) / 17f, 2)), lacquer),
                < 42 => (0.34f, brass),
                < 50 => (0.60f, brass),
                _ => (0.54f, wood),
            };
            for (int x = 0; x < width; x++)
            {
                float across = x * 2f / (width - 1) - 1, turn = Math.Clamp(across / half, -1, 1);
                float shine = MathF.Exp(-MathF.Pow((turn + 0.35f) / 0.16f, 2));
                float light = (0.30f + 0.70f * MathF.Sqrt(1 - turn * turn * 0.96f) + 0.30f * shine) * (0.75f + 0.5f * grain[x, y]);
                byte Lit(byte value) => (byte)Math.Clamp(value * light, 0, 255);
                byte cover = (byte)(255 * Step(0, 0.06f, half - MathF.Abs(across)));
                roller.SetPixel(x, y, new(Lit(color.Red), Lit(color.Green), Lit(color.Blue), cover));
            }
        }
        return roller;
    }

    static (float Radius, float Turn) Polar(int x, int y, int size)
    {
        float across = x * 2f / (size - 1) - 1, down = y * 2f / (size - 1) - 1;
        // With y counted downward the angle grows clockwise. Adding 0.62 puts the start at the
        // lower left: right is 0.62, down 0.87, left 0.12 and up 0.37.
        float turn = MathF.Atan2(down, across) / MathF.Tau + 0.62f;
        return (MathF.Sqrt(across * across + down * down), turn - MathF.Floor(turn));
    }
}
