/*
 * Stands where no platform is present: what needs a platform user throws a PlatformException,
 * while the other tasks are already completed and hold nobody up. Achievements alone do real work,
 * through Achievements.
 */
using SkiaSharp;

namespace Canglan.Game.Online;

/// <summary>A game that belongs to nobody but its player. Achievements stay on his machine.</summary>
public sealed class NoPlatform : IPlatform
{
    /// <summary>
    /// False also keeps the account manager's useFAngChenMi false, whatever the peer sends, since
    /// that property needs both.
    /// </summary>
    public bool HasIdentityCheck => false;

    public Task Init() => Task.CompletedTask;

    public Task<TdsUser?> GetCurrent() => Task.FromResult<TdsUser?>(null);

    public Task<TdsUser> Login() => throw Nobody();

    public Task<TapProfileData> FetchProfile() => throw Nobody();

    public Task Save(string nickname, string avatar) => throw Nobody();

    public Task<SKImage> FetchPicture(string address) => throw Nobody();

    public Task<bool> CheckIdentity(string openid) => Task.FromResult(true);

    public void ShowEntry() { }

    public void Reach(string achievement) => Achievements.Reach(achievement);

    public Task Logout() => Task.CompletedTask;

    static PlatformException Nobody() => new("There is no platform.");
}
