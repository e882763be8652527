/*
 * Paints the title picture from back to front, sun and mountains, then cranes, then the pine, and
 * returns it.
 */
using Canglan.Stage.Painting;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// The first picture that a player sees.
static partial class Backgrounds
{
    /// <summary>Broad enough for the widest window; a narrower one shows its middle.</summary>
    static Picture Title()
    {
        // The picture and the right end of the mist follow this width. The other positions are
        // plain numbers, so they must be moved by hand if it changes.
        const int Width = 2520;
        var picture = new Picture(181, Width);
        picture.Paint((b, sheet) =>
        {
            Sun(b, 1430, 380, 200, 0.85f);
            Mountains.Range(b, 850, 190, 220, Azurite.Thin(0.3f), 182);
            Mountains.Massif(sheet, new(2390, 700, 1110, 200, 0.75f, 0.4f, Azurite, 186), 2);
            Mountains.Massif(sheet, new(1720, 560, 1080, 210, 0.75f, 0.7f, Azurite, 184), 3);
            Mountains.Mist(b, 960, 130, 0.8f, right: Width + 100);
        });
        picture.Paint(b =>
        {
            Props.Crane(b, 1390, 420, 2.3f, left: true);
            Props.Crane(b, 1630, 220, 1.2f, left: true);
        });
        picture.Paint(b => Plants.Pine(b, 2130, 1120, 1050, -0.2f));
        return picture;
    }
}
