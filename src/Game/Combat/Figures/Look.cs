using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// <summary>What a fighter wears, in the colours of the portrait, so that one knows the person again.</summary>
public sealed record Look(bool Woman, SKColor Robe, SKColor Inner, SKColor Sash, SKColor Trim)
{
    public SKColor Hair { get; init; } = Ink;

    /// <summary>From the robe's colour alone: linen below, a sash that stands out against it.</summary>
    public static Look Of(bool woman, SKColor robe)
    {
        bool red = robe.Red > robe.Green * 1.5f;
        return new(woman, robe, Mix(Paper, White, 0.4f), red ? Mix(Ochre, Ink, 0.25f) : Cinnabar,
            Mix(red ? Ochre : robe, Paper, 0.3f));
    }
}
