/*
 * Checks the ways in which an error is reported: by mail to the developers, in files beside the
 * saves and on the screen. The mail tests give SendMail a function that collects mails in a list,
 * and run frames until the expected number has arrived. The others call Diagnostics.Start, which
 * reads the preferences, so these must be set before it.
 */
using System.Net.Mail;
using Canglan.Game.Foundation;
using Canglan.Stage.Controls;
using Canglan.Stage.Storage;

namespace Canglan.Game.Tests.Foundation;

public class DiagnosticsTests : GameTest
{
    readonly List<(string To, string Body)> mails = [];

    [Fact]
    public void EachErrorIsMailedToEveryDeveloperWithTheLinesBeforeIt()
    {
        Place(new SendMail(new("server", "game@example.org", "", ["a@example.org", "b@example.org"]), Keep));
        for (var i = 1; i <= 7; i++) Host.Log.Message($"step {i}");
        Host.Log.Warning("warned");
        Host.Log.Error("first fault");
        Host.Log.Error("second fault");
        TakeErrors();

        // Mails leave over several frames, so frames are run until two errors have reached two
        // developers each, or five seconds are over.
        Assert.True(SpinWait.SpinUntil(() => { Host.Frame(); return mails.Count == 4; }, 5000));
        Assert.Equal(["a@example.org", "b@example.org", "a@example.org", "b@example.org"], mails.Select(mail => mail.To));
        Assert.DoesNotContain("second fault", mails[0].Body);
        Assert.Contains("first fault", mails[2].Body);
        // The third mail is the first about the second fault. It reaches back over the first fault
        // to step 3, while step 2 has dropped out and the warning was never included.
        Assert.Contains("step 3", mails[2].Body);
        Assert.DoesNotContain("step 2", mails[2].Body);
        Assert.DoesNotContain("warned", mails[2].Body);
        Assert.Contains(DeviceInfo.Id, mails[2].Body);
    }

    [Fact]
    public void AMailThatFailsIsNoErrorAndTheNextOneLeaves()
    {
        var tries = 0;
        Place(new SendMail(new("server", "game@example.org", "", ["a@example.org"]), mail =>
        {
            // Only the first attempt throws. Two errors for one developer therefore leave a single
            // mail, which shows that the failure didn't stop the sending.
            if (tries++ == 0) throw new SmtpException("offline");
            Keep(mail);
        }));
        Host.Log.Error("first fault");
        Host.Log.Error("second fault");
        TakeErrors();

        Assert.True(SpinWait.SpinUntil(() => { Host.Frame(); return mails.Count == 1; }, 5000));
    }

    [Fact]
    public void ErrorsAreNotedBesideTheSavesAndADamagedFileIsNamedToThePlayer()
    {
        Diagnostics.Start();
        Host.Log.Message("a step");
        Host.Log.Error("broken bridge");
        // The damaged file is reported inside another exception, as happens when a type's static
        // data fails to load. The player must still be told the file and the line.
        Host.Log.Exception(new TypeInitializationException("Items", new ContentException("items/Items.json", 3, "unknown field")));
        TakeErrors();
        Host.Advance(0.5);

        var notes = File.ReadAllText(Path.Combine(Folder, "data/errors.log"));
        Assert.Contains("broken bridge", notes);
        Assert.DoesNotContain("a step", notes);
        Assert.Contains(Host.Root.Subtree().OfType<Text>(), text => text.IsActive && text.Content.StartsWith("游戏文件“items/Items.json”第3行有误。"));
    }

    [Fact]
    public void NothingIsShownOrMailedUnlessThePreferencesSaySo()
    {
        Diagnostics.Start();
        Assert.Null(Host.Root.Find<SendMail>());
        Assert.Null(Host.Root.Find<LogLines>());

        Host.Preferences.Set("log.debug", 1);
        // Started again because the preference is read at the start; only now do the log lines
        // exist.
        Diagnostics.Start();
        // Thrown inside the loop, the exception must end up in the log and not escape from
        // Host.Frame.
        Host.Loop.Post(() => throw new InvalidOperationException("broken <b>bridge"));
        Host.Frame();

        Assert.Single(TakeErrors());
        var shown = Host.Root.Find<LogLines>()!.Find<Text>(evenHidden: false)!;
        // The tag in the message has to appear as plain text and not be taken for formatting.
        Assert.StartsWith("InvalidOperationException: broken <b>bridge", shown.Label);
        Assert.Contains(DeviceInfo.Id, File.ReadAllText(Path.Combine(Folder, "data/log.txt")));
    }

    void Keep(MailMessage mail) => mails.Add((mail.To.ToString(), mail.Body));
}
