/*
 * Lists the parts as a table in which each row ties a name and a content/ subfolder to the method
 * that is handed a path and fills it.
 */
namespace Canglan.Studio;

/// <summary>One thing that the studio makes, the folder of content/ it fills, and who fills it.</summary>
record Part(string Name, string Folder, Action<string> Make);

static class Parts
{
    /// <summary>
    /// Two rows, map and sketch, share pictures/map, so emptying that folder before making one
    /// would also remove the other's pictures.
    /// </summary>
    public static readonly Part[] All =
    [
        new("kit", "pictures/kit", Kit.Patches.Paint),
        new("scenes", "pictures/scenes", Scenes.Backgrounds.Paint),
        new("mazes", "pictures/mazes", Mazes.MazePictures.Paint),
        new("icons", "pictures/icons", Icons.IconBook.Paint),
        new("map", "pictures/map", Map.WorldMap.Paint),
        new("sketch", "pictures/map", Map.WorldMap.PaintSketch),
        new("ornaments", "pictures/ornaments", Map.OrnamentPainter.PaintDecorations),
        new("lights", "pictures/lights", Map.OrnamentPainter.PaintLights),
        new("portraits", "pictures/portraits", Portraits.Gallery.Paint),
        new("sound", "sound", Sound.Sounds.Make),
        new("window", "pictures/window", Window.ProgramIcon.Paint),
    ];
}
