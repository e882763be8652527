/*
 * Joins the client to a server through one ServerLink at a time. The link calls back on threads of
 * its own, so each callback is queued in the inbox, which a task of the account manager hands out.
 * Outgoing calls go straight to the link, and are dropped while there is none.
 */
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>A server somewhere else. What it says reaches the game on the main thread.</summary>
public sealed class ServerPeer(ServerAddress address) : IPeer
{
    readonly Inbox inbox = new(Host.Current.Loop);
    bool isHandingOut;
    ServerLink? link;

    public bool IsConnected { get; private set; }

    /// <summary>Why the server doesn't let the game in. Empty when it does, or can't be reached.</summary>
    public string Refusal { get; private set; } = "";

    public void Connect(NetClient client)
    {
        // The controller calls again every 2 seconds, and an attempt may take longer, so one under
        // way is left alone.
        if (link != null) return;
        if (!isHandingOut) _ = NetWorkPlyaerMgr.I.Start(inbox.HandOut);
        isHandingOut = true;
        var mine = link = new(address);
        // Belongs to this attempt: Lost puts it into Refusal, so a refusal outlives its link, and
        // an attempt lost without one clears the words of the attempt before.
        var refusal = "";
        mine.Connected = () => Post(() =>
        {
            (IsConnected, Refusal) = (true, refusal = "");
            client.TellConnected();
        });
        mine.Called = (call, size) => Post(() =>
        {
            if (call.Name != "") client.Receive(call.Name, call.Arguments!);
            else client.Receive(call.Field, call.Arguments);
        }, size);
        mine.Refused = words => Post(() => Refusal = refusal = words);
        mine.Lost = () => Post(() =>
        {
            (link, Refusal) = (null, refusal);
            // An attempt that never got through isn't reported as lost.
            if (!IsConnected) return;
            IsConnected = false;
            client.TellLost();
        });
        mine.Open();

        void Post(Action action, int size = 0) => inbox.Add(() =>
        {
            // Tested when the action runs, not when it is queued: by then the link may have been
            // replaced, and its late words must not change the state of the next.
            if (link == mine && client.Peer == this) action();
        }, size);
    }

    public void Call(Command command, string funtion, object[] parm) => link?.Send(Message.Of(new Call(funtion, parm), command));

    public void Push(MccldbHashProto id, object?[] parm) => link?.Send(Message.Of(new Call(id, parm), Command.Reliable));

    public void Dispose()
    {
        inbox.Close();
        link?.Dispose();
        (link, IsConnected) = (null, false);
    }
}
