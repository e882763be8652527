/*
 * Shows a sect at its gate, with tablets that lead to its leader, members, secrets, library and
 * succession. OnMenPaiButtonClick brings the player to their own sect, or to founding one if their
 * score allows it. Show stores the sect and opens the window; WindowOpen then sets the texts and
 * closes doors according to IsOwn. The tablets read the stored sect when pressed, so they act on
 * the one in view.
 */
namespace Canglan.Game.Factions;

/// <summary>A sect at its gate: who leads it, and what is behind. Only the player's own opens all its doors.</summary>
public sealed class SectWindow : WindowInstance<SectWindow>
{
    const string Private = "他人门派,不可窥探", Unknown = "此人极其神秘,暂未可知";

    /// <summary>Once, the next time.</summary>
    public readonly TriggerAction onOpen = new();

    readonly SectGate gate = new();
    readonly Text currentLeader = new("", TextStyle.Lead with { Size = 32, HasHalo = true });
    readonly Row closed = new() { Left = 980, Top = 1028, Width = 360, Along = Align.Centre };
    readonly Tablet miChuanBtn, cangJingBtn, erZhuan;

    public SectWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 44, HasGround = true };
        miChuanBtn = new("秘传", "icons/skill-martial", Key.D3, () => OpenOwn(MiChuanWindow.I.Show));
        cangJingBtn = new("藏经", "icons/book-sword", Key.D4, () => OpenOwn(CangJingWindow.I.Show));
        erZhuan = new("接任掌门", "icons/keep-seal", Key.D5, OnErZhuan);
        this.With(gate, new Panel { Width = 1920, Height = 1080 }.With(
            new Mist { Top = 582 }.With(currentLeader),
            new Row { Top = 700, Gap = 40 }.With(
                new Tablet("掌门", "icons/hud-person", Key.D1, ShowLeader),
                new Tablet("门人", "icons/hud-people", Key.D2, () => SectDetialWindow.I.Show(sect)),
                miChuanBtn, cangJingBtn, erZhuan),
            closed.With(new Text(Private, TextStyle.Note))), exitButton);
    }

    /// <summary>The sect shown.</summary>
    public Sect sect { get; private set; } = new();

    /// <summary>
    /// False for any sect shown while the player has none.
    /// </summary>
    bool IsOwn => sect == GameData.I.sect;

    /// <summary>The player asks for a sect of their own: to see it, or to found it.</summary>
    public static void OnMenPaiButtonClick()
    {
        var score = GameData.Player.WuXue();
        // A sect already owned is shown whatever the score. The score matters only for founding,
        // where exactly ScoreToFound is enough.
        if (GameData.I.sect is { } own) I.Show(own);
        else if (score < LifeEnd.ScoreToFound)
            WarningWindow.Tell($"开宗立派需拥有强大的武学基础,还请多加修炼后再考虑此事({score}/{LifeEnd.ScoreToFound})");
        else FuntionWindows.I.Show("一旦开宗立派,角色需要将毕生奉献钻研武学", LastWarning, () => CreateSect.I.Open());
    }

    public const string LastWarning = $"<color={TextColor.Red}>玩家角色将不复存在</color>,此操作不可撤回";

    public void Show(Sect shown)
    {
        // Stored before Open, because WindowOpen reads it.
        sect = shown;
        Open();
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        onOpen.OnTrigger();
        gate.SectName = sect.sectName;
        // The generation is the number of entries in chuanRenDatas, so three of them give 第3代.
        currentLeader.Content = $"当前掌门  第{sect.chuanRenDatas.Count}代 {Markup.Plain(sect.currentLeaderName)}";
        // The succession is hidden at other sects, whereas secrets and library stay in place and
        // only look closed.
        erZhuan.SetActive(IsOwn);
        miChuanBtn.IsClosed = cangJingBtn.IsClosed = !IsOwn;
        closed.SetActive(!IsOwn);
    }

    /// <summary>
    /// Asks about ownership at the click, so that a tablet that looks closed answers with the
    /// reason.
    /// </summary>
    void OpenOwn(Action<Sect> open)
    {
        if (IsOwn) open(sect);
        else WarningWindow.Tell(Private);
    }

    void ShowLeader()
    {
        // A missing leader is told as unknown, in the player's own sect too. The leader of one's
        // own sect is shown at once; for another's a menu offers to view, bookmark or follow them.
        if (sect.CurrentLeader is not { } leader) WarningWindow.Tell(Unknown);
        else if (IsOwn) CharacterInfoViewUI.I.Show(leader);
        else
        {
            SelectFuntionWindow.I.Show("掌门选项", "你想做什么",
                new("查看角色", () => CharacterInfoViewUI.I.Show(leader)),
                new("记录此人", () => Bookmarks.Add(leader)),
                new("追踪此人", () => Track(leader)),
                new("关闭", SelectFuntionWindow.I.Close));
        }
    }

    static void Track(Character leader)
    {
        if (!Bookmarks.Follow(leader)) Host.Current.Log.Warning($"[门派窗口] 未找到角色行为数据，无法追踪：{leader.cNamhe}");
    }

    /// <summary>
    /// The succession takes two consents. Once the score reaches ScoreToInherit the warning must be
    /// accepted, then OnZhuanSheng asks again and names the points to be gained; only after that
    /// does ZhuanShengTween play, with LifeEnd.Inherit handed to it.
    /// </summary>
    void OnErZhuan()
    {
        var score = GameData.Player.WuXue();
        if (score < LifeEnd.ScoreToInherit) WarningWindow.Tell($"接任掌门之事还请自己功夫到家({score}/{LifeEnd.ScoreToInherit})");
        else FuntionWindows.I.Show("一旦接任掌门,角色需要将毕生奉献钻研武学", LastWarning, OnZhuanSheng);
    }

    void OnZhuanSheng()
    {
        // The gate closes before the second question, and nothing here opens it again if the
        // player declines.
        Close();
        FuntionWindows.I.Show("接任掌门", $"接任掌门后获得{LifeEnd.PointsOfInheriting}秘传点\r\n(计算方式:所有武功武学*修习程度)",
            () => ZhuanShengTween.Play(isFounder: false, LifeEnd.Inherit));
    }
}
