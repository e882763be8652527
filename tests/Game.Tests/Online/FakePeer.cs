using Canglan.Game.Online;
using Canglan.Wire;

namespace Canglan.Game.Tests.Online;

/// <summary>A server that notes what it is asked, and answers as a test wishes.</summary>
sealed class FakePeer : IPeer
{
    NetClient client = null!;

    public List<string> Calls { get; } = [];

    public bool IsConnected { get; set; } = true;

    /// <summary>The coins that it tells of; null for no answer.</summary>
    public int? Held { get; set; }

    public void Connect(NetClient client) { }

    public void Dispose() { }

    /// <summary>Takes the local peer's place, with somebody logged in or not.</summary>
    public FakePeer Begin(bool isLoggedIn = true)
    {
        client = NetWorkPlyaerMgr.I.Client;
        NetWorkPlyaerMgr.I.Use(this);
        if (isLoggedIn) Login();
        return this;
    }

    public void Login() => client.Receive("LoginCallback", true, "登录成功", "1", "清和");

    public void Call(Command command, string funtion, object[] parm)
    {
        Calls.Add($"{funtion}({string.Join(',', parm)})");
        if (funtion == "GetItemAmount") Answer();
    }

    public void Push(MccldbHashProto id, object?[] parm) => Calls.Add($"{(int)id}({string.Join(',', parm)})");

    public void Answer()
    {
        if (Held is { } amount) client.Receive("GetItemAmountCallback", new Play_savedataData(1001, amount));
    }
}
