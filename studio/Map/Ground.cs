/*
 * Colours a bitmap with land and water in two stages. Paint first has WashAt work out a coarse net
 * of washes from terrain and noise, then blends the four around each pixel and decides there
 * between land, water and ink. WashAt works in land coordinates alone, so parts painted separately
 * at the same scale draw on the same values where they meet.
 */
using System.Numerics;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>The washes under everything: earth, snow, sand, and water with its wet edge and the ink line of its bank.</summary>
sealed class Ground(Terrain terrain)
{
    const int Step = 4; // the washes are soft: worked out at every fourth pixel and blended between

    static readonly Vector3
        Paper = Tone(0xEF, 0xE5, 0xCF), Ochre = Tone(0xDE, 0xC8, 0x9C),
        Green = Tone(0xAC, 0xB6, 0x8E), Sand = Tone(0xE0, 0xBF, 0x8C),
        Snow = Tone(0xF4, 0xF1, 0xE8), SnowShade = Tone(0xD6, 0xDB, 0xD8), Ink = Tone(0x26, 0x24, 0x24),
        Wood = Tone(0x8E, 0x9A, 0x7E), SnowyWood = Tone(0xB0, 0xBA, 0xB4),
        Hill = Tone(0xCE, 0xC0, 0x9E), SnowyHill = Tone(0xC8, 0xCF, 0xCE),
        Rock = Tone(0x96, 0x98, 0x8A), RedRock = Tone(0xCE, 0x96, 0x64),
        NearWater = Tone(0x86, 0xA2, 0x9F), FarWater = Tone(0xC0, 0xCD, 0xC2), WetEdge = Tone(0x50, 0x70, 0x76);

    /// <summary>Fills the bitmap with the part of the land that begins at left, top.</summary>
    /// <param name="scale">Pixels of the land for each painted one: 1 for the game, more for an overview.</param>
    public unsafe void Paint(SKBitmap target, float left, float top, float scale = 1)
    {
        // The two extra columns and rows give the last pixels a neighbour to blend with: a width
        // of 10 needs washes at 0, 4, 8 and 12.
        int columns = target.Width / Step + 2, rows = target.Height / Step + 2;
        var washes = new Wash[columns * rows];
        for (int i = 0; i < washes.Length; i++)
            washes[i] = WashAt(left + i % columns * Step * scale, top + i / columns * Step * scale);

        // The pointer walks on without a stride, so the bitmap needs four bytes for each pixel,
        // red first, and no gap between its rows.
        uint* pixel = (uint*)target.GetPixels();
        for (int y = 0; y < target.Height; y++)
            for (int x = 0; x < target.Width; x++)
            {
                // Pixel (6, 5) falls into column 1, row 1 of the net, half way across and a
                // quarter down.
                int i = y / Step * columns + x / Step;
                float across = x % Step / (float)Step, down = y % Step / (float)Step;
                var wash = Wash.Between(Wash.Between(washes[i], washes[i + 1], across),
                    Wash.Between(washes[i + columns], washes[i + columns + 1], across), down);
                // Measured in painted pixels from here on, so edge and bank line keep their width
                // at every scale.
                float shore = wash.Shore / scale;
                // The change takes one pixel: all land at 0.5, half at 0, all water at -0.5.
                var color = Vector3.Lerp(wash.Land, wash.Water, Math.Clamp(0.5f - shore, 0, 1));
                color = Vector3.Lerp(color, Ink, Math.Clamp(wash.Bank - MathF.Abs(shore), 0, 1) * 0.62f);
                *pixel++ = 0xFF000000 | (uint)color.Z << 16 | (uint)color.Y << 8 | (uint)color.X;
            }
    }

    Wash WashAt(float x, float y)
    {
        // Noise moves the bank by up to 6.5 pixels, and everything below uses the moved distance,
        // so sand, wet edge and ink line agree.
        float shore = terrain.Shore(x, y) + (Noise.Fractal(x / 22, y / 22, 61, 3) - 0.5f) * 13;
        float broad = Noise.Fractal(x / 420, y / 420, 62), fine = Noise.Fractal(x / 60, y / 60, 63), rough = fine - 0.5f;
        var here = terrain.At(x, y);
        float snow = Curves.Step(0.2f, 0.8f, here.Snow + rough * 0.5f),
            desert = Curves.Step(0.15f, 0.85f, here.Desert + rough * 0.5f);

        // The order matters, since each layer covers part of those before it: snow lies over sand,
        // while woods, hills and rock come after it and bring their own snowy or desert tones.
        var land = Vector3.Lerp(Paper, Ochre, Curves.Step(0.45f, 0.75f, broad) * 0.28f);
        land = Vector3.Lerp(land, Green, Curves.Step(0.48f, 0.75f, 1 - broad) * 0.3f * (1 - desert));
        land = Vector3.Lerp(land, Sand, desert * (0.35f + 0.5f * fine));
        land = Vector3.Lerp(land, Vector3.Lerp(Snow, SnowShade, Curves.Step(0.4f, 0.7f, broad)), snow * 0.88f);
        land = Vector3.Lerp(land, Vector3.Lerp(Wood, SnowyWood, snow),
            Curves.Step(0.25f, 0.85f, here.Forest + rough * 0.7f) * 0.62f);
        land = Vector3.Lerp(land, Vector3.Lerp(Hill, SnowyHill, snow), Curves.Step(0.2f, 0.9f, here.Hill + rough * 0.6f) * 0.45f);
        land = Vector3.Lerp(land, Vector3.Lerp(Rock, RedRock, desert), Curves.Step(0.3f, 0.9f, here.Peak + rough * 0.5f) * 0.45f);
        land = Vector3.Lerp(land, Ochre, Math.Clamp(1 - shore / 18, 0, 1) * 0.32f * (1 - snow)); // a strip of sand by the water

        float depth = Math.Clamp(-shore / 230, 0, 1); // strong by the bank, lost in mist far out
        var water = Vector3.Lerp(NearWater, FarWater, Curves.Step(0.05f, 0.9f, depth + (broad - 0.5f) * 0.9f));
        // Squared to gather close to the bank: full strength 0.6 at the shore, 0.15 at 8 pixels
        // out and nothing from 16.
        water = Vector3.Lerp(water, WetEdge, MathF.Pow(Math.Clamp(1 + shore / 16, 0, 1), 2) * 0.6f);
        water = Vector3.Lerp(water, Paper, Curves.Step(0.45f, 0.8f, fine) * 0.3f);

        // Noise of 0.5 gives a bank of about 1, and below about 0.2 the line vanishes.
        float bank = Math.Max(0, 0.4f + 3.4f * (Noise.Fractal(x / 75, y / 75, 64, 3) - 0.32f)); // now thick, now lifted
        return new(shore, bank, land, water);
    }

    /// <summary>
    /// Channels stay in 0 to 255 instead of 0 to 1, because Paint casts them straight to colour
    /// bytes.
    /// </summary>
    static Vector3 Tone(int red, int green, int blue) => new(red, green, blue);

    /// <summary>
    /// Land and water colours are kept apart along with the distance, so blending between net
    /// points does not blur the shoreline itself.
    /// </summary>
    readonly record struct Wash(float Shore, float Bank, Vector3 Land, Vector3 Water)
    {
        public static Wash Between(in Wash a, in Wash b, float t) => new(a.Shore + (b.Shore - a.Shore) * t,
            a.Bank + (b.Bank - a.Bank) * t, Vector3.Lerp(a.Land, b.Land, t), Vector3.Lerp(a.Water, b.Water, t));
    }
}
