namespace Canglan.Wire;

/// <summary>What somebody earns who has watched a video. A server and the peer inside the game decide it alike.</summary>
public static class Rewards
{
    /// The coins (侠客令) among the items of an account.
    public const int CoinKey = 1001;

    /// A few a day, or nothing that costs coins would cost anything.
    public const int PerDay = 3;

    public const string DayIsOver = "今日已经歇够了";

    /// The setting that tells how many coins one reward brings.
    public const string Setting = "adsmulti";

    const int Usual = 10;

    public static int CoinsFor(string? setting) => int.TryParse(setting, out var amount) && amount > 0 ? amount : Usual;
}
