/*
 * Builds the title screen and leads from it into the game. A new life and an old one both end in
 * OnStart, which covers the change of scene; before that, NewLife tells DataManager that there is
 * no file, or SaveList has loaded one. Both buttons pass through AfterTheGate first. News, links
 * and the update notice depend on the data in NetWorkPlyaerMgr, which ShowSettings reads in Awake
 * and again whenever it is called.
 */
using System.Globalization;
using Canglan.Game.Online;
using Canglan.Stage.Sound;

namespace Canglan.Game.GameFlow;

/// <summary>The title: a new life, an old one, or away. Notes and links from outside appear when there are any.</summary>
public sealed class StartMenu : MonoSingleton<StartMenu>
{
    /// <summary>
    /// The wait between asking for the loading scene and loading the game scene, so that the first
    /// can cover the second.
    /// </summary>
    const double CoverTime = 0.1;

    readonly AudioSource music = new()
    {
        Loop = true, Clip = Host.Current.Resources.Clip("music/title"), Volume = 0.6f, Mute = AudioVolumePrefs.IsMute,
    };
    readonly Panel menu = new() { Left = 0, Width = 1000, Height = 1080 };
    readonly Column ways = new() { Left = 200, Top = 512, Gap = 14, Across = Align.Start };
    readonly Row links = new() { Left = 230, Top = 962, Gap = 34 };
    readonly MenuButton start, load, quit;
    readonly LinkButton develope = new("告示"), update = new("更新"), qqBtn = new("玩家频道"), fanKui = new("反馈");
    readonly Row newsGo = new() { Left = 236, Top = 880, Gap = 14 };
    readonly Text newsText = new("", TextStyle.Body) { Markup = false, Width = 640, MaxLines = 2 };
    readonly SaveList loadWindow;
    readonly Notices notices = new();

    public StartMenu()
    {
        start = new("新的江湖", () => AfterTheGate(NewLife)) { Name = nameof(start) };
        load = new("旧日行迹", () => AfterTheGate(OnLoad)) { Name = nameof(load) };
        quit = new("离去", Host.Current.Quit) { Name = nameof(quit) };
        loadWindow = new(OnStart);

        develope.Clicked += notices.ShowLetter;
        update.Clicked += () => OpenSetting("安卓更新");
        qqBtn.Clicked += () => OpenSetting("qq频道");
        fanKui.Clicked += () => OpenSetting("反馈");

        var picture = new Picture("scenes/title") { Fit = PictureFit.Cover };
        picture.Fill();
        this.With(new AduioMgr(), music, picture, menu);
        BuildMenu();
        foreach (var part in new Control[] { new UpdateNotes(), loadWindow, notices }) Add(part);
    }

    /// <summary>Leaves the title for the game, which looks at the <see cref="DataManager"/> to see what is wanted.</summary>
    public void OnStart()
    {
        // Loading is added on top of the title, which stays until the delayed call loads Play.
        Host.Current.Scenes.LoadAdditive(Game.Loading);
        Host.Current.Root.CallLater(nameof(OnStart), CoverTime, () => Host.Current.Scenes.Load(Game.Play));
    }

    protected override void Awake()
    {
        base.Awake();
        ShowSettings();
        notices.ShowOnce();
        music.Play();
        // The task is not awaited, so the title does not wait for the pictures.
        _ = SpriteMgr.Load(LoadingWindow.Pictures);   // what comes next is ready when it is wanted
    }

    /// <summary>Shows what the service has to say and where its links lead.</summary>
    public void ShowSettings()
    {
        // Everything below is set from scratch, so this can be called again when the service data
        // has changed.
        var settings = NetWorkPlyaerMgr.I.saveData;
        newsText.Content = settings.GetString("最新资讯") ?? "";
        newsGo.SetActive(newsText.Content != "");
        qqBtn.SetActive(!settings.GetString("qq频道").IsEmpty());
        // Feedback needs its own address and also a visible channel link, so the line above must
        // run first.
        fanKui.SetActive(qqBtn.ActiveSelf && !settings.GetString("反馈").IsEmpty());
        // Shown only if the service names a higher version and an address to get it from. With 1.2
        // here, 1.3 shows the link and 1.2 does not.
        update.SetActive(settings.GetFloat("安卓版本") > Version() && !settings.GetString("安卓更新").IsEmpty());
    }

    /// <summary>
    /// The invariant culture makes the point the decimal sign whatever the system's language. Text
    /// that is not a single number, such as 1.2.3, gives 0, and then any service version above 0
    /// counts as newer.
    /// </summary>
    static float Version() =>
        float.TryParse(VersionData.currentVersion, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>
    /// The address is looked up at the moment of the click, so it follows the latest service data;
    /// if it is missing, nothing happens.
    /// </summary>
    static void OpenSetting(string key)
    {
        if (NetWorkPlyaerMgr.I.saveData.GetString(key) is { Length: > 0 } address) Host.Current.OpenAddress(address);
    }

    /// <summary>
    /// The action runs at once unless btnFuntional is false while useFAngChenMi is true. In that
    /// case StartFangChenMi is started instead and the action is not handed to it, so it does not
    /// run from this click. Without a manager the pattern fails and the action runs.
    /// </summary>
    void AfterTheGate(Action action)
    {
        if (NetWorkPlyaerMgr.I is { btnFuntional: false, useFAngChenMi: true }) Start(FangChenMiMain.StartFangChenMi);
        else action();
    }

    /// <summary>
    /// An effects choice already made is kept; without one, 1 is stored, the same value that the
    /// first answer in Notices stores. hasFile must be cleared before OnStart, because the game
    /// reads it to tell a new life from a loaded one.
    /// </summary>
    void NewLife()
    {
        var preferences = Host.Current.Preferences;
        if (!preferences.Has(Notices.EffectiveMode)) preferences.Set(Notices.EffectiveMode, 1);
        DataManager.hasFile = false;
        OnStart();
    }

    /// <summary>
    /// Only opens the list; SaveList calls OnStart itself once a save has been loaded.
    /// </summary>
    void OnLoad() => loadWindow.Open();

    /// <summary>
    /// Needs the three buttons to exist already, so the constructor creates them before it calls
    /// this. The order of the two loops is the order on the screen.
    /// </summary>
    void BuildMenu()
    {
        var calligraphy = new TextStyle(300, Palette.BurntInk, 1) { IsBrushed = true };
        menu.Add(new Text("苍", calligraphy) { Left = 190, Top = 112 });
        menu.Add(new Text("岚", calligraphy) { Left = 450, Top = 167 });
        menu.Add(new Seal("江湖", 58) { Left = 744, Top = 222 });
        menu.Add(ways);
        foreach (var way in new[] { start, load, quit }) ways.Add(way);
        newsGo.Add(new Seal("讯", 34));
        newsGo.Add(newsText);
        menu.Add(newsGo);
        menu.Add(links);
        foreach (var link in new[] { develope, update, qqBtn, fanKui }) links.Add(link);
    }
}
