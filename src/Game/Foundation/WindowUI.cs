namespace Canglan.Game.Foundation;

/// <summary>
/// Every window: one way to open and close it, with vetoes, delays and hooks. <see cref="Open"/> and <see cref="Close"/> only
/// ask; the steps themselves run as delayed calls and don't cancel each other, so a window opened while it closes ends hidden.
/// </summary>
public abstract class WindowUI : Panel, IOwnsFlows
{
    const string OpenStep = "WindowOpen", CloseStep = "DelayClose";

    /// <summary>Windows opened and not yet closed, in opening order.</summary>
    public static List<WindowUI> currentOpenWindow => Host.Current.The(() => new List<WindowUI>());

    /// <summary>Something is read, asked or fought out, so the map below it waits. It counts from the request to open on.</summary>
    public static bool IsMapCovered =>
        currentOpenWindow.Exists(window => window.isModal && window.IsSeen);

    /// <summary>
    /// A story is on the screen or about to be. One that is closing counts too, since its end may still have something to settle.
    /// </summary>
    public static bool IsStoryTold => Host.Current.Root.Subtree().OfType<WindowUI>().Any(window => window.IsStory && window.IsSeen);

    /// <summary>At each showing, and at each close step, of any window.</summary>
    public static Action? GolboOnWindowOpen, GolboOnWindowClose;

    /// <summary>Seconds from the request to the step.</summary>
    protected float delay, closeDelay;

    /// <summary>The steps show and hide the window itself. Without it the window shows and hides its own parts.</summary>
    protected bool gameObjectActive = true;

    /// <summary>Opening draws it above its siblings.</summary>
    protected bool setLastSbilingOnOpen = true;

    /// <summary>Keys stop here while it is shown, so that nothing below it answers them.</summary>
    protected bool isModal = true;

    /// <summary>A story is told or fought out here. Nothing is saved before its end.</summary>
    public bool IsStory { get; protected init; }

    /// <summary>Where notices begin while it is open, when their usual place would cover what matters here.</summary>
    public float? NoticesFrom { get; protected init; }

    /// <summary>Plays at each showing, instead of the sheets' own way to come.</summary>
    protected Tween? openTween;

    /// <summary>Closes the window; Esc and right click do the same while it can be pressed.</summary>
    protected Clickable? exitButton;

    /// <summary>Answers false to refuse.</summary>
    public Func<bool>? openCondition, closeCondition;

    /// <summary>When closing has been asked for, before its delay.</summary>
    public Action? beforeDelayCloseAction;

    public Action? OnWindowOpen, OnWindowClose;

    protected WindowUI() => Fill();

    /// It is there, or has been asked to be.
    bool IsSeen => IsActive || IsCallPending(OpenStep);

    /// <summary>From the open step to the close step.</summary>
    public bool OpenSelf { get; private set; }

    public bool TakesKeys => OpenSelf && isModal;

    /// <summary>A close step is on its way: another answer would come too late.</summary>
    protected bool IsClosing => IsCallPending(CloseStep);

    /// <summary>Once for every window, hidden or not, when its scene starts.</summary>
    public virtual void WindowInit()
    {
        if (exitButton != null) exitButton.Clicked += Close;
        if (exitButton != null && !isModal) exitButton.Clicked += Host.Current.Input.AskAnew;   // a doubled click isn't for the map
        if (gameObjectActive) SetActive(false);
    }

    public void Open()
    {
        if (openCondition?.Invoke() == false) return;
        if (!currentOpenWindow.Contains(this)) currentOpenWindow.Add(this);
        if (setLastSbilingOnOpen) SetAsLastSibling();
        if (isModal && !OpenSelf) Host.Current.Input.IgnorePresses();
        CallLater(OpenStep, delay, WindowOpen);
    }

    public void Close()
    {
        beforeDelayCloseAction?.Invoke();
        currentOpenWindow.Remove(this);
        CallLater(CloseStep, closeDelay, DelayClose);
    }

    /// <summary>For stories: ends when the window is neither shown nor about to be.</summary>
    public async Task Closed() => await Wait.Until(() => !OpenSelf && !currentOpenWindow.Contains(this));

    /// <summary>The open step. The hooks and the animation run once a showing.</summary>
    protected virtual void WindowOpen()
    {
        if (gameObjectActive) SetActive(true);
        if (!OpenSelf)
        {
            GolboOnWindowOpen?.Invoke();
            OnWindowOpen?.Invoke();
            if (openTween != null) openTween.Restart();
            else if (Opacity == 1) EnterPapers(this);
        }
        OpenSelf = true;
    }

    /// <summary>The window's own work when it closes.</summary>
    protected virtual void WindowClose() { }

    /// <summary>What Esc and right click mean here.</summary>
    protected virtual void OnEscape()
    {
        if (exitButton is { IsActive: true, IsEnabled: true }) exitButton.Click();
    }

    /// <summary>For a window whose new showing must not fall to the end of the old one.</summary>
    protected void CancelClosing() => CancelCalls(CloseStep);

    protected override bool OnKey(KeyEvent key)
    {
        if (!TakesKeys) return false;
        if (key.Key == Key.Escape) OnEscape();
        return true;
    }

    protected override void OnDestroy() => currentOpenWindow.Remove(this);

    /// Pictures are there at once, and what lies on them comes as all paper does.
    static void EnterPapers(Node node)
    {
        foreach (var part in node.Children)
        {
            if (part is TitledPaper { Opacity: 1 } paper) paper.Enter();
            else if (part is not (WindowUI or LeafPlace)) EnterPapers(part);
        }
    }

    /// The window itself is gone at once; only its papers are still seen for a moment.
    void LeavePapers(Node node, Control scene)
    {
        foreach (var part in node.Children.Where(part => part.IsActive))
        {
            if (part is TitledPaper { Opacity: 1 } paper) Afterimage.Leave(paper, scene, SiblingIndex);
            else if (part is not WindowUI) LeavePapers(part, scene);
        }
    }

    void DelayClose()
    {
        if (closeCondition?.Invoke() == false) return;
        GolboOnWindowClose?.Invoke();
        if (gameObjectActive && Parent is Control scene) LeavePapers(this, scene);
        OpenSelf = false;
        WindowClose();
        OnWindowClose?.Invoke();
        if (gameObjectActive) SetActive(false);
    }
}

/// <summary>A window that is reached through <see cref="I"/> as soon as its scene has started.</summary>
public abstract class WindowInstance<T> : WindowUI where T : WindowInstance<T>
{
    static T? obj;

    /// <summary>The window. Only code that may run before the scene's start asks <see cref="IsReady"/> first.</summary>
    public static T I => obj ?? throw new InvalidOperationException($"{typeof(T).Name} has not been initialised.");

    public static bool IsReady => obj is { IsAlive: true };

    public override void WindowInit()
    {
        base.WindowInit();
        obj = (T)this;
    }
}
