/*
 * Takes a number of things that grows with the wanted level, and hands a record of them to
 * CityStorageService. ConfiscateGoodsWithRecord fixes the number, lets TryConfiscateEquippedItems
 * take worn gear first and fills the rest from the backpack. Both helpers add to the same goods
 * object, which also carries the level they go by.
 */
namespace Canglan.Game.Law;

/// What constables take, and put into a storage room.
partial class MingBuPenaltyService
{
    /// By level, from 1 up: how many things, and the chance in percent that some of them are worn.
    static readonly (int From, int Least, int Most, int WornChance, int MostWorn)[] levels =
        [(0, 1, 3, 0, 0), (5, 2, 5, 0, 0), (15, 4, 7, 30, 1), (30, 6, 10, 45, 3), (50, 8, 13, 60, 5)];

    /// <summary>
    /// Finds the last row whose start is reached, so the rows must stay in rising order. A value of
    /// 20 reaches the row from 15 and gives level 3; one below 0 finds none and still gives level
    /// 1.
    /// </summary>
    public static int CalculateConfiscateLevelByWanted(float badFrame) =>
        1 + Math.Max(0, Array.FindLastIndex(levels, level => badFrame >= level.From));

    /// <summary>Takes things from the player and locks them up in the nearest town.</summary>
    public static MingBuConfiscatedGoods ConfiscateGoodsWithRecord(Character receiver, int level, bool useMaxCount)
    {
        var goods = new MingBuConfiscatedGoods { confiscateLevel = Math.Clamp(level, 1, levels.Length) };
        var (_, least, most, _, _) = levels[goods.confiscateLevel - 1];
        var count = useMaxCount ? most : Helper.Between(least, most);
        // The inner call runs first. With a count of 6 and one worn piece taken, 5 are left for
        // the backpack.
        ConfiscateBackpackItems(receiver, goods, count - TryConfiscateEquippedItems(receiver, goods, count));
        if (goods.HasAny()) Player.Refresh();
        CityStorageService.TryStoreConfiscatedGoods(goods);
        return goods;
    }

    static int TryConfiscateEquippedItems(Character receiver, MingBuConfiscatedGoods goods, int targetCount)
    {
        var (_, _, _, chance, most) = levels[goods.confiscateLevel - 1];
        string[] worn = [.. CharacterWear.GearSlots.Where(slot => CharacterWear.Worn(Player, slot) != null)];
        if (chance == 0 || !Helper.GetChance(chance) || worn.Length == 0) return 0;
        Host.Current.Random.Shuffle(worn);
        // Kept within the total wanted, the level's limit for worn gear and what is really worn.
        var count = Helper.Between(1, Math.Min(Math.Min(targetCount, most), worn.Length));
        foreach (var slot in worn.Take(count))
        {
            var piece = CharacterWear.Take(Player, slot)!;
            receiver.AddItem(piece);
            goods.equipments.Add(piece);
            MessageUI.Tell($"身上装备的{piece.GetDisplayNameWithStolenTag()}被夺去了");
        }
        return count;
    }

    /// Manuals, gear and stacks are equally likely, however many there are of each.
    static void ConfiscateBackpackItems(Character receiver, MingBuConfiscatedGoods goods, int targetCount)
    {
        for (; targetCount > 0; targetCount--)
        {
            // Built anew each time, since the last take may have emptied a kind or used up the
            // room for stacks.
            var takers = new List<Action>();
            if (Player.allMiji.Count > 0) takers.Add(() => goods.mijiItems.Add(ConfiscateRandomMiJi(receiver)!));
            if (Player.equiomentData.Count > 0) takers.Add(() => goods.equipments.Add(ConfiscateRandomEquipment(receiver)!));
            // A stack counts as one thing whatever its amount, but all stacks together stay within
            // 50 pieces and three entries.
            var room = MaxStackItemTotal - goods.stackItems.Sum(stack => stack.amount);
            if (room > 0 && goods.stackItems.Count < MaxItemTypeTakeCount && DroppableStacks() is { Length: > 0 } stacks)
                takers.Add(() => goods.stackItems.Add(TakeFromStack(stacks.Random()!, room)));
            // With nothing left to take, the player gets off with fewer things than the count.
            if (takers.Random() is not { } take) return;
            take();
        }
    }
}
