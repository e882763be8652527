/*
 * Picks the goods that a robber gets to see and later moves the chosen ones out of the victim's
 * hands. The preview only reads; BuildRobReward is what changes the victim, and it checks each
 * thing again because a choice and a fight lie between the two.
 */
namespace Canglan.Game.Interaction;

/// What a victim carries, and what of it changes hands.
partial class RobAction
{
    const int RobPreviewMaxCount = 7, RobTargetSelectCount = 4;
    const float LeastShare = 0.2f;

    /// <summary>What the player can see of a person's goods, and wish for.</summary>
    public static List<ViewData> BuildRobPreviewTargets(Character target)
    {
        List<ViewData> goods =
        [
            .. target.itemByCount.Where(stack => stack.Value > 0).Select(stack => new ViewData(SomeOf(stack.Key, stack.Value), "物品")),
            .. target.allMiji.Select(manual => new ViewData(manual, "秘籍")),
            .. target.equiomentData.Select(piece => new ViewData(piece, "装备")),
        ];
        // Ten goods give a number between 4 and 7. With four or fewer the range is empty, and 4
        // are asked for.
        return goods.Picked(GetMedianRandom(RobTargetSelectCount, Math.Min(goods.Count, RobPreviewMaxCount)));
    }

    /// <summary>Takes what the victim still has of it.</summary>
    public static RewardData BuildRobReward(Character target, IEnumerable<ViewData> wanted)
    {
        var loot = new RewardData();
        foreach (var thing in wanted)
            switch (thing.obj)
            {
                // Takes the smaller of the amount shown and the amount left: 5 shown and 3 left
                // gives 3, and none left skips the stack.
                case ItemByAmount stack when Math.Min(stack.amount, target.GetItemCount(stack.id)) is > 0 and var amount:
                    target.MinusItem(stack.id, amount);
                    loot.AddItem(stack.id, amount);
                    break;
                // Remove does the taking inside the condition itself. A piece that is gone gives
                // false and adds no loot; manuals below work the same way.
                case EquiomentData piece when target.equiomentData.Remove(piece):
                    piece.isStolen = true;
                    loot.datasRewards.Add(piece);
                    break;
                case MiJiItem manual when target.allMiji.Remove(manual):
                    manual.isStolen = true;
                    loot.mijirewards.Add(manual);
                    break;
            }
        target.Refresh();
        return loot;
    }

    /// <summary>
    /// A stack of 7 shows between 2 and 7, as a fifth of it is 1.4 and rounds up; a single item
    /// shows as 1.
    /// </summary>
    static ItemByAmount SomeOf(string id, int count) =>
        new() { id = id, amount = GetMedianRandom((int)MathF.Ceiling(LeastShare * count), count) };

    /// <summary>The middle one of three draws: seldom much, seldom little.</summary>
    static int GetMedianRandom(int min, int max) =>
        min >= max ? min : Enumerable.Range(0, 3).Select(_ => Helper.Between(min, max)).Order().ElementAt(1);
}
