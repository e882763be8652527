/*
 * Gives each test a game and a server of its own, started before the test and disposed after it.
 * Connect and Register bring the game itself to a filled-in login panel, while Join makes a
 * further logged-in player without a game. The game moves on in frames, so waiting on the network
 * means calling Until, which draws frames as real time passes.
 */
using System.Diagnostics;
using Canglan.Game.Online;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Online;

/// <summary>The game, and beside it the real server, which it reaches over real sockets.</summary>
public abstract class ServerScene : WindowTest, IAsyncLifetime
{
    private protected readonly TestServer server = new();

    protected static NetWorkPlyaerMgr Account => NetWorkPlyaerMgr.I;

    public Task InitializeAsync() => server.Start();

    public async Task DisposeAsync() => await server.DisposeAsync();

    protected TextInput[] Inputs() => [.. Host.Root.Subtree().OfType<TextInput>().Where(input => input.IsActive)];

    /// <summary>As after a new start with that address.</summary>
    protected void Begin(string address)
    {
        // The address has to be stored before Destroy, since the Account that follows takes it
        // from the preferences.
        Host.Preferences.Set(ServerAddress.Key, address);
        Account.Destroy();
    }

    protected void Connect()
    {
        Begin($"localhost:{server.Port}");
        Until(() => Account.Client.Connected);
    }

    protected void Register()
    {
        Account.OpenUserInfo();
        Player.Wait(0.2);
        Picture("LoginPanel");
        Player.Click("注册");
        Player.Wait(0.1);
        Host.Input.Focus(Inputs()[0]);
        foreach (var words in new[] { "清和", "qinghe07", "geheim-77", "geheim-77" })
        {
            Player.Type(words);
            Player.Press(Key.Tab);
        }
        Picture("LoginPanel-register");
        Player.Click("注册");
        Until(() => Player.Look().Contains("注册成功!请登录!"));
        Player.Click("确认");
        Player.Wait(0.2);
        // The login panel needs the password once more; after this the caller has only to click
        // 登录.
        Inputs()[1].Content = "geheim-77";
    }

    /// <summary>Another player, who is logged in.</summary>
    private protected Friend Join(string account, string name)
    {
        var friend = new Friend(server.Port);
        friend.Send("Register", name, account, "password-1");
        Assert.Equal("注册成功", friend.Hear("RegisterCallback")[0]);
        friend.Send("Login", account, "password-1");
        Assert.Equal(true, friend.Hear("LoginCallback")[0]);
        return friend;
    }

    /// <summary>The network takes real time.</summary>
    protected void Until(Func<bool> isTrue)
    {
        // The condition is asked before the first frame, and a failure after 20 seconds shows the
        // screen as its message.
        for (var watch = Stopwatch.StartNew(); !isTrue(); Thread.Sleep(3))
        {
            Assert.True(watch.Elapsed < TimeSpan.FromSeconds(20), Player.Look());
            Host.Frame();
        }
    }
}
