namespace Canglan.Game.Law;

/// <summary>
/// A game of timing: an arc turns, and it counts where it lies when the player stops it under the brush. Until then they may let it
/// be; afterwards nothing but the outcome ends the game.
/// </summary>
public abstract class WheelGame<T> : WindowInstance<T> where T : WheelGame<T>
{
    /// <summary>From the stop to the first sign of how it went, and how long the player then sees it.</summary>
    protected const double stopResolveDelay = 0.5, resultResolveDelay = 1;
    protected const float ButtonTop = 898;

    /// The brush stands at 3 o'clock.
    const float JudgeClockwiseAngle = 90;

    const float pointerSpeed = 240;

    readonly WheelNib nib = new() { Left = 1262, Top = 458 };
    readonly StopButton stopBtn = new();

    /// <param name="heart">What stands in the middle of the wheel.</param>
    protected WheelGame(Backdrop place, Control heart, params ReadOnlySpan<Node> beside)
    {
        IsStory = true;
        stopBtn.Clicked += () => Start(Stop);
        this.With(place, new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            wheel.With(heart),
            new Panel { Width = 1920, Height = 1080, IsGhost = true }.With(nib),
            stopBtn,
            wayOut.With(new KeyCap(Key.Escape), new Text("罢手", TextStyle.Note.In(Palette.BurntInk) with { HasHalo = true }))).With(beside));
    }

    /// <summary>The wheel turns, and can be stopped.</summary>
    public bool isRunning { get; private set; }

    protected LockWheel wheel { get; } = new() { Top = 176 };

    /// <summary>Says how to let it be. Over a light picture it is dark.</summary>
    protected Row wayOut { get; } = new() { Bottom = 26, Gap = 10, IsNight = true };

    /// <summary>Whether an angle lies on an arc, its ends included.</summary>
    public static bool IsAngleInRange(float angle, float start, float length) =>
        length > 0 && NormalizeAngle(angle - start) <= length;

    public static float NormalizeAngle(float angle) => (angle % 360 + 360) % 360;

    /// <summary>Sets the wheel turning.</summary>
    /// <param name="chance">In percent, the part of the wheel that the arc covers.</param>
    protected void Begin(int chance)
    {
        CancelClosing();
        (wheel.ArcStart, wheel.ArcLength) = (360 * Host.Current.Random.NextSingle(), 3.6f * chance);
        SetRunning(true);
        Open();
    }

    /// <summary>What the player saw when they stopped it: the arc stands where it was drawn last.</summary>
    protected bool IsUnderBrush(float length) => IsAngleInRange(JudgeClockwiseAngle, wheel.ArcStart, length);

    /// <summary>The wheel has just been stopped.</summary>
    protected abstract Task Resolve();

    protected override void Update()
    {
        if (!isRunning) return;
        var wasUnder = IsUnderBrush(wheel.ArcLength);
        wheel.ArcStart = NormalizeAngle(wheel.ArcStart + pointerSpeed * (float)Host.Current.Clock.Delta);
        if (!wasUnder && IsUnderBrush(wheel.ArcLength)) AduioMgr.Instance.PlayMoment("lock-tick");
    }

    protected override void OnEscape()
    {
        if (isRunning) Close();
    }

    protected override void WindowClose() => SetRunning(false);

    Task Stop()
    {
        SetRunning(false);
        _ = nib.Animate(stopResolveDelay, share => nib.Offset = new(-26 * share, 0), Ease.Swing(1));
        return Resolve();
    }

    void SetRunning(bool value)
    {
        isRunning = value;
        stopBtn.SetActive(value);
        wayOut.SetActive(value);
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
