/*
 * Plays a shared evening with three child processes of the game against one server that lives in
 * the test process. Play starts a game, Do writes script lines to its input without waiting for
 * them to be obeyed, and End reads what it printed once it has been told to quit. The first game
 * registers, earns, spends, speaks and saves, the second reads what was said, and the third starts
 * from an empty folder and fetches the save from the server. The scripts are put together from the
 * shared fragments, whose order matters, because each one begins on the screen where the one
 * before it ended.
 */
using System.Diagnostics;
using Canglan.Game.GameFlow;
using Canglan.Game.Tests.GameFlow;
using Canglan.Wire;

namespace Canglan.Game.Tests.Online;

/// <summary>
/// Friends in games of their own, each a process, who meet on the real server. They pause and never wait: a game whose clock ran
/// ahead would give up on the server.
/// </summary>
public sealed class TogetherTests : LifeScene, IAsyncLifetime
{
    /// <summary>
    /// Fragments of script, one command per string. The numbers hang together with the test: it
    /// sets the reward to 12, earn expects x12, and spend leaves x2, so one use costs ten.
    /// </summary>
    static readonly string[]
        begin = ["click 知道了", "click 都留着", "expect 未登录", "click 账号", "pause 0.5"],
        logIn = ["click 密码", "type geheim-77", "click 登录", "expect 你好!", "click 旧日行迹", "pause 0.5"],
        earn = ["expect x0", "click 得侠客令", "pause 0.5", "click 歇一歇", "expect 已取得侠客令x12", "click 确认", "pause 0.5"],
        spend = ["click 减通缉", "pause 0.5", "click 使用", "expect 剩余x2"],
        speak = ["key L", "pause 0.5", "click 说一句", "type 有人在么", "click 发送", "expect 有人在么", "key Escape", "pause 0.5"],
        listen = ["key L", "expect 有人在么"],
        save = ["click 菜单", "pause 0.5", .. Enumerable.Repeat<string[]>(["click 存档", "pause 0.5"], 4).SelectMany(lines => lines)],
        fetch = ["click 云端", "expect 读取云端存档完毕", "click 确认", "pause 0.5"];

    readonly TestServer server = new();
    readonly List<Process> games = [];

    public Task InitializeAsync() => server.Start();

    public async Task DisposeAsync()
    {
        // The games go first, because their data folders lie inside the server's folder, which is
        // deleted when the server is disposed.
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
        // Has to be set before any game collects the reward, since earn waits for exactly x12.
        server.Accounts.Set(Rewards.Setting, "12");
        BeginLife();
        (GameData.I.roundCount, GameData.I.playerCharacter.money, GameData.I.characterEvent.badFrame) = (130, 777, 15);
        // The file name without its ending is also the text that GoOnWith clicks in the list of
        // lives.
        var life = Path.GetFileNameWithoutExtension(Save());
        // The first game finds the save in the host's own data folder and the friend finds a copy;
        // the third has nothing and can only get the life from the server.
        var (first, friend, elsewhere) = (Play(Host.Options.DataFolder), Play(CopyOfData()), Play(EmptyFolder()));

        Do(first, [.. begin, .. Register("清和", "qinghe07"), .. logIn, .. GoOnWith(life), .. earn, .. spend, .. speak, .. save]);
        Do(friend, [.. begin, .. Register("阿满", "aman_07"), .. logIn, .. GoOnWith(life), .. listen, "quit"]);
        var hasLeft = false;
        // Polls the server for up to a second per turn, at most 60 turns, and hands the first game
        // another short pause each time so that it keeps running. It stops as soon as the account
        // has its one save.
        for (var second = 0; second < 60 && !hasLeft; second++)
        {
            Do(first, "pause 0.5");
            hasLeft = SpinWait.SpinUntil(() => server.Accounts.Find("qinghe07") is { } owner && server.Accounts.Saves(owner).Count == 1, 1000);
        }
        Do(first, "quit");
        // Comes before the check of hasLeft, so that a failed script shows its own output instead
        // of only a missing save.
        Assert.Empty(End(first));
        Assert.True(hasLeft);

        Do(elsewhere, [.. begin, "click 账号", "type qinghe07", .. logIn, .. fetch, .. GoOnWith($"[云端]{life}"), "expect x2"]);
        Do(elsewhere, "get GameData.I.roundCount", "get GameData.I.playerCharacter.money", "get GameData.I.characterEvent.badFrame", "quit");
        // Rounds and money arrive as they were set; badFrame falls from 15 to 5 through the ten
        // that were spent.
        Assert.Equal(["130", "777", "5"], End(elsewhere));
        Assert.Empty(End(friend));
    }

    static string[] Register(string name, string account) =>
    [
        "click 注册", "pause 0.5", "click 昵称", $"type {name}", "click 新账号", $"type {account}", "click 新密码", "type geheim-77",
        "click 再写一遍", "type geheim-77", "click 注册", "expect 注册成功!请登录!", "click 确认", "pause 0.5",
    ];

    static string[] GoOnWith(string life) => [$"click {life}", "expect 过 月", "pause 0.5"];

    /// <summary>
    /// The lines are flushed at once, so that the game isn't left waiting for a command that still
    /// sits in the buffer.
    /// </summary>
    static void Do(Process game, params string[] lines)
    {
        game.StandardInput.WriteLine(string.Join('\n', lines));
        game.StandardInput.Flush();
    }

    /// <summary>What the game has said, apart from the empty lines. It must have ended well.</summary>
    static string[] End(Process game)
    {
        // Reads to the end before waiting for the exit, as a full pipe would otherwise block both
        // sides. It returns only when the game closes its output, so "quit" must have been sent.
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

    /// <summary>
    /// Rebuilds the layout datas/&lt;name of the folder&gt; in a new folder and returns the path
    /// two levels up, which is what --data expects.
    /// </summary>
    string CopyOfData()
    {
        var copy = Path.Combine(EmptyFolder(), "datas", Path.GetFileName(Folder));
        Directory.CreateDirectory(copy);
        foreach (var file in SaveSlots.Saves(Folder)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        return Path.GetFullPath(Path.Combine(copy, "../.."));
    }

    string EmptyFolder() => Directory.CreateDirectory(Path.Combine(server.Folder, $"game-{games.Count}-{Guid.NewGuid():N}")).FullName;
}
