/*
 * Draws the connecting lines behind a bracket from the positions of its cells, as thin filled
 * rectangles. For each group it asks the bracket for the next cell; groups of round 1 send out one
 * common line, later ones a line from each cell. A line is red where the player has reached the
 * next cell, and in later rounds only the player's own.
 */
namespace Canglan.Game.Factions;

/// <summary>The lines from each match of the bracket to the next one. The player's own way is red.</summary>
sealed class DaHuiWays : Control
{
    const float Thickness = 4, FromFace = 8, FromGroup = 104;

    public DaHuiWays() => Fill();

    public DaHuiBracket? Bracket { get; set; }

    protected override void Draw(Painter painter)
    {
        if (Bracket is not { } bracket) return;
        foreach (var group in bracket.Layout.groups)
        {
            // The first cell stands for the whole group, whose lines all end at the same target.
            var next = bracket.TargetOf(group.cell[0]);
            var color = next.c?.IsPlayer == true ? Palette.Cinnabar : Palette.HeavyInk;
            // In later rounds the order puts empty cells first, then others, then the player, so
            // that the red line is painted over the shared stretch.
            if (group.round == 1) DrawFromGroup(painter, group, next, color);
            else
                foreach (var cell in group.cell.OrderBy(cell => cell.c?.IsPlayer))
                    DrawFrom(painter, cell, next, cell.c?.IsPlayer == true ? color : Palette.HeavyInk);
        }
    }

    static void DrawFromGroup(Painter painter, DaHuiGroup group, DaHui_Cell next, SKColor color)
    {
        var middle = group.cell.Average(cell => cell.x);
        // With the middle at 200 and the next cell at 500 with size 80, the line runs from 304 to
        // 452.
        Across(painter, middle + Towards(middle, next) * FromGroup, Edge(next, middle), next.y, color);
    }

    static void DrawFrom(Painter painter, DaHui_Cell cell, DaHui_Cell next, SKColor color)
    {
        if (next.target == null)    // up to the champion
        {
            // Rises from above the face to the champion's height, then turns towards them.
            Down(painter, cell.x, next.y, cell.y - cell.size / 2 - FromFace, color);
            Across(painter, cell.x, Edge(next, cell.x), next.y, color);
            return;
        }
        var (from, to) = (Edge(cell, next.x), Edge(next, cell.x));
        // The bend lies halfway between the two faces. Cells of size 80 at 100 and 300 give edges
        // 148 and 252, so the corner is at 200.
        var corner = (from + to) / 2;
        Across(painter, from, corner, cell.y, color);
        Down(painter, corner, cell.y, next.y, color);
        Across(painter, corner, to, next.y, color);
    }

    /// <summary>Where the ring of a face ends, on the side of something else.</summary>
    static float Edge(DaHui_Cell cell, float other) => cell.x + MathF.Sign(other - cell.x) * (cell.size / 2 + FromFace);

    static int Towards(float from, DaHui_Cell cell) => MathF.Sign(cell.x - from);

    static void Across(Painter painter, float from, float to, float y, SKColor color) =>
        Line(painter, new(MathF.Min(from, to), y, MathF.Max(from, to), y), color);

    static void Down(Painter painter, float x, float from, float to, SKColor color) =>
        Line(painter, new(x, MathF.Min(from, to), x, MathF.Max(from, to)), color);

    /// <summary>
    /// The rectangle comes in without thickness. Growing it by 2 on each side makes it 4 thick and
    /// lets the ends overlap, which closes the corners.
    /// </summary>
    static void Line(Painter painter, SKRect line, SKColor color) =>
        painter.Fill(SKRect.Inflate(line, Thickness / 2, Thickness / 2), color);
}
