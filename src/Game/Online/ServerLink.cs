using System.Collections.Concurrent;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>One connection to a server. It reads and writes on two threads of its own, since it may last as long as the game.</summary>
sealed class ServerLink(ServerAddress address) : IDisposable
{
    const int LongestQueue = ushort.MaxValue, BufferSize = 1 << 16;
    static readonly TimeSpan patience = TimeSpan.FromSeconds(8), heartbeat = TimeSpan.FromSeconds(5), longestSilence = TimeSpan.FromSeconds(16);

    /// A connection that this one replaces could tell the server its number. It would give no right, so it stays 0.
    static readonly byte[] greeting = [0];

    readonly BlockingCollection<Message> outgoing = new(LongestQueue);
    readonly CancellationTokenSource closing = new();
    readonly TcpClient socket = new() { NoDelay = true };
    long lastHeard = Environment.TickCount64;

    /// <summary>They are called on the link's own thread; the last one once, whatever has happened.</summary>
    public Action? Connected, Lost;

    public Action<Call>? Called;

    /// <summary>The server is full: so many come first.</summary>
    public Action<int>? Queuing;

    public void Open() => Begin(Run);

    /// <summary>Drops it when too much is waiting already.</summary>
    public void Send(Message message) => outgoing.TryAdd(message);

    public void Dispose()
    {
        closing.Cancel();
        socket.Dispose();
    }

    static void Begin(Action work) => new Thread(() => work()) { IsBackground = true, Name = "server" }.Start();

    void Run()
    {
        try
        {
            using var limit = CancellationTokenSource.CreateLinkedTokenSource(closing.Token);
            limit.CancelAfter(patience);
            socket.ConnectAsync(address.Host, address.Port, limit.Token).AsTask().GetAwaiter().GetResult();
            using var stream = address.Fingerprint == "" ? socket.GetStream() : Encrypt(limit.Token);
            stream.Write(greeting);
            Begin(() => Write(stream));
            Read(stream);
        }
        catch (Exception fault) when (IsNetworkFault(fault)) { }
        finally
        {
            Dispose();
            Lost?.Invoke();
        }
    }

    static bool IsNetworkFault(Exception fault) =>
        fault is IOException or SocketException or AuthenticationException or ObjectDisposedException or OperationCanceledException;

    Stream Encrypt(CancellationToken limit)
    {
        var stream = new SslStream(socket.GetStream(), leaveInnerStreamOpen: false, (_, certificate, _, _) => address.Accepts(certificate));
        stream.AuthenticateAsClientAsync(new SslClientAuthenticationOptions { TargetHost = address.Host }, limit).GetAwaiter().GetResult();
        return stream;
    }

    void Read(Stream stream)
    {
        var (buffer, frames, messages) = (new byte[BufferSize], new Frames(Frames.Longest), new List<Message>());
        while (stream.Read(buffer) is > 0 and var count)
        {
            Volatile.Write(ref lastHeard, Environment.TickCount64);
            frames.Read(buffer.AsSpan(0, count), messages);
            foreach (var message in messages) Take(message);
            messages.Clear();
        }
    }

    void Take(Message message)
    {
        if (message.Command == Command.Acknowledged) Connected?.Invoke();
        else if (message.Command == Command.HeartbeatRequest) Send(Message.Of(Command.HeartbeatReply));
        else if (message is { IsCall: false, Command: Command.Queuing }) ReadPlace(message.Body);
        else if (message is { IsCall: true, Command: Command.Call })
        {
            try { Called?.Invoke(Call.Read(message.Body)); }
            catch (InvalidDataException) { }    // one call that can't be read says nothing about the next
        }
    }

    void ReadPlace(byte[] body)
    {
        var reader = new WireReader(body);
        try
        {
            reader.Compact();
            Queuing?.Invoke(reader.Compact() - 1);
        }
        catch (InvalidDataException) { }
    }

    /// <summary>Whatever waits, and a heartbeat when nothing does. A server that stays silent is lost.</summary>
    void Write(Stream stream)
    {
        try
        {
            while (!closing.IsCancellationRequested)
            {
                var isWaiting = outgoing.TryTake(out var message, (int)heartbeat.TotalMilliseconds, closing.Token);
                stream.Write(isWaiting ? Frames.Pack(message!, outgoing.TryTake) : Frames.Pack(Message.Of(Command.HeartbeatRequest)));
                if (Environment.TickCount64 - Volatile.Read(ref lastHeard) > longestSilence.TotalMilliseconds) Dispose();
            }
        }
        catch (Exception fault) when (IsNetworkFault(fault)) { Dispose(); }
    }
}
