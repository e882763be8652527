/*
 * Show and ShowPrisonVisit both start with Begin, which sets the person, opens the window, clears
 * the old buttons and fills in the place, the leaf and the greeting; each then adds buttons of its
 * own. The actions are made once and serve for everybody: CanShow decides which are offered, and
 * they report back through OnClose and OnFamousChange. Update lets words from TalkMgr replace the
 * speech and holds the buttons back while the player is busy.
 */
namespace Canglan.Game.Interaction;

/// <summary>Face to face with somebody: at the left who they are, at the right what the player can do.</summary>
public sealed partial class ConverstionWindow : WindowInstance<ConverstionWindow>, IShowsPeople
{
    const float LeftSide = 560, RightSide = 434;

    /// Once, at the next meeting, theft or robbery, and bout.
    public readonly TriggerAction onOpen = new(), onBadFrame = new(), onQieCuo = new();

    readonly MeetingPlace place = new(LeftSide, RightSide);
    readonly PersonLeaf leaf = new();
    readonly Column buttonUIRoot = new() { Gap = 24 };
    readonly Text chat = new("", TextStyle.Lead with { Size = 28 });
    readonly GoOnMark goOn = new() { IgnoresLayout = true, Right = 62, Bottom = 22 };

    /// In the order in which they are offered.
    readonly PlayerActionBase[] playerActions =
    [
        new StealAction(), new QieCuoAction(), new TalkAction(), new RobAction(), new ShuoQingAction(), new QingJiaoAction(),
        new QingJiaoGongFaAction(), new ChallengeRankAction(),
    ];

    public ConverstionWindow()
    {
        NoticesFrom = 24;       // above the face
        exitButton = new CloseButton();
        this.With(
            place,
            new Panel { Left = LeftSide, Right = RightSide, Height = 1080, IsGhost = true }.With(
                new ScrollSheet { Top = 812, Width = 760, Height = 176, Padding = new(76, 26, 76, 20) }.With(chat, goOn)),
            new Panel { Left = 0, Right = 0, Height = 1080 }.With(
                leaf,
                new Sheet { Right = 28, Top = 24, Width = 406, Height = 1012, Padding = new(44, 86, 44, 30) }.With(
                    new ScrollArea { Grow = 1, Padding = (8, 8) }.With(buttonUIRoot), exitButton)));
        // Subscribed once, since the actions live as long as the window. Doing it in Show would
        // add another handler at each meeting, and Close would run several times for one event.
        foreach (var action in playerActions)
        {
            action.OnClose += Close;
            action.OnFamousChange += FamousChange;
        }
    }

    /// <summary>The person before the player.</summary>
    public CharacterBehavior currentBH { get; private set; } = null!;

    /// <param name="lastTalk">What they have just said; otherwise they greet the player.</param>
    public void Show(CharacterBehavior person, string? lastTalk = null)
    {
        // Must come before any AddButton, because it clears the buttons of the last person.
        Begin(person, lastTalk);
        foreach (var action in playerActions.Where(action => action.CanShow(person)))
            AddButton(action.GetActionName(), () => action.OnAction(person), isCrime: action is StealAction or RobAction);
        // Only for a gang member who has already been found; anybody else fails the pattern.
        if (person is BangPaiMemberBehavior { member.hasFound: true } gangster)
        {
            AddButton("查看帮派", () => BangPaiWindow.I.Show(gangster.member.bangPaiData));
            AddButton("发起攻击", () => gangster.TryStartCombat());
        }
        AddErrands(person);
    }

    /// <summary>Through the bars there is little to do.</summary>
    public void ShowPrisonVisit(CharacterBehavior person)
    {
        Begin(person, null);
        AddButton("探视", PrisonRescue.ShowPrisonGuardDialog);
        // The visit is offered in any case, the rescue only if the person is in prison at this
        // moment.
        if (person.IsInPrison()) AddButton("解救此人", () => Session.I.Act(() => PrisonRescue.Rescue(person)));
    }

    /// <summary>They say something new.</summary>
    public void GoOnTalking(Character person)
    {
        // An action can end after the window has closed or turned to somebody else, and then the
        // words are left alone. The present words go along to GetGreeting.
        if (OpenSelf && currentBH.character == person) chat.Content = BehaviorMgr.GetGreeting(currentBH, [chat.Content]);
    }

    protected override void Update()
    {
        var words = TalkMgr.I.WordsOfCompany;
        goOn.SetActive(words != null);
        // When there are no more such words, the last ones stay and only the mark goes.
        if (words != null) chat.Content = words;
        foreach (var button in buttonUIRoot.Children.OfType<ConversionButtonUI>()) button.Enabled = !PlayerManager.Instance.IsBusy;
    }

    void Begin(CharacterBehavior person, string? lastTalk)
    {
        currentBH = person;
        // Otherwise a closing still under way from the last talk could shut the window on the new
        // person.
        CancelClosing();
        Open();
        onOpen.OnTrigger();
        buttonUIRoot.Clear();
        person.character.Refresh();
        if (person.character is BangPaiCharacter) CharacterMgr.Instance.EnsureBangPaiMemberRelations(person.character);
        place.Show(person);
        leaf.Show(person);
        chat.Content = lastTalk ?? BehaviorMgr.GetGreeting(person);
        // Comes after the leaf and the greeting, so both are prepared while a stranger still
        // counts as one.
        person.character.MarkKnownToPlayer();
    }

    void AddButton(string text, Action click, bool isCrime = false, bool isMain = false)
    {
        // Counted before the button is added: the first gets key 1 and the ninth key 9, while from
        // the tenth on there is no shortcut.
        var number = buttonUIRoot.Children.Count + 1;
        buttonUIRoot.Add(new ConversionButtonUI(text, click, number < 10 ? Key.D0 + number : Key.None, isCrime) { IsMain = isMain });
    }

    /// <summary>
    /// A bout sets off onQieCuo, and any other type onBadFrame.
    /// </summary>
    void FamousChange(PlayerActionType type) =>
        (type == PlayerActionType.QieCuoAction ? onQieCuo : onBadFrame).OnTrigger();
}
