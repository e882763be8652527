using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>
/// Begins a life when the game scene comes up, a new one or an old one from its file, and leads back to the title. What the title
/// wishes outlives the scenes.
/// </summary>
public sealed class DataManager : MonoSingleton<DataManager>
{
    const string NewLives = "首次游玩", Loads = "pplaytime";

    /// In pixels.
    const float FreeEdge = 24;

    public static DataManager I => Instance;

    /// <summary>The folder of all playthroughs, each in a folder of its own.</summary>
    public static string path => Path.Combine(Host.Current.Options.DataFolder, "datas");

    /// <summary>An old life goes on, from <see cref="currentPath"/>.</summary>
    public static bool hasFile
    {
        get => Wished.HasFile;
        set => Wished.HasFile = value;
    }

    public static string currentPath => Wished.File;

    static Wish Wished => Host.Current.The(() => new Wish());

    /// <summary>Chooses the save that the next game scene goes on with.</summary>
    public static void LoadGameFile(string file) => (Wished.File, Wished.HasFile) = (file, true);

    /// <summary>Leaves the game. Nothing of the life remains but its files.</summary>
    public void BackToMenu() => Host.Current.Scenes.Load(Game.Title);

    /// <summary>Keeps the edges of the screen free, as shares of its width.</summary>
    /// <param name="isCustom">The player has set them.</param>
    public void ApplyMainInfoSafeArea(float left, float right, bool isCustom)
    {
        var game = GameData.I;
        (game.screenLeftPercent, game.screenRightPercent) = (Math.Clamp(left, 0, 1), Math.Clamp(right, 0, 1));
        game.hasCustomScreenSafeArea |= isCustom;
    }

    /// <summary>As wide as the screen is now, unless the player has decided otherwise.</summary>
    void ApplyDefaultSafeArea()
    {
        if (GameData.I.hasCustomScreenSafeArea) return;
        var share = FreeEdge / Host.Current.Screen.Pixels.Width;
        ApplyMainInfoSafeArea(share, share, isCustom: false);
    }

    /// <summary>It stands on the stage last, so everything else is there by now.</summary>
    protected override void Awake()
    {
        base.Awake();
        Session.Begin();
        NetWorkPlyaerMgr.I.isInGame = true;
        if (hasFile) Start(OnLoading);
        else NewGameStart();
    }

    protected override void OnDestroy()
    {
        Session.Begin();
        GameData.I = null!;
    }

    void NewGameStart()
    {
        Count(NewLives, first: 0);
        AchivementData.I.newPlayTime++;
        PlayerManager.Instance.Init();
        (GameData.I.bigUpData, GameData.I.characterUpDate) = (true, true);
        ApplyDefaultSafeArea();
        PlayerManager.Instance.NewStart();
    }

    /// <summary>Reads the save under the cover. Whatever goes wrong there is told, and leads on.</summary>
    async Task OnLoading()
    {
        LoadingWindow.I.OnLoad();
        Count(Loads, first: 1);
        var file = currentPath;
        try
        {
            var game = await Host.Current.Workers.Run("load", () => SaveSlots.Read(file));
            await Wait.Frame();   // ends here if the player has left meanwhile
            Resume(game);
            LoadingWindow.I.OnLoadDone();
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            GameData.I = null!;
            Refuse(file, fault);
        }
    }

    /// <summary>Everything on the stage learns of the loaded life within one frame, so that nothing sees half of it.</summary>
    void Resume(GameData game)
    {
        GameData.I = game;
        game.BindSharedRecords();
        OldSaves.Migrate(game);
        game.deviceID = DeviceInfo.Id;
        PlayerManager.Instance.InitWithData();
        WarFogManager.Instance.InitWithData();
        CharacterMgr.Instance.InitWithData();
        game.worldData.LoadInit();
        game.InitLoad();
        AdventureSignManager.Instance.Refresh();
        ApplyDefaultSafeArea();
        GuideSystem.OnLoadDataDone();
        PlayerManager.Instance.OnMoveInFinal();
    }

    /// <summary>Tells why a save can't be read, and offers the one before it.</summary>
    void Refuse(string file, Exception fault)
    {
        Host.Current.Log.Warning($"{Path.GetFileName(file)}: {fault}");
        var older = SaveSlots.Before(file);
        SaveSlots.SetAside(file, fault);
        var problem = $"存档“{Path.GetFileNameWithoutExtension(file)}”{Reason(fault)}。";
        if (older == null) WarningWindow.I.Show("提示", problem + "\r\n此前也没有别的存档了。", BackToMenu, "返回标题");
        else WarningWindow.I.Show("提示", $"{problem}\r\n可以从更早的“{Path.GetFileNameWithoutExtension(older)}”继续。", () => GoOn(older), "继续", BackToMenu, "返回标题");
    }

    static void Count(string key, int first) =>
        Host.Current.Preferences.Set(key, Host.Current.Preferences.GetInt(key, first - 1) + 1);

    static void GoOn(string file)
    {
        LoadGameFile(file);
        Host.Current.Scenes.Load(Game.Play);
    }

    static string Reason(Exception fault) => (fault as RecordFileException)?.Fault switch
    {
        FileFault.Empty => "是空的",
        FileFault.Foreign => "不是这个游戏的存档",
        FileFault.Newer => "出自更新的版本，要先更新游戏才能读取",
        FileFault.Damaged => "已经损坏，无法读取",
        _ => "读取失败",
    };

    sealed class Wish
    {
        public bool HasFile { get; set; }
        public string File { get; set; } = "";
    }
}
