/*
 * Sends a real server broken frames, floods, stalled transfers and forged calls, and checks that
 * it drops or refuses the sender while other players are still served. Two tests turn this round
 * and let the server flood the game with warnings, gifts and chat. Several tests pair an enemy
 * with a friend from Join, who is logged in, and ask something of the friend last to prove that
 * the server still answers. Saves travel over HTTP on the port after the game's own, with a Basic
 * login.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Canglan.Game.GameFlow;
using Canglan.Game.Online;
using Canglan.Server;
using Canglan.Wire;

namespace Canglan.Game.Tests.Online;

/// <summary>Players who mean no good to a server, and servers who mean none to a player.</summary>
public sealed class MaliceTests : ServerScene
{
    [Theory]
    [InlineData("garbage")]
    [InlineData("endless")]
    [InlineData("type")]
    public void ABrokenFrameEndsOnlyItsOwnConnection(string kind)
    {
        using var friend = Join("friend_1", "阿满");
        using var enemy = new Friend(server.Port);
        // Three ways to be wrong: bytes that are no frame, a frame with a body of 131,072 bytes,
        // and a properly packed frame whose call cannot be read.
        enemy.Send(kind switch
        {
            "garbage" => [1, 2, 3, 4, 5, 6, 7],
            "endless" => Frames.Pack(Message.Of(Command.Call, new byte[1 << 17])),
            _ => Frames.Pack(new(IsCall: true, Command.Call, [1, 2, 1, 0, 65, 200])),
        });
        Assert.True(enemy.IsCutOff());
        friend.Send("GetGameTime");
        friend.Hear("GetGameTimeCallBack");
    }

    [Fact]
    public void WhoAsksMuchAndReadsNothingIsLetGo()
    {
        for (var i = 0; i < 99; i++) server.Current.Room.Say(new() { content = new('长', 80) });
        using var enemy = Join("enemy_1", "甲乙");
        for (var i = 0; i < 300; i++) enemy.Send("GetHistory");
        enemy.Send(Frames.Pack(Message.Of(Command.Disconnect)));
        // A closed connection shows only when a later send fails, so the loop keeps sending for up
        // to ten seconds; if it runs out without an exception, the test fails.
        Assert.ThrowsAny<IOException>(() =>
        {
            for (var watch = Stopwatch.StartNew(); watch.Elapsed < TimeSpan.FromSeconds(10); Thread.Sleep(50)) enemy.Send("GetInfo");
        });
    }

    [Fact]
    public void OneMachineCannotTakeEveryPlace()
    {
        // ToArray opens the twenty connections once; without it each loop below would open new
        // ones.
        var friends = Enumerable.Range(0, 20).Select(_ => new Friend(server.Port)).ToArray();
        foreach (var friend in friends) friend.Send("GetInfo", "GetInfo");
        // Waiting for each answer makes sure that all twenty are let in before the next one tries.
        foreach (var friend in friends) friend.Hear("ReciveSetting");
        using (var another = new Friend(server.Port)) Assert.True(another.IsCutOff());
        foreach (var friend in friends) friend.Dispose();
    }

    [Theory]
    [InlineData("POST /saves?name=x&summary=x&progress=1")]
    [InlineData("GET /saves/1")]
    public async Task TransfersThatStallFillNoMemoryAndHoldUpNobodyElse(string request)
    {
        const int Size = 10_000_000;
        using var enemy = Join("enemy_1", "甲乙");
        using var friend = Join("friend_1", "阿满");
        server.Accounts.AddSave(server.Accounts.Find("enemy_1")!.Value, new(0, "侠", "", default, 1), new MemoryStream(new byte[Size]));
        // One byte short of the announced length, so an upload never completes. The array exists
        // before the memory is measured and so does not count in the difference.
        var (body, before) = (new byte[Size - 1], GC.GetTotalMemory(forceFullCollection: true));
        var stalled = Enumerable.Range(0, 15).Select(_ => new TcpClient("localhost", server.Port + 1)).ToArray();
        var login = Convert.ToBase64String("enemy_1:password-1"u8);
        var head = $"{request} HTTP/1.1\r\nHost: x\r\nAuthorization: Basic {login}\r\nContent-Length: {Size}\r\n\r\n";
        foreach (var socket in stalled)
        {
            socket.Client.Send(Encoding.ASCII.GetBytes(head));
            _ = socket.Client.SendAsync(body).ContinueWith(_ => { }, TaskScheduler.Default);
        }
        await Task.Delay(1500);
        // Fifteen transfers of 10 MB would take 150 MB if held in memory; the limit is 50 MB.
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true) - before, long.MinValue, 5 * Size);

        using var http = new HttpClient { BaseAddress = new($"http://localhost:{server.Port + 1}") };
        http.DefaultRequestHeaders.Authorization = new("Basic", Convert.ToBase64String("friend_1:password-1"u8));
        var answer = await http.PostAsync("saves?name=x&summary=x&progress=1", new ByteArrayContent(body));
        Assert.Equal(HttpStatusCode.OK, answer.StatusCode);
        foreach (var socket in stalled) socket.Dispose();
    }

    [Fact]
    public async Task ACopyUnderWayToADeletedAccountReachesNobody()
    {
        using var leaving = Join("friend_1", "阿满");
        using var upload = new TcpClient("localhost", server.Port + 1);
        using var answer = new StreamReader(upload.GetStream());
        var login = Convert.ToBase64String("friend_1:password-1"u8);
        upload.Client.Send(Encoding.ASCII.GetBytes($"POST /saves?name=x&summary=x&progress=1 HTTP/1.1\r\nHost: x\r\n"
            + $"Authorization: Basic {login}\r\nContent-Length: 2\r\nExpect: 100-continue\r\n\r\n"));
        Assert.Contains("100", await answer.ReadLineAsync());       // the server knows who it is, and waits for the file
        // Reads off the blank line that ends the interim answer, so that the next line read is the
        // final status.
        await answer.ReadLineAsync();

        new Operator(server.Current.Room, server.Accounts, TextWriter.Null).Obey("delete friend_1");
        // Takes the same name again, so a server that went by the name alone would put the old
        // upload into the new account.
        using var next = Join("friend_1", "阿满");
        upload.Client.Send([1, 2]);
        Assert.Contains("401", await answer.ReadLineAsync());
        Assert.Empty(server.Accounts.Saves(server.Accounts.Find("friend_1")!.Value));
    }

    [Fact]
    public void AServerFindsAnEndOfItsWordsAndGifts()
    {
        var client = Account.Client;
        for (var i = 0; i < 1000; i++)
        {
            // The number at the end makes each warning different, so the limit on sheets cannot
            // come from dropping repeats.
            client.Receive("ShowWarning", new string('长', 1000) + i);
            client.Receive("AddItems", "小福袋", int.MaxValue);
        }
        GameData.I = new() { roundCount = 1 };
        Account.isInGame = true;
        PutAllWindows();
        Player.Wait(0.2);
        var sheets = 0;
        for (; Player.TryClick("确认"); sheets++) Player.Wait(0.3);
        Assert.InRange(sheets, 1, 20);
        Assert.InRange(GameData.Player.itemByCount["小福袋"], 1, 1_000_000);
    }

    [Fact]
    public void AServerThatFloodsDelaysNobody()
    {
        Connect();
        Register();
        Player.Click("登录");
        Until(() => Account.isLogin);
        GameData.I = new() { roundCount = 130 };
        Put<NetChatWindow>().Open();
        var (heard, most, isFlooding) = (0, 0, true);
        // Each chat line costs at least a millisecond here, which makes a frame's time limit show
        // as a small count.
        var counter = new Counter(() =>
        {
            heard++;
            Thread.Sleep(1);
        });
        Account.Client.Register(counter);
        var flood = new Thread(() =>
        {
            for (; Volatile.Read(ref isFlooding); Thread.Sleep(1))
                for (var i = 0; i < 20; i++) server.Current.Room.Say(new() { name = "洪", content = new('水', 20_000) });
        });
        flood.Start();
        for (var i = 0; i < 120; i++)
        {
            // The difference across one Host.Frame is how many lines were handled in that frame;
            // most keeps the greatest of 120.
            var before = heard;
            Host.Frame();
            most = Math.Max(most, heard - before);
            Thread.Sleep(5);
        }
        Volatile.Write(ref isFlooding, false);
        flood.Join();

        Assert.InRange(most, 1, 5);     // a frame has only a few milliseconds for them
        Assert.DoesNotContain(new('水', ChatData.LongestLine + 1), Player.Look());
    }

    [Fact]
    public void NobodyTakesWhatIsNotHis()
    {
        using var friend = Join("friend_1", "阿满");
        friend.Send("AddItem", 1001, 500);
        friend.Send("SafeMinusItem", 1001, -500);
        // Goes past the named calls and sets the amount by its field number; the answer of 0 shows
        // that this and the two calls before it changed nothing.
        friend.Send(Frames.Pack(Message.Of(new Call(MccldbHashProto.PLAY_SAVEDATA_AMOUNT, [500]), Command.Reliable)));
        friend.Send("GetItemAmount", 1001);
        Assert.Equal(0, Assert.IsType<Play_savedataData>(friend.Hear("GetItemAmountCallback")[0]).amount.Value);

        using var enemy = new Friend(server.Port);
        enemy.Send("GetItemAmount", 1001);      // a stranger is answered nothing
        // A quote in the name has to be taken as part of the name, so the answer is that there is
        // no such account.
        enemy.Send("Login", "friend_1' OR '1'='1", "x");
        Assert.Equal("没有账号", enemy.Hear("LoginCallback")[1]);
        for (var i = 0; i < 12; i++) enemy.Send("Login", "friend_1", $"guess-{i}");
        enemy.Hear("ShowWarning");
        friend.Send("GetGameTime");             // his friend stays in all the while
        friend.Hear("GetGameTimeCallBack");
    }

    sealed class Counter(Action count)
    {
        [Rpc] public void OnChat(ChatData data) => count();
    }
}
