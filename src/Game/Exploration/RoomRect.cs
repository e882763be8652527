namespace Canglan.Game.Exploration;

/// <summary>A room of a maze, by its lower left corner and its size.</summary>
public readonly record struct RoomRect(int x, int y, int w, int h)
{
    public Loc Center => new(x + w / 2, y + h / 2);

    /// <summary>Its cells, column by column.</summary>
    public IEnumerable<Loc> Cells
    {
        get
        {
            for (var px = x; px < x + w; px++)
                for (var py = y; py < y + h; py++)
                    yield return new(px, py);
        }
    }

    public bool Contains(Loc loc) => loc.x >= x && loc.x < x + w && loc.y >= y && loc.y < y + h;

    /// <summary>Whether it touches another, or comes nearer than the padding.</summary>
    public bool Overlaps(RoomRect other, int padding) =>
        other.x < x + w + padding && x < other.x + other.w + padding && other.y < y + h + padding && y < other.y + other.h + padding;
}
