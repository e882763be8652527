/*
 * Makes storage, time or files fail under a real server and checks that players keep their logins
 * and accounts. Change opens the server's SQLite file directly, beside the running server, to set
 * and drop triggers that make writes fail. ClockSetBack moves running time forward while the date
 * goes backward. Each test stops the server that the scene has started and starts it again with
 * options of its own, in the same folder.
 */
using System.Net;
using Canglan.Game.Online;
using Canglan.Server;
using Microsoft.Data.Sqlite;

namespace Canglan.Game.Tests.Online;

/// <summary>A full disk, a clock set back, and what a power cut leaves: none of it costs a friend his place.</summary>
public sealed class MishapTests : ServerScene
{
    /// <summary>
    /// One trigger is made for each entry, full0 to full3, and Change calls its sql with each
    /// index, so a further entry needs no other change.
    /// </summary>
    static readonly string[] written = ["UPDATE ON account", "INSERT ON account", "INSERT ON play_savedata", "INSERT ON save"];

    [Fact]
    public async Task AServerThatCanWriteNothingGoesOnAndRecovers()
    {
        await server.Stop();
        // The game and the first friend fill both places, so the next friend gets in only if the
        // server frees a place while it can write nothing.
        await server.Start(options => options with { Places = 2 });
        Connect();
        Register();
        Player.Click("登录");
        Until(() => Account.isLogin);
        using (var leaving = Join("friend_1", "阿满"))
        {
            Change(i => $"CREATE TRIGGER full{i} BEFORE {written[i]} BEGIN SELECT RAISE(FAIL, 'full'); END");
            leaving.Send("OnGetAdsReward");
            Assert.Equal("服务器一时记不下东西，过会儿再试。", leaving.Hear("ShowWarning")[0]);
            leaving.Send("GetGameTime");
            leaving.Hear("GetGameTimeCallBack");
        }
        using var friend = new Friend(server.Port);
        friend.WaitForPlace();
        friend.Send("Register", "阿盈", "friend_2", "password-1");
        Assert.Equal("", friend.Hear("RegisterCallback")[0]);
        friend.Send("Login", "friend_1", "password-1");
        Assert.Equal(true, friend.Hear("LoginCallback")[0]);

        var said = new StringWriter();
        await new Operator(server.Current.Room, server.Accounts, said).Listen(new StringReader("coins friend_1 5\nwarn 盘满了"));
        Assert.Contains("full", said.ToString());
        Assert.Contains("Told.", said.ToString());
        var file = Path.Combine(Host.Options.DataFolder, "life.sav");
        File.WriteAllBytes(file, new byte[4_000_000]);
        // Four calls, as it is the fourth save that the game sends to the server.
        for (var i = 0; i < 4; i++) Account.UpLoadSave(file, new(0, "沈", "沈_第1年", default, 1));
        Until(() => Player.Look().Contains("服务器存不下更多行迹了"));

        Change(i => $"DROP TRIGGER full{i}");
        friend.Send("OnGetAdsReward");
        Assert.Equal([1001, 10], friend.Hear("ItemChangeCallback"));
        Assert.Equal(1, friend.Hear("CheckAdsAmountCallBack")[0]);      // the one that failed doesn't count
    }

    [Fact]
    public async Task AClockSetBackLocksNobodyOutAndTakesNoTime()
    {
        var clock = new ClockSetBack();
        await server.Stop();
        await server.Start(options => options with { Time = clock });
        using var friend = Join("friend_1", "阿满");
        for (var i = 0; i < 10; i++) friend.Send("Login", "friend_1", "forgotten");
        friend.Hear("ShowWarning");

        // Moves the timestamp on by 90 minutes and the date back to 22:30 on the day before the
        // Unix epoch, so the lockout must end and the played time grow by the timestamp.
        clock.Passed = TimeSpan.FromMinutes(90);
        friend.Send("GetGameTime");
        Assert.Equal(90, friend.Hear("GetGameTimeCallBack")[0]);
        friend.Send("Login", "friend_1", "password-1");
        Assert.Equal(true, friend.Hear("LoginCallback")[0]);
        Assert.Equal(90, server.Accounts.PlayedTime(server.Accounts.Find("friend_1")!.Value).TotalMinutes);
    }

    [Fact]
    public async Task ASpoiltCertificateIsNamedAndOldAccountsAreTheirOwnersAlone()
    {
        await server.Stop();
        var (certificate, accounts) = (Path.Combine(server.Folder, "server.pfx"), Path.Combine(server.Folder, "accounts.db"));
        // Lets others read the accounts first, so the later check proves that starting the server
        // takes that right away.
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(accounts, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.OtherRead);
        File.WriteAllBytes(certificate, []);
        var fault = await Assert.ThrowsAsync<InvalidDataException>(() => server.Start(Open));
        Assert.Contains(certificate, fault.Message);
        Assert.Equal(0, new FileInfo(certificate).Length);
        await server.Stop();

        File.Delete(certificate);
        await server.Start(Open);
        if (OperatingSystem.IsWindows()) return;
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(accounts));
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(certificate));

        // Shared by the failing start and the good one, so the two differ only in the certificate
        // file.
        static ServerOptions Open(ServerOptions options) => options with { OpenTo = [IPAddress.Parse("127.0.0.2")] };
    }

    void Change(Func<int, string> sql)
    {
        // Without pooling, disposing the connection closes the file as well, so no handle of the
        // test's own stays open beside the server.
        using var database = new SqliteConnection($"Data Source={Path.Combine(server.Folder, "accounts.db")};Pooling=False");
        database.Open();
        using var command = database.CreateCommand();
        command.CommandText = string.Join(';', Enumerable.Range(0, written.Length).Select(sql));
        command.ExecuteNonQuery();
    }

    /// <summary>Time passes, though the date says otherwise.</summary>
    sealed class ClockSetBack : TimeProvider
    {
        public TimeSpan Passed { get; set; }

        public override long GetTimestamp() => (long)(Passed.TotalSeconds * TimestampFrequency);

        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch - Passed;
    }
}
