namespace Canglan.Stage.Text;

/// <summary>
/// The game's own two hands, one written and one brushed for headings. No font of the system is used. Workers may ask too.
/// </summary>
public sealed class Fonts : IDisposable
{
    const float LeastPixels = 14;

    /// For characters that have been drawn. With less, a large screen would draw the same ones again and again.
    const long MostBytes = 8 << 20;

    /// From that size on characters stand on whole pixels: nobody sees it, and each is drawn once instead of four times.
    const int Large = 30;

    readonly SKTypeface written, brushed;
    readonly Dictionary<(bool Brushed, int Pixels, bool Slanted), SKFont> fonts = [];

    public Fonts(string folder)
    {
        SKGraphics.SetFontCacheLimit(MostBytes);
        written = Load("LXGWWenKai-Regular.ttf");
        brushed = Load("MaShanZheng.ttf");

        SKTypeface Load(string name)
        {
            var path = Path.Combine(folder, name);
            return SKTypeface.FromFile(path) ?? throw new FileNotFoundException($"There is no font {path}.");
        }
    }

    /// <summary>The size on the device: whole pixels, and never too small to read.</summary>
    public static int PixelsOf(float size, float scale) => (int)MathF.Round(Math.Max(size * scale, LeastPixels));

    public SKFont Get(bool isBrushed, int pixels, bool slanted = false)
    {
        var key = (isBrushed, pixels, slanted);
        lock (fonts)
        {
            if (fonts.TryGetValue(key, out var known)) return known;
            return fonts[key] = new SKFont(isBrushed ? brushed : written, pixels)
            {
                SkewX = slanted ? -0.2f : 0, Subpixel = pixels < Large, Hinting = SKFontHinting.Slight,
                Edging = SKFontEdging.Antialias,
            };
        }
    }

    public void Dispose()
    {
        foreach (var font in fonts.Values) font.Dispose();
        written.Dispose();
        brushed.Dispose();
    }
}
