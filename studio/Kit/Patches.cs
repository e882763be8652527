using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Kit;

/// <summary>The strokes, washes and seals that the interface is made of.</summary>
static class Patches
{
    public static void Paint(string folder)
    {
        using var stroke = new SKBitmap(new SKImageInfo(900, 120, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(stroke);
        new Brush(canvas, 1).Broad(SKColors.White, 90, Load.Half, 0.9f, new SKPoint(10, 60), new SKPoint(450, 56), new SKPoint(880, 62));
        Pictures.Save(stroke, folder, "stroke1");
    }
}
