using Canglan.Play;
using Canglan.Stage;
using Canglan.Stage.Input;

var options = new Dictionary<string, string>();
for (var i = 0; i + 1 < args.Length; i += 2) options[args[i]] = args[i + 1];
var data = options.GetValueOrDefault("--data") ?? Directory.CreateTempSubdirectory("canglan-").FullName;
int? seed = options.TryGetValue("--seed", out var text) ? int.Parse(text) : null;

using var player = new Player(new(ContentFolder.Find(), data, seed));
var failures = 0;
var reported = 0;
while (Console.ReadLine() is { } line)
{
    if (line.Trim() is not { Length: > 0 } command || command[0] == '#') continue;
    if (command == "quit") break;
    try { Obey(command); }
    catch (Exception problem) when (problem is PlayException or FormatException)
    {
        failures++;
        Console.WriteLine($"! {problem.Message}");
    }
    for (; reported < player.Exceptions.Count; reported++) Console.WriteLine($"! the game logged {player.Exceptions[reported]}");
}
return failures + player.Exceptions.Count > 0 ? 1 : 0;

void ClickCell(string[] at)
{
    if (at.Length != 2) throw new PlayException("a cell has an x and a y");
    player.ClickCell(int.Parse(at[0]), int.Parse(at[1]));
}

void Obey(string command)
{
    var (verb, rest) = command.Split(' ', 2) is [var first, var second] ? (first, second.Trim()) : (command, "");
    switch (verb)
    {
        case "look": Console.WriteLine(player.Look()); break;
        case "click": player.Click(rest); break;
        case "cell": ClickCell(rest.Split(' ')); break;
        case "type": player.Type(rest); break;
        case "key": player.Press(Enum.TryParse<Key>(rest, ignoreCase: true, out var key) ? key : throw new PlayException($"no key {rest}")); break;
        case "wait": player.Wait(double.Parse(rest)); break;
        case "shot": player.Shot(rest); break;
        case "get": Console.WriteLine(player.Get(rest) ?? "nothing"); break;
        default: throw new PlayException($"unknown: {verb}. Known: look, click, cell, type, key, wait, shot, get, quit");
    }
}
