namespace Canglan.Game.Exploration;

/// <summary>The cells of a ground that can't be gone round: without one of them, others would be cut off.</summary>
sealed class Chokepoints
{
    readonly CellMask ground, found;
    readonly OrderedDictionary<Loc, int> order = [];
    readonly Dictionary<Loc, int> earliest = [];

    Chokepoints(CellMask ground) => (this.ground, found) = (ground, new(ground.Width, ground.Height));

    public static List<Loc> Of(CellMask ground)
    {
        var search = new Chokepoints(ground);
        foreach (var loc in ground.Cells)
            if (!search.order.ContainsKey(loc))
                search.found[loc] = search.Visit(loc, null) > 1;
        return [.. search.found.Cells];
    }

    /// <summary>
    /// Goes on as deep as it can. A branch that finds no way back to before this cell hangs on it alone. Answers the number of
    /// branches.
    /// </summary>
    int Visit(Loc cell, Loc? before)
    {
        order[cell] = earliest[cell] = order.Count;
        var branches = 0;
        foreach (var next in CellMask.Around(cell))
        {
            if (!ground[next] || next == before) continue;
            if (order.TryGetValue(next, out var seen))
            {
                earliest[cell] = Math.Min(earliest[cell], seen);
                continue;
            }
            branches++;
            Visit(next, cell);
            earliest[cell] = Math.Min(earliest[cell], earliest[next]);
            if (before != null && earliest[next] >= order[cell]) found[cell] = true;
        }
        return branches;
    }
}
