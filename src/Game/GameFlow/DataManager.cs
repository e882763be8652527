using System.Text;
using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>
/// Begins a life when the game scene comes up, a new one or an old one from its file, and leads back to the title. What the title
/// wishes outlives the scenes.
/// </summary>
public sealed partial class DataManager : MonoSingleton<DataManager>
{
    const int Rehearsals = 3, Some = 50;
    const double CompilingTime = 1;
    const string Loads = "pplaytime";

    internal const string Playthroughs = "datas";

    /// <summary>The preference that counts the lives begun on this machine, from 0.</summary>
    public const string NewLives = "首次游玩";

    /// What testers want to look at afterwards.
    readonly List<string> allLog = [];
    readonly LocalLog debug = new();

    public DataManager() => Add(debug);

    public static DataManager I => Instance;

    /// <summary>The folder of all playthroughs, each in a folder of its own.</summary>
    public static string path => Path.Combine(Host.Current.Options.DataFolder, Playthroughs);

    /// <summary>An old life goes on, from <see cref="currentPath"/>.</summary>
    public static bool hasFile
    {
        get => Wished.HasFile;
        set => Wished.HasFile = value;
    }

    public static string currentPath => Wished.File;

    static Wish Wished => Host.Current.The(() => new Wish());

    /// <summary>Chooses the save that the next game scene goes on with. It is read while that scene is being built.</summary>
    public static void LoadGameFile(string file) => (Wished.File, Wished.HasFile, Wished.Life) = (file, true, Read(file));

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

    /// <summary>Notes something for testers, with the strength of the player; only while the game is being tested.</summary>
    public static void Add(string text)
    {
        if (PlayerManager.Instance.Setup.testMode) I.allLog.Add($"{GameData.Player.title}-{GameData.Player.WuXue()}:{text}");
    }

    public void OpenDebugMode() => debug.OpenDebugMode();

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
        NetWorkPlyaerMgr.I.isInGame = false;
        if (allLog.Count == 0) return;
        var file = Path.Combine(Host.Current.Options.DataFolder, $"TestLog-{DateTime.Now:hh-mm-ss}.txt");
        var notes = Encoding.UTF8.GetBytes(string.Concat(allLog.Select(line => line + "\r\n")));
        _ = Host.Current.Workers.Run("test log", () => Files.Write(file, stream => stream.Write(notes)));
    }

    static void NewGameStart()
    {
        Count(NewLives, first: 0);
        AchivementData.I.newPlayTime++;
        PlayerManager.Instance.OnStart += () => I.Start(() => RehearseSaving(SomeOf(GameData.I)));
        PlayerManager.Instance.Init();
        (GameData.I.bigUpData, GameData.I.characterUpDate) = (true, true);
        BeginDay(GameData.I);
        PlayerManager.Instance.NewStart();
    }

    /// <summary>The life is played today, and on this machine.</summary>
    static void BeginDay(GameData game)
    {
        game.deviceID = DeviceInfo.Id;
        game.InitLoad();
    }

    /// <summary>A copy with a few records of each kind.</summary>
    static GameData SomeOf(GameData life)
    {
        var world = life.worldData;
        return Host.Current.Records.Copy(new GameData
        {
            playerCharacter = life.playerCharacter, currentMissions = life.currentMissions,
            worldData = new()
            {
                allCharacters = [.. world.allCharacters.Take(Some)], allGongFaMiji = [.. world.allGongFaMiji.Take(Some)],
                allSects = world.allSects, martialFamilies = world.martialFamilies,
                cityDatas = world.cityDatas, allAdventures = world.allAdventures,
            },
        });
    }

    /// <summary>The first save would hold the game up, as its code gets quick only by running. So it runs on a copy.</summary>
    static async Task RehearseSaving(GameData copy)
    {
        for (var i = 0; i < Rehearsals; i++)
        {
            await Host.Current.Workers.Run("rehearsal", () => Host.Current.Records.Copy(copy));
            await Wait.RealSeconds(CompilingTime);
        }
    }

    static void Count(string key, int first) =>
        Host.Current.Preferences.Set(key, Host.Current.Preferences.GetInt(key, first - 1) + 1);

    sealed class Wish
    {
        public bool HasFile { get; set; }
        public string File { get; set; } = "";
        public Task<GameData>? Life { get; set; }
    }
}
