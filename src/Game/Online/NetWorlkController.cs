namespace Canglan.Game.Online;

/// <summary>Keeps the client connected, and tells the account what becomes of the connection.</summary>
public sealed class NetWorlkController
{
    const double ReconnectDelay = 2;

    readonly NetWorkPlyaerMgr account;
    bool isReconnectRunning;

    public NetWorlkController(NetWorkPlyaerMgr account)
    {
        this.account = account;
        account.Client.OnConnected += OnConnected;
        account.Client.OnLost += OnDisconnect;
    }

    /// <summary>Runs once at the next connection. A later one takes its place.</summary>
    public Action? connectAc { get; set; }

    /// <summary>Tries at once, and again and again until there is a connection.</summary>
    public void TryReconnect()
    {
        if (!isReconnectRunning) account.Start(StaringReconnecting);
    }

    async Task StaringReconnecting()
    {
        isReconnectRunning = true;
        try
        {
            while (!account.Client.Connected)
            {
                account.Client.Connect();
                if (!account.Client.Connected) await Wait.RealSeconds(ReconnectDelay);
            }
        }
        finally { isReconnectRunning = false; }
    }

    void OnConnected()
    {
        account.OnSerStart();
        var action = connectAc;
        connectAc = null;
        action?.Invoke();
    }

    void OnDisconnect()
    {
        account.Logout();
        TryReconnect();
    }
}
