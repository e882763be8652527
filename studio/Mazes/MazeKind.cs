using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Mazes;

/// <summary>
/// What a maze is made of, seen from above. Each painter fills a stretch eight cells of 72 wide: the ground is eight high, the
/// tops of the walls four, a face one, whose upper third shows the top behind it, and a crest the lower part of one.
/// </summary>
record MazeKind(string Name, SKColor Earth, Action<Brush> Ground, SKColor Stone, Action<Brush> Top, Action<Brush> Face,
    Action<Brush> Crest)
{
    static readonly SKColor
        land = new(0xEC, 0xDE, 0xC2), planks = Mix(land, Ochre, 0.28f), timber = Mix(Ochre, Wood, 0.5f), straw = Mix(Ochre, Paper, 0.5f),
        slate = Mix(Paper, Mix(Ink, Azurite, 0.45f), 0.62f), grave = Mix(Paper, Mix(Ink, Malachite, 0.4f), 0.42f),
        dark = Mix(Wood, Paper, 0.15f), brown = Mix(Wood, Ochre, 0.35f);

    public static readonly MazeKind[] All =
    [
        new("courtyard",
            land, b => { Grounds.Stains(b, Ochre); Grounds.Slabs(b, 0.3f); Grounds.Grass(b, 40); },
            slate, b => Walls.Tiles(b, slate), b => Walls.Plaster(b, slate), b => Walls.Ridge(b, slate)),
        new("shrine",
            planks, b => { Grounds.Stains(b, Wood); Grounds.Planks(b); },
            dark, b => Walls.Beams(b, dark), Walls.Tablets, b => Walls.Ridge(b, dark)),
        new("cave",
            Mix(land, Ink, 0.04f), b => { Grounds.Stains(b, Wood); Grounds.Pebbles(b, 70, Ink); },
            Mix(Paper, Ink, 0.3f), b => Walls.Rocks(b, Azurite), b => Walls.Cliff(b, Azurite), b => Walls.Crags(b, Azurite)),
        new("mine",
            Mix(land, Wood, 0.2f), b => { Grounds.Stains(b, Wood); Grounds.Pebbles(b, 90, Wood); },
            Mix(Paper, Wood, 0.6f), b => Walls.Rocks(b, Wood), b => { Walls.Cliff(b, Wood); Walls.Props(b, timber); },
            b => Walls.Crags(b, Wood)),
        new("ruins",
            Mix(land, Malachite, 0.12f),
            b => { Grounds.Stains(b, Azurite); Grounds.Slabs(b, 0.4f); Grounds.Pebbles(b, 40, Ink); },
            slate, b => { Walls.Tiles(b, slate); Walls.Holes(b); }, b => Walls.Houses(b, slate), b => Walls.Ridge(b, slate)),
        new("tomb",
            Mix(land, Malachite, 0.2f), b => { Grounds.Stains(b, Ink); Grounds.Slabs(b, 0.5f); },
            grave, b => Walls.Blocks(b, grave), b => Walls.Bricks(b, grave), b => Walls.Ridge(b, grave)),
        new("doors",
            planks, b => { Grounds.Stains(b, Cinnabar); Grounds.Planks(b); },
            brown, b => Walls.Beams(b, brown), Walls.Doors, b => Walls.Ridge(b, brown)),
        new("camp",
            land, b => { Grounds.Stains(b, Ochre); Grounds.Grass(b, 70); Grounds.Pebbles(b, 30, Ink); },
            straw, b => Walls.Thatch(b, straw), b => Walls.Stakes(b, timber), b => Walls.Points(b, timber)),
    ];
}
