using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.Items;
using Canglan.Game.Missions;
using Canglan.Game.World;

namespace Canglan.Bench;

/// <summary>
/// Somebody who walks through a maze and knows only what he has seen. He looks at what is nearest, rather on the side to which the
/// compass has pointed, and takes the prize as long as his strength suffices. In a camp he takes it at once.
/// </summary>
sealed class Explorer : IDiscoverScreen
{
    readonly DiscoverMap map;
    int fights;
    readonly Loc compass;

    public Explorer(DiscoverData data, int tier = 0)
    {
        var place = new QiYuData();
        place.moreDatas.Set(RenQingMissionKeys.FindMissionDifficultyTier, $"{tier}");
        map = DiscoverMap.Generate(data, place, this);
        compass = map.LuoPanDirection() switch { 180 => new(1, 0), 0 => new(-1, 0), -90 => new(0, 1), _ => new(0, -1) };
    }

    public DiscoverMap Map => map;
    public bool HasPrize { get; private set; }

    /// <summary>How often he has fought on the way there.</summary>
    public int FightsToGoal { get; private set; }

    public void Explore()
    {
        while (!map.IsOver && Next() is { } next) map.OnClick(next);
    }

    /// <summary>The first step to where he wants to go; null when there is nothing left to see.</summary>
    CellDiscover? Next()
    {
        var maze = map.Context;
        var here = map.currentPlayerCell.pos;
        var known = CellMask.Where(maze.XSize, maze.YSize, loc =>
            maze[loc] is { current: not Statu.Locked, currentType: not (CellType.Block or CellType.Lock) });
        var paths = new CellPaths(known, here);
        List<Loc> news = [.. paths.Reached.Where(loc => maze[loc]!.current != Statu.Passed)];
        if (news.Count == 0) return null;
        var isTimeForPrize = news.Contains(maze.BigGift) && (news.Count == 1 || map.IsEnemyCampDiscover || map.CurrentAmount <= paths[maze.BigGift] + 1);
        var goal = isTimeForPrize ? maze.BigGift : news.Where(loc => loc != maze.BigGift).MinBy(Effort);
        return maze[paths.To(goal)[1]];

        float Effort(Loc loc) => paths[loc] - 0.95f * (compass.x * (loc.x - here.x) + compass.y * (loc.y - here.y));
    }

    public Task Say(string thought) => Task.CompletedTask;
    public Task<int> Choose(string text, params IReadOnlyList<string> ways) => Task.FromResult(0);
    public Task<int> Choose(string text, IReadOnlyList<ViewData> things, IReadOnlyList<string> ways) => Task.FromResult(0);

    /// <summary>He leaves locks alone, and stays when the goal is reached.</summary>
    public Task<bool> Ask(string question, string confirm, string cancel)
    {
        if (question.StartsWith("任务已完成")) FightsToGoal = fights;
        return Task.FromResult(false);
    }

    public Task<bool?> PickLock(int chance, string failTip) => Task.FromResult<bool?>(null);

    public Task<bool> Fight(Encounter fight)
    {
        fights++;
        return Task.FromResult(true);
    }

    public Task ShowRewards(string title, IReadOnlyList<ViewData> found) => Task.CompletedTask;

    public Task<bool> CollectRewards(string title, IReadOnlyList<ViewData> found)
    {
        HasPrize = true;
        return Task.FromResult(false);
    }
}
