namespace Canglan.Game.Foundation;

/// <summary>One way to go on: its words, and what it does.</summary>
public readonly record struct FuntionData(string content, Action? action);

/// <summary>
/// Lets the player choose between ways to go on, or between things shown as cards. It holds one question: a second one takes the
/// place of the first. A choice hides it at once, past the closing steps.
/// </summary>
public sealed class SelectFuntionWindow : DialogWindow<SelectFuntionWindow>
{
    const float OptionsWidth = 860, CardsWidth = 1000, CardSide = 150;

    readonly Text content = new("", TextStyle.Lead);
    readonly ScrollArea options = new() { Grow = 1, Gap = 20, Padding = (12, 4) };
    readonly Row cards = new() { Gap = 60, Along = Align.Centre, Across = Align.Start };
    readonly Row foot = new();
    readonly Sheet rect = new() { Top = 210 };
    Answer<int?>? asked;

    public SelectFuntionWindow()
    {
        exitButton = new CloseButton();
        this.With(new Veil(), rect.With(content, new Rule(), options, cards, foot, exitButton));
    }

    /// <summary>Whether a showing has its close button; it holds for every later showing too.</summary>
    public bool ExitButtonVisible
    {
        get => exitButton!.ActiveSelf;
        set => exitButton!.SetActive(value);
    }

    public bool HasVisibleExitButton => exitButton!.IsActive;

    protected override IEnumerable<Clickable> Buttons =>
        [.. options.Children.Concat(foot.Children).OfType<Clickable>(), .. cards.Subtree().OfType<PushButton>(), exitButton!];

    public void Show(string title, string text, params IReadOnlyList<FuntionData> choices)
    {
        Ask(title, text, OptionsWidth, choices.Count);
        for (var i = 0; i < choices.Count; i++)
        {
            var action = choices[i].action;
            options.Add(new OptionButton(i + 1, choices[i].content, () => Choose(action)));
        }
    }

    /// <summary>
    /// For stories: which of the ways the player takes. Null when they close it, or when another question takes its place.
    /// </summary>
    public async Task<int?> Ask(string title, string text, params IReadOnlyList<string> choices)
    {
        var answer = new Answer<int?>();
        Show(title, text, [.. choices.Select((choice, index) => new FuntionData(choice, () => answer.Give(index)))]);
        asked = answer;
        return await answer;
    }

    /// <summary>For stories: which of the things the player takes, or null as above.</summary>
    public async Task<int?> Ask(string title, string text, IReadOnlyList<ViewData> entries, params IReadOnlyList<string> buttonTexts)
    {
        var answer = new Answer<int?>();
        ShowWithViewUI(title, text, entries, buttonTexts, entry => answer.Give(entries.ToList().IndexOf(entry)), ExitButtonVisible);
        asked = answer;
        return await answer;
    }

    /// <summary>The same, but there is no way round the question.</summary>
    public Task<int?> Insist(string title, string text, params IReadOnlyList<string> choices) =>
        WithoutExit(() => Ask(title, text, choices));

    public Task<int?> Insist(string title, string text, IReadOnlyList<ViewData> entries, params IReadOnlyList<string> buttonTexts) =>
        WithoutExit(() => Ask(title, text, entries, buttonTexts));

    /// <summary>Cards with one word on all their buttons.</summary>
    public void ShowWithViewUI(string title, string text, IReadOnlyList<ViewData> entries, string buttonText,
        Action<ViewData>? onClick, bool appendCloseButton = false) => ShowWithViewUI(title, text, entries, [buttonText], onClick, appendCloseButton);

    /// <summary>Cards with a word for each button; where one is missing, the first serves.</summary>
    public void ShowWithViewUI(string title, string text, IReadOnlyList<ViewData> entries, IReadOnlyList<string> buttonTexts,
        Action<ViewData>? onClick, bool appendCloseButton = false)
    {
        Ask(title, text, CardsWidth, entries.Count);
        for (var i = 0; i < entries.Count; i++)
        {
            var entry = entries[i];
            cards.Add(new Column
            {
                new ViewUI(entry, CardSide),
                new PushButton(WordFor(i, buttonTexts), () => Choose(() => onClick?.Invoke(entry))),
            });
        }
        if (appendCloseButton && entries.Count > 0) foot.Add(new PushButton("关闭", () => Choose(() => asked?.Give(null))));
    }

    /// Where there is only one way, the keys that go on elsewhere take it too.
    protected override bool OnKey(KeyEvent key)
    {
        if (key.Key is Key.Space or Key.Enter && options.Children is [Clickable only]) only.Click();
        return base.OnKey(key);
    }

    protected override void WindowClose() => asked?.Give(null);

    static string WordFor(int index, IReadOnlyList<string> words)
    {
        if (index < words.Count && words[index] != "") return words[index];
        return words.Count > 0 && words[0] != "" ? words[0] : "确认";
    }

    async Task<int?> WithoutExit(Func<Task<int?>> ask)
    {
        var hadExit = ExitButtonVisible;
        ExitButtonVisible = false;
        try { return await ask(); }
        finally { ExitButtonVisible = hadExit; }
    }

    void Ask(string title, string text, float width, int ways)
    {
        asked?.Give(null);
        Begin(isQuestion: ways > 1);
        foreach (var part in new Control[] { options, cards, foot }) part.Clear();
        (rect.Title, content.Content, rect.Width) = (title, text, width);
    }

    void Choose(Action? action)
    {
        SetActive(false);
        action?.Invoke();
    }
}
