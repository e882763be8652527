using System.Net;
using System.Net.Mail;
using System.Text;

namespace Canglan.Game.Foundation;

/// <summary>
/// Mails every error with the lines before it to the developers, one after the other. It does nothing unless the player's
/// preferences name a mail account. Its own failures are warnings, so that it never reports itself.
/// </summary>
public sealed class SendMail : Node
{
    const int PlainLines = 5, MostLines = 300, MostWaiting = 20, Port = 25, Timeout = 10_000;
    const string AppName = "苍岚";

    readonly MailAccount account;
    readonly Action<MailMessage> deliver;
    readonly List<string> temp = [];
    readonly Queue<string> waiting = new();
    bool sending;

    /// <param name="deliver">How a mail leaves; over the account's server unless a test says otherwise.</param>
    public SendMail(MailAccount account, Action<MailMessage>? deliver = null) =>
        (this.account, this.deliver) = (account, deliver ?? Submit);

    protected override void Awake() => Host.Current.Log.Written += OnLine;

    protected override void OnDestroy() => Host.Current.Log.Written -= OnLine;

    void OnLine(LogLine line)
    {
        if (line.Kind == LogKind.Warning) return;
        var isError = line.Kind != LogKind.Message;
        temp.Add(isError ? $"{line.Message}\n{line.StackTrace}" : line.Message);
        if (temp.Count > (isError ? MostLines : PlainLines)) temp.RemoveAt(0);
        // A fault in every frame would fill the memory; the reports that do leave tell of it.
        if (!isError || waiting.Count == MostWaiting) return;
        waiting.Enqueue(GetErrorInfo());
        if (!sending) _ = SendAll();
    }

    string GetErrorInfo()
    {
        var report = new StringBuilder();
        foreach (var line in temp) report.Append($"错误信息：,{line}\n\n\n");
        foreach (var (label, value) in DeviceInfo.Lines()) report.Append($"{label},{value}\n");
        return report.ToString();
    }

    async Task SendAll()
    {
        sending = true;
        while (waiting.TryDequeue(out var report))
            foreach (var developer in account.Developers)
            {
                try { await Host.Current.Workers.Run("mail", () => SendEm(report, developer)); }
                catch (Exception) { }   // the worker has logged it
            }
        sending = false;
    }

    void SendEm(string report, string target)
    {
        var title = $"{AppName}错误日志  版本号：{VersionData.currentVersion}";
        using var mail = new MailMessage(account.Sender, target, title, report);
        deliver(mail);
    }

    void Submit(MailMessage mail)
    {
        using var client = new SmtpClient(account.Server, Port)
        {
            EnableSsl = true,
            Timeout = Timeout,
            Credentials = new NetworkCredential(account.Sender, account.Password),
        };
        client.Send(mail);
    }
}

/// <summary>Whose mail account reports leave from, and who gets them.</summary>
public sealed record MailAccount(string Server, string Sender, string Password, string[] Developers)
{
    /// <summary>The preferences mail.server, mail.sender, mail.password and mail.developer; null when one is missing.</summary>
    public static MailAccount? Configured()
    {
        var preferences = Host.Current.Preferences;
        var account = new MailAccount(Read("server"), Read("sender"), Read("password"),
            Read("developer").Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries));
        return account.Server == "" || account.Sender == "" || account.Developers.Length == 0 ? null : account;

        string Read(string name) => preferences.GetString("mail." + name);
    }
}
