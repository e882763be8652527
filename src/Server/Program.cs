using Canglan.Server;

var options = ServerOptions.Read(args);
await using var server = new GameServer(options);
try { await server.Start(); }
catch (IOException fault)
{
    Console.Error.WriteLine($"{fault.Message} Is a server running already? \"--port NUMBER\" takes another port.");
    return 1;
}
foreach (var address in server.Addresses) Console.WriteLine($"Friends join with:  --server {address}");
Console.WriteLine("Type help for what an operator can do.");
_ = Task.Run(() => new Operator(server.Room, server.Accounts, Console.Out).Listen(Console.In));    // a console blocks whoever reads it
await server.Stopped;
return 0;
