/*
 * Lays a tinted square over the cells in view and, where a square is large enough, writes the
 * cell's region, way, kind, danger and name on it. The outer Draw works out which cells lie inside
 * the clip and hands each to the inner one, which fills the tint and leaves the words to Write.
 * Thus the work grows with the window and not with the land. The node is hidden at first; the
 * editor gives it the Map and shows it along with the brush.
 */
using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>What each cell is, written over it while the land is painted. From afar only its colour is left.</summary>
sealed class CllDetialUI : WorldNode
{
    /// The least side of a cell that has room for words.
    const float Readable = 104;

    static readonly TextStyle style = new(19, Tones.OnInk, 1.25f);

    static readonly Dictionary<string, SKColor> masks = new()
    {
        [CellData.Forest] = Palette.Malachite, [CellData.Mountain] = Palette.Ochre, [CellData.Blocked] = Palette.BurntInk,
        [CellData.Town] = Palette.Cinnabar, [CellData.Village] = Palette.Gold,
    };

    static readonly Dictionary<string, SKColor> areaColors = new()
    {
        ["A1"] = new(0, 0, 255), ["A2"] = new(0, 255, 255), ["A3"] = new(0, 255, 0), ["A4"] = new(255, 235, 4),
        ["A5"] = new(255, 0, 255), ["A6"] = new(255, 0, 0), ["A7"] = new(255, 0, 255),
    };

    public CllDetialUI()
    {
        (Order, Pivot, Position) = (1, new(0, 1), new(-WorldMap.xOffSet / 2, -WorldMap.xOffSet / 2));
        SetActive(false);
    }

    public MapData Map { get; set => Set(ref field, value); } = new();

    protected override SKSize SizeAt(float unit) =>
        new(Map.Width * WorldMap.xOffSet * unit, Map.Height * WorldMap.xOffSet * unit);

    protected override void Draw(Painter painter)
    {
        var side = Size.Width / Map.Width;
        var seen = painter.Canvas.DeviceClipBounds;
        var corner = painter.Device(default(SKPoint));
        // Device distances from the node's corner become columns and rows. CellAt divides by the
        // scale and by the side: at scale 2 and side 50, a distance of 330 falls into cell 3. The
        // clamp keeps a clip that reaches beyond the land on its outermost cells, so the map is
        // not asked for a cell outside.
        var (left, right) = (CellAt(seen.Left - corner.X, Map.Width), CellAt(seen.Right - corner.X, Map.Width));
        // Rows count from the top, but the map's y from the bottom, hence the turned index below:
        // at a height of 100, row 0 is y 99.
        var (top, bottom) = (CellAt(seen.Top - corner.Y, Map.Height), CellAt(seen.Bottom - corner.Y, Map.Height));
        for (var x = left; x <= right; x++)
            for (var row = top; row <= bottom; row++)
                Draw(painter, Map[x, Map.Height - 1 - row], SKRect.Create(x * side, row * side, side, side));

        int CellAt(float distance, int count) => Math.Clamp((int)(distance / painter.Scale / side), 0, count - 1);
    }

    static void Draw(Painter painter, CellData cell, SKRect place)
    {
        var mask = masks.GetValueOrDefault(cell.type, Palette.HeavyInk);
        // One unit is left free on each side, which draws the grid between neighbours. A kind
        // without a mask of its own gets heavy ink.
        painter.Fill(new(place.Left + 1, place.Top + 1, place.Right - 1, place.Bottom - 1), mask.WithAlpha(0xA0));
        if (place.Width < Readable) return;
        // These are the six values that Write reads. Whatever else it comes to write belongs in
        // here too.
        var words = (cell.areaName, cell.pathArea, cell.type, cell.typeStreath, cell.dangrous, cell.des);
        painter.Kept(words, place, (canvas, size) => Write(canvas, size.Width / painter.Scale, painter.Scale, cell));
    }

    static void Write(SKCanvas canvas, float width, float scale, CellData cell)
    {
        const float Margin = 5;
        using var paint = new SKPaint { IsAntialias = true };
        // A line is 19 × 1.25 = 23.75 high. Four of them below the margin of 5 end at 100, just
        // within the 104 of Readable; a fifth would need a larger limit.
        var line = style.Size * style.LineHeight;
        Put(cell.areaName, Margin, along: 0, areaColors.GetValueOrDefault(cell.areaName, SKColors.White));
        Put(cell.pathArea, Margin, along: 1, Tones.OnInk);
        Put($"{cell.type}{cell.typeStreath}", Margin + line, along: 0, Tones.OnInk);
        Put($"危险程度{cell.dangrous}", Margin + line * 2, along: 0, Tones.OnInk);
        Put(Localization.GetStr(cell.des), Margin + line * 3, along: 0, Tones.OnInk);

        // Top and margin are in layout units, while the canvas takes device pixels, so both are
        // multiplied by the scale. Region and way share the first line, set to its two ends by
        // along.
        void Put(string words, float top, float along, SKColor color)
        {
            if (words == "") return;
            paint.Color = color;
            var block = new TextBlock([new(words)], style, 1e6f, scale, Host.Current.Fonts);
            foreach (var (writing, at) in block.Place(width - 2 * Margin, along))
                canvas.DrawText(writing.Blob, at.X + Margin * scale, at.Y + top * scale, paint);
        }
    }
}
