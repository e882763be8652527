namespace Canglan.Game.Online;

/// <summary>The service of a game that is played alone: settings from a file, no gate, and a purse beside the saves.</summary>
public sealed class LocalAccountService : IAccountService
{
    public bool IsConnected => true;

    public bool? UsesAgeGate => false;

    public IPurse Purse { get; } = new LocalPurse();

    public IReadOnlyDictionary<string, string> Settings() =>
        Host.Current.Content.Read<Dictionary<string, string>>("LocalServer/Settings");

    public Task<bool> PassAgeGate() => Task.FromResult(true);
}
