using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Stage.Theme;

/// <summary>Colours that the interface needs beside the pigments of the <see cref="Palette"/>.</summary>
public static class Tones
{
    public static readonly SKColor
        OnInk = Palette.Paper,                      // words on a dark stroke
        OnCinnabar = new(0xFB, 0xF3, 0xE2),
        Slip = new(0xF6, 0xEE, 0xDD),               // a strip of fresh paper
        Veil = new(0xE9, 0xDF, 0xCB, 0xA8),
        TipGround = new(0x2B, 0x29, 0x26, 0xF7),
        TipText = new(0xED, 0xE3, 0xCF);
}
