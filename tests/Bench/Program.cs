using Canglan.Bench;

// What can be measured, by the word that asks for it. Without a word all of it is.
var modes = new OrderedDictionary<string, Action>
{
    ["start"] = Start.Measure,
    ["title"] = Title.Measure,
};

foreach (var word in args.Length > 0 ? args : [.. modes.Keys])
{
    if (modes.TryGetValue(word, out var measure))
    {
        measure();
        continue;
    }
    Console.Error.WriteLine($"There is no \"{word}\". Known: {string.Join(", ", modes.Keys)}");
    return 2;
}
return 0;
