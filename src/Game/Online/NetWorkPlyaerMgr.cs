using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>
/// The account manager: who is logged in, the settings that the peer hands out, and notices that lie above every scene. It lives
/// from its first use to the end of the program.
/// </summary>
public sealed partial class NetWorkPlyaerMgr : MonoSingleton<NetWorkPlyaerMgr>
{
    const string NoAnswer = "请求超时,请检查网络连接状态以及权限";
    const int LongestReport = 8000, LongestWarning = 300, WarningsPerMinute = 12;

    readonly WarningWindow warningWindow = new();
    readonly AccountButton openInfoBtn;
    readonly LostConnectMask lostConnectMask = new();
    readonly Column listMsgRoot = new() { Top = 120, Gap = 12, Across = Align.Centre, IsGhost = true };
    readonly Grants grants = new();
    readonly Quota warnings = new(WarningsPerMinute, 60);
    string lastReport = "";

    public NetWorkPlyaerMgr()
    {
        Client = new(ChoosePeer());
        (onLineItem, Controller) = (new(this), new(this));
        openInfoBtn = new(onLineItem);
        Client.Register(this);
        Client.Register(onLineItem);
        Add(openInfoBtn);
        Add(lostConnectMask);
        Put(warningWindow);
        Add(waitingMask);
        Add(listMsgRoot);
    }

    public static NetWorkPlyaerMgr I => Instance;

    public NetClient Client { get; }

    public NetWorlkController Controller { get; }

    public IPlatform Platform { get; set; } = new NoPlatform();

    public GolboData platformUser { get; } = new();

    public WaitingMask waitingMask { get; } = new();

    public NetWork_OnLineItem onLineItem { get; }

    /// <summary>The settings of this run.</summary>
    public SaveData saveData { get; private set; } = new();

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
        Logout();
        Client.Peer.Dispose();
        Client.Peer = peer;
        Controller.TryReconnect();
    }

    /// <summary>A peer finds an end of its words, so that the player can still play.</summary>
    [Rpc] public void ShowWarning(string text)
    {
        if (!Client.IsReceiving) warningWindow.Show("提示", text);
        else if (warnings.Allows()) warningWindow.Show("提示", Markup.Plain(Words.Cut(text, LongestWarning)));
    }

    /// <summary>For small files that couldn't be read.</summary>
    /// <param name="what">What they held.</param>
    public void TellBegunAnew(string what) => ShowWarning($"{what}无法读取，从头记起。\r\n各段行迹的存档都不受影响。");

    public void ShowMessage(string text) => GameObjectPool.Instance.Create(MessageText.Template, listMsgRoot).Show(text);

    /// <summary>Notes an achievement, and tells the player the first time.</summary>
    public void UnLockAc(string acid) => Platform.Reach(acid);

    /// <summary>Tells the peer of an error, once. Its beginning says where it was.</summary>
    public void SendReport(string textText)
    {
        if (!isLogin || textText == lastReport) return;
        lastReport = textText;
        Client.SendRT("OnReportBugNew", Words.Cut(textText, LongestReport), $"{VersionData.currentVersion}_{VersionData.BuildVersion}");
    }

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
        Host.Current.Root.Find<StartMenu>(evenHidden: false)?.ShowSettings();
        if (saveData.GetInt("测试") > 0 && Host.Current.Root.Find<ShowLog>() == null) Host.Current.Root.Add(new ShowLog());
    }

    [Rpc] public void GetGameTimeCallBack(int result) => currentGameTime = result;

    [Rpc] public void CheckAdsAmountCallBack(int result) => totalAmount = result;

    [Rpc] public void AddItems(string id, int amount) => grants.Add(id, $"{amount}");

    [Rpc] public void ReviewReward() => grants.Add(nameof(ReviewReward));

    [Rpc] public void HuoDongReward() => grants.Add(nameof(HuoDongReward));

    [Rpc] public void GongFaReward() => grants.Add(nameof(GongFaReward));

    protected override void Awake()
    {
        base.Awake();
        Controller.TryReconnect();
    }

    protected override void Update()
    {
        Controller.LookForReturn();
        grants.HandOut();
    }

    protected override void OnDestroy()
    {
        Client.Peer.Dispose();
        OpenCloud(null);
    }

    /// <summary>Below the notices and what else is there already.</summary>
    T Put<T>(T window) where T : WindowUI
    {
        window.WindowInit();
        Insert(0, window);
        return window;
    }

    IPeer ChoosePeer()
    {
        try { return Server == "" ? new LocalPeer() : new ServerPeer(ServerAddress.Read(Server)); }
        catch (FormatException mistake)
        {
            Host.Current.Log.Warning(mistake.Message);
            Server = "";
            return new LocalPeer();
        }
    }
}
