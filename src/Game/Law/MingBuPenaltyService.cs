/*
 * Moves a random part of the player's money, manuals and gear to a receiver, and removes part of
 * some stacks. TakeMoney and ConfiscateGoods are the plain ways in; the single Confiscate methods
 * return what they took, so that a caller can keep a record. The fines and the recorded
 * confiscation in the other parts of the class build on the same shares, limits and TakeFromStack.
 */
namespace Canglan.Game.Law;

/// <summary>What constables and robbers take from a beaten player. Manuals, gear and money go to them; stacks are lost.</summary>
public static partial class MingBuPenaltyService
{
    const float LoseMoneyRateMin = 0.05f, LoseMoneyRateMax = 0.30f;
    const int ItemTakeChancePercent = 10, MaxItemTypeTakeCount = 3, MaxStackItemTotal = 50;
    const float ItemTakeRateMin = 0.2f, ItemTakeRateMax = 0.5f;

    static PlayerCharacter Player => GameData.Player;

    /// <summary>
    /// Rolls anew at each call, so keep the result if the same sum is needed twice. Money of 1000
    /// gives 50 to 300, and very small sums can round to 0.
    /// </summary>
    public static int CalculateBaseLoseMoney() =>
        Math.Max(0, (int)MathF.Round(Player.money * Share(LoseMoneyRateMin, LoseMoneyRateMax)));

    /// <summary>Some of the player's money changes hands.</summary>
    public static void TakeMoney(Character receiver)
    {
        var taken = CalculateBaseLoseMoney();
        if (taken > 0) Hand(receiver, taken, $"被夺去了{taken}文钱");
    }

    /// <summary>As many manuals and pieces of gear, and some stacks, of which more is taken then.</summary>
    public static void ConfiscateGoods(Character receiver, int stackItemMultiplier)
    {
        for (var times = Math.Max(stackItemMultiplier, 1); times > 0; times--)
        {
            ConfiscateRandomMiJi(receiver);
            ConfiscateRandomEquipment(receiver);
        }
        // Called once, with the multiplier passed on, so the limits of three stacks and 50 pieces
        // hold for the whole robbery.
        ConfiscateRandomStackItems(stackItemMultiplier);
    }

    public static MiJiItem? ConfiscateRandomMiJi(Character receiver)
    {
        if (Player.allMiji.Random() is not { } manual) return null;
        Player.allMiji.Remove(manual);
        receiver.AddItem(manual);
        MessageUI.Tell($"身上携带的秘籍{manual.GetDisplayNameWithStolenTag()}被夺去了");
        return manual;
    }

    public static EquiomentData? ConfiscateRandomEquipment(Character receiver)
    {
        if (Player.equiomentData.Random() is not { } piece) return null;
        Player.equiomentData.Remove(piece);
        receiver.AddItem(piece);
        MessageUI.Tell($"身上携带的装备{piece.GetDisplayNameWithStolenTag()}被夺去了");
        return piece;
    }

    public static List<ItemByAmount> ConfiscateRandomStackItems(int stackItemMultiplier)
    {
        var (taken, total) = (new List<ItemByAmount>(), 0);
        var candidates = DroppableStacks();
        // Without shuffling, the first stacks would use up the limits more often than the later
        // ones.
        Host.Current.Random.Shuffle(candidates);
        foreach (var id in candidates)
        {
            if (total >= MaxStackItemTotal || taken.Count >= MaxItemTypeTakeCount) break;
            // Each stack has its own chance of 10 percent, so often nothing is taken at all.
            if (!Helper.GetChance(ItemTakeChancePercent)) continue;
            taken.Add(TakeFromStack(id, MaxStackItemTotal - total, stackItemMultiplier));
            total += taken[^1].amount;
        }
        return taken;
    }

    /// <summary>
    /// An array of its own, so stacks can shrink or vanish while a caller goes through it.
    /// </summary>
    static string[] DroppableStacks() =>
        [.. Player.itemByCount.Keys.Where(id => Player.GetItemCount(id) > 0 && ItemAssetMgr.Instance.GetCanDrop(id))];

    /// <summary>At most half of it, and no more than there is room for.</summary>
    static ItemByAmount TakeFromStack(string id, int room, int multiplier = 1)
    {
        var count = Player.GetItemCount(id);
        // Must be at least 1, or Clamp throws; callers make sure that both the stack and the room
        // are above 0.
        var most = Math.Min(count, room);
        var limit = Math.Clamp((int)MathF.Round(count * Share(ItemTakeRateMin, ItemTakeRateMax)), 1, most);
        // A stack of 40 gives a limit of 8 to 20. A draw of 12 with a multiplier of 3 takes 36, so
        // a multiplier can go past half, but not past the stack or the room.
        var amount = Math.Min(Helper.Between(1, limit) * Math.Max(multiplier, 1), most);
        Player.MinusItem(id, amount);
        MessageUI.Tell($"身上携带的物品{ItemAssetMgr.Instance.GetItemName(id)}被夺去了{amount}个");
        return new() { id = id, amount = amount };
    }

    static float Share(float min, float max) => min + (max - min) * Host.Current.Random.NextSingle();
}
