/*
 * Shows the world chat and sends the player's lines. Once WindowInit has registered the window
 * with the client, OnChat, HistoryCallBack and ClearAll are called from the other end of the
 * connection; Send goes the opposite way. Opening the window clears the sign that ChatButton reads
 * and asks for the history if no line is listed. IsLocked keeps beginners from writing, in the
 * field as well as in CheckAndSend.
 */
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>The world chat (江湖传音), at the left edge, so that the map stays in use.</summary>
public sealed class NetChatWindow : WindowInstance<NetChatWindow>
{
    const int MostLines = 99, MostAtOnce = 6;
    const int WuXueNeeded = 80, MonthsNeeded = 120;
    const double SendWindow = 5;

    /// Written here they are words; on the map they would spend days.
    static readonly Key[] costlyKeys = [MainUI.MonthKey, Key.Enter, Key.Space];

    readonly ScrollArea trans = new() { Grow = 1, Gap = 20 };
    readonly TextInput inputField = new() { Grow = 1 };
    readonly Text alone = new("四下无人应声，只有过路的在说话。", TextStyle.Note);
    /// <summary>
    /// Lines sent in the current span of five seconds.
    /// </summary>
    int countTimes;

    public NetChatWindow()
    {
        isModal = false;
        exitButton = new CloseButton();
        inputField.Submitted += _ => CheckAndSend();
        Add(new Sheet("江湖传音") { Left = 50, Top = 40, Bottom = 40, Width = 900, Gap = 14 }.With(
            alone,
            trans,
            new Row { Gap = 24 }.With(inputField, new PushButton("发送", CheckAndSend) { IsMain = true }),
            exitButton));
    }

    /// <summary>Something has been said since the window was last open.</summary>
    public bool chatSign { get; private set; }

    static NetWorkPlyaerMgr Account => NetWorkPlyaerMgr.I;

    /// <summary>Nobody listens to a beginner.</summary>
    static bool IsLocked => GameData.Player.WuXue() < WuXueNeeded && GameData.I.roundCount < MonthsNeeded;

    public override void WindowInit()
    {
        base.WindowInit();
        Account.Client.Register(this);
        OnWindowOpen += () =>
        {
            chatSign = false;
            alone.SetActive(Account.Client.Peer is LocalPeer);
            if (trans.Children.Count == 0) CollectHistory();
            ScrollToEnd();
            Write();
        };
    }

    public void CollectHistory()
    {
        // Without a login nothing is asked, and the next opening tries again as long as the list
        // is empty.
        if (Account.isLogin) Account.Client.SendRT("GetHistory");
    }

    [Rpc] public void OnChat(ChatData data)
    {
        // Set only while the window is closed, and not taken back here: opening does that.
        chatSign |= !OpenSelf;
        // Must be read before the line is added, because afterwards the view is no longer at the
        // end. Whoever reads further up is left there, unless the new line is his own.
        var follows = trans.IsAtEnd;
        Show(data);
        // The hundredth line pushes out the oldest, so the list stays at 99.
        if (trans.Children.Count > MostLines) trans.Children[0].Destroy();
        if (follows || data.accountName == Account.playerName) ScrollToEnd();
    }

    [Rpc] public void HistoryCallBack(List<ChatData> history)
    {
        ClearAll();
        // Takes the newest 99 in their order, which keeps the list within the limit that OnChat
        // relies on when it removes a single line.
        foreach (var line in history.TakeLast(MostLines)) Show(line);
        ScrollToEnd();
    }

    [Rpc] public void ClearAll() => trans.Clear();

    protected override void Update() => (inputField.Enabled, inputField.Placeholder) =
        IsLocked ? (false, "武学过了八十，或是走过十年，才能开口") : (true, "说一句");

    protected override bool OnKey(KeyEvent key)
    {
        if (!OpenSelf) return false;
        if (key.Key == Key.Escape) OnEscape();
        // These keys count as handled, so they do not act on the map; the others are passed on.
        return key.Key == Key.Escape || costlyKeys.Contains(key.Key);
    }

    /// <summary>
    /// The account name decides whose line it is, not the name of the character.
    /// </summary>
    void Show(ChatData data) => trans.Add(new NetChatUI(data.Cut(), isRight: data.accountName == Account.playerName));

    /// <summary>A new line has no place before the next layout.</summary>
    void ScrollToEnd() => CallLater("end", 2 * Clock.FrameLength, () => trans.ScrollTo(float.MaxValue));

    void Write()
    {
        if (!IsLocked) Host.Current.Input.Focus(inputField);
    }

    void CheckAndSend()
    {
        Write();    // the click on the button has taken the cursor away
        var (length, player) = (inputField.Content.Length, GameData.Player);
        // Only the first reason that applies is shown. The lock is tested again here because
        // Update disables the field but not the button.
        if (!Account.isLogin) Account.ShowLogin();
        else if (IsLocked) Account.ShowWarning("江湖传音功能未解锁\r\n武学80以上或时间十年以后");
        else if (length == 0) Account.ShowWarning("不能发送空消息");
        else if (length > ChatData.LongestLine) Account.ShowWarning("消息过长");
        else if (countTimes >= MostAtOnce) Account.ShowWarning("发送消息过于频繁");
        else Send(new() { name = player.cNamhe, iconID = player.iconID, title = player.title, content = inputField.Content });
    }

    /// <summary>The line is shown when the peer sends it back.</summary>
    void Send(ChatData line)
    {
        Account.Client.SendRT("OnChat", line);
        inputField.Content = "";
        // The old value is compared, so only the first line of a burst starts the timer. The span
        // is fixed and does not slide: after six lines within two seconds, the seventh is refused
        // until five seconds have passed since the first.
        if (countTimes++ == 0) CallLater("CoolDownCheck", SendWindow, () => countTimes = 0);
    }
}
