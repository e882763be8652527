using Canglan.Game.Online;
using Canglan.Stage.World;

namespace Canglan.Game.GameFlow;

/// <summary>
/// What the player sees around the map: at the left all about themselves, at the right when and where it is, below what can be
/// done here. It watches the state itself, so nobody has to tell it of a change.
/// </summary>
public sealed class MainUI : MonoSingleton<MainUI>
{
    /// <summary>Ends the month, wherever that is offered, and does nothing else: no key that confirms may cost a month.</summary>
    public const Key MonthKey = Key.Z;

    const float Turning = 0.15f;

    /// A click that closes a window or starts a walk is easily doubled, and must not cost a month either.
    const double Pause = 0.5;

    static readonly TextStyle saving = TextStyle.Lead with { HasHalo = true };

    readonly Panel info = new();
    readonly HeroPanel hero = new();
    readonly PlayerStatu playerStatu = new();
    readonly FollowMissionUI followMissionUi = new();
    readonly MonthPanel month = new();
    readonly SmallMap miniMap = new();
    readonly LocalDeeds deeds = new() { Bottom = -24 };
    readonly PlaceDeed place = new() { Left = -20, Bottom = 56 };
    readonly PushButton nextRoundBtn = new("过 月", style: TextStyle.Title)
    {
        IsMain = true, IsCostly = true, Width = 226, Height = 96, Right = 42, Bottom = 66, Shortcut = MonthKey,
        Tooltip = "这个月到此为止，剩下的日子作废（Z）。",
    };
    readonly Row saveSign = new() { Left = 38, Bottom = 26, Gap = 10, Opacity = 0 };
    readonly WorldLine missionLine = new() { Order = MapLayer.MissionLine, Color = Palette.Gold, Thickness = 5, IsGhost = true };
    readonly Mist[] mists;
    readonly Control[] solid;
    (Loc From, Loc To)? way;
    double lastBusy = double.NegativeInfinity;

    public MainUI()
    {
        info.Fill();
        info.SetActive(false);
        nextRoundBtn.Clicked += EndMonth;
        Add(info.With(
            new Mist { Left = -150, Top = -90, Width = 930, Height = 400 },
            new Mist { Right = -170, Top = -110, Width = 860, Height = 320 },
            new Mist { Right = -150, Top = 322, Width = 900, Height = 180, Opacity = 0.9f },
            new Column { Left = 30, Top = 26, Gap = 20, Across = Align.Start }.With(hero, playerStatu, followMissionUi),
            new Column { Right = 28, Top = 18, Gap = 26, Across = Align.End }.With(month, miniMap, Windows(), new CoinButtons()),
            deeds,
            place,
            nextRoundBtn,
            saveSign.With(new Picture("icons/hud-save") { Width = 44, Height = 44 }, new Text("存档中", saving))));
        mists = [.. info.Subtree().OfType<Mist>()];
        solid = [hero, playerStatu, followMissionUi, month, .. info.Subtree().OfType<Clickable>()];
    }

    /// A cell is always dark.
    static float Darkness => PlayerPrisonRoundService.IsInCell ? 1 : WorldMap.Instance.Night;

    static bool IsAboutToGo => PlayerControl.Instance.goBtn.IsActive;

    /// <summary>Something else comes first. Whoever is spoken to may walk on, but not into the next month.</summary>
    static bool IsBusy => PlayerControl.Instance.isMoving
        || WindowUI.IsMapCovered || TalkMgr.I.IsActive || NewRoundMaskUI.Instance.IsCovering;

    protected override void Awake()
    {
        base.Awake();
        WorldMap.Instance.View.Add(missionLine);
        TweenControl.RestartPlayerIcon(true);
    }

    protected override void Update()
    {
        info.SetActive(GameData.I is { roundCount: > 0 });
        if (!info.ActiveSelf) return;
        nextRoundBtn.Enabled = !IsBusy;
        if (!nextRoundBtn.Enabled) lastBusy = Host.Current.Clock.RealTime;
        hero.Refresh();
        playerStatu.Refresh();
        followMissionUi.Refresh();
        month.Refresh();
        miniMap.Refresh();
        deeds.Refresh();
        place.Refresh();
        saveSign.Opacity = GameData.I.isSaving ? 1 : Math.Max(0, saveSign.Opacity - (float)Host.Current.Clock.RealDelta);
        PlayerManager.Instance.playerSign.Face = CharacterPortraitResolver.ResolvePortrait(GameData.Player);
        nextRoundBtn.IsMain = !IsAboutToGo;     // one red button a screen
        foreach (var mist in mists) mist.IsGone = PlayerPrisonRoundService.IsInCell;
        WorldUiManager.Instance.Cover(solid.Concat(PlayerControl.Instance.Children).Concat(CameraControl.Instance.Children).OfType<Control>());
        ShowWay();
        DarkenVeils();
        foreach (var panel in new Panel[] { info, PlayerControl.Instance, CameraControl.Instance })
        {
            (panel.Left, panel.Right) = (GameData.I.screenLeftPercent * Size.Width, GameData.I.screenRightPercent * Size.Width);
            ShowNight(panel, Darkness);
        }
    }

    protected override bool OnKey(KeyEvent key)
    {
        if (!info.ActiveSelf || key.Key != Key.Escape) return false;
        MenuWindow.I.Open();
        return true;
    }

    void EndMonth()
    {
        if (Host.Current.Clock.RealTime - lastBusy >= Pause) PlayerManager.Instance.ToNewRound(tipweight: true, isPlayerControl: true);
    }

    static Row Windows() => new Row { Gap = 22 }.With(
        Opens("史册", "icons/hud-news", () => HistoryWindow.I.Show(), Key.H, "江湖上发生过的事（H）"),
        Opens("关系", "icons/hud-person", () => AllRelationShipWindow.I.Show(), Key.R, "谁与你交好，谁与你有仇（R）"),
        Opens("门派", "icons/hud-sect", SectWindow.OnMenPaiButtonClick, Key.G, "你的门派；武学足够深厚，便可自己开宗立派（G）"),
        Opens("典籍", "icons/classic-lore", () => AllKnowlagyWindow.I.Open(), Key.B, "天下典籍，以及你读过多少（B）"),
        new ChatButton(),
        Opens("帮助", "icons/hud-help", () => HelpMgr.I.Open(), Key.F1, "江湖指南（F1）"),
        Opens("设置", "icons/hud-settings", () => SettingPanel.I.Show(), Key.O, "声音、效果与存档间隔（O）"),
        Opens("菜单", "icons/hud-save", () => MenuWindow.I.Open(), Key.None, "存档，或者回到标题（Esc）"));

    static IconButton Opens(string word, string picture, Action open, Key key, string meaning) =>
        new(picture, 46, word, open) { Shortcut = key, Tooltip = meaning };

    /// <summary>The way to what is followed, from wherever the player stands.</summary>
    void ShowWay()
    {
        missionLine.SetActive(!PlayerControl.Instance.isMoving);
        if (!missionLine.ActiveSelf) return;
        var track = GameData.I.currentTrack;
        (Loc, Loc)? wanted = track?.HasDistance() == true ? (GameData.I.currentPos, track.GetLoc()) : null;
        if (wanted == way) return;
        way = wanted;
        missionLine.Points = way is var (from, to) && from != to
            ? [.. WorldMap.Instance.Astar.FindPath(from, to).Select(WorldMap.ToPos)]
            : [];
    }

    /// <summary>Over the dark map a veil is dark too. Windows on top of others lie on paper.</summary>
    static void DarkenVeils()
    {
        foreach (var (i, window) in WindowUI.currentOpenWindow.Where(window => window is { IsActive: true, TakesKeys: true }).Index())
            foreach (var veil in window.Children.OfType<Veil>().Where(veil => veil is not Backdrop))
                veil.IsNight = i == 0 && Darkness > 0.5f;
    }

    /// <summary>Ink and paper change places while nothing is seen of them.</summary>
    static void ShowNight(Panel panel, float night)
    {
        panel.IsNight = night > 0.5f;
        panel.Opacity = Math.Min(1, Math.Abs(night - 0.5f) / Turning);
    }
}
