/*
 * Describes one person as a name, a face and optional choices, so that the tables need to state
 * just what differs from the defaults. Tan, Grey and Receding start from Face when the record is
 * built; initialisers, with-expressions and PersonReader overwrite them afterwards. Dyes supplies
 * the named colours for both the code tables and the text ones.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>Everything the painter must know about one person.</summary>
sealed record Person(string Name, Features Face)
{
    public Mood Mood { get; init; }
    public Pose Pose { get; init; } = Pose.Upright;
    public float Build { get; init; }
    public float Tan { get; init; } = Face.Woman ? 0.05f : 0.3f;
    public Mark Mark { get; init; }

    public HairStyle Hair { get; init; }
    public Parting Parting { get; init; }
    public Fringe Fringe { get; init; }
    public bool Wisps { get; init; }
    /// <summary>
    /// Rises from 0 at 42 to 1 at 70; 49 gives 7 / 28 = 0.25. It is stored at construction, so a
    /// with-expression that changes Face keeps the old value.
    /// </summary>
    public float Grey { get; init; } = Math.Clamp((Face.Age - 42) / 28f, 0, 1);
    /// <summary>
    /// For men it rises from 0 at 40 to 1 at 65; 45 gives 5 / 25 = 0.2.
    /// </summary>
    public float Receding { get; init; } = Face.Woman ? 0 : Math.Clamp((Face.Age - 40) / 25f, 0, 1);
    public BeardStyle Beard { get; init; }
    public Wear Wear { get; init; }

    public RobeCut Cut { get; init; }
    public SKColor Cloth { get; init; } = Dyes.Sky;
    public SKColor Trim { get; init; } = Dyes.Night;
    public SKColor Sash { get; init; } = Palette.Cinnabar;
    public SKColor? Cap { get; init; }
    public bool Patterned { get; init; }
    public Over[] Over { get; init; } = [];
    public Carried Carried { get; init; }

    /// <summary>The colour of what is on the head; as the sash, unless it has its own.</summary>
    public SKColor Accent => Cap ?? Sash;
}

/// <summary>Cloth as it looks after some washes.</summary>
static class Dyes
{
    /// <summary>
    /// PersonReader.Color finds these by field name, so renaming one breaks the text tables that
    /// use it.
    /// </summary>
    public static readonly SKColor
        Soot = new(0x34, 0x31, 0x33), Night = new(0x42, 0x3F, 0x41), Slate = new(0x55, 0x5C, 0x60), Grey = new(0x8C, 0x87, 0x80),
            Snow = new(0xDA, 0xD6, 0xCC),
        Hemp = new(0xBC, 0xAC, 0x90), Straw = new(0xC2, 0xA0, 0x70), Rust = new(0xA8, 0x66, 0x46), Brick = new(0xA4, 0x54, 0x4A),
        Wine = new(0x74, 0x3C, 0x42), Plum = new(0x86, 0x64, 0x78), Lilac = new(0xA4, 0x96, 0xB0), Rose = new(0xCC, 0x94, 0x88),
        Peach = new(0xDC, 0xB0, 0x94), Moss = new(0x7E, 0x88, 0x64), Pine = new(0x4C, 0x66, 0x58), Jade = new(0x7E, 0xA0, 0x8E),
        Teal = new(0x48, 0x76, 0x7C), Sky = new(0x74, 0x96, 0xA6), Indigo = new(0x44, 0x5A, 0x7C),
            Mustard = new(0xB8, 0x92, 0x48),
        Gold = new(0xC2, 0x9A, 0x4A), Silver = new(0x9E, 0x9C, 0x98);
}
