namespace Canglan.Game.Foundation;

/// <summary>What listens to the log beside the game. Nothing does unless the player's preferences say so.</summary>
public static class Diagnostics
{
    /// <summary>
    /// "log.debug" and "log.show" set to 1 show exceptions and all lines; for "mail.…" see <see cref="MailAccount.Configured"/>.
    /// </summary>
    public static void Start()
    {
        var host = Host.Current;
        if (MailAccount.Configured() is { } account) host.Root.Add(new SendMail(account));
        if (host.Preferences.GetInt("log.show") == 1) host.Root.Add(new ShowLog());
        if (host.Preferences.GetInt("log.debug") != 1) return;
        var debug = new LocalLog();
        host.Root.Add(debug);
        debug.OpenDebugMode();
    }
}
