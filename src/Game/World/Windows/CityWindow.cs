/*
 * Runs the view inside a town or village, from which the shop, inn, tavern, prison, post station,
 * academy and ranking are reached. Show stores the place and its type first, since the title, the
 * street, the sounds and the travel costs are all taken from them. While the window is open,
 * Update compares the light last drawn with DayMgr and redraws on a change. The inn's rest goes
 * from KeZhaiClick through a confirmation to Rest, which takes the payment and then starts the
 * XiuYang flow.
 */
namespace Canglan.Game.World;

/// <summary>A town or village from inside: its street, by day or by night, and the signs of whoever serves travellers.</summary>
public sealed partial class CityWindow : WindowInstance<CityWindow>, IShowsTown
{
    const int RestDays = 5;
    readonly Backdrop street = new("town-day", 0), academy = new("academy", 0);
    readonly Text title = new("", TextStyle.Title with { Size = 104 });
    readonly Row head = new() { Left = 64, Top = 34, Gap = 24 };
    readonly SignRope signs = new() { Left = 0, Right = 0, Top = 706, Height = 374 };
    readonly ClothSign readBook, localRankList;
    bool isTown;

    public CityWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 44, HasGround = true };
        readBook = new("书院", "skill-learning", Key.D7, EnterAcademy);
        localRankList = new("排行", "keep-token", Key.D8, () => LocalRankWindow.I.Show());
        this.With(street, new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            head.With(title, new Seal("苍岚", 58)),
            signs.With(
                new ClothSign("商铺", "skill-trade", Key.D1, () => ShopWindow.I.Show(current)),
                new ClothSign("客栈", "keep-lantern", Key.D2, KeZhaiClick),
                new ClothSign("酒馆", "drink-jar", Key.D3, () => BarWindow.I.Open()),
                new ClothSign("擂台", "sign-fight", Key.D4, () => WarningWindow.Tell("暂无任何擂台比武")),
                new ClothSign("监狱", "keep-key", Key.D5, () => PrisonWindow.I.Show(current)),
                new ClothSign("驿站", "horse-bay", Key.D6, OpenPostStation),
                readBook, localRankList),
            exitButton), academy);
        academy.SetActive(false);
    }

    /// <summary>The place that the player is in, or was in last.</summary>
    public CityData current { get; private set; } = new();

    /// <summary>The street of a place, as it looks now.</summary>
    public static Sprite Street(string cityId)
    {
        var time = DayMgr.Instance.isNight ? "night" : "day";
        // Looks for the place's own picture first, then for the general town picture of the same
        // time of day, which must exist.
        return Host.Current.Resources.Sprite($"scenes/{cityId}-{time}") ?? Host.Current.Resources.Sprite($"scenes/town-{time}")!;
    }

    /// <param name="type">城镇 or 村庄: a village has no academy and no ranking.</param>
    /// <param name="playSound">Through the gate, and not only back on the street.</param>
    public void Show(string type, CityData cityData, bool playSound)
    {
        (current, isTown) = (cityData, type == CellData.Town);
        // From here on the methods read current and isTown, so both must already be set.
        title.Content = current.CityName;
        readBook.SetActive(isTown);
        localRankList.SetActive(isTown);
        RefreshCityBackground();
        PlaySounds(playSound);
        // Happens on the first visit only. CityTravelWindow shows the towns in knownCity, so this
        // is what opens the place as a destination.
        if (!GameData.I.knownCity.Contains(current.cityId))
        {
            MessageUI.Tell($"已解锁{current.CityName}驿站!");
            GameData.I.knownCity.Add(current.cityId);
        }
        Open();
        PlayerManager.Instance.CheckCarrireMisison(cityData.cityId);
        PlayerManager.Instance.ReportCamps(cityData);
    }

    protected override void Update()
    {
        // head.IsNight serves as the record of the light last drawn, so the picture is loaded
        // again only when day and night change.
        if (head.IsNight != DayMgr.Instance.isNight) RefreshCityBackground();
    }

    protected override void WindowClose()
    {
        AduioMgr.Instance.PlayWorldAmbience();
        // The post station reckons from current and travels through this window, so it doesn't
        // stay open without it.
        if (CityTravelWindow.I.OpenSelf) CityTravelWindow.I.Close();
    }

    void PlaySounds(bool isArrival)
    {
        var sounds = AduioMgr.Instance;
        // The type chooses between town and village, and an arrival between the full sound and the
        // ambience alone.
        Action play = (isTown, isArrival) switch
        {
            (true, true) => sounds.PlayCity,
            (true, false) => sounds.PlayCityAmbience,
            (false, true) => sounds.PlayVillage,
            (false, false) => sounds.PlayVillageAmbience,
        };
        play();
    }

    void RefreshCityBackground()
    {
        var isNight = DayMgr.Instance.isNight;
        street.Picture = Street(current.cityId);
        // Also stops Update from asking for another refresh in the next frame.
        head.IsNight = isNight;
        foreach (var sign in signs.Children.OfType<ClothSign>()) sign.IsDark = isNight;
    }

    void EnterAcademy()
    {
        academy.SetActive(true);
        // The academy's backdrop stays until the preview panel closes; the callback is set before
        // the study flow opens.
        PreviewPanel.I.SetOnCloseOnce(() => academy.SetActive(false));
        AcademyStudyFlow.Open();
    }

    /// <summary>Five days in bed cost a coin for every two points of health that are missing.</summary>
    static void KeZhaiClick()
    {
        var statu = GameData.Player.Statu;
        if (statu.currrentHpRate >= 1)
        {
            WarningWindow.Tell("身体安然无恙为何如此休闲,还是请需要休养的时候再来吧");
            return;
        }
        // Whole-number division rounds down: 101 missing points cost 50 coins, and a single one
        // costs nothing. The price is fixed here and passed on to Rest.
        var cost = (statu.hpLimit - statu.currentHp) / 2;
        FuntionWindows.I.Show("将气血恢复至100%", $"需要花费{RestDays}天和{cost}文", () => Rest(cost));
    }

    static void Rest(int cost)
    {
        var player = GameData.Player;
        // Days are checked before money, and nothing is taken until both suffice. Exactly 5 days
        // left, or exactly the price, is enough.
        if (PlayerManager.Instance.RoundLefe < RestDays) WarningWindow.Tell("当前时节已不足在店休息");
        else if (player.money < cost) WarningWindow.Tell("小店概不赊账,还请客官凑齐银两再来");
        else
        {
            PlayerManager.Instance.RoundLefe -= RestDays;
            player.money -= cost;
            player.Statu.currrentHpRate = 1;
            player.Refresh();
            // Health, days and money are already settled here; the flow only shows the rest and
            // reports it.
            Session.I.Flows.Start(XiuYang);
        }
    }

    static async Task XiuYang()
    {
        const float Time = 1.5f;
        StatuCanvas.I.Show("休养中", Time);
        AduioMgr.Instance.PlayMoment("coin");
        await Wait.Seconds(Time);
        MessageUI.Tell($"经过{RestDays}天的休养，气血已恢复如初");
    }

    static void OpenPostStation()
    {
        // Prison is checked first, so a prisoner who also carries goods is told about the prison.
        if (PlayerPrisonRoundService.IsPlayerInPrison) WarningWindow.Tell("服刑期间不可使用驿站");
        else if (GameData.I.CanTravel) CityTravelWindow.I.Open();
        else WarningWindow.Tell("有[货物]在身,无法使用驿站");
    }
}
