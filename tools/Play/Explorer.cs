using Canglan.Game.Exploration;
using Canglan.Game.World;

namespace Canglan.Play;

/// <summary>
/// Somebody who finds his way through a maze and knows only what he has seen. He looks at what is nearest, rather on the side to
/// which the compass has pointed, and takes the prize as long as his strength suffices. In a camp he takes it at once.
/// </summary>
public sealed class Explorer(DiscoverMap map)
{
    const float TrustInTheCompass = 0.95f;

    readonly Loc compass = map.LuoPanDirection() switch { 180 => new(1, 0), 0 => new(-1, 0), -90 => new(0, 1), _ => new(0, -1) };

    /// <summary>The next cell on his way; null when there is nothing left to see.</summary>
    public CellDiscover? Next()
    {
        var maze = map.Context;
        var here = map.currentPlayerCell.pos;
        var known = CellMask.Where(maze.XSize, maze.YSize, loc =>
            maze[loc] is { current: not Statu.Locked, currentType: not (CellType.Block or CellType.Lock) });
        var paths = new CellPaths(known, here);
        List<Loc> news = [.. paths.Reached.Where(loc => maze[loc]!.current != Statu.Passed)];
        if (news.Count == 0) return null;
        var isPrizeDue = news.Contains(maze.BigGift)
            && (news.Count == 1 || map.IsEnemyCampDiscover || map.CurrentAmount <= paths[maze.BigGift] + 1);
        var goal = isPrizeDue ? maze.BigGift : news.Where(loc => loc != maze.BigGift).MinBy(Effort);
        return maze[paths.To(goal)[1]];

        float Effort(Loc loc) => paths[loc] - TrustInTheCompass * (compass.x * (loc.x - here.x) + compass.y * (loc.y - here.y));
    }
}
