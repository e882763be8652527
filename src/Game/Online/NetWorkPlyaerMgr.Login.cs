using Canglan.Wire;

namespace Canglan.Game.Online;

/// How somebody logs in: by himself with what was remembered, or in the login window.
partial class NetWorkPlyaerMgr
{
    const double AnswerTime = 10;
    const int LongestName = 20;

    readonly RememberedAccount remembered = new();
    RememberedAccount.Entry? attempt;
    bool isAnswered, hasLeftPlatform;

    /// They are made when they are first needed, since most games begin without them.
    UserInfoPanel infoMask => field ??= Put(new UserInfoPanel());
    LoginPanel loginPanel => field ??= Put(new LoginPanel());

    /// <summary>The server that the game belongs to; empty for who plays alone.</summary>
    public string Server { get; private set; } = Host.Current.Preferences.GetString(ServerAddress.Key);

    public bool isLogin { get; private set; }

    /// <summary>The name of the account that is logged in.</summary>
    public string playerName { get; private set; } = "";

    /// <summary>What it is logged in with. Who plays alone has none.</summary>
    public string accountId { get; private set; } = "";

    /// <summary>What waits for the next login, each once.</summary>
    public List<Action> onLoginSuccess { get; } = [];

    /// <summary>The account panel, or the way to it.</summary>
    public void OpenUserInfo()
    {
        if (isLogin) infoMask.Show();
        else ShowLogin();
    }

    /// <summary>The way from the title. Without a connection it says so.</summary>
    public void PressAccount()
    {
        if (Client.Connected) OpenUserInfo();
        else
        {
            lostConnectMask.Show();
            Controller.TryReconnect();
        }
    }

    public void ShowLogin()
    {
        loginPanel.Open();
        if (Client.Connected) return;
        lostConnectMask.Show();
        Controller.connectAc = () => ShowWarning("网络连接已恢复");
        ShowWarning("网络连接异常,请等待重连");
    }

    /// <summary>
    /// Leaves the platform, with the copies that it keeps, until the player logs in again or the next start. The account itself stays
    /// until another takes its place.
    /// </summary>
    public async Task LeavePlatform()
    {
        waitingMask.Show("登出中");
        try { await Platform.Logout(); }
        catch (PlatformException fault) { Host.Current.Log.Warning($"[platform] {fault.Message}"); }
        finally { waitingMask.SetActive(false); }
        (platformUser.TdsUser, platformUser.profile, platformUser.m_sprite) = (null, null, null);
        hasLeftPlatform = true;
        OpenCloud(null);
        infoMask.Close();
        ShowLogin();
    }

    public void Logout()
    {
        isLogin = false;
        OpenCloud(null);
    }

    /// <summary>At each connection: the settings, and the account of last time. Failing that, the platform's user gets one by himself.</summary>
    public void OnSerStart()
    {
        Client.Send("GetInfo", "GetInfo");
        if (isLogin) return;
        if (remembered.Read() is { } known && known.Server == Server) OnLogin(known.Id, known.Password);
        else if (platformUser is { TdsUser: { } user, profile: { openid: not "" } profile }) OnGuestLogin(profile, user.Secret);
    }

    public Task Log(string id, string password)
    {
        hasLeftPlatform = false;
        return Ask("登录中", () => OnLogin(id, password));
    }

    public Task Regis(string name, string id, string password) => Ask("注册中", () => Client.Send("Register", name, id, password));

    [Rpc] public void LoginCallback(bool result, string rContent, string id, string name)
    {
        Host.Current.Log.Message($"{rContent},{result}---{id},{name}");
        isAnswered = true;
        switch (rContent)
        {
            case "没有账号": ShowWarning("您输入的账号不存在,请确认或注册"); break;
            case "账号或密码错误": ShowWarning("密码错误，请检查"); break;
            case "你的账号在其他地方被登录":
                Logout();
                ShowWarning(rContent);
                break;
            case "登录成功" when !isLogin || attempt != null: OnLoginSuccessd(id, name); break;
        }
    }

    [Rpc] public void RegisterCallback(string result)
    {
        isAnswered = true;
        switch (result)
        {
            case "账户名已经存在" or "昵称已存在": ShowWarning(result); break;
            case "昵称非法": ShowWarning("昵称非法!"); break;
            case "注册成功":
                loginPanel.ShowRegistered();
                ShowWarning("注册成功!请登录!");
                break;
        }
    }

    void OnLogin(string id, string password)
    {
        attempt = new(Server, id, password);
        Client.Send("Login", id, password);
    }

    /// <summary>The platform vouches for him, so nothing is remembered here.</summary>
    void OnGuestLogin(TapProfileData profile, string secret)
    {
        (attempt, hasLeftPlatform) = (new(Server, Id: "", secret), false);
        Client.Send("GuestLogin", profile.name, profile.openid, secret);
    }

    void OnLoginSuccessd(string id, string name)
    {
        (isLogin, accountId, playerName) = (true, Words.Line(id, LongestName), Words.Line(name, LongestName));
        if (attempt is { } account)
        {
            if (account.Id != "") remembered.Write(account);
            if (Server != "" && !hasLeftPlatform) OpenCloud(new ServerSaves(ServerAddress.Read(Server), id, account.Password));
        }
        attempt = null;
        if (!hasLeftPlatform && Children.OfType<LoginPanel>().Any()) loginPanel.Close();
        Action[] waiting = [.. onLoginSuccess];
        onLoginSuccess.Clear();
        foreach (var action in waiting) action();
        if (Server != "") Client.SendRT("RecivedClientInfos", DeviceInfo.ForServer());
        if (isInGame || Server != "") Start(() => onLineItem.GetAdsCoin(refreshCount: true));
        if (!isInGame) return;
        onLineItem.RefreshCargo();
        if (NetChatWindow.IsReady) NetChatWindow.I.CollectHistory();
    }

    /// <summary>Nothing can be pressed until the answer, or until it is clear that none will come.</summary>
    async Task Ask(string words, Action send)
    {
        isAnswered = false;
        waitingMask.Show(words);
        try
        {
            send();
            var latest = Host.Current.Clock.RealTime + AnswerTime;
            await Wait.Until(() => isAnswered || Host.Current.Clock.RealTime >= latest);
        }
        finally { waitingMask.SetActive(false); }
        if (!isAnswered) ShowWarning(NoAnswer);
    }
}
