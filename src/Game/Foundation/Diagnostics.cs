using Canglan.Game.Online;

namespace Canglan.Game.Foundation;

/// <summary>What listens to the log beside the game. Beyond a record of errors, nothing does unless the preferences say so.</summary>
public static class Diagnostics
{
    /// <summary>
    /// "log.debug" and "log.show" set to 1 show exceptions and all lines; for "mail.…" see <see cref="MailAccount.Configured"/>.
    /// </summary>
    public static void Start()
    {
        var host = Host.Current;
        host.Log.Written += new ErrorRecord(host.Options.DataFolder).OnLine;
        host.Log.Written += TellDamage();
        if (MailAccount.Configured() is { } account) host.Root.Add(new SendMail(account));
        if (host.Preferences.GetInt("log.show") == 1) host.Root.Add(new ShowLog());
        if (host.Preferences.GetInt("log.debug") != 1) return;
        var debug = new LocalLog();
        host.Root.Add(debug);
        debug.OpenDebugMode();
    }

    /// <summary>Names each damaged file of the game to the player, once.</summary>
    static Action<LogLine> TellDamage()
    {
        var told = new HashSet<string>();
        return line =>
        {
            if (line.Cause?.GetBaseException() is ContentException damage && told.Add(damage.File))
                NetWorkPlyaerMgr.I.ShowWarning($"{FaultWords.For(damage)}\r\n请重新下载整个游戏，存档不会受影响。");
        };
    }
}
