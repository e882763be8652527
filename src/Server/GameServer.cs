/*
 * Puts the server together and owns its lifetime. The constructor opens the accounts, makes the
 * room and builds the web application; Start opens the ports, and DisposeAsync shuts everything
 * down. Game connections go to PlayerHandler, while the next port up speaks HTTP for Copies. Both
 * draw on the same accounts, limits and mishaps.
 */
using System.Net;
using System.Security.Cryptography.X509Certificates;
using Canglan.Wire;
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

    readonly ServerOptions options;
    readonly Limits limits;
    readonly Mishaps mishaps;
    readonly Crowd crowd = new();
    readonly WebApplication app;

    public GameServer(ServerOptions options)
    {
        this.options = options;
        limits = new(options.Time);
        mishaps = new(limits);
        // The order matters: OpenAccounts needs options and mishaps, Room needs Accounts, and
        // Build registers them all.
        Accounts = OpenAccounts();
        Room = new(Accounts, options.Time, mishaps);
        Addresses = [$"localhost:{options.Port}"];
        app = Build();
        Copies.Map(app);
    }

    public Accounts Accounts { get; }

    public Room Room { get; }

    /// <summary>What a player adds to "--server".</summary>
    public List<string> Addresses { get; }

    public Task Stopped => app.WaitForShutdownAsync();

    public Task Start() => app.StartAsync();

    public async ValueTask DisposeAsync()
    {
        // The application ends first, as its requests still use the accounts. It doesn't dispose
        // of instances handed to it ready-made, so Accounts is closed here.
        await app.DisposeAsync();
        Accounts.Dispose();
    }

    Accounts OpenAccounts()
    {
        Directory.CreateDirectory(options.DataFolder);
        var database = Path.Combine(options.DataFolder, "accounts.db");
        mishaps.Survives($"Taking {database} from other users", () => PrivateFile.Claim(database));
        return new(database, options.Space);
    }

    WebApplication Build()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.Services.AddSingleton(options).AddSingleton(Room).AddSingleton(Accounts).AddSingleton(limits).AddSingleton(mishaps)
            .AddSingleton(new Doorway(options.Places));
        builder.Services.Configure<HostOptions>(host => host.ShutdownTimeout = farewell);
        // OpenPorts runs only when Kestrel sets up its options, so Addresses is complete after
        // Start, not after the constructor.
        builder.WebHost.ConfigureKestrel(OpenPorts);
        return builder.Build();
    }

    void OpenPorts(KestrelServerOptions kestrel)
    {
        kestrel.Limits.MaxConcurrentConnections = MostConnections;
        // 16 << 20 is 16,777,216 bytes, the most that one copy may bring.
        kestrel.Limits.MaxRequestBodySize = Copies.Largest;
        Listen(kestrel, IPAddress.Loopback);
        // With nobody to open to, no certificate is read or made.
        if (options.OpenTo.Count == 0) return;
        var certificate = Certificate.LoadOrMake(Path.Combine(options.DataFolder, "server.pfx"));
        foreach (var address in options.OpenTo)
        {
            Listen(kestrel, address, certificate);
            Addresses.Add($"{address}:{options.Port}#{Certificate.Fingerprint(certificate)}");
        }
    }

    void Listen(KestrelServerOptions kestrel, IPAddress address, X509Certificate2? certificate = null)
    {
        kestrel.Listen(address, options.Port, listen => Prepare(listen).UseConnectionHandler<PlayerHandler>());
        kestrel.Listen(address, options.Port + 1, listen => Prepare(listen));

        ListenOptions Prepare(ListenOptions listen)
        {
            // Added before HTTPS, so a connection is counted before its handshake. One Crowd
            // serves all ports, so a machine's 20 places cover games and copies together.
            listen.Use(crowd.Admit);
            return certificate == null ? listen : listen.UseHttps(certificate);
        }
    }
}
