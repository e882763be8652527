using System.Numerics;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>
/// Turns a day picture into the same place by moonlight: blue paper, ink as dark as before, lamps that warm what is near.
/// </summary>
static class Night
{
    static readonly SKColor Lamp = new(0xFF, 0xC0, 0x70), Window = new(0xFF, 0xE2, 0xA0);
    static readonly Vector3 Deep = new(9, 13, 27), Moonlit = new(98, 121, 158);

    /// <param name="spread">Widens the lights where they would be dust, as in an overview.</param>
    public static void Fall(SKBitmap picture, Lamps lamps, float spread = 1)
    {
        using var day = picture.Copy();
        Darken(picture);
        if (lamps.Lit.Count == 0) return;
        using var canvas = new SKCanvas(picture);
        var brush = new Brush(canvas, 1);
        Warm(brush, day, lamps, spread);
        foreach (var (place, size) in lamps.Lit)
        {
            float glow = (5 + size * 2.6f) * spread;
            brush.Glow(place.X, place.Y, glow, glow, Lamp.Thin(0.62f), SKBlendMode.Screen);
            brush.Glow(place.X, place.Y, size * 1.5f * spread, size * 1.7f * spread, Window.Thin(0.95f), SKBlendMode.Screen);
        }
    }

    /// Brightness decides how much moon a place gets; a part of its own colour stays, so that woods, water and sand keep apart.
    static unsafe void Darken(SKBitmap picture)
    {
        var pixel = (byte*)picture.GetPixels();
        for (int i = picture.Width * picture.Height; i > 0; i--, pixel += 4)
        {
            var color = new Vector3(pixel[0], pixel[1], pixel[2]);
            float light = Vector3.Dot(color, new(0.3f, 0.55f, 0.15f));
            float moon = MathF.Pow(light / 235, 1.7f);
            var night = Vector3.Lerp(Deep, Moonlit, moon) + (color - new Vector3(light)) * 0.42f;
            night = Vector3.Clamp(night, Vector3.Zero, new(255));
            (pixel[0], pixel[1], pixel[2]) = ((byte)night.X, (byte)night.Y, (byte)night.Z);
        }
    }

    /// Around every lamp the day's picture shows through, in the colour of its flame.
    static void Warm(Brush brush, SKBitmap day, Lamps lamps, float spread)
    {
        using var over = new SKPaint();
        brush.Canvas.SaveLayer(over);
        foreach (var (place, size) in lamps.Lit)
        {
            float reach = (26 + size * 7) * spread;
            brush.Glow(place.X, place.Y + reach * 0.15f, reach * 1.2f, reach * 0.85f, SKColors.White.WithAlpha(70));
        }
        using var flame = SKColorFilter.CreateBlendMode(new(0xFF, 0xBE, 0x78), SKBlendMode.Modulate);
        using var inside = new SKPaint { BlendMode = SKBlendMode.SrcIn, ColorFilter = flame };
        brush.Canvas.DrawBitmap(day, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), inside);
        brush.Canvas.Restore();
    }
}
