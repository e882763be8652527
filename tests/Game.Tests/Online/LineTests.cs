/*
 * Runs the game against a real server over a line that can be slowed, silenced or broken, and
 * against a server open to a further address. BadLine is built on the server's port and has a port
 * of its own, so the game gets that one as its address. Each test calls Begin, lets Until pump
 * frames until the connection stands or is refused, and then logs in through LogIn, which
 * registers a new account first.
 */
using System.Net;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Online;

namespace Canglan.Game.Tests.Online;

/// <summary>What lies between game and server: encryption, and lines that are slow or break.</summary>
public sealed class LineTests : ServerScene
{
    const int Frames = 10;

    [Fact]
    public async Task OnlyTheCertificateOfTheAddressIsAccepted()
    {
        await server.Stop();
        await server.Start(options => options with { OpenTo = [IPAddress.Parse("127.0.0.2")] });
        var address = server.Current.Addresses[1];
        // Only the last character changes, '0' to '1' and anything else to '0', so the text
        // differs from the real address whatever it ends with.
        var others = address[..^1] + (address[^1] == '0' ? '1' : '0');
        Begin(others);
        Until(() => Account.Client.Peer is ServerPeer { Refusal: not "" });
        Assert.False(Account.Client.Connected);
        using (var saves = new ServerSaves(ServerAddress.Read(others), "qinghe07", "geheim-77"))
        {
            var refusal = Session.I.Flows.Start(() => Assert.ThrowsAsync<HttpRequestException>(saves.List));
            Until(() => refusal.IsCompleted);
        }

        Begin(address);
        Until(() => Account.Client.Connected);
        LogIn();
        Assert.Empty(Fetch("无云端存档"));
    }

    [Fact]
    public void ASlowServerHoldsUpNoFrameAndIsHeard()
    {
        using var line = new BadLine(server.Port);
        Begin($"localhost:{line.Port}");
        Until(() => Account.Client.Connected);
        line.Delay = TimeSpan.FromSeconds(0.1);
        LogIn();
        server.Accounts.Add(server.Accounts.Find("qinghe07")!.Value, NetWork_OnLineItem.AdsCoinItemKey, 5);

        var (paid, refused, frames) = (0, 0, 0);
        _ = Session.I.Flows.Start(() => XiaKeCoinManager.Instance.TryUse(2, () => paid++, () => refused++));
        // The condition counts its own polls: frames++ >= 0 holds each time and is there for the
        // increment, so frames ends near the number of frames drawn while the payment travels.
        Until(() => frames++ >= 0 && paid + refused > 0);
        Assert.Equal((1, 0), (paid, refused));
        Assert.True(frames > Frames);
    }

    [Fact]
    public void ALineThatBreaksCostsNothingAndTheGameReturnsByItself()
    {
        using var line = new BadLine(server.Port);
        Begin($"localhost:{line.Port}");
        Until(() => Account.Client.Connected);
        LogIn();
        line.IsSilent = true;
        var (paid, refused) = (0, 0);
        _ = Session.I.Flows.Start(() => XiaKeCoinManager.Instance.TryUse(2, () => paid++, () => refused++));
        Until(() => Account.waitingMask.ActiveSelf);
        var fetching = Session.I.Flows.Start(Account.GetCloudSaves);
        Player.Wait(0.1);
        // Broken only once the mask is up and the fetch has had a moment, so that a payment and a
        // request are both under way when the line goes.
        line.Break();

        Until(() => fetching.IsCompleted && refused > 0);
        Assert.Equal((0, 1), (paid, refused));
        Assert.False(Account.waitingMask.ActiveSelf);
        line.IsSilent = false;
        Until(() => Account.isLogin);
    }

    void LogIn()
    {
        Assert.Equal("注册成功", server.Accounts.Register("清和", "qinghe07", "geheim-77"));
        _ = Session.I.Flows.Start(() => Account.Log("qinghe07", "geheim-77"));
        Until(() => Account.isLogin && !Account.waitingMask.ActiveSelf);
    }

    string[] Fetch(string answer)
    {
        _ = Session.I.Flows.Start(Account.GetCloudSaves);
        Until(() => Player.Look().Contains(answer));
        return Directory.Exists(DataManager.path) ? Directory.GetDirectories(DataManager.path) : [];
    }
}
