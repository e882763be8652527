/*
 * Prints three tables about money, all from one world: prices by grade, monthly earnings by title
 * and occupation, and the long career of a master smith. PrintTrades and PrintSmith share the
 * player in GameData, so each measurement first empties his pockets with Begin and sets his craft
 * with SetSkills. Buying, crafting, selling and valuing go through Smith. The tables run one after
 * another, and the towns keep what earlier ones did to their stock.
 */
using Canglan.Game.Characters;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.World;
using Canglan.Stage;

namespace Canglan.Bench;

/// <summary>
/// What money is worth: prices, what a player of each title earns in a month if he does only one thing, and what the towns'
/// stock is worth to a master smith in fifty years.
/// </summary>
static class Economy
{
    const int Months = 60, Years = 50, Step = 5;

    /// How often one can gather in a month, and how many adventures or towns one can reach.
    const int Harvests = 6, Fights = 3, Towns = 3;

    /// <summary>
    /// The savings are meant to be no limit to buying; the profit is what the worth has gained
    /// beyond them.
    /// </summary>
    const int Savings = 10_000_000, MasterLevel = 76;
    static readonly string[] goods = ["物品", "装备", "秘籍", "菜肴", "药品"];

    static PlayerCharacter Player => GameData.Player;

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        World.Make();
        PrintPrices();
        PrintTrades();
        PrintSmith(host);
    }

    static void PrintPrices()
    {
        Console.WriteLine("grade     material    dish  medicine  equipment  manual  to study");
        foreach (var grade in Enum.GetValues<Rarity>())
        {
            var manual = GongFaGenerate.Instance.Generate((int)grade, 0);
            Console.WriteLine($"{grade,-8}  {Item("木材"),8}  {Item("菜肴"),6}  {Item("药品"),8}  "
                + $"{PriceMgr.GetPrice(EquipmentFactory.GenerateEquipment((int)grade, 50)),9}  {PriceMgr.GetPrice(manual),6}  "
                + $"{ReadBook.Price([manual]),8}");

            // Needs an item of this kind in each grade, as the result is used without a check for
            // null.
            int Item(string kind) => PriceMgr.GetPrice(ItemAssetMgr.Instance.GetItemBySubTypeAndRarity(kind, grade)!.itemID);
        }
    }

    static void PrintTrades()
    {
        Console.WriteLine("\nearned in a month, by players whose craft skills are as high as the world expects");
        Console.WriteLine("title       skill  gathering  crafting   trading  fighting");
        // One town buys everything, so that the titles are compared at the same place.
        var city = GameData.World.allCities[0];
        foreach (var title in CharacterTypeMgr.Instance.allTitleAssets)
        {
            // A totalSource of 100 gives 0.3 * 19.95, rounded to level 6; 1000 gives 27.
            var level = (int)MathF.Round(0.3f * MathF.Pow(title.totalSource, 0.65f));
            Console.WriteLine($"{title.title}  {level,5}  {Earn(Gather),9}  {Earn(() => { Gather(); Smith.MakeAll(); }),8}  "
                + $"{Trade(level),8}  {Earn(() => Fight(title.title)),8}");

            // What isn't sold at once adds up until there is enough of it.
            int Earn(Action work)
            {
                Begin();
                for (var month = 0; month < Months; month++)
                {
                    // Set anew each month, since work could raise the skills and the row is to
                    // hold for one level.
                    SetSkills(level);
                    work();
                }
                // Money earned on the way and the final sale are shared out over all 60 months,
                // with fractions dropped.
                return (Player.money + Smith.Sell(city, goods)) / Months;
            }
        }
    }

    /// <summary>Working up what a few towns have, with money enough. New goods come as often as they do in the world.</summary>
    static int Trade(int level)
    {
        // Starts with savings, which are taken off again at the end. Stock that is left counts
        // through Worth, without being sold.
        Begin(Savings);
        for (var month = 0; month < Months; month++)
        {
            SetSkills(level);
            for (var i = 0; i < Towns; i++) Smith.TradeIn(GameData.World.allCities.Random());
            // No month passes in the world here, so the towns' counters are moved by hand: one at
            // 1 falls to 0 and brings new goods, one at 2 waits another month.
            foreach (var city in GameData.World.allCities)
                if (--city.nextRefreshCount < 1) city.Refresh();
        }
        return (Smith.Worth() - Savings) / Months;
    }

    static void Gather()
    {
        for (var i = 0; i < Harvests; i++)
        {
            // First finds the same forest or mountain cell each time, so the record of gathering
            // is cleared to let it be used again. Six harvests are three of each land.
            GameData.World.locGatherTime.Clear();
            var land = i % 2 == 0 ? CellData.Forest : CellData.Mountain;
            Gathering.Gather(MapData.I.cellData.Cast<CellData>().First(cell => cell.type == land));
        }
    }

    /// <summary>Everything that is found in adventures of the player's own title.</summary>
    static void Fight(string title)
    {
        for (var i = 0; i < Fights; i++)
        {
            var adventure = LevelByAdventure.Instance.GetAdventures(title).Random()!;
            // No fight is played: the loot of every round is handed over as if it had been won, so
            // the figure leaves out defeats.
            for (var round = 0; round < adventure.allEnemyCountByRounds.Count; round++)
            {
                var enemies = adventure.GetEnemy(round);
                var loot = CharacterMgr.Instance.GenerateAdventureReward(enemies[0], adventure.streath, enemies.Count);
                foreach (var stack in loot.itemRewards) Player.AddItem(stack.id, stack.amount);
                Player.equiomentData.AddRange(loot.datasRewards);
                Player.allMiji.AddRange(loot.mijirewards);
            }
            // The grade grows slowly with streath and is cut down to a whole number: 10 gives 1.77
            // and so 1, 100 gives 6.29 and so 6.
            Player.AddItem(GongFaGenerate.Instance.Generate((int)(0.5f * MathF.Pow(adventure.streath, 0.55f)), 0));
        }
    }

    static void PrintSmith(Host host)
    {
        Console.WriteLine($"\na master smith who buys his material in {Towns} towns a month");
        Console.WriteLine("year  forging  selling  earned in a year");
        Begin(Savings);
        // Set only once, unlike in PrintTrades, so that skill gained through the years shows in
        // the table.
        SetSkills(MasterLevel);
        for (var year = Step; year <= Years; year += Step)
        {
            var before = Smith.Worth();
            for (var month = 0; month < 12 * Step; month++)
            {
                // Money, stock and skills carry over from row to row; only the gain is measured
                // afresh, over 60 months, and divided by 5 for a year.
                for (var town = 0; town < Towns; town++) Smith.TradeIn(GameData.World.allCities.Random());
                Month.Pass(host);
            }
            Console.WriteLine($"{year,4}  {Player.GetJiYiLevel(JiYiData.ZHIZUO),7}  {Player.GetJiYiLevel(JiYiData.TRADE),7}  "
                + $"{(Smith.Worth() - before) / Step,16}");
        }
    }

    /// <summary>
    /// Leaves the skills alone; callers set them with SetSkills afterwards.
    /// </summary>
    static void Begin(int money = 0)
    {
        Player.money = money;
        Player.itemByCount.Clear();
        Player.equiomentData.Clear();
        Player.allMiji.Clear();
    }

    /// <summary>
    /// Puts in new entries instead of raising the old ones, so progress within a level is dropped
    /// as well.
    /// </summary>
    static void SetSkills(int level)
    {
        foreach (var skill in new[] { JiYiData.SHENGCUN, JiYiData.ZHIZUO, JiYiData.YISHU, JiYiData.TRADE })
            Player.jiYiDic[skill] = new() { id = skill, level = level };
    }
}
