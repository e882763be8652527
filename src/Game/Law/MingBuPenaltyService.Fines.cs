namespace Canglan.Game.Law;

/// The money that the law wants.
partial class MingBuPenaltyService
{
    /// <summary>False when the player owes more than they have: then nothing has changed. Somebody without money pays nothing.</summary>
    public static bool TryPayFine(Character receiver, int multiplier, out int fine)
    {
        fine = CalculateBaseLoseMoney() * Math.Max(multiplier, 1);
        if (Player.money < fine) return false;
        if (fine > 0) Hand(receiver, fine, $"缴纳罚款{fine}文钱");
        return true;
    }

    /// <summary>Takes whatever there is of a fine.</summary>
    public static int PayFineForce(Character receiver, int multiplier)
    {
        var fine = CalculateBaseLoseMoney() * Math.Max(multiplier, 1);
        var taken = Math.Min(fine, Player.money);
        if (taken > 0) Hand(receiver, taken, taken < fine ? $"银两不足，已被没收全部银两（{taken}文）" : $"缴纳罚款{taken}文钱");
        return Math.Max(0, taken);
    }

    static void Hand(Character receiver, int money, string news)
    {
        Player.money -= money;
        receiver.money += money;
        MessageUI.Tell(news);
    }
}
