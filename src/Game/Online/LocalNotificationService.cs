namespace Canglan.Game.Online;

/// <summary>Calls a player back who has put the window away for long. A minimised window counts as left.</summary>
public sealed class LocalNotificationService : MonoSingleton<LocalNotificationService>
{
    const int DefaultReminderDelaySeconds = 7200;
    const string Title = "少侠，江湖有新变化", DefaultBody = "你已离开一段时间，回来看看新的机缘吧。";

    (string Content, int Seconds)? pending;
    (string Content, DateTime Time)? scheduled;
    bool isAway;

    protected override bool OutlivesScenes => true;

    /// <summary>Takes the usual reminder's place at the next departure, once.</summary>
    public void AddReminder(string content, int delaySeconds) =>
        pending = (content == "" ? DefaultBody : content, delaySeconds < 1 ? DefaultReminderDelaySeconds : delaySeconds);

    /// <summary>The game's clock stands still while the window is hidden, so the wall's decides.</summary>
    protected override void Update()
    {
        var desktop = Host.Current.Desktop;
        if (desktop.IsHidden != isAway)
        {
            isAway = desktop.IsHidden;
            if (isAway) ScheduleReminderOnBackground();
            else CancelReturnReminder();
        }
        if (scheduled is not var (content, time) || DateTime.Now < time) return;
        scheduled = null;
        desktop.Remind($"{Title}：{content}");
    }

    void ScheduleReminderOnBackground()
    {
        var (content, seconds) = pending ?? (DefaultBody, DefaultReminderDelaySeconds);
        (pending, scheduled) = (null, (content, DateTime.Now.AddSeconds(seconds)));
    }

    void CancelReturnReminder()
    {
        scheduled = null;
        Host.Current.Desktop.Remind("");
    }
}
