using System.Net;
using System.Net.Sockets;
using Canglan.Server;

namespace Canglan.Game.Tests.Online;

/// <summary>The real server, with a folder and a port of its own. It can be stopped, and started again with what it knows.</summary>
sealed class TestServer : IAsyncDisposable
{
    public string Folder { get; } = Directory.CreateTempSubdirectory("canglan-server-").FullName;

    public int Port { get; } = FreePort();

    public GameServer Current { get; private set; } = null!;

    public Accounts Accounts => Current.Accounts;

    public async Task Start(Func<ServerOptions, ServerOptions>? change = null)
    {
        var options = new ServerOptions(Folder, Port);
        Current = new(change == null ? options : change(options));
        await Current.Start();
    }

    public ValueTask Stop() => Current.DisposeAsync();

    public async ValueTask DisposeAsync()
    {
        await Stop();
        Directory.Delete(Folder, recursive: true);
    }

    /// <summary>The one after it is free as well.</summary>
    public static int FreePort()
    {
        while (true)
        {
            using var first = new TcpListener(IPAddress.Loopback, 0);
            first.Start();
            var port = ((IPEndPoint)first.LocalEndpoint).Port;
            using var second = new TcpListener(IPAddress.Loopback, port + 1);
            try { second.Start(); }
            catch (SocketException) { continue; }
            return port;
        }
    }
}
