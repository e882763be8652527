namespace Canglan.Game.Interaction;

/// <summary>
/// Something that the player does to a person before them, from the click to its last word. It settles what it costs and brings
/// at once, and then shows it, so that it ends well whatever the player closes. One deed is done at a time.
/// </summary>
public abstract class PlayerActionBase
{
    /// The banner's own time, and the moment after it.
    const double BannerTime = 1, SettlingTime = 2;

    /// <summary>The person, for as long as the deed takes.</summary>
    protected Character current { get; private set; } = null!;
    protected CharacterBehavior currentBH { get; private set; } = null!;

    /// <summary>The deed leads away from the conversation.</summary>
    public event Action? OnClose;

    /// <summary>People will talk about it.</summary>
    public event Action<PlayerActionType>? OnFamousChange;

    public PlayerActionType Type => Enum.Parse<PlayerActionType>(GetType().Name);

    public abstract string GetActionName();

    /// <summary>Whether it is offered. Enemies don't talk, spar or teach.</summary>
    public virtual bool CanShow(CharacterBehavior person) =>
        person.character.relationTagType != RelationTagType.Enemy || !IsEnemyBlockedAction(Type);

    public Task OnAction(CharacterBehavior person) => Session.I.Act(async () =>
    {
        (currentBH, current) = (person, person.character);
        if (!TryHandleEnemyAction()) await OnAction();
    });

    public static bool IsEnemyBlockedAction(PlayerActionType type) => GetEnemyBlockHint(type) != "";

    /// <summary>Empty for what can be done to enemies.</summary>
    public static string GetEnemyBlockHint(PlayerActionType type) => type switch
    {
        PlayerActionType.QieCuoAction => "此人已是仇人，无法切磋。",
        PlayerActionType.TalkAction => "此人已是仇人，无法交谈。",
        PlayerActionType.QingJiaoAction => "此人已是仇人，无法请教技艺。",
        PlayerActionType.QingJiaoGongFaAction => "此人已是仇人，无法请教功法。",
        _ => "",
    };

    /// <summary>The deed itself, to its end.</summary>
    protected abstract Task OnAction();

    protected void Close() => OnClose?.Invoke();
    protected void FamousChange() => OnFamousChange?.Invoke(Type);

    protected void RecordPlayerMemory(PlayerMemoryActionType deed) =>
        current.AddNpcMemory(NpcMemorySourceType.Player, (int)deed);

    /// <summary>Takes the days out of this month, or tells the player that there are too few.</summary>
    protected static bool TrySpendDays(int days)
    {
        var calendar = PlayerManager.Instance;
        if (calendar.RoundLefe < days)
        {
            WarningWindow.Tell("本月时间所剩无几,还是等下月再说吧");
            return false;
        }
        calendar.RoundLefe -= days;
        return true;
    }

    /// <summary>Says what the player is doing while it takes its moment.</summary>
    protected static async Task Do(string status, double time = SettlingTime)
    {
        StatuCanvas.I.Show(status, (float)BannerTime);
        await Wait.Seconds(time);
    }

    /// <summary>Whoever has a tie to the player has something to say about theft and robbery. True when they refuse.</summary>
    bool TryHandleEnemyAction()
    {
        var isRefused = current.relationTagType == RelationTagType.Enemy && IsEnemyBlockedAction(Type);
        if (isRefused) MessageUI.Tell($"{Character.GetEnemyDialogueText()}\n{GetEnemyBlockHint(Type)}");
        else if (Type is PlayerActionType.StealAction or PlayerActionType.RobAction && current.GetTieDialogueText() is { } line)
            MessageUI.Tell(line);
        return isRefused;
    }
}
