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
}
