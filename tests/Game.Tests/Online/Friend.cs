/*
 * Speaks the wire protocol over a real socket, so that tests can put a second player on a server.
 * Send packs a call into a frame; Read takes in whatever has arrived, notes admission and queues
 * the calls. WaitForPlace, Hear and IsCutOff repeat Read until they have their answer, and block
 * the test meanwhile.
 */
using System.Net.Sockets;
using Canglan.Wire;

namespace Canglan.Game.Tests.Online;

/// <summary>Another player's game, as the server sees it.</summary>
sealed class Friend : IDisposable
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    readonly TcpClient socket;
    readonly Frames frames = new(Frames.Longest);
    readonly Queue<Call> heard = new();
    bool isAdmitted;

    public Friend(int port)
    {
        // A read that waits longer than this throws an IOException, so a silent server can't hang
        // a test.
        socket = new("localhost", port) { ReceiveTimeout = (int)patience.TotalMilliseconds };
        socket.GetStream().Write([0]);
    }

    public void Send(string name, params object[] arguments) => Send(Frames.Pack(Message.Of(new Call(name, arguments), Command.Reliable)));

    public void Send(byte[] bytes) => socket.GetStream().Write(bytes);

    /// <summary>What somebody asks before he has a place isn't answered.</summary>
    public void WaitForPlace()
    {
        while (!isAdmitted) Assert.True(Read(), "The server has no place.");
    }

    /// <summary>The arguments of the next call of that name; what comes before it is forgotten.</summary>
    public object?[] Hear(string name)
    {
        while (true)
        {
            // The queue comes before the socket, as one read may bring several calls. Those behind
            // the match stay for the next Hear.
            while (heard.TryDequeue(out var call))
                if (call.Name == name) return call.Arguments;
            Assert.True(Read(), $"The server has hung up before {name}.");
        }
    }

    public bool IsCutOff()
    {
        try
        {
            while (Read()) heard.Clear();
            return true;
        }
        catch (IOException fault) { return fault.InnerException is SocketException { SocketErrorCode: not SocketError.TimedOut and not SocketError.WouldBlock }; }
    }

    public void Dispose() => socket.Dispose();

    bool Read()
    {
        var (buffer, messages) = (new byte[4096], new List<Message>());
        var count = socket.GetStream().Read(buffer);
        // A frame may be split over several reads; frames lives as long as the connection and
        // keeps the beginning.
        Assert.True(frames.Read(buffer.AsSpan(0, count), messages));
        isAdmitted |= messages.Any(message => message.Command == Command.Acknowledged);
        foreach (var message in messages.Where(message => message.IsCall)) heard.Enqueue(Call.Read(message.Body));
        // Zero bytes mean that the server has closed its side.
        return count > 0;
    }
}
