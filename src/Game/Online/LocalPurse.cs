namespace Canglan.Game.Online;

/// <summary>A purse on this machine. It is topped up when it runs short, as an account on a server would be for an advertisement.</summary>
public sealed class LocalPurse : IPurse
{
    const string Key = "coins";
    const int Reward = 10;

    readonly string path = Path.Combine(Host.Current.Options.DataFolder, "purse.sav");
    Coins? coins;

    public bool IsLoggedIn => true;

    public Task<int> Balance() => Task.FromResult(Read()?.amount ?? -1);

    public void Take(int amount) => Change(-amount);

    public void AskForReward() => Change(Reward);

    void Change(int by)
    {
        if (Read() is not { } held) return;
        held.amount = Math.Max(0, held.amount + by);
        Host.Current.Records.Save(path, Key, held);
    }

    /// <summary>A purse that can't be read is set aside; until the next start there is none.</summary>
    Coins? Read()
    {
        if (coins != null) return coins;
        if (!File.Exists(path)) return coins = new();
        try { return coins = Host.Current.Records.Load<Coins>(path, Key); }
        catch (RecordFileException fault)
        {
            Host.Current.Log.Warning(fault.Message);
            Files.SetAside(path);
            return null;
        }
    }
}

[MessagePackObject(true)]
public sealed class Coins
{
    public int amount;
}
