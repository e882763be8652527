using System.Numerics;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>The painted world has no straight end: its outermost water and rock are lost in mist.</summary>
static class WorldEdge
{
    const float Widest = Land.Cell * 1.25f; // the middle of the second cell stays clear

    static readonly Vector3 Mist = new(0xEC, 0xE4, 0xD2);

    public static bool IsNear(float x, float y) => Inside(x, y) < Widest;

    /// <param name="scale">Pixels of the land for each painted one.</param>
    public static unsafe void Fade(SKBitmap picture, float left, float top, float scale = 1)
    {
        var pixel = (byte*)picture.GetPixels();
        for (int i = 0; i < picture.Width * picture.Height; i++, pixel += 4)
        {
            float x = left + (i % picture.Width + 0.5f) * scale, y = top + (i / picture.Width + 0.5f) * scale;
            float inside = Inside(x, y);
            if (inside > Widest) continue;
            float clouds = Math.Clamp((Cloud.At(x * 0.4f, y * 0.6f) - 0.2f) * 1.6f, 0.12f, 1);
            float depth = Widest * clouds, share = 1 - Curves.Step(0.1f * depth, depth, inside);
            var color = Vector3.Lerp(new(pixel[0], pixel[1], pixel[2]), Mist, share);
            (pixel[0], pixel[1], pixel[2]) = ((byte)color.X, (byte)color.Y, (byte)color.Z);
        }
    }

    static float Inside(float x, float y) =>
        MathF.Min(MathF.Min(x, Land.Width * Land.Cell - x), MathF.Min(y, Land.Height * Land.Cell - y));
}
