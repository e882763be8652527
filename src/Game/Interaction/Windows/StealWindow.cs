namespace Canglan.Game.Interaction;

/// <summary>
/// A hand in somebody's bag: on the arc it comes out full, and on its green end without anybody noticing. It stays open with the
/// outcome until the theft is over.
/// </summary>
public sealed class StealWindow : WheelGame<StealWindow>
{
    const int WindowMinStealChance = 1, WindowMaxStealChance = 50, WindowMaxSilentChance = 12;

    static readonly TextStyle legend = new(28, Palette.BurntInk, 1.3f);

    readonly Backdrop place;
    readonly Text chanceText, silentText, title;
    readonly Panel target;
    Answer<Outcome?> asked = new();

    public StealWindow() : this(new("town-night", 0.1f), new("", legend), new("", legend),
        new("偷窃", TextStyle.Title with { Size = 76 }) { Left = 122, Top = 40 }, new() { Left = 118, Top = 326 }) { }

    StealWindow(Backdrop place, Text chanceText, Text silentText, Text title, Panel target) : base(
        place,
        new Column { Gap = 18 }.With(Legend(Palette.Gold, chanceText), Legend(Palette.Malachite, silentText)),
        title, target) =>
        (this.place, this.chanceText, this.silentText, this.title, this.target) = (place, chanceText, silentText, title, target);

    /// <param name="IsSilent">Nobody has noticed; never so without success.</param>
    public readonly record struct Outcome(bool IsSuccess, bool IsSilent);

    /// <summary>Lets the player try, and answers as soon as the wheel stops. Null if they give up before.</summary>
    public async Task<Outcome?> Play(int successChance, int silentChance, ViewData wanted)
    {
        asked.Give(null);
        asked = new();
        Show(successChance, silentChance, wanted);
        return await asked;
    }

    /// <summary>Ends when the player has seen how it went.</summary>
    public async Task ShowOutcome(bool isSuccess)
    {
        await Wait.Seconds(stopResolveDelay);
        AduioMgr.Instance.PlayMoment(isSuccess ? "lock-open" : "lock-fail");
        if (!isSuccess)
        {
            (wheel.ArcColor, wheel.BestLength) = (Palette.Cinnabar, 0);
            _ = wheel.Shake(12);
        }
        await Wait.Seconds(resultResolveDelay);
    }

    protected override void WindowClose()
    {
        base.WindowClose();
        asked.Give(null);
    }

    protected override Task Resolve()
    {
        asked.Give(new(IsUnderBrush(wheel.ArcLength), IsUnderBrush(wheel.BestLength)));
        return Task.CompletedTask;
    }

    void Show(int successChance, int silentChance, ViewData wanted)
    {
        var success = Math.Clamp(successChance, WindowMinStealChance, WindowMaxStealChance);
        var silent = Math.Clamp(silentChance, 0, Math.Min(success, WindowMaxSilentChance));
        (chanceText.Content, silentText.Content) = ($"触发警觉：<b>{success}%</b>", $"悄无声息：<b>{silent}%</b>");
        (wheel.ArcColor, wheel.BestLength) = (Palette.Gold, 3.6f * silent);
        target.Clear();
        target.Add(new Sheet { Width = 388, Height = 356 }.With(new Panel { Grow = 1 }.With(new ViewUI(wanted, 170))));
        place.Picture = MeetingPlace.Around(PlayerManager.Instance.currentCell) ?? place.Picture;
        wayOut.IsNight = title.IsNight = DayMgr.Instance.isNight;
        Begin(success);
    }

    static Row Legend(SKColor color, Text words) => new Row { Gap = 16 }.With(new Seal("", 26, color), words);
}
