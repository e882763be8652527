namespace Canglan.Game.Online;

/// <summary>
/// A purse on this machine. It is topped up when it runs short, as an account on a server would be for an advertisement.
/// </summary>
public sealed class LocalPurse : IPurse
{
    const string Key = "coins";
    const int Reward = 10;

    readonly string path = Path.Combine(Host.Current.Options.DataFolder, "purse.sav");
    Coins? coins;

    public bool IsLoggedIn => true;

    Coins Held => coins ??= Host.Current.Records.LoadOrBegin<Coins>(
        path, Key, () => NetWorkPlyaerMgr.I.TellBegunAnew("侠客令的数目"));

    public Task<int> Balance() => Task.FromResult(Held.amount);

    public void Take(int amount) => Change(-amount);

    public void AskForReward() => Change(Reward);

    void Change(int by)
    {
        Held.amount = Math.Max(0, Held.amount + by);
        Host.Current.Records.Save(path, Key, Held);
    }
}

[MessagePackObject(true)]
public sealed class Coins
{
    public int amount;
}
