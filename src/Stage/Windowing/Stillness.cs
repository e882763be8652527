using System.Numerics;
using System.Runtime.InteropServices;

namespace Canglan.Stage.Windowing;

/// <summary>
/// Spares the processor: once the picture has stood still for a second, only some frames are drawn, until one differs or the
/// player does something.
/// </summary>
sealed class Stillness
{
    /// <summary>Of so many frames one is drawn then.</summary>
    public const int Pause = 4;

    const int Patience = 60, RowsApart = 8;

    int same, frames;
    uint last;

    public void End() => same = 0;

    /// <summary>Whether the next frame needs no drawing.</summary>
    public bool Skips() => same >= Patience && ++frames % Pause != 0;

    /// <summary>Compares the picture with the one before. What a graphics card draws counts as moving: it costs little.</summary>
    public void Watch(SKSurface picture)
    {
        using var pixels = picture.PeekPixels();
        if (pixels == null) return;
        var all = pixels.GetPixelSpan();
        var sum = 0u;
        for (var y = 0; y < pixels.Height; y += RowsApart)
            foreach (var pair in MemoryMarshal.Cast<byte, ulong>(all.Slice(y * pixels.RowBytes, pixels.Info.RowBytes)))
                sum = BitOperations.Crc32C(sum, pair);

        (same, last) = (sum == last ? same + 1 : 0, sum);
    }
}
