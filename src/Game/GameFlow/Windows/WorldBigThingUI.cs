namespace Canglan.Game.GameFlow;

/// <summary>The age of the world, on a sheet that comes down at the end of a month and goes by itself.</summary>
public sealed class WorldBigThingUI : MonoSingleton<WorldBigThingUI>
{
    const float FullAge = 750, Seen = 0.02f;
    const double showCooldown = 5, MonthTurns = 0.5, Falling = 0.35, Reading = 2.5;

    readonly Text date = new("", TextStyle.Lead);
    readonly Bar progress = new(Palette.Cinnabar) { Height = 30 };
    readonly Sheet banner = new() { Top = 26, Width = 640 };
    double lastShowTime = double.NegativeInfinity;

    public WorldBigThingUI()
    {
        IsGhost = true;
        banner.SetActive(false);
        Add(banner.With(new Row { Along = Align.Centre, Gap = 26 }.With(new Text("天下大势", TextStyle.Title), date), progress));
    }

    /// <param name="month">Counted from the beginning of the world.</param>
    public void Show(int month)
    {
        date.Content = GameData.TimeText(month);
        progress.Value = Math.Clamp(month / FullAge, Seen, 1);
        var now = Host.Current.Clock.RealTime;
        if (now - lastShowTime < showCooldown) return;
        lastShowTime = now;
        Start(ComeAndGo);
    }

    async Task ComeAndGo()
    {
        const float Above = -260;
        banner.Offset = new(0, Above);
        banner.SetActive(true);
        await Wait.Seconds(MonthTurns);
        await banner.MoveTo(default, Falling);
        await Wait.Seconds(Reading);
        await banner.MoveTo(new(0, Above), Falling, Ease.In);
        banner.SetActive(false);
    }
}
