/*
 * Starts the server with the options from the command line, prints the addresses to join, and
 * serves the operator's console until the server stops. A failure to start that it recognises is
 * explained on the error stream and gives exit code 1; a normal stop gives 0.
 */
using Canglan.Server;
using Microsoft.AspNetCore.Connections;
using Microsoft.Data.Sqlite;

var options = ServerOptions.Read(args);
GameServer? server = null;
try
{
    server = new(options);
    await server.Start();
}
catch (Exception fault) when (fault is IOException or InvalidDataException or UnauthorizedAccessException or SqliteException)
{
    Console.Error.WriteLine(fault switch
    {
        { InnerException: AddressInUseException } => $"{fault.Message} Is a server running already? \"--port NUMBER\" takes another port.",
        SqliteException => $"The accounts in {options.DataFolder} can't be read: {fault.Message}",
        _ => fault.Message,
    });
    return 1;
}
await using (server)
{
    foreach (var address in server.Addresses) Mishaps.Print(Console.Out, $"Friends join with:  --server {address}");
    Mishaps.Print(Console.Out, "Type help for what an operator can do.");
    // Not awaited: the end of console input leaves the server running.
    _ = Task.Run(() => new Operator(server.Room, server.Accounts, Console.Out).Listen(Console.In));    // a console blocks whoever reads it
    await server.Stopped;
}
return 0;
