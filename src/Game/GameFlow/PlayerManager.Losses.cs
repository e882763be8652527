/*
 * Makes an overloaded player lose belongings as the month turns. PassMonth runs CalculateDrop
 * before EnterMonth; the excess weight sets the number of draws, and each draw tries one kind of
 * loss. LoseItems takes its wording from the caller.
 */
namespace Canglan.Game.GameFlow;

/// Whoever carries too much over a month's end loses some of it on the way.
partial class PlayerManager
{
    const int LostPerTime = 3, LossChance = 10;

    public void CalculateDrop()
    {
        var player = GameData.Player;
        if (!player.ToMuchWeight) return;
        // Fixed before the first loss, so dropping below the limit midway stops nothing: an excess
        // of 50 means three draws, exactly 40 two.
        var losses = (player.weight - player.GetWeightLimit()) switch { > 80 => 4, > 40 => 3, > 20 => 2, _ => 1 };
        for (; losses > 0; losses--)
        {
            switch (Host.Current.Random.Next(101))
            {
                case < 33: LoseManual(player); break;
                case < 66: LoseEquipment(player); break;
                default: LoseItems(player, "遗失了"); break;
            }
        }
    }

    static void LoseManual(Character player)
    {
        // A draw that finds no manual is spent without a loss.
        if (player.allMiji.Random() is not { } manual) return;
        player.allMiji.Remove(manual);
        MessageUI.Tell($"身上携带的秘籍{manual.GetDisplayNameWithStolenTag()}遗失了");
    }

    static void LoseEquipment(Character player)
    {
        if (player.equiomentData.Random() is not { } piece) return;
        player.equiomentData.Remove(piece);
        MessageUI.Tell($"身上携带的装备{piece.GetDisplayNameWithStolenTag()}遗失了");
    }

    /// <summary>Parts of a few stacks.</summary>
    /// <param name="how">What has happened to them, such as 遗失了.</param>
    public static void LoseItems(Character player, string how)
    {
        var items = ItemAssetMgr.Instance;
        var lost = player.itemByCount
            .Where(stack => stack.Value > 0 && items.GetCanDrop(stack.Key) && Helper.GetChance(LossChance));
        // ToArray finishes the lazy query before MinusItem changes the stacks it reads.
        foreach (var (id, count) in lost.Take(LostPerTime).ToArray())
        {
            var bound = (int)MathF.Round(count * (0.2f + 0.3f * Host.Current.Random.NextSingle()));
            // The bound itself is excluded: a stack of 20 gets a bound of 4 to 10 and loses 1 to
            // 9.
            var amount = bound > 2 ? Host.Current.Random.Next(1, bound) : 1;
            player.MinusItem(id, amount);
            MessageUI.Tell($"身上携带的物品{items.GetItemName(id)}{how}{amount}个");
        }
    }
}
