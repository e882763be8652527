namespace Canglan.Stage.Painting;

/// <summary>The palette as it dries in large pictures, paler than on a button, with wood and skin beside it.</summary>
public static class Pigments
{
    public static readonly SKColor
        Paper = Palette.Paper, Ink = new(0x22, 0x20, 0x20), White = SKColors.White,
        Cinnabar = new(0xB4, 0x3C, 0x2A), Azurite = new(0x3C, 0x62, 0x74), Malachite = new(0x58, 0x80, 0x70),
        Ochre = new(0xB0, 0x82, 0x4E), Gold = new(0xC8, 0xA0, 0x50), Wood = new(0x5E, 0x42, 0x32), Skin = new(0xEA, 0xCF, 0xB0);

    public static SKColor Mix(SKColor a, SKColor b, float t) => Palette.Mix(a, b, t);
}
