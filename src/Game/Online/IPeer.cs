namespace Canglan.Game.Online;

/// <summary>The other end of the game's calls: a server, or this machine alone. It answers through <see cref="NetClient"/>.</summary>
public interface IPeer
{
    bool IsConnected { get; }

    /// <summary>Tries to connect, and tells the client when that has succeeded.</summary>
    void Connect(NetClient client);

    void Call(string funtion, object[] parm);
}
