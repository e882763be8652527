namespace Canglan.Game.Martial;

/// <summary>Manuals that are read for training points and used up, for a fee and ten days.</summary>
public static class ReadBook
{
    public const int MaxReadCount = 10, CostDays = 10;

    /// Once, the next time the player chooses manuals to read.
    public static TriggerAction onOPen => Session.I.ReadBookOpened;

    /// <summary>The fee in coins.</summary>
    public static int Price(IEnumerable<MiJiItem> manuals) => Sum(manuals, 1150, 2.5f);

    /// <summary>The training points.</summary>
    public static int LiLian(IEnumerable<MiJiItem> manuals) => Sum(manuals, 650, 1.5f);

    /// <summary>Pays and reads. Otherwise it answers why not, and nothing has changed.</summary>
    public static string? TryRead(IReadOnlyCollection<MiJiItem> manuals)
    {
        var (player, price) = (GameData.Player, Price(manuals));
        if (PlayerManager.Instance.RoundLefe < CostDays) return "本月时日无多,请下月再进行研读";
        if (player.money < price) return "本店概不赊账,还请凑齐银两再来";
        PlayerManager.Instance.RoundLefe -= CostDays;
        player.money -= price;
        player.AddLiLian(LiLian(manuals));
        foreach (var manual in manuals) player.ReadBook(manual);
        return null;
    }

    static int Sum(IEnumerable<MiJiItem> manuals, float first, float power) =>
        manuals.Sum(manual => (int)(first * MathF.Pow((int)manual.gongFaData.rarity + 1, power)));
}
