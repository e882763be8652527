/*
 * Feeds lines from standard input to a script until they end or Obey returns false, and exits with
 * 1 after failures or logged errors.
 */
using Canglan.Play;
using Canglan.Stage;

var workshop = args.Contains("--workshop");
// The flag has no value and would shift the pairs; an odd last word is dropped.
var options = args.Where(word => word != "--workshop").Chunk(2).Where(pair => pair.Length == 2).ToDictionary(pair => pair[0], pair => pair[1]);
var data = options.GetValueOrDefault("--data") ?? Directory.CreateTempSubdirectory("canglan-").FullName;
int? seed = options.TryGetValue("--seed", out var text) ? int.Parse(text) : null;

using var player = new Player(new(options.GetValueOrDefault("--content") ?? ContentFolder.Find(), data, seed, workshop), server: options.GetValueOrDefault("--server"));
var script = new Script(player, Console.Out);
while (Console.ReadLine() is { } line && script.Obey(line)) { }
return script.Failures + player.Exceptions.Count > 0 ? 1 : 0;
