using System.Collections.Frozen;

namespace Canglan.Stage.Theme;

/// <summary>Colours beside the pigments of the <see cref="Palette"/>, and what colours become at night.</summary>
public static class Tones
{
    public static readonly SKColor
        OnInk = Palette.Paper,                      // words on a dark stroke
        OnCinnabar = new(0xFB, 0xF3, 0xE2),
        Slip = new(0xF6, 0xEE, 0xDD),               // a strip of fresh paper
        Silk = new(0x8F, 0xA0, 0x9A),
        Mist = new(0xF1, 0xE8, 0xD5, 0xF7),
        Veil = new(0xE9, 0xDF, 0xCB, 0xA8),
        Shade = new(0x2A, 0x1D, 0x14),              // shadows of paper and wood
        Bonus = new(0x37, 0x67, 0xA4),
        TipGround = new(0x2B, 0x29, 0x26, 0xF7),    // tooltips are dark, and their words light
        TipText = new(0xED, 0xE3, 0xCF);

    /// <summary>Over the dark map ink and paper change places; all other colours stay.</summary>
    static readonly FrozenDictionary<SKColor, SKColor> Night = new Dictionary<SKColor, SKColor>
    {
        [Palette.BurntInk] = new(0xF3, 0xEA, 0xD8),
        [Palette.ThickInk] = new(0xE0, 0xD4, 0xBC),
        [Palette.HeavyInk] = new(0xBF, 0xB4, 0x9E),
        [Palette.PaleInk] = new(0x8C, 0x8F, 0x92),
        [Palette.Paper] = new(0x22, 0x31, 0x40),
        [Palette.OldPaper] = new(0x3D, 0x50, 0x64),
        [Palette.Malachite] = new(0x9C, 0xC4, 0xA4),
        [Mist] = new(0x26, 0x37, 0x4A, 0xF4),
        [Slip] = new(0x2C, 0x3E, 0x50),
        [Veil] = new(0x10, 0x18, 0x22, 0x9C),
        [Palette.Grades[0]] = new(0xC2, 0xB9, 0xA8),
        [Palette.Grades[1]] = new(0xA9, 0xCB, 0xA4),
        [Palette.Grades[2]] = new(0x8F, 0xC9, 0xCC),
        [Palette.Grades[3]] = new(0x9F, 0xBD, 0xE6),
        [Palette.Grades[4]] = new(0xCF, 0xA9, 0xD8),
        [Palette.Grades[5]] = new(0xE6, 0xB6, 0x73),
        [Palette.Grades[6]] = new(0xE7, 0x9A, 0x86),
    }.ToFrozenDictionary();

    /// <summary>Texts are written with plain colours; on paper they become pigments.</summary>
    static readonly FrozenDictionary<SKColor, SKColor> Written = new Dictionary<string, SKColor>
    {
        [TextColor.Blue] = Palette.Azurite,
        [TextColor.Slate] = Palette.Azurite,
        [TextColor.DeepBlue] = Palette.Azurite,
        [TextColor.Green] = Palette.Malachite,
        [TextColor.Red] = Palette.Cinnabar,
        [TextColor.BrightRed] = Palette.Cinnabar,
        [TextColor.Crimson] = Palette.Cinnabar,
        [TextColor.Grey] = Palette.PaleInk,
        [TextColor.PaleGrey] = Palette.PaleInk,
        [TextColor.Amber] = Palette.Gold,
        [TextColor.Gold] = Palette.Gold,
        [TextColor.LightGreen] = Palette.Malachite,
        [TextColor.SkyBlue] = Palette.Azurite,
        [TextColor.Tan] = Palette.Ochre,
        [TextColor.Pink] = Palette.Grades[4],
        [TextColor.Sand] = Palette.Gold,
        [TextColor.Orange] = Palette.Ochre,
        [TextColor.DarkOrange] = Palette.Ochre,
        [TextColor.Copper] = Palette.Ochre,
    }.ToFrozenDictionary(pair => SKColor.Parse(pair.Key), pair => pair.Value);

    public static SKColor OnPaper(SKColor written) => Written.GetValueOrDefault(written, written);

    public static SKColor AtNight(SKColor color) => Night.GetValueOrDefault(color, color);
}
