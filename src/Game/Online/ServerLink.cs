using System.Collections.Concurrent;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;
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

    /// <summary>With the bytes that the call has taken.</summary>
    public Action<Call, int>? Called;

    /// <summary>Why the server doesn't let the game in, in the player's words.</summary>
    public Action<string>? Refused;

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
        var stream = new SslStream(socket.GetStream(), leaveInnerStreamOpen: false, (_, certificate, _, _) => IsOurs(certificate));
        stream.AuthenticateAsClientAsync(new SslClientAuthenticationOptions { TargetHost = address.Host }, limit).GetAwaiter().GetResult();
        return stream;

        bool IsOurs(X509Certificate? certificate)
        {
            if (address.Accepts(certificate)) return true;
            Refused?.Invoke("服务器的凭证与地址不符，请向主人要来新的地址");
            return false;
        }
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
        else if (message.Command == Command.ServerFull) Refused?.Invoke("服务器已满，门外也站满了人，稍后自会再试");
        else if (message is { IsCall: true, Command: Command.Call })
        {
            try { Called?.Invoke(Call.Read(message.Body), message.Body.Length); }
            catch (InvalidDataException) { }    // one call that can't be read says nothing about the next
        }
    }

    void ReadPlace(byte[] body)
    {
        var reader = new WireReader(body);
        try
        {
            reader.Compact();
            Refused?.Invoke($"服务器已满，前面还有{reader.Compact() - 1}人");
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
