namespace Canglan.Game.World;

public static class EscapeMoveHelper
{
    /// <summary>Picks one of the cells that are so many steps away. A way of -1 steps means that there is none.</summary>
    public static bool TryPickEscapeTarget(Loc origin, IReadOnlyList<Loc> candidates, int minDistance, int maxDistance,
        Func<Loc, int> pathLengthGetter, out Loc target) => throw new NotImplementedException();
}
