using System.Diagnostics;
using Canglan.Game.GameFlow;
using Canglan.Game.Tests.GameFlow;
using Canglan.Wire;

namespace Canglan.Game.Tests.Online;

/// <summary>Friends in games of their own, each a process, who meet on the real server.</summary>
public sealed class TogetherTests : LifeScene, IAsyncLifetime
{
    const string
        Begin = "click 知道了\nclick 都留着\nexpect 未登录\nclick 账号\nwait 1",
        LogIn = "click 密码\ntype geheim-77\nclick 登录\nexpect 你好!\nclick 旧日行迹\nwait 1",
        Arrive = "wait 5\nwait 1";

    readonly TestServer server = new();
    readonly List<Process> games = [];

    public Task InitializeAsync() => server.Start();

    public async Task DisposeAsync()
    {
        foreach (var game in games)
        {
            game.Kill();
            game.Dispose();
        }
        await server.DisposeAsync();
    }

    [Fact]
    public void WhatIsSaidIsReadAndALifeGoesOnWhereItsPlayerLogsIn()
    {
        server.Accounts.Set(Rewards.Setting, "12");
        BeginLife();
        (GameData.I.roundCount, GameData.I.playerCharacter.money, GameData.I.characterEvent.badFrame) = (130, 777, 15);
        var life = Path.GetFileNameWithoutExtension(Save());
        var (first, friend, elsewhere) = (Play(Host.Options.DataFolder), Play(CopyOfData()), Play(EmptyFolder()));

        Do(first, Begin, Register("清和", "qinghe07"), LogIn, $"click {life}", Arrive);
        Do(first, "click 得侠客令\nwait 1\nclick 播放广告\nwait 17\nexpect 已取得侠客令x12\nclick 确认\nwait 1");
        Do(first, "click 减通缉\nwait 1\nclick 使用\nexpect 剩余x2", "key L\nwait 1\nclick 说一句\ntype 有人在么\nclick 发送\nexpect 有人在么\nkey Escape\nwait 1");
        Do(first, "click 菜单\nwait 1", string.Join('\n', Enumerable.Repeat("click 存档\nwait 1", 4)));
        Do(friend, Begin, Register("阿满", "aman_07"), LogIn, $"click {life}", Arrive, "key L\nexpect 有人在么\nquit");
        var hasLeft = false;
        for (var second = 0; second < 60 && !hasLeft; second++)
        {
            Do(first, "pause 1");
            hasLeft = SpinWait.SpinUntil(() => server.Accounts.Find("qinghe07") is { } owner && server.Accounts.Saves(owner).Count == 1, 1000);
        }
        Do(first, "quit");
        Assert.Empty(End(first));
        Assert.True(hasLeft);

        Do(elsewhere, Begin, "click 账号\ntype qinghe07", LogIn, "click 云端\nexpect 读取云端存档完毕\nclick 确认\nwait 1", $"click [云端]{life}", Arrive);
        Do(elsewhere, "expect x2", "get GameData.I.roundCount\nget GameData.I.playerCharacter.money\nget GameData.I.characterEvent.badFrame\nquit");
        Assert.Equal(["130", "777", "5"], End(elsewhere));
        Assert.Empty(End(friend));
    }

    static string Register(string name, string account) =>
        $"click 注册\nwait 1\nclick 昵称\ntype {name}\nclick 新账号\ntype {account}\nclick 新密码\ntype geheim-77\nclick 再写一遍\ntype geheim-77\n"
        + "click 注册\nexpect 注册成功!请登录!\nclick 确认\nwait 1";

    static void Do(Process game, params string[] lines)
    {
        game.StandardInput.WriteLine(string.Join('\n', lines));
        game.StandardInput.Flush();
    }

    /// <summary>What the game has said, apart from the empty lines. It must have ended well.</summary>
    static string[] End(Process game)
    {
        var said = game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        Assert.True(game.ExitCode == 0, said);
        return said.Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
    }

    Process Play(string folder)
    {
        var game = Process.Start(new ProcessStartInfo("dotnet", ["Canglan.Play.dll", "--data", folder, "--server", $"localhost:{server.Port}"])
        {
            WorkingDirectory = AppContext.BaseDirectory, RedirectStandardInput = true, RedirectStandardOutput = true,
        })!;
        games.Add(game);
        return game;
    }

    string CopyOfData()
    {
        var copy = Path.Combine(EmptyFolder(), "datas", Path.GetFileName(Folder));
        Directory.CreateDirectory(copy);
        foreach (var file in SaveSlots.Saves(Folder)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        return Path.GetFullPath(Path.Combine(copy, "../.."));
    }

    string EmptyFolder() => Directory.CreateDirectory(Path.Combine(server.Folder, $"game-{games.Count}-{Guid.NewGuid():N}")).FullName;
}
