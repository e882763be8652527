using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Canglan.Game.Tests.Online;

/// <summary>A line between game and server that is slow, swallows everything, or breaks.</summary>
sealed class BadLine : IDisposable
{
    readonly ConcurrentBag<TcpClient> ends = [];
    readonly TcpListener[] listeners;

    /// <param name="server">Its port; the line carries that one and the next.</param>
    public BadLine(int server)
    {
        Port = TestServer.FreePort();
        listeners = [.. Enumerable.Range(0, 2).Select(i => new TcpListener(IPAddress.Loopback, Port + i))];
        for (var i = 0; i < 2; i++) _ = Accept(listeners[i], server + i);
    }

    public int Port { get; }

    /// <summary>How long everything takes from now on.</summary>
    public TimeSpan Delay { get; set; }

    /// <summary>Nothing arrives any more, and nobody is told.</summary>
    public bool IsSilent { get; set; }

    public void Break()
    {
        foreach (var end in ends) end.Dispose();
    }

    public void Dispose()
    {
        foreach (var listener in listeners) listener.Stop();
        Break();
    }

    async Task Accept(TcpListener listener, int server)
    {
        listener.Start();
        try
        {
            while (true)
            {
                var (game, other) = (await listener.AcceptTcpClientAsync(), new TcpClient());
                ends.Add(game);
                ends.Add(other);
                _ = Join(game, other, server);
            }
        }
        catch (Exception fault) when (fault is SocketException or ObjectDisposedException) { }
    }

    async Task Join(TcpClient game, TcpClient other, int server)
    {
        try
        {
            await other.ConnectAsync(IPAddress.Loopback, server);
            await Task.WhenAny(Carry(game, other), Carry(other, game));
        }
        catch (SocketException) { }
        game.Dispose();
        other.Dispose();
    }

    /// <summary>A long way holds much at a time: what comes later needn't wait until the first has arrived.</summary>
    async Task Carry(TcpClient from, TcpClient to)
    {
        var (buffer, underWay) = (new byte[1 << 16], Task.CompletedTask);
        try
        {
            while (await from.GetStream().ReadAsync(buffer) is > 0 and var count)
                underWay = Write(underWay, Task.Delay(Delay), buffer[..count]);
            await underWay;
        }
        catch (Exception fault) when (fault is IOException or ObjectDisposedException or InvalidOperationException) { }

        async Task Write(Task earlier, Task way, byte[] bytes)
        {
            await earlier;
            await way;
            if (!IsSilent) await to.GetStream().WriteAsync(bytes);
        }
    }
}
