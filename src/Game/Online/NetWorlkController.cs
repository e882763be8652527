namespace Canglan.Game.Online;

/// <summary>Keeps the client connected, and tells the account what becomes of the connection.</summary>
public sealed class NetWorlkController
{
    const double ReconnectDelay = 2, ResumeDebounce = 1;

    readonly NetWorkPlyaerMgr account;
    bool isReconnectRunning, isAway;
    double lastResumeHandleTime = double.NegativeInfinity;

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

    /// <summary>Whoever takes the window up again finds his connection and his account.</summary>
    public void LookForReturn()
    {
        var wasAway = isAway;
        isAway = Host.Current.Desktop.IsHidden;
        if (wasAway && !isAway) TryHandleAppResume();
    }

    void TryHandleAppResume()
    {
        var now = Host.Current.Clock.RealTime;
        if (now - lastResumeHandleTime < ResumeDebounce) return;
        lastResumeHandleTime = now;
        if (!account.Client.Connected) TryReconnect();
        else if (!account.isLogin) account.OnSerStart();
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
        Host.Current.Log.Message("当连接成功OnConnected");
        account.OnSerStart();
        var action = connectAc;
        connectAc = null;
        action?.Invoke();
    }

    void OnDisconnect()
    {
        Host.Current.Log.Message("当断开连接OnDisconnect");
        account.Logout();
        TryReconnect();
    }
}
