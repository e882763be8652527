namespace Canglan.Game.Online;

/// <summary>
/// The account manager: who is logged in, the settings that the peer hands out, and notices that lie above every scene. It lives
/// from its first use to the end of the program.
/// </summary>
public sealed class NetWorkPlyaerMgr : MonoSingleton<NetWorkPlyaerMgr>
{
    readonly WarningWindow warningWindow = new();
    readonly UserInfoPanel infoMask = new();
    readonly WaitingMask waitingMask = new();
    readonly Column listMsgRoot = new() { Top = 120, Gap = 12, Across = Align.Centre, IsGhost = true };

    public NetWorkPlyaerMgr()
    {
        onLineItem = new(this);
        Client.Register(this);
        Client.Register(onLineItem);
        Client.OnConnected += OnSerStart;
        foreach (var window in new WindowUI[] { infoMask, warningWindow })
        {
            window.WindowInit();
            Add(window);
        }
        Add(waitingMask);
        Add(listMsgRoot);
    }

    public static NetWorkPlyaerMgr I => Instance;

    public NetClient Client { get; } = new(new LocalPeer());

    public IPlatform Platform { get; set; } = new NoPlatform();

    public NetWork_OnLineItem onLineItem { get; }

    /// <summary>The settings of this run.</summary>
    public SaveData saveData { get; private set; } = new();

    public bool isLogin { get; private set; }

    /// <summary>The name of the account that is logged in.</summary>
    public string playerName { get; private set; } = "";

    /// <summary>What waits for the next login, each once.</summary>
    public List<Action> onLoginSuccess { get; } = [];

    /// <summary>A life is being played.</summary>
    public bool isInGame { get; set; }

    /// <summary>The peer has said whether it wants the gate.</summary>
    public bool hasInitedComplet { get; private set; }

    /// <summary>Whether the gate stands before New game and Load. It does until the peer says otherwise.</summary>
    public bool useFAngChenMi { get => field && Platform.HasIdentityCheck; private set; } = true;

    /// <summary>The gate has been passed in this run of the program.</summary>
    public bool btnFuntional { get; set; }

    /// <summary>The minutes that the account has played in all.</summary>
    public int currentGameTime { get; private set; }

    /// <summary>The rewards that the account has had today.</summary>
    public int totalAmount { get; private set; }

    protected override bool OutlivesScenes => true;

    /// <summary>From now on that peer answers.</summary>
    public void Use(IPeer peer)
    {
        isLogin = false;
        Client.Peer = peer;
        Client.Connect();
    }

    [Rpc] public void ShowWarning(string text) => warningWindow.Show("提示", text);

    /// <summary>For small files that couldn't be read.</summary>
    /// <param name="what">What they held.</param>
    public void TellBegunAnew(string what) => ShowWarning($"{what}无法读取，从头记起。\r\n各段行迹的存档都不受影响。");

    public void ShowMessage(string text) => GameObjectPool.Instance.Create(MessageText.Template, listMsgRoot).Show(text);

    /// <summary>Notes an achievement, and tells the player the first time.</summary>
    public void UnLockAc(string acid) => Achievements.Reach(acid);

    public void OpenUserInfo() => infoMask.Show();

    /// <summary>Nothing below can be pressed until the work has ended.</summary>
    public async Task<T> WaitFor<T>(string text, Task<T> work)
    {
        if (work.IsCompleted) return await work;
        waitingMask.Show(text);
        try { return await work; }
        finally { waitingMask.SetActive(false); }
    }

    [Rpc] public void SendLocal(bool useAdditoon) => (hasInitedComplet, useFAngChenMi) = (true, useAdditoon);

    [Rpc] public void ReciveSetting(Dictionary<string, string> setting)
    {
        saveData = new();
        foreach (var (key, value) in setting) saveData.Set(key, value);
    }

    [Rpc] public void LoginCallback(bool result, string rContent, string id, string name)
    {
        if (rContent != "登录成功") return;
        (isLogin, playerName) = (true, name);
        Action[] waiting = [.. onLoginSuccess];
        onLoginSuccess.Clear();
        foreach (var action in waiting) action();
        if (isInGame && NetChatWindow.IsReady) NetChatWindow.I.CollectHistory();
    }

    [Rpc] public void GetGameTimeCallBack(int result) => currentGameTime = result;

    [Rpc] public void CheckAdsAmountCallBack(int result) => totalAmount = result;

    protected override void Awake()
    {
        base.Awake();
        Client.Connect();
    }

    void OnSerStart() => Client.Send("GetInfo", "GetInfo");
}
