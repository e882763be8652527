/*
 * Show builds the columns, Target opens one of them, and both layout and painting work from those
 * columns and the target. Show leaves the old target standing, so Target has to follow it, with an
 * index below the length that Show was given. Draw joins each cell with all cells of the next
 * column, from edge to edge.
 */
namespace Canglan.Game.Exploration;

/// <summary>The columns of an adventure from left to right, and the footprints between them. In a narrow window it follows the player.</summary>
public sealed class AdventureWay : Panel
{
    const float Middle = 500, Margin = 250, Closest = 190, Widest = 284, FootStep = 14;

    readonly List<AdventureComlum> columns = [];
    int target;

    public AdventureWay() => Fill();

    public IReadOnlyList<AdventureComlum> Columns => columns;

    /// <summary>Lays a new way. Its first and its last column are a single fight.</summary>
    public void Show(int length)
    {
        Clear();
        columns.Clear();
        columns.AddRange(Enumerable.Range(0, length).Select(i => new AdventureComlum(isSingle: i == 0 || i == length - 1, i)));
        this.With([.. columns]);
    }

    public void Target(int column)
    {
        target = column;
        columns[column].OnTarget();
        InvalidateLayout();
    }

    protected override void ArrangeContent(SKSize size)
    {
        var gap = columns.Count < 2 ? 0 : Math.Clamp((size.Width - 2 * Margin) / (columns.Count - 1), Closest, Widest);
        var length = gap * (columns.Count - 1);
        var start = (size.Width - length) / 2;
        // Too narrow to centre the whole way, so the target goes to the middle, as far as the
        // margins at both ends allow. With 8 columns in a width of 1600, gap is 190 and length
        // 1330: start is 250 for target 0, 230 for target 3 and 20 for target 7, which puts the
        // last column at 1350.
        if (start < Margin) start = Math.Clamp(size.Width / 2 - gap * target, size.Width - Margin - length, Margin);
        for (var i = 0; i < columns.Count; i++)
        {
            var wanted = columns[i].Measure(size);
            columns[i].Arrange(SKRect.Create(start + gap * i - wanted.Width / 2, Middle - wanted.Height / 2, wanted.Width, wanted.Height));
        }
    }

    protected override void Draw(Painter painter)
    {
        var corner = painter.Device(default(SKPoint));
        painter.Kept((this, target, columns.FirstOrDefault()), SKRect.Create(Size), (canvas, _) =>
        {
            canvas.Translate(-corner.X, -corner.Y);
            for (var i = 1; i < columns.Count; i++)
                foreach (var from in columns[i - 1].Children.Cast<Control>())
                    foreach (var to in columns[i].Children.Cast<Control>())
                        DrawWay(canvas, painter.Scale, End(from, 1), End(to, -1), i <= target ? Palette.ThickInk : Palette.PaleInk);
        });
    }

    static SKPoint End(Control cell, int side)
    {
        var place = cell.ScreenBounds();
        return new(place.MidX + side * AdventureCell.Side * 0.5f, place.MidY);
    }

    static void DrawWay(SKCanvas canvas, float scale, SKPoint from, SKPoint to, SKColor color)
    {
        // Seeded from the two ends, so the same way gets the same scatter of dots at each
        // painting.
        var (half, dice) = ((to.X - from.X) / 2, new Dice((int)(from.Y + to.Y * 3 + from.X)));
        using var ink = new SKPaint { Color = color, IsAntialias = true };
        // Steps are about 14 units of the way across plus the way up or down: 108 across and 232
        // down give 25 dots.
        for (var t = 0f; t <= 1; t += FootStep / (Math.Abs(to.X - from.X) + Math.Abs(to.Y - from.Y)))
        {
            var at = new SKPoint(from.X + 2 * half * t, from.Y + (to.Y - from.Y) * Ease.InOut(t) + dice.Around(0.8f));
            canvas.DrawCircle(at.X * scale, at.Y * scale, dice.Range(2, 3.1f) * scale, ink);
        }
    }
}
