namespace Canglan.Game.World;

public static class EscapeMoveHelper
{
    /// <summary>Picks one of the cells that are so many steps away. A way of -1 steps means that there is none.</summary>
    public static bool TryPickEscapeTarget(Loc origin, IReadOnlyList<Loc> candidates, int minDistance, int maxDistance,
        Func<Loc, int> pathLengthGetter, out Loc target)
    {
        Loc[] inReach = [.. candidates.Where(loc => IsInReach(pathLengthGetter(loc)))];
        target = inReach.Length > 0 ? inReach.Random() : origin;
        return inReach.Length > 0;

        bool IsInReach(int steps) => steps >= 0 && steps >= minDistance && steps <= maxDistance;
    }
}
