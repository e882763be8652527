namespace Canglan.Game.Items;

/// <summary>The order in which stacks are listed: kind by kind, the lowest grade first.</summary>
public static class InventoryItemSortHelper
{
    /// <summary>The ids of the stacks. Spent ones, and ids that the catalogue has lost, are left out.</summary>
    public static List<string> BuildSortedItemIds(
        IReadOnlyDictionary<string, int> itemByCount, Predicate<ItemJsonData>? isWanted = null)
    {
        var held = itemByCount.Where(stack => stack.Value > 0).Select(stack => ItemAssetMgr.Instance.GetItem(stack.Key));
        List<ItemJsonData> items = [.. held.OfType<ItemJsonData>().Where(item => isWanted?.Invoke(item) != false)];
        items.Sort(CompareByCategoryAndRarity);
        return [.. items.Select(item => item.itemID)];
    }

    public static int CompareByCategoryAndRarity(ItemJsonData a, ItemJsonData b)
    {
        var order = string.CompareOrdinal(GetCategoryKey(a), GetCategoryKey(b));
        if (order == 0) order = a.GetRarity().CompareTo(b.GetRarity());
        if (order == 0) order = string.CompareOrdinal(a.itemName, b.itemName);
        return order == 0 ? string.CompareOrdinal(a.itemID, b.itemID) : order;
    }

    public static string GetCategoryKey(ItemJsonData item) => item.subType == "" ? item.type : item.subType;
}
