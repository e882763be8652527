namespace Canglan.Game.Exploration;

/// <summary>The shortest ways from one cell to all that can be reached over a ground.</summary>
public sealed class CellPaths
{
    const int Unreached = -1;

    readonly int[,] steps;
    readonly Loc[,] from;
    readonly List<Loc> reached = [];

    /// <param name="closed">A cell that can't be entered, as if it were locked.</param>
    public CellPaths(CellMask ground, Loc start, Loc? closed = null)
    {
        (steps, from) = (new int[ground.Width, ground.Height], new Loc[ground.Width, ground.Height]);
        foreach (var loc in ground.All) steps[loc.x, loc.y] = Unreached;
        if (!ground[start]) return;
        Reach(start, start, 0);
        for (var i = 0; i < reached.Count; i++)
            foreach (var next in CellMask.Around(reached[i]))
                if (ground[next] && next != closed && this[next] == Unreached)
                    Reach(next, reached[i], this[reached[i]] + 1);
    }

    /// <summary>Where one can get to, the nearest first.</summary>
    public IReadOnlyList<Loc> Reached => reached;

    /// <summary>How many steps away a cell of the ground is; -1 if it can't be reached.</summary>
    public int this[Loc loc] => steps[loc.x, loc.y];

    public bool Reaches(Loc loc) => this[loc] != Unreached;

    /// <summary>The way there with both of its ends; empty if there is none.</summary>
    public List<Loc> To(Loc end)
    {
        List<Loc> way = [];
        if (!Reaches(end)) return way;
        for (way.Add(end); this[end] > 0; way.Add(end)) end = from[end.x, end.y];
        way.Reverse();
        return way;
    }

    void Reach(Loc loc, Loc before, int distance)
    {
        (steps[loc.x, loc.y], from[loc.x, loc.y]) = (distance, before);
        reached.Add(loc);
    }
}
