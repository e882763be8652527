namespace Canglan.Game.GameFlow;

/// <summary>
/// Asks whoever closes the window in the middle of a life what is to become of the days since the last save. Meanwhile the whole
/// game stands still, whatever was going on.
/// </summary>
public sealed class LeavingQuestion : Panel
{
    readonly Panel question = new();
    readonly Text words = new("", TextStyle.Lead);
    readonly PushButton save, leave, stay;
    double pace;

    public LeavingQuestion()
    {
        Fill();
        question.Fill();
        question.SetActive(false);
        save = new("存档后离去", SaveAndLeave) { Shortcut = Key.Enter };
        leave = new("直接离去", Host.Current.Quit);
        stay = new("留下", Stay) { Shortcut = Key.Escape };
        Add(question.With(new Veil(), new DialogSheet(words, leave, stay, save) { Title = "就此离去？" }));
    }

    static bool CanSave => !PlayerManager.Instance.IsBusy && !WindowUI.IsStoryTold;

    protected override void Awake() => Host.Current.Closing = Ask;

    protected override void OnDestroy()
    {
        Host.Current.Closing = Host.Current.Quit;
        if (question.ActiveSelf) Stay();
    }

    void Ask()
    {
        if (GameData.I is not { roundCount: > 0 }) Host.Current.Quit();     // nothing has been lived yet
        else if (!question.ActiveSelf) Show();
    }

    void Show()
    {
        words.Content = CanSave ? "上次存档以后的日子，还没有记下来。" : "眼前的事还没有了结，现在不能存档。\r\n离去以后，要从上次存档的时候重新来过。";
        save.SetActive(CanSave);
        (save.IsMain, stay.IsMain) = (CanSave, !CanSave);
        Host.Current.Input.Focus(null);
        (pace, Host.Current.Clock.Scale) = (Host.Current.Clock.Scale, 0);
        SetAsLastSibling();
        question.SetActive(true);
    }

    void Stay()
    {
        Host.Current.Clock.Scale = pace;
        question.SetActive(false);
        Host.Current.Input.AskAnew();
    }

    async Task SaveAndLeave()
    {
        if (await GameData.I.SaveAll()) Host.Current.Quit();
        else Stay();
    }
}
