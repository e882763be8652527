using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>The other end of the game's calls: a server, or this machine alone. It answers through <see cref="NetClient"/>.</summary>
public interface IPeer : IDisposable
{
    bool IsConnected { get; }

    /// <summary>Tries to connect, unless that is going on, and tells the client when it has succeeded.</summary>
    void Connect(NetClient client);

    void Call(Command command, string funtion, object[] parm);

    void Push(MccldbHashProto id, object?[] parm);
}
