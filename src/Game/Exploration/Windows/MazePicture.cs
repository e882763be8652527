namespace Canglan.Game.Exploration;

/// <summary>
/// How the picture is divided from which a maze is laid: the ground, below it the tops of the walls, then the faces that they
/// turn towards us, and what rises along their far edges. Each part repeats without a seam.
/// </summary>
public static class MazePicture
{
    /// <summary>Painted pixels for each cell: sharp up to a desktop scale of 167 %.</summary>
    public const int Cell = 120;

    /// <summary>Cells across all parts, and down each.</summary>
    public const int Columns = 8, GroundRows = 8, TopRows = 4, FaceRows = 2, CrestRows = 1;

    /// <summary>The first row of each part.</summary>
    public const int Tops = GroundRows, Faces = Tops + TopRows, Crests = Faces + FaceRows, Rows = Crests + CrestRows;
}
