using System.Runtime.CompilerServices;

namespace Canglan.Stage.Painting;

/// <summary>The bare paper under everything: slow stains, fine tooth, single fibres. Repeats without a seam.</summary>
public static class RicePaper
{
    public const int Size = 1024;

    static readonly SKImageInfo Info = new(Size, Size, SKColorType.Bgra8888, SKAlphaType.Opaque);
    static readonly uint[] Pixels = Make();
    static readonly SKImage Tile = MakeTile();

    /// <summary>Paper to fill any shape with; pass a scale above 1 on dense screens.</summary>
    public static SKShader Shader(float scale = 1) => Tile.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat,
        new SKSamplingOptions(scale == 1 ? SKFilterMode.Nearest : SKFilterMode.Linear), SKMatrix.CreateScale(scale, scale));

    /// <summary>The same paper nearer to the light.</summary>
    internal static uint[] Brighter(float tone) =>
        Array.ConvertAll(Pixels, pixel => Pack((pixel >> 16 & 255) * tone, (pixel >> 8 & 255) * tone, (pixel & 255) * tone, 255));

    /// <summary>One premultiplied pixel as the screen wants it.</summary>
    internal static uint Pack(float red, float green, float blue, float alpha) =>
        (uint)Math.Clamp(blue, 0, alpha) | (uint)Math.Clamp(green, 0, alpha) << 8
        | (uint)Math.Clamp(red, 0, alpha) << 16 | (uint)alpha << 24;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // it runs once, at the start
    static unsafe uint[] Make()
    {
        float[] stain = Noise.Tile(Size, Size, 3, 3, octaves: 6, fade: 0.45f, new Dice(2));
        var pixels = new uint[Size * Size];
        for (int i = 0; i < pixels.Length; i++)
        {
            float cloud = (stain[i] - 0.5f) * 1.3f, tooth = Noise.Hash(i % Size, i / Size, 5) / (float)uint.MaxValue - 0.5f;
            float tone = 1 + 0.05f * cloud + 0.03f * tooth;
            pixels[i] = Pack(Palette.Paper.Red * tone, Palette.Paper.Green * tone * (1 + 0.012f * cloud),
                Palette.Paper.Blue * tone * (1 + 0.06f * cloud), 255);
        }
        fixed (uint* first = pixels)
        {
            using var bitmap = new SKBitmap();
            bitmap.InstallPixels(Info, (nint)first);
            using var canvas = new SKCanvas(bitmap);
            DrawFibres(canvas);
        }
        return pixels;
    }

    /// Fibres lie one by one, each bent in its own way: straight ones that cross look like scratches.
    static void DrawFibres(SKCanvas canvas)
    {
        const float Longest = 60;

        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 0.9f };
        var dice = new Dice(3);
        for (int i = 0; i < 620; i++)
        {
            paint.Color = (dice.Chance(0.6f) ? Palette.HeavyInk : SKColors.White).Thin(dice.Range(0.03f, 0.1f));
            float x = dice.Range(0, Size), y = dice.Range(0, Size), angle = dice.Range(0, MathF.Tau), bend = dice.Around(0.5f);
            var fibre = new SKPoint[5];
            float step = dice.Range(12, Longest) / fibre.Length;
            for (int k = 0; k < fibre.Length; k++, angle += bend)
                fibre[k] = k == 0 ? new(x, y) : new(fibre[k - 1].X + MathF.Cos(angle) * step, fibre[k - 1].Y + MathF.Sin(angle) * step);
            using var path = Curves.Path(Curves.Curve(fibre), close: false);
            foreach (var (aside, down) in Around(x, y))
            {
                canvas.Save();
                canvas.Translate(aside, down);
                canvas.DrawPath(path, paint);
                canvas.Restore();
            }
        }

        // what leaves on one side comes back on the other
        static IEnumerable<(float, float)> Around(float x, float y) =>
            from aside in Near(x) from down in Near(y) select (aside, down);

        static float[] Near(float at) => at < Longest ? [0, Size] : at > Size - Longest ? [0, -Size] : [0];
    }

    static unsafe SKImage MakeTile()
    {
        fixed (uint* pixels = Pixels) return SKImage.FromPixelCopy(Info, (nint)pixels);
    }
}
