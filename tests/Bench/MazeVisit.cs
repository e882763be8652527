/*
 * Plays a maze through in its constructor, taking the place of the screen that the maze would ask.
 * An Explorer names the next cell, OnClick acts on it, and the maze calls back into the methods
 * below, which give fixed answers and note what happened. Once the constructor returns, the
 * properties hold the results.
 */
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.Missions;
using Canglan.Game.World;
using Canglan.Play;

namespace Canglan.Bench;

/// <summary>One maze, explored as far as it goes by somebody who has no tools and leaves locks alone.</summary>
sealed class MazeVisit : IDiscoverScreen
{
    int fights;

    public MazeVisit(DiscoverData data, int tier = 0)
    {
        var place = new QiYuData();
        place.moreDatas.Set(RenQingMissionKeys.FindMissionDifficultyTier, $"{tier}");
        var map = DiscoverMap.Generate(data, place, this);
        var (maze, explorer) = (map.Context, new Explorer(map));
        var ground = maze.Map.Where(cell => cell.currentType != CellType.Block).ToArray();
        // Taken before the walk, since Chests is the drop in marked cells: 5 before and 2 after
        // make 3.
        var chests = ground.Count(cell => cell.isChest);
        while (!map.IsOver && explorer.Next() is { } next) map.OnClick(next);

        (Cells, Way) = (ground.Length, maze.MainPath.Count - 1);
        Walked = (double)ground.Count(cell => cell.current == Statu.Passed) / ground.Length;
        Chests = chests - ground.Count(cell => cell.isChest);
        // With the prize one line is taken off: 4 such lines then give 3 finds.
        Finds = map.Contents.Count(line => line.StartsWith("勘探技艺经验")) - (HasPrize ? 1 : 0);
    }

    public int Cells { get; }

    /// <summary>The steps to the prize.</summary>
    public int Way { get; }
    public bool HasPrize { get; private set; }

    /// <summary>The share of the cells.</summary>
    public double Walked { get; }
    public int Chests { get; }
    public int Finds { get; }
    public int FightsToGoal { get; private set; }

    /// <summary>
    /// The answers are finished tasks, so an await on them goes straight on instead of holding up
    /// the walk.
    /// </summary>
    public Task Say(string thought) => Task.CompletedTask;
    public Task<int> Choose(string text, params IReadOnlyList<string> ways) => Task.FromResult(0);
    public Task<int> Choose(string text, IReadOnlyList<ViewData> things, IReadOnlyList<string> ways) => Task.FromResult(0);

    /// <summary>No lock is tried, and the player stays when the goal is reached.</summary>
    public Task<bool> Ask(string question, string confirm, string cancel, string title)
    {
        // Keeps the fights met up to this question; it stays 0 if the question never comes.
        if (question.StartsWith("任务已完成")) FightsToGoal = fights;
        return Task.FromResult(false);
    }

    public Task<bool?> PickLock(int chance, string failTip) => Task.FromResult<bool?>(null);

    /// <summary>
    /// Every fight is won, so the count only tells how many were met.
    /// </summary>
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
