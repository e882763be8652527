namespace Canglan.Stage.Painting;

/// <summary>The pigments everything is painted with: five inks, three papers, six minerals, seven grades.</summary>
public static class Palette
{
    public static readonly SKColor
        BurntInk = new(0x1E, 0x1D, 0x1C),     // 焦墨
        ThickInk = new(0x3A, 0x37, 0x33),     // 浓墨
        HeavyInk = new(0x5E, 0x58, 0x50),     // 重墨
        PaleInk = new(0x8C, 0x84, 0x77),      // 淡墨
        ClearInk = new(0xC6, 0xBC, 0xA8),     // 清墨
        Paper = new(0xF1, 0xE8, 0xD5),        // 宣纸
        SizedPaper = new(0xE6, 0xDA, 0xC2),   // 熟宣
        OldPaper = new(0xD5, 0xC5, 0xA5),     // 旧纸
        Cinnabar = new(0xAE, 0x36, 0x25),     // 朱砂
        DeepCinnabar = new(0x7F, 0x24, 0x19), // 深朱
        Azurite = new(0x2C, 0x5C, 0x74),      // 石青
        Malachite = new(0x3E, 0x6A, 0x56),    // 石绿
        Ochre = new(0x96, 0x58, 0x2B),        // 赭石
        Gold = new(0xA8, 0x7F, 0x2E);         // 泥金

    /// <summary>From 七品 to 一品, as grades are numbered.</summary>
    public static readonly IReadOnlyList<SKColor> Grades =
    [
        new(0x6B, 0x64, 0x5A), new(0x3F, 0x6B, 0x45), new(0x1F, 0x6A, 0x70), new(0x2A, 0x4F, 0x8A),
        new(0x73, 0x40, 0x7F), new(0x99, 0x56, 0x0F), new(0xA8, 0x2A, 0x1C),
    ];

    public static SKColor Mix(SKColor a, SKColor b, float t) =>
        new(Mix(a.Red, b.Red, t), Mix(a.Green, b.Green, t), Mix(a.Blue, b.Blue, t), Mix(a.Alpha, b.Alpha, t));

    /// <summary>The same pigment with more water; 1 covers fully.</summary>
    public static SKColor Thin(this SKColor color, float strength) => color.WithAlpha((byte)(255 * Math.Clamp(strength, 0, 1)));

    static byte Mix(byte a, byte b, float t) => (byte)(a + (b - a) * t);
}
