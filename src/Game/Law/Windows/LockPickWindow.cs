namespace Canglan.Game.Law;

/// <summary>
/// Every lock is picked here: a green arc turns, and the lock opens when it is stopped under the brush. Until then the player may
/// let it be; afterwards nothing but the outcome ends the game.
/// </summary>
public sealed class LockPickWindow : WindowInstance<LockPickWindow>
{
    public const int DefaultMaxChance = 30;

    /// The brush stands at 3 o'clock.
    const float JudgeClockwiseAngle = 90;

    const float pointerSpeed = 240, ButtonTop = 898;
    const double stopResolveDelay = 0.5, lockPickingStatusDuration = 1, resultResolveDelay = 1;

    readonly LockWheel wheel = new() { Top = 176 };
    readonly PadLock padLock = new();
    readonly WheelNib nib = new() { Left = 1262, Top = 458 };
    readonly Text chanceText = new("", new(34, Palette.BurntInk, 1.3f));
    readonly StopButton stopBtn = new();
    readonly Row wayOut = new() { Bottom = 26, Gap = 10, IsNight = true };
    float arcStartAngle, wheelClockwiseAngle;
    string? failTip;
    Action<bool> onResult = _ => { };
    Answer<bool?>? asked;

    /// What the player has seen of this lock; they can't undo it by closing the window.
    bool? outcome;

    public LockPickWindow()
    {
        IsStory = true;
        stopBtn.Clicked += () => Start(Resolve);
        this.With(new Backdrop("prison", 0), new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            new Text("撬锁", TextStyle.Title with { Size = 76 }) { Top = 34, IsNight = true },
            wheel.With(new Column { Gap = 10, Across = Align.Centre }.With(padLock, chanceText)),
            new Panel { Width = 1920, Height = 1080, IsGhost = true }.With(nib),
            stopBtn,
            wayOut.With(new KeyCap(Key.Escape), new Text("罢手", TextStyle.Note))));
    }

    /// <summary>The wheel turns, and can be stopped.</summary>
    public bool isRunning { get; private set; }

    /// <summary>Starts a game. The answer comes once, when the player has seen how it went.</summary>
    /// <param name="chance">In percent, the part of the wheel that is green; at least 1.</param>
    public void Show(int chance, Action<bool> onResult, int maxChance = DefaultMaxChance, string? failTip = null)
    {
        asked?.Give(outcome);
        outcome = null;
        CancelClosing();
        var currentChance = Math.Clamp(chance, 1, Math.Max(maxChance, 1));
        (this.onResult, this.failTip) = (onResult, failTip);
        chanceText.Content = $"成功率：<b>{currentChance}%</b>";
        (arcStartAngle, wheelClockwiseAngle) = (360 * Host.Current.Random.NextSingle(), 0);
        (wheel.ArcStart, wheel.ArcLength, wheel.ArcColor) = (arcStartAngle, 3.6f * currentChance, Palette.Malachite);
        (padLock.Openness, padLock.Color) = (0, Palette.BurntInk);
        SetRunning(true);
        Open();
    }

    /// <summary>For stories: whether the lock is open. Null if the player has let it be.</summary>
    public static async Task<bool?> Pick(int chance, int maxChance = DefaultMaxChance, string? failTip = null)
    {
        var answer = new Answer<bool?>();
        I.Show(chance, isOpen => answer.Give(isOpen), maxChance, failTip);
        I.asked = answer;
        return await answer;
    }

    /// <summary>Whether an angle lies on an arc, its ends included.</summary>
    public static bool IsAngleInRange(float angle, float start, float length) =>
        length > 0 && NormalizeAngle(angle - start) <= length;

    public static float NormalizeAngle(float angle) => (angle % 360 + 360) % 360;

    protected override void Update()
    {
        if (!isRunning) return;
        var wasUnder = EvaluateSuccess();
        wheelClockwiseAngle = NormalizeAngle(wheelClockwiseAngle + pointerSpeed * (float)Host.Current.Clock.Delta);
        wheel.ArcStart = arcStartAngle + wheelClockwiseAngle;
        if (!wasUnder && EvaluateSuccess()) AduioMgr.Instance.PlayMoment("lock-tick");
    }

    protected override void OnEscape()
    {
        if (isRunning) Close();
    }

    protected override void WindowClose()
    {
        SetRunning(false);
        asked?.Give(outcome);
    }

    /// <summary>What the player saw when they stopped it: the arc stands where it was drawn last.</summary>
    bool EvaluateSuccess() => IsAngleInRange(JudgeClockwiseAngle, wheel.ArcStart, wheel.ArcLength);

    void SetRunning(bool value)
    {
        isRunning = value;
        stopBtn.SetActive(value);
        wayOut.SetActive(value);
    }

    async Task Resolve()
    {
        SetRunning(false);
        var isOpen = EvaluateSuccess();
        outcome = isOpen;
        _ = nib.Animate(stopResolveDelay, share => nib.Offset = new(-26 * share, 0), Ease.Swing(1));
        await Wait.Seconds(stopResolveDelay);

        StatuCanvas.I.Show("撬锁中", (float)lockPickingStatusDuration, top: ButtonTop);
        _ = padLock.Shake(6, lockPickingStatusDuration);
        await Wait.Seconds(lockPickingStatusDuration);

        ShowResult(isOpen);
        await Wait.Seconds(resultResolveDelay);
        if (isOpen) Report(true);
        else WarningWindow.Tell(failTip ?? "撬锁失败", () => Report(false), "确定");
    }

    void ShowResult(bool isOpen)
    {
        AduioMgr.Instance.PlayMoment(isOpen ? "lock-open" : "lock-fail");
        wheel.ArcColor = padLock.Color = isOpen ? Palette.Malachite : Palette.Cinnabar;
        if (isOpen) padLock.Animate(0.3, share => padLock.Openness = share, Ease.OutBack);
        else wheel.Shake(12);
    }

    void Report(bool isOpen)
    {
        Close();
        onResult(isOpen);
    }

    /// <summary>It counts when it is pressed, not when it is let go.</summary>
    sealed class StopButton : PushButton
    {
        public StopButton() : base("停", style: TextStyle.Title with { Size = 40 }) =>
            (Width, Height, Top, IsMain, Shortcut) = (300, 76, ButtonTop, true, Key.Space);

        protected override bool OnPress(PointerEvent pointer)
        {
            if (!base.OnPress(pointer)) return false;
            Click();
            return true;
        }
    }
}
