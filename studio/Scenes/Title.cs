using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>
/// The title picture, broad enough for the widest window; a narrower one shows its middle. It also comes in sheets:
/// "title-far" and "title-cranes" are centred, "title-pine" stands at the window's right edge, "mist" drifts between them.
/// </summary>
static class Title
{
    const int Width = 2520, Usual = 1920, PineWidth = 760;

    public static void Paint(string folder)
    {
        var picture = new Picture(181, Width);
        picture.Paint(0, (b, sheet) =>
        {
            Backgrounds.Sun(b, 1430, 380, 200, 0.85f);
            Mountains.Range(b, 850, 190, 220, Azurite.Thin(0.3f), 182);
            Mountains.Massif(sheet, new(2390, 700, 1110, 200, 0.75f, 0.4f, Azurite, 186), 2);
            Mountains.Massif(sheet, new(1720, 560, 1080, 210, 0.75f, 0.7f, Azurite, 184), 3);
            Mountains.Mist(b, 960, 130, 0.8f, right: Width + 100);
        });
        picture.Paint(0.5f, b =>
        {
            Props.Crane(b, 1390, 420, 2.3f, left: true);
            Props.Crane(b, 1630, 220, 1.2f, left: true);
        });
        picture.Paint(0.9f, b => Plants.Pine(b, 2130, 1120, 1050, -0.2f));

        Save(picture.Finish(), "title");
        Save(picture.Part(0, 0.2f), "title-far");
        Save(picture.Part(0.2f, 0.7f), "title-cranes");
        using (var near = picture.Part(0.7f, 1))
        {
            int edge = (Width + Usual) / 2;
            var pine = new SKBitmap();
            near.ExtractSubset(pine, new SKRectI(edge - PineWidth, 0, edge, near.Height));
            Save(pine, "title-pine");
        }
        Save(Mountains.Drift(), "mist");

        void Save(SKBitmap sheet, string name)
        {
            Pictures.Save(sheet, folder, name);
            sheet.Dispose();
        }
    }
}
