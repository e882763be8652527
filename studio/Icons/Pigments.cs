using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Icons;

/// <summary>The only colours an icon may use: stronger here than they look, since they multiply over shell white.</summary>
static class Pigments
{
    public static readonly IReadOnlyDictionary<string, SKColor> All = new Dictionary<string, SKColor>
    {
        ["ink"] = new(0xFF23211F), ["soot"] = new(0xFF57524B), ["grey"] = new(0xFF8C8578), ["mist"] = new(0xFFC9C2B2),
        ["white"] = new(0xFFE3D8C2), ["paper"] = new(0xFFE2CC9C), ["skin"] = new(0xFFE3BB94), ["ochre"] = new(0xFFC08A48),
        ["wood"] = new(0xFF94603A), ["gold"] = new(0xFFD2A03A), ["red"] = new(0xFFB4382A), ["rose"] = new(0xFFD98B76),
        ["azure"] = new(0xFF3B6D88), ["sky"] = new(0xFF93B7BF), ["jade"] = new(0xFF4C8870), ["leaf"] = new(0xFF8DA667),
        ["bare"] = SKColors.White, // for pictures that the game tints
        ["七品"] = Palette.Grades[0], ["六品"] = Palette.Grades[1], ["五品"] = Palette.Grades[2], ["四品"] = Palette.Grades[3],
        ["三品"] = Palette.Grades[4], ["二品"] = Palette.Grades[5], ["一品"] = Palette.Grades[6],
    };
}
