using SkiaSharp;

namespace Canglan.Game.Online;

/// <summary>
/// The platform that the game was bought on, as far as the game needs it. Whatever it can't do fails with a
/// <see cref="PlatformException"/>.
/// </summary>
public interface IPlatform
{
    /// <summary>Without a check of its own nobody is kept out, whatever a server says.</summary>
    bool HasIdentityCheck { get; }

    Task Init();

    /// <summary>Who is logged in there since last time; nobody perhaps.</summary>
    Task<TdsUser?> GetCurrent();

    /// <summary>Asks the player to log in.</summary>
    Task<TdsUser> Login();

    Task<TapProfileData> FetchProfile();

    /// <summary>Keeps the name and the picture's address with the user.</summary>
    Task Save(string nickname, string avatar);

    Task<SKImage> FetchPicture(string address);

    /// <summary>Asks the player to pass the real-name and age check. False refuses him.</summary>
    Task<bool> CheckIdentity(string openid);

    /// <summary>Begins what the platform itself lays over the game.</summary>
    void ShowEntry();

    void Reach(string achievement);

    Task Logout();
}

/// <param name="Secret">Proves to a server that he is the one; never the same for two users.</param>
public sealed record TdsUser(string Secret);

/// <summary>The platform couldn't do what it was asked for, or the player didn't let it.</summary>
public sealed class PlatformException(string message, int code = 0) : Exception(message)
{
    public int Code => code;
}
