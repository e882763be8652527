namespace Canglan.Game.World;

/// <summary>
/// Finds the way from cell to cell, around whatever is blocked. Of several equally short ways it always takes the same one, which
/// the order of neighbours and the <see cref="MinHeap"/> decide.
/// </summary>
public sealed class AStar
{
    const int StepCost = 10;

    readonly Node?[] nodes;
    readonly int width, height;
    readonly MinHeap open = new();
    int search;

    public AStar(MapData map)
    {
        (width, height) = (map.Width, map.Height);
        nodes = new Node[width * height];
        foreach (var cell in map.cellData)
            if (!cell.IsBlock) nodes[Index(cell.index)] = new(cell.index);
        foreach (var node in nodes.OfType<Node>()) node.Neighbours = [.. Around(node.Loc).Select(At).OfType<Node>()];
    }

    /// <summary>The cells from the start to the end, both included; empty when there is no way.</summary>
    public List<Loc> FindPath(Loc start, Loc end)
    {
        if (!IsInside(start) || !IsInside(end)) return None("AStar: 起点或终点越界/未初始化，无法寻路");
        if (At(start) is not { } first || At(end) is not { } last) return None("AStar: 起点或终点不可通行，无法寻路");

        search++;
        open.Clear();
        first.Begin(search, cost: 0, Loc.Dictence(start, end), parent: null);
        open.AddOrUpdate(first);
        while (open.Pop() is { } node)
        {
            if (node == last) return Trace(last);
            node.IsClosed = true;
            foreach (var next in node.Neighbours)
            {
                var cost = node.Cost + StepCost;
                if (next.Search == search && (next.IsClosed || cost >= next.Cost)) continue;
                next.Begin(search, cost, Loc.Dictence(next.Loc, end), node);
                open.AddOrUpdate(next);
            }
        }
        Host.Current.Log.Message("无法找到路径");
        return [];
    }

    /// <summary>How many steps it is to the nearest of these cells; none when no way leads to any of them.</summary>
    public int? StepsToNearest(Loc start, Predicate<Loc> isGoal)
    {
        if (At(start) is not { } first) return null;
        var next = new Queue<Node>([first]);
        first.Begin(++search, cost: 0, distance: 0, parent: null);
        while (next.TryDequeue(out var node))
        {
            if (isGoal(node.Loc)) return node.Cost / StepCost;
            foreach (var neighbour in node.Neighbours.Where(neighbour => neighbour.Search != search))
            {
                neighbour.Begin(search, node.Cost + StepCost, distance: 0, node);
                next.Enqueue(neighbour);
            }
        }
        return null;
    }

    static IEnumerable<Loc> Around(Loc loc) =>
        [new(loc.x - 1, loc.y), new(loc.x + 1, loc.y), new(loc.x, loc.y - 1), new(loc.x, loc.y + 1)];

    static List<Loc> Trace(Node end)
    {
        List<Loc> path = [];
        for (var node = end; node != null; node = node.Parent) path.Add(node.Loc);
        path.Reverse();
        return path;
    }

    static List<Loc> None(string why)
    {
        Host.Current.Log.Warning(why);
        return [];
    }

    bool IsInside(Loc loc) => loc.x >= 0 && loc.x < width && loc.y >= 0 && loc.y < height;
    int Index(Loc loc) => loc.x + loc.y * width;
    Node? At(Loc loc) => IsInside(loc) ? nodes[Index(loc)] : null;

    /// <summary>A cell that can be walked on. What the last search left in it counts only for that search.</summary>
    internal sealed class Node(Loc loc)
    {
        public Loc Loc => loc;
        public Node[] Neighbours { get; set; } = [];
        public int Search { get; private set; }
        public int Cost { get; private set; }
        public Node? Parent { get; private set; }
        public bool IsClosed { get; set; }

        /// <summary>Its place in the heap, or -1.</summary>
        public int HeapIndex { get; set; } = -1;

        int total, left;

        public void Begin(int number, int cost, int distance, Node? parent)
        {
            (Search, Cost, Parent, IsClosed) = (number, cost, parent, false);
            (total, left) = (cost + distance, distance);
        }

        public bool IsBefore(Node other) => total < other.total || total == other.total && left < other.left;
    }
}
