using System.Runtime.CompilerServices;

namespace Canglan.Stage.Painting;

/// <summary>
/// A torn sheet of paper with its shadow, painted in one go at its size on the screen. Keep the picture and draw it unscaled:
/// stretched, the torn edge looks like combed hair.
/// </summary>
public static class TornSheet
{
    const int Reach = 30;  // the shadow, and how far fibres stick out
    const int Worn = 72;   // how far the edge browns the paper; beyond it the sheet is plain

    /// <summary>How many pixels the picture reaches beyond the sheet on each side.</summary>
    public static int Margin(float scale = 1) => (int)MathF.Ceiling(Reach * scale);

    /// <summary>
    /// Width and height are those of the sheet in pixels, scale is that of the screen (2 where a pixel is half as large).
    /// The same seed tears the same edge.
    /// </summary>
    public static SKImage Paint(int width, int height, int seed, float scale = 1)
    {
        int margin = Margin(scale);
        var info = new SKImageInfo(width + margin * 2, height + margin * 2, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        new Tear(bitmap, margin, seed, scale).Paint();
        bitmap.SetImmutable(); // lets the image share the pixels
        return SKImage.FromBitmap(bitmap);
    }

    /// The distance of every pixel to the torn edge decides everything: cover, worn rim, shadow.
    sealed unsafe class Tear
    {
        const int Steps = 4; // table entries for each logical pixel of distance

        static readonly (float Tone, float Brown, float Yellow)[] Rim = MakeRim();
        static readonly float[] Shade = MakeShade();

        static readonly uint[] Paper = RicePaper.Brighter(1.02f);

        readonly uint* pixels;
        readonly int width, height, plain, cut; // cut: where in the large sheet this one was torn out
        readonly float perPixel, inset;
        readonly float[] left, right, top, bottom;
        readonly float[] leftShade, rightShade, topShade, bottomShade;

        public Tear(SKBitmap bitmap, int margin, int seed, float scale)
        {
            pixels = (uint*)bitmap.GetPixels();
            (width, height, perPixel) = (bitmap.Width, bitmap.Height, 1 / scale);
            cut = (int)(Noise.Hash(seed, 0, 0) % RicePaper.Size);
            plain = margin + (int)(Worn * scale);
            inset = margin - 2 * scale;
            float rough = Math.Min(width, height) < 480 * scale ? 5 : 7;
            (left, leftShade) = Side(height, 0);
            (right, rightShade) = Side(height, 1);
            (top, topShade) = Side(width, 2);
            (bottom, bottomShade) = Side(width, 3);

            (float[] Edge, float[] Soft) Side(int length, int number)
            {
                var edge = new float[length];
                var soft = new float[length];
                int row = seed * 131 + number * 257;
                for (int i = 0; i < length; i++)
                {
                    float at = i * perPixel, slow = Cloud.At(at * 0.9f, row) - 0.5f;
                    soft[i] = inset + slow * 1.6f * rough * scale;
                    edge[i] = inset + (slow * 2.2f + (Cloud.At(at * 2.7f, row + 99) - 0.5f) * 1.5f) * rough * scale;
                }
                return (edge, soft);
            }
        }

        public void Paint()
        {
            for (int y = 0; y < height; y++)
            {
                if (y < plain || y >= height - plain || width <= plain * 2) PaintWorn(y, 0, width);
                else
                {
                    PaintWorn(y, 0, plain);
                    CopyPlain(y, plain, width - plain);
                    PaintWorn(y, width - plain, width);
                }
            }
        }

        void CopyPlain(int y, int from, int to)
        {
            var row = Paper.AsSpan((y + cut & RicePaper.Size - 1) * RicePaper.Size, RicePaper.Size);
            while (from < to)
            {
                int start = from + cut & RicePaper.Size - 1, count = Math.Min(RicePaper.Size - start, to - from);
                row.Slice(start, count).CopyTo(new Span<uint>(pixels + y * width + from, count));
                from += count;
            }
        }

        [MethodImpl(MethodImplOptions.AggressiveOptimization)] // the first panel must not wait for the second
        void PaintWorn(int y, int from, int to)
        {
            int fromEnd = Math.Min(y, height - 1 - y), paper = (y + cut & RicePaper.Size - 1) * RicePaper.Size;
            float start = left[y], end = width - 1 - right[y];
            for (int x = from; x < to; x++)
            {
                float inside = MathF.Min(MathF.Min(x - start, end - x), MathF.Min(y - top[x], height - 1 - y - bottom[x]));
                float corner = (Math.Min(x, width - 1 - x) + fromEnd) * 0.75f - 1.5f * inset - 5 / perPixel;
                inside = MathF.Min(inside, corner) * perPixel;
                uint pixel = Paper[paper + (x + cut & RicePaper.Size - 1)];
                if (inside < Worn) pixel = inside <= -0.8f ? Shadow(x, y, 1) : Wear(pixel, x, y, inside);
                pixels[y * width + x] = pixel;
            }
        }

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        uint Wear(uint paper, int x, int y, float inside)
        {
            var (tone, brown, yellow) = Rim[(int)((inside + 1) * Steps)];
            tone -= brown * (0.5f + Cloud.At(x * 3, y * 3));
            float cover = Math.Clamp(inside * 0.625f + 0.5f, 0, 1);
            tone *= cover;
            uint worn = RicePaper.Pack((paper >> 16 & 255) * tone, (paper >> 8 & 255) * tone * (1 - yellow * 0.3f),
                (paper & 255) * tone * (1 - yellow), 255 * cover);
            return cover < 1 ? worn + Shadow(x, y, 1 - cover) : worn;
        }

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        uint Shadow(int x, int y, float share)
        {
            float fallen = y - 6 / perPixel;
            float dark = Depth(x - leftShade[y]) * Depth(width - 1 - x - rightShade[y])
                * Depth(fallen - topShade[x]) * Depth(height - 1 - fallen - bottomShade[x]) * share * 102;
            return RicePaper.Pack(dark * 0.12f, dark * 0.10f, dark * 0.08f, dark);
        }

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        float Depth(float inside) => Shade[Math.Clamp((int)((inside * perPixel + Reach) * Steps), 0, Shade.Length - 1)];

        static (float, float, float)[] MakeRim()
        {
            var rim = new (float, float, float)[(Worn + 1) * Steps + 1];
            for (int i = 0; i < rim.Length; i++)
            {
                float inside = i / (float)Steps - 1;
                rim[i] = (1 + 0.045f * MathF.Exp(-inside / 2.2f), 0.085f * MathF.Exp(-MathF.Max(inside - 3, 0) / 16),
                    0.05f * MathF.Exp(-MathF.Max(inside, 0) / 20));
            }
            return rim;
        }

        /// A blurred edge, from nothing at the picture's border to full under the sheet.
        static float[] MakeShade()
        {
            var shade = new float[Reach * 2 * Steps + 1];
            for (int i = 0; i < shade.Length; i++)
            {
                float inside = i / (float)Steps - Reach;
                shade[i] = Curves.Step(-24, 24, inside);
            }
            return shade;
        }
    }
}
