using Canglan.Stage.Painting;
using Canglan.Studio.Scenes;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;
using static Canglan.Studio.Mazes.Things;

namespace Canglan.Studio.Mazes;

/// <summary>
/// What a maze is made of, seen from above. The ground is painted on eight by eight cells of 72. Things stand alone, and where
/// there are no walls, they bar the way everywhere.
/// </summary>
record MazeKind(string Name, SKColor Earth, Action<Brush> Ground, Masonry? Built, params Action<Brush>[] Things)
{
    static readonly SKColor
        land = new(0xEC, 0xDE, 0xC2), planks = Mix(land, Ochre, 0.28f),
        slate = Mix(Paper, Mix(Ink, Azurite, 0.45f), 0.62f), grave = Mix(Paper, Mix(Ink, Malachite, 0.4f), 0.42f),
        dark = Mix(Wood, Paper, 0.15f), brown = Mix(Wood, Ochre, 0.35f);

    public static readonly MazeKind[] All =
    [
        new("courtyard",
            land, b => { Grounds.Stains(b, Ochre); Grounds.Slabs(b, 0.3f); Grounds.Grass(b, 40); },
            new(slate, b => Walls.Tiles(b, slate), b => Walls.Plaster(b, slate), b => Walls.Ridge(b, slate)),
            Small(0.33f, b => Backgrounds.Well(b, 0, 0, 104)), b => Crag(b)),
        new("shrine",
            planks, b => { Grounds.Stains(b, Wood); Grounds.Planks(b); },
            new(dark, b => Walls.Beams(b, dark), Walls.Tablets, b => Walls.Ridge(b, dark)),
            Small(0.55f, b => Backgrounds.Censer(b, 0, 0, 60)),
            Small(0.3f, b => { Backgrounds.Altar(b, 0, -122, 240); Backgrounds.Censer(b, 0, -132, 40); })),
        new("cave",
            Mix(land, Ink, 0.04f), b => { Grounds.Stains(b, Wood); Grounds.Pebbles(b, 70, Ink); },
            null, b => Crag(b)),
        new("mine",
            Mix(land, Wood, 0.2f), b => { Grounds.Stains(b, Wood); Grounds.Pebbles(b, 90, Wood); },
            null, b => Crag(b, isBrown: true), b => Crag(b, isBrown: true), Shored),
        new("ruins",
            Mix(land, Malachite, 0.12f),
            b => { Grounds.Stains(b, Azurite); Grounds.Slabs(b, 0.4f); Grounds.Pebbles(b, 40, Ink); },
            new(slate, b => Walls.Tiles(b, slate), b => Walls.Houses(b, slate), b => Walls.Ridge(b, slate)),
            Small(0.3f, b => Houses.House(b, 0, 0, 92, 118, 3))),
        new("tomb",
            Mix(land, Malachite, 0.2f), b => { Grounds.Stains(b, Ink); Grounds.Slabs(b, 0.5f); },
            new(grave, b => Walls.Blocks(b, grave), b => Walls.Bricks(b, grave), b => Walls.Ridge(b, grave)),
            Small(0.13f, b => Backgrounds.Guardian(b, 0, 0, 720, 1)), Small(0.3f, b => Backgrounds.Epitaph(b, 0, 0, 150, 270))),
        new("doors",
            planks, b => { Grounds.Stains(b, Cinnabar); Grounds.Planks(b); },
            new(brown, b => Walls.Beams(b, brown), Walls.Doors, b => Walls.Ridge(b, brown)),
            b => Gates.Closed(b, 0, 0, 48, 70, Cinnabar), b => Gates.Closed(b, 0, 0, 48, 70, Azurite)),
        new("camp",
            land, b => { Grounds.Stains(b, Ochre); Grounds.Grass(b, 70); Grounds.Pebbles(b, 30, Ink); },
            null, b => Tent(b, 96), b => Tent(b, 84), Stores, b => Tent(b, 100), Arms, b => Tent(b, 90), b => Tent(b, 96), Fire),
    ];
}

/// <summary>
/// Walls, on stretches eight cells wide: their tops are four cells high, a face one, whose upper third shows the top behind it,
/// and a crest the lower part of one.
/// </summary>
record Masonry(SKColor Stone, Action<Brush> Top, Action<Brush> Face, Action<Brush> Crest);
