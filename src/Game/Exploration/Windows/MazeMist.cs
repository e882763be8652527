/*
 * Paints a blurred, paled copy of the backdrop as mist in two passes: Draw lays it beneath the
 * panel's children, DrawOver lays a ring of it above their edges. Both passes share one painting
 * routine and differ by isOver, which adds a hole in the middle and is part of the key under which
 * the picture is kept. Cut shapes the outer edge and the hole from a soft box and random clouds.
 */
namespace Canglan.Game.Exploration;

/// <summary>The place around a maze, lost in mist. It drifts over the edges of what it holds, too.</summary>
public sealed class MazeMist(Backdrop land) : Panel
{
    /// How far it reaches out of its own rectangle, and into it over what it holds.
    const float Outwards = 230, Inwards = 76;

    static readonly SKColor pale = Palette.Mix(Palette.Paper, Palette.Azurite, 0.05f).Thin(0.92f);

    protected override void Draw(Painter painter) => Draw(painter, isOver: false);

    protected override void DrawOver(Painter painter)
    {
        painter.Canvas.Save();
        // The hole in the upper mist begins 48 units inside the edge and this clip 76 inside,
        // which leaves 28 units for the hole's cloudy rim to fade out.
        painter.Canvas.ClipRect(painter.Device(Around(-Inwards, -Inwards)), SKClipOperation.Difference);
        Draw(painter, isOver: true);
        painter.Canvas.Restore();
    }

    void Draw(Painter painter, bool isOver)
    {
        if (land.Picture.Picture is not { } picture) return;
        painter.Kept((typeof(MazeMist), land.Picture, isOver), Around(Outwards, Outwards), (canvas, size) =>
        {
            canvas.Scale(painter.Scale);
            var place = SKRect.Create(size.Width / painter.Scale, size.Height / painter.Scale);
            // Shrinking the backdrop to 8 by 5 pixels and stretching it again with a smooth filter
            // is what blurs it.
            using var blurred = KeptPictures.Paint(new(8, 5), (small, room) => small.DrawResized(picture, SKRect.Create(room)));
            canvas.DrawImage(blurred, place, new SKSamplingOptions(SKCubicResampler.Mitchell));
            var brush = new Brush(canvas, 1);
            using (var whole = BoxOf(place)) brush.Wash(whole, pale, 0.6f);
            Cut(brush, Around(110, 110), SKBlendMode.DstIn, soft: 45);
            if (isOver) Cut(brush, Around(-48, -48), SKBlendMode.DstOut, soft: 11);
        });
    }

    /// <summary>Keeps only what lies in a rectangle with cloudy edges, or only the rest.</summary>
    static void Cut(Brush brush, SKRect place, SKBlendMode blend, float soft)
    {
        const float Long = 90, Thick = 16;
        // Callers measure from the panel's corner, but the kept picture starts Outwards further up
        // and left, so the box must move by that much.
        place.Offset(Outwards, Outwards);
        using var layer = new SKPaint { BlendMode = blend };
        // Box and clouds gather in a layer that is blended once, on Restore. Drawn singly with
        // DstIn, each shape would erase what the others had kept.
        brush.Canvas.SaveLayer(layer);
        using (var box = BoxOf(place)) brush.Fill(box, SKColors.Black, soft);
        for (var i = 0; i < 10; i++)
        {
            foreach (var y in new[] { place.Top, place.Bottom }) Cloud(brush.Dice.Range(place.Left, place.Right), y, Long, Thick);
            foreach (var x in new[] { place.Left, place.Right }) Cloud(x, brush.Dice.Range(place.Top, place.Bottom), Thick, Long);
        }
        brush.Canvas.Restore();

        void Cloud(float x, float y, float across, float down)
        {
            using var cloud = brush.Blot(x, y, across, down);
            brush.Fill(cloud, SKColors.Black, soft);
        }
    }

    static SKPath BoxOf(SKRect place) => Curves.Box(place.Left, place.Top, place.Right, place.Bottom);
}
