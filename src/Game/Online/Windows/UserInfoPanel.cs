/*
 * Shows the name, picture, playing time and coins of the account, with a second sheet for gift
 * codes. Show fills in what holds for one visit, asks the server for the playing time and opens
 * the window. While the window is shown it listens for the coin balance, from OnShown to OnHidden;
 * the playing time is read from the account on each Update instead. Enter checks a gift code and
 * hands it to the running game.
 */
namespace Canglan.Game.Online;

/// <summary>The account: who it belongs to, how long it has been played, and its coins. Beside it the box for gift codes.</summary>
public sealed class UserInfoPanel : WindowUI
{
    const int ShortestCode = 2;
    const double BetweenRequests = 1;
    const string Support = "客服邮箱";

    readonly Text
        info_name = new("", TextStyle.Title) { Markup = false }, account = new("", TextStyle.Lead) { Markup = false },
        gametime = new("", TextStyle.Lead), adsCoin = new("?", TextStyle.Lead);
    readonly Picture actor = new() { Width = 130, Height = 130 };
    readonly TextInput keyInput = new("", "口令");
    readonly PushButton
        logOut = new("登出", () => Account.LeavePlatform()) { Grow = 1 },
        deletebtn = new("删除账号", ExplainDeletion) { Grow = 1, Ink = Palette.Cinnabar };
    readonly Sheet testKEyGo = new("礼包") { Width = 560 };
    readonly Row zhangHao;
    /// <summary>
    /// Lets the first request pass the check in OnShown, whatever the clock reads.
    /// </summary>
    double lastGetTime = double.NegativeInfinity;

    public UserInfoPanel()
    {
        exitButton = new CloseButton();
        keyInput.Submitted += _ => Enter();
        testKEyGo.With(keyInput,
            new Row { new PushButton("领取", Enter) { IsMain = true } },
            new CloseButton(CloseKeyWindow));
        zhangHao = Line("账号", account);
        this.With(new Veil(), new Row { Gap = 60 }.With(
            new Sheet { Width = 620 }.With(
                new Column { Gap = 10, Across = Align.Centre }.With(actor, info_name),
                zhangHao,
                Line("游戏时间", gametime),
                Line("侠客令", adsCoin, new RoundButton("?", Explain)),
                new Rule(),
                new PushButton("礼包", OpenKeyWindow),
                new Row { Gap = Space.Buttons }.With(logOut, deletebtn),
                exitButton),
            testKEyGo));
    }

    static NetWorkPlyaerMgr Account => NetWorkPlyaerMgr.I;

    public void Show()
    {
        (info_name.Content, account.Content) = (Account.playerName, Account.accountId);
        actor.Image = Account.platformUser.m_sprite;
        actor.SetActive(actor.Image != null);
        // The account line stands in for a missing platform picture, and is hidden when there is
        // no id to show.
        zhangHao.SetActive(actor.Image == null && Account.accountId != "");
        logOut.SetActive(Account.Server != "");
        // The button only tells where to write, so without a support address it is not shown.
        deletebtn.SetActive(!Account.saveData.GetString(Support).IsEmpty());
        // Puts away a gift sheet left open on the last visit.
        CloseKeyWindow();
        Account.Client.SendRT("GetGameTime");
        Open();
    }

    protected override void OnShown()
    {
        // Subscribed before the request, so that its answer is heard, and before the early return,
        // so that a window reopened quickly still follows the balance.
        Account.onLineItem.onAdsCoinUpdated += ShowCoins;
        var now = Host.Current.Clock.RealTime;
        // Reopened within a second, the window keeps the amount it had and asks nothing. Later
        // than that, the question mark returns until an amount arrives.
        if (now - lastGetTime < BetweenRequests) return;
        (lastGetTime, adsCoin.Content) = (now, "?");
        Start(() => Account.onLineItem.GetAdsCoin(refreshCount: true));
    }

    /// <summary>
    /// The counterpart of OnShown. Without it, each reopening would add one more handler, and a
    /// hidden window would still be called.
    /// </summary>
    protected override void OnHidden() => Account.onLineItem.onAdsCoinUpdated -= ShowCoins;

    protected override void Update() =>
        gametime.Content = $"{Account.currentGameTime / 60}小时{Account.currentGameTime % 60}分钟";

    static Row Line(string name, params Control[] value) => new Row { Height = 56, Gap = 12 }.With(
        [new Text(name, TextStyle.Lead.In(Palette.HeavyInk)) { Grow = 1 }, .. value]);

    static void Explain() => Account.ShowWarning("侠客令说明：\r\n用于兑换游戏中的奖励内容。\r\n歇上片刻，便可获得侠客令。");

    static void ExplainDeletion()
    {
        var address = Markup.Plain(Account.saveData.GetString(Support) ?? "");
        Account.ShowWarning($"删除账号\r\n需要发送邮件至{address}\r\n将在3个工作日内为您处理");
    }

    void ShowCoins(int amount) => adsCoin.Content = $"{amount}";

    void OpenKeyWindow()
    {
        // An earlier code is not offered again.
        keyInput.Content = "";
        testKEyGo.SetActive(true);
        Host.Current.Input.Focus(keyInput);
    }

    void CloseKeyWindow() => testKEyGo.SetActive(false);

    void Enter()
    {
        var code = keyInput.Content;
        // A code of one character or none is turned down, and the sheet stays open for another
        // try.
        if (code.Length < ShortestCode)
        {
            Account.ShowWarning("测试邀请码错误,请重试");
            return;
        }
        CloseKeyWindow();
        // Has to come before GameData.I is touched, since the gifts belong to a running game. The
        // window closes only if OnEnter returns true; otherwise it stays, with the gift sheet put
        // away.
        if (!Account.isInGame) Account.ShowWarning("请进入游戏后操作");
        else if (GameData.I.gifts.OnEnter(code)) Close();     // what was received is told below this window
    }
}
