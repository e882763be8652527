namespace Canglan.Game.Exploration;

/// <summary>
/// How the picture is divided from which a maze is laid: the ground, below it things that stand on single cells, then the tops of
/// the walls, the faces that they turn towards us, and what rises along their far edges. All but the things repeat without a seam.
/// Where nobody has built walls, the picture ends after the things, and they alone bar the way.
/// </summary>
public static class MazePicture
{
    /// <summary>Painted pixels for each cell: sharp up to a desktop scale of 167 %.</summary>
    public const int Cell = 120;

    /// <summary>Cells across all parts, and down each.</summary>
    public const int Columns = 8, GroundRows = 8, ThingRows = 4, TopRows = 4, FaceRows = 2, CrestRows = 1;

    /// <summary>The first row of each part. Ground and tops go on for one more, lest what follows shows in their seams.</summary>
    public const int Things = GroundRows + 1, Tops = Things + ThingRows, Faces = Tops + TopRows + 1, Crests = Faces + FaceRows,
        Rows = Crests + CrestRows;

    /// <summary>A thing is painted two cells wide and high. It stands in the middle of the lower edge.</summary>
    public const int ThingSide = 2, ThingsInARow = Columns / ThingSide, ThingCount = ThingsInARow * ThingRows / ThingSide;
}
