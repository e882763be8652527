using Canglan.Game.Characters;
using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;

namespace Canglan.Bench;

/// <summary>
/// What players find in mazes who know only what they have seen, and who have nothing but their legs: no tools, and no hand for
/// locks. Small mazes can nearly be emptied, large ones ask for a choice. In camps the way to the goal is open, and greed is
/// punished.
/// </summary>
static class Mazes
{
    const int Times = 1000, CampVisits = 300;

    static readonly string[] goods = ["物品", "装备", "秘籍", "菜肴", "药品"];

    static PlayerCharacter Player => GameData.Player;

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        World.Make();
        Console.WriteLine("grade     cells  to prize  reached  walked  chests  finds  sold for  reached for people one, two titles above");
        foreach (var maze in AdventureAssetMgr.Instance.discoverByRarity.Values) Print(maze);
        Console.WriteLine("\ncamps       fights to the goal  won five  won six");
        for (var title = 0; title < CharacterTypeMgr.Instance.allTitleAssets.Count; title++) PrintCamps(title);
    }

    static void Print(DiscoverData maze)
    {
        var (visits, soldFor) = (new List<MazeVisit>(), 0.0);
        for (var i = 0; i < Times; i++)
        {
            Begin();
            visits.Add(new(maze));
            soldFor += Sell(maze.targetRarity);
        }
        Console.WriteLine($"{maze.targetRarity,-8}  {Mean(visit => visit.Cells),5:0}  {Mean(visit => visit.Way),8:0}  "
            + $"{Reached(visits),7:0 %}  {Mean(visit => visit.Walked),6:0 %}  {Mean(visit => visit.Chests),6:0.0}  "
            + $"{Mean(visit => visit.Finds),5:0.0}  {soldFor / Times,8:0}  {Search(1):0 %}, {Search(2):0 %}");

        double Mean(Func<MazeVisit, double> figure) => visits.Average(figure);

        static double Reached(IEnumerable<MazeVisit> visits) => visits.Average(visit => visit.HasPrize ? 1 : 0);

        double Search(int tier) => Reached(Enumerable.Range(0, Times).Select(_ =>
        {
            Begin();
            return new MazeVisit(maze, tier);
        }));
    }

    static void PrintCamps(int title)
    {
        const int Usual = 5, Greedy = 6;

        var name = CharacterTypeMgr.Instance.allTitleAssets[title].title;
        var (grade, fights, won) = (CharacterTypeMgr.Instance.GetRarity(name), 0, new int[Greedy + 1]);
        var camp = DiscoverData.ForCamp("", "", CampMissionType.Raid, name);
        for (var i = 0; i < CampVisits; i++)
        {
            fights += new MazeVisit(camp).FightsToGoal;
            var hero = Fights.Hero(title);
            var victories = 0;
            while (victories < Greedy && Fights.Wins(hero, CampGuards.BuildEnemyCampTeam(victories, grade))) victories++;
            for (; victories >= 0; victories--) won[victories]++;
        }
        Console.WriteLine($"{name}  {(double)fights / CampVisits,18:0.0}  "
            + $"{(double)won[Usual] / CampVisits,8:0 %}  {(double)won[Greedy] / CampVisits,7:0 %}");
    }

    /// <summary>What was found, sold by somebody as good at trade as the world expects of players who meet such mazes.</summary>
    static int Sell(Rarity maze)
    {
        var title = CharacterTypeMgr.Instance.allTitleAssets.Find(title => title.rarity + 1 >= maze)!;
        var level = (int)MathF.Round(0.3f * MathF.Pow(title.totalSource, 0.65f));
        Player.jiYiDic = new() { [JiYiData.TRADE] = new() { id = JiYiData.TRADE, level = level } };
        return Player.money + Smith.Sell(GameData.World.allCities[0], goods);
    }

    /// <summary>Somebody with empty hands and without any skill.</summary>
    static void Begin()
    {
        (Player.money, Player.itemByCount, Player.jiYiDic) = (0, [], []);
        Player.equiomentData.Clear();
        Player.allMiji.Clear();
    }
}
