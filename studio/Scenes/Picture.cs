using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>A picture painted on several transparent sheets, back to front, then laid on paper.</summary>
sealed class Picture(int seed, int width = 1920, int height = 1080)
{
    readonly List<SKBitmap> sheets = [];

    /// <summary>Light that is added after the night has fallen: lanterns, windows, fire.</summary>
    public List<(float X, float Y, float Radius, SKColor Color)> Lights { get; } = [];

    public (float X, float Y, float Radius)? Moon { get; set; }

    /// <summary>What the whole picture is steeped in, from top to bottom. White leaves the paper as it is.</summary>
    public (SKColor Top, SKColor Bottom) Air { get; set; } = (White, White);

    /// <summary>Above 1, thin ink grows darker, so that it still shows under a night sky.</summary>
    public float Contrast { get; set; } = 1;

    /// <summary>Paints the next sheet; tremble is how unsteady the hand is, in pixels.</summary>
    public void Paint(Action<Brush, SKBitmap> paint, float tremble = 1.6f)
    {
        using var drawn = NewSheet();
        using (var canvas = new SKCanvas(drawn)) paint(new Brush(canvas, seed * 31 + sheets.Count), drawn);
        sheets.Add(Settle(drawn, tremble, sheets.Count * 211));
    }

    public void Paint(Action<Brush> paint, float tremble = 1.6f) => Paint((brush, _) => paint(brush), tremble);

    /// <summary>Lays all sheets on rice paper, under the air and the lights of the place.</summary>
    public SKBitmap Finish()
    {
        var picture = NewSheet();
        using var canvas = new SKCanvas(picture);
        using (var contrast = SKColorFilter.CreateTable([.. Enumerable.Range(0, 256).Select(Darken)]))
        using (var darker = new SKPaint { ColorFilter = contrast })
        {
            canvas.SaveLayer(darker);
            canvas.Clear(Paper);
            foreach (var sheet in sheets)
            {
                canvas.DrawBitmap(sheet, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest));
                sheet.Dispose();
            }
            canvas.Restore();
        }
        using (var air = SKShader.CreateLinearGradient(new(0, 0), new(0, height), [Air.Top, Air.Bottom], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = air, BlendMode = SKBlendMode.Modulate })
            canvas.DrawPaint(paint);
        Shine(new Brush(canvas, seed));
        PaperGrain.Apply(picture);
        return picture;
    }

    byte Darken(int value) => (byte)Math.Min(255, MathF.Pow(value / 240f, Contrast) * 240);

    void Shine(Brush brush)
    {
        if (Moon is var (x, y, radius))
        {
            brush.Glow(x, y, radius * 6, radius * 6, new SKColor(0xE8, 0xEC, 0xE4).Thin(0.4f));
            using var disc = brush.Blot(x, y, radius, radius, 0.01f, 14);
            brush.Wash(disc, new SKColor(0xF8, 0xF2, 0xDE), 0.16f, 0.8f);
        }
        foreach (var light in Lights) brush.Glow(light.X, light.Y, light.Radius, light.Radius, light.Color, SKBlendMode.Screen);
    }

    /// <summary>
    /// The step that turns drawing into painting: every edge trembles a little, as a hand does,
    /// and the ink grows thinner and thicker as it dries.
    /// </summary>
    unsafe SKBitmap Settle(SKBitmap drawn, float tremble, int salt)
    {
        var settled = NewSheet();
        nint source = drawn.GetPixels(), target = settled.GetPixels();
        Parallel.For(0, height, y =>
        {
            byte* from = (byte*)source, to = (byte*)target + y * width * 4;
            for (int x = 0; x < width; x++, to += 4)
            {
                float aside = (Cloud.At(x * 1.7f + salt, y * 1.7f) - 0.5f) * 2 * tremble;
                float down = (Cloud.At(x * 1.7f, y * 1.7f + salt + 500) - 0.5f) * 2 * tremble;
                float atX = Math.Clamp(x + aside, 0, width - 1.01f), atY = Math.Clamp(y + down, 0, height - 1.01f);
                int left = (int)atX, top = (int)atY;
                float right = atX - left, bottom = atY - top;
                byte* upper = from + (top * width + left) * 4, lower = upper + width * 4;
                if ((*(uint*)upper | *(uint*)(upper + 4) | *(uint*)lower | *(uint*)(lower + 4)) == 0) continue;
                for (int c = 0; c < 4; c++)
                    to[c] = (byte)((upper[c] * (1 - right) + upper[c + 4] * right) * (1 - bottom)
                        + (lower[c] * (1 - right) + lower[c + 4] * right) * bottom + 0.5f);
                float dryness = (Cloud.At(x * 0.45f + 90, y * 0.45f + salt) - 0.5f) * 0.18f;
                for (int c = 0; c < 3; c++) // what is bare paper stays clean
                    to[c] = (byte)Math.Clamp(to[c] + (to[3] - to[c]) * dryness, 0, to[3]);
            }
        });
        return settled;
    }

    SKBitmap NewSheet() => new(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
}
