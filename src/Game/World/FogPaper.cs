using System.Runtime.CompilerServices;

namespace Canglan.Game.World;

/// <summary>
/// The blank paper of unknown ground, with long pale clouds. It is made when it is first needed and then repeats.
/// </summary>
sealed class FogPaper
{
    public const int Width = 2048, Height = 1024;

    static readonly Lazy<FogPaper>
        day = new(() => new(new(0xFB, 0xF7, 0xF0), new(0xBC, 0xAE, 0x94, 0x78))),
        night = new(() => new(new(0x42, 0x57, 0x7C), new(0x16, 0x20, 0x34, 0xA0)));

    readonly uint[] pixels = new uint[Width * Height];

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // it runs once, while the player waits for the map
    unsafe FogPaper(SKColor tint, SKColor shade)
    {
        fixed (uint* first = pixels)
        {
            var info = new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque);
            using var sheet = SKSurface.Create(info, (nint)first, info.RowBytes);
            using var paper = new SKPaint { Shader = RicePaper.Shader() };
            sheet.Canvas.DrawPaint(paper);
        }
        for (var i = 0; i < pixels.Length; i++)
        {
            var cloud = (int)(shade.Alpha * Cloud.At(i % Width / 2, i / Width)); // clouds are wider than high
            pixels[i] = 0xFF000000
                | Tone(pixels[i] >> 16, tint.Red, shade.Red, cloud) << 16
                | Tone(pixels[i] >> 8, tint.Green, shade.Green, cloud) << 8
                | Tone(pixels[i], tint.Blue, shade.Blue, cloud);
        }

        static uint Tone(uint paper, int tint, int shade, int cloud) =>
            (uint)(((int)(paper & 255) * tint * (255 - cloud) / 255 + shade * cloud) / 255);
    }

    public static FogPaper Day => day.Value;
    public static FogPaper Night => night.Value;

    /// <summary>The paper in rows of this many pixels; it repeats in both directions.</summary>
    public ReadOnlySpan<uint> Row(int y) => pixels.AsSpan((y & Height - 1) * Width, Width);
}
