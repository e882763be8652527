namespace Canglan.Game.Missions;

/// <summary>
/// Teaches the player the screen: everything goes dark but for one control, and a few words say what it is for. A button has to
/// be pressed, an area only to be looked at. Meanwhile nothing else can be done, neither with the mouse nor with a key.
/// </summary>
public sealed class GuideManager : MonoSingleton<GuideManager>
{
    const double Darkness = 0.5, Gliding = 0.55, Afterwards = 0.2;

    /// So long a control may be out of reach before the lesson gives up on it.
    const double Patience = 1;

    readonly HollowOutMask hollowOutMask = new();
    readonly LightFrame frame = new();
    readonly LightWords words = new();
    Control? lit;
    bool isDone;

    public GuideManager()
    {
        this.With(hollowOutMask, frame, words);
        words.Next.Clicked += () => isDone = true;
        Show(false);
    }

    /// <summary>A lesson is going on, also between two lights.</summary>
    public bool IsTeaching { get; set; }

    /// <summary>A light is on, and has reached what it is for.</summary>
    public bool IsLit => frame.ActiveSelf;

    static Clock Clock => Host.Current.Clock;

    /// <summary>Lights a button. True as soon as the player has pressed it; false when it isn't there.</summary>
    public Task<bool> Press(Func<Control?> button, string tip) => Foucs(button, tip, isButton: true);

    /// <summary>Lights an area until the player has read about it.</summary>
    public Task<bool> Explain(Func<Control?> area, string tip) => Foucs(area, tip, isButton: false);

    protected override void Awake()
    {
        base.Awake();
        Host.Current.Input.Clicked += OnClicked;
    }

    protected override void OnDestroy() => Host.Current.Input.Clicked -= OnClicked;

    /// <summary>Keys mean the lit control, whatever they mean elsewhere.</summary>
    protected override bool OnKey(KeyEvent key)
    {
        if (!hollowOutMask.ActiveSelf) return false;
        if (lit is Clickable button && Means(key.Key, button)) button.ClickByKey();
        return true;
    }

    /// The keys that go on elsewhere do so here, but they never end a month.
    static bool Means(Key key, Clickable button) =>
        key == button.Shortcut || (key is Key.Space or Key.Enter && button.Shortcut != MainUI.MonthKey);

    async Task<bool> Foucs(Func<Control?> find, string tip, bool isButton)
    {
        if (IsTeaching) await GuideSystem.Instance.TellDueHints();
        SetAsLastSibling();
        Host.Current.Input.Focus(null);
        hollowOutMask.SetActive(true);
        try
        {
            await Wait.Seconds(Darkness);
            if (await Seek(find) is not { } target) return false;
            (lit, isDone, hollowOutMask.IsClosed) = (isButton ? target : null, false, !isButton);
            words.Tell(tip, isButton);
            Show(true);
            if (!await Light(target)) return false;
        }
        finally
        {
            lit = null;
            Show(false);
        }
        await Wait.Seconds(Afterwards);
        return true;
    }

    /// A window may need a moment to show what it has.
    static async Task<Control?> Seek(Func<Control?> find)
    {
        for (var end = Clock.Time + Patience; Clock.Time < end; await Wait.Frame())
            if (find() is { IsActive: true, Size.IsEmpty: false } found)
                return found;
        return null;
    }

    /// <summary>The light glides there and stays on it. False when it gets lost.</summary>
    async Task<bool> Light(Control target)
    {
        var (from, begun, seen) = (frame.IsPlaced ? frame.Place : SKRect.Create(Size), Clock.Time, Clock.Time);
        while (!isDone)
        {
            var share = Ease.InOut((float)Math.Min(1, (Clock.Time - begun) / Gliding));
            frame.PutBetween(from, target.ScreenBounds(), share);
            words.StandBeside(frame.Place, Size);
            if (target.IsActive && (lit == null || CanBePressed(target))) seen = Clock.Time;
            if (Clock.Time - seen > Patience) return false;
            await Wait.Frame();
        }
        return true;
    }

    /// A talk, a notice or a reward over it only has to be clicked away first.
    static bool CanBePressed(Control target)
    {
        if (TalkMgr.I.IsActive || RewardPanel.I.IsActive) return true;
        var place = target.ScreenBounds();
        return Host.Current.Input.ControlAt(new(place.MidX, place.MidY)) is { } met
            && (met.FindAbove<IDialog>() != null || (target.IsEnabled && target.Subtree().Contains(met)));
    }

    void OnClicked(Control control) => isDone |= lit?.Subtree().Contains(control) == true;

    void Show(bool isOn)
    {
        hollowOutMask.SetTarget(isOn ? frame : null);
        hollowOutMask.SetActive(isOn);
        frame.SetActive(isOn);
        words.SetActive(isOn);
        Host.Current.Tooltips.IsSilent = isOn;
    }
}
