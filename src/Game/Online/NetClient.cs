using System.Reflection;
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>Marks a method that the peer may call by its name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class RpcAttribute : Attribute;

/// <summary>
/// The one client: carries calls to its peer, and the peer's calls to every registered object that has such a method. All of it
/// runs on the main thread.
/// </summary>
public sealed class NetClient(IPeer peer) : IRowClient
{
    readonly List<object> targets = [];

    public event Action? OnConnected, OnLost;

    /// <summary>Who answers. What an earlier one still has to say is none of the game's business.</summary>
    public IPeer Peer { get; set; } = peer;

    public bool Connected => Peer.IsConnected;

    public void Connect()
    {
        if (!Connected) Peer.Connect(this);
    }

    public void TellConnected() => OnConnected?.Invoke();

    public void TellLost() => OnLost?.Invoke();

    public void Register(object target)
    {
        if (!targets.Contains(target)) targets.Add(target);
    }

    /// <summary>A call of the peer is being answered.</summary>
    public bool IsReceiving { get; private set; }

    /// <summary>For what comes before a login. Without a connection the call is dropped; who must not lose it looks first.</summary>
    public void Send(string funtion, params object[] parm) => Send(Command.Call, funtion, parm);

    /// <summary>For all that follows a login.</summary>
    public void SendRT(string funtion, params object[] parm) => Send(Command.Reliable, funtion, parm);

    /// <summary>A field of a row that the peer has as well.</summary>
    public void Push(MccldbHashProto id, params object?[] parm)
    {
        if (Connected) Peer.Push(id, parm);
    }

    /// <summary>The new value of a field, for every registered row that has it.</summary>
    public void Receive(MccldbHashProto id, object?[] parm)
    {
        if (parm is not [var value]) return;
        foreach (var row in targets.OfType<DataRow>().ToArray()) row.Receive(id, value);
    }

    /// <summary>A call of the peer. One that nobody knows, or with other arguments, does nothing.</summary>
    public void Receive(string funtion, params object[] parm)
    {
        targets.RemoveAll(target => target is Node { IsAlive: false });
        foreach (var row in parm.OfType<DataRow>()) row.Client = this;
        var isInner = IsReceiving;      // a peer on this machine answers while it is being asked
        IsReceiving = true;
        try
        {
            foreach (var target in targets.ToArray())
                if (target.GetType().GetMethod(funtion) is { } method && Takes(method, parm))
                    method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, parm, null);
        }
        finally { IsReceiving = isInner; }
    }

    void Send(Command command, string funtion, object[] parm)
    {
        if (Connected) Peer.Call(command, funtion, parm);
    }

    static bool Takes(MethodInfo method, object[] parm) =>
        method.IsDefined(typeof(RpcAttribute))
        && method.GetParameters() is var wanted
        && wanted.Length == parm.Length
        && wanted.Zip(parm).All(pair => pair.First.ParameterType.IsInstanceOfType(pair.Second));
}
