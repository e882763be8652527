namespace Canglan.Game.Online;

/// <summary>
/// The account manager: the settings that the service hands out, the age gate's switch, and notices that lie above every scene.
/// It lives from its first use to the end of the program.
/// </summary>
public sealed class NetWorkPlyaerMgr : MonoSingleton<NetWorkPlyaerMgr>
{
    readonly WarningWindow warningWindow = new();
    readonly Column listMsgRoot = new() { Top = 120, Gap = 12, Across = Align.Centre, IsGhost = true };

    public NetWorkPlyaerMgr()
    {
        warningWindow.WindowInit();
        Add(warningWindow);
        Add(listMsgRoot);
        foreach (var (key, value) in Service.Settings()) saveData.Set(key, value);
    }

    public static NetWorkPlyaerMgr I => Instance;

    public IAccountService Service { get; set; } = new LocalAccountService();

    /// <summary>The settings of this run.</summary>
    public SaveData saveData { get; } = new();

    /// <summary>A life is being played.</summary>
    public bool isInGame { get; set; }

    /// <summary>Whether the gate stands before New game and Load. It does until the service says otherwise.</summary>
    public bool useFAngChenMi => Service.UsesAgeGate ?? true;

    /// <summary>The gate has been passed in this run of the program.</summary>
    public bool btnFuntional { get; set; }

    /// <summary>The coins to display, whenever their number is known anew.</summary>
    public event Action<int>? onUpdateAdsCoin;

    protected override bool OutlivesScenes => true;

    public void ShowWarning(string text) => warningWindow.Show("提示", text);

    /// <summary>For small files that couldn't be read.</summary>
    /// <param name="what">What they held.</param>
    public void TellBegunAnew(string what) => ShowWarning($"{what}无法读取，从头记起。\r\n各段行迹的存档都不受影响。");

    public void ShowMessage(string text) => GameObjectPool.Instance.Create(MessageText.Template, listMsgRoot).Show(text);

    /// <summary>Notes an achievement, and tells the player the first time.</summary>
    public void UnLockAc(string acid) => Achievements.Reach(acid);

    public void UpdateAdsCoin(int amount) => onUpdateAdsCoin?.Invoke(amount);
}
