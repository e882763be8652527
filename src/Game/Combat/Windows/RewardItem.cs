/*
 * Builds the rows that tell what a fight has brought. RewardItem.Of makes one row for each reward
 * and gives it the action that opens the detail window for its kind, while CombatAttributeUI is a
 * plain row without any action.
 */
namespace Canglan.Game.Combat;

/// <summary>One thing of the loot. A click tells all about it.</summary>
public sealed class RewardItem : ListRow
{
    const float PictureSide = 78;

    RewardItem(string category, ThingFace face, Action showAll) : base(showAll)
    {
        (Height, Name) = (106, face.Name);
        // The row itself bears the name of the thing, so the picture is left nameless and a ghost.
        this.With(
            new Slot(face.Icon, face.Grade, PictureSide) { Name = "", IsGhost = true },
            new Text($"{category}：{face.Name}", TextStyle.Lead) { Color = face.Grade, Grow = 1, MaxLines = 2 },
            new Text(face.Amount, TextStyle.Lead with { IsBold = true }));
    }

    /// <summary>
    /// Rows come as items, equipment, manuals and books, each group in the order of the loot. No
    /// loot gives an empty sequence.
    /// </summary>
    public static IEnumerable<RewardItem> Of(RewardData? loot) => loot == null ? [] :
    [
        .. loot.itemRewards.Select(stack => new RewardItem("物品", ThingFace.Of(stack), () => Show(stack))),
        .. loot.datasRewards.Select(piece => new RewardItem("装备", ThingFace.Of(piece), () => EquipmentDetial.I.Show(piece))),
        .. loot.mijirewards.Select(manual => new RewardItem("秘籍", ThingFace.Of(manual), () => MiJiDetial.I.Show(manual))),
        .. loot.bookRewards.Select(book => new RewardItem("书籍", ThingFace.Of(book), () => BookDetial.I.ShowPreview(book))),
    ];

    static void Show(ItemByAmount stack)
    {
        // An id that no item answers to opens nothing.
        if (ItemAssetMgr.Instance.GetItem(stack.id) is { } item) ItemDetial.I.Show(item, stack.amount);
    }
}

/// <summary>A deed of the fight, and the training points that it was worth.</summary>
public sealed class CombatAttributeUI : ListRow
{
    public CombatAttributeUI(string deed, int amount)
    {
        (Height, TakesPointer) = (72, false);
        // An amount of 3 reads as x3.
        this.With(new Text(deed, TextStyle.Lead) { Grow = 1 }, new Text($"x{amount}", TextStyle.Lead with { IsBold = true }));
    }
}
