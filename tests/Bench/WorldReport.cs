/*
 * Makes a new world and prints two tables from its people: one row for each title with the range
 * of scores, and one for each grade with the arts learned and the manuals in stock. Both rest on
 * the same lookup of people by the title they bear.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;

namespace Canglan.Bench;

/// <summary>How the people of a new world spread over the title ladder, and whether their scores are those of their titles.</summary>
static class WorldReport
{
    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        World.Make();

        var ladder = CharacterTypeMgr.Instance;
        Character[] everybody = [.. GameData.World.allCharacters.Select(person => person.character)];
        var people = everybody.ToLookup(CharacterTitleDisplayHelper.GetColorTitle);
        Console.WriteLine("title     people  arts  from  scores        in its band");
        foreach (var step in ladder.allTitleAssets)
        {
            // Sorted by score, so that the first and the last give the range. The row needs at
            // least one bearer.
            Character[] bearers = [.. people[step.title].OrderBy(person => person.WuXue())];
            var arts = bearers.Average(person => person.learnedGongFaDatas.Count);
            Console.WriteLine($"{step.title}  {bearers.Length,6}  {arts,4:0}  {step.totalSource,4}  "
                + $"{bearers[0].WuXue(),4} – {bearers[^1].WuXue(),-4}  {Fitting(bearers),5:0.0} %");
        }
        Console.WriteLine($"all       {everybody.Length,6}  {"",28}{Fitting(everybody),5:0.0} %");

        Console.WriteLine();
        Console.WriteLine("grade    people  arts learned  manuals in stock");
        for (var grade = Rarity.Qipin; grade <= Rarity.Yipin; grade++)
        {
            // Several titles may share a grade, so their bearers are added up.
            var bearers = ladder.allTitleAssets.Where(step => step.rarity == grade).Sum(step => people[step.title].Count());
            // Counts learners, not different arts: one art known by ten people adds ten.
            var learned = everybody.Sum(person => person.learnedGongFaDatas.Count(art => art.rarity == grade));
            var stock = GameData.World.allGongFaMiji.Count(manual => manual.gongFaData.rarity == grade);
            Console.WriteLine($"{grade,-8} {bearers,6}  {learned,12}  {stock,16}");
        }

        // Compares the title a score would earn with the one borne: 190 matches among 200 people
        // give 95.0.
        double Fitting(Character[] some) => 100.0
            * some.Count(person => ladder.GetTitle(person.WuXue()) == CharacterTitleDisplayHelper.GetColorTitle(person)) / some.Length;
    }
}
