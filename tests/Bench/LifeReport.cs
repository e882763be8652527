/*
 * Runs a newly made world month by month with no player acting, and prints two tables. Every fifth
 * year PrintYear takes a snapshot of everybody, while the guests of each city are counted after
 * each month and averaged at the end. All of it works on the global game state, so the world must
 * be made before anything is counted.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Bench;

/// <summary>What becomes of people in fifty years without a player: where they are, with whom, and how they rise.</summary>
static class LifeReport
{
    const int Years = 50;

    static List<CharacterBehavior> People => GameData.World.allCharacters;

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        World.Make();
        var guests = MapData.I.cityDatas.ToDictionary(city => city, _ => 0);

        Console.WriteLine("year  people  in towns  in prison  together  manuals  gear  people by grade, from 七品");
        for (var year = 0; year <= Years; year++)
        {
            // The row comes before the year's months: row 0 shows the new world, row 50 the state
            // after 600 months.
            if (year % 5 == 0) PrintYear(year);
            for (var month = 0; month < 12; month++)
            {
                Month.Pass(host);
                foreach (var city in guests.Keys) guests[city] += CharacterMgr.Instance.GetCurrentCellCharacter(city.index).Count;
            }
        }

        Console.WriteLine("\nguests of a month");
        // Years 0 to 50 are 51 years, so the monthly counts are divided by 612.
        foreach (var (city, count) in guests.OrderByDescending(city => city.Value))
            Console.WriteLine($"{count / 12.0 / (Years + 1),6:0.0}  {Localization.GetStr(city.des)}");
    }

    static void PrintYear(int year)
    {
        var ladder = CharacterTypeMgr.Instance;
        // A lookup yields an empty group for a grade that nobody has, so its column shows 0.
        var grades = People.ToLookup(person => ladder.GetRarity(ladder.GetTitle(person.character.WuXue())));
        var free = People.FindAll(person => !person.IsInPrison());
        Console.WriteLine($"{year,4}  {People.Count,6}  {free.Count(person => MapData.I[person.currentPos].IsInTown),8}  "
            + $"{People.Count - free.Count,9}  {free.Count(person => NpcCompanionSystem.IsActiveCompanion(person.character.characterId)),8}  "
            + $"{People.Average(person => person.character.allMiji.Count),7:0.0}  "
            + $"{People.Average(person => person.character.equiomentData.Count),4:0.0}  "
            + string.Join(" ", Enum.GetValues<Rarity>().Select(grade => $"{grades[grade].Count(),3}")));
    }
}
