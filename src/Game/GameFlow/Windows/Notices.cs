namespace Canglan.Game.GameFlow;

/// <summary>
/// What the title lays before the player: the privacy notice and the question about effects on his first visit, one after the
/// other, and the letter to the players whenever he asks for it.
/// </summary>
public sealed class Notices : Panel
{
    public const string EffectiveMode = "effectiveMode";
    const string PrivacyAccepted = "yinsi";

    readonly Texts texts = Host.Current.Content.Read<Texts>("StartMenu");
    readonly Notice yinsi, delevelpMask, preformanceCheck;

    public Notices()
    {
        Fill();
        yinsi = new(new ScrollSheet(texts.yinsi.title), texts.yinsi.content,
            new PushButton(texts.yinsi.agree, OnAgree) { IsMain = true, Shortcut = Key.Enter });
        delevelpMask = new(new Sheet(texts.delevelpMask.title), texts.delevelpMask.content);
        preformanceCheck = new(new Sheet(texts.PreformanceCheck.title), texts.PreformanceCheck.content,
            new PushButton(texts.PreformanceCheck.yes, () => Choose(0)),
            new PushButton(texts.PreformanceCheck.no, () => Choose(1)) { IsMain = true, Shortcut = Key.Enter });
        foreach (var notice in new[] { yinsi, delevelpMask, preformanceCheck }) Add(notice);
    }

    public void ShowOnce()
    {
        if (!Host.Current.Preferences.Has(PrivacyAccepted)) yinsi.Open();
    }

    public void ShowLetter() => delevelpMask.Open();

    void OnAgree()
    {
        yinsi.Close();
        Host.Current.Preferences.Set(PrivacyAccepted, 100);
        if (!Host.Current.Preferences.Has(EffectiveMode)) preformanceCheck.Open();
    }

    /// <summary>The key says whether the full effects are off.</summary>
    void Choose(int choice)
    {
        preformanceCheck.Close();
        Host.Current.Preferences.Set(EffectiveMode, choice == 0 ? 1 : 0);
    }

    /// <summary>One sheet with its words; where nothing is asked, a cross closes it.</summary>
    sealed class Notice : WindowUI
    {
        public Notice(Column paper, string content, params PushButton[] answers)
        {
            paper.Width = 760;
            paper.Add(new Rule());
            paper.Add(new ScrollArea { new Text(content, TextStyle.Lead) });
            var buttons = new Row { Along = Align.End, Gap = Space.Buttons };
            foreach (var answer in answers) buttons.Add(answer);
            if (answers.Length > 0) paper.Add(buttons);
            else paper.Add(exitButton = new CloseButton());
            Add(new Veil());
            Add(paper);
        }
    }

    sealed class Texts
    {
        public Words yinsi = new(), delevelpMask = new(), PreformanceCheck = new();
    }

    sealed class Words
    {
        public string title = "", content = "", agree = "", yes = "", no = "";
    }
}
