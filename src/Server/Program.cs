using Canglan.Server;

var options = ServerOptions.Read(args);
await using var server = new GameServer(options);
await server.Start();
foreach (var address in server.Addresses) Console.WriteLine($"Friends join with:  --server {address}");
Console.WriteLine("Type help for what an operator can do.");
await Task.WhenAny(server.Stopped, new Operator(server.Room, server.Accounts, Console.Out).Listen(Console.In));
await server.Stopped;
