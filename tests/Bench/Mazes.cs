using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Stage;

namespace Canglan.Bench;

/// <summary>
/// What players find in mazes who know only what they have seen, and who have nothing but their legs: no tools, and no hand for
/// locks. Small mazes can nearly be emptied, large ones ask for a choice.
/// </summary>
static class Mazes
{
    const int Times = 1000;

    static readonly string[] goods = ["物品", "装备", "秘籍", "书籍", "菜肴", "药品"];

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        World.Make();
        PrintGrades("for oneself", 0);
        PrintGrades("in search of something for people one title above the player", 1);
        PrintGrades("for people two titles above", 2);
    }

    static void PrintGrades(string reason, int tier)
    {
        Console.WriteLine($"\n{reason}\ngrade     cells  to prize  reached  walked  chests  finds  sold for");
        foreach (var grade in Enum.GetValues<Rarity>()) new Visits(AdventureAssetMgr.Instance.discoverByRarity[grade], tier).Print();
    }

    /// <summary>Many visits of mazes of one kind.</summary>
    sealed class Visits
    {
        readonly string name;
        int cells, way, reached, chests, finds, sold;
        double walked;

        public Visits(DiscoverData data, int tier)
        {
            name = $"{data.targetRarity}";
            for (var i = 0; i < Times; i++) Visit(data, tier);
        }

        public void Print() => Console.WriteLine($"{name,-8}  {(double)cells / Times,5:0}  {(double)way / Times,8:0}  {100.0 * reached / Times,5:0} %  "
            + $"{100 * walked / Times,4:0} %  {(double)chests / Times,6:0.0}  {(double)finds / Times,5:0.0}  {(double)sold / Times,8:0}");

        void Visit(DiscoverData data, int tier)
        {
            var player = GameData.Player;
            (player.money, player.itemByCount) = (0, []);
            player.equiomentData.Clear();
            player.allMiji.Clear();
            player.allBooks.Clear();

            var explorer = new Explorer(data, tier);
            var ground = explorer.Map.Context.Map.Where(cell => cell.currentType is not CellType.Block).ToArray();
            var chestsBefore = ground.Count(cell => cell.isChest);
            cells += ground.Length;
            way += explorer.Map.Context.MainPath.Count - 1;
            explorer.Explore();

            var seen = ground.Where(cell => cell.current == Statu.Passed).ToArray();
            reached += explorer.HasPrize ? 1 : 0;
            walked += (double)seen.Length / ground.Length;
            chests += chestsBefore - ground.Count(cell => cell.isChest);
            finds += explorer.Map.Contents.Count(line => line.StartsWith("勘探技艺经验")) - (explorer.HasPrize ? 1 : 0);
            sold += player.money + Smith.Sell(GameData.World.allCities[0], goods);
        }
    }
}
