using Canglan.Play;
using Canglan.Stage;

var options = new Dictionary<string, string>();
for (var i = 0; i + 1 < args.Length; i += 2) options[args[i]] = args[i + 1];
var data = options.GetValueOrDefault("--data") ?? Directory.CreateTempSubdirectory("canglan-").FullName;
int? seed = options.TryGetValue("--seed", out var text) ? int.Parse(text) : null;

using var player = new Player(new(ContentFolder.Find(), data, seed), server: options.GetValueOrDefault("--server"));
var script = new Script(player, Console.Out);
while (Console.ReadLine() is { } line && script.Obey(line)) { }
return script.Failures + player.Exceptions.Count > 0 ? 1 : 0;
