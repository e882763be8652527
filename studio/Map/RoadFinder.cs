/*
 * Searches the grid for the cheapest way with Dijkstra's algorithm: Find takes the cheapest cell
 * from the queue, Around lists its neighbours and Step prices the move. Ground that Cost does not
 * name is not forbidden but costs a million, so it is crossed only where there is no other way,
 * and the goal is reached as long as both ends lie in the grid.
 */
using Canglan.Stage.Painting;

namespace Canglan.Studio.Map;

/// <summary>Finds the way that a road would take: around woods and hills, over bridges, never through water or rock.</summary>
static class RoadFinder
{
    public static List<(int X, int Y)> Find(Land land, (int X, int Y) start, (int X, int Y) goal)
    {
        var cameFrom = new Dictionary<(int X, int Y), (int X, int Y)> { [start] = start };
        var spent = new Dictionary<(int X, int Y), float> { [start] = 0 };
        var queue = new PriorityQueue<(int X, int Y), float>([(start, 0)]);
        // A cell may be queued again when a cheaper way turns up; its old entry comes out later
        // and improves nothing.
        while (queue.TryDequeue(out var cell, out _) && cell != goal)
        {
            foreach (var next in Around(cell))
            {
                float total = spent[cell] + Step(land, cell, next);
                if (spent.TryGetValue(next, out float known) && known <= total) continue;
                (spent[next], cameFrom[next]) = (total, cell);
                queue.Enqueue(next, total);
            }
        }
        List<(int X, int Y)> path = [goal];
        while (path[^1] != start) path.Add(cameFrom[path[^1]]);
        path.Reverse();
        return path;
    }

    /// A slanted step must not squeeze past a corner that is closed.
    static float Step(Land land, (int X, int Y) from, (int X, int Y) to)
    {
        float cost = Cost(land, to.X, to.Y);
        // Noise aside, a slanted step over open land past a forest corner costs 1.41 * 2.2, about
        // 3.1.
        return from.X == to.X || from.Y == to.Y
            ? cost
            : 1.41f * Math.Max(cost, Math.Max(Cost(land, from.X, to.Y), Cost(land, to.X, from.Y)));
    }

    static float Cost(Land land, int x, int y) => 0.6f * Noise.Value(x / 3f, y / 3f, 77) + land[x, y] switch
    {
        Land.Open or Land.Gate or Land.Town or Land.Village => 1,
        Land.Bridge => 1.5f,
        Land.Forest => 2.2f,
        Land.Mountain => 3,
        _ => 1e6f,
    };

    static IEnumerable<(int X, int Y)> Around((int X, int Y) cell)
    {
        for (int x = Math.Max(0, cell.X - 1); x <= Math.Min(Land.Width - 1, cell.X + 1); x++)
            for (int y = Math.Max(0, cell.Y - 1); y <= Math.Min(Land.Height - 1, cell.Y + 1); y++)
                if ((x, y) != cell) yield return (x, y);
    }
}
