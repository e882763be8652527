namespace Canglan.Game.Online;

/// <summary>The platform that the game was bought on, as far as the game needs it.</summary>
public interface IPlatform
{
    /// <summary>Without a check of its own nobody is kept out, whatever a server says.</summary>
    bool HasIdentityCheck { get; }

    /// <summary>Asks the player to pass the real-name and age check. False refuses him.</summary>
    Task<bool> CheckIdentity();

    /// <exception cref="PlatformException">It refuses, or can't be reached.</exception>
    Task Logout();
}

/// <summary>The platform couldn't do what it was asked for, or the player didn't let it.</summary>
public sealed class PlatformException(string message) : Exception(message);

/// <summary>A game that belongs to nobody but its player.</summary>
public sealed class NoPlatform : IPlatform
{
    public bool HasIdentityCheck => false;

    public Task<bool> CheckIdentity() => Task.FromResult(true);

    public Task Logout() => Task.CompletedTask;
}
