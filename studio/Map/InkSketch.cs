using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>
/// What travellers tell of land that nobody here has seen: its coasts and rivers as lines, its mountains as washes. The brighter a
/// pixel, the more ink lies there.
/// </summary>
sealed class InkSketch(Terrain terrain, Scenery scenery)
{
    const float Blank = 238, Darkest = 50;

    /// How far from the bank each line runs, how broad it is, and how strong.
    static readonly (float Out, float Breadth, float Ink)[] lines =
        [(0, 3.4f, 1), (-19, 2.4f, 0.6f), (-42, 2.2f, 0.4f), (-70, 2, 0.25f)];

    public SKBitmap Paint(float scale)
    {
        var size = new SKSizeI((int)(Land.Width * Land.Cell * scale), (int)(Land.Height * Land.Cell * scale));
        var picture = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using (var canvas = new SKCanvas(picture)) PaintMountains(canvas, scale);
        Parallel.For(0, size.Height, y => TurnIntoInk(picture, y, scale));
        return picture;
    }

    void PaintMountains(SKCanvas canvas, float scale)
    {
        canvas.Clear(SKColors.White);
        canvas.Scale(scale);
        foreach (var item in scenery.Items)
        {
            var brush = new Brush(canvas, item.Seed);
            if (item.Thing == Thing.Peak) Mountains.Peak(brush, item.X, item.Y, item.Size, snow: 0, desert: 0);
            else if (item.Thing == Thing.Hill) Mountains.Hill(brush, item.X, item.Y, item.Size, snow: 0, desert: 0);
        }
    }

    unsafe void TurnIntoInk(SKBitmap picture, int row, float scale)
    {
        var pixel = (byte*)picture.GetPixels() + row * picture.RowBytes;
        for (int column = 0; column < picture.Width; column++, pixel += 4)
        {
            float light = 0.3f * pixel[0] + 0.59f * pixel[1] + 0.11f * pixel[2];
            float wash = Math.Clamp((Blank - light) / (Blank - Darkest), 0, 1);
            float ink = MathF.Max(wash, Coast((column + 0.5f) / scale, (row + 0.5f) / scale));
            pixel[0] = pixel[1] = pixel[2] = (byte)(255 * ink);
        }
    }

    /// The hand presses now more, now less, and leaves out the lines for which a river has no room.
    float Coast(float x, float y)
    {
        float shore = terrain.Shore(x, y), pressure = 0.35f + 0.9f * Noise.Fractal(x / 120, y / 120, 61, 2);
        if (shore > 10 || shore < -90) return 0;
        float open = Math.Clamp(new SKPoint(terrain.Shore(x + 4, y) - shore, terrain.Shore(x, y + 4) - shore).Length - 2, 0, 1);
        return Math.Clamp(pressure * lines.Max(line => line.Ink * (line.Out == 0 ? 1 : open)
            * Math.Clamp(1.5f - MathF.Abs(shore - line.Out) / line.Breadth, 0, 1)), 0, 1);
    }
}
