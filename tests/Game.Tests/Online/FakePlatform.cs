/*
 * Stands in for the login platform in tests, without network or user interface. Tests set LogsIn,
 * Passes and Known beforehand to choose the answers, and read Calls afterwards to see what was
 * asked. Login and Logout change Known, which GetCurrent returns.
 */
using Canglan.Game.Online;
using SkiaSharp;

namespace Canglan.Game.Tests.Online;

/// <summary>A platform with one user, who notes what the game wants of it.</summary>
sealed class FakePlatform : IPlatform
{
    public List<string> Calls { get; } = [];

    /// <summary>What the player does when he is asked.</summary>
    public bool LogsIn { get; set; } = true;

    public bool Passes { get; set; } = true;

    /// <summary>Somebody is logged in since last time.</summary>
    public TdsUser? Known { get; set; }

    public bool HasIdentityCheck => true;

    public Task Init() => Task.CompletedTask;

    public Task<TdsUser?> GetCurrent() => Task.FromResult(Known);

    public Task<TdsUser> Login()
    {
        Calls.Add("Login");
        // The user is remembered in the same step, so GetCurrent finds him afterwards. A refusal
        // is thrown by the call itself, not through the task.
        return LogsIn ? Task.FromResult(Known = new("secret-of-one")) : throw new PlatformException("cancelled", 1);
    }

    public Task<TapProfileData> FetchProfile() =>
        Task.FromResult(new TapProfileData { name = "清和", openid = "Ab/9+x==", avatar = "https://example.org/face.png" });

    public Task Save(string nickname, string avatar)
    {
        Calls.Add($"Save {nickname}");
        return Task.CompletedTask;
    }

    public Task<SKImage> FetchPicture(string address)
    {
        using var paper = SKSurface.Create(new SKImageInfo(60, 60));
        paper.Canvas.Clear(SKColors.SteelBlue);
        // The snapshot outlives the surface, which is disposed on return; each call hands out a
        // new image.
        return Task.FromResult(paper.Snapshot());
    }

    public Task<bool> CheckIdentity(string openid)
    {
        Calls.Add($"Check {openid}");
        return Task.FromResult(Passes);
    }

    public void ShowEntry() => Calls.Add("Entry");

    public void Reach(string achievement) => Calls.Add($"Reach {achievement}");

    public Task Logout()
    {
        // Leaves no entry in Calls.
        Known = null;
        return Task.CompletedTask;
    }
}
