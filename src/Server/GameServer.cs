using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Server.Kestrel.Core;

namespace Canglan.Server;

/// <summary>
/// The whole server: calls at its port, copies of saves at the next one; plain on this machine itself, encrypted for all others.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    const int MostConnections = 500;

    /// Nobody who plays leaves by himself when the server is told to end.
    static readonly TimeSpan farewell = TimeSpan.FromSeconds(2);

    readonly WebApplication app;

    public GameServer(ServerOptions options)
    {
        Directory.CreateDirectory(options.DataFolder);
        Accounts = new(Path.Combine(options.DataFolder, "accounts.db"));
        Room = new(Accounts);
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.Services.AddSingleton(Room).AddSingleton(Accounts).AddSingleton<Limits>().AddSingleton(new Doorway(options.Places));
        builder.Services.Configure<HostOptions>(host => host.ShutdownTimeout = farewell);
        builder.WebHost.ConfigureKestrel(kestrel =>
        {
            kestrel.Limits.MaxConcurrentConnections = MostConnections;
            kestrel.Limits.MaxRequestBodySize = Copies.Largest;
            kestrel.Listen(IPAddress.Loopback, options.Port, Serve);
            kestrel.Listen(IPAddress.Loopback, options.Port + 1);
            if (!options.IsOpen) return;
            var certificate = Certificate.LoadOrMake(Path.Combine(options.DataFolder, "server.pfx"));
            foreach (var address in OwnAddresses())
            {
                kestrel.Listen(address, options.Port, listen =>
                {
                    listen.UseHttps(certificate);
                    Serve(listen);
                });
                kestrel.Listen(address, options.Port + 1, listen => listen.UseHttps(certificate));
                Addresses.Add($"{address}:{options.Port}#{Certificate.Fingerprint(certificate)}");
            }
        });
        app = builder.Build();
        Copies.Map(app);
        Addresses.Insert(0, $"localhost:{options.Port}");
    }

    public Accounts Accounts { get; }

    public Room Room { get; }

    /// <summary>What a player adds to "--server".</summary>
    public List<string> Addresses { get; } = [];

    public Task Stopped => app.WaitForShutdownAsync();

    public Task Start() => app.StartAsync();

    public async ValueTask DisposeAsync()
    {
        await app.DisposeAsync();
        Accounts.Dispose();
    }

    static void Serve(ListenOptions listen) => listen.UseConnectionHandler<PlayerHandler>();

    static IEnumerable<IPAddress> OwnAddresses() => NetworkInterface.GetAllNetworkInterfaces()
        .Where(network => network.OperationalStatus == OperationalStatus.Up)
        .SelectMany(network => network.GetIPProperties().UnicastAddresses)
        .Select(address => address.Address)
        .Where(address => address.AddressFamily == AddressFamily.InterNetwork && !IPAddress.IsLoopback(address));
}
