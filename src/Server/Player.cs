using System.Threading.Channels;
using Canglan.Wire;

namespace Canglan.Server;

/// <summary>One connection, and the account that has logged in on it.</summary>
public sealed class Player(string sender, Action hangUp)
{
    const int LongestQueue = 1000;

    readonly Channel<Message> outgoing = Channel.CreateBounded<Message>(new BoundedChannelOptions(LongestQueue) { SingleReader = true });

    /// <summary>The machine that it comes from.</summary>
    public string Sender => sender;

    /// <summary>Until then they wait, and nothing they ask is answered.</summary>
    public bool IsAdmitted { get; set; }

    public Account? Account { get; set; }

    /// <summary>On the server's own clock, which nobody sets back.</summary>
    public long LoggedInAt { get; set; }

    public ChannelReader<Message> Outgoing => outgoing.Reader;

    public void Call(string name, params object?[] arguments) => Send(Message.Of(new Call(name, arguments)));

    /// <summary>Never waits. Who doesn't read what they are sent is cut off.</summary>
    public void Send(Message message)
    {
        if (!outgoing.Writer.TryWrite(message)) hangUp();
    }

    /// <summary>Ends the connection.</summary>
    public void HangUp() => hangUp();

    /// <summary>Nothing more will be sent.</summary>
    public void Close() => outgoing.Writer.TryComplete();
}
