namespace Canglan.Game.Law;

/// <summary>Every lock is picked here: it opens when the green arc is stopped under the brush.</summary>
public sealed class LockPickWindow : WheelGame<LockPickWindow>
{
    public const int DefaultMaxChance = 30;

    const double lockPickingStatusDuration = 1;

    static readonly TextStyle title = TextStyle.Title with { Size = 76, HasHalo = true }, chance = new(34, Palette.BurntInk, 1.3f);

    readonly Backdrop land;
    readonly Sprite prison;
    readonly PadLock padLock;
    readonly Text chanceText, name;
    string? failTip;
    Action<bool> onResult = _ => { };
    Answer<bool?>? asked;

    /// What the player has seen of this lock; they can't undo it by closing the window.
    bool? outcome;

    public LockPickWindow() : this(new("prison", mist: 0), new(), new("", chance), new("撬锁", title) { Top = 34 }) { }

    LockPickWindow(Backdrop land, PadLock padLock, Text chanceText, Text name) : base(
        land, new Column { Gap = 10, Across = Align.Centre }.With(padLock, chanceText), name) =>
        (this.land, prison, this.padLock, this.chanceText, this.name) = (land, land.Picture, padLock, chanceText, name);

    /// <summary>Starts a game. The answer comes once, when the player has seen how it went.</summary>
    /// <param name="chance">In percent, the part of the wheel that is green; at least 1.</param>
    /// <param name="place">Where it is; a prison if nothing else is said.</param>
    public void Show(
        int chance, Action<bool> onResult, int maxChance = DefaultMaxChance, string? failTip = null, Sprite? place = null)
    {
        asked?.Give(outcome);
        outcome = null;
        land.Picture = place ?? prison;
        wayOut.IsNight = name.IsNight = place == null;
        var currentChance = Math.Clamp(chance, 1, Math.Max(maxChance, 1));
        (this.onResult, this.failTip) = (onResult, failTip);
        chanceText.Content = $"成功率：<b>{currentChance}%</b>";
        wheel.ArcColor = Palette.Malachite;
        (padLock.Openness, padLock.Color) = (0, Palette.BurntInk);
        Begin(currentChance);
    }

    /// <summary>For stories: whether the lock is open. Null if the player has let it be.</summary>
    public static async Task<bool?> Pick(int chance, int maxChance = DefaultMaxChance, string? failTip = null, Sprite? place = null)
    {
        var answer = new Answer<bool?>();
        I.Show(chance, isOpen => answer.Give(isOpen), maxChance, failTip, place);
        I.asked = answer;
        return await answer;
    }

    protected override void WindowClose()
    {
        base.WindowClose();
        asked?.Give(outcome);
    }

    protected override async Task Resolve()
    {
        var isOpen = IsUnderBrush(wheel.ArcLength);
        outcome = isOpen;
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
}
