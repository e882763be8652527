namespace Canglan.Game.World;

/// <summary>Finds the way from cell to cell, around whatever is blocked.</summary>
public sealed class AStar
{
    /// <summary>The cells from the start to the end, both included; empty when there is no way.</summary>
    public List<Loc> FindPath(Loc start, Loc end) => throw new NotImplementedException();
}
