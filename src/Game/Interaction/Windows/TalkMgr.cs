using Canglan.Game.GameFlow.CanglanTable;

namespace Canglan.Game.Interaction;

/// <summary>
/// Every spoken line comes through here, one at a time: the player's at the left, everybody else's at the right. A line waits for
/// a click or leaves after a moment, and then runs its callback, which may show the next. A new line drops the old one's.
/// </summary>
public sealed class TalkMgr : WindowInstance<TalkMgr>
{
    const double ReadingTime = 1.8;
    const string AutoClose = "Delay";

    readonly CombatContent left = new(isLeft: true), right = new(isLeft: false);
    readonly Clickable jumpBtn = new() { Name = "继续", Shortcut = Key.Space };
    Action? ac;

    public TalkMgr()
    {
        IsStory = true;
        jumpBtn.Fill();
        jumpBtn.Clicked += () => Dismiss(Close);
        foreach (var part in new Control[] { jumpBtn, left, right }) Add(part);
    }

    /// <summary>What the person before the player is saying. Their conversation shows it, and there is no bubble.</summary>
    public string? WordsOfCompany { get; private set; }

    public void Show(Character speaker, string content, bool isLeft, bool interaction, Action? action = null)
    {
        Show(CharacterPortraitResolver.ResolvePortrait(speaker), speaker.cNamhe, content, isLeft, interaction, action);
        var isFaceToFace = currentOpenWindow.OfType<IShowsPeople>().LastOrDefault() is ConverstionWindow company
            && company.currentBH.character == speaker;
        if (!isFaceToFace) return;
        WordsOfCompany = content;
        right.SetActive(false);
    }

    public void Show(Sprite? portrait, string name, string content, bool isLeft, bool interaction, Action? action = null)
    {
        CancelCalls(AutoClose);
        CancelClosing();
        Open();
        SetActive(false);
        isModal = interaction;
        jumpBtn.SetActive(interaction);     // beside a passing line everything goes on
        (ac, WordsOfCompany) = (action, null);
        left.SetActive(isLeft);
        right.SetActive(!isLeft);
        (isLeft ? left : right).Show(portrait, name, content, interaction);
        if (!interaction) CallLater(AutoClose, ReadingTime, () => Dismiss(() => SetActive(false)));
    }

    /// <summary>For stories: ends when the line has been read, waved away, or when another has taken its place.</summary>
    public Task Say(Sprite? portrait, string name, string content, bool isLeft) =>
        Say(read => Show(portrait, name, content, isLeft, interaction: true, read));

    public Task Say(Character speaker, string content, bool isLeft) =>
        Say(read => Show(speaker, content, isLeft, interaction: true, read));

    /// <summary>For stories: a passing line, which leaves by itself.</summary>
    public Task Mutter(Character speaker, string content) =>
        Say(gone => Show(speaker, content, isLeft: false, interaction: false, gone));

    async Task Say(Action<Action> show)
    {
        var isRead = false;
        Action read = () => isRead = true;
        show(read);
        await Wait.Until(() => isRead || ac != read || !currentOpenWindow.Contains(this));
    }

    /// <summary>Plays a scripted talk line by line, each until it has been read.</summary>
    public async Task EnterTalking(IEnumerable<TalkExcelData> datas)
    {
        foreach (var line in datas.OrderBy(line => line.GroupIndex))
            if (line.TalkEntity == "玩家") await Say(GameData.Player, line.Content, isLeft: true);
            else await Say(SpriteMgr.GetSprite(line.TalkEntity), line.TalkEntity, line.Content, isLeft: false);
    }

    protected override void OnEscape() { }   // what people say can't be waved away

    void Dismiss(Action hide)
    {
        if (IsClosing) return;
        WordsOfCompany = null;
        hide();
        ac?.Invoke();
    }
}
