/*
 * Runs the figures and reports named on the command line one after the other, in the order given.
 * The exit code is 0 if all went well, 1 if one of them lacked something it needs, and 2 for an
 * unknown word.
 */
using Canglan.Bench;

// What can be measured, by the word that asks for it. Without a word all figures are printed, but no report.
var figures = new OrderedDictionary<string, Action>
{
    ["start"] = Start.Measure,
    ["title"] = Title.Measure,
    ["map"] = Map.Measure,
    ["fight"] = FightFrames.Measure,
    ["maze"] = MazeFrames.Measure,
    ["windows"] = Openings.Measure,
    ["memory"] = Memory.Measure,
    ["new-world"] = World.Measure,
    ["month"] = Month.Measure,
};
var reports = new OrderedDictionary<string, Action>
{
    ["world"] = WorldReport.Print,
    ["life"] = LifeReport.Print,
    ["lives"] = Lives.Print,
    ["beginnings"] = Beginnings.Print,
    ["people"] = PeopleReport.Print,
    ["fights"] = Fights.Print,
    ["economy"] = Economy.Print,
    ["mazes"] = Mazes.Print,
    ["events"] = EventsReport.Print,
};

var result = 0;
foreach (var word in args.Length > 0 ? args : [.. figures.Keys])
{
    // Words are looked up as their turn comes, so those before an unknown one have already run.
    if ((figures.GetValueOrDefault(word) ?? reports.GetValueOrDefault(word)) is not { } print)
    {
        Console.Error.WriteLine($"There is no \"{word}\". Known: {string.Join(", ", [.. figures.Keys, .. reports.Keys])}");
        return 2;
    }
    // A missing Xvfb, for example, costs only this figure; another kind of exception ends the run.
    try { print(); }
    catch (NotSupportedException lack)
    {
        Console.Error.WriteLine($"{word}: {lack.Message}");
        result = 1;
    }
}
return result;
