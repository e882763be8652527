/*
 * Plays whole scenes between the game and a real server: registering, chat, coins, gifts from the
 * operator, lost connections and saves kept in the cloud. The game is driven through its screen by
 * Player, further players are Friend connections, and the server's own state is read or changed
 * directly through server.Accounts and the room. What the server does reaches the game only after
 * some frames, so a check on the game usually waits in Until. Several tests stop the server and
 * start it again, and it keeps its port and accounts.
 */
using System.Net;
using System.Net.Sockets;
using Canglan.Game.GameFlow;
using Canglan.Game.Online;
using Canglan.Server;
using Canglan.Stage.Controls;
using Canglan.Wire;

namespace Canglan.Game.Tests.Online;

/// <summary>The game and the real server, over real sockets.</summary>
public sealed class ServerTests : ServerScene
{
    const string Lost = "与服务器断了联系";

    [Fact]
    public async Task SomebodyRegistersSpeaksAndFindsHisCoinsAgain()
    {
        using var friend = Join("friend_1", "阿满");
        Connect();
        Register();
        Player.Click("登录");
        Until(() => Account.isLogin);
        Assert.Equal("清和", Account.playerName);
        Account.SendReport(new('错', 40_000));       // more than a frame may hold

        GameData.I = new() { roundCount = 130 };
        GameData.Player.cNamhe = "沈清和";
        Account.isInGame = true;
        Put<NetChatWindow>().Open();
        Player.Wait(0.2);
        // The friend must get the tag unchanged, just as it was typed.
        NetChatWindow.I.Find<TextInput>()!.Content = "<size=99>有人吗";
        Player.Click("发送");
        var line = Assert.IsType<ChatData>(friend.Hear("OnChat")[0]);
        Assert.Equal(("清和", "沈清和", "<size=99>有人吗"), (line.accountName, line.name, line.content));
        Until(() => Player.Look().Contains("有人吗"));

        var coins = 0;
        Account.onLineItem.onAdsCoinUpdated += held => coins = held;
        Account.onLineItem.HandleAdsRewardSuccess(1);
        Until(() => coins == 10);
        // Spends 4 of the 10 coins, which leaves 6; the null means that nothing is called on
        // success.
        _ = Session.I.Flows.Start(() => XiaKeCoinManager.Instance.TryUse(4, null));
        Until(() => Account.onLineItem.playerSaveDataByItemKey.GetValueOrDefault(1001) == 6);

        await server.Stop();
        Until(() => !Account.isLogin);
        Account.onLineItem.HandleAdsRewardSuccess(1);       // earned while nobody could be told
        await server.Start();
        // The reward earned offline is worth 10 like the first, so 6 becomes 16 once the game has
        // logged itself in again.
        Until(() => Account.isLogin && coins == 16);
        foreach (var file in Directory.EnumerateFiles(server.Folder).Append(Path.Combine(Host.Options.DataFolder, "preferences.json")))
            if (File.Exists(file)) Assert.DoesNotContain("geheim-77", ReadShared(file));
    }

    [Fact]
    public void AnAccountIsChangedFromInsideTheGame()
    {
        // Registers the account that the game changes to further down, and leaves at once.
        using (Join("friend_1", "阿满")) { }
        Connect();
        server.Accounts.Set("客服邮箱", "<b>help@example.org");
        // The setting was changed after the game had connected, so the game has to ask for the
        // settings again.
        Account.Client.Send("GetInfo", "GetInfo");
        Register();
        Player.Click("登录");
        Until(() => Account.isLogin && Account.saveData.GetString("客服邮箱") != "");
        Account.OpenUserInfo();
        Player.Wait(0.2);
        Picture("UserInfoPanel-server");
        Player.Click("删除账号");
        Player.Wait(0.2);
        Assert.Contains("<b>help@example.org", Player.Look());
        Player.Click("确认");
        Player.Wait(0.2);
        Player.Click("登出");
        Player.Wait(0.2);
        Assert.Null(Account.Cloud);
        Assert.True(Account.isLogin);       // until another account takes its place
        server.Current.Room.Find(server.Accounts.Find("qinghe07")!.Value)!.HangUp();
        // First the loss has to be seen, then the return, or the second wait would pass on the old
        // login. Coming back by itself does not give the cloud back after a logout.
        Until(() => !Account.isLogin);
        Until(() => Account.isLogin);
        Assert.Null(Account.Cloud);

        (Inputs()[0].Content, Inputs()[1].Content) = ("friend_1", "password-1");
        Player.Click("登录");
        Until(() => Account.playerName == "阿满");
        Assert.NotNull(Account.Cloud);
        Account.Destroy();                  // the new one is remembered
        Until(() => Account.playerName == "阿满");
    }

    [Fact]
    public async Task AServerThatIsSilentOrGoneHoldsNobodyUp()
    {
        Connect();
        await server.Stop();
        // Takes connections on the server's port and never answers, so the game meets a line that
        // opens but stays dead.
        using var silent = new TcpListener(IPAddress.Loopback, server.Port);
        silent.Start();
        Until(() => !Account.Client.Connected);
        Account.PressAccount();
        Player.Wait(0.1);
        Assert.Contains(Lost, Player.Look());
        Picture("LostConnectMask");
        Player.Wait(6);
        (Account.isInGame, Host.Clock.Scale) = (true, 0);        // a question is open
        // About 10 seconds after the press the notice still stands, and 1.5 seconds later it is
        // gone, although the game's clock has stood still since about the sixth second.
        Player.Wait(4);
        Assert.Contains(Lost, Player.Look());
        Player.Wait(1.5);
        Assert.DoesNotContain(Lost, Player.Look());
        Host.Clock.Scale = 1;
        Account.ShowLogin();
        Until(() => Player.Look().Contains("请等待重连"));
        Assert.Contains(Lost, Player.Look());
        Player.Click("确认");
        Player.Wait(0.2);
        Inputs()[0].Content = "qinghe07";
        Inputs()[1].Content = "geheim-77";
        Player.Click("登录");
        Player.Wait(11);

        Assert.Contains("请求超时", Player.Look());
        // Gives the port back, which the server needs to start again.
        silent.Stop();
        await server.Start();
        Until(() => Account.Client.Connected);
    }

    [Fact]
    public void TheOperatorReachesWhoPlaysAndWhoWillPlay()
    {
        Connect();
        Register();
        Player.Click("登录");
        Until(() => Account.isLogin);
        var console = new Operator(server.Current.Room, server.Accounts, TextWriter.Null);
        Assert.Contains("30", console.Obey("coins qinghe07 30"));
        // The gifts are sent while no life is being played, so they have to wait until isInGame is
        // set and the windows are there.
        console.Obey("item qinghe07 小福袋 2");
        console.Obey("item qinghe07 包子 5");
        console.Obey("item qinghe07 <b>无此物 2");
        console.Obey("pack qinghe07 GongFaReward");
        console.Obey("warn 今晚子时关门");
        Until(() => Player.Look().Contains("今晚子时关门"));

        GameData.I = new() { roundCount = 1 };
        Account.isInGame = true;
        PutAllWindows();
        Until(() => GameData.Player.allMiji.Count == 5);
        Assert.Equal(2, GameData.Player.itemByCount["小福袋"]);
        Assert.Equal(5, GameData.Player.itemByCount["菜肴_1"]);
        Until(() => Player.Look().Contains("有人捎来“<b>无此物”"));

        Host.Scenes.Add(new HeroPanel());
        Host.Frame();
        // The account holds 30: 5 more make 35, 7 more make 42, and taking 50 stops at 0 instead
        // of reaching -8.
        foreach (var (given, held) in new[] { (5, 35), (7, 42), (-50, 0) })
        {
            console.Obey($"coins qinghe07 {given}");
            Until(() => Player.Look().Contains($"x{held}"));
        }
    }

    [Fact]
    public void APlatformsUserHasAnAccountThatOnlyHisSecretOpens()
    {
        // Takes the name 清和 first, so the guest of that name must be given a longer one that
        // begins with 清和_.
        using var friend = Join("friend_1", "清和");
        using var guest = new Friend(server.Port);
        guest.Send("GuestLogin", "清和", "Ab/9+x==", "secret-of-one");
        // The first answer is read before Login opens its own connection, as a tuple is evaluated
        // from left to right.
        var (first, again) = (guest.Hear("LoginCallback"), Login("secret-of-one"));
        Assert.Equal("登录成功", first[1]);
        Assert.StartsWith("清和_", (string)first[3]!);
        Assert.Equal(first, again);
        Assert.Equal("账号或密码错误", Login("secret-of-two")[1]);

        object?[] Login(string secret)
        {
            using var other = new Friend(server.Port);
            other.Send("GuestLogin", "清和", "Ab/9+x==", secret);
            return other.Hear("LoginCallback");
        }
    }

    [Theory]
    [InlineData("阿满", "xiaohong@qq.com", "", "账号只能用文字、数字和下划线")]
    [InlineData("阿 满", "xiaohong@qq.com", "昵称非法", null)]
    [InlineData("阿满", "小红_07", "注册成功", null)]
    public void ARefusedRegistrationSaysWhichNameIsAtFault(string playerName, string account, string answer, string? warning)
    {
        using var friend = new Friend(server.Port);
        friend.Send("Register", playerName, account, "password-1");
        // A null warning marks the cases where only the registration's own answer is checked.
        if (warning != null) Assert.Equal(warning, friend.Hear("ShowWarning")[0]);
        Assert.Equal(answer, friend.Hear("RegisterCallback")[0]);
    }

    [Fact]
    public async Task WhoFindsTheServerFullWaitsForHisTurn()
    {
        await server.Stop();
        await server.Start(options => options with { Places = 1 });
        // Holds the only place until it is disposed below; the game must get in then without
        // another call to Begin.
        var first = Join("friend_1", "阿满");
        Begin($"localhost:{server.Port}");
        Until(() => Account.Client.Peer is ServerPeer { Refusal: "服务器已满，前面还有0人" });
        using (var second = new Friend(server.Port)) second.Send("GetInfo", "GetInfo");       // unheard, and gone again
        Assert.False(Account.Client.Connected);

        first.Dispose();
        Until(() => Account.Client.Connected);
    }

    [Fact]
    public void ALoginElsewhereEndsTheOlderOne()
    {
        using var older = Join("friend_1", "阿满");
        using var newer = new Friend(server.Port);
        newer.Send("Login", "friend_1", "password-1");
        Assert.Equal(true, newer.Hear("LoginCallback")[0]);
        Assert.Equal("你的账号在其他地方被登录", older.Hear("LoginCallback")[1]);
        older.Send("GetInfo", "GetInfo");       // it is still connected, so that it doesn't come back by itself
        older.Hear("ReciveSetting");
    }

    [Fact]
    public void TheFourthSaveLeavesAndComesBackOnAnotherMachine()
    {
        Connect();
        Register();
        Player.Click("登录");
        Until(() => Account.isLogin);
        var file = Path.Combine(Host.Options.DataFolder, "life.sav");
        File.WriteAllText(file, "a life");
        // Five saves, of which only the fourth goes to the server, so one is found there and it is
        // 沈_第4年. The ../ in the name must not lead the folder out of DataManager.path when the
        // save comes back.
        for (var i = 1; i <= 5; i++) Account.UpLoadSave(file, new(0, "../沈", $"沈_第{i}年", default, i));
        var owner = server.Accounts.Find("qinghe07")!.Value;
        Until(() => server.Accounts.Saves(owner).Count == 1);
        Assert.Equal("沈_第4年", server.Accounts.Saves(owner)[0].Summary);

        Player.Wait(0.2);
        var isBack = false;
        _ = Session.I.Flows.Start(async () =>
        {
            await Account.GetCloudSaves();
            isBack = true;
        });
        Until(() => isBack);
        var folder = Assert.Single(Directory.GetDirectories(DataManager.path));
        Assert.StartsWith("[云端]", Path.GetFileName(folder));
        Assert.Equal("a life", File.ReadAllText(Assert.Single(Directory.GetFiles(folder))));
        Until(() => Player.Look().Contains("读取云端存档完毕"));

        // Twelve more make 13 saves; refreshing brings them down to 10, and the last one added,
        // named 11, is still there.
        for (var i = 0; i < 12; i++) server.Accounts.AddSave(owner, new(0, $"{i}", "", default, 1), new MemoryStream([1]));
        _ = Session.I.Flows.Start(Account.RefreshCloudSave);
        Until(() => server.Accounts.Saves(owner).Count == 10);
        Assert.Equal("11", server.Accounts.Saves(owner)[^1].Name);
        _ = Session.I.Flows.Start(Account.DeleteAll);
        Until(() => server.Accounts.Saves(owner).Count == 0);
    }

    static string ReadShared(string file)
    {
        // The server or the game may still have the file open, so reading must allow others to
        // write and delete. Latin1 turns each byte into one character, so the password would be
        // found in a binary file too.
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        return new StreamReader(stream, System.Text.Encoding.Latin1).ReadToEnd();
    }
}
