namespace Canglan.Game.Foundation;

/// <summary>
/// Asks before something is spent or can't be undone: the question, and what it costs. It holds one question; a second one takes
/// the place of the first, whose callbacks then never run.
/// </summary>
public sealed class FuntionWindows : DialogWindow<FuntionWindows>
{
    /// A longer question gets a wider sheet rather than a line with a single word.
    const int ShortQuestion = 11;
    const float Narrow = 740, Wide = 940;

    readonly DialogSheet sheet;
    readonly Text line2 = new("", TextStyle.Lead);
    readonly PushButton enterBtn = new() { IsMain = true };
    readonly PushButton cancelBtn = new("取消") { Shortcut = Key.Escape };
    Action? enter, cancel;
    Answer<bool>? asked;

    public FuntionWindows()
    {
        sheet = new(line2, cancelBtn, enterBtn);
        Add(new Veil());
        Add(sheet);
        enterBtn.Clicked += () => Answer(enter);
        cancelBtn.Clicked += () => Answer(cancel);
    }

    protected override IEnumerable<Clickable> Buttons => [enterBtn, cancelBtn];

    public void Show(
        string question, string cost, Action? onEnter, Action? onCancel = null, string enterText = "确定", Key key = Key.Enter)
    {
        asked?.Give(false);
        CancelClosing();
        Begin(isQuestion: true);
        (sheet.Title, line2.Content) = (question, cost);
        sheet.Width = sheet.Label.Length > ShortQuestion ? Wide : Narrow;
        (enterBtn.Text, enterBtn.Shortcut) = (enterText, key);
        (enter, cancel) = (onEnter, onCancel);
    }

    /// <summary>For stories: whether the player agrees. It is a no, too, when the window closes or another question comes.</summary>
    public static async Task<bool> Ask(string question, string cost)
    {
        var answer = new Answer<bool>();
        I.Show(question, cost, () => answer.Give(true));
        I.asked = answer;
        return await answer;
    }

    protected override void WindowClose() => asked?.Give(false);
}
