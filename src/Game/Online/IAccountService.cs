namespace Canglan.Game.Online;

/// <summary>What stands behind the account manager: a game server, or this machine alone.</summary>
public interface IAccountService
{
    bool IsConnected { get; }

    /// <summary>The settings that the service hands out, there before the title opens.</summary>
    IReadOnlyDictionary<string, string> Settings();

    /// <summary>Whether the real-name and age gate stands before New game and Load; null while no answer has come.</summary>
    bool? UsesAgeGate { get; }

    /// <summary>Asks the player to pass the gate. False refuses him.</summary>
    Task<bool> PassAgeGate();

    IPurse Purse { get; }
}

/// <summary>Keeps the coins of one account, for all of its lives.</summary>
public interface IPurse
{
    bool IsLoggedIn { get; }

    /// <summary>The balance, or −1 when none could be read.</summary>
    Task<int> Balance();

    void Take(int amount);

    /// <summary>Asks for the reward that an account short of coins may have.</summary>
    void AskForReward();
}
