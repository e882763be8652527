namespace Canglan.Game.Foundation;

/// <summary>The one modal message box. It never loses a message: what is shown while it is open waits its turn.</summary>
public sealed class WarningWindow : DialogWindow<WarningWindow>
{
    const double SettlingTime = 0.1;
    const string UsualTitle = "提示";

    readonly Text content = new("", TextStyle.Lead);
    readonly PushButton comfirmBtn = new() { IsMain = true };
    readonly PushButton cancelBtn = new() { Shortcut = Key.Escape };
    readonly DialogSheet c;
    readonly Queue<Action> lines = new();
    Action? onConfirm, onCancel;
    bool showen;

    public WarningWindow()
    {
        c = new(content, cancelBtn, comfirmBtn) { Opacity = 0 };
        Add(new Veil());
        Add(c);
        comfirmBtn.Clicked += () => Answer(onConfirm);
        cancelBtn.Clicked += () => Answer(onCancel);
    }

    public void Show(string title, string text, Action? confirm = null, string confirmText = "确认") =>
        ShowInTurn(() => Fill(title, text, confirm, confirmText, isQuestion: false));

    public void Show(
        string title, string text, Action? confirm, string confirmText, Action? cancel, string cancelText, Key key = Key.Enter) =>
        ShowInTurn(() =>
        {
            Fill(title, text, confirm, confirmText, isQuestion: true);
            (onCancel, comfirmBtn.Shortcut) = (cancel, key);
            cancelBtn.Text = cancelText;
        });

    protected override IEnumerable<Clickable> Buttons => [comfirmBtn, cancelBtn];

    /// <summary>Tells the player something under the usual title.</summary>
    public static void Tell(string text, Action? confirm = null, string confirmText = "确认") =>
        I.Show(UsualTitle, text, confirm, confirmText);

    /// <summary>Lets the player think again before something is done.</summary>
    public static void Confirm(
        string question, Action confirm, string confirmText = "确认", Action? cancel = null, string cancelText = "取消",
        Key key = Key.Enter) => I.Show(UsualTitle, question, confirm, confirmText, cancel, cancelText, key);

    /// <summary>For stories: ends when the player has read it.</summary>
    public static async Task Read(string text, string title = UsualTitle, string confirmText = "确认")
    {
        var isRead = new Answer<bool>();
        I.Show(title, text, () => isRead.Give(true), confirmText);
        await isRead;
    }

    /// <summary>For stories: whether the player agrees.</summary>
    public static async Task<bool> Ask(
        string question, string confirmText = "确认", string cancelText = "取消", Key key = Key.Enter, string title = UsualTitle)
    {
        var answer = new Answer<bool>();
        I.Show(title, question, () => answer.Give(true), confirmText, () => answer.Give(false), cancelText, key);
        return await answer;
    }

    protected override void OnEscape() => comfirmBtn.Click();   // only when there is no other answer

    protected override bool OnKey(KeyEvent key)
    {
        if (key.Key == Key.Enter && !cancelBtn.ActiveSelf) comfirmBtn.Click();
        return base.OnKey(key);
    }

    protected override void WindowClose()
    {
        c.Opacity = 0;
        showen = false;
        if (lines.TryDequeue(out var next)) next();
    }

    void ShowInTurn(Action show)
    {
        if (showen) lines.Enqueue(show);
        else show();
    }

    void Fill(string title, string text, Action? confirm, string confirmText, bool isQuestion)
    {
        showen = true;
        Begin(isQuestion);
        (c.Title, content.Content, comfirmBtn.Text) = (title, text, confirmText);
        (onConfirm, onCancel) = (confirm, null);
        comfirmBtn.Shortcut = Key.Space;    // as in the talks around it; a question wants another key
        cancelBtn.SetActive(isQuestion);
        CallLater("Delay", SettlingTime, () => c.Opacity = 1);
    }
}
