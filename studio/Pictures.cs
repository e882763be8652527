using SkiaSharp;

namespace Canglan.Studio;

/// <summary>Writes finished pictures, smaller than they look.</summary>
static class Pictures
{
    /// <summary>Saves as WebP; quality 100 keeps every pixel.</summary>
    public static void Save(SKBitmap picture, string folder, string name, int quality = 88)
    {
        var options = new SKWebpEncoderOptions(
            quality == 100 ? SKWebpEncoderCompression.Lossless : SKWebpEncoderCompression.Lossy, quality);
        using var pixels = picture.PeekPixels();
        using var file = File.Create(Path.Combine(folder, name + ".webp"));
        if (!pixels.Encode(file, options)) throw new InvalidOperationException($"{name} could not be encoded");
    }

    /// <summary>The same with 32 steps of transparency, which is kept without loss: nobody sees it, and it packs a fifth
    /// smaller.</summary>
    public static SKBitmap WithCoarseEdges(SKBitmap picture)
    {
        byte[] same = [.. Enumerable.Range(0, 256).Select(value => (byte)value)];
        byte[] steps = [.. same.Select(alpha => (byte)Math.Min(255, (alpha + 4) / 8 * 8))];
        var coarse = new SKBitmap(picture.Info);
        using var canvas = new SKCanvas(coarse);
        using var filter = SKColorFilter.CreateTable(steps, same, same, same);
        using var paint = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.Src };
        canvas.DrawBitmap(picture, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint);
        return coarse;
    }
}
